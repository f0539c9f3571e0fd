import { expect, test } from 'vitest';
import type { Level_308 } from '#script/view/levels/level308/script.ts';
import { act, ready, run, steps, swipe } from '#test/playing.ts';

const COACH = '名片 alertTX/bg 教练特写';

test.each([
  ['a weak run counts once', '主角>跑步机*2', 2],
  ['the cactus allows another', '主角>跑步机 仙人掌1>仙人掌2 主角>跑步机*2', 17],
  ['the coach allows another ride', `主角>单车*2 ${COACH} 主角>单车`, 23],
  ['the bench does nothing without her', '主角>杠铃椅', 0],
  ['and works with her, each time', `${COACH} 教练>杠铃椅 主角>杠铃椅*2 教练>杠铃椅 主角>杠铃椅`, 40],
  ['dumbbell and hug count once each', `哑铃>主角*2 ${COACH} 教练>主角*2`, 26],
  ['the pool can be left', '主角>游泳池 泳池特写/fh 主角>游泳池 泳池特写/sy>泳池特写/fh 主角>游泳池', 15],
  ['the plan is signed once', '计划表 alertJHB/bi>alertJHB/jhb*2', 25],
])('%s', async (_, moves, lost) => {
  const { level } = await ready<Level_308>(308, 0.6);
  for (const step of steps(`主角 ${moves}`)) act(level, step, 3.4);
  expect([140 - level.tzCount, level.busy, level.part('主角').active]).toEqual([lost, false, true]);
});

test('the first pull at him counts as the tap, and the room stays under it', async () => {
  const { level, log } = await ready<Level_308>(308, 0.6);
  for (const _ of [1, 2]) {
    swipe(level.part('主角'), -80);
    run(0.5);
  }
  expect([level.content.x, log]).toEqual([0, ['下个月就要和女神见面了，可咋办呐。']]);
});
