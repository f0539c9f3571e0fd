import type { Node } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { storyClock } from '#script/view/kinds/StoryScene/StoryScene.ts';

/** Alone in the office at night he plays a game, and is watched. Each eye that is found goes. */
export class Level_323 extends FindScene {
  override frightening = true;
  override pinches = true;
  override missCosts = true;
  override view: ViewportOptions = { fit: 'height' };
  override clock: ClockOptions = { ...storyClock, seconds: 60 };

  protected override begin(): void {
    this.search();
    for (const eye of [9, 11]) this.onTap(`mask${eye}`, () => this.uncover(eye), { once: true });
  }
  private uncover(eye: number): void {
    this.hide(`mask${eye}`);
    this.part(`${eye}X`).active = true;
  }

  protected override mark(answer: Node): void {
    super.mark(answer);
    this.hide(answer.children[0] as Node, 0.5);
  }
  protected override labelsOf(): Record<string, string> {
    return { font: '眼睛' };
  }
}
