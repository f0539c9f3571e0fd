/*
 * Plays the level through, swiping the sleeve by 140, past the 100 it needs, before the dagger is
 * tapped.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['项庄舞剑', '刀斧手', '暗箭难防', '摔杯为号', '笑里藏刀']) await p.tap(odd);
  await p.swipe('袖子', 140, 0);
  await p.shot('dagger');
  for (const odd of ['青龙匕首', '桌下伏兵', '鱼肠剑', '断肠酒', '炸弹包']) await p.tap(odd);
});
