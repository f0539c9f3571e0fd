/*
 * Walks through level 264 and photographs its stages. The tools and the swipe come first, because
 * they uncover clues that are tapped later.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  /** The close-ups lie over the middle of the screen. */
  const page = () => p.beside('showMask', 0, 0);
  for (const [tool, on] of [
    ['锤子', '五星加油站'],
    ['锤子', '砸地板点'],
    ['抹布', '加水站'],
    ['抹布', '今日油价'],
  ] as const) {
    await p.drag(tool, on);
    await p.wait(1.2);
  }
  await p.swipe('加油机', 120, 0);
  await p.tap('showImg/抽奖');
  await p.shot('wheel');
  await p.tap(page());
  // The wheel turns for 1.3 seconds and the prize follows one second later, so 2.4 just covers
  // both.
  await p.wait(2.4);
  await p.shot('prize');
  await p.tap(page());
  await p.drag('锤子', '销售');
  await p.wait(0.8);
  await p.shot('exposed');
  for (const clue of ['降价新闻', '整改通知']) {
    await p.tap(`showImg/${clue}`);
    await p.wait(0.6);
    await p.shot(clue);
    await p.tap(page());
  }
  for (const clue of ['最差加油站', 'showImg/地沟油', '加水站', '今日油价', '油路清洗系统', '个性车衣', '9.8号汽油'])
    await p.tap(clue);
  await p.wait(0.6);
  await p.shot('retort');
  await p.tap('打气筒');
});
