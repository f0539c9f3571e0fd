/*
 * Plays the whole trick with simulated taps and checks that the chosen card is the one revealed,
 * then looks at the stored number of plays: how it is spent, refilled by a video and read when
 * damaged. Time is advanced by `run`, so the waits have to cover the level's own timers.
 */
import { expect, test, vi } from 'vitest';
import { game, Label, type Node, Sprite } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { paiAll } from '#script/view/levels/level289/data.ts';
import { loadPlays } from '#script/view/levels/level289/plays.ts';
import { type Level_289, Level_289_Pai } from '#script/view/levels/level289/script.ts';
import { finaleOf } from '#script/view/levels/level289/trick.ts';
import { finger, play, run } from '#test/playing.ts';

const KEY = 'level289power';

/** Plays it as somebody does who thinks of the card that is first dealt to that place, and gives that card. */
function thinkOf(level: Level_289, place: number): string {
  // Taken from the order of dealing before the trick begins, and then followed by name.
  const card = level.paiArr[place] as string;
  for (let page = 0; page < 3; page++) {
    // The button of a tip page appears after three seconds.
    run(3.3);
    finger(level.alertTips.child('继续'));
  }
  for (let pass = 0; pass < 3; pass++) {
    run(3.4);
    // Looked up anew in each pass, since the card may have moved to another column.
    const column = level.table.all(Level_289_Pai).find(({ data }) => data === card)?.node.parent as Node;
    finger(column);
    finger(level.table.child(column.name.replace('Group', 'Btn')));
  }
  // The last step of the finale, its button, comes at 17.8 seconds.
  run(18);
  return card;
}

// All 21 places are tried, as the trick has to work wherever the card lies.
test.each(Array.from({ length: 21 }, (_, i) => i))('the magician finds the card from place %d', async (place) => {
  const { level } = await play<Level_289>(289);
  const card = thinkOf(level, place);
  expect(level.alertEnd.child('shou4/牌/shou4pai').need(Sprite).picture).toBe(
    game.assets.get('level289')?.picture(`pai/${card}`),
  );
});

test('he throws away two different cards, and never the right one', () => {
  // Three different cards mean that neither discarded one is the chosen one. The draw is repeated
  // 200 times because a clash could be rare.
  for (let i = 0; i < 200; i++) expect(new Set(finaleOf(paiAll.slice(0, 21))).size).toBe(3);
});

test('the first play is spent, and the menu says so and begins anew', async () => {
  const { level, events } = await play<Level_289>(289);
  thinkOf(level, 0);
  finger(level.alertEnd.child('神奇'));
  run(0.3);
  finger(level.alertNext.child('nextBtn1'));
  run(0.1);
  expect([game.storage.getItem(KEY), level.alertNext.child('nextBtn1/爱心').all(Label)[0]?.text, events]).toEqual([
    '{"power":0}',
    'x0',
    ['restart'],
  ]);
});

test.each([
  [true, 1],
  [false, 0],
])('without a play left, a video that is watched (%s) leaves %d', async (watched, left) => {
  // Answers at once, as if the video had been watched to the end or broken off.
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => done(watched));
  const playing = play<Level_289>(289);
  game.storage.setItem(KEY, '{"power":0}');
  const { level } = await playing;
  expect(level.alertTips.active).toBe(false);
  finger(level.alertVideo.child('videoBtn1'));
  // Watched, it adds a play and opens the tips; otherwise nothing is added and the menu stays.
  expect([loadPlays(), level.alertTips.active, level.alertVideo.active]).toEqual([left, watched, !watched]);
});

// Damaged text, values without a `power`, a word and a negative number all fall back to one. Zero
// is missing here because it is a valid count.
test.each(['', '{"power"', 'null', '7', '{"power":"x"}', '{"power":-1}'])(
  'a counter of %j reads as one play',
  (stored) => {
    game.storage.setItem(KEY, stored);
    expect(loadPlays()).toBe(1);
  },
);
