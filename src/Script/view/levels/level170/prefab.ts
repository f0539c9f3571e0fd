import {
  art,
  C,
  cabinet,
  clip,
  cobweb,
  couplet,
  cracks,
  dark,
  doll,
  emoji as e,
  faceOf,
  granny,
  hole,
  lamplight,
  landlady,
  light,
  line,
  type Mood,
  many,
  mix,
  moonWindow,
  oldTable,
  oval,
  path,
  picture,
  put,
  rect,
  room,
  shining,
  silhouette,
  spiritTablet,
  whiteLantern,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, pic } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_170 } from './script.ts';

/** A sheet with somebody under it, 200 wide. */
const sheet = (mood: Mood, color = '#f4f1ff', pattern = '') => {
  const cloth =
    'M14 226Q4 60 44 28Q100-14 156 28Q196 60 186 226Q170 246 150 222Q126 250 100 224Q74 250 50 222Q30 246 14 226';
  return mix(
    200,
    240,
    clip(
      path(cloth, '#000'),
      path(cloth, color) + pattern + path('M150 20Q210 70 186 240H150Q176 120 150 20', dark(0.08)),
    ),
    [faceOf(mood), 100, 100, 140],
  );
};
const hand = (x: number, y: number, color = '#f4f1ff') => oval(x, y, 19, 16, color) + oval(x, y + 5, 13, 8, dark(0.07));
const [rosy, icy, creamy, minty] = ['#ffdce8', '#d6e9ff', '#fff0c4', '#d8f3e2'];

const face = art(
  200,
  260,
  path('M30 90Q30 6 100 4T170 90V250H30z', C.walnut) +
    rect(44, 176, 112, 62, C.night, 6) +
    line('M100 150V204', C.amber, 6) +
    oval(100, 210, 16, 16, C.amber) +
    oval(100, 92, 66, 66, C.butter) +
    oval(100, 92, 56, 56, C.paper) +
    many(12, (i) => `<g transform="rotate(${i * 30} 100 92)">${rect(97, 40, 6, i % 3 ? 7 : 14, C.ink, 3)}</g>`) +
    line('M100 92L94 64', C.red, 9) +
    oval(100, 4, 12, 10, C.amber),
);
const minuteHand = art(
  24,
  108,
  line('M12 54V10', C.ink, 8) +
    path('M4 16L12 0L20 16z', C.ink) +
    oval(12, 54, 9, 9, C.ink) +
    oval(12, 104, 1, 1, 'rgba(0,0,0,0.01)'),
);
const vampire = doll('vampire', { wear: 'pajamas', colors: [C.wine, C.rose], arms: ['hold', 'show'], mood: 'sleepy' });
const bloodTea = e('bubble-tea', { '#f3ad61': C.red, '#8c5543': C.wine, '#fff3d7': C.pink });
const hanging = mix(
  240,
  380,
  [vampire, 120, 176, 250, 180],
  [bloodTea, 64, 216, 74, 150],
  rect(40, 0, 160, 16, C.walnut, 8),
  [e('bat'), 196, 300, 64, 160],
);

const set = art(
  300,
  270,
  line('M110 50L60 4M190 50L236 6', C.silver, 7) +
    rect(0, 46, 300, 210, C.wood, 22) +
    rect(22, 68, 200, 166, C.ink, 26) +
    oval(260, 104, 18, 18, C.butter) +
    oval(260, 158, 18, 18, C.butter) +
    line('M244 200H276M244 216H276', dark(0.35), 6) +
    rect(40, 250, 40, 18, C.walnut, 5) +
    rect(220, 250, 40, 18, C.walnut, 5),
);
const screen = (inside: string) => art(180, 146, clip(rect(0, 0, 180, 146, '#000', 18), inside));
const snow = many(70, (i) => rect((i * 53) % 180, (i * 37) % 146, 16, 7, i % 2 ? C.white : '#6f7391'));
const nothing = screen(rect(0, 0, 180, 146, '#a9b0cc') + snow);
const crawler = doll('ghost', { on: ['glasses'], arms: ['grab', 'point'], mood: 'smug' });
const something = screen(rect(0, 0, 180, 146, '#dfe3f5') + snow + put(silhouette(crawler), 90, 150, 170));
const clever = mix(
  300,
  250,
  clip(rect(0, 0, 300, 226, '#000'), put(crawler, 150, 214, 300)),
  [e('gear'), 48, 60, 70],
  [e('light-bulb'), 250, 52, 76, 16],
);

