import { moveTo, type Node } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import type { Sections } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** How much of the menu is not its dishes, and where it has slid to when its title is at the top. */
const AROUND_DISHES = 1050;
const OPENED = 1230;
/** The level whose menu has wrong characters in its pictures too. */
const WITH_PICTURES = 121;

/** The menu of a cook who spells as he cooks. It slides open by itself. */
export class Level_144 extends TypoHunt<Sections> {
  override isMove = true;
  override foundColor = 0xff7f00;

  /** The row of the title. */
  titleLabel!: Node;
  /** Copied for a dish: "group1", "group2" ... take its strings. */
  muneItem!: Node;
  /** The cells to copy for the title, and for the dishes. */
  baseZiItem1!: Node;
  baseZiItem_Click1!: Node;
  baseZiItem2!: Node;
  baseZiItem_Click2!: Node;
  /** Holds the wrong characters that lie in pictures. */
  touchList!: Node;

  override start(): void {
    super.start();
    lock(this, 0.5);
    this.scheduleOnce(() => this.content.run(moveTo(0.5, this.content.x, OPENED)), 0.5);
  }

  protected override StartSet(): void {
    const [title = [], ...dishes] = this.ziJson.Quest;
    const [rightTitle = [], ...rightDishes] = this.ziJson.Answer;
    this.write(this.titleLabel, title.join(''), rightTitle.join(''), [this.baseZiItem1, this.baseZiItem_Click1]);
    if (this.levelNum === WITH_PICTURES) this.include(this.touchList.children);
    dishes.forEach((strings, k) => {
      const dish = appendCopy(this.ziFather, this.muneItem);
      for (const [s, words] of strings.entries())
        this.write(dish.child(`group${s + 1}`), words, rightDishes[k]?.[s], [this.baseZiItem2, this.baseZiItem_Click2]);
    });
    this.closeList(AROUND_DISHES);
  }

  protected override onTouchStart(): void {
    super.onTouchStart();
    this.content.stop();
  }
}
