/*
 * Draws the pictures of a farm with rabbits hidden in its sky, its fields and the warren below.
 * The small helpers return SVG fragments as strings, which are joined and given a size by art, mix
 * or den; coordinates count from the top left of each picture. What is joined later lies on top,
 * so ears usually come before the body that covers their roots, and the muzzle after it. Things
 * that exist with and without a rabbit share their body, so the two differ only where the rabbit
 * shows.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  dice,
  doll,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  put,
  rect,
  sign,
  stand,
  tree,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

const SOIL = '#a9714b';
/**
 * Used for the tunnels in farm and for the chambers of den(), so that a chamber set over a tunnel
 * runs into it without a seam.
 */
const DEN = '#754a35';
/** A rabbit's ears for whatever wants to be one, standing on (x, y). */
const ears = (x: number, y: number, color: string, inside: string, size = 1): string =>
  [-1, 1]
    .map((side) =>
      move(
        path('M-18 10Q-36-70-2-106Q34-70 18 10z', color) + path('M-8 0Q-16-56-1-80Q16-56 8 0z', inside),
        x + side * 26 * size,
        y,
        size,
        side * 14,
      ),
    )
    .join('');
/** Its eyes, nose and teeth, in a colour of the thing that it hides in. */
const muzzle = (x: number, y: number, color: string, size = 1): string =>
  move(
    oval(-24, -10, 6, 8, color) +
      oval(24, -10, 6, 8, color) +
      path('M-8 2h16l-8 9z', color) +
      rect(-8, 17, 16, 15, C.paper, 3) +
      line('M-15 14q8 8 15-2q7 10 15 2M0 18v13M-30 8l-20-3M-30 16l-18 5M30 8l20-3M30 16l18 5', color, 3.5),
    x,
    y,
    size,
  );

/**
 * One source of numbers for pebbles and then tufts. Each pebble draws four, so 46 of them use 184
 * before the first tuft; another number of pebbles would shift the grass as well.
 */
const roll = dice(5);
/**
 * They fall between y 1290 and 1790, inside the soil that starts at 1230, and are drawn before the
 * tunnels, which cover those in their way.
 */
const pebbles = many(46, () =>
  oval(
    Math.round(roll() * 1500),
    Math.round(1290 + roll() * 500),
    10 + roll() * 12,
    7,
    roll() > 0.5 ? light(0.14) : dark(0.12),
  ),
);
/**
 * Three blades from one root, each drawn after moving back to it. The roots lie between y 640 and
 * 1200, and the road and the ploughed patch are painted over them later.
 */
const tufts = line(
  many(46, () => `M${Math.round(roll() * 1500)} ${Math.round(640 + roll() * 560)}l-8-18m8 18l4-22m-4 22l14-14`),
  dark(0.12),
  5,
);
/** Evening over the fields, and the ground below them cut open. */
export const farm = art(
  1500,
  1800,
  rect(0, 0, 1500, 600, '#9fcdf2') +
    rect(0, 250, 1500, 350, '#c3dcf0') +
    rect(0, 360, 1500, 240, '#ffe3c4') +
    path('M0 470Q180 320 400 430T820 420T1500 400V700H0z', '#a9cfae') +
    path('M0 560Q380 440 760 540T1500 500V800H0z', '#9bd07f') +
    path('M0 660Q700 560 1500 640V1260H0z', '#b9dd7c') +
    tufts +
    path('M800 548Q600 620 830 690T1500 760V880Q900 860 680 740T770 546z', '#f0d9a4') +
    path('M0 850H470L540 1190H0z', '#bd8a5e') +
    line('M0 1000H490M0 1150H520', dark(0.12), 26) +
    rect(0, 1230, 1500, 570, SOIL) +
    path('M0 1560Q400 1510 800 1570T1500 1540V1800H0z', '#966041') +
    pebbles +
    line(
      'M1400 1230Q1420 1330 1300 1420M1200 1480Q1000 1440 900 1420M1250 1500Q1330 1600 1240 1690M1060 1720H560',
      DEN,
      70,
    ) +
    line('M690 1240q-20 60-80 90M740 1240q10 50-10 90M780 1240q40 40 100 40', '#7d4533', 14) +
    path(`M0 1210H1500V1240${many(25, () => 'q-30 30-60 0')}z`, '#86c25a'),
);
export const board = (text: string): Art => sign(text, C.oak);

