/*
 * Checks the word puzzle in two ways: the first test searches the grid data alone, the others play
 * the real level with a simulated finger. For those, wall() opens a fresh level and hands out
 * helpers that find a brick by its character and draw a word across the bricks. The playing tests
 * then compare the log, the events or the positions.
 */
import { expect, test, vi } from 'vitest';
import { game, type Node, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { grid, words } from '#script/view/levels/level27/data.ts';
import type { level_27 } from '#script/view/levels/level27/script.ts';
import { finger, play, run } from '#test/playing.ts';

async function wall() {
  const played = await play<level_27>(27);
  const brick = (character: string): Node => played.level.layout.child(character);
  // The bricks are looked up anew at each call, and the 1.1 seconds afterwards let the gaps close
  // before the next word.
  const spell = (word: string): void => {
    finger(brick(word[0] as string), ...[...word.slice(1)].map(brick));
    run(1.1);
  };
  return { ...played, brick, spell };
}

test('each word can be spelled in one place only, and no order of finding them ends in a dead end', () => {
  const all = [...grid.rows.join('')];
  expect(new Set(all).size).toBe(64);
  expect(all.toSorted()).toEqual([...words.join('')].sort());

  // Each column is read from the bottom up, so that dropping found characters shifts the rest down
  // as falling does.
  const columns = [...Array(8).keys()].map((x) => grid.rows.map((row) => row[x] as string).reverse());
  const spellable = (left: readonly string[]): string[] => {
    const there = left.join('');
    const fallen = columns.map((column) => column.filter((c) => there.includes(c))).filter((column) => column.length);
    const places = new Map(fallen.flatMap((column, x) => column.map((c, y) => [c, { x, y }] as const)));
    // The last character has no follower, so b falls back to a and the check passes.
    const touch = (a: Vec2, b = a): boolean => Math.abs(a.x - b.x) <= 1 && Math.abs(a.y - b.y) <= 1;
    return left.filter((word) =>
      [...word].map((c) => places.get(c) as Vec2).every((at, i, way) => touch(at, way[i + 1])),
    );
  };
  expect(spellable(words)).toEqual(words); // as the answer picture shows them
  // A Set being looped over also visits what is added on the way, so the loop reaches each
  // remainder that some order of finding leaves. Two orders that leave the same words give the
  // same string, which is searched once.
  const states = new Set([words.join()]);
  for (const state of states) {
    const left = state.split(',');
    const next = spellable(left);
    if (!next.length) expect.fail(`nothing can be spelled of ${state}`);
    if (left.length > 1) for (const word of next) states.add(left.filter((other) => other !== word).join());
  }
});

test.each([
  ['backwards', '光偷壁凿', false],
  ['with a brick too many', '凿壁偷光卷', false],
  ['with a step taken back', '凿壁偷股偷光', true],
  ['past a brick that is out of reach', '凿车壁偷光', true],
])('a word spelled %s', async (_, way, found) => {
  const { spell, log } = await wall();
  spell(way);
  expect(log.includes('凿壁偷光')).toBe(found);
});

test('bricks fall, an empty column closes, and they are spelled where they come to lie', async () => {
  const { spell, brick, log } = await wall();
  const { x, y } = brick('温');
  const top = brick('补').y;
  for (const word of ['专心致志', '对答如流', '一目十行', '凿壁偷光']) spell(word);
  expect([brick('温').x, brick('温').y]).toEqual([expect.closeTo(x - 89), y]);
  expect(brick('补').y).toBeLessThan(top);
  spell('博古通今');
  expect(log).toContain('博古通今');
});

test('after the last word touches do nothing, and the popup opens once', async () => {
  const { level, spell, events } = await wall();
  for (const word of words) spell(word);
  const selected = vi.fn();
  game.events.on(GameEventName.LEVEL13_SELECT, selected);
  finger(level.layout.toWorld());
  finger(level.addTimeBtn as Node);
  // The last spell has already run 1.1 seconds; 1.1 + 2.2 = 3.3 is short of the win delay of 3.5,
  // and 0.3 more passes it.
  run(2.2);
  expect(events).toEqual([]);
  run(0.3);
  expect(events).toEqual(['open gamesucess']);
  expect([selected.mock.calls, GlobalData.llk_videoCount]).toEqual([[], 0]);
});

test('time that the button has sold is there again after time was up', async () => {
  const { level, dare, events } = await wall();
  finger(level.addTimeBtn as Node);
  finger(level.layout.toWorld());
  level.timeDie = 1;
  run(1.1);
  dare(false);
  expect(events).toEqual(['open gameconfirm', 'restart']);
  // One video was bought, and the new level computes its clock from the count kept in GlobalData.
  expect((await wall()).level.timeDie).toBe(999 + GlobalData.videoAddTime);
});
