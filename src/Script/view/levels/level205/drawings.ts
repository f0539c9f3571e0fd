/*
 * Draws a child's illustrated composition: the ruled page with its house, the scenes set in the
 * rooms, small extras, the teacher's mark and the cover. A scene goes through told, which puts
 * crayon streaks over a 300 by 270 picture and writes the child's sentence in the 60 units above
 * it; unwritten cuts that strip off again. Parts are painted in the order given, so later ones
 * cover earlier ones, and many scenes depend on that. The joke lies in scenes whose picture
 * contradicts the sentence, so words and picture must be changed together.
 */
import {
  type Art,
  art,
  C,
  clip,
  cut,
  emoji as e,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * LEAD is the pencil: the default colour of writing, and the limbs and some outlines too.
 */
const [PAPER, LEAD] = ['#fffdf6', '#4b4458'];

/** Crayon never covers the paper: it shows through in streaks. */
const crayon = (piece: Art): Art =>
  art(
    piece.w,
    piece.h,
    cut(
      line(
        many(
          Math.ceil((piece.w + piece.h) / 17),
          (i) => `M${i * 17} 0l${-piece.h * (0.8 + (i % 3) * 0.03)} ${piece.h}`,
        ),
        '#666666',
        3,
      ),
      piece.svg,
    ),
  );
/**
 * One zigzag stroke: straight down, then slanting up 34 further right. A width of 620 gives
 * floor(620 / 34) = 18 such pairs and covers 612; a width below 34 draws nothing. The ragged ends
 * come from the index, not from chance, so the page looks the same each time.
 */
const scribble = (x: number, y: number, w: number, h: number, color: string): string =>
  line(
    `M${x} ${y}${many(Math.floor(w / 34), (i) => `L${x + i * 34} ${y + h - ((i * 7) % 19)}L${x + i * 34 + 34} ${y + ((i * 11) % 23)}`)}`,
    color,
    20,
  );
const writing = (text: string, size: number, color = LEAD): Art => word(text, { size, color, weight: 0.5 });
/**
 * The crayon fills come before the red and brown outlines, which would otherwise be scribbled
 * over. The floors lie near y 545, 932 and 1330; measured upwards from the page's middle at 900
 * that is about 355, -32 and -430, close to the heights at which the prefab stands its rows, so
 * move both together. The sun's nine rays are 0.7 radians apart, and 9 * 0.7 = 6.3 is almost a
 * full turn, so no gap shows.
 */
export const page = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, PAPER),
  line('M0 96H1500M0 160H1500', '#a9d9b8', 4),
  line('M60 0V1800', C.blush, 4),
  [writing('我的家', 78), 700, 52, 236, -2],
  [writing('二年级  王小满', 44), 1130, 62],
  [writing('我们家的人都很诚实，从来不说假话。', 58), 720, 127],
  scribble(100, 1660, 1360, 100, '#c9edaa'),
  scribble(110, 570, 620, 330, '#fff0b8'),
  scribble(780, 570, 620, 330, '#dcefff'),
  scribble(110, 970, 1290, 330, '#ffe6e6'),
  clip(path('M70 540L400 268L1090 262L1450 545Z', '#000'), scribble(70, 262, 1400, 288, '#ffe0d4')),
  line('M70 540L400 268L1090 262L1450 545Q700 528 70 540', C.red, 13),
  line('M96 545L86 1330Q700 1346 1424 1326L1412 548M90 932Q700 916 1418 936M750 545l8 380', C.oak, 13),
  line('M1150 306V256h70v106', C.wood, 12),
  oval(170, 330, 52, 50, C.yellow) +
    line(
      many(
        9,
        (i) =>
          `M${170 + Math.cos(i * 0.7) * 68} ${330 + Math.sin(i * 0.7) * 68}l${Math.cos(i * 0.7) * 26} ${Math.sin(i * 0.7) * 26}`,
      ),
      C.orange,
      9,
    ),
  line('M1290 380q-50-30 0-50q30-44 70-6q70-10 50 40q-40 36-120 16', C.blue, 8),
);

