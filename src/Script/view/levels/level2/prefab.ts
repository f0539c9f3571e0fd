import {
  art,
  bed,
  bubble,
  C,
  clip,
  clock,
  doll,
  emoji as e,
  flip,
  light,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  room,
} from '#art/kit/index.ts';
import { type Art, bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { phrasesOf } from '#script/view/kinds/Poem/PoemSlotData.ts';
import { answerPage, poemLevel } from '#script/view/kinds/Poem/prefab.ts';
import { plea, poem } from './data.ts';
import { Level_2 } from './script.ts';

// ---- A bedroom at night
const walls = room({
  w: 1100,
  h: 1820,
  edge: 890,
  wall: '#5b5a94',
  paper: 'dots',
  floor: 'planks',
  ground: '#8d6a86',
  skirt: '#48406f',
});
const glass = oval(130, 130, 112, 112, '#241c4c');
const window_ = mix(
  260,
  260,
  oval(130, 130, 130, 130, C.walnut),
  glass,
  clip(
    glass,
    many(12, (i) => oval(40 + ((i * 53) % 180), 36 + ((i * 37) % 190), 3, 3, light(0.8))),
  ),
);
const libai = doll('man', {
  hair: 'topknot',
  hat: 'scholar',
  on: ['wisps'],
  wear: 'robe',
  colors: [C.white, C.blue, C.navy],
  arms: ['hip', 'show'],
  mood: 'sulky',
});

// ---- What the phrases look like
const beam = art(420, 330, path('M330 0L420 60L250 330H0z', 'rgba(255,240,170,0.42)'));
const frost = mix(
  330,
  90,
  oval(165, 50, 160, 36, 'rgba(232,246,255,0.9)'),
  [e('snowflake'), 70, 44, 44],
  [e('snowflake'), 165, 54, 54],
  [e('snowflake'), 258, 42, 40],
);
const dream = (what: Art) => mix(200, 190, [flip(bubble('think', 190, 140)), 100, 92, 190], [what, 100, 72, 108]);
const rider = doll('man', { hat: 'rider', wear: 'courier', mood: 'happy' });
const knock = art(
  230,
  230,
  clip(oval(115, 115, 112, 112, '#000'), put(rider, 120, 218, 240) + put(e('takeout-box'), 44, 176, 84)),
);
const glow = mix(170, 170, oval(85, 85, 82, 82, 'rgba(150,220,255,0.35)'), [e('mobile-phone'), 85, 85, 78, 14]);

const poet = node('诗人', { at: [-2, 60], size: [20, 250] }, [
  person('李白', libai, -88, -74, {
    size: 0.9,
    moods: {
      站着: {},
      高兴: { mood: 'happy', arms: ['hip', 'raise'], holds: { right: 'gourd' } },
      生气: { mood: 'furious', arms: ['hip', 'point'] },
    },
  }),
]);

export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_2, 2, {
      poem,
      poet,
      scene: [
        pic('屋', walls, 0, 60, undefined, { look: 'bare', density: 1 }),
        pic('床', bed(C.rose, { wood: C.walnut }), -232, 92, 400),
        pic('窗', window_, 246, 244, 220),
        poet,
      ],
      sights: [
        pic('望明月', e('full-moon'), 258, 266, 116, { look: 'bare' }),
        pic('外卖到', knock, 246, 244, 190, { look: 'bare' }),
        pic('明月光', beam, 56, 122, 400, { look: 'bare' }),
        pic('地上霜', frost, 130, 34, 300, { look: 'bare' }),
        pic('刷手机', glow, -20, 150, 140, { look: 'bare' }),
        pic('三点半', clock(3, 30, C.red), 296, 60, 110),
        pic('思故乡', dream(e('house-with-garden')), -258, 284, 180),
        pic('思炸鸡', dream(e('poultry-leg')), -258, 284, 180),
      ],
    }),
  },
  sounds: ['撕开', ['level2/错误', '错误']],
  lines: spoken('scholar', [...phrasesOf(poem), ...Object.values(poem.remarks), plea]),
  texts: { brush: phrasesOf(poem) },
  cover: photo(
    C.violet,
    [libai.as({ mood: 'happy', holds: { right: 'gourd' } }), 150, 190, 230],
    [e('full-moon'), 226, 76, 80],
  ),
  answer: answerPage(poem),
});
