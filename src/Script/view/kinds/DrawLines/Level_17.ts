import type { Node } from '#engine';
import { LinkLevel, type Partners } from './LinkLevel.ts';

/**
 * Lines between partners, drawn or tapped: a touch on the left plays its sound and selects it, and one on its partner then
 * links them. On both sides a hidden child "Bg" shows what is selected.
 */
export class Level_17 extends LinkLevel {
  override PosX = 120;
  override PosY = 70;
  /** A link also plays the sound that is called by the word on the right. */
  rightIsPlaySound = false;
  /** The last character of the words on the left only belongs to the name of their sound. */
  hidesLastCharacter = false;

  private selected: Partners | null = null;

  protected override titleOf(words: string): string {
    return this.hidesLastCharacter ? words.slice(0, -1) : words;
  }
  protected listen(pair: Partners): void {
    const { handle, right, leftWords } = pair;
    const touched = (): void => {
      this.speak(leftWords);
      this.SetChooseEventNode(pair);
    };
    handle.on('touchstart', touched, this);
    right.node.on('touchstart', () => this.OnClickitem1(right.node), this);
  }
  protected override link(pair: Partners): void {
    if (this.rightIsPlaySound) this.speak(pair.rightWords);
    this.SetChooseEventNode(null);
    super.link(pair);
  }

  /** The next tap on the right is for this pair. */
  private SetChooseEventNode(pair: Partners | null): void {
    this.selected = pair;
    highlight(this.itemList1, pair?.left);
    highlight(this.itemList2);
  }
  private OnClickitem1(item: Node): void {
    const pair = this.selected;
    if (!pair) return;
    highlight(this.itemList2, item);
    if (!this.judge(pair, item)) return;
    item.offOwner(this);
    this.begin(pair, item.toWorld());
    this.link(pair);
  }

  private speak(name: string): void {
    const seconds = this.levelData.SoundTime?.[name];
    if (typeof seconds === 'number') this.talksUntil = this.world.time + seconds;
    this.PlaySound(name);
  }
}

function highlight(column: Node, only?: Node): void {
  for (const item of column.children) item.child('Bg').active = item === only;
}