/**
 * Coordinates are those of figure's 160 by 262 frame, where hair is painted last, over the face.
 * The curls follow an arc: y is 44 at both ends and about 12 in the middle. Their loops end one
 * unit beside their start, because an SVG arc that returns exactly to its start is not drawn.
 */
const HAIRS = {
  bristles: line('M44 32l-8-22M66 22l-2-20M90 22l4-20M110 32l12-18', C.ink, 8),
  curls: line(
    many(6, (i) => `M${30 + i * 20} ${44 - Math.sin(i * 0.63) * 34}a12 12 0 1 0 1 0`),
    C.walnut,
    8,
  ),
  bun: line('M32 54Q78-6 124 54M78 2a11 11 0 1 0 1 0', C.steel, 12),
  plaits: line('M32 56Q78-4 124 56M30 56L8 104M126 56l22 48', C.ink, 12),
  beard:
    path('M44 102Q78 122 112 102L78 168Z', C.silver, { stroke: LEAD, 'stroke-width': 4 }) +
    line('M32 60L16 44M32 72H12M124 60l16-16M126 72h18M58 38h40M62 46h32', C.steel, 6),
};
/**
 * Figure joins one of these to the legs in a single path, so each starts with its own M at the
 * shoulders, (60, 134) and (96, 134).
 */
const ARMS = {
  out: 'M60 134L8 164M96 134l56 22',
  up: 'M60 134L6 96M96 134l54-40',
  hidden: 'M60 134L8 110M96 134l44 50',
};
/** Somebody as a child of seven draws them. */
const figure = (
  hair: keyof typeof HAIRS,
  color: string,
  arms: keyof typeof ARMS = 'out',
  legs = 'M60 200l-6 54H36M98 200l6 54h18',
): Art =>
  mix(
    160,
    262,
    line(ARMS[arms] + legs, LEAD, 8),
    path('M62 112H96L128 208L28 204Z', color),
    path('M78 22Q130 24 126 72T76 118Q28 114 30 68T78 22', C.skin, { stroke: C.oak, 'stroke-width': 5 }),
    oval(60, 62, 6, 8, C.ink) + oval(98, 60, 7, 9, C.ink),
    line('M56 86Q78 110 102 84', C.red, 6),
    HAIRS[hair],
  );
/** A drawing, and what the pupil wrote above it. */
const told = (words: string, ...parts: (Part | string)[]): Art =>
  mix(
    300,
    330,
    [crayon(mix(300, 270, ...parts)), 150, 195],
    [writing(words, Math.min(60, 318 / words.length)), 150, 30, undefined, words.length % 2 ? 2 : -2],
  );
/** The same without the words. */
export const unwritten = (told: Art): Art => mix(300, 270, clip(rect(0, 0, 300, 270, C.ink), put(told, 150, 105)));
/**
 * Fits a thing into a 160 square before the streaks are laid. Crayon then draws ceil(320 / 17) =
 * 19 of them, the last starting at x 306. They lean left on the way down, so they must start well
 * beyond the right edge to reach the lower right corner.
 */
export const doodle = (thing: Art): Art => crayon(mix(160, 160, [thing, 80, 80, 160]));
/**
 * Here x is the middle of the pot. The pot with money and the honest one are both built with 146,
 * so the pot itself gives nothing away.
 */
const pot = (x: number): string => path(`M${x - 56} 170H${x + 58}L${x + 40} 266H${x - 42}Z`, C.orange);

/**
 * Overtime, says the sentence, but the screen shows a game. Five characters would allow 318 / 5 =
 * 63.6, so told caps the writing at 60, and the odd count tilts it by 2 instead of -2.
 */
