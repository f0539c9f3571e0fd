/*
 * Taps all ten finds of level 253 in the workbench, opening the lid halfway and waiting out its
 * half second delay.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['上铺种菜', '中铺泡澡', '下铺烧烤', '生化武器', '呼噜掀被']) await p.tap(odd);
  await p.tap('盖');
  await p.wait(0.6);
  await p.shot('noodles');
  for (const odd of ['佛跳墙泡面', '人肉行李', '自带吊灯', '外卖追火车', '现下茶叶蛋']) await p.tap(odd);
});
