import {
  airConditioner,
  art,
  boss,
  brickWall,
  C,
  clock,
  desk,
  doll,
  emoji as e,
  faceOf,
  girl,
  icon,
  light,
  line,
  many,
  mix,
  oval,
  path,
  picture,
  plaque,
  put,
  rect,
  room,
  round,
  rug,
  schoolDesk,
  shelf,
  sign,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, node, pic, ref } from '#art/prefab/index.ts';
import { alive, findLevel, headed, lively, pad, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_249 } from './script.ts';

const board = (text: string, color: string = C.blue) => sign(text, color, { stick: false });

const porter = doll('uncle', { wear: 'vest', on: ['stubble'], arms: ['hip', 'reach'], mood: 'hot' });
const doorway = art(
  330,
  470,
  rect(0, 0, 330, 470, C.steel, 14) +
    rect(22, 70, 286, 400, C.night) +
    put(porter, 96, 300, 230) +
    line('M170 250L300 250', C.oak, 10) +
    rect(14, 10, 302, 50, C.navy, 10) +
    put(word('人工智能门', { size: 38, color: C.sky }), 165, 35),
);
const panel = art(
  286,
  400,
  rect(0, 0, 286, 400, '#bfe3f2', 4) +
    rect(0, 0, 286, 400, light(0.25), 4) +
    path('M40 400L200 0h50L90 400z', light(0.45)) +
    rect(250, 170, 14, 80, C.steel, 7) +
    rect(50, 130, 160, 96, C.white, 12) +
    put(word('请说\n芝麻开门', { size: 34, color: C.navy }), 130, 178),
);
const speaker = mix(
  180,
  250,
  rect(20, 20, 140, 220, C.violet, 60),
  oval(90, 40, 56, 17, C.sky),
  oval(90, 118, 56, 56, C.paper),
  many(3, (r) => many(6, (i) => oval(45 + i * 18, 196 + r * 13, 4, 4, C.lilac))),
  [faceOf('talk1'), 90, 118, 108],
);

const scan = mix(
  150,
  190,
  rect(54, 90, 42, 96, C.navy, 16),
  rect(4, 6, 142, 100, C.navy, 20),
  rect(18, 20, 114, 72, C.jade, 10),
  line('M26 56H124', C.leaf, 7),
  [word('扫描', { size: 36, color: C.white }), 75, 42],
);
const screen = art(
  340,
  430,
  rect(140, 270, 60, 156, C.navy, 24) +
    rect(152, 300, 36, 14, C.leaf, 7) +
    path(
      'M26 0H314Q340 0 340 26V254Q340 280 314 280H26Q0 280 0 254V26Q0 0 26 0zM34 24Q24 24 24 34V246Q24 256 34 256H306Q316 256 316 246V34Q316 24 306 24z',
      C.navy,
      { 'fill-rule': 'evenodd' },
    ) +
    rect(24, 24, 292, 232, 'rgba(10,60,80,0.55)') +
    line(
      many(5, (i) => `M${72 + i * 49} 26V254`) + many(4, (i) => `M26 ${70 + i * 46}H314`),
      'rgba(134,215,47,0.4)',
      3,
    ),
);
const eye = mix(
  170,
  130,
  path('M6 65Q85-30 164 65Q85 160 6 65', C.white),
  oval(85, 65, 40, 40, C.blue),
  oval(85, 65, 20, 20, C.ink),
  oval(98, 50, 9, 9, C.white),
  line('M22 30L10 14M60 8L56-8M112 8l4-16M148 30l12-16', C.ink, 7),
  oval(140, 104, 10, 10, C.red),
);
const socket = mix(
  170,
  150,
  rect(8, 6, 154, 138, C.white, 22),
  rect(18, 16, 134, 118, C.lilac, 16),
  [e('mouth'), 85, 76, 116],
  [e('high-voltage'), 140, 30, 50],
);

