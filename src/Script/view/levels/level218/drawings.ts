/*
 * Draws the flat with its six rooms, the things to hide in it, the states of the computer, the
 * couple and the cover. Small helpers return either markup, to be joined into a larger shape, or a
 * finished drawing that mix can place at a position, width and turn. Within a drawing later shapes
 * cover earlier ones, so the order of the arguments is part of the picture. Quilt, screens and
 * light beams are drawings of their own because the level shows and hides them separately.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  print,
  rect,
  word,
} from '#art/kit/index.ts';

const BEAM = '#6d5878';
/** A room seen from above and before: its back wall, and its floor of boards or tiles. */
const chamber = (x: number, y: number, w: number, h: number, wall: string, floor: string, tiled = false): string =>
  rect(x, y, w, h, floor) +
  line(
    many(Math.floor((h - 260) / 70), (i) => `M${x} ${y + 330 + i * 70}h${w}`) +
      (tiled ? many(Math.floor(w / 70), (i) => `M${x + i * 70} ${y + 260}V${y + h}`) : ''),
    dark(0.08),
    5,
  ) +
  rect(x, y, w, 260, wall) +
  many(Math.floor(w / 80), (i) => rect(x + 20 + i * 80, y, 36, 260, light(0.2))) +
  rect(x, y + 248, w, 14, C.white) +
  rect(x, y + 262, w, 18, dark(0.1)) +
  rect(x, y, w, h, 'none', 0, { stroke: BEAM, 'stroke-width': 26 });
/**
 * A patch of floor over the beam between two rooms, with x on the wall's line. The beam is 26 wide
 * and reaches 13 to each side; the patch reaches 15, so no edge of it remains.
 */
const doorway = (x: number, y: number, floor: string): string => rect(x - 15, y, 30, 170, floor);
/**
 * The rooms tile the sheet in three rows, from y 10, 620 and 1200, and the widths of each row add
 * up to 1500. The doorways have to come after the chambers, whose beams would otherwise close them
 * again. A room 610 high gets 5 floor lines, since (610 - 260) / 70 is 5; for the first one they
 * run from y 340 to 620, the last lying under the beam.
 */
export const plan = mix(
  1500,
  1800,
  chamber(0, 10, 820, 610, '#ffc9d6', '#f0d2a8'),
  chamber(820, 10, 680, 610, '#cfc6f2', '#f0d2a8'),
  chamber(0, 620, 500, 580, '#b7e4f2', '#86bfd9', true),
  chamber(500, 620, 1000, 580, '#ffe3a6', '#dfb584'),
  chamber(0, 1200, 1060, 600, '#bfe6c9', '#fdf3df', true),
  chamber(1060, 1200, 440, 600, '#8f8fae', '#a9a7bd', true),
  doorway(820, 410, '#f0d2a8'),
  doorway(500, 1000, '#dfb584'),
  rect(1040, 1480, 40, 280, C.wine, 8) + oval(1090, 1630, 12, 12, C.yellow) + oval(1030, 1630, 12, 12, C.yellow),
  [word('叮咚！', { size: 84, color: C.yellow, edge: [C.plum, 8] }), 1290, 1290, 240, -6],
);

/**
 * Holds just the frame, sheet and pillows. The quilt is a separate drawing, so that it can vanish
 * and leave the bed behind the snacks.
 */
export const bed = art(
  440,
  420,
  rect(0, 0, 440, 150, C.wood, 40) +
    rect(14, 80, 412, 320, C.white, 24) +
    rect(44, 92, 160, 76, C.blush, 28) +
    rect(236, 92, 160, 76, C.blush, 28) +
    rect(0, 384, 440, 36, C.wood, 14),
);
/**
 * The lollipop is drawn first and peeks out from behind the quilt's upper edge, a hint at what
 * lies below. The dots are scattered by a remainder: for i = 4, 332 modulo 330 is 2, which puts
 * the dot at x 52 in the second row, y 150.
 */
export const quilt = mix(
  420,
  250,
  [e('lollipop'), 370, 44, 90],
  path('M0 90Q60 70 90 30Q150-10 210 30Q280-10 330 50Q370 80 420 90V240H0z', C.rose) +
    many(9, (i) => oval(50 + ((i * 83) % 330), 100 + (i % 3) * 50, 13, 13, light(0.6))) +
    line('M100 60q30 20 30 60M300 70q-24 20-20 60', dark(), 7),
);
/**
 * The outline draws both sides in by 10 at half height, which makes the packet look pinched.
 */
