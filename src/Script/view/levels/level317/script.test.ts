/*
 * Plays the level by touch and checks how clues count, how faces are found and how the two endings
 * come about. The tests share `nightStory`, which starts the level and supplies a helper that
 * names the figures of a chapter; that has to run before the chapter's clues are looked for.
 */
import { expect, test } from 'vitest';
import type { Level_317 } from '#script/view/levels/level317/script.ts';
import { dared, findClues } from '#test/kinds/stories.ts';
import { beside, finger, run, touch } from '#test/playing.ts';

/**
 * An empty spot near the top, touched to close an open page.
 */
const TOP = { x: 375, y: 40 };

async function nightStory() {
  const story = await dared<Level_317>(317, 0);
  const { level } = story;
  /** Who is who in the next chapter: a name that is dropped elsewhere goes back. */
  const chapter = (number: number): void => {
    // Later chapters wait longer, because the one before still has to make way.
    run(number === 1 ? 1 : 3);
    for (const label of level.part('roleProp').children.filter((l) => l.active)) {
      const { x, y } = label.toWorld();
      // Dropped away from both figures first: the label must stay active and return to where it
      // lay.
      touch(level, `roleProp/${label.name}`, { x: 375, y: 1250 });
      expect([label.active, label.toWorld()]).toEqual([true, { x, y }]);
      touch(level, `roleProp/${label.name}`, label.name);
      expect(label.active).toBe(false);
    }
    run(0.3);
  };
  return { ...story, chapter, find: (...clues: string[]) => findClues(level, ...clues) };
}

test('clues count once: two of a kind together, and one with a page when that is closed', async () => {
  const { level, find, chapter } = await nightStory();
  chapter(1);
  touch(level, '报纸X');
  run(0.5);
  finger(TOP);
  // Half a second after opening, a touch does not close the page yet, so nothing has counted.
  expect(level.answerCount).toBe(0);
  run(1);
  finger(TOP);
  expect(level.answerCount).toBe(1);
  find('报纸', '绳子', '阴笑', '害怕1');
  chapter(2);
  const [left, right] = level.scene.children.filter((clue) => clue.name.startsWith('指甲'));
  touch(level, left!);
  touch(level, right!);
  // Both nails are circled, yet the pair adds one to the count.
  expect([level.answerCount, left!.child('Circle').active, right!.child('Circle').active]).toEqual([1, true, true]);
});

test('a face is found anywhere on its figure, unless something else lies there', async () => {
  const { level, chapter } = await nightStory();
  chapter(1);
  const marked = (): string[] =>
    level.scene.children.filter((clue) => clue.find('Circle')?.active).map(({ name }) => name);
  // 260 away from the figure's own position, to show that the touch need not hit the face.
  finger(beside(level.part('女人'), 0, -260));
  expect(marked()).toEqual(['害怕1X']);
  finger(beside(level.part('绳子X'), 0));
  expect(marked()).toEqual(['害怕1X', '绳子X']);
});

// Columns: test name, what is touched first, the clue it yields, the thing then lost, and the
// final event.
test.each([
  ['the book from the bin', '垃圾桶', '驱魔秘籍X', '单身证明X', 'open gamesucess'],
  ['the certificate', '单身证明X', '单身证明X', '垃圾桶', 'restart'],
])('he takes %s, and can no longer have the other thing', async (_, first, clue, other, end) => {
  const { level, events, find, chapter } = await nightStory();
  const tap = (...parts: string[]): void => {
    for (const part of parts) {
      touch(level, part);
      run(1.2);
    }
  };
  chapter(1);
  find('害怕1', '绳子', '阴笑', '报纸');
  chapter(2);
  find('害怕2', '指甲2', '衣服', '告示牌');
  chapter(3);
  tap(first, clue);
  // The certificate opens a page that must be closed before it counts; the book has none.
  if (level.alertTX?.active) finger(TOP);
  expect(level.answerCount).toBe(1);
  // Touching the lost thing, or the taken one again, must leave the count at 1.
  tap(other, '驱魔秘籍X', '单身证明X');
  expect(level.answerCount).toBe(1);
  find('害怕3', '旋风腿', '兴奋');
  run(4);
  finger(TOP);
  run(2);
  expect(events).toEqual([end]);
});
