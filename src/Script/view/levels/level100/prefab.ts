/*
 * Puts together a level of the DrawLines kind from its data, its drawings and the class Level_17.
 * The pairs and pictures go to tapLevel for play and again to answerPage, so the answer page shows
 * what the level was built with. The spoken lines sit apart, keyed by name, and each gives the
 * voice before the sentence.
 */
import { bundle } from '#art/prefab/index.ts';
import { answerPage, tapLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { cards, chamber, cover, motto, pictures, wife } from './drawings.ts';
import { Level_17 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': tapLevel(Level_17, {
      pairs,
      pictures,
      cards,
      place: chamber,
      sign: motto,
      onlooker: { doll: wife, remarks },
    }),
  },
  lines: {
    竹夫人: ['scholar', '夏夜难眠，抱着竹夫人才睡着。'],
    汤婆子: ['scholar', '天冷了，汤婆子给我暖被窝。'],
    孔方兄: ['scholar', '孔方兄一走，我连饭都吃不起。'],
    狸奴: ['scholar', '狸奴又挠我，我还得给它买鱼。'],
    婵娟: ['scholar', '中秋夜，我盯着婵娟看了一宿。'],
    杜康: ['scholar', '心里烦，只有杜康懂我。'],
    无肠公子: ['scholar', '无肠公子太横，被我绑了。'],
    不夜侯: ['scholar', '见了不夜侯，一晚上没合眼。'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
