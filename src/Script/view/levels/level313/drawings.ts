/*
 * Draws an attic room and the things in it, many of them twice: once plain and once with a dog's
 * face worked in. Helpers such as doggy, plush and log return pieces of SVG as strings, and art or
 * mix joins such pieces into a picture of a given width and height. Later pieces cover earlier
 * ones, so their order decides what is seen. Where a plain thing and its dog share a helper, a
 * change to that helper alters both and keeps them alike.
 */
import {
  type Art,
  armchair,
  art,
  C,
  clip,
  dark,
  doll,
  door,
  emoji as e,
  fit,
  landlady,
  light,
  line,
  many,
  mix,
  move,
  nerd,
  oval,
  path,
  photo,
  picture,
  put,
  rect,
  room,
  sofa,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** Where the loft lies, and where the wall below it meets the floor. */
export const [LOFT, FLOOR] = [290, -330];

/** A dog's face for whatever wants to be one, about 130 wide around (x, y), in the colours of that thing. */
const doggy = (x: number, y: number, ear: string, size = 1): string =>
  move(
    [-1, 1]
      .map(
        (s) =>
          path(`M${s * 40}-50Q${s * 88}-66 ${s * 84} 4Q${s * 70} 32 ${s * 54}-4z`, ear) +
          oval(s * 24, -12, 6, 8, dark(0.75)),
      )
      .join('') +
      oval(0, 20, 32, 24, light(0.3)) +
      path('M-8 32h16v12q-8 10-16 0z', C.pink) +
      oval(0, 9, 12, 8, dark(0.75)) +
      line('M-16 27q8 8 16-2q8 10 16 2', dark(0.6), 4),
    x,
    y,
    size,
  );

/**
 * Outline of the house front, used to clip the room so that sky and chimney stay visible outside
 * the roof. The beams repeat its two slopes and have to follow if it changes. Drawings count
 * downwards from the top while LOFT and FLOOR count upwards from the middle, hence 900 minus the
 * value: the loft lies at 610 and the floor edge at 1230.
 */
const GABLE = 'M750-20L1540 470V1800H-40V470z';
/** A room under the roof, with a loft to sleep on. */
export const attic = art(
  1500,
  1800,
  rect(0, 0, 1500, 600, '#9fcdf2') +
    oval(170, 130, 110, 30, C.white) +
    oval(200, 104, 60, 36, C.white) +
    oval(1330, 90, 90, 24, C.white) +
    rect(1180, 150, 110, 200, '#c9705c') +
    rect(1166, 134, 138, 30, '#a85545', 6) +
    clip(
      path(GABLE, '#000'),
      room({ edge: 900 - FLOOR, wall: '#cfe5d8', paper: 'stripes', ground: '#d9a878' }).svg +
        rect(0, 0, 1500, 900 - LOFT, '#f3d9ac') +
        line(
          many(14, (i) => `M${50 + i * 110} 0V610`),
          dark(0.08),
          5,
        ),
    ) +
    line('M-40 470L750-20L1540 470', C.walnut, 70) +
    line('M-40 432L750-58L1540 432', '#c9503e', 46) +
    oval(750, 250, 132, 132, C.walnut) +
    oval(750, 250, 114, 114, '#b9e2fb') +
    line('M750 136V364M636 250H864', C.walnut, 10) +
    rect(0, 900 - LOFT, 1500, 44, C.wood) +
    rect(0, 944 - LOFT, 1500, 12, dark(0.15)),
);
export const ban = tag('禁止养狗', C.red);

// On the loft
export const butterfly = e('butterfly');
/**
 * The orange disc comes between wings and face, so the face stands out from the pattern. At size
 * 0.5 the face is about 65 wide and leaves most of the wings free.
 */
export const papillon = mix(
  200,
  180,
  [butterfly, 100, 90, 170],
  oval(100, 100, 36, 36, '#ff9a4d'),
  doggy(100, 100, C.plum, 0.5),
);
/**
 * Cushion and small spots common to pillow and dalmatian. The pillow fills the middle with three
 * larger spots, the dog with its face.
 */
const spotted =
  rect(8, 20, 184, 130, C.white, 44) +
  oval(34, 116, 15, 12, C.ink) +
  oval(166, 120, 13, 15, C.ink) +
  oval(104, 38, 14, 9, C.ink) +
  oval(146, 136, 7, 6, C.ink);
export const pillow = art(
  200,
  156,
  spotted + oval(44, 56, 20, 24, C.ink) + oval(150, 64, 17, 13, C.ink) + oval(90, 96, 16, 12, C.ink),
);
export const dalmatian = art(200, 156, spotted + doggy(100, 84, C.ink, 0.9));
export const mattress = art(
  560,
  110,
  rect(0, 60, 560, 50, C.oak, 8) + rect(10, 10, 540, 62, C.paper, 24) + rect(330, 0, 226, 86, C.blue, 26),
);
export const bear = e('teddy-bear');
/**
 * One radius gives a circle, two give an oval. The fur colour is kept here for body, ears, paws
 * and head.
 */
const plush = (x: number, y: number, rx: number, ry = rx): string => oval(x, y, rx, ry, '#c98a52');
export const teddy = art(
  180,
  180,
  plush(90, 128, 44) +
    plush(42, 116, 20) +
    plush(138, 116, 20) +
    plush(46, 160, 24, 19) +
    plush(134, 160, 24, 19) +
    oval(90, 134, 26, 28, light(0.3)) +
    plush(90, 58, 46, 42) +
    doggy(90, 60, C.wood, 0.7),
);
/**
 * The face is laid over the head and the word is fitted into a 56 by 56 box on the belly disc,
 * which is 76 across. Both dolls come from here, so they differ just in colour, face and word.
 */
const nesting = (color: string, face: string, text: string): Art =>
  mix(
    170,
    200,
    oval(85, 136, 66, 62, color),
    oval(85, 62, 52, 52, color),
    face,
    oval(85, 146, 38, 38, C.butter),
    fit(word(text, { font: 'brush', color: C.red }), 85, 146, 56, 56),
  );
export const luckyDoll = nesting(
  C.jade,
  oval(85, 66, 36, 34, C.skin) +
    path('M50 58q35-50 70 0q-35-20-70 0', C.ink) +
    line('M66 68q6-6 12 0M92 68q6-6 12 0M77 82q8 8 16 0', C.ink, 4),
  '福',
);
/**
 * The ear colour 'none' leaves the hanging ears of doggy unpainted, because pointed ones are drawn
 * first. The head then covers the base of those.
 */
export const chihuahua = nesting(
  C.red,
  path('M60 46L22 6L44 74zM110 46L148 6L126 74z', '#f0c08e') +
    oval(85, 66, 38, 35, '#f0c08e') +
    doggy(85, 68, 'none', 0.62),
  '吉',
);

// Below it
const HAM = '#c9502e';
/**
 * A string, the sausage and a streak of light on its left. The stroke is 52 wide and bulges by 7
 * at its middle, so the one at 112 reaches 145 and just fits into the width of 150.
 */
const link = (x: number): string =>
  line(`M${x} 0V40`, C.butter, 5) +
  line(`M${x} 66Q${x + 14} 150 ${x} 224`, HAM, 52) +
  line(`M${x - 8} 80q8 50 2 110`, light(0.22), 7);
export const sausages = art(150, 260, link(36) + link(112));
/**
 * The same sausage lying down, its middle line starting at height y. The streak is 10 higher, on
 * the upper side.
 */
const lying = (y: number): string =>
  line(`M50 ${y}Q140 ${y + 10} 226 ${y}`, HAM, 52) + line(`M70 ${y - 10}q60 6 120 0`, light(0.22), 7);
/**
 * A plain sausage lies below and the dog on top of it. Legs and tail are drawn between the two, so
 * that the upper body hides where they begin.
 */
export const dachshund = art(
  290,
  170,
  lying(138) +
    path('M26 138L4 124v28zM250 138l22-14v28z', '#8a3324') +
    line('M62 96v18M92 98v16M180 98v16M30 78q-20-10-18-34', '#b0422a', 14) +
    lying(80) +
    oval(230, 62, 40, 38, HAM) +
    doggy(230, 62, '#8a3324', 0.6),
);
/**
 * What is passed as more comes after the sky and before the land, so the hills cover its foot. The
 * eight sheaves run from 24 to 276 and stand 10 lower at each second place.
 */
const field = (sky: string, land: string, more: string): Art =>
  picture(
    art(
      300,
      240,
      rect(0, 0, 300, 240, sky) +
        more +
        path('M0 170Q80 140 160 166T300 156V240H0z', land) +
        many(8, (i) => put(e('sheaf-of-rice'), 24 + i * 36, 204 + (i % 2) * 10, 56)),
    ),
    340,
    280,
    C.walnut,
  );
export const spring = field('#cdeafb', '#8fcf83', path('M10 180L110 50L190 150L230 100L300 180z', '#a7b4d6'));
/**
 * The sun reaches down to 190 while the land begins near 166 at that place, so it seems to sink
 * behind the field with the face on it.
 */
export const autumn = field('#ffdca6', '#e08a2c', oval(150, 124, 68, 66, '#ffa24d') + doggy(150, 116, '#f08a3c', 0.9));
/**
 * Used both in the room and on the cover, so a change shows in both.
 */
export const inspection = mix(
  300,
  520,
  [door(C.jade, { open: true, behind: '#6b6488' }), 140, 260, 270],
  stand(landlady.as({ mood: 'suspicious', holds: { left: 'key' } }), 160, 530, 310),
);
export const tenant = nerd.as({ mood: 'nervous', arms: ['shrug', 'behind'] });
/**
 * Two creases on each half of the couch. The right pair is the left one moved by 360, which is
 * also its mirror image about the middle at 320.
 */
const folds = line('M90 70q50-18 100 0M96 104q44-14 88 0M450 70q50-18 100 0M456 104q44-14 88 0', dark(0.16), 7);
export const couch = mix(640, 320, [sofa('#c08c5e'), 320, 160], folds);
/**
 * The wrinkles come before the face, which covers their inner ends.
 */
export const sharPei = art(
  220,
  170,
  rect(14, 8, 192, 156, '#c99a70', 60) +
    line('M66 34q44-18 88 0M74 50q36-14 72 0M58 104q-4 30 14 44M162 104q4 30-14 44', dark(0.18), 6) +
    doggy(110, 96, '#b07c50', 0.95),
);
export const stove = art(
  240,
  620,
  rect(96, 0, 48, 380, '#6e7687') +
    rect(88, 150, 64, 16, '#565a72') +
    line('M50 580l-12 34M190 580l12 34', '#565a72', 18) +
    rect(20, 370, 200, 220, '#565a72', 30) +
    rect(6, 360, 228, 26, '#6e7687', 10) +
    rect(56, 430, 128, 116, C.night, 18) +
    put(e('fire'), 120, 496, 90),
);
/**
 * The rim is 9 wide at any radius, as the pale disc is drawn that much smaller.
 */
const log = (x: number, y: number, r = 40): string => oval(x, y, r, r, C.wood) + oval(x, y, r - 9, r - 9, '#ecc48c');
/**
 * Growth rings for the plain logs. The log that becomes a dog is made with log alone, since its
 * face takes their place.
 */
const rings = (x: number, y: number): string =>
  log(x, y) + oval(x, y, 17, 17, 'none', { stroke: C.oak, 'stroke-width': 4 }) + oval(x, y, 4, 4, C.oak);
/**
 * The corners at the base of the ears lie inside the radius of 60 around (116, 110), so the big
 * log drawn after them hides the base and leaves the tips. The hanging ears of doggy are switched
 * off with 'none'.
 */
export const firewood = art(
  260,
  240,
  rings(46, 198) +
    rings(130, 198) +
    rings(214, 198) +
    rings(214, 122) +
    path('M62 84L66 20L108 58zM170 84L166 20L124 58z', C.wood) +
    log(116, 110, 60) +
    doggy(116, 110, 'none', 0.8) +
    line('M244 96q26-30 0-44q-20-4-14 14', C.oak, 12),
);

// In front
export const mop = art(
  220,
  470,
  line('M170 8L114 290', C.blue, 18) +
    rect(60, 280, 104, 28, C.navy, 12) +
    many(9, (i) =>
      line(
        `M${66 + i * 11.5} 306Q${36 + i * 19} 380 ${22 + i * 22} ${444 + (i % 2) * 12}`,
        i % 2 ? C.amber : '#ffd766',
        26,
      ),
    ) +
    doggy(110, 380, '#eeb02e', 0.85),
);
/**
 * Seven tufts at steps of 0.9 radians end at 5.4, and the gap back to the start is about 0.88, so
 * the ring looks even. The lighter oval closes the middle.
 */
const needles = (x: number, y: number, r: number): string =>
  many(7, (i) => oval(x + Math.cos(i * 0.9) * r * 0.7, y + Math.sin(i * 0.9) * r * 0.55, r * 0.5, r * 0.44, C.green)) +
  oval(x, y, r * 0.74, r * 0.6, '#5aa52e');
/**
 * The trunk comes first, so the needles hide the ends of its branches and the pot its foot. The
 * face sits on the largest of the three bunches.
 */
export const chow = art(
  260,
  280,
  line('M130 240Q100 190 140 130M118 200L54 170M126 186L210 176', C.walnut, 18) +
    needles(46, 160, 40) +
    needles(216, 164, 38) +
    needles(136, 84, 88) +
    doggy(136, 86, '#3c7f18', 0.72) +
    path('M56 236H204L188 278H72z', C.navy) +
    rect(48, 228, 164, 16, '#5b559c', 6),
);
/**
 * The dog is the last piece and lies in front of the rest. The colour given as a key has to be one
 * the emoji really contains, or the lighter coat does not appear.
 */
export const labrador = mix(
  440,
  220,
  path('M150 96Q230 110 330 30V150Q250 170 156 116z', C.rose) +
    path('M170 216q-10-44 40-40q30-36 66-4q50-8 50 44z', C.wine) +
    line('M200 200q20 12 40-4M256 196q20 14 40 2', light(0.35), 6),
  rect(326, 16, 70, 200, C.rose, 20) + oval(361, 26, 35, 14, C.pink) + oval(361, 26, 13, 6, C.butter),
  [e('dog', { '#f3ad61': '#f3d59a' }), 96, 130, 190, 0, true],
);
/**
 * Put together on its own, so that guest can place body, head and hat as one figure.
 */
const gentleman = headed(
  doll('man', { wear: 'suit', posture: 'sit', arms: ['hold', 'hold'] }),
  e('dog-face', { '#f3ad61': C.white }),
  150,
  [e('top-hat'), 150, 104, 110],
);
/**
 * Built from back to front: chair, tail, figure, newspaper. The paper has to follow the figure to
 * lie before it, and its title comes last.
 */
export const guest = mix(
  340,
  400,
  [armchair(C.violet), 170, 240],
  line('M250 330q70 0 62-80', C.white, 14) + oval(312, 240, 22, 22, C.white),
  [gentleman, 170, 190, 280],
  rect(76, 176, 188, 130, C.paper, 6) + line('M94 252H246M94 270H246M94 288H200', C.silver, 7),
  fit(word('贵宾专刊', { font: 'text' }), 170, 212, 166, 50),
);

/**
 * Repeats the two sides of the story, with the wall colour of the attic behind them.
 */
export const cover = photo(
  '#cfe5d8',
  rect(0, 214, 300, 50, '#d9a878'),
  stand(inspection, 96, 236, 124),
  stand(tenant, 214, 244, 130),
);