export const dad = told(
  '爸爸在加班',
  [figure('bristles', C.blue), 84, 138],
  line('M166 200H296M180 200v66M284 200v66', C.oak, 10),
  rect(164, 76, 132, 112, C.navy, 8) + rect(174, 86, 112, 92, C.white, 4),
  [e('alien-monster'), 232, 130, 80],
  [e('video-game'), 100, 176, 110],
);
export const mum = told(
  '妈妈在减肥',
  [figure('curls', C.rose), 96, 138],
  [e('birthday-cake'), 226, 130, 130],
  [e('poultry-leg'), 36, 150, 70],
  line('M166 200H290M228 200v66', C.oak, 10),
);
/**
 * The bottle is painted before the figure so that his arm passes over it. Centred at (140, 138),
 * the figure is shifted by (60, 7), which brings the hidden hand from (140, 184) to (200, 191), on
 * the bottle's left side. Nose and cheeks come last, since they lie on the face.
 */
export const grandpa = told(
  '爷爷戒酒了',
  rect(218, 110, 30, 50, C.walnut, 6) +
    rect(212, 100, 42, 22, C.red, 6) +
    oval(233, 200, 52, 56, C.walnut) +
    rect(203, 170, 60, 60, C.red, 6),
  [writing('酒', 54, C.white), 233, 200],
  [figure('beard', C.jade, 'hidden'), 140, 138],
  oval(140, 84, 12, 11, C.red),
  oval(106, 88, 10, 8, C.pink) + oval(174, 86, 10, 8, C.pink),
);
/**
 * Her own legs replace the default: the second one is kicked up to (154, 154). The raised hands
 * land near (66, 103) and (210, 101), just under the two fans.
 */
export const granny = told(
  '奶奶腿疼',
  [figure('bun', C.violet, 'up', 'M60 200l-6 54H36M104 196l50-26v-16'), 140, 138],
  [e('folding-hand-fan'), 56, 76, 86, -30],
  [e('folding-hand-fan'), 226, 74, 86, 30],
  [e('radio'), 248, 232, 76],
  [e('musical-notes'), 42, 190, 56],
);
/**
 * The phone is painted after the book, otherwise the pages would hide the one thing that proves
 * the lie.
 */
export const sister = told(
  '姐姐在背书',
  [figure('plaits', C.pink), 150, 138],
  [e('open-book'), 150, 196, 170],
  [e('mobile-phone'), 176, 176, 84, 10],
);
/**
 * The pot comes last, so its rim at y 170 hides the lower ends of the notes and they seem to stick
 * out of the soil.
 */
export const savings = told(
  '爸爸没有钱',
  [e('tulip'), 140, 96, 170],
  [e('dollar-banknote'), 90, 156, 110, -40],
  [e('dollar-banknote'), 204, 160, 96, 40],
  pot(146),
);
/**
 * Six characters give a size of 318 / 6 = 53 and a tilt of -2. The bowl is painted over the lower
 * broccoli, which therefore lies in it.
 */
export const greens = told(
  '青菜是我吃的',
  [e('dog'), 190, 166, 200],
  [e('broccoli'), 82, 138, 76, -60],
  [e('broccoli'), 56, 212, 64],
  path('M6 230H112L96 266H22Z', C.blue),
);
/**
 * Returns loose parts to be spread into told, with the posts and rope first and the washing over
 * them. The rope sags from y 46 at the posts to 56 in the middle, so hung things should begin at
 * about 50.
 */
const washing = (...on: (Part | string)[]): (Part | string)[] => [
  line('M8 266V30M292 266V30M8 46Q150 66 292 46', C.wood, 8),
  ...on,
];
/**
 * Hangs on the same rope as the clean laundry; only the yellow stain contradicts the sentence.
 */
export const quilt = told(
  '我没有尿床',
  ...washing(
    path('M44 50L258 54L250 226L50 220Z', C.sky),
    path('M110 110q30-34 60-4q52 0 34 44q6 50-50 36q-66 14-54-32q-20-24 10-44', C.yellow),
  ),
);
/**
 * Shared by both pieces of the vase, so that they still read as one broken thing.
 */
