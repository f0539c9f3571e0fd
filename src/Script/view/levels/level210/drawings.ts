/*
 * Draws a public washroom in three layers of depth: stalls at the back, a queue before them, and a
 * washstand with its mirror in front. The positions at the top count from the middle of the 1500
 * by 1800 scenery with y going up, while the drawing itself counts from its top left corner, so
 * the two must be changed together. Stalls, doors and colours share one index from 0 to 3. Whoever
 * is behind a door is hinted at by the feet below it.
 */
import {
  type Art,
  art,
  C,
  cropped,
  type Doll,
  doll,
  emoji as e,
  faceOf,
  type Look,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  repaint,
  tag,
  toilet,
  word,
} from '#art/kit/index.ts';

/** Where the stalls stand and the queue, the mirror's lower edge, and the top of the washstand. */
export const [STALLS, QUEUE, MIRROR, COUNTER] = [240, -190, -540, -730];
/** The middle of each stall. */
export const X = [-575, -295, -15, 265] as const;
/**
 * One for each stall, in the order of X; the shut door and the open one take the same entry.
 */
const COLORS = [C.jade, C.rose, C.blue, C.orange] as const;

/**
 * The middle of the stall lies at x + 750 in the picture: -575 gives 175, with walls from 35 to
 * 315. The width of 280 equals the step between the entries of X, so neighbours meet without a
 * gap. The foot at 130 + 530 = 660 is the height of STALLS, 900 - 240.
 */
const stall = (x: number): string =>
  rect(x + 610, 130, 280, 530, '#7fb3b8') +
  rect(x + 610, 590, 280, 70, '#5b8a90') +
  rect(x + 604, 120, 18, 546, C.steel, 6) +
  rect(x + 878, 120, 18, 546, C.steel, 6);
/** Over the washstand and its mirror to the queue, and to the stalls behind that. */
export const washroom = mix(
  1500,
  1800,
  rect(0, 0, 1500, 660, '#c5e8e4') +
    line(
      many(15, (i) => `M${i * 100} 0V660M0 ${(i % 7) * 100}H1500`),
      light(0.5),
      4,
    ),
  rect(0, 660, 1500, 480, '#a9c9d6') +
    line(
      `${many(15, (i) => `M${i * 110} 662L${i * 150 - 280} 1140`)}M0 760H1500M0 880H1500M0 1020H1500`,
      light(0.35),
      5,
    ),
  X.map(stall).join('') + rect(26, 112, 1136, 22, C.steel, 8),
  [tag('来也匆匆，去也冲冲', C.jade), 600, 72, 480],
  rect(0, 1110, 1500, 520, '#3f8f96') + rect(0, 1100, 1500, 26, C.paper),
  rect(50, 1140, 1400, 312, C.white, 20) + rect(62, 1152, 1376, 288, '#bfe3f7', 12),
  path('M420 1440L560 1152h60L480 1440zM960 1440L1100 1152h26L986 1440zM120 1440L260 1152h30L150 1440z', light(0.4)),
  rect(0, 1590, 1500, 130, C.paper) + rect(0, 1720, 1500, 80, '#6f9fa8'),
  many(4, (i) => oval(190 + i * 373, 1666, 130, 40, '#dfe6f0') + oval(190 + i * 373, 1674, 100, 26, '#aeddff')),
);

// The stalls
const door = (i: number, feet: string): Art =>
  art(
    256,
    520,
    rect(0, 450, 256, 70, '#5b8a90') +
      feet +
      rect(0, 0, 256, 456, COLORS[i]!, 8) +
      rect(20, 24, 216, 408, light(0.16), 10) +
      oval(210, 250, 20, 20, C.white) +
      oval(210, 250, 11, 11, C.red) +
      oval(128, 110, 46, 46, C.white) +
      put(word(`${i + 1}`, { font: 'digits', size: 62, color: COLORS[i] }), 128, 110),
  );
/**
 * The legs begin at 450 but the door reaches down to 456 and is painted after them, so no gap
 * shows at its lower edge. The shoes are set 4 further out than the legs: 90 and 164 against leg
 * middles of 94 and 160.
 */
const legs = (color: string, shoe: string): string =>
  many(2, (i) => rect(82 + i * 66, 450, 24, 46, color) + oval(90 + i * 74, 500, 30, 14, shoe));
/** Below each door one sees who stands there. */
export const shut = [
  door(0, legs(C.white, C.blue)),
  door(1, legs(C.skin, C.pink)),
  door(2, line('M90 456V512M166 456V512', C.wine, 10)),
  door(3, legs('#f3ad61', '#f3ad61')),
] as const;
/**
 * She stands behind the second door; the bare legs and pink shoes below it are hers.
 */
