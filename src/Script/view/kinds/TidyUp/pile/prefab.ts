/** The parts of a room with a pile. Build time only. */
import { type Art, type Child, flat, type NodeSpec, node, pic } from '#art/prefab/index.ts';
import { arrows, mattress } from '../drawings.ts';

export type Places = readonly (readonly [x: number, y: number])[];

/** So wide a stack is drawn, wherever it lies. */
export const STACK = 104;
/** Places in a part where stacks will lie: each hidden until it has come. */
export const stacks = (stack: Art, ...places: Places): NodeSpec[] =>
  places.map(([x, y], i) => pic(`${i + 1}`, stack, x, y, STACK, { hidden: true }));
/** A `gapFor` a stack in each of these places. */
export const gaps = (gap: Art, ...places: Places): NodeSpec[] =>
  places.map(([x, y]) => pic('空', gap, x, y, STACK, { look: 'bare', z: -1 }));
/** Where stacks are safe, a gap shows each place until one lies there. */
export const slots = (stack: Art, gap: Art, ...places: Places): NodeSpec[] => [
  ...stacks(stack, ...places),
  ...gaps(gap, ...places),
];

interface Bed {
  /** The names of the pile, and of what the hand takes from it. */
  names: readonly [heap: string, stack: string];
  stack: Art;
  count: number;
  /** The place for a stack under the mattress. */
  under: readonly NodeSpec[];
  /** The middle of the bed, and of the pile on it. */
  x: number;
  pile: number;
  /** A `bedstead`, and the colour of its sheet. */
  frame: Art;
  sheet: string;
}

/** How many stacks lie in each row of the pile, from the bottom. */
const ROWS = [4, 4, 3, 3, 1, 1];
/** The middle of the mattress. */
const Y = -210;

/** A bed, the place under its mattress, the mattress with the pile and whatever else is on it, and the stack for the hand. */
export function bedWithPile({ names, stack, count, under, x, pile, frame, sheet }: Bed, onIt: readonly Child[]) {
  const places = ROWS.flatMap((wide, row) =>
    Array.from({ length: wide }, (_, i) => [(i - (wide - 1) / 2) * 66, row * 38 - 84] as const),
  );
  const heap = places
    .slice(0, count)
    .map(([x, y], i) => pic(`${i + 1}`, stack, x, y, STACK, { angle: ((i * 7) % 5) * 5 - 10 }));
  return {
    bed: [
      flat(frame, x, Y + 55, 720),
      node('钱床单', { at: [x - 190, Y + 10], size: [STACK * 1.7, (STACK * 1.7 * stack.h) / stack.w] }, under),
      pic('席梦思', mattress(sheet), x, Y, 660, { look: 'paper' }, [
        pic('箭头', arrows, 6, -63, 100, { look: 'bare' }),
        ...onIt,
        node(names[0], { at: [pile, 140] }, heap),
      ]),
    ],
    inHand: node(names[1], { at: [x + pile, Y + 150], size: [280, 250] }, [
      pic('图', stack, 0, 0, STACK, { hidden: true, scale: 1.3 }),
    ]),
  };
}
