import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12个冒牌熊猫',
  succesTx: '国宝这碗饭,不是黑白的就能吃',
  levelTip: '有两个能吃，一个能踢，两个是人。剩下的，看看耳朵、鼻子和尾巴。',
} satisfies LevelTexts;
