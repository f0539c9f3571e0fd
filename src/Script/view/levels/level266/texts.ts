import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在大嫂回来前处理掉私房钱',
  succesTx: '还好没被老婆发现赶快发个朋友圈',
  levelTip: '拖动床上钱进行操作。西瓜刀能切瓜，也能撬地板；羊肉卷先拿去马桶倒空。墙里、鞋里会露馅。',
} satisfies LevelTexts;
