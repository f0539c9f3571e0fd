/*
 * Plays the tidying level through short move strings and checks which chores were counted or which
 * one gives the player away.
 */
import { expect, test } from 'vitest';
import { enter, expectCaught } from '#test/kinds/rooms.ts';
import { beside, finger, run } from '#test/playing.ts';

test.each([
  ['纸团1>垃圾桶 香水>点火点', 0, '香水爆炸'],
  ['纸团1>垃圾桶', 0, '纸团在垃圾桶'],
])('"%s" (dice %f) is lost: %s', (moves, dice, chore) => expectCaught(231, moves, dice, chore));

// In the first row nothing happens: the quilt still lies on the bed and she wears her
// nightclothes. In the last, the clean dress sets the worn rags back to 0.
test.each([
  ['吹风机>床点 粉扑>床点 香水>床点 场景点/破衣服>床点', { 吹风机: 0, 粉扑: 0, 香水: 0, 穿破衣服: 0 }],
  ['场景点/破衣服>点火点', { 烧衣服: 1, 擦马桶: 0 }],
  ['被子 场景点/破衣服>床点 香水>床点 香水>点火点', { 穿破衣服: 1, 香水: 1, 香水爆炸: 1 }],
  ['被子 场景点/破衣服>床点 柜子 干净衣服>床点 场景点/破衣服>马桶 场景点/破衣服>点火点', { 穿破衣服: 0, 烧衣服: 1 }],
])('%s counts as %j', async (moves, counts) => {
  expect((await enter(231, moves)).level.done).toMatchObject(counts);
});

test('whoever pulls the rags away from the toilet wipes it, and a ball at the fire burns at a tap', async () => {
  const { level, swipe, tap } = await enter(231);
  swipe('场景点/破衣服', 40, 10);
  run(0.3);
  tap('纸团2');
  expect(level.done).toMatchObject({ 擦马桶: 1, 烧衣服: 0, 烧纸团: 1 });
});

// The tap lands left of the wardrobe's middle, where an unshrunk quilt would still reach.
test('folded once, the quilt leaves both doors of the wardrobe free', async () => {
  const { level, find } = await enter(231, '被子');
  find('柜子');
  finger(beside(level.part('柜子'), -90, -150));
  expect([level.done.叠被子, level.part('干净衣服').active]).toEqual([1, true]);
});
