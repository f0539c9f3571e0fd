import { fadeTo, hide, type Label, moveBy, type Node, type TimelineStep, together } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { fadeIn, fadeOut, startle } from '#script/view/base/moves.ts';
import { Level_147_Item } from './Level_147_Item.ts';
import { Level_147_Result } from './Level_147_Result.ts';
import { Level_147_Select } from './Level_147_Select.ts';

export { Level_147_Item, Level_147_Result, Level_147_Select };

/** From one page to the next. */
const PAGE = 750;

/** A boyfriend made to order: a keyword on each page, a machine that pretends to work, and what comes out of it. */
export class Level_147 extends LevelGameBase {
  override levelNum = 30;
  override speech: VoiceOptions = { cooldown: 0.5 };

  /** Holds the pages, and hears them. */
  gameView!: Node;
  /** Shows until the first choice. */
  tipsNode!: Node;
  randomBtn!: Node;
  /** A slot for each page, with that page's keywords as its children. */
  inputGroup!: Node;
  /** The page that is copied, and the last one. */
  selectNode!: Node;
  createNode!: Node;
  createBtn!: Node;
  /** The machine at work, and what it reports. */
  animaView!: Node;
  animaLab1!: Label;
  animaLab2!: Label;
  animaLab3!: Label;
  animaLab4!: Label;
  resultView!: Node;

  /** The pages that have not been left, the one that shows first. */
  pages: Node[] = [];
  private readonly checkArr: number[] = [];
  private isRun = false;

  override onLoad(): void {
    super.onLoad();
    this.gameView.on('onCheck', this.onCheckItem, this).on('onNext', this.onCheckNext, this);
    this.randomBtn.on('touchend', this.onRandomSelect, this);
    this.createBtn.on('touchend', this.onCreateBoyFriend, this, true);
    const [glass, embryo] = [this.node.child('培养罐'), this.node.child('未知')];
    glass.on('touchend', () => void embryo.run(startle()), this); // the sign asks nobody to knock
  }
  override start(): void {
    super.start();
    this.StartSet();
    this.scheduleOnce(() => hudOf(this).hide('gametitle', 'vvs'), 0.1);
  }

  private StartSet(): void {
    const choices = this.inputGroup.children.map((slot, i) => {
      const page = appendCopy(this.gameView, this.selectNode);
      page.need(Level_147_Select).setData(slot, i);
      return page;
    });
    this.pages = [...choices, this.createNode];
    for (const page of this.pages.slice(1)) Object.assign(page, { x: PAGE, opacity: 0, active: false });
  }

  private onCheckItem(option: number, page: number): void {
    const slot = this.inputGroup.children[page] as Node;
    this.tipsNode.active = false;
    slot.active = true;
    slot.need(Level_147_Item).check = option;
    this.checkArr[page] = option;
  }
  private onCheckNext(): void {
    if (this.isRun) return;
    const [left, next] = [this.pages.shift(), this.pages[0]] as [Node, Node];
    this.isRun = true;
    left.need(Level_147_Select).isOver = true;
    left.run(together(moveBy(0.5, -PAGE, 0), fadeTo(0.5, 0)), hide());
    next.active = true;
    next.run(together(moveBy(0.5, -PAGE, 0), fadeTo(0.5, 255)));
    if (next === this.createNode) fadeOut(this.randomBtn, 0.5);
    this.scheduleOnce(() => (this.isRun = false), 0.6);
  }
  private onRandomSelect(): void {
    if (!this.isRun) this.pages[0]?.get(Level_147_Select)?.onRandomCheck();
  }

  private onCreateBoyFriend(): void {
    hudOf(this).hide('backhome');
    fadeOut(this.gameView, 0.5);
    fadeIn(this.animaView, 0.5);
    this.timeline([
      ...[0, 1.5, 3, 4.5, 6].map((at): TimelineStep => [at, () => this.PlaySound('数码音')]),
      [1, () => (this.animaLab1.text = '数据接入')],
      [2, () => (this.animaLab2.text = '计算机正在计算')],
      [3, () => (this.animaLab3.text = '胚胎生成中')],
      ...[4, 4.5, 5, 5.5, 6, 6.5].map((at): TimelineStep => [at, () => (this.animaLab4.text += '.')]),
      [7, () => this.deliver()],
    ]);
  }
  private deliver(): void {
    this.PlaySound('诞生');
    fadeOut(this.animaView, 0.5);
    fadeIn(this.resultView, 0.5);
    this.resultView.need(Level_147_Result).setData(this.checkArr, this.inputGroup);
  }
}
