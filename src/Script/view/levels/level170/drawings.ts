/*
 * Draws the staircase hall and everything found in it: the gallery's portraits and objects, the
 * things on and below the stairs, and the figures on the floor. Small helpers give the figures a
 * common look: sheet makes a covered body, hand its hands, portrait a frame and screen a
 * television picture. Parts are painted in the order written, so what comes later covers what
 * comes before. Pictures that show two states of one thing, such as crock and potter, nothing and
 * something, or cloth and drawn, have equal sizes, so one can replace the other without a shift.
 */
import {
  type Art,
  art,
  C,
  clip,
  cobweb,
  cracks,
  dark,
  doll,
  emoji as e,
  faceOf,
  faded,
  hole,
  landlady,
  light,
  line,
  type Mood,
  many,
  mix,
  moonWindow,
  oval,
  type Part,
  paper,
  path,
  photo,
  put,
  rect,
  silhouette,
  stool,
  word,
} from '#art/kit/index.ts';

/** Where the gallery's floor lies, and the foot of the wall below it. */
export const [GALLERY, HALL] = [350, -350];

/**
 * Counts the treads and the posts of the banister alike. Each step goes 100 right and 82 up, so
 * the last one starts at 1168 - 7 * 82 = 594, just under the gallery's boards. The slopes behind
 * and below are drawn with fixed points and don't follow this number. Measured from the middle of
 * the 1800 high hall, GALLERY and HALL are its y = 550 and 1250, the boards and the top of the
 * floor.
 */
const STEPS = 8;
/** Rent day in the staircase hall. */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1250, '#51427e') + many(15, (i) => rect(i * 100, 0, 46, 1250, light(0.04))),
  rect(0, 1080, 1500, 170, '#3f3366') + rect(0, 1070, 1500, 14, '#6a5a96'),
  rect(0, 1250, 1500, 550, '#6f5670') +
    line(
      many(13, (i) => `M${i * 125} 1254L${i * 190 - 390} 1800`),
      dark(0.2),
      5,
    ),
  path('M470 1250L1270 590H1500V1250z', '#352a58'),
  many(
    STEPS,
    (i) =>
      rect(420 + i * 100, 1168 - i * 82, 190, 84, '#7d5560') +
      rect(408 + i * 100, 1162 - i * 82, 130, 18, '#b98a7c', 6),
  ),
  path('M540 1250L1350 590H1440L630 1250z', '#5d3d4e'),
  many(STEPS, (i) => rect(462 + i * 100, 1030 - i * 82, 14, 134, '#3a2a4c')) +
    line('M440 1054L1060 546', '#3a2a4c', 22),
  rect(0, 430, 1500, 16, '#3a2a4c') + many(30, (i) => rect(14 + i * 50, 440, 14, 110, '#3a2a4c')),
  rect(0, 546, 1500, 22, '#b98a7c') + rect(0, 568, 1500, 34, '#5d3d4e') + rect(0, 602, 1500, 18, dark(0.25)),
  rect(0, 0, 1500, 60, '#3a2a4c'),
  [moonWindow(), 1290, 230, 310],
  [faded(cobweb(), 0.35), 110, 690, 170],
  [faded(cobweb(), 0.35), 1410, 700, 170, 90],
  oval(760, 1640, 470, 130, 'rgba(255,217,138,0.2)') + oval(760, 1640, 330, 86, 'rgba(255,217,138,0.16)'),
);

/** A sheet with somebody under it, 200 wide. */
const sheet = (mood: Mood, color = '#f4f1ff', pattern = '') => {
  // The wavy hem has control points at y = 250, but the curve itself turns at about 236, inside
  // the height of 240.
  const cloth =
    'M14 226Q4 60 44 28Q100-14 156 28Q196 60 186 226Q170 246 150 222Q126 250 100 224Q74 250 50 222Q30 246 14 226';
  // The outline is used twice, as the clip and as the coloured cloth, so a pattern or the shade at
  // the right can't spill over the edge. The face is laid on last, outside the clip.
  return mix(
    200,
    240,
    clip(
      path(cloth, '#000'),
      path(cloth, color) + pattern + path('M150 20Q210 70 186 240H150Q176 120 150 20', dark(0.08)),
    ),
    [faceOf(mood), 100, 100, 140],
  );
};
/**
 * The default colour is that of sheet; a figure with a sheet of another colour has to pass the
 * same one here, or its hands won't match.
 */
const hand = (x: number, y: number, color = '#f4f1ff') => oval(x, y, 19, 16, color) + oval(x, y + 5, 13, 8, dark(0.07));
/**
 * Shared by the hands and bodies of potter, coward and mole.
 */
const icy = '#d6e9ff';

