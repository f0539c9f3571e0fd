import type { Vec2 } from '#engine';
import type { Player } from '#workbench';
import type { WordBlocks } from './WordBlocks.ts';

/** Brings blocks, by their numbers, to their places on the board. */
export async function fit(p: Player, { board, blocks }: WordBlocks, ...numbers: number[]): Promise<void> {
  const columns = board[0]?.length ?? 0;
  for (const number of numbers) {
    const first = blocks.join('').indexOf(`${number}`);
    const character = board[Math.floor(first / columns)]?.[first % columns] ?? '';
    const block = p.find('ChooseNodeList').children.find((node) => node.children[0]?.name === character);
    const place = p.find('Layout').children[first];
    if (!block?.children[0] || !place) throw new Error(`there is no block ${number}`);
    const to: Vec2 = p.beside(place, 0, 0);
    await p.drag(block.children[0], to);
  }
}
