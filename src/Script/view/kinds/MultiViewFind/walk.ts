import type { Player } from '#workbench';

/** Picks a prop up in the picture, and opens its view. */
export async function lookThrough(p: Player, prop: string): Promise<void> {
  await p.tap(`基础/${prop}`);
  await p.wait(0.6);
  await p.tap(`btnFather/${prop}`);
}

/** Drags the magnifier over a thing that only it shows, and taps it there. */
export async function magnify(p: Player, thing: string): Promise<void> {
  const there = p.beside(`fatherNode/${thing}`, 0, 0);
  await p.down(p.beside('maskNode', 0, 0));
  await p.move(there, 1);
  await p.up();
  await p.tap(there);
}
