import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持活下去',
  succesTx: '你是真的牛',
  levelTip: '游戏一共出现了20个火。后面几回也要边躲边记：谁没来、来了几个、谁倒着骑。哪儿空，手指就往哪儿甩！',
} satisfies LevelTexts;
