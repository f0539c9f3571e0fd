/*
 * The texts of level 33; the tip describes three of the fruits.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12种不正经的水果',
  succesTx: '老板醒了：正经的榨汁,不正经的送去选秀',
  levelTip: '一筐一筐地比：有个梨长了扁嘴，有个绿果子长了角，还有一个长了尾巴。',
} satisfies LevelTexts;
