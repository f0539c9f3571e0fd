/** What an answer holds can be pulled out of it at once. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

test.each([
  [179, '工作证', '工作证动', '电子打卡机', '服务台'],
  [180, '窜天猴', '窜天猴动', '窜天猴发射点', '狙击手'],
  [181, '奶茶', '奶茶动', '喝奶茶', '钥匙'],
])('%i: whoever pulls at %s has found it, and has the thing in hand', async (id, answer, thing, goal, comes) => {
  const { level } = await ready<FindPicture>(id);
  // The thing may lie beside the answer's middle: where the finger takes it to is as far from the goal.
  const [from, held, to] = [answer, thing, goal].map((name) => level.part(name).toWorld());
  touch(level, answer, { x: to!.x + from!.x - held!.x, y: to!.y + from!.y - held!.y });
  expect(level.answerNum).toBe(1);
  run(9);
  expect(level.part(comes).shown).toBe(true);
});
