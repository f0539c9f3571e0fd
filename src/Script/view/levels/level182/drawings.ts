/*
 * Draws the guest room of level 182, its furniture and its scares. Several pictures are layers
 * that must fit over one another: bars and moonlight over the window, two screens over the
 * television, a dark and a white sheet over the whole room. The photographs are built from shared
 * pieces, with `framed` for the print, `closeUp` for its enlargement, and the same family and
 * guest as sitters. Sizes and centres are therefore tied to each other and to the positions in the
 * prefab.
 */
import {
  type Art,
  art,
  C,
  clip,
  cobweb,
  dark,
  doll,
  emoji as e,
  faceOf,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  seated,
  silhouette,
  word,
} from '#art/kit/index.ts';

/**
 * `PALE` tints the seamstress, the faces on the screen, the notes over the radio and the hand on
 * the camera, so they seem to belong together.
 */
const [WOOD, DARK_WOOD, PALE] = ['#8a5a3c', '#5a382c', '#d6f2f0'];
/** The best room of the house, as it was left forty years ago. */
export const room = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#55655f'),
  path('M0 0H1500L1260 230H240z', '#39454a') +
    line(
      many(6, (i) => `M${i * 300} 0L${240 + i * 204} 230`),
      dark(0.3),
      14,
    ),
  rect(240, 230, 1020, 800, '#8d9a83') +
    rect(240, 800, 1020, 230, '#3f7463') +
    path('M0 930L240 800V1030L0 1290zM1500 930L1260 800V1030L1500 1290z', '#2c564d'),
  path('M240 1030H1260L1500 1290V1800H0V1290z', '#6d4a45') +
    line(
      many(11, (i) => `M${240 + i * 102} 1032L${-470 + i * 244} 1800`),
      dark(0.2),
      5,
    ),
  path('M690 140H810L1180 1030H320z', 'rgba(255,240,170,0.1)') + oval(750, 1280, 520, 190, 'rgba(255,240,170,0.09)'),
  path('M30 330L220 440V1050L30 1256z', DARK_WOOD) +
    path('M48 370L204 460V1064L48 1234z', '#7c4434') +
    oval(186, 850, 10, 14, C.amber),
  rect(300, 330, 440, 420, DARK_WOOD, 6) +
    rect(320, 350, 400, 380, '#274a7c') +
    oval(430, 450, 60, 60, '#f3f0cf') +
    path('M320 730V640Q380 590 430 660Q520 600 580 670Q660 620 720 660V730z', '#1a2f55') +
    rect(284, 744, 472, 24, WOOD, 6),
  path('M1300 400L1470 310V640L1300 660z', '#e6dab8'),
  [word('绝对\n安静', { font: 'brush', size: 66, color: C.wine }), 1385, 505, undefined, -8],
  [faded(cobweb(), 0.5), 305, 295, 130],
  rect(800, 790, 440, 250, WOOD, 8) +
    rect(786, 776, 468, 26, DARK_WOOD, 8) +
    many(2, (i) => rect(822 + i * 204, 824, 192, 190, dark(0.16), 8) + oval(996 + i * 48, 920, 9, 9, C.amber)),
  rect(1170, 660, 64, 116, C.red, 18) + rect(1186, 630, 32, 36, C.silver, 8),
  [e('hibiscus'), 1202, 720, 50],
);
/**
 * As large as the window pane in `room`, 400 by 380, and kept apart from it so that the wild man
 * can swing behind the bars.
 */
export const bars = art(400, 380, line('M200 0V380M0 130H400', DARK_WOOD, 12));
export const moonFlash = art(400, 380, rect(0, 0, 400, 380, 'rgba(200,230,255,0.2)'));
/**
 * The rope hangs from the middle of the top edge, at 130 of 260. The prefab anchors the picture at
 * that point, so he swings around the upper end of the rope; moving the rope sideways would put
 * the pivot beside it.
 */
