/*
 * Wording of the level; the tip names the gestures the class answers to.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处毛病，学区房砍到百元内',
  succesTx: '房子到手,孩子直升清北……幼儿园',
  levelTip: '水电设施点一下露馅，再点才算。招牌和地板用锤子砸，白墙用抹布擦。吊灯、窗帘也碰碰，状元故居别碰！',
} satisfies LevelTexts;
