/*
 * Plays the level through in the order its puzzle asks for, by taps and drops, with a screenshot
 * at each stage. The waits let one step finish before the next relies on it.
 */
import { dropAll } from '#script/view/kinds/UpColor/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await dropAll(p, '火花灯1', '丁花灯1', '花花灯1', '谜花灯1', '丁花灯2');
  await p.wait(0.6);
  await p.shot('strip');
  await p.tap('花灯1/灯笼纸条');
  await p.shot('riddle');
  await p.tap('other');
  await dropAll(p, '团花灯1', '火花灯2', '花花灯2', '谜花灯2', '圆花灯2', '花天空', '舞舞狮1', '舞舞狮2');
  await dropAll(p, '火孔明灯', '丁孔明灯', '火孔明灯', '哥唱歌', '欠唱歌');
  await p.wait(5.6);
  await p.shot('song');
  await p.waitFor('bgNode/揭盖');
  await p.tap('锅盖');
  await p.waitFor('水');
  await dropAll(p, '宵汤圆', '火汤圆');
  await p.wait(1);
  await p.shot('pot');
  await p.wait(6.2);
  await p.shot('feast');
});
