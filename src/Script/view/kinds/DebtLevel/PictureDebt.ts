import type { LayoutOptions } from '../FindPicture/layout.ts';
import { DebtLevel } from './DebtLevel.ts';

/** A debt in the manner of a picture to search: finds stay and get a ring, and misses run down a clock that nobody sees. */
export class PictureDebt extends DebtLevel {
  override list: DebtLevel['list'] = 'itemData';
  override keepsFinds = true;
  override isPunishTime = true;
  override layout: LayoutOptions = {};
  override propCooldown = 0.5;

  /** What the glass shows can be tapped beside it, too. */
  override start(): void {
    super.start();
    const hidden = this.lens?.hidden.children ?? [];
    this.checkNodeArray.push(...hidden.filter((thing) => !this.checkNodeArray.includes(thing)));
  }
}
