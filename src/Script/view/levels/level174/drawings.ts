import {
  type Art,
  art,
  burst,
  C,
  centred,
  clip,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  rays,
  rect,
  treasureChest,
  word,
} from '#art/kit/index.ts';
import { ziStr } from './data.ts';

const RED = '#d9302b';
const FACES: EmojiName[] = [
  'mouse-face',
  'cow-face',
  'tiger-face',
  'rabbit-face',
  'dragon-face',
  'snake',
  'horse-face',
  'ewe',
  'monkey-face',
  'chicken',
  'dog-face',
  'pig-face',
];
export const zodiac: Record<string, Art> = Object.fromEntries(ziStr.map((name, i) => [name, e(FACES[i] as EmojiName)]));
export const coin = art(
  56,
  56,
  oval(28, 28, 27, 27, '#e8a020') + oval(28, 28, 21, 21, C.yellow) + rect(20, 20, 16, 16, '#b9771a', 2),
);
const gold = (words: string, size: number): Art => word(words, { size, color: C.yellow, edge: ['#8f1616', 6] });
export const title = (words: string): Art => gold(words, 92);

// ---- The shop
const stub = (color: string): Art =>
  mix(100, 130, rect(0, 0, 100, 130, color, 8), rect(10, 56, 80, 62, C.silver, 6), [coin, 50, 28, 36]);
const machine = centred(
  480,
  900,
  rect(-230, -440, 460, 890, RED, 44),
  rect(186, -400, 44, 830, dark(0.14), 20),
  rect(-240, -450, 480, 150, '#a81f1f', 44),
  many(10, (i) => oval(-198 + i * 44, -432, 8, 8, C.butter)),
  [gold('生肖刮刮乐', 76), 0, -366],
  rect(-190, -276, 380, 96, C.night, 16),
  [word('余额', { size: 38, color: C.mint }), -132, -228],
  rect(-190, -156, 380, 320, '#ffeccb', 20),
  ...[C.rose, C.blue, C.jade, C.violet, C.orange, C.red].map(
    (color, i): Part => [stub(color), -120 + (i % 3) * 120, -74 + Math.floor(i / 3) * 152],
  ),
  path('M-150-156h70L-190 60v-140z', light(0.35)),
  rect(-130, 352, 260, 30, C.night, 14),
  rect(-80, 366, 160, 56, C.butter, 4),
);
const regular = doll('uncle', { mood: 'greedy', arms: ['pray', 'pray'], facing: 'left' });
export const shop = centred(
  750,
  1624,
  rect(-500, -875, 1000, 1750, '#ffe2a8'),
  many(10, (i) => rect(-475 + i * 100, -875, 50, 1323, light(0.25))),
  line('M-500-850Q0-650 500-850', C.walnut, 4),
  many(9, (i) =>
    path(`M${-350 + i * 80} ${-738 - (i - 4) ** 2 * 2.9}h60l-30 56z`, [C.red, C.yellow, C.jade][i % 3] as string),
  ),
  rect(-500, 430, 1000, 445, '#c98f5a'),
  many(5, (i) => rect(-500, 430 + i * 96, 1000, 6, dark(0.12))),
  rect(206, -370, 140, 400, C.paper, 6),
  [word('小赌伤钱', { font: 'brush', size: 78, color: RED, vertical: true }), 276, -170],
  oval(-70, 530, 270, 34, dark(0.2)),
  [machine, -70, 80],
  oval(264, 600, 90, 18, dark(0.2)),
  [regular, 264, 400, 280],
  [stub(C.rose), -270, 608, 70, 70],
  [stub(C.blue), 30, 612, 70, -60],
  [stub(C.jade), 138, 596, 64, 100],
);
export const counter = art(
  750,
  1624,
  rect(0, 0, 750, 1624, '#7b4a32') +
    many(
      8,
      (i) =>
        rect(0, i * 210, 750, 8, dark(0.25)) +
        line(`M${(i * 170) % 500} ${i * 210 + 90}q120-24 250 6`, light(0.07), 10),
    ),
);

