import { type Part, StoryScene, type TapRule } from '../StoryScene/StoryScene.ts';

/** A night with a sheet of rules. Each encounter has one right answer, the sheet tells which, and every other one is the end. */
export abstract class RuleHorror<Line extends string = string> extends StoryScene<Line> {
  override frightening = true;
  override locksAtEnd = false;
  /** The name of the note in the scene, and of its page. */
  sheet = '规则';
  /** The rules cannot be looked up while the scene is locked. */
  sheetWaits = false;
  /** What the player may also drag to where it belongs: it is used as soon as a finger comes down on it. */
  protected readonly grabbed: readonly Part[] = [];

  override onTap(part: Part, answer: () => void, rule: TapRule = {}): void {
    super.onTap(part, answer, this.grabbed.includes(part) ? { ...rule, on: 'press' } : rule);
  }

  /** The note can be read. When it is put away the story goes on, and the button "gzBtn" opens it again. */
  protected offerRules(read: () => void): void {
    const closed = (): void => {
      this.show('gzBtn');
      read();
    };
    const open = (): void => {
      this.hide(this.sheet);
      this.page(this.sheet, { closed });
    };
    const lookUp = (): void => {
      if (!(this.sheetWaits && this.busy)) this.page(this.sheet);
    };
    this.onTap(this.sheet, open, { once: true });
    this.part('gzBtn').on('touchend', lookUp, this);
  }

  /** From now on these lines flicker whenever it goes `fast`. */
  protected speedLines(part: Part, fast: () => boolean): void {
    let state = -1;
    const flicker = (): void => {
      state = fast() ? Number(state === 0) : -1;
      this.setState(part, state);
    };
    this.part(part).active = true;
    this.schedule(flicker, 0.1);
  }
}
