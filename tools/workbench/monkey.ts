/**
 * Plays levels as nobody should, and says what breaks: node tools/run.js tools/workbench/monkey.ts 65 303 --seeds 5
 * Without numbers it takes all levels. The same seed does the same things again.
 */
import { parseArgs } from 'node:util';
import { isHand, runAll, serve } from '#art/build/crew.ts';
import { game, Node, type SilentAudio, type Vec2, type Voice } from '#engine';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { LevelTimer } from '#script/view/levels/base/LevelTimer.ts';
import { Hand, RATE } from './hand.ts';
import { startHeadless } from './headless.ts';
import type { Player, Target } from './player.ts';
import { type Run, seeded, walked, walkOf } from './run.ts';
import { onScreen, pathOf } from './sight.ts';

const { values: options, positionals: ids } = parseArgs({
  allowPositionals: true,
  options: {
    seeds: { type: 'string', default: '3' },
    first: { type: 'string', default: '1' },
    minutes: { type: 'string', default: '4' },
  },
});

/** Seconds for which the screen may be locked or covered: some skits are long. */
const LONGEST_LOCK = 60;
const SCREENS = [[750, 1334], [750, 1624], [750, 1750], [1000, 1334]] as const; // biome-ignore format: a list
/** What ends or interrupts the play too soon, if it is touched as often as the rest. */
const RARE = ['backhome', 'vvs'];

let random = seeded(1);
const chance = (share: number): boolean => random() < share;
const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)] as T;

const shuffled = <T>(list: readonly T[]): T[] =>
  list
    .map((item) => ({ item, at: random() }))
    .sort((a, b) => a.at - b.at)
    .map(({ item }) => item);

/** A place on something that is shown, mostly on what hears touches there. */
function somewhere(): Vec2 {
  const { root, touches } = game.world;
  const nodes = [...root.walk()].filter((n) => n.shown && n.width > 0);
  const hearing = nodes.filter((n) => n.listens('touchstart') || n.listens('touchend'));
  for (let tries = 0; tries < 50; tries++) {
    const isSure = chance(0.7);
    const node = pick(isSure ? hearing : nodes);
    const at = node.toWorld({ x: (random() - node.anchorX) * node.width, y: (random() - node.anchorY) * node.height });
    const meets = onScreen(game, at) && touches.pick(at, ['touchstart', 'touchend']).at(-1);
    if (meets && (!isSure || meets === node) && (!RARE.includes(meets.name) || chance(0.03))) return at;
  }
  return { x: random() * root.width, y: random() * root.height };
}

/** Taps, drags and swipes without sense. */
class Finger {
  /** Places still to come; null while the finger is up. */
  private way: Vec2[] | null = null;
  private rest = 0;

  constructor(private readonly id: number) {}

  frame(pauses: readonly number[]): void {
    const { touches } = game.world;
    if (this.rest-- > 0) return;
    if (!this.way) {
      const from = somewhere();
      const away = { x: from.x + random() * 2000 - 1000, y: from.y + random() * 2000 - 1000 }; // a mouse leaves the window
      const to = pick([from, from, from, somewhere(), somewhere(), away]);
      const frames = pick([1, 2, 4, 8, 30, 60]);
      const along = (i: number): Vec2 => ({
        x: from.x + ((to.x - from.x) * i) / frames,
        y: from.y + ((to.y - from.y) * i) / frames,
      });
      this.way = Array.from({ length: frames }, (_, i) => along(i + 1));
      touches.down(from.x, from.y, this.id);
      return;
    }
    const { x, y } = this.way.shift() as Vec2;
    if (this.way.length) {
      touches.move(x, y, this.id);
      return;
    }
    this.way = null;
    this.rest = pick(pauses);
    touches.up(x, y, this.id);
  }
  cancel(): void {
    this.way = null;
    game.world.touches.cancel(this.id);
  }
}

type Move = 'tap' | 'doubleTap' | 'hold' | 'drag' | 'swipe' | 'pinch';
const MOVES: readonly PropertyKey[] = ['tap', 'doubleTap', 'hold', 'drag', 'swipe', 'pinch'] satisfies Move[];
type Step = readonly [move: Move, ...args: never[]];

/** A hand that goes on when something cannot be done, and notes that. It also notes the moves of its walkthrough. */
const stubborn = (hand: Hand, steps: Step[], failed: string[]): Player =>
  new Proxy(hand, {
    get(_, key) {
      const does = Reflect.get(hand, key);
      if (typeof does !== 'function') return does;
      const isMove = MOVES.includes(key);
      const act = async (...args: unknown[]): Promise<void> => {
        try {
          if (isMove) steps.push([key, ...args.map((a) => (a instanceof Node ? a.name : a))] as unknown as Step);
          if (isMove) await hand.bringIntoView(args[0] as Target).catch(() => {});
          await does.apply(hand, args);
        } catch (error) {
          game.world.touches.cancel(); // it may have given up on the way
          if (failed.push((error as Error).message) > MANY) throw error; // it may try for ever
        }
      };
      return isMove || key === 'waitFor' || key === 'ready' ? act : does.bind(hand);
    },
  });
