/*
 * Draws the sheepfold, its harmless inhabitants and the wolves hidden among them. Disguise works
 * by sharing parts: a wolf in fleece reuses the fleece and forelock of the real sheep, the snow
 * wolf reuses the snowman's body and scarf, and the costumed wolves are dolls whose head is
 * replaced. One wolf emoji serves for the wolf faces, and one grey colours the skin or body below
 * many of them. Shapes listed later cover earlier ones, so the order inside a drawing decides what
 * is hidden.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  silhouette,
  stand,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

const [GREY, WOOL, PEAK] = ['#9b9b9b', '#fffaf0', '#75619f'];
const wolf = e('wolf');
/**
 * The peaks take the colour that the wolf mountain also uses, which lets that one pass for part of
 * the range.
 */
export const fold = mix(
  1500,
  1800,
  rect(0, 0, 1500, 700, '#6a55a3') +
    oval(750, 640, 1300, 440, '#9273b8') +
    oval(750, 640, 1100, 240, '#dba3c2') +
    oval(1340, 130, 64, 64, '#fff3dc'),
  path('M0 600V440L110 330L200 450L560 470L700 300L850 470L980 390L1120 500L1330 320L1500 470V600Z', PEAK) +
    path(
      'M700 300l-66 80l50 -14l22 30l24 -34l44 22ZM1330 320l-80 68l60 -8l24 26l22 -30l50 12ZM110 330l-56 56l56 -10l40 8Z',
      '#efe8fb',
    ),
  path('M0 560Q400 510 800 560T1500 540V1800H0', '#e4dcf5') +
    path('M0 900Q750 820 1500 900V1800H0', '#cfc3e9') +
    path('M0 1380Q750 1280 1500 1400V1800H0', '#bfb1e0'),
  line('M0 830Q750 750 1500 830M0 880Q750 800 1500 880', '#8a6566', 14) +
    many(14, (i) => {
      // The sine lifts the fence posts along with the curved rails: the first stands at y 800 and
      // the middle ones near 760, while the upper rail rises from 830 to 790. The tops therefore
      // stay about 30 above it.
      const [x, y] = [20 + i * 112, 800 - Math.sin((i / 13) * Math.PI) * 40];
      return rect(x - 11, y, 22, 120, '#75545a', 6) + oval(x, y, 17, 9, C.white);
    }),
  many(70, (i) => oval((i * 397) % 1500, (i * i * 61) % 1800, 4 + (i % 3), 4 + (i % 3), light(0.7))),
);
export const yurt = art(
  520,
  340,
  rect(300, 0, 26, 70, C.ink) +
    rect(30, 160, 460, 176, '#f6eee2', 14) +
    path('M10 170Q120 70 260 36Q400 70 510 170Z', C.white) +
    rect(24, 166, 472, 34, C.blue) +
    line(
      many(12, (i) => `M${38 + i * 38} 192v-16h22v10h-10`),
      C.white,
      4,
    ) +
    line('M30 250H490M30 296H490', C.oak, 4) +
    rect(206, 206, 108, 130, C.red, 8) +
    rect(220, 220, 80, 116, C.amber, 4),
);
/**
 * Two ears make the summits, tipped with the same snow colour as the real peaks.
 */
export const wolfPeak = mix(
  340,
  260,
  path('M0 260L70 150L84 6L146 76H194L256 6L270 150L340 260Z', PEAK) +
    path('M84 6L78 70L100 56L122 50ZM256 6L262 70L240 56L218 50Z', '#efe8fb') +
    path('M104 122L152 140L120 152ZM236 122L188 140L220 152Z', C.butter) +
    path('M170 150L216 210L170 246L124 210Z', '#efe8fb') +
    path('M152 192H188L170 212Z', C.navy),
);
/**
 * The tinted silhouette lies exactly under a wolf at 0.4 opacity, so the features show through
 * while the whole keeps the colour of smoke. Both layers need the same place, size and turn.
 */
export const smoke = mix(
  240,
  320,
  line('M60 316q-30 -40 10 -70t40 -60', '#d9d2ea', 34),
  [silhouette(wolf, '#d9d2ea'), 126, 108, 220, 10],
  [faded(wolf, 0.4), 126, 108, 220, 10],
);

/**
 * Nine puffs go round the body in steps of 0.7 radian. The last sits at 5.6, so the gap back to
 * the first, about 0.68, is as wide as the others. The legs come first so that the wool covers
 * their tops.
 */
const fleece = (color: string): string =>
  line('M84 160v48M120 166v44M176 166v44M206 160v48', C.ink, 15) +
  many(9, (i) => oval(146 + Math.cos(i * 0.7) * 70, 112 + Math.sin(i * 0.7) * 42, 38, 36, color)) +
  oval(146, 112, 76, 48, color) +
  line('M150 96q14 -14 24 2M186 126q14 -14 24 2M134 140q14 -14 24 2', dark(0.12), 5);
