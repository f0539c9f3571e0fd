import { moveTo, type Node, wait } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import type { Sections } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** The Monkey King's pay slip, from his time in Heaven's stables. It rises a little, to show that it goes on. */
export class Level_146 extends TypoHunt<Sections> {
  override isMove = true;

  /** Copied for the head of the slip, and for each item: "group1", "group2" ... take its strings. */
  muneItem1!: Node;
  muneItem2!: Node;

  override start(): void {
    super.start();
    const { content } = this;
    content.run(wait(2), moveTo(1, content.x, content.y + 150));
  }

  protected override StartSet(): void {
    const { Quest, Answer } = this.ziJson;
    Quest.forEach((strings, i) => {
      const section = appendCopy(this.ziFather, i === 0 ? this.muneItem1 : this.muneItem2);
      for (const [a, words] of strings.entries()) this.write(section.child(`group${a + 1}`), words, Answer[i]?.[a]);
    });
    this.closeList(10);
  }
}
