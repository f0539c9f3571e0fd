import { backOut, Component, Label, type Node, scaleTo } from '#engine';

/** What of a tile is dragged; it lies hidden in the tray as long as its words stand in the poem. */
export const stickerOf = (tile: Node): Node => tile.child('Label');
/** The label with a tile's words. */
export const labelOf = (tile: Node): Label => tile.all(Label)[0] as Label;

/** A place in the poem for one phrase. It knows the tile whose words it shows, and gives it back when it gets another. */
export class PoemSlot extends Component {
  Label!: Label;
  /** Shows where the player must place something. */
  Line!: Node;

  /** What belongs here. */
  data = '';
  private KuangNode: Node | null = null;

  /** Makes room for a phrase: a blank, or one in which it stands for good. */
  setData(phrase: string, isBlank: boolean): void {
    const { node, Line } = this;
    this.data = phrase;
    Line.width = phrase.length * this.Label.fontSize + 14;
    Line.active = isBlank;
    node.width = Line.width + 6;
    this.Label.text = isBlank ? '' : phrase;
  }

  /** The words that stand here. */
  get words(): string {
    return this.Label.text;
  }
  get IsRight(): boolean {
    return this.words === this.data;
  }
  /** Is there room for these words, no more and no less? */
  fits(words: string): boolean {
    return words.length === this.data.length;
  }

  /** Shows a tile's words in place of those before; null empties it. */
  SetKuangNode(tile: Node | null): void {
    if (this.KuangNode) stickerOf(this.KuangNode).active = true;
    this.KuangNode = tile;
    if (tile) stickerOf(tile).active = false;
    this.Label.text = tile ? labelOf(tile).text : '';
    this.Label.node.setScale(1.3).run(scaleTo(0.2, 1, 1, backOut));
  }
}
