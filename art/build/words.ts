/** The words of the game's texts: no line ends within one. */

/** What belongs together, though no dictionary knows it. */
const OWN = `三明治 萨克斯 路由器 后视镜 唐三彩 保质期 双节棍 计价器 洗发水 窝边草 躲闪 产后 搓牌 湿纸团 家人们
  莫过于 没来的急 失踪案 一个人 碳纤维 走路上 天降 出了点事 练功 白眼狼 圣诞老人 计步费 行方便 这么多年 这么多 那么多 圆不回来
  地铁站 出站口 集市 这里面 购物车 拆迁款 情侣款 农产品 一马平川 便便 茶钱 打不到 体育老师 识字 废品站 好不好
  行不行 先走 油漆师傅 北极熊 牛魔王 饮水机 煤气罐 小姐姐 液化气 没洗过 直饮水 跳水式 大喇叭 斑马线 想当 保险柜
  扫描仪 小时候 爱鱼协会 好多 等你开黑 广场舞 一条龙 元宝 共享单车 拿出来 定海神针 那一招 第一招 多一点 龙王
  当板凳 赶鸭子 上架 垂杨柳 王大爷 可不能 也不知道 一下子 鬼推磨 从河湾 全书只有 走2个小时去上学 村里要是 有所学校就好了`;
/** Titles and numbers. */
const NAMED =
  '《[^》]{1,8}》|\\d+个小时|第?[一两二三四五六七八九十几百千万]+[个块年里版]|[一两二三四五六七八九十百千万]{2,7}|[一-龥]一下(?!子)';
const unknown = new RegExp(`${OWN.trim().replace(/\s+/g, '|')}|${NAMED}`, 'g');
const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });

/** The words of texts, each once. */
export function wordsIn(texts: Iterable<string>): string[] {
  const words = new Set<string>();
  // The segmenter takes a long data file whole only very slowly.
  for (const text of [...texts].flatMap((long) => long.split('"'))) {
    for (const [word] of text.matchAll(unknown)) words.add(word);
    for (const rest of text.split(unknown)) for (const { segment } of segmenter.segment(rest)) words.add(segment);
  }
  return [...words].filter((word) => /..+/u.test(word) && /\p{Script=Han}/u.test(word)).sort();
}
