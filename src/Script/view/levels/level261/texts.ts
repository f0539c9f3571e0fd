/*
 * Holds the level's title, winning line and tip; the nine finds named in the tip have to agree
 * with the count that rattle checks.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '砍掉100个红包，接走新娘',
  succesTx: '新娘接走了,岳父哭得最响',
  levelTip: '改口茶别碰！锤子敲手，能多砍五个。地毯左滑。照新郎、捧花和门窗，照到就点镜片。找齐九处，再点鞋柜。',
} satisfies LevelTexts;
