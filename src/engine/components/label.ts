import { Component } from '../core/component.ts';
import { defineProperties } from '../core/properties.ts';
import { evenRows, wrap } from './line-breaks.ts';
import { type FontName, LINE } from './text-measure.ts';

const SMALLEST = 8;
/** No line is begun for the sake of a pause: the letters have that size because so many fit. */
const ANOTHER = 1e4;

/** Text of one look; its colour is the node's. */
export class Label extends Component {
  declare text: string;
  declare fontSize: number;
  declare font: FontName;
  declare bold: boolean;
  declare align: 'left' | 'center' | 'right';
  /** From one line to the next; 0 takes what suits the font size. */
  declare lineHeight: number;
  /**
   * 'none': the node takes the text's size; 'wrap': it keeps its width and takes the height; 'shrink': the letters get
   * smaller until they fit it, in lines of much the same length.
   */
  declare overflow: 'none' | 'wrap' | 'shrink';
  /** Width of the outline. */
  declare outline: number;
  declare outlineColor: number;

  /** The text as it is broken into lines; they stand in the middle of the node's height. */
  lines: readonly string[] = [];
  /** The size in which the letters are drawn: the font size, or what it was shrunk to. */
  drawnSize = 0;
  /** From one line to the next as drawn. */
  lineStep = 0;

  private fitting = false;

  override onChange(): void {
    this.fit();
  }
  override onResize(): void {
    this.fit();
  }

  private fit(): void {
    if (this.fitting) return;
    this.fitting = true;
    const { node, overflow } = this;
    const width = this.lay(this.fontSize);
    if (overflow === 'none') node.width = width;
    if (overflow !== 'shrink') node.height = this.lines.length * this.lineStep;
    else {
      if (!this.fits(width)) this.shrink();
      this.balance();
    }
    this.fitting = false;
  }

  /** Finds the largest whole size that fits. */
  private shrink(): void {
    let [low, high] = [Math.min(SMALLEST, this.fontSize), this.fontSize];
    while (high - low > 1) {
      const middle = Math.floor((low + high) / 2);
      if (this.fits(this.lay(middle))) low = middle;
      else high = middle;
    }
    this.lay(low);
  }

  /** Makes lines of much the same length, which end where one would pause: 暖气 over 手风琴, not 暖气手风 over 琴. */
  private balance(): void {
    const { text, font, bold, lines, drawnSize: size, node } = this;
    if (lines.length < 2 || text.includes('\n')) return;
    const lengthOf = (line: string): number => wrap(line, { font, bold, size }).width / size;
    const even = evenRows(text, node.width / size, lengthOf, ANOTHER);
    if (even && even.length <= lines.length) this.lines = even;
  }

  /** Breaks the lines for a size of letters, within so much room, and gives the width of the longest. */
  private lay(size: number, room = this.node.width): number {
    const { text, font, bold, overflow } = this;
    const max = overflow === 'none' || room === 0 ? undefined : room;
    const laid = wrap(text, { font, bold, size }, max, overflow === 'shrink');
    this.lines = laid.lines;
    this.drawnSize = size;
    this.lineStep = (this.lineHeight || this.fontSize * LINE) * (size / this.fontSize);
    return laid.width;
  }

  private fits(width: number): boolean {
    const { node, lines, lineStep, drawnSize } = this;
    const height = (lines.length - 1) * lineStep + drawnSize;
    return (node.width === 0 || width <= node.width) && (node.height === 0 || height <= node.height);
  }
}
defineProperties(Label, {
  text: '',
  fontSize: 40,
  font: 'text',
  bold: false,
  align: 'center',
  lineHeight: 0,
  overflow: 'none',
  outline: 0,
  outlineColor: 0x000000,
});
