/** Magic, ghosts, battles and feasts. */
import { cymbal, drum, fiddle, flute, gong, step, string, struck } from '../instruments.ts';
import { louder, lowpass, mix, noise, type Part, random, room, type Sound, strewn, times, tone } from '../synth.ts';
import { throat } from '../throat.ts';
import { creak, knock, rub, thud } from './house.ts';
import { boom, crackle } from './nature.ts';
import type { Recipe } from './recipe.ts';
import { sparkle } from './screens.ts';

const whistle = (from: number, to: number, time: number): Sound =>
  mix(
    [0, tone([from, to], time, { fall: 0, gain: [0.2, 0.9, 0.2], vibrato: [24, 0.012] }), 0.6],
    [0, noise([from, to], time, { ring: 5, fall: 0, gain: [0.3, 1, 0.2] }), 0.8],
  );
const whoosh = (from: number, to: number, time = 0.35): Sound =>
  noise([from, to, from], time, { ring: 1.3, attack: time * 0.45, fall: 0.5 });
const burst = (): Sound => mix(boom(0.7), [0.12, crackle(46, 0.7), 0.5]);
/** A short tune: steps of the five-note scale, null rests. */
const tune = (play: (pitch: number) => Sound, beat: number, notes: readonly (number | null)[]): Part[] =>
  notes.flatMap((n, i) => (n === null ? [] : [[i * beat, play(step(n))] as const]));

