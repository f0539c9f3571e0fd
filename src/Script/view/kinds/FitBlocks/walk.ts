/*
 * Solves a board for the walkthrough and takes pictures on the way. The solution is computed from
 * the same `WordBlocks` that the level is made from, and blocks are recognised by their letters.
 */
import { Label, type Node } from '#engine';
import { type Player, walk } from '#workbench';
import { FitBlocks } from './FitBlocks.ts';
import { IN_TRAY } from './tray.ts';
import { blockFile, charactersOf, groupedBy, placeOf, type WordBlocks } from './WordBlocks.ts';

const lettersOn = (block: Node): string =>
  block
    .all(Label)
    .map(({ text }) => text)
    .join('');

/** Clears the board and brings the blocks to their places, one after another; the walkthrough may look after each. */
async function fitAll(p: Player, board: WordBlocks, after?: (count: number) => Promise<void>): Promise<void> {
  const { ChooseNodeList } = p.level.need(FitBlocks);
  const blocks = [...ChooseNodeList.children];
  // A block at any other scale is lying on the board and is tapped back into the tray first.
  for (const block of blocks) if (block.scale !== IN_TRAY) await p.tap(block.child('di'));
  for (const [i, cells] of groupedBy(charactersOf(blockFile(board)), 'answerId').entries()) {
    const letters = cells.map(({ ziStr }) => ziStr).join('');
    // Requiring the tray's scale skips blocks already placed, so two with the same letters are
    // each used once.
    const block = blocks.find((block) => block.scale === IN_TRAY && lettersOn(block) === letters);
    if (block) await p.drag(block.child('di'), p.beside(`Layout/${placeOf(cells[0]!)}`, 0, 0));
    await after?.(i + 1);
  }
}

/** The walkthrough of a board. */
export const boardWalk = (board: WordBlocks) =>
  walk(async (p) => {
    await p.shot('board');
    await fitAll(p, board, async (count) => {
      await p.wait(0.6);
      // A board with fewer than three blocks gets no "half" picture.
      if (count === 3) await p.shot('half');
    });
    await p.shot('all');
  });
