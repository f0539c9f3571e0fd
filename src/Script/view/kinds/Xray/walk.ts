import { clamp } from '#engine';
import type { Player } from '#workbench';

/** So far from the middle the lens scrolls the scene, and is still on the screen. */
const REACH = 335;

/** Takes the lens to a thing; to one beyond the screen by holding it at the edge. */
export async function lookAt(p: Player, thing: string): Promise<void> {
  await p.down('maskItem');
  const lens = p.beside('maskItem', 0, 0); // it may lie in a corner of the screen
  await p.move({ x: clamp(lens.x, -REACH, REACH), y: lens.y - 30 * Math.sign(lens.y) }, 0.05);
  for (let tries = 0; tries < 20; tries++) {
    const { x, y } = p.beside(thing, 0, 0);
    await p.move({ x: clamp(x, -REACH, REACH), y }, 0.2);
    if (Math.abs(p.beside(thing, 0, 0).x - p.beside('maskItem', 0, 0).x) < 20) break;
  }
  await p.up();
}

/** Looks at each thing, points it out and listens to what is said; the one to `shoot` has its picture taken. */
export async function uncover(p: Player, things: readonly string[], shoot: readonly string[] = []): Promise<void> {
  for (const thing of things) {
    await lookAt(p, thing);
    await p.tap(p.beside(thing, 0, 0));
    await p.wait(0.4);
    if (shoot.includes(thing)) await p.shot(thing);
  }
}
