import { popUp } from '#script/view/base/moves.ts';
import { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { story } from './data.ts';

/** Five scenes of a career. The last is the third over again, and he is the one in the way. */
export class Level_320 extends ClueStory {
  override levelNum = 320;
  override readonly story = story;
  override bubbleRow = 8;

  protected override complete(): void {
    super.complete();
    if (this.chapter < story.length) return;
    this.lines.quiet();
    this.hide('narration');
    popUp(this.part('报应'));
  }

  protected override turnPage(): void {
    this.remove('narration');
    if (this.chapter === 4) this.letYearsPass();
    else super.turnPage();
  }
  private letYearsPass(): void {
    const card = this.part('多年以后');
    this.show('hei');
    card.active = true;
    this.scheduleOnce(() => {
      card.active = false;
      this.open(5);
      this.hide('hei');
    }, 2);
  }
}
