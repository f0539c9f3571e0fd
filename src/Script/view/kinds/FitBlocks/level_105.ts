/*
 * Builds a board at run time from the entries of its data file. Characters without a block are
 * written onto their places, the others are grouped into blocks that are laid out in the tray at
 * reduced scale. The words returned at the end cover both kinds, as a word may mix them.
 */
import { Label, type Node } from '#engine';
import { FitBlocks } from './FitBlocks.ts';
import { cellsOf, homesOf, IN_TRAY } from './tray.ts';
import { type BlockFile, charactersOf, type GridChar, groupedBy, placeOf, wordsOf } from './WordBlocks.ts';

/** Makes its printed characters and its blocks from its data file. */
export class level_105 extends FitBlocks {
  levelData!: BlockFile;
  /** Copied for each character that is printed on the board. */
  gameLabelBase!: Node;
  /** Copied for each block, and its cell "di" for each character on it. */
  choseNodeBase!: Node;

  protected override MakeMap(): Record<string, string[]> {
    const characters = charactersOf(this.levelData);
    for (const character of characters) if (character.answerId < 0) this.print(character);
    // The width of the first place serves as the distance between cells, so all places must be
    // equally wide and adjoin.
    const pitch = this.Layout.children[0]?.width ?? 0;
    const blocks = groupedBy(characters, 'answerId');
    // Homes come back in the order of the blocks, so index `i` fits both lists.
    homesOf(blocks, pitch, this.ChooseNodeList.height).forEach(({ x, y }, i) => {
      this.makeBlock(blocks[i] as GridChar[], pitch)
        .setPosition(x, y)
        .setScale(IN_TRAY);
    });
    return wordsOf(characters);
  }
  protected override announce(words: readonly string[]): number {
    const last = words[words.length - 1] as string;
    if (this.open.length) this.commentator?.remark(last);
    // Only the last of the words finished together sets the wait.
    return this.levelData.SoundTime?.[last] ?? 1;
  }

  private print(character: GridChar): void {
    const label = this.Layout.child(placeOf(character)).addChild(this.gameLabelBase.clone());
    Object.assign(label, { name: 'Label', active: true }).need(Label).text = character.ziStr;
  }
  private makeBlock(characters: readonly GridChar[], pitch: number): Node {
    const block = this.ChooseNodeList.addChild(this.choseNodeBase.clone());
    block.active = true;
    cellsOf(characters, pitch).forEach(({ x, y, ziStr }, i) => {
      // The copied block already has one "di" for its first character; further ones are cloned
      // from it and get their own text.
      const cell = i ? block.addChild(block.child('di').clone()) : block.child('di');
      cell.setPosition(x, y).child('Label').need(Label).text = ziStr;
    });
    return block;
  }
}
