/*
 * Plays a winning round of ten finds: two after wiping, the scale, the dandruff, four through the
 * glass and two in plain sight.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  /** The middle of the glass; its handle sticks out to the upper right. */
  const glass = () => p.beside('镜子', -43, -43);
  await p.tap('小美');
  await p.wait(0.4);
  await p.shot('guest');
  await p.drag('抹布', '坑人烧烤');
  await p.wait(1.5);
  await p.drag('抹布', '没洗过的锅');
  await p.wait(1.5);
  await p.shot('clean');
  await p.tap('坑人烧烤');
  await p.tap('没洗过的锅');
  await p.tap('缺斤少两');
  // The scale tumbles for 0.5 seconds.
  await p.wait(0.6);
  await p.tap('缺斤少两');
  await p.tap('音响');
  await p.wait(1.4);
  await p.shot('snow');
  await p.tap('头皮屑');
  for (const hidden of ['鸭肉羊串', '地沟油', '过期鸡翅', '抠脚']) {
    // The glass is dragged by its middle, so that its middle also lands on the hidden thing and
    // the tap below hits it.
    await p.drag(glass(), p.beside(hidden, 0, 0));
    await p.shot(hidden);
    await p.tap(glass());
  }
  for (const clue of ['自送锦旗', '掺水啤酒']) await p.tap(clue);
});
