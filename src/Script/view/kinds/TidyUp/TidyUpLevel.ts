import { type Action, call, moveTo, type Node, type ProgressBar, register, Skeleton, type Vec2 } from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { ChildMoveEvent } from '#script/view/kinds/FindPicture/ChildMoveEvent.ts';
import { Prop, type PropRule } from '#script/view/kinds/FindPicture/Prop.ts';
import { RoomWidget } from './RoomWidget.ts';

register({ RoomWidget });

/** How often a chore must be done. Otherwise this is said about it, for so many seconds. */
export type Chore = readonly [times: number, line: string, seconds: number];

/** What comes of a thing that is dropped somewhere. */
export type Place =
  | ((thing: Node) => void)
  | {
      do(thing: Node): void;
      /** Only while this holds. */
      when?(): boolean;
      /** It flies home afterwards and can be used again. */
      again?: boolean;
    };

const SECONDS = 999;
/** The one who comes home takes so long to his place. */
const ENTERS = 0.3;

/**
 * A room to put in order before somebody comes home. He looks at it when the player calls him or when the time is up, and
 * has something to say about the first chore that was not done. A level brings its chores, and in `setUp` what can be
 * touched and where it belongs.
 */
export abstract class TidyUpLevel<Name extends string = string> extends LevelGameBase {
  /** Takes the touches of the room that lies in it. */
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  /** His way home: what is left of it, and he himself as its second child. */
  timeBar!: ProgressBar;
  /** Whoever comes home. He speaks of a chore in the clip of its name, if he has one. */
  judge!: Node;
  /** The bubble to copy. */
  speakItem!: Node;

  /** In the order in which he looks. */
  abstract readonly chores: Readonly<Record<Name, Chore>>;

  // How one room differs from the others.
  /** Seconds in which a thing flies home that was dropped nowhere. It cannot be touched meanwhile. */
  flyBack = 0.25;
  /** Where he comes in and where he stops, on the screen. `picture`: the room is moved there first. */
  entrance: { from: Vec2; to: Vec2; picture?: number } = { from: { x: 0, y: -1000 }, to: { x: 0, y: -470 } };

  override clock: ClockForm = {
    seconds: SECONDS,
    told: (seconds) => this.showWay(seconds),
    timeUp: () => this.comeHome(),
  };

  /** How often each chore has been done. */
  done!: Record<Name, number>;
  viewport!: PictureViewport;
  private lines!: Speech;

  override onLoad(): void {
    super.onLoad();
    const { eventNode, showImg: picture, showMask: mask } = this;
    this.done = Object.fromEntries(Object.keys(this.chores).map((name) => [name, 0])) as Record<Name, number>;
    this.viewport = eventNode.add(PictureViewport, { picture, mask, fit: 'height', pinch: 0, wheel: 0 });
    this.lines = new Speech(this.voice, this.node, this.speakItem, null);
    eventNode.on('touchstart', () => this.timer.begin(), this);
  }
  override start(): void {
    this.setUp();
  }

  /** What can be touched, and where it belongs. */
  protected abstract setUp(): void;

  part(name: string): Node {
    return this.showImg.child(name);
  }

  /** A thing that can be touched. */
  prop(name: string, rule: PropRule): Prop {
    return new Prop(this.part(name), rule, this.viewport);
  }
  /** A thing that stays where it is and answers taps, though not at once again. */
  fixed(name: string, tapped: () => void): void {
    const tap = (): void => {
      prop.pause(this.flyBack);
      tapped();
    };
    const prop = this.prop(name, { tap });
  }
  /** A thing that can be carried to other parts of the room. On its way it is shown twice as large, unless `more` says otherwise. */
  carry(name: string, places: Readonly<Record<string, Place>>, more: PropRule = {}): void {
    const thing = this.part(name);
    const back = this.flyBack;
    const missed = (): void => prop.pause(back);
    const drop = Object.entries(places).map(([on, place]) => {
      const rule = typeof place === 'function' ? { do: place } : place;
      const taken = (): void => {
        rule.do(thing);
        if (!rule.again) return;
        missed();
        prop.goHome(back);
      };
      return { ...rule, on: this.part(on), do: taken };
    });
    const prop = this.prop(name, { drag: true, lifts: 2, scrolls: true, drop, missed, back, ...more });
  }
  /** These answer nothing any more. */
  lock(...names: string[]): void {
    for (const name of names) this.part(name).get(ChildMoveEvent)?.stop();
  }

  /** Flies to a part of the room, or so far beside it. */
  flyTo(name: string, dx = 0, dy = 0, seconds = 0.25): Action {
    const { x, y } = this.part(name);
    return moveTo(seconds, x + dx, y + dy);
  }
  /** Opens what is shut and shuts what is open. Tells whether it is open now. */
  turn(name: string): boolean {
    const part = this.part(name);
    const open = !part.children[1]?.active;
    showOnly(part, Number(open));
    return open;
  }
  /** Somebody says something, and nobody else any more. `sound` is heard where it is not the line. */
  say(who: Node, line: string, seconds: number, sound?: string): void {
    this.lines.quiet();
    this.lines.say(who, line, seconds, sound);
  }

  /** The chore that he will speak of. None: everything is in order. */
  protected complaint(): Name | undefined {
    return this.undone()[0];
  }
  protected undone(): Name[] {
    return (Object.keys(this.chores) as Name[]).filter((name) => this.done[name] !== this.chores[name][0]);
  }

  /** He is back, and looks at the room as it is now. */
  comeHome(): void {
    if (this.decided) return;
    const chore = this.complaint();
    this.eventNode.pauseTouches();
    this.showWay(0);
    this.voice.effect('开门声');
    if (chore) this.complain(chore);
    else this.win();
  }
  private complain(chore: Name): void {
    const { judge, showImg, viewport } = this;
    const { from, to, picture = showImg.x } = this.entrance;
    const [, line, seconds] = this.chores[chore];
    this.restart(ENTERS + seconds);
    viewport.pan(picture - showImg.x, 0);
    judge.setPosition(from.x, from.y).active = true;
    const doll = judge.need(Skeleton);
    if (doll.animations.includes(chore)) doll.play(chore, 0);
    const speak = call(() => this.say(judge, line, seconds));
    judge.run(moveTo(ENTERS, to.x, to.y), speak);
  }

  private showWay(seconds: number): void {
    const { timeBar } = this;
    const left = Math.min(1, seconds / SECONDS);
    timeBar.progress = left;
    const walker = timeBar.node.children[1];
    if (walker) walker.x = timeBar.length * (left - 0.5);
  }
}