const GLAZE = { stroke: C.blue, 'stroke-width': 7 };
/**
 * The base stays upright with a jagged rim. The neck and its tulip are drawn around their own zero
 * point, so that move can lay them on their side as one piece. The ball tells who did it.
 */
export const vase = told(
  '花瓶自己碎的',
  path('M36 140Q6 200 44 266H108Q146 200 122 150L104 184L84 146L60 180Z', C.sky, GLAZE),
  move(
    path('M-24-60H24L14-24Q40-10 46 14L24 0L4 30L-18 2L-44 20Q-40-10-14-24Z', C.sky, GLAZE) +
      put(e('tulip'), 0, -92, 76),
    190,
    226,
    1,
    80,
  ),
  [e('blossom'), 76, 222, 54],
  [e('collision'), 104, 120, 76],
  [e('soccer-ball'), 186, 84, 100],
  line('M244 56l36-16M248 84l40-8', LEAD, 5),
);
/**
 * The bowl is a bare outline because it is empty. The order matters: cat's face, then the fish
 * across its mouth, then the teeth over the fish.
 */
export const cat = told(
  '金鱼去旅游了',
  line('M196 170Q160 262 236 264T276 170Z', C.blue, 7),
  oval(92, 206, 70, 60, C.amber),
  [e('cat-face'), 92, 110, 150],
  path('M140 160L190 126L178 162L192 198Z', C.red) + oval(104, 160, 46, 25, C.red),
  oval(78, 156, 9, 9, C.white) + oval(77, 156, 4, 4, C.ink),
  line('M104 146q10 14 0 28M122 148q8 12 0 24', C.yellow, 4),
  path('M84 134l7 18l7-18ZM102 134l7 16l7-16Z', C.white),
);

/**
 * Here, as with the aunt, the baby, the laundry and the flower, the picture bears out the
 * sentence. These five are the true scenes that the lies hide among.
 */
export const uncle = told('叔叔在扫地', [figure('bristles', C.orange), 110, 138], [e('broom'), 214, 190, 150, 0, true]);
export const aunt = told(
  '姑姑在唱歌',
  [figure('curls', C.jade), 130, 138],
  [e('microphone'), 206, 136, 80],
  [e('musical-notes'), 250, 56, 66],
);
/**
 * The blanket is painted over the baby and the bed's rail, which tucks the child in.
 */
export const baby = told(
  '弟弟在睡觉',
  line('M30 266V140M270 266V180M30 236H270', C.oak, 12),
  oval(84, 184, 42, 40, C.skin),
  line('M62 182q8 8 16 0M90 182q8 8 16 0M84 144q-4-18 12-18', LEAD, 5),
  path('M120 170Q200 140 264 190V230H110Z', C.leaf),
  [e('zzz'), 140, 90, 76],
);
export const laundry = told('衣服洗好了', ...washing([e('t-shirt'), 92, 112, 130], [e('jeans'), 216, 118, 140]));
export const flower = told('花开了', [e('sunflower'), 146, 96, 170], pot(146));
/**
 * The ring is one pen stroke that overshoots its start, from (70, 8) round to (90, 12), as a hand
 * would draw it. It gets no crayon streaks, being the teacher's and not the child's.
 */
export const mark = mix(150, 130, line('M70 8Q146 10 142 66T70 122Q6 118 8 62T90 12', C.red, 6), [
  word('阅', { color: C.red, font: 'brush', size: 90 }),
  75,
  64,
]);

export const cover = photo(
  PAPER,
  line('M30 80L150 20L270 80', C.red, 6),
  [crayon(figure('bristles', C.blue)), 80, 140, 76],
  [crayon(figure('plaits', C.pink, 'up')), 150, 156, 56],
  [crayon(figure('curls', C.rose)), 220, 140, 76],
);
