/*
 * Plays the level: taps five passengers, takes a screenshot, then taps the rest.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['刷脸进站', '试喝一桶', '出口成章', '握断算谁的', '现场演奏']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['没跑，在滑', '脚下有命案', '一碗米线', '先下一盘', '滑得很小心']) await p.tap(odd);
});
