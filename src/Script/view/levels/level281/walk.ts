/*
 * Plays the level through all three scenes by gesture, taking pictures on the way, the last once
 * the safe is open.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('门');
  await p.wait(1);
  await p.shot('porch');
  await p.swipe('门口地毯', -120, 0);
  for (const clue of ['跑车', '金狮子', '海鲜外卖']) await p.tap(clue);
  await p.wait(0.5);
  await p.drag('门卡', '门');

  await p.waitFor('客厅');
  await p.shot('living room');
  await p.swipe('电视柜', 120, 0);
  await p.drag('锤子', '砸地板点');
  await p.wait(1.6);
  await p.tap('客厅/电视');
  await p.wait(0.4);
  await p.shot('news');
  await p.tap('新闻');
  for (const clue of ['私房钱', '一地名酒', '沙发', '地毯']) await p.tap(clue);

  await p.waitFor('卧室');
  await p.shot('bedroom');
  await p.swipe('卧室/一床钱', 120, 0);
  await p.drag('狗子', '保险柜门');
  await p.tap('抽屉');
  // The safe opens 1.1 s after the dog is dropped on it, so 借条 is there to be tapped after this.
  await p.wait(1.2);
  await p.shot('riches');
  for (const clue of ['卧室/一床钱', '借条', '名表', '名牌包']) await p.tap(clue);
  await p.tap('假发');
});
