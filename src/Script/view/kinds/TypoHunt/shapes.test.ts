/*
 * Plays levels of the different hunts with simulated taps and seconds, and compares clock, labels,
 * rings and popups with what is expected. Levels come from `play`, or from `playChanged` where a
 * test needs its own text or template. `wrongCells` finds the cells to solve, `part` one by its
 * character, and time passes only through `run`, so each wait decides which step of the game is
 * seen.
 */
import { expect, test } from 'vitest';
import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { ChatHunt } from '#script/view/kinds/TypoHunt/ChatHunt.ts';
import type { Hunt } from '#script/view/kinds/TypoHunt/Hunt.ts';
import type { LineHunt } from '#script/view/kinds/TypoHunt/LineHunt.ts';
import type { LivesHunt } from '#script/view/kinds/TypoHunt/LivesHunt.ts';
import type { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import { chatFile } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { wrongCells } from '#script/view/kinds/TypoHunt/walk.ts';
import { part, playChanged } from '#test/kinds/hunts.ts';
import { finger, play, run } from '#test/playing.ts';

test.each([
  // level, a right character, what it costs, wrong ones, what the answer rings, ring of a find, seconds to the popup
  [4, '王', 0, 5, 0, 0xff0000, 0.5],
  [10, '冰', 0, 6, 0, 0xff0000, 0.5],
  [141, '缩', 5, 8, 8, 0xff0000, 2],
  [144, '西', 5, 7, 7, 0xff7f00, 0.5],
  [146, '悟', 5, 8, 8, 0xff0000, 0.5],
  [155, '夜', 5, 9, 9, 0xff0000, 0.5],
])('level %i: a miss, the answer and the win', async (id, right, cost, count, ringed, color, after) => {
  const { level, events, log } = await play<TypoHunt>(id);
  run(1.2);
  finger(part(level, right));
  // The clock still stands at 999 after 1.2 seconds, so the difference is the penalty alone: 994
  // gives 5.
  expect([999 - level.timeDie, log.includes('错误')]).toEqual([cost, cost > 0]);

  const wrong = wrongCells(level.node);
  const rings = wrong.map((cell) => cell.child('Circle'));
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect([level.maxAnswerCount, rings.filter((ring) => ring.active).length]).toEqual([count, ringed]);

  // Called directly, without a finger, so that no cell has to be pulled into view first.
  for (const cell of wrong) level.OnAnswer(cell);
  expect(new Set(rings.map((ring) => ring.color))).toEqual(new Set([color]));
  // Looks just before and just after the moment: with 2 seconds, nothing has opened at 1.9, and
  // the popup is there at 2.1.
  run(after - 0.1);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

test.each([
  [10, 999_999],
  [126, 180],
  [141, 180],
  [142, 180],
])('level %i: when time is up, three videos leave %i seconds', async (id, seconds) => {
  const { level, events } = await play<Hunt>(id);
  // With one second left on a running clock, the next second uses it up.
  level.assign({ gameStartFlag: true, timeDie: 1 });
  run(1);
  expect(events).toEqual(['open gameconfirm']);
  level.VideoCallBack(false, 3);
  expect(level.timeDie).toBe(seconds);
});

test.each([
  ['the third miss restarts, once', false, '0', 'restart'],
  ['misses after the last find do not take the win', true, '3', 'open gamesucess'],
])('%s', async (_, won, lives, outcome) => {
  const { level, events } = await play<LivesHunt>(4);
  if (won) for (const cell of wrongCells(level.node)) finger(cell);
  // Four misses, one more than is allowed: the fourth must neither lower the count below 0 nor
  // restart again. In the second case they fall into the half second between the last find and the
  // popup.
  for (const right of '王老师请') finger(part(level, right));
  run(0.6);
  expect([level.failLabel?.text, events]).toEqual([lives, [outcome]]);
});

test('a text in sections tells how many wrong characters it has, whatever is tapped', async () => {
  const { level } = await play<LineHunt>(10);
  // Four misses and one find. The label stays at 6 because it tells the total, not what is left.
  for (const character of '冰箱里的羔') finger(part(level, character));
  expect([level.failLabel?.text, level.AnswerNum, level.hasEnded]).toEqual(['6', 1, false]);
});

// In the first row 无 is the wrong character itself, in the second the name of the template; only
// there does the wrong character stay visible beside its correction.
test.each([
  ['无', '毋', 'baseZiItem_Click', ['zi_true', 'Circle']],
  ['错', '对', '无', ['zi', 'zi_true', 'Circle']],
])('%s for %s, from the template %s, shows %j when it is found', async (shown, right, name, left) => {
  const { level } = await playChanged<LineHunt>(10, (level) => {
    level.baseZiItem_Click.name = name;
    level.levelData = { Quest: [[shown]], Answer: [[right]] };
  });
  const [cell] = wrongCells(level.node) as [Node];
  finger(cell);
  expect(cell.children.flatMap((child) => (child.active ? child.name : []))).toEqual(left);
});

test('a bubble grows with its message, and a cell that is shaken twice keeps its place', async () => {
  const { level } = await playChanged<ChatHunt>(141, (level) => {
    // Thirteen characters, as the braces take no cell. `chatFile` does not check the length;
    // `chatLevel` would refuse more than 7.
    level.ziJson = chatFile([['A', '一二三四五六七八九十百千错{对}']]);
  });
  const bubble = level.ziFather.children[0]!;
  const { width, height } = bubble.child('box');
  // The box starts at 70 x 66 and the row at a height of 80, so both grow by the same 30 in
  // height.
  expect([width, height, bubble.height]).toEqual([390, 96, 110]);
  const cell = part(level, '二');
  const place = [cell.x, cell.y];
  finger(cell);
  run(0.05);
  // The second tap comes while the first shake still moves the cell. Were its place of that moment
  // taken as its home, it would end up displaced.
  finger(cell);
  run(0.3);
  expect([cell.x, cell.y]).toEqual(place);
});
