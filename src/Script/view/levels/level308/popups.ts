/** The two close-ups in which something must be moved by hand. */
import { Component, fadeTo, moveBy, type Node, register, repeat, sequence, type TouchEvent } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { fadeOut, showOnly } from '#script/view/base/moves.ts';
import type { PopupCallbacks } from '#script/view/kinds/StoryScene/PopupCallbacks.ts';

/** A popup with one task. It cannot be closed while that is being done. */
abstract class TaskPopup extends Component {
  data: PopupCallbacks | null = null;
  isAni = false;

  override onLoad(): void {
    this.node.ts = this;
  }
  setData(data: PopupCallbacks): void {
    this.data = data;
  }
  protected close(): void {
    if (this.isAni) return;
    this.data?.clcb();
    this.data = null;
  }
  /** The thing goes `gain` times as far as the finger. Let go where it `fits`, the task begins; elsewhere it jumps home. */
  protected handle(thing: Node, gain: number, fits: () => boolean, task: () => void): void {
    const { x, y } = thing;
    const move = ({ touch }: TouchEvent): void =>
      void thing.setPosition(thing.x + gain * touch.dx, thing.y + gain * touch.dy);
    const release = (): void => {
      if (!this.data || !fits()) return void thing.setPosition(x, y);
      this.isAni = true;
      thing.offOwner(this);
      task();
    };
    thing.on('touchmove', move, this).on('touchend', release, this).on('touchcancel', release, this);
  }
  protected finish(): void {
    this.isAni = false;
    this.data?.okcb();
  }
  protected sound(name: string): void {
    MySoundMag.instance.playSound(`sound/${name}`, 'level308');
  }
}

/** The training plan, which is signed with the pen. */
export class Level_308_JHB extends TaskPopup {
  bg!: Node;
  /** The sheet, the pen, and what the pen leaves. */
  jhb!: Node;
  bi!: Node;
  quan!: Node;

  override start(): void {
    const { bi, jhb } = this;
    const onSheet = (): boolean => Math.abs(bi.x - jhb.x) < jhb.width / 2 && Math.abs(bi.y - jhb.y) < jhb.height / 2;
    this.bg.on('touchend', this.close, this);
    this.handle(bi, 1, onSheet, () => this.sign());
  }
  private sign(): void {
    const { bi, jhb } = this;
    const half = jhb.height / 2;
    bi.setPosition(jhb.x - jhb.width / 2, jhb.y);
    bi.run(moveBy(2, jhb.width, 0));
    bi.run(repeat(5, sequence(moveBy(0.1, 0, half), moveBy(0.2, 0, -2 * half), moveBy(0.1, 0, half))));
    this.quan.run(fadeTo(2, 255));
    this.sound('写字');
    this.timeline([
      [2, () => fadeOut(bi, 0.2)],
      [3, () => this.finish()],
      [3, () => jhb.setSize(0, 0)],
    ]);
  }
}

/** The hand that pushes him must be brought below this. */
const PUSHED = 250;

/** The pool, into which he must be pushed. */
export class Level_308_YYC extends TaskPopup {
  /** He at its edge, and he in the water. */
  pt!: Node;
  jm!: Node;
  /** The hand that pushes, and the way back. */
  sy!: Node;
  fh!: Node;

  override setData(data: PopupCallbacks): void {
    super.setData(data);
    data.onSpeakSound?.(this.pt, '我不会游泳啊！', 2);
  }
  override start(): void {
    this.fh.on('touchend', this.close, this);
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
      [2, () => this.close()],
    ]);
  }
}

register({ Level_308_JHB, Level_308_YYC });
