/*
 * Draws the prison cell, the tools of the escape, the people and the pictures for the list and the
 * answer. Most things are built once and reused: the umbrella, map, hook and others lie about in
 * the cell and turn up again in the monk's hand, and four of the people's drawings are variations
 * made with as(). States of one thing and overlays of one window share a canvas size, so they line
 * up when shown in the same place. Within a drawing, what is added later covers what came before.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  glow,
  jar,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  room,
  scholar,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { gapFor } from '#script/view/kinds/TidyUp/drawings.ts';
import { ROOM, says } from '#script/view/kinds/TidyUp/prefab.ts';
import type { chores } from './data.ts';

/**
 * Shared so that related things match: the bar, the window grating and the shackles in iron, the
 * hay and the cot in straw, the map's faces in parchment.
 */
const [IRON, STRAW, PARCHMENT] = ['#b9c0d0', '#e6c260', '#f6e3b4'];

// ---- What she has gathered for her escape
export const umbrella = mix(
  260,
  260,
  line('M130 110V250', C.walnut, 10),
  path('M4 124Q20 20 130 8Q240 20 256 124Q130 96 4 124', C.pink),
  line('M130 8L50 112M130 8L104 106M130 8L156 106M130 8L210 112', C.wine, 4),
  [e('cherry-blossom'), 176, 70, 48],
);
export const bar = art(130, 320, rect(52, 4, 26, 312, IRON, 8) + rect(57, 14, 7, 290, light(0.6), 4));
/**
 * The outline retraces the bar's rectangle: 52 + 26 gives the right edge 78, and 4 + 312 the lower
 * edge 316. Reshape the bar and this path must follow, or the bar no longer fits its gap.
 */
export const barGap = gapFor(bar, 'M52 4H78V316H52z');
/**
 * The cable starts at 150, 150, inside the box, and is drawn first so that the box hides its end.
 */
export const welder = mix(
  220,
  200,
  line('M150 150Q230 130 170 80L90 44', C.ink, 9),
  line('M120 58L70 34', C.red, 22),
  line('M66 32L10 8', IRON, 7),
  rect(20, 96, 150, 100, C.orange, 14),
  line('M60 96V78H130V96', C.ink, 9),
  [word('电焊', { color: C.white }), 95, 146, 112],
);
/**
 * Twelve rays about 30 degrees apart start 50 from the centre and are alternately 40 and 72 long.
 * Ray 0 runs from 180, 130 to 220, 130. The long ones end 122 from the centre, just inside the
 * half width of 130.
 */
export const sparks = mix(
  260,
  260,
  line(
    many(
      12,
      (i) =>
        `M${130 + Math.cos(i * 0.52) * 50} ${130 + Math.sin(i * 0.52) * 50}l${Math.cos(i * 0.52) * (40 + (i % 2) * 32)} ${Math.sin(i * 0.52) * (40 + (i % 2) * 32)}`,
    ),
    C.yellow,
    9,
  ),
  oval(130, 130, 36, 36, '#e6fbff'),
);
export const rawPotato = art(
  140,
  130,
  path('M4 96Q20 30 80 26Q120 24 136 36Q126 100 64 106Q30 110 4 96', '#b5487a') +
    line('M44 70l12 6M80 50l12 6M84 82l12 4', dark(0.3), 5),
);
export const roastPotato = e('roasted-sweet-potato');
/**
 * The four storeys of the tower grow by 8 in width while their left edge moves back by 4, so the
 * walls stay centred on x 72: the top one spans 50 to 94, the lowest 38 to 106.
 */
