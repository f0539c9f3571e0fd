import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老宅吃饭,找出14处诡异',
  succesTx: '透明女孩说:拍照不带我,还不给开美颜',
  levelTip: '眼睛看不见的,手机拍得到;手机拍不到的,眼睛看得见。柜子也打开瞧瞧。',
} satisfies LevelTexts;
