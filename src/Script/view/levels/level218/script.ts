import type { Node } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

export const SEARCH = '如何遇见高富帅';

/** Her boyfriend is at the door, and takes her for a delicate reader who cooks. */
export class Level_218 extends Level_52 {
  override levelNum = 1;
  /** The quilt and what lies under it; the computer's screen and the page that is open on it. */
  tempNode1!: Node;
  tempNode2!: Node;
  tempNode3!: Node;
  tempNode4!: Node;

  override clock: ClockOptions = { unit: '' };
  override layout: LayoutOptions = { side: 15, spacing: 40 };
  override maxImageScale = 1;
  override needsRing = false;

  protected override setUp(): void {
    this.tempNode1.on('touchend', this.onClickTemp1, this);
    this.tempNode3.once('touchend', this.onClickTemp2, this);
    this.tempNode4.on('touchend', this.onClickTemp3, this);
    this.part('氛围灯').once('found', (lamp: Node) => void (lamp.child('灯光').active = false));
  }

  protected override card({ name }: Node): { name: string; nameLabel: string } {
    return { name, nameLabel: name.replace('前任飞', '前任\n飞') }; // or else its line would end within a word
  }

  /** Lifts the quilt. */
  onClickTemp1(): void {
    this.tempNode1.active = false;
    this.tempNode2.active = true;
  }
  /** Wakes the computer. */
  onClickTemp2(): void {
    this.tempNode4.active = true;
  }
  /** Closes the page, and puts a better one in its place. */
  onClickTemp3(): void {
    this.tempNode4.active = false;
    this.OnAnswer(this.part(SEARCH));
    this.part('电脑').child('诗集').active = true;
  }
}