export const map = mix(
  400,
  300,
  rect(0, 0, 400, 300, PARCHMENT, 8),
  line('M200 0V300M0 150H400', dark(0.1), 4),
  [word('越狱路线图', { font: 'brush' }), 200, 44, 260],
  many(
    4,
    (i) =>
      rect(50 - i * 4, 110 + i * 38, 44 + i * 8, 30, C.wood) +
      path(`M${32 - i * 4} ${116 + i * 38}l40-22 40 22z`, C.navy),
  ),
  oval(240, 230, 80, 36, C.sky),
  line('M120 240Q150 130 230 160T330 150', C.red, 8, { 'stroke-dasharray': '4 18' }),
  [e('house'), 346, 132, 76],
);
/** Folded once, it still shows what it is, and its other half looks out. */
export const halfMap = mix(
  240,
  300,
  path('M180 14L238 40L226 288L176 296z', '#dcc48c'),
  line('M196 110l30 8M194 170l30 4M190 230l28 2', C.red, 7, { 'stroke-dasharray': '4 14' }),
  rect(0, 0, 200, 300, PARCHMENT, 8),
  line('M0 150H200', dark(0.1), 4),
  [word('路线图', { font: 'brush' }), 84, 44, 150],
  line('M0 190Q40 150 130 150', C.red, 8, { 'stroke-dasharray': '4 18' }),
  [e('house'), 146, 132, 76],
  path('M0 200Q70 204 70 230Q70 256 0 262', C.sky),
);
/**
 * Both sheets and the label follow the height: at 160 the back sheet is 154 high, the front one
 * 152, and the label sits at 80. The back sheet is shifted right and down, so its edge shows as
 * the fold.
 */
export const foldedMap = (h: number) =>
  mix(200, h, rect(8, 6, 192, h - 6, '#dcc48c', 8), rect(0, 0, 192, h - 8, PARCHMENT, 8), [
    word('地图', { font: 'brush' }),
    96,
    h / 2,
    120,
  ]);
export const letter = mix(
  130,
  180,
  rect(0, 0, 130, 180, '#f3d9a4', 6),
  rect(32, 14, 66, 152, C.paper, 4, { stroke: C.red, 'stroke-width': 5 }),
  [word('家书', { font: 'brush', vertical: true }), 65, 90, 54],
);
/**
 * The close-up of the letter, tied to the small drawing by the name 家书 in the level. Its text
 * tells the player the order of the moves, iron bar to the jar, then to the window, then the
 * welder, so it has to agree with the rules and with the answer list.
 */
export const page = mix(
  600,
  700,
  rect(0, 0, 600, 700, C.paper, 16),
  rect(24, 24, 552, 652, 'none', 8, { stroke: C.red, 'stroke-width': 5 }),
  [
    word(
      '娘子：\n今晚三更，窗外等你。\n钩子和地图已备好。\n我恐高，没伞不敢下去。\n铁棍先砸酒坛，再补窗户，\n补好了才能用电焊。\n看完记得烧掉！\n许仙',
      {
        font: 'brush',
        gap: 0.7,
      },
    ),
    300,
    350,
    500,
  ],
);
/**
 * The cracks come after the jar and before the label, which therefore stays readable.
 */
export const cracked = mix(
  180,
  220,
  [jar(), 90, 110],
  line('M10 112L40 104L52 122L74 110M40 104L34 84M52 122L44 146', C.ink, 5),
  rect(46, 28, 88, 42, C.paper, 4),
  [word('欠砸', { font: 'text', color: C.wine }), 90, 49, 68],
);
/**
 * Keeps the jar's canvas of 180 by 220, since whole and broken are two states of one thing in the
 * level.
 */
export const shards = mix(
  180,
  220,
  path('M14 130L44 160L66 128L96 168L126 134L148 160L168 136Q160 216 90 216Q20 216 14 130', '#a8553f'),
  path('M30 84l50-20 6 46zM110 96l44-26 8 44z', '#a8553f'),
  rect(70, 172, 40, 36, C.red, 4),
);
/**
 * The aerial runs down to y 60 and the case begins at 54, so the later case covers its foot.
 */
export const radio = art(
  120,
  190,
  line('M36 60V6', C.ink, 11) +
    rect(16, 54, 88, 132, C.yellow, 16) +
    rect(28, 68, 64, 34, '#a8e6b0', 6) +
    line('M34 124h52M34 142h52M34 160h52', C.ink, 6) +
    rect(74, 40, 20, 18, C.ink, 4),
);
/**
 * Each coil is a single arc that ends 2 below its start, with the large-arc flag set, which draws
 * almost the whole ellipse. An arc ending exactly where it starts would draw nothing. The coils
 * shrink inward from radii 66 by 46 to 34 by 22, and the iron hook is added over the rope.
 */
