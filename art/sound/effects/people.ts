/** Laughter, cries, meals and blows. */
import { gong, struck } from '../struck.ts';
import { louder, lowpass, mix, noise, random, room, type Sound, strewn, times, tone } from '../synth.ts';
import { breath, laugh, throat } from '../throat.ts';
import { knock, rub, thud } from './house.ts';
import type { Recipe } from './recipe.ts';

/**
 * Its thud is higher, shorter and softer than that in punch, and the noise carries the sound; that
 * is how the two stay distinct when a fight mixes them.
 */
export const slap = (): Sound =>
  mix(noise(1400, 0.07, { ring: 0.7, fall: 6 }), [0, noise(3200, 0.02), 0.5], [0, thud(190, 0.06), 0.5]);
const punch = (): Sound => mix(thud(110, 0.14), [0, noise(700, 0.05, { fall: 5 }), 0.8]);
/**
 * The pitch jumps up and then sinks below its start: ouch(200) goes from 200 to 270 to 160. It
 * lasts 0.34 seconds at whatever pitch.
 */
const ouch = (pitch: number, size = 1): Sound =>
  throat('aeo', [pitch, pitch * 1.35, pitch * 0.8], 0.34, { size, rough: 0.2 });
/**
 * Nine grains within 0.09 seconds merge into one bite. They are drawn anew at a call, so repeated
 * bites differ.
 */
const crunch = (): Sound => mix(...strewn(9, 0.09, () => noise(random(1400, 3600), 0.012, { ring: 2 })));

/**
 * slap stands below without a call, since a recipe is the function itself; slap() would be a
 * finished Sound and not fit Recipe.
 */
