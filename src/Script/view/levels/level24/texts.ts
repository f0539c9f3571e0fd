import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '说相声，接上歇后语',
  succesTx: '句句都接住了,搭档当场下岗',
  levelTip: '想想左边会怎样，再听谐音：外甥照的是“舅”，孔夫子的行李全是“书”，梁山的军师叫吴用。',
} satisfies LevelTexts;
