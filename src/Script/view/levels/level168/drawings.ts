/*
 * Draws a street stall: the blanket with its trays, the seller, a buyer, a price board, and goods
 * of which many are shaped like a capital letter. Plain shapes are joined as strings and framed by
 * `art`; `mix` also sets finished pictures or emoji into a drawing by position, size and angle.
 * Later shapes cover earlier ones, so the order within a drawing matters.
 */
import {
  art,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  faceOf,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
} from '#art/kit/index.ts';

const [DENIM, CARD] = ['#3f69a3', '#c99a62'];
/**
 * Dashes of 18 with gaps of 14, for the seam along the blanket's edge.
 */
const stitches = { stroke: '#f0b95a', 'stroke-width': 5, 'stroke-dasharray': '18 14' };
/**
 * Shadow, rim, inside, and a dark strip under the upper rim for depth. The rim takes 18 on each
 * side, so a tray of 690 by 500 has 654 by 464 to lay things in.
 */
const tray = (x: number, y: number, w: number, h: number, edge: string, inside: string): string =>
  rect(x + 6, y + 12, w, h, dark(0.3), 22) +
  rect(x, y, w, h, edge, 22) +
  rect(x + 18, y + 18, w - 36, h - 36, inside, 10) +
  rect(x + 18, y + 18, w - 36, 16, dark(0.15));
/** The blanket from above, with a suitcase, a toy box, a tool tray and a tea towel on it. */
export const market = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#b9bcc4') +
    line(
      `${many(8, (i) => `M${i * 200 - 700} -900v1800`)}${many(9, (i) => `M-750 ${i * 200 - 800}h1500`)}`,
      dark(0.12),
      5,
    ),
  path('M-726-640Q0-664 722-630L732 800Q0 826-730 806z', DENIM) +
    line(
      many(35, (i) => `M-720 ${i * 40 - 610}h1440`),
      light(0.05),
      8,
    ) +
    path('M-706-618Q0-642 702-610L710 780Q0 806-710 786z', 'none', stitches),
  rect(-440, -626, 160, 50, 'none', 20, { stroke: C.ink, 'stroke-width': 16 }) +
    tray(-690, -590, 690, 500, C.walnut, '#ecd9c0'),
  tray(70, -60, 620, 500, CARD, '#d9b383'),
  tray(-690, 300, 680, 470, '#30415c', '#7fa0c4'),
  rect(110, -580, 570, 460, C.paper, 10) +
    line(
      `${many(6, (i) => `M${158 + i * 95} -570v440`)}${many(5, (i) => `M120 ${-534 + i * 92}h550`)}`,
      'rgba(0,120,220,0.16)',
      30,
    ),
);
/** The seller under his straw hat, pointing at a bargain. */
export const seller = mix(
  460,
  330,
  line('M180 180L150 290M280 180L310 290', C.navy, 66) + oval(144, 304, 32, 26, C.ink) + oval(316, 304, 32, 26, C.ink),
  line('M130 130L60 200M330 130L410 230', C.skin, 38) + oval(230, 130, 130, 66, C.white),
  [e('folding-hand-fan'), 50, 200, 120],
  oval(230, 116, 112, 112, '#eec766') +
    oval(230, 116, 88, 88, 'none', { stroke: dark(0.12), 'stroke-width': 5 }) +
    oval(230, 116, 58, 58, C.red) +
    oval(230, 112, 48, 48, '#f6d982'),
);
export const board = mix(
  400,
  170,
  rect(0, 0, 400, 170, CARD, 8) + letters('洋货清仓', 200, 52, 70) + letters('一个字母两块', 200, 126, 54, C.wine),
);
/**
 * The sleeve starts at 280, below the picture's 260, so the arm seems to come in from outside.
 */
export const buyer = mix(
  300,
  260,
  [e('dollar-banknote'), 110, 50, 130, -20],
  line('M170 280L130 150', C.rose, 96) + oval(122, 110, 48, 46, C.skin) + line('M100 100L96 66', C.shade, 26),
);
/**
 * The sole is 190 long in a picture 150 high, so the shoe runs on past the lower edge.
 */
