import { forever, type Node, type Running, Skeleton, sequence, turnTo, type Vec2, wait } from '#engine';
import { shake } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';
import { PULLS } from './data.ts';

/** A garden out of the old novels, in which everybody plays another's part. */
export class Level_211 extends Level_194 {
  /** She is pulling, and a miss costs nothing. */
  IsTouch_211 = false;
  private pulls = 0;
  /** The tree is loose, and trembles until she pulls again. */
  private loose: Running | null = null;

  protected override setUp(): void {
    this.ignoreTaps('树动作', '人动作');
    this.button('黛玉倒拔垂杨柳', (lady) => this.pull(lady));
    this.button('DJ', (dj) => this.party(dj), true);
    this.part('下水管道').once('found', () => void (this.part('下水管道2').child('Circle1').active = true));
  }

  private pull(lady: Node): void {
    this.IsTouch_211 = true;
    if (this.pulls === 0) this.OnAnswer(lady);
    const [line, seconds] = PULLS[this.pulls++]!;
    const last = this.pulls === PULLS.length;
    this.loose?.stop();
    if (!last) this.PlaySound(line); // the tree would drown it out
    lady.child('Circle').active = false;
    this.part('树动作').child('Circle1').active = !last;
    this.playClip('树动作', 'ba');
    this.part('树动作').run(turnTo(0.3, 1.5 * this.pulls)); // the roots give way, so she goes on
    this.scheduleOnce(this.rest, seconds); // in place of the one that is still to come
    if (last) this.removeButton(lady);
  }

  private rest(): void {
    this.IsTouch_211 = false;
    this.playClip('树动作', 'daiji');
    if (this.pulls === PULLS.length) this.uproot();
    else this.loose = this.part('树动作').run(forever(sequence(shake(), wait(1.5))));
  }

  private uproot(): void {
    this.PlaySound('拔树');
    this.part('树动作').active = false;
    this.part('林黛玉拔树').active = true;
    this.scheduleOnce(() => {
      this.part('下水管道').active = this.part('下水管道2').active = true;
      this.PlaySound('好活');
      this.playClip('鲁智深动作', 'pai');
    }, 0.5);
    this.scheduleOnce(() => this.PlaySound('掌声'), 1.5);
    this.scheduleOnce(() => {
      this.PlaySound('掌声');
      this.playClip('鲁智深动作', 'daiji', 1);
      this.PlaySound('叫好');
    }, 3);
  }

  private party(dj: Node): void {
    this.playClip('DJ', 'dj');
    this.playClip('人动作', 'dai');
    this.PlaySound('乌梅子酱');
    this.OnAnswer(dj);
    this.scheduleOnce(() => {
      for (const who of ['DJ', '人动作']) this.playClip(who, 'daiji');
    }, 4.5);
  }

  private playClip(who: string, clip: string, times?: number): void {
    this.part(who).need(Skeleton).play(clip, times);
  }

  /** The pipe counts only when its other end shows too. */
  override OnAnswer(answer: Node): boolean {
    return (answer.name !== '下水管道' || this.part('下水管道2').active) && super.OnAnswer(answer);
  }
  protected override missed(at: Vec2): void {
    if (!this.IsTouch_211) super.missed(at);
  }
}
