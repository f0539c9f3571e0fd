import {
  art,
  C,
  cabinet,
  clock,
  cracks,
  cut,
  doll,
  drawers,
  emoji as e,
  faceOf,
  granny,
  lanterns,
  line,
  many,
  mix,
  nightSky,
  oldChair,
  oval,
  type Part,
  pane,
  paper,
  paperWindow,
  path,
  plant,
  put,
  rect,
  room,
  roundTable,
  rug,
  scrollPainting,
  sfx,
  slipper,
  television,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, pic, ref } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_65 } from './script.ts';

const sleepyMoon = mix(
  300,
  300,
  oval(150, 160, 130, 130, C.yellow),
  oval(96, 226, 22, 16, C.amber),
  oval(214, 122, 16, 12, C.amber),
  line('M82 164q24 20 46 0M172 164q24 20 46 0', C.ink, 9),
  oval(150, 214, 15, 18, C.walnut),
  oval(80, 198, 20, 12, C.pink),
  oval(220, 198, 20, 12, C.pink),
  path('M34 112Q110-30 240 20Q292 50 284 130L262 134Q262 84 226 70L250 104Q150 52 34 112', C.blue),
  oval(272, 146, 22, 22, C.white),
  [e('zzz'), 40, 50, 76],
);
const faces = (['old-man', 'grinning-face', 'cowboy-hat-face', 'nerd-face', 'partying-face'] as const).map(
  (face, i): Part => [e(face), 130 + Math.sin(i * 1.257) * 62, 130 - Math.cos(i * 1.257) * 62, 70],
);
const fiveNuts = mix(
  260,
  260,
  many(12, (i) => oval(130 + Math.cos(i * 0.524) * 100, 130 + Math.sin(i * 0.524) * 100, 30, 30, C.oak)),
  oval(130, 130, 104, 104, C.amber),
  ...faces,
);
const thirteen = mix(200, 200, [clock(12, 0, C.wine), 100, 100], rect(58, 12, 84, 54, C.white, 10), [
  word('13', { font: 'digits', size: 64, color: C.red }),
  100,
  38,
]);
/** A monkey fishes for the moon, in the goldfish bowl. */
const bowlMoon = mix(
  250,
  330,
  [e('monkey-face'), 104, 84, 150],
  line('M176 70Q206 110 190 176', C.oak, 13),
  oval(125, 226, 114, 98, '#cfeeff'),
  path('M12 198Q125 230 238 198Q246 322 125 322T12 198', '#7fd0f2'),
  [e('full-moon'), 150, 250, 104],
  path('M128 196Q130 232 164 232T204 196z', 'rgba(255,255,255,0.55)') +
    oval(166, 196, 40, 12, 'none', { stroke: C.oak, 'stroke-width': 9 }),
  line('M40 300h46M166 306h42', C.white, 7),
  line('M40 150q10-22 34-32', C.white, 9),
  oval(125, 140, 68, 13, 'none', { stroke: '#a8e2fa', 'stroke-width': 12 }),
  oval(70, 146, 22, 17, C.wood) + oval(186, 142, 20, 16, C.wood),
);
const broke = mix(
  230,
  240,
  [e('purse', { '#f92f60': C.wood }), 112, 156, 190],
  oval(112, 120, 66, 18, C.night),
  [e('full-moon'), 112, 74, 116],
  [faceOf('cry'), 112, 84, 104],
  path('M46 118Q112 150 178 118L176 152H48z', '#f70a8d'),
  line('M44 120Q112 156 180 120', C.amber, 10),
  [word('0元', { size: 62, color: C.white }), 112, 196],
  [e('fly'), 204, 50, 56, 20],
  [e('fly'), 28, 90, 44, -20, true],
);
const crab = mix(
  300,
  240,
  oval(150, 206, 146, 28, C.white) + oval(150, 200, 116, 18, '#dfe6f2'),
  [e('crab'), 150, 136, 210],
  [e('bomb'), 52, 74, 104, -14],
  [e('bomb'), 248, 74, 104, 14, true],
  [faceOf('evil'), 150, 150, 84],
);
const woodcutter = mix(
  390,
  330,
  [drawers(C.oak), 276, 210, 210],
  [cracks(C.ink, 200), 250, 150, 130],
  [
    doll('man', {
      hair: 'topknot',
      wear: 'robe',
      colors: [C.jade, C.amber],
      arms: ['hip', 'grab'],
      holds: { right: 'axe' },
      mood: 'shout',
    }),
    110,
    180,
    250,
  ],
  [sfx('砍!'), 306, 50, 110],
);
/** Chang'e, as a goose: all neck, with a ribbon, on her way to the moon. */
const goose = mix(
  340,
  450,
  [e('full-moon'), 60, 66, 112],
  path('M100 330Q10 300 50 230T30 170', 'none', { stroke: C.pink, 'stroke-width': 16, 'stroke-linecap': 'round' }),
  line('M196 366L150 404M246 366L290 402', C.orange, 14),
  path('M286 300Q336 256 326 320Q306 356 270 340', C.white),
  oval(214, 320, 98, 62, C.white),
  line('M152 318Q92 258 158 208T150 88', C.white, 42),
  path('M176 300Q236 250 296 308Q240 366 176 300', '#dfe6f2') +
    line('M140 236l20-12M166 196l12-20M172 150h-20', '#dfe6f2', 7),
  path('M118 76L74 92L120 108z', C.orange),
  oval(150, 88, 40, 34, C.white) + oval(138, 82, 7, 8, C.ink) + oval(128, 100, 11, 6, C.blush),
  path('M118 68Q150 36 190 74Q192 92 184 98Q174 66 118 68', C.ink) +
    oval(160, 36, 22, 24, C.ink) +
    oval(196, 52, 16, 18, C.ink),
  [e('hibiscus'), 186, 76, 44],
  path('M120 330Q210 280 300 350T330 420', 'none', { stroke: C.pink, 'stroke-width': 16, 'stroke-linecap': 'round' }),
  [e('running-shoe'), 132, 416, 92],
  [e('running-shoe'), 288, 412, 92, -24],
);
/** Granny has bitten on something hard. */
const bitten = mix(
  150,
  150,
  cut(
    oval(134, 16, 40, 40, '') + oval(88, 4, 22, 22, ''),
    put(e('moon-cake'), 75, 75, 150) + oval(75, 75, 1, 1, C.ink),
  ),
);
const peel =
  path('M14 92Q16 10 100 6T186 92L160 74L130 104L100 76L70 104L40 74z', '#b6d94c') +
  path('M40 40Q60 18 100 16', 'none', { stroke: '#d9f08a', 'stroke-width': 9, 'stroke-linecap': 'round' });
