/*
 * Title, closing line and hint as plain strings; satisfies checks their shape without widening it.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '鸡都跑了，找回9只鸡',
  succesTx: '农场主数了三遍：,没有一只会下蛋',
  levelTip: '点过的桶能拖进人参水。把马拖给鲨鱼，再一起拖给那只怪袜子。帮壮汉往上抬抬手。',
} satisfies LevelTexts;
