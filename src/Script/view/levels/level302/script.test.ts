import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import { LevelData, ON_AIR } from '#script/view/levels/level302/data.ts';
import type { level_302 } from '#script/view/levels/level302/script.ts';
import { play, run, swipe, touch } from '#test/playing.ts';

function pull(fridge: Node, seconds: number, way: number): void {
  swipe(fridge, 0, -way, seconds);
  run(0.6);
}

test('the fridge door falls once, on its own map, for a long and hard pull; only then the fridge counts', async () => {
  const { level, log } = await play<level_302>(302);
  const fridge = level.part('map2/坏冰箱');
  const falls = (): number => log.filter((sound) => sound === '蹦').length;
  run(0.3);
  pull(fridge, 1.2, 80);
  for (const name of ON_AIR) touch(level, name);
  run(7);
  expect(level.part('progressNode').need(Label).text).toBe('(0/9)');
  pull(fridge, 0.8, 80);
  pull(fridge, 1.2, 40);
  touch(level, fridge);
  expect([falls(), level.answerNum]).toEqual([0, 6]);
  pull(fridge, 1.2, 80);
  pull(fridge, 1.2, 80);
  expect([falls(), level.answerNum]).toEqual([1, 6]);
  touch(level, fridge);
  expect(level.answerNum).toBe(7);
});

test('no bubble goes before its line is said', async () => {
  const { level } = await play<level_302>(302);
  const cut = LevelData.filter(({ str, soundTime }) => level.voice.seconds(str) > soundTime + 0.2);
  expect(cut.map(({ str, soundTime }) => [str, soundTime, level.voice.seconds(str)])).toEqual([]);
});