const MANY = 100;
/** The moves that win each level. */
const known = new Map<number, readonly Step[]>();

/** What is the same at the home screen whatever was played before. */
const remains = (): Record<string, number> => ({
  listeners: game.events.listeners + EventCenter.events.length + game.world.root.listeners,
  'nodes outside the scene': game.world.root.children.length,
  callbacks: game.world.timers.count,
  fingers: game.world.touches.touches.length,
});

class Monkey {
  private readonly fingers = [new Finger(0), new Finger(1)] as const;
  private readonly complaints = new Map<string, number>();
  /** How it plays: not at all, beside a walkthrough that has the first finger, or alone. */
  private mood: 'calm' | 'meddling' | 'wild' = 'calm';
  private time = 0;
  private locked = 0;

  constructor(private readonly run: Run) {}

  complain(what: string): void {
    if (!this.complaints.has(what)) this.complaints.set(what, Math.round(this.time));
  }

  /** Plays a level for so long, again and again, and leaves it each time. */
  async torment(id: number, seconds: number): Promise<string> {
    await this.goHome();
    const before = remains();
    const steps = known.get(id) ?? [];
    for (const end = this.time + seconds; this.time < end; ) {
      await this.run.toLevel(id);
      if (chance(0.7)) {
        this.mood = 'meddling';
        await this.make(id, shuffled(steps));
        this.mood = 'calm';
        if (chance(0.7)) await this.mend(id);
      }
      this.mood = 'wild';
      const leaving = this.time + pick([0, 5, 20, 60]);
      while (this.time < leaving && this.isIn(id)) await this.run.frame();
      await this.leave();
    }
    await this.goHome();
    for (const [what, count] of Object.entries(remains()))
      if (count > (before[what] ?? 0)) this.complain(`${count - (before[what] ?? 0)} ${what} remain`);
    return [...this.complaints].map(([what, at]) => `${at} s: ${what}`).join('\n    ');
  }

  /** Follows the walkthrough as far as that goes. */
  private async follow(id: number, steps: Step[] = [], failed: string[] = []): Promise<void> {
    const hand = new Hand(this.run);
    hand.patience = 5;
    await (await walkOf(id))(stubborn(hand, steps, failed)).catch((e: Error) => failed.push(e.message));
    for (let seconds = 0; seconds < 30 && !this.hasWon(); seconds++) await hand.wait(1);
  }
  async learn(id: number): Promise<void> {
    const steps: Step[] = [];
    await this.run.toLevel(id);
    await this.follow(id, steps);
    known.set(id, steps);
  }
  /** Makes these moves in this order: some not at all, some twice. */
  private async make(id: number, steps: readonly Step[]): Promise<void> {
    const hand = new Hand(this.run);
    hand.patience = 0.3;
    for (const [move, ...args] of steps)
      for (let times = pick([0, 1, 1, 1, 2]); times > 0 && this.isIn(id) && !this.hasWon(); times--) {
        await (hand[move] as (...args: never[]) => Promise<void>)(...args).catch(() => game.world.touches.cancel());
        await hand.wait(pick([0, 0, 0.3, 2]));
      }
  }
  /** However a level was messed up, the right moves win it in the end: now, or after it has begun anew. */
  private async mend(id: number): Promise<void> {
    const isUndecided = (): boolean => this.isIn(id) && !this.hasWon();
    let failed: string[] = [];
    for (let tries = 0; tries < 5 && isUndecided(); tries++) {
      if (tries > 0) await this.make(id, shuffled(known.get(id) ?? [])); // a window may have to be closed first
      this.mood = 'wild';
      const until = this.time + 20 * tries;
      while ((PopupMag.instance.nowpops.length || this.time < until) && isUndecided()) await this.run.frame();
      this.mood = 'calm';
      this.letGo();
      if (isUndecided()) await this.follow(id, [], (failed = []));
    }
    if (!isUndecided() || PopupMag.instance.nowpops.length) return;
    this.complain(['it cannot be won any more:', ...new Set(failed)].join('\n      '));
  }
  private hasWon(): boolean {
    return PopupMag.instance.nowpops.includes(GameResourcesPath.gamesucess);
  }

  /** To a fresh home screen with the level list open, and until whatever was under way has ended. */
  private async goHome(): Promise<void> {
    GlobalData.openLevel = true;
    GlobalData.lastSelectType = 7;
    await game.scenes.load(GameResourcesPath.Home_Scene);
    for (const end = this.time + 12; this.time < end; ) await this.run.frame();
  }

  /** Happens before each frame. */
  meddle(): void {
    this.time += 1 / RATE;
    if (this.mood !== 'calm') this.act(this.mood === 'wild');
    this.locked = this.run.closed() ? this.locked + 1 : 0;
    if (this.locked === LONGEST_LOCK * RATE) this.complain('the screen stays locked');
    if (chance(1 / RATE)) this.look();
  }

