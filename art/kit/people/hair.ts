/** Hair, in the head's own space: (0, 0) is the middle of the face, which reaches from -62 to 62 and from -76 to 74. */
import { named } from '#art/named.ts';
import { C, dark, light, line, many, oval, path } from '../svg.ts';

/**
 * One hairdo, split by what it has to cover or be covered by. A style fills in only the layers it
 * needs, and `hair` adds the nape.
 */
interface Hair {
  /** Behind the head and the body. */
  back?: string;
  /** Around the forehead, over the skin. */
  front?: string;
  /** Before the face. */
  over?: string;
  /** What covers the head of somebody who turns away. */
  nape?: string;
}
/**
 * A function and not a finished drawing, because the colour is known only when somebody wears it.
 */
type Style = (color: string) => Hair;

// From one temple over the crown to the other; a hairline over the forehead leads back.
const CROWN = 'M-67 8C-78-54-52-95 0-95S78-54 67 8';
/**
 * The crown stops at (67, 8), so a hairline has to start from there and end at (-67, 8). One that
 * ends elsewhere would be closed by a straight cut across the temple.
 */
const cap = (hairline: string, color: string) => path(`${CROWN}${hairline}z`, color);
/**
 * Plain light over the hair, so it needs no hair colour. It lies left of the middle unless a path
 * is given; styles with a parting pass one on the right, where the larger sweep of hair is.
 */
const shine = (d = 'M-40-66q14-14 32-17') => line(d, light(0.22), 7);
/**
 * A darker line that sets strands apart, whatever the colour.
 */
const lock = (d: string) => line(d, dark(0.2), 4);
/**
 * Hair behind the head, closed at the bottom in a shallow curve. For 62 the sides end at y = 36,
 * the corners are at 56 and the middle hangs to 66. The top stays at -102 for any length.
 */
const bob = (bottom: number, color: string) =>
  path(
    `M-78 ${bottom - 26}C-94-44-70-102 0-102S94-44 78 ${bottom - 26}q-2 18-18 20Q0 ${bottom + 14}-60 ${bottom - 6}q-16-2-18-20z`,
    color,
  );
/**
 * The parting is the peak at (-6, -62), a little left of the middle.
 */
const PARTED = 'C61 2 59-12 55-22C30-28 6-44-6-62C-14-44-34-28-55-22C-59-12-61 2-67 8';
/**
 * Nearly level, about y = -19 in the middle, so it hides most of the forehead.
 */
const FRINGE = 'C61 2 60-8 58-14C40-21-40-21-58-14C-60-8-61 2-67 8';
/**
 * Peaks at (-20, -54) and falls to both temples.
 */
const SWEPT = 'C60 2 58-14 56-28C28-25-6-33-20-54C-28-40-42-31-56-28C-58-14-60 2-67 8';
/**
 * Leaves the forehead free up to about y = -50, which makes room for small curls or for hair that
 * is tied up.
 */
const HIGH = 'C60-4 58-20 50-40C20-54-20-54-50-40C-58-20-60-4-67 8';
/**
 * Nine curls on an arc from ear to ear; `spread` is the radius of the arc and `r` that of a curl.
 */
const curls = (color: string, r: number, spread: number) =>
  many(9, (i) => {
    // Since y grows downwards, angles between one and two half turns lie above the centre. The arc
    // runs from 1.02 to 1.98 of them, with the fifth curl at 1.5, right on top.
    const a = Math.PI * (1.02 + (i / 8) * 0.96);
    // The centre of the arc is (0, -16). With a spread of 62 the first curl is at about (-62, -20)
    // and the top one at (0, -78).
    return oval(Math.cos(a) * spread, -16 + Math.sin(a) * spread, r, r, color);
  });

