/** Questions and answers. */
import type { Node } from '#engine';
import { type ChoseQuestData, WRONG } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import type { QuestLevel } from '#script/view/kinds/QuestWalk/QuestLevel.ts';
import { finger, type Played, play, run } from '../playing.ts';

/** A quiz of the game that has asked its first question. */
export async function quiz<L extends QuestLevel>(id: number): Promise<Played<L>> {
  const played = await play<L>(id);
  if (played.level.startView) finger(played.level.startView);
  return played;
}
/** Gives the present question a right or a wrong answer. */
export function answer(level: QuestLevel, right: boolean): void {
  const { toIds } = level.levelData.data.find(({ quest }) => quest === level.questLabel.text) as ChoseQuestData;
  run(0.3);
  finger(level.answerFather.children[toIds?.findIndex((id) => (id !== WRONG) === right) ?? 0] as Node);
}
