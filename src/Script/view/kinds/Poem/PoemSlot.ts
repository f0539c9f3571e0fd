import { backOut, Component, type Label, type Node, scaleTo } from '#engine';

/** A place in the poem for one phrase. It knows the sticker whose words it shows, and gives it back when it gets another. */
export class PoemSlot extends Component {
  /** What belongs here. */
  phrase = '';
  label!: Label;
  /** Lies hidden in the tray as long as its words stand here. Null: a blank. */
  sticker: Node | null = null;

  override onLoad(): void {
    this.put(this.sticker);
  }

  /** The words that stand here; each sticker is called by its own. */
  get words(): string {
    return this.sticker?.name ?? '';
  }
  get isRight(): boolean {
    return this.words === this.phrase;
  }
  /** Is there room for these words, no more and no less? */
  fits(words: string): boolean {
    return words.length === this.phrase.length;
  }

  /** Shows a sticker's words in place of those before; null empties it. */
  put(sticker: Node | null): void {
    if (this.sticker) this.sticker.active = true;
    this.sticker = sticker;
    if (sticker) sticker.active = false;
    const { label, words } = this;
    label.text = words;
    label.node.scale = 1.3;
    label.node.run(scaleTo(0.2, 1, 1, backOut));
  }
}
