import { Label, type Node, register, Sprite, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import { PhotoWidget } from '#script/view/kinds/FindPicture/PhotoWidget.ts';
import { type CaseCard, type CaseFileData, FIRST_CARD, LAST_CARD } from './CaseFileData.ts';
import { ZhenTanLabelView } from './ZhenTanLabelView.ts';

register({ PhotoWidget, ZhenTanLabelView });

/** How the submit button looks while a slot is empty. */
const DIMMED = 120;

/** A case: the people and objects of a picture have cards, and one card belongs under each category. */
export class Level_134 extends LevelGameBase {
  override levelNum = 134;
  override clock: ClockOptions = { stands: true };
  levelData!: CaseFileData;
  /** What hears the fingers, the window, and the picture, whose children are named as their cards. */
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  maxImageScale = 2;
  /** The row of slots, and what is copied into it where it has too few. */
  answerFather!: Node;
  answerItem!: Node;
  zhenTanView!: ZhenTanLabelView;
  pushBtn!: Node;

  /** For each category the name of the card filed there, or the empty text. */
  answerCheckArray: string[] = [];
  private answerIcons: Sprite[] = [];
  private answerData = new Map<string, CaseCard>();
  private viewport!: PictureViewport;

  override start(): void {
    super.start();
    const { showImg: picture, showMask: mask, maxImageScale } = this;
    const { TypeList, answerList } = this.levelData;
    this.viewport = this.eventNode.add(PictureViewport, { picture, mask, maxImageScale, fit: 'whole' });
    this.eventNode.on('tap', this.examine, this);
    this.pushBtn.on('touchend', this.ClickPush, this);
    this.pushBtn.opacity = DIMMED;
    this.answerIcons = TypeList.map((category, i) => this.slot(i, category));
    this.answerCheckArray = TypeList.map(() => '');
    this.answerData = new Map(answerList.map((card) => [card.name, card]));
    const intro = this.answerData.get(FIRST_CARD);
    if (intro) this.zhenTanView.StartSet(intro, TypeList, (category, name) => this.OnAnswer(category, name));
    this.scheduleOnce(() => MySoundMag.instance.playBGM('common/zt/ztbgm', GameResourcesPath.res1, true), 0.3);
  }

  /** Puts a card into the slot of a category, and out of the one that it stood in. */
  OnAnswer(category: number, name: string): void {
    this.answerIcons.forEach((icon, i) => {
      if (i === category) {
        this.answerCheckArray[i] = name;
        this.zhenTanView.ShowPicture(name, icon);
      } else if (this.answerCheckArray[i] === name) {
        this.answerCheckArray[i] = '';
        icon.picture = null;
      }
    });
    this.pushBtn.opacity = this.complete ? 255 : DIMMED;
  }

  /** Judges the choice, once every slot is filled. */
  ClickPush(): void {
    if (!this.complete || this.hasEnded) return;
    const right = this.answerCheckArray.every((name, i) => name === this.levelData.answer[i]);
    showVerdict(this.node, right, { from: 2, grow: 1 });
    soundVerdict(right);
    if (right) this.close();
    else this.restart(1);
  }

  private get complete(): boolean {
    return !this.answerCheckArray.includes('');
  }
  private slot(i: number, category: string): Sprite {
    const slot = this.answerFather.children[i] ?? this.answerFather.addChild(this.answerItem.clone()).setScale(1);
    slot.active = true;
    slot.child('nameLabel').need(Label).text = category;
    return slot.child('iconSprite').need(Sprite);
  }
  private examine(at: Vec2): void {
    const hit = this.showImg.children.find((child) => child.active && this.viewport.CheckInRect(at, child));
    if (hit && !this.hasEnded) this.show(hit.name);
  }
  private close(): void {
    this.hasEnded = true;
    this.stopClock();
    this.show(LAST_CARD);
  }
  private show(name: string): void {
    const card = this.answerData.get(name);
    if (card) this.zhenTanView.ShowView(card);
  }
}
