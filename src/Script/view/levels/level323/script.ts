import { forever, type Node, scaleTo, sequence, type Touch, wait } from '#engine';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { storyClock } from '#script/view/kinds/StoryScene/StoryScene.ts';

/** What the boss says when all his eyes are shut. */
export const CAUGHT = '原来你是这么加班的！';
/** What he says of his own. */
const MINE = '我的眼睛早下班了！';

/** It is shut most of the time. */
const blink = (after: number) =>
  sequence(scaleTo(0, 1, 0), wait(after), forever(sequence(scaleTo(0.1, 1), wait(1.6), scaleTo(0.1, 1, 0), wait(2.4))));

/** Alone in the office at night he plays a game, and is watched. Each eye that is found shuts for good. */
export class Level_323 extends FindScene<typeof CAUGHT | typeof MINE> {
  override frightening = true;
  override pinches = true;
  override missCosts = true;
  override view = { fit: 'height' } as const;
  override clock = { ...storyClock, seconds: 60 };

  protected override begin(): void {
    this.search();
    this.answerNodes.forEach((eye, i) => void eye.children[0]?.run(blink(((i * 7) % 12) * 0.35)));
    for (const eye of [9, 11]) this.onTap(`mask${eye}`, () => this.uncover(eye), { once: true });
    this.onTap('他的眼睛', () => void this.say('员工', MINE, 2, null));
  }
  /** His own eyes are no miss. */
  protected override onFinger(touch: Touch): void {
    if (!this.part('他的眼睛').contains(touch)) super.onFinger(touch);
  }
  private uncover(eye: number): void {
    this.hide(`mask${eye}`);
    this.PlaySound('箱子打开');
    this.part(`${eye}X`).active = true;
  }

  protected override mark(answer: Node): void {
    super.mark(answer);
    this.hide(answer.children[0] as Node, 0.5);
  }
  protected override labelsOf(): Record<string, string> {
    return { font: '眼睛' };
  }
  protected override complete(): void {
    this.pop('老板');
    this.pose('员工', '吓');
    this.tell(CAUGHT);
    super.complete();
  }
}
