import { C, doll, emoji as e, mix, photo, plaque, rect, room } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { heroes } from './data.ts';
import { level_105 } from './script.ts';

const teller = doll('grandpa', {
  hat: 'mandarin',
  on: ['glasses', 'beard'],
  wear: 'tang',
  colors: [C.navy],
  arms: ['raise', 'hip'],
  holds: { left: 'paperFan' },
  mood: 'proud',
});
const teahouse = mix(
  750,
  1624,
  [room({ w: 750, h: 1624, wall: '#f0d49c' }), 375, 812],
  [plaque('聚义厅'), 480, 457, 230],
  rect(0, 640, 750, 984, '#b06a3c'),
  rect(0, 640, 750, 18, '#d08a55'),
);

export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, 105, {
      levelData: heroes,
      place: pic('茶馆', teahouse, 0, 0, undefined, { look: 'bare', density: 1 }),
      reader: teller,
      ending: {
        things: [e('tiger-face'), e('sake'), e('axe'), e('cat-face'), e('crossed-swords')],
        words: '欲知后事如何，且看下一关',
      },
    }),
  },
  lines: spoken('grandpa', [heroes.greeting, ...Object.values(heroes.answer)]),
  cover: photo(C.butter, [teller, 150, 180, 200]),
  answer: answerPage(heroes),
});
