/*
 * Draws a waterfall valley and the things in it, several of them in two states that the script
 * swaps while the level is played. The poet and his flushed double, the drooping and the blooming
 * sunflower, and the clam and the geoduck therefore share helpers, colours or sizes, so that one
 * can take the other's place. The valley's cliff edges are tied to the three exported heights,
 * which the prefab uses to stand things on them. Parts drawn later cover earlier ones.
 */
import {
  type Art,
  art,
  bamboo,
  bush,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  faceOf,
  faded,
  flip,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  pine,
  print,
  rect,
  rocks,
  stand,
  word,
} from '#art/kit/index.ts';

/** The tops of the left cliff, of its ledge and of the right cliff. */
export const [LEFT, LEDGE, RIGHT] = [150, -210, -30];

const ROCK = '#a9988f';
/**
 * The strip starts 14 above the given edge and reaches 36 below it, so it hides the seam between
 * rock and sky.
 */
const turf = (x: number, y: number, w: number): string => rect(x, y - 14, w, 50, '#7cc255', 25);
/**
 * The twelve streaks lie between 0.1 and 0.9 of the width, mixed by (i * 5) % 9. The last one ends
 * at 14 + 0.9 * h, which stays inside the water from a height of 140 up: 734 of 800 in the valley,
 * 194 of 200 on the cover.
 */
const falls = (x: number, y: number, w: number, h: number): string =>
  rect(x, y, w, h, '#a5e1fb', 20) +
  line(
    many(12, (i) => `M${x + (w * (1 + ((i * 5) % 9))) / 10} ${y + 14 + (i * h) / 15}v${h / 6}`),
    C.white,
    w / 28,
  );
/**
 * The turf edges at 750, 1110 and 930 must agree with LEFT, LEDGE and RIGHT, each being 900 minus
 * the edge: 900 - 750 = 150. The waterfall comes before the meadow and the pool, which cover its
 * foot, and the foam at about 1226 hides the place where they meet.
 */
export const valley = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1300, '#bfe6f7') + oval(750, 760, 1100, 420, '#e3f4ef'),
  path('M0 640Q130 330 290 560Q420 380 560 640L980 640Q1130 360 1260 600Q1400 400 1500 560V1300H0z', '#a5d2cb'),
  path('M420 1300L500 560Q560 420 680 450H820Q940 410 1000 560L1090 1300z', '#78a79c'),
  stand(pine(), 590, 490, 90),
  stand(pine(), 910, 480, 100),
  falls(660, 440, 180, 800),
  path('M0 750H500L540 900L490 1110L560 1300H0z', ROCK) +
    path('M500 750L540 900L490 1110L560 1300H450L430 1080L470 900z', dark()) +
    turf(-30, 750, 560) +
    turf(-30, 1110, 440),
  path('M1500 930H960L930 1080L970 1300H1500z', ROCK) +
    line('M1020 1030h130l40 40M1300 1100h140M1060 1180h110M60 880h120M300 850h90', dark(), 9) +
    turf(930, 930, 600),
  path('M0 1250Q750 1190 1500 1250V1800H0z', '#9bd56e') +
    path('M0 1800V1700Q500 1560 900 1660T1500 1600V1800z', '#ecd9a4'),
  oval(750, 1320, 440, 130, '#ecd9a4') +
    oval(750, 1310, 410, 112, '#62c3ee') +
    many(5, (i) => oval(640 + i * 55, 1226 + (i % 2) * 10, 46, 30, light(0.9))),
  line(
    many(16, (i) => `M${(i * 373) % 1500} ${1460 + ((i * 53) % 110)}l8 -22l8 22`),
    '#6fb34c',
    6,
  ),
  stand(bamboo(), 1010, 935, 150),
  stand(rocks(), 1150, 1290, 170),
  stand(bush(), 70, 1290, 200),
  [word('望庐山', { font: 'brush', size: 66, color: C.wine, vertical: true }), 905, 610],
);

/**
 * Three quarters of a circle run clockwise from the left over the top to the bottom, then a
 * smaller arc winds inwards. With 110, 146, 36 the line goes from 74, 146 to 110, 182 and ends at
 * 128, 153.2. The result is bare path data, so two curls can share one line.
 */
