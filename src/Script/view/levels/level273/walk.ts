/*
 * Plays the level through by script, taking screenshots at the moments worth seeing, with waits
 * fitted to the delays in script.ts.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.3);
  await p.drag('蚊子', '大嫂动作');
  await p.wait(2.5);
  await p.shot('bite');
  // 2.5 and 0.6 s together outlast the 3 s bite, during which touches are ignored.
  await p.wait(0.6);
  for (const page of ['男神的照片', '电视新闻']) {
    await p.tap(`showImg/${page}`);
    await p.wait(0.3);
    await p.shot(page);
    await p.tap({ x: 0, y: 0 });
  }
  await p.drag('玛莎拉酱', '轻食');
  await p.shot('sauce');
  await p.tap('干净又卫生的轻食');
  // Passes the 0.9 s before the meal's own line.
  await p.wait(1.2);
  await p.shot('meal');
  for (const clue of ['书里的炸鸡', '保温杯奶茶', '鸡腿哑铃', '跑步机衣架', '代跑的狗']) await p.tap(clue);
  await p.wait(1.2);
  await p.shot('slim');
  await p.tap('外卖吊篮');
});
