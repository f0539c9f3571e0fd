/*
 * Draws a village fashion show: the hall and its equipment, the models and their odd outfits, the
 * seated guests, the host and the star. Outfits are painted over finished dolls inside a common
 * frame of 300 by 450 with the feet on its lower edge, so accessories can be given in fixed frame
 * coordinates. Guests reuse that frame with a seat behind them. The star is built in layers
 * instead, bare legs under a cut-off upper body, with trousers, hems and shorts as separate
 * pictures.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  glow,
  type Look,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

const [BLACK, MAGENTA, SILK] = ['#1c1226', '#ff3db8', '#4a3f8f'];
/**
 * The cone widens from 52 at the lamp, y 170, to 340 at the floor, where an oval of the same width
 * forms the pool of light. Low opacity keeps the catwalk visible through it.
 */
const beam = (x: number, to: number, y: number): string =>
  path(`M${x - 26} 170H${x + 26}L${to + 170} ${y}H${to - 170}z`, MAGENTA, { opacity: 0.12 }) +
  oval(to, y, 170, 44, MAGENTA, { opacity: 0.3 });
/** The catwalk from its end, between rows of guests. */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, BLACK) + glow(750, 520, 620, MAGENTA, 0.4),
  many(18, (i) => {
    // Nine heads run from 30 to 510 and nine from 990 to 1470, leaving the middle free for the
    // stage entrance. Alternate heads sit 18 lower, so the row looks less regular.
    const [x, y] = [i < 9 ? 30 + i * 60 : 450 + i * 60, 560 + (i % 2) * 18];
    // One guest in three holds up a phone, starting with the first: the remainder is 0 for i = 0,
    // 3, 6 and so on.
    const phone = i % 3 ? '' : glow(x + 26, y - 36, 34, C.white, 0.5) + rect(x + 19, y - 48, 14, 24, C.white, 3);
    // The phone is added last so that neither head nor shoulders cover it.
    return oval(x, y, 22, 24, '#4d2c62') + rect(x - 32, y + 20, 64, 60, '#4d2c62', 24) + phone;
  }),
  rect(0, 620, 1500, 1180, '#2a1a38'),
  [790, 1010, 1250, 1520].map((y) => rect(0, y, 1500, 22, '#432a58')).join(''),
  path('M560 620V420Q750 330 940 420V620z', '#ffd0f0') + line('M560 620V420Q750 330 940 420V620', MAGENTA, 14),
  path('M560 620H940L1320 1800H180z', '#d9c3e4') + path('M690 620H810L930 1800H570z', light(0.3)),
  line('M560 620L180 1800M940 620L1320 1800', MAGENTA, 16),
  many(12, (i) =>
    [-1, 1]
      .map((side) =>
        oval(750 + side * (190 + 380 * (i / 11) ** 1.5), 620 + 1180 * (i / 11) ** 1.5, 6 + i, 4 + i * 0.6, C.white),
      )
      .join(''),
  ),
  beam(140, 560, 1080) + beam(1360, 940, 1100) + beam(630, 420, 1680) + beam(870, 1090, 1680),
  line(`M0 40H1500M0 84H1500M0 40${many(19, () => 'l40 44l40-44')}`, '#6b5a80', 7),
  [word('米兰屯时装周', { size: 84, color: C.white, edge: [MAGENTA, 7] }), 750, 300],
  line('M250 84V380M1250 84V380', '#6b5a80', 7),
);
export const lamp = mix(
  180,
  170,
  line('M90 0V40M24 100V40H156V100', C.steel, 9),
  oval(90, 104, 62, 62, '#594a6e'),
  oval(90, 108, 48, 48, MAGENTA),
  oval(90, 108, 28, 28, '#ffe0f5'),
);
/**
 * The low bit of i picks the column and the next one the row, so lamp 3 sits at (124, 114).
 */
export const heater = mix(
  180,
  216,
  line('M90 0V40', C.steel, 9),
  rect(16, 20, 148, 192, C.mist, 18),
  many(
    4,
    (i) =>
      oval(56 + (i % 2) * 68, 52 + (i >> 1) * 62, 29, 29, C.orange) +
      oval(56 + (i % 2) * 68, 52 + (i >> 1) * 62, 19, 19, C.butter),
  ),
  letters('取暖', 90, 178, 56, C.red),
);
/**
 * The radius grows with the height: y 56 gives about 33 and y 146 about 51, so one pair of numbers
 * yields a small cone and a large one that do not touch.
 */
