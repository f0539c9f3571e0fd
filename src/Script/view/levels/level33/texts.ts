import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10种不正经的水果',
  succesTx: '老板:正经水果论斤卖,不正经的送去选秀',
  levelTip: '会唱歌的、会跑路的、长胡子的……正经水果只会乖乖躺在筐里。',
} satisfies LevelTexts;
