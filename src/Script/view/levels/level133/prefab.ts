import {
  type Art,
  art,
  C,
  couplet,
  dark,
  doll,
  drum,
  emoji as e,
  faceOf,
  fit,
  judgeDesk,
  light,
  line,
  type Mood,
  many,
  mix,
  monk,
  oldChair,
  oval,
  paper,
  path,
  plaque,
  put,
  rect,
  room,
  shelf,
  sign,
  stool,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, node, pic } from '#art/prefab/index.ts';
import { alive, findLevel, headed, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_133 } from './script.ts';

const board = (text: string, color: string = C.oak) => sign(text, color, { stick: false });

const judge = doll('uncle', {
  hat: 'official',
  wear: 'official',
  on: ['moustache'],
  arms: ['head', 'head'],
  mood: 'speechless',
});
const runner = doll('man', { hat: 'mandarin', wear: 'servant', colors: [C.wine, C.ink, C.ink], arms: ['hip', 'show'] });
/** With his staff up, or down on the floor. */
const stamping = (up: boolean) =>
  mix(
    320,
    450,
    [runner.as({ mood: up ? 'idle' : 'shout' }), 150, 230, 300],
    rect(222, up ? 40 : 76, 18, 180, C.red, 6) + rect(222, up ? 210 : 246, 18, 180, C.ink, 6),
    oval(230, 242, 15, 15, C.skin),
  );

const hat = art(
  200,
  90,
  path('M50 80Q48 10 100 6T150 80z', C.night) +
    path('M46 70L4 56Q0 70 6 80L50 84zM154 70L196 56Q200 70 194 80L150 84z', C.night) +
    oval(100, 50, 9, 9, C.jade),
);
const sweet = (color: string, mood: Mood) =>
  mix(
    190,
    190,
    path('M34 110L4 70Q0 120 10 156zM156 110L186 70Q190 120 180 156z', color) +
      oval(95, 112, 66, 60, color) +
      path('M50 70Q80 110 60 160M100 52Q124 110 108 172', 'none', { stroke: light(0.45), 'stroke-width': 14 }),
    [faceOf(mood), 95, 118, 104],
    [hat, 95, 42, 130],
  );
const bench = mix(
  430,
  270,
  [sweet(C.rose, 'shout'), 90, 100, 150],
  [sweet('#9fdc5c', 'thinking'), 340, 100, 150],
  [sweet(C.amber, 'suspicious'), 215, 94, 170],
  path('M10 160H420L400 264H30z', C.wine) + rect(2, 148, 426, 24, C.walnut, 9),
  [word('会审', { font: 'brush', size: 76, color: C.amber }), 215, 218],
);

