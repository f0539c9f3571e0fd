/** The end of the shift, which must not come before six. */
import { sequence, turnBy, type Vec2 } from '#engine';
import { beat } from '#script/view/base/moves.ts';
import { cycle, slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import type { Level_303 } from './script.ts';

// ---- A friend says that it is over. The clock says otherwise, and it has stopped.

export function phoneCall(shop: Level_303): void {
  const stopRinging = cycle(shop, '电话/震动', 0.2);
  const pickUp = (): void => {
    stopRinging();
    answerCall(shop);
  };
  const leave = (): void => shop.openDoor(() => (shop.isOk ? goHome(shop) : shop.scream('不到六点就下班')));
  slideToEdge(shop, 'right');
  shop.show(['电话/震动', '下班']);
  shop.PlaySound('电话');
  shop.onTap('电话', pickUp, { once: true });
  shop.onTap('下班', leave, { once: true });
}
function goHome(shop: Level_303): void {
  shop.setState('玻璃门', '天亮');
  shop.win();
}
function answerCall(shop: Level_303): void {
  const arrow = shop.part('箭头');
  shop.locked = true;
  shop.timeline([
    [0, () => shop.remove('电话/震动')],
    [0, () => shop.setState('电话/电话', '接听')],
    [0, () => shop.say('电话', '下班了吧，等你开黑呢，快点来。')],
    [2, () => shop.unlock()],
    [2, () => shop.show(arrow)],
    [2, () => arrow.run(beat(0.5, 0.6, 0.5))],
    [2, () => shop.drag('移动商品', { lock: 'press', laid: (home) => moveGoods(shop, home) })],
    [5, () => shop.hide(arrow)],
  ]);
}
/** The screwdriver lies below the goods. */
function moveGoods(shop: Level_303, home: Vec2): void {
  const goods = shop.part('移动商品');
  if (Math.hypot(goods.x - home.x, goods.y - home.y) <= 200) {
    goods.setPosition(home.x, home.y);
    return;
  }
  shop.disable(goods);
  shop.hide(goods);
  shop.show('螺丝刀');
  shop.drag('螺丝刀', { on: ['shijian'], scrolls: 'leaving', stays: true, do: () => mendClock(shop) });
}
function mendClock(shop: Level_303): void {
  const tool = shop.part('shijian/螺丝刀');
  const turn = sequence(turnBy(0.3, 30), turnBy(0.3, -30));
  shop.locked = true;
  shop.timeline([
    [0, () => shop.hide('螺丝刀')],
    [0, () => shop.show(tool)],
    [0, () => tool.run(turn, turn)],
    [1.8, () => shop.hide(tool)],
    [2, () => shop.setClock(6)],
    [2, () => void (shop.isOk = true)],
    [2, () => shop.unlock()],
  ]);
}
