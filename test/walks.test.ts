import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { bundleNames } from '#art/build/sources.ts';
import { game } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { linesOf } from '../tools/record/lines.ts';
import { unrecorded } from '../tools/record/made-from.ts';
import { startHeadless } from '../tools/workbench/headless.ts';
import { monkeyTest, remains } from '../tools/workbench/monkey.ts';
import { type Run, walked } from '../tools/workbench/run.ts';

/** The game's own order of levels: a headless run starts with each level as its own next one. */
const { getNextLevelId } = GlobalData;

let run: Run;
let atStart: unknown[];
beforeAll(async () => {
  atStart = await complaints(async () => void (run = await startHeadless({ strict: true })));
}, 60_000);
afterEach(() => void vi.restoreAllMocks());

/** What the console has heard: a clip or sound that is not there, say. */
async function complaints(play: () => Promise<unknown>): Promise<unknown[]> {
  const spies = (['warn', 'error'] as const).map((kind) => vi.spyOn(console, kind));
  await play();
  return spies.flatMap(({ mock }) => mock.calls);
}

/** All that the game holds now. */
function holdings(): Record<string, number> {
  const nodes = game.world.root.subtree();
  return {
    ...remains(),
    nodes: nodes.length,
    'listeners of nodes': nodes.reduce((sum, node) => sum + node.listenerCount, 0),
    bundles: bundleNames.filter((name) => game.assets.get(name)).length,
  };
}

test('the game starts without a complaint', () => expect(atStart).toEqual([]));

describe('from the first level to the last by "next" alone', () => {
  /** From this level on the game keeps as many levels in memory as it ever will. */
  const FULL = 7;
  let whenFull: Record<string, number> | undefined;
  /** The level whose success is on the screen. */
  let won: number | undefined;
  beforeAll(() => void Object.assign(GlobalData, { getNextLevelId }));

  /** After a level that failed or was left out, the next is opened directly: one fault fails one test. */
  async function win(id: number): Promise<void> {
    const follows = won === walked.at(walked.indexOf(id) - 1);
    won = undefined;
    if (follows) {
      await run.toNext();
      expect(GlobalData.curGameLevelId + 1).toBe(id);
      await run.winHere();
    } else await run.win(id);
    won = id;
  }

  test.each(walked)('level %i is won by its walkthrough', async (id) => {
    const misses = vi.spyOn(FindPicture.prototype, 'TimePunish');
    expect(await complaints(() => win(id))).toEqual([]);
    expect(misses, 'a right touch costs time').not.toHaveBeenCalled();
    if (id === FULL) whenFull = holdings();
  });

  // The last level leads to the first, so that like is compared with like.
  test('round again at the seventh, the game holds no more than the first time', async ({ skip }) => {
    if (!whenFull) return skip('the seventh level has not been won');
    for (const id of walked) GmData.instance.addLevel_NoSave(`level${id}`); // also those that have failed: "next" passes none over
    for (let id = 1; id <= FULL; id++) await win(id);
    for (const [what, count] of Object.entries(holdings()))
      expect.soft(count, what).toBeLessThanOrEqual(whenFull[what] ?? 0);
  });
});

describe('one level of each large family', () => {
  test.each([65, 224, 228, 295])('nothing that a player does to level %i breaks it', async (id) => {
    expect(await complaints(() => monkeyTest(id, 1, 30))).toEqual([]);
  });
});

// It stands here because the walkthroughs have read all bundles already, which takes longest.
test('every line has a recording, made from its reading of today', async () => {
  expect(await unrecorded(await linesOf(bundleNames))).toEqual([]);
});
