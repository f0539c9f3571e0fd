/*
 * Draws the students' room, its two inhabitants and the things in it for level 245. Small helpers
 * return bare shapes that can be set into any drawing, while others return finished pictures with
 * a size. Five of them, for the frame, bag, cup, calendar and poster, take the part that differs
 * and yield two pictures each, equal in size and outline. Later shapes are painted over earlier
 * ones. Everything is built while the module loads, so helpers and colours must stand above their
 * first use.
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
  stand,
  word,
} from '#art/kit/index.ts';

/** Where things stand: on a loft bed, on the shelf below it, on the desk. */
export const [LOFT, SHELF, DESK] = [380, 140, -130];
/**
 * Shared colours: FROG ties the roommate's hoodie to the frog's head, NIGHT fills both the window
 * and the well, and STEEL is for the beds here and on the cover.
 */
const [STEEL, NIGHT, FROG] = ['#5d86a8', '#2c3566', '#7cb342'];

/**
 * The three heights count upwards from the middle of a picture 1800 high, so 900 minus the height
 * gives the y to draw at: the loft is at 520, the shelf at 760 and the desk at 1030. The test
 * against 750 tells the left bed from the right one and keeps the drawers 20 from the outer side,
 * at 56 for the bed at 36 and at 1254 for the bed at 954.
 */
const loftBed = (x: number, board: string): string =>
  rect(x, 540, 510, 490, board) +
  rect(x, 540, 510, 44, dark(0.14)) +
  rect(x, 900 - SHELF, 510, 18, C.oak) +
  rect(x, 1050, 510, 200, dark(0.16)) +
  rect(x + (x < 750 ? 20 : 300), 1050, 190, 240, '#c98a52') +
  many(
    2,
    (i) =>
      rect(x + (x < 750 ? 36 : 316), 1070 + i * 106, 158, 92, '#e0a86e', 8) +
      oval(x + (x < 750 ? 115 : 395), 1116 + i * 106, 11, 11, C.walnut),
  ) +
  rect(x - 6, 900 - DESK, 522, 30, '#e0a86e', 6) +
  rect(x, 490, 510, 34, C.white, 12) +
  rect(x - 6, 900 - LOFT, 522, 34, STEEL, 8) +
  line(`M${x} 330V1300M${x + 510} 330V1300`, STEEL, 24);

/** A room in a students' hall, after dark: two loft beds with desks below, and the window between them. */
export const dorm = art(
  1500,
  1800,
  room({ edge: 1240, wall: '#d5e6d0', paper: 'plain', floor: 'tiles', ground: '#c8b9a4', skirt: '#7fa58c' }).svg +
    rect(0, 900, 1500, 320, '#9cc4a6') +
    rect(0, 0, 1500, 60, '#b4c9b0') +
    line('M750 40V70', C.steel, 10) +
    rect(560, 66, 380, 30, C.white, 15) +
    path('M570 96H930L1180 1500H320z', light(0.13)) +
    rect(570, 230, 360, 540, C.paper, 10) +
    rect(590, 250, 320, 500, NIGHT) +
    oval(830, 330, 44, 44, C.butter) +
    many(6, (i) => oval(620 + ((i * 97) % 270), 290 + ((i * 53) % 170), 4, 4, C.white)) +
    line('M590 470H910M750 250V470', C.paper, 14) +
    rect(552, 756, 396, 26, C.white, 8) +
    line('M940 70Q1070 100 1210 70M1070 86v14M1020 124l50-24l50 24', C.walnut, 7) +
    loftBed(36, '#f6e3c0') +
    loftBed(954, '#cfe3b4'),
);

// The two who live here
export const roommate = doll('man', {
  hair: 'bowl',
  wear: 'hoodie',
  colors: [FROG],
  build: 'stout',
  arms: ['hold', 'wave'],
  mood: 'happy',
  on: ['freckles'],
});
const student = doll('man', {
  hair: 'messy',
  on: ['glasses'],
  wear: 'pajamas',
  mood: 'nervous',
  arms: ['cheeks', 'cheeks'],
});
/**
 * The student is set by his own height, so his upper edge stays 30 above the frame however tall
 * the doll is. The quilt comes after him and covers his body, and the crop takes off what hangs
 * out.
 */
export const peeker = cropped(
  mix(
    460,
    260,
    [student, 330, student.h / 2 - 30],
    path('M10 260Q0 170 110 176Q200 130 230 220Q340 196 450 226V260z', C.blue),
    many(5, (i) => oval(60 + i * 80, 240 - (i < 3 ? 26 : 0), 11, 11, light(0.6))),
  ),
);

