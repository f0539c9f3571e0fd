import {
  art,
  bubble,
  C,
  clothesline,
  deadTree,
  doll,
  emoji as e,
  earthStove,
  faceOf,
  fence,
  granny,
  land,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  path,
  pine,
  put,
  rect,
  steam,
  vat,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_262 } from './script.ts';

const ICE = '#a9dcfa';
const icicles = (x: number, y: number, count: number, step: number) =>
  many(count, (i) => path(`M${x + i * step} ${y}h${step}l${-step / 2} ${34 + (i % 3) * 16}z`, ICE));

const coal = (more: string = '') =>
  art(
    170,
    170,
    oval(85, 90, 70, 68, C.ink) +
      many(7, (i) => oval(40 + ((i * 53) % 96), 44 + ((i * 37) % 92), 9, 7, light(0.12))) +
      oval(62, 84, 17, 19, C.white) +
      oval(108, 84, 17, 19, C.white) +
      oval(66, 86, 8, 9, C.ink) +
      oval(112, 86, 8, 9, C.ink) +
      path('M66 116h38q-4 22-19 22t-19-22', C.red) +
      more,
  );
const scarf = path('M26 128Q85 168 144 128L140 152Q85 184 30 152z', C.red) + rect(116, 140, 22, 28, C.red, 5);
const sledge = mix(240, 220, [e('sled'), 120, 164, 220], [coal(scarf), 122, 84, 150]);
const bauble = mix(150, 190, line('M75 8V40', C.amber, 8), rect(60, 28, 30, 20, C.amber, 5), [coal(), 75, 114, 150]);
const egg = mix(190, 170, [e('empty-nest'), 95, 110, 180], [coal(), 95, 70, 110]);
const skater = mix(170, 210, [coal(), 85, 84, 160], [e('ice-skate'), 56, 176, 62], [e('ice-skate'), 116, 176, 62]);

