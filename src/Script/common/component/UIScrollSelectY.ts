import type { Node } from '#engine';
import { ScrollSelect } from './ScrollSelect.ts';

/** A wheel whose items stand one above the other, each above the one before it. */
export class UIScrollSelectY extends ScrollSelect {
  /** From one item to the next. */
  deltaY = 100;
  /** Changes nothing: items off the centre are always paler. */
  isChangeOpacity = false;

  protected readonly axis = 'y';
  protected get spacing(): number {
    return this.deltaY;
  }

  /** Puts an item at a height, as the wheel does. */
  _checkChildY(item: Node, y: number): void {
    this.place(item, y);
  }
}
