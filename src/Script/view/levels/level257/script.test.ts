/*
 * Plays the jet level through the shared helpers: a losing round, the passage between the two
 * scenes with its key, and the closing page.
 */
import { expect, test, vi } from 'vitest';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { finger, ready, run, shown } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(257);
  // Ten finds and one passage: `飞机门` only leads into the cabin, and dragging the key to the lock
  // counts as finding `防盗锁`.
  haggle(played.level, '红地毯 黄金机头 导航灯 钥匙>防盗锁 飞机门 香槟 降落伞 喇叭 香炉 储物盒 平躺大床');
  expectLoss(played);
});

test('the door needs the key, each scene keeps its clues to itself, and the second omen starts the music', async () => {
  const { level } = await ready<DebtLevel>(257);
  // Cleared after the level is ready, so that only calls from here on are counted.
  const music = vi.mocked(MySoundMag.instance.playBGM).mockClear();
  // None of these may work yet: the door is locked, the box is in the cabin, the bicycle shows
  // only through the glass, and the lock ignores plain taps.
  haggle(level, '飞机门 储物盒 脚蹬动力 防盗锁');
  expect([level.part('机舱').active, level.answerNum]).toEqual([false, 0]);
  // From inside the cabin the carpet can't be reached, so the bill holds just the lock and the
  // censer, the first of the two omens.
  haggle(level, '钥匙>防盗锁 飞机门 红地毯 香炉');
  expect([bill(level), level.lens?.node.active, music.mock.calls.length]).toEqual([
    ['防盗锁 -600', '香炉 -1000'],
    false,
    0,
  ]);
  haggle(level, '储物盒');
  expect(music).toHaveBeenCalledOnce();
  finger(level.showMask.child('closeViewBtn'));
  haggle(level, '飞机门');
  // Back in the cabin the found censer is gone, the bell not yet found is there, and the lantern
  // shows in both scenes.
  expect(shown(level, '香炉', '喇叭', '导航灯')).toEqual([false, true, true]);
});

test('ends on its own page also when its data have no last word', async () => {
  const { level, events } = await ready<DebtLevel>(257);
  delete level.priceDataMap.成功;
  // Makes a single find enough to end the game.
  Object.assign(level, { answerCount: 1, needMoney: 1 });
  haggle(level, '黄金机头');
  // Lets the clue be spoken to its end, and 6 more seconds pass for the closing page.
  run(level.lengthOf(level.clue.str) + 6);
  expect([level.node.child('endView').active, events]).toEqual([true, ['open choiceView']]);
});
