import {
  Component,
  fadeTo,
  forever,
  jumpBy,
  moveTo,
  type Node,
  scaleTo,
  sequence,
  together,
  turnBy,
  turnTo,
  wait,
} from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { fadeOut } from '#script/view/base/moves.ts';
import { level_99 } from '#script/view/kinds/PickStrokes/level_99.ts';

export { level_99 };

const KNOCKS = 5;
/** The crack is so much wider after each of them. */
const CRACK = 7;
/** The opacity of characters whose strokes cannot be picked just now. */
const PALE = 70;

/** After some finds somebody stirs in the stone. Five quick knocks let him out: 石悟空 becomes 孙悟空. */
export class LevelBind_99 extends Component {
  /** Holds the characters 石 and 孙, of which one takes the other's place. */
  textListContent!: Node;
  /** The stone, whose children "1" and "2" are its right and its left half. */
  stoneNode!: Node;
  /** Shows a newcomer what to touch, until he has. */
  hand!: Node;
  /** Finds until he stirs. */
  changeCount = 5;
  /** The level in whose bundle his first words are. */
  levelNum = 99;

  private clickCount = 0;
  private readonly tooSlow = (): void => this.crack(0);

  override onLoad(): void {
    EventCenter.on(CenterEvent.characterFound, this.count, this);
    EventCenter.on(CenterEvent.strokeTouched, () => void (this.hand.active = false), this);
    this.textListContent.child('石').on('touchend', this.knock, this);
  }
  override onDestroy(): void {
    EventCenter.removeAllListeners(this);
  }

  private count(): void {
    if (level_99.Instance.curAnswerId !== this.changeCount) return;
    this.freeze(true);
    const stir = sequence(turnTo(0.06, 2), turnTo(0.12, -2), turnTo(0.06, 0));
    for (const node of [this.stoneNode, this.textListContent.child('石')])
      node.run(forever(sequence(stir, stir, wait(0.8))));
  }

  /** Nothing but the stone can be touched, and nothing else looks as if it could. */
  private freeze(frozen: boolean): void {
    level_99.Instance.canTouchText = !frozen;
    for (const name of ['悟', '空']) this.textListContent.child(name).run(fadeTo(0.3, frozen ? PALE : 255));
  }

  private knock(): void {
    if (level_99.Instance.canTouchText || this.clickCount === KNOCKS) return;
    this.crack(this.clickCount + 1);
    this.unschedule(this.tooSlow);
    if (this.clickCount === KNOCKS) this.breakOpen();
    else {
      this.scheduleOnce(this.tooSlow, 1);
      this.stoneNode.run(scaleTo(0.05, 0.95), scaleTo(0.08, 1));
    }
  }

  /** Shows by the crack how often he has been knocked at; it closes when the next knock comes too late. */
  private crack(knocks: number): void {
    this.clickCount = knocks;
    this.stoneNode.child('1').run(moveTo(0.08, CRACK * knocks, 0));
    this.stoneNode.child('2').run(moveTo(0.08, -CRACK * knocks, 0));
  }

  private breakOpen(): void {
    const { stoneNode, textListContent } = this;
    const sun = textListContent.child('孙');
    const pulse = sequence(scaleTo(0.1, 1.1), scaleTo(0.1, 1));
    const fly = (half: string, way: 1 | -1): void =>
      void stoneNode.child(half).run(together(jumpBy(0.5, 50 * way, 0, 50), turnBy(0.5, 30 * way)), fadeTo(0.5, 0));
    fadeOut(textListContent.child('石'), 0.5);
    stoneNode.stop();
    stoneNode.run(turnTo(0, 0), pulse, pulse);
    this.timeline([
      [0.4, () => MySoundMag.instance.playSound('sound/俺老孙来也', `level${this.levelNum}`)],
      [0.4, () => fly('1', 1)],
      [0.4, () => fly('2', -1)],
      [0.4, () => void stoneNode.child('猴王').run(together(jumpBy(0.5, 92, 6, 70), scaleTo(0.5, 1.25)))],
      [0.4, () => void (sun.active = true)],
      [0.4, () => void sun.setScale(0.1).run(scaleTo(0.5, 1.1), scaleTo(0.5, 1))],
      [1.4, () => this.freeze(false)],
    ]);
  }
}
