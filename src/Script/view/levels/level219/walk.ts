/*
 * Taps ten oddities by name, with a 'half' picture after five.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['仙人掌扎气球', '顶层雅座', '鸡蛋垫底', '鱼缸探头', '一线吊钢琴']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['炉子挨烟花', '老鼠啃绳', '花瓶撑沙发', '冰箱没关门', '滑板当车轮']) await p.tap(odd);
});
