/*
 * Draws the pictures of a level with two places: a station square and a platform, both 1500 by
 * 1800 so that one can cover the other exactly. Smaller pictures are built from the same dolls,
 * emoji, shapes and lettering, and prefab.ts decides where each goes and which count as finds.
 * Coordinates in a drawing start at its top left and run down, while STEPS, SQUARE and ROAD are
 * heights for the prefab, measured upwards from the middle. Parts are painted in the order given,
 * so a later part covers an earlier one.
 */
import {
  type Art,
  art,
  C,
  clock,
  cloud,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/** The station's steps, the middle of the square, and the kerb. */
export const [STEPS, SQUARE, ROAD] = [60, -380, -860];

const brush = (text: string, size: number, color: string) => word(text, { font: 'brush', size, color });
/**
 * A window with a round top. The half circle has radius w / 2 and the straight sides take what is
 * left of the height: at 96 by 230 that is a radius of 48 over sides of 182. Keep h at least w /
 * 2, or the sides turn upside down.
 */
const arch = (x: number, y: number, w: number, h: number, fill: string) =>
  path(`M${x} ${y + h}V${y + w / 2}a${w / 2} ${w / 2} 0 0 1 ${w} 0V${y + h}z`, fill);
/** The station square on a frosty morning. */
export const square = mix(
  1500,
  1800,
  rect(0, 0, 1500, 820, '#bfe3f5') + oval(1340, 110, 70, 70, '#fff3cf'),
  [cloud(), 200, 90, 220],
  [cloud(), 1100, 110, 170],
  path('M860 440L1020 210L1110 310L1280 150L1500 400V500H860z', '#8fb0cf'), // snow would look like a tail of the banner
  rect(0, 420, 1500, 400, '#f0d5a8') + rect(0, 396, 1500, 40, '#3f8f7a') + rect(0, 386, 1500, 16, C.white, 8),
  many(10, (i) =>
    i > 2 && i < 7
      ? ''
      : arch(36 + i * 148, 480, 96, 230, '#7fb4d6') +
        line(`M${84 + i * 148} 484V708M${38 + i * 148} 590h92`, '#f0d5a8', 7),
  ),
  rect(490, 300, 520, 520, '#f8e5c0') +
    rect(650, 110, 200, 200, '#f8e5c0') +
    path('M610 124L750 24L890 124z', '#3f8f7a') +
    rect(466, 280, 568, 34, '#3f8f7a', 8),
  [clock(7, 50, '#3f8f7a'), 750, 200, 140],
  [brush('团圆站', 120, C.red), 750, 392],
  [e('red-paper-lantern'), 530, 520, 100],
  [e('red-paper-lantern'), 970, 520, 100],
  rect(0, 810, 1500, 990, '#d9d3d6') + rect(0, 810, 1500, 26, '#b9b0b8') + rect(0, 836, 1500, 26, '#c8c0c7'),
  line(`${many(11, (i) => `M${i * 150} 864L${i * 210 - 300} 1380`)}M0 980H1500M0 1150H1500`, dark(0.07), 5),
  rect(0, 1380, 1500, 420, '#6f7288') +
    many(10, (i) => rect(i * 150, 1366, 150, 30, i % 2 ? C.amber : C.ink)) +
    many(5, (i) => rect(40 + i * 320, 1600, 170, 14, light(0.4))),
);
/**
 * A picture apart from the square, because the ticket is dropped on the node made from it. At 340
 * wide and centred on y 260 in the prefab it covers 470 to 810 of the square, so its foot meets
 * the edge of the pavement.
 */
export const entrance = mix(
  340,
  340,
  rect(0, 60, 340, 280, '#3f8f7a') + rect(20, 90, 300, 250, '#2b3a55') + rect(0, 0, 340, 90, C.blue, 10),
  [print('进站口', 70, C.white), 170, 45],
  [print('凭票进站', 56, C.amber), 170, 150],
  many(3, (i) => rect(40 + i * 110, 240, 40, 100, C.silver, 8) + oval(60 + i * 110, 260, 9, 9, C.leaf)) +
    line('M80 290H260', C.red, 9),
);
/** A mountain and a sea, both of nothing but 人. */
export const crowds = mix(
  500,
  270,
  path('M50 256L250 10L450 256z', '#8fb0cf') +
    path('M0 270V214q35-26 70 0t70 0t70 0t70 0t70 0t70 0t70 0V270z', '#5aa7dd'),
  many(4, (row) => many(row + 1, (i) => put(print('人', 46, C.navy), 250 - row * 33 + i * 66, 62 + row * 40))),
  many(7, (i) => put(print('人', 46, C.white), 74 + i * 59, 240, undefined, i % 2 ? 16 : -16)),
);
/**
 * The bag sits around the origin, so the caller's translate alone decides where it lands. Only the
 * width is passed and the height follows from the 120 by 90 frame: sack(260) comes out 195 high.
 */
const sack = (w: number) =>
  put(
    art(
      120,
      90,
      rect(0, 10, 120, 80, C.paper, 14) +
        line('M24 14V86M96 14V86', C.red, 12) +
        line('M60 14V86M6 50H114', C.blue, 10) +
        line('M40 12Q60-10 80 12', C.navy, 6),
    ),
    0,
    0,
    w,
  );
/**
 * Both arms are up because the next two pictures each put a load over his head, at 150, 110.
 * Change the pose and both loads float.
 */
const bearer = doll('man', { wear: 'padded', colors: [C.navy], hat: 'beanie', arms: ['high', 'high'], mood: 'hot' });
/**
 * The harmless twin of springBearer: same frame, same man in the same place, but green and with a
 * bag. The bag comes after the man, so it covers his hands.
 */
export const porter = mix(
  300,
  560,
  [bearer.as({ colors: [C.green] }), 150, 335],
  `<g transform="translate(150 110)">${sack(260)}</g>`,
);
/**
 * Has porter's layout with the character 春 where the bag would be. That is the whole difference a
 * player has to notice, so keep the two alike in everything else.
 */
export const springBearer = mix(
  300,
  560,
  [bearer, 150, 335],
  [word('春', { font: 'brush', size: 230, color: C.red, weight: 4 }), 150, 110],
  [e('cherry-blossom'), 250, 60, 56],
);
/**
 * Used in the square, on the platform in rose, and on the cover, so a change of clothes here shows
 * in three places.
 */
export const traveller = doll('woman', { wear: 'coat', hat: 'scarf', holds: { right: 'luggage' }, mood: 'happy' });
export const granny = doll('granny', { holds: { left: 'basket' }, arms: ['carry', 'wave'], mood: 'happy' });
/**
 * Stands both in the square and on the platform, and is not a find in either.
 */
export const student = doll('man', {
  wear: 'hoodie',
  on: ['glasses'],
  arms: ['head', 'show'],
  holds: { right: 'phone' },
  mood: 'thinking',
});
/**
 * The pale fill and the blue strip along the bottom match the body of standing, which is meant to
 * look like the same sort of ticket. Change them together.
 */
const slip = (color: string) =>
  mix(
    200,
    120,
    rect(0, 0, 200, 120, color, 10) + rect(0, 96, 200, 24, C.blue, 6),
    [print('车票', 46, C.navy), 100, 30],
    [print('厕所旁边', 40, C.wine), 100, 74],
  );
/**
 * Turned by 12 degrees, the 200 by 120 slip spans about 221 by 159, and its round corners take a
 * little off that. A steeper turn or a wider slip needs a larger frame.
 */
export const ticket = mix(220, 200, [slip('#d3efff'), 110, 100, 200, -12]);
/**
 * The track starts at his mouth and runs left. Its twelve sleepers step 22 along and 3 down, from
 * x 34 to 276, to follow the curve. Locomotive and coach come after the track and so stand on top
 * of it.
 */
export const boaster = mix(
  460,
  450,
  [doll('uncle', { wear: 'coat', colors: ['#5b6b45'], arms: ['thumb', 'hip'], mood: 'shout' }), 320, 225],
  line('M316 176Q230 200 30 150', C.walnut, 8) + many(12, (i) => rect(34 + i * 22, 146 + i * 3, 6, 22, C.walnut)),
  [e('railway-car'), 206, 146, 90, 4],
  [e('locomotive'), 96, 104, 140, 12],
);
/**
 * The two lean away from each other, -10 against 12 degrees, so the rope between them looks taut.
 * It ends in two loops 18 apart, painted over the man so that they go round him.
 */
export const tout = mix(
  520,
  450,
  [doll('aunt', { wear: 'padded', arms: ['raise', 'point'], mood: 'greedy' }), 130, 230, 280, -10],
  [doll('man', { wear: 'suit', arms: ['down', 'reach'], mood: 'sob' }), 390, 230, 280, 12],
  line('M220 250Q280 290 336 280M336 280q44 30 92 18M332 298q44 30 92 18', '#c98a3c', 11),
  rect(0, 20, 130, 76, C.paper, 8),
  [print('住店', 54, C.red), 65, 58],
);
/**
 * The driver's frame is shortened to 350 before cropping, which takes off his legs. Frame, box and
 * the three odd wheels are painted after him and hide the cut. The prefab also uses this picture
 * at 120 wide, so the lettering has to stay readable when small.
 */
export const tricycle = mix(
  560,
  400,
  [
    cropped({
      ...doll('uncle', {
        wear: 'padded',
        colors: [C.jade],
        on: ['sunglasses'],
        arms: ['reach', 'thumb'],
        mood: 'smug',
      }),
      h: 350,
    }),
    170,
    140,
    230,
  ],
  line('M80 330L90 190L60 170M90 270H260', C.ink, 14) +
    rect(130, 256, 100, 26, C.walnut, 12) +
    rect(240, 200, 310, 110, C.red, 14),
  [print('豪华专车', 62, C.butter), 395, 244],
  [e('doughnut'), 80, 336, 136],
  [e('ring-buoy'), 300, 340, 124],
  [e('cookie'), 480, 340, 124],
);
/** He writes down all that happens on the road. */
export const scribe = mix(
  300,
  340,
  cropped({
    ...doll('man', {
      hat: 'scholar',
      wear: 'robe',
      on: ['goatee'],
      arms: ['hold', 'show'],
      holds: { right: 'pencil' },
      mood: 'suspicious',
    }),
    h: 340,
  }).svg,
  rect(30, 262, 200, 76, C.paper, 6),
  [brush('行车录', 60, C.ink), 130, 300],
);
/**
 * Speech bubble and bird are one picture, so they appear and ride along together. It stays hidden
 * until the tricycle is pushed.
 */
export const parrot = mix(
  260,
  290,
  rect(0, 0, 260, 130, C.amber, 20) + path('M70 126L80 160L120 126z', C.amber),
  [print('倒车\n请注意', 54, C.ink), 130, 65],
  [e('parrot'), 70, 220, 140, 0, true],
  [e('megaphone'), 170, 200, 90, 0, true],
);
/**
 * Only the arrow in the middle is painted. The empty margin still matters: it gives the node that
 * takes the push the full 560 width of the tricycle.
 */
export const pushRight = art(560, 240, line('M150 214H330M300 190L332 214L300 236', C.white, 14));
export const taxi = e('taxi');

// The platform
const WINDOW = '#ffe9a8';
/**
 * One coach with a window for each face. Wheels come first, so the body hides all but their lowest
 * 50, and marks come before the windows, so stripes never cross a face. Windows start at 50, 260
 * and 470 and are 180 wide; the third ends at 650 of 700, so a fourth face would fall off the end.
 */
const coach = (skin: string, marks: string, ...faces: Art[]) =>
  mix(
    700,
    400,
    many(4, (i) => oval(90 + (i % 2) * 100 + Math.floor(i / 2) * 420, 360, 40, 40, C.ink)) +
      rect(0, 0, 700, 350, skin, 70) +
      marks,
    ...faces.map(
      (who, i) =>
        rect(50 + i * 210, 70, 180, 160, WINDOW, 20) + put(cropped({ ...who, h: 270 }), 140 + i * 210, 154, 168),
    ),
  );
/**
 * The ordinary coach, painted straight into the platform. It gives melonCoach something to differ
 * from.
 */
const blueCoach = coach(
  '#4a7fc4',
  rect(0, 262, 700, 22, C.white),
  doll('grandpa', { mood: 'asleep' }),
  doll('woman', { mood: 'chew1' }),
  doll('man', { mood: 'happy' }),
);
/**
 * Each stripe zigzags back to the x it started from and runs from y 14 to 336. With a stroke of 26
 * that reaches from 1 to 349, just inside the body, which ends at 350.
 */
export const melonCoach = coach(
  '#6dbb45',
  many(7, (i) => line(`M${74 + i * 92} 14l-14 54l24 54l-24 54l24 54l-24 54l14 52`, '#2c7430', 26)) +
    line('M350 4q20-10 50 6', C.walnut, 12),
  doll('aunt', { mood: 'hungry' }),
  doll('man', { hair: 'crew', mood: 'chew2' }),
  doll('granny', { mood: 'happy' }),
);
/**
 * Has the size of square, as it is laid over it. The board, the blue coach, the people and the
 * luggage are part of this one picture and are no nodes, so the prefab covers them with tap areas.
 * Whoever moves one here has to move its area too: a thing at x, y here is at x - 750, 900 - y
 * there.
 */
export const platform = mix(
  1500,
  1800,
  rect(0, 0, 1500, 900, '#cfe6ee') +
    many(4, (i) =>
      line(`M${-60 - i * 40} ${520 - i * 130}Q750 ${-60 - i * 130} ${1560 + i * 40} ${520 - i * 130}`, '#7d9bb0', 20),
    ) +
    line(
      many(9, (i) => `M${i * 187} 0L${150 + i * 150} 500`),
      '#9db8c8',
      8,
    ),
  rect(0, 500, 1500, 420, '#8ea3b5') + rect(0, 860, 1500, 60, '#4d5266'),
  line('M520 0V130M980 0V130', C.ink, 8) + rect(420, 120, 660, 170, C.night, 14),
  [print('开往老家', 84, C.amber), 750, 176],
  [print('正在检票', 52, C.leaf), 750, 254],
  [blueCoach, 370, 690, 720],
  rect(0, 910, 1500, 890, '#e3d8c8') +
    rect(0, 930, 1500, 34, C.amber) +
    line(
      `${many(11, (i) => `M${i * 150} 970L${i * 240 - 450} 1800`)}M0 1140H1500M0 1370H1500M0 1650H1500`,
      dark(0.07),
      5,
    ),
  [traveller.as({ colors: [C.rose] }), 140, 1100, 250],
  [student, 600, 1100, 250],
  [
    doll('woman', {
      hair: 'bob',
      hat: 'police',
      wear: 'blazer',
      arms: ['show', 'point'],
      holds: { left: 'megaphone' },
      mood: 'shout',
    }),
    880,
    1090,
    260,
  ],
  ...[0, 1].map(
    (i): string =>
      rect(90 + i * 270, 1500, 230, 150, C.blue, 30) +
      rect(80 + i * 270, 1640, 250, 44, '#0784bd', 18) +
      line(`M${120 + i * 270} 1690v70M${290 + i * 270} 1690v70`, C.steel, 16),
  ),
  [doll('granny', { posture: 'sit', arms: ['lap', 'lap'], mood: 'asleep' }), 205, 1540, 290],
  [
    doll('uncle', { wear: 'padded', posture: 'sit', arms: ['hold', 'hold'], holds: { right: 'bowl' }, mood: 'chew1' }),
    475,
    1540,
    290,
  ],
  `<g transform="translate(1030 1690)">${sack(200)}</g>`,
);
/**
 * Legs and arms are one stroke under the ticket's body, so they seem to grow out of its edges.
 */
export const standing = mix(
  220,
  400,
  line('M80 280V384H54M140 280V384H166M30 170L8 230M190 170L212 230', C.navy, 14) +
    rect(30, 10, 160, 280, '#d3efff', 14) +
    rect(30, 256, 160, 34, C.blue, 8),
  [print('无座', 58, C.navy), 110, 60],
  [faceOf('sleepy'), 110, 170, 140],
);
/**
 * Seven pairs of spikes at steps of 37 fill the 260 width of the seat, with more along the sides
 * and the top. The man is painted last and sits in front of them.
 */
export const hardSeat = mix(
  300,
  480,
  line('M60 410v64M240 410v64', C.steel, 16) +
    rect(20, 220, 260, 200, '#a9a53c', 60) +
    many(7, (i) => path(`M${22 + i * 37} 390l18-50l18 50zM${22 + i * 37} 404l18 44l18-44z`, '#7f8428')) +
    many(4, (i) => path(`M24 ${236 + i * 38}l-24 18l24 18zM276 ${236 + i * 38}l24 18l-24 18z`, '#7f8428')) +
    many(6, (i) => path(`M${42 + i * 37} 250l18-50l18 50z`, '#7f8428')),
  [doll('man', { wear: 'sweater', posture: 'sit', arms: ['cheeks', 'cheeks'], mood: 'cry' }), 150, 180, 250],
);
/**
 * The moon reaches down to y 251 and the table top begins at 240, so it overlaps by 11 and rests
 * there instead of floating.
 */
export const moonStand = mix(
  280,
  380,
  rect(40, 260, 200, 120, '#b9b0b8') + rect(16, 240, 248, 36, '#d9d3d6', 8),
  [print('1号', 64, C.navy), 140, 326],
  [e('last-quarter-moon-face'), 140, 126, 250],
);

/**
 * Each entry gives a picture, its middle and its width. At 270 wide the square is scaled by 0.18
 * and stands 324 high.
 */
export const cover = photo('#bfe3f5', [square, 150, 176, 270], [traveller, 100, 196, 90], [porter, 196, 186, 84]);