// biome-ignore format: a table of drawings
const STYLES = {
  // No layers at all; `hair` gives it an empty nape as well.
  bald: () => ({}),
  short: (c) => ({ front: cap(SWEPT, c) + shine() }),
  neat: (c) => ({ front: path('M-66 6C-74-46-56-88-14-90C-10-98 24-102 44-84C70-72 74-34 66 6C60 0 58-12 56-26C40-42 10-44-30-50C-44-42-54-34-56-26C-58-12-60 0-66 6z',
    c) + lock('M-30-52q-8-18 2-32') + shine('M0-80q20-4 34 6') }),
  crew: (c) => ({ front: path('M-63-2C-68-52-46-83 0-83S68-52 63-2C59-18 56-32 48-42C20-51-20-51-48-42C-56-32-59-18-63-2z', c) }),
  spiky: (c) => ({ front: path('M-67 8C-74-26-70-40-78-56L-58-64L-62-88L-36-84L-28-108L-6-92L14-112L26-90L52-98L52-74L76-70L66-48C74-30 72-12 67 8C60 0 60-12 56-24L36-34L24-20L8-36L-8-20L-24-36L-38-22L-56-26C-59-12-60 2-67 8z',
    c) }),
  messy: (c) => ({ front: path('M-68 10C-84-20-80-60-62-74C-66-84-52-92-44-88C-30-104 0-104 12-98C24-106 44-98 46-88C66-84 76-62 72-46C80-24 74-6 68 10C62 2 60-12 57-20Q48-14 44-30Q30-8 18-32Q2-10-8-34Q-22-8-32-28Q-44-14-56-22C-60-12-62 4-68 10z',
    c) + shine() }),
  // The ring of curls comes first and the cap fills the hole in it. Five smaller curls then break
  // up the hairline, every other one 5 higher.
  curly: (c) => ({ front: curls(c, 25, 62) + cap(HIGH, c) + many(5, (i) => oval(-44 + i * 22, -44 - (i % 2) * 5, 15, 14, c))
    + lock('M-26-76q10-8 16 2M14-80q12-4 14 8') }),
  bowl: (c) => ({ front: cap(FRINGE, c) + shine() }),
  parted: (c) => ({ front: cap(PARTED, c) + shine('M18-80q20 4 28 18') }),
  balding: (c) => ({ front: path('M-68 14C-76-10-74-38-58-50C-52-34-56-6-58 10zM68 14C76-10 74-38 58-50C52-34 56-6 58 10z', c) }),
  // The side patches of 'balding', with three thin strands in the same colour laid across the bare
  // crown.
  combover: (c) => ({ front: path('M-68 14C-76-10-74-38-58-50C-52-34-56-6-58 10zM68 14C76-10 74-38 58-50C52-34 56-6 58 10z', c)
    + line('M-60-42Q-30-88 40-74M-58-48Q-20-84 46-64M-60-36Q-30-74 34-62', c, 5) }),
  tuft: (c) => ({ front: path('M-6-74C-20-92-4-108 12-100C4-98 2-92 8-86C14-94 24-92 26-84C20-86 12-80 12-72z', c) }),
  mohawk: (c) => ({ front: path('M-18-62C-30-110-20-124 0-128C22-124 30-108 18-62Q0-52-18-62z', c) + lock('M-6-70V-112M8-70V-110') }),
  slick: (c) => ({ front: cap(HIGH, c) + line('M-34-56Q-28-80-8-88M-10-58Q-4-80 12-88M16-57Q24-74 36-80', light(0.2), 4) }),
  bob: (c) => ({ back: bob(62, c), front: cap(PARTED, c) + shine('M18-80q20 4 28 18') }),
  pageboy: (c) => ({ back: bob(54, c), front: cap(FRINGE, c) + shine() }),
  long: (c) => ({ back: bob(150, c) + lock('M-60 60q-2 40 2 70M60 60q2 40-2 70'), front: cap(PARTED, c) + shine('M18-80q20 4 28 18') }),
  princess: (c) => ({ back: bob(158, c), front: cap(FRINGE, c) + path('M-68-10q-6 40 0 66q12 4 14-4q-6-30-2-62zM68-10q6 40 0 66q-12 4-14-4q6-30 2-62z',
    c) + shine() }),
  wavy: (c) => ({ back: path('M-74 20C-94-44-70-104 0-104S94-44 74 20C96 34 90 60 80 68C98 84 90 112 72 116C60 132-60 132-72 116C-90 112-98 84-80 68C-90 60-96 34-74 20z',
    c), front: cap(SWEPT, c) + shine() }),
  // This ring goes farther round than that of `curls`, from 0.78 to 2.22 half turns, so its ends
  // hang beside the cheeks, at about (-55, 33) and (55, 33).
  perm: (c) => ({ back: many(12, (i) => { const a = Math.PI * (0.78 + (i / 11) * 1.44); return oval(Math.cos(a) * 72, -14
    + Math.sin(a) * 74, 26, 26, c); }), front: cap(HIGH, c) + many(6,
    (i) => oval(-50 + i * 20, -44 - Math.sin((i / 5) * Math.PI) * 12, 16, 15, c))
    + lock('M-40-74q8-12 18-4M-4-84q10-8 18 2M36-72q12-2 12 10M-70-30q10-4 12 8M66-36q-10-2-12 10') }),
  afro: (c) => ({ back: oval(0, -34, 106, 96, c), front: cap(HIGH, c) }),
  ponytail: (c) => ({ back: path('M20-84C60-128 118-96 106-30C102 0 92 20 84 30C86-10 78-40 48-58z', c), front: cap(SWEPT, c)
    + oval(46, -86, 13, 9, C.red, { transform: 'rotate(38 46 -86)' }) + shine() }),
  pigtails: (c) => ({ back: path('M-58 6C-92-2-112 24-106 70Q-86 66-62 34zM58 6C92-2 112 24 106 70Q86 66 62 34z', c), front: cap(FRINGE, c)
    + oval(-68, 18, 9, 11, C.red) + oval(68, 18, 9, 11, C.red) + shine() }),
  // The buns are drawn before the cap, which covers where they join the head; the red bands come
  // last.
  buns: (c) => ({ front: oval(-58, -84, 27, 26, c) + oval(58, -84, 27, 26, c) + cap(PARTED, c) + oval(-46, -68, 9, 9, C.red)
    + oval(46, -68, 9, 9, C.red) + shine('M18-80q14 2 20 10') }),
  bun: (c) => ({ front: oval(0, -108, 30, 25, c) + cap(HIGH, c) + oval(0, -91, 22, 7, C.red) + shine() }),
  // Five links that shrink from 17 to 11.4 in half width and drift inwards, the last at y = 122.
  // The band at 138 and the loose end below it are fixed, so another number of links means moving
  // both.
  plait: (c) => ({ back: many(5, (i) => oval(72 - i * 1.5, 22 + i * 25, 17 - i * 1.4, 17, c)) + oval(66, 138, 9, 6, C.red)
    + path('M60 142h14l4 20H54z', c), front: cap(PARTED, c) + shine('M18-80q20 4 28 18') }),
  topknot: (c) => ({ front: oval(0, -110, 19, 21, c) + cap(HIGH, c) + oval(0, -92, 15, 7, C.blue) + line('M-34-98L34-92', C.yellow, 6)
    + oval(-36, -98, 6, 6, C.jade) }),
  flowing: (c) => ({ back: bob(152, c), front: oval(0, -110, 19, 21, c) + cap(HIGH, c) + oval(0, -92, 15, 7, C.blue)
    + line('M-34-98L34-92', C.yellow, 6) }),
  palace: (c) => ({ back: bob(100, c), front: oval(-30, -112, 18, 34, c, { transform: 'rotate(-24 -30 -112)' })
    + oval(30, -112, 18, 34, c, { transform: 'rotate(24 30 -112)' }) + oval(0, -106, 27, 30, c) + cap(PARTED, c)
    + path('M-34-92Q0-116 34-92L28-80Q0-100-28-80z', C.yellow) + oval(0, -98, 6, 7, C.red)
    + flowerPin(-50, -78, C.rose) + flowerPin(52, -76, C.rose) + line('M62-80q16 8 14 28', C.yellow, 4) + oval(76, -48, 5, 8, C.jade) }),
  cloud: (c) => ({ back: bob(84, c), front: path('M-20-80C-74-90-70-142-26-136C-14-156 30-154 32-128C62-122 60-84 20-80z', c)
    + cap(PARTED, c) + lock('M-34-112q18-18 36 2M8-120q18-4 22 14') + flowerPin(-34, -86, C.yellow) + line('M34-108l38-14', C.yellow, 6)
    + oval(76, -122, 8, 8, C.red) }),
  queue: (c) => ({ back: many(6, (i) => oval(66 - i * 2, 30 + i * 22, 13 - i, 15, c)),
    front: path('M-60-24C-62-60-38-92 0-92S62-60 60-24C56-46 46-64 28-70C10-74-10-74-28-70C-46-64-56-46-60-24z', c) }),
  // The one style with something before the face: strands that leave gaps to look through.
  drape: (c) => ({ back: bob(170, c), front: cap(HIGH, c), over: path('M-70 10C-84-50-56-98 0-98S84-50 70 10L74 96Q66 130 50 132Q44 60 34 20Q30 70 22 84Q10 30 8-10Q0 50-10 78Q-20 30-26 4Q-34 60-50 130Q-66 128-74 96z',
    c) + lock('M-50 0q-4 60-4 100M52 0q4 60 2 100M-14-60q-4 50 2 100M20-60q2 50 0 90') }),
} satisfies Record<string, Style>;

