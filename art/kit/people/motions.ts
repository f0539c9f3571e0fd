/** How paper dolls move. Small, lively, cheap: a few turns of the whole, the head and the arms, and a changing face. */

import { named } from '#art/named.ts';
import { type Art, C, emoji, mix } from '../svg.ts';
import type { Mood } from './faces.ts';
import type { Pose } from './hands.ts';

/** Keys of a bone: [when, ...values], `when` from 0 to 1 of the clip. Degrees turn clockwise, y goes down. */
export interface Moves {
  /**
   * Offsets from the resting place, so a clip that ends away from 0 ends displaced: `leave`
   * finishes 480 to the right, and `enter` starts 480 to the left and finishes at 0, 0.
   */
  move?: [when: number, x: number, y: number][];
  /**
   * Keys need not start or end at 0. `faint` ends at 84, lying down, and `sleep` swings between 8
   * and 11 without coming upright.
   */
  turn?: [when: number, degrees: number][];
  /**
   * Factors, with 1 as the natural size. A negative x mirrors the picture: `spin` narrows to 0.05,
   * passes to -1 for the reversed side, and returns through -0.05 to 1.
   */
  size?: [when: number, x: number, y: number][];
}
/**
 * Only the length is required; `still` has no bones at all. The tracks are keyed independently and
 * share just the clip's 0 to 1, so parts that should hit together need the same `when`: in `hit`,
 * body and head both jerk back at 0.12. A looping bone should end on the values it starts with, or
 * it jumps at each round, which is why `sulk` begins and ends at -8.
 */
export interface Motion {
  /**
   * Length of one pass. Keys are fractions, so changing this alters the pace of all tracks
   * together: `walk` lands every 0.4 seconds and `run`, with the same two hops in 0.5 seconds,
   * every 0.25.
   */
  seconds: number;
  /** Goes on for ever unless the game says how often. */
  loops?: boolean;
  /** Its mood; the doll's own when absent. */
  mood?: Mood;
  /** What the face does besides. */
  face?: 'blink' | 'talk' | 'chew';
  /**
   * The order is the viewer's left, then right, matching the `left` and `right` tracks below.
   * One-sided motions depend on it: `strike` pairs 'fist' with 'swing' and gives its big turn to
   * `right`.
   */
  arms?: readonly [left: Pose, right: Pose];
  /** The whole doll, turning at its feet. */
  all?: Moves;
  /**
   * Keyed apart from the whole doll, so it can work against it: in `dance` the body turns 7 while
   * the head turns -8 at the same moment.
   */
  head?: Moves;
  /**
   * Clockwise takes a hanging left arm outwards, away from the body, so here positive degrees open
   * the arm.
   */
  left?: Moves;
  /**
   * The signs are the reverse of the left arm's: `cheer` uses 12, -8, 12 there and -12, 8, -12
   * here to keep the arms symmetrical. Equal signs swing both the same way, as in `leave`. In
   * `point` the arm starts 50 degrees lowered, shoots 8 past its pose and settles at 0, the pose
   * as drawn.
   */
  right?: Moves;
  /** Flies around the head. */
  effect?: { art: EffectName } & Moves;
}

/**
 * One emoji filling a square and centred in it, so growing or shrinking it has no lopsided margin
 * to show.
 */
