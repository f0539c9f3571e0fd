/*
 * Draws the morgue, its scenery, the clues and the cover. A drawing has its own units with the
 * origin at the top left, and the prefab scales it by the width it asks for. Later shapes cover
 * earlier ones, so the order of the arguments matters. Small drawings feed larger ones: the wall
 * of the morgue is nine drawers in rows of three, so i = 4 lands at (480, 590) with the label 05.
 * A label of more than two characters turns wine red, which sets '遗物柜' apart from the numbers.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  put,
  rect,
  room,
  SKINS,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

/**
 * STEEL serves the doors, the gurney and the stands, COLD the dark insides and the monitor, SHEET
 * the white cloth and casings.
 */
const [STEEL, COLD, SHEET] = ['#b9cad1', '#1f3a47', '#eef4f6'];

/** The door of a cold drawer, and the same one open. */
export const drawer = (label = ''): Art =>
  mix(
    260,
    220,
    rect(0, 0, 260, 220, STEEL, 12),
    rect(0, 0, 260, 14, light(0.4), 7),
    rect(70, 40, 120, 56, C.paper, 6),
    label && fit(word(label, { font: 'text', color: label.length > 2 ? C.wine : C.navy }), 130, 68, 108, 44),
    line('M80 150H180', '#6d8791', 16),
  );
/**
 * Has the same 260 by 220 as the closed door, so the two can be swapped as states without a jump.
 * The dark hollow comes first and the strip of steel at the left edge is the door seen from the
 * side.
 */
export const openDrawer = art(
  260,
  220,
  rect(0, 0, 260, 220, COLD, 12) + path('M0 220L40 186H220L260 220z', '#3d5d6b') + rect(0, 0, 26, 220, STEEL, 8),
);

/** A hospital's basement: a wall of cold drawers, and the door to the corridor. */
export const morgue = art(
  1500,
  1800,
  room({ edge: 1000, wall: '#7fb3ad', paper: 'tiles', floor: 'tiles', ground: '#5f8a90', skirt: '#3d5d6b' }).svg +
    rect(0, 0, 1500, 90, '#3d5d6b') +
    line('M0 130H1080V90', '#56808a', 26) +
    rect(560, 84, 400, 26, '#e4fff6', 13) +
    rect(40, 210, 880, 790, '#6d8791', 16) +
    many(9, (i) => put(drawer(`0${i + 1}`), 200 + (i % 3) * 280, 350 + Math.floor(i / 3) * 240)) +
    rect(1130, 400, 340, 600, SHEET, 8) +
    rect(1150, 420, 300, 580, COLD) +
    put(tag('太平间', C.navy), 1300, 320, 260) +
    path('M570 110H950L1250 1560H270z', light(0.1)) +
    oval(700, 1540, 520, 50, dark(0.14)),
);

/**
 * Goes from back to front: legs, wheels, bed, then the sheet, whose lower edge hangs over the bed.
 * The creases come last or the sheet would hide them.
 */
export const gurney = art(
  900,
  360,
  line('M110 150V320M790 150V320M110 270H790', STEEL, 18) +
    oval(110, 334, 26, 26, C.night) +
    oval(790, 334, 26, 26, C.night) +
    rect(0, 110, 900, 40, '#8fa7b0', 16) +
    path('M40 112Q60 50 330 56Q450 0 540 56Q660 70 800 62L830 190Q700 214 560 190T300 194T40 186z', SHEET) +
    line('M420 90Q450 140 430 180M640 100Q660 140 650 186', dark(0.07), 8),
);

// The employee of the year
const worker = doll('man', {
  hair: 'balding',
  skin: SKINS.ghost,
  wear: 'checked',
  on: ['glasses'],
  mood: 'sleepy',
  hat: 'halo',
  arms: ['hold', 'hold'],
});
/**
 * Placing the doll at half its own height keeps its top at the upper edge, however tall the doll
 * is. The computer and the desk come after him and hide what is below his chest.
 */