const student = mix(
  330,
  330,
  [schoolDesk(), 160, 250, 280],
  [e('robot'), 160, 96, 170],
  [e('open-book'), 160, 174, 120],
  [e('pencil'), 248, 150, 60],
);
const bubbles = many(5, (i) => oval(60 + i * 46, 50 + (i % 3) * 26, 8 + (i % 2) * 4, 8 + (i % 2) * 4, light(0.7)));
const diver = mix(
  320,
  290,
  rect(6, 40, 308, 240, '#67c7f2', 16),
  rect(6, 40, 308, 26, '#d9f3ff', 10),
  bubbles,
  [e('man-light'), 150, 160, 120],
  [e('diving-mask'), 158, 150, 120],
  [e('open-book'), 150, 244, 120],
  [e('tropical-fish'), 262, 130, 66],
  line('M6 44V280H314V44', C.white, 10),
);
const abacus = mix(
  280,
  270,
  [e('cloud'), 140, 96, 260],
  [faceOf('thinking'), 140, 104, 120],
  [e('abacus'), 140, 206, 140],
);
const ape = headed(doll('man', { wear: 'checked', arms: ['hold', 'hold'] }), e('monkey-face'), 170, [
  e('glasses'),
  150,
  192,
  110,
]);
const coder = mix(320, 400, [ape, 160, 176, 250], [e('laptop'), 160, 318, 230]);
const trojan = mix(
  260,
  270,
  [e('carousel-horse'), 130, 130, 230],
  [e('microbe'), 56, 200, 84],
  [e('microbe'), 210, 70, 64],
);
const wall = mix(
  340,
  260,
  [brickWall(), 170, 150, 330],
  [e('fire'), 60, 54, 90],
  [e('fire'), 280, 54, 90],
  [e('fire-extinguisher'), 250, 190, 90],
  [faceOf('terrified'), 150, 160, 130],
);
const rookie = mix(
  230,
  230,
  [e('leafy-green'), 120, 140, 190],
  [e('baby-chick'), 110, 90, 120],
  path('M116 226Q30 210 34 130Q80 150 116 226M116 226Q206 210 204 130Q150 150 116 226', C.leaf),
);
const mouse = mix(
  300,
  170,
  path('M150 80Q190 10 280 20', 'none', { stroke: C.ink, 'stroke-width': 9, 'stroke-linecap': 'round' }),
  rect(10, 110, 230, 50, C.blue, 18),
  [e('mouse'), 120, 84, 150],
  rect(268, 6, 30, 30, C.steel, 5),
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_249, 249, {
      values: { closeViewBtn: ref('closeViewBtn') },
      over: [pic('closeViewBtn', round(icon('close'), C.red), 300, -280, 100, { hidden: true })],
      place: room({ wall: '#cfd8f5', paper: 'dots', floor: 'tiles', ground: '#b9c0dc', panels: '#8f9bd0' }),
      picture: [
        flat(plaque('人工智能体验馆'), 0, 590, 600),
        flat(rug(C.lilac, C.violet, 900, 300), 0, -430, 1000),
        flat(desk(C.oak, { w: 900, busy: false }), -435, -110, 540),
        flat(desk(C.oak, { busy: false }), 550, -150, 340),
        flat(shelf(C.oak, 320), 300, 400, 250),
        thing(boss.as({ arms: ['show', 'hip'], mood: 'proud' }), 345, -20, 220),
        lively(girl.as({ arms: ['cheeks', 'cheeks'], mood: 'dazzled' }), -80, -270, 190, { turn: 2, seconds: 1.5 }),
        thing(board('有问题请找人工', C.red), 160, -600, 250),
        thing(picture(e('night-with-stars')), 560, 370, 240),
        thing(picture(e('satellite')), -570, 370, 240),
        thing(e('clapper-board'), 215, 440, 70),
        thing(e('trophy'), 300, 444, 80),
        thing(e('light-bulb'), 380, 444, 70),
        thing(e('printer'), -380, 0, 110),
        thing(e('telephone'), -470, -20, 76),
        thing(e('hot-beverage'), -310, -30, 60),
        thing(e('joystick'), 60, -480, 70),
        thing(e('camera'), 690, -60, 80),
        thing(e('package'), 680, -610, 110),
        thing(e('battery'), 460, -620, 70, 20),
        thing(e('gear'), -200, -400, 80),
        thing(e('gear'), -150, -450, 56),
        thing(e('headphone'), 90, -400, 80),
        thing(e('floppy-disk'), -640, -600, 80, 8),
        thing(airConditioner(), 570, 600, 230),
        thing(clock(10, 10, C.violet), -560, 590, 130),
        thing(e('video-game'), -330, -470, 80),

        answer('人工智能门', doorway, 0, 110, 300, {}, [pic('门', panel, 0, -32, 260)]),
        answer('智能音箱', speaker, -240, 20, 130),
        answer('机器学习', student, -560, -340, 230),
        answer('深度学习', diver, 555, -10, 240),
        answer('云计算', abacus, -320, 410, 200, alive({ turn: 0, rise: 9, seconds: 3 })),
        answer('程序猿', coder, -600, 70, 220, alive({ turn: 1, seconds: 0.4 })),
        answer('木马病毒', trojan, 300, -450, 210, alive({ turn: 0, rise: 10, seconds: 2 })),
        answer('防火墙', wall, 590, -350, 250),
        answer('菜鸟', rookie, -110, -570, 170),
        answer('鼠标', mouse, -380, -590, 210, alive({ turn: 3, seconds: 0.7 })),

        pic('扫描仪大', screen, 170, -140, 340, { hidden: true }),
        node('扫描仪', { at: [170, -260], size: [150, 190] }, [
          pic('待机', scan, 0, 0, 150),
          node('扫描点', { at: [0, 195], size: [180, 120] }),
        ]),
        answer('充电口', socket, -570, 370, 160, { hidden: true }),
        answer('智能眼', eye, 560, 370, 170, { hidden: true }),
        pad(0, 110, 330, 470),
        pad(-240, 20, 140, 200),
        pad(560, 370, 170, 130),
        pad(-570, 370, 170, 150),
      ],
    }),
  },
  lines: { 芝麻开门: 'robot' },
});