// What anybody can see
const pad = (x: number, y: number, r: number, color: string): string =>
  oval(x, y, r, r * 0.42, color) +
  line(
    many(5, (i) => `M${x} ${y}l${(i - 2) * r * 0.38} ${(i % 2 ? -1 : 1) * r * 0.26}`),
    light(0.35),
    5,
  );
export const lotusQuilt = mix(
  420,
  170,
  pad(250, 112, 160, '#4f9d4a'),
  pad(90, 124, 84, '#6fbb55'),
  [e('lotus'), 90, 66, 120],
  oval(330, 160, 9, 12, C.sky),
);
/**
 * Everything is measured in r, the radius of the head at x and y. The tail ends 3r below that
 * point, so the caller must leave room: with 17 it reaches 51 down. It is drawn first so that the
 * head hides its root.
 */
const tadpole = (x: number, y: number, r: number): string =>
  line(`M${x} ${y}q${r} ${r * 1.4} 0 ${r * 2}t${r * 0.3} ${r}`, C.night, r * 0.4) +
  oval(x, y, r, r, C.night) +
  many(2, (i) => oval(x + (i - 0.5) * r * 0.8, y - r * 0.1, r * 0.27, r * 0.27, C.white));
/**
 * The inside is painted before the caption, which covers whatever reaches down to it.
 */
const framed = (inside: string): Art =>
  mix(
    200,
    180,
    rect(0, 0, 200, 180, C.oak, 8),
    rect(12, 12, 176, 156, '#cdeefa'),
    inside,
    fit(word('全家福', { font: 'text', color: C.wine }), 100, 146, 130, 40),
  );
/**
 * The heads alternate between 46 and 66. The lowest tail ends at 117, clear of the caption box
 * that begins at 126.
 */
export const tadpoles = framed(many(4, (i) => tadpole(42 + i * 39, 46 + (i % 2) * 20, 17)));
/**
 * The fallback is never drawn, as i stays from 0 to 2; it is there because the checker takes an
 * indexed entry as possibly undefined.
 */
export const family = framed(
  many(3, (i) => put(e((['man', 'boy', 'woman'] as const)[i] ?? 'boy'), 46 + i * 54, 72 + (i % 2) * 14, 66)),
);
const web = art(
  100,
  100,
  path('M50 96L8 26Q30 44 50 10Q70 44 92 26z', '#5b9fb5') + line('M50 92L8 24M50 92V8M50 92L92 24', '#3f8299', 11),
);
export const webbedPrints = mix(
  380,
  180,
  [web, 56, 126, 92, 60],
  [web, 146, 66, 92, 60],
  [web, 236, 120, 92, 60],
  [web, 326, 56, 92, 50],
);
/**
 * The top goes between the body and the front pocket, so the pocket stays whole whatever is passed
 * in.
 */
const bag = (top: string): Art =>
  mix(
    220,
    250,
    line('M80 60Q110 14 140 60', C.navy, 12),
    rect(20, 50, 180, 200, C.orange, 50),
    top,
    rect(50, 160, 120, 72, '#e0651a', 18),
    line('M62 180H158', C.butter, 6),
  );
export const shutBag = bag(
  line('M44 104Q110 76 176 104', C.navy, 8) +
    line('M150 94l6 34', C.silver, 11) +
    line('M96 86q-8-30-28-34M108 84q4-30 22-38', C.night, 4),
);
export const openBag = bag(oval(110, 98, 76, 38, C.night) + put(e('chopsticks'), 130, 70, 110));
export const bugs = mix(
  280,
  170,
  [e('worm'), 50, 110, 90],
  [e('cricket'), 140, 50, 100],
  [e('bug'), 130, 120, 100],
  [e('beetle'), 222, 110, 90, 50],
  [e('fly'), 230, 40, 64, 30],
);

// What the magnifier makes of small print
export const note = paper('', 170, 170);
/**
 * Has the same 170 by 170 frame as the note above.
 */
export const searchNotice = mix(
  170,
  170,
  rect(0, 0, 170, 170, C.paper, 5),
  fit(word('找妈妈', { color: C.red }), 85, 50, 130, 48),
  [e('frog'), 62, 112, 70],
  tadpole(122, 96, 14),
);
/**
 * The straw comes first and so stands behind the cup; the pearls come last, or the tea would hide
 * them.
 */
const cup = (pearls: string): Art =>
  art(
    170,
    210,
    line('M96 60L110 6', C.rose, 12) +
      path('M26 50H144L130 210H40z', '#e6c39a') +
      rect(18, 42, 134, 18, C.white, 8) +
      pearls,
  );
/**
 * Hands out seven places, four along the bottom at 186 and three above them at 150, and leaves the
 * shape to the caller.
 */
