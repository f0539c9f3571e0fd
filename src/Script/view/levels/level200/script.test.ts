import { expect, test, vi } from 'vitest';
import type { Node } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { Level_200 } from '#script/view/levels/level200/script.ts';
import { expectLost, use } from '#test/kinds/props.ts';
import { play, run } from '#test/playing.ts';

const STRONG = '铁桶>被绑貂蝉 菠菜罐头>被绑貂蝉';
const HEALED = `${STRONG} 酒>金刚貂蝉头 酒>伤口`;

test.each([
  ['铁丝>门锁', 5],
  [`铁桶>被绑貂蝉${' 酒>被绑貂蝉'.repeat(3)}`, 7],
  [`${STRONG}${' 酒>金刚貂蝉头'.repeat(3)}`, 7],
  [`${STRONG} 被子>金刚貂蝉`, 6],
  [`${STRONG} 酒>伤口`, 3.5],
  [`${STRONG} 木板>梯子破洞 梯子 酒>金刚貂蝉头 酒>伤口 梯子`, 4.5],
  [`${HEALED} 被子>梯子破洞 绳子`, 4.5],
])('%s loses, after %f seconds', (steps, after) => expectLost(200, steps, after));

test('the escape cannot be won once 董卓 is on his way', async () => {
  const { level, events, log } = await play<Level_200>(200);
  use(level, '木板>梯子破洞 梯子');
  expect(log).not.toContain('脚受伤了'); // she is tied up, and does not even try
  use(level, `${STRONG} 扫把>地面上的绷带 簸箕/律师函>窗户 晾衣杆>窗户 簸箕/律师函>窗户 铁丝>门锁`);
  use(level, '离婚协议书', 1);
  run(7);
  expect([level.part('离婚协议书').active, level.gameFail.active, events]).toEqual([true, true, []]);
});

test('董卓 waits behind the door, and at the hole once something leads there', async () => {
  const { level } = await play<Level_200>(200);
  const [hole, him] = ['洞口', '洞口/DongZhuoNode'].map((name) => level.part(name)) as [Node, Node];
  const isSeen = (): boolean[] => [level.part('关门/脚').shown, him.y + him.height / 2 > -hole.height / 2];
  expect(isSeen()).toEqual([true, false]);
  use(level, '木板>梯子破洞', 1);
  run(1);
  expect(isSeen()).toEqual([false, true]);
});

test('the rustle comes back after a line, and ends with the level', async () => {
  const { level, log } = await play<Level_200>(200);
  use(level, '铁桶>被绑貂蝉 被绑貂蝉');
  run(2.1);
  expect(log.slice(-2)).toEqual(['救救我', '被子摩擦']);
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound').mockClear();
  level.node.destroy();
  run(0.1);
  expect(stop).toHaveBeenCalledWith('sound/被子摩擦');
});
