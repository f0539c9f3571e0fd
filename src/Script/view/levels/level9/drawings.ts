/*
 * Draws a sorting office for parcels to the past, with an emperor and a tunnel for each dynasty.
 * The belts painted into the depot are placed from lane, which prefab.ts also hands to the level,
 * so picture and parcels move together. Scene heights count upwards from the middle and the
 * drawing counts downwards from the top, hence 850 - y: the lowest belt at -590 is drawn at 1440
 * and the fifth at 952. There are five belts because each dynasty has five words.
 */
import {
  type Art,
  art,
  box,
  C,
  type Doll,
  dark,
  doll,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  stretch,
  word,
} from '#art/kit/index.ts';
import type { Dynasty } from './data.ts';

/**
 * Record makes the compiler demand an emperor, and below a colour, as soon as data.ts gains a
 * dynasty.
 */
export const emperors: Record<Dynasty, Doll> = {
  秦: doll('uncle', { wear: 'emperor', hat: 'emperor', colors: [C.night], on: ['beard'], mood: 'smug' }),
  唐: doll('man', { wear: 'emperor', hat: 'scholar', on: ['curled'], build: 'stout', mood: 'happy' }),
  宋: doll('man', { wear: 'official', hat: 'official', on: ['wisps'] }),
  明: doll('grandpa', { wear: 'emperor', hat: ['scholar', C.amber], colors: [C.red], mood: 'suspicious' }),
};
const COLORS: Record<Dynasty, string> = { 秦: C.navy, 唐: C.orange, 宋: C.jade, 明: C.wine };

/** A tunnel into a dynasty. */
export const chute = (name: Dynasty): Art =>
  mix(
    164,
    150,
    rect(0, 0, 164, 150, COLORS[name], 22),
    rect(0, 132, 164, 18, dark(0.25), 9),
    oval(82, 72, 60, 60, C.amber),
    oval(82, 72, 53, 53, C.night),
    oval(82, 72, 42, 42, C.plum),
    [word(name, { font: 'brush', size: 80, color: C.white }), 82, 72],
  );
/**
 * The words run from two to four characters, so the parcel has to stretch. The red tape ends at x
 * 38, inside the first margin of 42, which keeps it clear of the part that grows.
 */
export const parcel = stretch(
  art(
    120,
    92,
    rect(0, 0, 120, 92, '#d99a55', 9) +
      rect(0, 0, 120, 18, '#ecb877', 9) +
      rect(14, 24, 92, 56, C.paper, 6) +
      rect(20, 0, 18, 18, C.red),
  ),
  42,
  30,
  24,
  20,
);

/** Where the lowest belt runs, and the step to the next. */
export const lane = { bottom: -590, step: 122 };
/**
 * One belt covers y - 34 to y + 62, 96 in all, so a lane step of 122 leaves 26 between belts. The
 * strip overhangs the 900 wide picture by 60 on both sides. Chevrons point left and are centred on
 * the belt at y + 3.
 */
const belt = (y: number): string =>
  rect(-60, y - 34, 1020, 74, '#3d4260') +
  line(
    many(17, (i) => `M${i * 60 - 24} ${y - 14}l-16 17 16 17`),
    light(0.13),
    7,
  ) +
  rect(-60, y + 40, 1020, 22, '#aab3c9') +
  many(26, (i) => oval(i * 40 - 50, y + 51, 7, 7, '#6d7594'));
/**
 * The yellow bar and its slanted stripes are both 22 high; change one and the stripes stick out or
 * fall short.
 */
const hazard = (y: number): string =>
  rect(-60, y, 1020, 22, C.yellow) + many(22, (i) => path(`M${i * 48 - 48} ${y + 22}l16-22h22l-16 22z`, C.night));
export const sign = mix(520, 84, rect(0, 0, 520, 84, C.red, 14), [
  word('穿越快递分拣中心', { size: 54, color: C.butter }),
  260,
  42,
]);
/** The sorting office of a parcel service that delivers to the past: 900 x 1700. */
export const depot = art(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#737b9e') +
    rect(-60, 0, 1020, 860, '#f3dfb8') +
    many(4, (i) => {
      // Four windows at 176, 358.5, 541 and 723.5, which leaves nearly the same margin left and
      // right.
      const x = 176 + i * 182.5;
      // The red arch is 12 larger than the sky inside it and forms the frame. Both end at 860,
      // where the hazard strip painted later at 850 covers their feet.
      return (
        path(`M${x - 80} 860V520a80 80 0 0 1 160 0V860z`, '#b8342c') +
        path(`M${x - 68} 860V522a68 68 0 0 1 136 0V860z`, '#bfe3ff') +
        oval(x + 20, 500, 30, 12, C.white)
      );
    }) +
    rect(-60, 0, 1020, 70, C.navy) +
    hazard(850) +
    many(5, (i) => belt(850 - lane.bottom - i * lane.step)) +
    hazard(1524) +
    put(box('amphora'), 180, 1630, 170) +
    put(box('rocket'), 720, 1630, 170),
);
/** Between the boxes that wait below. */
export const motto = word('使命必达　晚到千年', { size: 36, color: light(0.7) });

export const cover = photo(
  C.butter,
  [emperors.秦.as({ mood: 'dazzled' }), 110, 160, 170],
  [box('rocket'), 214, 190, 130],
);
