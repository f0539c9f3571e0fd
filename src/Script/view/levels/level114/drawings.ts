/*
 * Draws a classroom seen through the window in its back door, with pupils from behind, props and a
 * cover. A pupil is built in steps: a doll with its back turned is seated, then joined with a
 * desk, the things on it and a chair. Those things are drawn in the desk's own grid of 340 by 340,
 * so they can be swapped freely on its right half. Ordinary and odd pupils come from the same
 * builders and differ mainly in what lies there.
 */
import {
  type Art,
  art,
  C,
  clip,
  clock,
  type Doll,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

/** Where the three rows of chairs stand. */
export const [FAR, MIDDLE, NEAR] = [20, -320, -690];

const [BOARD, DOOR, UNIFORM] = ['#2f6650', '#3f7d5e', '#3f8fd0'];
/**
 * Gives a placed part, not markup, so it goes straight into the list of a mix; x and y are the
 * middle of the words.
 */
const chalk = (text: string, x: number, y: number, size: number): Part => [
  word(text, { size, color: '#eef7ea' }),
  x,
  y,
];
export const classroom = mix(
  1500,
  1800,
  rect(0, 0, 1500, 660, '#eaf1d8') + rect(0, 500, 1500, 160, '#a3cfa4') + rect(0, 660, 1500, 1140, '#c9cfa8'),
  line(
    `${many(11, (i) => `M${i * 150} 660L${i * 260 - 550} 1800`)}M0 780h1500M0 950h1500M0 1180h1500M0 1480h1500`,
    dark(0.08),
    5,
  ),
  path('M0 700L760 660L1200 1800H0z', 'rgba(255,250,200,0.22)'),
  rect(330, 170, 780, 350, C.oak, 12) +
    rect(346, 186, 748, 314, BOARD, 6) +
    rect(400, 492, 50, 12, C.white) +
    rect(470, 484, 70, 20, C.walnut),
  [word('好好学习　天天向上', { size: 60, color: C.red }), 720, 122],
  chalk('自习', 500, 270, 100),
  chalk('距考试还有1天', 560, 410, 54),
  line('M930 330l70-110l70 110zM1000 220v110', '#eef7ea', 5),
  // The door, and its little window through which all this is seen.
  path(
    'M0 0H1500V1800H0zM130 56Q56 56 56 130V1690Q56 1764 130 1764H1370Q1444 1764 1444 1690V130Q1444 56 1370 56z',
    DOOR,
    { 'fill-rule': 'evenodd' },
  ),
  rect(56, 56, 1388, 1708, 'none', 74, { stroke: '#27543f', 'stroke-width': 12 }),
  line('M110 260L260 110M110 330L330 110', light(0.6), 14),
);

const child = (hair: Doll['look']['hair'], hairColor = '#2b2030'): Doll =>
  doll('boy', { hair, hairColor, colors: [UNIFORM], facing: 'back', arms: ['behind', 'behind'] });
/** A desk from behind: who sits at it, and what is on its free half. */
const seat = (who: Part | string, ...on: (Part | string)[]): Art =>
  mix(
    340,
    340,
    line('M26 200V310M314 200V310', '#6f8579', 12) +
      path('M24 140H316L338 196H2z', '#e8bd7e') +
      rect(2, 196, 336, 34, C.oak, 6),
    ...on,
    who,
    line('M62 240V334M158 240V334', '#55695f', 11) +
      rect(46, 222, 128, 48, C.wood, 12) +
      rect(46, 284, 128, 16, C.wood, 6),
  );
/**
 * The x of 110 is the middle of the chair back, which covers 46 to 174. The chair is painted after
 * the child, so it hides the lower back.
 */
const sits = (who: Doll): Part => stand(who, 110, 326, 280);
/**
 * The things on the desk are painted before the child, who covers whatever reaches too far left.
 * Draw them from about x 186 on.
 */
const pupil = (hair: Doll['look']['hair'], ...on: (Part | string)[]): Art => seat(sits(child(hair)), ...on);
/**
 * Returns markup in the desk's grid. The content comes last, over the pages and the fold at x 261,
 * so it can be print or something that hides the fold.
 */
const textbook = (inside: string): string =>
  rect(186, 62, 150, 116, C.jade, 8) + rect(193, 66, 136, 104, C.paper, 4) + line('M261 68V168', C.silver, 3) + inside;
/**
 * Four rows at y 88, 108, 128 and 148, each broken around the fold: 204 to 248 on the left page
 * and 274 to 318 on the right.
 */
const print = line(
  many(4, (i) => `M204 ${88 + i * 20}h44M274 ${88 + i * 20}h44`),
  C.steel,
  5,
);

export const reader = pupil('ponytail', textbook(print));
export const swot = pupil('crew', [e('books'), 256, 124, 130]);
export const writer = pupil('bob', [e('memo'), 256, 134, 110]);
export const geometer = pupil('bowl', [e('triangular-ruler'), 236, 136, 90], [e('pencil'), 296, 146, 66]);
/**
 * The stand is drawn first, so that the globe covers its upper end.
 */
export const geographer = pupil('pigtails', line('M260 150v28h-26h52', C.walnut, 9), [
  e('globe-with-meridians'),
  260,
  108,
  104,
]);
export const counter = pupil('spiky', [e('abacus'), 258, 130, 116]);
/**
 * From back to front: stove, pot, soup, food and chopsticks, then steam. The pot's lower part
 * reaches y 168 and overlaps the stove's top at 164, which leaves no gap.
 */
export const cook = pupil(
  'curly',
  rect(204, 164, 110, 22, C.ink, 6) +
    path('M194 116H324Q324 168 259 168T194 116', C.silver) +
    oval(259, 116, 66, 20, C.red),
  oval(236, 112, 13, 9, C.paper) + oval(280, 118, 14, 7, C.leaf) + line('M272 110l50-62M282 112l50-52', C.walnut, 5),
  line('M226 88q-14-18 0-34t0-34M260 84q-14-18 0-34t0-34', C.white, 10),
);
/**
 * Here a string takes the place of the child, so no doll is seated. A rounded block in the
 * uniform's colour makes the shoulders, and nine strands fall from 110, 62 like hair, with ends
 * from x 44 to 176 that stop at 160 or 174 in turn. The open book is the reader's own, which makes
 * the place look occupied.
 */
export const mop = seat(
  rect(50, 180, 120, 110, UNIFORM, 34) +
    line('M110 190V10', C.oak, 14) +
    line(
      many(9, (i) => `M110 62Q${40 + i * 17.5} 56 ${44 + i * 16.5} ${160 + (i % 2) * 14}`),
      '#5b5566',
      13,
    ) +
    rect(92, 50, 36, 22, C.red, 6),
  textbook(print),
);
/**
 * The face in the mirror is a second doll, without the back view that child() sets. It is larger
 * than the glass, so the clip cuts it to the area inside the dark frame.
 */
export const lookout = pupil(
  'short',
  line('M262 140v40h-24h48', C.ink, 9) + rect(186, 56, 152, 92, C.ink, 36),
  clip(
    rect(195, 65, 134, 74, '#000', 30),
    rect(195, 65, 134, 74, C.sky) + put(doll('boy', { mood: 'suspicious' }), 262, 128, 240),
  ),
);
/**
 * The tiles start at x 184, 235 and 286; with a width of 48 and steps of 51 they stay 3 apart. The
 * white face begins 8 lower than the green block, which leaves a green edge on top. Only the
 * middle sign is green.
 */
export const gambler = pupil(
  'buns',
  ...['中', '發', '萬'].map(
    (face, i) =>
      rect(184 + i * 51, 108, 48, 72, C.jade, 7) +
      rect(184 + i * 51, 116, 48, 64, C.white, 7) +
      letters(face, 208 + i * 51, 148, 40, i === 1 ? C.green : C.red),
  ),
  [e('game-die'), 290, 88, 46],
);
/**
 * The phone is 114 wide on a page spread of 136, so a rim of paper still shows and the book looks
 * real at first sight.
 */
export const gamer = pupil('messy', textbook(rect(204, 84, 114, 68, C.ink, 10) + rect(212, 90, 98, 56, C.sky, 4)), [
  e('alien-monster'),
  261,
  118,
  54,
]);
/**
 * The rod's tip at 276, 14 is also where the line starts. The line drops to y 120, into the bowl,
 * which spans 92 to 188, and the float sits on it at 72.
 */
export const angler = pupil(
  'neat',
  oval(268, 140, 58, 48, '#9fdcf5') + rect(232, 88, 72, 12, C.white, 6),
  [e('tropical-fish'), 270, 148, 62],
  line('M150 210Q190 40 276 14', C.walnut, 7) + line('M276 14V120', C.ink, 3) + oval(276, 72, 9, 12, C.red),
);

/**
 * The lectern is painted over the doll from y 246 down, so only the part that leans on it stays
 * visible.
 */
export const teacher = mix(
  340,
  400,
  [doll('uncle', { wear: 'shirt', on: ['glasses'], mood: 'asleep', arms: ['chin', 'chin'] }), 170, 190],
  rect(24, 262, 292, 138, C.wood) + rect(6, 246, 328, 28, C.walnut, 8) + letters('讲台', 170, 336, 52, C.butter),
  [e('teacup-without-handle'), 290, 220, 66],
);
/**
 * The child's feet are at y 470, within the seat of the stool, which spans 460 to 480. The stick
 * comes after the clock so that its tip, at 152, 44, lies on the dial.
 */
export const clockSetter = mix(
  260,
  560,
  [clock(11, 58, C.jade), 150, 76, 150],
  line('M60 470V556M160 470V556', C.wood, 14) + rect(40, 460, 140, 20, C.oak, 6),
  stand(child('crew').as({ arms: ['down', 'high'] }), 110, 470, 240),
  line('M176 250L152 44', C.amber, 10) + line('M204 20q34 24 30 66l-16-16m16 16l18-16', C.red, 8),
);
/**
 * Closed and open cupboard share this body of 220 by 420, so one can take the other's place
 * without a jump.
 */
const cabinet = (front: string): Art => art(220, 420, rect(0, 0, 220, 420, '#7fa08f', 10) + front);
/**
 * The bit of pink blanket at the lower left and the sleep sign give away that someone is inside.
 */
export const cupboard = cabinet(
  rect(12, 12, 196, 396, '#9dbcaa', 6) +
    rect(176, 190, 14, 60, C.ink, 6) +
    letters('卫生角', 110, 80, 46) +
    path('M12 330q-20 40 10 66l70-6q-10-60-80-60', C.pink) +
    put(e('zzz'), 70, 190, 80),
);
/**
 * The blanket comes last and covers the sleeper from y 262 down. Its pink matches the corner that
 * sticks out of the closed door.
 */
export const napper = mix(
  220,
  420,
  cabinet(rect(12, 12, 196, 396, '#39524a', 6) + rect(24, 90, 172, 110, C.white, 34)).svg,
  stand(doll('boy', { mood: 'asleep' }), 110, 400, 280),
  rect(16, 262, 188, 146, C.pink, 22) + rect(16, 262, 188, 34, C.paper, 16),
);
export const award = mix(
  170,
  120,
  rect(0, 0, 170, 120, C.red, 6) +
    rect(10, 10, 150, 100, C.butter, 4) +
    letters('纪律', 85, 40, 38, C.wine) +
    letters('标兵', 85, 82, 38, C.wine),
);

/** A school bag that lies on its side, with its mouth to the left. */
export const bagMouth = art(280, 210, oval(44, 105, 40, 100, '#7a2340') + rect(44, 5, 200, 200, '#7a2340', 20));
/**
 * Front half of the bag. Its left edge curves inward and carries the dotted zip, and the book is
 * meant to lie between this piece and the mouth.
 */
export const bagFront = art(
  240,
  210,
  path('M0 5H170Q240 5 240 70V140Q240 205 170 205H0Q30 105 0 5', C.rose) +
    rect(90, 46, 110, 118, C.pink, 22) +
    line('M112 60V150', C.wine, 6) +
    line('M4 10Q32 105 4 200', C.yellow, 8, { 'stroke-dasharray': '2 12' }),
);
/**
 * The book itself begins at x 54; the 54 before it belong to the bookmark, which sticks out
 * furthest to the left.
 */
export const comic = mix(
  274,
  170,
  rect(54, 0, 220, 170, C.yellow, 8) + rect(260, 0, 14, 170, C.orange, 4),
  [e('collision'), 114, 100, 110],
  [e('ninja'), 194, 112, 104],
  letters('爆笑漫画', 158, 30, 44, C.red),
  path('M54 66H0L14 80L0 94H54z', C.rose), // its bookmark hangs out
);
export const satchel = (color: string): Art =>
  art(
    150,
    160,
    line('M50 24q25-36 50 0', dark(0.6), 9) +
      rect(10, 20, 130, 140, color, 40) +
      rect(32, 84, 86, 58, light(), 14) +
      line('M42 102h66', dark(0.3), 5),
  );
/** The low shelf along the back wall, on which the bags lie. */
export const backShelf = art(1380, 70, rect(0, 0, 1380, 44, '#e8bd7e', 6) + rect(0, 40, 1380, 30, C.oak, 14));
export const timetable = mix(
  130,
  170,
  rect(0, 0, 130, 170, C.white, 6) + line('M10 86h110M10 114h110M10 142h110M48 60v100M84 60v100', C.jade, 4),
  letters('课程表', 65, 30, 36, C.jade),
);
export const flask = (color: string): Art =>
  art(50, 120, rect(4, 26, 42, 94, color, 12) + rect(10, 4, 30, 26, C.silver, 6) + rect(4, 60, 42, 18, light()));

/**
 * The clip keeps the watching face inside the window pane. The shine, the knob and the class name
 * come after it and lie on the door.
 */
export const cover = photo(
  DOOR,
  rect(70, 44, 160, 150, '#27543f', 20),
  clip(
    rect(80, 54, 140, 130, '#000', 14),
    rect(80, 54, 140, 130, '#eaf1d8') + put(doll('aunt', { on: ['square'], mood: 'suspicious' }), 150, 180, 220),
  ),
  line('M92 92l26-26', light(0.8), 6) + oval(252, 214, 13, 13, C.amber) + letters('三年二班', 150, 218, 26, C.paper),
);
