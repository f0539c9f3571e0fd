/** What the sitter asks for, and where on her face that is. */
export const features = {
  丸子头: [0, 400],
  刘海: [30, 250],
  柳叶眉: [-104, 142],
  太阳穴: [216, 130],
  鱼尾纹: [-204, 50],
  卧蚕: [100, 4],
  蒜头鼻: [0, -56],
  苹果肌: [-136, -66],
  酒窝: [134, -140],
  樱桃嘴: [0, -182],
  瓜子脸: [0, -296],
  马尾辫: [294, -170],
} as const;
export type Feature = keyof typeof features;

/** What she says. */
export const lines = {
  rightSound: ['对，就照这么画！', '我是不是很美？', '怎么有股菜味？', '画好了给我看看！'],
  errorSound: ['那儿能长这个吗？', '你见过人脸吗？', '画歪了不给钱！'],
};
