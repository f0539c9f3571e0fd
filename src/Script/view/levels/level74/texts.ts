/*
 * Title, success line and hint; the title's twelve matches the scene.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12件冒充的乐器',
  succesTx: '演出圆满成功！,乐器请还给厨房',
  levelTip: '和旁边的真乐器比一比：长笛、小号、萨克斯都有假的。指挥自己的手里也有一件。',
} satisfies LevelTexts;