const fortuneCat = { '#ffb02e': '#fffaf0', '#ff822d': '#ffe3c4', '#ff6723': '#ff9aa5' };
const beaten = mix(
  260,
  290,
  path('M200 160Q236 120 220 50', 'none', { stroke: '#fffaf0', 'stroke-width': 46, 'stroke-linecap': 'round' }) +
    oval(130, 206, 88, 78, '#fffaf0') +
    rect(70, 160, 120, 18, C.red, 9),
  [e('bell'), 130, 184, 40],
  [e('cat-face', fortuneCat), 124, 96, 180],
  [faceOf('beaten'), 124, 104, 120],
  [e('adhesive-bandage'), 66, 56, 60],
  oval(92, 234, 28, 22, '#fffaf0') + oval(130, 232, 44, 24, C.amber),
  fit(word('我招', { size: 50, color: C.red }), 130, 232, 70, 36),
);
const ape = mix(
  240,
  270,
  [
    headed(
      doll('man', {
        wear: 'robe',
        colors: [C.silver, C.ink],
        posture: 'kneel',
        arms: ['down', 'raise'],
        holds: { right: 'scroll' },
      }),
      e('orangutan'),
      170,
    ),
    100,
    80,
    290,
  ],
  [board('原告', C.blue), 80, 224, 140],
);
const shell = mix(
  260,
  280,
  path(
    'M130 240Q20 200 16 110Q20 30 60 40Q80 4 112 24Q130 0 148 24Q180 4 200 40Q240 30 244 110Q240 200 130 240',
    '#ffb9a8',
  ) + line('M130 236L60 50M130 236L112 30M130 236L148 30M130 236L200 50M130 236L24 110M130 236L236 110', '#ef8d83', 8),
  [faceOf('wronged'), 130, 120, 120],
  rect(20, 186, 220, 66, C.oak, 8) + rect(20, 186, 220, 12, light(0.25), 6),
  [word('被告', { size: 48, color: C.paper }), 130, 222],
);
const bighead = mix(
  330,
  300,
  oval(34, 160, 26, 34, C.shade) +
    oval(296, 160, 26, 34, C.shade) +
    oval(165, 155, 134, 132, C.skin) +
    path('M36 130Q44 20 165 20T294 130Q240 70 165 72T36 130', '#2b2230') +
    oval(165, 18, 26, 22, '#2b2230'),
  [faceOf('sob'), 165, 176, 220],
);
const scapegoat = headed(doll('man', { wear: 'prisoner', posture: 'kneel', arms: ['shrug', 'shrug'] }), bighead, 250);
const wronged = mix(300, 400, [scapegoat, 150, 210, 290], oval(150, 314, 34, 34, C.white), [
  word('冤', { font: 'brush', size: 54, color: C.red }),
  150,
  314,
]);
const pot = (color: string) =>
  art(
    180,
    220,
    path('M60 50Q0 80 8 140T60 212H120Q166 200 172 140T120 50z', color) +
      path('M36 80Q20 130 40 180', 'none', { stroke: light(0.35), 'stroke-width': 11, 'stroke-linecap': 'round' }) +
      rect(52, 36, 76, 24, dark(0.3), 8),
  );
const pots = mix(
  340,
  260,
  [pot('#c2684c'), 100, 140, 170],
  [pot('#7f9bb5'), 236, 140, 170],
  [faceOf('smug'), 96, 150, 100],
  [faceOf('wink'), 240, 150, 100],
  line('M150 190Q200 226 270 200M186 206Q140 236 66 206', C.ink, 12) +
    oval(272, 198, 14, 14, C.ink) +
    oval(64, 204, 14, 14, C.ink),
  [hat, 100, 34, 130],
  [hat, 236, 34, 130],
);
const clerk = headed(
  doll('man', { wear: 'robe', colors: [C.jade, C.amber], arms: ['hip', 'show'], holds: { right: 'paperFan' } }),
  e('lion'),
  180,
);

const bowl = art(
  200,
  150,
  oval(100, 36, 94, 26, C.oak) +
    path('M6 36Q8 140 70 144H130Q192 140 194 36Q150 66 100 64T6 36', C.amber) +
    path('M30 84Q100 112 170 84', 'none', { stroke: C.oak, 'stroke-width': 9 }) +
    put(word('佛', { font: 'brush', size: 40, color: C.oak }), 100, 118) +
    path('M20 56Q26 106 54 126', 'none', { stroke: light(0.6), 'stroke-width': 9, 'stroke-linecap': 'round' }),
);
const ray = art(
  700,
  800,
  path('M20 20L60 0L700 560L430 800z', 'rgba(255,233,150,0.5)') +
    path('M34 16L50 8L600 640L500 720z', 'rgba(255,255,255,0.45)'),
);
const lady = mix(
  330,
  420,
  path('M190 330Q330 300 300 380Q250 440 120 396Q60 380 120 340', C.paper) +
    line('M212 372l20-14M250 376l20-18M170 380l14-18', C.silver, 7) +
    path('M296 360q40-40 20-60', 'none', { stroke: C.paper, 'stroke-width': 18, 'stroke-linecap': 'round' }),
  [
    doll('woman', {
      hair: 'cloud',
      hat: 'flower',
      wear: 'hanfu',
      colors: [C.white, C.sky, C.silver],
      arms: ['carry', 'show'],
      holds: { left: 'bowl', right: 'drumstick' },
      mood: 'chew1',
    }),
    150,
    200,
    290,
  ],
);