export const typist = cropped(
  mix(
    300,
    380,
    [worker, 150, worker.h / 2],
    rect(50, 262, 200, 112, '#8f9bb3', 10),
    fit(word('马上改', { font: 'text', color: C.white }), 150, 316, 150, 54),
    rect(30, 366, 240, 14, C.navy, 6),
  ),
);
/**
 * Two feet, 56 units apart, with three toes on each: the first foot has them at x 34, 50 and 66.
 * The string ends at y 120 while the card starts at 112, so the card covers the loose end.
 */
export const badgeOnToe = mix(
  220,
  250,
  many(
    2,
    (i) =>
      oval(50 + i * 56, 76, 27, 56, SKINS.ghost) +
      many(3, (k) => oval(34 + i * 56 + k * 16, 22 + k * 2, 9, 12, SKINS.ghost)),
  ),
  line('M118 36Q170 50 156 120', C.blue, 8),
  rect(96, 112, 118, 132, C.white, 10) + rect(96, 112, 118, 24, C.blue, 10),
  [e('bust-in-silhouette'), 155, 164, 50],
  fit(word('工牌', { font: 'text' }), 155, 216, 92, 44),
);
/**
 * Kept apart from the coffee bag, because the pole is plain scenery in the prefab and the bag is a
 * find.
 */
export const pole = art(160, 620, line('M80 14V600M20 606H140M20 14H140', STEEL, 12));
export const coffeeDrip = mix(
  220,
  300,
  line('M80 190Q80 300 216 280', C.walnut, 7),
  rect(10, 6, 140, 190, SHEET, 28) + rect(20, 50, 120, 136, '#6b4433', 22),
  [e('hot-beverage'), 80, 92, 66],
  fit(word('冰美式', { font: 'text', color: C.white }), 80, 152, 112, 42),
);
/**
 * The joke is in the two lines: the green one stays level at y 150 like a stopped pulse, while the
 * red one climbs from y 130 to 44, y counting downwards. The screen reaches 10 units over the top
 * of its stand.
 */
export const salesCurve = mix(
  240,
  250,
  line('M120 180V250', STEEL, 18),
  rect(0, 0, 240, 190, SHEET, 16) + rect(14, 14, 212, 162, COLD, 8),
  line('M26 150H206', C.leaf, 6) + line('M28 130L78 104L108 120L196 44M166 44H196V74', C.red, 9),
  fit(word('业绩', { font: 'text', color: C.white }), 72, 50, 92, 46),
);
export const timeClock = mix(
  130,
  190,
  rect(0, 0, 130, 190, C.navy, 16),
  rect(14, 16, 102, 60, C.mint, 6),
  fit(word('打卡', { font: 'text' }), 65, 46, 90, 46),
  oval(65, 130, 30, 36, C.leaf),
);
/**
 * The open drawer fills the left 260 of the 420 units, and the arm reaches out of it to x 404. At
 * its place in the prefab that is 90 - 210 + 404 = 284, which lies on the time clock standing
 * around x 300. The white cuff is drawn last to hide the seam between sleeve and wrist.
 */
export const reachingHand = art(
  420,
  220,
  openDrawer.svg +
    many(2, (i) => oval(90 + i * 44, 70, 13, 9, C.white) + oval(96 + i * 44, 70, 5, 6, C.ink)) +
    path('M46 186Q44 116 92 104L232 90V144L168 152L172 186z', '#3f7fc0') +
    line('M166 152L118 156M78 186Q74 160 80 140', dark(0.25), 6) +
    line('M240 116H326', SKINS.ghost, 36) +
    oval(340, 116, 32, 30, SKINS.ghost) +
    line('M350 104H404', SKINS.ghost, 17) +
    rect(226, 92, 18, 54, SHEET, 4),
);
/**
 * The red runs over the cup because it follows it, and the plinth comes later still and covers the
 * foot of the cup.
 */
