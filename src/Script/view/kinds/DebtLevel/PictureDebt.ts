import type { Node } from '#engine';
import { growCloseUp } from '#script/view/base/closeUp.ts';
import { DebtLevel } from './DebtLevel.ts';

/** A page of `growingPages` in front of the level: its scale, the seconds in which it grows, and what else happens then. */
export interface CloseUp {
  /** The overlay, where it bears another name than the clue; and which of its pages, where it has several. */
  overlay?: string;
  page?: string;
  to: number;
  seconds: number;
  opens?(): void;
}

/** A debt in the manner of a picture to search: finds stay and get a ring, and misses run down a clock that nobody sees. */
export class PictureDebt extends DebtLevel {
  override list: DebtLevel['list'] = 'itemData';
  override keepsFinds = true;
  override isPunishTime = true;
  override layout = {};
  override propRests = 0.5;

  /** Clues that have not been looked at closely yet. A tap opens the page, and the tap that closes it finds the clue. */
  closeUps: Record<string, CloseUp> = {};

  override OnAnswer(thing: Node): boolean {
    const closeUp = this.closeUps[thing.name];
    if (!closeUp) return super.OnAnswer(thing);
    const closed = (): void => {
      delete this.closeUps[thing.name];
      this.OnAnswer(thing);
    };
    growCloseUp(this.node.child(closeUp.overlay ?? thing.name), { ...closeUp, closed });
    closeUp.opens?.();
    return false;
  }
}
