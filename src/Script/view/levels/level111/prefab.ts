import { C, cloud, doll, emoji as e, mix, photo, place, rect } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { travellers } from './data.ts';
import { level_105 } from './script.ts';

/** The god of the place: he has seen them all pass, and hidden from most. */
const earthGod = doll('grandpa', {
  hat: 'official',
  on: ['beard'],
  wear: 'official',
  arms: ['hip', 'hold'],
  holds: { right: 'cane' },
  mood: 'smug',
});
const heaven = mix(
  750,
  1624,
  [place('heaven', { w: 750, h: 1000 }), 375, 400],
  rect(0, 700, 750, 924, '#c9b6ec'),
  [cloud(), 130, 720, 420],
  [cloud(), 520, 730, 560],
  [cloud('#e4d8fa'), 120, 1300, 520],
  [cloud('#e4d8fa'), 640, 1500, 460],
);

export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, 111, {
      levelData: travellers,
      place: pic('天上', heaven, 0, 0, undefined, { look: 'bare', density: 1 }),
      reader: earthGod,
      ending: {
        things: [e('horse-face'), e('monkey-face'), e('peach'), e('pig-face'), e('lotus')],
        words: '取经路上，一个都不能少',
      },
      frame: C.violet,
    }),
  },
  lines: spoken('grandpa', [travellers.greeting, ...Object.values(travellers.answer)]),
  cover: photo(C.lilac, [earthGod, 150, 180, 200]),
  answer: answerPage(travellers),
});
