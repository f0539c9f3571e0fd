/*
 * Holds what the player reads about the level; the tip names the tools and double taps that
 * script.ts sets up.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处猫腻，墓价砍到0元',
  succesTx: '一分钱没花！,大嫂决定先活到一百二',
  levelTip: '锤子砸卫生间、样板盒和草皮，抹布擦石碑和户型图，露馅后再点。喷泉和座椅点两下。别摸金蟾！',
} satisfies LevelTexts;
