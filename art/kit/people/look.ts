/** How people differ: everything that a doll can be told, and what each kind of person begins with. */
import { C } from '../svg.ts';
import type { Eyes, Mood } from './faces.ts';
import type { HairName } from './hair.ts';
import type { Held, Pose } from './hands.ts';
import type { OutfitName } from './outfits.ts';
import type { HatName, WornName } from './worn.ts';

/** How a person looks. Left and right are the viewer's. */
export interface Look {
  hair: HairName;
  hairColor: string;
  skin: string;
  wear: OutfitName;
  /** Main, second and third colour of the clothes; what is left out keeps the outfit's own. */
  colors: readonly (string | undefined)[];
  hat: HatName | [name: HatName, color: string] | null;
  /** Glasses, beards, plasters... */
  on: readonly WornName[];
  arms: readonly [left: Pose, right: Pose];
  holds: { left?: Held; right?: Held };
  mood: Mood;
  build: Build;
  posture: 'stand' | 'sit' | 'kneel';
  facing: 'front' | 'left' | 'right' | 'back';
  /** A creature's eyes. */
  eyes: Eyes | null;
  fangs: boolean;
  lashes: boolean;
  /** Red lips: what tells a woman from a girl. */
  lips: boolean;
}

/** Width and height of the body, size of the arms. */
export const BUILDS = {
  adult: [1, 1, 1],
  slim: [0.86, 1.03, 0.96],
  stout: [1.34, 0.98, 1.06],
  round: [1.7, 0.98, 1.06],
  huge: [2.1, 0.98, 1.06],
  tall: [1, 1.16, 1.08],
  teen: [0.9, 0.86, 0.88],
  child: [0.82, 0.68, 0.76],
  toddler: [0.8, 0.5, 0.6],
  old: [1.02, 0.9, 0.94],
} satisfies Record<string, [number, number, number]>;
export type Build = keyof typeof BUILDS;
export const builds = Object.keys(BUILDS) as Build[];

export const SKINS = {
  light: C.skin,
  warm: '#f5c9a0',
  tan: '#e3a878',
  dark: '#a9714b',
  pale: '#fbe9e2',
  ghost: '#d6e8f5',
  corpse: '#b9cfa8',
  blue: '#9cc3ea',
  red: '#f2786d',
  green: '#a5d67a',
  grey: '#cdc4d6',
};
export const HAIR = {
  black: '#2b2030',
  brown: '#6b4433',
  grey: '#9b9b9b',
  white: '#e6e2ea',
  red: '#c9502e',
  blond: '#f3cf6b',
};

export const PLAIN: Look = {
  hair: 'short',
  hairColor: HAIR.black,
  skin: C.skin,
  wear: 'tee',
  colors: [],
  hat: null,
  on: [],
  arms: ['down', 'down'],
  holds: {},
  mood: 'idle',
  build: 'adult',
  posture: 'stand',
  facing: 'front',
  eyes: null,
  fangs: false,
  lashes: false,
  lips: false,
};
/** Kinds of people: what differs from the plain look. */
export const KINDS = {
  man: {},
  woman: { hair: 'parted', lashes: true, lips: true, wear: 'floral' },
  boy: { hair: 'bowl', build: 'child', wear: 'tracksuit' },
  girl: { hair: 'pigtails', build: 'child', wear: 'pinafore', lashes: true },
  grandpa: { hair: 'balding', hairColor: HAIR.white, on: ['wrinkles'], build: 'old', wear: 'tang' },
  granny: { hair: 'bun', hairColor: HAIR.grey, on: ['wrinkles'], build: 'old', wear: 'flowery' },
  aunt: { hair: 'perm', build: 'stout', wear: 'floral', lashes: true, lips: true },
  uncle: { hair: 'combover', build: 'stout', wear: 'vest' },
  baby: { hair: 'tuft', build: 'toddler', wear: 'pajamas' },
  ghost: { hair: 'long', skin: SKINS.ghost, wear: 'sheet', eyes: 'ghost', arms: ['reach', 'reach'] },
  zombie: { hair: 'messy', skin: SKINS.corpse, wear: 'rags', eyes: 'bloody', arms: ['grab', 'grab'] },
  jiangshi: {
    hair: 'short',
    skin: SKINS.ghost,
    wear: 'jiangshi',
    hat: 'jiangshi',
    eyes: 'hollow',
    fangs: true,
    arms: ['reach', 'reach'],
  },
  vampire: { hair: 'slick', skin: SKINS.pale, wear: 'suit', eyes: 'bloody', fangs: true },
  demon: { hair: 'flowing', skin: SKINS.red, wear: 'armour', hat: 'horns', eyes: 'glow', fangs: true },
} satisfies Record<string, Partial<Look>>;
export type Kind = keyof typeof KINDS;
export const kinds = Object.keys(KINDS) as Kind[];
