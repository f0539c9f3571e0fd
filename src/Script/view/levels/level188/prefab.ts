import {
  art,
  bamboo,
  bin,
  bush,
  C,
  cage,
  dark,
  doll,
  emoji as e,
  faceOf,
  fence,
  girl,
  hotpot,
  land,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  pond,
  put,
  rect,
  sign,
  tape,
  tree,
  well,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, pic } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_188 } from './script.ts';

const board = (text: string, color: string = C.oak) => sign(text, color, { stick: false });

const keeper = doll('uncle', {
  wear: 'overalls',
  hat: 'straw',
  on: ['moustache'],
  arms: ['hip', 'down'],
  holds: { right: 'broom' },
  mood: 'nervous',
});
const panda = art(
  420,
  500,
  oval(106, 96, 44, 42, C.ink) +
    oval(314, 96, 44, 42, C.ink) +
    oval(210, 330, 150, 140, C.white) +
    path('M70 260Q30 330 84 380Q130 380 128 290zM350 260Q390 330 336 380Q292 380 292 290z', C.ink) +
    path('M84 400Q70 490 130 496H186V400zM336 400Q350 490 290 496H234V400z', C.ink) +
    oval(210, 162, 142, 124, C.white) +
    oval(150, 156, 36, 42, C.ink, { transform: 'rotate(24 150 156)' }) +
    oval(270, 156, 36, 42, C.ink, { transform: 'rotate(-24 270 156)' }) +
    oval(154, 150, 13, 15, C.white) +
    oval(266, 150, 13, 15, C.white) +
    oval(156, 152, 7, 8, C.ink) +
    oval(264, 152, 7, 8, C.ink) +
    oval(210, 196, 18, 12, C.ink) +
    line('M186 220q24 20 48 0', C.ink, 7) +
    line('M330 210L350 400', C.leaf, 16) +
    path('M340 250q40-30 66-14q-24 34-62 30z', C.green),
);
const shoe = art(
  180,
  120,
  path('M20 20H92Q104 62 150 66Q174 72 172 98H14Q12 50 20 20', '#5f8f3c') +
    rect(8, 92, 166, 22, C.ink, 10) +
    line('M74 30l30-8M82 48l30-8M94 62l28-10', C.paper, 6) +
    path('M20 20H92l4 14H18z', dark(0.2)) +
    path('M134 70Q172 70 172 94H128z', dark(0.18)),
);

const bars = cage();
const poster = mix(
  300,
  250,
  rect(0, 0, 300, 250, '#b9dd8a', 6),
  [e('tiger'), 146, 136, 240],
  path('M300 250H236L300 190z', C.paper) + path('M236 250L240 194L300 190z', '#e6dcc6'),
  [tape(C.yellow, 90, 30), 24, 22, 80, -45],
  [tape(C.yellow, 90, 30), 276, 22, 80, 45],
);
const scared = mix(
  280,
  280,
  [paper('', 230, 240), 140, 140],
  rect(36, 30, 190, 220, C.paper),
  [e('tiger-face'), 140, 126, 170],
  rect(78, 108, 124, 70, '#ff9a4d', 26),
  [faceOf('cry'), 140, 140, 116],
  line('M90 252l-8 24M190 252l8 24', C.ink, 9) + line('M40 60L100 34M180 250L224 214M44 190l30 20', dark(0.15), 6),
);

