/** Every line, and who says it. */
export const lines = {
  '救我！': 'woman',
  '先救我！': 'granny',
  '怎么办，怎么办！': 'man',
  '你不爱我了么？还不赶紧救我！': 'woman',
  '老娘养你几十年，不得先救我？': 'granny',
  '你个不肖子孙。': 'granny',
  '你个没良心的。': 'woman',
  '好啊，你个兔崽子！': 'granny',
  '好啊，你个负心汉！': 'woman',
  '你们是不识字还是咋滴？': 'guard',
  '你又没写不能泡澡！走开！': 'woman',
  '需要救援队嘛？': 'worker',
  '走开，关你什么事！': 'woman',
  '今天我考试打了个零分。': 'boy',
  站住: 'granny',
} as const;
/**
 * The spoken texts themselves are the keys, so a mistyped line fails to compile wherever this type
 * is asked for.
 */
export type Line = keyof typeof lines;
