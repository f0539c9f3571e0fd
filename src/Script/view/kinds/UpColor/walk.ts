import type { Player } from '#workbench';

/** Takes a loose character to one of the points. */
export const drop = (p: Player, character: string, point: string): Promise<void> =>
  p.drag(`ziFather/${character}`, p.beside(`pointFather/${point}`, 0, 0));
