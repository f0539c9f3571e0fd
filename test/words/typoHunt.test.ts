import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { TypoCell } from '#script/view/TypoHunt/TypoCell.ts';
import type { TypoHunt } from '#script/view/TypoHunt/TypoHunt.ts';
import { play, run } from '../story/stage.ts';

async function report() {
  const { level, heard } = (await play(128)) as unknown as { level: TypoHunt; heard: string[] };
  const cells = level.touchNode.all(TypoCell);
  const wrong = cells.filter(({ right }) => right);
  const tap = ({ node }: TypoCell): void => {
    const { x, y } = node.toWorld();
    game.world.touches.down(375, 400); // where the finger comes down does not matter
    game.world.touches.up(x, y);
    run(0.02);
  };
  return { level, heard, wrong, fine: cells.find(({ right }) => !right) as TypoCell, tap };
}

test('wrong characters are put right, a second tap on them does nothing, right ones cost time', async () => {
  const { level, wrong, fine, tap } = await report();
  const first = wrong[0] as TypoCell;
  run(2);
  expect(level.timer.seconds).toBe(999);
  tap(fine);
  tap(first);
  tap(first);
  expect([level.timer.seconds, level.progress.text, first.label.text]).toEqual([994, '剩余错别字:1/7', first.right]);
});

test('the answer rings what is left, and that can still be found', async () => {
  const { level, heard, wrong, tap } = await report();
  const [first, second] = wrong as [TypoCell, TypoCell];
  tap(first);
  const red = first.Circle?.color;
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect([first.Circle?.color, second.Circle?.active]).toEqual([red, true]);
  expect(second.Circle?.color).not.toBe(red);
  for (const cell of wrong) tap(cell);
  expect([second.Circle?.color, level.progress.text]).toEqual([red, '剩余错别字:7/7']);
  run(5);
  expect(heard.filter((what) => !what.startsWith('🔊'))).toEqual(['open gamesucess']);
});
