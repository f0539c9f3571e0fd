/** Water, fire, weather. */
import { struck } from '../struck.ts';
import { band, type Curve, louder, lowpass, mix, noise, random, room, type Sound, strewn, tone } from '../synth.ts';
import { rub, thud } from './house.ts';
import type { Recipe } from './recipe.ts';

/** A bubble or a drop: its pitch rises as it closes. */
export const drop = (pitch: number): Sound =>
  tone([pitch, pitch * 1.25, pitch * 1.9], 0.012 + 22 / pitch, { fall: 3.5, attack: 0.002 });
/** Running water: many bubbles over a soft rush. */
export const water = (time: number, low = 380, high = 1500, gain: Curve = 1): Sound =>
  louder(
    mix(
      [0, mix(...strewn(Math.round(time * 75), Math.max(time - 0.08, 0.01), () => drop(random(low, high)))), 0.45],
      [0, noise([1100, 1500, 1200], time, { ring: 0.5, attack: 0.06, fall: 0 }), 0.3],
    ),
    gain,
  );
/**
 * The water's gain has to end at 0, because the rush inside water() does not die away by itself.
 */
const splash = (): Sound =>
  mix(
    noise([2600, 900], 0.5, { ring: 0.5, attack: 0.012, fall: 5 }),
    [0.05, water(0.7, 350, 1300, [1, 0.5, 0])],
    [0, thud(100, 0.18), 0.6],
  );
/**
 * The pitch curve moves only the narrow, whistling noise, whose gain swells twice; the dull rush
 * below 500 keeps still under it.
 */
const wind = (time: number, pitch: Curve): Sound =>
  mix(noise(pitch, time, { ring: 4, attack: 0.5, fall: 0, gain: [0.4, 1, 0.6, 1, 0.3] }), [
    0,
    lowpass(noise(400, time, { ring: 0.5, attack: 0.5, fall: 0 }), 500),
    0.5,
  ]);
/**
 * How dense it sounds depends on n / time: fire has 55 grains in 1.5 seconds, about 37 a second,
 * and thunder 24 in 0.2, or 120 a second.
 */
export const crackle = (n: number, time: number): Sound =>
  mix(...strewn(n, time, () => noise(random(900, 3200), random(0.006, 0.03), { ring: 1.5 })));
/**
 * The thud takes 0.7 of the time, so 0.84 seconds by default. The noise lasts for the whole of it
 * and grows duller as the lowpass sinks from 2600 to 200.
 */
export const boom = (time = 1.2): Sound =>
  mix(thud(52, time * 0.7), [0, lowpass(noise(700, time, { ring: 0.5, fall: 5 }), [2600, 500, 200]), 1.4]);

/**
 * The families are merged in the order in which index.ts lists them, so a key used twice gives no
 * error there: the later family wins. One repeated here would replace that of screens, house,
 * people or animals, and give way to machines, stories or tunes.
 */
