/*
 * Plays the level by using things and tapping nodes, and checks which ending each order of steps
 * brings, then how the rat and the girl respond.
 */
import { expect, test } from 'vitest';
import type { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';
import { use } from '#test/kinds/adventures.ts';
import { dared } from '#test/kinds/stories.ts';
import { act, run, touch } from '#test/playing.ts';

/**
 * Thing, target and seconds to let pass. The time must outlast the script's own: pry needs 1.7 to
 * lift the lid and 1.2 more to judge it, 2.9 in all, hence 3.
 */
const uses = {
  bind: ['卫生纸', '妹子', 0.1],
  mark: ['朱砂', '棺材盖', 1.6],
  pry: ['十字镐', '棺材盖', 3],
  lock: ['十字镐', '门锁', 3.1],
  charge: ['炸药', '门', 0.1],
} as const;
// An empty list means play simply goes on: without cinnabar the lid stays shut, and with the ghost
// bound first the talisman is never wired.
test.each([
  ['lock bind mark pry', ['open gamesucess']],
  ['bind mark pry lock', ['open gamesucess']],
  ['bind pry lock', []],
  ['mark pry', ['restart']],
  ['lock talisman', ['restart']],
  ['lock bind talisman', ['restart']],
  ['bind lock talisman', []],
  ['charge candle', ['restart']],
])('%s ends in %j', async (road, end) => {
  const { level, events } = await dared<BagAdventure>(283, 3.5);
  for (const step of road.split(' ')) {
    if (step === 'talisman') act(level, '符咒');
    else if (step === 'candle') act(level, ['烛台', '炸药']);
    else {
      const [thing, on, seconds] = uses[step as keyof typeof uses];
      use(level, thing, on, seconds);
    }
  }
  // Longer than the slowest restart, which comes 4 seconds after the blast begins.
  run(5.2);
  expect(events).toEqual(end);
});

test('the rat dodges the shovel and not the swatter, and she eats it only raw', async () => {
  const { level, log } = await dared<BagAdventure>(283, 3.5);
  use(level, '铲子', '老鼠', 3.7);
  use(level, '苍蝇拍', '老鼠', 1);
  act(level, ['死老鼠', '烛台'], 0.2);
  touch(level, '烤老鼠', '妹子');
  expect(log.filter((sound) => sound.startsWith('我'))).toEqual(['我好像饿了', '我不吃熟的']);
});
