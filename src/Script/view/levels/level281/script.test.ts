/*
 * Plays the level by taps, swipes and drags and checks both ends: cheap finds that lose with a
 * closing line and a restart, and a debt that the porch alone settles.
 */
import { expect, test } from 'vitest';
import type { Level_281 } from '#script/view/levels/level281/script.ts';
import { act, ready, run, type Step } from '#test/playing.ts';

/**
 * The 0.6 s outlasts the mat's slide of 0.5 s, so the card lies free before it is dragged.
 */
const PORCH: Step[] = ['跑车', '金狮子', '海鲜外卖', ['门口地毯', -120], 0.6, ['门卡', '门'], 6];

test('the cheap finds lose: the last word, then anew', async () => {
  const { level, log } = await ready<Level_281>(281);
  act(level, ...PORCH, '沙发', '地毯', '泡面', '全家福', ['电视柜', 120], 0.6, '私房钱', 6);
  act(
    level,
    '存钱罐',
    '名牌包',
    '假发',
    '抽屉',
    '名表',
    ['狗子', '保险柜门'],
    1.2,
    '借条',
    ['卧室/一床钱', 120],
    1,
    '卧室/一床钱',
  );
  const closing = level.priceDataMap.失败?.str;
  run(level.lengthOf(level.clue.str));
  expect(log.at(-1)).toBe(closing);
  run(level.lengthOf(closing));
  expect(log.at(-1)).toBe('restart');
});

test.each([
  [100000, 63, ['open gamesucess']],
  [100001, 260, []],
])('with %i owed: the porch settles it, or leads on', async (needMoney, width, popups) => {
  const { level, events } = await ready<Level_281>(281);
  level.needMoney = needMoney;
  // A push to the right and a pull of only 70 must both leave the card hidden.
  act(level, ['门口地毯', 120], 0.6, ['门口地毯', -70], 0.6, '门');
  expect(level.part('门卡').active).toBe(false);
  act(level, ...PORCH);
  expect([level.progressBar.width, events]).toEqual([width, popups]);
});
