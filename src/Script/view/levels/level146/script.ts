import { call, moveTo, type Node, wait } from '#engine';
import { append } from '#script/view/base/append.ts';
import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import type { Sections } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** Before the slip rises and after it, so many seconds are no time for blame. */
const SURPRISE = 0.4;

/** The Monkey King's pay slip, from his time in Heaven's stables. It rises a little, to show that it goes on. */
export class Level_146 extends TypoHunt<Sections> {
  override isMove = true;

  /** Copied for the head of the slip, and for each item: "group1", "group2" ... take its strings. */
  muneItem1!: Node;
  muneItem2!: Node;

  /** The slip moves under the finger. */
  private rises = false;

  override start(): void {
    super.start();
    const { content } = this;
    const rises = (on: boolean) => call(() => void (this.rises = on));
    const rise = moveTo(1, content.x, content.y + 150);
    content.run(wait(2 - SURPRISE), rises(true), wait(SURPRISE), rise, wait(SURPRISE), rises(false));
  }
  /** A finger on its way has not meant what has come under it. */
  override OnAnswer(cell: Node): void {
    if (!this.rises || cell.find('Circle')) super.OnAnswer(cell);
  }

  protected override StartSet(): void {
    const { Quest, Answer } = this.ziJson;
    Quest.forEach((strings, i) => {
      const section = append(this.ziFather, i === 0 ? this.muneItem1 : this.muneItem2);
      for (const [a, words] of strings.entries()) this.write(section.child(`group${a + 1}`), words, Answer[i]?.[a]);
    });
    this.closeList(10);
  }
}