export const people = {
  女鬼笑: () => room(laugh(390, { n: 8, every: 0.2, size: 1.2, vowel: 'i', breath: 0.35 }), 0.9, 0.5),
  诡异笑声: () => room(laugh(120, { n: 6, every: 0.32, vowel: 'o', rough: 0.8, breath: 0.3 }), 0.9, 0.45),
  尖叫: () => room(throat('aea', [620, 900, 930, 700], 0.95, { size: 1.18, fall: 0.4, vibrato: [9, 0.03], rough: 0.3, breath: 0.2 }), 0.3),
  尖叫声: '尖叫',
  惨叫: () => room(throat('aao', [300, 460, 430, 240], 0.9, { rough: 0.5, fall: 0.6, vibrato: [8, 0.03] }), 0.25),
  惨叫声: '惨叫',
  男人惨叫: '惨叫',
  // The second crack is lower, 520 and then 400, and the cry waits until 0.3, when both are over.
  骨折: () => mix(...times(2, 0.09, (i) => mix(knock(520 - i * 120, 1), crunch())), [0.3, ouch(280), 0.6]),
  妹子叫: () => throat('aa', [480, 640, 520], 0.4, { size: 1.2 }),
  // Later sobs start and peak lower: the first goes 520, 600, 430 and the fifth 472, 520, 430. At
  // 0.27 seconds in steps of 0.3, there is barely a breath between them.
  哭: () => mix(...times(5, 0.3, (i) => throat('ue', [520 - i * 12, 600 - i * 20, 430], 0.27, { size: 1.15, breath: 0.3, vibrato: [11, 0.04] }))),
  // A higher size goes with a smaller speaker: 1.45 for this child, 1.15 for the sobs above, and
  // 0.62 for the dragon in stories.ts.
  小孩哭: () => mix(...times(3, 0.75, () => throat('eaa', [420, 560, 540, 400], 0.62, { size: 1.45, rough: 0.3, fall: 0.3, vibrato: [7, 0.02] }))),
  打哈欠: () => throat('aoau', [170, 250, 220, 120], 1.3, { breath: 0.55, attack: 0.35, fall: 0.3 }),
  亲吻: () => mix(noise([1800, 3200], 0.09, { ring: 4, attack: 0.05, fall: 0 }), [0.08, tone([900, 1700], 0.05, { fall: 2 }), 0.8]),
  打呼噜: () => mix(throat('er', [62, 78, 66], 0.8, { rough: 1, breath: 0.5, attack: 0.2, fall: 0 }), [1, breath(0.8, [1200, 700]), 0.35]),
  呼噜声: '打呼噜',
  呼气: () => room(breath(0.9, [1600, 800]), 0.5, 0.3),
  // Even turns rise from 900 to 1700 and odd ones fall from 1500 to 900, which makes breaths in
  // and out by turns.
  喘气: () => mix(...times(4, 0.42, (i) => breath(0.3, i % 2 ? [1500, 900] : [900, 1700]))),
  喘气声: '喘气',
  喷嚏: () => mix(throat('a', [260, 380], 0.3, { breath: 0.6, gain: [0, 1] }), [0.34, noise([3800, 1800], 0.3, { ring: 0.7, fall: 5 })], [0.34, throat('u', [300, 160], 0.18), 0.8]),
  咳嗽: () => mix(...times(2, 0.3, () => throat('a', [210, 140], 0.17, { breath: 0.8, rough: 0.8, fall: 3, attack: 0.008 }))),
  呕吐声: () => mix(throat('uoe', [110, 160, 90], 0.6, { rough: 1, breath: 0.3 }), [0.5, lowpass(noise([900, 500], 0.6, { gain: [0.3, 1, 0.2] }), 1300), 0.7]),
  打嗝: () => throat('oea', [95, 130, 80], 0.42, { rough: 0.9, fall: 0.6 }),
  pi: () => lowpass(tone([105, 150, 120, 88, 70], 0.55, { wave: 'saw', vibrato: [27, 0.22], fall: 0.8, gain: [0.7, 1, 0.6, 0.9] }), [1500, 800, 500], 1.6),
  放屁: 'pi',

  咀嚼声: () => mix(...times(5, 0.27, () => mix(crunch(), [0.02, lowpass(noise(600, 0.1, { attack: 0.03 }), 900), 0.5]))),
  吃东西: '咀嚼声',
  // Two crunches at the same moment draw different grains, so the first bite is denser than the
  // three chews that follow at 0.35, 0.59 and 0.83.
  吃黄瓜: () => mix(crunch(), crunch(), [0.04, knock(900, 1), 0.4], [0.35, mix(...times(3, 0.24, crunch)), 0.6]),
  喝水: () => mix(...times(4, 0.28, () => mix(tone([190, 420], 0.12, { fall: 1.5 }), [0.02, lowpass(noise(700, 0.09), 900), 0.4]))),
  喝: '喝水',
  喝奶茶: () => mix(noise([900, 1500, 1100, 1800], 0.9, { ring: 3, attack: 0.1, fall: 0, gain: [0.5, 1, 0.7, 1, 0] }), [0, mix(...strewn(26, 0.85, () => tone([random(300, 600), 900], 0.035))), 0.5]),
  嗦面: () => noise([700, 1400, 2600], 0.5, { ring: 3, attack: 0.06, fall: 0, gain: [0.4, 0.8, 1, 0] }),

  甩耳光: slap,
  巴掌: '甩耳光',
  扇巴掌声: '甩耳光',
  石头砸人: () => mix(knock(420, 1), [0.02, thud(120, 0.12)], [0.1, tone([900, 1300, 1000, 1200], 0.35, { vibrato: [12, 0.05] }), 0.18]),
  敲头: '石头砸人',
  // Blows 0, 3 and 6 are slaps, the other four punches. The last falls at 6 * 0.17 = 1.02, next to
  // the second cry at 1.
  打斗声: () => mix(...times(7, 0.17, (i) => (i % 3 ? punch() : slap())), [0.4, ouch(210), 0.5], [1, ouch(180), 0.5]),
  老婆打人: () => mix(...times(6, 0.2, (i) => (i % 2 ? slap() : punch())), [0.25, ouch(230), 0.55], [0.9, ouch(200), 0.55]),
  // A swing of 0.06 seconds leads into the hit at 0.05, so they overlap a little. Even turns
  // strike the gong and odd ones slap: three of the one, two of the other.
  老妈打人: () => mix(...times(5, 0.24, (i) => mix(rub([900, 2600], 0.06), [0.05, i % 2 ? slap() : gong(520, 0.3, 1)])), [0.35, ouch(240), 0.55], [1, ouch(210), 0.55]),
  苍蝇拍拍打: () => mix(rub([1200, 3400], 0.09), [0.08, slap()]),
  跑步声: () => mix(...times(8, 0.16, (i) => louder(mix(thud(i % 2 ? 120 : 105, 0.07), [0, noise(1300, 0.03), 0.3]), 0.9))),
  脚步声: () => mix(...times(4, 0.48, (i) => mix(thud(i % 2 ? 105 : 95, 0.1), [0, knock(260), 0.35]))),
  高跟鞋: () => room(mix(...times(4, 0.42, (i) => mix(struck('wood', i % 2 ? 1050 : 980, 0.06), [0.05, knock(420), 0.25]))), 0.35),
  跳: () => tone([260, 620], 0.2, { wave: 'triangle', fall: 2 }),
  蹦: '跳',
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
