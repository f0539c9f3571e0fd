import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮他们花光一个亿',
  succesTx: '考验通过！,这下得继承一百亿了',
  levelTip: '每样都能反复买，钱堆拖到他身上也算。十样买齐就能点“交账”。夕阳红产业别多投，会赚钱！',
} satisfies LevelTexts;
