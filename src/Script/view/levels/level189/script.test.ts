import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, ready, run, touch, untilFree } from '#test/playing.ts';

test('the win waits until the invitation has been read', async () => {
  const { level, told } = await ready<FindPicture>(189);
  level.answerNum = level.answerCount - 1;
  touch(level, '邀请函');
  run(20);
  expect(told).toEqual([]);
  finger(level.node.child('labelView'));
  run(2.1);
  expect(told).toEqual(['open gamesucess']);
});

test('the tap that closes the invitation is not judged', async () => {
  const { level } = await ready<FindPicture>(189);
  touch(level, '邀请函');
  const letter = level.node.child('labelView');
  const seconds = level.timeDie;
  expect(letter.active).toBe(true);
  untilFree();
  finger(letter);
  expect([letter.active, level.answerNum, level.timeDie]).toEqual([false, 1, seconds]);
});
