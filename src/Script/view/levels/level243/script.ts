import { backOut, call, moveTo, type Node, Skeleton, scaleTo, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { box, hammer, spend } from '#script/view/kinds/DebtLevel/tools.ts';
import debt from './data.ts';

/** Behind the window's frame. */
const ASIDE = 340;

/** A collector wants whatever is worth something. His own boss stands behind the curtain and listens. */
export class Level_243 extends DebtLevel {
  override debt = debt;
  private window!: Node;
  private boss!: Node;

  protected override setUp(): void {
    this.pass('大哥', '大哥头', '地砖');
    this.window = this.part('窗户');
    this.boss = this.window.child('关/洞/老大');
    hammer(this, '锤子', {
      地砖: { sound: '砸墙', does: () => this.swap('地砖', '金卡') },
      大哥头: { sound: '砸墙', size: 2, does: () => this.hurt() },
    });
    box(this, '抽屉', ['男士金项链']);
    spend(this, '男士钱包', '窗户', () => this.giveBack());
    this.button('窗户', () => this.peep());
  }

  /** That costs more than it is worth. */
  private hurt(): void {
    this.part('大哥').need(Skeleton).play('挨打');
    this.say('诶呀，我的头，赔钱！');
    this.pay(-10000);
  }

  /** Whoever opens the curtain finds nobody. */
  private peep(): void {
    const { boss, window } = this;
    if (window.child('开').active) return;
    const close = (): void => {
      showOnly(window, '关');
      boss.run(moveTo(0.5, 0, boss.y));
    };
    showOnly(window, '开');
    boss.stop();
    boss.x = ASIDE;
    window.run(wait(1), call(close));
  }
  /** It was his. He is not one to forget a favour. */
  private giveBack(): void {
    const { boss, window } = this;
    const gift = this.part('大哥的馈赠');
    const thank = (): void => {
      showOnly(window, '开');
      gift.active = true;
      gift.scale = 0;
      gift.run(scaleTo(0.5, 1, 1, backOut));
    };
    this.pass(window);
    window.stop();
    showOnly(window, '关');
    boss.stop();
    boss.run(moveTo(0.5, ASIDE, boss.y), call(thank));
  }
}