// ---- The ticket; its middle is that of the screen
export const ticket = centred(
  700,
  900,
  rect(-345, -420, 690, 860, RED, 26),
  rect(-333, -408, 666, 836, 'none', 18, { stroke: C.amber, 'stroke-width': 4 }),
  [gold('生肖刮刮乐', 64), 0, -360],
  rect(-10, -312, 326, 140, C.butter, 22),
  [word('中奖\n生肖', { size: 46, color: RED }), 62, -242],
  rect(-310, -150, 620, 400, C.paper, 18),
  rect(-310, 272, 620, 66, '#a81f1f', 33),
  [print('面值20元　最高奖金100万元', 28, C.butter), 0, 382],
);
export const foil = centred(
  620,
  400,
  rect(-310, -200, 620, 400, '#b9bdc9', 18),
  many(6, (i) => oval(-200 + (i % 3) * 200, -95 + Math.floor(i / 3) * 190, 72, 72, '#d5d8e0')),
  ...Array.from(
    { length: 6 },
    (_, i): Part => [word('刮', { size: 76, color: '#8c91a3' }), -200 + (i % 3) * 200, -95 + Math.floor(i / 3) * 190],
  ),
);
export const winMark = art(180, 176, rect(3, 3, 174, 170, '#ffe9a0', 22, { stroke: C.orange, 'stroke-width': 6 }));
export const disc = art(124, 124, oval(62, 62, 60, 60, C.orange) + oval(62, 62, 54, 54, C.white));
const TEAR = 'M350 0l-40 150l70 130l-70 150l70 150l-60 160l30 160';
export const halves = [`${TEAR}H0V0z`, `${TEAR}H700V0z`].map((side) =>
  art(700, 900, clip(path(side, '#000'), ticket.svg)),
);

// ---- The prizes
export const dusk = art(16, 16, rect(0, 0, 16, 16, dark(0.95)));
export const shine = art(750, 750, clip(oval(375, 375, 375, 375, '#000'), rays(C.amber).svg));
export const flash = burst(460, 300, RED);
export const heap = mix(
  360,
  150,
  ...Array.from({ length: 15 }, (_, i): Part => {
    const row = i < 7 ? 0 : i < 12 ? 1 : 2;
    return [coin, 42 + row * 46 + (i - ([0, 7, 12][row] as number)) * 46, 118 - row * 40, 60];
  }),
);
export const flock = mix(
  480,
  300,
  [e('ewe'), 100, 190, 190, 0, true],
  [e('ewe'), 380, 190, 190],
  [e('ram'), 240, 130, 240],
);
export const dragons = centred(
  520,
  520,
  [e('dragon'), -142, 60, 240, 0, true],
  [e('dragon'), 142, -60, 240, 180, true],
  oval(0, 0, 46, 46, C.butter),
  oval(-14, -14, 14, 12, C.white),
);
export const [chest, openChest] = [treasureChest(), treasureChest(true)];
export const envelope = (open: boolean): Art =>
  centred(
    300,
    520,
    open ? path('M-140-130L0-250L140-130z', '#a81f1f') + rect(-110, -190, 220, 120, C.mint, 8) : '',
    rect(-140, -130, 280, 380, C.red, 22),
    open
      ? ''
      : path('M-140-110q0-20 20-20h240q20 0 20 20V-50Q0 30-140-50z', '#a81f1f') + oval(0, -10, 46, 46, C.yellow),
    [word(open ? '马上有钱' : '开', { size: 54, color: open ? C.yellow : RED }), 0, open ? -20 : -10],
    [e('horse'), 0, 140, 170],
  );
export const errorBox = centred(
  580,
  400,
  rect(-290, -200, 580, 400, C.mist, 18),
  path('M-290-130v-52q0-18 18-18h544q18 0 18 18v52z', C.blue),
  [print('系统错误', 38, C.white), -190, -166],
  [e('warning'), -200, -24, 110],
  [print('彩票被鸡和狗撕了\n只好赔您100万元', 42, C.ink, { gap: 0.4 }), 70, -24],
  rect(-140, 84, 280, 84, C.blue, 16),
  [print('勉强接受', 42, C.white), 0, 126],
);
export const brawl = centred(
  420,
  340,
  many(8, (i) => oval(Math.cos(i * 0.785) * 130, Math.sin(i * 0.785) * 90, 76, 72, i % 2 ? '#e6e2ea' : C.white)),
  oval(0, 0, 130, 90, C.white),
  [e('feather'), -130, -90, 90],
  [e('bone'), 130, 80, 90],
  [e('collision'), 0, 0, 170],
);

export const cover = photo(
  '#ffe2a8',
  rect(18, 210, 264, 36, '#c98f5a'),
  [machine, 100, 130, 110],
  [regular, 216, 156, 120],
);
