import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把星空拼回去',
  succesTx: '星星全都归了位,外星人把牛也还了',
  levelTip: '名字横着念或竖着念，好几个都带“星”字。头一列是被除名的第九大行星，最右一列拖着长尾巴。',
} satisfies LevelTexts;