export const shoe = art(
  90,
  150,
  rect(0, 0, 90, 190, C.white, 44) +
    rect(10, 44, 70, 130, C.red, 20) +
    line('M26 70h38M26 94h38M26 118h38', C.white, 7),
);
/**
 * The left end comes to a point, so the price stands at 64, right of the middle at 55.
 */
export const tag = (price: string) =>
  mix(110, 60, path('M0 30L24 0H110V60H24z', C.butter) + letters(price, 64, 30, 38, C.wine));

/**
 * A T: sleeves across the full 240 and a body of 80 between them.
 */
export const tee = art(
  240,
  220,
  path('M0 0H92Q120 30 148 0H240V70H160V220H80V70H0z', C.rose) +
    line('M92 4Q120 36 148 4M12 6V64M228 6V64M86 208H154', C.white, 9),
);
/**
 * The dark triangle is the inside of the collar; the ribbing goes on after it to cover its edge
 * and draw the V.
 */
export const vNeck = art(
  240,
  230,
  path('M60 6H180L236 50L240 190H202L192 90V226H48V90L38 190H0L4 50z', C.jade) +
    path('M70 6H170L120 130z', '#0a6b54') +
    line('M68 12L120 140L172 12', C.paper, 22) +
    line('M54 214H186', dark(0.2), 12),
);
/**
 * Drawn upright with the head on top, so that `karaoke` can turn it.
 */
const microphone = art(
  70,
  170,
  path('M18 56H52L44 170H26z', C.white) +
    rect(16, 56, 38, 14, C.red, 4) +
    oval(35, 32, 32, 32, C.yellow) +
    line('M10 22h50M8 40h54M25 6v52M45 6v52', dark(0.3), 3),
);
/**
 * The pole and two microphones make a K. Their angles, 46 and 134, add up to 180, so one mirrors
 * the other above and below the middle.
 */
export const karaoke = mix(
  230,
  250,
  line('M44 20V232', C.white, 32) + line('M20 240H68', C.ink, 16),
  [microphone, 114, 76, 70, 46],
  [microphone, 114, 182, 70, 134],
  [e('musical-notes', { '#433b6b': C.yellow }), 196, 128, 60],
);
/**
 * The B goes over the cape, its lower bowl 100 high and the upper 90; pants, mask and arm then lie
 * on top of it.
 */
export const superB = mix(
  240,
  250,
  path('M90 70Q10 110 0 230Q60 200 110 240L150 90z', C.red),
  line('M96 30V220H150a50 50 0 0 0 0-100H100H142a45 45 0 0 0 0-90z', C.blue, 38),
  [e('briefs', { '#00a6ed': C.red }), 140, 216, 100],
  rect(78, 14, 112, 36, C.ink, 18) + oval(112, 32, 11, 9, C.white) + oval(156, 32, 11, 9, C.white),
  line('M190 110L220 50', C.blue, 16) + oval(222, 38, 17, 17, C.yellow),
);
/**
 * An X in three layers: a wide faint glow, steel, and the lit tube. The steel runs from 24 to 196
 * and the light from 40 to 180, so the ends show as caps.
 */
export const crossedTubes = art(
  220,
  220,
  line('M34 34L186 186M186 34L34 186', 'rgba(255,250,170,0.45)', 62) +
    line('M24 24L196 196M196 24L24 196', C.steel, 26) +
    line('M40 40L180 180M180 40L40 180', '#fffbd6', 28),
);
/**
 * A C of orange peel. The five short lines run from radius 68 to 94 at angles 1.5 to 4.78, from
 * the bottom round the left to the top, and so stay out of the opening on the right.
 */
export const vitamin = mix(
  220,
  220,
  line('M170 52A78 78 0 1 0 170 168', C.orange, 52) +
    line('M164 62A64 64 0 1 0 164 158', C.butter, 16) +
    line(
      many(
        5,
        (i) =>
          `M${110 + 68 * Math.cos(1.5 + i * 0.82)} ${110 + 68 * Math.sin(1.5 + i * 0.82)}L${110 + 94 * Math.cos(1.5 + i * 0.82)} ${110 + 94 * Math.sin(1.5 + i * 0.82)}`,
      ),
      C.butter,
      4,
    ),
  path('M110 12Q140-14 170 4Q140 30 110 12', C.green),
  [e('pill'), 128, 110, 64],
);
/**
 * The spring comes first so that the ring of the Q covers its upper end.
 */
