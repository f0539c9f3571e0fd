import {
  bin,
  books,
  boss,
  box,
  C,
  cabinet,
  clock,
  computer,
  desk,
  doll,
  emoji as e,
  faceOf,
  land,
  line,
  many,
  mix,
  nerd,
  officeChair,
  oval,
  pane,
  paper,
  path,
  picture,
  plant,
  room,
  rug,
  sfx,
  shelf,
  sign,
  whiteboard,
  wok,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, findLevel, thing } from '#script/view/kinds/FindPicture/prefab.ts';

const bonus = mix(
  420,
  300,
  oval(210, 166, 190, 126, C.oak),
  oval(210, 150, 190, 126, C.amber),
  oval(210, 146, 160, 100, C.butter),
  many(16, (i) => oval(210 + Math.cos(i * 2.4) * (60 + i * 6), 146 + Math.sin(i * 2.4) * (40 + i * 3), 8, 5, C.oak)),
  [word('年终奖', { size: 84, color: C.red }), 210, 150],
);
const slogan = (text: string, color: string) => sign(text, color, { stick: false });

const prize = mix(
  220,
  270,
  [e('poultry-leg'), 112, 70, 150, -30],
  [e('trophy'), 110, 186, 164],
  [faceOf('greedy'), 110, 160, 78],
);
const melon = mix(220, 220, [e('cat-face'), 110, 90, 180], [e('watermelon'), 120, 170, 140, -20]);
const loafer = mix(
  270,
  220,
  [e('keyboard'), 135, 176, 240],
  [e('fish'), 124, 124, 190],
  [e('palm-down-hand-light'), 140, 56, 136],
  [e('red-heart'), 236, 60, 44],
);
/** The squid has been sacked, tie and all. */
const sacked = mix(
  290,
  260,
  [e('fire'), 70, 226, 60],
  [e('fire'), 130, 230, 70],
  [e('fire'), 186, 226, 60],
  [wok(), 160, 166, 270],
  [e('squid'), 126, 92, 170, 8],
  [faceOf('cry'), 130, 76, 84],
  [e('necktie'), 136, 132, 54],
);
const flattered = mix(
  360,
  280,
  [e('horse'), 150, 160, 260],
  [e('necktie'), 70, 140, 60, 14],
  [e('sunglasses'), 62, 62, 70, 10],
  [e('palm-down-hand-light'), 300, 96, 120, 30],
  line('M236 70l-14-20M262 52l-4-24', C.rose, 9),
  [e('red-heart'), 196, 40, 44],
);
const thrower = mix(
  430,
  320,
  [doll('man', { wear: 'suit', arms: ['hip', 'raise'], mood: 'cheeky' }), 100, 180, 250],
  [wok(), 300, 110, 230, -20],
  [faceOf('scared'), 280, 110, 84],
  line('M176 196q30 30 70 20M170 230q50 30 100 8', C.steel, 10),
);
const king = mix(
  230,
  280,
  [e('crown'), 108, 50, 130],
  [e('roll-of-paper'), 116, 180, 210],
  [faceOf('angry'), 78, 176, 100],
  [e('glasses'), 78, 170, 96],
);
const dove = mix(230, 230, [e('dove'), 115, 90, 200], [slogan('客户', C.blue), 115, 190, 170]);
const squeezed = mix(
  250,
  270,
  [e('foot-light'), 134, 112, 220],
  [faceOf('hurt'), 158, 96, 110],
  [e('high-heeled-shoe'), 62, 204, 110, 10],
  line('M20 160l-14-10M110 238l4 18M14 204H2', C.red, 8),
);
/** Whoever it was: it was the temp. */
const blamed = mix(
  260,
  290,
  [e('turtle'), 130, 180, 240],
  [e('pot-of-food'), 146, 80, 190],
  [slogan('临时工', C.red), 146, 104, 160, -4],
);
const keyedUp = mix(
  290,
  270,
  [e('fire'), 220, 190, 90],
  [e('rooster'), 120, 150, 220],
  path('M52 76L128 70L130 88L54 94z', C.red),
  [e('syringe'), 222, 96, 110, 90],
  [sfx('冲!'), 236, 40, 100],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 314, {
      values: { says: { 画饼: '年终奖,明年一定发!' } },
      place: room({ wall: '#bfe3f2', paper: 'checks', floor: 'carpet', ground: '#9aa7c7' }),
      picture: [
        flat(pane({ outside: land({ far: 'city', edge: 1300 }), cloth: null }), 330, 430, 460),
        flat(shelf(C.oak, 320), -10, 190, 330),
        flat(rug('#b7c3e3', C.navy, 900, 330), 0, -440, 1060),
        thing(boss.as({ arms: ['hip', 'thumb'] }), -600, 110, 240),
        thing(nerd.as({ mood: 'cry' }), -440, 90, 210),
        flat(desk(C.oak, { busy: false }), -390, -70, 580),
        flat(desk(C.oak, { busy: false }), 160, -70, 480),
        flat(cabinet(C.steel, 420, 300, 2), 568, -80, 300),
        flat(officeChair(C.navy), -600, -370, 210),
        flat(officeChair(C.rose), 600, -370, 210),

        thing(slogan('今天不加班 明天加班', C.red), -400, 620, 480),
        thing(clock(5, 55), 10, 560, 130),
        thing(books(150), 30, 258, 130),
        thing(e('potted-plant'), 125, 262, 90),
        thing(picture(e('sunrise-over-mountains')), 640, 350, 130),
        thing(e('tear-off-calendar'), 640, 540, 130, 6),
        thing(computer(), -290, 70, 190),
        thing(computer(), 20, 70, 190),
        thing(e('telephone'), 350, 30, 84),
        thing(e('hot-beverage'), -170, 26, 70),
        thing(paper('辞职信', 150, 190), -190, -170, 90, 8),
        thing(bin(), -390, -290, 120),
        thing(plant(), 440, -570, 160),
        thing(box(), 620, -590, 180),
        thing(e('backpack'), -650, -600, 120),

        answer('画饼', whiteboard(bonus), -320, 400, 430),
        answer('加鸡腿', prize, -108, 312, 150),
        answer('吃瓜', melon, 250, 342, 180, alive({ turn: 3, seconds: 2 })),
        answer('摸鱼', loafer, 212, 72, 200),
        answer('炒鱿鱼', sacked, 568, 118, 240, alive({ turn: 3, seconds: 0.6 })),
        answer('拍马屁', flattered, -110, -310, 290, alive({ turn: 1, seconds: 0.8 })),
        answer('甩锅', thrower, 260, -330, 310),
        answer('卷王', king, -600, -300, 180),
        answer('放鸽子', dove, 600, -300, 190),
        answer('穿小鞋', squeezed, -400, -560, 190),
        answer('背锅', blamed, -90, -550, 220),
        answer('打鸡血', keyedUp, 190, -570, 230, alive({ turn: 5, seconds: 0.5 })),
      ],
    }),
  },
  lines: { '年终奖,明年一定发!': 'man' },
});
