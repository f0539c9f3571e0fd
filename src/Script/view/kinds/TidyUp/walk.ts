/** For the walkthroughs of tidy-ups: a hand that finds its way through a room wider than the screen. */
import type { Vec2 } from '#engine';
import type { Player } from '#workbench';

/** What can be reached well, from the middle of the screen. */
const NEAR = 250;
/** So far inside the window's side the room moves on under what is carried. */
const INSIDE = 32;
/** What a rest at the edge moves the room by, and how much less the first one does. */
const STEP = 150;
const FIRST = 144;

/** Pulls the room along by its ceiling until that part of it can be reached. */
export async function find(p: Player, name: string): Promise<void> {
  const ceiling = p.find('房间').height / 2 - 40;
  const off = (): number => p.beside(name, 0, 0).x;
  for (let tries = 0; Math.abs(off()) > NEAR && tries < 6; tries++) {
    const half = Math.max(-300, Math.min(300, off() / 2));
    await p.drag(p.beside('房间', half, ceiling), p.beside('房间', -half, ceiling));
  }
}

/** Taps a part of the room, and waits until it can be touched again. */
export async function tap(p: Player, name: string): Promise<void> {
  await find(p, name);
  await p.tap(name);
  await p.wait(0.3);
}

/** Pushes a part of the room aside. */
export async function push(p: Player, name: string, dx: number, dy = 0): Promise<void> {
  await find(p, name);
  await p.swipe(name, dx, dy);
  await p.wait(0.4);
}

/** Calls him too early, and sees him come. Then everything begins anew. */
export async function getCaught(p: Player): Promise<void> {
  await p.wait(1);
  await p.tap('收拾好了');
  await p.wait(1.2);
  await p.shot('caught');
  await p.ready();
}

/** Carries a thing to another part of the room. */
export async function carry(p: Player, thing: string, to: string): Promise<void> {
  await find(p, thing);
  const { x } = p.beside(to, 0, 0);
  const rests = Math.abs(x) > NEAR ? Math.ceil((Math.abs(x) - NEAR + FIRST) / STEP) : 0;
  const side = Math.sign(x) * (p.find('房间').width / 2 - INSIDE);
  const edge = (i: number): Vec2 => p.beside('房间', side, (i % 2) * 40);
  await p.drag(thing, ...Array.from({ length: rests }, (_, i) => edge(i)), to);
}

/** Takes so many stacks from a pile to one place, and waits for each to land. */
export async function stow(p: Player, stack: string, to: string, times = 1): Promise<void> {
  for (let i = 0; i < times; i++) {
    await carry(p, stack, to);
    await p.wait(0.35);
  }
}
