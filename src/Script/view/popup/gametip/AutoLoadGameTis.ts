import { Component, game, Node, Sprite } from '#engine';

const SIZE = 600;

/** A strip of several answer pictures, for the one level that has them. */
export class AutoLoadGameTis extends Component {
  levelNum = 154;
  answerNum = 3;

  /** Fills the strip when it is for this level, and tells whether it is. */
  show(levelResId: string): boolean {
    if (levelResId !== `level${this.levelNum}`) return false;
    this.node.active = true;
    this.node.child('tisNode').active = true;
    this.initGameTis();
    return true;
  }

  private initGameTis(): void {
    const bundle = game.assets.get(`level${this.levelNum}`);
    if (!bundle) return;
    const content = this.node.child('tisNode/view/content');
    content.destroyChildren();
    for (let k = 1; k <= this.answerNum; k++) {
      const path = `tis/level${this.levelNum}Tis_${k}`;
      if (!bundle.has('pictures', path)) continue;
      const picture = new Node(`${k}`);
      picture.add(Sprite, { sizeMode: 'custom', picture: bundle.picture(path) });
      content.addChild(picture.setSize(SIZE, SIZE));
    }
  }
}
