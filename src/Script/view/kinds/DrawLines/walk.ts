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

/** Makes one mistake, then joins eight pairs in that way, with a picture halfway and at the end. */
export async function joinAll(p: Player, join: typeof link): Promise<void> {
  await join(p, 0, 2, 4, 6);
  await p.drag('itemList1/1_1/eventNode', p.beside('itemList2/3_2', 0, 0));
  await p.wait(0.3);
  await p.shot('half');
  await join(p, 1, 3, 5, 7);
  await p.wait(0.2);
  await p.shot('all');
}
