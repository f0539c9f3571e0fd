import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '厨子太老实,找出12道离谱菜',
  succesTx: '厨子说:菜单上写的,我一个字都没改',
  levelTip: '客人点的是菜,端上来的是菜名。谁被当了真?',
} satisfies LevelTexts;
