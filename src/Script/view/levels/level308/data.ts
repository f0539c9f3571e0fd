/** Every line, and who says it; some are heard by another name. */
export const lines = {
  '下个月就要和女神见面了，可咋办呐。': 'man',
  '训练开始吧！': 'beauty',
  '哎哟！': 'man',
  '实在跑不动了！': 'man',
  '给我看看你行不行，加油喔！': 'beauty',
  '太..太..重了...': ['man', '太，太，重了。'],
  '我相信你可以的，加油哦！': 'beauty',
  '哇！你好棒哦！！': 'beauty',
  一二一二: 'man',
  '我不会游泳啊！': 'man',
  '救命啊！': 'man',
  '1212兴奋': ['man', '一二！一二！'],
  '1212累': ['man', '一，二，一，二。'],
} as const;
export type Line = keyof typeof lines;

/** What he has to lose, and how much of it makes another man of him. */
export const WEIGHT = 140;
export const STAGE = 35;