const lady = doll('woman', {
  wear: 'floral',
  hat: 'curlers',
  arms: ['cross', 'cheer'],
  holds: { right: 'slipper' },
  mood: 'shout',
});
/**
 * It has the size of a shut door, so it can take that one's place. The door leaf is painted last
 * and shrinks to 64 wide, slanting from its hinge on the left; it overlaps the woman, who is there
 * for index 1 alone.
 */
export const ajar = (i: number): Art =>
  art(
    256,
    520,
    rect(0, 0, 256, 520, '#3c5f68') +
      (i === 1 ? put(lady, 140, 320, 250) : '') +
      path('M0 0L64 26V484L0 456z', COLORS[i]!),
  );
/** It needs one itself. */
export const privy = mix(
  230,
  400,
  rect(50, 300, 130, 80, C.oak, 16),
  [toilet(), 115, 160, 200],
  line('M92 290L70 320V376M138 290L160 320V376', C.white, 22) +
    oval(62, 384, 30, 13, C.blue) +
    oval(168, 384, 30, 13, C.blue),
  [faceOf('nervous'), 115, 82, 110],
  [e('newspaper'), 115, 220, 150, -4],
  oval(42, 222, 15, 15, C.white) + oval(188, 214, 15, 15, C.white),
);
/**
 * The leg is painted over the red, which leaves the shoe showing around it and the thin heel on
 * the left.
 */
const highHeel = art(
  110,
  250,
  path('M4 0Q-2 50 14 76L18 250h9L34 90Q50 150 52 250H110Q108 214 84 200Q64 60 30 0z', C.red) +
    path('M8 0H30Q64 60 84 200Q60 190 54 130T8 0', C.skin),
);
/** So high that their wearer has to duck. */
export const stilts = mix(
  230,
  500,
  [
    doll('woman', { hair: 'wavy', wear: 'dress', colors: [C.violet], arms: ['head', 'head'], mood: 'proud' }),
    115,
    130,
    200,
  ],
  [highHeel, 64, 374, 110, 0, true],
  [highHeel, 166, 374, 110],
);
/**
 * The raised leg has the colour of the legs below the fourth door, so the dog matches what was
 * seen there.
 */
export const dog = mix(
  250,
  300,
  [toilet(), 70, 140, 140],
  [e('dog'), 156, 206, 190, 0, true],
  line('M116 222L66 200', '#f3ad61', 20) + line('M116 240Q40 260 66 140', C.yellow, 8),
);

// The wall beside them
const pictogram = (color: string, body: string): Art =>
  art(180, 200, rect(14, 4, 152, 192, color, 18) + oval(90, 44, 21, 21, C.white) + body);
/**
 * The skirt ends at 146, just where the legs begin; the head comes from pictogram.
 */
export const women = pictogram(
  C.rose,
  path('M90 66L128 146H52z', C.white) + line('M78 146v32M102 146v32', C.white, 14),
);
/**
 * The legs cross below the body and both arms reach to its middle, while two short strokes beside
 * the head show his distress.
 */
export const men = pictogram(
  C.blue,
  line('M90 82V120', C.white, 34) +
    line('M72 80L56 104L84 122M108 80L124 104L96 122M80 126L104 150L70 178M100 126L76 150L110 178', C.white, 13) +
    line('M126 30l10-8M130 48h12', C.white, 6),
);
/**
 * A pun on the sign: 烘手机 is a hand dryer, but can also be read as baking a phone. The blue sheet
 * covers the phone's screen to make a ground for the sweating face.
 */
export const toasted = mix(
  250,
  330,
  rect(30, 6, 190, 120, C.white, 24) + rect(70, 96, 110, 24, C.steel, 10) + oval(60, 40, 9, 9, C.red),
  [word('烘手机', { size: 44, color: C.navy }), 130, 54],
  line('M90 134v30M125 134v40M160 134v30', C.orange, 9),
  [e('mobile-phone'), 125, 242, 140],
  rect(82, 190, 86, 96, C.sky, 8),
  [faceOf('hot'), 125, 236, 84],
);

// The queue
export const dancer = doll('man', { hair: 'crew', wear: 'hoodie', arms: ['lap', 'lap'], mood: 'nervous' });
export const knocker = doll('aunt', { arms: ['fist', 'hip'], mood: 'angry' });
export const cleaner = doll('granny', {
  wear: 'apron',
  arms: ['hip', 'down'],
  holds: { right: 'bucket' },
  mood: 'speechless',
});
/**
 * The legs and noodles come before the cup, which hides the legs' upper ends and the noodles'
 * lower edge behind its rim.
 */
