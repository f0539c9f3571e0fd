import { distanceToLine, type Vec2 } from '#engine';
import type { Player } from '#workbench';
import { level_99 } from './level_99.ts';

/** Picks strokes one after another: `pick(p, '悟 4 5 6 7')`. */
export async function pick(p: Player, strokes: string): Promise<void> {
  const [character = '', ...numbers] = strokes.split(' ');
  const level = p.level.need(level_99);
  const place = (n: string): Vec2 =>
    level.textListContent.child(character).toWorld(clearPlace(level, `${character}${n}`));
  for (const n of numbers) await p.tap(p.level.toLocal(place(n)));
}

/** Picks strokes and says that they write a character, for each find. */
export async function find(p: Player, ...finds: string[]): Promise<void> {
  for (const strokes of finds) {
    await pick(p, strokes);
    await p.tap('commitBtn');
  }
}

/** Where on a stroke a finger is farthest from all others of its character, in that character's coordinates. */
export function clearPlace({ lines }: level_99, id: string): Vec2 {
  const others = Object.entries(lines).filter(([other]) => other.startsWith(id.charAt(0)) && other !== id);
  const segments = (line: readonly Vec2[]) => line.slice(1).map((to, i) => [line[i]!, to] as const);
  const room = (at: Vec2) =>
    Math.min(...others.flatMap(([, line]) => segments(line).map(([a, b]) => distanceToLine(at, a, b))));
  const places = segments(lines[id] ?? []).flatMap(([a, b]) =>
    [0.1, 0.3, 0.5, 0.7, 0.9].map((k) => ({ x: a.x + (b.x - a.x) * k, y: a.y + (b.y - a.y) * k })),
  );
  return places.reduce((best, place) => (room(place) > room(best) ? place : best));
}
