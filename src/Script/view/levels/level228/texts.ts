import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在大郎回来前收拾好房间',
  succesTx: '斗智斗勇',
  levelTip: '把金簪子藏到柜下面抽屉。纸团要烧掉，别进垃圾桶；湿被子点两下叠好，和柜里的换一换。',
} satisfies LevelTexts;
