/** For the walkthroughs of tidy-ups: a hand that finds its way through a room wider than the screen. */
import type { Vec2 } from '#engine';
import type { Player } from '#workbench';

/** From the middle of the screen: what can be reached well, and where the room moves on under what is carried. */
const NEAR = 250;
const EDGE = 335;
/** What a rest at the edge moves the room by. */
const STEP = 150;

/** Pulls the room along by its ceiling until that part of it can be reached. */
export async function find(p: Player, name: string): Promise<void> {
  const ceiling = p.find('房间').height / 2 - 40;
  const off = (): number => p.beside(name, 0, 0).x;
  for (let tries = 0; Math.abs(off()) > NEAR && tries < 6; tries++) {
    const half = Math.max(-300, Math.min(300, off() / 2));
    await p.drag(p.beside('房间', half, ceiling), p.beside('房间', -half, ceiling));
  }
}

/** Carries a thing to another part of the room. */
export async function carry(p: Player, thing: string, to: string): Promise<void> {
  await find(p, thing);
  const { x } = p.beside(to, 0, 0);
  const rests = Math.max(0, Math.ceil((Math.abs(x) - NEAR) / STEP));
  const edge = (i: number): Vec2 => p.beside('房间', EDGE * Math.sign(x), (i % 2) * 40);
  await p.drag(thing, ...Array.from({ length: rests }, (_, i) => edge(i)), to);
}
