/*
 * Plays levels 99 and 103, where strokes picked out of large characters are committed as an
 * answer, and checks that the answer data leaves both levels winnable. The helper turns stroke
 * names such as 石2 into touches: the first character names the large character, the whole name the
 * stroke in it. Picks stay until they are taken back or committed, so the order of picks and
 * commits in a test matters.
 */
import { expect, test, vi } from 'vitest';
import type { Node } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import type { level_99 } from '#script/view/kinds/PickStrokes/level_99.ts';
import { clearPlace } from '#script/view/kinds/PickStrokes/walk.ts';
import { finger, play, run } from '../../playing.ts';

async function strokes(id: number) {
  const { level, heard } = await play<level_99>(id);
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  const large = (name: string): Node => level.textListContent.child(name);
  const isPicked = (stroke: string): boolean => large(stroke.charAt(0)).child(`${stroke}/showSprite`).active;
  const pick = (...ids: string[]): void => {
    for (const stroke of ids) finger(large(stroke.charAt(0)).toWorld(clearPlace(level, stroke)));
  };
  // Returns how many answers are found so far, so a wrong or repeated one shows as an unchanged
  // number.
  const write = (...ids: string[]): number => {
    pick(...ids);
    finger(level.commitBtn);
    return level.curAnswerId;
  };
  return { level, heard, toast, large, isPicked, pick, write };
}

test.each([
  // level, the character that goes away, and after how many finds
  [99, '石', 5],
  [103, '窗', 6],
])('level %i can be won whatever is found first', async (id, gone, finds) => {
  const { level, large } = await strokes(id);
  const sets = Object.values(level.levelData.answer) as string[][][];
  // Counts the answers with at least one way whose strokes all pass `can`; an answer may have
  // several ways.
  const possible = (can: (stroke: string) => boolean): number =>
    sets.filter((ways) => ways.some((set) => set.every(can))).length;
  expect(sets.flat(2).filter((stroke) => !level.lines[stroke])).toEqual([]);
  expect(possible((stroke) => large(stroke.charAt(0)).active)).toBeGreaterThanOrEqual(finds);
  // The strokes of the character that goes away are left out entirely, as the player may not have
  // used them in time.
  expect(possible((stroke) => !stroke.startsWith(gone))).toBeGreaterThanOrEqual(level.passNum);
  const each = sets.flat().map((set) => [...set].sort().join());
  expect(new Set(each).size).toBe(each.length); // no strokes write two characters
});

test.each([99, 103])('in level %i a finger can pick each stroke', async (id) => {
  const { level, large, isPicked, pick } = await strokes(id);
  for (const stroke of Object.keys(level.lines)) {
    // The other characters are hidden, so a neighbour lying over the stroke cannot take the touch.
    for (const character of level.textListContent.children) character.active = character === large(stroke.charAt(0));
    pick(stroke);
    expect(isPicked(stroke), stroke).toBe(true);
  }
});

test('strokes can be taken back, and write something new, something known or nothing', async () => {
  const { level, heard, toast, isPicked, pick, write } = await strokes(99);
  expect([write(), write('石2', '石4'), heard.at(-1)]).toEqual([0, 0, 'cuowu']);
  expect([write('石5', '石3', '石4'), heard.at(-1)]).toEqual([1, '成功']);
  expect(toast).not.toHaveBeenCalled();
  expect(write('悟8', '悟9', '悟10')).toBe(1);
  expect(toast).toHaveBeenCalledWith('答案重复，请检查');
  pick('空6', '空7');
  // Back undoes the last pick alone, refresh all of them, and with nothing picked the back button
  // is hidden.
  finger(level.backBtn as Node);
  expect([isPicked('空6'), isPicked('空7')]).toEqual([true, false]);
  finger(level.refreshBtn);
  expect([isPicked('空6'), level.backBtn?.active]).toEqual([false, false]);
});

test('five quick knocks break the stone, but only when somebody stirs in it', async () => {
  const { level, large, isPicked, pick, write } = await strokes(99);
  const knock = (times: number): void => {
    for (let i = 0; i < times; i++) finger(large('石'));
  };
  // These knocks come before the five finds and must not break the stone; refresh drops any
  // strokes they picked.
  knock(5);
  finger(level.refreshBtn);
  // 石345 is short for the strokes 石3, 石4 and 石5, which works for one-digit strokes only.
  for (const set of ['石345', '空678', '空68', '空45', '石1'])
    write(...[...set.slice(1)].map((n) => set.charAt(0) + n));
  expect(level.curAnswerId).toBe(5);
  pick('空6');
  run(0.4);
  expect([isPicked('空6'), large('空').opacity < 128]).toEqual([false, true]);
  knock(4);
  run(1.2); // too slow: he counts from the beginning
  // Four and four make no five after the pause; the single knock below is the fifth of the second
  // row.
  knock(4);
  run(0.5);
  expect(large('孙').active).toBe(false);
  knock(1);
  run(2);
  expect([large('石').active, large('孙').active, level.canTouchText, large('空').opacity]).toEqual([
    false,
    true,
    true,
    255,
  ]);
});

test('the window listens to a swipe down first, and then to the sides', async () => {
  const { level, large, write } = await strokes(103);
  for (const set of ['百3456', '百346', '叶45', '叶12345', '百23456', '百123456'])
    write(...[...set.slice(1)].map((n) => set.charAt(0) + n));
  const window = level.node.child('窗户');
  const swipe = (x: number, y: number): void => {
    const from = window.toWorld();
    finger(window, { x: from.x + x, y: from.y + y });
  };
  expect([window.active, large('窗').active]).toEqual([true, false]);
  // This swipe to the right comes before the one down and does not count, so after the later swipe
  // to the left one to the right is still needed.
  swipe(150, 0);
  swipe(0, -150);
  run(3);
  swipe(-150, 0);
  run(2);
  expect(large('帘').active).toBe(false);
  swipe(150, 0);
  run(2);
  expect([window.active, large('帘').active]).toEqual([false, true]);
});
