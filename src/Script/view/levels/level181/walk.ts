/*
 * Plays level 181: eight plain finds first, then tea, key and shoe, each opening the way to the
 * next.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['彩鲤', '昏鲨', '伴狼', '龟蜜', '双洗临门', '蜜月', '分子钱', '闹洞房']) await p.tap(odd);
  await p.tap('柜门');
  await p.tap('奶茶');
  await p.drag('奶茶动', '喝奶茶');
  await p.wait(1.2);
  await p.shot('drink');
  await p.drag('钥匙', '锁');
  await p.wait(1.2);
  await p.shot('shoe');
  await p.tap('红色高跟鞋');
});