// The gallery
const portrait = (who: Art, ...more: (Part | string)[]): Art =>
  mix(
    190,
    230,
    rect(0, 0, 190, 230, C.oak, 8) + rect(14, 14, 162, 202, '#8fa3a8'),
    clip(rect(14, 14, 162, 202, '#000'), mix(190, 230, [who, 95, 160, 220], ...more).svg),
  );
export const forefather = portrait(doll('grandpa', { on: ['goatee'], mood: 'idle' }));
export const foremother = portrait(doll('granny', { mood: 'idle' }));
/**
 * The tongue is an extra part of the portrait, so it is painted over the figure and cut by the
 * same opening of the frame.
 */
export const grimace = portrait(
  doll('ghost', { hair: 'bun', wear: 'tang', eyes: null, arms: ['cheeks', 'cheeks'], mood: 'cheeky' }),
  rect(82, 152, 26, 58, C.rose, 13) + line('M95 162v30', C.wine, 3),
);
/**
 * Plain markup and not a finished picture, so that crock and potter can set the same pot into
 * their own drawings at the same place.
 */
const pot =
  path('M40 80H190Q226 120 206 170T160 214H70Q30 206 24 170T40 80', '#c2684c') +
  rect(30, 68, 170, 26, '#a8553f', 12) +
  line('M32 140q20-18 42 0t42 0t42 0t42 0', C.butter, 9);
/**
 * The argument is the height of the lid's lower edge; the knob follows 28 above it.
 */
const potLid = (y: number): string => path(`M36 ${y}q79-50 158 0z`, '#a8553f') + oval(115, y - 28, 14, 10, '#a8553f');
/**
 * The lid rests at 70 and is painted first, so the rim, which begins at 68, covers its edge.
 */
export const crock = art(230, 216, potLid(70) + pot);
/**
 * Here the lid is at 38, which is 32 higher than on the closed crock, and the eyes look out of the
 * gap. The head comes before the lid and the pot, so both overlap it; the hands come last and lie
 * on the rim.
 */
export const potter = art(
  230,
  216,
  rect(56, 34, 118, 44, icy, 16) +
    oval(94, 54, 8, 10, C.ink) +
    oval(136, 54, 8, 10, C.ink) +
    potLid(38) +
    pot +
    hand(56, 76, icy) +
    hand(174, 76, icy),
);
export const duet = mix(
  380,
  270,
  [sheet('cry'), 104, 146, 200],
  [e('microphone'), 168, 186, 80, -50],
  path('M236 268Q226 160 290 150T346 268z', C.steel) + oval(290, 226, 26, 40, C.silver),
  [e('wolf'), 290, 110, 150, 14],
  oval(280, 166, 15, 20, C.wine),
  [silhouette(e('musical-notes'), C.butter), 206, 44, 70],
);
/**
 * The twelve marks are one upright bar turned by 30 degrees each around the dial's centre at (100,
 * 92). Where i is a multiple of 3 the mark is 14 long and not 7. The red hand is part of this
 * picture, while the minute hand is a picture of its own.
 */
export const face = art(
  200,
  260,
  path('M30 90Q30 6 100 4T170 90V250H30z', C.walnut) +
    rect(44, 176, 112, 62, C.night, 6) +
    line('M100 150V204', C.amber, 6) +
    oval(100, 210, 16, 16, C.amber) +
    oval(100, 92, 66, 66, C.butter) +
    oval(100, 92, 56, 56, C.paper) +
    many(12, (i) => `<g transform="rotate(${i * 30} 100 92)">${rect(97, 40, 6, i % 3 ? 7 : 14, C.ink, 3)}</g>`) +
    line('M100 92L94 64', C.red, 9) +
    oval(100, 4, 12, 10, C.amber),
);
/**
 * The hub at (12, 54) is the exact middle of the picture, so turning the picture around its centre
 * turns the hand around its hub. The hand fills the upper half; the dot at y = 104 puts something
 * into the lower half, too faint to be seen.
 */
export const minuteHand = art(
  24,
  108,
  line('M12 54V10', C.ink, 8) +
    path('M4 16L12 0L20 16z', C.ink) +
    oval(12, 54, 9, 9, C.ink) +
    oval(12, 104, 1, 1, 'rgba(0,0,0,0.01)'),
);
const vampire = doll('vampire', { wear: 'pajamas', colors: [C.wine, C.rose], arms: ['hold', 'show'], mood: 'sleepy' });
const bloodTea = e('bubble-tea', { '#f3ad61': C.red, '#8c5543': C.wine, '#fff3d7': C.pink });
/**
 * The sleeper is turned by 180 degrees and so hangs head down; the beam is painted after him and
 * covers the upper end of the figure.
 */
export const hanging = mix(
  240,
  380,
  [vampire, 120, 176, 250, 180],
  [bloodTea, 64, 216, 74, 150],
  rect(40, 0, 160, 16, C.walnut, 8),
  [e('bat'), 196, 300, 64, 160],
);