const peace = mix(
  240,
  190,
  [paper('', 220, 170), 120, 95],
  rect(12, 12, 216, 156, C.paper),
  [word('调解书', { size: 62, color: C.red }), 120, 62],
  line('M40 110H150M40 138H120', C.lilac, 8),
  [word('和', { font: 'brush', size: 50, color: C.red }), 190, 126],
);
const letterHome = mix(230, 170, rect(6, 10, 218, 150, C.butter, 8), line('M10 16L115 96L220 16', C.oak, 8), [
  word('家书', { size: 50, color: C.red }),
  115,
  128,
]);
const banner = art(
  620,
  110,
  rect(0, 0, 620, 110, C.red, 8) +
    rect(10, 10, 600, 90, 'none', 5, { stroke: C.amber, 'stroke-width': 5 }) +
    put(word('老爷想静静', { font: 'brush', size: 84, color: C.amber, gap: 0.2 }), 310, 56),
);
const oldBanner = art(
  620,
  110,
  rect(0, 0, 620, 110, '#4c5a75', 8) + put(word('公正廉明', { font: 'brush', size: 84, color: C.paper }), 310, 56),
);
/** Wrapping paper; the corner that is already loose says which way to pull. */
const wrapped = (w: number, h: number, arrow: string, loose: string) =>
  art(
    w,
    h,
    rect(0, 0, w, h, '#d9b98c', 8) +
      many(Math.ceil((w * h) / 9000), (i) =>
        put(
          word('福', { font: 'brush', size: 36, color: light(0.5) }),
          40 + ((i * 97) % (w - 70)),
          34 + ((i * 61) % (h - 60)),
        ),
      ) +
      path(loose, C.paper) +
      line(arrow, C.red, 13),
  );
const bannerWrap = wrapped(660, 140, 'M430 70H250M290 36L250 70L290 104', 'M660 140H560L660 50z');
const stripWrap = wrapped(150, 500, 'M75 190V330M45 294L75 330L105 294', 'M0 0H110L0 100z');
const burst = (color: string): Art =>
  mix(
    220,
    220,
    line(
      many(12, (i) => {
        const [x, y] = [Math.cos(i * 0.5236), Math.sin(i * 0.5236)];
        return `M${(110 + x * 36).toFixed(1)} ${(110 + y * 36).toFixed(1)}L${(110 + x * (i % 2 ? 96 : 74)).toFixed(1)} ${(110 + y * (i % 2 ? 96 : 74)).toFixed(1)}`;
      }),
      color,
      13,
    ),
    oval(110, 110, 18, 18, C.butter),
  );

const letter = (title: string, ...lines: string[]) =>
  mix(
    620,
    760,
    rect(0, 0, 620, 760, '#fff6df', 18) + rect(20, 20, 580, 720, 'none', 10, { stroke: C.red, 'stroke-width': 6 }),
    [word(title, { size: 86, color: C.red }), 310, 110],
    ...lines.map((text, i) => {
      const words = word(text, { font: 'text', size: 40 });
      return put(words, i === lines.length - 1 ? 550 - words.w / 2 : 70 + words.w / 2, 230 + i * 76);
    }),
  );

