/*
 * Taps the twelve finds of level 56, with a picture halfway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['长颈鹿', '炸弹', '月亮', '章鱼', '蛇', '熊孩子']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['骆驼', '飞碟', '幽灵', '霸王龙', '老板', '大象']) await p.tap(odd);
});
