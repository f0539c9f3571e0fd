import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老婆回家前收拾好',
  succesTx: '一切完美，就是冰箱在打呼',
  levelTip: '糊菜先喂给地上的朋友，再点到他坐起来，塞进冰箱。空酒瓶接满水也放冰箱，记得关门！',
} satisfies LevelTexts;
