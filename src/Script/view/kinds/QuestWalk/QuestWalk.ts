import { backOut, call, type Label, type Node, scaleTo, wait } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { answersOf, type ChoseQuestData, lastWords } from './ChoseQuestData.ts';

/**
 * Somebody asks questions, each answer leads to another one, and none is wrong. In the end he knows where the player is. A
 * level brings the questions, the first at first, and in `divine` how he finds that out.
 */
export abstract class QuestWalk extends LevelGameBase {
  /** Lies over the questions until it is tapped. */
  startView!: Node;
  /** A child for each question, called by its id, with a button for each answer. */
  quests!: Node;
  /** Whoever asks. */
  teller!: Node;
  /** Shows when there is nothing more to ask. */
  endView!: Node;
  cityLabel!: Label;
  /** What the player says to it. */
  goodBtn!: Node;
  badBtn!: Node;

  abstract readonly levelData: readonly ChoseQuestData[];
  private lines!: Speech;

  override onLoad(): void {
    super.onLoad();
    this.lines = new Speech(this.voice, this.node, null, null);
  }
  override start(): void {
    this.scheduleOnce(() => void (CommonNodeCtrl.I.answer.active = false)); // nobody can look anything up
    for (const quest of this.levelData) this.listen(quest);
    this.startView.once('touchend', () => {
      fadeOut(this.startView, 0.2);
      this.ask(this.levelData[0]);
    });
    this.goodBtn.on('click', () => this.close(lastWords.pleased), this);
    this.badBtn.on('click', () => this.close(lastWords.cross), this);
  }

  private listen(quest: ChoseQuestData): void {
    const { id, toIds } = quest;
    const panel = this.quests.child(`${id}`);
    answersOf(quest).forEach((answer, i) => {
      const next = this.levelData.find((other) => other.id === toIds?.[i]);
      panel.child(answer).on('click', () => this.ask(next), this);
    });
  }
  /** No question: he knows enough. */
  private ask(quest: ChoseQuestData | undefined): void {
    showOnly(this.quests, `${quest?.id}`);
    if (!quest) {
      this.endView.active = true;
      this.divine();
      return;
    }
    this.say(quest.quest);
    this.quests.pauseTouches(); // a double tap answers one question, not two
    this.quests.run(
      wait(0.25),
      call(() => this.quests.resumeTouches()),
    );
    for (const answer of answersOf(quest)) {
      const button = this.quests.child(`${quest.id}/${answer}`);
      button.scale = 0.7;
      button.run(scaleTo(0.25, 1, 1, backOut));
    }
  }

  /** Finds out where the player is, and shows it. */
  protected abstract divine(): void;

  protected get city(): string {
    return GlobalData.city;
  }
  /** He says something that can be read somewhere. */
  protected say(line: string): number {
    const seconds = this.voice.seconds(line);
    this.lines.quiet();
    this.lines.say(this.teller, line, seconds);
    return seconds;
  }
  /** Whatever the player thinks of it, he has a word for that. */
  private close(word: string): void {
    this.goodBtn.active = this.badBtn.active = false;
    this.cityLabel.text = word;
    this.win(Math.max(1, this.say(word)));
  }
}
