import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { Level_216 } from '#script/view/levels/level216/script.ts';
import { expectLost, use } from '#test/kinds/props.ts';
import { play, run } from '#test/playing.ts';

const FIRE = '礁石>破船 枯树 木棍堆>枯草堆1 枯草堆1 枯草堆1';
const NET = '披肩>大海 铁丝网>披肩UI 渔网>大海 渔网>大海';
const COLD = '礁石>破船 木棍堆>椰树 青椰子>人物 袜子>大海';

test.each([
  [FIRE, 2],
  ['礁石>破船 袜子>大海 木棍堆>袜子UI2 羽绒服>人物', 3.5],
  ['矿泉水瓶>人物 矿泉水瓶>大海 矿泉水瓶>人物', 4],
  ['袜子>大海 矿泉水瓶>袜子UI1 过滤水瓶>大海 过滤水瓶>人物', 4],
  [`${COLD} ${NET} ${FIRE.slice(6)} 汽油桶>枯草堆1`, 3.5],
])('%s loses, after %f seconds', (steps, after) => expectLost(216, steps, after));

test('time runs out after 90 seconds in the cold', () => expectLost(216, `${COLD} 披肩>大海`, 4 + 90 + 1.5, 0.6));

test('the thermometer goes from 40 to 37, and to 30 in the cold', async () => {
  const { level } = await play<Level_216>(216);
  const reads = (after: number) => {
    run(after);
    return [
      level.JinDuTiao.child('进度条数字').need(Label).text,
      Math.round(level.JinDuTiao.child('进度条进度').height),
    ];
  };
  expect(reads(0.3)).toEqual(['40', 382]);
  use(level, COLD);
  expect(reads(0.3)).toEqual(['38.5', 318]);
  use(level, '披肩>大海');
  expect([reads(0.3), reads(4.1)]).toEqual([['37', 255], ['30', 205]]); // biome-ignore format: short
});

test.each([
  ['礁石>破船 绳子>木棍堆', '鱼竿'],
  ['礁石>破船 披肩>大海 披肩UI>铁丝网 渔网>大海 渔网>大海 渔网>大海 鱼>木棍堆', '烤鱼串'],
])('%s: the other way round it is the same idea', async (steps, made) => {
  const { level } = await play<Level_216>(216);
  use(level, steps);
  expect(level.part(made).active).toBe(true);
});

test.each([
  ['椰树', '椰子够不着，拿木棍敲'],
  ['礁石>椰树', '石头够硬，能砸开破船'],
  ['礁石>破船 礁石>椰树', '船都砸了，木棍管够'],
  ['礁石>海鸥', '手扔不到，得有弹弓'],
  ['礁石>破船 木棍堆>椰树 礁石>青椰子', '别浪费，快给我喝！'],
  ['礁石>破船 木棍堆>椰树 木棍堆>椰树', '木棍能生火、串鱼、做弹弓'],
  ['礁石>破船 袜子>大海 木棍堆>袜子UI1 袜子UI2>木棍堆', '弹弓一把就够了'],
  [`${COLD} 披肩>大海 披肩UI>人物`, '冻住了动不了，先化冰！'],
  [`${COLD} 披肩>大海 ${FIRE.slice(6)} 木棍堆>枯草堆1 披肩UI>人物`, '太薄了，我要羽绒服！'],
  ['枯树 枯草堆1', '这么热还生火？别闹！'],
  [`${COLD} 披肩>大海 枯树 枯草堆1`, '放根木棍，才能钻木取火'],
  [`${COLD} 披肩>大海 人物`, '冻住了动不了，先化冰！'],
])('%s is answered with a word', async (steps, line) => {
  const { level, heard } = await play<Level_216>(216);
  use(level, steps);
  expect(heard.at(-1)).toBe(line);
});
