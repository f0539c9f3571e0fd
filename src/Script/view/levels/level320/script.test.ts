import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import type { Level_320 } from '#script/view/levels/level320/script.ts';
import { ready, touch } from '#test/playing.ts';

test('what a name reveals comes with that name, on its own figure', async () => {
  const { level } = await ready<Level_320>(320, 0.6);
  touch(level, 'roleProp/女人', '男人');
  touch(level, 'roleProp/男人', '男人');
  expect(level.part('上半身').active).toBe(false);
  touch(level, 'roleProp/女人', '女人');
  expect(level.part('上半身').active).toBe(true);
});

test('what is no clue gets a thought', async () => {
  const { level } = await ready<Level_320>(320, 0.6);
  for (const role of ['女人', '男人']) touch(level, `roleProp/${role}`, role);
  touch(level, '招聘');
  const [label] = (level.tips as Node).all(Label);
  expect([label?.text, level.answerCount]).toEqual([level.story[0].asides.招聘, 0]);
});
