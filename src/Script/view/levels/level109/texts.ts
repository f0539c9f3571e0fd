/*
 * Holds the level's wording; its count of eleven matches the names in data.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拼回黄金周的11个景点',
  succesTx: '十一个景点打完卡,照片里全是后脑勺',
  levelTip: '景点横着念或竖着念。右边一列坐着大佛，底下一行的开头是三亚的两块大石头。',
} satisfies LevelTexts;
