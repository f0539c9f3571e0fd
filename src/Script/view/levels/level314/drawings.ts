/*
 * Draws the office tower and the people and props that fill its four storeys. Small helpers carry
 * the repeated work: `pane` and `storey` build the walls, `atDesk` and `atTable` put a person
 * behind furniture, and the exported pictures are composed from these. Parts are painted in the
 * order given, so the order decides what hides what. The exported floor heights serve both the
 * tower and the level's layout, which keeps people standing on the painted floors.
 */
import {
  type Art,
  art,
  boss,
  C,
  computer,
  dark,
  doll,
  emoji as e,
  faceOf,
  fit,
  type Look,
  light,
  line,
  many,
  mix,
  nerd,
  oval,
  type Part,
  photo,
  put,
  rect,
  stand,
  whiteboard,
  wok,
  word,
} from '#art/kit/index.ts';

/** Where the storeys' floors lie, from the top one down. */
export const [BOSS, DESKS, MEETING, CANTEEN] = [440, 10, -420, -850];

/**
 * The buildings stand 50 apart and are 44 wide, so a pane 300 wide gets six and the last ends at 6
 * + 250 + 44 = 300, flush with the glass. Their heights run from 30 to at most 79, so a wide pane
 * has to be taller than that or roofs will poke out.
 */
const pane = (x: number, y: number, w: number, h: number): string =>
  rect(x - 8, y - 8, w + 16, h + 16, C.white, 8) +
  rect(x, y, w, h, '#9fd3f7') +
  oval(x + w * 0.3, y + 26, 34, 11, C.white) +
  many(Math.floor(w / 50), (i) =>
    rect(x + 6 + i * 50, y + h - 30 - ((i * 37) % 50), 44, 30 + ((i * 37) % 50), '#7fb2de'),
  ) +
  rect(x + w / 2 - 4, y, 8, h, C.white);
/**
 * Turns a floor height, counted upwards from the middle, into picture coordinates, counted
 * downwards: the floor lies at 900 - `floor`. For `BOSS` = 440 that is 460, and its slab covers
 * 452 to 486, just where the wall of `DESKS` begins (496 - 10). `more` uses coordinates of the
 * whole tower, not of the storey.
 */
const storey = (floor: number, wall: string, dado: string, more: string): string =>
  rect(0, 496 - floor, 1500, 404, wall) +
  rect(0, 790 - floor, 1500, 110, dado) +
  rect(0, 496 - floor, 1500, 16, dark(0.14)) +
  more +
  rect(0, 892 - floor, 1500, 34, '#55608a');
/** The firm's house, cut open. */
export const tower = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#55608a') +
    storey(BOSS, '#f6dfb5', '#ecc795', '') +
    storey(DESKS, '#d5e8f5', '#aec8e2', pane(70, 520, 300, 110) + pane(1130, 520, 300, 110)) +
    storey(MEETING, '#dcefdc', '#a9d2b6', '') +
    storey(
      CANTEEN,
      '#ffe1d2',
      '#f2b59c',
      line(
        many(15, (i) => `M${i * 100} 1640v102`),
        light(0.5),
        5,
      ) + pane(830, 1380, 250, 110),
    ) +
    rect(0, 0, 26, 1800, '#55608a') +
    rect(1474, 0, 26, 1800, '#55608a'),
);

// The boss's floor
export const chief = boss.as({ arms: ['point', 'hip'], mood: 'proud' });
export const listener = nerd.as({ mood: 'dazzled', arms: ['hold', 'hold'] });
/**
 * The 22 toppings follow a spiral of 2.4 radians a step. The last lies 14 + 21 * 3 = 77 from the
 * middle, right at the rim of the butter-coloured oval, so more toppings would run over it.
 */
const pancake = mix(
  300,
  240,
  oval(150, 150, 104, 86, C.oak),
  oval(150, 144, 96, 78, C.amber),
  oval(150, 142, 76, 60, C.butter),
  many(22, (i) =>
    oval(
      150 + Math.cos(i * 2.4) * (14 + i * 3),
      142 + Math.sin(i * 2.4) * (10 + i * 2.3),
      6,
      4,
      i % 3 ? C.oak : C.green,
    ),
  ),
  oval(246, 104, 28, 28, '#fbfcff') + oval(222, 78, 22, 22, '#fbfcff'),
  [word('年终奖', { size: 60, color: C.red }), 150, 26],
);
export const promise = mix(340, 380, line('M90 280L60 374M250 280L280 374', C.steel, 12), [
  whiteboard(pancake, { w: 340, h: 310 }),
  170,
  155,
]);
/**
 * The man comes after the horse so that his hand lies on top of it, and the three rose strokes
 * mark the pat.
 */