const one = (name: Parameters<typeof emoji>[0], size = 80) => mix(size, size, [emoji(name), size / 2, size / 2, size]);
// biome-ignore format: a table
const EFFECTS = {
  // A wide, low strip. `beaten` and `dizzy` slide it from side to side and lift it by 6 in the
  // middle of the clip, which reads as stars circling the head.
  stars: () => mix(200, 60, [emoji('star'), 28, 36, 44, -12], [emoji('star'), 102, 22, 52, 8], [emoji('star'), 172, 38, 42, 14]),
    hearts: () => mix(120, 100, [emoji('red-heart'), 36, 58, 60, -12], [emoji('pink-heart'), 90, 30, 48, 14]),
    // The colour map is given for the single note only; it replaces that dark grey with violet.
    notes: () => mix(130, 110, [emoji('musical-note', { '#212121': C.violet }), 32, 62, 60, -10], [emoji('musical-notes'), 96, 36, 60, 10]),
    money: () => mix(140, 90, [emoji('yen-banknote'), 42, 54, 76, -14], [emoji('yen-banknote'), 98, 34, 66, 14]),
  // The sizes here are multiplied by the motion's `size` keys. The alarm in `startle` goes from 80
  // * 0.2 = 16 up to 104 and settles at 80; the light bulb, at 90, peaks at 126 and stays at 99.
  question: () => one('red-question-mark'), alarm: () => one('red-exclamation-mark'), idea: () => one('light-bulb', 90),
    // The collision is shown far larger than drawn: in `hit` it swells to 110 * 1.8 = 198 at 0.15
    // of the clip, then shrinks to 0 by 0.7 and stays gone until the end.
    bang: () => one('collision', 110), sparkles: () => one('sparkles'), cloud: () => one('cloud-with-lightning', 110),
    // Drawn small because `angry` pulses it by 1.25, to 80 at the widest.
    anger: () => one('anger-symbol', 64),
} satisfies Record<string, () => Art>;
/**
 * A motion can name only an effect that has an entry above; a misspelt one in the table of motions
 * fails to compile.
 */
export type EffectName = keyof typeof EFFECTS;
/**
 * Builds the picture on every call and keeps nothing, so a caller that needs it often should hold
 * on to the result.
 */
export const effectArt = (name: EffectName): Art => EFFECTS[name]();

/** There and back: 0, a, 0, b, 0 ... */
const swing = (...degrees: number[]): [number, number][] => {
  // Zeros are added at the two ends only, so a loop closes without a jump. A return to rest in
  // between has to be written out, as in `swing(1.2, 0, -1.2)`; repeated values, as in `swing(-9,
  // -9, -9)`, hold the position.
  const values = [0, ...degrees, 0];
  // Spreads the keys evenly over the clip. `swing(4, -4)` gives 0 at 0, 4 at 1/3, -4 at 2/3 and 0
  // at 1. There are at least two values, so the divisor is never 0.
  return values.map((value, i) => [i / (values.length - 1), value]);
};
/**
 * `times` counts the swings to either side, not full there-and-back rounds: `shake(2, 22)` is 0,
 * 22, -22, 0. Negative degrees start the other way, which lets `rage` shake its two arms in
 * opposition.
 */
const shake = (times: number, degrees: number) =>
  swing(...Array.from({ length: times }, (_, i) => (i % 2 ? -degrees : degrees)));
/**
 * Odd keys are in the air and even ones on the ground, and the height is negated because y goes
 * down. `hops(2, 10)` gives y 0, -10, 0, -10, 0 at quarters of the clip. `times` must be a whole
 * number from 1 up; 0 would divide zero by zero.
 */
const hops = (times: number, height: number): [number, number, number][] =>
  Array.from({ length: times * 2 + 1 }, (_, i) => [i / (times * 2), 0, i % 2 ? -height : 0]);
/**
 * Built like `hops`, but resting at 1, the natural size. Moving x and y to opposite sides of 1
 * makes the body squash and stretch instead of merely growing: `breath(2, 0.994, 1.014)` gets
 * slightly narrower as it gets taller, twice a clip.
 */
const breath = (times: number, x: number, y: number): [number, number, number][] =>
  Array.from({ length: times * 2 + 1 }, (_, i) => [i / (times * 2), i % 2 ? x : 1, i % 2 ? y : 1]);
/**
 * A single key, so there is nothing to move towards. It serves offsets and sizes alike: `sad`
 * lowers the head by 6 with it, and `frightened` keeps the doll at 0.98.
 */
