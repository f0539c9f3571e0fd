/*
 * Plays level 86 through: both gestures first, a wait until the hen has counted, then nine taps.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('曲项向答案', 0, 100);
  await p.drag('投鸡取巧', '学霸鸡');
  await p.shot('cheats');
  await p.wait(0.6);
  for (const odd of [
    '曲项向答案',
    '鹤立鸡群',
    '金鸡独立',
    '鸡飞蛋打',
    '呆若木鸡',
    '考了个鸭蛋',
    '鸡蛋里挑骨头',
    '填鸭教学',
    '赶鸭子上架',
  ])
    await p.tap(odd);
});