export const hook = art(
  240,
  160,
  line(
    `${many(3, (i) => `M${14 + i * 16} 100a${66 - i * 16} ${46 - i * 12} 0 1 1 0 2`)}M130 80L160 70`,
    '#c99a5b',
    13,
  ) + line('M156 72L222 44M222 44Q200 -4 168 16M222 44Q250 96 206 112', IRON, 13),
);
/**
 * The hanger line comes first, so that the jacket covers all but its upper end.
 */
export const uniform = mix(
  240,
  300,
  line('M120 0V30', IRON, 8),
  path('M84 26L6 60L22 150L58 142V290H182V142L218 150L234 60L156 26L120 56z', C.white),
  line('M62 110H178M62 230H178M62 266H178M18 84l36-12M222 84l-36-12', C.navy, 13),
  oval(120, 170, 42, 42, C.white, { stroke: C.navy, 'stroke-width': 6 }),
  [word('囚', { color: C.navy }), 120, 170, 54],
);
/**
 * The three links are 26 wide but only 22 apart, so they overlap, and the outer two reach the rims
 * of the rings. A wider spacing of the rings would need more links.
 */
export const shackles = art(
  220,
  90,
  oval(40, 45, 32, 32, 'none', { stroke: IRON, 'stroke-width': 14 }) +
    oval(180, 45, 32, 32, 'none', { stroke: IRON, 'stroke-width': 14 }) +
    many(3, (i) => oval(88 + i * 22, 50, 13, 8, 'none', { stroke: IRON, 'stroke-width': 6 })),
);

// ---- The cell
export const cell = mix(
  ROOM.w,
  ROOM.h,
  [
    room({ ...ROOM, edge: 860, wall: '#6d7699', paper: 'stone', floor: 'slabs', ground: '#8b8aa3', skirt: '#4b5070' }),
    1200,
    750,
  ],
  path(
    'M0 0H2400V300Q2300 90 1900 80Q1680 90 1600 220Q1520 70 1200 60Q880 70 800 220Q720 90 500 80Q100 90 0 300z',
    '#3b3f5e',
  ),
  [800, 1600].map((x) => rect(x - 30, 200, 60, 670, '#4b5070') + rect(x - 44, 190, 88, 34, '#5a6085', 8)).join(''),
  path('M1130 600H1470L1380 1300H800z', light(0.1)),
  glow(1330, 1000, 330),
  line(
    many(46, (i) => `M${60 + ((i * 457) % 2280)} ${1060 + ((i * 131) % 400)}l${34 + (i % 3) * 12} ${(i % 5) * 9 - 18}`),
    'rgba(230,194,96,0.55)',
    6,
  ),
  line(
    many(4, (g) => `${many(4, (i) => `M${1660 + g * 100 + i * 18} 220v60`)}M${1650 + g * 100} 266l76-34`),
    light(0.5),
    5,
  ),
);
/**
 * Used for both the night sky and the stone frame, so the sky fills just the opening the frame
 * surrounds. The frame's stroke is 40 wide and centred on this line, which hides 20 of the sky's
 * edge.
 */
const ARCH = 'M24 376V170Q24 24 200 24Q376 24 376 170V376z';
/**
 * The stars are scattered by remainders and not by chance, so the sky is the same each time: star
 * 4 has 284 % 260 = 24 and 188 % 140 = 48, which puts it at 94, 158.
 */
export const sky = mix(
  400,
  400,
  path(ARCH, '#2c3a7a'),
  [e('full-moon'), 296, 130, 90],
  many(7, (i) => oval(70 + ((i * 71) % 260), 110 + ((i * 47) % 140), 4, 4, C.white)),
);
/**
 * The short pieces at 136, 200 and 288 are stumps of broken bars, while 70 and 330 still stand.
 * The sill is drawn last and covers their feet.
 */
