/** What the viewers write, one line after another: who, then words and gifts. The first rocket flies. */
export const danMu = [
  '小明：|奶奶好',
  '大爷：|干杯|老妹儿',
  '主播：|奶奶？！',
  '吃货：|棒棒糖|蒜甜吗',
  '路人：|点赞|点赞',
  '榜一大哥：|送出|火箭',
  '主播：|那是我大哥！',
  '奶奶：|谢谢大哥',
  '路人：|仙女棒|仙女棒',
  '大爷：|点赞|再来一斤',
  '主播：|我不播了',
  '奶奶：|回来吃饭',
];
