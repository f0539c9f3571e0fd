import { Component, type Label, type Node, Skeleton } from '#engine';
import { shake, showOnly } from '#script/view/base/moves.ts';

/** Says at a tap which word is to be found. His doll has a clip for each of his looks, and "收工" for when all are found. */
export class Announcer extends Component {
  /** Its children: "showSprite" while it is silent, "playFlag" while it speaks, "别急" when another word was spelled. */
  looks!: Node;
  /** How long it still speaks. */
  playSoundTime!: Label;
  /** Says the word, and tells how long that takes. */
  say = (): number => 0;

  private until = 0;

  override onLoad(): void {
    this.node.on('touchend', this.speak, this);
  }

  private speak(): void {
    if (this.looks.child('playFlag').active) return;
    this.look('playFlag', this.say());
  }
  /** Some other word was found. */
  refuse(): void {
    this.look('别急', 1.5);
    this.looks.child('别急').run(shake());
  }
  /** Waits for the next tap. */
  rest(): void {
    this.look('showSprite', 0);
  }
  /** Has nothing more to say. */
  retire(): void {
    this.node.offOwner(this);
    this.looks.active = false;
    this.node.need(Skeleton).play('收工', 0);
    this.enabled = false;
  }
  private look(name: string, seconds: number): void {
    showOnly(this.looks, name);
    this.node.need(Skeleton).play(name, 0);
    this.until = this.world.time + seconds;
  }

  override update(): void {
    const left = this.until - this.world.time;
    if (left > 0) this.playSoundTime.text = left.toFixed(1);
    else if (!this.looks.child('showSprite').active) this.rest();
  }
}