export const nature = {
  水花: splash,
  // The falling tone grows louder for 0.3 seconds and stops just where the splash begins; change
  // its length and the splash's start together.
  落水: () => mix([0, tone([900, 300], 0.3, { gain: [0, 0.5], fall: 0 }), 0.4], [0.3, splash()]),
  落水声: '落水',
  // water() strews 75 bubbles a second, here 120 over 1.52 seconds, which leaves the last ones
  // room to end within the 1.6.
  水声: () => water(1.6, 380, 1500, [0.6, 1, 0.8, 1, 0]),
  放水声: () => water(1.7, 300, 1200, [0.2, 1, 1, 0.8, 0]),
  水龙头流水: '水声',
  // Low drops are also long ones: 0.012 + 22 / pitch gives 0.134 seconds at 180 and 0.064 at 420,
  // so that these 34 run into a gurgle.
  抽水泵: () => mix(...strewn(34, 1.8, () => drop(random(180, 420))), [0, tone([58, 92, 88, 90], 1.9, { wave: 'triangle', vibrato: [13, 0.08], fall: 0, attack: 0.2 }), 0.7], [0.3, noise(900, 1.5, { attack: 0.4, fall: 0, ring: 0.8 }), 0.14]),
  // First the lever, then rush and water almost together at 0.08 and 0.1. The deep bubbles start
  // at 1.5, before the rush ends at 1.78, so no hole opens between them.
  马桶抽水: () => mix([0, struck('metal', 480, 0.12), 0.5], [0.08, noise([900, 2100, 1500, 500], 1.7, { ring: 0.5, attack: 0.15, fall: 0.3 })], [0.1, water(1.5, 200, 800, [0.6, 1, 1, 0.5]), 0.8], [1.5, mix(...strewn(9, 0.5, () => drop(random(150, 300)))), 0.9]),
  马桶搅拌: () => mix(...[0, 0.4, 0.8].map((at) => [at, mix(rub([500, 1100, 600], 0.35), water(0.35, 220, 800))] as const)),
  倒水: () => water(1.3, 420, 1100, [0.5, 1, 1, 0.8, 0]),
  喷水: () => mix(noise([1500, 2600, 2000, 1500], 1, { ring: 0.6, attack: 0.1, fall: 1 }), [0.1, water(1), 0.8]),
  喷泉: '喷水',
  水泡: () => mix(...strewn(14, 0.9, () => drop(random(260, 900)))),
  水滴: () => room(drop(950), 0.6, 0.4),
  下雨: () => mix([0, noise(2300, 2, { ring: 0.4, attack: 0.3, fall: 0 }), 0.4], [0, mix(...strewn(130, 1.9, () => noise(random(1800, 4200), 0.012))), 0.7], [0, mix(...strewn(16, 1.9, () => drop(random(700, 1500)))), 0.25]),
  暴雨音效: '下雨',
  海水: () => noise([500, 1300, 900, 500], 2.4, { ring: 0.5, attack: 0.9, fall: 0, gain: [0.2, 1, 0.5, 0] }),
  游泳: () => mix(...[0, 0.7].map((at) => [at, mix(noise([700, 1700], 0.3, { ring: 0.6, attack: 0.08 }), [0.15, water(0.4)]) ] as const)),
  煮: () => mix(...strewn(60, 1.5, () => drop(random(170, 480)))),

  狂风音效: () => wind(2.4, [380, 720, 460, 900, 420]),
  风声: '狂风音效',
  空调风声: () => wind(1.8, [500, 620, 560]),
  空调: '空调风声',
  // The crack is over in about 0.2 seconds; the long boom begins inside it, and a softer one at
  // 0.5 makes the roll.
  打雷: () => room(mix(crackle(24, 0.2), [0.05, boom(1.9)], [0.5, boom(1.1), 0.4]), 0.7, 0.35),
  闪电音效: '打雷',
  短路电流: () => mix(...strewn(26, 0.7, () => band(tone(random(90, 130), random(0.02, 0.09), { wave: 'saw' }), random(1400, 3000), 1.2)), [0, tone(100, 0.75, { wave: 'saw', fall: 0.5 }), 0.16]),
  短路爆炸: () => mix(...strewn(18, 0.4, () => band(tone(random(90, 130), random(0.02, 0.07), { wave: 'saw' }), random(1400, 3000), 1.2)), [0.42, boom(0.9), 1.2]),
  电流声: '短路电流',
  燃烧: () => mix(crackle(55, 1.5), [0, lowpass(noise([260, 420, 300], 1.6, { ring: 0.7, attack: 0.3, fall: 0 }), 700), 1.2]),
  火焰: '燃烧',
  引线燃烧: () => mix([0, noise([4200, 5200, 4600], 1.4, { ring: 1, attack: 0.05, fall: 0, gain: [0.4, 0.8, 0.6, 1] }), 0.5], [0, crackle(50, 1.35), 0.8]),
  打火机: () => mix(noise(3600, 0.07, { ring: 1.4 }), [0.08, noise(2600, 0.05), 0.6], [0.13, lowpass(noise(600, 0.35, { attack: 0.05, fall: 3 }), 900), 1]),
  爆炸: () => room(boom(1.3), 0.4),
  炸弹爆炸: '爆炸',
  石头: () => mix(thud(150, 0.1), [0.01, rub(700, 0.12), 0.4], [0.15, thud(180, 0.07), 0.4]),
  // The rub of the roots ends at 0.8, where the thud comes in; the crackle follows it by 0.05.
  拔树: () => mix(rub([200, 500, 300], 0.8, 3), [0.1, mix(...strewn(18, 0.7, () => noise(random(500, 1800), 0.025, { ring: 2 }))), 0.9], [0.8, thud(62, 0.4), 1.3], [0.85, crackle(24, 0.4), 0.4]),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
