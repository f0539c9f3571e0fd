import { distance } from '#engine';
import type { Player } from '#workbench';

/** So near to a thing the glass shows it, and so near to the window's edge it does not go. */
const NEAR = 20;
const RIM = 90;

/** Taps each of these, wherever in the picture it is. */
export async function find(p: Player, ...things: readonly string[]): Promise<void> {
  for (const thing of things) await p.tap(thing);
}
/** Brings the glass over each of these and taps it there. */
export async function inspect(p: Player, ...things: readonly string[]): Promise<void> {
  const lens = () => p.level.toLocal(p.find('镜子').toWorld());
  for (const thing of things) {
    const window = p.find('showMask');
    const { y } = window.toLocal(p.find(thing).toWorld());
    const beyond = Math.abs(y) + RIM - window.height / 2;
    // A shorter way would be a tap.
    if (beyond > 0) await p.swipe(window, 0, -Math.sign(y) * Math.max(beyond, RIM));
    // Near the window's edge it takes only short steps.
    const place = p.beside(thing, 0, 0);
    for (let tries = 0; tries < 4 && distance(lens(), place) > NEAR; tries++) await p.drag(lens(), place);
    await p.shot(thing.replace(/.*\//, ''));
    await p.tap(lens());
  }
}
