import { ScrollSelect } from './ScrollSelect.ts';

/** A wheel whose items stand side by side, each to the right of the one before it. */
export class UIScrollSelectX extends ScrollSelect {
  /** From one item to the next. */
  deltaX = 100;

  protected readonly axis = 'x';
  protected get spacing(): number {
    return this.deltaX;
  }
}