// The stairs, and what stands below them
export const builder = mix(
  310,
  290,
  [cracks(C.ink, 200), 232, 110, 190],
  [sheet('angry'), 110, 160, 200],
  path('M34 96Q36 20 110 18T186 96Q110 76 34 96', C.amber) +
    rect(98, 14, 24, 66, C.yellow, 10) +
    path('M22 98Q110 66 198 98Q200 110 188 110Q110 84 32 110Q20 110 22 98', C.orange),
  [e('hammer'), 222, 132, 120, 40],
  hand(190, 168),
  [e('collision'), 268, 84, 70],
);
export const coward = mix(
  300,
  250,
  [sheet('terrified', icy), 190, 112, 190],
  hand(130, 164, icy) + hand(250, 164, icy),
  [e('mouse'), 48, 210, 84, 0, true],
);
/**
 * The dark opening is 200 by 166 and the pictures made by screen are 180 by 146, so a centred one
 * leaves a border of 10 all round. The middle of the opening is at (122, 151), not the middle of
 * the set.
 */
export const set = art(
  300,
  270,
  line('M110 50L60 4M190 50L236 6', C.silver, 7) +
    rect(0, 46, 300, 210, C.wood, 22) +
    rect(22, 68, 200, 166, C.ink, 26) +
    oval(260, 104, 18, 18, C.butter) +
    oval(260, 158, 18, 18, C.butter) +
    line('M244 200H276M244 216H276', dark(0.35), 6) +
    rect(40, 250, 40, 18, C.walnut, 5) +
    rect(220, 250, 40, 18, C.walnut, 5),
);
const screen = (inside: string) => art(180, 146, clip(rect(0, 0, 180, 146, '#000', 18), inside));
/**
 * The remainders scatter the flecks without chance: i = 4 lands at 212 % 180 = 32 and 148 % 146 =
 * 2. Both screens therefore show the same snow, and flecks that run over an edge are cut off by
 * screen.
 */
const snow = many(70, (i) => rect((i * 53) % 180, (i * 37) % 146, 16, 7, i % 2 ? C.white : '#6f7391'));
export const nothing = screen(rect(0, 0, 180, 146, '#a9b0cc') + snow);
/**
 * Used as a dark shape in something and in full in clever, so a change of pose shows in both.
 */
const crawler = doll('ghost', { on: ['glasses'], arms: ['grab', 'point'], mood: 'smug' });
export const something = screen(rect(0, 0, 180, 146, '#dfe3f5') + snow + put(silhouette(crawler), 90, 150, 170));
export const clever = mix(
  300,
  250,
  clip(rect(0, 0, 300, 226, '#000'), put(crawler, 150, 214, 300)),
  [e('gear'), 48, 60, 70],
  [e('light-bulb'), 250, 52, 76, 16],
);
export const doorway = art(300, 540, rect(0, 0, 300, 540, C.walnut, 8) + rect(22, 22, 256, 518, C.night));
/**
 * The eyes are separate ovals on top, since the silhouette turns the whole figure into one colour.
 */
export const gone = mix(
  240,
  420,
  [silhouette(doll('zombie'), '#0d0716'), 120, 250, 240],
  oval(102, 142, 9, 11, C.red) + oval(138, 142, 9, 11, C.red),
);
export const cloth = art(
  290,
  470,
  rect(0, 0, 290, 18, C.walnut, 8) +
    path('M8 14H282L276 460Q250 440 226 462Q200 442 172 462Q146 440 118 462Q92 442 64 462Q40 442 14 460z', '#8e3a6b') +
    line(
      many(5, (i) => `M${48 + i * 48} 40q${i % 2 ? 8 : -8} 200 0 390`),
      dark(0.2),
      8,
    ) +
    put(word('闲人\n免进', { font: 'brush', size: 84, color: C.butter }), 145, 190),
);
/**
 * The open state of cloth, with the same rail and size. The fabric narrows from 170 at the top to
 * the tie at y = 288, which leaves the right side free.
 */
export const drawn = art(
  290,
  470,
  rect(0, 0, 290, 18, C.walnut, 8) +
    path('M8 14H170Q150 200 50 300Q60 400 56 460Q34 448 14 460z', '#8e3a6b') +
    line('M40 40Q60 200 30 290M90 40Q90 180 44 290', dark(0.2), 8) +
    rect(10, 288, 52, 20, C.butter, 10),
);
/**
 * The clip ends at y = 286, within the hole, so the figure seems to rise out of it; it starts at
 * -40 to leave room above for the raised arms. The napkin and the bone are painted outside the
 * clip.
 */
