import { distance, type Label, type Node, register, Widget } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { Lives } from '#script/view/base/Lives.ts';
import { shakeHead, startle } from '#script/view/base/moves.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { LevelItem_9 } from './LevelItem_9.ts';
import type { SortBinData } from './SortBinData.ts';

register({ LevelItem_9 });

/** A word must be let go nearer than this to the middle of a bin. */
const NEAR = 50;

/** Words pass by, and each belongs in one of several bins. After the third mistake the player may be revived. */
export class Level_9 extends LevelGameBase {
  override levelNum = 8;
  levelData!: SortBinData;
  /** The lane, and what is copied into it for each word. */
  itemFather!: Node;
  baseItem!: Node;
  /** The bins. A `Commentator` in one has a word for what it gets, and for a `wrong` one. */
  endItemFather!: Node;
  failLabel!: Label;
  failTime = 3;

  /** How many words have been placed. */
  okCount = 0;
  private lives!: Lives;

  override start(): void {
    super.start();
    const { failLabel, failTime } = this;
    this.lives = this.node.add(Lives, { failLabel, failTime });
    this.StartSet();
  }

  private StartSet(): void {
    const lane = this.itemFather;
    lane.get(Widget)?.apply();
    this.levelData.top.forEach((words, type) => {
      words.forEach((word, i) => {
        const tile = appendCopy(lane, this.baseItem);
        tile.y = (i / words.length - 0.5) * lane.height;
        tile.need(LevelItem_9).StartSet(word, type, (item) => this.ItemCallBack(item));
      });
    });
  }

  private ItemCallBack({ node, type }: LevelItem_9): boolean {
    const bins = this.endItemFather.children;
    const bin = bins.find((bin) => distance(bin.toWorld(), node.toWorld()) < NEAR);
    if (!bin) return false;
    const isRight = bin === bins[type];
    bin.run(isRight ? startle() : shakeHead());
    const clerk = bin.all(Commentator)[0];
    if (!isRight) clerk?.remark('wrong');
    this.AddOneCount(isRight);
    if (isRight) clerk?.remark(node.name);
    return isRight;
  }
  private AddOneCount(isRight: boolean): void {
    soundVerdict(isRight);
    if (!isRight) this.lives.lose();
    else if (++this.okCount === this.itemFather.children.length) this.win(1);
  }
}
