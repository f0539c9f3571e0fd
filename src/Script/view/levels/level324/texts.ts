import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '还原豪门的秘密',
  succesTx: '孩子可以偷偷换,报应一天不会晚',
  levelTip: '先把人物拖到影子上。第三幕里，两个年轻人的眼睛和额头要分开点。',
} satisfies LevelTexts;
