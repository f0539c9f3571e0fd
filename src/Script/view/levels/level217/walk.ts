/*
 * Plays the level to its end and takes a picture when all is grey, halfway, and with the coffin
 * open.
 */
import { dropAll } from '#script/view/kinds/UpColor/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('grey');
  // Leaves 孝布1, 灵烛1, 柚子 and 香炉 in different unfinished or finished states: the first two lack
  // their partner, 柚子 lacks 由 and 香炉 lacks 户.
  await dropAll(p, '花灵花', '照遗照', '布孝布1', '火灵烛1', '木柚子', '火香炉');
  await p.wait(1);
  await p.shot('half');
  await dropAll(
    p,
    '虫灵烛2',
    '户香炉',
    '由柚子',
    '木柿子',
    '市柿子',
    '果苹果',
    '布孝布2',
    '火长明灯1',
    '丁长明灯2',
    '木棺材',
    '官棺材',
  );
  // 发财 appears in openCoffin, and the wait after it outlasts its fade of one second.
  await p.waitFor('发财');
  await p.wait(1.5);
  await p.shot('fortune');
});