const doorway = art(300, 540, rect(0, 0, 300, 540, C.walnut, 8) + rect(22, 22, 256, 518, C.night));
const gone = mix(
  240,
  420,
  [silhouette(doll('zombie'), '#0d0716'), 120, 250, 240],
  oval(102, 142, 9, 11, C.red) + oval(138, 142, 9, 11, C.red),
);
const cloth = art(
  290,
  470,
  rect(0, 0, 290, 18, C.walnut, 8) +
    path('M8 14H282L276 460Q250 440 226 462Q200 442 172 462Q146 440 118 462Q92 442 64 462Q40 442 14 460z', '#8e3a6b') +
    line(
      many(5, (i) => `M${48 + i * 48} 40q${i % 2 ? 8 : -8} 200 0 390`),
      dark(0.2),
      8,
    ) +
    put(word('闲人\n免进', { font: 'brush', size: 84, color: C.butter }), 145, 190),
);
const drawn = art(
  290,
  470,
  rect(0, 0, 290, 18, C.walnut, 8) +
    path('M8 14H170Q150 200 50 300Q60 400 56 460Q34 448 14 460z', '#8e3a6b') +
    line('M40 40Q60 200 30 290M90 40Q90 180 44 290', dark(0.2), 8) +
    rect(10, 288, 52, 20, C.butter, 10),
);
const ghoul = mix(
  320,
  340,
  [hole('#1c0f2b'), 160, 250, 310],
  clip(
    rect(0, -40, 320, 326, '#000'),
    put(
      doll('zombie', { arms: ['raise', 'raise'], holds: { left: 'fork', right: 'knife' }, mood: 'hungry' }),
      160,
      208,
      250,
    ),
  ) +
    path('M122 200Q160 216 198 200L206 276Q160 300 114 276z', C.white) +
    line('M122 200Q160 216 198 200', C.red, 7),
  [e('bone'), 160, 246, 56, 20],
);

const inside = art(560, 230, path('M10 30H550L530 120H30z', C.night));
const front = art(
  560,
  190,
  path('M8 10H552L532 168H28z', '#7a2f2b') +
    path('M8 10H552L549 34H11z', dark(0.25)) +
    oval(280, 98, 46, 38, C.yellow) +
    put(word('寿', { font: 'brush', color: '#7a2f2b', size: 62 }), 280, 100) +
    rect(70, 162, 60, 26, C.wood, 5) +
    rect(430, 162, 60, 26, C.wood, 5),
);
const lid = art(
  570,
  90,
  path('M4 80Q16 10 60 8H510Q554 10 566 80z', '#93403a') +
    line('M60 28H510', light(0.25), 9) +
    path('M4 80Q8 56 14 44H556Q562 56 566 80z', dark(0.15)),
);
const sleeper = mix(
  330,
  300,
  [sheet('sleepy'), 150, 150, 210],
  path('M62 96Q100 70 150 74T240 96L236 128Q190 112 150 112T66 128z', C.violet) +
    line('M96 100q12 12 24 0M176 100q12 12 24 0', C.white, 6),
  [e('teddy-bear'), 262, 206, 110, 12],
  [e('zzz'), 268, 44, 90],
);

