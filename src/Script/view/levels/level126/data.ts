/** The data file of a list. Each row is some words and then a price; a word that differs between the two is wrong. */
export interface TypoWordData {
  originWord: readonly (readonly string[])[];
  showWord: readonly (readonly string[])[];
}

/** What he says he has bought. */
export const list = [
  ['新鲜', '波{菠}菜', '6元'],
  ['一根', '普通', '大葱', '800元'],
  ['新疆', '哈蜜{密}瓜', '25元'],
  ['特价', '弥{猕}猴桃', '18元'],
  ['做菜用的', '碑{啤}酒', '300元'],
  ['绝对', '不是', '鱼杆{竿}', '999元'],
  ['老婆的', '面模{膜}', '2元'],
  ['加厚', '搓衣扳{板}', '30元'],
  ['本人', '自用', '护漆{膝}', '60元'],
  ['备用', '崩{绷}带', '9元'],
];

/** His wife goes through it item by item. */
export const remarks = {
  波菜: '这一波你过不去！',
  哈蜜瓜: '嘴抹了蜜也没用！',
  弥猴桃: '现在弥补，晚了！',
  碑酒: '想给自己立碑？',
  鱼杆: '那你背后藏的啥？',
  面模: '两块钱？真是模范！',
  搓衣扳: '你还想扳回一局？',
  护漆: '准备得挺周到啊！',
  崩带: '我还没动手呢！',
  miss: '字没错，价钱有鬼！',
};
