import { Label, type Node } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { settle, TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import type { Sections } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** The row of the first dish, in the prefab and in the data: those above it are the prefab's own, as are the two below. */
const FIRST_DISH = 2;

/** The midnight order of somebody who is on a diet. */
export class Level_155 extends TypoHunt<Sections> {
  override isMove = true;

  /** Copied for each further dish: "group" takes its name, "count" and "piece" how many and the price. */
  muneItem!: Node;

  protected override StartSet(): void {
    const { Quest, Answer } = this.ziJson;
    const rows = [...this.ziFather.children];
    this.include(rows.flatMap((row) => row.children).flatMap((group) => group.children));
    Quest.slice(FIRST_DISH).forEach(([name = '', count = '', price = ''], i) => {
      const row = i === 0 ? rows[FIRST_DISH]! : appendCopy(this.ziFather, this.muneItem);
      this.write(row.child('group'), name, Answer[FIRST_DISH + i]?.[0]);
      if (i === 0) stress(row.child('group'));
      row.child('count').need(Label).text = count;
      row.child('piece').need(Label).text = price;
    });
    for (const row of rows.slice(FIRST_DISH + 1)) row.siblingIndex = this.ziFather.children.length - 1;
    this.closeList();
  }
}

/** Prints a name a little larger, and bold. */
function stress(group: Node): void {
  for (const cell of group.children) cell.setSize(cell.width + 1, cell.height + 1);
  for (const label of group.all(Label)) label.assign({ fontSize: label.fontSize + 1, bold: true });
  settle(group);
}
