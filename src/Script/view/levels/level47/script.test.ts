/*
 * Plays level 47 once from the cover to the verdict, moving time on with run, and then follows
 * every route through the question data without the screen.
 */
import { expect, test } from 'vitest';
import { type Node, Sprite } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { answersOf } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import type { QuestWalk } from '#script/view/kinds/QuestWalk/QuestWalk.ts';
import { finger, play, run } from '#test/playing.ts';

/**
 * The half second after the touch lets the level react before the next check.
 */
const tap = (node: Node): void => {
  finger(node);
  run(0.5);
};

test('every way through the questions ends, and leads to where the player is', async () => {
  const { level, events } = await play<QuestWalk>(47);
  const { data } = level.levelData;
  // Gives false while the label is hidden, otherwise the id of the question whose text it shows.
  const asked = () => level.questLabel.node.shown && data.find(({ quest }) => quest === level.questLabel.text)?.id;
  const answer = (name: string): Node => level.answerFather.child(name);
  expect(asked()).toBe(false);
  tap(level.startView as Node);
  expect([asked(), answer('从出生起').x - answer('三五年').x]).toEqual([1, 216 + 30]);
  // Taken before the taps, because the first one replaces these cards; the second tap must leave
  // question 3 standing.
  const place = answer('三五年').toWorld();
  for (const _ of 'ab') finger(place); // a double tap
  expect([asked(), !!answer('床').child('图/answerImg').need(Sprite).picture]).toEqual([3, true]);
  run(0.5);
  tap(answer('猫'));
  expect([asked(), answer('当然是猫').x - answer('猫').x]).toEqual([8, 216 + 100]);
  while (asked()) tap(level.answerFather.children.at(-1) as Node);
  // At most 4.5 seconds after the last answer, still short of the step at 5.1 that shows
  // cityLabel.
  run(4);
  expect([level.cityLabel.node.active, level.goodBtn.shown]).toEqual([false, false]);
  run(2.5);
  expect([level.cityLabel.text, level.goodBtn.shown]).toEqual([GlobalData.city, true]);
  tap(level.goodBtn);
  expect([level.cityLabel.text, level.badBtn.shown]).toEqual(['那是天桥底下谁人不知道我半仙？！', false]);
  expect(level.endView.child('有缘人').shown).toBe(true);
  expect(events).toEqual([]);
  run(0.6);
  expect(events).toEqual(['open gamesucess']);

  // Returns the length of each route from this id, and throws on an unknown id or a loop. The
  // longest, 1, 4, 3, 6, 9, gives 5.
  const ways = (id: number, past: readonly number[] = []): number[] => {
    const quest = data.find((q) => q.id === id);
    if (!quest || past.includes(id)) throw new Error(`${[...past, id]}`);
    expect(quest.toIds?.length ?? answersOf(quest).length).toBe(answersOf(quest).length);
    return quest.toIds?.flatMap((next) => ways(next, [...past, id])) ?? [past.length + 1];
  };
  expect(Math.max(...ways(1))).toBeLessThan(6);
});