// The sky
export const moon = art(
  220,
  220,
  oval(110, 110, 104, 104, '#fff3c4') +
    ears(116, 104, '#f0dc9c', '#f0dc9c', 0.66) +
    oval(116, 130, 46, 40, '#f0dc9c') +
    muzzle(116, 126, '#d2b56c', 0.7) +
    oval(46, 96, 14, 12, '#f0dc9c') +
    oval(178, 150, 10, 9, '#f0dc9c'),
);
/**
 * The ears are two thick strokes, and the eye has the colour of the upper sky in farm, so it looks
 * like a hole in the cloud.
 */
export const leapingCloud = art(
  330,
  200,
  oval(150, 130, 96, 44, C.white) +
    oval(120, 104, 56, 42, C.white) +
    oval(40, 104, 26, 24, C.white) +
    oval(246, 104, 48, 38, C.white) +
    line('M236 80L184 26M252 74L226 14', C.white, 26) +
    oval(96, 156, 84, 30, C.white) +
    oval(226, 154, 84, 30, C.white) +
    oval(262, 98, 5, 6, '#9fcdf2'),
);

// The fields
const straw = line('M22 232l-18-14M22 236l-20 6M298 232l18-14M298 236l20 6', C.amber, 8);
/**
 * The hat comes after the ears: its brim covers y 99 to 133 and so hides their roots, which end at
 * about 113.
 */
export const scarecrow = art(
  320,
  420,
  line('M160 190V414M24 234H296', C.walnut, 16) +
    straw +
    path('M50 214H270L262 262L222 256L226 350L190 334L160 356L130 334L94 350L98 256L58 262z', C.navy) +
    rect(120, 280, 40, 40, C.rose, 4) +
    oval(160, 166, 62, 56, '#ecd3a0') +
    ears(160, 104, C.amber, C.oak, 0.9) +
    muzzle(160, 176, C.walnut, 0.9) +
    line('M116 152l30-8M204 152l-30-8', C.ink, 10) +
    oval(160, 116, 96, 17, C.yellow) +
    path('M112 114q0-44 48-44t48 44z', C.yellow),
);
/**
 * The rabbit is listed after the turtle and so lies on its back.
 */
export const race = mix(280, 230, [e('turtle'), 140, 106, 270], [e('rabbit'), 156, 66, 130], [e('zzz'), 70, 36, 54]);
/**
 * The flag is notched to x 126 on its right. The word's box is 92 wide around 76 and ends at 122,
 * just short of the notch.
 */
export const finish = mix(
  150,
  230,
  rect(12, 0, 12, 230, C.walnut, 5),
  path('M24 8H146L126 46L146 84H24z', C.red),
  fit(word('终点', { color: C.white }), 76, 46, 92, 54),
);
export const farmer = doll('uncle', {
  wear: 'overalls',
  hat: 'straw',
  on: ['stubble'],
  arms: ['lap', 'chin'],
  mood: 'asleep',
  posture: 'sit',
});
/**
 * The bark and the rings keep their colours; only the body takes the one given. The rim spans y
 * 100 to 140, which is what hides the roots of the ears in stump.
 */
const trunk = (color: string): string =>
  path('M40 120H180L186 230Q196 256 218 264H2Q26 256 34 230z', color) +
  oval(110, 120, 70, 20, C.butter) +
  oval(110, 120, 40, 10, 'none', { stroke: C.oak, 'stroke-width': 4 }) +
  line('M50 160v60M170 170v56', dark(0.16), 6);
