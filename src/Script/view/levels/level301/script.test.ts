/*
 * Plays the level through its touch gestures and checks which parts show or are active. The cases
 * start in the call, reached through one shared helper, and time is run on between gestures
 * because talk and fades keep the scene locked for a while.
 */
import { expect, test } from 'vitest';
import type { Level_301 } from '#script/view/levels/level301/script.ts';
import { hold, ready, run, swipe, touch } from '#test/playing.ts';

async function inCall(): Promise<Level_301> {
  const { level } = await ready<Level_301>(301, 2);
  touch(level, '手机弹窗');
  run(6.3);
  return level;
}

// Some cases sit close to a limit: the cup needs more than 5 px to the left, so -4 fails and -6
// works.
test.each<[string, (level: Level_301) => void, string, boolean]>([
  ['the cup pushed 4 px', (level) => swipe(level.part('杯子'), -4), '杯子/倒', false],
  ['the cup pushed to the right', (level) => swipe(level.part('杯子'), 40), '杯子/倒', false],
  ['the cup pushed 6 px', (level) => swipe(level.part('杯子'), -6), '杯子/倒', true],
  ['a short press', (level) => hold(level.part('场景3/翻转按钮'), 0.9), '剧本', false],
  ['a tap on his other ear', (level) => touch(level, '运动耳机/左耳罩'), '运动耳机/耳机', true],
  ['the mirror put elsewhere', (level) => touch(level, '镜子侧', '路由器'), '镜子', false],
])('%s', async (_, gesture, part, shown) => {
  const level = await inCall();
  gesture(level);
  expect(level.part(part).shown).toBe(shown);
});

test('the reveal waits for the cards that have only come to light', async () => {
  const level = await inCall();
  const tap = (...parts: string[]): void => {
    for (const part of parts) {
      touch(level, part);
      run(4.3);
    }
  };
  touch(level, '镜子侧', '镜子');
  tap('镜子', '开关', '运动耳机', '抽屉', '抽屉打开', '路由器', '路由器', '手');
  swipe(level.part('朋友动作'), 20);
  run(3);
  swipe(level.part('杯子'), -20);
  run(3.2);
  hold(level.part('场景3/翻转按钮'), 1.1);
  tap('剧本', '银行卡');
  // Seven of the eight signs are explained by now; the router's window is open but not yet tapped.
  expect(level.part('全屏乱码').active).toBe(false);
  tap('路由器弹窗');
  expect(level.part('全屏乱码').active).toBe(true);
});
