import type { Player } from '#workbench';

/** Brings the glass over each of these and taps it there. */
export async function inspect(p: Player, ...things: readonly string[]): Promise<void> {
  const lens = () => p.level.toLocal(p.find('镜子').toWorld());
  for (const thing of things) {
    await p.drag(lens(), p.beside(thing, 0, 0));
    await p.shot(thing.replace(/.*\//, ''));
    await p.tap(lens());
  }
}
