/** Cars, clocks and motors. */
import { struck } from '../struck.ts';
import { band, type Curve, lowpass, mix, noise, random, room, type Sound, strewn, times, tone } from '../synth.ts';
import { creak, knock, rub, shards, thud } from './house.ts';
import type { Recipe } from './recipe.ts';

/**
 * The pitch curve drives the strokes alone, while gain shapes both layers, so that a dip in it
 * quiets the rush of noise together with the strokes.
 */
const motor = (pitch: Curve, time: number, gain: Curve = 1): Sound => {
  const strokes = tone(pitch, time, { wave: 'saw', attack: 0.06, fall: 0, gain, vibrato: [9, 0.04] });
  return mix(lowpass(strokes, 520, 1.2), [
    0,
    lowpass(noise(300, time, { ring: 0.6, attack: 0.06, fall: 0, gain }), 900),
    0.7,
  ]);
};
/**
 * Only the saw tone follows the pitch. The air noise runs through its own fixed curve, stretched
 * over the same time, so that hum(120, 1) still swells although its tone is steady.
 */
const hum = (pitch: Curve, time: number): Sound =>
  mix(
    [0, lowpass(tone(pitch, time, { wave: 'saw', attack: 0.15, fall: 0, gain: [0.6, 1, 1, 0] }), 1800), 0.6],
    [0, noise([900, 1600, 1500, 800], time, { ring: 0.6, attack: 0.15, fall: 0 }), 0.5],
  );
/**
 * 1.26 is close to 2 ** (4 / 12), a major third: at the default pitch the two tones lie at 392 and
 * about 494.
 */
const horn = (time: number, pitch = 392): Sound =>
  lowpass(mix(...[1, 1.26].map((k) => tone(pitch * k, time, { wave: 'saw', attack: 0.015, fall: 0 }))), 1900);

/**
 * Recipes are functions so that effect() can call shuffleChance before the random parts are drawn.
 * A string has to be a key of one of the families, and ownEffect follows it from name to name; two
 * names that pointed at each other would recurse without end. The satisfies clause checks the
 * values but keeps the literal keys, from which EffectName is built.
 */