const shy = mix(
  300,
  250,
  [sheet('terrified', icy), 112, 126, 200],
  hand(44, 176, icy) + hand(176, 176, icy),
  [e('mouse'), 250, 208, 96],
  [e('flashlight'), 60, 168, 84, 200],
);
const eggs = mix(
  290,
  280,
  [sheet('evil', creamy), 120, 122, 200],
  path('M120 200H270Q268 276 234 276H156Q124 276 120 200', C.steel) + rect(110, 190, 170, 22, C.silver, 10),
  [e('egg'), 166, 178, 62, -20],
  [e('egg'), 222, 180, 62, 16],
  line('M196 60L204 176', C.oak, 24),
  hand(198, 100, creamy) + hand(196, 66, creamy),
);
const builder = mix(
  310,
  290,
  [cracks(C.ink, 200), 232, 110, 190],
  [sheet('angry'), 110, 160, 200],
  path('M34 96Q36 20 110 18T186 96Q110 76 34 96', C.amber) +
    rect(98, 14, 24, 66, C.yellow, 10) +
    path('M22 98Q110 66 198 98Q200 110 188 110Q110 84 32 110Q20 110 22 98', C.orange),
  [e('hammer'), 222, 132, 120, 40],
  hand(190, 168),
  [e('collision'), 268, 84, 70],
);
const customer = doll('uncle', { wear: 'sheet', hair: 'combover', mood: 'cry', posture: 'sit' });
const barber = mix(
  380,
  320,
  [sheet('happy', minty), 240, 140, 200],
  [customer, 116, 200, 250],
  [e('razor'), 160, 66, 84, 200],
  hand(182, 98, minty),
  [e('scissors'), 330, 176, 76, 20],
  hand(318, 198, minty),
  ...[
    [40, 296],
    [90, 306],
    [190, 300],
  ].map(([x, y]): string => line(`M${x} ${y}q14-16 30 0`, C.ink, 7)),
);
const poor = mix(
  280,
  270,
  [
    sheet(
      'wronged',
      '#e9e0cf',
      rect(30, 150, 44, 40, '#c58f5c', 4, { transform: 'rotate(-8 52 170)' }) +
        rect(126, 186, 40, 36, '#8fa9c9', 4, { transform: 'rotate(10 146 204)' }) +
        line('M28 158h48M128 194h38', light(0.7), 4),
    ),
    120,
    124,
    210,
  ],
  [e('bowl-with-spoon', {}), 220, 216, 106],
  hand(176, 200),
);
const duet = mix(
  420,
  300,
  [sheet('shout'), 130, 156, 200],
  [e('wolf'), 300, 168, 200],
  [e('microphone'), 190, 190, 90, -50],
  [e('microphone'), 350, 240, 80, -20],
  [e('musical-notes'), 214, 50, 90],
  [e('sweat-droplets'), 42, 50, 56],
);
const potter = mix(
  230,
  290,
  clip(rect(0, 0, 230, 190, '#000'), put(sheet('cheeky', rosy), 114, 130, 170)),
  path('M40 150H190Q226 190 206 240T160 284H70Q30 276 24 240T40 150', '#c2684c') +
    rect(30, 138, 170, 26, '#a8553f', 12) +
    line('M32 206q20-18 42 0t42 0t42 0t42 0', C.butter, 9) +
    line('M160 164l-14 24 18 16', dark(0.4), 6),
  hand(60, 142, rosy) + hand(170, 142, rosy),
);
const spots = mix(
  240,
  290,
  [
    sheet(
      'thinking',
      C.white,
      (
        [
          [40, 60],
          [86, 16],
          [136, 28],
          [170, 82],
          [24, 130],
          [62, 176],
          [112, 168],
          [160, 150],
          [30, 206],
          [92, 216],
          [144, 204],
          [178, 214],
        ] as const
      )
        .map(([x, y], i) => oval(x, y, 15, 15, [C.rose, C.blue, C.amber, C.jade][i % 4]!))
        .join(''),
    ),
    110,
    166,
    210,
  ],
  [e('light-bulb'), 178, 46, 90, 14],
);

