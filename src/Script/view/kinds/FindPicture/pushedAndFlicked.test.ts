/** Answers that come out when something else is pushed, flicked, tapped or found. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { swipe } from '#test/finds.ts';
import { play, run, touch } from '#test/playing.ts';

async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.3);
  return played;
}
/** A finger on a part moves sideways by each of the steps. */
const push = (level: FindPicture, name: string, steps: number[]): void =>
  swipe(level.part(name).toWorld(), ...steps.map((dx) => [dx, 0] as const));

// The steps 4 and 78 make 82, more than the 81 that is enough in one go, and still the lid stays.
// The sum of the steps does not decide, and neither does the way there and back in the last row.
test.each([
  [[79], false],
  [[81], true],
  [[4, 78], false],
  [[60, -30, 45], false],
])('52: the found lid pushed by %j comes off: %s', async (steps, off) => {
  const { level } = await ready(52);
  // The lid has to be found first; only then do the pushes below mean anything.
  touch(level, '海龟汤');
  run(0.5);
  push(level, '海龟汤', steps);
  run(0.6);
  expect(level.part('水煮鱼').active).toBe(off);
  // The place, size and angle that follow belong to a lid that came off, so the other rows end
  // here.
  if (!off) return;
  expect(level.part('海龟汤')).toMatchObject({ x: 108, y: -80, width: 100, height: 250 });
  expect(level.part('海龟汤/gai').angle).toBe(75);
});

// Five steps of 4 cover 20 and do nothing, while two of 8 cover only 16 and throw the curtain
// right back to -100. What counts is how fast a single step is, not the whole way. The middle row
// moves the curtain to 14 without opening it.
test.each([
  [[4, 4, 4, 4, 4], 0],
  [[7, -20, 7], 14],
  [[8, 8], -100],
])('53: the curtain flicked by %j ends at %i degrees', async (steps, angle) => {
  const { level } = await ready(53);
  push(level, '窗帘', steps);
  run(0.6);
  expect(level.part('窗帘/帘布').angle).toBeCloseTo(angle);
  // Only the row that ends at -100 has a negative angle, so a curtain that merely swings to 14
  // must keep the answer hidden.
  expect(level.part('垂帘听政').active).toBe(angle < 0);
});

test('55: the third tap on the head brings out the swab, and a drag is no tap', async () => {
  const { level } = await ready(55);
  // An empty list is a tap, for the finger doesn't move. If the drag of 20 between the two taps
  // were counted, this would already be the third and the swab would be out.
  for (const steps of [[], [20], []]) push(level, '猴头', steps);
  expect([level.part('猴头/耳朵/金箍棒').x, level.part('棉签').active]).toEqual([40, false]);
  touch(level, '猴头');
  expect(level.part('棉签').active).toBe(true);
});

test('75: the warning sounds 0.7 s after the werewolf is found, and is gone 0.4 s later', async () => {
  const { level, heard } = await ready(75);
  touch(level, '狼人杀女巫');
  // 0.6 s is just short of the 0.7 s, so only the sound of the find has been heard.
  run(0.6);
  expect(heard).toEqual(['成功']);
  // Now 1.2 s have passed since the find, just beyond 0.7 + 0.4 = 1.1 s: the warning has both come
  // and gone, while the swordsman keeps his larger scale.
  run(0.6);
  expect([heard, level.part('只狼/危').active, level.part('只狼/刀客').scale]).toEqual([['成功', '危'], false, 1.5]);
});
