import { game, type Node, type Playback, FRAMES_A_SECOND as RATE, type SilentAudio } from '#engine';
import { oneOf } from '#script/common/shuffled.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { chance, Finger } from './finger.ts';
import { Hand } from './hand.ts';
import { startHeadless } from './headless.ts';
import { follow, isThere, type Move, make } from './moves.ts';
import type { Target } from './player.ts';
import { type Run, seeded } from './run.ts';
import { inSight, pathOf } from './sight.ts';

/** Seconds for which the screen may be locked or covered: some skits are long. */
const LONGEST_LOCK = 60;
const SCREENS: [number, number][] = [[750, 1334], [750, 1624], [750, 1750], [1000, 1334]]; // biome-ignore format: a list
/** What closes a page that is in the way: a button with such a name, or a tap beside the page. */
const WAYS_OUT = [
  'closeBtn',
  'closeViewBtn',
  'close',
  'resetBtn',
  '关闭',
  '关闭按钮',
  '返回',
  { x: -350, y: -560 },
].map((what): Move => ['tap', what]);
const unplayed = { global: { ...GlobalData }, base: { ...BaseData.instance } };
/** The moves that win each level. */
const known = new Map<number, readonly Move[]>();

/**
 * Plays a level for so long as nobody should: the right moves in a wrong order and a great hurry, fingers that do what they
 * like, videos that come late, screens that change. It leaves and enters again, and tells the console what breaks. The same
 * seed does the same, so it has a game of its own.
 */
export async function monkeyTest(id: number, seed: number, seconds = 600): Promise<void> {
  const moves = known.get(id) ?? (await learn(id));
  const monkey = new Monkey(await startAnew(), id, moves);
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
    game.world.after(oneOf([0, 0.5, 5]), oneOf(answers));
  };
  game.events.on(GameEventName.GAME_RESET_DEL, monkey.onRestart, monkey);
  game.events.on(GameEventName.GAME_NEXT, monkey.onNext, monkey);
  try {
    game.random = seeded(seed);
    await monkey.play(seconds);
  } finally {
    game.events.offOwner(monkey);
    Object.assign(GamePlatform, { showRewardedVideoAd });
    Object.assign(game, { step, random });
  }
}
/** What was played before changes nothing: the last game hears no more, and nobody remembers how far he came. */
function startAnew(): Promise<Run> {
  EventCenter.clean();
  Object.assign(GlobalData, unplayed.global);
  Object.assign(BaseData.instance, unplayed.base);
  PopupMag.instance.cleanPop();
  PopupMag.instance.view.clear();
  return startHeadless();
}
async function learn(id: number): Promise<readonly Move[]> {
  const moves: Move[] = [];
  const run = await startAnew();
  await run.toLevel(id);
  await follow(run, id, { moves });
  known.set(id, moves);
  return moves;
}

class Monkey {
  private readonly fingers = [new Finger(0), new Finger(1)] as const;
  /** Does nothing; has one finger beside those of a walkthrough; does what it likes. */
  private mood: 'calm' | 'meddling' | 'wild' = 'calm';
  private time = 0;
  private locked = 0;
  /** It has gone on to the next level, which is the same one anew. */
  private hasGoneOn = false;
  private readonly hand: Hand;

  constructor(
    private readonly run: Run,
    private readonly id: number,
    /** Those that win the level. */
    private readonly moves: readonly Move[],
  ) {
    this.hand = new Hand(run);
    this.hand.patience = 0;
  }