const forelock = many(3, (i) => oval(44 + i * 24, 48 - (i % 2) * 8, 20, 17, WOOL));
const sheepFace =
  oval(20, 78, 20, 10, '#5d4a55') +
  oval(116, 78, 20, 10, '#5d4a55') +
  oval(68, 92, 38, 46, '#5d4a55') +
  many(2, (i) => oval(53 + i * 30, 86, 9, 10, C.white) + oval(53 + i * 30, 88, 5, 5, C.night)) +
  line('M60 114l8 6l8 -6', C.blush, 4) +
  forelock;
export const sheep = art(260, 220, fleece(WOOL) + sheepFace);
/**
 * The wolf's face goes between fleece and forelock, which makes it look out from under the wool.
 * The canvas equals that of the plain sheep, so equal sizes in the scene give equal bodies.
 */
export const inFleece = mix(
  260,
  220,
  fleece(WOOL),
  [wolf, 68, 86, 128],
  forelock,
  line('M124 78V160', C.steel, 6, { 'stroke-dasharray': '2 10' }),
);
/**
 * The tail comes first so that the fleece hides its root. The canvas is 330 wide against the
 * sheep's 260 to make room for it, so this drawing needs a larger size in the scene to match the
 * flock.
 */
export const bushyTail = art(
  330,
  220,
  path('M230 140Q330 140 324 6Q250 30 226 100Z', GREY) +
    path('M324 6Q296 16 274 36L296 40L298 60L320 62Z', C.silver) +
    fleece(WOOL) +
    sheepFace,
);
/**
 * Also serves as a clipping shape for the paint blots, where only its outline counts and not its
 * colour.
 */
const body = (color: string): string =>
  path('M140 200Q214 200 206 100Q160 120 140 170Z', color) +
  path('M50 110Q20 190 36 226H150Q166 180 124 110Z', color) +
  oval(88, 176, 26, 38, light(0.5)) +
  oval(56, 224, 24, 11, color) +
  oval(122, 224, 24, 11, color);
/**
 * The pupils sit 13 above the centre of whites that are 17 high from centre to rim, so they touch
 * the upper edge and the eyes seem to roll.
 */
export const eyeRoller = mix(
  210,
  236,
  body(GREY),
  [wolf, 88, 80, 160],
  many(
    2,
    (i) =>
      oval(62 + i * 52, 84, 20, 17, C.white) +
      oval(66 + i * 52, 71, 5, 4, C.night) +
      line(`M${43 + i * 52} 68h38`, C.ink, 4),
  ),
);
/** He has been at the paint pots. */
const blots = [
  [60, 70, 30, C.red],
  [126, 104, 26, C.blue],
  [52, 168, 34, C.yellow],
  [118, 190, 30, C.violet],
  [178, 150, 30, C.orange],
  [90, 224, 22, C.leaf],
] as const;
/**
 * Clipping keeps the paint on the body: the yellow blot reaches left to 52 - 34 = 18, past the
 * flank at about 31, and is cut there. Each blot also gets a small drip at its lower right.
 */
export const painted = mix(
  270,
  236,
  body(GREY),
  [wolf, 88, 80, 160],
  clip(
    body('#000'),
    blots
      .map(([x, y, r, color]) => oval(x, y, r, r * 0.86, color) + oval(x + r, y + r, r * 0.3, r * 0.3, color))
      .join(''),
  ),
  [e('artist-palette'), 216, 190, 96],
);
const snowBody =
  oval(100, 216, 84, 72, C.white) +
  oval(120, 236, 56, 44, '#f0ebfa') +
  line('M26 190L4 150M174 190l22 -40', C.walnut, 7) +
  oval(100, 206, 7, 7, C.ink) +
  oval(100, 236, 7, 7, C.ink);
const scarf = line('M56 154Q100 176 144 154M130 166l8 40', C.red, 18);
export const snowman = art(
  200,
  290,
  snowBody +
    oval(100, 104, 58, 56, C.white) +
    oval(80, 94, 7, 7, C.ink) +
    oval(120, 94, 7, 7, C.ink) +
    path('M98 104L140 116L98 122Z', C.orange) +
    scarf,
);
/**
 * A white silhouette under a very faint wolf gives a head of snow. The dark eyes go on last, as
 * large as the snowman's, or the pale layers would cover them.
 */
export const snowWolf = mix(
  200,
  290,
  snowBody + scarf,
  [silhouette(wolf, C.white), 100, 92, 170],
  [faded(wolf, 0.22), 100, 92, 170],
  oval(76, 96, 7, 7, C.ink) + oval(124, 96, 7, 7, C.ink),
);
/**
 * The grey skin makes the hands match the wolf's head. The five pink ovals form the cap: the sine
 * raises the middle one by 14, from y 122 to 108.
 */