export const noodles = mix(
  220,
  290,
  line('M70 220L50 270M150 220L170 270', C.ink, 12),
  line('M36 62q13-34 26 0t26 0t26 0t26 0t26 0t20 0M48 40q13-30 26 0t26 0t26 0t26 0t20 0', '#ffd98a', 13),
  path('M34 76H186L166 232H54z', C.red) + rect(24, 64, 172, 24, C.white, 10),
  [word('泡面', { size: 50, color: C.yellow }), 110, 118],
  [faceOf('nervous'), 110, 186, 96],
  [e('roll-of-paper'), 190, 206, 80],
);
/**
 * He goes in as plain drawing at his own scale, so the instrument can be placed by his
 * coordinates. The sheet is 340 wide because the bell reaches out to 336.
 */
export const bandsman = mix(
  340,
  450,
  doll('uncle', { wear: 'waiter', arms: ['hold', 'hold'], mood: 'chew1' }).svg,
  line('M150 222Q110 250 120 330T200 360T250 250V170', C.amber, 26) + line('M160 280v56M186 280v56', C.oak, 12),
  path('M232 210Q232 130 196 90H336Q272 130 268 210z', C.amber) +
    oval(266, 90, 70, 20, C.yellow) +
    oval(266, 90, 48, 11, C.oak),
);

// The washstand
const washer = (look: Partial<Look>): Doll => doll('man', { arms: ['hold', 'hold'], ...look });
/**
 * Their order is that of backs. The reflections hold just the first and the third, since the
 * elder's is drawn separately.
 */
const [student, elder, miss] = [
  washer({ hair: 'spiky', wear: 'tracksuit' }),
  washer({ hair: 'bald', wear: 'tee', colors: [C.orange], build: 'stout' }),
  washer({ hair: 'bun', hairColor: '#6b4433', wear: 'sweater', lashes: true }),
];
/**
 * At 270 the figure is wider than its sheet of 240, so the crop takes 15 off each side, as the
 * edge of a mirror would.
 */
const reflected = (who: Art): Art => cropped(mix(240, 270, [who, 120, 166, 270]));
/**
 * Both arms hang down here, in place of the raised ones that washer gives for the mirror.
 */
const fromBehind = (who: Doll): Art => cropped(mix(300, 330, who.as({ facing: 'back', arms: ['down', 'down'] }).svg));
export const reflections = [reflected(student), reflected(miss.as({ mood: 'happy' }))] as const;
export const backs = [fromBehind(student), fromBehind(elder), fromBehind(miss)] as const;
/**
 * Belongs to the second of backs: the bald, stout elder sees himself slim and curly. It has the
 * same size as the other reflections, so it fits the mirror just as they do.
 */
export const flattered = reflected(elder.as({ hair: 'curly', build: 'slim', arms: ['hold', 'chin'], mood: 'wink' }));
/**
 * Shared by the plain tap and the dragon, which have the same size, so both stand on the same
 * foot.
 */
const pipe = rect(76, 80, 28, 90, C.silver) + rect(56, 160, 68, 18, C.steel, 6);
export const tap = art(
  180,
  180,
  pipe + line('M90 90Q90 56 56 60T30 104', C.silver, 26) + line('M90 56V30M70 28h40', C.silver, 12),
);
/**
 * Turns the emoji to metal: white and the two dark tones stay, other colours that begin with #00
 * become silver, and the rest steel. Black begins with #00 too, so it has to be tested first. The
 * water falls at x = 28, close to where the spout of the plain tap ends.
 */
export const dragon = mix(
  180,
  180,
  pipe,
  [
    repaint(e('dragon-face'), (color) =>
      ['#ffffff', '#212121', '#000000'].includes(color) ? color : color.startsWith('#00') ? C.silver : C.steel,
    ),
    82,
    62,
    130,
  ],
  line('M28 100v66', C.blue, 10),
);
/**
 * The belt sags from 136 at its ends to 156 in the middle. Its eight marks follow it with half a
 * sine wave, as 8 times 0.39 is nearly pi: the first begins at about 143.6, the fourth at 149.8
 * and the last at 143.7.
 */
const fat = mix(
  270,
  210,
  rect(10, 20, 250, 180, '#ff9ad0', 74) +
    path('M30 90Q40 34 110 32', 'none', { stroke: light(0.7), 'stroke-width': 12, 'stroke-linecap': 'round' }) +
    path('M14 136Q135 176 256 136', 'none', { stroke: C.yellow, 'stroke-width': 18 }) +
    line(
      many(8, (i) => `M${40 + i * 27} ${142 + Math.sin((i + 0.5) * 0.39) * 8}v12`),
      C.ink,
      4,
    ),
  [faceOf('chew2'), 135, 90, 120],
  [e('bubbles'), 226, 36, 70],
);
/**
 * The dish is painted over the lower edge, so the bar seems to sit in it.
 */
export const soap = mix(220, 170, [fat, 110, 76, 190], oval(110, 156, 106, 12, C.steel));

export const cover = photo(
  '#c5e8e4',
  [door(0, ''), 200, 140, 110],
  [dancer, 110, 160, 150],
  [e('roll-of-paper'), 46, 60, 44],
);
