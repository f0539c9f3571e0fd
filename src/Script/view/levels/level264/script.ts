/*
 * Wires the filling station of level 264 to its tools, swipe and taps. setUp ties parts to
 * handlers by name, so a part renamed in the scene loses its handler. The hammer, the rag and the
 * slide uncover things; found then takes what was tapped and passes it to PictureDebt. The raffle
 * is a small chain of its own, in which one touch arms the next.
 */
import { call, moveBy, moveTo, type Node, quadInOut, turnBy, turnTo } from '#engine';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { breakFloor, hitPerson, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import type { CounterOptions } from '#script/view/kinds/DebtLevel/DebtCounter.ts';
import type { DebtLevel, EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { rag, slide, switchOn } from '#script/view/kinds/DebtLevel/tools.ts';
import { MERCY } from './data.ts';

/** Seconds in which the wheel of fortune turns. */
const SPIN = 1.3;

/** The last filling station before the desert, and its prices. */
export class Level_264 extends PictureDebt {
  override list: DebtLevel['list'] = 'priceData';
  override counting: CounterOptions = { jumps: false };
  override minMoney = 8;
  override end: EndOptions = { testsFirst: true, stopsMusic: true };

  protected override setUp(): void {
    // The spot on the floor answers to the hammer in the table below, not to a tap.
    this.ignoreTaps('车', '砸地板点');
    hammer(this, '锤子', {
      五星加油站: { from: [300, 40], sound: '石头砸人', ends: 0.6, cooldown: 1, steps: [[0.4, () => this.dropSign()]] },
      砸地板点: { ...breakFloor(this, '砸地板点', '地沟油', 0.5), from: [100, 150] },
      冰淇淋女郎: hitPerson(this, '冰淇淋女郎', { cry: MERCY, from: [185, 285], times: 2 }),
      销售: hitPerson(this, '销售', { cry: OUCH.him, from: [-200, 320], times: 2 }),
    });
    rag(this, '抹布', ['加水站', '今日油价']);
    slide(this, '加油机', 'right', (pump) => this.pushAside(pump));
    this.button('女人', (woman) => this.OnAnswer(woman));
    for (const clue of ['9.8号汽油', '油路清洗系统']) this.button(clue, (thing) => this.OnAnswer(thing), true);
    this.button('降价新闻', (set) => this.watch(set), true);
    this.button('整改通知', (notice) => this.study(notice, '整改通知', { to: 0.6 }), true);
    this.button('抽奖', () => this.raffle(), true);
  }

  /**
   * The grease is drawn twice, in the pit and as the thing tapped, so both must go before the base
   * class handles the find.
   */
  protected override found(thing: Node): void {
    if (thing.name === '地沟油') {
      fadeOut(this.part('砸地板点').child('坑/地沟油'), 0.5);
      thing.active = false;
    }
    super.found(thing);
  }

  /**
   * Fading, tilting and falling take the same half second, and only then is the old sign switched
   * off; sooner would cut the fall short.
   */
  private dropSign(): void {
    const sign = this.part('五星加油站');
    const board = sign.child('牌');
    fadeOut(board, 0.5);
    board.run(turnTo(0.5, 20));
    board.run(moveTo(0.5, 0, -100));
    this.scheduleOnce(() => (sign.active = false), 0.5);
    fadeIn(this.part('最差加油站'), 0.5);
  }
  /**
   * The pump glides for half a second, while the petrol clue jumps the same 200 at once to stay
   * beside it.
   */
  private pushAside(pump: Node): void {
    pump.run(moveBy(0.5, 200, 0));
    this.part('油路清洗系统').active = true;
    this.part('9.8号汽油').x += 200;
    this.PlaySound('暗格');
  }

  private watch(set: Node): void {
    switchOn(this, set);
    this.study(set, '电视', { to: 2 });
  }

  /** One touch spins the wheel, and the next hands out the prize. */
  private raffle(): void {
    const page = this.node.child('抽奖');
    const wheel = page.child('转盘');
    const stop = (): void => {
      this.scheduleOnce(() => (page.child('特等奖').active = true), 1);
      page.once('touchend', handOut);
    };
    const handOut = (): void => {
      page.active = false;
      this.part('个性车衣').active = this.part('车').child('车衣').active = true;
    };
    page.active = true;
    // Listening once keeps a second touch from starting another spin.
    page.once('touchend', () => {
      lock(this, SPIN);
      this.PlaySound('抽奖');
      wheel.angle = 40;
      // 720 degrees are two whole turns, so the wheel stops at 40, where it was set.
      wheel.run(turnBy(SPIN, 720, quadInOut), call(stop));
    });
  }
}