export const speaker = mix(
  150,
  220,
  rect(10, 4, 130, 212, '#4c3d60', 14),
  [56, 146].map((y) => oval(75, y, y / 5 + 22, y / 5 + 22, BLACK) + oval(75, y, 15, 15, C.steel)).join(''),
);
export const horn = mix(
  240,
  220,
  line('M120 0V80', C.steel, 9),
  rect(170, 84, 56, 56, C.steel, 12) +
    path('M176 92Q110 84 56 30V196Q110 140 176 132z', '#b9c4cc') +
    oval(56, 113, 40, 84, C.silver) +
    oval(56, 113, 28, 68, '#6f7a85') +
    oval(58, 113, 13, 20, C.silver),
  line('M168 86V140l-18 62M168 140l22 56', C.red, 13) + letters('村', 122, 112, 44, C.red),
);

/**
 * The given look is spread last and so wins over these defaults, which is how the cabbage bride
 * gets her wedding dress.
 */
const model = (look: Partial<Look>) =>
  doll('woman', { wear: 'evening', arms: ['hip', 'down'], mood: 'proud', ...look });
/**
 * Centring a doll at 450 minus half its height puts its feet on the lower edge whatever its size:
 * one 400 high is centred at 250 and spans 50 to 450. The extra parts follow and lie over the
 * doll.
 */
const dressed = (who: Art, ...on: (Part | string)[]): Art => mix(300, 450, [who, 150, 450 - who.h / 2], ...on);
/**
 * Kept as a fixed pair so that the cover can take the second model with a definite type.
 */
export const plain = [
  model({ hair: 'bob', colors: [C.blue] }),
  model({
    hair: 'wavy',
    colors: [C.violet],
    hat: ['bow', C.violet],
    arms: ['hip', 'down'],
    holds: { right: [e('handbag'), 110, 0, 0.5, 0.15] },
    on: ['sunglasses'],
  }),
] as const;
export const sack = dressed(
  model({ hair: 'bun', colors: [C.white], arms: ['raise', 'raise'], mood: 'smug' }),
  path('M98 268L124 276H176L202 268L214 416l14 16H72l14-16z', '#f4f4ee') +
    line(
      many(8, (i) => `M92 ${290 + i * 18}H208`),
      dark(0.07),
      3,
    ),
  rect(92, 290, 116, 14, C.green) +
    rect(86, 408, 128, 12, C.green) +
    letters('尿素', 150, 338, 52, '#1462b8') +
    letters('50kg', 150, 386, 30, C.red),
);
/**
 * Drawn hanging down from its stem at the origin, then moved to the waist at (150, 318) and turned
 * about that point. The five frills sit at heights 86, 95, 104, 95 and 86, which rounds the lower
 * edge.
 */
const leaf = (turn: number, color: string): string =>
  move(
    many(5, (i) => oval((i - 2) * 15, 104 - Math.abs(i - 2) * 9, 22, 24, color)) +
      path('M-12 0H12L42 84H-42z', color) +
      path('M-13 0H13L16 50L0 108L-16 50z', '#f6fbe6') +
      line('M0 50l-26 36M0 50l26 36', '#f6fbe6', 6),
    150,
    318,
    1,
    turn,
  );
/**
 * The leaves go on from the outside in, so the bright middle one overlaps its neighbours.
 */
export const cabbage = dressed(
  model({ hair: 'princess', wear: 'wedding', arms: ['wave', 'wave'], mood: 'happy' }),
  leaf(-58, '#5fae4a') + leaf(58, '#5fae4a') + leaf(-30, C.leaf) + leaf(30, C.leaf) + leaf(0, '#b4e26a'),
);
/**
 * The basin is worn upside down, with its narrow bottom at y 26 and its wide rim at 102. It is
 * painted after the doll and so covers the top of the head.
 */
export const basin = dressed(
  model({ hair: 'long', colors: [C.wine] }),
  path('M46 112L76 34H224L254 112z', C.white) +
    rect(26, 102, 248, 20, C.red, 10) +
    rect(76, 26, 148, 12, C.red, 6) +
    oval(96, 92, 9, 6, C.ink),
  letters('囍', 150, 70, 58, C.red),
  [e('hibiscus'), 98, 66, 36],
  [e('hibiscus'), 204, 72, 40],
);
/**
 * White in the chicken emoji is swapped for the bag's own brown, so that head and bag read as one
 * piece.
 */
export const henBag = dressed(
  model({ hair: 'ponytail', colors: [C.jade], arms: ['flop', 'hip'], on: ['sunglasses'] }),
  line('M52 396Q46 330 74 334T112 396', C.amber, 8),
  path('M100 396l50-44q16 96-70 94t-56-56z', C.oak) + path('M62 406q30-8 56 0q-10 28-34 24z', C.walnut),
  [e('chicken', { '#ffffff': C.oak }), 34, 372, 72],
  oval(86, 398, 8, 8, C.yellow),
);

