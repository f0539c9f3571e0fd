/*
 * Runs the level from the phone with its orders to the wedding news or a restart. Each chapter
 * goes the same way: `introduce` waits for the knock, `knock` opens the door and starts the
 * search, `complete` offers the two buttons, and one of six methods plays the outcome. Helping at
 * the first or third door ends in a restart, while `isHelp`, set at the second, decides whether
 * refusing the third customer is survived. Times within one `timeline` all count from the moment
 * it is called.
 */
import { type Node, scaleTo } from '#engine';
import type { CardOptions } from '#script/view/kinds/StoryScene/clues/ClueCards.ts';
import { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { story } from './data.ts';

/** The last three orders of the night. Only the flat that looks worst is harmless, and it pays to have helped there. */
export class Level_319 extends ClueStory {
  override readonly story = story;
  override frightening = true;
  override card: CardOptions = { size: 100 };
  override ring: ClueStory['ring'] = { fade: 0.5 };
  /** He has helped the second customer. */
  isHelp = false;

  protected override begin(): void {
    this.music();
    this.part('tips').zIndex = 1; // he speaks over the pages, too
    // The first door opens only after the phone page has been closed.
    const setOut = (): void => {
      this.part('propBox').active = true;
      this.open(1);
    };
    this.page('手机', { stays: 2, closed: setOut });
    this.scheduleOnce(() => this.showCaption('再送三单就下班啦！'), 0.5);
  }

  protected override introduce(): void {
    // Once only, as a second knock would start a second timeline.
    this.onTap('敲门', () => this.knock(), { once: true, within: 10 });
  }
  private knock(): void {
    this.part('敲门').active = false;
    this.PlaySound('敲门声');
    this.showCaption(this.now.opening as string);
    // The landing fades for half a second from 2, so it is gone when the search begins at 2.5.
    this.timeline([
      [2, () => this.PlaySound('开门声')],
      [2, () => this.hide('前景', 0.5)],
      [2.5, () => this.findClues()],
    ]);
  }

  protected override complete(): void {
    // `chapter` counts from 1, hence the - 1.
    const [help, refuse] = [
      [this.helpGranny, this.refuseGranny],
      [this.helpBeauty, this.refuseBeauty],
      [this.helpLady, this.refuseLady],
    ][this.chapter - 1] as [() => void, () => void];
    // The methods were taken from the object without being called, so `call` has to give them
    // their `this` again. Buttons and running speech are put away first, because the outcome
    // brings lines of its own.
    const taking = (way: () => void) => (): void => {
      this.part('btns').active = false;
      this.lines.quiet();
      way.call(this);
    };
    this.scheduleOnce(() => {
      this.part('btns').active = true;
      this.choose({ 'btns/选择A': taking(help), 'btns/选择B': taking(refuse) });
    }, this.pause);
  }

  private helpGranny(): void {
    // Uses the flat's own dark, since the close-up lies above that one but would be covered by the
    // level's.
    this.stepIn('老人', this.scene.child('hei'));
    this.timeline([
      [1.5, () => this.scare('老人特写')],
      [1.5, () => this.restart(2)],
      [2, () => this.PlaySound('老人笑')],
    ]);
  }
  private refuseGranny(): void {
    this.playClip('老人', 'daiji_fengnv');
    this.say('老人', '待会就给你差评！');
    this.runOn(2);
  }

  private helpBeauty(): void {
    this.stepIn('美女');
    // Runs at 2, when the screen has been dark for a second, so the return from scale 1.2 to 1
    // goes unseen.
    const mended = (): void => {
      this.isHelp = true;
      this.part('漏水').active = false;
      this.hide(this.dark, 0.5);
      this.show('美女');
      this.scene.scale = 1;
    };
    this.timeline([
      [2, mended],
      [2.5, () => this.playClip('美女', '高兴')],
      [2.5, () => this.say('美女', '谢谢帅哥！')],
    ]);
    this.runOn(4);
  }
  private refuseBeauty(): void {
    this.playClip('美女', 'daiji_shengqi');
    this.say('美女', '哼！小气鬼！');
    this.runOn(2);
  }

  private helpLady(): void {
    this.stepIn('淑女');
    // `perish` is handed over unbound and relies on `scheduleOnce` to call it on this level.
    this.scheduleOnce(this.perish, 1.5);
  }
  private refuseLady(): void {
    this.scare('淑女特写');
    this.timeline([
      [0.5, () => this.showCaption('你给我进来！')],
      [2, () => this.show(this.dark)],
      [2.5, () => (this.isHelp ? this.beRescued() : this.perish())],
    ]);
  }
  /**
   * The page stays far longer than the 3 seconds of the win, and the caption shows above it thanks
   * to the `zIndex` set in `begin`.
   */
  private beRescued(): void {
    this.showCaption('住手！你要干嘛？');
    this.timeline([
      [1.5, () => this.PlaySound('打斗声')],
      [3.5, () => this.page('报纸', { stays: 999 })],
      [3.5, () => this.showCaption('老婆，那天多亏了有你。')],
      [3.5, () => this.win(3)],
    ]);
  }

  /** Over the whole screen; the first flat has one of its own by the same name. */
  private get dark(): Node {
    return this.hei as Node;
  }
  /** He follows the customer into the flat, and it gets dark. */
  private stepIn(customer: string, dark = this.dark): void {
    this.hide(customer);
    this.look(0, 0, 1);
    this.scene.run(scaleTo(1, 1.2));
    this.scheduleOnce(() => this.show(dark, 0.5), 0.5);
  }
  private scare(face: string): void {
    this.pop(face);
    this.PlaySound('恐怖转场');
  }
  private perish(): void {
    this.PlaySound('惨叫声');
    this.restart(1);
  }
  /** So many seconds from now he runs to the next door. */
  private runOn(after: number): void {
    // The next door opens a second after the dark falls and before it lifts, which hides the
    // change. With 2, the steps sound at 2 and the door appears at 3.
    this.timeline([
      [after, () => this.PlaySound('跑步声')],
      [after, () => this.show(this.dark)],
      [after + 1, () => this.open(this.chapter + 1)],
      [after + 1, () => this.hide(this.dark)],
    ]);
  }
}