  private act(alone: boolean): void {
    if (alone) this.fingers[0].frame([0, 1, 10, 40, 150]);
    if (alone || this.time % 60 < 20) this.fingers[1].frame([0, 10, 100, 300]);
    if (chance(1 / 1000)) {
      const [width, height] = pick(SCREENS);
      game.world.resize(width, height);
    }
    if (chance(1 / 1000)) this.interrupt();
    if (chance(1 / 1000)) for (const timer of this.run.level()?.all(LevelTimer) ?? []) timer.seconds = 2;
  }

  /** The game goes to the background, and comes back with a hitch. */
  private interrupt(): void {
    this.letGo();
    for (let i = 0; i < 5; i++) game.world.step(0.1);
  }
  private letGo(): void {
    for (const finger of this.fingers) finger.cancel();
  }
  /** Is every node in a place, and is there only one outcome? */
  private look(): void {
    const { nowpops } = PopupMag.instance;
    const { gamesucess, gameconfirm } = GameResourcesPath;
    if (nowpops.includes(gamesucess) && nowpops.includes(gameconfirm)) this.complain('it is won and lost');
    const isLost = (n: Node): boolean =>
      !Number.isFinite(n.x + n.y + n.angle + n.scaleX + n.scaleY + n.width + n.height);
    for (const node of game.world.root.walk()) if (isLost(node)) this.complain(`"${pathOf(node)}" is nowhere`);
  }
  private isIn(id: number): boolean {
    return game.scenes.name === GameResourcesPath.GAME_Scene && GlobalData.curGameLevelId === id - 1;
  }

  /** Presses whatever leads to the home screen. */
  private async leave(): Promise<void> {
    const { touches } = game.world;
    for (const end = this.time + 150; game.scenes.name !== GameResourcesPath.Home_Scene; await this.run.frame()) {
      if (this.time > end) {
        this.complain(`there is no way home; open: ${PopupMag.instance.nowpops}`);
        await game.scenes.load(GameResourcesPath.Home_Scene);
        break;
      }
      const home = game.scenes.current?.find('backhome');
      const at = home?.toWorld();
      const isFree = home && at && touches.pick(at, ['touchstart']).includes(home);
      this.mood = PopupMag.instance.nowpops.length && !isFree ? 'wild' : 'calm';
      if (!isFree || chance(0.95)) continue;
      this.letGo();
      touches.down(at.x, at.y);
      touches.up(at.x, at.y);
    }
    this.mood = 'calm';
    this.letGo();
    const heard = new Set(this.playing());
    for (const end = this.time + 4; this.time < end; ) await this.run.frame();
    for (const voice of this.playing())
      if (heard.has(voice)) this.complain(`"${voice.sound.path}" goes on at the home screen`);
  }
  /** Sounds of levels that are heard now. */
  private playing(): Voice[] {
    return (game.audio as SilentAudio).playing.filter((v) => v.sound.bundle.startsWith('level'));
  }

  /** A level begins anew: what the old one played is over. */
  restarted(): void {
    const old = this.playing();
    game.world.after(10, () => {
      for (const voice of this.playing())
        if (old.includes(voice)) this.complain(`"${voice.sound.path}" goes on after a restart`);
    });
  }
}

const trace = (error: unknown): string =>
  String((error as Error).stack)
    .split('\n')
    .slice(0, 6)
    .map((line) => line.replace(/\(?\/\S*\/(src|art|tools)\//, '$1/'))
    .join('\n      ');

let monkey: Monkey | undefined;
let run: Run | undefined;
const say = console.log;
console.log = () => {}; // the game talks a lot

async function start(): Promise<Run> {
  const started = await startHeadless();
  for (const kind of ['warn', 'error'] as const)
    console[kind] = (...args: unknown[]) =>
      monkey?.complain(args.map((a) => (a instanceof Error ? trace(a) : String(a))).join(' '));
  const step = game.step.bind(game);
  game.step = (seconds) => {
    try {
      monkey?.meddle();
      step(seconds);
    } catch (error) {
      monkey?.complain(trace(error));
    }
  };
  GamePlatform.showRewardedVideoAd = (done, fail) => {
    const answer = pick([() => done(true), () => done(true, 2), () => done(true, 3), () => done(false), fail]);
    game.world.after(pick([0, 0.5, 5]), answer);
  };
  game.events.on(GameEventName.GAME_RESET_DEL, () => monkey?.restarted());
  return started;
}

async function torment(what: string): Promise<string> {
  const [id = 0, seed = 1] = what.split(':').map(Number);
  run ??= await start();
  monkey = new Monkey(run);
  if (!known.has(id)) await monkey.learn(id);
  random = seeded(seed);
  game.random = seeded(seed);
  return monkey.torment(id, Number(options.minutes) * 60);
}

if (isHand) await serve(torment);
else {
  const levels = ids.length ? ids : walked;
  const seeds = Array.from({ length: Number(options.seeds) }, (_, i) => i + Number(options.first));
  const names = seeds.flatMap((seed) => levels.map((id) => `${id}:${seed}`));
  for await (const { name, result, error } of runAll(names, torment)) {
    if (!result && !error) continue;
    say(`${name}\n    ${result || error}`);
    process.exitCode = 1;
  }
}
