/*
 * Plays the level by tapping the twelve odd names from prefab.ts, with a picture taken after the
 * first six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['王记多一点', '百天老店', '水桶灯笼', '正宗变正粽', '创始人满月', '好评有点酸']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['三口不见馅', '微波蒸笼', '卷纸厨师帽', '招财蛙', '镇店石猪', '拖把顾客']) await p.tap(odd);
});
