/*
 * Plays the level through: the bucket is tapped before it is dragged, both horse drags come before
 * 马鲨鸡 is tapped, nine taps in all.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['铁公鸡', '战斗鸡', '拖拉鸡', '落汤鸡', '全鸡桶', '鸡爪袜']) await p.tap(odd);
  await p.drag('全鸡桶', '人参水');
  await p.swipe('肱二头肌', 0, 60);
  await p.bringIntoView('showImg/鲨鱼');
  await p.drag('showImg/马', 'showImg/鲨鱼');
  await p.shot('pair');
  await p.drag('showImg/马', '鸡爪袜');
  await p.shot('massage');
  for (const odd of ['马鲨鸡', '人参公鸡', '肱二头肌']) await p.tap(odd);
});
