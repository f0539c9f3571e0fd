/*
 * Gives the title, success line and hint, shape-checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '照她说的画张像',
  succesTx: '画得一字不差,她却不肯给钱',
  levelTip: '卧蚕在眼睛下面，鱼尾纹在眼角，太阳穴在眉梢外；瓜子脸要看尖下巴',
} satisfies LevelTexts;
