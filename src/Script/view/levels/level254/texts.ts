import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把学区房砍到100块',
  succesTx: '房子到手，,孩子直升清北……幼儿园',
  levelTip:
    '水电设施点一下露馅，再点一下才算。招牌和地板经不起一锤，刚刷的白墙经不起一擦。吊灯和窗帘也碰碰，状元故居别碰！',
} satisfies LevelTexts;
