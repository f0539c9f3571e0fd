import { fadeTo, type Node } from '#engine';
import { TaskPopup } from '#script/view/kinds/StoryScene/TaskPopup.ts';

/** The captain's licence, close up: the pen signs it when it is dropped into the box. */
export class Level_304_JZZ extends TaskPopup {
  protected override readonly bundle = 'level304';
  bg!: Node;
  /** The box: blank, and signed. */
  my!: Node;
  /** The pen. */
  bi!: Node;

  override start(): void {
    const { bg, bi, my } = this;
    const write = (): void => {
      my.child('空白').run(fadeTo(2, 0));
      my.child('签名').run(fadeTo(2, 255));
    };
    bg.on('touchend', this.onClickBG, this);
    this.handlePen(bi, my, write, () => this.onClickBG());
  }
}
