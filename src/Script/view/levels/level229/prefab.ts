import {
  type Art,
  art,
  C,
  deadTree,
  doll,
  emoji as e,
  faceOf,
  faded,
  granny,
  icon,
  type Light,
  line,
  lit,
  many,
  mix,
  moonWindow,
  oldTable,
  oval,
  path,
  rect,
  room,
  round,
  roundTable,
  scrollPainting,
  silhouette,
  tree,
  wardrobe,
  whiteLantern,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, node, pic, ref } from '#art/prefab/index.ts';
import { alive, findLevel, pad, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_229 } from './script.ts';

const TABLE = [-60, -430] as const;
const CABINET = [560, 60] as const;

/** The same old house by day and as the camera sees it. */
const walls = (by: Light) =>
  room({
    wall: '#ecc98f',
    paper: 'boards',
    floor: 'slabs',
    ground: '#c99873',
    panels: '#a8653f',
    skirt: C.walnut,
    light: by,
  });
const furniture = (by: Light) => {
  const old = (art: Art, x: number, y: number, width: number) => flat(lit(art, by), x, y, width);
  return [
    old(moonWindow(by !== 'day'), 250, 330, 290),
    old(tub, -616, -120, 200),
    old(scrollPainting('静'), -440, 340, 120),
    old(oldTable(C.walnut), -220, -30, 460),
    old(roundTable(C.walnut), ...TABLE, 640),
    old(e('pot-of-food'), 60, -270, 120),
    old(e('steaming-bowl'), -60, -300, 100),
    old(e('cooked-rice'), 160, -300, 80),
    old(e('teapot'), -330, -300, 80),
    old(e('mantelpiece-clock'), -80, 106, 80),
    old(e('dumpling'), 100, -350, 76),
    old(e('fish-cake-with-swirl'), -10, -370, 66),
    old(e('sake'), -130, -350, 66),
    old(e('broom'), 680, -170, 110),
    old(e('basket'), 690, -580, 100),
    old(e('thong-sandal'), -560, -600, 64),
    old(e('thong-sandal'), -490, -610, 64),
    old(e('umbrella'), 440, -260, 80),
    old(e('yarn'), -300, -610, 70),
    old(e('newspaper'), -180, -600, 84),
    old(e('framed-picture'), 460, 560, 100),
    old(e('tear-off-calendar'), 590, 550, 90),
    old(e('folding-hand-fan'), -350, 560, 90),
  ];
};
/** What grows in the hall stands in it. */
const tub = art(
  210,
  130,
  rect(14, 30, 182, 96, '#b8574a', 14) + rect(0, 10, 210, 40, '#cf6a57', 12) + oval(105, 22, 84, 12, C.walnut),
);
const cabinet = (by: Light) => [
  pic('柜门开1', lit(wardrobe(C.wood, { open: true }), by), ...CABINET, 290, { hidden: true, look: 'paper' }),
  pic('柜门关1', lit(wardrobe(C.wood), by), ...CABINET, 290, { look: 'paper' }),
];
const lantern = mix(
  90,
  130,
  line('M45 0V20M45 104V126', C.red, 6),
  oval(45, 62, 40, 44, '#ff5a3c'),
  oval(45, 62, 20, 43, '#ff8a4d'),
  rect(24, 14, 42, 10, C.amber, 4),
  rect(24, 100, 42, 10, C.amber, 4),
);
const corner = (x: number, y: number, dx: number, dy: number) => `M${x + dx * 130} ${y}H${x}V${y + dy * 130}`;
const viewfinder = art(
  1440,
  1330,
  line(
    corner(40, 40, 1, 1) + corner(1400, 40, -1, 1) + corner(40, 1290, 1, -1) + corner(1400, 1290, -1, -1),
    C.white,
    12,
  ) + oval(110, 110, 20, 20, C.red),
);

const fu = (text: string, paper: string, ink: string) =>
  mix(220, 220, path('M110 4L216 110L110 216L4 110z', paper), [
    word(text, { font: 'brush', size: 120, color: ink }),
    110,
    108,
  ]);
