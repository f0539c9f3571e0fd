/*
 * Gives four props of the haunted house their behaviour, each of which ends by showing a hidden
 * ghost. `setUp` starts the music and hands each prop to a method that keeps what it counts in
 * local variables, so the four share no state and can be solved in any order. A prop is disabled
 * as soon as its last tap or pull is in, which keeps the ghost from being brought in twice.
 */
import { moveBy, type Node } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** Rent day in a haunted house. Four ghosts stay out of sight until somebody turns, pulls, knocks or looks. */
export class Level_170 extends Level_215 {
  protected override setUp(): void {
    this.ignoreTaps('棺材底');
    this.scheduleOnce(() => this.voice.music(), 0.3);
    this.hangClock(this.part('钟'));
    this.shutCoffin(this.part('棺材'));
    this.switchOn(this.part('电视机'));
    this.drawCurtain(this.part('门帘'));
  }

  /** Two quarters of an hour are left until midnight. */
  private hangClock(clock: Node): void {
    let quarters = 0;
    const prop = this.prop(clock, {
      tap: () => {
        quarters++;
        // The hand starts at 180: the first tap leaves it at 90, the second at 0.
        clock.child('分针').angle -= 90;
        if (quarters === 2) {
          prop.disable();
          fadeIn(this.part('吸血鬼'), 1);
          this.PlaySound('12点报时');
        }
        this.PlaySound('时钟');
      },
    });
  }

  /** The lid is heavy: three pulls. */
  private shutCoffin(lid: Node): void {
    let pulls = 0;
    const pull = (): void => {
      pulls++;
      lid.x -= 100;
      if (pulls < 3) return;
      prop.disable();
      lid.active = false;
      const sleeper = this.part('懒鬼');
      sleeper.active = true;
      sleeper.run(moveBy(0.2, 0, 100));
      this.PlaySound('谁掀我被子？');
    };
    // `pull` may name `prop` above its declaration because it runs only once a swipe comes.
    const prop = this.prop(lid, { swipe: { way: 'left', over: 50, do: pull } });
  }

  /** No programme, only snow, and something in it. */
  private switchOn(television: Node): void {
    let snow = true;
    const flicker = (): void => {
      snow = !snow;
      showOnly(television, snow ? 0 : 1);
    };
    this.schedule(flicker, 0.2, Number.POSITIVE_INFINITY, 2);

    let knocks = 0;
    const prop = this.prop(television, {
      tap: () => {
        knocks++;
        if (knocks < 2) return this.Shake(television);
        prop.disable();
        // Has to be the same function that was scheduled, and has to stop for good here, or the
        // next flicker would light one of the children again.
        this.unschedule(flicker);
        for (const picture of television.children) picture.active = false;
        fadeIn(this.part('机灵鬼'), 0.5);
      },
    });
  }

  /** Nobody there. Then the floor breaks. */
  private drawCurtain(curtain: Node): void {
    const prop = this.prop(curtain, {
      tap: () => {
        prop.disable();
        // Relies on the order of the children in the prefab: 影子, 关, 开.
        const [shadow, shut, open] = curtain.children as [Node, Node, Node];
        shut.active = false;
        open.active = true;
        fadeOut(shadow, 0.5);
        this.PlaySound('食尸鬼出现');
        MySoundMag.instance.puaseMusic();
        this.scheduleOnce(() => {
          this.part('食尸鬼').active = true;
          this.PlaySound('地板碎裂');
          MySoundMag.instance.huifuMusic();
        }, 4.5);
      },
    });
  }
}