export const grandma = headed(
  doll('granny', { skin: GREY, arms: ['show', 'down'], holds: { left: 'basket', right: 'cane' } }),
  wolf,
  190,
  [e('glasses'), 150, 182, 120],
  many(5, (i) => oval(106 + i * 22, 122 - Math.sin((i / 4) * Math.PI) * 14, 20, 17, C.pink)),
);
export const groom = headed(
  doll('man', { wear: 'groom', skin: GREY, arms: ['wave', 'show'], holds: { right: 'flowers' } }),
  wolf,
  190,
  [e('top-hat'), 150, 92, 96],
);
/**
 * Replaces exact colour codes of the emoji, so a key must equal a colour the artwork really
 * contains. The cow with the wolf's head is built from this same brown one.
 */
export const cow = e('cow', { '#d3d3d3': '#e0a860', '#636363': C.walnut, '#9b9b9b': C.oak });
export const cowWolf = mix(300, 260, [cow, 166, 136, 260], [wolf, 72, 100, 140], [e('bell'), 84, 180, 50]);
export const shepherd = doll('grandpa', {
  wear: 'padded',
  hat: 'beanie',
  on: ['beard'],
  mood: 'thinking',
  arms: ['point', 'head'],
});
/**
 * Attacker and witch form one picture, so they are placed and found together. He is positioned by
 * his centre at y 225, she by her feet at y 450, the lower edge.
 */
export const werewolf = mix(
  480,
  450,
  [
    headed(doll('man', { wear: 'rags', skin: GREY, arms: ['high', 'grab'], holds: { left: 'fork' } }), wolf, 200),
    140,
    225,
  ],
  stand(
    doll('woman', {
      hair: 'long',
      hat: 'wizard',
      wear: 'robe',
      colors: [C.plum],
      mood: 'terrified',
      arms: ['cheeks', 'show'],
      holds: { right: [e('test-tube'), 80] },
    }),
    350,
    450,
    280,
    8,
  ),
);
/**
 * The cape is drawn before the figure and the sword after it, so one hangs behind him and the
 * other lies over his hand.
 */
export const swordsman = mix(
  320,
  450,
  path('M150 250Q60 220 4 250L40 270L10 300Q90 290 150 270', C.red),
  [
    headed(
      doll('man', { wear: 'hero', colors: [C.orange, C.walnut], skin: GREY, arms: ['fist', 'reach'] }),
      wolf,
      190,
      line('M92 152Q150 136 208 152', C.red, 14),
    ),
    150,
    225,
  ],
  line('M264 280Q300 180 290 70', C.white, 12) + line('M256 304l8 -24M246 268l38 12', C.ink, 11),
);
export const danger = word('危', { size: 100, color: C.red, font: 'brush', edge: [C.white, 8] });
/**
 * The stalks fan out from -12 to 12, with the fifth upright. The trough follows them and hides
 * their lower ends.
 */
export const hay = art(
  260,
  150,
  oval(130, 70, 110, 50, '#e6b84f') +
    line(
      many(9, (i) => `M${50 + i * 20} 70l${i * 3 - 12} -56`),
      '#c4922f',
      5,
    ) +
    path('M4 70H256L230 146H30Z', C.wood) +
    line('M20 106H240', dark(), 5),
);
/** Trodden straw, on which the flock stands. */
export const litter = (w: number): Art =>
  art(
    w,
    150,
    oval(w / 2, 75, w / 2, 72, '#dcc9ae') +
      line(
        many(
          Math.floor(w / 22),
          (i) => `M${50 + ((i * 97) % (w - 130))} ${36 + ((i * 37) % 80)}l30 ${(i % 3) * 8 - 8}`,
        ),
        '#c4a05a',
        4,
      ),
  );
export const bales = art(
  220,
  150,
  many(3, (i) => {
    // Two bales lie side by side at y 78 and the third straddles them: its top at 8 plus its
    // height of 70 meets theirs exactly.
    const [x, y] = i < 2 ? [i * 110, 78] : [55, 8];
    return rect(x, y, 108, 70, '#e6b84f', 12) + line(`M${x + 30} ${y}v70m48 0v-70`, C.wood, 5);
  }) + rect(55, 0, 108, 18, C.white, 9),
);

export const cover = photo(
  '#9273b8',
  oval(150, 250, 240, 110, '#e4dcf5'),
  [yurt, 190, 116, 170],
  [sheep, 84, 190, 110],
  [sheep, 210, 204, 110, 0, true],
  [e('paw-prints'), 140, 226, 34],
);
