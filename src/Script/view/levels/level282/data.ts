import type { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';

/** Every line by the name of its sound. */
export const lines = {
  小倩你在哪: ['scholar', '小倩，你在哪？'],
  小倩是你吗: ['scholar', '小倩，是你吗？'],
  放过我把: ['scholar', '放过我把。'],
  憋不住了: ['scholar', '憋不住了憋不住了'],
  花轿一抬喜盈门: ['lad', '花轿一抬喜盈门'],
  坛中清水敬书生: ['lad', '坛中清水敬书生'],
  黑猫一叫天色变: ['lad', '黑猫一叫天色变'],
  宝镜照出轿中人: ['lad', '宝镜照出轿中人'],
  啊赔钱: ['lad', '啊！赔钱！'],
  又有喜糖吃啦: ['boy', '又有喜糖吃啦。'],
  你要嘛拿东西来换: ['boy', '你要嘛？拿东西来换。'],
  客官你来了: ['clerk', '客官，你来了！'],
  嗯: ['beauty', '嗯？'],
  xxx: ['beauty', '啊！疼。'],
  捂嘴: ['ghost', '呜呜'],
  既然这么喜欢我那就和我融为一体吧: ['ghost', '既然这么喜欢我，那就和我融为一体吧，哈哈哈哈！'],
} as const;
export type Line = keyof typeof lines;
export type Story = BagAdventure<Line>;

/** The servants' blessing, which gives more away than they know. */
export const jdSpeak = ['花轿一抬喜盈门', '坛中清水敬书生', '黑猫一叫天色变', '宝镜照出轿中人'] as const;

/** The mirror's window: 138 on the screen. */
export const MIRROR = 230;
