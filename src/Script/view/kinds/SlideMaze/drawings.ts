import { type Art, art, C, light, line, mix, oval, type Part, path, rect, word } from '#art/kit/index.ts';
import { CELL, Maze, MazeCellType, type MazeMap, STEPS } from './Maze.ts';
import { survey } from './survey.ts';

/** A cell's picture, drawn in a box of 45. It is a little larger, so that no seam shows between two. */
export const tile = (color: string, ...parts: (Part | string)[]): Art =>
  mix(CELL + 1, CELL + 1, rect(0, 0, CELL + 1, CELL + 1, color), ...parts);

/** What the player leaves behind in a slide; its broad end is the left one. */
export const streak = (color: string): Art =>
  art(120, 30, path('M0 0L120 15L0 30z', color, { opacity: 0.7 }) + path('M0 9L90 15L0 21z', light(0.8)));

export const bubble = art(
  70,
  70,
  oval(35, 35, 32, 32, 'rgba(255,226,110,.35)', { stroke: C.yellow, 'stroke-width': 4 }),
);

/** Two crossed plasters. */
export const plasters = art(
  24,
  24,
  line('M5 5l14 14M19 5L5 19', '#e0955c', 9) + line('M5 5l14 14M19 5L5 19', C.butter, 6) + oval(12, 12, 2, 2, C.red),
);

/** The board behind the start: how one moves, and what each danger does. */
export const notice = (
  frame: string,
  heading: string,
  ...rows: readonly (readonly [thing: Art, words: string])[]
): Art =>
  mix(
    400,
    76 + rows.length * 52,
    rect(0, 0, 400, 76 + rows.length * 52, frame, 16),
    rect(7, 7, 386, 62 + rows.length * 52, C.paper, 11),
    [word(heading, { size: 30, color: C.wine }), 200, 38],
    ...rows.flatMap(([thing, words], i): Part[] => {
      const label = word(words, { font: 'text', size: 22 });
      return [
        [thing, 46, 90 + i * 52, 44],
        [label, 82 + label.w / 2, 90 + i * 52],
      ];
    }),
  );

const INKS: Partial<Record<MazeCellType, string>> = {
  [MazeCellType.wall]: C.navy,
  [MazeCellType.spike]: C.orange,
  [MazeCellType.spawn]: C.violet,
  [MazeCellType.exit]: C.jade,
};
const WORDS = { 1: '右', 2: '左', 3: '上', 4: '下' };

/** The answer picture: the plan with the shortest way on it, and beside it the swipes in words. */
export function plan(map: MazeMap): Art {
  const maze = new Maze(map);
  const { way } = survey(maze);
  if (!way) throw new Error('no slides lead to the exit of this maze');
  const side = 460 / map.heng;
  const at = (cell: number): [number, number] => {
    const { x, y } = maze.placeOf(cell);
    return [(x / CELL + map.lie / 2) * side + 5, (map.heng / 2 - y / CELL) * side + 5];
  };
  const cells = Array.from({ length: map.heng * map.lie }, (_, cell) => {
    const [x, y] = at(cell);
    return rect(x - side / 2, y - side / 2, side + 0.5, side + 0.5, INKS[maze.ifItemType(cell)] ?? C.white);
  });
  const stops = [maze.start];
  for (const direction of way) stops.push(maze.slide(stops.at(-1) as number, direction).stop);
  const out = STEPS[way.at(-1) ?? 3];
  const said = way.map((direction, i) => WORDS[direction] + (i % 4 === 3 ? '\n' : ' ')).join('');
  return mix(
    556,
    470,
    cells.join(''),
    line(`M${stops.map(at).join('L')}l${out.x * side} ${-out.y * side}`, C.red, 6),
    oval(...at(maze.start), 10, 10, C.red),
    [word('从红点起', { size: 40, color: C.red }), 424, 40],
    [word(said.trim(), { font: 'text', size: 38, gap: 0.4 }), 424, 270],
  );
}
