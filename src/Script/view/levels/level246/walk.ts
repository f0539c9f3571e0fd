/*
 * Wins the level with ten finds, using each tool first and tapping afterwards. The tyre, the rust
 * and the coupon are found along the way, the six clues in the last loop make nine, and the radar
 * is the tenth.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const [tool, target] of [
    ['大嫂高跟鞋', '车门'],
    ['大嫂高跟鞋', '二手市场'],
    ['抹布', '锈迹斑斑'],
    ['抹布', '售价牌'],
  ] as const) {
    await p.drag(tool, target);
    await p.wait(1.4);
  }
  await p.drag('大嫂', '大嫂落点');
  await p.wait(0.25);
  await p.shot('boom');
  await p.wait(0.6);
  await p.tap('锈迹斑斑');
  await p.swipe('一堆资料', 0, 160);
  await p.wait(0.5);
  await p.shot('engine');
  await p.tap('刮刮乐');
  await p.waitFor('touchNode');
  for (const y of [90, 30, -30, -90]) {
    // The foil's middle lies 60 below that of `touchNode`, hence `y - 60`.
    await p.swipe(p.beside('touchNode', -230, y - 60), 460, 0);
    if (y === 30) await p.shot('scratch');
  }
  await p.waitFor(() => !p.sees('touchNode'));
  for (const clue of ['售价牌', '二手市场', '海泥', '电池引擎', '车门', '单车轮胎']) await p.tap(clue);
  await p.wait(0.6);
  await p.shot('nine');
  await p.tap('倒车雷达');
});
