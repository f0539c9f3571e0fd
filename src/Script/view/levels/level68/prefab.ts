/*
 * Builds the level in which a verse is tapped and then its modern meaning. The keys of `lines`
 * repeat the `left` texts of `pairs` exactly, so editing a verse means editing both. The answer
 * page is made from the same pairs and pictures.
 */
import { bundle } from '#art/prefab/index.ts';
import { answerPage, tapLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { cards, cover, lake, pictures, pigeon, poet } from './drawings.ts';
import { Level_17 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': tapLevel(Level_17, {
      pairs,
      pictures,
      cards,
      place: lake,
      sign: pigeon,
      onlooker: { doll: poet, remarks },
    }),
  },
  lines: {
    春眠不觉晓: ['scholar', '春眠不觉晓，处处闻啼鸟。'],
    云深不知处: ['boy', '只在此山中，云深不知处。'],
    更上一层楼: ['man', '欲穷千里目，更上一层楼。'],
    白头搔更短: ['grandpa', '白头搔更短，浑欲不胜簪。'],
    对影成三人: ['boss', '举杯邀明月，对影成三人。'],
    家书抵万金: ['grandpa', '烽火连三月，家书抵万金。'],
    独钓寒江雪: ['elder', '孤舟蓑笠翁，独钓寒江雪。'],
    粒粒皆辛苦: ['girl', '谁知盘中餐，粒粒皆辛苦。'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
