/** The two close-ups in which something must be moved by hand. */
import { fadeTo, type Node, register } from '#engine';
import { fadeOut, showOnly } from '#script/view/base/moves.ts';
import { type PopupCallbacks, TaskPopup } from '#script/view/kinds/StoryScene/TaskPopup.ts';

/** The training plan, which is signed with the pen. */
export class Level_308_JHB extends TaskPopup {
  protected override readonly bundle = 'level308';
  bg!: Node;
  /** The sheet, the pen, and what the pen leaves. */
  jhb!: Node;
  bi!: Node;
  quan!: Node;

  override start(): void {
    const { bi, jhb, quan } = this;
    this.bg.on('touchend', this.onClickBG, this);
    this.handlePen(
      bi,
      jhb,
      () => void quan.run(fadeTo(2, 255)),
      () => void jhb.setSize(0, 0),
    );
  }
}

/** The hand that pushes him must be brought below this. */
const PUSHED = 250;

/** The pool, into which he must be pushed. */
export class Level_308_YYC extends TaskPopup {
  protected override readonly bundle = 'level308';
  /** He at its edge, and he in the water. */
  pt!: Node;
  jm!: Node;
  /** The hand that pushes, and the way back. */
  sy!: Node;
  fh!: Node;

  /** Closes it, also when he has swum. */
  protected readonly onClickFH = this.onClickBG;

  override setData(data: PopupCallbacks): void {
    super.setData(data);
    data.onSpeakSound?.(this.pt, '我不会游泳啊！', 2);
  }
  override start(): void {
    this.fh.on('touchend', this.onClickFH, this);
    this.flip(this.pt.child('水花'));
    this.handle(
      this.sy,
      2,
      () => this.sy.y < PUSHED,
      () => this.push(),
    );
  }
  private flip(node: Node): void {
    let state = 0;
    this.schedule(() => showOnly(node, ++state % 2), 0.2);
  }
  private push(): void {
    fadeOut(this.sy, 0.2);
    this.pt.active = false;
    this.jm.active = true;
    for (const name of ['水花', '游泳', '鲨鱼']) this.flip(this.jm.child(name));
    this.sound('落水声');
    this.sound('游泳');
    this.data?.onSpeakSound?.(this.jm, '救命啊！', 1);
    this.timeline([
      [2, () => this.finish()],
      [2, () => this.onClickFH()],
    ]);
  }
}

register({ Level_308_JHB, Level_308_YYC });
