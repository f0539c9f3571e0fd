import type { Node } from '#engine';
import { DebtLevel } from './DebtLevel.ts';
import { asksForTap } from './tools.ts';

/** A debt in the manner of a picture to search: finds stay and get a ring, and misses run down a clock that nobody sees. */
export class PictureDebt extends DebtLevel {
  override list: DebtLevel['list'] = 'itemData';
  override keepsFinds = true;
  override isPunishTime = true;
  override layout = {};
  override propRests = 0.5;

  /** What the glass shows can be tapped beside it, too, and asks for that. */
  override start(): void {
    super.start();
    const hidden = this.lens?.hidden.children ?? [];
    this.checkNodeArray.push(...hidden.filter((thing) => !this.checkNodeArray.includes(thing)));
    for (const thing of hidden) {
      thing.on('seen', () => thing.find('Circle')?.active === false && thing.run(asksForTap()));
    }
  }
  /** Its ring shows also when the glass has gone on, unless another scene can come after this one. */
  protected override found(thing: Node): void {
    super.found(thing);
    if (thing.parent !== this.lens?.hidden || this.gameData.length) return;
    const ring = this.showImg.addChild(thing.child('Circle').clone());
    ring.setPosition(thing.x, thing.y);
    this.pass(ring);
  }
}
