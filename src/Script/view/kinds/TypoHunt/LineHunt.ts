import type { Label, Node } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { HUNT_CLOCK } from './Hunt.ts';
import { settle, TypoHunt } from './TypoHunt.ts';
import type { Sections, TypoQuestData } from './TypoQuestData.ts';

/** A text in sections, each on a holder of its own. A miss costs nothing. */
export class LineHunt extends TypoHunt {
  override levelNum = 10;
  override clock = HUNT_CLOCK;
  override ringsAnswer = false;

  levelData!: TypoQuestData<Sections>;
  /** One for each section; it lays out the lines. */
  ziFathers: Node[] = [];
  /** Copied for a line. */
  ziLayoutFather!: Node;
  /** Shows a figure that never changes, since no miss is counted. */
  failLabel: Label | null = null;
  failTime = 3;

  protected override StartSet(): void {
    const { Quest, Answer } = this.levelData;
    if (this.failLabel) this.failLabel.text = String(this.failTime);
    this.ziFathers.forEach((holder, i) => {
      holder.destroyChildren();
      for (const [k, line] of (Quest[i] ?? []).entries())
        this.write(appendCopy(holder, this.ziLayoutFather), line, Answer[i]?.[k]);
      settle(holder);
    });
  }
  protected override chime(): void {
    soundVerdict(true);
  }
  protected override punish(): void {}
}
