/*
 * Builds level 19 from its pairs, props and cards, and pairs each sound on the left with a
 * recording.
 */
import { bundle } from '#art/prefab/index.ts';
import { answerPage, tapLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { cards, cover, director, pictures, recording, studio } from './drawings.ts';
import { Level_17 } from './script.ts';

/**
 * The answer page drops the last character of each left text, so 电闪雷鸣声 becomes 电闪雷鸣, and leaves
 * out the extra remark. The sounds are listed under the full text, 声 included, so rewording a pair
 * means changing its entry there too.
 */
export default bundle({
  prefabs: {
    'prefab/level': tapLevel(Level_17, {
      pairs,
      pictures,
      cards,
      place: studio,
      sign: recording,
      onlooker: { doll: director, remarks },
      values: { hidesLastCharacter: true },
    }),
  },
  sounds: [
    ['电闪雷鸣声', '打雷'],
    ['倾盆大雨声', '下雨'],
    ['分筋错骨声', '骨折'],
    ['策马飞奔声', '马蹄声'],
    ['熊熊烈火声', '燃烧'],
    ['深情一吻声', '亲吻'],
    ['一记耳光声', '甩耳光'],
    ['惊涛拍岸声', '海水'],
  ],
  cover,
  answer: answerPage(
    pairs.map(({ left, right }) => ({ left: left.slice(0, -1), right })),
    pictures,
  ),
});