export const wildMan = mix(
  260,
  490,
  line('M130 0V250', C.green, 12),
  [
    doll('man', {
      hair: 'afro',
      hairColor: '#6b4433',
      on: ['beard'],
      wear: 'trunks',
      colors: [C.amber],
      arms: ['high', 'high'],
      mood: 'shout',
    }),
    130,
    320,
    220,
  ],
  many(5, (i) => put(e('leaf-fluttering-in-wind'), 94 + i * 18, 420, 40, 120)),
);
/**
 * A tenth of the room in each direction. A flat colour loses nothing when it is stretched to 1500
 * by 1800, and `flash` does the same.
 */
export const gloom = art(150, 180, rect(0, 0, 150, 180, 'rgba(6,8,24,0.82)'));
export const flash = art(150, 180, rect(0, 0, 150, 180, C.white));
/**
 * The shade is painted last and covers the upper part of the eyeball, which then seems to look out
 * from under it.
 */
export const lamp = art(
  260,
  290,
  line('M130 0V110', C.ink, 8) +
    oval(130, 214, 70, 70, '#fff6d6') +
    line('M70 230l24-6M190 234l-22-8M110 278l6-20', C.pink, 4) +
    oval(124, 228, 30, 30, C.jade) +
    oval(124, 228, 15, 15, C.ink) +
    oval(114, 218, 6, 6, C.white) +
    path('M4 184Q130 40 256 184z', '#3f8f7a') +
    rect(0, 178, 260, 12, C.paper, 6),
);
/**
 * The pupil is a slit, 9 by 32, which makes the peephole the eye of a cat.
 */
export const catEye = art(
  170,
  170,
  oval(85, 85, 66, 78, C.amber) +
    oval(85, 85, 55, 66, C.ink) +
    path('M30 85Q85 20 140 85Q85 150 30 85', '#c8f04a') +
    oval(85, 85, 9, 32, C.ink) +
    oval(98, 70, 6, 6, C.white),
);
/**
 * The cord ends in a loose plug with its prongs in the air, and still notes rise from the set.
 */
export const radio = mix(
  260,
  250,
  line('M50 100L20 20', C.silver, 6) + rect(0, 100, 220, 140, '#a8553f', 16) + rect(14, 114, 120, 112, C.butter, 8),
  [faceOf('haunting'), 74, 168, 104],
  oval(176, 140, 20, 20, C.butter) +
    oval(176, 200, 20, 20, C.butter) +
    line('M220 210Q250 200 242 140', C.ink, 7) +
    rect(228, 116, 28, 30, C.paper, 5) +
    line('M236 116V102M248 116V102', C.amber, 5),
  [silhouette(e('musical-notes'), PALE), 150, 50, 84],
);
/**
 * Placed 270 wide with its foot at -400, it is 216 high and ends at -184. The radio stands at
 * -194, within the thickness of the board.
 */
export const sideTable = art(
  300,
  240,
  rect(0, 0, 300, 28, WOOD, 8) +
    line('M36 28L22 234M264 28L278 234M30 150H270', DARK_WOOD, 18) +
    path('M70 0H230L150 70z', C.paper),
);
/**
 * Steps of 53 and 37, wrapped at the size of the screen, scatter the flecks without chance, so the
 * picture comes out the same each time. Fleck 5 lands at 265 % 200 = 65 and 185 % 160 = 25.
 */
const snow = many(70, (i) => rect((i * 53) % 200, (i * 37) % 160, 16, 6, i % 2 ? C.white : '#59607a'));
/**
 * Cuts the content to the rounded screen, since flecks that start near the right edge are 16 wide
 * and would stick out.
 */
const screen = (inside: string) => art(200, 160, clip(rect(0, 0, 200, 160, '#000', 24), inside));
/**
 * The dark screen has its middle at 124, 146. Seen from the middle of the 320 by 250 picture that
 * is -36, -21, where the prefab puts the two screens.
 */
