/*
 * Plays the level to all ten finds. The 0.3 second waits outlast the 0.2 seconds for which an open
 * door still blocks the tap behind it.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['水龙头', '上大号', '垫子美颜镜', '方便面']) await p.tap(odd);
  await p.tap('关门2');
  await p.wait(0.3);
  await p.shot('occupied');
  for (const [door, who] of [
    ['关门1', '马桶'],
    ['关门3', '高跟鞋'],
    ['关门4', '狗撒尿'],
  ] as const) {
    await p.tap(door);
    await p.wait(0.3);
    await p.tap(who);
  }
  await p.shot('open');
  for (const odd of ['烘手机', '肥皂', '憋不住']) await p.tap(odd);
});
