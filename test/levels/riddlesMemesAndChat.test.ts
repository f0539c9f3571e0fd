/*
 * Plays a riddle of characters, a game of phrases built from tiles, and a chat in which answers
 * are typed. The tests look up tiles by their character and touch them, then compare the row, the
 * sounds and the time left. Many of them make a wrong move first and go on from there, as what the
 * level restores after it is the point. Level data are exchanged in places to reach a case that
 * the normal course doesn't show.
 */
import { expect, test } from 'vitest';
import { game, Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { level1 } from '#script/view/levels/level1/script.ts';
import type { level7 } from '#script/view/levels/level7/script.ts';
import { Answer_level7, answerNode_level7 } from '#script/view/levels/level7/tiles.ts';
import type { Level_169 } from '#script/view/levels/level169/script.ts';
import { finger, play, run } from '../playing.ts';

/**
 * Searches the whole tree below answerContent, as the tiles need not be its direct children, and
 * takes the first with that name.
 */
const tileOf = (level: level1, character: string): Node =>
  [...level.answerContent.walk()].find(({ name }) => name === character) as Node;

test('a riddle is said again and again until it is solved; without a clue it shows 口', async () => {
  const { level, heard } = await play<level1>(1);
  // The riddle is repeated after its own length and a pause of 1.5 s, so one such round gives 咬
  // twice.
  const round = (level.levelData.soundTime.咬 as number) + 1.5;
  run(round);
  finger(tileOf(level, '呆'), level.gameContent);
  // The next riddle loses its clue before it is reached, which forces the level to show 口 in its
  // place.
  level.aniContent.child('吵').destroy();
  finger(tileOf(level, '咬'), level.gameContent);
  run(1.5);
  expect(heard).toEqual(['咬', '咬', '错误', '成功', '吵']);
  expect(level.gameContent.all(Label).map(({ text }) => text)).toEqual(['口']);
});

test('the right character springs back when it is let go too far off, or the drag is cancelled', async () => {
  const { level, heard } = await play<level1>(1);
  const tile = tileOf(level, '咬');
  const [from, stage] = [tile.toWorld(), level.gameContent.toWorld()];
  // 201 to the side of the stage is already too far to count.
  finger(tile, { x: stage.x + 201, y: stage.y });
  // The touch is made by hand because it must end in a cancel. It lies right on the stage by then,
  // so letting go would have solved the riddle.
  game.world.touches.down(from.x, from.y);
  game.world.touches.move(stage.x, stage.y);
  run(0.1);
  game.world.touches.cancel();
  expect([tile.x, tile.y, tile.active, heard]).toEqual([0, 0, true, ['咬']]);
});

test('a gap in the row is filled first, a wrong phrase is built anew, and few characters make a small pool', async () => {
  const { level } = await play<level7>(7);
  const row = () => level.node.all(Answer_level7).map(({ label }) => label.text);
  const spell = (characters: string): void => {
    for (const character of characters) {
      // A character that is no longer among the tiles leads to a touch on the level's own node
      // instead.
      finger(level.node.all(answerNode_level7).find(({ label }) => label.text === character)?.node ?? level.node);
      run(0.25);
    }
  };
  spell('吃瓜众');
  // Taking 瓜 out leaves the second place empty, and 群 goes there rather than to the free fourth
  // place.
  finger(level.answerContent1.child('Answer1'));
  spell('群');
  expect(row()).toEqual(['吃', '群', '众', '']);
  // With this single phrase of four characters the pool has four tiles when it is built again.
  level.levelData = { Answer: ['吃瓜群众'], SoundTime: {} };
  spell('瓜');
  // The row is full and wrong at this point, so a tap on its first tile no longer takes it out.
  // Within a second it is emptied and the same phrase starts over.
  finger(level.answerContent1.child('Answer0'));
  expect(row().join('')).toBe('吃群众瓜');
  run(1);
  expect([row().join(''), level.NowIndex, level.answerContent2.children.length]).toEqual(['', 0, 4]);
});

test.each([
  ['nothing typed is wrong, and free', '', 999, 0],
  ['the wrong order costs time', '吗在', 994, 0],
  ['half of it costs time', '在', 994, 0],
  ['what is typed beyond the boxes is ignored', '在吗哥', 999, 1],
])('chat: %s', async (_, typed, seconds, index) => {
  const { level } = await play<Level_169>(169);
  for (const glyph of typed) finger(level.touchNode.child(glyph));
  // A wrong answer takes 5 s from 999, which gives 994, and half an answer is treated as wrong.
  // With nothing typed no time is lost.
  finger(level.submitBtn);
  // Deleting right after sending has no effect: what was typed stays until the level clears it
  // itself. 在吗哥 is held as 在吗, as there are two boxes.
  finger(level.deleteBtn);
  expect(level.fontArr.join('')).toBe(typed.slice(0, 2));
  run(0.55);
  expect([level.timeDie, level.index, level.fontArr]).toEqual([seconds, index, []]);
});

test('chat: the answer shows how pictures are read, and time runs out', async () => {
  const { level, told, dare } = await play<Level_169>(169);
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect(level.content.child('menuItem1/box/马/Circle').shown).toBe(true);
  // The wrong answer costs 5 s, more than the 4 s left, so it ends the time by itself.
  level.timeDie = 4;
  finger(level.touchNode.child('哥'));
  finger(level.submitBtn);
  dare(false);
  expect(told).toEqual(['open gameconfirm', 'restart']);
});
