import {
  armchair,
  art,
  C,
  cabinet,
  dark,
  type EmojiName,
  emoji as e,
  faceOf,
  floorLamp,
  hotpot,
  land,
  light,
  line,
  type Mood,
  many,
  mix,
  nerd,
  oval,
  pane,
  paper,
  path,
  put,
  rect,
  room,
  roundTable,
  rug,
  shelf,
  slipper,
  snow,
  television,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_66 } from './script.ts';

const seat = (color: string, mood: Mood) =>
  mix(300, 300, [armchair(color), 150, 150, 290], [faceOf(mood), 150, 120, 130]);
const shoe = (color: string, mood: Mood) =>
  mix(230, 110, [slipper(color), 115, 55, 96, 90], [faceOf(mood), 66, 54, 70]);
/** Long johns on the line; one leg reaches out to the right. */
const johns = (color: string, mood: Mood) =>
  art(
    210,
    300,
    path('M34 22H158L166 130L206 214L166 236L112 150L104 288H44z', color, {
      'stroke-linejoin': 'round',
      stroke: color,
      'stroke-width': 10,
    }) +
      rect(30, 16, 132, 26, dark(0.2), 8) +
      many(9, (i) => oval(56 + (i % 3) * 38, 64 + Math.floor(i / 3) * 44, 6, 6, light(0.45))) +
      line('M50 262H102M168 212l26-14', light(0.6), 8) +
      rect(46, 0, 14, 34, C.oak, 4) +
      rect(132, 0, 14, 34, C.oak, 4) +
      put(faceOf(mood), 96, 88, 96),
  );
const fir = (mood: Mood, on: EmojiName, x: number, y: number, width: number) =>
  mix(
    240,
    330,
    [e('christmas-tree'), 120, 180, 280],
    oval(120, 206, 50, 44, '#fff3d6'),
    [faceOf(mood), 120, 208, 92],
    [e(on), x, y, width],
  );

