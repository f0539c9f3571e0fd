import {
  art,
  bamboo,
  bench,
  bubble,
  C,
  dark,
  doll,
  emoji as e,
  faceOf,
  fence,
  fit,
  jar,
  land,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  path,
  rect,
  sign,
  smoke,
  stall,
  taoist,
  vat,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, node, pic } from '#art/prefab/index.ts';
import { alive, findLevel, headed, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_95 } from './script.ts';

const says = (text: string, tail: 'left' | 'right' = 'left') =>
  mix(250, 160, [bubble(tail, 240, 110), 125, 80], fit(word(text, { size: 60 }), 125, 58, 200, 70));

const lad = doll('man', {
  hair: 'crew',
  build: 'slim',
  wear: 'jacket',
  colors: [C.rose, C.yellow, C.ink],
  arms: ['wave', 'cheer'],
  mood: 'smug',
});
const spirited = lad.as({ hair: 'spiky', hairColor: '#ff5fa2', on: ['sunglasses', 'earrings'], mood: 'happy' });
const hat = art(
  260,
  130,
  path('M4 112Q70 84 122 8Q130-2 138 8Q190 84 256 112Q130 146 4 112', C.amber) +
    line('M130 10L60 116M130 10L104 124M130 10L156 124M130 10L200 116', dark(0.16), 5) +
    path('M90 62Q130 78 170 62L182 76Q130 96 78 76z', C.walnut) +
    line('M60 92Q100 60 118 28', light(0.5), 7),
);

const flatterer = mix(
  230,
  230,
  [smoke('#cfe37a', 4), 112, 120, 210],
  [faceOf('love'), 114, 118, 120],
  [e('thumbs-up-light'), 42, 166, 76, -10, true],
  [e('thumbs-up-light'), 190, 166, 76, 10],
);
const drama = mix(
  340,
  420,
  [
    doll('woman', {
      hair: 'cloud',
      hat: 'phoenix',
      wear: 'hanfu',
      colors: [C.rose, C.amber],
      on: ['rouge'],
      arms: ['head', 'reach'],
      mood: 'sob',
      posture: 'kneel',
    }),
    150,
    230,
    300,
  ],
  [e('performing-arts'), 270, 350, 120],
);
const disc = (mood: 'shout' | 'angry') =>
  mix(130, 130, oval(65, 65, 64, 64, C.navy), oval(65, 65, 52, 52, C.steel), [faceOf(mood), 65, 70, 96]);
