/*
 * Plays one winning order of moves by drag and tap and takes a picture at five points on the way.
 * The waits after each move outlast the animation or lock it causes, since the next move needs its
 * result.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const give = async (thing: string, to: string, takes = 0.4): Promise<void> => {
    await p.drag(`content/${thing}`, `content/${to}`);
    await p.wait(takes);
  };
  await p.wait(0.5);
  await p.tap('content/人物');
  await p.wait(0.3);
  await p.shot('heat');
  await p.wait(2.7);
  await give('礁石', '破船', 1);
  await give('木棍堆', '椰树', 1.8);
  await give('青椰子', '人物');
  await give('披肩', '破船');
  await p.shot('cooler');
  await give('袜子', '破船', 4.5);
  await p.tap('枯树');
  await give('木棍堆', '枯草堆1');
  await p.tap('枯草堆1');
  await p.shot('frozen');
  await p.tap('枯草堆1');
  await give('木棍堆', '枯草堆1');
  await give('铁丝网', '披肩UI');
  // Just over the locks of castNet(): 2.3 for each of the first two casts, 3.3 for the fish.
  for (const takes of [2.4, 2.4, 3.4]) await give('渔网', '大海', takes);
  await give('木棍堆', '鱼');
  await give('烤鱼串', '枯草堆1', 0.7);
  await give('木棍堆', '袜子UI1', 3.4);
  await p.shot('catch');
  await give('烤鱼串烤熟', '人物');
  await p.tap('海鸥死亡');
  await p.wait(1);
  await give('羽绒服', '人物', 1);
  await p.shot('warm');
});
