/** Built into the game.js that the test runs, as its eyes. Its finger touches the host's screen, never the game. */
import { EditBox, type Game, game, Node, FRAMES_A_SECOND as RATE } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { OrbelConfig } from '#script/control/platform/OrbelConfig.ts';
import { hostScreen } from '#script/control/platform/tt/hostScreen.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { settings } from '#script/data/settings.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import walk from '#script/view/levels/level242/walk.ts';
import { find, isCovered, shownLevel } from '../../tools/workbench/eyes.ts';
import { Hand } from '../../tools/workbench/hand.ts';
import { goRound } from '../goRound.ts';
import '../switches.ts';

export interface Report {
  /** Calls to the host, by name. */
  calls: string[];
  /** What was thrown or forbidden, and what was logged as an error. */
  faults: string[];
  logged: string[];
  /** How often music was started, or made to go on. */
  musicPlayed: number;
  /** Players of sounds that have not been given back. */
  players: number;
  /** What was written in no font of the game. */
  systemLetters: string;
  storage: Record<string, string>;
}
declare const standIn: {
  emit(event: string, reply?: unknown): void;
  /** The screen is as wide now. */
  turn(screenWidth: number): void;
  /** A finger on the host's screen, in its points. */
  touch(event: string, identifier: number, x: number, y: number): void;
  breathe(): Promise<void>;
  refresh(): void;
  /** Every long timer runs out. */
  loseAllPatience(): void;
  deleteDownloads(): void;
  endVideo(isEnded: boolean): void;
  report(): Report;
  picturesCome(): Promise<void>;
  photo(): Promise<string>;
};
declare const addresses: Partial<typeof settings>;

const level = () => game.scenes.current?.all(LevelGameBase)[0] as LevelGameBase;

/** Where the test has seen the world in a photo, in points of the screen. */
let seen = { top: 0, width: 1 };
function onScreen(x: number, y: number): [x: number, y: number] {
  const { width, height } = game.world.root;
  const scale = seen.width / width;
  return [x * scale, seen.top + (height - y) * scale];
}
const touch =
  (event: string) =>
  (x: number, y: number, identifier = 0) =>
    standIn.touch(event, identifier, ...onScreen(x, y));
/** The game as the hand knows it: it may look at everything, but its touches go to the host. */
function throughTheHost(): Game {
  const through = <T extends object>(real: T, own: object): T => Object.assign(Object.create(real), own);
  const fingers = { down: touch('TouchStart'), move: touch('TouchMove'), up: touch('TouchEnd') };
  return through(game, { world: through(game.world, { touches: through(game.world.touches, fingers) }) });
}

let frames = 0;
/** Drawing without a graphics card is slow: the display refreshes once a second, and the game goes on in between. */
async function frame(): Promise<void> {
  if (frames % 8 === 0) await standIn.breathe();
  if (++frames % RATE === 0) standIn.refresh();
  else game.step(1 / RATE);
}
const hand = (): Hand => new Hand({ game: throughTheHost(), level: shownLevel, closed: isCovered, frame });

const probe = {
  ...standIn,
  /** Does a node of this name show, with no cover and no lock, a moment from now? */
  async sees(name: string): Promise<boolean> {
    await hand().wait(0.3);
    return Boolean(find(name)) && !isCovered();
  },
  async photo(): Promise<string> {
    await hand().wait(1.5);
    standIn.refresh();
    await standIn.picturesCome();
    standIn.refresh();
    return standIn.photo();
  },
  aim: (world: typeof seen): void => void (seen = world),
  tap: (name: string): Promise<void> => hand().tap(find(name) as Node),
  walk: (): Promise<void> => walk(hand()),
  tapAddTime: (): Promise<void> => hand().tap(level().addTimeBtn as Node),
  /** Where a node's upper edge lies on the screen. */
  topOf(name: string): number {
    const { y, height } = (find(name) as Node).worldBox();
    return onScreen(0, y + height)[1];
  },
  secondsLeft: (): number => level().timeDie,
  logIn: () => new Promise((ok, fail) => GamePlatform.login(ok, fail)),
  saved: () => ({ openId: BaseData.instance.openId, reached: GmData.instance.level }),
  /** Mutes the game, or ends that. */
  mute: (): void => MySoundMag.instance.anjinSound(),
  /** How many fingers the game still sees when this has happened to one. */
  fingersAfter(event: string): number {
    for (const each of ['TouchStart', event]) touch(each)(100, 100, 7);
    return game.world.touches.touches.length;
  },
  /** How wide the world is on a screen of this width, and where in it the middle lies: to a finger, and to a popup. */
  widthOn(screenWidth: number): (number | undefined)[] {
    standIn.turn(screenWidth);
    const { root, touches } = game.world;
    standIn.touch('TouchStart', 7, screenWidth / 2, 0);
    const finger = touches.touches[0];
    standIn.touch('TouchCancel', 7, 0, 0);
    return [root.width, finger?.x, hostScreen.toWorld(screenWidth / 2, 0).x];
  },
  /** Taps a box and types: gives its text half-way, what it tells in the end, and what the host hears when it hides. */
  async type(half: string, whole: string): Promise<string[]> {
    const node = game.world.root.addChild(new Node().setPosition(300, 600).setSize(200, 80));
    const box = node.add(EditBox);
    const log: string[] = [];
    node.on('edit', (text: string) => log.push(text));
    standIn.refresh();
    await hand().tap(node);
    standIn.emit('KeyboardInput', { value: half });
    log.push(box.text);
    standIn.emit('KeyboardComplete', { value: whole });
    await hand().tap(node);
    node.active = false;
    standIn.refresh();
    log.push(standIn.report().calls.at(-1) ?? '');
    node.destroy();
    return log;
  },
};
export type Probe = typeof probe;

Object.assign(settings, addresses, { ttRewardedVideo: 'tt', wxRewardedVideo: 'wx' });
OrbelConfig.platformUrl = settings.platformUrl;
// The list shows one level, which is also named as a remote one, and the other comes after it.
goRound(242, 314);
GlobalData.gmConfig.closeLevel = GlobalData.gmData.level.flatMap(({ id }) => (id === 242 ? [] : id)).join();
GlobalData.gmConfig.remoteLevel = '242';
Object.assign(globalThis, { probe });