// The guests
const seat = rect(70, 290, 160, 130, '#7a2a6a', 26);
/**
 * The dressed doll fills the whole frame when centred at (150, 225), so its coordinates stay valid
 * for the parts added here. The seat comes first and remains behind the guest.
 */
const guest = (kind: 'man' | 'woman' | 'aunt' | 'uncle', look: Partial<Look>, ...on: (Part | string)[]): Art =>
  mix(300, 450, seat, [dressed(doll(kind, { posture: 'sit', ...look })), 150, 225], ...on);
/**
 * Built only to be measured; it is not drawn itself.
 */
const neck = doll('aunt', { posture: 'sit' });
/**
 * Height of the neck within the frame. The doll stands on 450, so its top is at 450 minus its
 * height, and the joint's own y is added to that. A doll 300 high with the joint 90 down would
 * give 240.
 */
const NECK = 450 - neck.h + neck.joints.neck[1];
/**
 * The squared distance from the middle pearl makes the string sag: the pearls hang 8, 41, 52, 41
 * and 8 below the neck.
 */
export const pearls = guest(
  'aunt',
  { wear: 'evening', colors: [C.wine], facing: 'right', mood: 'happy' },
  many(5, (i) => oval(90 + i * 30, NECK + 52 - (i - 2) ** 2 * 11, 13, 13, C.white)),
);
const bulb = art(
  100,
  120,
  path('M42 2h16q0 26 22 44Q104 70 84 98Q50 126 16 98Q-4 70 20 46Q42 28 42 2z', '#fbf6ff') +
    line('M50 22Q44 70 50 108M44 30Q16 62 30 102M56 30Q84 62 70 102', '#b79bd0', 4) +
    path('M42 0h16v16H42z', '#9ccc65') +
    line('M40 110l-6 10M50 112v10M60 110l6 10', '#c9a36b', 4),
);
/**
 * The cord's control point lies 100 below the neck, so the cord itself sags only 50. The middle
 * bulb is about 91 high and centred at 92, which puts its stalk near 46, just where the cord is
 * lowest.
 */
export const garlic = guest(
  'aunt',
  { wear: 'evening', colors: [C.jade], hairColor: '#6b4433', facing: 'left', mood: 'smug' },
  line(`M84 ${NECK}Q150 ${NECK + 100} 216 ${NECK}`, C.amber, 9),
  [bulb, 80, NECK + 50, 62, 24],
  [bulb, 220, NECK + 50, 62, -24],
  [bulb, 150, NECK + 92, 76],
);
const chilli = art(
  60,
  140,
  path('M12 36Q34 20 54 38Q60 104 6 138Q22 90 12 36z', '#ff3b30') +
    line('M42 50q2 24-6 44', light(0.6), 5) +
    line('M16 34Q34 22 50 36M33 28V6', C.leaf, 10),
);
/**
 * A mirrored pair of earrings, 92 to either side of the middle at x 150.
 */
export const chillies = guest(
  'woman',
  { hair: 'bun', hairColor: '#f3cf6b', wear: 'blazer', colors: [C.white], mood: 'proud', arms: ['cross', 'cross'] },
  [chilli, 58, NECK + 6, 60, 6],
  [chilli, 242, NECK + 6, 60, -6, true],
);
export const guests = [
  guest('man', { wear: 'suit', hair: 'slick', hairColor: '#9b9b9b', on: ['sunglasses'], arms: ['cross', 'cross'] }),
  guest('woman', {
    wear: 'blazer',
    colors: [C.pink],
    hair: 'bob',
    hairColor: '#c9502e',
    on: ['earrings'],
    arms: ['pray', 'pray'],
    mood: 'dazzled',
  }),
  guest('uncle', { wear: 'suit', colors: [C.white], on: ['goatee'], arms: ['down', 'chin'], mood: 'thinking' }),
  guest('woman', {
    wear: 'qipao',
    hair: 'wavy',
    hairColor: '#6b4433',
    arms: ['show', 'lap'],
    holds: { left: 'phone' },
    mood: 'happy',
  }),
] as const;
export const photographer = doll('man', {
  wear: 'jacket',
  colors: [C.steel],
  hat: ['cap', C.blue],
  arms: ['hold', 'show'],
  holds: { right: [e('camera-with-flash'), 130] },
  mood: 'wink',
});
/**
 * The husk is painted after the grains so that it wraps the lower end of the cob.
 */
