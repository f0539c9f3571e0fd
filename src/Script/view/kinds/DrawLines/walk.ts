import type { Player } from '#workbench';

/** Draws the line of each of these pairs, by their places in the left column. */
export async function link(p: Player, ...pairs: number[]): Promise<void> {
  for (const i of pairs) await p.drag(`itemList1/${i}_1/eventNode`, p.beside(`itemList2/${i}_2`, 0, 0));
}

/** Taps each of these pairs, first on the left and then on the right. */
export async function tapPairs(p: Player, ...pairs: number[]): Promise<void> {
  for (const i of pairs) {
    await p.tap(`itemList1/${i}_1/eventNode`);
    await p.tap(`itemList2/${i}_2`);
  }
}
