/*
 * Bundles the linking level with its spoken lines, cover and answer page. The level and the answer
 * page take the same pairs and pictures, so the two agree.
 */
import { bundle } from '#art/prefab/index.ts';
import { answerPage, lineLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { cover, pictures, stranger, train } from './drawings.ts';
import { Level_15 } from './script.ts';

/**
 * The first eight keys of `lines` repeat the `right` words of the pairs character for character;
 * rewording a pair means renaming its key.
 */
export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_15, {
      pairs,
      pictures,
      place: train,
      onlooker: { doll: stranger, remarks, atRight: true },
      values: { thirdTaps: [] },
    }),
  },
  lines: {
    干什么: ['man', '嘎哈？你嘎哈呢？'],
    舒服: ['woman', '巴适得很！'],
    行: ['grandpa', '中！'],
    吃饭: ['girl', '走，恰饭去！'],
    结账: ['boss', '唔该，埋单！'],
    我们: ['auntie', '阿拉一道去！'],
    快点: ['granny', '克里马擦！'],
    跑了: ['boy', '我颠儿了！'],
    无特殊点击三次效果: ['speaker', '别点了，喇叭都冒烟了！'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