export const stump = art(220, 266, ears(110, 112, C.wood, C.walnut) + trunk(C.wood) + muzzle(110, 190, C.walnut, 1.05));
/**
 * Has the same size as stump but no ears or face; the cover uses this one and so does not show the
 * rabbit.
 */
const plainStump = art(220, 266, trunk(C.wood));
/**
 * Two leaves that meet at (90, 214). Both cabbages draw them last, so they wrap around whatever is
 * in the middle.
 */
const leaves = path('M90 214Q4 200 10 120Q66 130 90 214M90 214Q176 200 170 120Q114 130 90 214', '#5fae3c');
const heart = oval(90, 150, 60, 58, '#d5efaa');
export const cabbage = art(
  180,
  216,
  oval(62, 104, 30, 34, C.leaf) +
    oval(118, 104, 30, 34, C.leaf) +
    heart +
    line('M90 200V120M90 170l-26-30M90 160l24-28', '#9ccf74', 5) +
    leaves,
);
/**
 * The ears stand where cabbage has its two upper leaves, and the box is the same 180 by 216, so
 * one picture can take the other's place without a shift.
 */
export const cabbageRabbit = art(
  180,
  216,
  ears(90, 110, C.leaf, '#d5efaa', 0.85) + heart + muzzle(90, 146, C.green, 0.85) + leaves,
);
/**
 * The width is that of the whole picture: the trough fills it and narrows by 14 on each side
 * towards the bottom. Listed after the animals, it hides their lower halves.
 */
const manger = (w: number): string => path(`M6 150H${w - 6}L${w - 20} 226H20z`, C.wood) + rect(0, 140, w, 22, C.oak, 8);
export const pigs = mix(300, 230, [e('pig-face'), 76, 100, 140], [e('pig-face'), 220, 104, 130], manger(300));
/**
 * The word comes after the trough, as it is painted on its front; its box runs from x 40 to 150,
 * inside the narrowest part from 20 to 170.
 */
export const critic = mix(
  190,
  230,
  ears(95, 70, '#ff8687', '#f70a8d', 0.66),
  oval(95, 104, 60, 52, '#ff8687'),
  muzzle(95, 100, C.ink, 0.9),
  line('M56 74l24 8M134 74l-24 8', C.ink, 6),
  manger(190),
  fit(word('难吃', { color: C.paper }), 95, 192, 110, 50),
);
export const lunch = art(
  380,
  110,
  path('M40 4H340L378 106H2z', C.rose) + line('M108 16L94 94M190 16V94M272 16l14 78M36 54H344', light(0.4), 22),
);
/**
 * The crumb lies inside the crust, leaving an edge of 14 at the sides and 12 at the bottom.
 */
const slice =
  path('M26 130Q10 84 58 84H122Q170 84 154 130V214H26z', C.oak) +
  path('M40 136Q30 98 64 98H116Q150 98 140 136V202H40z', C.butter);
/**
 * The ears are rooted at about y 103, below the top of the crust at 84, so the slice drawn after
 * them hides the join.
 */
export const toast = art(180, 216, ears(90, 96, C.oak, C.butter, 0.7) + slice + muzzle(90, 148, C.oak, 0.85));

// Below the ground
const tuber = (more: string): Art =>
  art(
    180,
    190,
    line('M90 0V80', '#d9bd8a', 5) +
      more +
      oval(90, 130, 70, 52, '#e0aa6c') +
      oval(42, 120, 4, 4, C.wood) +
      oval(130, 156, 5, 4, C.wood) +
      oval(138, 112, 4, 4, C.wood),
  );
export const potato = tuber('');
/**
 * What is passed to tuber() lands behind the body. That suits the ears, but the face has to be
 * laid over the finished picture, hence the mix.
 */
