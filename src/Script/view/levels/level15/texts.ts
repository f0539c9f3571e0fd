import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '英语课代表连连看',
  succesTx: '发音全对！,英语老师哭了',
  levelTip: '点小喇叭听一听，把左边当英语大声读出来！',
} satisfies LevelTexts;
