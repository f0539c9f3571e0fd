import type { Node } from '#engine';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { HUNT_CLOCK } from './Hunt.ts';
import { append, settle, TypoHunt } from './TypoHunt.ts';
import type { Sections, TypoQuestData } from './TypoQuestData.ts';

/** A text in sections, each on a holder of its own. A miss costs nothing. */
export class LineHunt extends TypoHunt {
  override clock = HUNT_CLOCK;
  override ringsAnswer = false;

  levelData!: TypoQuestData<Sections>;
  /** One for each section; it lays out the lines. */
  ziFathers: Node[] = [];
  /** Copied for a line. */
  ziLayoutFather!: Node;

  protected override StartSet(): void {
    const { Quest, Answer } = this.levelData;
    this.ziFathers.forEach((holder, i) => {
      holder.destroyChildren();
      for (const [k, line] of (Quest[i] ?? []).entries())
        this.write(append(holder, this.ziLayoutFather), line, Answer[i]?.[k]);
      settle(holder);
    });
  }
  protected override chime(): void {
    soundVerdict(true);
  }
  protected override punish(): void {}
}
