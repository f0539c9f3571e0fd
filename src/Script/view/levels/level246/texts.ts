import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把豪车砍到100块',
  succesTx: '豪车到手，大嫂推着它回了家',
  levelTip: '高跟鞋能砸车门和招牌，\n抹布能擦油漆和售价牌。\n让大嫂上车顶试试！\n资料底下还压着东西。',
} satisfies LevelTexts;