export const potatoRabbit = mix(
  180,
  190,
  tuber(ears(90, 96, '#e0aa6c', '#c98a52', 0.66)).svg,
  muzzle(90, 130, C.wood, 0.8),
);
export const carrot = art(
  80,
  220,
  line('M40 60L20 10M40 60V4M40 60L62 12', C.green, 11) +
    path('M10 66Q40 46 70 66Q62 160 40 216Q18 160 10 66', C.orange) +
    line('M20 100h20M40 140h16', dark(0.15), 5),
);
/** A chamber of the warren. */
const den = (w: number, h: number, inside: string): Art => {
  // An arch: straight walls up to half the height, then two mirrored curves that meet at the top.
  // For 340 by 240 the walls end at y 120 and the peak is at (170, 0).
  const shape = (fill: string) => path(`M0 ${h}V${h * 0.5}Q0 0 ${w / 2} 0T${w} ${h * 0.5}V${h}z`, fill);
  // The same outline serves as the clip, so the strip of shade along the floor and the contents
  // cannot stick out of the chamber. The contents come after the strip and stand on top of it.
  return art(w, h, shape(DEN) + clip(shape('#000'), rect(0, h - 18, w, 18, dark(0.25)) + inside));
};
const tycoon = headed(
  doll('man', {
    wear: 'suit',
    build: 'stout',
    colors: [C.violet, C.yellow],
    arms: ['hip', 'show'],
    holds: { right: 'money' },
  }),
  e('rabbit-face'),
  210,
  [e('sunglasses'), 150, 212, 120],
  oval(150, 288, 40, 26, 'none', { stroke: C.amber, 'stroke-width': 13 }),
);
/**
 * The tycoon is put last and stands in front of his money.
 */
export const vault = den(
  340,
  240,
  put(e('money-bag'), 56, 184, 90) +
    put(e('coin'), 296, 204, 50) +
    put(e('money-bag'), 256, 192, 70) +
    put(tycoon, 160, 104, 180),
);
/**
 * An opening 104 wide around x: walls from y 200 up to 130, then a half circle of radius 52 that
 * peaks at 78.
 */
const vacancy = (x: number): string => path(`M${x - 52} 200v-70a52 52 0 0 1 104 0v70z`, C.night);
/**
 * The sign is 92 wide and leaves 6 of the opening free on each side; the word's box is smaller
 * again, so that a red margin remains.
 */
const forRent = (x: number): string =>
  rect(x - 46, 124, 92, 52, C.red, 8) + fit(word('出租', { color: C.white }), x, 150, 80, 42);
/**
 * The openings are 136 apart, which leaves 32 of earth between them and 22 at either end of the
 * 420. The outer two carry signs, and the middle one holds the rabbit and its key.
 */
export const threeDens = den(
  420,
  216,
  vacancy(74) +
    vacancy(210) +
    vacancy(346) +
    forRent(74) +
    forRent(346) +
    put(e('rabbit-face'), 210, 140, 110) +
    put(e('key'), 262, 180, 44),
);
/**
 * Nine blades of grass, 12 apart from x 10 to 106. They lean left, not at all, then right by
 * turns, and alternate between 60 and 86 high: the second is upright and 86. The rabbit is put
 * over them.
 */
export const takeaway = den(
  330,
  240,
  line(
    many(9, (i) => `M${10 + i * 12} 230l${(i % 3) * 10 - 10}-${60 + (i % 2) * 26}`),
    C.leaf,
    9,
  ) +
    put(e('rabbit'), 170, 156, 150, 0, true) +
    put(e('takeout-box'), 276, 182, 86) +
    put(e('chopsticks'), 280, 116, 60),
);
export const neighbour = den(250, 170, put(e('badger'), 100, 100, 130) + put(e('red-apple'), 200, 130, 50));

export const cover = photo(
  '#ffe3c4',
  rect(0, 170, 300, 100, '#b9dd7c'),
  stand(tree(), 250, 180, 80),
  stand(farmer, 100, 244, 150),
  stand(plainStump, 200, 236, 100),
);
