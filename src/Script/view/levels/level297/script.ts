/*
 * Runs the visit as a chain driven by the number of finds. An answer takes the secret from its
 * furniture, has its line spoken and raises the count; at certain counts the input is locked and a
 * timed scene begins. The scenes at 4, 6 and 9 bring out the next answers, and the one at 12 leads
 * to the clown, whose tap wins. Changes of place happen behind two closing lids.
 */
import { moveBy, type Node } from '#engine';
import { blackout, knock } from '#script/view/kinds/StoryScene/effects.ts';
import { XRAY, XrayScene } from '#script/view/kinds/Xray/XrayScene.ts';
import { ANSWER, ENOUGH, EXCUSE, finds, HELLO, PRAISE, type Speaker, WAITING } from './data.ts';

/** A masseuse calls at a client's flat. The more she finds there, the less she should have come. */
export class Level_297 extends XrayScene {
  /** Two lids. */
  eye!: Node;

  /** What happens at so many finds. */
  private readonly thresholds: Record<number, () => void> = {
    // These must equal the answers within reach by then: 4 are open at first, then 2, 3 and 3 more
    // appear. A higher number could never be reached and the visit would stop there.
    4: () => this.clientLeaves(),
    6: () => this.lightsFail(),
    9: () => this.goAndLook(),
    12: () => this.clownLeaps(),
  };

  protected override begin(): void {
    for (const figure of ['scene2/点击男人', 'scene2/点击女人']) this.onTap(figure, () => this.speak('男人', PRAISE));
    this.onTap('scene2/点击女人2', () => this.speak('女人2', WAITING));
    this.lens.setMask();
    this.enter('scene1');
    // The door can be tapped only from second 2, after the knock.
    this.timeline([
      [0.5, () => knock(this)],
      [2, () => this.onTap('点击门', () => this.openDoor(), { once: true })],
    ]);
  }
  /**
   * The lids start to close at 3 and need 0.3 seconds, so at 4.2 the flat replaces the hall
   * unseen.
   */
  private openDoor(): void {
    this.hide('点击门');
    this.show('开门');
    this.PlaySound('开门');
    this.timeline([
      [0.5, () => this.show('女人')],
      [1, () => this.say('女人', HELLO, 2.3)],
      [3, () => this.onShowEyes()],
      [4.2, () => this.onHideEyes()],
      [4.2, () => this.search('scene2')],
      [4.2, () => this.speak('男人', PRAISE)],
    ]);
  }

  protected override OnAnswer({ name }: Node): void {
    const item = name.replace(ANSWER, '');
    const { says, with: other } = finds[item] as (typeof finds)[string];
    const count = (): void => {
      this.speak(...says);
      this.setFont();
    };
    // Both copies of the furniture are treated, since the failing lights switch to the second one.
    if (other) for (const thing of this.statesOf(this.part(other))) this.runMaskImg(thing);
    // Counted at once, the bill as fourth find would start the client's exit while its page is
    // still open.
    if (item === '水费单') this.page(item, { closed: count });
    else count();
    this.PlaySound('成功');
  }
  /**
   * The count goes up before the lookup, so the find that makes 3 into 4 starts clientLeaves.
   * Counts without an entry, such as 5, let the search go on; the clown's tap makes 13 and has
   * none either. The lock is set before the scene runs, because the scene may lift it.
   */
  private setFont(): void {
    this.font.string = ++this.answerCount;
    const next = this.thresholds[this.answerCount];
    if (!next) return;
    this.locked = true;
    next();
  }

  private clientLeaves(): void {
    this.timeline([
      [3, () => this.speak('男人', EXCUSE)],
      [5, () => this.onShowEyes()],
      [6.5, () => this.startScene2x()],
    ]);
  }
  private startScene2x(): void {
    this.unlock();
    this.onHideEyes();
    this.reSceneSize();
    for (const part of this.parts(['透视C头发', '切换柜子打开', '透视C衣服', '点击女人2'])) part.active = true;
    this.remove('点击男人', '点击女人');
    this.speak('女人2', WAITING);
  }

  private lightsFail(): void {
    const firstBlack = (): void => {
      this.setState('切换灯', 1);
      this.part('灯光A').active = true;
    };
    // Only 头发 or 衣服 can be the sixth find, and their lines last the default 2 seconds, so the line
    // is over first.
    this.scheduleOnce(() => blackout(this, firstBlack, () => this.startScene2xx()), 2);
  }
  private startScene2xx(): void {
    this.reSceneSize();
    for (const thing of this.named('切换')) this.setState(thing, 1);
    for (const part of this.parts(['切换衣柜打开', '透视C腰子', '透视C面具', '透视C血手印'])) part.active = true;
    this.playClip('点击女人2', '害怕');
    this.music('bgm2');
  }

  private goAndLook(): void {
    this.timeline([
      [3, () => this.onShowEyes()],
      [3.5, () => this.showCaption(ENOUGH)],
      [5.5, () => this.startScene3()],
    ]);
  }
  private startScene3(): void {
    this.unlock();
    this.onHideEyes();
    this.search('scene3');
    this.music('bgm3');
  }

  private clownLeaps(): void {
    const scream = (): void => {
      this.setFont();
      this.showCaption('尖叫');
      this.scheduleOnce(() => this.win(), 2);
    };
    this.timeline([
      [2, () => this.reSceneSize()],
      [2, () => this.PlaySound('恐怖转场')],
      [2, () => this.pop('小丑')],
      [2, () => this.remove(this.maskItem)], // it would lie on him
      [2.5, () => this.onTap('小丑', scream, { once: true, always: true })],
    ]);
  }

  /** The lens comes along into another scene. */
  private search(scene: string): void {
    this.enter(scene);
    this.reSceneSize();
    this.lens.openMask([this.scene]);
    this.seek(this.named(ANSWER));
  }
  private reSceneSize(): void {
    this.resetView();
    this.lens.moveTo({ x: 120, y: -500 });
  }
  /** Furniture that changes when the lights fail can be seen through in each of its states. */
  private statesOf(thing: Node): readonly Node[] {
    // 透视工具箱 gives itself; 切换柜子打开 gives its two children.
    return thing.name.includes(XRAY) ? [thing] : thing.children;
  }
  /**
   * A speaker needs two nodes, 说话/ for the bubble and 点击 for the doll. 点击男人 is removed after the
   * fourth find, so later finds must not give him a line.
   */
  private speak(who: Speaker, line: string, seconds = 2): void {
    if (!who) {
      this.showCaption(line, seconds);
      return;
    }
    this.say(`说话/${who}`, line, seconds);
    this.lines.speak(this.doll(`点击${who}`), seconds);
  }

  private onShowEyes(): void {
    this.eye.active = true;
    this.moveLids(-1000);
  }
  private onHideEyes(): void {
    this.moveLids(1000);
    this.scheduleOnce(() => (this.eye.active = false), 0.3);
  }
  /**
   * The moves are relative: -1000 brings the upper lid from 1350 to 350 and the lower from -1350
   * to -350. Every onShowEyes therefore needs exactly one onHideEyes after it, or the lids drift.
   */
  private moveLids(apart: number): void {
    this.eye.children.forEach((lid, i) => void lid.run(moveBy(0.3, 0, i ? -apart : apart)));
  }
}
