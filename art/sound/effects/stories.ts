/** Magic, ghosts, battles and feasts. */
import { drum, gong, struck } from '../struck.ts';
import { louder, lowpass, mix, noise, type Part, random, room, type Sound, strewn, times, tone } from '../synth.ts';
import { throat } from '../throat.ts';
import { creak, knock, rub, thud } from './house.ts';
import { boom, crackle } from './nature.ts';
import type { Recipe } from './recipe.ts';
import { run, sparkle } from './screens.ts';

/**
 * Tone and noise glide over the same two pitches, so they are heard as one whistle with air in it.
 */
const whistle = (from: number, to: number, time: number): Sound =>
  mix(
    [0, tone([from, to], time, { fall: 0, gain: [0.2, 0.9, 0.2], vibrato: [24, 0.012] }), 0.6],
    [0, noise([from, to], time, { ring: 5, fall: 0, gain: [0.3, 1, 0.2] }), 0.8],
  );
/**
 * The pitch goes out and comes back. The attack is a share of the time, 0.45, so that the noise is
 * at its fullest near the turn however long it lasts: after about 0.16 seconds of the default
 * 0.35.
 */
const whoosh = (from: number, to: number, time = 0.35): Sound =>
  noise([from, to, from], time, { ring: 1.3, attack: time * 0.45, fall: 0.5 });
const burst = (): Sound => mix(boom(0.7), [0.12, crackle(46, 0.7), 0.5]);

/**
 * boom, crackle, run and sparkle come from other families, so a change to them is heard here as
 * well. The text of these files also goes into the hash under which made sounds are kept: an edit
 * to one effect has them all made again.
 */
