import { Component, type Label, type Node, Skeleton } from '#engine';
import { popUp } from '#script/view/base/moves.ts';

/** How long he minds a wrong line. */
const MINDS = 2.5;

/**
 * Somebody who looks on and has an opinion of each wrong line, in a bubble that nobody reads out; `Commentator` is for remarks
 * that are heard. His doll has the clips "站着", "生气" and "高兴".
 */
export class Onlooker extends Component {
  doll!: Node;
  /** The words in his bubble. */
  words!: Label;
  /** His opinions, in turn. */
  remarks: readonly string[] = [];
  private mistakes = 0;

  scold(): void {
    this.words.text = this.remarks[this.mistakes++ % this.remarks.length] ?? '';
    popUp(this.bubble);
    this.feel('生气');
    this.scheduleOnce(this.settle, MINDS);
  }
  /** Takes back what he has said. */
  readonly settle = (): void => {
    this.bubble.active = false;
    this.feel('站着');
  };
  cheer(): void {
    this.unschedule(this.settle);
    this.feel('高兴');
  }

  private get bubble(): Node {
    return this.words.node.parent as Node;
  }
  private feel(mood: string): void {
    this.doll.need(Skeleton).play(mood, 0);
  }
}
