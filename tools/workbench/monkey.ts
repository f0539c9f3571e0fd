import { DESIGN, game, Node, type SilentAudio, type Voice } from '#engine';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { PictureLevel } from '#script/view/kinds/FindPicture/PictureLevel.ts';
import { chance, Finger, pick } from './finger.ts';
import { Hand, RATE } from './hand.ts';
import type { Player, Target } from './player.ts';
import { type Run, seeded, walkOf } from './run.ts';
import { pathOf } from './sight.ts';

/** Seconds for which the screen may be locked or covered: some skits are long. */
const LONGEST_LOCK = 60;
const SCREENS: [number, number][] = [[750, 1334], [750, 1624], [750, 1750], [1000, 1334]]; // biome-ignore format: a list
const MOVES: readonly PropertyKey[] = [
  'tap',
  'doubleTap',
  'hold',
  'drag',
  'swipe',
  'pinch',
  'type',
] satisfies (keyof Player)[];
/** What may fail besides, and makes no sense in another order. */
const STEPS: readonly PropertyKey[] = ['down', 'move', 'up', 'waitFor', 'ready'] satisfies (keyof Player)[];

/** One move of a walkthrough: what the hand does, and with what. */
type Move = readonly [does: PropertyKey, ...targets: unknown[]];
/** The moves that win each level. */
const known = new Map<number, readonly Move[]>();

/**
 * Plays a level for so long as nobody should: the moves of its walkthrough in a wrong order, fingers that do what they like,
 * videos that come late, screens that change. It leaves and enters again, and tells the console what breaks. The same seed
 * does the same.
 */
export async function torment(run: Run, id: number, seed: number, seconds = 240): Promise<void> {
  const monkey = new Monkey(run, id);
  const { showRewardedVideoAd } = GamePlatform;
  const { step, random } = game;
  game.step = (dt) => {
    try {
      monkey.meddle();
      step.call(game, dt);
    } catch (error) {
      console.error(trace(error));
    }
  };
  GamePlatform.showRewardedVideoAd = (done, fail) => {
    const answers = [() => done(true), () => done(true, 2), () => done(true, 3), () => done(false), fail];
    game.world.after(pick([0, 0.5, 5]), pick(answers));
  };
  game.events.on(GameEventName.GAME_RESET_DEL, monkey.onRestart, monkey);
  game.events.on(GameEventName.GAME_NEXT, monkey.onNext, monkey);
  try {
    await monkey.learn();
    game.random = seeded(seed);
    await monkey.play(seconds);
  } finally {
    game.events.offOwner(monkey);
    Object.assign(GamePlatform, { showRewardedVideoAd });
    Object.assign(game, { step, random });
    game.world.resize(DESIGN.width, DESIGN.height);
  }
}

class Monkey {
  private readonly fingers = [new Finger(0), new Finger(1)] as const;
  /** Does nothing; has one finger beside those of a walkthrough; does what it likes. */
  private mood: 'calm' | 'meddling' | 'wild' = 'calm';
  private time = 0;
  private locked = 0;
  /** It has gone on to the next level, which is the same one anew. */
  private hasGoneOn = false;
  private restarts = 0;

  constructor(
    private readonly run: Run,
    private readonly id: number,
  ) {}

  async play(seconds: number): Promise<void> {
    this.time = 0;
    await this.goHome();
    const before = remains();
    while (this.time < seconds) {
      await this.run.toLevel(this.id);
      this.hasGoneOn = false;
      if (chance(0.7)) await this.shuffle();
      if (chance(0.5)) await this.mend();
      await this.rage(pick([0, 5, 20, 60]));
      await this.leave();
    }
    await this.goHome();
    for (const [what, count] of Object.entries(remains()))
      if (count > (before[what] ?? 0)) console.error(`${count - (before[what] ?? 0)} ${what} remain`);
  }

