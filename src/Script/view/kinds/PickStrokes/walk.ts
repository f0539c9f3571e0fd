import { distanceToLine, type Node, type Vec2 } from '#engine';
import type { Player } from '#workbench';
import { PickStrokes } from './PickStrokes.ts';
import { type Finds, setsOf } from './StrokeAnswerData.ts';

/** Picks strokes one after another: `pick(p, '悟 4-7')`. */
export async function pick(p: Player, way: string): Promise<void> {
  const level = p.level.need(PickStrokes);
  for (const id of setsOf(way)[0] ?? []) await p.tap(p.level.toLocal(placeOf(level, id)));
}

/** Picks strokes and says that they write a character, for each find. */
export async function find(p: Player, ...ways: string[]): Promise<void> {
  for (const way of ways) {
    await pick(p, way);
    await p.tap('commitBtn');
  }
}

/** Wins as the answer picture says: with the first of the finds, each in its first way. */
export async function findEnough(p: Player, finds: Finds): Promise<void> {
  const ways = Object.values(finds).map(([, way = '']) => way);
  const last = p.level.need(PickStrokes).target - 1;
  await find(p, ...ways.slice(0, last));
  await p.wait(0.7);
  await pick(p, ways[last] ?? '');
  await p.shot('last');
  await p.tap('commitBtn');
  if (!p.level.find('aniNode')) return;
  await p.wait(1.4);
  await p.shot('ending');
}

/** The large character that has this stroke. */
export const characterOf = (level: PickStrokes, id: string): Node =>
  level.characters.find((character) => character.find(id)) as Node;

/** Where on the screen a finger on this stroke is farthest from all others of its character. */
export function placeOf(level: PickStrokes, id: string): Vec2 {
  const { lines } = level;
  const others = Object.entries(lines).filter(([other]) => other.startsWith(id.charAt(0)) && other !== id);
  const segments = (line: readonly Vec2[]) => line.slice(1).map((to, i) => [line[i]!, to] as const);
  const room = (at: Vec2) =>
    Math.min(...others.flatMap(([, line]) => segments(line).map(([a, b]) => distanceToLine(at, a, b))));
  const places = segments(lines[id] ?? []).flatMap(([a, b]) =>
    [0.1, 0.3, 0.5, 0.7, 0.9].map((k) => ({ x: a.x + (b.x - a.x) * k, y: a.y + (b.y - a.y) * k })),
  );
  return characterOf(level, id).toWorld(places.reduce((best, place) => (room(place) > room(best) ? place : best)));
}