export const bars = art(
  400,
  400,
  line('M70 90V376M330 90V376M136 40V90l-12 16M288 40V84M200 26V66M136 376V350M288 376V350', IRON, 18) +
    line(ARCH, '#3b3f5e', 40) +
    rect(0, 366, 400, 34, '#9aa0bd', 8),
);
/**
 * Lies over the broken grating on an equal canvas. The new bar at 136 runs from 60 to 358 and so
 * overlaps the stumps that end at 90 and begin at 350. The amber beads mark the joints at 136, 200
 * and 264 on the crossbar.
 */
export const welded = art(
  400,
  400,
  line('M136 60V358M200 50V358M264 60V358M50 210H350', IRON, 18) +
    many(3, (i) => oval(136 + i * 64, 210, 14, 14, C.amber)),
);
export const niche = art(180, 220, rect(0, 0, 180, 220, '#22243c', 8) + rect(0, 196, 180, 24, '#4b5070', 4));
/**
 * The strips leave 242 between them, just enough for the board of 240. In the level the rail runs
 * from x 470 to 910 and the board starts at 685, which leaves it 215 to slide to the left.
 */
export const rail = art(440, 270, rect(0, 0, 440, 14, '#4b5070', 6) + rect(0, 256, 440, 14, '#4b5070', 6));
/**
 * Larger than the niche by 15 at either side and 10 above and below, so nothing of it shows while
 * the board is closed. The arrows point the way it has to be dragged.
 */
export const board = art(
  210,
  240,
  rect(0, 0, 210, 240, C.wood, 8) +
    line('M70 4V236M140 4V236', dark(0.2), 5) +
    line('M70 98l-24 22 24 22M106 98l-24 22 24 22', C.butter, 9),
);
export const pit = art(280, 130, oval(140, 65, 138, 60, '#5c5b76') + oval(140, 70, 124, 48, '#22243c'));
/**
 * The 22 straws lean away from the middle, by a sixth of their distance from x 200: the first, at
 * 70, leans 130 / 6, about 22, to the left. As on the board, the arrows point left.
 */
export const hay = art(
  400,
  300,
  path('M6 280Q30 60 200 14Q370 60 394 280Q200 316 6 280', STRAW) +
    line(
      many(22, (i) => `M${70 + ((i * 67) % 260)} ${110 + ((i * 43) % 130)}l${(((i * 67) % 260) - 130) / 6} 44`),
      '#b8913f',
      6,
    ) +
    line('M200 18l-20-14M200 18l26-14M20 280l-16 12M380 280l16 10', STRAW, 8) +
    line('M190 170l-26 24 26 24M230 170l-26 24 26 24', C.paper, 12),
);
/**
 * The straws start 37 apart at the back and end 41.5 apart in front, so they fan out with the
 * widening mattress: the first drifts 30 to the left, the last about 28 to the right.
 */
export const cot = art(
  620,
  230,
  path('M50 0H570L616 110H4z', STRAW) +
    line(
      many(14, (i) => `M${70 + i * 37} 10L${40 + i * 41.5} 100`),
      '#c9a548',
      5,
    ) +
    rect(10, 106, 600, 120, '#5c5b76', 8) +
    line('M10 166H610M160 110v56M420 110v56M290 166v58', dark(0.25), 5),
);
export const swirl = art(
  160,
  70,
  oval(80, 35, 76, 30, C.blue) + line('M80 35q20-10 30 2q-10 22-56 10q-26-16 10-30q50-8 74 14', C.white, 6),
);
export const bump = art(60, 70, path('M6 68Q2 4 30 4T54 68z', C.pink) + line('M18 30l24 10M24 48l12-26', C.white, 7));

// ---- Who is locked in, and who is not
export const snake = doll('woman', {
  hair: 'cloud',
  wear: 'hanfu',
  colors: [C.white, C.sky],
  posture: 'sit',
  arms: ['hold', 'hold'],
  mood: 'nervous',
});
/**
 * Gives both prison looks the same clothes, with an empty colour list where the robe had white and
 * sky.
 */
