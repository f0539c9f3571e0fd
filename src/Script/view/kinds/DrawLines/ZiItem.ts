import { Component, type Label } from '#engine';

/** A tile with a word on it. */
export class ZiItem extends Component {
  zi!: Label;
  /** Its number, for a level that counts its tiles. */
  itemIndex = 0;

  /** Writes the word. */
  setItemZi(text: string): void {
    this.zi.text = text;
  }
}