const charity = mix(
  340,
  300,
  [e('motor-scooter'), 160, 190, 270, 0, true],
  [doll('man', { wear: 'courier', hat: 'rider', posture: 'sit', mood: 'cold' }), 170, 110, 210],
  rect(236, 96, 96, 90, C.ink, 10),
  [word('炭', { size: 60, color: C.amber }), 284, 140],
  [e('snowflake'), 40, 50, 50],
);
const cream = mix(
  240,
  310,
  [e('snowman-without-snow'), 120, 150, 230],
  oval(96, 98, 15, 9, C.butter) + oval(148, 96, 15, 9, C.butter) + oval(120, 74, 14, 8, C.butter),
  rect(140, 222, 96, 76, C.pink, 12) + rect(134, 208, 108, 24, C.white, 8),
  [word('面霜', { size: 36, color: C.white }), 188, 266],
);
const frozenDog = mix(
  250,
  270,
  [e('dog'), 125, 140, 200],
  rect(14, 20, 222, 236, 'rgba(130,205,250,0.42)', 22) +
    rect(14, 20, 222, 20, light(0.6), 10) +
    path('M34 230L120 50h34L68 230z', light(0.35)),
  [e('snowflake'), 206, 60, 50],
);
const windy = mix(
  360,
  360,
  [e('wind-face'), 70, 110, 150, 0, true],
  line('M150 96q40-18 70 0M150 130q34-12 60 2', C.white, 10),
  [doll('man', { wear: 'rags', mood: 'hungry', arms: ['down', 'show'], holds: { right: 'bowl' } }), 250, 200, 250],
);
const melon = mix(
  200,
  320,
  path('M40 120Q40 60 100 60T160 120V240Q160 306 100 306T40 240z', '#4f9d4a') +
    many(9, (i) => oval(60 + ((i * 41) % 84), 150 + ((i * 59) % 130), 6, 9, light(0.35))),
  [faceOf('cold'), 100, 160, 110],
  path('M36 96Q40 20 100 20T164 96z', C.violet) +
    rect(26, 84, 148, 32, '#b79ae0', 14) +
    oval(100, 18, 20, 20, C.white) +
    path('M38 212Q100 250 162 212V240Q100 278 38 240z', C.red) +
    rect(128, 232, 26, 60, C.red, 6),
);
const cat = mix(
  290,
  240,
  path('M20 110Q145 40 270 110L282 222Q145 244 8 222z', C.red) +
    many(7, (i) => put(e('hibiscus', { '#ff63c3': C.pink }), 40 + i * 36, 150 + (i % 2) * 46, 44)) +
    path('M20 110Q145 60 270 110L268 134Q145 86 22 134z', C.wine),
  [e('cat-face'), 145, 74, 140],
  rect(96, 56, 98, 36, '#ffb02e', 14),
  line('M106 74q14 10 28 0M156 74q14 10 28 0', C.ink, 6),
  [e('zzz'), 240, 36, 60],
);
const beauty = mix(
  280,
  290,
  path('M10 260L60 120L96 150L140 14L190 120L222 100L270 260z', '#c9ebff') +
    path('M140 14L190 120L160 260H100z', '#e6f7ff') +
    path('M10 260L60 120L80 260z', ICE),
  [faceOf('proud'), 140, 180, 116],
  line('M98 178l-14-10M104 168l-10-14M180 178l14-10M174 168l10-14', C.ink, 5),
  [e('kiss-mark'), 140, 220, 44],
  [e('ribbon'), 146, 52, 70],
);
const limbs = mix(
  320,
  190,
  [e('raised-hand'), 86, 92, 130, -12],
  [e('foot'), 230, 100, 130],
  rect(14, 60, 140, 120, 'rgba(130,205,250,0.42)', 16) +
    rect(168, 60, 140, 120, 'rgba(130,205,250,0.42)', 16) +
    path('M30 168L84 70h22L52 168zM186 168L240 70h22L208 168z', light(0.4)),
);
const frosted = mix(
  230,
  250,
  [e('eggplant'), 110, 140, 210, 40],
  path('M36 66Q110 6 190 66Q190 96 164 84Q150 110 130 88Q110 114 92 88Q70 108 60 84Q34 96 36 66', C.white),
  [faceOf('beaten'), 112, 142, 110],
  [e('boxing-glove', { '#f8312f': ICE, '#ca0b4a': '#6fb9e6' }), 196, 190, 70, -30],
);
const joke = mix(
  300,
  250,
  [bubble('left', 280, 140, '#d9f1ff'), 150, 92, 290],
  icicles(120, 138, 7, 22),
  [word('哈哈哈', { size: 76, color: C.blue }), 150, 72],
  [e('snowflake'), 262, 26, 50],
);
const stew = mix(
  360,
  380,
  [earthStove(), 180, 280, 350],
  [e('goose'), 170, 110, 190],
  [steam(), 280, 90, 60],
  path('M60 176H300Q290 250 180 250T60 176', C.ink) + rect(50, 164, 260, 22, C.navy, 11),
  [e('carrot'), 90, 156, 60, 20],
  [e('leafy-green'), 262, 152, 66],
  [e('spoon'), 250, 96, 80, 20],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_262, 262, {
      place: land({ h: 1400,
        far: 'forest',
        floor: 'snow',
        ground: '#d8e8fa',
        sky: '#a8c8ea',
        cloudColor: '#e6f0fb',
        edge: 640,
      }),
      picture: [
        flat(manor('老铁家'), -330, 210, 640),
        flat(pine(), 610, 250, 300),
        flat(deadTree(), 110, 230, 340),
        flat(fence(C.wood, 520), 230, 60, 460),
        flat(vat(), -680, 0, 140),

        thing(granny.as({ mood: 'suspicious', arms: ['carry', 'peer'], holds: { left: 'bucket' } }), -470, 50, 220),
        thing(
          mix(300, 170, [bubble('left', 280, 110), 150, 80], [word('煤球呢?', { size: 60 }), 150, 58]),
          -335,
          120,
          190,
        ),
        flat(clothesline(e('jeans'), e('t-shirt'), e('socks')), 310, 260, 330),
        thing(e('red-paper-lantern'), -560, 330, 76),
        thing(e('red-paper-lantern'), -100, 330, 76),
        thing(e('ear-of-corn'), -600, 60, 70),
        thing(e('hot-pepper'), -60, 110, 60),
        thing(e('garlic'), -60, 40, 60),
        [0, 1, 2, 3].map((i) => thing(e('leafy-green'), -200 + i * 56, 0 - (i % 2) * 14, 76)),
        thing(e('wood'), 230, 20, 90),
        thing(e('axe'), 290, 40, 80, 20),
        lively(e('rooster'), 260, -120, 110, { turn: 4, seconds: 1.2 }),
        thing(e('blackbird'), 420, 190, 80),
        thing(e('kite'), 400, 560, 100),
        thing(e('gloves'), -530, -400, 70),
        thing(e('basket'), -200, -610, 110),
        thing(e('tangerine'), -214, -566, 50),
        thing(e('tangerine'), -176, -570, 50),
        thing(e('bucket'), 690, -60, 80),
        thing(e('broom'), 680, -600, 110),
        thing(e('snowflake'), -100, 560, 60),
        thing(e('snowflake'), 200, 600, 50),
        thing(e('snowflake'), 650, 600, 56),

        answer('煤球', bauble, 600, 240, 140, alive({ turn: 9, seconds: 2 })),
        answer('煤球', sledge, 380, -550, 200, alive({ turn: 3, seconds: 0.9 })),
        answer('煤球', egg, 120, 400, 160),
        answer('煤球', skater, -650, -330, 140, alive({ turn: 9, seconds: 1.5 })),
        answer('雪中送炭', charity, 460, -40, 280),
        answer('雪上加霜', cream, 60, -60, 200),
        answer('冻成狗', frozenDog, -440, -240, 200, alive({ turn: 1, seconds: 0.2 })),
        answer('喝西北风', windy, 600, -330, 270),
        answer('冬瓜', melon, -210, -180, 150, alive({ turn: 2, seconds: 0.25 })),
        answer('猫冬', cat, -380, -550, 240, alive({ turn: 0, breath: 0.015, seconds: 4 })),
        answer('冰山美人', beauty, -630, -560, 170),
        answer('冻手冻脚', limbs, 90, -580, 230),
        answer('霜打的茄子', frosted, -110, -420, 170),
        answer('冷笑话', joke, -560, 540, 210),
        answer('铁锅炖自己', stew, 230, -330, 240),
      ],
    }),
  },
});
