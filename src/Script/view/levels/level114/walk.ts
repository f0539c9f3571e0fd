/*
 * Solves level 114; the comic is swiped left before its tap can count.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['柜子', '带头睡觉', '手动下课', '书中有手机', '姜太公同学', '拖把替身']) await p.tap(odd);
  await p.swipe('漫画书', -120, 0);
  await p.shot('comic');
  for (const odd of ['漫画书', '课桌麻将', '课桌火锅', '防师后视镜']) await p.tap(odd);
});
