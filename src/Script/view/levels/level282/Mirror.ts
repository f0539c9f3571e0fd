import type { Node, Touch } from '#engine';
import { PadLens, padLenses } from '#script/view/kinds/Xray/PadLens.ts';
import { masksIn } from '#script/view/kinds/Xray/XrayLens.ts';
import { MIRROR, type Story } from './data.ts';
import { gain } from './moves.ts';

const SEEN_THROUGH = ['白天家丁1', '白天家丁2', '白天轿子', '晚上鬼兵1', '晚上鬼兵2', '晚上棺材', '晚上骨灰', '晚上狗'];
/** How near on the screen a tap takes a thing and a soldier is heard, and how near she is. */
const NEAR = 30;
const EARSHOT = 50;

interface House {
  isNight(): boolean;
  riceTaken(): void;
}

/** The mirror shows what things really are, and what is in them can be taken out through it. */
export class Mirror {
  private readonly lens: PadLens;
  private readonly rice: Node;
  private readonly blood: Node;
  /** The soldiers who have been heard, until it leaves them. */
  private readonly heard = new Set<string>();
  /** It lies over her. */
  private isPlayN = false;

  constructor(
    private readonly story: Story,
    private readonly house: House,
  ) {
    this.rice = story.part('晚上骨灰/mask/糯米');
    this.blood = story.part('晚上狗/mask/黑狗血');
    this.lens = new PadLens(story, story.part('maskAlert'), {
      ...padLenses.mirror,
      size: MIRROR,
      maskArr: masksIn(story.parts(SEEN_THROUGH)),
      moved: () => this.moveMask(),
      tapped: (touch) => this.take(touch),
      closing: () => (this.isPlayN = false),
      closed: () => story.bag.hold('八卦镜'),
    });
  }

  wire(): void {
    const { story, lens } = this;
    story.onTap('八卦镜', () => story.bag.pickUp('八卦镜', { sound: null, locks: false }));
    story.use(
      '八卦镜',
      ['pointNode'],
      (_, at) => {
        story.bag.hold('八卦镜', false);
        lens.openMask(at);
      },
      { again: true },
    );
    lens.setMask();
    story.schedule(() => this.isPlayN && !story.sealed && story.PlaySound('捂嘴'), 1);
  }

  private moveMask(): void {
    const { story, heard } = this;
    const from = (anchor: string): number => this.lens.distanceTo(story.part(`pointNode/${anchor}`));
    for (const soldier of ['gb1', 'gb2']) {
      if (from(soldier) > NEAR) heard.delete(soldier);
      else if (!heard.has(soldier) && this.house.isNight()) {
        heard.add(soldier);
        story.PlaySound('鬼兵声音');
      }
    }
    this.isPlayN = from('nxq') <= EARSHOT;
  }
  private take(touch: Touch): void {
    const { story, blood, rice } = this;
    if (story.reach(touch, blood) < NEAR) gain(story, blood, () => story.remove('晚上狗/闪光'));
    if (story.reach(touch, rice) < NEAR) gain(story, rice, () => this.house.riceTaken());
  }
}
