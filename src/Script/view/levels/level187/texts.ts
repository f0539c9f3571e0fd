import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出厨艺赛的10处乱子',
  succesTx: '本届厨神：柜子里的外卖小哥',
  levelTip: '划开屏风，拖走评委面前的盖子。再看看柜子里和评委的手。',
} satisfies LevelTexts;
