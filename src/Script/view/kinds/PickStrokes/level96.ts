import type { Node } from '#engine';
import { PickStrokes } from './PickStrokes.ts';

/** One large character. */
export class level96 extends PickStrokes {
  /** Holds its strokes. */
  textNode!: Node;
  /** So many finds win. */
  answerNum = 20;

  protected readonly winsAfter: number = 1;

  get characters(): readonly Node[] {
    return [this.textNode];
  }
  get target(): number {
    return this.answerNum;
  }
  protected get middle(): Node {
    return this.textNode;
  }
}