const cob = art(
  80,
  190,
  path('M40 0Q74 20 70 80L62 150H18L10 80Q6 20 40 0z', '#ffc928') +
    line(many(3, (i) => `M${24 + i * 16} 14V140`) + many(8, (i) => `M10 ${24 + i * 16}H70`), '#e09a12', 4) +
    path('M40 190Q4 150 4 70Q24 100 40 150Q56 100 76 70Q76 150 40 190z', '#4caf50'),
);
/**
 * The corn cob and its cord are laid at fixed points over the hand, so another arm pose would
 * leave them hanging in the air.
 */
export const host = dressed(
  doll('man', {
    wear: 'suit',
    colors: [C.rose],
    hair: 'slick',
    hairColor: '#6b4433',
    arms: ['show', 'give'],
    mood: 'talk2',
  }),
  [cob, 84, 246, 84, 12],
  line('M66 306q-30 70 10 130', C.steel, 5),
);

// The star: his trousers are pictures of their own, 200 wide like his legs
const torso = doll('man', {
  wear: 'suit',
  colors: [SILK],
  hair: 'slick',
  on: ['sunglasses'],
  arms: ['hip', 'hip'],
  mood: 'smug',
});
/**
 * The upper body is a full doll cut off at y 510 and painted last. The bare legs begin at 500, and
 * these ten units of overlap hide the join. Feet are spread slightly wider than the legs, 1.2
 * times their offset from the middle.
 */
export const star = mix(
  400,
  850,
  [-42, 42]
    .map(
      (x) =>
        line(`M${200 + x} 500V810`, C.skin, 44) +
        line(
          many(3, (i) => `M${192 + x + (i % 2) * 10} ${752 + i * 12}l8 4`),
          C.walnut,
          3,
        ) +
        rect(177 + x, 790, 46, 30, C.white) +
        oval(200 + x * 1.2, 828, 44, 20, C.ink),
    )
    .join(''),
  clip(rect(0, 0, 400, 510, '#000'), put(torso, 200, 300, 400)),
);
/**
 * Uses the same silk as the jacket, so the suit looks like one piece while the trousers are on.
 */
export const trousers = art(
  200,
  320,
  path('M32 0H168L196 320H104L100 70L96 320H4z', SILK) + line('M64 20L50 320M136 20L150 320', light(0.18), 4),
);
/**
 * The torn strips showing beneath the cuffs have the red of the shorts, and the pale arrow points
 * upward.
 */
export const hems = mix(
  220,
  180,
  [8, 114]
    .map((x) => path(`M${x + 14} 146h70l-8 14-14-6-14 8-14-8-12 6z`, C.red) + rect(x, 112, 98, 36, '#6c5fc0', 8))
    .join(''),
  line('M160 94V54m-16 16l16-18 16 18', light(0.55), 6),
);
/**
 * Used twice, once filled as the cloth and once as the shape that trims the flowers.
 */
const SHORTS = 'M22 40H198L218 262H116L110 110L104 262H2z';
/**
 * Twelve flowers lie in rows of three, every other row shifted by 16. Flower 4 is in column 1 of
 * row 1 and lands at (30 + 74 + 16, 92 + 52), that is (120, 144). Those crossing the outline are
 * cut by the clip. The silk bunched at the waist comes last and covers the upper edge of the
 * cloth.
 */
export const shorts = mix(
  220,
  266,
  path(SHORTS, C.red) +
    clip(
      path(SHORTS, '#000'),
      many(12, (i) =>
        move(
          oval(20, 12, 18, 9, C.jade) +
            oval(-20, -12, 18, 9, C.leaf) +
            many(5, (k) => oval(12 * Math.cos(k * 1.26), 12 * Math.sin(k * 1.26), 11, 11, i % 2 ? C.pink : C.blush)) +
            oval(0, 0, 7, 7, C.yellow),
          30 + (i % 3) * 74 + ((i / 3) & 1) * 16,
          92 + Math.floor(i / 3) * 52,
          1,
          i * 50,
        ),
      ),
    ),
  rect(34, 0, 152, 30, SILK, 10) +
    [12, 110].map((x) => rect(x + 6, 18, 88, 26, SILK, 13) + rect(x, 38, 98, 28, '#6c5fc0', 14)).join(''),
);
/**
 * The flowers follow the wrapping so that they hide its upper edge.
 */
export const bouquet = mix(100, 190, path('M30 80H70L62 170L80 190H20L38 170z', C.amber), [e('bouquet'), 50, 50, 100]);

export const cover = photo(
  BLACK,
  path('M120 60H180L270 244H30z', '#d9c3e4'),
  path('M30 18H60L220 230H90z', MAGENTA, { opacity: 0.3 }),
  [plain[1], 150, 134, 140],
  [photographer, 250, 200, 100, 0, true],
);
