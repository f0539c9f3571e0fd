import { Component, fadeTo, moveBy, type Node, repeat, sequence, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { fadeOut } from '#script/view/base/moves.ts';
import type { PopupCallbacks } from '#script/view/kinds/StoryScene/PopupCallbacks.ts';

/** The captain's licence, close up: the pen signs it when it is dropped into the box. */
export class Level_304_JZZ extends Component {
  bg!: Node;
  /** The box: blank, and signed. */
  my!: Node;
  /** The pen. */
  bi!: Node;

  /** The signature is being written. */
  isAni = false;
  private data: PopupCallbacks | null = null;
  private home!: Vec2;

  override onLoad(): void {
    const { bg, bi } = this;
    this.node.ts = this;
    this.home = { x: bi.x, y: bi.y };
    bg.on('touchend', this.onClickBG, this);
    bi.on('touchmove', this.carry, this).on('touchend', this.drop, this).on('touchcancel', this.drop, this);
  }

  /** Whom to tell what happens. */
  setData(data: PopupCallbacks): void {
    this.data = data;
  }
  /** Closes it, unless the pen is writing. */
  onClickBG(): void {
    if (this.isAni) return;
    this.data?.clcb();
    this.data = null;
  }

  private carry({ touch }: TouchEvent): void {
    this.bi.setPosition(this.bi.x + touch.dx, this.bi.y + touch.dy);
  }
  private drop(): void {
    const { bi, my, home } = this;
    const inBox = Math.abs(bi.x - my.x) < my.width / 2 && Math.abs(bi.y - my.y) < my.height / 2;
    if (inBox && this.data) this.sign(this.data);
    else bi.setPosition(home.x, home.y);
  }
  private sign({ okcb }: PopupCallbacks): void {
    const { bi, my } = this;
    const half = my.height / 2;
    this.isAni = true;
    bi.offOwner(this);
    bi.setPosition(my.x - my.width / 2, my.y);
    bi.run(moveBy(2, my.width, 0));
    bi.run(repeat(5, sequence(moveBy(0.1, 0, half), moveBy(0.2, 0, -2 * half), moveBy(0.1, 0, half))));
    my.child('空白').run(fadeTo(2, 0));
    my.child('签名').run(fadeTo(2, 255));
    MySoundMag.instance.playSound('sound/写字', 'level304');
    this.timeline([
      [2, () => fadeOut(bi, 0.2)],
      [3, () => (this.isAni = false)],
      [3, okcb],
      [3, () => this.onClickBG()],
    ]);
  }
}
