import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出厨艺赛的10处乱子',
  succesTx: '评委一致把满分,打给了柜子里的外卖小哥',
  levelTip: '划开屏风，拖走评委面前的盖子。柜子里藏着谁？评委手里拿着什么？',
} satisfies LevelTexts;
