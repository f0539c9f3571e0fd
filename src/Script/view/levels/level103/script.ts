import { animate, Component, hide, moveBy, moveTo, type Node, type TouchEvent, turnBy } from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { level_99 } from '#script/view/kinds/PickStrokes/level_99.ts';

export { level_99 };

const SWIPE = 100;
/** Ways of a finger; nobody swipes up here. */
export const SwipeDirection = { 上: 0, 下: 1, 左: 2, 右: 3 } as const;
type Way = Exclude<keyof typeof SwipeDirection, '上'>;

/** After some finds the character 窗 becomes a window at sunset. Down goes the sun, the curtains are drawn, and it is 帘. */
export class LevelBind103 extends Component {
  /** Holds the characters 窗 and 帘, of which one takes the other's place. */
  textListContent!: Node;
  /** The window; it takes the swipes. */
  aniNode!: Node;
  /** Its latch. */
  topNode!: Node;
  /** The character 夕 on the pane, and then 夕 as the sun, which sinks behind the hills. */
  xiTextNode!: Node;
  xiMaskNode!: Node;
  /** The two halves of the night, and the curtains that cover them. */
  leftMask!: Node;
  rightMask!: Node;
  leftMoveNode!: Node;
  rightMoveNode!: Node;

  private isNight = false;
  private readonly begun = new Set<Way>();

  override onLoad(): void {
    EventCenter.on(CenterEvent.characterFound, this.count, this);
    this.aniNode.on('touchmove', this.swipe, this);
  }
  override onDestroy(): void {
    EventCenter.removeAllListeners(this);
  }

  private count(): void {
    const { curAnswerId, textMap } = level_99.Instance;
    if (curAnswerId !== Number(textMap.窗)) return;
    this.textListContent.child('窗').active = false;
    this.aniNode.active = true;
  }

  private swipe({ touch }: TouchEvent): void {
    const [right, up] = [touch.x - touch.startX, touch.y - touch.startY];
    if (up < -SWIPE) this.once('下', () => this.sunset());
    if (!this.isNight) return;
    if (right > SWIPE) this.once('左', () => this.draw(this.leftMoveNode, this.leftMask));
    if (right < -SWIPE) this.once('右', () => this.draw(this.rightMoveNode, this.rightMask));
  }
  private once(direction: Way, move: () => void): void {
    if (this.begun.has(direction)) return;
    this.begun.add(direction);
    move();
  }

  private sunset(): void {
    const sun = this.xiMaskNode.child('夕');
    this.topNode.run(turnBy(0.5, 45), hide());
    this.timeline([
      [0.5, () => fadeOut(this.xiTextNode, 0.5)],
      [0.5, () => fadeIn(this.xiMaskNode, 0.5)],
      [1.5, () => void sun.run(moveBy(0.5, 0, -sun.height))],
      [2, () => fadeIn(this.leftMask, 0.5)],
      [2, () => fadeIn(this.rightMask, 0.5)],
      [2.5, () => void (this.isNight = true)],
      [2.5, () => this.end()],
    ]);
  }
  private draw(curtain: Node, night: Node): void {
    curtain.active = true;
    curtain.run(moveTo(1, 0, curtain.y));
    night.run(animate(1, night, { width: 0 }));
    this.scheduleOnce(() => this.end(), 1.2);
  }
  /** One of the three moves has ended: that is all, if each has begun. */
  private end(): void {
    if (this.begun.size < 3) return;
    this.aniNode.active = false;
    this.textListContent.child('帘').active = true;
  }
}
