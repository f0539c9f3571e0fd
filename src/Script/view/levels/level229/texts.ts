/*
 * Holds the title, the success line and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老宅寿宴，找出14处诡异',
  succesTx: '透明女孩说：,全家福又没拍上我',
  levelTip: '点手机拍照，看看哪里变了；拍照时再打开柜子。有个人手机拍不到，只有眼睛看得见。',
} satisfies LevelTexts;