export const bouncy = mix(
  190,
  250,
  line('M60 160l70 16l-70 16l70 16l-70 16l70 16', C.silver, 10),
  oval(92, 82, 58, 62, 'none', { stroke: '#ff9bd0', 'stroke-width': 36 }) +
    line('M112 112L166 156', '#ff9bd0', 32) +
    line('M44 60Q54 28 84 22', light(0.8), 9),
);
/**
 * An S in one line, with a barb added at its lower end.
 */
export const hook = mix(
  190,
  230,
  line('M140 56C130-4 44 6 48 62C52 116 142 108 142 168C142 228 52 230 44 172', '#e4e9f0', 22) +
    path('M30 180L40 140L58 176z', '#e4e9f0'),
);
/**
 * An O without filling: a stroke of 44 on radii 66 and 76 leaves a hole of 44 by 54.
 */
export const bloodRing = mix(
  200,
  240,
  oval(100, 100, 66, 76, 'none', { stroke: C.wine, 'stroke-width': 44 }) + line('M42 70Q52 36 84 26', light(0.6), 9),
  [e('drop-of-blood'), 100, 208, 70],
  [e('mosquito'), 160, 44, 90],
);
/**
 * An A around `x`: legs 48 to either side and a bar across at 136.
 */
const compasses = (x: number): string =>
  line(`M${x - 48} 190L${x} 30L${x + 48} 190M${x - 30} 136h60`, C.yellow, 18) + oval(x, 26, 18, 18, C.ink);
/**
 * Both halves of the note follow the same zigzag, 14 apart, so they look torn from one piece.
 */
export const goDutch = mix(
  290,
  200,
  compasses(60) + compasses(230),
  path('M84 50H140l-10 18l10 16l-10 18l8 12H84z', C.pink) +
    path('M206 54H154l-10 18l10 16l-10 18l8 12H206z', C.pink) +
    letters('5', 110, 82, 46, C.wine) +
    letters('5', 182, 86, 46, C.wine),
);
/**
 * An E whose middle bar is 20 shorter than the others; the face and its hat cover the upper
 * corner.
 */
export const extrovert = mix(
  220,
  260,
  line('M170 80H50V236H170M50 158H150', C.leaf, 44),
  [faceOf('laughing'), 90, 84, 70],
  path('M30 60L52 0L84 58z', C.rose),
  [e('party-popper'), 186, 150, 80],
);
/**
 * A U. The stroke of 48 around 34 and 136 is as wide as the silver tips, which therefore cap the
 * arms exactly.
 */
export const magnet = art(
  170,
  190,
  line('M34 40V104a51 51 0 0 0 102 0V40', C.red, 48) +
    rect(10, 4, 48, 44, C.silver, 5) +
    rect(112, 4, 48, 44, C.silver, 5),
);
export const plate = art(
  250,
  250,
  oval(125, 125, 124, 124, C.white) +
    oval(125, 125, 108, 108, 'none', { stroke: C.blue, 'stroke-width': 9 }) +
    oval(125, 125, 76, 76, '#e6eef7'),
);
/**
 * The case starts at 48 and overlaps the plug by 8, which hides the joint.
 */
export const stick = art(
  170,
  70,
  rect(0, 12, 56, 46, C.silver, 4) +
    rect(14, 22, 14, 9, C.ink) +
    rect(14, 39, 14, 9, C.ink) +
    rect(48, 0, 122, 70, C.navy, 16) +
    letters('8G', 108, 35, 42, C.white),
);

/**
 * The cloth goes over the seller and the goods over the cloth, so he seems to sit behind his
 * wares.
 */
export const cover = photo(
  C.sky,
  [
    doll('uncle', {
      hat: 'straw',
      wear: 'vest',
      posture: 'sit',
      mood: 'shout',
      arms: ['give', 'show'],
      holds: { right: 'megaphone' },
    }),
    150,
    112,
    140,
  ],
  path('M50 176H250L290 244H10z', DENIM),
  [e('radio'), 76, 196, 60],
  [e('teapot'), 150, 208, 54],
  [e('teddy-bear'), 224, 196, 60],
);