const streamers = mix(
  220,
  330,
  line('M12 20H208', C.oak, 12),
  many(
    7,
    (i) =>
      path(`M${22 + i * 27} 24h20l-4 ${200 + (i % 3) * 36}l-7-16-7 16z`, i % 2 ? '#f6f1e4' : '#dcd6e6') +
      many(4, (k) => rect(27 + i * 27, 60 + k * 40, 10, 10, '#b9b3c6', 5)),
  ),
);
const casket = mix(
  260,
  210,
  rect(16, 70, 228, 130, '#6b3a30', 10) + path('M6 76L34 34H226L254 76z', '#8a4d3d') + rect(16, 70, 228, 12, '#4f2a24'),
  rect(92, 96, 76, 86, C.paper, 6),
  [faceOf('blink'), 130, 134, 62],
  line('M60 44q10-24 26-6q18-18 24 6', C.white, 10),
);
const paperLamp = mix(200, 290, [whiteLantern(''), 100, 145, 190], [faceOf('undead'), 100, 132, 130]);
const shadow = mix(
  230,
  360,
  [silhouette(doll('woman', { hair: 'long', wear: 'sheet', arms: ['grab', 'grab'] }), '#120a1e'), 115, 190, 300],
  oval(100, 106, 8, 6, C.red),
  oval(130, 106, 8, 6, C.red),
);
const elder = doll('granny', {
  hair: 'drape',
  hairColor: '#f1eef7',
  skin: '#d6e8f5',
  wear: 'sheet',
  arms: ['reach', 'reach'],
  mood: 'haunting',
});
const lamp = mix(
  180,
  190,
  [e('diya-lamp'), 90, 130, 170],
  oval(96, 46, 24, 40, '#8fe0ff'),
  oval(96, 56, 12, 24, C.white),
);
const house = mix(
  270,
  270,
  rect(40, 120, 190, 140, '#f6f1e4') +
    path('M10 126Q60 100 70 40H200Q210 100 260 126z', '#d98fb0') +
    rect(106, 170, 58, 90, '#8d65c5', 4) +
    rect(54, 150, 38, 40, '#83cbff', 4) +
    rect(178, 150, 38, 40, '#83cbff', 4) +
    line('M70 40H200M40 90q95 20 190 0', C.rose, 8),
  [word('别墅', { font: 'brush', size: 50, color: C.wine }), 135, 142],
  [e('sparkles'), 234, 40, 50],
);
const coin = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.9, '#f3ead0', { stroke: '#c9b98a', 'stroke-width': 5 }) +
  rect(x - r * 0.3, y - r * 0.3, r * 0.6, r * 0.6, '#a08f63');