const packet = (name: string, color: string): Art =>
  mix(120, 150, path('M0 0H120L110 75L120 150H0L10 75z', color), [word(name, { size: 46, color: C.white }), 60, 75]);
export const snacks = mix(
  360,
  230,
  [packet('辣条', C.red), 80, 90, 120, -14],
  [packet('薯片', C.orange), 200, 80, 120, 8],
  [e('lollipop'), 310, 60, 90],
  [e('poultry-leg'), 70, 180, 100],
  [e('doughnut'), 180, 180, 96],
  [e('bubble-tea'), 290, 160, 130],
);
/**
 * The prop is drawn before the white board, which covers its upper part, so it shows just at the
 * foot.
 */
export const standee = mix(
  260,
  450,
  path('M130 300L240 446H110z', '#b98b58') + rect(30, 30, 200, 410, C.white, 90),
  [
    doll('man', { hair: 'spiky', hairColor: '#a9a0e6', wear: 'suit', mood: 'wink', arms: ['hip', 'heart'] }),
    130,
    220,
    270,
  ],
  rect(40, 376, 180, 70, C.rose, 10),
  [word('老公', { size: 58, color: C.white }), 130, 411],
);

/**
 * Shared base of the monitor's pictures. Its 280 by 170 fill the desk's monitor of 308 by 198 with
 * a frame of 14 all round, so a change of one size needs the other changed too.
 */
const screen = (color: string, ...on: (Part | string)[]): Art => mix(280, 170, rect(0, 0, 280, 170, color, 6), ...on);
export const desk = mix(
  440,
  400,
  rect(20, 300, 24, 100, C.wood) +
    rect(396, 300, 24, 100, C.wood) +
    rect(0, 210, 440, 100, C.oak, 12) +
    rect(0, 292, 440, 22, C.wood, 8),
  rect(200, 190, 40, 50, C.ink) +
    rect(66, 0, 308, 198, C.ink, 14) +
    rect(120, 246, 200, 36, C.white, 8) +
    oval(356, 264, 16, 20, C.white),
  [e('hot-beverage'), 50, 236, 76],
);
export const asleep = screen(
  C.navy,
  [e('zzz'), 140, 66, 80],
  rect(0, 130, 280, 40, C.plum),
  [print('如何遇见…', 34, C.white), 110, 150],
  oval(250, 150, 12, 12, C.red),
);
/**
 * Larger than the screen on purpose: at 480 wide in the level it covers all of the 280 beneath it.
 * The red cross is just painted on, as the touch handler belongs to the page as a whole.
 */
export const search = mix(
  500,
  300,
  rect(0, 0, 500, 300, C.white, 18) +
    rect(0, 0, 500, 64, C.blue, 18) +
    oval(464, 32, 24, 24, C.red) +
    line('M454 22l20 20M474 22l-20 20', C.white, 6) +
    rect(20, 86, 460, 90, C.mist, 45),
  [print('如何遇见高富帅', 58), 250, 131],
  [print('已搜索999次', 46, C.wine), 200, 236],
  [e('money-bag'), 420, 236, 96],
);
/**
 * Has the same size as the sleeping screen and therefore hides it completely once the page is
 * closed.
 */
export const poems = screen(C.paper, [word('宋词\n三百首', { size: 64, font: 'brush' }), 140, 85]);
/**
 * The picture for the search's card. The node that counts as its answer has no drawing of its own.
 */
export const searchIcon = mix(130, 130, [e('desktop-computer'), 65, 65, 130], [e('money-bag'), 65, 52, 56]);
export const rota = mix(
  230,
  230,
  rect(0, 0, 230, 230, C.paper, 8) + rect(0, 0, 230, 60, C.rose, 8),
  [word('约会表', { size: 48, color: C.white }), 115, 30],
  [print('周一 小王\n周二 小李\n周三 小张', 44), 115, 144],
);

/**
 * The hair goes in between the stand and the head, so the head's oval covers its middle and leaves
 * the locks at both sides. The wig then lays its fringe over the head, outside this helper.
 */
const wigStand = (hair: string): string =>
  rect(80, 150, 30, 60, C.lilac) + oval(95, 206, 56, 12, C.lilac) + hair + oval(95, 104, 50, 60, C.mist);
