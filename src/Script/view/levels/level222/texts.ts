import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把缺的字还给成语',
  succesTx: '八个成语都活了,梅子酱哪来的?',
  levelTip: '缺的字不一定现成:“又”和“鸟”能拼成“鸡”,“丘”和“八”呢?乌云挡着太阳,就往左推开它!',
} satisfies LevelTexts;
