import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出水库里的10样怪东西',
  succesTx: '鱼没钓上几条,神仙钓上来俩',
  levelTip: '有两样没上钩：乌龟上面、水草里再找找。水库的塞子也有人敢钓！',
} satisfies LevelTexts;
