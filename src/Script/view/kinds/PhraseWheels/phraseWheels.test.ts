/*
 * Turns the wheels of real levels by drags and taps, says the phrase, and checks the card, the
 * lock and the outcome. `say` sets the three wheels one after another and then presses the button.
 * What follows runs on a fixed schedule, so the tests look at it shortly before and after its
 * turning points.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { Level_70 } from '#script/view/kinds/PhraseWheels/Level_70.ts';
import { DRAMA } from '#script/view/kinds/PhraseWheels/PhraseWheelData.ts';
import { finger, play, run } from '#test/playing.ts';

/** Drags each word to the middle of its wheel, and says them. */
function say(level: Level_70, words: string): void {
  // A word's y is its present distance from the middle, so a drag by -y brings it there, even on
  // wheels that an earlier phrase has turned.
  level.labelFather.forEach((wheel, i) => {
    finger(wheel, wheel.toWorld({ x: 0, y: -wheel.child(words.split(' ')[i] ?? '').y }));
    run(0.5);
  });
  finger(level.saoHuaBtn);
}

test('unturned wheels say their first words, and a stock reply locks the screen for three seconds', async () => {
  const { level, log } = await play<Level_70>(91);
  level.levelData = { ...level.levelData, answerData: { 医院床位涨价了: '' } };
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (locked) => void locks.push(locked));
  const blank = level.node.child('台词').child('selfSaoHuaNode');
  finger(level.saoHuaBtn);
  // The card stays up from 0.5 to 2.5 s, so it is still at 0 here. At 2.9 s the screen is locked
  // yet; at 3.1 s phrase, card and lock are back as they were.
  run(2.4);
  expect([level.selfSaoHuaLabel.text, blank.active, level.saoHuaNode.y, log[0]]).toEqual([
    '医院床位涨价了',
    false,
    0,
    'cuowu',
  ]);
  expect(level.levelData.other).toContain(level.saoHuaLabel.text);
  run(0.5);
  expect(locks).toEqual([true]);
  run(0.2);
  expect([level.selfSaoHuaLabel.text, blank.active, level.saoHuaNode.y, locks]).toEqual([
    '',
    true,
    -350,
    [true, false],
  ]);
});

test('a tap on the arrow of a wheel turns it by one word', async () => {
  const { level } = await play<Level_70>(92);
  const [wheel] = level.labelFather;
  const chosen = () => wheel?.children.findIndex(({ y }) => y === 0);
  for (const [y, word] of [
    [116, 1],
    [-116, 0],
  ] as const) {
    finger(wheel!.toWorld({ x: 0, y }));
    run(0.5);
    expect(chosen()).toBe(word);
  }
});

test('the remark on the drama is a picture, which the next reply hides', async () => {
  const { level } = await play<Level_70>(70);
  const card = () => [level.saoHuaNode.child(DRAMA.picture).active, level.saoHuaLabel.text];
  say(level, '您这头 免费 照明');
  expect(card()).toEqual([true, '']);
  // Outlasts the lock of 3 s, so that the second phrase can be put together.
  run(3.1);
  say(level, '本店 免费 照明');
  expect(card()).toEqual([false, '你当我是灯泡？']);
});

test.each(['本店 按根 收费', '今天 按根 收费'])('%s wins, with no word on the card', async (phrase) => {
  const { level, events } = await play<Level_70>(70);
  say(level, phrase);
  // The win opens at 0.5 + 2 = 2.5 s: not yet at 2.4, but by 2.6.
  run(2.4);
  expect([level.saoHuaLabel.text, level.saoHuaNode.child('trueNode').active, events]).toEqual(['', true, []]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});
