/** What a find sets off: the emperor's other name, the inspector's remarks, the filter and the invitation. */
import { expect, test } from 'vitest';
import { Sprite } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/**
 * The wait before the tap belongs to the set-up, so times in the tests below count from the find
 * itself.
 */
async function found(id: number, answer: string) {
  const played = await play<FindPicture>(id);
  run(0.3);
  touch(played.level, answer);
  return played;
}

test('30: the emperor has his icon, under another name', async () => {
  const { level } = await found(30, '皇上');
  // The first find fills slot 0. Its text differs from the name of the part that was tapped, so
  // the icon is checked separately: the new name must not cost the slot its picture.
  expect(level.answerLabels[0]?.text).toBe('皇阿玛');
  expect(level.answerIcons[0]?.picture).toBeTruthy();
});

test('41: a remark comes 0.8 s after its find, and no win waits for it', async () => {
  const { level, heard } = await found(41, '麻辣毛蛋');
  // 0.7 s and then 0.9 s after the find enclose the 0.8 s. The delay of 0 at the end means that a
  // win would not be held up by the remark.
  run(0.7);
  expect(heard).not.toContain('麻辣毛蛋');
  run(0.2);
  expect([heard.at(-1), level.delayTime]).toEqual(['麻辣毛蛋', 0]);
});

test('72: the filter goes and its ring stays', async () => {
  const filter = (await found(72, '网红滤镜')).level.part('网红滤镜');
  // The ring is a child of the filter. Only the filter's Sprite is switched off, because an
  // inactive filter would take its ring along.
  expect([filter.need(Sprite).enabled, filter.child('Circle').shown]).toEqual([false, true]);
});

test('189: the tap that closes the invitation is not judged', async () => {
  const { level } = await found(189, '邀请函');
  const letter = level.node.child('labelView');
  // Taken after the find and before the closing tap, so that any cost of that tap would show.
  const seconds = level.timeDie;
  expect(letter.active).toBe(true);
  finger(letter);
  expect([letter.active, level.answerNum, level.timeDie]).toEqual([false, 1, seconds]);
});