  async play(seconds: number): Promise<void> {
    this.time = 0;
    await this.goHome();
    const before = remains();
    while (this.time < seconds) {
      await this.run.toLevel(this.id);
      this.hasGoneOn = false;
      if (chance(0.7)) {
        await this.hurry(oneOf([10, 240]));
        await this.mend();
      } else {
        if (chance(0.7)) await this.shuffle();
        if (chance(0.5)) await this.mend();
        await this.rage(oneOf([0, 5, 20, 60]));
      }
      await this.idle();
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
    if (chance(1 / 1000)) game.world.resize(...oneOf(SCREENS));
    if (chance(1 / 1000)) this.interrupt();
    if (chance(1 / 1000)) this.runOut();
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
    for (const node of game.world.root.subtree()) if (isLost(node)) console.error(`"${pathOf(node)}" is nowhere`);
    const isBoth = (): boolean => this.hasWon() && open().includes(GameResourcesPath.gameconfirm);
    if (isBoth()) game.world.after(1, () => isBoth() && console.error('it is won and lost')); // one may just be closing
  }

  // ---- What it does with a level

  private isIn(): boolean {
    return game.scenes.name === GameResourcesPath.GAME_Scene && !this.hasGoneOn;
  }
  private hasWon(): boolean {
    return this.run.won();
  }
  private isPlaying(): boolean {
    return this.isIn() && !this.hasWon();
  }

  /** Makes the right moves in the order in which they happen to be possible, and gives them time to work. */
  private async improvise(seconds: number): Promise<void> {
    const made = new Set<Move>();
    for (const end = this.time + seconds; this.isPlaying() && this.time < end; await this.run.frame()) {
      await this.closePopups();
      const move = this.run.closed() ? undefined : this.choose(made, 0);
      if (!move) continue;
      made.add(move);
      if (await this.make(move)) await this.pause(oneOf([0.5, 1, 4]));
    }
  }
  /**
   * The same in a great hurry: 2 to 8 moves a second, some again and again, and on what it wants next it hammers while the
   * screen is still locked. Time runs out when it suits least.
   */
  private async hurry(seconds: number): Promise<void> {
    const [isLate, order] = [chance(0.3), oneOf([0, 0.5, 0.9])];
    const made = new Set<Move>();
    for (const end = this.time + seconds; this.isPlaying() && this.time < end; await this.run.frame()) {
      await this.closePopups();
      const move = this.choose(made, order);
      const beat = 1 / oneOf([2, 4, 6, 8]);
      if (!move) continue;
      await this.hammer(move, beat, oneOf([0, 0, 8]));
      if (!(await this.make(move))) continue;
      made.add(move);
      if (isLate && (chance(0.05) || this.moves.every((one) => made.has(one)))) this.runOut();
      await this.pause(beat);
    }
  }
  /** Taps where a move begins until the screen is unlocked, and so many times more. */
  private async hammer(move: Move, beat: number, times: number): Promise<void> {
    const { touches } = game.world;
    const end = this.time + LONGEST_LOCK;
    for (let left = times; this.isPlaying() && this.time < end && !open().length; await this.pause(beat)) {
      if (!this.isPossible(move) || (!this.run.closed() && left-- <= 0)) return;
      const { x, y } = this.hand.level.toWorld(this.hand.beside(move[1] as Target, 0, 0));
      touches.down(x, y);
      await this.run.frame();
      touches.up(x, y);
    }
  }
  /** One of the moves that are possible now, and rather one that has not been made yet: by that chance the next in order. */
  private choose(made: Set<Move>, order: number): Move | undefined {
    const possible = [...this.moves, ...WAYS_OUT].filter((move) => this.isPossible(move));
    const others = possible.filter((move) => !made.has(move));
    return chance(order) && others[0] ? others[0] : oneOf(others.length ? others : possible);
  }
  private isPossible(move: Move): boolean {
    return isThere(this.hand, move);
  }
  private async make(move: Move): Promise<boolean> {
    const failed = await make(this.hand, move).catch((error: Error) => error);
    if (failed) this.letGo();
    return !failed;
  }
  private async closePopups(): Promise<void> {
    await this.rage(0, () => open().length > 0);
  }
  /** Closes whatever is open and brings the whole picture back into view, as a player would. */
  private async clear(): Promise<void> {
    await this.closePopups();
    for (const move of WAYS_OUT) if (this.isPlaying() && this.isPossible(move)) await this.make(move);
    for (const viewport of this.run.level()?.all(PictureViewport) ?? []) if (viewport.pinch) viewport.zoom(-10);
  }
  private async pause(seconds: number): Promise<void> {
    for (const end = this.time + seconds; this.time < end; ) await this.run.frame();
  }
  /** The time that is left is over in a moment. */
  private runOut(): void {
    for (const clock of this.clocks()) clock.timeDie = Math.min(clock.timeDie, oneOf([1, 2]));
  }
  /** Stays for a while where the level has ended: a clock that still runs comes to its end. */
  private async idle(): Promise<void> {
    this.mood = 'wild';
    const asks = (): boolean => this.isIn() && open().includes(GameResourcesPath.gameconfirm);
    for (const end = this.time + 20; asks() && this.time < end; ) await this.run.frame();
    this.mood = 'calm';
    this.letGo();
    this.runOut();
    await this.pause(3);
  }

  /** Makes the right moves in a wrong order, some not at all, some twice, and drags things to where others belong. */
  private async shuffle(): Promise<void> {
    this.mood = 'meddling';
    const drags = this.moves.filter(([does]) => does === 'drag');
    const order = this.moves.map((move) => ({ move, at: game.random() })).sort((a, b) => a.at - b.at);
    for (const { move } of order) {
      const [does, what] = move;
      const [, , ...where] = does === 'drag' && chance(0.4) ? oneOf(drags) : move;
      for (let times = oneOf([0, 1, 1, 1, 2]); times > 0 && this.isPlaying(); times--) {
        await this.make([does, what, ...where]);
        await this.pause(oneOf([0, 0, 0.3, 2]));
      }
    }
    this.mood = 'calm';
    this.letGo();
  }
  /** Does what it likes, and goes on as long as that holds. */
  private async rage(seconds: number, holds = (): boolean => false): Promise<void> {
    this.mood = 'wild';
    for (const end = this.time + seconds; this.isPlaying() && (this.time < end || holds()); ) await this.run.frame();
    this.mood = 'calm';
    this.letGo();
  }
  /** However a level was messed up, the walkthrough wins it in the end: now, or after it has begun anew. */
  private async mend(): Promise<void> {
    let failed: string[] = [];
    const improvise = (): Promise<void> => this.improvise(40);
    const explore = (): Promise<void> => this.explore();
    for (const helps of [null, improvise, explore, () => this.resume(), improvise, explore]) {
      if (!this.isPlaying()) return;
      await helps?.();
      // What was done wrong may be paid for only at the end: then the level begins anew, and it plays all once more. And where
      // a level goes on in the middle there is no time to wait for what is over.
      for (const patience of [5, 5, 0.5]) {
        await this.clear();
        if (this.isPlaying()) failed = await follow(this.run, this.id, { patience });
      }
    }
    if (!this.isPlaying() || open().length) return;
    const complaint = ['its walkthrough does not win it any more; can a player?', ...new Set(failed)].join('\n      ');
    console.error(complaint + this.run.situation());
  }
  /** What the walkthrough does not know of: taps all that is in sight or comes, and takes it wherever something belongs. */
  private async explore(): Promise<void> {
    const goals = new Set(this.moves.flatMap(([does, , ...way]) => (does === 'drag' ? way.slice(-1) : [])));
    const known = new Set<string>();
    const next = (): Node | undefined => inSight(game, this.hand.level).find((thing) => !known.has(pathOf(thing)));
    for (let thing = next(); thing; thing = this.isPlaying() ? next() : undefined) {
      known.add(pathOf(thing));
      const tries: Move[] = [['tap', thing], ...[...goals].map((goal): Move => ['drag', thing, goal])];
      for (const move of tries) {
        await this.closePopups();
        if (!this.isPlaying()) return;
        if (this.isPossible(move) && (await this.make(move))) await this.pause(0.5);
      }
    }
  }
  /** Somewhere in its middle the walkthrough may go on from here: in a later round, at a later question. */
  private async resume(): Promise<void> {
    for (let skip = 1; skip < this.moves.length && this.isPlaying(); skip++) {
      await this.clear();
      if (this.isPlaying()) await follow(this.run, this.id, { patience: 0.5, skip });
    }
  }

  /** The failure popup tells of a next level too, and means a new try. */
  onNext(hasFailed = false): void {
    this.hasGoneOn ||= !hasFailed;
  }
  /** A level begins anew: what the old one played is over. */
  onRestart(): void {
    const old = levelSounds();
    game.world.after(10, () => {
      for (const playback of levelSounds())
        if (old.includes(playback)) console.error(`"${playback.sound.path}" goes on after a restart`);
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
    await this.pause(4);
    for (const playback of levelSounds())
      if (old.includes(playback)) console.error(`"${playback.sound.path}" goes on at the home screen`);
  }
  /** To a fresh home screen with the list of levels, until whatever was under way has ended. */
  private async goHome(): Promise<void> {
    Object.assign(GlobalData, { openLevel: true, lastSelectType: 7 });
    await game.scenes.load(GameResourcesPath.Home_Scene);
    await this.pause(12);
  }
}

const open = (): readonly string[] => PopupMag.instance.nowpops;
/** Sounds of levels that are heard now. */
const levelSounds = (): Playback[] =>
  (game.audio as SilentAudio).playing.filter((playback) => playback.sound.bundle.startsWith('level'));

/** What is the same at the same place of the game, whatever was played before. */
export const remains = (): Record<string, number> => ({
  listeners: game.events.listenerCount + EventCenter.events.length + game.world.root.listenerCount,
  'nodes outside the scene': game.world.root.children.length,
  callbacks: game.world.timers.count,
  fingers: game.world.touches.touches.length,
});

/** An error with the places in the game where it happened. */
const trace = (error: unknown): string =>
  String((error as Error).stack)
    .split('\n')
    .slice(0, 6)
    .map((line) => line.replace(/\(?\/\S*\/(src|art|tools)\//, '$1/'))
    .join('\n      ');