const pearl = (draw: (x: number, y: number) => string): string =>
  many(7, (i) => draw(i < 4 ? 52 + i * 22 : 56 + (i - 4) * 29, i < 4 ? 186 : 150));
export const milkTea = cup(pearl((x, y) => oval(x, y, 10, 10, C.walnut)));
export const spawnTea = cup(
  many(5, (i) => {
    // Three eggs lie at 104 and two at 158; the fourth, with i at 3, gets 66 and 158.
    const [x, y] = i < 3 ? [52 + i * 33, 104] : [66 + (i - 3) * 38, 158];
    return oval(x, y + 4, 20, 24, light(0.75)) + tadpole(x, y - 2, 11);
  }),
);
const calendar = (page: string): Art =>
  art(
    190,
    180,
    path('M10 20H180L190 180H0z', C.walnut) +
      rect(10, 10, 170, 160, C.white, 6) +
      rect(10, 10, 170, 36, C.red, 6) +
      page,
  );
/**
 * Twelve lessons in rows of four. The remainder by 5 is zero for 0, 5 and 10, so the blue ones run
 * down a diagonal.
 */
export const timetable = calendar(
  many(12, (i) => rect(26 + (i % 4) * 36, 62 + Math.floor(i / 4) * 34, 28, 24, i % 5 ? C.lilac : C.sky, 4)),
);
export const winterLeave = calendar(
  fit(word('请假\n冬眠', { font: 'text', color: C.navy, gap: 0.05 }), 95, 106, 130, 110),
);

// What only a flash is quick enough for
export const tongue = mix(
  330,
  260,
  line('M318 246Q190 250 170 160T60 70', '#f2668b', 24),
  oval(58, 68, 34, 28, '#f2668b'),
  [e('mosquito'), 50, 46, 92],
);
export const relatives = cropped(
  mix(
    320,
    220,
    [e('frog'), 160, 70, 130],
    [e('frog'), 72, 158, 140, -12],
    [e('frog'), 248, 158, 140, 12],
    [e('ribbon'), 270, 92, 56, 20],
  ),
);

// What a mirror tells
export const frogHead = mix(240, 220, oval(120, 110, 104, 104, FROG), [e('frog'), 120, 112, 250]);
/**
 * Only the star changes; the caption and the heart are painted over it.
 */
const poster = (star: Art): Art =>
  mix(
    190,
    240,
    rect(0, 0, 190, 240, '#ffc4d6', 4),
    [star, 95, 100, 150],
    fit(word('女神', { color: C.wine }), 95, 204, 110, 50),
    [e('red-heart'), 160, 30, 44],
  );
export const idol = poster(e('princess'));
export const swan = poster(e('swan'));
export const tub = mix(
  260,
  220,
  path('M30 70H230L212 220H48z', C.blue),
  oval(130, 70, 104, 30, '#0b7fb8'),
  oval(130, 74, 86, 20, C.sky),
  line('M36 84Q130 190 224 84', C.white, 7),
);
export const well = mix(
  260,
  220,
  rect(10, 66, 240, 154, '#9a96a8', 22),
  line('M12 128H248M12 174H248M70 96V128M190 96V128M44 174V216M216 174V216', dark(0.25), 5),
  oval(130, 66, 122, 42, '#b6b3c4'),
  oval(130, 66, 92, 27, NIGHT),
  rect(78, 122, 104, 66, C.paper, 8),
  fit(word('老家', { font: 'brush' }), 130, 155, 88, 54),
);

export const thermos = (color: string): Art =>
  art(
    110,
    240,
    rect(30, 0, 40, 40, C.silver, 8) +
      line('M86 80h16v90H86', color, 10) +
      rect(10, 30, 80, 210, color, 26) +
      put(e('cherry-blossom'), 50, 140, 56),
  );
export const rules = paper('查寝\n十点熄灯', 200, 170, { color: C.navy });

export const ending = photo(
  '#cfe3b4',
  oval(150, 226, 120, 26, '#6fbb55'),
  [e('frog'), 150, 140, 160],
  [e('graduation-cap'), 150, 62, 110],
  [e('sports-medal'), 246, 176, 76],
  [e('mosquito'), 48, 80, 50, 160],
);
/**
 * The roommate and the bag stand at 250, where the bed posts end, so all share one floor.
 */
export const cover = photo(
  '#d5e6d0',
  rect(14, 130, 150, 14, STEEL),
  line('M18 60V250M160 60V250', STEEL, 9),
  [peeker, 90, 90, 140],
  stand(roommate, 214, 250, 140),
  stand(shutBag, 96, 250, 70),
);
