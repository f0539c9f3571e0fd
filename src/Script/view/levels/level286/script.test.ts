/*
 * Plays the level through simulated presses, drags and passing time, then reads nodes and
 * counters. One test covers the street and its question mark, the other the video and its
 * gestures.
 */
import { expect, test } from 'vitest';
import { carry, press } from '#test/kinds/items.ts';
import { beside, finger, ready, run } from '#test/playing.ts';
import type { Level_286 } from './script.ts';

test('who has found all that the boss owns is sent to the passer-by', async () => {
  const { level } = await ready<Level_286>(286);
  const asks = () => level.part('点击路人/问号').shown;
  press(level, '手表', '皮带', '招财猫', '空调', '自行车', '冰箱', '大哥大');
  expect(asks()).toBe(false);
  press(level, '牌匾');
  expect(asks()).toBe(true);
  press(level, '路人');
  expect(asks()).toBe(false);
});

test('the video starts from the full claim, and its props answer only to the right move', async () => {
  const { level } = await ready<Level_286>(286);
  press(level, '空调', '摄像头', '路人', '手机');
  run(0.6);
  // 摄像头 is not clickable in the street, so it cannot have added to this sum.
  expect(level.mNum).toBe(5000);
  press(level, '显示手机特写');
  run(1);
  press(level, '空调');
  const [bin, hand, snake] = [level.part('移动垃圾桶/桶'), level.part('移动路人手'), level.part('移动蛇')];
  const home = snake.x;
  // Moves of 55 and 18 stop just short of the 60 and 20 that the swipes ask for, so neither the
  // bin nor the hand may answer. The snake, dropped on the wrong person, has to return home.
  finger(bin, beside(bin.toWorld(), 55));
  finger(hand, beside(hand.toWorld(), 0, -18));
  carry(level, '移动蛇', '点击老板');
  expect([level.mNum, level.labNum.string, snake.x]).toEqual([100000, 100000, home]);
  expect([level.part('点击空调').active, level.part('点击番茄酱显示').active]).toEqual([true, false]);

  carry(level, '移动放大镜', '点击录音笔');
  expect(level.part('点击录音笔').active).toBe(true);
  press(level, '放大镜底');
  expect(level.part('点击录音笔').active).toBe(false);
  carry(level, '移动放大镜', '点击录音笔');
  finger(beside(level.part('移动放大镜'), 140, -100)); // on the glass, beside the find
  expect(level.mSelectNum).toBe(1);
});
