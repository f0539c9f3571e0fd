/*
 * Taps all ten finds, half of them before the drum gives up its ghost and half after.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['洗钱', '洗牌', '洗脑', '袜子怪', '熊猫掉色']) await p.tap(odd);
  for (let i = 0; i < 3; i++) {
    await p.tap('滚筒');
    // The wobble must end before the next tap, or it is not counted.
    await p.wait(0.7);
  }
  await p.shot('ghost');
  for (const odd of ['洗头女鬼', '挂面', '晾影子', '缩水', '金盆洗手']) await p.tap(odd);
});