export const wig = art(
  190,
  220,
  wigStand(path('M24 196Q0 10 95 10T166 196Q140 170 130 120H60Q50 170 24 196', '#3a2438')) +
    path('M40 100Q40 30 95 30T150 100Q110 90 95 56Q80 90 40 100', '#3a2438') +
    line('M56 40q16-16 34-16', light(), 7),
);
export const mirrorBall = art(
  190,
  220,
  line('M95 0V50', C.ink, 8) +
    oval(95, 130, 84, 84, C.violet) +
    many(21, (i) => {
      // The cells of a 5 by 5 grid without its corners 0, 4, 20 and 24, which would stick out of
      // the round ball. At i = 5 the cell is 7: column 2, row 1, so x 83 and y 90. The colour
      // follows i and not the cell.
      const k = [1, 2, 3, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 21, 22, 23][i] ?? 0;
      return rect(
        27 + (k % 5) * 28,
        62 + Math.floor(k / 5) * 28,
        24,
        24,
        [C.white, C.sky, C.pink, C.lilac][i % 4] ?? C.white,
        5,
      );
    }),
);
/**
 * Five see-through triangles fan out from one point at the top, and the last ends at 890 of the
 * 900. Shown 800 wide and 210 below the ball's centre, the fan is about 409 high, so its tip lies
 * almost in that centre.
 */
export const beams = art(
  900,
  460,
  many(5, (i) =>
    path(
      `M450 0L${i * 190} 460h130z`,
      ['rgba(249,47,96,0.22)', 'rgba(0,166,237,0.22)', 'rgba(141,101,197,0.28)'][i % 3] ?? '',
    ),
  ),
);
/**
 * The tip is at the origin and the flight at the far end, so x and y say where the dart sticks and
 * the turn swings the rest around that spot.
 */
const dart = (x: number, y: number, turn: number): string =>
  move(line('M0 0H50', C.ink, 6) + path('M40 0l30-16v32z', C.yellow), x, y, 1, turn);
/**
 * Takes the head alone from a doll. The heart, the darts and the label follow it, because they
 * have to lie on the face.
 */
export const dartboard = mix(
  210,
  210,
  oval(105, 105, 104, 104, C.ink) + oval(105, 105, 92, 92, C.red) + oval(105, 105, 74, 74, C.paper),
  [doll('man', { hair: 'slick', mood: 'smug' }).part('head'), 105, 134, 200],
  [e('broken-heart'), 105, 106, 50],
  dart(120, 66, -36),
  dart(80, 84, 200),
  rect(50, 156, 110, 52, C.paper, 6),
  [word('前任', { size: 46, color: C.wine }), 105, 182],
);
/**
 * Both trophies share this drawing and differ by title and sign alone, which is what the player
 * must tell apart: the one with the book may stay, the one with the beer mug must go.
 */
export const cup = (title: string, sign: Art): Art =>
  mix(190, 220, [e('trophy'), 95, 90, 180], [sign, 95, 58, 62], rect(20, 160, 150, 60, C.walnut, 8), [
    word(title, { size: 48, color: C.butter }),
    95,
    190,
  ]);
/**
 * Everything mirrors around x 210: the discs at 14 and 126 answer those at 382 and 270. The large
 * plates are drawn over the discs, whose edges remain visible beside them.
 */
export const barbell = mix(
  420,
  170,
  line('M10 85H410', C.ink, 20) +
    [14, 126, 270, 382].map((x) => rect(x, 32, 24, 106, C.ink, 10)).join('') +
    [34, 290].map((x) => rect(x - 2, 0, 100, 170, C.navy, 22)).join(''),
  [word('100', { size: 52, font: 'digits', color: C.white }), 80, 85],
  [word('kg', { size: 52, font: 'digits', color: C.white }), 340, 85],
  [e('ribbon'), 210, 85, 80],
);
export const takeaway = mix(
  210,
  210,
  line('M60 60Q105-30 150 60', C.orange, 12) + path('M16 56H194L184 206H26z', C.yellow),
  [word('外卖', { size: 62 }), 96, 110],
  rect(134, 140, 56, 70, C.white) + line('M144 158h36M144 176h36M144 194h20', C.steel, 5),
);

export const girl = doll('woman', {
  hair: 'long',
  wear: 'dress',
  colors: [C.white],
  mood: 'nervous',
  arms: ['cheeks', 'cheeks'],
});
/**
 * Faces left because the level and the cover both place him to the right of the girl.
 */
export const boyfriend = doll('man', {
  wear: 'shirt',
  on: ['glasses'],
  mood: 'love',
  facing: 'left',
  arms: ['point', 'hold'],
  holds: { right: 'flowers' },
});
/**
 * The door is drawn last, so that it stands in front of both where they come near it.
 */
export const cover = photo(
  '#ffc9d6',
  rect(160, 0, 140, 260, '#8f8fae'),
  [girl, 85, 170, 140],
  [boyfriend, 228, 170, 140],
  rect(146, 0, 20, 260, C.wine),
);
