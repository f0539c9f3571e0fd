import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10位西游人物',
  succesTx: '经可以改天再取,星期四一周只有一回',
  levelTip: '横着推开乌云，上下转动城门的牌匾。鸡翅给秃鸟，蛋挞给小二送三次，孕妇点三次。',
} satisfies LevelTexts;
