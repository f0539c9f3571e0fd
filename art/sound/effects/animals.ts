/*
 * Builds animal and creature sounds on demand: an entry is either a function that puts its sound
 * together when called, or a string that is the key of another entry whose sound serves for it
 * too. Most voices come from `throat`, given the vowels to pass through, a pitch curve, a length
 * and the traits of the animal; hisses, squeaks and chirps use `noise` and `tone`. `mix` lays the
 * pieces over each other, `times` repeats one at a fixed step and hands it its index.
 */
import { lowpass, mix, noise, random, room, strewn, times, tone } from '../synth.ts';
import { breath, throat } from '../throat.ts';
import type { Recipe } from './recipe.ts';

/**
 * The pitch leaps to 1.6 times its start and drops to 0.8 of it: 260, 416, 208 by default.
 */
const bark = (pitch = 260, size = 1.05) =>
  throat('uao', [pitch, pitch * 1.6, pitch * 0.8], 0.17, { size, rough: 0.5, breath: 0.3, attack: 0.012, fall: 1.5 });
/**
 * A grunt lasts 0.2 and the next starts after 0.24, so three of them end at 0.68.
 */
const oink = (grunts: number) =>
  mix(...times(grunts, 0.24, () => throat('ne', [130, 190, 120], 0.2, { rough: 1, breath: 0.5, size: 0.9 })));

export const animals = {
  狗叫: () => mix(bark(), [0.28, bark()]),
  点击狗笼: () => mix(...times(3, 0.23, (i) => bark(300 + i * 15, 1.15))),
  猫叫: () => throat('iaou', [500, 760, 700, 460], 0.75, { size: 1.5, fall: 0.3, attack: 0.08, vibrato: [6, 0.012], breath: 0.1 }),
  猫炸毛: () => mix(noise([3800, 5200, 3000], 0.6, { ring: 1.2, attack: 0.03, fall: 1.5 }), [0, throat('ae', [500, 640, 420], 0.55, { size: 1.5, rough: 1, breath: 0.7 }), 0.7]),
  老鼠叫: () => mix(...times(4, 0.15, (i) => tone([2500, 3300 - i * 90, 2700], 0.1, { wave: 'triangle', fall: 1, vibrato: [40, 0.03] }))),
  狼嚎: () => room(throat('uoou', [260, 420, 560, 560, 540, 400], 2, { size: 1.1, attack: 0.25, fall: 0.2, vibrato: [4.5, 0.012] }), 0.8, 0.4),
  狼人惨叫: () => room(throat('aoou', [520, 640, 430, 260], 1.1, { size: 0.95, rough: 0.8, fall: 0.5, vibrato: [8, 0.04] }), 0.5, 0.35),
  蛇: () => noise([5200, 6400, 5600], 0.9, { ring: 1.4, attack: 0.2, fall: 0, gain: [0.3, 1, 0.6, 1, 0] }),
  猪叫: () => oink(3),
  // Bouts of grunts at 0, 1 and 2.4 with a squeal from 1.8 to 2.3. Three grunts end at 0.68, so
  // nothing overlaps.
  猪头: () => mix(oink(3), [1, oink(2)], [1.8, throat('ie', [420, 760, 700, 380], 0.5, { rough: 0.8, size: 1.1 }), 0.7], [2.4, oink(2)]),
  羊笑: () => throat('ea', [330, 360, 310], 0.95, { size: 1.1, vibrato: [8.5, 0.1], fall: 0.4, gain: [0.6, 1, 0.5, 1, 0.4, 0.9, 0.3] }),
  羊叫: '羊笑',
  牛: () => throat('muou', [105, 150, 145, 100], 1.3, { size: 0.8, attack: 0.2, fall: 0.2, breath: 0.1 }),
  白龙马叫: () => throat('iea', [780, 1000, 820, 640, 420], 1.3, { size: 1.1, vibrato: [13, 0.09], rough: 0.4, breath: 0.25, fall: 0.5 }),
  马叫: '白龙马叫',
  鸡叫: () => mix(throat('o', [420, 500], 0.16, { size: 1.4 }), [0.2, throat('o', [480, 560], 0.14, { size: 1.4 })], [0.38, throat('oeou', [560, 900, 860, 500], 0.9, { size: 1.4, rough: 0.3, fall: 0.3 })]),
  鸡曲: '鸡叫',
  咕咕咕: () => mix(...times(4, 0.2, () => throat('o', [340, 420, 360], 0.1, { size: 1.4 }))),
  鸭子叫: () => mix(...times(3, 0.25, () => throat('ea', [260, 300, 240], 0.18, { size: 1.25, rough: 0.7, breath: 0.1 }))),
  // The start climbs by 70 a cry and the end by only 60: from 480–800 in the first to 760–1040 in
  // the fifth.
  猴子叫: () => mix(...times(5, 0.14, (i) => throat('ua', [480 + i * 70, 800 + i * 60], 0.12, { size: 1.4 }))),
  海鸥: () => mix(...times(3, 0.38, (i) => throat('ia', [1150 - i * 40, 1500 - i * 60, 950], 0.32, { size: 1.6 }))),
  乌鸦: () => mix(...times(3, 0.45, () => throat('aa', [390, 430, 330], 0.3, { size: 1.2, rough: 1, breath: 0.3 }))),
  // The peak cycles through 3100, 3360 and 3620. The sixth chirp ends at 0.74, which leaves a
  // pause before the long one at 1.
  鸟叫: () => mix(...times(6, 0.13, (i) => tone([2300, 3100 + (i % 3) * 260, 2500], 0.09, { fall: 1 })), [1, tone([2600, 3300, 2200], 0.2, { vibrato: [28, 0.05] })]),
  青蛙: () => mix(...times(3, 0.3, () => lowpass(tone([150, 210], 0.2, { wave: 'saw', vibrato: [36, 0.3], fall: 1 }), 1500, 3))),
  蚊子声: () => tone([620, 700, 640, 760, 600], 1.3, { wave: 'saw', vibrato: [19, 0.02], fall: 0, attack: 0.3, gain: [0.2, 1, 0.5, 1, 0] }),
  // Each tick draws its own pitch, so no two renderings need be alike.
  虫鸣: () => mix(...times(5, 0.36, () => mix(...times(4, 0.045, () => tone(random(3300, 3450), 0.035, { fall: 1 }))))),
  老虎: () => mix(throat('aeor', [95, 130, 85, 60], 1.2, { size: 0.75, rough: 1, breath: 0.45, fall: 0.6 }), [0, breath(1, [500, 900, 300]), 0.5]),
  虎啸: '老虎',
  // The crackles are mixed into one sound first, so that a single delay and a single level apply
  // to all nine.
  食尸鬼出现: () => mix(throat('orao', [70, 105, 90, 55], 1.7, { size: 0.75, rough: 1, breath: 0.5, fall: 0.3, attack: 0.3 }), [0.4, mix(...strewn(9, 1, () => noise(400, 0.05))), 0.5]),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
