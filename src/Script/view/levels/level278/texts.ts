/*
 * Supplies the title, success message and hint of the cosmetics-hiding level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在老公回来之前藏好化妆品',
  succesTx: '还好没被老公发现！',
  levelTip: '拖动床上的粉底进行操作',
} satisfies LevelTexts;
