import { Label, type Node } from '#engine';
import type { Player } from '#workbench';
import { level_105 } from './level_105.ts';
import { IN_TRAY } from './tray.ts';
import { charactersOf, groupedBy } from './WordBlocks.ts';

const lettersOn = (block: Node): string =>
  block
    .all(Label)
    .map(({ text }) => text)
    .join('');

/** Clears the board and brings the blocks to their places, one after another; the walkthrough may look after each. */
export async function fitAll(p: Player, after?: (count: number) => Promise<void>): Promise<void> {
  const { levelData, ChooseNodeList } = p.level.need(level_105);
  const blocks = [...ChooseNodeList.children];
  for (const block of blocks) if (block.scale !== IN_TRAY) await p.tap(block.child('di'));
  for (const [i, cells] of groupedBy(charactersOf(levelData), 'answerId').entries()) {
    const letters = cells.map(({ ziStr }) => ziStr).join('');
    const block = blocks.find((block) => block.scale === IN_TRAY && lettersOn(block) === letters);
    if (block) await p.drag(block.child('di'), p.beside(`Layout/${cells[0]!.yIndex}_${cells[0]!.xIndex}`, 0, 0));
    await after?.(i + 1);
  }
}
