import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { Level_28 } from '#script/view/kinds/JoinPieces/Level_28.ts';
import { finger, play, run } from '#test/playing.ts';

async function table() {
  const { level, log } = await play<Level_28>(28);
  const piece = (name: string): Node => level.ziFather.child(name);
  const names = (): string =>
    level.ziFather.children
      .map((child) => child.name)
      .sort()
      .join('');
  const carry = (name: string, to: Node, x = 0, y = 0): void => touchAt(piece(name), to, x, y);
  const split = (name: string): void => {
    tap(name);
    tap(name);
    run(0.6);
  };
  const tap = (name: string): void => touchAt(piece(name));
  return { level, log, piece, names, carry, tap, split };
}
/** A finger on a node, which it may take to a place beside another. */
function touchAt(node: Node, to?: Node, x = 0, y = 0): void {
  if (to) finger(node, to.toWorld({ x, y }));
  else finger(node);
  run(0.05);
}

test('pieces come apart and make others, or are pushed aside', async () => {
  const { names, piece, carry, tap, split } = await table();
  expect(names()).toBe([...'雪冷尘毛羽山'].sort().join(''));
  tap('雪');
  run(0.6); // too slow for a double tap
  tap('雪');
  expect(names()).toContain('雪');
  run(0.6);
  split('雪');
  split('冷');
  split('毛');
  expect(names()).toBe([...'雨彐冫令尘毛羽山'].sort().join(''));
  carry('令', piece('羽'), 20, 20);
  expect(names()).toBe([...'雨彐冫翎尘毛山'].sort().join(''));
  carry('毛', piece('山'), 10, 10);
  expect(Math.abs(piece('毛').x - piece('山').x)).toBeGreaterThan(100);
});

test('a piece can be taken while it still slides or grows', async () => {
  const { piece, carry, tap } = await table();
  for (const whole of '冷冷雪雪') tap(whole);
  carry('雨', piece('令'));
  tap('零');
  run(0.3);
  expect(piece('零').scale).toBe(1);
});

test('what is cleared away into a corner can all still be seen', async () => {
  const { level, piece, carry } = await table();
  const { width, height } = level.ziFather;
  for (const name of '毛山羽尘') carry(name, level.ziFather, width / 2 + 20, -height / 2 - 20);
  const places = [...'毛山羽尘'].map(piece);
  const gaps = places.flatMap((a, i) => places.slice(i + 1).map((b) => Math.hypot(a.x - b.x, a.y - b.y)));
  expect(Math.min(...gaps)).toBeGreaterThan(70);
});

test('the scale swaps pieces, and nothing else than the lightest wins', async () => {
  const { level, log, piece, carry, tap, split } = await table();
  const { x, y } = piece('羽');
  carry('毛', level.chengNode, 60, 0);
  carry('羽', level.chengNode);
  expect([piece('毛').x, piece('毛').y]).toEqual([x, y]);
  expect([level.chengLabel.text, log.at(-1)]).toEqual(['0.05克，差点飞了', 'cuowu']);
  carry('冷', level.chengNode);
  tap('冷');
  tap('冷');
  expect(piece('冷').parent).toBe(level.ziFather); // what is being weighed stays whole
  carry('冷', level.ziFather);
  expect(level.chengLabel.text).toBe('');
  run(1);
  split('冷');
  split('雪');
  carry('雨', piece('令'));
  carry('零', level.chengNode);
  run(5.8);
  expect(log).not.toContain('open gamesucess');
  run(0.3);
  expect(log).toContain('open gamesucess');
});