/**
 * Five petals a fifth of a turn apart, as 1.257 is about 2π / 5, with a white middle on top. It
 * may stand below STYLES because the styles call it only when they run; a drawing made while the
 * table is built could not use it yet.
 */
const flowerPin = (x: number, y: number, color: string) =>
  many(5, (i) => oval(x + Math.cos(i * 1.257) * 8, y + Math.sin(i * 1.257) * 8, 7, 7, color)) +
  oval(x, y, 5, 5, C.white);

export type HairName = keyof typeof STYLES;
export const hairNames = Object.keys(STYLES) as HairName[];
/**
 * Gives the layers of a style in one colour, and the nape for a head seen from behind.
 */
export function hair(name: HairName, color: string): Hair {
  // Covers the whole back of the head, from the crown at -95 down to about 64.
  const nape = 'M-66-4C-78-56-52-95 0-95S78-56 66-4Q66 48 40 58Q0 70-40 58Q-66 48-66-4z';
  // The same lower edge, but it begins at y = -14 on the sides and sags to 1 in the middle, so the
  // crown stays bare.
  const fringe = 'M-68-14Q0 16 68-14Q66 48 40 58Q0 70-40 58Q-66 48-68-14z';
  // These leave the back of the head without hair.
  const bare = name === 'bald' || name === 'tuft' || name === 'mohawk';
  const thin = name === 'balding' || name === 'combover';
  // The style is spread after the nape, so a style that brought its own would replace this one.
  return { nape: bare ? '' : path(thin ? fringe : nape, color), ...(named('hair', STYLES, name) as Style)(color) };
}