export const ghoul = mix(
  320,
  380,
  [hole('#1c0f2b'), 160, 250, 310],
  clip(
    rect(0, -40, 320, 326, '#000'),
    put(
      doll('zombie', { arms: ['raise', 'raise'], holds: { left: 'fork', right: 'knife' }, mood: 'hungry' }),
      160,
      208,
      250,
    ),
  ) +
    path('M122 200Q160 216 198 200L206 276Q160 300 114 276z', C.white) +
    line('M122 200Q160 216 198 200', C.red, 7),
  [e('bone'), 160, 246, 56, 20],
);
export const notice = paper('今日\n收租', 150, 170, { color: C.red });

// The hall
export const collector = landlady.as({ holds: { left: 'lantern' }, arms: ['show', 'give'] });
/**
 * Also the base of mole and of the customer in barber, who change just what they name; a new coat
 * or colour here reaches them too.
 */
export const guard = doll('man', {
  wear: 'guard',
  colors: [C.steel],
  hat: ['cap', C.orange],
  arms: ['hip', 'show'],
  holds: { right: 'magnifier' },
  mood: 'suspicious',
});
/** He helps to search, and has no feet. */
export const mole = mix(
  300,
  450,
  path('M108 350H192Q196 410 150 426Q120 440 84 424Q124 408 108 350', icy),
  clip(rect(0, 0, 300, 366, '#000'), guard.as({ mood: 'wink' }).svg),
);
/**
 * The patches are the sheet's pattern and so are cut by its outline. Each turns around its own
 * middle: the first starts at (30, 150), measures 44 by 40 and turns around (52, 170).
 */
export const poor = mix(
  280,
  270,
  [
    sheet(
      'wronged',
      '#e9e0cf',
      rect(30, 150, 44, 40, '#c58f5c', 4, { transform: 'rotate(-8 52 170)' }) +
        rect(126, 186, 40, 36, '#8fa9c9', 4, { transform: 'rotate(10 146 204)' }) +
        line('M28 158h48M128 194h38', light(0.7), 4),
    ),
    120,
    124,
    210,
  ],
  [e('bowl-with-spoon', {}), 220, 216, 106],
  hand(176, 200),
);
/**
 * The customer has to clear the hat with null and the held things with an empty object, or he
 * would keep the guard's cap and magnifier.
 */
export const barber = mix(
  380,
  340,
  [sheet('happy', '#d8f3e2'), 262, 126, 200],
  [stool(C.oak), 116, 290, 100],
  [
    guard.as({ hat: null, hair: 'balding', posture: 'sit', arms: ['lap', 'lap'], holds: {}, mood: 'asleep' }),
    116,
    170,
    240,
  ],
  [e('razor'), 166, 60, 84, 200],
  hand(194, 90, '#d8f3e2'),
  line('M36 328q14-16 30 0M186 330q14-16 30 0', C.ink, 7),
);
/** Somebody snores in it, as one hears when the lid moves. */
export const inside = mix(
  560,
  230,
  path('M10 30H550L530 120H30z', C.night),
  [e('zzz'), 500, 70, 70],
  [e('zzz'), 410, 80, 50],
);
/**
 * As wide as inside, so the two line up when this one is laid over it.
 */
export const front = art(
  560,
  190,
  path('M8 10H552L532 168H28z', '#7a2f2b') +
    path('M8 10H552L549 34H11z', dark(0.25)) +
    oval(280, 98, 46, 38, C.yellow) +
    put(word('寿', { font: 'brush', color: '#7a2f2b', size: 62 }), 280, 100) +
    rect(70, 162, 60, 26, C.wood, 5) +
    rect(430, 162, 60, 26, C.wood, 5),
);
/**
 * Ten wider than front, which gives an overhang of 5 on each side when centred.
 */
export const lid = art(
  570,
  90,
  path('M4 80Q16 10 60 8H510Q554 10 566 80z', '#93403a') +
    line('M60 28H510', light(0.25), 9) +
    path('M4 80Q8 56 14 44H556Q562 56 566 80z', dark(0.15)),
);
/**
 * The sleeping mask follows the sheet in the list, so it covers the eyes of the face.
 */
export const sleeper = mix(
  330,
  300,
  [sheet('sleepy'), 150, 150, 210],
  path('M62 96Q100 70 150 74T240 96L236 128Q190 112 150 112T66 128z', C.violet) +
    line('M96 100q12 12 24 0M176 100q12 12 24 0', C.white, 6),
  [e('teddy-bear'), 262, 206, 110, 12],
  [e('zzz'), 268, 44, 90],
);

export const cover = photo(
  '#51427e',
  oval(230, 70, 34, 34, C.butter),
  rect(120, 110, 150, 140, '#2b2146') + path('M100 116L195 50L290 116z', '#1f1836'),
  rect(140, 134, 40, 46, C.amber, 4) + rect(206, 160, 46, 90, C.wine, 4),
  [collector, 86, 170, 150],
);
