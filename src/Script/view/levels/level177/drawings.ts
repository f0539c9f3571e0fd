/*
 * Draws a bunk-bed room seen from the ceiling, with the boy, his mother, his bedding and the loose
 * things as pictures of their own. The room is centred on the origin, whereas the things count
 * from their top left corner. Boots and gamepad come in two states, bare and partly under the
 * quilt, where the covered one reuses the bare drawing so that both match; the plant has a healthy
 * and a dosed state built from one pot. The patient is placed by the height of a plain boy doll
 * and cropped, so his top edge follows the doll's size.
 */
import {
  type Art,
  art,
  C,
  centred,
  cropped,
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
  steam,
} from '#art/kit/index.ts';

/**
 * The quilt's tone also colours the scraps over the boots and the gamepad, so they look like one
 * cloth. The sheet's stripes repeat it as rgba(156,132,220), which has to be changed by hand.
 */
const [QUILT, SHEET, PINE] = ['#9c84dc', '#efe8fb', '#dcae78'];
/**
 * Centred on x and y and reaching 20 each way; being translucent, it takes its tint from the cloth
 * below.
 */
const star = (x: number, y: number): string =>
  path(`M${x} ${y - 20}l7 13l13 7l-13 7l-7 13l-7-13l-13-7l13-7z`, light(0.45));
/** From the ceiling: the top bunk, a strip of the lower one, the ladder, and a desk far below. */
export const room = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#b7a5cf') +
    line(
      many(5, (i) => `M${i * 110 - 700} -900v1800M${i * 110 - 700} ${((i * 530) % 1500) - 700}h110`),
      dark(0.12),
      5,
    ),
  rect(-750, 290, 400, 610, dark(0.2), 14) + rect(-750, 270, 385, 630, '#e9c99a', 14),
  rect(-340, -740, 200, 1500, '#a87e52', 20) +
    rect(-320, -720, 200, 1460, '#7fb8d8', 14) +
    rect(-290, -740, 60, 1500, dark(0.3)),
  line('M-250-30L-440-10M-250 190L-440 170M-310-20V180M-370-14V174M-430-10V170', PINE, 20),
  rect(-256, -880, 1000, 1760, PINE, 30) +
    rect(-220, -844, 928, 1688, SHEET, 24) +
    line(
      many(11, (i) => `M${i * 84 - 176} -836v1672`),
      'rgba(156,132,220,0.14)',
      18,
    ),
  many(4, (i) => oval(i % 2 ? 716 : -236, i < 2 ? -856 : 856, 38, 38, '#b98a55')),
  rect(-206, -490, 300, 400, dark(0.12), 22) +
    rect(-212, -500, 300, 400, PINE, 22) +
    rect(-196, -484, 268, 368, '#f2d6ac', 12),
  rect(-212, 570, 610, 266, '#b98a55', 12) + rect(-198, 584, 582, 240, '#8a6238', 6),
  rect(420, 610, 276, 222, C.oak, 30) + rect(434, 624, 248, 194, '#d9b98c', 22),
  rect(-720, -630, 290, 230, C.blush, 30) + line('M-700-600H-450M-700-430H-450', C.white, 8),
  line('M10-640H150Q250-640 226-740T330-836', C.ink, 8),
  path('M-750-700L-750-380L708 260V-160z', 'rgba(255,244,190,0.22)'),
);
/**
 * The edges bend inwards, the top one by 15 at its middle, so the corners stand out as on a
 * stuffed pillow.
 */
export const pillow = (color: string): Art =>
  art(
    400,
    250,
    path('M0 0Q200 30 400 0Q374 125 400 250Q200 220 0 250Q26 125 0 0', color) +
      oval(200, 125, 130, 70, light(0.25)) +
      line('M36 36l30 22M364 36l-30 22M36 214l30-22M364 214l-30-22', dark(0.14), 6),
  );
/**
 * Five rows of four stars, every second row shifted by 50: star 5 lies at (150 + 130 + 50, 170 +
 * 150), which is (330, 320). The white fold comes last and ends near 100, above the first row.
 */
export const quilt = art(
  640,
  880,
  path('M110 20Q380-20 640 20V850Q400 890 150 860Q40 760 70 560Q-20 380 60 240z', QUILT) +
    many(20, (i) => star(150 + (i % 4) * 130 + (Math.floor(i / 4) % 2) * 50, 170 + Math.floor(i / 4) * 150)) +
    line('M250 140Q210 480 290 800M540 140Q580 480 510 800M400 480V800', dark(0.13), 12) +
    path('M110 20Q380-20 640 20V100Q380 64 92 104z', C.white),
);
/** He keeps one eye on his mother. */
export const patient = cropped(
  mix(
    300,
    270,
    [doll('boy', { hair: 'messy', wear: 'pajamas', mood: 'wink' }), 150, doll('boy').h / 2 - 10],
    rect(92, 84, 116, 40, C.sky, 12),
  ),
);
/**
 * The cup is painted after the hands and overlaps both, so that she seems to hold it; move it and
 * the hands together.
 */
