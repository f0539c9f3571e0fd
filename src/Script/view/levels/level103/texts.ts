/*
 * Holds the level's texts; the 12 in the title has to agree with the wins in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '百叶窗里找出12个字',
  succesTx: '夕阳下班了,你也早点睡',
  levelTip: '窗里藏着一轮夕阳。天黑了，先送它下山，再把两边拉到中间。',
} satisfies LevelTexts;
