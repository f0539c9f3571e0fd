import { fadeTo, Label, moveBy, type Node, scaleTo, together, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { furtherVideos, type VideoOptions } from '#script/control/platform/host.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** What a level may want otherwise of its countdown: `override clock: ClockOptions = { seconds: 120, unit: '' }`. */
export interface ClockOptions {
  /** What it begins with; usually 999. */
  seconds?: number;
  /** Written after them; usually "s". */
  unit?: string;
  /** Runs from the beginning, without waiting for the player. */
  autoStart?: boolean;
  /** Its label stays as the prefab has it: for a level that never lets it run. */
  stands?: boolean;
  /** False: the last five seconds are not heard. */
  loud?: boolean;
  /** How the add-time button beats in them; usually it 'shrinks'. */
  pulse?: keyof typeof PULSES;
  /** Seconds that a miss costs; usually 5. */
  cost?: number;
  /** The height beside the label at which that begins to rise; usually -10. */
  costFrom?: number;
  /** A miss is heard. */
  buzz?: boolean;
  /**
   * What videos give. 'several', as usual: more for a second one, no limit at all for a third. 'one': always the same.
   * 'kept': 90 seconds, which the next tries begin with too, until a level is won. 'unasked': as 'several', but the
   * button asks the host for one only.
   */
  videos?: 'several' | 'unasked' | 'one' | 'kept';
  /** The same for those that are watched when time is up, where it differs. */
  rescue?: 'several' | 'one';
  /** What happens when no time is left; usually more of it is offered. */
  timeUp?(): void;
  /** What happens when that offer is declined; usually the level begins anew at once. */
  declined?(): void;
  /** Hears the seconds left whenever they change. */
  changed?(seconds: number): void;
}

/** The scale that the button goes to in a beat, and the one that it stays at. */
const PULSES = { shrinks: [0.9, 0.8], swells: [1.1, 1] } as const;
/** The seconds of a video that is 'kept', and what a second video in a row adds. */
export const KEPT_VIDEO = 90;
const SECOND_VIDEO = 120;

interface Timed {
  readonly time: Label | null;
  readonly addTimeBtn: Node | null;
  readonly clock: ClockOptions;
}

/** A level's countdown: how much time it grants, and what the player sees and hears of it. */
export class LevelTimer {
  /** How far beside the label the cost of a miss shows. */
  private costX?: number;

  constructor(private readonly level: Timed) {}

  /** The seconds that the level begins with. */
  get allowance(): number {
    const { seconds = 999, videos } = this.level.clock;
    return seconds + (videos === 'kept' ? KEPT_VIDEO * GlobalData.llk_videoCount : 0);
  }

  /** What the add-time button asks the host for. */
  get videoOptions(): VideoOptions | undefined {
    const { videos = 'several' } = this.level.clock;
    return videos === 'several' ? furtherVideos(GlobalData.lookVideoStr_Time) : undefined;
  }

  /** The seconds that so many videos are worth; endless ones lift the limit. */
  reward(fromButton: boolean, count = 1): number {
    const { videos = 'several', rescue = videos } = this.level.clock;
    const counted = ['several', 'unasked'].includes(fromButton ? videos : rescue) ? count : 1;
    if (counted === 3) return Number.POSITIVE_INFINITY;
    return GlobalData.videoAddTime + (counted === 2 ? SECOND_VIDEO : 0);
  }

  /** Writes the time. */
  show(seconds: number): void {
    const { time, clock } = this.level;
    if (time && !clock.stands) this.write(time, `时间:${seconds}${seconds > 0 ? (clock.unit ?? 's') : ''}`);
    clock.changed?.(seconds);
  }
  /** The label is empty until the seconds change. */
  blank(): void {
    if (this.level.time) this.write(this.level.time, '');
  }
  /** The clock sleeps until there is something to tell. */
  private write(time: Label, words: string): void {
    time.text = words;
    const snore = this.plate?.find('睡着');
    if (snore) snore.active = words === '';
  }

  /** Takes label and button away, and what the label alone lies on. */
  hide(): void {
    const { time, addTimeBtn } = this.level;
    for (const node of [time?.node, addTimeBtn, this.plate]) if (node) node.active = false;
  }
  private get plate(): Node | null {
    const { time, addTimeBtn } = this.level;
    const plate = time?.node.parent ?? null;
    return plate === addTimeBtn?.parent ? null : plate;
  }

  /** One of the last seconds. */
  alarm(): void {
    const { loud = true, pulse = 'shrinks' } = this.level.clock;
    if (loud) MySoundMag.instance.playSound('sound/钟表', GameResourcesPath.gamebase);
    this.level.addTimeBtn?.run(...PULSES[pulse].map((scale) => scaleTo(0.2, scale)));
  }

  /** Lets the cost of a miss rise and fade, from that point of the screen or else from beside the clock. */
  showCost(cost: number, at?: Vec2): void {
    const node = this.level.time?.node.children[0];
    if (!node) return;
    this.costX ??= node.x;
    const { x, y } =
      at && node.parent ? node.parent.toLocal(at) : { x: this.costX, y: this.level.clock.costFrom ?? -10 };
    node.stop();
    node.active = true;
    node.need(Label).text = `-${cost}`;
    node.setPosition(x, y).opacity = 255;
    node.run(together(moveBy(1, 0, 30), fadeTo(1.5, 0)));
  }
}
