/*
 * Plays the hiding game with simulated fingers and a clock moved by hand, checking tolerance,
 * taps, drags on head and feet, and who is discovered. The shared helper solves the first stage,
 * leaving her a chosen distance from the spot.
 */
import { expect, test } from 'vitest';
import { type Node, Skeleton } from '#engine';
import type { Level_76 } from '#script/view/levels/level76/script.ts';
import { beside, finger, hold, play, run } from '#test/playing.ts';

/**
 * Two taps take him from daiji1 through daiji3 to daiji2 and one takes her to daiji3, the first
 * stage's solution; the drags follow.
 */
async function gate(off: number) {
  const played = await play<Level_76>(76);
  const [man, woman] = played.level.roleArray;
  const spot = (n: number) => (played.level.mapArray[0] as Node).child(`pos${n}`).toWorld();
  for (const role of [man, man, woman]) finger(role);
  finger(man, spot(1));
  finger(woman, { x: spot(2).x + off, y: spot(2).y });
  return { ...played, man, woman };
}

// The limit lies between the two cases: 24 still hides her, 26 does not.
test.each([
  [24, 1, []],
  [26, 0, ['restart']],
])('%i beside her spot', async (off, stage, ends) => {
  const { level, events, log } = await gate(off);
  run(17 + 7.6);
  expect([level.currLevel, events, log.includes('潘金莲被发现')]).toEqual([stage, ends, !stage]);
});

test('a finger that stays down is no tap, and the hint stops the clock', async () => {
  const { level, man } = await gate(0);
  // Had this counted as a tap, his pose would be wrong and the stage could not be passed at the
  // end.
  hold(man, 0.6);
  level.isstop = true;
  run(30);
  expect(level.cutdownLabel.text).toBe('15s');
  level.isstop = false;
  run(19);
  expect(level.currLevel).toBe(1);
});

test('she stands in front of the open box, where a tap still changes her pose', async () => {
  const { level, woman } = await gate(24);
  run(17 + 3 + 2.2);
  const box = (level.mapArray[1] as Node).child('box');
  finger(box);
  finger(woman, beside(box, -60));
  // One tap moves her from daiji1 to daiji4, the second entry of her list here.
  finger(woman);
  expect(woman.need(Skeleton).animation).toBe('daiji4');
});

test('a touch on his head is no tap: it takes him along, and pushes the head down', async () => {
  const { level, log } = await play<Level_76>(76);
  run(2.3);
  const [man] = level.roleArray;
  const head = man.child('head_man');
  const { y } = man;
  finger(head);
  expect(man.need(Skeleton).animation).toBe('daiji1');
  // Both points are measured from the head's first position, so he ends 40 higher; the way back
  // down bends him.
  finger(head, beside(head, 0, 100), beside(head, 0, 40));
  expect([man.need(Skeleton).animation, man.y - y, log.includes('骨折')]).toEqual(['daiji4', 40, true]);
  level.currLevel = 3; // he stands under the table
  finger(head, beside(head, 0, -60));
  expect(man.y - y).toBe(40);
});

test('whoever pulls at her feet turns her on the spot', async () => {
  const { level } = await play<Level_76>(76);
  run(2.3);
  const [, woman] = level.roleArray;
  const { x, y } = woman;
  const feet = woman.child('foot_woman');
  // The finger goes 60 across and 200 up, yet she must not move.
  finger(feet, beside(feet, 60, 200));
  expect([woman.need(Skeleton).animation, woman.x, woman.y]).toEqual(['daiji2', x, y]);
});

test('when both show, he stops at the one on the left', async () => {
  const { log } = await play<Level_76>(76);
  // Nobody is touched, so he still stands at -70 and she at 95.
  run(19.2);
  expect(log.at(-1)).toBe('武大郎被发现');
});
