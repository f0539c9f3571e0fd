import type { Node, ScrollView } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { level96 } from './level96.ts';

/** After so many finds the list jumps to its end. */
const EARLY = 18;

/** One large character with a long list: it makes the places for its finds itself, and they scroll. */
export class FindWordM extends level96 {
  answerScrollView!: ScrollView;
  /** The place to copy. */
  answerNode!: Node;
  override answerNum = 0;
  /** Whether `answerNum` is the whole target. If not, one is added to it for every character of the data. */
  isSetCount = false;
  override newPrefabFlag = false;

  protected override readonly winsAfter = 0;

  override onLoad(): void {
    const count = this.isSetCount ? this.answerNum : Object.keys(this.levelData.answer).length;
    if (!this.isSetCount) this.answerNum += count;
    this.answerNode.active = false;
    for (let i = 0; i < count; i++) appendCopy(this.answerContent, this.answerNode);
    super.onLoad();
  }

  protected override counted(): void {
    if (this.curAnswerId > EARLY) this.answerScrollView.scrollToBottom();
  }
  protected override sound(right: boolean): void {
    MySoundMag.instance.playSound(right ? 'sound/成功' : 'sound/错误', GameResourcesPath.gamebase);
  }
}
