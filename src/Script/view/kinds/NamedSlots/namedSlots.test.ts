/*
 * Builds a chart of two slots from the prefab, drops tiles at chosen distances from the first
 * slot, and compares lives, events and sounds. `chart` makes the level and hands back `drop`.
 * Where a win matters, 1.1 s must pass, since it opens after 1 s.
 */
import { expect, test } from 'vitest';
import { Level_23 } from '#script/view/kinds/NamedSlots/Level_23.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { finger, playPrefab, run } from '#test/playing.ts';

/** 乙 lies 60 beside 甲; both lists of lines are short, so that they wrap. */
async function chart(rules = {}, second = '乙') {
  const slots = [namedSlot('甲', 0, 0, []), namedSlot(second, 60, 0, [])];
  const lines = { rightSound: ['对'], errorSound: ['偏', '歪'] };
  const played = await playPrefab<Level_23>(slotLevel(Level_23, { scene: [], slots, lines, rules }));
  // The level notes where tiles and slots lie 0.5 s after its start; before that no tile can be
  // picked up.
  run(0.5);
  const drop = (word: string, x: number) => finger(played.level.answerFather.child(word), { x: 375 + x, y: 667 });
  return { ...played, drop };
}

// At 30 both slots are nearer than 50 and the one listed first is judged, so 乙 costs a life there
// until 甲 is filled. At -50 the gap is exactly 50, which is too far.
test.each([
  ['three wrong drops begin it anew', ['乙', 0, '乙', 0, '乙', 0], '0', ['restart']],
  ['drops near no slot cost nothing', ['乙', -50, '乙', 200, '甲', 200], '3', []],
  ['the first free slot is judged', ['乙', 30, '甲', 30, '乙', 30], '2', ['open gamesucess']],
  ['a lost level is not won', ['乙', 0, '乙', 0, '乙', 0, '甲', 0, '乙', 60], '0', ['restart']],
] as const)('%s', async (_, drops, lives, outcome) => {
  const { level, events, drop } = await chart();
  for (let i = 0; i < drops.length; i += 2) drop(drops[i] as string, drops[i + 1] as number);
  run(1.1);
  expect([level.failLabel.text, events]).toEqual([lives, outcome]);
});

test('each list of lines goes round by itself', async () => {
  const { log, drop } = await chart();
  for (const x of [200, 200, 0]) drop('甲', x);
  drop('乙', 200);
  expect(log).toEqual(['偏', '歪', '对', '成功', '偏']);
});

test('a tile that stays fills every slot of its name', async () => {
  const { events, drop } = await chart({ isMoreAnswer: true }, '甲');
  for (const x of [0, 60]) drop('甲', x);
  run(1.1);
  expect(events).toEqual(['open gamesucess']);
});

test('it goes on when the picture lies elsewhere on a screen that has changed', async () => {
  const { level, events } = await chart();
  // The places noted earlier are in their parents' units, so they move along.
  level.node.y += 145;
  for (const word of ['甲', '乙']) finger(level.answerFather.child(word), level.questFather.child(word));
  run(1.1);
  expect(events).toEqual(['open gamesucess']);
});
