import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '直播翻车现场,12处快找',
  succesTx: '主播哭了:我的榜一大哥,在给我奶奶刷火箭',
  levelTip: '主播偷看的是谁的直播间?点开平板,等一枚火箭。',
} satisfies LevelTexts;
