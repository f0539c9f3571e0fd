import { game, type Node, ScrollView } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { showVerdict } from '#script/view/base/verdict.ts';
import type { SecretChatData } from './data.ts';

/** Seconds in which a verdict is on the screen, and nothing can be typed. */
const VERDICT = 0.5;

/** Two friends chat in pictures, and the player types what they mean. */
export class Level_169 extends LevelGameBase {
  override levelNum = 117;
  override clock: ClockOptions = { unit: '', loud: false, pulse: 'swells', costFrom: 0, videos: 'kept', rescue: 'one' };
  override locksAtEnd = false;

  ziJson!: SecretChatData;
  /** The keyboard, and its two buttons. */
  touchNode!: Node;
  deleteBtn!: Node;
  submitBtn!: Node;
  /** The chat, and the list of bubbles in it. */
  scrollView!: Node;
  content!: Node;
  /** All pictures and all glyphs, by name. */
  faces!: Node;
  fonts!: Node;
  /** Copied: the bubbles of both sides, each with "box" and "group"; a key; a box for a glyph. */
  menuItem1!: Node;
  menuItem2!: Node;
  fontBtn!: Node;
  fontBox!: Node;

  /** Which message is being decoded, and what has been typed. */
  index = 0;
  fontArr: string[] = [];
  private tempMenu!: Node;
  private canClick = true;

  private get answer(): readonly string[] {
    return this.ziJson.Data[this.index]?.answer ?? [];
  }

  override start(): void {
    super.start();
    this.deleteBtn.on('touchend', this.onDeleteFont, this);
    this.submitBtn.on('touchend', this.onSubmit, this);
    this.StartSet();
  }
  override onEnable(): void {
    super.onEnable();
    game.events.on(GameEventName.LOOK_ANSWER, this.ShowAllAnswer, this);
  }
  override onDisable(): void {
    super.onDisable();
    game.events.off(GameEventName.LOOK_ANSWER, this.ShowAllAnswer, this);
  }

  private StartSet(): void {
    for (const id of this.ziJson.Font) {
      const key = appendCopy(this.touchNode, this.fontBtn);
      key.name = id;
      appendCopy(key, this.fonts.child(id));
      key.on('touchend', () => this.onTouchFont(id), this);
    }
    this.checkNext();
  }
  private checkNext(): void {
    const message = this.ziJson.Data[this.index];
    if (!message) {
      this.canClick = false;
      this.win(2);
      return;
    }
    this.node.child('存钱罐').active = this.index === 0; // the messages reach it
    this.tempMenu = appendCopy(this.content, message.type === 'A' ? this.menuItem1 : this.menuItem2);
    for (const id of message.quest) appendCopy(this.tempMenu.child('box'), this.faces.child(id));
    this.showMenuFont();
  }
  private showMenuFont(): void {
    const group = this.tempMenu.child('group');
    group.y = -80;
    group.destroyChildren();
    this.answer.forEach((_, i) => {
      const box = appendCopy(group, this.fontBox);
      const typed = this.fontArr[i];
      if (typed) appendCopy(box, this.fonts.child(typed));
    });
  }

  private onTouchFont(id: string): void {
    if (!this.canClick || this.fontArr.length >= this.answer.length) return;
    this.gameStartFlag = true;
    this.fontArr.push(id);
    this.showMenuFont();
  }
  private onDeleteFont(): void {
    if (this.canClick && this.fontArr.pop()) this.showMenuFont();
  }

  private onSubmit(): void {
    if (!this.canClick) return;
    this.canClick = false;
    const isRight = this.answer.every((id, i) => id === this.fontArr[i]);
    showVerdict(this.node, isRight);
    if (isRight) this.PlaySound(this.answer.join(''));
    else this.onSubmitError();
    this.scheduleOnce(() => {
      this.canClick = true;
      this.fontArr = [];
      if (isRight) this.goOn();
      else this.showMenuFont();
    }, VERDICT);
  }
  private onSubmitError(): void {
    MySoundMag.instance.playSound('sound/错误', GameResourcesPath.gamebase);
    this.TimePunish();
  }
  private goOn(): void {
    this.index++;
    this.checkNext();
    this.scheduleOnce(() => this.scrollView.need(ScrollView).scrollToBottom(0.2), 0.1);
  }

  /** The pictures in the chat tell how they are read. */
  private ShowAllAnswer(): void {
    for (const node of this.content.subtree()) if (node.name === 'Circle') node.active = true;
  }
}
