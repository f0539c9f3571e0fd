/*
 * Holds the level's title, winning line and tip, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处坑，砍掉烧烤账单',
  succesTx: '老板不但没收钱,还把秤送你了',
  levelTip: '招牌和锅，擦一擦才知道真假。音响一响，老板就上头。肉眼看不清的，用放大镜。纸巾和花生别碰！',
} satisfies LevelTexts;