const money = art(
  270,
  170,
  coin(60, 60, 44) + coin(150, 48, 40) + coin(214, 92, 44) + coin(106, 118, 44) + coin(30, 128, 28),
);
const watch = mix(
  150,
  170,
  [e('watch', { '#3f5fff': '#8b7a63', '#a4aeeb': '#d8cdb0', '#5235a6': '#5f5142', '#fcd53f': '#f3ead0' }), 75, 85, 160],
  line('M60 66l20 16-8 14 20 20', C.ink, 5),
);
const rice = mix(
  200,
  230,
  [e('cooked-rice'), 100, 156, 170],
  line('M74 110L64 20M100 104V10M126 110L136 20', C.walnut, 8),
  oval(64, 18, 7, 7, C.red),
  oval(100, 8, 7, 7, C.red),
  oval(136, 18, 7, 7, C.red),
);
const beggar = mix(
  230,
  190,
  path('M20 80H180Q176 176 100 176T20 80', C.white) +
    line('M34 110q16-14 33 0t33 0t33 0t33 0', C.blue, 7) +
    oval(100, 80, 80, 16, '#dfe7f2'),
  line('M120 74L216 8M138 82L224 30', C.walnut, 10),
  line('M70 46L58 20M100 40V12M34 56L12 40', C.orange, 8),
);
const cat = mix(
  260,
  230,
  path(
    `${many(17, (i) => `${i ? 'L' : 'M'}${130 + Math.cos(i * 0.37) * (i % 2 ? 84 : 122)} ${116 + Math.sin(i * 0.37) * (i % 2 ? 76 : 108)}`)}z`,
    '#d9c8f5',
    { 'stroke-linejoin': 'round', stroke: '#d9c8f5', 'stroke-width': 8 },
  ),
  [e('black-cat'), 130, 120, 150],
  oval(84, 82, 10, 10, C.yellow),
);
const ghost = faded(
  doll('girl', { wear: 'dress', arms: ['down', 'wave'], colors: [C.sky, C.white], mood: 'smug' }),
  0.5,
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_229, 229, {
      values: { closeCamera: ref('关闭相机') },
      over: [pic('关闭相机', round(icon('close'), C.red), 305, -285, 100, { hidden: true })],
      place: walls('day'),
      picture: [
        thing(doll('grandpa', { mood: 'happy', arms: ['down', 'wave'] }), 90, -170, 220),
        furniture('day'),
        flat(tree(C.leaf, C.orange), -620, 130, 280),
        flat(tub, -616, -120, 200),
        thing(fu('福', C.red, C.amber), -220, 400, 190),
        thing(granny.as({ arms: ['hip', 'wave'], mood: 'happy' }), 340, -110, 230),
        thing(e('red-paper-lantern'), 20, 500, 110),
        thing(e('house-with-garden'), -630, -330, 150),
        thing(e('red-envelope'), 300, -580, 80, -10),
        thing(e('red-envelope'), 390, -560, 80, 12),
        thing(e('wrapped-gift'), -350, 110, 100),
        thing(e('hibiscus'), -190, 106, 80),
        thing(e('carp-streamer'), -640, 490, 130),
        thing(e('bird'), 250, 250, 90),

        node('di', {}, [
          node('1', {}, cabinet('day')),
          pic('2', walls('eerie'), 0, 0, 1500, { hidden: true }, [
            furniture('eerie'),
            ...cabinet('eerie'),
            pic(
              '灯笼树',
              lit(deadTree(), 'eerie'),
              -610,
              140,
              290,
              { look: 'paper' },
              [
                [-100, 120],
                [-50, 40],
                [20, 140],
                [90, 110],
                [110, 20],
                [-110, 0],
              ].map(([x = 0, y = 0], i) => pic(`灯笼${i + 1}`, lantern, x, y, 54, { opacity: 160, look: 'bare' })),
            ),
            pic('摄像框', viewfinder, 0, 0, 1440, { look: 'bare', density: 0.6 }),
          ]),
        ]),

        node('柜门', { at: CABINET, size: [290, 420] }),
        pic('手机', e('mobile-phone'), 60, -590, 130),
        answer('饭上插香', rice, -230, -260, 150),
        answer('敲碗', beggar, -60, -280, 150, alive({ turn: 3, seconds: 0.5 })),
        answer('炸毛黑猫', cat, 600, -350, 200),
        answer('透明女孩', ghost, -420, -330, 230, alive({ turn: 2, rise: 8, seconds: 3 })),
        answer('祭字', fu('祭', '#f3eee0', C.ink), -220, 400, 190, { hidden: true }),
        answer('挂山纸', streamers, -640, 470, 170, { hidden: true }),
        answer('诡异的纸灯', paperLamp, 20, 490, 150, { hidden: true }),
        answer('黑影', shadow, 250, 310, 170, { hidden: true }),
        answer('木匣子', casket, -350, 110, 150, { hidden: true }),
        answer('长明灯', lamp, -190, 116, 130, { hidden: true }),
        answer('满头白发', elder, 340, -110, 240, { hidden: true }),
        answer('纸房子', house, -630, -320, 200, { hidden: true }),
        answer('纸钱', money, 330, -570, 200, { hidden: true }),
        answer('破旧的手表', watch, 560, -40, 130, { hidden: true }),
        pad(...CABINET, 290, 420),
        pad(60, -590, 130, 130),
      ],
    }),
  },
  sounds: [['bgm', '夜半']],
});
