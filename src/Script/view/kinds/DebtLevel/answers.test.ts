/** What a level answers where nothing is found, and what it says when money and slots do not come out even. */
import { expect, test } from 'vitest';
import { COUNTS } from '#script/view/kinds/DebtLevel/DebtCounter.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { ready, run, touch } from '#test/playing.ts';

/** Whether a part moves in the moment after a tap on it, or after a pull to other places. */
function moves(level: DebtLevel, name: string, ...way: string[]): boolean {
  // Read before the touch, because a changed scale is the sign of movement: 0.1 seconds later it
  // must differ from this one.
  const { scale } = level.part(name);
  touch(level, name, ...way);
  run(0.1);
  const moved = level.part(name).scale !== scale;
  // Lets the movement run out, so that the next call starts from rest.
  run(0.5);
  return moved;
}

test('with the debt gone the free slots beat until they are filled, and when all is said somebody asks for more', async () => {
  const { level, heard } = await ready<DebtLevel>(246);
  const slots = level.answerFather?.children ?? [];
  const beating = (): boolean[] => slots.slice(0, 3).map(({ scale }) => scale !== 1);
  // Set so that this find leaves 100, which the label must show 0.75 seconds after the tap.
  level.needMoney = 30100;
  touch(level, '全景天窗');
  run(0.25);
  // The find has taken the first slot, so only the two free ones beat.
  expect(beating()).toEqual([false, true, true]);
  run(0.5);
  expect(level.moneyLabel.text).toBe('100');
  // Long enough for the find's own line to end, since the request for more must come after it.
  run(6);
  expect(heard.slice(-2)).toEqual([level.clue.str, level.priceDataMap.凑数?.str]);
  touch(level, '分期合同');
  run(0.2);
  expect(beating()).toEqual([false, false, false]);
});

test.each([
  [251, '拔电源', 16, '还差10 h，\n漏了'],
  [263, '小灵通', 1000, '还差500，\n漏了墙里的保险柜！'],
  [263, '保健床垫', 6000, '还差9000，\n漏了墙里的保险柜！'],
  [256, '开光金蟾', 3000, '还差9000，\n红字的别再碰！'], // the cheapest find in its place would have done
])('a lost round says how much was lacking, and why: %i, %s', async (id, find, needMoney, why) => {
  const { level } = await ready<DebtLevel>(id);
  // With one find to make, the tap ends the round. In the first row 16 comes down to 10; in the
  // third a find with a price below 0 lifts 6000 to 9000.
  Object.assign(level, { answerCount: 1, needMoney });
  touch(level, find);
  expect(level.lackLabel?.node.shown).toBe(false); // the counter still runs
  run(COUNTS);
  expect([level.lackLabel?.node.shown, level.lackLabel?.text]).toEqual([true, expect.stringContaining(why)]);
});

test('a tool, what it is for and what it has not laid bare yet move under a tap, or somebody has a line', async () => {
  const { level, heard } = await ready<DebtLevel>(254);
  run(1);
  heard.length = 0; // the opening
  // `heard` is compared as it stands after `moves` has run, so a line said in answer to the tap
  // would show up here.
  expect([moves(level, '锤子'), heard]).toEqual([true, []]);
  for (const name of ['砸地板点', '二手抵押房', '床']) touch(level, name);
  const lines = ['点击砸地板点', '点击二手抵押房', '点击床'].map((entry) => level.priceDataMap[entry]?.str);
  expect([level.answerNum, heard]).toEqual([0, lines]);
});

test('what wants a tap moves when it is pulled, and is not found', async () => {
  const { level } = await ready<DebtLevel>(261);
  expect([moves(level, '翻墙梯', '岳父'), level.answerNum]).toEqual([true, 0]);
});

test('a tap on a button does nothing to what lies behind it', async () => {
  const { level, heard } = await ready<DebtLevel>(244);
  const cabinet = level.part('柜子');
  // A point three tenths of the cabinet's width to the left of its own position.
  touch(level, level.showImg.toWorld({ x: cabinet.x - cabinet.width * 0.3, y: cabinet.y }));
  expect([cabinet.child('开').active, heard]).toEqual([true, []]);
});
