import { Component, moveBy, type Node, repeat, sequence, type TouchEvent } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { fadeOut } from '#script/view/base/moves.ts';

/** What a story hands to a popup of its own in which a task is done. */
export interface PopupCallbacks {
  /** Closes the popup. */
  clcb(): void;
  /** The task is done. */
  okcb(): void;
  /** It was done already when the popup opened. */
  isJzz: boolean;
  /** Lets somebody in the popup speak. */
  onSpeakSound?(who: Node, line: string, seconds: number): void;
}

/** A close-up in which one thing must be moved by hand. It cannot be closed while something comes of that. */
export abstract class TaskPopup extends Component {
  data: PopupCallbacks | null = null;
  isAni = false;
  /** Of its sounds. */
  protected abstract readonly bundle: string;

  override onLoad(): void {
    this.node.ts = this;
  }
  setData(data: PopupCallbacks): void {
    this.data = data;
  }
  /** A tap on the background closes it, unless something comes of the task just now. */
  protected onClickBG(): void {
    if (this.isAni) return;
    this.data?.clcb();
    this.data = null;
  }
  /** The thing goes `gain` times as far as the finger. Let go `when` it is in place, the task begins; else it jumps home. */
  protected handle(thing: Node, gain: number, when: () => boolean, task: () => void): void {
    const { x, y } = thing;
    const move = ({ touch }: TouchEvent): void =>
      void thing.setPosition(thing.x + gain * touch.dx, thing.y + gain * touch.dy);
    const release = (): void => {
      if (!this.data || !when()) return void thing.setPosition(x, y);
      this.isAni = true;
      thing.offOwner(this);
      task();
    };
    thing.on('touchmove', move, this).on('touchend', release, this).on('touchcancel', release, this);
  }
  /** The same with a pen, which signs its name in a box: `writes` says what shows meanwhile, in two seconds. */
  protected handlePen(pen: Node, box: Node, writes: () => void, signed: () => void): void {
    const isInBox = (): boolean => Math.abs(pen.x - box.x) < box.width / 2 && Math.abs(pen.y - box.y) < box.height / 2;
    this.handle(pen, 1, isInBox, () => {
      const half = box.height / 2;
      pen.setPosition(box.x - box.width / 2, box.y);
      pen.run(moveBy(2, box.width, 0));
      pen.run(repeat(5, sequence(moveBy(0.1, 0, half), moveBy(0.2, 0, -2 * half), moveBy(0.1, 0, half))));
      writes();
      this.sound('写字');
      this.timeline([
        [2, () => fadeOut(pen, 0.2)],
        [3, () => this.finish()],
        [3, signed],
      ]);
    });
  }
  protected finish(): void {
    this.isAni = false;
    this.data?.okcb();
  }
  protected sound(name: string): void {
    MySoundMag.instance.playSound(`sound/${name}`, this.bundle);
  }
}
