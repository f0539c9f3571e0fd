/** Doors, locks, furniture and what lies about in a home. */
import { block, gong, struck } from '../struck.ts';
import {
  band,
  type Curve,
  highpass,
  louder,
  lowpass,
  mix,
  noise,
  type Part,
  random,
  room,
  type Sound,
  strewn,
  times,
  tone,
} from '../synth.ts';
import { quiet, type Recipe } from './recipe.ts';

/** A knuckle, a fist or a hammer on wood. */
export const knock = (pitch = 260, hard = 0.5): Sound =>
  mix(struck('wood', pitch, 0.16, 1.2), [0, noise(pitch * 4, 0.04, { ring: 0.8, fall: 5 }), 1 + hard * 2]);
/**
 * The tone sinks from twice the pitch to the pitch itself, 170 to 85 by default, under a burst of
 * noise at six times the pitch. That burst is 0.12 long whatever `time` says, so in a thud of 0.08
 * it outlasts the tone.
 */
export const thud = (pitch = 85, time = 0.22): Sound =>
  mix(tone([pitch * 2, pitch * 1.1, pitch], time, { fall: 6 }), [0, noise(pitch * 6, 0.12, { ring: 0.7, fall: 5 }), 4]);
/** Old wood or iron that turns: it sticks and slips. */
export const creak = (time: number, rate: Curve, pitch = 900): Sound => {
  // `rate` is how fast it slips, not the note one hears: values such as 24 to 130 are the
  // frequency of the saw wave, and its uneven gain and vibrato keep it from sounding like a motor.
  const slips = tone(rate, time, {
    wave: 'saw',
    attack: 0.05,
    fall: 0,
    vibrato: [11, 0.16],
    gain: [0.5, 1, 0.6, 0.9, 0],
  });
  // Two bands cut the voice of the creak out of the saw wave. `pitch` places both: 900 gives one
  // moving over 900, 1440 and 1080, and a weaker one from 2070 to 2790.
  return mix(band(slips, [pitch, pitch * 1.6, pitch * 1.2], 9), [0, band(slips, [pitch * 2.3, pitch * 3.1], 12), 0.6]);
};
/** Something drawn over something: cloth, wood, stone. */
export const rub = (pitch: Curve, time: number, strokes = 1): Sound =>
  mix(
    ...times(strokes, time / strokes, (i) =>
      noise(pitch, time / strokes, { ring: 1, attack: time / strokes / 3, fall: 1, gain: i % 2 ? 0.7 : 1 }),
    ),
  );
/** Small pieces that fly and fall. */
export const shards = (
  material: 'glass' | 'clay' | 'wood' | 'metal',
  n: number,
  time: number,
  low: number,
  high: number,
): Sound => mix(...strewn(n, time, () => struck(material, random(low, high), random(0.06, 0.2))));
/**
 * The burst of noise is far shorter than the metal, 0.008 against 0.05, and only sharpens its
 * start.
 */
const click = (pitch: number): Sound => mix(struck('metal', pitch, 0.05), [0, noise(pitch * 1.5, 0.008), 0.6]);

/**
 * In a part of a `mix`, the first number is when it starts and the last one how loud it is. Most
 * entries tell a small story by these times, so whoever changes the length of one piece should
 * look at the starts of those after it.
 */
