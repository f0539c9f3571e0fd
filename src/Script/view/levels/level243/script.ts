import { call, moveTo, type Node, Skeleton, scaleTo, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { DebtLevel, type EndForm } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { box, spend } from '#script/view/kinds/DebtLevel/tools.ts';
import type { Prop } from '#script/view/kinds/FindPicture/Prop.ts';

/** Behind the window's frame. */
const ASIDE = 340;

/** A collector wants whatever is worth something. His own boss stands behind the blind and listens. */
export class Level_243 extends DebtLevel {
  override finder = '大哥';
  override inTurn = { 丝袜: ['袜子', '没洗的袜子'] };
  override end: EndForm = { bubble: false, restartsAfter: 2.5 };

  protected override setUp(): void {
    this.pass('大哥头', '浴缸', '地砖');
    hammer(this, '锤子', {
      地砖: { from: [-80, 50], sound: '砸墙', ends: 0.6, flies: 0.2, does: () => this.breakTile() },
      大哥头: { from: [-240, 180], size: 2, sound: '砸墙', ends: 0.6, flies: 0.2, does: () => this.hurt() },
    });
    for (const name of ['丝袜1', '丝袜2', '男士金项链']) this.prop(name, { tap: () => this.OnAnswer(this.part(name)) });
    const window: Prop = this.prop('窗户', { tap: () => this.peep(window) });
    spend(this, '男士钱包', '窗户', () => this.giveBack(window));
    const drawer = this.prop('抽屉', { tap: box(this, '抽屉', ['男士金项链']) });
    this.part('男士金项链').once('found', () => {
      drawer.retire();
      showOnly(this.part('抽屉'), '关');
    });
    this.part('穿过的丝袜').once('found', () => this.part('大嫂').need(Skeleton).play('daiji1', 0));
  }

  private breakTile(): void {
    showOnly(this.part('地砖'), '碎');
    this.part('金卡').active = true;
  }
  /** That costs more than it is worth. */
  private hurt(): void {
    this.part('大哥').need(Skeleton).play('daiji2', 0);
    this.say('挨打');
    this.AddMoney(-10000);
  }

  /** Whoever raises the blind finds nobody. */
  private peep(window: Prop): void {
    const lower = (): void => {
      this.blind('关');
      this.boss.run(moveTo(0.5, 0, 0));
    };
    window.pause(1.5);
    this.boss.x = ASIDE;
    this.blind('开');
    this.part('窗户').run(wait(1), call(lower));
  }
  /** It was his. He is not one to forget a favour. */
  private giveBack(window: Prop): void {
    const gift = this.part('大哥的馈赠');
    const thank = (): void => {
      this.blind('开');
      gift.active = true;
      gift.setScale(0).run(scaleTo(0.5, 1));
    };
    window.retire();
    this.part('窗户').stop();
    this.boss.stop();
    this.boss.run(moveTo(0.5, ASIDE, 0), call(thank));
  }
  private blind(state: '开' | '关'): void {
    showOnly(this.part('窗户').child('帘'), state);
  }
  private get boss(): Node {
    return this.part('窗户').child('阴影/老大');
  }
}