export const flattery = mix(
  440,
  330,
  [e('horse'), 150, 194, 300],
  [e('necktie'), 84, 170, 70, 8],
  [e('sunglasses'), 62, 96, 66, -10],
  [doll('man', { wear: 'shirt', hair: 'slick', arms: ['grab', 'thumb'], mood: 'love' }), 345, 168, 220],
  line('M236 160l-10-24M260 152l2-26M214 174l-20-14', C.rose, 8),
);
/**
 * Also stands plain on either side of the drumstick cup, so a change here keeps all three trophies
 * alike.
 */
export const cup = e('trophy');
/**
 * The cup is painted over the end of the leg, which makes the leg stick out of it. At 112 wide on
 * a canvas of 180 it matches the plain cups when the level shows this picture 180 wide.
 */
export const drumstickCup = mix(180, 170, [e('poultry-leg'), 90, 50, 74, -80], [cup, 90, 116, 112]);

// The desks
const mouse = oval(280, 240, 24, 13, C.lilac);
/** Somebody at work; what else there is lies before the desk. */
const atDesk = (who: Art, ...more: (Part | string)[]): Art =>
  mix(
    340,
    350,
    rect(112, 150, 136, 110, C.navy, 30),
    stand(who, 180, 352, 240),
    rect(10, 262, 320, 88, '#e9edf5', 6) +
      rect(220, 276, 94, 26, dark(0.08), 6) +
      rect(220, 312, 94, 26, dark(0.08), 6),
    rect(0, 250, 340, 18, C.oak, 8),
    stand(computer(), 62, 252, 124),
    ...more,
  );
/**
 * `as const` keeps the two arm names as literal types; without it they would widen to `string[]`
 * when spread into a look.
 */
const typing = { arms: ['give', 'give'] } as const;
/**
 * `atDesk` paints the desk after the worker, so whatever of the figure falls behind the desk front
 * is hidden, and adds the extras last, on top of the desk.
 */
export const clerk = atDesk(doll('woman', { ...typing, hair: 'bob', wear: 'blazer', mood: 'bored' }), mouse);
export const veteran = atDesk(
  doll('man', { ...typing, hair: 'balding', on: ['square'], wear: 'shirt', mood: 'sleepy' }),
  mouse,
);
/**
 * The fish takes the place of the mouse, and the skin-coloured oval comes after it as the hand
 * resting on top.
 */
export const loafer = atDesk(
  doll('man', { ...typing, hair: 'messy', wear: 'hoodie', mood: 'smug' }),
  [e('fish'), 284, 226, 104, 0, true],
  oval(268, 204, 19, 13, C.skin),
);
/**
 * The canvas of 300 by 450 is shrunk to 240 wide by `atDesk`, so face and crown must stay in its
 * upper part to clear the desk.
 */
export const rollKing = atDesk(
  mix(300, 450, [e('roll-of-paper'), 160, 226, 220], [faceOf('angry'), 126, 230, 110], [e('crown'), 138, 96, 110, -6]),
  mouse,
);
/**
 * Leaves out `typing` because one arm is raised as a fist. The tube is painted before the bag, so
 * its upper end disappears behind it.
 */
export const keyedUp = atDesk(
  doll('man', { hair: 'spiky', wear: 'shirt', arms: ['give', 'fist'], mood: 'shout' }),
  line('M326 250V16H290v14', C.steel, 7),
  line('M290 110Q300 210 236 214', C.red, 6),
  rect(252, 26, 76, 92, C.white, 18) + rect(258, 44, 64, 68, C.red, 14),
  [e('chicken'), 290, 74, 62],
);
/**
 * Sheets are piled from the bottom up, 14 apart, each shifted by 0 to 11. The widest shift ends at
 * 11 + 78 = 89, just inside the canvas of 90.
 */
export const papers = art(
  90,
  130,
  many(9, (i) => rect((i * 7) % 12, 116 - i * 14, 78, 12, i % 4 ? C.white : C.butter, 3)),
);

// The meeting
export const slump = whiteboard(
  mix(300, 200, line('M10 10V190H290', C.navy, 6), line('M26 40L90 60L140 44L200 130L280 180', C.red, 12), [
    word('谁干的？', { size: 56, color: C.navy }),
    200,
    4,
  ]),
  { w: 380, h: 270 },
);
export const manager = doll('aunt', { wear: 'blazer', on: ['square'], arms: ['hip', 'point'], mood: 'furious' });
export const thrower = mix(
  330,
  340,
  [doll('man', { wear: 'suit', arms: ['behind', 'cheer'], mood: 'cheeky' }), 85, 176, 220],
  [wok(), 250, 70, 160, -24],
  line('M176 130q14 6 30-6M182 154q26 6 48-16', C.steel, 7),
);
/**
 * The pan goes behind the man and the two straps go over his chest, so both orders matter for it
 * to look carried.
 */
