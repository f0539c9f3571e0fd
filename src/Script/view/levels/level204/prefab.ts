/*
 * Declares a kinship puzzle played by drawing lines. The same pairs and pictures go to the
 * tappable level and to the answer page, so a change to either reaches both.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { answerPage, tapLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { cards, cover, doorway, guests, luck, mother, pictures } from './drawings.ts';
import { Level_17 } from './script.ts';

/**
 * Each spoken line is keyed by the relation it describes and holds a voice first, then the words
 * it says.
 */
export default bundle({
  prefabs: {
    'prefab/level': tapLevel(Level_17, {
      pairs,
      pictures,
      cards,
      place: doorway,
      scene: [pic('亲戚', guests, 119, -588, 420, { look: 'bare' })],
      sign: luck,
      onlooker: { doll: mother, remarks },
    }),
  },
  lines: {
    妈妈的婆婆: ['granny', '我是你妈妈的婆婆，叫我什么？'],
    爸爸的岳父: ['grandpa', '我是你爸爸的岳父，叫人！'],
    奶奶的女儿: ['woman', '我是你奶奶的女儿，还抱过你呢！'],
    外婆的儿子: ['worker', '我是你外婆的儿子，不认识啦？'],
    叔叔的妻子: ['auntie', '我是你叔叔的妻子，猜猜看？'],
    姨妈的女儿: ['beauty', '我是你姨妈的女儿，快喊！'],
    伯父的儿子: ['lad', '我是你伯父的儿子，比你大三岁！'],
    爸爸的独子: ['boy', '爸爸的独子？这人看着真眼熟！'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