const swimmer = mix(
  250,
  250,
  [e('duck'), 126, 110, 210],
  [e('ring-buoy'), 130, 166, 150],
  [e('goggles'), 74, 58, 76],
  [e('sweat-droplets'), 210, 40, 56],
);
const soaked = mix(
  270,
  280,
  [e('chicken'), 136, 96, 150],
  [faceOf('gloomy'), 112, 104, 84],
  [hotpot(), 136, 200, 260],
  [e('sweat-droplets'), 226, 90, 60],
  [e('leafy-green'), 150, 24, 66],
);
/** He has bitten the hand that feeds him, and wonders what anybody wants. */
const wolf = mix(
  260,
  230,
  [e('wolf'), 110, 110, 210],
  oval(74, 104, 28, 30, C.white) +
    oval(146, 104, 28, 30, C.white) +
    oval(78, 86, 9, 9, C.ink) +
    oval(150, 86, 9, 9, C.ink) +
    line('M46 66l40 8M174 66l-40 8', C.ink, 9),
  [e('leftwards-hand-light'), 192, 176, 120],
  [e('adhesive-bandage'), 206, 178, 54, 30],
  [e('bone'), 96, 196, 70, 12],
);
const iron = {
  '#ff6723': '#8b93a8',
  '#ff822d': '#a9b1c6',
  '#6d4534': '#6b7389',
  '#44911b': '#7a8299',
  '#ffb02e': '#cdd3e2',
  '#f8312f': '#8b93a8',
  '#a56953': '#98a0b6',
};
const rooster = mix(
  260,
  250,
  [e('rooster', iron), 130, 120, 230],
  line('M96 130h.1M130 150h.1M160 130h.1M126 110h.1', C.ink, 13),
  [e('locked'), 70, 200, 80],
  [e('money-bag'), 196, 204, 86],
);
const goat = mix(
  270,
  250,
  [e('goat'), 134, 120, 230],
  [e('chains'), 150, 218, 90],
  [board('不是我干的', C.red), 150, 150, 170],
);
const snake = mix(
  240,
  250,
  [e('snake'), 120, 130, 220],
  [e('sunglasses'), 166, 56, 92],
  oval(160, 112, 34, 16, 'none', { stroke: C.yellow, 'stroke-width': 12 }),
  [board('收地盘费', C.navy), 110, 220, 170],
);
const cat = mix(
  250,
  290,
  path('M180 190Q250 180 236 110', 'none', { stroke: C.amber, 'stroke-width': 22, 'stroke-linecap': 'round' }) +
    line('M72 196L62 262M122 200V262M172 196L184 262', C.amber, 26) +
    oval(122, 176, 70, 44, C.amber),
  [e('cat-face'), 120, 100, 180],
  rect(34, 62, 172, 24, C.red, 10),
  line('M204 74l34-16M204 78l36 8', C.red, 10) + line('M48 272h26M110 272h26M174 272h26', C.red, 20),
);
const gate = art(
  760,
  620,
  many(2, (i) => rect(40 + i * 640, 60, 40, 556, '#b8342c', 8) + rect(28 + i * 640, 560, 64, 56, C.ink, 8)) +
    path('M0 70L40 10H720L760 70z', C.jade) +
    rect(30, 64, 700, 24, '#b8342c', 6) +
    rect(120, 96, 520, 130, C.night, 10) +
    rect(120, 96, 520, 130, 'none', 10, { stroke: C.oak, 'stroke-width': 12 }) +
    put(word('山寨动物园', { font: 'brush', size: 96, color: C.amber }), 380, 162),
);
const frog = mix(300, 300, [well(), 150, 150, 290], [e('frog'), 150, 190, 120], [e('crown'), 150, 128, 60]);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_188, 188, {
      place: land({ h: 1400, far: 'hills', floor: 'grass', ground: '#b5da7c', edge: 700 }),
      picture: [
        flat(tree(), -640, 190, 300),
        flat(gate, 0, 330, 740),
        flat(bamboo(), 60, 150, 240),
        thing(e('giraffe'), 560, 190, 330),
        flat(bush(), 600, 10, 320),
        thing(e('elephant'), -180, 100, 230),
        flat(fence(C.oak, 520), -60, -10, 640),
        flat(bush(), 640, -620, 240),
        flat(pond(), 460, -200, 480),
        flat(bars, -490, 60, 400),

        thing(board('猛虎'), -490, 290, 130),
        thing(panda, 60, -50, 290),
        thing(board('国宝'), 240, 60, 120),
        thing(keeper, -250, -240, 210),
        thing(girl.as({ holds: { right: 'balloon' }, arms: ['down', 'show'], mood: 'dazzled' }), 170, -410, 180),
        thing(e('flamingo'), 600, -140, 120),
        lively(e('swan'), 460, -190, 120, { turn: 2, rise: 5 }),
        thing(e('soft-ice-cream'), 70, -470, 64, -20),
        thing(e('popcorn'), -350, -370, 84),
        thing(bin(), 690, -180, 90),
        lively(e('butterfly'), -90, -400, 70, { turn: 14, rise: 10, seconds: 1 }),
        lively(e('monkey'), -660, 420, 120, { turn: 6 }),
        thing(e('admission-tickets'), -130, -310, 74, 14),
        thing(e('banana'), -570, -160, 64, 20),

        pic('老虎', poster, -490, 50, 320),
        answer('纸老虎', scared, -490, 50, 220, { hidden: true }),
        answer('绿胶鞋', shoe, -24, -236, 160, { flip: true }),
        answer('绿胶鞋', shoe, 144, -236, 160),
        answer('旱鸭子', swimmer, 390, -350, 190, alive({ turn: 4, seconds: 0.6 })),
        answer('落汤鸡', soaked, -330, -560, 200),
        answer('白眼狼', wolf, -40, -575, 210),
        answer('铁公鸡', rooster, 620, -410, 210),
        answer('替罪羊', goat, 330, -550, 240),
        answer('地头蛇', snake, -560, -290, 200, alive({ turn: 3, seconds: 2 })),
        answer('三脚猫', cat, -380, 420, 170, alive({ turn: 6, seconds: 0.8 })),
        answer('井底之蛙', frog, -620, -560, 200),
      ],
    }),
  },
  sounds: ['撕开'],
  lines: { '不是我干的!': 'man' },
});
