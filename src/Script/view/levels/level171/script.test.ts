/*
 * Drops characters in the grey street and checks what is refused, what stays readable, and how the
 * fireworks run their course.
 */
import { expect, test } from 'vitest';
import type { Level_171 } from '#script/view/levels/level171/script.ts';
import { greyScene } from '#test/kinds/loose.ts';
import { finger, run } from '#test/playing.ts';

// The first four rows come too early: the point still lacks a character, or the pot still has its
// lid. In the last row 190 is within the 200 that 花 is allowed while the sky is open.
test.each([
  ['火花灯1', '花花灯1', 0, false],
  ['火花灯1 丁花灯1 花花灯1', '团花灯1', 0, false],
  ['哥唱歌 欠唱歌', '宵汤圆', 0, false],
  ['火孔明灯', '火孔明灯', 0, false],
  ['舞舞狮1', '花天空', 190, true],
])('after %s: %s, %i beside it, stays: %s', async (before, move, dx, stays) => {
  const { drop, dropAll } = await greyScene(171);
  dropAll(before);
  expect(drop(move, dx)).toBe(stays);
});

test('a solved riddle can still be read', async () => {
  const { level, dropAll } = await greyScene<Level_171>(171);
  dropAll('火花灯1 丁花灯1 花花灯1 谜花灯1 团花灯1');
  run(1);
  finger(level.pointFather.child('花灯1').child('灯笼纸条').toWorld({ x: 0, y: -20 }));
  expect(level.node.child('other').child('花灯1').shown).toBe(true);
});

test('fireworks send up eleven rockets, each of which bursts and is gone', async () => {
  const { level, dropAll } = await greyScene<Level_171>(171);
  const behind = level.bgNode.child('bg');
  dropAll('花天空');
  // `Yanhua` is the late picture: still out after 1.9 seconds, there after 4.9.
  run(1.9);
  expect(behind.child('Yanhua').active).toBe(false);
  run(3);
  const rockets = behind.children.filter(({ name, active }) => name === 'level220Fire' && active);
  expect([rockets.length, behind.child('Yanhua').active]).toEqual([11, true]);
  expect(rockets.flatMap(({ children }) => children).some(({ active }) => active)).toBe(false);
});