const still = (x: number, y: number): [number, number, number][] => [[0, x, y]];
/**
 * Rises by 28 in all, from 10 below to 18 above, and does not come back, so each round of a loop
 * starts again from below. `love`, `dance` and `worship` share this one array; changing it in
 * place would change all three.
 */
const up: Moves['move'] = [
  [0, 0, 10],
  [0.3, 0, -4],
  [0.8, 0, -12],
  [1, 0, -18],
];

// biome-ignore format: a table
const MOTIONS = {
  idle: { seconds: 3, loops: true, face: 'blink', all: { size: breath(2, 0.994, 1.014) }, head: { turn: swing(1.2, 0, -1.2) },
    left: { turn: swing(2, 0, 2) }, right: { turn: swing(-2, 0, -2) } },
  still: { seconds: 1, loops: true },
  talk: { seconds: 1.1, loops: true, face: 'talk', all: { size: breath(2, 0.99, 1.016) }, head: { turn: swing(2.5, -1.5, 2) },
    left: { turn: swing(6, 0, 4) }, right: { turn: swing(-8, 2, -6) } },
  explain: { seconds: 1.3, loops: true, face: 'talk', arms: ['hip', 'show'], head: { turn: swing(3, -2) },
    right: { turn: swing(-14, 8, -10) } },
  scold: { seconds: 1.1, loops: true, mood: 'shout', face: 'talk', arms: ['hip', 'point'], all: { turn: swing(3, 0, 3) },
    head: { turn: swing(3, -2, 3) }, right: { turn: swing(-12, 6, -12) } },
  eat: { seconds: 1.2, loops: true, face: 'chew', arms: ['hold', 'mouth'], head: { turn: swing(2, -2) }, right: { turn: swing(8, 0, 8) } },
  drink: { seconds: 1.6, mood: 'blink', arms: ['down', 'mouth'], head: { turn: swing(-9, -9, -9) }, right: { turn: swing(-5, -5, -5) } },

  happy: { seconds: 1, loops: true, mood: 'happy', all: { move: hops(2, 10) }, head: { turn: swing(4, -4) },
    left: { turn: swing(10, 0, 10) }, right: { turn: swing(-10, 0, -10) } },
  cheer: { seconds: 1, loops: true, mood: 'happy', arms: ['cheer', 'cheer'], all: { move: hops(2, 26), size: breath(2, 0.97, 1.05) },
    left: { turn: swing(12, -8, 12) }, right: { turn: swing(-12, 8, -12) } },
  laugh: { seconds: 0.8, loops: true, mood: 'laughing', arms: ['carry', 'carry'], all: { size: breath(4, 1.02, 0.97) },
    head: { turn: swing(-5, -3, -5), move: hops(4, 5) } },
  love: { seconds: 1.4, loops: true, mood: 'love', arms: ['heart', 'heart'], all: { turn: swing(3, -3) }, head: { turn: swing(5, -5) },
    effect: { art: 'hearts', move: up } },
  dance: { seconds: 1.2, loops: true, mood: 'happy', arms: ['hip', 'cheer'], all: { turn: swing(7, -7, 7, -7), move: hops(4, 10) },
    head: { turn: swing(-8, 8, -8, 8) }, right: { turn: swing(-16, 14, -16, 14) }, effect: { art: 'notes', move: up } },
  proud: { seconds: 2, loops: true, mood: 'proud', arms: ['hip', 'hip'], all: { size: breath(1, 1.02, 1.03) },
    head: { turn: swing(-6, -6, -6) }, effect: { art: 'sparkles', move: [[0, 46, 30]], size: breath(3, 1.3, 1.3) } },
  pose: { seconds: 1.2, mood: 'wink', arms: ['hip', 'thumb'], all: { size: [[0, 1, 1], [0.2, 1.05, 0.93], [0.4, 0.97, 1.05], [0.6, 1, 1]],
    turn: [[0, 0], [0.4, 5], [1, 5]] }, head: { turn: [[0, 0], [0.4, -7], [1, -7]] } },
  worship: { seconds: 1.4, loops: true, mood: 'dazzled', arms: ['pray', 'pray'], all: { turn: swing(4, 4) }, head: { turn: swing(6, -3) },
    effect: { art: 'sparkles', move: up } },

  angry: { seconds: 1, loops: true, mood: 'angry', arms: ['hip', 'hip'], all: { turn: shake(6, 1.2), size: breath(1, 1.02, 1.02) },
    head: { turn: shake(6, 2) }, effect: { art: 'anger', move: [[0, 52, 46]], size: breath(2, 1.25, 1.25) } },
  rage: { seconds: 0.9, loops: true, mood: 'furious', arms: ['fist', 'fist'], all: { turn: shake(8, 2), move: hops(3, 8) },
    left: { turn: shake(6, 12) }, right: { turn: shake(6, -12) } },
  sulk: { seconds: 2.4, loops: true, mood: 'sulky', arms: ['cross', 'cross'], head: { turn: [[0, -8], [0.5, -10], [1, -8]] },
    all: { size: breath(2, 0.995, 1.015) } },
  cry: { seconds: 1, loops: true, mood: 'cry', all: { size: breath(3, 1.01, 0.98) }, head: { turn: swing(3, -3, 3), move: hops(3, 3) },
    left: { turn: swing(4, 0, 4) }, right: { turn: swing(-4, 0, -4) } },
  sob: { seconds: 0.9, loops: true, mood: 'sob', arms: ['cheeks', 'cheeks'], all: { turn: swing(2, -2, 2, -2) },
    head: { turn: swing(4, -4, 4, -4) } },
  sad: { seconds: 2.6, loops: true, mood: 'gloomy', all: { size: breath(1, 1.005, 0.985) },
    head: { turn: swing(6, 6, 6), move: still(0, 6) }, effect: { art: 'cloud', move: [[0, 0, 6], [0.5, 8, 4], [1, 0, 6]] } },
  wronged: { seconds: 2, loops: true, mood: 'wronged', arms: ['pray', 'pray'], head: { turn: swing(6, 3, 6) },
    all: { size: breath(2, 1, 0.985) } },

  startle: { seconds: 0.8, mood: 'surprised', arms: ['shrug', 'shrug'],
    all: { move: [[0, 0, 0], [0.2, 0, -34], [0.45, 0, 0], [1, 0, 0]],
    size: [[0, 1, 1], [0.1, 1.05, 0.9], [0.25, 0.93, 1.1], [0.5, 1.03, 0.96], [1, 1, 1]] },
    effect: { art: 'alarm', size: [[0, 0.2, 0.2], [0.25, 1.3, 1.3], [1, 1, 1]] } },
  frightened: { seconds: 0.8, loops: true, mood: 'terrified', arms: ['cheeks', 'cheeks'],
    all: { turn: shake(10, 1.6), size: still(0.98, 0.98) }, head: { turn: shake(8, 2.5) } },
  tremble: { seconds: 0.6, loops: true, mood: 'scared', arms: ['hold', 'hold'], all: { turn: shake(8, 1.3) },
    head: { turn: shake(7, 1.8) } },
  freeze: { seconds: 0.7, loops: true, mood: 'cold', arms: ['cross', 'cross'], all: { turn: shake(9, 1.4) }, head: { turn: shake(8, 2) } },
  hit: { seconds: 0.7, mood: 'hurt', all: { turn: [[0, 0], [0.12, -13], [0.4, 6], [0.7, -2], [1, 0]],
    move: [[0, 0, 0], [0.12, -14, 0], [1, 0, 0]], size: [[0, 1, 1], [0.1, 1.07, 0.9], [0.3, 0.97, 1.03], [0.6, 1, 1]] },
    head: { turn: [[0, 0], [0.12, -15], [0.4, 9], [1, 0]] }, effect: { art: 'bang',
    size: [[0, 0.3, 0.3], [0.15, 1.8, 1.8], [0.5, 1.2, 1.2], [0.7, 0, 0], [1, 0, 0]], move: still(-20, 40) } },
  beaten: { seconds: 1, loops: true, mood: 'beaten', all: { turn: swing(4, -4) }, head: { turn: swing(7, -7) },
    effect: { art: 'stars', move: [[0, -12, 8], [0.5, 12, 2], [1, -12, 8]] } },
  dizzy: { seconds: 1.6, loops: true, mood: 'dizzy', arms: ['flop', 'flop'], all: { turn: swing(5, -5) },
    head: { turn: swing(10, -10), move: [[0, 0, 0], [0.25, 4, 2], [0.5, 0, 4], [0.75, -4, 2], [1, 0, 0]] },
    effect: { art: 'stars', move: [[0, -14, 8], [0.5, 14, 2], [1, -14, 8]] } },
  faint: { seconds: 1.1, mood: 'dizzy', arms: ['flop', 'flop'], all: { turn: [[0, 0], [0.25, -7], [0.8, 84], [0.9, 80], [1, 84]] },
    head: { turn: [[0, 0], [0.3, 8], [1, 0]] } },
  sick: { seconds: 1.4, loops: true, mood: 'sick', arms: ['carry', 'mouth'], all: { turn: swing(3, -2) },
    head: { turn: swing(6, 2, 6), move: still(0, 5) } },
  itch: { seconds: 0.7, loops: true, mood: 'hot', arms: ['head', 'hold'], head: { turn: shake(5, 3) }, left: { turn: shake(6, 6) },
    right: { turn: shake(6, 6) } },

  sleep: { seconds: 3, loops: true, mood: 'asleep', all: { size: breath(1, 1.012, 0.985) },
    head: { turn: [[0, 8], [0.5, 11], [1, 8]], move: [[0, 0, 3], [0.5, 0, 6], [1, 0, 3]] } },
  doze: { seconds: 2.4, loops: true, mood: 'sleepy', head: { turn: [[0, 0], [0.7, 14], [0.8, -3], [1, 0]],
    move: [[0, 0, 0], [0.7, 0, 10], [0.8, 0, -2], [1, 0, 0]] } },
  think: { seconds: 2.2, loops: true, mood: 'thinking', arms: ['hold', 'chin'], head: { turn: swing(6, 4, 6) },
    effect: { art: 'question', move: [[0, 46, 20], [0.5, 50, 12], [1, 46, 20]], turn: swing(10, -10) } },
  idea: { seconds: 1.2, mood: 'surprised', arms: ['hip', 'raise'], all: { move: [[0, 0, 0], [0.2, 0, -16], [0.4, 0, 0], [1, 0, 0]] },
    effect: { art: 'idea', size: [[0, 0.2, 0.2], [0.2, 1.4, 1.4], [0.4, 1.1, 1.1], [1, 1.1, 1.1]] } },
  nod: { seconds: 0.9, head: { move: [[0, 0, 0], [0.25, 0, 9], [0.5, 0, 0], [0.75, 0, 8], [1, 0, 0]],
    size: [[0, 1, 1], [0.25, 1, 0.97], [0.5, 1, 1], [0.75, 1, 0.97], [1, 1, 1]] } },
  refuse: { seconds: 0.9, mood: 'sulky', arms: ['down', 'give'],
    head: { turn: swing(7, -7, 7, -7), move: [[0, 0, 0], [0.2, 6, 0], [0.4, -6, 0], [0.6, 6, 0], [0.8, -6, 0], [1, 0, 0]] },
    right: { turn: shake(4, 12) } },
  shrug: { seconds: 1, mood: 'speechless', arms: ['shrug', 'shrug'], head: { turn: [[0, 0], [0.3, 8], [0.8, 8], [1, 0]] },
    left: { move: [[0, 0, 0], [0.3, 0, -7], [0.8, 0, -7], [1, 0, 0]] },
    right: { move: [[0, 0, 0], [0.3, 0, -7], [0.8, 0, -7], [1, 0, 0]] } },

  wave: { seconds: 1.2, loops: true, mood: 'happy', arms: ['down', 'wave'], head: { turn: swing(4, 4) },
    right: { turn: swing(-14, 12, -14, 12) } },
  point: { seconds: 0.9, arms: ['hip', 'point'], all: { turn: [[0, 0], [0.3, 4], [1, 4]] },
    right: { turn: [[0, 50], [0.3, -8], [0.5, 0], [1, 0]] } },
  bow: { seconds: 1.4, mood: 'blink', arms: ['bow', 'bow'], all: { size: [[0, 1, 1], [0.35, 1.02, 0.9], [0.65, 1.02, 0.9], [1, 1, 1]] },
    head: { move: [[0, 0, 0], [0.35, 0, 20], [0.65, 0, 20], [1, 0, 0]], size: [[0, 1, 1], [0.35, 1, 0.93], [0.65, 1, 0.93], [1, 1, 1]] } },
  beg: { seconds: 1, loops: true, mood: 'wronged', arms: ['pray', 'pray'], head: { turn: swing(3, -3) }, left: { move: hops(3, 7) },
    right: { move: hops(3, 7) } },
  give: { seconds: 0.9, arms: ['down', 'give'], all: { turn: [[0, 0], [0.4, 5], [1, 5]] },
    right: { turn: [[0, 46], [0.4, -5], [0.6, 0], [1, 0]] } },
  strike: { seconds: 0.6, mood: 'shout', arms: ['fist', 'swing'], all: { turn: [[0, 0], [0.25, -9], [0.45, 12], [1, 0]] },
    right: { turn: [[0, 0], [0.25, -34], [0.45, 88], [0.65, 80], [1, 0]] } },
  grab: { seconds: 0.8, arms: ['grab', 'grab'], all: { size: [[0, 1, 1], [0.35, 1.14, 1.14], [0.6, 1.1, 1.1], [1, 1, 1]] },
    left: { turn: [[0, 0], [0.35, 24], [1, 0]] }, right: { turn: [[0, 0], [0.35, -24], [1, 0]] } },
  work: { seconds: 0.7, loops: true, arms: ['hold', 'hold'], all: { turn: swing(2, -2) }, head: { turn: [[0, 7]], move: still(0, 4) },
    left: { turn: shake(6, 5) }, right: { turn: shake(6, 5) } },
  dig: { seconds: 0.8, loops: true, mood: 'thinking', arms: ['carry', 'carry'], all: { turn: [[0, 0], [0.4, 9], [1, 0]] },
    left: { turn: shake(2, 22) }, right: { turn: shake(2, 22) } },

  walk: { seconds: 0.8, loops: true, all: { turn: swing(5, 0, -5), move: hops(2, 8) }, head: { turn: swing(-3, 0, 3) },
    left: { turn: swing(20, 0, -14) }, right: { turn: swing(14, 0, -20) } },
  run: { seconds: 0.5, loops: true, mood: 'scared', arms: ['fist', 'fist'],
    all: { turn: [[0, 9], [0.25, 4], [0.5, 9], [0.75, 14], [1, 9]], move: hops(2, 16) }, left: { turn: swing(24, 0, -18) },
    right: { turn: swing(18, 0, -24) } },
  leave: { seconds: 1.6, all: { turn: swing(6, -6, 6, -6, 6, -6),
    move: [[0, 0, 0], [0.25, 90, -8], [0.5, 200, 0], [0.75, 330, -8], [1, 480, 0]] }, left: { turn: shake(6, 14) },
    right: { turn: shake(6, 14) } },
  enter: { seconds: 1.4, all: { turn: swing(6, -6, 6, -6, 6, -6),
    move: [[0, -480, 0], [0.25, -330, -8], [0.5, -200, 0], [0.75, -90, -8], [1, 0, 0]] }, left: { turn: shake(6, 14) },
    right: { turn: shake(6, 14) } },
  sneak: { seconds: 1.6, loops: true, mood: 'nervous', arms: ['hold', 'hold'], all: { turn: swing(5, 8, 2), size: breath(2, 1.02, 0.95) },
    head: { turn: swing(-8, 0, 8) } },
  jump: { seconds: 0.7, loops: true, all: { move: [[0, 0, 0], [0.15, 0, 0], [0.5, 0, -60], [0.85, 0, 0], [1, 0, 0]],
    size: [[0, 1, 1], [0.15, 1.07, 0.9], [0.4, 0.95, 1.06], [0.85, 1.07, 0.9], [1, 1, 1]] }, left: { turn: swing(18) },
    right: { turn: swing(-18) } },
  hop: { seconds: 0.8, loops: true, arms: ['reach', 'reach'], all: { move: [[0, 0, 0], [0.2, 0, 0], [0.55, 0, -40], [0.85, 0, 0],
    [1, 0, 0]], size: [[0, 1, 1], [0.2, 1.04, 0.94], [0.55, 0.97, 1.03], [0.85, 1.04, 0.94], [1, 1, 1]] } },
  float: { seconds: 2.4, loops: true, face: 'blink', all: { move: [[0, 0, 0], [0.5, 0, -18], [1, 0, 0]], turn: swing(2.5, 0, -2.5) },
    head: { turn: swing(-3, 0, 3) }, left: { turn: swing(8, -4) }, right: { turn: swing(-8, 4) } },
  haunt: { seconds: 1, mood: 'haunting', arms: ['grab', 'grab'],
    all: { size: [[0, 1, 1], [0.3, 0.9, 0.9], [0.55, 1.5, 1.5], [1, 1.5, 1.5]],
    turn: [[0, 0], [0.55, 0], [0.65, 3], [0.75, -3], [0.85, 3], [1, 0]] } },
  spin: { seconds: 0.8, all: { size: [[0, 1, 1], [0.25, 0.05, 1], [0.5, -1, 1], [0.75, -0.05, 1], [1, 1, 1]] } },
  grow: { seconds: 1, all: { size: [[0, 1, 1], [0.3, 1.1, 1.2], [0.5, 1.02, 1.12], [0.8, 1.15, 1.35], [1, 1.12, 1.3]] } },
  shrink: { seconds: 1, all: { size: [[0, 1, 1], [0.4, 0.7, 0.6], [0.6, 0.75, 0.7], [1, 0.5, 0.5]] } },
  shake: { seconds: 0.5, loops: true, all: { turn: shake(8, 3) } },
  swing: { seconds: 1.6, loops: true, all: { turn: swing(9, -9) } },
  chop: { seconds: 0.5, all: { turn: [[0, 0], [0.3, 28], [0.55, -62], [0.75, -52], [1, 0]] } },
  pulse: { seconds: 1, loops: true, all: { size: breath(1, 1.1, 1.1) } },
  open: { seconds: 0.6, all: { size: [[0, 1, 1], [1, 0.12, 1]] } },
  swingOpen: { seconds: 0.5, all: { size: [[0, 1, 1], [1, -1, 1]] } },
  swingShut: { seconds: 0.5, all: { size: [[0, -1, 1], [1, 1, 1]] } },
} satisfies Record<string, Motion>;
/**
 * The names come from the table itself, so adding an entry extends the type and the list below
 * together.
 */
export type MotionName = keyof typeof MOTIONS;
/**
 * `Object.keys` is typed as plain strings, hence the cast. The names come in the order of the
 * table, so moving an entry there moves it here too.
 */
export const motionNames = Object.keys(MOTIONS) as MotionName[];
/**
 * Returning `Motion` rather than the entry's own narrow type lets callers read optional fields
 * such as `loops` or `effect` on whichever motion they get, where an absent one is undefined.
 */
export function motion(name: MotionName): Motion {
  return named('motion', MOTIONS, name);
}
