/*
 * Accepts the opening question, then finds all ten answers in two batches, with screenshots
 * between.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.5);
  await p.shot('photo');
  // The portrait comes last because, of these six, it alone has a close-up for the next
  // screenshot.
  for (const odd of ['倒挂的人', '没有脚', '影子不对', '肩上的手', '没有脸', '自己的遗像']) await p.tap(odd);
  await p.shot('close');
  await p.wait(2);
  for (const odd of ['看不见的人', '窗里的人', '头转反了', '狐狸尾巴']) await p.tap(odd);
  await p.shot('all');
});