const smitten = mix(
  240,
  240,
  [e('alarm-clock'), 120, 124, 220],
  oval(120, 130, 62, 62, C.white),
  [faceOf('love'), 120, 134, 118],
  [e('two-hearts'), 204, 40, 70],
);
const ducks = mix(
  340,
  290,
  [hotpot(), 170, 180, 330],
  [e('duck'), 112, 96, 120, 0, true],
  [e('duck', { '#44911b': C.orange, '#d3d3d3': C.butter, '#9b9b9b': C.amber }), 228, 96, 120],
  [e('red-heart'), 170, 34, 46],
);
const third = mix(
  420,
  270,
  [e('teddy-bear'), 96, 150, 180],
  [e('teddy-bear'), 324, 150, 180],
  oval(210, 110, 96, 96, '#fff3b0', { opacity: 0.7 }),
  [e('light-bulb'), 210, 116, 170],
  [faceOf('speechless'), 210, 92, 84],
  line('M194 196l-10 56h-16M226 196l10 56h16', C.ink, 9),
);
const wings = mix(
  330,
  200,
  [e('bird'), 96, 110, 150, -8],
  [e('bird', { '#ca0b4a': C.blue }), 234, 110, 150, 8, true],
  [e('sparkling-heart'), 165, 40, 76],
);
const playmates = mix(
  330,
  290,
  line('M70 100L262 270', C.green, 22) + line('M120 130l12-14M170 174l12-14M220 218l12-14', C.leaf, 9),
  [e('horse-face', { '#a56953': C.leaf, '#6d4534': C.green, '#1c1c1c': '#2f6b16' }), 66, 76, 130],
  oval(190, 118, 74, 72, '#9bd03c') +
    oval(164, 88, 20, 14, light(0.4)) +
    path('M188 46Q200 10 244 16Q234 50 188 46', C.green),
  [faceOf('happy'), 188, 122, 104],
  line('M128 136L96 120M236 176l20 44 26 0M180 188l-10 56-26 0', C.ink, 9),
);
const feed = mix(
  270,
  290,
  `<g transform="rotate(-38 120 90)">${rect(60, 20, 130, 150, C.rose, 12)}${rect(60, 20, 130, 26, C.wine, 12)}${put(word('狗粮', { size: 50, color: C.white }), 125, 92)}${put(e('dog-face'), 125, 140, 50)}</g>`,
  ...(
    [
      [200, 130, 40],
      [226, 168, 34],
      [184, 176, 44],
      [214, 206, 40],
    ] as const
  ).map(([x, y, w]): [ReturnType<typeof e>, number, number, number] => [e('red-heart'), x, y, w]),
  path('M120 216H264L246 282H138z', C.blue) + rect(112, 206, 160, 20, C.sky, 10),
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_66, 66, {
      margin: 40,
      place: room({ wall: '#bcd6c4', paper: 'stripes', floor: 'planks', ground: '#d6a97c' }),
      picture: [
        flat(
          pane({
            outside: mix(
              460,
              400,
              [land({ w: 460, h: 400, far: 'city', edge: 420, sky: '#7f93c9' }), 230, 200],
              [snow(460, 400), 230, 200],
            ),
            cloth: C.navy,
          }),
          -440,
          400,
          440,
        ),
        flat(art(760, 20, line('M0 10H760', C.walnut, 8)), 400, 590, 700),
        flat(rug(C.navy, C.sky, 900, 330), -60, -420, 900),
        flat(cabinet(C.wood, 460, 220), 530, -90, 420),
        flat(roundTable(C.walnut), 450, -430, 400),
        flat(shelf(C.oak, 320), 90, 200, 340),
        flat(floorLamp(C.butter), 285, 20, 110),

        thing(
          nerd.as({ posture: 'sit', mood: 'sulky', arms: ['lap', 'hold'], holds: { right: 'bowl' } }),
          -90,
          -350,
          220,
        ),
        thing(television(e('soccer-ball')), 470, 110, 230),
        thing(e('cactus'), 660, 80, 90),
        thing(paper('12月\n24日', 150, 170), 640, 440, 110, 4),
        thing(e('books'), 10, 250, 90),
        thing(e('guitar'), -330, 60, 130, 10),
        thing(e('takeout-box'), 130, -360, 100),
        thing(e('chopsticks'), 220, -400, 80, 30),
        thing(e('video-game'), 60, -480, 110, -8),
        thing(e('basketball'), -680, -570, 100),
        thing(e('pizza'), -400, -600, 90, 20),
        thing(e('cup-with-straw'), 580, -330, 80),
        lively(e('black-cat'), 670, -290, 130, { turn: 3 }),
        thing(e('backpack'), -300, -290, 100),
        thing(e('yarn'), 480, -630, 70),

        answer('沙发', seat(C.rose, 'kiss'), -180, -50, 260),
        answer('沙发', seat(C.blue, 'kiss'), 90, -50, 260),
        answer('圣诞树', fir('wink', 'top-hat', 120, 40, 80), -632, -70, 190),
        answer('圣诞树', fir('shy', 'ribbon', 120, 46, 76), -466, -70, 190),
        answer('秋裤', johns('#d8485c', 'love'), 300, 440, 180, alive({ turn: 2 })),
        answer('秋裤', johns('#7f8fb0', 'shy'), 474, 440, 180, { flip: true }),
        answer('拖鞋', shoe(C.blue, 'kiss'), 90, -600, 190, { flip: true }),
        answer('拖鞋', shoe(C.rose, 'kiss'), 290, -600, 190),
        answer('一见钟情', smitten, 170, 294, 180, alive({ turn: 8, seconds: 0.5 })),
        answer('鸳鸯锅', ducks, 450, -250, 260, alive({ turn: 1, rise: 2, seconds: 0.8 })),
        answer('电灯泡', third, -560, -400, 300),
        answer('比翼鸟', wings, -90, 460, 240, alive({ turn: 2, rise: 12, seconds: 2 })),
        answer('青梅竹马', playmates, -250, -570, 230, alive({ turn: 7, seconds: 1.4 })),
        answer('撒狗粮', feed, 620, -580, 190),
      ],
    }),
  },
  lines: { '我是不是该走了?': 'man' },
});
