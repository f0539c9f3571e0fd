/*
 * Plays the level by taps, swipes and things from the bag, and checks what is held, what is heard
 * and how it ends, above all for steps in the wrong order and at the limits of time and distance.
 */
import { expect, test } from 'vitest';
import type { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';
import { held, use } from '#test/kinds/adventures.ts';
import { dared } from '#test/kinds/stories.ts';
import { act, run, swipe } from '#test/playing.ts';

test.each(['day', 'night'])('the bell before the rice loses by %s, and time is not up meanwhile', async (time) => {
  const { level, events } = await dared<BagAdventure>(282, 3.5);
  if (time === 'night') act(level, '黑猫', 3.1);
  // These two seconds would run out within the five that follow; the empty event list then shows
  // that the clock stood still.
  level.timeDie = 2;
  use(level, '铃铛', '留言', 5);
  expect([events, level.part('tips2').active]).toEqual([[], true]);
  run(0.5);
  expect(events).toEqual(['restart']);
});

test('the sword comes back before the blood, and wins ten seconds after it', async () => {
  const { level, events } = await dared<BagAdventure>(282, 3.5);
  act(level, '黑猫', 3.1);
  use(level, '桃木剑', '晚上棺材', 2.1);
  expect([held(level), level.part('tips1').active]).toEqual([['桃木剑'], true]);
  use(level, '黑狗血', '晚上棺材', 2.1);
  level.timeDie = 3;
  // Stops just short of ten seconds, and the next 0.3 carry it to 10.1: the win must fall between.
  use(level, '桃木剑', '晚上棺材', 9.8);
  expect(events).toEqual([]);
  run(0.3);
  expect(events).toEqual(['open gamesucess']);
});

test('the jar holds one bottle, and the hammer keeps its place through a night', async () => {
  const { level } = await dared<BagAdventure>(282, 3.5);
  act(level, '八卦镜', 0.9);
  use(level, '锤子', '白天瓦罐', 2);
  use(level, '水瓶', '宁采臣', 4.2);
  // The jar is already broken, so this blow must bring no second bottle.
  use(level, '锤子', '白天瓦罐', 2);
  act(level, '黑猫', 3.1);
  expect(held(level)).toEqual(['八卦镜', '空瓶']);
  act(level, '黑猫', 1);
  expect(held(level)).toEqual(['八卦镜', '锤子', '空瓶']);
});

test('the sealed door only knocks, and the hand must be pulled far', async () => {
  const { level, log } = await dared<BagAdventure>(282, 3.5);
  act(level, '黑猫', 3.1);
  act(level, '晚上门', 0.5);
  expect(log.at(-1)).toBe('敲门声');
  use(level, '童子尿', '晚上门', 2.6);
  act(level, '晚上门', 4.1);
  const after = (dx: number): string[] => {
    swipe(level.part('晚上屋里/门洞/鬼手'), dx * 0.6);
    run(1);
    return held(level);
  };
  // A pull to the left and one of 79 yield nothing, while 82 frees the toy.
  expect([after(-90), after(79), after(82)]).toEqual([[], [], ['玩偶']]);
});
