/*
 * Checks how the level is lost and the behaviour that hangs on timing or position. The tests bring
 * level 223 to a state with a string of steps, let time pass with `run`, and then read nodes by
 * name. In such a string `thing>target` is a drag and a bare name is a tap. The steps build on one
 * another, so their order matters as much as it does in play.
 */
import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import type { Level_223 } from '#script/view/levels/level223/script.ts';
import { expectLost, use } from '#test/kinds/props.ts';
import { play, run, swipe } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

/**
 * Makes the spade, which uses up the knife, and then digs. Finds come in the script's fixed order:
 * DIG(2) brings up the marmot and the dirty water, DIG(4) also the barrel and the lighter, and the
 * rag needs DIG(5).
 */
const DIG = (times: number): string => `菜刀>兽骨 小兽骨>菜刀${' 铲子>灰'.repeat(times)}`;
/**
 * Finishes the three tasks of the first set, after which the cold comes. The cactus has to fall
 * before DIG takes the knife away, and the first tap on the marmot is spent on its refusal.
 */
const CURED = `人物/炸弹>兽骨 菜刀>仙人掌 矿泉水瓶>仙人掌 矿泉水瓶>人物 袜子>灰 ${DIG(4)} 土拨鼠 土拨鼠>袜子2 灰`;

// The seconds are sums from the script: a wire is 0.4 + 3, poison 1.5 + 2, fire or cape in the
// heat 1 + 2, and the shelter one more, as it is built first. The last row offers the roast marmot
// before and after the barrel, because she takes nothing while the ice is on her.
test.each([
  ['老虎钳>人物/炸弹/红线', 3.4],
  ['老虎钳>人物/炸弹/蓝线', 3.4],
  [`${DIG(2)} 矿泉水瓶>污水 矿泉水瓶>人物`, 3.5],
  [`${DIG(4)} 木棍>火堆 防风打火机>火堆`, 3],
  [`${DIG(5)} 木棍>破布`, 4],
  ['袜子>灰 木棍>袜子UI 绳子>秃鹫羽毛 羽毛披肩>人物', 3],
  [`${CURED} 木棍>火堆 防风打火机>火堆 土拨鼠>火堆 烤土拨鼠>人物 石油桶>火堆 烤土拨鼠>人物`, 3.5],
])('%s loses, after %f seconds', (steps, after) => expectLost(223, steps, after));

// 124 is 120 ticks down to zero, one more tick that sets the bomb off, and 3 seconds until the
// level is lost. The 10 is two pick-ups at five seconds each.
test('each time that the bomb is picked up costs five seconds', () =>
  expectLost(223, '人物/炸弹 人物/炸弹', 124 - 12 - 10, 0.6));

// The two distances lie on either side of the script's REACH of 100.
test.each([
  [99, true],
  [102, false],
])('the bomb, let go %i away, is still on her: %s', async (far, stays) => {
  const { level } = await play<Level_223>(223);
  swipe(level.part('人物/炸弹'), 0, far);
  run(1);
  expect(level.part('人物/炸弹').active).toBe(stays);
});

test('the scorpion hurts for a second', async () => {
  const { level } = await play<Level_223>(223);
  use(level, '袜子>灰');
  const cries = () => level.content.children.some((node) => node.all(Label).some(({ text }) => text === '啊。。。'));
  // The cry begins 2.5 seconds after the socks come off, when the scorpion dies, and is shown for
  // 1.
  expect([until(cries), until(() => !cries())]).toEqual([2.5, 1]);
});

test('the knife lies in the cut: two taps on it make the spade', async () => {
  const { level } = await play<Level_223>(223);
  use(level, '菜刀');
  run(0.5);
  // During the stroke two nodes have this name: the knife itself and the copy that is lent out for
  // the cut.
  const sizes = level.content.children.filter(({ name }) => name === '菜刀').map(({ scale }) => scale);
  expect(sizes).toEqual([1, 1]);
  use(level, '菜刀');
  run(1);
  expect(level.part('铲子').active).toBe(true);
});

test('what comes up next comes up where she digs', async () => {
  const { level } = await play<Level_223>(223);
  use(level, '菜刀>兽骨 小兽骨>菜刀');
  // Read before the digging, since the dig moves this mound to where the marmot's was.
  const { x, y } = level.part('污水沙包');
  use(level, '铲子>污水沙包 铲子>破布沙包');
  run(2);
  expect([level.part('土拨鼠').x, level.part('土拨鼠').y - 90]).toEqual([x, y]);
  expect(level.part('污水').active).toBe(true);
});

test('the marmot comes along when it has finished its melon, and has none in the hand either', async () => {
  const { level } = await play<Level_223>(223);
  use(level, `${DIG(1)} 土拨鼠`);
  // The refusal lasts 1.5 seconds, and a tap during it would be turned down again.
  run(1.6);
  const marmots = () => level.node.subtree().filter(({ name }) => name === '土拨鼠');
  const clips = () => marmots().map((marmot) => level.doll(marmot).animation);
  expect(clips()).toEqual(['xi']);
  use(level, '土拨鼠');
  expect(clips()).toEqual(['xi', 'xi']);
});

test('the marmot longs for the sting until it has had it', async () => {
  const { level } = await play<Level_223>(223);
  const longs = () => level.part('土拨鼠/梦').shown;
  use(level, DIG(1));
  expect(longs()).toBe(false);
  use(level, '袜子>灰 土拨鼠');
  expect(longs()).toBe(true);
  use(level, '土拨鼠/梦>袜子2 灰');
  expect(longs()).toBe(false);
});

test.each([
  [0, 0],
  [0, -200],
  [-70, -90],
  [60, 0],
])('the socks come to lie on the stick: pulled by %i, %i and let go it is a shot', async (dx, dy) => {
  const { level } = await play<Level_223>(223);
  use(level, '袜子>灰');
  run(6);
  swipe(level.part('木棍'), dx, dy);
  run(3);
  expect([level.part('秃鹫').active, level.part('秃鹫肉').active]).toEqual([false, true]);
});

test('the socks go where their stick goes, and come back with the next', async () => {
  const { level } = await play<Level_223>(223);
  const seen = (node: Node) => node.name === '双袜' && node.shown && node.parent?.opacity;
  // One entry for each pair of socks that can be seen, true if it lies left of 375; hidden ones
  // add nothing to the list.
  const areLeft = () => level.node.subtree().flatMap((node) => (seen(node) ? node.toWorld().x < 375 : []));
  use(level, '袜子>灰 木棍>老虎钳');
  expect(areLeft()).toEqual([true]);
  use(level, '木棍>火堆');
  expect(areLeft()).toEqual([]);
  run(1.1);
  expect(areLeft()).toEqual([false]);
});

test('the bottle stands where the cactus drips: once that is felled, a tap fills it', async () => {
  const { level } = await play<Level_223>(223);
  const isFull = () => level.part('矿泉水瓶/清水').active;
  use(level, '矿泉水瓶 菜刀>仙人掌');
  expect(isFull()).toBe(false);
  use(level, '矿泉水瓶');
  run(1);
  expect(isFull()).toBe(true);
});

test('the snow shows where a rag that is dug out late has lost a pole, and takes the stick there', async () => {
  const { level } = await play<Level_223>(223);
  use(level, CURED);
  expect(level.part('破布/印').active).toBe(false);
  // Time for the cold to come while the rag is still buried; the print has to be there when it is
  // dug up afterwards.
  run(6);
  use(level, '铲子>灰 木棍>破布/印');
  run(1.1);
  expect(level.part('庇护所').active).toBe(true);
});
