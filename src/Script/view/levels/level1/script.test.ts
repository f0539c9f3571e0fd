/*
 * Plays the first level with simulated touches and time, and compares the log of sounds and the
 * nodes on the stage with what the rules of the riddles demand.
 */
import { expect, test } from 'vitest';
import { game, Label, type Node } from '#engine';
import type { level1 } from '#script/view/levels/level1/script.ts';
import { finger, play, run } from '#test/playing.ts';

const tileOf = (level: level1, character: string): Node =>
  level.answerContent.subtree().find(({ name }) => name === character) as Node;

test('a riddle is said again and again until it is solved; without a clue it shows 口', async () => {
  const { level, log } = await play<level1>(1);
  // The pause must equal `BREATH` in the script, so that the riddle is heard exactly twice.
  const round = (level.levelData.soundTime.咬 as number) + 1.5;
  run(round);
  finger(tileOf(level, '呆'), level.gameContent);
  expect(tileOf(level, '呆').active).toBe(true);
  // Without this node, and with no armature for 吵, `showClue` has only 口 left to write.
  level.aniContent.child('吵').destroy();
  finger(tileOf(level, '咬'), level.gameContent);
  // The solved character takes 0.4 + 0.5 + 0.5 = 1.4 seconds, so the next riddle has begun.
  run(1.5);
  expect(log).toEqual(['咬', '咬', '错误', '成功', '吵']);
  expect(level.gameContent.all(Label).map(({ text }) => text)).toEqual(['口']);
});

test('the right character springs back when it is let go too far off, or the drag is cancelled', async () => {
  const { level, log } = await play<level1>(1);
  const tile = tileOf(level, '咬');
  const [from, stage] = [tile.toWorld(), level.gameContent.toWorld()];
  // One more than `NEAR`, so this drop does not count.
  finger(tile, { x: stage.x + 201, y: stage.y });
  game.world.touches.down(from.x, from.y);
  game.world.touches.move(stage.x, stage.y);
  run(0.1);
  game.world.touches.cancel();
  expect([tile.x, tile.y, tile.active, log]).toEqual([0, 0, true, ['咬']]);
});
