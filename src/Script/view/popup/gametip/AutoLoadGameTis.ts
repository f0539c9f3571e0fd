import { Component, game, Node, type Picture, Sprite } from '#engine';

const SIZE = 600;

/** A strip of several answer pictures, for the one level that has them. */
export class AutoLoadGameTis extends Component {
  levelNum = 154;
  answerNum = 3;

  /** Fills the strip when it is for this level, and gives its pictures; null when it is not. */
  show(levelResId: string): Picture[] | null {
    if (levelResId !== `level${this.levelNum}`) return null;
    this.node.active = true;
    this.node.child('tisNode').active = true;
    return this.initGameTis();
  }

  private initGameTis(): Picture[] {
    const bundle = game.assets.get(`level${this.levelNum}`);
    const paths = Array.from({ length: this.answerNum }, (_, i) => `tis/level${this.levelNum}Tis_${i + 1}`);
    const pictures = paths.flatMap((path) => (bundle?.has('pictures', path) && bundle.picture(path)) || []);
    const content = this.node.child('tisNode/view/content');
    content.destroyChildren();
    for (const picture of pictures) {
      const page = new Node(picture.path);
      page.add(Sprite, { sizeMode: 'custom', picture });
      content.addChild(page.setSize(SIZE, SIZE));
    }
    return pictures;
  }
}
