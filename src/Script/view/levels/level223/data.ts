import { FROZEN, ICE } from '#script/view/kinds/Survival/SurvivalScene.ts';

/** What she knows of things that are tried in vain. */
export const uses = {
  菜刀: '刀能砍仙人掌，也能砍骨头',
  小兽骨: '骨头再砍一刀，就是铲子',
  木棍: '天冷了能生火、搭棚、做弹弓',
  防风打火机: '天冷才点火，先在灰堆架木棍',
  石油桶: '油得浇在火上才管用',
  绳子: '绳子能把羽毛串起来',
  沙包: '底下埋着东西，得有把铲子',
  矿泉水瓶: '砍倒仙人掌，就有水接',
  土拨鼠: '它嘴厚，吸毒血一绝',
  秃鹫肉: '生的怎么吃？先烤烤',
  蝎子: '生的怎么吃？天冷了再烤',
  羽毛披肩: FROZEN,
  烤秃鹫: FROZEN,
  考蝎子: FROZEN,
} as const;
export const spent = { 羽毛披肩: [ICE], 烤秃鹫: [ICE], 考蝎子: [ICE] } as const;

/** Every line, and who says it. */
export const lines = {
  我好害怕快救救我: 'woman',
  你可别剪错了: 'woman',
  '喂！你到底是在救我还是害我！': 'woman',
  谢谢你: 'woman',
  '啊。。。': 'woman',
  这样舒服多了: 'woman',
  这东西有毒: 'woman',
  好热: 'woman',
  好冷: 'woman',
  '嗯，还是鸟好吃！': 'woman',
  '我什么档次，你就给我吃这个': 'woman',
  现在暖和多了: 'woman',
  别动我的瓜: 'cat',
  '再求求它，它会心软': 'woman',
  真上头: 'cat',
} as const;
export type Line = keyof typeof lines | (typeof uses)[keyof typeof uses];