const pomeloDog = mix(
  260,
  260,
  [e('dog'), 136, 142, 230],
  `<g transform="translate(22 8) rotate(-8 60 50) scale(0.68)">${peel}</g>`,
);
const gift = (open: boolean) =>
  art(
    280,
    190,
    rect(6, 30, 268, 156, C.red, 12) +
      (open
        ? rect(18, 36, 244, 66, C.night, 10)
        : rect(0, 20, 280, 50, C.wine, 12) +
          rect(122, 20, 36, 166, C.yellow) +
          put(word('月饼', { font: 'brush', size: 62, color: C.amber }), 64, 118)),
  );

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_65, 65, {
      margin: 40,
      values: { tempNode1: ref('礼盒'), tempNode2: ref('五人月饼') },
      place: room({ wall: '#c9b3e6', paper: 'flowers', panels: '#a06a8f', floor: 'planks', ground: '#d99b78' }),
      picture: [
        flat(
          pane({ outside: art(460, 400, rect(0, 0, 460, 400, '#2a1f4d') + nightSky(460, 400, 'none')), cloth: C.wine }),
          0,
          350,
          640,
        ),
        [-640, -470, 470, 640].map((x) => flat(lanterns(1), x, 590, 130)),
        flat(rug(C.amber, C.wine, 900, 300), 0, -470, 1250),
        flat(cabinet(C.wood, 460, 240), 500, -70, 430),
        flat(oldChair(), -560, -130, 260),
        flat(roundTable(C.walnut), -20, -290, 760),

        thing(scrollPainting(e('rabbit')), -620, 310, 120),
        thing(paper('八月\n十五', 150, 170), 620, 400, 140, 4),
        thing(plant(), -660, -440, 190),
        thing(television(e('singer'), 300), 400, 130, 210),
        thing(e('moon-cake'), -290, -140, 110),
        thing(bitten, -170, -180, 140),
        thing(e('teacup-without-handle'), -40, -226, 70),
        thing(e('teacup-without-handle'), 70, -226, 70),
        thing(e('grapes'), 300, -170, 100, 8),
        thing(e('yarn'), -400, -320, 90),
        thing(e('red-envelope'), 250, -410, 84, 12),
        thing(slipper(C.rose), -590, -300, 54, -10),
        thing(slipper(C.rose), -528, -300, 54, 10),
        thing(e('melon'), 660, -590, 110),
        thing(e('chestnut'), 380, -330, 60),
        thing(e('chestnut'), 430, -350, 60, 20),
        thing(e('folding-hand-fan'), -130, -430, 100, -10),
        lively(granny.as({ posture: 'sit', mood: 'hurt', arms: ['lap', 'cheeks'] }), -560, -50, 240, { turn: 1 }),

        answer('钥匙', e('old-key'), -140, -130, 130),
        pic('窗户', paperWindow(C.walnut, null, 300, 290), 0, 343, 420),
        pic('锁', e('locked'), 0, 330, 120),
        answer('月亮', sleepyMoon, 0, 348, 300, { hidden: true, ...alive({ turn: 2, seconds: 5 }) }),
        pic('礼盒', gift(false), 400, -560, 250, {}, [pic('打开', gift(true), 0, 0, 250, { hidden: true })]),
        answer('五人月饼', fiveNuts, 400, -530, 240, { hidden: true }),
        answer('十三点', thirteen, -430, 330, 190),
        answer('水中捞月', bowlMoon, 620, 150, 180),
        answer('月光族', broke, 180, -140, 170),
        answer('大炸蟹', crab, 10, -110, 210, alive({ turn: 2, seconds: 1.2 })),
        answer('吴刚砍柜', woodcutter, -370, -540, 280),
        answer('长鹅奔月', goose, 605, -320, 210, alive({ turn: 2, rise: 5, seconds: 1.6 })),
        answer('柚子帽', pomeloDog, 50, -520, 220, alive({ turn: 3, seconds: 2.4 })),
      ],
    }),
  },
  sounds: ['开锁', '锁掉落'],
  lines: { 再睡五分钟: 'grandpa' },
});
