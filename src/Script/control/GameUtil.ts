import {
  type Component,
  type FontName,
  game,
  type Label,
  type Node,
  type Prefab,
  type Rect,
  type Sprite,
  type Vec2,
  within,
} from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GamePlatform } from './platform/GamePlatform.ts';
import type { VideoOptions } from './platform/host.ts';
import { initUserLocation } from './platform/location.ts';
import { showTip } from './view/Tip.ts';
import { playGold } from './widgets/coins.ts';

const two = (n: number): string => String(n).padStart(2, '0');

/** The font families by the paths under which scripts ask for them. A bundle brings the letters of them that it needs. */
const FONTS: Record<string, FontName> = {
  'font/HQK': 'title',
  'font/text': 'text',
  'font/brush': 'brush',
  'font/digits': 'digits',
};

export interface VideoTerms {
  /** Who gets the reward: when he has gone, nobody does. What goes into the saved data needs none. */
  owner?: Component;
  /** There is no video. */
  failed?: () => void;
  /** What the host may offer for watching more. */
  further?: VideoOptions;
}

/** Small helpers that everybody shares. Scripts from outside call some that the game itself does not. */
export const GameUtil = {
  /** A toast. */
  showTip,

  /** A rewarded video; `done` only runs when it was watched, and hears how many were, where the host tells. */
  showVideo(done: (count?: number) => void, { owner, failed = () => {}, further }: VideoTerms = {}): void {
    const ended = (watched: boolean, count?: number) => watched && owner?.isValid !== false && done(count);
    GamePlatform.showRewardedVideoAd(ended, failed, further);
  },

  /** A copy of level data that may be changed freely. */
  deepCopy<T>(value: T): T {
    if (value === null || typeof value !== 'object') return value;
    if (Array.isArray(value)) return value.map(GameUtil.deepCopy) as T;
    return Object.fromEntries(Object.entries(value).map(([key, v]) => [key, GameUtil.deepCopy(v)])) as T;
  },

  /** Is the point in the upright rectangle, edges included? */
  pointInPolygon: (point: Vec2, rect: Rect): boolean => within(point, rect),

  /** Where a world point lies in the node, from its anchor. */
  toNodeSpaceAR: (world: Vec2, node: Node): Vec2 => node.toLocal(world),

  /** A random whole number, both ends included. */
  limitInteger: (min: number, max: number): number => min + Math.floor(game.random() * (max - min + 1)),

  /** The text with the first match replaced. */
  replaceChar: (search: string, replacement: string, text: string): string => text.replace(search, () => replacement),

  /** 65 seconds as "1:05"; in mode 2 as "1分05秒". */
  getFormatBySecond(seconds = 0, mode = 1): string {
    if (seconds <= 0) return '00:00:00';
    const [h, m, s] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, two(Math.floor(seconds) % 60)];
    const minutes = m || '00';
    if (mode === 2) return `${h ? `${two(h)}小时` : ''}${minutes}分${s}秒`;
    return `${h ? `${two(h)}:` : ''}${minutes}:${s}`;
  },

  /** Is it now between two times of today, such as "08:00-20:30"? Anything else is always. */
  judgeTime(range?: string): boolean {
    if (!range?.includes('-')) return true;
    const at = (time = ''): number => {
      const [hours = 0, minutes = 0] = time.split(':').map(Number);
      return game.now().setHours(hours, minutes, 0, 0);
    };
    const [start, end] = range.split('-').map(at) as [number, number];
    const now = game.now().getTime();
    return now >= Math.min(start, end) && now <= Math.max(start, end);
  },

  /** The date and time of this device. */
  getServerTime: (): Date => game.now(),

  /** When `btXinZhi` was last asked, in milliseconds. */
  endtime: 0,
  /** Have 100 ms passed since this was last asked? */
  get btXinZhi(): boolean {
    const now = game.now().getTime();
    const passed = now - GameUtil.endtime;
    GameUtil.endtime = now;
    return passed >= 100;
  },

  /** Gives a sprite a picture of a loaded bundle; none when there is none. */
  gameboudelImg(sprite: Sprite, path: string, bundle: string = GameResourcesPath.game): void {
    sprite.picture = game.assets.get(bundle)?.picture(path) ?? null;
  },
  /** The same from a level's bundle. The log hears of one that is missing. */
  LoadSprite(path: string, sprite: Sprite, levelNum: number): void {
    const bundle = game.assets.get(`level${levelNum}`);
    sprite.picture = bundle?.has('pictures', path) ? bundle.picture(path) : null;
    if (!sprite.picture) console.error('加载图片失败', path);
  },
  /** Gives a sprite an image from the net, once it is there; none when there is none. */
  async careteSeverImgae(sprite: Sprite, url: string): Promise<void> {
    const picture = await game.assets.loadImage(url);
    if (sprite.isValid) sprite.picture = picture;
  },
  /** A font of which a loaded bundle holds letters. */
  loadBF(path: string, bundle: string, ok: (font: FontName) => void, fail?: () => void): void {
    const font = FONTS[path];
    const files = Object.values(game.assets.get(bundle)?.file.fonts ?? {});
    if (font && files.some(({ family }) => family === font)) ok(font);
    else fail?.();
  },
  /** Gives a label a font of the current level, or else of the game scene. */
  loadLevelBF(label: Label, name = 'HQK'): void {
    const level = GlobalData.gmData.level[GlobalData.curGameLevelId]?.levelResId ?? '';
    const give = (font: FontName): void => void (label.font = font);
    GameUtil.loadBF(`font/${name}`, level, give, () => GameUtil.loadBF(`font/${name}`, GameResourcesPath.game, give));
  },
  /** Data of a loaded bundle. */
  loadLevelJson<T>(path: string, bundle: string, ok: (data: T) => void, fail: () => void): void {
    const data = game.assets.get(bundle)?.json<T>(path);
    if (data) ok(data);
    else fail();
  },
  loadPrefab(path: string, bundle: string, done: (prefab: Prefab | null) => void): void {
    done(game.assets.get(bundle)?.prefab(path) ?? null);
  },

  /** Coins that fly to where they are counted. */
  playGold,
  showCoin(target: Vec2, amount: number, name: string): void {
    playGold({ toP: target, goldCoin: amount, name });
  },

  /** Learns the player's city, if he allows it. */
  initUserLocation,
};