export const television = art(
  320,
  250,
  line('M160 44L110 2M160 44L216 4', C.silver, 6) +
    rect(0, 40, 320, 210, '#c9543f', 20) +
    rect(18, 60, 212, 172, C.ink, 28) +
    put(faded(silhouette(faceOf('evil'), PALE), 0.25), 124, 146, 150) +
    oval(274, 100, 20, 20, C.silver) +
    line('M252 160h44M252 180h44M252 200h44', dark(0.4), 7),
);
export const noise = screen(rect(0, 0, 200, 160, '#a9b0cc') + snow);
/**
 * The ground has the colour of the darker flecks, so only the white ones remain visible around the
 * head.
 */
export const snowman = screen(
  rect(0, 0, 200, 160, '#59607a') + snow + oval(100, 90, 70, 76, PALE) + put(faceOf('haunting'), 100, 90, 140),
);
/**
 * A still of the set with its snow, for the picture that stands for the find.
 */
export const snowyTelevision = mix(320, 250, television.svg, [noise, 124, 146]);
/**
 * The runners reach down almost to the lower edge, with the deepest part near the middle. The
 * prefab anchors the chair there, so it rocks on the floor and not around its seat.
 */
export const rocker = art(
  380,
  440,
  line('M20 390Q190 470 360 380', DARK_WOOD, 22) +
    line('M90 410L110 290M290 404L270 290', WOOD, 20) +
    path('M80 20Q190-14 300 20L280 280H100z', '#c99a58') +
    line(
      many(6, (i) => `M${112 + i * 31} 26L${120 + i * 28} 270`),
      dark(0.18),
      7,
    ) +
    rect(70, 270, 240, 44, '#b3824a', 18) +
    line('M96 190L40 210L66 290M284 190L340 210L314 290', WOOD, 18) +
    put(e('yarn'), 190, 236, 84) +
    line('M150 130L220 200M230 130L160 200', C.silver, 7) +
    rect(160, 176, 60, 30, C.blue, 4),
);
/**
 * Needle and dashed seam share x = 106, so the stitches seem to come from the needle.
 */
export const machine = art(
  400,
  380,
  line('M50 190V370M350 190V370M50 330L350 220M50 220L350 330', '#232030', 16) +
    rect(130, 346, 140, 24, '#232030', 6) +
    rect(0, 160, 400, 34, '#b98a55', 8) +
    path('M80 40Q80 20 104 20H290Q320 20 320 50V162H256V80H134V116H80z', '#232030') +
    line('M150 50H270', C.amber, 6) +
    line('M106 116V152', C.silver, 6) +
    oval(334, 66, 14, 44, C.silver) +
    rect(250, 0, 22, 24, C.red) +
    path('M40 152H190L170 290L130 270L96 300L56 276z', C.red) +
    line('M106 166V270', C.white, 5, { 'stroke-dasharray': '10 12' }),
);
/**
 * Seated to fit behind the machine, which the prefab paints over her.
 */
export const seamstress = seated(doll('ghost', { colors: [PALE], arms: ['hold', 'reach'] }));
export const basin = mix(
  240,
  110,
  oval(120, 30, 118, 26, C.red) +
    path('M10 36Q40 108 120 108T230 36Q120 76 10 36', C.paper) +
    oval(120, 30, 102, 18, '#9cc3d0'),
  [word('囍', { font: 'brush', size: 44, color: C.red }), 120, 80],
);
export const ball = art(
  180,
  180,
  oval(90, 90, 84, 84, C.red) +
    path('M90 6Q20 90 90 174Q160 90 90 6', C.paper) +
    path('M90 6Q66 90 90 174Q114 90 90 6', C.blue) +
    oval(52, 50, 12, 18, light(0.5)),
);
/**
 * The ring has no fill, so the floor shows through it.
 */
export const chalkRing = mix(
  340,
  260,
  oval(170, 150, 130, 44, 'none', { stroke: C.paper, 'stroke-width': 7, 'stroke-dasharray': '22 14' }),
  [silhouette(e('footprints'), light(0.5)), 170, 146, 70],
);
/**
 * The hand without a body points down at the red button at 44, 66.
 */