const curl = (x: number, y: number, r: number): string =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${r} ${r}a${r * 0.6} ${r * 0.6} 0 1 1 ${r * 0.5} ${-r * 0.8}`;
export const halfCloud = art(
  300,
  240,
  path('M0 190Q50 170 60 140H256Q296 142 296 180Q294 216 256 216H110Q50 216 0 190', '#ffe9f0') +
    oval(110, 146, 70, 68, '#ffe9f0') +
    oval(206, 112, 94, 104, '#ffe9f0') +
    line(curl(110, 146, 36) + curl(206, 110, 52), '#f2a93b', 10),
);
/**
 * The halves lie 220 apart, as the two movable halves do in the prefab, so this picture matches
 * the cloud before it is parted.
 */
export const wholeCloud = mix(520, 240, [halfCloud, 150, 120], [flip(halfCloud), 370, 120]);
export const plainCloud = cloud();

/**
 * He is bald here because his hat is a separate thing that flies off in play; the cover puts a hat
 * on him through as.
 */
export const poet = doll('man', {
  hair: 'bald',
  wear: 'robe',
  colors: [C.white, C.blue],
  on: ['wisps'],
  arms: ['behind', 'show'],
  holds: { right: 'scroll' },
});
/**
 * Only the skin and the mood differ from the poet, so clothes and pose line up when this picture
 * fades in over him at the same place and size.
 */
export const flushed = mix(300, 450, poet.as({ skin: '#ff8f7c', mood: 'hot' }).svg);
/** A cap of the time, with two ribbons behind. It is high enough for what it hides. */
export const hat = art(
  220,
  230,
  line('M40 176Q0 176 6 226M180 176Q220 176 214 226', C.ink, 18) +
    path('M30 204Q22 120 52 104Q44 14 110 12T168 104Q198 120 190 204Q110 226 30 204Z', C.night) +
    line('M54 106Q110 136 166 106M110 16Q96 60 110 120', light(0.18), 7) +
    path('M84 176L110 158L136 176L110 192Z', light(0.18)),
);
/**
 * It has to stay narrower than the hat: the prefab puts both at 500, 400, this one 190 wide and
 * the hat 220.
 */
export const censer = art(
  190,
  190,
  line('M70 100L58 20M95 100V10M120 100l12-80', C.wine, 7) +
    line('M36 112q-30-30 6-34M154 112q30-30-6-34M60 160l-8 22M130 160l8 22', C.oak, 12) +
    path('M30 96H160Q166 172 95 172T30 96', C.amber) +
    rect(24, 88, 142, 20, C.oak, 10) +
    oval(95, 136, 14, 14, C.oak),
);
/** The line that he cannot finish, on a stone. */
export const verse = mix(120, 480, rect(10, 0, 100, 460, C.paper, 36), rect(0, 446, 120, 34, ROCK, 8), [
  word('日照○○生紫烟', { font: 'brush', size: 53, vertical: true }),
  60,
  228,
]);

/**
 * Twelve petals are set 62 from the middle and turned in steps of 30 degrees; the turn argument
 * tilts the face alone. A head reaches 62 + 28 = 90 from its middle, so one at 94 just fits under
 * the top of the picture.
 */
const sunflower = (stalk: string, x: number, y: number, petal: string, face: Art, turn: number): Art =>
  mix(
    220,
    320,
    line(stalk, C.green, 14) + path('M110 280Q40 280 30 220Q100 220 110 280Q120 220 190 230Q170 290 110 280', C.green),
    move(many(12, (i) => move(oval(0, -62, 18, 28, petal), 0, 0, 1, i * 30)) + oval(0, 0, 54, 54, C.oak), x, y),
    [face, x, y, 84, turn],
  );
/**
 * The stalk bends over and the head hangs 60 below its end. Both flowers are rooted at 110, 316 in
 * pictures of one size, so the plant does not jump when they are swapped.
 */
export const drooping = sunflower('M110 316Q190 60 110 110', 92, 170, '#cdb56a', faceOf('asleep'), -40);
export const blooming = sunflower('M110 316V100', 110, 94, C.yellow, faceOf('happy'), 8);

export const elephant = flip(e('elephant'));
/** What an elephant is waiting for. */
export const wish = (thing: Art): Art =>
  mix(
    170,
    170,
    oval(90, 68, 76, 66, C.white) + oval(36, 140, 16, 14, C.white) + oval(14, 162, 8, 7, C.white),
    [faded(thing, 0.75), 84, 68, 100],
    [word('!', { size: 60, color: C.wine }), 144, 60],
  );
export const tripod = art(
  160,
  170,
  line('M80 10L20 164M80 10V164M80 10L140 164', C.walnut, 12) + rect(40, 0, 80, 20, C.ink, 6),
);
const shell = (color: string): string =>
  path('M10 90Q20 10 90 10T170 90Q150 136 90 136T10 90', color) +
  line('M90 130L40 40M90 130L74 20M90 130L108 20M90 130L140 40', dark(), 6);
export const clam = mix(180, 150, shell('#e6b8d4'), [faceOf('cheeky'), 90, 76, 90]);
/**
 * The neck comes first so that the shell covers its root. Shell and face are both 50 lower than in
 * the clam, which keeps them together.
 */
export const geoduck = mix(
  260,
  190,
  line('M130 130Q210 140 196 80T236 24', '#e2b173', 46) +
    line('M170 112l10 36M180 84l36-6M196 44l26 18', dark(), 5) +
    move(shell('#e6b8d4'), 0, 50),
  [faceOf('scared'), 90, 126, 90],
);

export const farmer = mix(
  300,
  450,
  doll('uncle', { hat: 'straw', wear: 'vest', mood: 'laughing', arms: ['thumb', 'hip'] }).svg,
  rect(62, 312, 176, 66, C.paper, 8),
  [word('乡里别', { size: 54, color: C.red }), 150, 345],
);
/**
 * The nine pearls follow the lower half of an ellipse from 104, 264 through 150, 320 to 196, 264,
 * and the gem hangs below the lowest.
 */
export const aunt = mix(
  300,
  446,
  doll('aunt', { wear: 'dress', colors: [C.jade], on: ['sunglasses'], mood: 'proud', arms: ['hip', 'wave'] }).svg,
  many(9, (i) => oval(150 - 46 * Math.cos((i * Math.PI) / 8), 264 + 56 * Math.sin((i * Math.PI) / 8), 11, 11, C.white)),
  [e('gem-stone'), 150, 344, 56],
);
export const player = doll('grandpa', {
  posture: 'sit',
  mood: 'thinking',
  facing: 'right',
  arms: ['lap', 'chin'],
  colors: [C.blue],
});
/**
 * The picture is as large as the chess table, so its svg can be laid over the table in the table's
 * own coordinates.
 */
const piece = (x: number, y: number, name: string, color: string): Art =>
  mix(220, 200, oval(x, y, 34, 32, C.paper), [print(name, 46, color), x, y]);
export const chess = mix(
  220,
  200,
  rect(70, 130, 80, 70, C.steel, 8) +
    path('M26 10H194L220 140H0z', C.oak) +
    line('M20 50H200M12 96H208M70 10L56 140M110 10V140M150 10l14 130', dark(0.3), 4),
  piece(66, 92, '帅', C.red).svg,
  piece(150, 52, '卒', C.ink).svg,
);
export const rubberDuck = art(
  190,
  160,
  path('M50 80H150L186 56Q190 156 100 156T50 80', C.yellow) +
    oval(70, 54, 46, 46, C.yellow) +
    path('M30 48L0 62L32 76z', C.orange) +
    oval(58, 46, 7, 8, C.ink) +
    oval(116, 114, 34, 20, C.amber) +
    oval(84, 28, 12, 7, light(0.8)),
);
/**
 * The strip of water follows the duck and hides what lies below 124.
 */
export const swimmer = mix(170, 150, [e('duck'), 85, 80, 160], rect(10, 124, 160, 40, '#62c3ee', 16));
/**
 * Three columns stand 52 apart; the upper sausage of each bends right and the lower one left, with
 * a thin highlight along both.
 */
export const sausages = art(
  220,
  200,
  line('M14 196V14H206V196', C.walnut, 12) +
    many(
      3,
      (i) =>
        line(`M${58 + i * 52} 44q10 22 0 44M${58 + i * 52} 122q-10 22 0 44`, '#cf4a3d', 32) +
        line(`M${53 + i * 52} 44v24M${50 + i * 52} 126v22`, light(0.5), 6),
    ),
);

export const cover = photo(
  '#bfe6f7',
  path('M90 250L130 50H250L300 250z', '#78a79c') + falls(165, 46, 56, 200),
  [poet.as({ hat: 'scholar', mood: 'thinking' }), 90, 170, 130],
  [word('xiang?', { font: 'digits', size: 44, color: C.wine, edge: [C.white, 10] }), 205, 200, 130, -8],
);
