import { game, Label, moveTo, type Node, register } from '#engine';
import type { SelectEvent } from '#script/common/component/ScrollSelect.ts';
import { UIScrollSelectY } from '#script/common/component/UIScrollSelectY.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import { DRAMA, type PhraseWheelData, WINS } from './PhraseWheelData.ts';

register({ UIScrollSelectY });

/** Where the card waits, out of sight. */
export const BELOW = -350;
/** The seconds in which it slides, and those that it stays. */
const [SLIDES, STAYS] = [0.5, 2];

/** A comic with an empty balloon: its line is put together on three wheels, and a card brings the reply. */
export class Level_70 extends LevelGameBase {
  override levelNum = 70;
  levelData!: PhraseWheelData;
  /** The contents of the wheels, whose frames are hidden until the words are in. */
  labelFather: readonly Node[] = [];
  /** Copied for each word. */
  itemBase!: Node;
  /** The card, with the hidden "trueNode" for the win, and the reply on it. */
  saoHuaNode!: Node;
  saoHuaLabel!: Label;
  /** The player's phrase. Its sibling "selfSaoHuaNode" stands in while there is none. */
  selfSaoHuaLabel!: Label;
  /** Says it. */
  saoHuaBtn!: Node;
  /** Where the tick or the cross shows. */
  verdictX = 0;
  verdictY = 0;

  /** The word chosen on each wheel. */
  private ziStrs: string[] = [];

  override onLoad(): void {
    super.onLoad();
    const { strArray1, strArray2, strArray3 } = this.levelData;
    const wheels = [strArray1, strArray2, strArray3];
    this.ziStrs = wheels.map(([first = '']) => first);
    this.labelFather.forEach((content, i) => {
      for (const name of wheels[i] ?? []) {
        Object.assign(appendCopy(content, this.itemBase), { name }).need(Label).text = name;
      }
      if (content.parent) content.parent.active = true;
    });
    this.saoHuaBtn.on('touchend', this.ShowSaoHua, this);
  }

  /** A wheel begins to settle or has come to rest: its largest word is chosen. */
  ShowLabelCheck({ target }: SelectEvent, wheel: string): void {
    const words = this.labelFather[Number(wheel)]?.children;
    if (!target || !words) return;
    this.ziStrs[Number(wheel)] = words.reduce((best, word) => (word.scale > best.scale ? word : best)).name;
  }

  /** Says the chosen words. */
  ShowSaoHua(): void {
    const { answerData, other } = this.levelData;
    const phrase = this.ziStrs.join('');
    const reply = answerData[phrase] || (other[Math.floor(game.random() * other.length)] as string);
    const right = reply === WINS;
    lock(this, 2 * SLIDES + STAYS);
    this.showPhrase(phrase);
    this.showReply(reply);
    showVerdict(this.node, right, { x: this.verdictX, y: this.verdictY, delay: SLIDES, grow: right ? 1 : 0.5 });
    soundVerdict(right);
    if (right) this.win(SLIDES + STAYS);
    else
      this.timeline([
        [SLIDES, () => this.PlaySound(reply)],
        [SLIDES + STAYS, () => this.saoHuaNode.run(moveTo(SLIDES, 0, BELOW))],
        [2 * SLIDES + STAYS, () => this.showPhrase('')],
      ]);
  }

  private showPhrase(phrase: string): void {
    this.selfSaoHuaLabel.text = phrase;
    const blank = this.selfSaoHuaLabel.node.parent?.find('selfSaoHuaNode');
    if (blank) blank.active = !phrase;
  }
  private showReply(reply: string): void {
    const card = this.saoHuaNode;
    const picture = card.find(DRAMA.picture);
    if (picture) picture.active = reply === DRAMA.line;
    card.child('trueNode').active = reply === WINS;
    this.saoHuaLabel.text = reply === WINS || picture?.active ? '' : reply;
    card.stop();
    card.setPosition(0, BELOW).run(moveTo(SLIDES, 0, 0));
  }
}
