import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在老公回来之前藏好化妆品',
  succesTx: '还好没被老公发现！',
  levelTip: '拖动床上的粉底进行操作。地板砸开后，用方便面和粉底补好。',
} satisfies LevelTexts;
