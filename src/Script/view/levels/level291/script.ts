/*
 * Runs the lens search in two halves, in the light and in the dark. OnAnswer counts a find and
 * passes it to explain, which has the hostess speak, lowers the price and lets checkOver decide
 * whether the half is done. Four finds make the lights fail; startNext then swaps the scene and
 * starts the count again from 0. The clown comes in through moveMask instead, by passing the lens
 * over the curtain, but ends in the same explain.
 */
import type { Node, Touch } from '#engine';
import { blackout } from '#script/view/kinds/StoryScene/effects.ts';
import { XRAY, XrayScene } from '#script/view/kinds/Xray/XrayScene.ts';
import { GREETING, NEWS, PRICE, soundOf, stages, type Trick, tricks } from './data.ts';

/** A massage for 8000. Whatever the lens uncovers, the hostess explains away, and the price drops. */
export class Level_291 extends XrayScene {
  override scrollStep = 2;
  override bubbleRow = 8;
  piece = PRICE;
  /** 0 before the lights fail, 1 after. */
  scence = 0;
  /**
   * Set at the first valid pass, before the close-up, because the lens keeps moving meanwhile and
   * would set the clown off again.
   */
  private curtainTried = false;

  protected override begin(): void {
    for (const form of ['女人', '透视女人']) this.onTap(form, () => this.speak(GREETING), { always: true });
    this.seek(stages[0]);
    // Only the four things of the first half are open to the lens; startNext opens the rest.
    this.lens.openMask(this.parts(stages[0]));
    this.lens.setMask();
  }

  protected override OnAnswer({ name }: Node): void {
    this.answerCount++;
    // The find counts at once, but the explanation and the price cut wait until the news has been
    // shown for 3 seconds.
    if (name === '透视电视') {
      this.PlaySound(NEWS);
      this.flash('alertDS', 3, () => this.explain(name));
      return;
    }
    // The kidneys lie in the fridge, which is a node of its own and has to be uncovered along with
    // them.
    if (name === '透视腰子') this.runMaskImg('透视冰箱');
    this.explain(name as Trick);
    this.PlaySound('成功');
  }

  /** Somebody stands behind the curtain. From the second find in the dark on, passing over it is enough. */
  protected override moveMask(touch: Touch): void {
    if (this.scence === 0 || this.answerCount < 2 || this.curtainTried) return;
    if (!this.viewport.CheckInRect(touch, this.part('pointNode/帘子'))) return;
    this.curtainTried = true;
    this.PlaySound('诡异转场1');
    this.flash('alertXC', 1.5, () => {
      this.remove('帘子');
      this.runMaskImg('透视小丑', true);
      this.answerCount++;
      this.explain('透视小丑');
    });
  }

  private flash(closeUp: string, seconds: number, then: () => void): void {
    const node = this.part(closeUp);
    node.active = true;
    this.scheduleOnce(() => {
      node.active = false;
      then();
    }, seconds);
  }
  private speak(line: string): void {
    // After the blackout her other form is the visible one, so the speaker changes with the scene.
    this.say(this.scence ? '透视女人' : '女人', line, 2, soundOf(line));
  }
  private explain(trick: Trick): void {
    // The cuts add up to the whole price: 2000 in the first half and 6000 in the second bring 8000
    // to 0.
    const [line, cut] = tricks[trick];
    this.speak(line);
    this.piece -= cut;
    this.font.string = this.piece;
    this.checkOver();
  }

  /**
   * The 4 is the length of the first stage. The 7 is the six things of the second plus the clown,
   * who is in neither list, so a change to the stages must be matched here.
   */
  private checkOver(): void {
    if (this.scence === 0 && this.answerCount === 4) this.scheduleOnce(this.lightsFail, 2);
    if (this.scence === 1 && this.answerCount === 7) this.win(3);
  }
  private lightsFail(): void {
    this.music('bgm1');
    blackout(
      this,
      () => this.setState('灯', 1),
      () => this.startNext(),
    );
  }
  private startNext(): void {
    this.setState('墙', 1);
    this.remove('女人');
    for (const part of this.parts(['透视女人', '透视手持', '透视腰子', '透视小丑', '帘子'])) part.active = true;
    this.lens.openMask(this.named(XRAY));
    this.scence = 1;
    this.answerCount = 0;
    this.seek(stages[1]);
  }
}
