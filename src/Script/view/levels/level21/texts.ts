/*
 * Holds the title, the line on success and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '天气预报，连出实况',
  succesTx: '预报全天晴好,小王申请工伤',
  levelTip: '别信字幕，看小王遭了什么罪，按画面的顺序连。第一个是“桑拿天”，最后一句有七个字，从“太”连起。',
} satisfies LevelTexts;
