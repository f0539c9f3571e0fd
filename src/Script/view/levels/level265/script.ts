import { Label, type Node, Sprite } from '#engine';
import { Level_50 } from '#script/view/kinds/QuestWalk/Level_50.ts';

/** A captioned picture fits a square of this size. */
const FRAMED = 180;

/** A visitor from space has to pick the player up, and goes by his own catalogue of things on Earth. */
export class Level_265 extends Level_50 {
  protected override gaps = { two: 145, more: 145, pictures: 60, rows: 90 };

  /** A picture with a caption gets a frame; any other is shown as it is. */
  protected override fillImage(image: Node, name: string): void {
    const [mount, label, plain] = image.children as [Node, Node, Node];
    const caption = this.levelData.imgName?.[name];
    mount.active = label.active = image.need(Sprite).enabled = caption !== undefined;
    plain.active = caption === undefined;
    if (caption === undefined) {
      this.ShowImg(name, plain.need(Sprite));
      return;
    }
    const sprite = (mount.children[0] as Node).need(Sprite);
    this.ShowImg(name, sprite);
    sprite.node.setScale(this.LimitSpriteMaxSize(sprite, FRAMED));
    label.need(Label).text = caption;
  }
}
