/*
 * Builds a tap-to-match level from the pairs, pictures and drawings beside it, with its sounds and
 * an answer page.
 */
import { bundle } from '#art/prefab/index.ts';
import { answerPage, tapLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { block, cards, cover, pictures, warden } from './drawings.ts';
import { Level_17 } from './script.ts';

/**
 * The answer page drops the last character of each left text, so 我在看书呢 reads 我在看书 there.
 */
export default bundle({
  prefabs: {
    'prefab/level': tapLevel(Level_17, {
      pairs,
      pictures,
      cards,
      place: block,
      onlooker: { doll: warden, remarks, atRight: true },
      values: { hidesLastCharacter: true },
    }),
  },
  sounds: [
    ['我在看书呢', '打呼噜'],
    ['我在减肥呢', '嗦面'],
    ['正在加班呢', '洗牌'],
    ['已经出门啦', '水声'],
    ['我没生气啊', '破碎'],
    ['就挂个画嘛', '电钻'],
    ['早放下了呀', '哭'],
    ['我在练琴呢', '收音机'],
  ],
  cover,
  answer: answerPage(
    pairs.map(({ left, right }) => ({ left: left.slice(0, -1), right })),
    pictures,
  ),
});
