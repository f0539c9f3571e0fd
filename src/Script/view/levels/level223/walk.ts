/*
 * Plays the level through from the bomb to the last meal and takes pictures on the way. Each wait
 * outlasts the action before it, and the order follows the script: the cactus falls before the
 * knife goes into the spade, and the barrel thaws her before she is given anything.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const give = async (thing: string, to: string, takes = 0.4): Promise<void> => {
    await p.drag(`content/${thing}`, `content/${to}`);
    await p.wait(takes);
  };
  await p.wait(0.5);
  await p.shot('bomb');
  await give('人物/炸弹', '兽骨', 2);
  await give('菜刀', '仙人掌', 1.8);
  await give('矿泉水瓶', '仙人掌', 1.1);
  await give('矿泉水瓶', '人物');
  await give('袜子', '兽骨', 3.6);
  await give('菜刀', '兽骨', 1.8);
  await give('菜刀', '小兽骨', 0.6);
  // One dig for each of the five finds.
  for (let i = 0; i < 5; i++) await give('铲子', '灰', 1.8);
  await p.tap('土拨鼠');
  await p.wait(0.4);
  await p.shot('dug');
  await p.wait(1.3);
  await give('土拨鼠', '袜子2', 7.2);
  await give('木棍', '火堆', 1.1);
  await give('防风打火机', '火堆');
  await p.shot('frozen');
  await give('石油桶', '火堆', 3.6);
  await give('木棍', '袜子UI', 2.7);
  await give('绳子', '秃鹫羽毛', 1);
  await give('羽毛披肩', '人物');
  await give('秃鹫肉', '火堆', 0.6);
  await give('蝎子', '火堆', 0.6);
  await give('木棍', '破布', 1.1);
  await p.shot('camp');
  await give('烤秃鹫', '人物');
  await give('考蝎子', '人物');
});
