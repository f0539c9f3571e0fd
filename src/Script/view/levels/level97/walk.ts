/*
 * Taps the twelve wrong antiques in two halves of six, photographed in between.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['青花直升机', '仕女喝奶茶', '公元前铜钱', '插电铜鼎', '玉玺U盘', '山水画缆车']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['开锁古扇', '扫码青花盘', '英文甲骨', '再来一瓶', '滑板唐三彩', '文物保质期']) await p.tap(odd);
});
