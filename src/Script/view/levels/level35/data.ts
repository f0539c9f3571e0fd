/** Ten points of the palm, and where they lie. */
export const points = {
  虎口: [-160, 50],
  劳宫穴: [20, 36],
  商阳穴: [-120, 340],
  小鱼际: [150, -50],
  关冲穴: [126, 346],
  少商穴: [-286, 80],
  神门穴: [100, -200],
  中冲穴: [2, 390],
  大鱼际: [-86, -104],
  少泽穴: [242, 246],
} as const;
export type Point = keyof typeof points;

/** What the patient says. */
export const lines = {
  rightSound: ['哎哟，通了通了！', '对，就是这儿！', '又酸又爽！', '神医啊！'],
  errorSound: ['大夫，扎偏了！', '你有执照吗？', '要不我改天再来？'],
};
