/** What more than one of the skits does. */
import { type Action, type Node, sequence, turnBy } from '#engine';
import type { Story } from './data.ts';

/** Rocks to both sides by so many degrees. */
export const rock = (degrees: number): Action =>
  sequence(turnBy(0.05, degrees), turnBy(0.1, -2 * degrees), turnBy(0.05, degrees));

/** A stream runs: its two pictures take turns. */
export function trickle(story: Story, stream: Node): void {
  let state = 0;
  story.schedule(() => story.setState(stream, ++state % 2), 0.2, 20);
}

/** A thing that has come to light flies into the bag, unheard. */
export function gain(story: Story, thing: Node, done?: () => void): void {
  thing.active = true;
  story.bag.pickUp(thing, { sound: null, done });
}
