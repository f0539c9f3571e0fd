import { expect, test } from 'vitest';
import type { Level_322 } from '#script/view/levels/level322/script.ts';
import { findClues } from '#test/kinds/stories.ts';
import { finger, ready, run, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

const MIDDLE = { x: 375, y: 667 };

async function atChoice() {
  const played = await ready<Level_322>(322, 8);
  const { level } = played;
  findClues(level, '费用单', '合照', '怀表', '病危通知');
  run(2.5);
  finger(MIDDLE);
  run(2);
  expect(level.part('儿子').active, 'the phone waits for the swap').toBe(false);
  finger(MIDDLE);
  run(4);
  touch(level, '果篮X');
  expect(level.answerCount, 'the son greets first').toBe(0);
  run(2.1);
  findClues(level, '果篮', '手串', '断角眼镜', '催婚短信');
  run(3.1);
  findClues(level, '保健品', '破衣服', '小孩子', '茧手');
  touch(level, '花瓶小');
  run(9.6);
  return played;
}

test.each([
  ['给儿子', 10, 'restart'],
  ['给女儿', 9, 'restart'],
  ['花瓶小', 4, 'open gamesucess'],
])('%s ends after %i s in %s, and nothing else does', async (way, seconds, end) => {
  const played = await atChoice();
  for (const part of [way, '花瓶小', '给儿子']) touch(played.level, part);
  expectAfter(played, seconds, end);
});
