import { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { type Line, story } from './data.ts';

/** He needs the right book against her. The bin has it, unless he is content with a certificate. */
export class Level_317 extends ClueStory<Line> {
  override readonly story = story;
  override frightening = true;
  override ending = endings.blackout;
  private tookCertificate = false;

  protected override named(): void {
    if (this.chapter === 3) this.onTap('垃圾桶', () => this.openBin(), { once: true });
  }
  private openBin(): void {
    this.pose('垃圾桶', '开');
    this.show('驱魔秘籍');
    this.forget('单身证明');
  }

  protected override found(clue: string): void {
    if (clue === '单身证明') {
      this.tookCertificate = true;
      this.disarm('垃圾桶');
      this.forget('驱魔秘籍');
    }
    super.found(clue);
  }

  protected override close(): void {
    if (this.tookCertificate) this.restart();
    else this.page('通关', { stays: 1, closed: () => this.win() });
  }
}
