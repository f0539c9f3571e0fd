import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助貂蝉逃脱',
  succesTx: '勇敢做自己',
  levelTip: '拖动水桶至貂蝉脸上泼醒貂蝉',
} satisfies LevelTexts;