export const camera = mix(
  240,
  440,
  line('M120 200L30 434M120 200L210 434M120 200V410', C.oak, 14) +
    rect(20, 40, 200, 170, C.paper, 24) +
    rect(20, 156, 200, 54, C.ink, 14) +
    rect(160, 54, 46, 30, C.sky, 6) +
    oval(44, 66, 11, 11, C.red) +
    oval(110, 108, 48, 48, C.ink) +
    oval(110, 108, 30, 30, '#5b7fb8') +
    oval(100, 98, 9, 9, C.white),
  [silhouette(e('backhand-index-pointing-down'), PALE), 50, 24, 70],
);

/**
 * Leaves a rim of 14 on each side, hence 272 by 202 for the picture. What goes inside still counts
 * from the outer corner of the frame, and whatever crosses the rim is cut off.
 */
const framed = (rim: string, ...inside: (Part | string)[]): Art =>
  mix(
    300,
    230,
    rect(0, 0, 300, 230, rim, 6),
    clip(rect(14, 14, 272, 202, '#000'), mix(300, 230, rect(0, 0, 300, 230, '#c9b78f'), ...inside).svg),
  );
/**
 * The order matters: `groupPhoto` picks out the woman by her index 1.
 */
const family = [doll('grandpa'), doll('woman', { wear: 'qipao' }), doll('man', { wear: 'shirt' })];
/**
 * He appears in the room, on the polaroid, on the cover and as a pale shape in `horrorPhoto`, so a
 * change here shows in all of them.
 */
export const guest = doll('man', {
  wear: 'pajamas',
  hair: 'messy',
  on: ['glasses'],
  arms: ['cheeks', 'show'],
  holds: { right: 'torch' },
  mood: 'terrified',
});
/**
 * The sitters stand at 64, 150 and 236. The one in the middle gets loose hair and is turned upside
 * down, the other two stay as they are.
 */
export const groupPhoto = framed(
  DARK_WOOD,
  ...family.map((who, i): Part => [who.as(i === 1 ? { hair: 'drape' } : {}), 64 + i * 86, 140, 130, i === 1 ? 180 : 0]),
);
/**
 * A print 620 wide is about 475 high and, centred at 380, ends near 618, which leaves the captions
 * at 720 and 810 free. The lower caption promises that a tap puts the photo back, and the script
 * keeps that promise.
 */
const closeUp = (picture: Art, words: string) =>
  mix(
    750,
    900,
    rect(0, 0, 750, 900, '#120d20'),
    [picture, 375, 380, 620, -3],
    [print(words, 56, C.paper), 375, 720],
    [print('点一下放回去', 32, C.lilac), 375, 810],
  );
/**
 * The family moves closer together, 66 apart instead of 86, to 52, 118 and 184. That frees the
 * place at 250 for the faint outline of the guest.
 */
export const horrorPhoto = closeUp(
  framed(
    DARK_WOOD,
    rect(0, 0, 300, 230, '#6d1f2c'),
    ...family.map(
      (who, i): Part => [
        who.as({ skin: '#d6e8f5', eyes: 'hollow', mood: 'haunting', arms: ['down', 'wave'] }),
        52 + i * 66,
        140,
        116,
      ],
    ),
    [faded(silhouette(guest, C.paper), 0.4), 250, 140, 110],
  ),
  '就差你一个了',
);
/**
 * Used small on the camera and large in `bigPrint`, so both show the same scene. The guest comes
 * after the ghost and stands in front of it.
 */
export const polaroid = framed(
  C.white,
  rect(0, 0, 300, 230, '#3f5a60'),
  [doll('ghost', { eyes: null, mood: 'wink', arms: ['wave', 'wave'] }), 200, 140, 180],
  [guest, 110, 180, 190],
);
export const bigPrint = closeUp(polaroid, '茄——子——');

/**
 * Sign, number and door all have their middle at x = 205.
 */
export const cover = photo(
  '#55655f',
  rect(150, 50, 110, 200, DARK_WOOD) + rect(162, 62, 86, 190, '#120d20') + rect(172, 26, 66, 30, C.paper, 4),
  [print('404', 26, C.wine), 205, 41],
  [guest.as({ mood: 'nervous' }), 100, 160, 150],
);