export const stories = {
  // magic and ghosts
  法术: () => room(mix([0, whoosh(500, 2600, 0.6), 0.6], ...tune((p) => struck('bell', p, 0.7), 0.06, [5, 7, 8, 10, 12, 13, 15]), sparkle(9, 0.7, 0.35)), 0.5, 0.35),
  阿瓦达索命: () => room(mix([0, tone([220, 900, 160], 0.7, { wave: 'saw', vibrato: [31, 0.08], fall: 1 }), 0.35], whoosh(700, 3000, 0.6), [0.55, boom(0.6), 0.6]), 0.5),
  收妖: () => room(mix(tone([900, 300, 700, 200, 500, 120], 1.2, { wave: 'triangle', vibrato: [15, 0.1], fall: 0.5 }), [0, whoosh(2400, 500, 1.2), 0.8], [1.15, struck('bell', 660, 1), 0.7]), 0.5),
  神龙: () => room(mix(throat('aoea', [70, 120, 96, 60], 1.7, { size: 0.62, rough: 0.8, breath: 0.4, fall: 0.4 }), [0, whoosh(300, 700, 1.5), 0.6]), 0.8, 0.4),
  砰烟雾: () => mix(thud(95, 0.2), [0, lowpass(noise([1500, 500], 0.7, { ring: 0.5, fall: 4 }), 1800), 0.9]),
  变身: '砰烟雾',
  眩晕: () => mix([0, tone([700, 420, 640, 360, 560, 300], 1.3, { vibrato: [7, 0.06], fall: 0.6 }), 0.7], ...times(5, 0.24, (i): Sound => tone([1900 + (i % 2) * 300, 2500, 2000], 0.12, { fall: 1.5, gain: 0.5 }))),
  恐怖转场: () => room(mix([0, fiddle([196, 208, 185], 1.4, { vibrato: 0.03 }), 0.6], [0, fiddle([277, 294, 262], 1.4, { vibrato: 0.03 }), 0.5], [0, thud(46, 0.9), 1.6], [0, struck('metal', 130, 1.8), 0.5]), 0.9, 0.45),
  诡异转场1: '恐怖转场',
  突然出现: () => room(mix(struck('metal', 420, 0.9), [0, fiddle([880, 932], 0.7, { vibrato: 0.04 }), 0.7], [0, fiddle([622, 659], 0.7, { vibrato: 0.04 }), 0.7], [0, thud(60, 0.4), 1.2]), 0.4, 0.3),
  惊吓: '突然出现',
  诡异转场2: () => room(mix(whoosh(200, 900, 1.2), [0.9, thud(44, 0.8), 1.5], [0, tone([90, 180, 70], 1.5, { wave: 'triangle', vibrato: [6, 0.05], fall: 0.3 }), 0.6]), 0.9, 0.4),
  女鬼出现: () => room(mix(throat('uiu', [420, 560, 380], 1.6, { size: 1.2, breath: 0.6, attack: 0.5, fall: 0.3, vibrato: [5, 0.03] }), [0.2, struck('bell', 1245, 1.5), 0.12]), 1, 0.55),
  鬼兵声音: () => room(mix(...times(6, 0.3, () => mix(thud(70, 0.16), [0.05, struck('metal', 700, 0.12), 0.2]))), 0.8, 0.35),
  恐怖口哨: () => room(mix(...tune((p) => flute(p * 0.97, 0.55), 0.6, [9, 8, 6, 5, 6, null, 3])), 0.9, 0.45),
  吹口哨: () => mix(...tune((p) => tone([p * 1.9, p * 2], 0.2, { vibrato: [6, 0.01], fall: 0.6 }), 0.22, [5, 7, 8, 7, 10])),
  心跳: () => mix(...times(2, 0.85, () => mix(thud(52, 0.16), [0.24, thud(46, 0.18), 0.75]))),
  心跳声: '心跳',
  棺材打开: () => room(mix(rub([130, 320, 200], 1.1, 2), [0, creak(1.1, [22, 45, 30], 420), 0.7], [1.1, thud(70, 0.3)]), 0.7, 0.35),
  棺材抖动: () => room(mix(...times(7, 0.13, () => knock(random(110, 160), 0.9))), 0.5),
  棺材板关上: () => room(mix(rub([320, 160], 0.6), [0.6, thud(62, 0.4), 1.2], [0.6, knock(130, 1)]), 0.7, 0.35),
  脚步渐进: () => room(mix(...times(6, 0.52, (i) => louder(mix(thud(i % 2 ? 100 : 90, 0.12), [0, knock(230), 0.4]), 0.25 + i * 0.15))), 0.7, 0.35),
  死亡: () => room(mix(...tune((p) => string(p / 2, { ring: 1.3, bright: 0.3 }), 0.24, [4, 2, 1]), [0.72, gong(180, 1.8, 1.08), 0.9]), 0.5),

  // weapons and flight
  子弹飞行: () => mix([0, noise(2600, 0.05, { fall: 6 }), 1], [0, thud(130, 0.12)], [0.05, whistle(2300, 900, 0.9), 0.6]),
  点击狙击手: () => mix(struck('metal', 1300, 0.06), [0.12, struck('metal', 900, 0.08)], [0.14, rub([900, 1600], 0.08), 0.4]),
  火铳: () => room(mix(noise(1700, 0.1, { fall: 5 }), [0, thud(80, 0.35)], [0.02, lowpass(noise(600, 0.6, { fall: 4 }), 900), 0.7]), 0.4),
  穿云箭: () => mix(whistle(700, 3000, 1.3), [1.3, burst(), 0.8]),
  窜天猴: () => whistle(900, 3100, 0.5),
  发射: () => mix(thud(120, 0.12), [0.02, whoosh(500, 2200, 0.4)]),
  弹弓: () => mix(string(165, { ring: 0.35, bright: 0.7, bend: [0.8, 1] }), [0.03, whoosh(900, 2400, 0.25), 0.7]),
  丢出去: () => whoosh(600, 1900),
  滑动: () => whoosh(500, 1100, 0.3),
  滑动2: '滑动',
  黑影: () => room(whoosh(160, 420, 0.8), 0.6, 0.35),
  路牌旋转: () => mix(whoosh(400, 900, 0.7), [0, creak(0.9, [120, 90, 60, 30], 1300), 0.7]),
  飞贼: () => mix(...times(9, 0.045, (i) => louder(whoosh(1100 + (i % 2) * 500, 2200, 0.06), i < 5 ? 1 : 0.6))),
  金色飞贼: () => mix(...times(16, 0.035, () => whoosh(1500, 3000, 0.04)), sparkle(8, 0.5)),
  刀: () => mix(whoosh(1400, 3800, 0.16), [0.1, struck('metal', 2350, 0.5), 0.4]),
  砍: () => mix(whoosh(900, 2600, 0.14), [0.12, knock(260, 1)], [0.12, thud(120, 0.1)]),

  // feasts, courts and stages
  烟花: () => mix(whistle(500, 2100, 0.55), [0.6, burst()]),
  烟花爆: () => room(burst(), 0.4),
  很多烟花: () => room(mix(...[0, 0.35, 0.6, 1].map((at, i): Part => [at, burst(), 1 - i * 0.12])), 0.4),
  礼炮: () => mix(thud(140, 0.12), [0, noise(1800, 0.07), 0.8], [0.06, mix(...strewn(40, 0.8, () => noise(random(2500, 5200), 0.012))), 0.35], sparkle(6, 0.6, 0.1)),
  鞭炮: () => mix(...strewn(34, 1.5, () => mix(noise(random(1100, 2200), 0.05, { fall: 6 }), [0, thud(200, 0.04), 0.6]))),
  升堂: () => room(mix(...times(8, 0.24, (i) => mix(thud(i % 2 ? 74 : 88, 0.2), [0, knock(210), 0.5])), [0.1, throat('eiu', [105, 112, 96], 1.9, { size: 0.95, attack: 0.3, fall: 0.2 }), 0.55], [0.1, throat('eiu', [140, 148, 128], 1.9, { attack: 0.3, fall: 0.2 }), 0.4]), 0.4),
  打锣声: () => room(gong(260, 2, 1.12), 0.4),
  小锣: () => gong(700, 0.7, 0.88),
  舞狮: () => mix(...[0, 0.3, 0.6, 0.75, 0.9, 1.2, 1.35, 1.5, 1.8].map((at, i): Part => [at, drum(i % 3 ? 150 : 95)]), ...[0, 0.6, 1.2, 1.8].map((at): Part => [at, mix([0, cymbal(0.3), 0.5], [0, gong(640, 0.4, 0.9), 0.4])])),
  打鼓: () => mix(...[0, 0.16, 0.32, 0.56].map((at) => [at, drum()] as const)),
  吹喇叭: () => mix(...tune((p) => lowpass(tone([p * 0.97, p], 0.26, { wave: 'saw', attack: 0.03, fall: 0.2, vibrato: [6, 0.01] }), 2600), 0.2, [5, 5, 8, null, 7, 8])),
  喇叭: () => mix(...tune((p) => lowpass(tone([p * 0.9, p * 1.04, p], 0.42, { wave: 'saw', attack: 0.03, fall: 0.2, vibrato: [7, 0.025] }), 3000, 1.5), 0.3, [9, 10, 8, 9, 7])),
  生日歌: () => mix(...[[0, 0], [0.3, 0], [0.45, 2], [0.9, 0], [1.35, 5], [1.8, 4], [2.7, 0], [3, 0], [3.15, 2], [3.6, 0], [4.05, 7], [4.5, 5]].map(([at, n]) => [at!, struck('bar', 392 * 2 ** (n! / 12), 0.9)] as const)),
  小曲: () => room(mix(...tune((p) => string(p, { ring: 0.9 }), 0.17, [5, 7, 8, 10, 8, 7, 5, null, 7, 8, 7, 5, 3, null, 5])), 0.2),
  苹果耳机: () => lowpass(mix(...tune((p) => string(p, { ring: 0.5, bright: 0.9 }), 0.16, [10, 12, 13, 12, 10, 8, 10, null, 8, 10, 12, 10, 8, 7, 8, null, 10, 12, 13, 15, 13, 12, 10, null, 12, 13, 15, 17, 15, 13, 12, null, 10, 8, 7, 8]), ...times(17, 0.32, () => louder(cymbal(0.1), 0.3))), 3600),
  锦旗: () => mix(rub([900, 2200], 0.35), [0.35, mix(...tune((p) => struck('bar', p, 0.6), 0.08, [5, 8, 10])), 0.9], [0.35, drum(), 0.9]),
  光头: () => room(mix([0, whistle(1300, 2600, 0.2), 0.3], [0.15, struck('bell', 2093, 1.1)], sparkle(5, 0.4, 0.2)), 0.3),
  危: () => room(mix(gong(240, 1.2, 1.06), [0, drum(70, 0.7), 1.2], [0.05, fiddle([233, 220], 0.9, { vibrato: 0.03 }), 0.35]), 0.5),
  哪吒出生: () => room(mix(...tune((p) => string(p, { ring: 1 }), 0.05, [2, 3, 5, 7, 8, 10, 12, 13]), [0.42, cymbal(0.9), 0.5], [0.42, drum(), 1], [0.5, flute(step(10), 0.7), 0.7], sparkle(10, 0.9, 0.45)), 0.4),
  小兵: () => mix(...times(6, 0.16, (i) => louder(drum(i % 3 ? 190 : 130, 0.14), i % 3 ? 0.5 : 1))),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
