/*
 * Plays the level through from the cold room to the last gift, one drag after another, with three
 * shots on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // Only the target gets the content/ prefix, so a source is passed with its own path where it
  // needs one. The wait after the drop is longer for the steps that name it.
  const give = async (thing: string, to: string, takes = 0.3): Promise<void> => {
    await p.drag(thing, `content/${to}`);
    await p.wait(takes);
  };
  await p.wait(0.5);
  await p.shot('cold');
  await give('props/报纸', '窗户', 2.1);
  await give('木板', '窗户');
  await give('木板', '房顶');
  await give('胶带', '水管');
  await give('奶茶', '人物');
  await give('湿衣服', '架子');
  await give('酒', '火堆', 1.6);
  await give('火把', '火堆');
  await p.shot('drying');
  await give('录音带', '收音机开', 1);
  await give('对折的干衣服', '人物');
  await give('锤子', '完整的罐子1', 1.2);
  await p.shot('warm');
  await give('黄瓜', '人物');
});
