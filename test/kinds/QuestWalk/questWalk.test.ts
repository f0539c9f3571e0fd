/*
 * Walks once through the questions of level 47 to its end, then follows every branch of the
 * question data. The walk checks which question is shown and when the city and the buttons appear;
 * the data check catches missing questions and circles that a single walk would pass by.
 */
import { expect, test } from 'vitest';
import { Button, Node } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { answersOf } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import type { QuestWalk } from '#script/view/kinds/QuestWalk/QuestWalk.ts';
import { finger, play, run } from '../../playing.ts';

const tap = (node: Node): void => {
  finger(node);
  run(0.5);
};

test('every way through the questions ends, and leads to where the player is', async () => {
  // Set before the level starts, because starting it hides this node.
  CommonNodeCtrl.I = { answer: new Node() } as CommonNodeCtrl;
  const { level, told } = await play<QuestWalk>(47);
  expect(CommonNodeCtrl.I.answer.active).toBe(false);
  const shown = () => level.quests.children.find(({ active }) => active);
  expect(shown()).toBeUndefined();
  tap(level.startView);
  const [first] = level.levelData;
  expect(shown()?.name).toBe(`${first?.id}`);
  const answer = shown()?.all(Button)[0]?.node as Node;
  // Both places are taken before the first touch, so the second lands where the old answer was and
  // must not answer the next question.
  for (const place of [answer.toWorld(), answer.toWorld()]) finger(place); // a double tap
  expect(shown()?.name).toBe(`${first?.toIds?.[0]}`);
  run(0.5);
  while (shown()) tap(shown()?.all(Button).at(-1)?.node as Node);
  run(4);
  expect([level.cityLabel.node.active, level.goodBtn.shown]).toEqual([false, false]);
  run(2.5);
  expect([level.cityLabel.text, level.goodBtn.shown]).toEqual([GlobalData.city, true]);
  tap(level.goodBtn);
  expect([level.cityLabel.text, level.badBtn.shown]).toEqual(['那是天桥底下谁人不知道我半仙？！', false]);
  run(6);
  expect(told).toEqual(['open gamesucess']);

  // Gives the length of each path: 1 to 3 to 5 arrives with two past questions and yields 3. An
  // unknown or repeated id throws with the path in its message.
  const ways = (id: number, past: readonly number[] = []): number[] => {
    const quest = level.levelData.find((q) => q.id === id);
    if (!quest || past.includes(id)) throw new Error(`${[...past, id]}`);
    expect(quest.toIds?.length ?? answersOf(quest).length).toBe(answersOf(quest).length);
    return quest.toIds?.flatMap((next) => ways(next, [...past, id])) ?? [past.length + 1];
  };
  expect(Math.max(...ways(1))).toBeLessThan(6);
});
