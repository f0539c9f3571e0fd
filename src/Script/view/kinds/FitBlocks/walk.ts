import type { Player } from '#workbench';
import { level_105 } from './level_105.ts';
import { charactersOf, groupedBy } from './WordBlocks.ts';

/** Brings the blocks to their places on the board, one after another, and lets the walkthrough look after each. */
export async function fitAll(p: Player, after: (count: number) => Promise<void> = async () => {}): Promise<void> {
  const { levelData, ChooseNodeList } = p.level.need(level_105);
  const blocks = [...ChooseNodeList.children];
  for (const [i, [first]] of groupedBy(charactersOf(levelData), 'answerId').entries()) {
    await p.drag(blocks[i]!.child('di'), p.beside(`Layout/${first!.yIndex}_${first!.xIndex}`, 0, 0));
    await after(i + 1);
  }
}