const prison = { wear: 'prisoner', colors: [] } as const;
/**
 * Covers each pairing of clothes and soot: a sooty look is named by its clothes followed by 熏黑.
 * The keys become the mood names of 白素贞 in the level, so code that changes her look depends on
 * this pattern.
 */
export const looks = {
  白衣: {},
  囚服: { ...prison, mood: 'happy' },
  白衣熏黑: { on: ['soot'], mood: 'dizzy' },
  囚服熏黑: { ...prison, on: ['soot'], mood: 'dizzy' },
} as const;
export const husband = scholar.as({ mood: 'nervous' });
/**
 * The umbrella is drawn first, which puts the raised hand in front of its handle.
 */
export const floating = mix(
  300,
  560,
  [umbrella, 200, 120, 200],
  [scholar.as({ mood: 'happy', arms: ['down', 'raise'] }), 130, 360, 250],
);
export const hand = mix(150, 130, path('M150 50L70 44V100L150 120z', C.blue), [e('palm-up-hand-light'), 50, 64, 100]);
/**
 * The base of the big judge, the small walker and the cover figure. The bowl is in his right hand,
 * the same hand in which the finds show what he has discovered.
 */
export const monk = doll('grandpa', {
  hair: 'bald',
  on: ['long'],
  wear: 'monk',
  build: 'stout',
  mood: 'suspicious',
  arms: ['hip', 'show'],
  holds: { right: 'bowl' },
});
/** What he has found. */
export const finds = says<keyof typeof chores>({
  爆炸: { mood: 'angry' },
  拖雨伞: { holds: { right: [umbrella, 150, 0, 0.5, 0.95] } },
  烧电焊: { holds: { right: 'magnifier' } },
  吃红薯: { holds: { right: [rawPotato, 90, 0, 0.5, 0.8] } },
  收地图: { holds: { right: [foldedMap(160), 100, 0, 0.5, 0.9] } },
  烧家书: { holds: { right: [letter, 70, 0, 0.5, 0.9] } },
  藏逃生工具: { holds: { right: [hook, 120, 0, 0.3, 0.8] } },
  藏对讲机: { holds: { right: [radio, 70, 0, 0.5, 0.9] } },
  冲酒罐: { holds: { right: [jar(), 80, 0, 0.5, 0.95] } },
  穿囚服: { holds: { right: [uniform, 100, 0, 0.5, 0.1] } },
});

// ---- The photo in the list, and the answer
export const cover = photo(
  '#6d7699',
  rect(0, 204, 300, 60, '#8b8aa3'),
  [snake.as({ posture: 'stand', mood: 'cheeky' }), 92, 146, 124],
  line(
    many(4, (i) => `M${30 + i * 42} 10V250`),
    IRON,
    6,
  ),
  rect(160, 0, 10, 260, dark(0.4)),
  [monk, 226, 150, 120],
);
/**
 * The first nine entries set out the chores and the tenth ends the round. Their order counts: the
 * iron bar is needed for the jar before it goes to the window, and it must be in the window before
 * the welder is used. The last entry is no step but the way to start over, and so its welder is
 * crossed out.
 */
export const answer = checklist(
  ['先用铁棍砸酒坛\n碎片拖进马桶', jar()],
  ['雨伞\n拖到窗户上', umbrella],
  ['先把铁棍拖到窗上\n再拖电焊上去', welder],
  ['红薯放火盆烤熟\n再喂给白素贞', rawPotato],
  ['地图点两下折好\n拖给白素贞', map],
  ['点开家书，关上\n拖进火盆', letter],
  ['墙上木板往左划\n放进对讲机', radio],
  ['草堆往左划\n把钩子放进坑里', hook],
  ['囚服\n拖给白素贞', uniform],
  ['最后点\n“收拾好了”', monk],
  [
    '电焊扔没了？点\n“收拾好了”重来',
    mix(220, 200, [welder, 110, 100], line('M24 24L196 176M196 24L24 176', C.red, 20)),
  ],
);
