/*
 * Leads what lies about in the tomb into the bag, by taps, by digging and by joining two things.
 * wire sets up the handlers once, and make serves both combinations, while dig is there to be
 * called from outside with a pile. The magnifier works through a lens, whose taps can reach the
 * paper in the pot.
 */
import type { Node } from '#engine';
import { Slider } from '#script/view/base/Slider.ts';
import { PadLens, padLenses } from '#script/view/kinds/Xray/PadLens.ts';
import { masksIn } from '#script/view/kinds/Xray/XrayLens.ts';
import { MAGNIFIER, type Story } from './data.ts';
import type { Prisoner } from './Prisoner.ts';

/** How near on the screen a tap takes the paper. */
const NEAR = 30;

/** What lies about in the tomb, and what can be made of it. */
export class Tools {
  constructor(
    private readonly story: Story,
    private readonly prisoner: Prisoner,
  ) {}

  wire(): void {
    const { story } = this;
    const stone = story.part('石头').add(Slider, { axis: 'y', range: [-80, 0], gain: 1 });
    story.onTap('放大镜', () => {
      story.bag.pickUp('放大镜');
      story.remove('石头/箭头', '石头/闪光');
      stone.slideTo(0, 0.5);
      stone.destroy();
    });
    story.onTap('船锚', () => story.bag.pickUp('船锚'));
    story.use('船锚', ['骨头'], (bone) =>
      this.make('十字镐', '船锚', bone, () => this.prisoner.meiziShuo('好像能用得上')),
    );
    // The rat's death puts the hole where it fell, so the 朱砂 appears at that place too.
    story.use('沙子', ['老鼠洞'], (hole) => this.make('朱砂', '沙子', hole));
    this.setMask();
  }

  /** The pile goes into the bag. */
  dig(pile: Node): void {
    const { story } = this;
    const shovel = pile.child('铲子');
    story.takeOut('铲子');
    shovel.active = true;
    pile.width = 0;
    // The shovel is a child of the pile and is removed before the pile goes into the bag, or it
    // would be carried along.
    story.timeline([
      ...[0.3, 1, 1.7].map((at) => [at, () => story.PlaySound('铲沙子')] as const),
      [2, () => story.remove(shovel)],
      [2, () => story.bag.pickUp(pile, { as: '沙子', locks: false })],
      [2, () => story.show('沙坑')],
      [2, () => story.bag.hold('铲子')],
      [2, () => story.unlock()],
    ]);
  }
  /** A thing of the bag and one of the tomb become a third. */
  private make(thing: string, from: string, and: Node, made?: () => void): void {
    const { story } = this;
    story.takeOut(from);
    and.width = 0;
    story.hide(and);
    // The new thing appears where the second one lay and is seen there for half a second before it
    // is picked up: 船锚 on 骨头 gives 十字镐 at the place of the bone.
    story.show(story.part(thing).setPosition(and.x, and.y));
    story.PlaySound('合成');
    story.scheduleOnce(() => {
      story.bag.pickUp(thing);
      made?.();
    }, 0.5);
  }

  private setMask(): void {
    const { story } = this;
    const paper = story.part('马桶/mask/卫生纸');
    // size follows the spread, so it wins over one in the preset.
    const lens = new PadLens(story, story.part('maskAlert'), {
      ...padLenses.magnifier,
      size: MAGNIFIER,
      maskArr: masksIn(story.parts(['妹子', '符咒', '棺材', '马桶'])),
      tapped: (touch) => {
        // A tap exactly 30 away still takes the paper.
        if (story.reach(touch, paper) > NEAR) return;
        story.bag.pickUp(paper, { sound: null, locks: false });
        story.hide('马桶/闪光');
      },
    });
    lens.setMask();
    story.use('放大镜', ['pointNode'], (_, at) => lens.openMask(at), { again: true });
  }
}
