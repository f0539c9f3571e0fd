/** What buttons, finds and popups say. */
import { block, cymbal, drum, fiddle, flute, shaker, step, string, struck } from '../instruments.ts';
import { louder, mix, noise, type Part, random, room, type Sound, strewn, times, tone } from '../synth.ts';
import { quiet, type Recipe } from './recipe.ts';

/** A run of notes on wooden bars. */
const run = (notes: readonly number[], every: number, ring = 0.6, start = 0): Part[] =>
  times(notes.length, every, (i) => struck('bar', step(notes[i]!), ring), start);
const pop = (from: number, to: number, time = 0.08): Sound => tone([from, to, to * 1.1], time, { fall: 3 });
/** Small stars that fall after something good. */
export const sparkle = (n = 7, time = 0.4, start = 0): Sound =>
  louder(mix(...strewn(n, time, () => struck('bell', step(Math.floor(random(14, 21))), 0.35), start)), 0.14);

export const screens = {
  // touches
  bttt: quiet(9, () => mix(pop(420, 760), [0, noise(2400, 0.01), 0.2])),
  dianji: quiet(8, () => mix(block(980), [0.012, pop(500, 640, 0.05), 0.5])),
  点击: 'bttt',
  选中音效: quiet(7, () => room(struck('bar', step(9), 0.22), 0.1, 0.15)),
  拖动音效: quiet(9, () => mix(pop(300, 420, 0.09), [0, noise(1500, 0.06, { attack: 0.02 }), 0.3])),
  拖动弹回: quiet(4, () => tone([520, 300, 440, 330, 380], 0.28, { wave: 'triangle', fall: 3 })),
  放置正确: quiet(3, () => mix(block(520), ...run([7, 10], 0.07, 0.4))),

  // right and wrong
  成功: () => room(mix(...run([7, 9, 12], 0.075), sparkle(5, 0.3)), 0.2),
  合成成功: () => room(mix(pop(260, 900, 0.12), ...run([10], 0, 0.7, 0.09), [0.09, struck('bell', step(12), 0.9), 0.4]), 0.2),
  道具被找到成功反馈: () => room(mix(...run([5, 8, 10], 0.06, 0.5), [0.18, struck('bell', step(13), 0.7), 0.3]), 0.2),
  错误: () => mix(struck('bar', 349, 0.3), [0.14, struck('bar', 247, 0.45)], [0.14, tone([247, 208], 0.3, { wave: 'triangle' }), 0.4]),
  cuowu: '错误',
  验证成功: () => mix(...times(2, 0.11, (i) => tone(i ? 1320 : 990, 0.14, { wave: 'triangle', fall: 1.5 }))),
  验证失败: () => mix(...times(2, 0.17, () => tone(294, 0.13, { wave: 'triangle', fall: 0.6 }))),
  系统错误: '验证失败',
  结算: () =>
    room(mix(
      ...run([5, 7, 8, 10, 12], 0.085, 0.9),
      ...[5, 10, 12, 15].map((n): Part => [0.5, string(step(n), { ring: 1.6 }), 0.55]),
      [0.5, struck('bell', step(15), 1.4), 0.5], [0.5, drum(), 0.9], [0.5, cymbal(0.9), 0.2], sparkle(12, 1.1, 0.5),
    ), 0.35),
  gamefail: () =>
    room(mix(
      ...times(3, 0.32, (i) => fiddle([392 * 0.944 ** i, 388 * 0.944 ** i], 0.3)),
      [0.96, fiddle([330, 322, 330, 300], 0.9, { vibrato: 0.035 })],
    )),

  // from place to place
  开始游戏: () =>
    room(mix(...times(9, 0.045, (i) => string(step(i + 2), { ring: 1.1 })), [0.42, drum(), 1.4], [0.42, struck('bell', step(12), 1), 0.6])),
  关卡进入: () => room(mix([0, noise([700, 2600], 0.24, { attack: 0.12, fall: 1 }), 0.6], ...run([5, 8, 10], 0.08, 0.6, 0.14)), 0.2),
  任务牌: () => mix([0, noise([500, 1600], 0.12, { attack: 0.08, fall: 0 }), 0.4], [0.11, block(340)], [0.11, noise(900, 0.08, { fall: 6 }), 0.8], [0.2, block(430), 0.35]),
  解锁答案: () => room(mix([0, block(1500), 0.4], [0.07, block(1150), 0.6], ...run([8, 10, 12, 15], 0.07, 0.7, 0.14), sparkle(8, 0.7, 0.2))),
  关卡解锁: '解锁答案',
  未解锁: () => mix(...times(3, 0.07, () => struck('metal', 480, 0.09)), [0.02, noise(700, 0.1), 0.5]),
  升级: () => room(mix(...run([2, 5, 7, 10, 12, 15], 0.06), [0.3, flute(step(10), 0.5), 0.5])),
  奖励: '升级',
  抽奖: () => mix(...[0, 0.07, 0.14, 0.22, 0.31, 0.42, 0.55, 0.71, 0.91].map((at): Part => [at, block(1100), 0.6]), ...run([7, 9, 12], 0.08, 0.8, 1.2), sparkle(8, 0.6, 1.3)),
  钟表: quiet(4, () => mix(block(1250), [0.5, block(930), 0.7])),
  倒计时: quiet(2, () => mix(...times(3, 1, () => block(1000)), ...run([10], 0, 0.7, 3))),
  消息: () => room(mix(...run([10, 13], 0.1, 0.6)), 0.15),
  消息提醒: '消息',
  钱到账: () => mix(...times(2, 0.09, (i) => struck('bell', i ? 2350 : 1900, 0.4)), [0.24, shaker(), 0.8], [0.32, struck('bell', 2640, 0.9), 0.9]),
  金币: '钱到账',
  购买: '钱到账',
  扣钱: () => mix(...times(4, 0.07, (i) => struck('metal', 2600 - i * 330, 0.16)), [0.26, tone([420, 190], 0.35, { wave: 'triangle' }), 0.7]),
  撒钱: () => mix(...strewn(26, 0.9, () => struck('bell', random(1900, 3300), 0.22))),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
