/*
 * Gives the level its title, success line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样罪证气醒大哥',
  succesTx: '医生说这是奇迹,大哥说这是气的',
  levelTip: '快速连点照片三下，再把锤子拖过去。爱心餐和地板下的私房钱可不是她的罪证。',
} satisfies LevelTexts;
