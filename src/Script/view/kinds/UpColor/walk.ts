import type { Player } from '#workbench';

/** Takes a loose character to one of the points. */
export const drop = (p: Player, character: string, point: string): Promise<void> =>
  p.drag(`ziFather/${character}`, p.beside(`pointFather/${point}`, 0, 0));

/** The same for several in turn, each written as the character and then its point: "木柚子". One that is used up is passed over. */
export async function dropAll(p: Player, ...moves: readonly string[]): Promise<void> {
  for (const move of moves) {
    const loose = p.find('ziFather').children.find((tile) => tile.name === move[0] && tile.shown && tile.y < TRAY_TOP);
    if (loose) await p.drag(loose, p.beside(`pointFather/${move.slice(1)}`, 0, 0));
  }
}
const TRAY_TOP = -400;
