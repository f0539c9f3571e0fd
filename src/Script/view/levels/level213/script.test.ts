import { expect, test } from 'vitest';
import type { Level_213 } from '#script/view/levels/level213/script.ts';
import { expectLost, use } from '#test/kinds/props.ts';
import { play, run } from '#test/playing.ts';

const NINE =
  '木板>窗户 木板>房顶 胶带>水管 奶茶>人物 录音带>收音机开 湿衣服>架子 酒>火堆 火把>火堆 对折的干衣服>人物 锤子>完整的罐子1';

test('the pot on her head loses, after 3.5 seconds', () => expectLost(213, '锅>人物', 3.5));

test.each([
  ['报纸>窗户 胶带>房顶 报纸>水管', 0],
  ['木板>水管 胶带>水管', 0],
  ['木板>水管 铁桶>污水 胶带>水管', 1],
  ['木板>窗户 木板>窗户 木板>房顶 锤子>房顶', 1],
  ['收音机 录音带>收音机开', 0],
  ['湿衣服>架子 火把>火堆 对折的干衣服>人物', 0],
  ['奶茶>人物 酒>人物', 2],
])('after %s her favour is %i', async (steps, favour) => {
  const { level } = await play<Level_213>(213);
  use(level, steps);
  run(6);
  expect(level.HaoGanZhiNum).toBe(favour);
});

test.each([
  ['a drink takes back only its own', '锤子>完整的罐子1 酒>人物', 1, []],
  ['what was earned during a drink wins when that is over', `${NINE} 酒>人物`, 10, ['open gamesucess']],
  ['nothing wins after the pot', `${NINE} 锅>人物`, 10, []],
])('%s', async (_, steps, favour, ends) => {
  const { level, events } = await play<Level_213>(213);
  use(level, steps);
  use(level, '黄瓜>人物', 1.5);
  run(6);
  expect([level.HaoGanZhiNum, events]).toEqual([favour, ends]);
});
