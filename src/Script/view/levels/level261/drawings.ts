/*
 * Draws the wedding level: the party, the doors and locks in its way, the gifts and tools, and the
 * front of the house. `house` has its origin in the middle of a 1500 by 1800 sheet, while the
 * other pieces count from the upper left corner. Small functions such as `disc`, `eaves` and
 * `firework` give variants of one shape, and `father` is posed anew with `as` wherever he is
 * needed. Later shapes cover earlier ones, and many pieces rely on that to hide ends and joints.
 */
import {
  type Art,
  art,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  happiness,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  put,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';

const GOLD = '#f2b632';
const BRICK = '#a9a7b8';
const TILE = '#4d5273';
/**
 * Shared by the lattice window, the rail and the gate, which keeps the woodwork in one red.
 */
const LACQUER = '#b8342c';

// ---- The wedding party
export const father = doll('uncle', {
  hair: 'balding',
  on: ['square'],
  wear: 'tang',
  colors: [C.plum, C.yellow],
  mood: 'smug',
  arms: ['hip', 'behind'],
});
export const bride = doll('woman', {
  hair: 'bun',
  hat: 'phoenix',
  wear: 'bride',
  mood: 'sulky',
  arms: ['chin', 'chin'],
});
export const groom = doll('man', {
  hair: 'short',
  wear: 'groom',
  mood: 'nervous',
  arms: ['hip', 'show'],
  holds: { right: 'flowers' },
});
export const fitter = doll('man', {
  hair: 'spiky',
  on: ['sunglasses'],
  wear: 'suit',
  colors: [C.navy, C.rose],
  build: 'stout',
  mood: 'cheeky',
  arms: ['carry', 'carry'],
});
export const gunner = doll('man', {
  hair: 'curly',
  wear: 'suit',
  colors: [C.navy, C.rose],
  mood: 'happy',
  arms: ['give', 'thumb'],
});
/** Somebody as the glass sees him. */
export const shadow = (who: Art) =>
  mix(
    who.w,
    who.h,
    silhouette(who, '#1d2447').svg,
    line(`M150 250V350${many(3, (i) => `M124 ${274 + i * 20}q26-12 52 0`)}M132 365V420M168 365V420`, '#bfe9ff', 8),
    oval(126, 168, 15, 17, '#bfe9ff'),
    oval(174, 168, 15, 17, '#bfe9ff'),
  );
export const tint = art(20, 20, rect(0, 0, 20, 20, '#9fd6ff'));

// ---- What stands in their way
export const goldDoor = mix(
  620,
  340,
  many(2, (i) => path(i ? 'M313 70Q470 76 620 14V340H313z' : 'M0 14Q150 76 307 70V340H0z', GOLD)),
  line('M6 18Q150 78 310 74Q470 78 614 18', '#ffe08a', 12),
  many(24, (i) => oval(50 + (i % 8) * 62 + (i % 8 > 3 ? 86 : 0), 130 + Math.floor(i / 8) * 78, 13, 13, '#c98a17')),
  oval(310, 200, 52, 60, '#c98a17'),
  oval(310, 186, 17, 17, C.night),
  path('M302 190h16l8 44h-32z', C.night),
);
/**
 * The bars run from 30 to 150 and the panel starts at 110, so it hides their lower ends. The last
 * bar is at 12 + 10 * 58 = 592, still inside the 620 of the sheet. The lock plate is centred on
 * 310, over the gap between the two wings, and has to come after it.
 */
export const ironDoor = mix(
  620,
  380,
  many(11, (i) => rect(12 + i * 58, 30, 14, 120, '#59607a') + path(`M${4 + i * 58} 36l15-36 15 36z`, '#59607a')),
  rect(0, 110, 620, 270, '#6f7893', 6),
  rect(306, 110, 8, 270, dark(0.4)),
  line('M30 140L280 350M280 140L30 350M340 140L590 350M590 140L340 350', '#59607a', 16),
  oval(310, 240, 46, 54, C.silver),
  oval(310, 226, 15, 15, C.night),
  path('M303 230h14l8 40h-30z', C.night),
);
export const hand = mix(
  230,
  170,
  [e('palm-up-hand-light'), 140, 110, 150],
  rect(8, 84, 70, 68, C.plum, 14),
  rect(62, 80, 20, 76, C.yellow, 8),
  [e('red-envelope'), 150, 52, 90, 14],
);
/**
 * The turned-up corner is painted last, over the lower right corner of the carpet and its yellow
 * border.
 */
export const carpet = mix(
  440,
  130,
  path('M40 6H400L436 124H4z', C.wine),
  path('M56 20H384L410 110H30z', 'none', { stroke: C.yellow, 'stroke-width': 5 }),
  [word('出入平安', { size: 62, color: C.yellow, font: 'brush' }), 220, 66],
  path('M436 124L410 40L372 96z', C.pink),
  oval(420, 104, 14, 10, C.yellow),
);
export const key = mix(180, 130, [e('key'), 90, 65, 140, 45]);
export const smallKey = mix(180, 180, oval(90, 90, 84, 84, light(0.55)), [e('old-key'), 90, 90, 150]);
/**
 * The dashes of the thick outline are the teeth: the circumference of about 390 divided by 9 + 9
 * gives some 21 of them. The outline reaches 8 beyond the radius of 62, so the blade is 70 from
 * its centre at (190, 84).
 */
const disc = (color: string) =>
  oval(190, 84, 62, 62, color, { stroke: color, 'stroke-width': 16, 'stroke-dasharray': '9 9' }) +
  oval(190, 84, 14, 14, C.night);
/**
 * The guard and the body come after the disc because they cover part of it. The tip of the guard
 * lies on the centre of the disc, (190, 84), and must move with it.
 */
export const cutter = mix(
  264,
  160,
  disc(C.silver),
  path('M120 80A70 70 0 0 1 244 40L190 84z', C.night),
  line('M40 60V26H110V60', C.night, 14),
  rect(8, 54, 170, 66, C.orange, 24),
  line('M36 74v26M56 74v26M76 74v26', dark(0.35), 7),
);
/**
 * Two gleams curved around the centre of the disc. The sheet is the same 264 by 160 as that of
 * `cutter`, so they fit its blade when laid over it at the same size.
 */
export const blade = mix(264, 160, line('M250 60A66 66 0 0 1 170 148M232 70A46 46 0 0 1 184 130', C.white, 9));
/**
 * Twelve rays in steps of 0.52 radians, together 6.24, almost a full turn of 6.28. They start 40
 * from the middle and are 60 or 84 long by turns, reaching 100 or 124, which stays within the 130
 * to the edge. Ray 0 runs from (170, 130) to (230, 130).
 */
export const sparks = mix(
  260,
  260,
  many(12, (i) =>
    line(
      `M${130 + 40 * Math.cos(i * 0.52)} ${130 + 40 * Math.sin(i * 0.52)}l${(60 + (i % 2) * 24) * Math.cos(i * 0.52)} ${(60 + (i % 2) * 24) * Math.sin(i * 0.52)}`,
      i % 2 ? C.white : C.orange,
      10,
    ),
  ),
);
/**
 * Feet, body and top of the cabinet, shared by the closed and the open version, so that changing
 * from one to the other moves nothing but the doors.
 */
const carcass =
  rect(10, 250, 24, 30, C.walnut) +
  rect(216, 250, 24, 30, C.walnut) +
  rect(4, 10, 242, 250, C.wood, 10) +
  rect(0, 0, 250, 24, C.walnut, 8);
/**
 * The doors end at 18 + 103 = 121 and start again at 129, which leaves a gap of 8 around the
 * middle at 125.
 */
export const cabinet = mix(250, 280, carcass, rect(18, 36, 103, 210, C.oak, 8), rect(129, 36, 103, 210, C.oak, 8), [
  print('鞋柜', 56, C.walnut),
  125,
  76,
]);
/**
 * The doors are seen almost edge on: slanted strips 22 wide at either side of the dark inside.
 */
export const openCabinet = mix(
  250,
  280,
  carcass,
  rect(22, 36, 206, 210, '#4a2a24', 8),
  path('M22 36L0 50V262L22 246zM228 36L250 50V262L228 246z', C.oak),
);
export const lock = e('locked');
export const shoes = mix(200, 170, [e('high-heeled-shoe'), 76, 76, 130], [e('high-heeled-shoe'), 126, 100, 130]);
/**
 * Puts `shoes` and `lock` on one sheet, in the dark and pale blue that `shadow` uses for people.
 */
export const lockedIn = mix(
  220,
  240,
  rect(4, 4, 212, 232, '#1d2447', 16),
  rect(14, 14, 192, 212, 'none', 10, { stroke: '#bfe9ff', 'stroke-width': 6 }),
  [shoes, 110, 84, 160],
  [lock, 110, 180, 90],
);

// ---- What softens him
export const heart = e('red-heart');
export const crib = mix(170, 170, [paper('我爱你\n后面是啥', 170, 150, { size: 36, color: C.wine }), 85, 85, 160, 6]);
/**
 * The label is inside the rotated group, so it leans with the barrel. The turn is about (100,
 * 120), the middle of the sheet, which keeps the cannon centred.
 */
export const cannon = mix(
  200,
  240,
  `<g transform="rotate(-24 100 120)">${rect(68, 24, 64, 206, C.red, 10) + rect(60, 14, 80, 26, C.yellow, 8) + rect(68, 196, 64, 14, C.yellow) + put(word('礼炮', { size: 50, color: C.yellow, vertical: true, font: 'text' }), 100, 116)}</g>`,
);
/**
 * The tools come first, so that the red box hides their lower ends and they seem to stick out of
 * it.
 */
export const hardware = mix(
  250,
  180,
  [e('wrench'), 60, 64, 110],
  [e('screwdriver'), 190, 62, 110],
  [e('nut-and-bolt'), 124, 70, 100],
  rect(8, 104, 234, 72, C.red, 12),
  rect(8, 104, 234, 12, C.yellow, 6),
  [print('五金', 52, C.yellow), 125, 146],
);
/**
 * The legs start at y = 20, behind the seat that reaches down to 30 and is painted over them.
 */
export const bench = art(
  290,
  130,
  line('M50 20L34 124M240 20L256 124M44 80H246', C.walnut, 16) + rect(0, 0, 290, 30, C.oak, 10),
);
/**
 * The rails spread downwards, so each rung is 4.6 longer at either end than the one above. The
 * first spans 56 to 164 at y = 60, the last about 28 to 192 at y = 516. A different slope of the
 * rails needs a different 4.6.
 */
export const ladder = mix(
  220,
  600,
  line(`M60 10L24 590M160 10L196 590${many(7, (i) => `M${56 - i * 4.6} ${60 + i * 76}H${164 + i * 4.6}`)}`, C.oak, 17),
  [paper('岳父\n当年用', 190, 150, { size: 50, color: C.wine }), 110, 250, 190, -6],
);
export const tea = mix(200, 200, [e('teacup-without-handle'), 100, 72, 130], rect(8, 130, 184, 62, C.red, 8), [
  word('改口茶', { size: 54, color: C.butter }),
  100,
  161,
]);
/**
 * The board is painted over the kneeling father and hides his knees. `lattice` shows the same
 * posture and arms as a silhouette, so a new pose should be given to both.
 */
export const washboard = mix(
  230,
  250,
  rect(4, 4, 222, 242, C.butter, 20),
  [father.as({ posture: 'kneel', mood: 'cry', arms: ['ear', 'ear'] }), 115, 100, 160],
  rect(20, 192, 190, 44, C.oak, 8),
  line(
    many(9, (i) => `M${43 + i * 18} 200v28`),
    C.walnut,
    7,
  ),
);
/**
 * Fourteen rays turned by 25.7 degrees each make 359.8, practically a full circle. Even rays are
 * yellow with a tip in the given colour, odd ones have that colour with a white tip.
 */
export const firework = (color: string) =>
  art(
    300,
    300,
    many(
      14,
      (i) =>
        `<g transform="rotate(${i * 25.7} 150 150)">${line('M150 110V44', i % 2 ? color : C.yellow, 11) + oval(150, 18, 9, 9, i % 2 ? C.white : color)}</g>`,
    ),
  );
export const confetti = art(20, 20, rect(2, 5, 16, 10, C.rose, 2));

// ---- The house, from the lane
export const lattice = mix(
  300,
  270,
  rect(0, 0, 300, 270, LACQUER, 10),
  rect(18, 18, 264, 234, '#ffe9b8'),
  [silhouette(father.as({ posture: 'kneel', arms: ['ear', 'ear'] }), '#e6c68c'), 150, 146, 160],
  line('M106 18V252M194 18V252M18 96H282M18 174H282', LACQUER, 7),
);
/**
 * The posts run from 14 to 110, and the two beams painted after them cover both ends. The last
 * post ends at 18 + 7 * 55 + 20 = 423 of 440.
 */
export const rail = mix(
  440,
  120,
  many(8, (i) => rect(18 + i * 55, 14, 20, 96, LACQUER, 6)),
  rect(0, 0, 440, 22, C.red, 8),
  rect(0, 98, 440, 22, LACQUER, 6),
);
/**
 * The vase is painted over the bouquet and hides the stems.
 */
export const flowers = mix(
  170,
  240,
  [e('bouquet'), 85, 80, 160, -30],
  path('M40 130H130L116 236H54z', C.paper),
  rect(34, 124, 102, 18, C.red, 8),
);
/**
 * Takes the upper left corner and the width of a roof. It is 70 deep, and its tips reach 24 beyond
 * the width on either side. One ridge is drawn per 44 of width: 880 gives 20 of them, the last at
 * x + 30 + 19 * 44 = x + 866, just inside.
 */
const eaves = (x: number, y: number, w: number) =>
  path(
    `M${x + 30} ${y}H${x + w - 30}Q${x + w - 10} ${y + 44} ${x + w + 24} ${y + 34}L${x + w} ${y + 70}H${x}L${x - 24} ${y + 34}Q${x + 10} ${y + 44} ${x + 30} ${y}z`,
    TILE,
  ) +
  many(
    Math.floor(w / 44),
    (i) => line(`M${x + 30 + i * 44} ${y + 10}v52`, light(0.16), 7) + oval(x + 30 + i * 44, y + 70, 16, 11, TILE),
  );
/**
 * Painted from back to front: upper storey, wall, gate, then the lane. The wall has ten rows of 13
 * bricks, odd rows shifted by 61, half a step: brick 14 is at x = -790 + 122 + 61 = -607, y = -284
 * + 51 = -233. The lines of the lane are 180 apart at the wall and 300 at the bottom, which gives
 * depth. The confetti is spread by remainders instead of chance, so it falls the same each time:
 * piece 1 lies at (-389, 477).
 */
export const house = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1200, '#ffd9c0'),
  rect(-750, -800, 1500, 700, '#fdf1e0'),
  eaves(-770, -870, 1540),
  rect(-750, -790, 1500, 36, dark(0.1)),
  rect(-660, -740, 340, 370, '#7a2236', 14),
  path('M-660-740h110q-10 190-110 260zM-320-740h-110q10 190 110 260z', C.rose),
  line('M-300-750Q-150-640 0-750Q150-640 300-750', C.red, 22),
  [happiness(), 0, -600, 170],
  [e('red-paper-lantern'), -220, -620, 130],
  [e('red-paper-lantern'), 220, -620, 130],
  rect(-750, -290, 1500, 520, BRICK),
  many(130, (i) =>
    rect(
      -790 + (i % 13) * 122 + (Math.floor(i / 13) % 2) * 61,
      -284 + Math.floor(i / 13) * 51,
      114,
      44,
      i % 7 ? light(0.16) : dark(0.07),
      4,
    ),
  ),
  eaves(-780, -350, 1560),
  rect(-400, -400, 800, 630, LACQUER),
  rect(-310, -370, 620, 600, '#5d3040'),
  rect(-310, 110, 620, 120, '#c9a58c'),
  oval(0, -110, 250, 220, 'rgba(255,214,140,0.22)'),
  line('M-110-190V-120', C.red, 7),
  oval(-110, -190, 10, 10, C.amber),
  eaves(-440, -470, 880),
  [word('闺女是宝', { size: 66, color: C.yellow, vertical: true, font: 'brush' }), -355, -110],
  [word('红包管饱', { size: 66, color: C.yellow, vertical: true, font: 'brush' }), 355, -110],
  rect(-750, 225, 1500, 680, '#e2cdb4'),
  line(
    `${many(9, (i) => `M${-720 + i * 180} 230L${-1200 + i * 300} 900`)}M-750 370H750M-750 530H750M-750 720H750`,
    dark(0.09),
    6,
  ),
  rect(-750, 225, 1500, 22, dark(0.14)),
  many(46, (i) =>
    put(
      art(22, 12, rect(0, 0, 22, 12, i % 3 ? C.red : C.yellow, 3)),
      -720 + ((i * 331) % 1440),
      280 + ((i * 197) % 600),
      22,
      i * 47,
    ),
  ),
);
/**
 * The golden door comes after the father and hides his lower half, so he looks out over it.
 */
export const cover = photo(
  '#ffb9b5',
  rect(60, 30, 180, 220, '#5d3040'),
  [father.as({ arms: ['hip', 'hip'] }), 150, 120, 130],
  [goldDoor, 150, 200, 190],
  [happiness(), 256, 60, 44],
  [groom.as({ mood: 'cry' }), 56, 196, 104],
);
