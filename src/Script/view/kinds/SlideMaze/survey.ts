import { Direction } from '#script/view/base/touch/TouchDirectionControl.ts';
import type { Maze } from './Maze.ts';

/** Every cell in which a player can stop who begins at `from`, and the fewest swipes to the exit, if there are any. */
export function survey(maze: Maze, from = maze.start): { stops: number[]; way: Direction[] | null } {
  const ways = new Map<number, Direction[]>([[from, []]]);
  let way: Direction[] | null = null;
  for (const [cell, swipes] of ways) {
    for (const direction of Object.values(Direction)) {
      const { stop, escapes } = maze.slide(cell, direction);
      if (escapes) way ??= [...swipes, direction];
      else if (!ways.has(stop)) ways.set(stop, [...swipes, direction]);
    }
  }
  return { stops: [...ways.keys()], way };
}