const cover = { hidden: true, density: 0.7 };

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_133, 133, {
      margin: 40,
      place: room({ wall: '#a8b6c9', paper: 'plain', floor: 'slabs', ground: '#c9bcb4', skirt: C.ink, edge: 800 }),
      picture: [
        [-690, 690].map((x) =>
          flat(art(80, 800, rect(0, 0, 80, 800, '#9c2f2b', 6) + rect(0, 740, 80, 60, C.ink, 6)), x, 300, 80),
        ),
        flat(
          art(
            620,
            360,
            rect(0, 0, 620, 360, '#dfeaf2', 8) +
              put(e('sun'), 310, 110, 120) +
              many(3, (i) => put(e('water-wave'), 150 + i * 160, 300, 160)),
          ),
          0,
          260,
          560,
        ),
        flat(plaque('明镜高悬'), 0, 490, 330),
        flat(shelf(C.walnut, 320), 565, 240, 260),
        flat(shelf(C.walnut, 320), -565, 400, 250),
        flat(stool(C.wine), -457, -265, 130),
        flat(oldChair(), 0, 40, 230),
        thing(judge, 0, 110, 240),
        flat(judgeDesk(), 0, -110, 600),

        thing(monk.as({ arms: ['hip', 'give'], mood: 'nervous' }), -620, -190, 220),
        thing(drum(), -640, -440, 140),
        thing(board('肃静', C.wine), -560, 130, 120),
        thing(board('回避', C.wine), 560, 130, 120),
        thing(e('teapot'), 120, 20, 80),
        thing(e('books'), 640, 300, 80),
        thing(e('red-paper-lantern'), -470, 630, 90),
        thing(e('red-paper-lantern'), 470, 630, 90),
        lively(e('rooster'), -200, -610, 120, { turn: 5, seconds: 1.4 }),
        thing(e('leafy-green'), -110, -640, 70),
        thing(e('abacus'), 385, -160, 80, -8),
        lively(e('dog'), 180, -610, 130, { turn: 3, seconds: 1.2 }),
        thing(e('broom'), 680, -190, 100),
        thing(e('scroll'), 180, -270, 70, 20),
        thing(e('egg'), -270, -640, 44),
        thing(e('basket'), -500, -390, 90),
        node('完整对联', {}, [
          pic('横批', oldBanner, 0, 620, 560),
          pic('上联', couplet('早也升堂晚也升堂', '#e6dcc6'), -385, 260, 72),
          pic('下联', couplet('你也有理他也有理', '#e6dcc6'), 385, 260, 72),
        ]),

        answer('横幅', banner, 0, 620, 560, { hidden: true }),
        answer('春联', couplet('公说公有理'), -385, 260, 112, { hidden: true }),
        answer('春联', couplet('婆说婆有理'), 385, 260, 112, { hidden: true }),
        pic('横幅盖', bannerWrap, 0, 620, 590, cover),
        pic('对联盖左', stripWrap, -385, 260, 142, cover),
        pic('对联盖右', stripWrap, 385, 260, 142, cover),
        ['衙役1', '衙役2'].map((name, i) =>
          node(name, { at: [i * 520 - 215, -320] }, [
            pic('举', stamping(true), 0, 0, 180),
            pic('落', stamping(false), 0, 0, 180, { hidden: true }),
          ]),
        ),
        answer('调解书', peace, -180, 14, 150),
        answer('家书', letterHome, -318, -160, 160, { hidden: true }),

        answer('屈打成招', beaten, -565, 520, 170, alive({ turn: 4, seconds: 2 })),
        answer('罐罐相护', pots, 550, 330, 210),
        answer('三糖会审', bench, 570, -60, 280, alive({ turn: 1, seconds: 1.5 })),
        answer('狮爷', clerk, 480, -330, 220),
        answer('猿告', ape, -380, -540, 200),
        answer('冤大头', wronged, 620, -520, 210),
        answer('贝告', shell, 390, -590, 150),
        answer('白吃白住', lady, 50, -457, 230, { hidden: true }),
        node('金钵', { at: [-457.5, -138], size: [150, 130] }, [
          pic('立', bowl, 0, 0, 150),
          pic('倒', bowl, 0, 0, 75, { hidden: true, scale: 2 }),
          pic('光', ray, 310, -390, 700, { hidden: true, look: 'bare', density: 0.3 }),
        ]),
        [C.red, C.amber, C.violet].map((color, i) =>
          pic(`烟花${i + 1}`, burst(color), i * 250 - 250, 470 - (i % 2) * 80, 220, { hidden: true }),
        ),
      ],
      front: [
        pic(
          'otherView',
          art(16, 16, rect(0, 0, 16, 16, 'rgba(50,27,65,0.75)')),
          0,
          0,
          undefined,
          { size: [2400, 2400], look: 'bare', hidden: true },
          [
            pic(
              '家书',
              letter(
                '家 书',
                '官人:',
                '碗里一切都好,',
                '包吃包住,水电全免,',
                '就是没有窗户。',
                '勿念。',
                '',
                '娘子 写于碗中',
              ),
              0,
              0,
              600,
              { density: 1.2 },
            ),
            pic(
              '调解书',
              letter(
                '调解书',
                '一、和尚不许再拿碗装人。',
                '二、娘子发大水,水费自理。',
                '三、官人归娘子,碗归和尚。',
                '四、大喜,公堂换新对联!',
                '',
                '',
                '县太爷 头疼中',
              ),
              0,
              0,
              600,
              { density: 1.2 },
            ),
          ],
        ),
      ],
    }),
  },
  sounds: ['升堂', '法术', '烟花', '撕开'],
});