export const mother = mix(
  300,
  330,
  line('M90 70Q190 40 226 130M90 260Q190 290 226 200', C.rose, 44) +
    oval(90, 165, 66, 128, C.rose) +
    oval(228, 128, 22, 22, C.skin) +
    oval(228, 202, 22, 22, C.skin),
  oval(244, 165, 50, 50, C.white) + oval(244, 165, 38, 38, C.butter) + oval(238, 160, 8, 5, C.leaf),
  oval(96, 76, 34, 30, '#66362a') + oval(96, 156, 84, 80, C.walnut) + oval(96, 174, 68, 62, C.skin),
  [faceOf('suspicious'), 98, 178, 104],
);

/**
 * The cable goes first, so that the phone and the charger hide its ends at (70, 200) and (180,
 * 124).
 */
export const charger = mix(
  220,
  230,
  line('M70 200q10 36 60 14t50-90', C.ink, 8),
  rect(10, 0, 120, 204, C.ink, 18) + rect(20, 14, 100, 172, C.navy, 8),
  [e('trophy'), 70, 70, 76],
  letters('五杀', 70, 146, 44, C.yellow),
  rect(146, 60, 70, 76, C.white, 12, { stroke: C.steel, 'stroke-width': 5 }) + line('M168 58V34M194 58V34', C.steel, 9),
  [e('high-voltage'), 181, 98, 48],
);
/**
 * The probe runs from the middle of the mug to under the display, which is painted after it and
 * hides the joint.
 */
export const thermometer = mix(
  250,
  230,
  oval(96, 136, 92, 92, C.white) +
    rect(0, 120, 40, 32, C.pink, 14) +
    oval(96, 136, 68, 68, C.pink) +
    oval(96, 136, 54, 54, '#bfe8fa'),
  [steam(C.white), 70, 66, 100],
  line('M96 140L160 76', C.silver, 16) +
    rect(116, 10, 134, 72, C.white, 22, { stroke: C.blue, 'stroke-width': 7 }) +
    letters('82度', 183, 46, 48, C.red),
);
/**
 * The x is the left edge of a boot 96 wide. Calls with 10 and 134 leave a gap of 28 between the
 * two and a margin of 10 on each side of a 240 canvas.
 */
const boot = (x: number): string =>
  rect(x + 20, 0, 56, 70, C.white) +
  line(`M${x + 22} 28h52`, C.red, 10) +
  rect(x, 56, 96, 140, C.leaf, 44) +
  line(`M${x + 28} 86h40M${x + 28} 108h40M${x + 28} 130h40`, C.white, 7) +
  oval(x + 50, 176, 32, 18, C.walnut) +
  oval(x + 14, 140, 10, 12, C.walnut);
export const pairOfBoots = art(240, 200, boot(10) + boot(134));
/**
 * The strip of quilt hangs 8 deep at the sides and 16 in the middle, and overshoots the canvas so
 * that no bare edge shows.
 */
export const boots = mix(240, 200, pairOfBoots.svg + path('M-10-20H250V8Q120 24-10 8z', QUILT));
export const hotGamepad = mix(
  220,
  210,
  [e('video-game'), 104, 130, 190, -24],
  line('M40 56q-14-14 0-26t0-26M80 44q-14-12 0-22t0-20', C.orange, 8),
);
/**
 * The canvas is 40 taller than the bare one, but the drawing keeps its coordinates; the cloth
 * covers the right side from about 160 on.
 */
export const gamepad = mix(220, 250, hotGamepad.svg, path('M196 -10Q130 90 184 170Q200 220 230 250V-10z', QUILT));
export const chicken = mix(
  230,
  200,
  rect(10, 30, 190, 160, C.red, 14) + rect(26, 46, 158, 128, C.butter, 8),
  [e('poultry-leg'), 80, 100, 110],
  [e('bone'), 146, 130, 80],
  [e('bone'), 196, 36, 70, 60],
);
/**
 * The slip contradicts itself: it begins with "my son", goes on with "I" and is signed by "my
 * mum". Each line is centred separately, so new wording needs its own fitting.
 */