export const scapegoat = mix(
  260,
  330,
  line('M170 150L240 76', C.walnut, 20),
  oval(130, 222, 116, 104, C.ink) + oval(130, 222, 98, 86, '#5a4650'),
  [
    doll('man', { wear: 'tee', colors: [C.orange], hair: 'bowl', arms: ['fist', 'fist'], mood: 'wronged' }),
    122,
    166,
    220,
  ],
  line('M102 200v46M142 200v46', C.butter, 7),
);
/**
 * The string runs 4 units into the note, leaving no gap. The words are fitted into 102 by 44, a
 * margin of 7 and 6 inside the paper.
 */
export const stoodUp = mix(
  330,
  380,
  pane(110, 14, 206, 220),
  [e('dove'), 246, 78, 130, 0, true],
  line('M246 112v26', C.red, 4),
  rect(190, 134, 116, 56, C.paper, 8),
  fit(word('改天约', { color: C.red }), 248, 162, 102, 44),
  [
    doll('woman', { hair: 'ponytail', wear: 'blazer', colors: [C.violet], arms: ['down', 'cheer'], mood: 'wink' }),
    96,
    216,
    220,
  ],
);

// The canteen
export const cook = doll('uncle', {
  wear: 'chef',
  hat: 'chef',
  arms: ['hip', 'raise'],
  holds: { right: 'ladle' },
  mood: 'evil',
});
/**
 * Squid and face come before the wok, which hides their lower part; the necktie comes last and
 * hangs in front.
 */
export const sacked = mix(
  270,
  250,
  [e('fire'), 80, 222, 56],
  [e('fire'), 140, 222, 60],
  [e('squid'), 112, 86, 160, 8],
  [faceOf('cry'), 116, 72, 76],
  [wok(), 140, 166, 250],
  [e('necktie'), 116, 146, 62],
);
const diner = (kind: 'man' | 'woman', look: Partial<Look>): Art => {
  // `look` is spread last, so a diner may replace the default arms.
  const who = doll(kind, { arms: ['hold', 'hold'], ...look });
  return art(200, 250, put(who, 100, 140, 230));
};
/** They sit behind the table, which hides their legs. */
const atTable = (who: Art, food: Part): Art =>
  mix(200, 330, [who, 100, 146], rect(0, 244, 200, 18, C.paper) + rect(0, 262, 200, 68, C.jade), food);
export const noodles = atTable(diner('man', { hair: 'crew', wear: 'sweater', mood: 'chew1' }), [
  e('steaming-bowl'),
  100,
  216,
  76,
]);
export const rice = atTable(diner('woman', { hair: 'bun', wear: 'shirt', mood: 'happy' }), [
  e('curry-rice'),
  100,
  222,
  80,
]);
export const gossip = atTable(diner('woman', { hair: 'wavy', wear: 'striped', facing: 'left', mood: 'suspicious' }), [
  e('watermelon'),
  100,
  210,
  96,
  -30,
]);
/**
 * `side` is -1 or 1 and pushes the shoe outwards. For x = 72 and -1 the shoe sits at 66 and the
 * buckle at 58; x = 128 and 1 mirrors this around the middle, 100. The foot is wider than the
 * shoe, which makes the shoe look too small.
 */
const bigFoot = (x: number, side: number): string =>
  oval(x, 300, 28, 22, '#ff9d8e') +
  oval(x + side * 6, 323, 21, 11, C.red) +
  rect(x + side * 6 - 22, 329, 44, 6, C.ink, 3) +
  oval(x + side * 14, 316, 6, 5, C.yellow);
export const pinched = mix(
  200,
  335,
  [doll('man', { wear: 'suit', colors: [C.steel], hair: 'neat', arms: ['flop', 'flop'], mood: 'cry' }), 100, 158, 220],
  bigFoot(72, -1) + bigFoot(128, 1),
  line('M22 290l-12-12M178 290l12-12M40 278l-4-16M160 278l4-16', C.red, 5),
);

/**
 * Uses only the sleepy worker and the papers, neither of them an answer, so the cover gives
 * nothing away.
 */
export const cover = photo(
  '#aec8e2',
  pane(170, 44, 96, 70),
  [e('six-oclock'), 60, 60, 50],
  [veteran, 140, 146, 210],
  [papers, 248, 160, 50],
);
