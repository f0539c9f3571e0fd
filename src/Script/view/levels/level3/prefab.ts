import {
  art,
  C,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  puppet,
  stand,
  tree,
} from '#art/kit/index.ts';
import { actor, bundle, node, pic, spoken, use } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { phrasesOf } from '#script/view/kinds/Poem/PoemSlotData.ts';
import { answerPage, poemLevel } from '#script/view/kinds/Poem/prefab.ts';
import { Wobble } from '#script/view/motion/Wobble.ts';
import { plea, poem } from './data.ts';
import { Level_3 } from './script.ts';

const meadow = mix(
  1100,
  1820,
  [land({ w: 1100, h: 1820, edge: 760, far: 'hills' }), 550, 910],
  stand(tree(C.leaf), 180, 800, 300),
  stand(tree(), 960, 790, 260),
);
const boy = doll('boy', {
  hair: 'tuft',
  wear: 'robe',
  colors: [C.jade, C.yellow, C.green],
  arms: ['chin', 'hold'],
  holds: { right: 'ladle' },
  mood: 'hungry',
});
const goose = e('goose', { '#a56953': C.white, '#ffce7c': '#e9eef7', '#6d4534': '#dfe5f1' });

// ---- Either a pond or a dinner
const pond = art(
  460,
  120,
  oval(230, 62, 226, 56, '#57bdf5') +
    oval(230, 56, 200, 42, '#8fd6ff') +
    line('M70 60q20-12 40 0t40 0M300 76q20-12 40 0t40 0', light(0.8), 6),
);
const ripples = art(
  460,
  130,
  many(
    3,
    (i) =>
      `<ellipse cx="230" cy="70" rx="${100 + i * 55}" ry="${22 + i * 17}" fill="none" stroke="${light(0.9 - i * 0.2)}" stroke-width="8"/>`,
  ),
);
const pot = mix(
  360,
  250,
  [e('fire'), 110, 200, 90],
  [e('fire'), 180, 200, 110],
  [e('fire'), 250, 200, 90],
  path('M30 60H330Q320 190 180 190Q40 190 30 60z', C.night),
  oval(180, 62, 152, 34, '#4a3d63'),
  oval(180, 66, 128, 22, '#d3883e'),
  line('M30 70H4M330 70H356', C.night, 16),
);
const potatoes = mix(
  230,
  120,
  [e('potato'), 60, 70, 100],
  [e('potato'), 165, 72, 100, 40],
  [e('potato'), 112, 44, 84, -20],
);
const sauce = mix(
  230,
  190,
  [e('hot-pepper'), 60, 70, 100],
  [e('hot-pepper'), 160, 60, 100, 60],
  [e('onion'), 110, 130, 90],
);
const feet = art(
  170,
  70,
  many(
    2,
    (i) =>
      `<g transform="translate(${i * 86} ${i * 6})">${path('M34 0H48L50 22Q70 34 78 54Q66 62 58 52Q48 66 40 54Q30 66 22 52Q12 62 2 54Q10 34 32 22z', C.red)}</g>`,
  ),
);
const song = mix(190, 170, [e('musical-notes'), 80, 60, 110], [e('musical-note'), 150, 120, 70]);

const bird = node('鹅姐', { at: [50, 190], size: [20, 310] }, [
  actor(
    '鹅',
    puppet(goose, {
      站着: 'still',
      站着说话: 'pulse',
      高兴: 'jump',
      高兴说话: 'jump',
      生气: 'shake',
      生气说话: 'shake',
    }),
    30,
    -12,
    320,
  ),
]);

export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_3, 3, {
      poem,
      poet: bird,
      epilogue: '骆宾王写它时七岁，你七岁在干嘛？',
      scene: [
        pic('草地', meadow, 0, 60, undefined, { look: 'bare', density: 1 }),
        person('骆宾王', boy, -245, 44, { size: 1.1 }),
        bird,
      ],
      sights: [
        pic('浮绿水', pond, 76, 62, 440, { look: 'bare' }),
        pic('拨清波', ripples, 76, 62, 440, { look: 'bare' }),
        pic('红掌', feet, 82, 68, 130, { look: 'bare' }),
        pic('向天歌', song, -80, 380, 160, { is: [use(Wobble, { turn: 6, rise: 8, seconds: 1 })] }),
        pic('向铁锅', pot, 80, 112, 370),
        pic('炖土豆', potatoes, 288, 62, 160),
        pic('红烧', sauce, 300, 214, 140),
        pic('配米饭', e('cooked-rice'), -124, 74, 126),
      ],
    }),
  },
  sounds: ['撕开', ['level3/错误', '错误']],
  lines: spoken('girl', [...phrasesOf(poem), ...Object.values(poem.remarks), plea]),
  texts: { brush: phrasesOf(poem) },
  cover: photo(C.leaf, [goose, 130, 140, 190], [e('shallow-pan-of-food'), 220, 200, 120]),
  answer: answerPage(poem),
});