export const machines = {
  汽车喇叭: () => mix(horn(0.16), [0.24, horn(0.45)]),
  开车: () => mix(motor([30, 55, 48, 95, 130], 1.9, [0.3, 1, 0.7, 1, 0.2]), [0, rub([300, 500], 0.3, 3), 0.3]),
  // The cranks start at 0, 0.17 and 0.34 and last 0.13, so the last is over at 0.47; the engine
  // catches at 0.55, after a short gap.
  引擎启动声: () => mix(...times(3, 0.17, () => motor([24, 40], 0.13)), [0.55, motor([40, 82, 60, 62], 1.2, [0.6, 1, 0.7, 0])]),
  刹车: () => mix(tone([1900, 1500, 1250], 0.6, { wave: 'triangle', vibrato: [31, 0.04], fall: 0.5 }), [0, noise(2000, 0.6, { ring: 3 }), 0.4]),
  刹车声: '刹车',
  // Two drops in a rising pitch, 110 to 95 and 170 to 150, are heard as changes of gear.
  加速声: () => motor([60, 110, 95, 170, 150, 260], 1.5, [0.4, 1, 0.7, 1, 0.8, 1, 0.2]),
  倒车: () => mix(...times(3, 0.55, () => tone(1050, 0.28, { wave: 'triangle', fall: 0 }))),
  车爆胎: () => mix(noise(1500, 0.09, { fall: 5 }), [0, thud(110, 0.2)], [0.05, noise([4600, 2400], 0.9, { ring: 0.8, fall: 2.5 }), 0.5]),
  气闸声: () => mix(noise([5200, 3200], 0.7, { ring: 0.7, attack: 0.02, fall: 2.5 }), [0.6, thud(120, 0.12), 0.6]),
  飞机舱门: () => mix(noise([4200, 2600], 0.6, { ring: 0.7, attack: 0.05, fall: 2 }), [0.3, hum([70, 130, 120, 60], 1.1), 0.6], [1.35, thud(75, 0.3)]),
  石头砸车: () => mix(thud(120, 0.2), [0, struck('metal', 330, 0.4)], [0.02, shards('glass', 14, 0.35, 1900, 4000), 0.5]),
  警笛: () => tone([650, 1250, 650, 1250, 650], 1.8, { wave: 'triangle', fall: 0, attack: 0.08 }),
  // The gaps shrink from 0.5 to 0.08 and stay longer than the 0.06 of a beep, so the beeps remain
  // apart to the end. Without "as const" the pairs would be typed as loose arrays, not as a start
  // and its sound.
  爆炸计时: () => mix(...[0, 0.5, 0.95, 1.33, 1.64, 1.88, 2.05, 2.17, 2.26, 2.34].map((at) => [at, tone(1870, 0.06, { wave: 'triangle', fall: 0.5 })] as const)),
  撞车: () => room(mix(thud(62, 0.4), [0, noise(1400, 0.3, { fall: 5 }), 0.9], [0.03, shards('metal', 14, 0.5, 400, 1900), 0.5], [0.1, shards('glass', 14, 0.5, 1900, 4000), 0.4]), 0.25),

  // A group of four beeps ends at 3 * 0.09 + 0.06 = 0.33; the next begins at 0.55, which leaves
  // the pause between rings.
  闹铃: () => mix(...times(2, 0.55, () => mix(...times(4, 0.09, () => tone(1960, 0.06, { wave: 'triangle', fall: 0.6 }))))),
  震动: () => mix(...times(2, 0.5, () => tone(150, 0.34, { wave: 'saw', fall: 0, attack: 0.02, vibrato: [38, 0.12] }))),
  时钟: () => mix(...times(4, 0.5, (i) => struck('wood', i % 2 ? 900 : 1150, 0.07))),
  时针转动: '时钟',

  吸尘器: () => hum([90, 210, 208, 212, 120], 1.9),
  吹风机: () => hum([150, 330, 325, 330, 180], 1.5),
  电焊: () => mix(...strewn(70, 1.1, () => noise(random(1800, 5200), random(0.008, 0.03), { ring: 1.2 })), [0, tone(100, 1.15, { wave: 'saw', fall: 0 }), 0.25], [0, noise(4200, 1.1, { ring: 0.6, fall: 0 }), 0.2]),
  电钻: () => mix(hum([140, 320, 300, 330, 180], 1.1), [0.1, rub([1500, 2300], 0.9, 4), 0.4]),
  电锯切割: '电钻',
  榨汁机: () => mix(hum([160, 260, 250, 255, 120], 1.4), [0.1, shards('wood', 22, 1.1, 300, 900), 0.4]),
  工地打桩声: () => room(mix(...times(3, 0.62, () => mix(thud(58, 0.3), [0, struck('metal', 420, 0.3), 0.4]))), 0.4),
  微波炉: () => mix(hum(120, 1), [1.02, struck('bell', 1975, 0.9), 0.8]),
  烤箱: () => mix(...times(6, 0.09, (i) => struck('wood', i % 2 ? 1300 : 1150, 0.04)), [0.58, struck('bell', 2093, 0.9)]),
  爆米花: () => mix(...strewn(26, 1.3, () => mix(knock(random(380, 900), 1), [0, tone([300, 900], 0.03), 0.5])), [0, noise(1500, 1.5, { ring: 0.5, attack: 0.2 }), 0.12]),
  电视噪音: () => mix([0, noise(3000, 0.9, { ring: 0.4, fall: 0 }), 0.7], [0, tone(100, 0.9, { wave: 'saw', fall: 0 }), 0.1]),
  雪花滋滋声: '电视噪音',
  收音机: () => mix([0, noise([900, 3400, 1400, 2600], 0.7, { ring: 1.5, fall: 0 }), 0.6], [0, tone([500, 1900, 700], 0.6, { fall: 0, gain: [0, 0.6, 0] }), 0.4], [0.65, band(mix(...[523, 659, 784, 1046].map((pitch, i) => [i * 0.16, struck('bar', pitch, 0.5)] as const)), 1500, 1)]),
  // The hum runs from 0.2 to 6.8 and carries the rest: disk clicks from 0.9, then the bells from
  // 4.1. The last bell starts at 4.1 + 4 * 0.22 = 4.98 and rings for 1.6, to 6.58, so it still
  // ends within the hum.
  开机xp: () => mix([0, tone(1000, 0.12, { wave: 'square', fall: 0 }), 0.25], [0.2, hum([50, 170, 150, 150], 6.6), 0.2], [0.9, mix(...strewn(40, 2.8, () => knock(random(500, 1100), 1))), 0.2], [4.1, room(mix(...[392, 587, 784, 659, 1046].map((pitch, i) => [i * 0.22, struck('bell', pitch, 1.6), 0.8] as const)), 0.7, 0.4)]),
  拍照: () => mix(struck('wood', 1500, 0.04), [0.03, rub([2600, 4200], 0.07), 0.8], [0.12, struck('wood', 1150, 0.05)]),
  按计算器: () => tone(1400, 0.06, { wave: 'triangle', fall: 1 }),
  机器人: () => mix(...times(6, 0.1, () => tone(random(400, 1500), 0.09, { wave: 'square', fall: 0.5 }))),
  电梯: () => room(mix(struck('bar', 1046, 0.9), [0.5, rub([250, 420, 250], 0.8), 0.6]), 0.2),
  椅子: () => creak(0.5, [70, 130, 90], 700),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
