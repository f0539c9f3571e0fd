/*
 * Plays typo hunts by simulated touches and checks clock, progress text, circles and the reported
 * ending. The first two tests share a helper that loads level 128 and sorts its cells by whether
 * they carry a correction; the last builds its own level from a text too long for the page, to
 * tell a drag from a tap.
 */
import { expect, test } from 'vitest';
import { collect } from '#art/build/collect.ts';
import { undrawn } from '#art/build/file.ts';
import { bundle, node } from '#art/prefab/index.ts';
import { Assets, game, instantiate, type Prefab, register } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { typoLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { TypoCell } from '#script/view/kinds/TypoHunt/TypoCell.ts';
import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import { play, run } from '../../playing.ts';

async function report() {
  const { level, told } = await play<TypoHunt>(128);
  const cells = level.ziFather.all(TypoCell);
  // A cell with a non-empty `right` is a wrong character, since `right` holds what it should
  // become.
  const wrong = cells.filter(({ right }) => right);
  const tap = ({ node }: TypoCell): void => {
    const { x, y } = node.toWorld();
    game.world.touches.down(375, 400); // where the finger comes down does not matter
    game.world.touches.up(x, y);
    run(0.02);
  };
  return { level, told, wrong, fine: cells.find(({ right }) => !right) as TypoCell, tap };
}

test('wrong characters are put right, a second tap on them does nothing, right ones cost time', async () => {
  const { level, wrong, fine, tap } = await report();
  const first = wrong[0] as TypoCell;
  run(2);
  expect(level.timer.seconds).toBe(999);
  tap(fine);
  tap(first);
  tap(first);
  // Three taps, one miss: 999 - 5 = 994. Had the repeated tap counted as a miss too, the clock
  // would be lower; had it counted as a find, the text would say 2/7.
  expect([level.timer.seconds, level.progress.text, first.label.text]).toEqual([994, '剩余错别字:1/7', first.right]);
});

test('the answer rings what is left, and that can still be found', async () => {
  const { level, told, wrong, tap } = await report();
  const [first, second] = wrong as [TypoCell, TypoCell];
  tap(first);
  // Read before the answer is shown, so that it is the colour of a find made by tapping.
  const red = first.Circle?.color;
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect([first.Circle?.color, second.Circle?.active]).toEqual([red, true]);
  expect(second.Circle?.color).not.toBe(red);
  // This taps the first cell again, yet the count ends at 7, not 8.
  for (const cell of wrong) tap(cell);
  expect([second.Circle?.color, level.progress.text]).toEqual([red, '剩余错别字:7/7']);
  run(5);
  expect(told).toEqual(['open gamesucess']);
});

class LongHunt extends TypoHunt {
  override readonly remarks = { end: '' };
}
test('a text longer than its page can be pulled up, which is no tap', async () => {
  const reader = node('reader');
  const text = [...Array<string>(14).fill('对对对对对对对'), '错{对}'];
  const spec = bundle({ prefabs: { 'prefab/level': typoLevel(LongHunt, 999, { text, reader, scene: [reader] }) } });
  game.reset({ assets: new Assets({ open: async (name) => undrawn(collect(name, { spec })) }) });
  register({ LongHunt, TypoCell });
  const prefab = (await game.assets.load('long'))?.prefab('prefab/level') as Prefab;
  const root = game.world.root.addChild(instantiate(prefab)).setPosition(375, 667);
  run(0.1);
  const level = root.need(LongHunt);
  const last = level.ziFather.all(TypoCell).at(-1) as TypoCell;
  const { touches } = game.world;
  // Below the lower edge of the screen, so the cell can't be reached without pulling.
  expect(last.node.toWorld().y).toBeLessThan(0);
  touches.down(300, 200);
  // Fifteen moves carry the finger up by 700 in all.
  for (let y = 200; y <= 900; y += 50) {
    touches.move(300, y);
    run(0.02);
  }
  touches.up(300, 900);
  run(1);
  // A release counted as a tap on a right character would have cost time.
  expect(level.timer.seconds).toBe(999);
  // The position is read anew because the pull has moved the cell.
  const { x, y } = last.node.toWorld();
  expect(y).toBeGreaterThan(20);
  touches.down(x, y);
  touches.up(x, y);
  expect(last.found).toBe(true);
});
