/** A collector wants whatever is worth something. Somebody stands behind the blind and listens. */
import { call, moveTo, Skeleton, scaleTo, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import type { DebtLevel, EndOptions } from '../DebtLevel.ts';
import { hammer } from '../hammer.ts';
import { drawer, spend } from '../tools.ts';

export const CARD_END: EndOptions = { bubble: false, restartsAfter: 2.5 };
/** Behind the window's frame. */
const ASIDE = 340;

/** All but what a stocking does. `card` lies under the tile. */
export function cardDebt(level: DebtLevel, card: string): void {
  const breakTile = (): void => {
    showOnly(level.part('地砖'), '碎');
    level.part(card).active = true;
  };
  const hurt = (): void => {
    level.part('大哥').need(Skeleton).play('daiji2', 0);
    level.say('挨打');
    level.AddMoney(-10000);
  };
  level.ignoreTaps('大哥头', '浴缸', '地砖');
  hammer(level, '锤子', {
    地砖: { from: [-80, 50], sound: '砸墙', ends: 0.6, flies: 0.2, do: breakTile },
    大哥头: { from: [-240, 180], size: 2, sound: '砸墙', ends: 0.6, flies: 0.2, do: hurt },
  });
  drawer(level, '抽屉', '男士金项链');
  level.prop('男士金项链', { tap: () => level.OnAnswer(level.part('男士金项链')) });
  level.part('穿过的丝袜').once('found', () => level.part('大嫂').need(Skeleton).play('daiji1', 0));
  listener(level);
}

/** Whoever raises the blind finds nobody. But the wallet is his, and he is not one to forget a favour. */
function listener(level: DebtLevel): void {
  const [window, gift] = [level.part('窗户'), level.part('大哥的馈赠')];
  const shadow = window.child('阴影/人影');
  const blind = (state: '开' | '关'): void => showOnly(window.child('帘'), state);
  const lower = (): void => {
    blind('关');
    shadow.run(moveTo(0.5, 0, 0));
  };
  const peep = (): void => {
    prop.pause(1.5);
    shadow.x = ASIDE;
    blind('开');
    window.run(wait(1), call(lower));
  };
  const thank = (): void => {
    blind('开');
    gift.active = true;
    gift.setScale(0).run(scaleTo(0.5, 1));
  };
  const prop = level.prop('窗户', { tap: peep });
  const recognise = (): void => {
    prop.disable();
    window.stop();
    shadow.stop();
    shadow.run(moveTo(0.5, ASIDE, 0), call(thank));
  };
  spend(level, '男士钱包', ['窗户', recognise]);
}
