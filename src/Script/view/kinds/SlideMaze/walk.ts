import type { Player } from '#workbench';
import { Level158 } from './Level158.ts';
import { STEPS } from './Maze.ts';
import { survey } from './survey.ts';

/** Seconds that a practised player takes between two swipes. */
const BREATH = 0.15;

/** Takes the shortest way out from where the player is, with a picture after each swipe whose number is in `shots`. */
export async function escapeMaze(p: Player, shots: Record<number, string> = {}): Promise<void> {
  await p.ready();
  const { maze, defMeIndex } = p.level.need(Level158);
  for (const [i, direction] of (survey(maze, defMeIndex).way ?? []).entries()) {
    await p.swipe({ x: 0, y: -300 }, STEPS[direction].x * 120, STEPS[direction].y * 120);
    await p.wait(BREATH);
    const shot = shots[i + 1];
    if (shot) await p.shot(shot);
  }
}
