/*
 * Taps all twelve sayings by name, with a screenshot after the first six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['画饼', '加鸡腿', '吃瓜', '摸鱼', '炒鱿鱼', '拍马屁']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['甩锅', '卷王', '放鸽子', '穿小鞋', '背锅', '打鸡血']) await p.tap(odd);
});