  /** Happens before each frame. */
  meddle(): void {
    this.time += 1 / RATE;
    this.locked = this.run.closed() ? this.locked + 1 : 0;
    if (this.locked === LONGEST_LOCK * RATE) console.error('the screen stays locked');
    if (this.mood === 'calm') return;
    const isWild = this.mood === 'wild';
    if (isWild) this.fingers[0].move([0, 1, 10, 40, 150]);
    if (isWild || this.time % 60 < 20) this.fingers[1].move([0, 10, 100, 300]);
    if (chance(1 / 1000)) game.world.resize(...pick(SCREENS));
    if (chance(1 / 1000)) this.interrupt();
    if (chance(1 / 1000)) for (const clock of this.clocks()) clock.timeDie = Math.min(clock.timeDie, 2);
    if (chance(1 / RATE)) this.look();
  }
  /** The game goes to the background, and comes back with a hitch. */
  private interrupt(): void {
    this.letGo();
    for (let i = 0; i < 5; i++) game.world.step(0.1);
  }
  private letGo(): void {
    for (const finger of this.fingers) finger.cancel();
  }
  private clocks(): LevelGameBase[] {
    return (this.run.level()?.all(LevelGameBase) ?? []).filter((level) => Number.isFinite(level.timeDie));
  }
  /** Is every node in a place, and is there only one outcome? */
  private look(): void {
    const isLost = (n: Node): boolean =>
      !Number.isFinite(n.x + n.y + n.angle + n.scaleX + n.scaleY + n.width + n.height);
    for (const node of game.world.root.walk()) if (isLost(node)) console.error(`"${pathOf(node)}" is nowhere`);
    if (this.hasWon() && open().includes(GameResourcesPath.gameconfirm)) console.error('it is won and lost');
  }

  // ---- What it does with a level

  private isIn(): boolean {
    return game.scenes.name === GameResourcesPath.GAME_Scene && !this.hasGoneOn;
  }
  private hasWon(): boolean {
    return this.run.won();
  }
  private isUndecided(): boolean {
    return this.isIn() && !this.hasWon();
  }

  async learn(): Promise<void> {
    if (known.has(this.id)) return;
    const moves: Move[] = [];
    await this.run.toLevel(this.id);
    await this.follow(moves);
    known.set(this.id, moves);
  }
  /** Follows the walkthrough as far as that goes. Tells what could not be done. */
  private async follow(moves: Move[] = []): Promise<string[]> {
    const hand = new Hand(this.run);
    const failed: string[] = [];
    hand.patience = 5;
    await (await walkOf(this.id))(stubborn(hand, moves, failed)).catch((e: Error) => failed.push(e.message));
    for (let seconds = 0; seconds < 30 && !this.hasWon(); seconds++) await hand.wait(1);
    return failed;
  }

  /** Makes the right moves in a wrong order, some not at all, some twice, and drags things to where others belong. */
  private async shuffle(): Promise<void> {
    const hand = new Hand(this.run);
    hand.patience = 0.3;
    this.mood = 'meddling';
    const moves = known.get(this.id) ?? [];
    const drags = moves.filter(([does]) => does === 'drag');
    const order = moves.map((move) => ({ move, at: game.random() })).sort((a, b) => a.at - b.at);
    for (const { move } of order) {
      const [does, what] = move;
      const [, , ...where] = does === 'drag' && chance(0.4) ? pick(drags) : move;
      for (let times = pick([0, 1, 1, 1, 2]); times > 0 && this.isUndecided(); times--) {
        await Reflect.get(hand, does)
          .call(hand, what, ...where)
          .catch(() => this.letGo());
        await hand.wait(pick([0, 0, 0.3, 2]));
      }
    }
    this.mood = 'calm';
    this.letGo();
  }
  /** Does what it likes, and goes on as long as that holds. */
  private async rage(seconds: number, holds = (): boolean => false): Promise<void> {
    this.mood = 'wild';
    for (const end = this.time + seconds; this.isUndecided() && (this.time < end || holds()); ) await this.run.frame();
    this.mood = 'calm';
    this.letGo();
  }
  /** However a level was messed up, the walkthrough wins it in the end: now, or after it has begun anew. */
  private async mend(): Promise<void> {
    let failed: string[] = [];
    for (let tries = 0; tries < 5 && this.isUndecided(); tries++) {
      if (tries > 0) await this.shuffle();
      await this.rage(20 * tries, () => open().length > 0);
      // As a player would, it first brings the whole picture back into view.
      for (const { viewport } of this.run.level()?.all(PictureLevel) ?? []) viewport.zoom(-10);
      const { restarts } = this;
      if (this.isUndecided()) failed = await this.follow();
      // A mistake from before may be paid for only halfway through: the level that began anew gets the whole walkthrough.
      if (this.isUndecided() && this.restarts > restarts) failed = await this.follow();
    }
    if (!this.isUndecided() || open().length) return;
    console.error(['its walkthrough does not win it any more; can a player?', ...new Set(failed)].join('\n      '));
  }

