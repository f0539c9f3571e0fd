import { type Art, ring } from '#art/kit/index.ts';
import { type Child, type NodeOptions, type NodeSpec, pic } from '../node.ts';

/**
 * Something to be found: its picture and the hidden ring "Circle" around it. Its icon "img/w" + name and its place in the
 * answer picture come by themselves.
 */
export const answer = (
  name: string,
  art: Art,
  x: number,
  y: number,
  width: number,
  { pen, ...options }: NodeOptions & { /** The ring's colour, where red would not show. */ pen?: string } = {},
  children: readonly Child[] = [],
): NodeSpec => pic(name, art, x, y, width, options, [...children, circle(width, (width * art.h) / art.w, 0, 0, pen)]);

/** The room that the hint popup has for an answer picture. */
export const ANSWER_ROOM = [556, 470] as const;

/** So much room the pen needs around a thing. */
const PEN = 36;

/** The teacher's red pen around a thing of that size; for answers that are built in another way. One picture serves for all. */
export const circle = (width: number, height: number, x = 0, y = 0, pen?: string): NodeSpec =>
  pic('Circle', ring(pen), x, y, undefined, {
    size: [width + PEN, height + PEN],
    look: 'bare',
    hidden: true,
  });

/** A place on the picture that counts as an answer and has no picture of its own. Its icon must be given under `pictures`. */
export const spot = (name: string, x: number, y: number, width: number, height = width): NodeSpec => ({
  name,
  at: [x, y],
  size: [width, height],
  children: [circle(width, height)],
});
