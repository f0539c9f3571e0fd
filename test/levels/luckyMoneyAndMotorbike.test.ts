/*
 * Plays a level of clues laid into slots and one of riders who board a vehicle. In the first,
 * clues are tapped into a row and sent off, and the round number and the row show whether it was
 * accepted. In the second, riders are dragged from a waiting row to seats, where the order of
 * arrival decides who may stay. Both sets of tests are chains in which each step needs the state
 * the earlier ones left.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { Level_157 } from '#script/view/levels/level157/script.ts';
import type { level_311 } from '#script/view/levels/level311/script.ts';
import { finger, play, run } from '../playing.ts';

async function luckyMoney() {
  const { level, told } = await play<Level_157>(157);
  const tap = (...clues: string[]): void => {
    // The second after each tap is needed, because a tap that follows another too soon is ignored.
    for (const clue of clues) {
      finger(level.showImg.child(clue));
      run(1);
    }
  };
  const submit = (...clues: string[]): void => {
    tap(...clues);
    finger(level.pushBtn);
    // The level stops itself while it judges a row, and touches made then would not count, so the
    // helper waits until it goes on.
    while (level.isstop) run(0.5);
  };
  return { level, told, tap, submit };
}

test('clues go into the slots and out again, and only a full row that is wrong costs time', async () => {
  const { level, told, tap, submit } = await luckyMoney();
  // One slot is still empty, so the clue stays where it is and no time is lost.
  submit('大衣');
  expect([level.checkAnswer, level.timeDie > 995]).toEqual([['大衣', null], true]);
  // 包包 fills the second slot. The row is then full, so 鱼竿 takes the first slot from 大衣, whose
  // circle goes out.
  tap('包包', '鱼竿');
  expect([level.checkAnswer, level.showImg.child('大衣').child('Circle').active]).toEqual([['鱼竿', '包包'], false]);
  finger(level.showImg.child('包包'));
  finger(level.showImg.child('包包')); // too soon after the first
  expect(level.checkAnswer).toEqual(['鱼竿', null]);
  tap('空红包');
  // With 10 s left the cost of a wrong full row is enough to end the time. The row is emptied and
  // the round stays 0.
  level.timeDie = 10;
  submit();
  expect([level.checkAnswer, level.roundNum, told]).toEqual([[null, null], 0, ['open gameconfirm']]);
});

test('the order counts where it is asked for, and curtain, lock and password wait for their rounds', async () => {
  const { level, tap, submit } = await luckyMoney();
  const lock = level.showImg.child('密码锁');
  submit('窗帘', '窗帘', '碎存钱罐', '空红包');
  submit('包包', '大衣', '鱼竿');
  // The same row is sent twice but accepted once, so the round is 2 and not 3. The next round
  // takes these three clues as 大衣, 鱼竿, 包包.
  submit('包包', '大衣', '鱼竿');
  expect(level.roundNum).toBe(2);
  submit('大衣', '鱼竿', '包包', '窗帘');
  tap('窗帘');
  // Moving the curtain doesn't bring out the lock in this round; it can be used in the next row.
  expect(lock.active).toBe(false);
  submit('窗帘', '密码锁');
  tap('奖状');
  // 奖状 is refused until the lock has been tapped, so the first slot is still empty.
  expect([level.roundNum, level.checkAnswer[0]]).toEqual([4, null]);
  tap('密码锁');
  finger(level.node.child('otherView').child('关闭按钮'));
  tap('奖状', '花瓶');
  // Tapping the first label takes its character back and leaves a gap. 花 keeps the second place
  // and doesn't move up.
  finger(level.endFiveLabels[0]?.node as Node);
  expect(level.endFiveLabels.map(({ text }) => text).join('')).toBe('？花？？？');
});

test('a rider stays only in his own place, and when those who carry him are there', async () => {
  const { level, told } = await play<level_311>(311);
  const seats = level.carNode.child('显示节点');
  // A rider still waiting is a child of one of the slots and carries his number as name.
  const waiting = (id: number) =>
    level.propNode.children.flatMap((slot) => slot.children).find(({ name }) => name === `${id}`);
  // Drags a rider to a seat and tells whether he left the waiting row. A refused rider is back
  // there at once and can be tried again.
  const stays = (id: number, place = id): boolean => {
    finger(waiting(id) as Node, seats.child(`${place}`));
    return !waiting(id);
  };
  // Rider 3 is refused until 1 is seated, and 9 until 8 is, so the order of the pairs matters.
  const tries = [[4, false], [2, true], [3, false], [1, true], [3, true], [5, true], [9, false], [8, true], [9, true], [10, false]] as const; // biome-ignore format: one after another
  expect(stays(1, 6)).toBe(false);
  // A wrong seat alone doesn't show 太早; it is on only after the tries below.
  expect(level.node.child('太早').active).toBe(false);
  for (const [id, held] of tries) expect(stays(id), `${id}`).toBe(held);
  expect(level.node.child('太早').active).toBe(true);
  level.timeDie = 1;
  run(1.1);
  expect(told).toEqual(['open gameconfirm']);
});

test("a rider who is dragged to the screen's side moves the picture the other way", async () => {
  const { level } = await play<level_311>(311);
  const rider = level.propNode.children[2]?.children[0] as Node;
  // He is let go 5 from the right edge, which moves the picture left, to a negative x; the left
  // edge then brings it back.
  finger(rider, { x: level.world.root.width - 5, y: 800 });
  const left = level.showImg.x;
  finger(rider, { x: 5, y: 800 });
  expect([left < 0, level.showImg.x > left]).toEqual([true, true]);
});
