/*
 * Draws an examination hall as three sloping rows of cells, and the people and things that go into
 * it. The slope ties everything together: the rows are sheared by it, the exported row functions
 * give the desk height at any x, and the figures are cut off along the same angle. Most candidates
 * start from one robed student, who is placed behind the desk edge with a sheet of paper, then
 * given whatever marks him as honest or cheating. Heights exported for placing count upwards,
 * while coordinates inside the drawings count downwards.
 */
import {
  type Art,
  bowl,
  C,
  centred,
  clip,
  cropped,
  type Doll,
  dark,
  doll,
  emoji as e,
  fit,
  gourd,
  type Kind,
  type Look,
  line,
  type Mood,
  many,
  mix,
  move,
  oval,
  type Part,
  paper,
  path,
  photo,
  pine,
  printer,
  put,
  rect,
  sign,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';
import { payCode } from '#script/view/kinds/FindPicture/parts/drawings.ts';

/**
 * Shared by the hall, the robes and the cover, so a change of colour here shows in all three.
 */
const [INK, WASH, PAPER] = ['#41454d', '#9b9d9c', '#eee6d3'];
/** The rows of cells fall to the right by so much. */
const SLOPE = 0.17;
/**
 * Gives a row's height as a function of x, with y counted upwards. For the back row, falling(250)
 * gives about 349 at x -584, 250 in the middle and about 151 at x 584.
 */
const falling = (middle: number) => (x: number) => middle - x * SLOPE;
/** How high the desks of each row are at x. */
export const [BACK, MIDDLE, FRONT] = [falling(250), falling(-220), falling(-690)];
/**
 * Adds 0.17 of x to y and leaves x alone, so upright walls stay upright while the desks fall to
 * the right. It must use the same SLOPE as falling, or the people would drift off their desks.
 */
const sheared = (svg: string): string => `<g transform="matrix(1 ${SLOPE} 0 1 0 0)">${svg}</g>`;

/**
 * Drawn unsheared around its own x, with the desk's top edge close to y 0. The name sits left of
 * the cell, but not beyond -696: for the first cell at -584 the sum would be -730, too near the
 * hall's edge at -750.
 */
const cell = (x: number, name: string): string =>
  rect(x - 128, -290, 256, 360, '#b9b5a8') +
  path(`M${x - 128} -290h50V20l-50 50z`, '#8f8d86') +
  rect(x - 128, -290, 256, 30, dark(0.18)) +
  rect(x - 128, -6, 256, 30, '#8a6f56') +
  rect(x - 128, 24, 256, 46, '#6b5646') +
  fit(word(name, { font: 'brush', color: INK }), Math.max(x - 146, -696), -220, 34, 40);
/**
 * Draws one cell for each character of names, 292 apart, so five characters starting at -584 end
 * at 584. The desk height is negated because it counts upwards and the drawing counts downwards.
 * The shear comes before the move, so the slope turns about x 0, where desk is measured.
 */
const row = (desk: number, first: number, names: string): string =>
  move(
    sheared(
      rect(-750, -300, 1500, 376, '#f7f2e4') +
        many(names.length, (i) => cell(first + i * 292, names.charAt(i))) +
        rect(-750, -366, 1500, 72, '#666b73') +
        line(
          many(44, (i) => `M${-750 + i * 35} -298l24-64`),
          INK,
          7,
        ) +
        rect(-750, -374, 1500, 14, INK) +
        rect(-750, 76, 1500, 14, dark(0.14)),
    ),
    0,
    -desk,
  );
/** The tower from which the whole hall is watched. */
const tower = many(2, (i) =>
  move(
    rect(-96, -96, 192, 130, '#a8483c') +
      many(3, (n) => rect(-78 + n * 56, -62, 44, 50, '#5a3a36', 4)) +
      path('M-156-104q60 8 86-34H70q26 42 86 34-20 30-66 28H-90q-46 2-66-28z', INK),
    0,
    -i * 112,
    1 - i * 0.22,
  ),
);
/** Three rows of examination cells, in ink on paper. */
export const hall = cropped(
  centred(
    1500,
    1800,
    rect(-750, -900, 1500, 1800, PAPER),
    path('M-300-600Q-120-940 20-780T300-800 750-760V-400z', '#d2d0c4'),
    path('M-750-700Q-560-920-400-790T0-690 750-640V-300z', '#b8bab3'),
    oval(-140, -820, 42, 42, '#d9705c'),
    [pine('#6f7d74'), -670, -790, 130],
    [pine('#87938a'), -560, -760, 110],
    [pine('#87938a'), 250, -650, 120],
    [pine('#6f7d74'), 560, -620, 140],
    [pine('#87938a'), 670, -590, 120],
    move(tower, 40, -640),
    line('M330-800q16-18 30 0 14-18 30 0M420-836q14-16 26 0 12-16 26 0M450-776q12-14 22 0 10-14 22 0', INK, 5),
    row(BACK(0), -584, '天地玄黄宇'),
    row(MIDDLE(0), -584, '宙洪荒日月'),
    row(FRONT(0), -584, '盈昃辰宿列'),
    line(
      many(5, (i) => `M${-700 + i * 170} ${770 + i * 28}l110 19`),
      WASH,
      5,
    ),
  ),
);

/**
 * The look passed in is spread last and replaces whole properties: giving arms sets both arms
 * anew, and hat: null takes the scholar's hat away.
 */
const student = (look: Partial<Look>, kind: Kind = 'man'): Doll =>
  doll(kind, { wear: 'robe', colors: ['#dfe3e0', INK, INK], hat: ['scholar', INK], arms: ['hold', 'give'], ...look });
/**
 * The sheet drops 19 over a width of 110, close to the slope of the desks, so it seems to lie flat
 * on them. The cut in sitting falls 51 over 300 for the same reason.
 */
const sheet = path('M70 322l110 19-16 26-110-19z', C.paper) + line('M92 332l-8 14M114 336l-8 14M136 340l-8 14', INK, 4);
/** Somebody in his cell, cut off by the desk; and what he has brought. */
const sitting = (who: Art, ...more: (Part | string)[]): Art =>
  mix(300, 370, clip(path('M0 0H300V356L0 305z', '#000'), put(who, 150, who.h / 2 - 14)), sheet, ...more);
/**
 * Drawn in the coordinates of sitting's 300 by 370 box, so it fits any candidate without being
 * placed again.
 */
const brush = line('M250 310l14-84', C.walnut, 8) + path('M243 306l14 3-11 28z', INK);
/**
 * The kind has to reach both the doll and the choice of extras, as the long extra is meant for a
 * grandpa alone. Further parts are painted after the brush and so lie over it.
 */
export const honest = (mood: Mood, kind: Kind = 'man', ...more: Part[]): Art =>
  sitting(student({ mood, on: kind === 'grandpa' ? ['long'] : [] }, kind), brush, ...more);
/**
 * Goes through honest, so he keeps the brush and gets the grandpa's extra.
 */
export const dozing = honest('asleep', 'grandpa');
/**
 * Takes no brush, since both hands are at the head. The level uses him as its decoy.
 */
export const despairing = sitting(student({ mood: 'cry', arms: ['head', 'head'] }));
/**
 * The phone is painted after the figure, so it lies over the hand at the ear; the two arcs to its
 * right stand for the ringing.
 */
export const calling = sitting(
  student({ mood: 'talk1', arms: ['mouth', 'ear'] }),
  [e('mobile-phone'), 232, 172, 104, 12],
  line('M256 104q14 0 20 16M258 84q28 2 38 32', C.jade, 6),
);
/**
 * The metal head is painted over an ordinary student's face, so the doll underneath needs no
 * change. The eyes at 120 and 180 are even about 150, the middle of the box and of the visor.
 */
export const robot = sitting(
  student({}),
  rect(72, 104, 156, 130, '#b4bcc6', 24) + rect(56, 146, 188, 40, '#7d8794', 10) + rect(86, 130, 128, 52, INK, 16),
  oval(120, 156, 14, 14, '#6ff0e0') +
    oval(180, 156, 14, 14, '#6ff0e0') +
    line('M116 200v18M138 200v18M160 200v18M182 200v18', INK, 7),
  brush,
);
/**
 * Asleep with crossed arms and without a brush: the printer beside him is what gives him away.
 */
export const printing = sitting(student({ mood: 'asleep', arms: ['cross', 'cross'] }), stand(printer(), 206, 362, 170));
/**
 * The nine keys fill a grid of three columns 27 apart and three rows 21 apart. The last, i = 8,
 * falls at column 2 and row 2, that is at 16, 39, and is the orange one. Everything is drawn
 * around the calculator's own middle, so the whole can be tilted by 8 at once.
 */
export const reckoning = sitting(
  student({ mood: 'smug', on: ['moustache'] }),
  move(
    rect(-48, -62, 96, 124, INK, 10) +
      rect(-40, -54, 80, 44, '#bfe0b0', 4) +
      fit(word('985', { font: 'digits' }), 0, -32, 76, 42) +
      many(9, (i) => rect(-38 + (i % 3) * 27, -3 + Math.floor(i / 3) * 21, 22, 16, i === 8 ? C.orange : C.silver, 4)),
    226,
    292,
    1,
    8,
  ),
);
/**
 * The hat is removed so that the topknot and the drive stuck through it can be seen. Plug and body
 * overlap by 4, from -44 to -40, which leaves no gap between them when the group is tilted.
 */
export const pinned = sitting(
  student({ hat: null, hair: 'topknot', mood: 'wink' }),
  move(
    rect(-90, -19, 50, 38, C.silver, 3) +
      rect(-80, -11, 10, 8, INK) +
      rect(-80, 4, 10, 8, INK) +
      rect(-44, -25, 140, 50, C.blue, 12) +
      fit(word('8G', { color: C.white, font: 'text' }), 26, 0, 124, 50),
    156,
    48,
    1,
    -8,
  ),
  brush,
);
/**
 * The camera comes after the stick and covers its upper end.
 */
export const spying = sitting(
  student({ mood: 'suspicious', facing: 'right', arms: ['hold', 'show'] }),
  line('M222 274L268 96', INK, 9),
  [e('camera-with-flash'), 254, 66, 100, 20],
);
/**
 * The box is 100 taller than that of sitting, and the candidate is centred at 285, so he fills 100
 * to 470 and leaves the space above for the drone. A drawing of another height would need a new
 * centre.
 */
export const supplied = mix(
  300,
  470,
  [sitting(student({ mood: 'dazzled', arms: ['hold', 'cheer'] })), 150, 285],
  line('M120 40H280M124 40V20M276 40V20M200 50V110', INK, 7) +
    rect(164, 24, 72, 36, C.white, 14) +
    oval(200, 44, 9, 9, C.red),
  oval(124, 16, 44, 7, C.sky) + oval(262, 16, 38, 7, C.sky),
  [paper('答案', 100, 70, { color: C.red }), 226, 130, 140, -14],
);
/**
 * The foot is painted first and stays upright, while the pan with its rods is tilted by 32 as one
 * group in front of it.
 */
export const dish = mix(
  220,
  200,
  line('M110 110V190M70 194l80 4', INK, 12),
  move(
    oval(0, 0, 92, 56, WASH) +
      oval(0, -8, 86, 46, C.white) +
      line('M-50-8L0-74 50-8', INK, 5) +
      oval(0, -76, 11, 11, C.red),
    104,
    100,
    1,
    32,
  ),
);
/**
 * The payment code and its label are both centred on 294, the middle of the green card that spans
 * 204 to 384.
 */
export const examiner = mix(
  390,
  450,
  [
    doll('uncle', {
      wear: 'official',
      colors: ['#a8483c'],
      hat: 'official',
      arms: ['eyes', 'show'],
      on: ['curled'],
      mood: 'greedy',
    }),
    150,
    227,
  ],
  rect(204, 200, 180, 214, C.jade, 10),
  [payCode, 294, 276, 130],
  fit(word('看不见', { color: C.white }), 294, 378, 168, 56),
);
/** The tutors on the roof, at the other end of the line. */
export const helpers = mix(
  460,
  270,
  clip(
    path('M0 0H460V270L0 192z', '#000'),
    put(
      doll('grandpa', {
        wear: 'robe',
        hat: 'headphones',
        on: ['long'],
        arms: ['hold', 'raise'],
        holds: { right: 'book' },
        mood: 'shout',
      }),
      100,
      130,
      210,
    ) +
      put(
        doll('woman', {
          wear: 'blazer',
          hat: 'graduate',
          on: ['glasses'],
          arms: ['hip', 'ear'],
          holds: { right: 'phone' },
          mood: 'talk1',
        }),
        360,
        176,
        210,
      ),
  ),
  [tag('选C！', C.red, { font: 'text' }), 234, 184, 160, 10],
);
/**
 * An ordinary notice, which the level hangs among the things that are not finds.
 */
export const warning = sign('严禁夹带', INK, { font: 'brush' });
/**
 * The thing is painted last and hides the lower end of its string. Its width is given separately,
 * because the pictures have different proportions but share a box of 80 by 130.
 */
const onNail = (thing: Art, width: number): Art =>
  mix(80, 130, line('M40 8V56', INK, 3), oval(40, 8, 5, 5, INK), [thing, 40, 80, width]);
/** What candidates may bring for their three days: to hang on the wall, and to stand on the desk. */
export const HUNG = [
  onNail(e('basket'), 74),
  onNail(gourd(), 54),
  onNail(e('red-paper-lantern'), 80),
  onNail(e('garlic'), 62),
];
/**
 * The level picks from both lists by remainder of their length, so things may be added or removed
 * freely as long as neither list becomes empty.
 */
export const STOOD = [e('candle'), bowl(), e('teapot'), e('amphora'), e('tangerine')];
/**
 * The red ink stick is painted over the slab and rises above its top edge.
 */
export const inkstone = mix(
  70,
  40,
  rect(2, 8, 66, 30, INK, 8),
  oval(30, 21, 20, 8, '#16181c'),
  rect(50, 0, 10, 24, '#8a3b2c', 2),
);
export const usher = doll('uncle', {
  wear: 'servant',
  colors: [INK],
  hair: 'topknot',
  arms: ['hip', 'show'],
  holds: { right: 'lantern' },
  mood: 'suspicious',
});

/**
 * Builds a single upright cell instead of cutting one out of the hall. The wall and desk colours
 * are repeated from cell by hand, so a change there has to be made here too.
 */
export const cover = photo(
  PAPER,
  rect(50, 50, 200, 200, '#b9b5a8'),
  rect(18, 30, 264, 30, INK),
  rect(50, 210, 200, 40, '#8a6f56'),
  [honest('thinking'), 150, 142, 146],
);
