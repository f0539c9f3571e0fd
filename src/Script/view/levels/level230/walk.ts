/*
 * Taps all ten impostors, with a screenshot after the first five.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['黄香蕉', '黄蜘蛛', '小鸡崽', '大老虎', '灯泡']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['花蚊子', '偷蜜的熊', '菠萝', '蜗牛', '外卖小哥']) await p.tap(odd);
});
