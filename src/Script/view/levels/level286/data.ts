import type { Entries } from '#script/view/kinds/PrefixItemScene/ValuedPickScene.ts';

/** What granny asks for, and how many proofs take it apart. */
export const CLAIM = 100000;
export const PROOFS = 6;
/** How many things the boss has that are worth something. */
export const VALUABLES = 8;

/** The street as it is. Role 1 is the boss, 2 the grandson, 3 granny, 4 the passer-by. */
// biome-ignore format: a table
export const street: Entries = {
  老板: { role: 1, str: '要钱没有要命一条', soundName: '要钱没有要命一条' },
  孙子: { role: 2, str: '他把我奶奶撞了，大家帮帮我吧', soundName: '他把我奶奶撞了，大家帮帮我把' },
  奶奶: { role: 3, str: '哎呦哎呦', soundName: '呻吟' },
  路人: { role: 4, str: '我只是看热闹的', soundName: '我只是看热闹的' },
  手表: { num: 20000, role: 1, str: '哟，挺识货~', soundName: '哟，挺识货' },
  皮带: { num: 2000, role: 1, str: '这都被你发现了，眼神不错~', soundName: '这都被你发现了，眼神不错啊' },
  招财猫: { num: 7000, role: 1, str: '过份了啊，可不能挡人财路啊', soundName: '过分了啊，可不能挡人财路' },
  空调: { num: 5000, role: 1, str: '昨天刚买的，你这眼挺尖啊', soundName: '昨天刚买的，你这眼挺尖啊。' },
  自行车: { num: 12000, role: 1, str: '不是我撞得，你可别冤枉好人啊~', soundName: '不是我撞的，你可别冤枉好人啊。' },
  冰箱: { num: 6000, role: 1, str: '雪糕刺客，吃过没有？', soundName: '雪糕刺客，吃过没有？' },
  大哥大: { num: 29999, role: 1, str: '这可不兴拿啊，我祖传的限量版。', soundName: '这可不兴拿呀，这可是我祖传的限量版' },
  牌匾: { num: 18000, role: 1, str: '高抬贵手啊，我这百年老店招牌', soundName: '高台贵手啊，我这百年老店招牌' },
};

/** The same street in the passer-by's video. */
// biome-ignore format: a table
export const video: Entries = {
  老板: { role: 1, str: '您没事吧', soundName: '您没事吧' },
  奶奶: { role: 3, str: '年轻人我摔倒了扶我一把', soundName: '年轻人我摔倒了扶我一把' },
  路人: { role: 4, str: '这的街景不错，拍一下', soundName: '这的街景不错，拍一下' },
  生龙活虎: { num: -8000, role: 3, str: '啊呀，年轻人不讲武德', soundName: '年轻人，不讲武德' },
  摄像头: { num: -28000, role: 3, str: '我早看过了，那是个坏的', soundName: '我早看过了；那是个坏的' },
  目击证人: { num: -17000, role: 3, str: '小伙子少管闲事', soundName: '小伙子少管闲事' },
  聊天记录: { num: -30000, role: 3, str: '这能证明什么？', soundName: '这能证明什么？' },
  录音笔: { num: -12000, role: 3, str: '你这人，心眼真多啊', soundName: '你这人心眼真多呀' },
  番茄酱: { num: -5000, role: 3, str: '我平时最爱吃的就是番茄酱~', soundName: '我平时最爱吃的就是番茄酱' },
};
