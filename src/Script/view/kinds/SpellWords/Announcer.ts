import { Component, type Label, Skeleton } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';

/** Its children: one shows while it is silent, and one while it speaks. */
const LOOKS = ['showSprite', 'playFlag'] as const;
type Look = (typeof LOOKS)[number];

/** The button that says which word is to be found. If it is a doll, that has a clip for each look, and "收工" for the end. */
export class Announcer extends Component {
  /** How long it still speaks. */
  playSoundTime: Label | null = null;

  private until = 0;

  /** May it be asked to speak? */
  get isFree(): boolean {
    return this.enabled && !this.node.child('playFlag').active;
  }
  /** Speaks for so long. What it speaks of shows beside it, if there is a picture named by the word. */
  speak(word: string, seconds: number): void {
    this.look('playFlag', seconds);
    const orders = this.node.child('playFlag').find('要的');
    if (orders) showOnly(orders, word);
  }
  /** Has nothing more to say. */
  signOff(): void {
    this.look('收工', 0);
    this.enabled = false;
  }
  private look(shown: Look | '收工', seconds: number): void {
    for (const child of this.node.children) if (LOOKS.includes(child.name as Look)) child.active = child.name === shown;
    this.node.get(Skeleton)?.play(shown, 0);
    this.until = this.world.time + seconds;
  }

  override update(): void {
    const left = Math.max(0, this.until - this.world.time);
    if (this.playSoundTime) this.playSoundTime.text = left.toFixed(1);
    if (left === 0 && !this.node.child('showSprite').active) this.look('showSprite', 0);
  }
}
