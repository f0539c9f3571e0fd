import { distance, fadeTo } from '#engine';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

export const BOAST = '我特意留了点原味';

/** The lid must be carried farther than this from its dish, on the screen. */
const LIFTED = 40;

/** A cooking contest where nobody relies on cooking. A choir waits behind the screen, and worse under the lid. */
export class Level_187 extends Level_215 {
  protected override setUp(): void {
    const [screen, lid, dish] = [this.part('屏风'), this.part('盖子'), this.part('九转大肠')];
    const boast = dish.child('得意');
    const sing = (): void => {
      screen.run(fadeTo(0.25, 0));
      prop.disable();
      this.part('生日应援').active = true;
      this.PlaySound('生日歌');
      this.delayTime = 6;
    };
    const serve = (): void => {
      if (distance(lid.toWorld(), dish.toWorld()) <= LIFTED) return;
      lid.active = false;
      dish.active = true;
      this.PlaySound(BOAST);
      this.delayTime = 5;
      fadeIn(boast, 1);
      this.scheduleOnce(() => fadeOut(boast, 0.2), 4);
    };
    const prop = this.prop(screen, { swipe: { way: 'any', over: 80, do: sing } });
    this.prop(lid, { drag: true, missed: serve, back: true });
    this.search(boast); // a tap on his words is meant for the dish
  }
}