const quarrel = mix(
  360,
  260,
  line('M20 190H340', C.silver, 16),
  [disc('shout'), 84, 190],
  [disc('angry'), 276, 190],
  [says('不对!'), 90, 66, 160],
  [says('你才不对!', 'right'), 262, 60, 180],
);
const sour = mix(
  220,
  220,
  [e('lemon'), 110, 116, 200],
  [faceOf('wronged'), 112, 124, 110],
  [e('sweat-droplets'), 190, 44, 56],
);
const msg = mix(
  170,
  250,
  line('M54 220v26M116 220v26M24 150L4 120M146 150l22-28', C.ink, 9),
  rect(24, 60, 122, 166, C.white, 20) +
    rect(24, 160, 122, 66, C.red, 20) +
    rect(24, 160, 122, 30, C.red) +
    path('M34 64Q36 14 85 14T136 64z', C.red) +
    many(3, (i) => oval(64 + i * 21, 38, 5, 5, C.white)),
  [faceOf('cheeky'), 85, 112, 100],
  [word('味', { size: 52, color: C.white }), 85, 192],
);
const drunk = mix(
  230,
  270,
  line('M86 240v24M146 240v24M30 160Q0 150 6 116M200 160Q230 160 224 190', C.ink, 10),
  [jar('', '#c2684c'), 115, 130, 200],
  [faceOf('drunk'), 115, 150, 130],
  [word('酒', { size: 44, color: C.amber }), 115, 214],
  [e('bubbles'), 200, 50, 66],
);
const soap = mix(
  190,
  260,
  [e('lotion-bottle', { '#fbb8ab': '#c5ef7f', '#ff8687': C.leaf, '#f8312f': C.green }), 95, 134, 240],
  [faceOf('proud'), 95, 176, 84],
  [e('bubbles'), 40, 62, 80],
  [e('sparkles'), 156, 70, 56],
);
/** White collar, backbone, elite: an office worker down to the bones. */
const bones = headed(
  doll('woman', { wear: 'blazer', colors: [C.plum, C.ink], arms: ['hip', 'show'], holds: { right: 'briefcase' } }),
  e('skull'),
  160,
  [e('hibiscus'), 214, 84, 64],
  [e('kiss-mark'), 152, 196, 34],
  rect(128, 272, 44, 56, C.white, 5) + rect(136, 280, 28, 8, C.red, 3) + rect(136, 294, 28, 24, C.lilac, 3),
);
const spider = mix(
  220,
  340,
  line('M110 0V170', C.white, 5),
  [e('spider', { '#635994': '#b39ae0' }), 110, 230, 210],
  [faceOf('kiss'), 110, 242, 96],
  [e('ribbon'), 110, 170, 70],
);
const branch = art(
  720,
  190,
  line('M0 60Q300 20 650 110', C.walnut, 26) +
    line('M300 50Q380 100 440 130', C.walnut, 14) +
    many(16, (i) => oval(20 + i * 44, 40 + ((i * 37) % 60) - (i % 3) * 12, 46, 30, i % 2 ? C.leaf : '#6fbf3a')),
);
const lemons = mix(
  300,
  190,
  [e('lemon'), 70, 60, 100, -14],
  [e('lemon'), 236, 62, 96, 20],
  rect(0, 84, 300, 100, C.oak, 8) +
    rect(0, 118, 300, 8, dark(0.16)) +
    rect(0, 152, 300, 8, dark(0.16)) +
    rect(0, 84, 300, 12, light(0.25)),
);
const fox = headed(
  doll('woman', { wear: 'qipao', colors: [C.rose, C.amber], arms: ['hip', 'show'], holds: { right: 'rose' } }),
  e('fox'),
  190,
  line('M92 150l-20-12M104 142l-12-18M208 150l20-12M196 142l12-18', C.ink, 7),
  oval(150, 210, 14, 9, C.red),
);
const ape = taoist.as({ build: 'teen' });
const copycat = headed(ape, e('monkey-face'), 150, [ape.part('over'), ape.w / 2, ape.h / 2 + 18]);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_95, 95, {
      margin: 40,
      place: land({ far: 'mountains', floor: 'earth', ground: '#d9bd8a', edge: 760 }),
      picture: [
        flat(bamboo(), 0, 240, 240),
        flat(manor('村委会'), 390, 140, 660),
        flat(fence(C.oak, 420), -60, -10, 320),
        flat(stall(C.jade, { w: 560, h: 540, text: '小卖部' }), -450, 50, 540),
        flat(branch, -420, 615, 720),

        thing(sign('本村不许成精', C.red), -60, 170, 270),
        thing(taoist, -200, -230, 220),
        thing(spirited.as(lad.look), 190, -230, 230),
        thing(vat(), 670, -110, 140),
        thing(lemons, -590, -360, 260),
        thing(bench(), -620, -600, 190),
        [0, 1, 2, 3, 4, 5].map((i) => thing(e('leafy-green'), 400 + (i % 3) * 100, i > 2 ? -610 : -540, 84)),
        thing(e('bucket'), 690, -520, 80),
        thing(e('basket'), 330, -300, 96),
        thing(e('ear-of-corn'), 326, -246, 66, 20),
        thing(e('broom'), -110, 0, 100),
        thing(e('kite'), 150, 560, 120),
        thing(e('firecracker'), -170, 40, 60, 20),
        lively(e('cat'), 250, 405, 110, { turn: 2 }),
        lively(e('rooster'), -400, -350, 120, { turn: 5, seconds: 1.4 }),
        lively(e('baby-chick'), -320, -390, 60, { rise: 4, seconds: 0.7 }),
        lively(e('baby-chick'), -265, -380, 60, { rise: 4, seconds: 0.8 }),

        node('马屁', { at: [500, -350], size: [240, 280] }, [
          node('后面', { at: [30, 20] }, [
            pic('屁', smoke('#cfe37a', 2), -90, 0, 90),
            pic('马', e('horse'), -100, -10, 330),
          ]),
        ]),
        answer('马屁精', flatterer, 640, -320, 180, { hidden: true }),
        answer('精神小伙', spirited, 190, -230, 230, { hidden: true }),
        pic('帽子', hat, 190, -100, 220),
        answer('蜘蛛精', spider, -560, 490, 170, alive({ turn: 4, seconds: 3 })),
        answer('狐狸精', fox, 590, 478, 200),
        answer('白骨精', bones, 390, 0, 190),
        answer('柠檬精', sour, -590, -285, 170, alive({ turn: 3 })),
        answer('学人精', copycat, 0, -250, 215),
        answer('酒精', drunk, -610, 100, 150, alive({ turn: 7, seconds: 2 })),
        answer('洗洁精', soap, -448, 118, 130),
        answer('戏精', drama, -330, -530, 240, alive({ turn: 2, seconds: 1 })),
        answer('味精', msg, -290, 100, 135),
        answer('杠精', quarrel, 60, -570, 330),
      ],
    }),
  },
  sounds: ['pi'],
  lines: { '你才不对!': 'woman' },
});
