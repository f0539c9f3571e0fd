/*
 * Taps the ten finds of level 116, with a screenshot halfway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['压缩包', '防火墙', '回收站', '开始点菜', '幕布']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['系统补丁', '进度油条', '网上冲浪', '死鸡', '木马']) await p.tap(odd);
});
