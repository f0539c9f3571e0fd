/*
 * Supplies the register level's title, closing line and hint, type-checked as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '给动物上对户口',
  succesTx: '二十位全部落了户,鲸鱼正在申请改名',
  levelTip: '把名牌拖进写着类别的圆窗。别信名字：鲸鱼、蝙蝠吃奶长大，鳄鱼、甲鱼是爬行类，海马倒真是鱼。',
} satisfies LevelTexts;