  /** The failure popup tells of a next level too, and means a new try. */
  onNext(hasFailed = false): void {
    this.hasGoneOn ||= !hasFailed;
  }
  /** A level begins anew: what the old one played is over. */
  onRestart(): void {
    this.restarts++;
    const old = levelSounds();
    game.world.after(10, () => {
      for (const voice of levelSounds())
        if (old.includes(voice)) console.error(`"${voice.sound.path}" goes on after a restart`);
    });
  }

  // ---- The way out

  /** Presses whatever leads to the home screen. */
  private async leave(): Promise<void> {
    const { touches } = game.world;
    for (const end = this.time + 150; game.scenes.name !== GameResourcesPath.Home_Scene; await this.run.frame()) {
      if (this.time > end) {
        console.error(`there is no way home; open: ${open()}`);
        break;
      }
      const home = this.run.endView()?.find('backBtn') ?? game.scenes.current?.find('backhome');
      const at = home?.toWorld();
      const isFree = home && at && touches.pick(at, ['touchstart']).includes(home);
      this.mood = open().length && !isFree ? 'wild' : 'calm';
      if (!isFree || chance(0.95)) continue;
      this.letGo();
      touches.down(at.x, at.y);
      touches.up(at.x, at.y);
    }
    this.mood = 'calm';
    this.letGo();
    const old = levelSounds();
    for (const end = this.time + 4; this.time < end; ) await this.run.frame();
    for (const voice of levelSounds())
      if (old.includes(voice)) console.error(`"${voice.sound.path}" goes on at the home screen`);
  }
  /** To a fresh home screen with the list of levels, until whatever was under way has ended. */
  private async goHome(): Promise<void> {
    Object.assign(GlobalData, { openLevel: true, lastSelectType: 7 });
    await game.scenes.load(GameResourcesPath.Home_Scene);
    for (const end = this.time + 12; this.time < end; ) await this.run.frame();
  }
}

const open = (): readonly string[] => PopupMag.instance.nowpops;
/** Sounds of levels that are heard now. */
const levelSounds = (): Voice[] =>
  (game.audio as SilentAudio).playing.filter((voice) => voice.sound.bundle.startsWith('level'));

/** What is the same at the same place of the game, whatever was played before. */
export const remains = (): Record<string, number> => ({
  listeners: game.events.listeners + EventCenter.events.length + game.world.root.listeners,
  'nodes outside the scene': game.world.root.children.length,
  callbacks: game.world.timers.count,
  fingers: game.world.touches.touches.length,
});

/** A hand that goes on when something cannot be done, and notes that. It also notes the moves that are made. */
const stubborn = (hand: Hand, moves: Move[], failed: string[]): Player =>
  new Proxy(hand, {
    get(_, key) {
      const does = Reflect.get(hand, key);
      if (typeof does !== 'function') return does;
      const isMove = MOVES.includes(key);
      const act = async (...args: unknown[]): Promise<void> => {
        if (isMove) moves.push([key, ...args.map((a) => (a instanceof Node ? a.name : a))]); // it has other nodes next time
        try {
          if (isMove) await hand.bringIntoView(args[0] as Target).catch(() => {});
          await does.apply(hand, args);
        } catch (error) {
          game.world.touches.cancel(); // it may have given up on the way
          if (failed.push((error as Error).message) > 100) throw error; // it may try for ever
        }
      };
      return isMove || STEPS.includes(key) ? act : does.bind(hand);
    },
  });

/** An error with the places in the game where it happened. */
const trace = (error: unknown): string =>
  String((error as Error).stack)
    .split('\n')
    .slice(0, 6)
    .map((line) => line.replace(/\(?\/\S*\/(src|art|tools)\//, '$1/'))
    .join('\n      ');
