/** What buttons, finds and popups say. */
import { block, shaker, struck } from '../struck.ts';
import { louder, mix, noise, type Part, random, room, type Sound, strewn, times, tone } from '../synth.ts';
import { quiet, type Recipe } from './recipe.ts';

/** The five-note scale from C: gong, shang, jue, zhi, yu. 0 is middle C, 5 the C above. */
const step = (n: number): number => 261.63 * 2 ** ([0, 2, 4, 7, 9][((n % 5) + 5) % 5]! / 12 + Math.floor(n / 5));
/** A run of notes on wooden bars. */
export const run = (notes: readonly number[], every: number, ring = 0.6, start = 0): Part[] =>
  times(notes.length, every, (i) => struck('bar', step(notes[i]!), ring), start);
/**
 * It overshoots its goal by a tenth: pop(420, 760) ends at 836.
 */
const pop = (from: number, to: number, time = 0.08): Sound => tone([from, to, to * 1.1], time, { fall: 3 });
/** Small stars that fall after something good. */
export const sparkle = (n = 7, time = 0.4, start = 0): Sound =>
  louder(mix(...strewn(n, time, () => struck('bell', step(Math.floor(random(14, 21))), 0.35), start)), 0.14);

/**
 * quiet() writes its number onto the function it is given, and effect() reads it there as less; a
 * recipe without it counts as 0. So pass it a function of its own, as here: one shared by two
 * recipes would carry the last number for both. A second name takes over the number too, so 点击 has
 * the 9 of bttt.
 */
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
  验证成功: () => mix(...times(2, 0.11, (i) => tone(i ? 1320 : 990, 0.14, { wave: 'triangle', fall: 1.5 }))),
  验证失败: () => mix(...times(2, 0.17, () => tone(294, 0.13, { wave: 'triangle', fall: 0.6 }))),
  系统错误: '验证失败',

  // from place to place
  关卡进入: () => room(mix([0, noise([700, 2600], 0.24, { attack: 0.12, fall: 1 }), 0.6], ...run([5, 8, 10], 0.08, 0.6, 0.14)), 0.2),
  任务牌: () => mix([0, noise([500, 1600], 0.12, { attack: 0.08, fall: 0 }), 0.4], [0.11, block(340)], [0.11, noise(900, 0.08, { fall: 6 }), 0.8], [0.2, block(430), 0.35]),
  未解锁: () => mix(...times(3, 0.07, () => struck('metal', 480, 0.09)), [0.02, noise(700, 0.1), 0.5]),
  // The ticks slow down like a wheel, with gaps that grow from 0.07 to 0.2, the last at 0.91.
  // After a pause the run answers at 1.2: steps 7, 9 and 12 are about 659, 880 and 1319. The stars
  // begin at 1.3, while it still plays.
  抽奖: () => mix(...[0, 0.07, 0.14, 0.22, 0.31, 0.42, 0.55, 0.71, 0.91].map((at): Part => [at, block(1100), 0.6]), ...run([7, 9, 12], 0.08, 0.8, 1.2), sparkle(8, 0.6, 1.3)),
  钟表: quiet(4, () => mix(block(1250), [0.5, block(930), 0.7])),
  倒计时: quiet(2, () => mix(...times(3, 1, () => block(1000)), ...run([10], 0, 0.7, 3))),
  钱到账: () => mix(...times(2, 0.09, (i) => struck('bell', i ? 2350 : 1900, 0.4)), [0.24, shaker(), 0.8], [0.32, struck('bell', 2640, 0.9), 0.9]),
  金币: '钱到账',
  购买: '钱到账',
  // The coins go down, 2600, 2270, 1940 and 1610, where those of 钱到账 go up; the sinking tone
  // enters after the fourth, which starts at 0.21.
  扣钱: () => mix(...times(4, 0.07, (i) => struck('metal', 2600 - i * 330, 0.16)), [0.26, tone([420, 190], 0.35, { wave: 'triangle' }), 0.7]),
  撒钱: () => mix(...strewn(26, 0.9, () => struck('bell', random(1900, 3300), 0.22))),
} satisfies Record<string, Recipe>; // biome-ignore format: one effect, one line