export const stories = {
  // magic and ghosts
  阿瓦达索命: () => room(mix([0, tone([220, 900, 160], 0.7, { wave: 'saw', vibrato: [31, 0.08], fall: 1 }), 0.35], whoosh(700, 3000, 0.6), [0.55, boom(0.6), 0.6]), 0.5),
  收妖: () => room(mix(tone([900, 300, 700, 200, 500, 120], 1.2, { wave: 'triangle', vibrato: [15, 0.1], fall: 0.5 }), [0, whoosh(2400, 500, 1.2), 0.8], [1.15, struck('bell', 660, 1), 0.7]), 0.5),
  神龙: () => room(mix(throat('aoea', [70, 120, 96, 60], 1.7, { size: 0.62, rough: 0.8, breath: 0.4, fall: 0.4 }), [0, whoosh(300, 700, 1.5), 0.6]), 0.8, 0.4),
  砰烟雾: () => mix(thud(95, 0.2), [0, lowpass(noise([1500, 500], 0.7, { ring: 0.5, fall: 4 }), 1800), 0.9]),
  变身: '砰烟雾',
  眩晕: () => mix([0, tone([700, 420, 640, 360, 560, 300], 1.3, { vibrato: [7, 0.06], fall: 0.6 }), 0.7], ...times(5, 0.24, (i): Sound => tone([1900 + (i % 2) * 300, 2500, 2000], 0.12, { fall: 1.5, gain: 0.5 }))),
  诡异转场2: () => room(mix(whoosh(200, 900, 1.2), [0.9, thud(44, 0.8), 1.5], [0, tone([90, 180, 70], 1.5, { wave: 'triangle', vibrato: [6, 0.05], fall: 0.3 }), 0.6]), 0.9, 0.4),
  女鬼出现: () => room(mix(throat('uiu', [420, 560, 380], 1.6, { size: 1.2, breath: 0.6, attack: 0.5, fall: 0.3, vibrato: [5, 0.03] }), [0.2, struck('bell', 1245, 1.5), 0.12]), 1, 0.55),
  鬼兵声音: () => room(mix(...times(6, 0.3, () => mix(thud(70, 0.16), [0.05, struck('metal', 700, 0.12), 0.2]))), 0.8, 0.35),
  // The second beat of a pair follows after 0.24, lower and softer; the next pair comes at 0.85,
  // and that uneven spacing makes it a heart and not a drum.
  心跳: () => mix(...times(2, 0.85, () => mix(thud(52, 0.16), [0.24, thud(46, 0.18), 0.75]))),
  心跳声: '心跳',
  棺材打开: () => room(mix(rub([130, 320, 200], 1.1, 2), [0, creak(1.1, [22, 45, 30], 420), 0.7], [1.1, thud(70, 0.3)]), 0.7, 0.35),
  棺材抖动: () => room(mix(...times(7, 0.13, () => knock(random(110, 160), 0.9))), 0.5),
  棺材板关上: () => room(mix(rub([320, 160], 0.6), [0.6, thud(62, 0.4), 1.2], [0.6, knock(130, 1)]), 0.7, 0.35),
  // The steps come nearer by loudness alone: 0.25 for the first, 0.15 more for each next one, and
  // 1 for the sixth. More steps would go beyond 1 unless the increase is made smaller.
  脚步渐进: () => room(mix(...times(6, 0.52, (i) => louder(mix(thud(i % 2 ? 100 : 90, 0.12), [0, knock(230), 0.4]), 0.25 + i * 0.15))), 0.7, 0.35),

  // weapons and flight
  子弹飞行: () => mix([0, noise(2600, 0.05, { fall: 6 }), 1], [0, thud(130, 0.12)], [0.05, whistle(2300, 900, 0.9), 0.6]),
  点击狙击手: () => mix(struck('metal', 1300, 0.06), [0.12, struck('metal', 900, 0.08)], [0.14, rub([900, 1600], 0.08), 0.4]),
  // The burst starts where the whistle ends, at 1.3; the two numbers belong together.
  穿云箭: () => mix(whistle(700, 3000, 1.3), [1.3, burst(), 0.8]),
  窜天猴: () => whistle(900, 3100, 0.5),
  发射: () => mix(thud(120, 0.12), [0.02, whoosh(500, 2200, 0.4)]),
  弹弓: () => mix(lowpass(tone([140, 172, 165], 0.3, { wave: 'saw', attack: 0.001, fall: 5 }), [4000, 700]), [0.03, whoosh(900, 2400, 0.25), 0.7]),
  丢出去: () => whoosh(600, 1900),
  滑动: () => whoosh(500, 1100, 0.3),
  滑动2: '滑动',
  黑影: () => room(whoosh(160, 420, 0.8), 0.6, 0.35),
  路牌旋转: () => mix(whoosh(400, 900, 0.7), [0, creak(0.9, [120, 90, 60, 30], 1300), 0.7]),
  // A flap lasts 0.06 seconds but the next starts after 0.045, so they blur into a flutter. The
  // start pitch alternates between 1100 and 1600, and the last four flaps are softer, as if it
  // flew off.
  飞贼: () => mix(...times(9, 0.045, (i) => louder(whoosh(1100 + (i % 2) * 500, 2200, 0.06), i < 5 ? 1 : 0.6))),
  金色飞贼: () => mix(...times(16, 0.035, () => whoosh(1500, 3000, 0.04)), sparkle(8, 0.5)),
  刀: () => mix(whoosh(1400, 3800, 0.16), [0.1, struck('metal', 2350, 0.5), 0.4]),
  砍: () => mix(whoosh(900, 2600, 0.14), [0.12, knock(260, 1)], [0.12, thud(120, 0.1)]),

  // feasts, courts and stages
  烟花: () => mix(whistle(500, 2100, 0.55), [0.6, burst()]),
  烟花爆: () => room(burst(), 0.4),
  // burst() is called for each rocket, so their crackles differ. They also grow fainter: 1, 0.88,
  // 0.76 and 0.64.
  很多烟花: () => room(mix(...[0, 0.35, 0.6, 1].map((at, i): Part => [at, burst(), 1 - i * 0.12])), 0.4),
  礼炮: () => mix(thud(140, 0.12), [0, noise(1800, 0.07), 0.8], [0.06, mix(...strewn(40, 0.8, () => noise(random(2500, 5200), 0.012))), 0.35], sparkle(6, 0.6, 0.1)),
  鞭炮: () => mix(...strewn(34, 1.5, () => mix(noise(random(1100, 2200), 0.05, { fall: 6 }), [0, thud(200, 0.04), 0.6]))),
  打锣声: () => room(gong(260, 2, 1.12), 0.4),
  小锣: () => gong(700, 0.7, 0.88),
  // The cloth unrolls for 0.35 seconds, then drum and notes start together. run() returns parts
  // timed from 0, so they are mixed into one sound before being moved to 0.35.
  锦旗: () => mix(rub([900, 2200], 0.35), [0.35, mix(...run([5, 8, 10], 0.08)), 0.9], [0.35, drum(), 0.9]),
  光头: () => room(mix([0, whistle(1300, 2600, 0.2), 0.3], [0.15, struck('bell', 2093, 1.1)], sparkle(5, 0.4, 0.2)), 0.3),
  // Beats 0 and 3 are deep and at full strength, the others higher and half as loud, which gives a
  // march in threes.
  小兵: () => mix(...times(6, 0.16, (i) => louder(drum(i % 3 ? 190 : 130, 0.14), i % 3 ? 0.5 : 1))),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
