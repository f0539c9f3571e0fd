/*
 * Plays the level by touch and compares its slots, rounds and events. A helper loads it and offers
 * `tap`, which lets the level run on after each touch, and `submit`, which also presses the button
 * and waits until the level is no longer stopped.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { Level_157 } from '#script/view/levels/level157/script.ts';
import { finger, play, run } from '#test/playing.ts';

async function luckyMoney() {
  const { level, events } = await play<Level_157>(157);
  const tap = (...clues: string[]): void => {
    for (const clue of clues) {
      finger(level.showImg.child(clue));
      run(1);
    }
  };
  const submit = (...clues: string[]): void => {
    tap(...clues);
    finger(level.pushBtn);
    while (level.isstop) run(0.5);
  };
  return { level, events, tap, submit };
}

test('clues go into the slots and out again, and only a full row that is wrong costs time', async () => {
  const { level, events, tap, submit } = await luckyMoney();
  submit('大衣');
  expect([level.checkAnswer, level.timeDie > 995]).toEqual([['大衣', null], true]);
  // The bag fills the row, so the rod takes the first slot and the coat loses its ring.
  tap('包包', '鱼竿');
  expect([level.checkAnswer, level.showImg.child('大衣').child('Circle').active]).toEqual([['鱼竿', '包包'], false]);
  finger(level.showImg.child('包包'));
  finger(level.showImg.child('包包')); // too soon after the first
  expect(level.checkAnswer).toEqual(['鱼竿', null]);
  tap('空红包');
  // So little time is left that a full wrong row uses it up. The round stays and the slots are
  // emptied.
  level.timeDie = 10;
  submit();
  expect([level.checkAnswer, level.roundNum, events]).toEqual([[null, null], 0, ['open gameconfirm']]);
});

test('the order counts where it is asked for, and curtain, lock and password wait for their rounds', async () => {
  const { level, tap, submit } = await luckyMoney();
  const lock = level.showImg.child('密码锁');
  submit('窗帘', '窗帘', '碎存钱罐', '空红包');
  submit('包包', '大衣', '鱼竿');
  submit('包包', '大衣', '鱼竿');
  expect(level.roundNum).toBe(2);
  // The curtain does not answer yet in this round, so the next tap is its first and the lock stays
  // hidden.
  submit('大衣', '鱼竿', '包包', '窗帘');
  tap('窗帘');
  expect(lock.active).toBe(false);
  submit('窗帘', '密码锁');
  tap('奖状');
  expect([level.roundNum, level.checkAnswer[0]]).toEqual([4, null]);
  tap('密码锁');
  finger(level.node.child('otherView').child('关闭按钮'));
  tap('奖状', '花瓶');
  // Touching a cell empties it: the award's character goes, and the vase's stays in second place.
  finger(level.endFiveLabels[0]?.node as Node);
  expect(level.endFiveLabels.map(({ text }) => text).join('')).toBe('？花？？？');
});