export const house = {
  敲门声: () => room(mix(...times(3, 0.2, () => knock())), 0.15),
  敲门: '敲门声',
  // A harder knock has more noise in it: 0.8 gives a level of 2.6, where the default 0.5 gives 2.
  诡异敲门声: () => room(mix(...times(3, 0.75, () => knock(120, 0.8))), 0.9, 0.5),
  // The inner `mix` is one whole blow, so `times` moves thud, knock and rattle together.
  撞门: () => room(mix(...times(3, 0.55, () => mix(thud(70, 0.3), [0, knock(130, 1)], [0.03, shards('metal', 5, 0.12, 700, 1500), 0.3]))), 0.3),
  撞门2: '撞门',
  斧头砍门: () => room(mix(...times(2, 0.6, () => mix(thud(90, 0.2), [0, knock(310, 1)], [0.03, shards('wood', 9, 0.25, 350, 1300), 0.5]))), 0.3),
  开门: () => mix([0, click(900), 0.6], [0.1, creak(0.5, [42, 90, 60]), 0.8]),
  开门声: '开门',
  诡异门声: () => room(creak(2, [24, 46, 30, 70, 26], 620), 0.8, 0.45),
  // The reverse of opening: the hinge first, then the door hits its frame at 0.24, just before the
  // creak ends, and the latch falls in last.
  关门: () => mix([0, creak(0.25, [80, 50]), 0.35], [0.24, thud(95)], [0.24, knock(150)], [0.3, click(800), 0.4]),
  关门声: '关门',
  感应门开: () => mix([0, struck('bar', 880, 0.4), 0.5], [0.12, struck('bar', 1175, 0.5), 0.5], [0.2, noise([400, 1100, 500], 0.7, { attack: 0.2, fall: 0.6 }), 0.8]),
  开窗: () => mix([0, click(1100), 0.4], [0.08, rub([600, 1300], 0.4)], [0.45, knock(240), 0.6]),
  打开窗帘: () => mix(rub([1500, 3200], 0.5), [0, mix(...strewn(14, 0.45, () => struck('metal', random(2600, 3600), 0.07))), 0.2]),
  窗帘: '打开窗帘',
  抽屉开: () => mix(rub([300, 620], 0.32), [0.3, knock(230), 0.7], [0.32, shards('metal', 3, 0.1, 1400, 2400), 0.15]),
  抽屉关: () => mix(rub([620, 300], 0.22), [0.2, knock(170)], [0.2, thud(110, 0.15), 0.6]),
  抽屉声: '抽屉开',
  开柜门: () => mix(click(760), [0.06, creak(0.35, [60, 110, 80], 1100), 0.7]),
  关柜门: () => mix([0, creak(0.16, [90, 60], 1100), 0.35], [0.15, knock(210)], [0.17, click(760), 0.4]),
  柜子晃动: () => mix(...times(6, 0.15, (i) => mix(knock(i % 2 ? 190 : 240, 0.7), [0.04, shards('metal', 2, 0.06, 900, 1700), 0.2]))),
  // Stone and creak both start at 0.1. The rubbing, two strokes of 0.375, ends at 0.85, exactly
  // when the closing knock comes.
  暗格: () => mix([0, click(640), 0.6], [0.1, rub([160, 380, 240], 0.75, 2)], [0.1, creak(0.7, [26, 40, 30], 420), 0.3], [0.85, knock(150, 0.8)]),
  撬开: () => mix(creak(0.55, [40, 70, 130], 760), [0.5, knock(380, 1)], [0.52, shards('wood', 8, 0.2, 400, 1300), 0.6]),
  箱子打开: () => room(mix(click(700), [0.08, click(560)], [0.16, creak(0.5, [38, 85, 55], 700), 0.8], [0.6, struck('bell', 1570, 0.8), 0.25]), 0.2),
  // Three pins at 1700, 1960 and 2220, each higher than the last, then one low click as the lock
  // gives way.
  开锁: () => mix(...times(3, 0.06, (i) => click(1700 + i * 260)), [0.24, click(620)], [0.25, struck('metal', 1250, 0.3), 0.5]),
  点击锁: () => mix(...times(4, 0.08, (i) => struck('metal', i % 2 ? 830 : 720, 0.12))),
  // Three strikes, each weaker and sooner after the one before: gaps of 0.16 and 0.11, levels of
  // 1, 0.6 and 0.35.
  锁掉落: () => mix(struck('metal', 640, 0.35), [0.16, struck('metal', 720, 0.25), 0.6], [0.27, struck('metal', 690, 0.2), 0.35], [0, thud(140, 0.1), 0.6]),
  // The blows fall at 0 and 0.35; the lock breaks at 0.7, where a third blow would be due, so the
  // rhythm carries on.
  砸锁: () => mix(...times(2, 0.35, () => gong(900, 0.25, 1)), [0.7, struck('metal', 620, 0.4)], [0.7, shards('metal', 6, 0.3, 900, 2200), 0.4]),
  门栓打开: () => mix(rub([400, 700], 0.25), [0.24, knock(260)], [0.26, struck('metal', 880, 0.15), 0.4]),

  开关: () => mix(click(1400), [0.02, block(700), 0.3]),
  开灯声: '开关',
  开电闸门: () => mix(click(500), [0.02, thud(120, 0.15)], [0.05, tone(100, 0.9, { wave: 'saw', attack: 0.2, fall: 2 }), 0.12]),
  电闸: '开电闸门',
  点击按键: quiet(4, () => tone(1180, 0.09, { wave: 'triangle', fall: 1.5 })),
  敲键盘: () => mix(...times(11, 0.085, () => mix(struck('wood', random(900, 1500), 0.05), [0, noise(3000, 0.015), 0.7]))),
  扫描: () => mix(tone([900, 1700, 900, 1700], 0.5, { wave: 'triangle', fall: 0.5 }), [0.5, tone(1900, 0.12, { fall: 1 }), 0.7]),
  扫码: () => tone(2050, 0.13, { wave: 'triangle', fall: 0.8 }),
  // Index 0 counts as false, so the low tone comes first and the higher one answers.
  感应: () => mix(...times(2, 0.1, (i) => tone(i ? 1760 : 1320, 0.09, { fall: 1 }))),
  打卡: () => mix(tone(1568, 0.1, { fall: 1 }), [0.14, rub([900, 1800], 0.25), 0.5], [0.38, tone(2093, 0.2, { fall: 2 }), 0.8]),

  // Each tear lasts 0.2 but the second starts at 0.16, so they overlap and the rip has no gap.
  撕开: () => mix(...times(2, 0.16, () => noise([1800, 4200], 0.2, { ring: 0.6, attack: 0.03, gain: [0.5, 1, 0.6] })), [0, mix(...strewn(40, 0.33, () => noise(3500, 0.008))), 0.8]),
  翻书: () => mix(rub([1500, 3400, 1800], 0.22), [0.17, noise(1100, 0.06), 0.6]),
  // The last of the 26 cards starts at 0.55. The sweep at 0.66 and the tap at 0.86 have to stay
  // behind that if the number of cards grows.
  洗牌: () => mix(...times(26, 0.022, () => noise(random(2200, 3600), 0.018, { ring: 1.2 })), [0.66, noise([1400, 3000], 0.16, { attack: 0.05 }), 0.7], [0.86, knock(700), 0.5]),
  发牌: () => mix(...times(3, 0.2, () => mix(rub([1600, 3600], 0.08), [0.07, knock(820), 0.4]))),
  // A stroke is at most 0.13 long and the step is 0.15, so the pen is heard to lift between
  // strokes.
  写字: () => mix(...times(5, 0.15, () => highpass(noise([2200, 3200], random(0.07, 0.13), { ring: 1.4, attack: 0.02, fall: 1 }), 1500))),
  剪刀: () => mix(...times(3, 0.22, () => mix([0, noise([3500, 6000], 0.09, { ring: 2, attack: 0.03, fall: 1 }), 0.8], [0.09, struck('metal', 3100, 0.08), 0.7]))),
  被子摩擦: () => lowpass(rub([500, 1100, 600], 0.8, 3), 2600),
  擦洗: () => rub([900, 1900], 0.9, 5),
  拖地声: () => mix(rub([400, 900], 1.2, 3), [0, mix(...strewn(8, 1, () => tone([300, 700], 0.06))), 0.12]),
  拖动讲台: () => mix(rub([160, 340, 210], 0.8, 2), [0, creak(0.75, [34, 62, 40], 480), 0.5]),
  拉开黑板: () => mix(rub([500, 1000, 700], 0.6), [0.58, knock(200), 0.8]),
  挤压声: () => mix(creak(0.3, [120, 260, 180], 800), [0.05, tone([300, 620], 0.2, { fall: 2 }), 0.4]),
  挤酱: () => mix(lowpass(tone([150, 240, 130], 0.45, { wave: 'saw', vibrato: [31, 0.25], fall: 0.6 }), 1300, 1.6), [0, noise([700, 1500, 600], 0.45, { ring: 2 }), 0.7]),
  喷香水: () => mix(...times(2, 0.32, () => mix([0, click(1500), 0.3], [0.02, noise([5200, 4200], 0.2, { ring: 0.7, attack: 0.02, fall: 2 })]))),
  喷雾声: '喷香水',
  草垛挪开: () => mix(rub([1500, 2900, 1700], 0.7, 2), [0, mix(...strewn(34, 0.65, () => noise(random(2200, 4600), 0.012))), 0.6]),
  雕刻声: () => mix(...times(5, 0.2, (i) => mix(struck('metal', i % 2 ? 1500 : 1620, 0.09), [0.01, knock(520), 0.6], [0.04, shards('clay', 3, 0.07, 900, 2400), 0.25]))),
  // The gaps shrink from 0.42 to 0.09 as a ball's do, and the level falls by 0.14 a bounce, from 1
  // to 0.3. From a ninth bounce on it would be negative.
  皮球: () => mix(...[0, 0.42, 0.74, 0.96, 1.1, 1.19].map((at, i): Part => [at, tone([300, 130], 0.13, { wave: 'triangle', fall: 3 }), 1 - i * 0.14])),
  弹簧: () => louder(tone([180, 420, 240, 380, 260, 340, 280], 0.8, { wave: 'triangle', vibrato: [17, 0.18], fall: 3 }), 0.9),
  弹出: () => mix(tone([240, 900], 0.12, { fall: 2 }), [0.08, tone([500, 380, 470, 400], 0.3, { wave: 'triangle', fall: 4 }), 0.5]),
  弹出1: '弹出',
  // Every fourth tooth, starting with the first, clicks lower. Sixteen steps of 0.12 make 1.92,
  // and the rubbing beneath lasts 1.9 to cover them.
  齿轮: () => mix(...times(16, 0.12, (i) => mix(click(i % 4 ? 950 : 700), [0, knock(300), 0.4])), [0, rub([250, 420, 250], 1.9, 4), 0.25]),
  齿轮声: '齿轮',
  // The strokes die away in even steps: 1, 0.78, 0.56, 0.34.
  秤盘: () => room(mix(...times(4, 0.13, (i): Sound => louder(gong(1150, 0.5, 1), 1 - i * 0.22))), 0.15),

  砸墙: () => mix(...times(2, 0.45, () => mix(thud(75, 0.3), [0, knock(160, 1)], [0.04, shards('clay', 12, 0.3, 500, 1600), 0.35]))),
  砸地: '砸墙',
  敲地板: () => room(mix(knock(140, 0.8), [0.01, thud(90, 0.12), 0.5]), 0.15),
  敲击: '敲地板',
  敲木板: () => mix(...times(3, 0.19, () => knock(230))),
  // Each of the 22 pieces is a full knock at a random pitch, mixed into one sound so that 0.7 sets
  // the level of the whole heap.
  地板碎裂: () => room(mix(thud(60, 0.4), [0, mix(...strewn(22, 0.5, () => knock(random(180, 500), 1))), 0.7], [0.1, creak(0.5, [50, 30], 500), 0.5]), 0.25),
  破碎: () => mix([0, noise([5000, 2500], 0.25, { ring: 0.7, fall: 6 }), 0.8], [0, shards('glass', 26, 0.5, 1700, 4200), 0.7]),
  碎玻璃: '破碎',
  打破灯泡: () => mix(noise(3000, 0.06), [0, tone([300, 120], 0.07)], [0.02, shards('glass', 14, 0.25, 2500, 4600), 0.5]),
  瓦罐被打碎: () => mix(thud(160, 0.1), [0, noise(1600, 0.16, { fall: 6 }), 0.7], [0.01, shards('clay', 22, 0.45, 600, 2300), 0.7]),
  马桶碎: '瓦罐被打碎',
  铲子铲土: () => mix(...times(2, 0.5, () => mix(rub([900, 2400], 0.18), [0.24, lowpass(noise(900, 0.2, { fall: 4 }), 1200), 0.8]))),
  咚: () => thud(80, 0.35),
  // The whistle of the fall sinks in pitch while it swells, and the thud at 0.34 cuts in just
  // before it ends at 0.35.
  摔倒: () => mix([0, tone([620, 180], 0.35, { wave: 'triangle', fall: 0.5, gain: [0.2, 0.5] }), 0.6], [0.34, thud(80, 0.3), 1.2], [0.36, knock(150), 0.6]),
  掉落: '摔倒',
  // Four bounces, each higher, sooner and softer: pitches 330 to 450, gaps 0.17, 0.11 and 0.06,
  // levels 1 down to 0.28. A fifth start would still get 0.04, a sixth a negative level.
  物品掉落: () => mix(...[0, 0.17, 0.28, 0.34].map((at, i): Part => [at, mix(knock(330 + i * 40), [0, thud(150, 0.08), 0.5]), 1 - i * 0.24])),
  扔垃圾: () => mix(rub([700, 2200, 900], 0.28), [0.28, thud(130, 0.12)], [0.28, shards('metal', 5, 0.16, 500, 1500), 0.4]),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
