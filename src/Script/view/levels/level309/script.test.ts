import { expect, test } from 'vitest';
import { Sprite } from '#engine';
import type { Level_309 } from '#script/view/levels/level309/script.ts';
import { act, play, ready, run, steps, touch } from '#test/playing.ts';

test.each([
  ['a stranger goes back, the partner still cooks', '喜>锅 鸡翅>锅 丸子>锅', ['四喜丸子']],
  ['the kettle comes second', '猪肉>锅 开水瓶>锅', ['水煮肉片']],
  ['the kettle is refused', '喜>锅 开水瓶>锅 猪肉>锅', []],
  ['bamboo is not for the pot, nor meatballs for the boy', '竹子>锅 丸子>小孩 喜>锅 丸子>锅', ['四喜丸子']],
  ['the bamboo leaves the pot alone', '喜>锅 竹子>小孩 丸子>锅', ['四喜丸子', '竹笋炒肉']],
])('%s', async (_, moves, dishes) => {
  const { level } = await play<Level_309>(309);
  level.content.scale = 0.28; // all of it is in reach
  for (const step of steps(moves)) act(level, step, 2.9);
  const icons = level.prop.children.flatMap(({ children }) => children.slice(0, 1));
  expect(icons.filter((icon) => !icon.need(Sprite).grey).map(({ name }) => name)).toEqual(dishes);
});

test('the clock waits for the first touch', async () => {
  const { level } = await ready<Level_309>(309, 3);
  touch(level, '锅');
  run(1);
  expect(level.time?.text).toBe('时间:998');
});
