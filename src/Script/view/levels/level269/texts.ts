/*
 * Title, success line and tip of the level, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '厨子太老实，找出12道离谱菜',
  succesTx: '厨子说：菜单上写的,我一个字都没改',
  levelTip: '菜名全被当了真。丸子、尖椒和酥饼里各混进了一位，两盘面也不一样。',
} satisfies LevelTexts;
