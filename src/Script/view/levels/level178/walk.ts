import { walk } from '#workbench';

export default walk(async (p) => {
  // The tap that opens a drawer also finds what is in it.
  for (const drawer of ['抽屉1', '抽屉2', '抽屉3']) await p.tap(drawer);
  await p.wait(1);
  await p.shot('drawers');
  for (const odd of ['天圆地方', '苹果上天', '时光倒流', '黑白彩虹', '磁铁钓鱼']) await p.tap(odd);
  for (const odd of ['水平有限', '鸿毛压秤', '水中点灯', '沉鸭浮铁', '自给自足']) await p.tap(odd);
});
