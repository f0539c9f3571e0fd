import type { Label, Node } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { lockUntilPopup } from '#script/view/base/screenLock.ts';
import { type ChoseQuestData, lastWords } from './ChoseQuestData.ts';
import { QuestLevel } from './QuestLevel.ts';

/**
 * Somebody asks questions, each answer leads to another one, and none is wrong. In the end he knows where the player is. A
 * level tells in `divine` how he finds that out.
 */
export abstract class QuestWalk extends QuestLevel {
  override levelNum = 47;
  /** Shows when there is nothing more to ask. */
  endView!: Node;
  cityLabel!: Label;
  /** What the player says to it. */
  goodBtn!: Node;
  badBtn!: Node;

  override start(): void {
    super.start();
    this.goodBtn.on('touchend', () => this.GameOver(true), this);
    this.badBtn.on('touchend', () => this.GameOver(false), this);
  }

  protected override answered({ toIds }: ChoseQuestData, i: number): void {
    if (toIds) this.ShowData(toIds[i]);
    else this.ShowEnd();
  }

  private ShowEnd(): void {
    this.showQuestion(false);
    this.voice.stop();
    this.endView.active = true;
    this.cityLabel.text = GlobalData.city;
    this.divine();
  }
  /** Finds out where the player is, and shows it. */
  protected abstract divine(): void;

  /** Whatever the player thinks of it, he has a word for that. */
  private GameOver(good: boolean): void {
    for (const node of [this.goodBtn, this.badBtn, this.goodBtn.parent]) if (node) node.active = false;
    this.cityLabel.text = good ? lastWords.pleased : lastWords.cross;
    lockUntilPopup(this);
    this.scheduleOnce(() => this.win(0), 1); // unless it is won sooner by itself
  }
}
