import { C, doll, emoji as e, mix, photo, place, rect, word } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { answerPage, lineLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs } from './data.ts';
import { Level_15 } from './script.ts';

const train = mix(
  750,
  1624,
  [place('train', { w: 1740, h: 1624, light: 'night' }), 375, 812],
  rect(0, 0, 750, 1624, 'rgba(40,32,70,0.35)'),
);
const stranger = doll('man', { wear: 'hoodie', colors: [C.jade, C.white], arms: ['shrug', 'shrug'], mood: 'dizzy' });
const pictures = [
  e('thinking-face'),
  e('relieved-face'),
  e('ok-hand-light'),
  e('cooked-rice'),
  e('money-with-wings'),
  e('busts-in-silhouette'),
  e('high-voltage'),
  e('dashing-away'),
];

export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_15, 16, {
      pairs,
      pictures,
      place: train,
      onlooker: stranger,
      remarks: {
        first: '都是中国话，我咋听不懂？',
        wrong: ['老乡，你认错老乡了！', '越听越像外语……', '你再编，我就下车了！'],
        end: '中！巴适！恰饭去！',
      },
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
  cover: photo(C.navy, [word('嘎哈?', { color: C.yellow, size: 84 }), 130, 90], [e('thinking-face'), 206, 176, 110]),
  answer: answerPage(pairs, pictures),
});
