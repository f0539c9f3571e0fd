import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '取悦大嫂',
  succesTx: '屋子暖了，大嫂的心也化了',
  levelTip: '木板修补窗户和房顶，胶带缠水管。柴太潮，先倒酒再点火，才能烘干衣服。罐子里有吃的。',
} satisfies LevelTexts;
