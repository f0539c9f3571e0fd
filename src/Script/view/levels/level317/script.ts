import { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { type Line, story } from './data.ts';

/** He needs the right book against her. The bin has it, unless he is content with a certificate. */
export class Level_317 extends ClueStory<Line> {
  override readonly story = story;
  override frightening = true;
  override ending = endings.blackout;
  private tookCertificate = false;

  protected override introduce(): void {
    const beyond = this.content.worldBox().width - this.world.root.width;
    if (this.chapter === 2 && beyond > 0) this.look(beyond / 2, 0, 0.2);
    super.introduce();
  }

  protected override findClues(): void {
    super.findClues();
    if (this.chapter === 3) this.onTap('垃圾桶', () => this.openBin(), { once: true });
  }
  private openBin(): void {
    this.pose('垃圾桶', '开');
    this.show('驱魔秘籍X');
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
