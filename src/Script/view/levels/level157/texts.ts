/*
 * Gives the level its title, success line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '压岁钱失踪案',
  succesTx: '案子破了,钱也花完了',
  levelTip: '紫色窗帘后面没有窗，找钱时连点它两下。密码是妈妈的口头禅：我替你……',
} satisfies LevelTexts;
