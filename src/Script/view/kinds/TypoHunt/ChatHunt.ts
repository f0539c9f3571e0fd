import type { Node } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { TypoHunt } from './TypoHunt.ts';
import type { Chat } from './TypoQuestData.ts';

/** The side of a cell, how many stand in a line, what the bubble adds to them, and the room between two bubbles. */
export const BUBBLE = { cell: 30, columns: 12, wider: 30, higher: 36, gap: 14 };

/** A chat, one bubble for each message. */
export class ChatHunt extends TypoHunt<Chat> {
  override isMove = true;
  override winAfter = 2;

  /** Copied for a message of type "B", and for any other: a "box", and the "group" that lays its cells out. */
  muneItem1!: Node;
  muneItem2!: Node;

  protected override StartSet(): void {
    const { Quest, Answer } = this.ziJson;
    const { cell, columns, wider, higher, gap } = BUBBLE;
    Quest.forEach(({ type, strs }, i) => {
      const bubble = appendCopy(this.ziFather, type === 'B' ? this.muneItem1 : this.muneItem2);
      const width = cell * Math.min(strs.length, columns) + wider;
      const height = cell * Math.ceil(strs.length / columns) + higher;
      bubble.height = height + gap;
      bubble.child('box').setSize(width, height);
      this.write(bubble.child('group').setSize(width, height), strs, Answer[i]?.strs);
    });
    this.closeList();
  }
}