const parlour = mix(
  1500,
  1400,
  room({ h: 1400, wall: '#b6a3d4', paper: 'shabby', floor: 'planks', ground: '#b58d84', skirt: '#6a5a86', edge: 800 }).svg,
  [moonWindow(), 780, 230, 300],
  [cobweb(), 110, 110, 240],
  [cobweb(), 1400, 100, 220, 90],
  [doorway, 190, 540, 300],
  [couplet('有去无回', '#d9d3c4'), 400, 470, 80],
  [whiteLantern(), 1010, 120, 110],
  [oldTable('#9c4f3c', 460), 700, 870, 430],
  [cabinet('#8a5a44', 460, 220), 1270, 790, 430],
  [cracks(C.ink, 300), 200, 1020, 260],
);
const candle = shining(e('candle'));
/** Nobody is under it. */
const covered = art(
  240,
  300,
  line('M52 240V292M188 240V292', C.walnut, 16) +
    path(
      'M40 20Q120-6 200 20L204 140Q236 150 232 256Q206 270 180 250Q150 274 120 252Q90 274 60 250Q34 270 8 256Q4 150 36 140z',
      '#f4f1ff',
    ) +
    path('M36 140Q120 168 204 140L200 158Q120 184 40 158z', dark(0.1)) +
    line('M70 180L62 236M170 180L178 236M120 40V120', dark(0.08), 7),
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_170, 170, {
      place: art(
        1500,
        1400,
        lamplight(parlour, 'night', [
          [700, 640, 520, '#ffb02e'],
          [1260, 560, 420, '#26c9fc'],
          [1010, 130, 300],
          [820, 1100, 500],
        ]),
      ),
      picture: [
        thing(spiritTablet('欠租'), 60, 24, 76),
        thing(candle, -60, -4, 66),
        thing(e('teapot'), -160, -4, 90),
        lively(covered, -300, -130, 190, { turn: 0 }),
        lively(landlady.as({ holds: { left: 'paper' }, arms: ['show', 'point'] }), -230, -335, 200, {
          turn: 1,
          seconds: 1,
        }),
        lively(picture(granny.as({ mood: 'suspicious' })), 250, 190, 140, { turn: 2, seconds: 6 }),
        thing(e('black-cat'), 325, 54, 100),
        lively(e('owl'), 30, 590, 100, { turn: 8, seconds: 5 }),
        thing(e('jack-o-lantern'), 150, -620, 110),
        thing(e('broom'), 690, -230, 120),
        lively(e('spider'), 380, 590, 76, { turn: 0, rise: 16, seconds: 4 }),
        thing(e('umbrella'), -690, -200, 90, 160),
        thing(e('flat-shoe'), -440, -200, 70, -10),
        thing(e('crystal-ball'), 560, -200, 80),
        thing(e('mouse-trap'), 120, -220, 80),
        thing(e('luggage'), 690, -390, 90),

        pic('门帘', doorway, -560, 160, 300, { look: 'bare' }, [
          pic('影子', gone, 0, -40, 220, { look: 'bare' }),
          pic('关', cloth, 0, 40, 280),
          pic('开', drawn, 0, 40, 280, { hidden: true }),
        ]),
        answer('食尸鬼', ghoul, -550, -330, 280, { hidden: true }),
        pic('钟', face, -250, 440, 190, {}, [pic('分针', minuteHand, 0, 38, 20, { angle: 180, look: 'bare' })]),
        answer('吸血鬼', hanging, -90, 470, 190, { hidden: true }),
        pic('电视机', set, 520, 130, 280, {}, [
          pic('雪花', nothing, -25, -16, 172, { look: 'bare' }),
          pic('鬼影', something, -25, -16, 172, { look: 'bare', hidden: true }),
        ]),
        answer('机灵鬼', clever, 490, 130, 260, { hidden: true }),
        flat(inside, 315, -390, 500, { look: 'bare' }),
        answer('懒鬼', sleeper, 315, -440, 250, { hidden: true }),
        pic('棺材底', front, 315, -470, 510),
        pic('棺材', lid, 315, -360, 520),

        answer('胆小鬼', shy, -50, -120, 200, alive({ turn: 3, seconds: 0.3 })),
        answer('捣蛋鬼', eggs, 630, -575, 190, alive({ turn: 2, rise: 7, seconds: 1.1 })),
        answer('鬼打墙', builder, 260, 440, 210, alive({ turn: 2, rise: 7, seconds: 1 })),
        answer('鬼剃头', barber, -350, -555, 230, alive({ turn: 2, rise: 7, seconds: 3 })),
        answer('穷鬼', poor, -620, -590, 180, alive({ turn: 2, rise: 7, seconds: 4 })),
        answer('鬼哭狼嚎', duet, -40, -570, 250, alive({ turn: 2, rise: 7, seconds: 1.2 })),
        answer('陶器鬼', potter, 250, -120, 150),
        answer('鬼点子', spots, 630, 450, 160, alive({ turn: 2, rise: 7, seconds: 3.4 })),
      ],
    }),
  },
  sounds: ['时钟', '12点报时', '棺材抖动', '食尸鬼出现', '地板碎裂', ['bgm', '夜半']],
  lines: { '谁掀我被子?': 'ghost' },
});
