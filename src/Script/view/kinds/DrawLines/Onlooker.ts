import { Component, type Label, type Node, Skeleton, scaleTo } from '#engine';

/** What somebody says who looks on: at first, at each wrong line in turn, and when all lines are drawn. */
export interface Remarks {
  first: string;
  wrong: readonly string[];
  end: string;
}

/** Somebody who looks on and has an opinion, in a balloon that is always there and that nobody reads out; `Commentator` is for
 * remarks that are heard. His doll has the clips "站着", "生气" and "高兴". */
export class Onlooker extends Component {
  doll!: Node;
  bubble!: Label;
  remarks!: Remarks;
  private mistakes = 0;

  scold(): void {
    const { wrong } = this.remarks;
    this.say(wrong[this.mistakes++ % wrong.length] ?? '', '生气');
    this.unschedule(this.calmDown);
    this.scheduleOnce(this.calmDown, 2.5);
  }
  /** Takes back what he said of a wrong one. */
  settle(): void {
    this.bubble.text = this.remarks.first;
    this.calmDown();
  }
  cheer(): void {
    this.unschedule(this.calmDown);
    this.say(this.remarks.end, '高兴');
  }

  private readonly calmDown = (): void => void this.doll.need(Skeleton).play('站着', 0);
  private say(words: string, mood: string): void {
    this.bubble.text = words;
    this.bubble.node.parent?.run(scaleTo(0.08, 1.1), scaleTo(0.12, 1));
    this.doll.need(Skeleton).play(mood, 0);
  }
}
