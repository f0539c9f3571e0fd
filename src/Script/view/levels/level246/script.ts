/*
 * Wires the tools of the level to the flaws they uncover. A drop or a wipe mostly just makes a
 * thing findable, and a later tap counts it; the burst tyre and the coupon are counted directly
 * through `OnAnswer`. Some finds open the way to others: the rust gives access to the engine, and
 * the unhinged door to the mud. The scratch card has its own path, from `pickUp` through
 * `ShowClearView` to the coupon.
 */
import { moveBy, type Node, Skeleton, TouchBlocker, together, turnTo } from '#engine';
import { ScratchCover } from '#script/view/base/erase/ScratchCover.ts';
import { fadeIn, showOnly } from '#script/view/base/moves.ts';
import { DebtLevel, type EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { blend, explode, knockOff, makeFindable, wiper } from '#script/view/kinds/DebtLevel/tools.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import type { Prop } from '#script/view/kinds/FindPicture/Prop.ts';

/**
 * Passed on so that prefab.ts can take it from here along with the level.
 */
export { ScratchCover };

/** So much of the ticket, in percent, must be scratched. */
const REVEALED = 80;

/** A luxury car, as long as nobody touches it. */
export class Level_246 extends DebtLevel {
  /** The overlay on which the card is scratched, and the ticket's foil. */
  clearViewNode!: Node;
  ticketNode!: Node;

  override finder = '售货员';
  override priceSign = -1;
  override layout: LayoutOptions = { top: 190, bottom: 365 };
  override minMoney = 100;
  override end: EndOptions = { restartsAfter: 3 };

  protected override setUp(): void {
    const clean = (thing: Node): void => {
      blend(thing);
      makeFindable(thing);
    };
    this.ignoreTaps('大嫂落点', 'boom');
    this.setUpHeels();
    this.setUpWife();
    wiper(this, '抹布', { 锈迹斑斑: { ends: clean }, 售价牌: { above: 135, ends: clean } });
    this.carry('一堆资料', { swipe: { way: 'any', over: 100, do: () => (this.part('一堆资料').active = false) } });
    this.button('刮刮乐', (card) => this.pickUp(card), true);
    // The engine lies behind the rust, so it appears only when the rust has been found, not when
    // the paint is wiped away.
    this.part('锈迹斑斑').once('found', () => (this.part('电池引擎').active = true));
    this.part('优惠券').once('found', () => (this.part('刮刮乐').active = false));
  }

  /** They come back, whatever they hit. */
  private setUpHeels(): void {
    const glint = this.part('大嫂高跟鞋').child('寒光');
    // Remembers what the heels have struck. The targets stay open to repeated drops, so without
    // this a second throw would move the door or knock the sign again.
    const hit = new Set<Node>();
    const target = (on: Node, then: (thing: Node) => void) => ({
      on,
      again: true,
      when: () => !hit.has(on),
      do: () => {
        hit.add(on);
        glint.active = false;
        heels.goHome(0.25);
        then(on);
      },
    });
    const knock = (sign: Node): void => {
      this.PlaySound('石头砸人');
      knockOff(sign);
    };
    // The targets above use `heels` before this line, which works because their functions run only
    // on a drop, when it has been assigned.
    const heels: Prop = this.carry('大嫂高跟鞋', {
      pressed: () => (glint.active = true),
      missed: () => (glint.active = false),
      drop: [target(this.part('车门'), (door) => this.unhinge(door)), target(this.part('二手市场'), knock)],
    });
  }
  private unhinge(door: Node): void {
    door.run(together(moveBy(0.5, 100, -200), turnTo(0.5, 20)));
    this.PlaySound('石头砸车');
    makeFindable(door);
    // The mud fades in while the door is still moving, as both take half a second.
    fadeIn(this.part('海泥'), 0.5);
  }

  /** The roof is said to bear a ton. */
  private setUpWife(): void {
    // Lets her burst the tyre once only; a later drop on the roof no longer matches.
    let landed = false;
    const speak = (): void => {
      wife.goHome(0.25);
      this.say('点击大嫂');
    };
    const land = (): void => {
      landed = true;
      wife.goHome(0.25);
      this.burst();
    };
    const wife: Prop = this.carry('大嫂', {
      tap: speak,
      drop: { on: this.part('大嫂落点'), again: true, when: () => !landed, do: land },
    });
  }
  private burst(): void {
    const [tyre, spare] = [this.part('车爆胎'), this.part('单车轮胎')];
    this.PlaySound('撞车');
    showOnly(tyre, '后');
    makeFindable(tyre);
    spare.child('前').active = false;
    spare.child('后').active = true;
    // The tyre counts as found only when the blast is over.
    explode(this.part('boom'), () => this.OnAnswer(tyre));
  }

  private pickUp(card: Node): void {
    card.child('卡').need(Skeleton).play('zhuan', 1);
    // The wait matches the one second for which the card spins.
    this.scheduleOnce(this.ShowClearView, 1);
  }
  /** Opens the card to be scratched. Once enough is, it closes by itself or at a tap, and the coupon is found. */
  ShowClearView(): void {
    // The level may have ended during that second, and the overlay must not open over the ending.
    if (this.hasEnded) return;
    const { clearViewNode: view, ticketNode: foil } = this;
    const cover = view.child('刮奖/touchNode').need(ScratchCover);
    const collect = (): void => {
      view.active = false;
      this.OnAnswer(this.part('优惠券'));
    };
    view.active = true;
    view.child('收下').once('touchend', collect);
    // Below 80 percent nothing happens. From there on the rest of the foil vanishes and `mengban`
    // stops blocking, so a tap can reach `收下` during the 2 seconds before the view closes by
    // itself.
    cover.node.on('scratch', () => {
      if (cover.calcProgress() < REVEALED) return;
      cover.enabled = foil.active = false;
      view.child('mengban').need(TouchBlocker).enabled = false;
      this.scheduleOnce(collect, 2);
    });
  }
}
