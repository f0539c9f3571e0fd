import type { Node } from '#engine';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The robe opens at a swipe of 50, and not only beyond it. */
const NEARLY_50 = 50 - 1e-6;

/** A temple of false monks. The abbot keeps his fuel card under his robe. */
export class Level_185 extends Level_215 {
  protected override setUp(): void {
    const [robe, card, bag] = [this.part('脱袈裟'), this.part('加油卡'), this.part('购物袋')];
    const open = (): void => {
      robe.child('敞开').active = card.active = true;
      bag.active = robe.child('卡角').active = false;
      prop.disable();
    };
    const close = (): void => {
      robe.active = card.active = false;
      bag.active = true;
    };
    const prop = this.prop(robe, { swipe: { way: 'left', over: NEARLY_50, do: open } });
    card.once('found', () => this.scheduleOnce(close, 0.5));
    this.part('吹龙口哨').once('found', (piper: Node) => this.blow(piper.child('龙')));
  }

  private blow(dragon: Node): void {
    dragon.active = true;
    this.PlaySound('吹喇叭');
    this.scheduleOnce(() => void (dragon.active = false), 0.8);
  }
}
