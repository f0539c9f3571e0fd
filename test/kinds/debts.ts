/** Levels about a debt: what stands in the bar, and how they are lost. */
import { expect } from 'vitest';
import { Label } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { linesOf } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { act, finger, type Played, run, steps } from '../playing.ts';

/** What has been found, with its price. */
export const bill = ({ answerFather, answerNum }: DebtLevel): string[] =>
  (answerFather?.children ?? [])
    .slice(0, answerNum)
    .map((slot) => ['nameLabel', 'priceLabel'].map((name) => slot.child(name).need(Label).text).join(' '));
/** The names alone. */
export const bar = (level: DebtLevel): string[] => bill(level).map((line) => line.replace(/ .*/, ''));

/** How long a tap takes to play out. */
const TAP = 1;
/** Takes steps, told by their words, gives each time to play out, and puts the close-up away that it opens. */
export function haggle(level: DebtLevel, words: string): void {
  for (const step of steps(words)) {
    act(level, step, typeof step === 'string' ? TAP - 0.1 : 1.4);
    if (level.node.children.some((page) => page.shown && page.width === 2400)) finger({ x: 375, y: 667 });
  }
}

/**
 * The last find, just tapped, has left too much to pay: what is said about it is heard out, unless the level tests first,
 * then comes the last word, and so many seconds later all begins anew. If none are given, they are those of that word.
 */
export function expectLoss({ level, log, events }: Played<DebtLevel>, restartsAfter?: number): void {
  expect([level.answerNum, level.needMoney > 0]).toEqual([level.answerCount, true]);
  const [said, last] = [level.clue, level.priceDataMap.失败].map((entry) => entry && linesOf(entry)[0]?.text);
  const wordAt = level.end.testsFirst ? 0 : level.lengthOf(said);
  const endAt = wordAt + (restartsAfter ?? level.lengthOf(last));
  let now = TAP;
  const goTo = (time: number): void => {
    run(Math.max(0, time - now));
    now = Math.max(now, time);
  };
  goTo(wordAt - 0.2);
  expect(log.includes(last ?? '')).toBe(now > wordAt);
  goTo(wordAt + 0.2);
  expect([log.at(-1), log.includes(said ?? '')]).toEqual([last, !level.end.testsFirst]);
  expect(level.speeches.children).toHaveLength(level.end.bubble === false ? 0 : 1);
  events.length = 0;
  goTo(endAt - 0.2);
  expect(events).toEqual([]);
  goTo(endAt + 0.2);
  expect(events).toEqual(['restart']);
}
