/*
 * Plays the level by taps and takes pictures on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('窗帘盖');
  await p.shot('call');
  await p.tap('平板');
  await p.wait(0.5);
  await p.shot('chat');
  await p.tap('屏幕');
  // Together with the 0.5 above, this outlasts the curtain's 4.5 s.
  await p.wait(4);
  for (const odd of ['节能灯笼', '牌匾空调', '仙鹤快递', '充电宝剑', '香炉路由器', '绣花鞋', '书童直播', '木箱'])
    await p.tap(odd);
  await p.shot('open');
  for (const odd of ['扫地神龟', '电竞诗仙', '自动窗帘']) await p.tap(odd);
});
