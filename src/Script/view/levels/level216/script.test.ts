/*
 * Plays the level by written steps and checks how it is lost, what the thermometer shows and which
 * touches have no effect. A step is a tap on a name or a drag written as thing>target, and spaces
 * part the steps. The strings below are joined into longer games, so their order has to follow
 * what each step needs from the one before.
 */
import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { Level_216 } from '#script/view/levels/level216/script.ts';
import { expectLost, use } from '#test/kinds/props.ts';
import { play, run } from '#test/playing.ts';

/**
 * The two last taps are the two turns of the stick: the first gives smoke, the second fire.
 * slice(6) cuts off the step 礁石>破船 and its space, for games in which COLD has already broken the
 * boat.
 */
const FIRE = '礁石>破船 枯树 木棍堆>枯草堆1 枯草堆1 枯草堆1';
/**
 * Two casts, because the second one brings the petrol drum.
 */
const NET = '披肩>大海 铁丝网>披肩UI 渔网>大海 渔网>大海';
/**
 * Leaves the shawl on, so one task against the heat is still open and the cold has not yet come.
 */
const COLD = '人物 礁石>破船 木棍堆>椰树 青椰子>人物 袜子>大海';

// The seconds are the delay of each ending: faint(0), faint(1.5) and faint(2) add 2 of their own,
// and the petrol takes 3.5.
test.each([
  [FIRE, 2],
  ['人物 礁石>破船 袜子>大海 木棍堆>袜子UI2 羽绒服>人物', 3.5],
  ['矿泉水瓶>人物 矿泉水瓶>大海 矿泉水瓶>人物', 4],
  ['人物 袜子>大海 矿泉水瓶>袜子UI1 过滤水瓶>大海 过滤水瓶>人物', 4],
  [`${COLD} ${NET} ${FIRE.slice(6)} 汽油桶>枯草堆1`, 3.5],
])('%s loses, after %f seconds', (steps, after) => expectLost(216, steps, after));

test('time runs out 90 seconds after the ice has melted', () =>
  expectLost(216, `${COLD} 披肩>大海 ${FIRE.slice(6)} 木棍堆>枯草堆1`, 90 + 1.5, 0.6));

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
  // 40 - 1 - 0.5 gives 38.5, and the shawl's 1.5 gives 37. The second reading, 4.1 seconds later,
  // falls after the cold wave.
  expect([reads(0.3), reads(4.1)]).toEqual([['37', 255], ['30', 205]]); // biome-ignore format: short
});

test('things lie on what they are for, so that a tap does it', async () => {
  const { level } = await play<Level_216>(216);
  // Bare names only: the sticks shake the palm at the first tap and spear the fish at the second,
  // when its box lies over them.
  use(level, '人物 礁石 木棍堆 披肩>大海 袜子>大海 铁丝网 渔网 渔网 渔网 木棍堆 袜子UI1 海鸥死亡');
  run(1);
  expect(['青椰子', '烤鱼串', '羽绒服'].map((thing) => level.part(thing).shown)).toEqual([true, true, true]);
});

test('a finger on the fish takes no wood', async () => {
  const { level } = await play<Level_216>(216);
  use(level, '人物 礁石 披肩>大海 铁丝网 渔网 渔网 渔网 枯树 鱼/鱼>枯草堆1');
  expect(level.part('枯草堆1/木棍').active).toBe(false);
});

test('to the first touch, even of her shawl, she only complains', async () => {
  const { level, log } = await play<Level_216>(216);
  for (const [laid, says] of [[false, '啊！好热！快帮我凉快凉快'], [true, '谢谢你']] as const) {
    use(level, '披肩>大海', 1);
    expect([level.part('披肩UI').active, log.at(-1)]).toEqual([laid, says]);
  } // biome-ignore format: short
});

test('what cannot be taken stays, and nobody has a word for what is tried in vain', async () => {
  const { level, log } = await play<Level_216>(216);
  // The rope is no tool of its own; only the sticks brought to it make a rod.
  use(level, '人物 礁石>椰树 礁石>破船 椰树 枯树 枯草堆1 绳子>木棍堆');
  const before = log.length;
  use(level, '礁石>海鸥 大海 枯草堆1');
  const made = ['鱼竿', '枯草堆1/黑烟特效'].map((thing) => level.part(thing).active);
  expect([log.length, ...made]).toEqual([before, false, false]);
});
