import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '砍掉100个红包，接走新娘',
  succesTx: '新娘接走了，岳父哭得最响',
  levelTip: '开门之前，先用锤子敲那只手！地毯往左滑。放大镜照新郎、捧花、大门和窗户。找齐九处，再点鞋柜。',
} satisfies LevelTexts;
