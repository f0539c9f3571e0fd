import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助小姐姐维持体温',
  succesTx: '谢谢你好心人！',
  levelTip: '拖动海边椰树下的石头敲击废船，拿木棍打椰树。披肩配铁丝网能捞鱼，袜子配木棍能打鸟。',
} satisfies LevelTexts;
