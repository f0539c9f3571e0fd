import {
  type Art,
  art,
  C,
  clip,
  cloud,
  dark,
  doll,
  emoji,
  HAIR,
  light,
  line,
  lying,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  portrait,
  print,
  put,
  rect,
  stain,
  steam,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

const [WALL, SEAT, METAL] = ['#e6e9f4', '#3f6fc9', '#aab0c2'];

// ---- Who is there
export const cleaner = doll('aunt', {
  hairColor: HAIR.brown,
  wear: 'apron',
  colors: [C.orange, C.navy, C.mint],
  mood: 'hungry',
  arms: ['hip', 'show'],
  holds: { right: 'duster' },
});
export const dressed = cleaner.as({
  wear: 'blazer',
  colors: [C.wine],
  hat: ['bow', C.wine],
  holds: {},
  mood: 'bored',
  arms: ['hip', 'hip'],
});
export const attendant = dressed.as({ build: 'slim', hair: 'princess', mood: 'happy', arms: ['carry', 'give'] });
export const passenger = doll('woman', {
  hair: 'wavy',
  hairColor: HAIR.blond,
  wear: 'coat',
  colors: [C.pink],
  on: ['earrings'],
  arms: ['hip', 'down'],
  holds: { right: 'luggage' },
});
const sot = doll('uncle', {
  wear: 'vest',
  on: ['stubble'],
  mood: 'drunk',
  arms: ['flop', 'show'],
  holds: { right: 'beer' },
});
export const drunk = mix(300, 450, [sot.as({ posture: 'sit' }), 150, 240, 300, -8], [emoji('zzz'), 252, 60, 80]);
/** On the floor, and luckily with a parachute. */
export const floored = mix(
  450,
  300,
  rect(240, 180, 140, 100, C.orange, 30),
  [lying(sot.as({ mood: 'asleep', arms: ['flop', 'flop'], holds: {} })), 225, 130],
  [word('降落伞', { size: 38, color: C.white }), 310, 252],
);

// ---- The cabin, drawn from the middle of the scene, y down
const porthole = mix(
  280,
  360,
  rect(0, 0, 280, 360, '#c9cee2', 110),
  clip(
    rect(28, 28, 224, 304, '#000', 90),
    rect(0, 0, 280, 360, '#6cc9f5') + put(cloud(), 160, 250, 230) + put(cloud(), 70, 120, 120),
  ),
);
const chair = (color: string, cushion: string) =>
  art(
    400,
    640,
    line('M90 560V630M310 560V630', '#6d7388', 26) +
      rect(40, 0, 320, 460, color, 70) +
      rect(110, 0, 180, 130, C.white, 16) +
      line('M130 180V380M270 180V380', dark(0.12), 10) +
      rect(20, 440, 360, 140, '#4a4f68', 22) +
      cushion +
      rect(0, 320, 46, 190, METAL, 20) +
      rect(354, 320, 46, 190, METAL, 20),
  );
const pad = (color: string) => rect(40, 396, 320, 96, color, 40) + rect(40, 396, 320, 60, light(0.22), 30);
const vacancy = mix(
  240,
  360,
  rect(0, 0, 240, 360, C.paper, 8),
  [word('诚聘空姐', { size: 54, color: C.wine }), 120, 38],
  [portrait(attendant), 120, 180, 184],
  [word('包吃包瘦', { size: 54, color: C.wine }), 120, 324],
);
const trolley =
  many(2, (i) => rect(-730, 930 + i * 250, 900, 34, METAL, 10)) +
  line('M-716 940V1290M156 940V1290M156 940V860H200', '#8d93a8', 22) +
  oval(-716, 1310, 34, 34, C.ink) +
  oval(156, 1310, 34, 34, C.ink);
export const cabin = art(
  2100,
  3500,
  move(
    rect(-1050, -1750, 2100, 2100, WALL) +
      rect(-1050, -1750, 2100, 480, '#f7f4ec') +
      rect(-1050, -1310, 2100, 36, C.butter) +
      many(7, (i) => oval(-900 + i * 300, -1500, 70, 26, C.butter)) +
      many(
        4,
        (i) => rect(-1040 + i * 525, -1250, 505, 400, '#fbfcff', 50) + rect(-850 + i * 525, -930, 130, 34, METAL, 16),
      ) +
      rect(-1050, -850, 2100, 34, dark(0.13)) +
      line('M-320-816V330M80-816V330M440-816V330M-730-816V330', dark(0.07), 8) +
      rect(-1050, 40, 2100, 290, '#c9cee2') +
      rect(-1050, 30, 2100, 24, C.orange) +
      [-920, -520, -120, 260].map((x) => put(porthole, x, -590)).join('') +
      rect(470, -800, 420, 1130, '#9aa3c0', 50) +
      put(word('驾驶舱', { size: 66, color: C.white }), 620, -736) +
      line('M530-190v90', '#6d7388', 26) +
      put(vacancy, 640, -252, 180, 3) +
      rect(-1050, 330, 2100, 1420, '#5a5f96') +
      many(120, (i) =>
        oval(
          -1000 + (i % 15) * 144 + (Math.floor(i / 15) % 2) * 72,
          400 + Math.floor(i / 15) * 170,
          10,
          6,
          light(0.18),
        ),
      ) +
      rect(-1050, 330, 2100, 20, dark(0.3)) +
      line('M-1050 740H1050', C.butter, 12, { 'stroke-dasharray': '60 50' }) +
      put(chair(SEAT, pad(SEAT)), -960, 120) +
      put(chair(SEAT, pad(SEAT)), -530, 120) +
      oval(425, 662, 150, 26, dark(0.22)) +
      rect(-716, 950, 872, 240, '#c9cee2') +
      rect(-716, 1200, 872, 76, C.wine, 10) +
      put(word('凑合航空  能飞就行', { size: 50, color: C.white }), -280, 1244) +
      trolley,
    1050,
    1750,
  ),
);

// ---- What is wrong, and what mends it
export const brokenWindow = mix(
  340,
  380,
  line('M110 110L84 70M190 96L200 44M240 160L278 130M236 260L266 300M150 290L140 336M96 220L60 240', C.white, 7),
  path('M110 110L160 128 190 96 206 146 246 160 222 204 240 262 186 252 150 296 134 244 92 222 120 178z', C.navy, {
    stroke: C.white,
    'stroke-width': 8,
  }),
  line('M170 170q80-30 150-6M160 214q90 0 150 34', 'rgba(174,221,255,0.9)', 9),
);
export const roll = emoji('roll-of-paper');
export const mess = mix(
  360,
  220,
  [stain('#a7a23c', 3), 180, 110, 290],
  [emoji('bone'), 120, 96, 80, 20],
  [emoji('cup-with-straw'), 250, 110, 110, 80],
);
const CLOTH =
  'M10 28Q56 2 102 20T192 16L182 68 196 126 168 114 150 142 120 122 92 146 66 124 34 140 28 110 4 114 16 70z';
export const rag = art(
  200,
  150,
  path(CLOTH, C.paper) +
    clip(
      path(CLOTH, '#000'),
      line('M42 0V150M92 0V150M142 0V150M0 44H200M0 92H200', 'rgba(229,50,45,0.6)', 16) +
        oval(140, 84, 32, 20, 'rgba(120,100,50,0.6)') +
        oval(62, 60, 18, 12, 'rgba(120,100,50,0.6)'),
    ),
);
const GAP = 'M20 70L80 20 130 40 200 10 236 80 220 130 240 190 160 226 110 204 40 226 8 150 34 116z';
export const hole = art(
  250,
  240,
  path(GAP, C.night, { stroke: METAL, 'stroke-width': 12 }) +
    line('M50 70Q110 190 200 60', C.red, 10) +
    line('M60 180Q150 110 200 180', C.yellow, 10),
);
const curls = (w: number, h: number) =>
  line(
    many(Math.floor(h / 22), (r) => `M0 ${14 + r * 22}${many(Math.ceil(w / 36), () => 'q9-16 18 0t18 0')}`),
    '#d9a13a',
    6,
  );
export const plug = art(250, 240, path(GAP, '#ffdd7a') + clip(path(GAP, '#000'), curls(250, 240)));
export const noodles = art(
  180,
  160,
  rect(0, 0, 180, 160, '#ffdd7a', 34) + clip(rect(0, 0, 180, 160, '#000', 34), curls(180, 160)),
);
export const cup = mix(190, 200, path('M6 20H184L156 198H34z', C.red), rect(0, 6, 190, 26, C.paper, 10), [
  word('泡面', { size: 64, color: C.yellow }),
  95,
  104,
]);
export const durian = art(
  220,
  210,
  path(
    `M${many(32, (i) => `${Math.round(110 + Math.cos((i * Math.PI) / 16) * (i % 2 ? 86 : 108))} ${Math.round(112 + Math.sin((i * Math.PI) / 16) * (i % 2 ? 76 : 96))} `)}z`,
    '#9aa83a',
  ) +
    line('M110 24l10-18', C.walnut, 14) +
    oval(120, 118, 50, 62, C.paper) +
    oval(120, 92, 34, 28, C.yellow) +
    oval(120, 144, 34, 28, C.yellow),
);
/** On the carpet before his seat. */
export const layDown = mix(400, 170, path('M170 100h60v30h34l-64 40l-64-40h34z', C.butter), [
  word('喝多请躺平', { font: 'text', color: C.butter }),
  200,
  44,
  390,
]);
export const stink = steam('#b6e04a');
export const bucket = emoji('bucket');
export const uniform = art(
  240,
  320,
  line('M120 4V34L30 70H210L120 34', C.oak, 10) +
    path('M70 54H170L232 110 204 190 180 170V214L196 316H44L60 214V170L36 190 8 110z', C.wine) +
    path('M92 54H148L120 130z', C.white) +
    path('M120 76l-34-14v34l68-34v34z', C.yellow) +
    line('M60 214H180', dark(0.3), 8) +
    put(emoji('airplane'), 156, 150, 40),
);
export const lid = mix(
  240,
  170,
  oval(120, 22, 22, 20, METAL),
  path('M14 150Q14 34 120 34T226 150z', '#d5d9e6'),
  rect(0, 144, 240, 22, METAL, 11),
  line('M40 116Q48 78 80 62', C.white, 12),
  [print('空姐\n瘦脸', 50, C.wine), 126, 92],
);
export const glue = mix(
  190,
  190,
  move(
    path('M-14-56L0-100 14-56z', C.red) +
      rect(-46, -58, 92, 146, C.white, 18) +
      rect(-46, -24, 92, 76, C.blue) +
      put(word('502', { size: 50, color: C.white }), 0, 14),
    95,
    100,
  ),
);
export const smear = art(320, 100, line('M30 60Q70 10 110 56T200 50T290 50', '#fff6c4', 30));
export const brokenChair = mix(
  400,
  640,
  chair('#7d7f9c', oval(200, 452, 130, 26, C.night)).svg,
  path('M110 200l60 20 30-30 20 60-50 40-70-20z', C.butter),
);
export const goodChair = chair(C.wine, pad(C.wine));
export const cushion = art(
  330,
  110,
  rect(0, 0, 330, 110, '#7d7f9c', 44) +
    rect(0, 0, 330, 66, light(0.25), 33) +
    line('M200 24l50 40M214 56l24-22', C.paper, 7),
);
export const spring = art(170, 666, line(`M85 660${many(8, () => 'q150-20 0-41q-150-20 0-41')}`, '#8d93a8', 15));
const plate = (words: string, color: string, ink: string) =>
  mix(280, 110, rect(0, 0, 280, 110, color, 14), oval(20, 55, 9, 9, dark(0.4)), oval(260, 55, 9, 9, dark(0.4)), [
    word(words, { size: 70, color: ink }),
    140,
    56,
  ]);
export const [wrongPlate, rightPlate] = [plate('硬座', '#b9a58c', C.walnut), plate('头等舱', C.yellow, C.wine)];
export const screwdriver = emoji('screwdriver');

// ---- The licence
const card = (...words: (Part | string)[]): Art =>
  mix(
    660,
    560,
    rect(0, 0, 660, 560, C.navy, 30),
    rect(18, 18, 624, 524, C.paper, 18),
    [word('机长证', { size: 120, color: C.navy }), 330, 96],
    rect(50, 176, 170, 190, C.sky, 10),
    clip(
      rect(50, 176, 170, 190, '#000'),
      put(doll('man', { hat: 'police', wear: 'police', on: ['sunglasses'] }), 135, 326, 200),
    ),
    ...words,
  );
export const licence = card(
  [print('驾龄：三天\n准驾：碰碰车\n（未签名无效）', 44, C.ink, { gap: 0.4 }), 430, 270],
  [print('签名', 48), 110, 456],
);
/** Small, it shows no words that nobody could read. */
export const pinned = card(line('M260 210H600M260 270H600M260 330H480', C.lilac, 20));
export const blank = art(400, 130, line('M14 8H386V122H14z', C.red, 7, { 'stroke-dasharray': '18 16' }));
export const unsigned = mix(400, 130, blank.svg, [word('未签名', { size: 100, color: C.red }), 200, 65]);
export const signed = mix(400, 130, line('M14 122H386', C.ink, 5), [
  word('包起飞', { font: 'brush', size: 112, color: SEAT }),
  200,
  60,
]);
export const pen = emoji('fountain-pen');

export const remark = (words: string) =>
  mix(760, 340, rect(0, 0, 760, 280, C.white, 70), path('M110 270L90 338 200 270z', C.white), [
    print(words, 76, C.ink, { gap: 0.25 }),
    380,
    140,
  ]);
export const fire = mix(520, 420, [emoji('fire'), 90, 300, 190], [emoji('fire'), 430, 300, 190]);
export const marker = mix(100, 100, [emoji('airplane'), 50, 50, 96, 45, true]);

// ---- The photo in the list, and the answer
const broken: Art = mix(340, 380, [porthole, 170, 190], brokenWindow.svg);
export const cover = photo(
  WALL,
  rect(0, 200, 300, 50, '#5a5f96'),
  [broken, 80, 76, 96],
  [porthole, 170, 70, 72],
  [brokenChair, 84, 182, 84],
  [passenger.as({ mood: 'terrified' }), 214, 160, 130],
);
export const answer = strip(
  ['先把醉汉往下拉，拖出\n破窗；拿座上的卷纸补', floored, broken, roll],
  ['抹布擦地上的污渍\n面饼补墙上的洞', rag, noodles, mess, hole],
  ['先给大妈榴莲，再给它\n底下的制服，最后餐盘盖', durian, uniform, lid, cleaner],
  ['胶水涂座位，点坐垫\n弹起后把它按到底', glue, brokenChair],
  ['螺丝刀拖到“硬座”上', screwdriver, wrongPlate],
  ['点机长证，把笔拖进\n签名框；最后点登机', pinned, pen],
);