export const sickNote = mix(
  240,
  230,
  rect(0, 0, 240, 230, C.white, 6) +
    letters('请假条', 120, 34, 50) +
    letters('我儿子我', 120, 92, 49, C.navy) +
    letters('病得很重', 120, 144, 49, C.navy) +
    letters('——我妈', 128, 198, 49, C.wine),
);
/**
 * One sweet is drawn for each colour, 46 apart from x 30. The fifth lies at 214; a sixth would
 * fall at 260, outside the canvas of 240.
 */
const SWEETS = [C.red, C.yellow, C.leaf, C.blue, C.orange];
/**
 * The label promises fever medicine while sweets spill from the open end, so box and sweets belong
 * in one picture.
 */
export const sweets = mix(
  240,
  190,
  rect(0, 10, 170, 96, C.wood, 18) +
    rect(166, 26, 26, 64, C.walnut, 5) +
    rect(10, 26, 150, 64, C.white) +
    letters('退烧药', 85, 58, 48),
  [e('candy'), 200, 112, 80],
  [e('lollipop'), 130, 146, 86, 40],
  SWEETS.map((color, i) => oval(30 + i * 46, 140 + (i % 2) * 32, 13, 13, color)).join(''),
);
/**
 * The title is centred on 102, about midway between the spine's edge at 20 and the cover's at 182,
 * which leaves room for two full-width characters a line.
 */
export const book = (top: string, bottom: string, color: string): Art =>
  mix(
    190,
    230,
    rect(6, 6, 184, 224, C.paper, 8) +
      rect(0, 0, 182, 220, color, 8) +
      rect(0, 0, 20, 220, dark(0.2), 6) +
      letters(top, 102, 76, 60, C.white) +
      letters(bottom, 102, 148, 60, C.white),
  );
/**
 * The headset follows the bear so that its band and pads lie over the head.
 */
export const gamer = mix(
  250,
  300,
  [e('teddy-bear'), 120, 190, 220],
  line('M52 150Q50 76 120 76T188 150', C.ink, 14) +
    rect(34, 126, 32, 58, C.red, 14) +
    rect(174, 126, 32, 58, C.red, 14) +
    line('M50 180q10 24 50 14', C.ink, 7),
  rect(26, 0, 222, 70, C.white, 24, { stroke: C.lilac, 'stroke-width': 4 }) + letters('快上号！', 146, 35, 51),
);
/**
 * A leaf starts at the centre and extends twice its reach: 46 gives 92, beyond the pot's rim at
 * 76, while 38 gives 76 and ends just at the rim, which makes the plant look shrunken.
 */
const pot = (soil: string, leaf: string, reach: number): string =>
  oval(100, 100, 76, 76, C.orange) +
  oval(100, 100, 60, 60, soil) +
  many(6, (i) => `<g transform="rotate(${i * 60} 100 100)">${oval(100, 100 - reach, 20, reach, leaf)}</g>`);
export const plant = art(200, 200, pot(C.walnut, C.green, 46));
/**
 * The spilled trail is painted before the cup so that it seems to run out from under it. The
 * canvas is enlarged for the cup, so the pot is no longer in the middle as it is in the healthy
 * drawing.
 */
export const dosedPlant = mix(
  240,
  220,
  pot('#3a2016', '#b8a04a', 38),
  oval(100, 100, 36, 36, '#c9d06a') +
    line('M80 86l12 12m0-12l-12 12M108 86l12 12m0-12l-12 12M86 118q14-10 28 0', C.ink, 5),
  line('M170 150L128 132', '#3a2016', 18),
  oval(190, 168, 48, 48, C.white) + oval(184, 164, 36, 36, '#6a3d25') + letters('药', 184, 164, 52, C.white),
);
export const timetable = mix(
  200,
  130,
  rect(0, 0, 200, 130, C.butter, 6) + letters('今天', 100, 36, 52) + letters('期中考', 100, 92, 54, C.red),
);
/**
 * The dark slot precedes the tissue, whose foot at 56 covers its middle and seems to rise from it.
 */
export const tissues = art(
  170,
  110,
  rect(0, 0, 170, 110, C.mint, 14) + oval(85, 55, 54, 18, dark(0.3)) + path('M44 56Q60 0 90 26Q120 6 126 56z', C.white),
);

/**
 * He looks truly sick here, where the patient in the level winks, so the cover keeps the secret.
 * The quilt comes last to cover his body from 160 down.
 */
export const cover = photo(
  '#d9cdf5',
  [pillow(C.white), 150, 100, 210],
  [doll('boy', { wear: 'pajamas', mood: 'sick' }), 150, 150, 180],
  rect(30, 166, 240, 90, QUILT, 20) + rect(30, 160, 240, 24, C.white, 12),
);
