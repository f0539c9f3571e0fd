import { Component, type Node } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { Level_147_Item } from './Level_147_Item.ts';

/** The opacity of the options that were not chosen, and of the next button until one is. */
const PASSED_OVER = 110;

/** A page on which one keyword is chosen. It tells its parent "onCheck" and "onNext", each with option and page. */
export class Level_147_Select extends Component {
  /** The questions, one for each page. */
  tipsNode!: Node;
  selectGroup!: Node;
  nextBtn!: Node;

  /** The page has been left. */
  isOver = false;
  private check = -1;
  private index = -1;

  override onLoad(): void {
    this.node.ts = this;
    this.selectGroup.on('onClick', this.onClickItem, this);
    this.nextBtn.on('touchend', this.onClickNext, this);
  }

  /** Offers the keywords of that slot. */
  setData(slot: Node, index: number): void {
    this.index = index;
    this.tipsNode.need(Level_147_Item).check = index;
    this.nextBtn.opacity = PASSED_OVER;
    for (const check of slot.children.keys())
      appendCopy(this.selectGroup, slot).need(Level_147_Item).assign({ check, click: 1.1 });
  }
  /** Chooses by chance, and goes on. */
  onRandomCheck(): void {
    this.onClickItem(GameUtil.limitInteger(0, this.selectGroup.children.length - 1));
    this.onClickNext();
  }

  private onClickItem(option: number): void {
    if (this.isOver) return;
    this.check = option;
    this.nextBtn.opacity = 255;
    this.selectGroup.children.forEach((node, i) => void (node.opacity = i === option ? 255 : PASSED_OVER));
    this.node.parent?.emit('onCheck', option, this.index);
  }
  private onClickNext(): void {
    if (this.isOver) return;
    if (this.check < 0) GameUtil.showTip('请点选关键词');
    else this.node.parent?.emit('onNext', this.check, this.index);
  }
}
