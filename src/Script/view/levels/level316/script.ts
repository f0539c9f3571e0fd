import { call, moveBy } from '#engine';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { drags } from '#script/view/kinds/StoryScene/Drag.ts';

/** How the groom looks after so many finds. */
const NERVES: Readonly<Record<number, string>> = { 4: '心虚', 8: '发抖', 12: '认了' };

/** A wedding night on which nothing is right. One sign lies under the veil, and one under fresh whitewash. */
export class Level_316 extends FindScene {
  override frightening = true;
  override pinches = true;
  override missCosts = true;

  protected override begin(): void {
    this.search();
    this.onTap('阴笑', () => this.liftVeil(), { once: true });
    this.drag('抹布', { ...drags.plain, passesTaps: true, on: ['墙壁'], do: () => this.wipe() });
  }

  private liftVeil(): void {
    this.part('阴笑').active = false;
    this.show('阴笑X');
    this.PlaySound('恐怖转场');
  }

  private wipe(): void {
    const [rag, { x, y, width }] = [this.part('抹布'), this.part('我不甘心X')];
    const stroke = [moveBy(0.3, width, 0), moveBy(0.3, -width, -100)];
    this.part('墙壁').active = false;
    this.show('我不甘心X', 1);
    rag.setPosition(x - width / 2, y + 100);
    rag.run(...stroke, ...stroke, call(() => this.hide(rag))); // biome-ignore format: one move after another
  }

  protected override found(clue: string): void {
    super.found(clue);
    const mood = NERVES[this.answerCount];
    if (mood) this.playClip('新郎', mood);
  }
}
