import { Label } from '#engine';
import { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { lookToEnd } from '#script/view/kinds/StoryScene/effects.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { type Line, story } from './data.ts';

/** What can no longer be had lies in the shade. */
const SHADE = 0x55507a;

/** He needs the right book against her. The bin has it, unless he is content with a certificate. */
export class Level_317 extends ClueStory<Line> {
  override readonly story = story;
  override frightening = true;
  override ending = endings.blackout;
  /** He has taken the certificate. */
  private isDS = false;

  protected override introduce(): void {
    if (this.chapter === 2) lookToEnd(this, 'left');
    this.part('roleProp/女人/字').need(Label).text = this.chapter === 1 ? '女人' : '女鬼';
    super.introduce();
  }

  protected override findClues(): void {
    super.findClues();
    if (this.chapter === 3) this.onTap('垃圾桶', () => this.openBin(), { once: true });
  }
  private openBin(): void {
    this.setState('垃圾桶', '开');
    this.show('驱魔秘籍X');
    this.forget('单身证明');
    this.part('单身证明X').color = SHADE;
  }

  protected override found(clue: string): void {
    if (clue === '单身证明') {
      this.isDS = true;
      this.disable('垃圾桶');
      this.forget('驱魔秘籍');
      this.part('垃圾桶/关').color = SHADE;
    }
    super.found(clue);
  }

  protected override close(): void {
    if (this.isDS) this.restart();
    else this.page('通关', { stays: 1, closed: () => this.win() });
  }
}
