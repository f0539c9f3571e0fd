import { Component, Label, type Node, type Sprite } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { type CaseCard, Title } from './CaseFileData.ts';

/** Objects whose card shows what is in them instead of themselves. */
const INSIDE: Record<string, string> = { 手机: '聊天' };

/** The panel that shows one card of a case, and lets the player file it under a category. */
export class ZhenTanLabelView extends Component {
  /** The usual background, and that of the closing view. */
  bgNodes: Node[] = [];
  titleLabel!: Label;
  startView!: Node;
  startLabel!: Label;
  startCloseBtn!: Node;
  endView!: Node;
  endLabel!: Label;
  endCloseBtn!: Node;
  peopleView!: Node;
  peopleIcon!: Sprite;
  nameLabel!: Label;
  statusLabel!: Label;
  gongCiLabel!: Label;
  itemView!: Node;
  itemIcon!: Sprite;
  itemInfoLabel!: Label;
  /** Closes the card of a person or an object. */
  closeBtn!: Node;
  /** Holds a button for each category. */
  btnView!: Node;
  levelNum = 134;

  /** The name of the card on show. */
  currName = '';
  private callBack?: (category: number, name: string) => void;

  /** Sets the buttons up and shows the introduction. `file` hears under which category a card is put. */
  StartSet(intro: CaseCard, categories: readonly string[], file: (category: number, name: string) => void): void {
    categories.forEach((category, i) => {
      const button = this.btnView.children[i];
      if (!button) return;
      button.active = true;
      const [label] = button.all(Label);
      if (label) label.text = category;
      button.on('touchend', () => this.ClickType(i));
    });
    this.callBack = file;
    for (const button of [this.startCloseBtn, this.closeBtn]) button.on('touchend', () => this.CloseView(false));
    this.endCloseBtn.on('touchend', () => this.CloseView(true));
    this.ShowView(intro);
  }

  /** Opens the panel with a card. */
  ShowView(card: CaseCard): void {
    const { title } = card;
    this.currName = card.name;
    this.titleLabel.text = title;
    this.startView.active = title === Title.intro;
    this.endView.active = title === Title.closed;
    this.peopleView.active = title === Title.person;
    this.itemView.active = title === Title.object;
    this.btnView.active = this.closeBtn.active = this.peopleView.active || this.itemView.active;
    this.bgNodes.forEach((bg, i) => void (bg.active = i === (title === Title.closed ? 1 : 0)));
    this.fill(card);
    this.node.active = true;
  }
  private fill({ name, title, txt, peopleStatus = '' }: CaseCard): void {
    if (title === Title.intro) this.startLabel.text = txt;
    else if (title === Title.closed) this.endLabel.text = txt;
    else if (title === Title.person) {
      this.ShowPicture(name, this.peopleIcon);
      this.nameLabel.text = name;
      this.statusLabel.text = `关系：${peopleStatus}`;
      this.gongCiLabel.text = txt;
    } else {
      this.ShowPicture(INSIDE[name] ?? name, this.itemIcon);
      this.itemInfoLabel.text = txt;
    }
  }

  /** Gives a sprite the picture of a card; it stays empty where there is none. */
  ShowPicture(name: string, sprite: Sprite): void {
    GameUtil.LoadSprite(`img/${name}`, sprite, this.levelNum);
  }

  /** Hides the panel; after the closing view the level is won. */
  CloseView(isEnd: boolean): void {
    this.node.active = false;
    if (isEnd) PopupMag.instance.open(GameResourcesPath.gamesucess);
  }

  /** Files the card on show. */
  ClickType(category: number): void {
    this.node.active = false;
    this.callBack?.(category, this.currName);
  }
}
