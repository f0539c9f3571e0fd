/*
 * Runs the door at night as a chain: the talisman must be washed off before a tap opens the door,
 * the hostess then comes forward, the hand is pulled out for the doll, and the doll is traded for
 * the sword. Flags decide what a tap on the door or the child does, and the lock is held from the
 * opening until the hostess has arrived. Sending her away is a separate step, open to callers
 * outside the class.
 */
import { call, fadeTo, hide, moveTo, type Node, scaleTo, together, turnTo, type Vec2 } from '#engine';
import { Slider } from '#script/view/base/Slider.ts';
import type { Story } from './data.ts';
import { gain, trickle } from './moves.ts';

const GHOST = '晚上屋里/女鬼';
const CHILD = '晚上小孩';

/** The door at night, and what comes out of it: a hostess, her rice, and a doll that buys a sword. */
export class SealedDoor {
  /**
   * True from the moment the door begins to open, not from when it stands open.
   */
  isOpenMen = false;
  /** The talisman seals it. */
  private isFu = true;
  private isTaomujian = false;

  constructor(private readonly story: Story) {}

  wire(): void {
    const { story } = this;
    story.onTap('晚上门', () => (this.isFu ? this.knock() : this.open()));
    story.onTap(CHILD, () => this.haggle(), { always: true });
    story.use('童子尿', ['晚上门'], () => this.washOff());
    story.use('玩偶', [CHILD], (child, at) => this.trade(child, at));
  }
  /** Her rice is gone, and she has no more to say. */
  setNvguiOut(): void {
    const { story } = this;
    story.lockFor(0.5);
    story.disable(GHOST);
    story.hide('晚上骨灰/闪光');
    story.part(GHOST).run(this.walk(0.5, 'ng3'));
  }

  private knock(): void {
    this.story.lockFor(0.5);
    this.story.PlaySound('敲门声');
  }
  private washOff(): void {
    const { story } = this;
    const skit = story.part('tongziniaoA');
    story.takeOut('童子尿');
    skit.active = true;
    // The bottle has faded in and tipped by 0.7 s, when the stream is shown; isFu falls only at
    // 2.5 s, after the talisman's fade of half a second.
    skit.child('水瓶').run(fadeTo(0.2, 255), turnTo(0.5, 109), fadeTo(0.2, 0));
    trickle(story, skit.child('倒水'));
    story.timeline([
      [0.7, () => story.show([skit.child('倒水瓶'), skit.child('倒水')])],
      [2, () => story.hide(skit)],
      [2, () => story.hide('晚上门/符', 0.5)],
      [2.5, () => (this.isFu = false)],
      [2.5, () => story.unlock()],
    ]);
  }
  private open(): void {
    const { story } = this;
    const ghost = story.part(GHOST);
    const turn = call(() => (ghost.child('女鬼').scaleX *= -1));
    // Held until welcome: her walk starts at 1 s and takes 2 s and then 1 s, so control returns
    // about 4 s after the tap.
    story.locked = true;
    this.isOpenMen = true;
    story.hide('晚上门', 0.5);
    story.show('晚上骨灰', 0.5);
    story.PlaySound('开门声');
    story.timeline([
      [1, () => ghost.run(this.walk(2, 'ng5'), turn, this.walk(1, 'ng4'), call(() => this.welcome()))],
      [2, () => story.PlaySound('女鬼笑2')],
    ]); // biome-ignore format: a timeline
  }
  private walk(seconds: number, anchor: string) {
    const { x, y } = this.story.part(`pointNode/${anchor}`);
    return moveTo(seconds, x, y);
  }
  private welcome(): void {
    const { story } = this;
    const hand = story.part('晚上屋里/门洞/鬼手');
    story.show(['晚上骨灰/mask/糯米', '晚上骨灰/闪光', hand.child('箭头')]);
    story.unlock();
    story.onTap(GHOST, () => story.speak(GHOST, '客官你来了'));
    const pull: Slider = hand.add(Slider, {
      range: [0, 100],
      moved: (far) => void (pull.range = [far, 100]), // it cannot be pushed back
      released: (far: number) => {
        pull.slideTo(0, 0.2);
        // Let go at exactly 80, the hand keeps the doll. Beyond 80 the slider is destroyed before
        // the doll is gained, so it can be won only once.
        if (far <= 80) return;
        pull.destroy();
        story.hide(hand.child('箭头'));
        gain(story, hand.child('玩偶'));
      },
    });
  }

  private haggle(): void {
    // The flag that silences him is set when the sword has been picked up, not when the doll is
    // handed over.
    if (this.isTaomujian) return;
    this.story.speak(CHILD, '你要嘛拿东西来换');
    this.story.mime(CHILD, 'shuohua_xiaogui_najian', 2, 'daiji_xiaogui_najian');
  }
  private trade(child: Node, at: Vec2): void {
    const { story } = this;
    const [doll, sword] = story.parts(['递玩偶', 'taomujianA']) as [Node, Node];
    story.takeOut('玩偶');
    doll.setWorldPosition(at).active = true;
    // Flying takes 0.3 s and fading 0.2 s, so the doll is gone at 0.5 s, when his answer begins.
    doll.run(together(scaleTo(0.3, 1.1), moveTo(0.3, child.x, child.y)), fadeTo(0.2, 0), hide());
    story.timeline([
      [0.5, () => story.PlaySound('女鬼笑')],
      [0.5, () => story.playClip(child, 'daiji_xiaogui')],
      [0.5, () => story.hide(child.child('想要'))],
      [0.5, () => (sword.active = true)],
      [
        0.5,
        () =>
          story.bag.pickUp(sword, { as: '桃木剑', sound: null, swells: false, done: () => (this.isTaomujian = true) }),
      ],
    ]);
  }
}
