/** Levels as they are played, only undrawn and silent. */
import { vi } from 'vitest';
import { collect } from '#art/build/collect.ts';
import { undrawn } from '#art/build/file.ts';
import { nodeSource } from '#art/build/node-source.ts';
import { bundle, type NodeSpec } from '#art/prefab/index.ts';
import { Assets, clamp, game, instantiate, Node, type Prefab, register, TouchBlocker, type Vec2 } from '#engine';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { loadSub } from '#script/loading/loadSub.ts';
import '#script/loading/scripts.ts';
import type { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { unlockScreen } from '#script/view/base/screenLock.ts';
import { PictureLevel } from '#script/view/kinds/FindPicture/PictureLevel.ts';
import { FRAME, finger, hold, type Place, pointOf, run } from './engine.ts';
import { until } from './waiting.ts';

export { FRAME, finger, hold, run };

await loadSub(GameResourcesPath.levelScript);

export interface Played<L extends LevelGameBase> {
  level: L;
  /** Sounds by name, popups as "open gamesucess", and "restart", as they come. */
  log: string[];
  /** The same without sounds. */
  events: string[];
  /** Answers the question whether the player dares. */
  dare(yes: boolean): void;
}

/** As in the shell, a locked screen takes no touch, and a finger that is down lets go. */
function addLock(): void {
  const lock = put(game.world.root, 'locknode', 375, 667, 4000);
  lock.active = false;
  lock.zIndex = 1000;
  lock.add(TouchBlocker);
  game.events.on(GameEventName.LOCK_SCREEN, (on) => void (lock.active = on));
}
/** Lets time pass until the screen takes touches again. */
export function untilUnlocked(): void {
  const lock = game.world.root.child('locknode');
  until(() => !lock.active);
}

function listen(): Omit<Played<LevelGameBase>, 'level'> {
  const log: string[] = [];
  const events: string[] = [];
  let asked: { sureFunc(): void; cancelFunc(): void } | undefined;
  const tell = (what: string): void => {
    log.push(what);
    events.push(what);
  };
  EventCenter.clean();
  game.world.touches.multiTouch = false;
  addLock();
  game.events.on(GameEventName.GAME_RESET_DEL, () => tell('restart'));
  vi.spyOn(MySoundMag.instance, 'playSound').mockImplementation((path) => void log.push(path.replace(/.*\//, '')));
  vi.spyOn(MySoundMag.instance, 'playBGM').mockReturnValue();
  vi.spyOn(PopupMag.instance, 'open').mockImplementation((path, data) => {
    tell(`open ${path.replace(/.*\//, '')}`);
    asked = data as typeof asked;
    unlockScreen();
  });
  return { log, events, dare: (yes) => (yes ? asked?.sureFunc() : asked?.cancelFunc()) };
}

/** A level of the game. */
export async function play<L extends LevelGameBase>(id: number): Promise<Played<L>> {
  game.reset({ assets: new Assets(nodeSource()) });
  const record = listen();
  if (!(await ResourcesMag.instance.audoLoadImage(id - 1))) throw new Error(`level ${id} does not load`);
  const root = instantiate(ResourcesMag.instance.imageData[`level${id}prefab/level`] as Prefab);
  game.world.root.addChild(root).setPosition(375, 667);
  run(0.1);
  return { level: root.components[0] as L, ...record };
}

/** A level that is not in the game, from its kind's prefab. `files` take the place of the data files that this has written. */
export async function playPrefab<L extends LevelGameBase>(spec: NodeSpec, files: object = {}): Promise<Played<L>> {
  for (const { type } of spec.components ?? []) register({ [type.name]: type }); // as its script would
  const file = undrawn(collect('level999', { spec: bundle({ prefabs: { 'prefab/level': spec } }) }));
  game.reset({ assets: new Assets({ open: async () => ({ ...file, json: { ...file.json, ...files } }) }) });
  const record = listen();
  const root = instantiate((await game.assets.load('level999'))?.prefab('prefab/level') as Prefab);
  game.world.root.addChild(root).setPosition(375, 667);
  run(0.1);
  return { level: root.components[0] as L, ...record };
}

/** A level made by hand: `build` puts things onto its root, and gives them to its component. */
export function playBare<L extends LevelGameBase>(type: new () => L, build: (root: Node) => Partial<L>): Played<L> {
  game.reset();
  const record = listen();
  const root = new Node('level').setPosition(375, 667).setSize(750, 1334);
  const level = root.add(type);
  level.assign(build(root));
  game.world.root.addChild(root);
  run(0.1);
  return { level, ...record };
}
/** A thing of such a level. */
export const put = (parent: Node, name: string, x = 0, y = 0, width = 0, height = width): Node =>
  parent.addChild(new Node(name).setPosition(x, y).setSize(width, height));

/** Nearer to the window's edge than this a thing may be cut off. */
const EDGE = 20;
/** The same with parts of a level, by name. */
export function touch(
  level: { part(name: string): Node },
  ...places: readonly [string | Place, ...(string | Place)[]]
) {
  const [from, ...way] = places.map((place) => (typeof place === 'string' ? level.part(place) : place));
  if (from instanceof Node && level instanceof PictureLevel) bringIntoView(level, from);
  finger(from as Place, ...way);
}
/** A picture that is higher than its window is moved up or down first. */
function bringIntoView({ viewport, showMask, showImg }: PictureLevel, part: Node): void {
  const { y, height } = showMask.worldBox();
  const at = pointOf(part).y;
  const way = clamp(at, y + EDGE, y + height - EDGE) - at;
  if (way && showImg.subtree().includes(part)) viewport.pan(0, way);
}

/** A level of the game that has begun: so many seconds have passed. */
export async function ready<L extends LevelGameBase>(id: number, seconds = 0.3): Promise<Played<L>> {
  const played = await play<L>(id);
  run(seconds);
  return played;
}
/** The point of the screen that lies so far from a place, in the units of the picture that it belongs to. */
export function beside(place: Place, dx: number, dy = 0): Vec2 {
  const { x, y } = pointOf(place);
  const picture = place instanceof Node ? place.parent : null;
  const scale = picture ? picture.toWorld({ x: 1, y: 0 }).x - picture.toWorld({ x: 0, y: 0 }).x : 1;
  return { x: x + dx * scale, y: y + dy * scale };
}
/** The player reads the hint for a while. */
export function readHint(seconds = 15): void {
  game.events.emit(GameEventName.POP_CHANG_OPEN, GameResourcesPath.gametip);
  run(seconds);
  game.events.emit(GameEventName.POP_CHANG_CLOSE, GameResourcesPath.gametip);
}
/** Taps where the cross of the hint popup lies: whoever gives that one tap too many taps the level. */
export async function tapHintCross(): Promise<void> {
  const prefab = (await game.assets.load(GameResourcesPath.gamebase))?.prefab(GameResourcesPath.gametip);
  const hint = instantiate(prefab as Prefab).setPosition(375, 667);
  finger(hint.child('关闭').toWorld());
}
/** Pushes a place by so many pixels, in one go, once a finger has held it for so many seconds. */
export function swipe(from: Place, dx: number, dy = 0, held = 0): void {
  const { x, y } = pointOf(from);
  hold({ x, y }, held, { x: x + dx, y: y + dy });
}

/** Whether each of these parts is to be seen. */
export const shown = (level: { part(name: string): Node }, ...parts: readonly string[]): boolean[] =>
  parts.map((part) => level.part(part).shown);

/** A tap on a part or a point, seconds to wait, or one that is pulled: to others, or so far sideways. */
export type Step = string | Vec2 | number | readonly [from: string | Vec2, ...way: (string | Vec2 | number)[]];
/** Takes one step after another, a tenth of a second apart, and waits where the screen is locked. */
export function act(level: { part(name: string): Node }, ...steps: readonly Step[]): void {
  for (const step of steps) {
    if (typeof step === 'number') {
      run(step);
      continue;
    }
    untilUnlocked();
    const [from, ...way] = typeof step === 'string' || 'x' in step ? ([step] as const) : step;
    const { x, y } = pointOf(typeof from === 'string' ? level.part(from) : from);
    touch(level, from, ...way.map((to) => (typeof to === 'number' ? { x: x + to, y } : to)));
    run(0.1);
  }
}
/** Steps by their words: "锤子>地板" is a drag, "照片*3" three taps. */
export const steps = (words: string): Step[] =>
  words.split(' ').flatMap((word) => {
    const [what = '', times = 1] = word.split('*');
    const [part = '', ...way] = what.split('>');
    return Array<Step>(Number(times)).fill(way.length ? [part, ...way] : part);
  });