export const trophy = mix(
  180,
  190,
  [e('trophy'), 90, 84, 168],
  path('M52 14H104q4 30-8 26t-8 30q-10 10-12-14t-14-6q-12 0-10-36', '#c4162a'),
  rect(14, 144, 152, 46, C.walnut, 6),
  fit(word('全勤奖', { font: 'text', color: C.butter }), 90, 167, 132, 40),
);
/**
 * The yellow arcs lie outside the body, which spans x 44 to 140, and show that it is buzzing.
 */
export const phone = mix(
  180,
  190,
  rect(44, 14, 96, 170, C.navy, 16),
  rect(52, 28, 80, 140, C.sky, 6),
  [e('envelope'), 92, 98, 60],
  oval(138, 24, 22, 22, C.red),
  line('M24 70q-14 30 0 60M160 70q14 30 0 60', C.yellow, 7),
);
/**
 * The tail is drawn first and starts 6 units inside the bubble, so no gap shows. Its tip at x 226
 * falls on 70 + 226 - 165 = 131 in the prefab, right above the phone at 130.
 */
export const message = mix(
  330,
  170,
  path('M196 140L226 170L246 140z', '#a9e87a'),
  rect(20, 0, 310, 146, '#a9e87a', 24),
  fit(word('老板：在吗？\n走前交下方案', { font: 'text', gap: 0.15 }), 175, 73, 280, 120),
);

// Those who have come to see him
export const wreath = mix(
  300,
  440,
  line('M110 240L70 436M190 240L230 436', C.oak, 12),
  oval(150, 146, 130, 130, C.green),
  many(12, (i) =>
    put(e(i % 2 ? 'blossom' : 'white-flower'), 150 + Math.cos(i * 0.524) * 108, 146 + Math.sin(i * 0.524) * 108, 74),
  ),
  oval(150, 146, 64, 64, C.paper),
  fit(word('奠', { font: 'brush' }), 150, 146, 90, 90),
  [paper('早日返岗', 250, 76, { color: C.wine, size: 56 }), 150, 326, 250, -4],
);
/**
 * The remainders scatter the seven crumbs without chance, so the drawing is the same each time; i
 * = 2 gives (80, 96).
 */
export const drawnPie = mix(
  200,
  220,
  oval(100, 204, 96, 16, C.white),
  rect(16, 0, 168, 200, C.paper, 4),
  oval(100, 76, 62, 58, C.butter, { stroke: C.oak, 'stroke-width': 6, 'stroke-dasharray': '18 8' }),
  many(7, (i) => oval(70 + ((i * 37) % 64), 50 + ((i * 23) % 56), 4, 4, C.walnut)),
  fit(word('明年加薪', { font: 'text', color: C.wine }), 100, 168, 156, 44),
);
/**
 * One colour dresses both robe and hat, so the dark and the white usher differ by their arguments
 * alone.
 */
const usher = (color: string, skin: string, mood: 'asleep' | 'bored') =>
  doll('man', {
    wear: 'robe',
    colors: [color],
    hat: ['scholar', color],
    skin,
    mood,
    arms: ['cross', 'cross'],
    build: 'slim',
  });
export const ushers = mix(
  320,
  440,
  stand(usher('#4a4560', SKINS.grey, 'asleep'), 92, 420, 240, 6),
  stand(usher(C.white, SKINS.pale, 'bored'), 224, 430, 240),
  [paper('地府来接\n已等三天', 190, 110), 160, 376, 190, -4],
);
export const attendant = doll('grandpa', {
  wear: 'doctor',
  mood: 'scared',
  arms: ['hold', 'mouth'],
  holds: { left: 'torch' },
});

/**
 * Six drawers in rows of three, i = 4 at (150, 132), with the gurney and the attendant drawn after
 * them to stand in front.
 */
export const cover = photo(
  '#7fb3ad',
  many(6, (i) => put(drawer(`0${i + 1}`), 62 + (i % 3) * 88, 56 + Math.floor(i / 3) * 76, 82)),
  stand(gurney, 120, 256, 220),
  stand(attendant, 240, 258, 110),
);
