/*
 * Plays levels 306, 310 and 318 by touches and simulated seconds, and checks which ending each
 * reports and when. A list of steps leads to a point in a story, and longer lists are built by
 * spreading shorter ones, so a changed wait in an early list shifts every test that goes through
 * it. `story` starts a level and plays such a list, and its `go` lets a test play on from there.
 */
import { expect, test, vi } from 'vitest';
import { game } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DialogueClueLevel } from '#script/view/kinds/DialogueClue/DialogueClueLevel.ts';
import type { ClueSet } from '#script/view/kinds/DialogueClue/tables.ts';
import { cat, inCorridor, wife } from '#script/view/levels/level306/data.ts';
import { ghost, inClearing, robber } from '#script/view/levels/level310/data.ts';
import { inCabin as cabinClues, onHusband, onParents } from '#script/view/levels/level318/data.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/** Seconds to wait, a part to touch, or all clues of a set, of which each but the last is heard out. */
type Step = number | string | ClueSet;
const ANYWHERE = 'showMask';

/**
 * A clue set unfolds into touches with 2.3 seconds between them: clues a, b and c become a, 2.3,
 * b, 2.3, c. Nothing waits after the last, so the list itself must go on with a number long enough
 * for what follows.
 */
async function story(id: number, steps: readonly Step[]) {
  const played = await play<DialogueClueLevel>(id);
  const go = (...steps: Step[]): void => {
    for (const step of steps) {
      if (typeof step === 'number') run(step);
      else if (typeof step === 'string') touch(played.level, step);
      else
        go(
          ...Object.keys(step.clues)
            .flatMap((clue) => [2.3, step.within ? `${step.within}/${clue}` : clue])
            .slice(1),
        );
    }
  };
  // The array is emptied in place, since the result hands out this same one: a test sees only what
  // is told from here on.
  played.dare(true);
  played.told.length = 0;
  go(0.35, ...steps);
  return { ...played, go };
}

const toCat = [1, '门', 1.1, inCorridor, 7.3, wife, 4, 'ChooseBtn/没看见', 10, cat, 3];
const toRobber = [1.6, '草丛', 1.6, inClearing, 7.6, robber, 5.5];
const toGhost = [...toRobber, 'ChooseBtn1/拒绝', 3.3, '开门', 4.5, ghost, 5.6];
const toInvitation = [5.1, ANYWHERE, 3.7];
const toCabin = [...toInvitation, 'ChooseBtn1/不去', 2.7];
const inCabin = ['手机', '手机特写', 1.5, '纸团', '照片特写', 1.7, '电视', '手表', 2.6, '钓鱼竿'];
const toTrust = [...toCabin, ...inCabin, 9.4, onHusband, 4.6, onParents, 4.3];
const [LOST, WON] = ['restart', 'open gamesucess'];

// The number before the ending is its time in seconds after the last step. The two rows with '防盗栓'
// differ by a quarter of a second, 4.05 against 4.3, and that alone turns the ending.
test.each<[string, number, Step[], number, string]>([
  ['she is told that he saw', 306, [...toCat, 'ChooseBtn/看见', 9, '关门'], 4.9, LOST],
  ['the chain comes too late', 306, [...toCat, 'ChooseBtn/没看见', 4.3, '防盗栓'], 5.5, LOST],
  ['the chain comes just in time', 306, [...toCat, 'ChooseBtn/没看见', 4.05, '防盗栓'], 3, WON],
  ['the robber is let in', 310, [...toRobber, 'ChooseBtn1/同意', 0.9, ANYWHERE, 3, ANYWHERE, ANYWHERE], 1.5, LOST],
  ['the guardian comes just in time', 310, [...toGhost, 'ChooseBtn2/拒绝', 2.6, '钟馗像'], 3.5, WON],
])('%s (%i)', async (_, id, steps, after, end) => {
  // With 4.9, nothing may be told at 4.75, and exactly one ending must be by 5.05.
  const { told, go } = await story(id, steps);
  go(after - 0.15);
  expect(told).toEqual([]);
  go(0.3);
  expect(told).toEqual([end]);
});

// '钟馗像' touched after 2.8 seconds no longer helps, while the table above wins with 2.6.
test.each<[string, number, Step[], string, string]>([
  ['the ghost is let in', 310, [...toGhost, 'ChooseBtn2/同意'], '画皮', LOST],
  ['he falls asleep', 310, [...toGhost, 'ChooseBtn2/拒绝', 2.8, '钟馗像', 2.6, ANYWHERE], '没拜', LOST],
  ['she goes fishing', 318, [...toInvitation, 'ChooseBtn1/去'], '经过多日搜索', LOST],
  ['she believes her husband', 318, [...toTrust, 'ChooseBtn2/相信老公', 5.8, ANYWHERE], '本市新闻报道1', LOST],
  ['she believes her parents', 318, [...toTrust, 'ChooseBtn2/相信爸妈', 8, ANYWHERE], '本市新闻报道2', WON],
])('%s (%i): the ending waits for a touch', async (_, id, steps, card, end) => {
  // Five more seconds pass to show that no timer ends the story while its card is up.
  const { level, told, go } = await story(id, [...steps, 5]);
  expect([told, level.part(`tips/${card}`).shown]).toEqual([[], true]);
  go(ANYWHERE, 0.1);
  expect(told).toEqual([end]);
});

// '污渍' comes at once after '美甲' and is not counted; the second '美甲' comes when the level is
// unlocked again, and neither counts nor locks it.
test('a clue counts once, and not while she speaks', async () => {
  const { level, go } = await story(306, [1, '门', 1.1, inCorridor, 7.3, '美甲', '污渍', 1.6, '美甲']);
  expect([level.answerCount, level.locked, level.part('美甲/圈').shown]).toEqual([1, false, true]);
  go('金色头发');
  expect(level.answerCount).toBe(2);
});

test('the task shows until the first clue is found, and a close-up closes at its label too', async () => {
  const { level, go } = await story(318, toCabin);
  const task = level.part(`tips/${cabinClues.task}`);
  expect(task.shown).toBe(true);
  go('纸团', '照片特写/继续');
  expect([task.shown, level.answerCount]).toEqual([false, 1]);
});

// The finger is never lifted: the television returns, and counts, while still held.
test('the television is found though it is dragged, and goes back to the wall', async () => {
  const { level, go } = await story(318, toCabin);
  const television = level.part('电视');
  const home = television.x;
  game.world.touches.down(television.toWorld().x, television.toWorld().y);
  game.world.touches.move(300, 600);
  go(1);
  expect(television.x).toBeLessThan(home);
  go(2);
  expect([television.x, level.answerCount]).toEqual([home, 1]);
});

// The spy is cleared just before the end, so that only sounds stopped by it count.
test.each<[string, (level: DialogueClueLevel) => void]>([
  ['the good ending', (level) => finger(level.part('ChooseBtn2/相信爸妈'))],
  ['the level', (level) => level.node.destroy()],
])('rain and gale end with %s', async (_, end) => {
  const { level } = await story(318, toTrust);
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound');
  stop.mockClear();
  end(level);
  run(2.5);
  expect(stop.mock.calls.flat()).toEqual(expect.arrayContaining(['sound/暴雨音效', 'sound/狂风音效']));
});
