/*
 * Draws the pictures for the massage parlour as vector art, which prefab.ts places in the scene. A
 * mix takes the width and height of its canvas and then its layers, later ones over earlier ones:
 * either raw shapes, or a drawing with x, y, width and, if needed, an angle and a mirror flag.
 * Positions count from the top left of that canvas, so a layer's numbers make sense only together
 * with its size. Small drawings are reused in larger ones: a change to the guest also shows on the
 * couch and on the cover.
 */
import {
  type Art, art, bowl, C, cabinet, clownFace, cobweb, cracks, dark, doll, emoji, fridge, glow, handprint, kidney, light, line, lying,
  many, mix, neon, oval, pane, paper, path, pennant, picture, pillBottle, plant, print, put, rect, room, SKINS, stand, table, television,
  toilet, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { secret } from '#script/view/kinds/Xray/prefab.ts';

/**
 * The base for both of her looks. The sinister one is derived from it and replaces hair, skin and
 * mood, so a new dress or new colours here carry over to the scene after the blackout.
 */
export const hostess = doll('woman', { hair: 'bun', wear: 'qipao', colors: [C.wine, C.yellow], on: ['earrings'], arms: ['hip', 'give'], mood: 'wink' }); // biome-ignore format: a doll
export const sinister = hostess.as({ hair: 'long', skin: SKINS.pale, mood: 'evil' });
/**
 * Drawn upright here; the patient lays the same doll down and covers it with a sheet, and the
 * cover shows it standing.
 */
export const guest = doll('uncle', { wear: 'pajamas', on: ['cucumber'], mood: 'proud' });
/**
 * The clown face is laid over the head of an ordinary doll, at 230 of the canvas's 300 width. If
 * the doll is moved or resized, the face has to follow, or the bald head shows beside it.
 */
export const brother = mix(300, 470, [doll('man', { hair: 'bald', wear: 'overalls', colors: [C.yellow, C.jade], arms: ['wave', 'raise'], holds: { right: 'cleaver' } }), 150, 245], [clownFace(), 150, 160, 230]); // biome-ignore format: a doll
/** What is left of her in the lens. */
export const bones = mix(300, 450, [emoji('skull'), 150, 168, 170], line(`M150 256V360${many(3, (i) => `M116 ${288 + i * 24}q34-22 68 0`)}M150 360l-20 66M150 360l20 66`, C.white, 11)); // biome-ignore format: a drawing

const couch = mix(
  860,
  420,
  line('M110 230V410M750 230V410M110 330H750', C.walnut, 28),
  rect(10, 180, 840, 76, C.jade, 34),
  rect(40, 150, 200, 50, C.white, 24),
);
/** Who lies on it. */
export const patient = mix(
  860,
  420,
  [lying(guest), 400, 110, 700],
  path('M420 20h170q20 0 20 30v250H410z', C.white) + rect(410, 260, 200, 14, C.pink),
);
/** All the privacy that the toilet has. */
const screen = mix(
  480,
  440,
  many(3, (i) => rect(i * 160 + 2, i % 2 ? 0 : 20, 156, 420, C.walnut, 10) + rect(i * 160 + 16, i % 2 ? 16 : 36, 128, 330, i % 2 ? C.paper : C.butter, 6)), // biome-ignore format: a row
  [word('贵宾', { font: 'brush', color: C.wine, vertical: true }), 80, 150, 84],
  [word('专座', { font: 'brush', color: C.wine, vertical: true }), 400, 150, 84],
);
/**
 * The 8000 is drawn as text and does not follow PRICE in data.ts; a new starting price has to be
 * entered in both places.
 */
const prices = paper('价目表\n按摩 8000\n呼吸 另算', 250, 260, { color: C.wine, gap: 0.4 });

/** The parlour: 1900 x 3300, its middle at (950, 1650). */
export const parlour = mix(
  1900,
  3300,
  room({ w: 1900, h: 3300, around: [60, 110], edge: 1700, wall: '#f2a3bd', paper: 'flowers', panels: '#a8486f', ground: '#d9a273', ceiling: 'beams' }).svg, // biome-ignore format: a room
  path('M215 1700V1130q0-150 195-150t195 150v570z', C.yellow) +
    path('M240 1700V1135q0-130 170-130t170 130v565z', C.night),
  [neon('包您满意'), 420, 830, 440],
  [prices, 1075, 1290, 210, 3],
  stand(cabinet(C.walnut), 1080, 1760, 480),
  many(3, (i) => put(emoji(i === 1 ? 'candle' : 'lotion-bottle'), 1130 + i * 70, 1490, 100)),
  stand(plant(), 170, 1830, 260),
  oval(620, 2420, 440, 40, dark(0.14)) + oval(1190, 2530, 200, 30, dark(0.14)),
  stand(couch, 620, 2420, 860),
  stand(table(C.walnut, 620, 190), 620, 2990, 760),
  path('M1330 2790h360l50 200H1280z', C.wine),
  stand(screen, 1510, 2800, 440),
  [bowl(C.sky, C.oak), 1130, 3080, 260],
  [emoji('thong-sandal'), 760, 3110, 170, 20],
  [emoji('thong-sandal'), 890, 3090, 170, -10, true],
);
/** What the wall shows when the lights have failed. */
export const decay = mix(1700, 1100, [cobweb(), 190, 170, 340], [cracks('#160d28'), 900, 220, 420], [cracks('#160d28'), 1500, 900, 360]); // biome-ignore format: a drawing
/** Its cord reaches the ceiling of the longest phone. */
export const lamp = (color: string): Art =>
  art(520, 2550, glow(260, 2280, 250, color, 0.6) + line('M260 0V2160', C.walnut, 16) + oval(260, 2260, 110, 120, color) + line('M260 2142q-90 118 0 236M260 2142q90 118 0 236', dark(0.15), 8) + rect(210, 2130, 100, 26, C.yellow, 8) + rect(210, 2366, 100, 24, C.yellow, 8)); // biome-ignore format: a drawing
/** Shoes show below it. */
export const curtain = art(
  400,
  730,
  oval(140, 700, 70, 28, C.red) + oval(270, 700, 70, 28, C.red) +
    path('M14 20H386V672q-46 24-93 0t-93 0-93 0-93 0z', '#6b2c8f') +
    line(many(6, (i) => `M${55 + i * 58} 40q${i < 3 ? -22 : 22} 330 0 610`), dark(0.22), 12) +
    rect(0, 6, 400, 24, C.yellow, 12),
); // biome-ignore format: a drawing

const fruit = mix(300, 200, [emoji('grapes'), 80, 96, 140], [emoji('watermelon'), 210, 96, 160], [emoji('red-apple'), 146, 118, 110], path('M4 150H296q-20 46-80 46H84q-60 0-80-46', C.white)); // biome-ignore format: a drawing
const casket = mix(260, 200, rect(10, 50, 240, 150, C.sky, 14), rect(0, 20, 260, 50, C.blue, 14), [emoji('cherry-blossom'), 130, 130, 100]); // biome-ignore format: a drawing
const anchorman = doll('man', { wear: 'suit', on: ['glasses'], mood: 'nervous' });
/**
 * One poster for two scenes: three small copies come to light on the television, and two larger
 * ones hang beside the newsreader. A change here shows in both.
 */
const missing = mix(150, 190, rect(0, 0, 150, 190, C.paper, 6), [print('寻人', 52, C.red), 75, 36], [emoji('bust-in-silhouette'), 75, 124, 110]); // biome-ignore format: a drawing
const drill = mix(
  300,
  340,
  path('M136 150 150 0l14 150z', C.silver) + line('M140 120l20-10M142 90l16-8M145 60l10-6', C.steel, 5),
  rect(116, 140, 68, 44, C.ink, 8) + rect(96, 176, 108, 150, C.yellow, 26) + rect(190, 240, 100, 56, C.orange, 18),
  line('M116 270h60M116 294h60', C.ink, 8),
);

/**
 * Shared by both pennants, so that the hidden text has the size and font of the visible one and
 * replaces it in the same spot.
 */
const PRINTED = { font: 'text', size: 76 } as const;
/**
 * The harmless look comes first in each entry, then what the lens shows in its place or on top.
 * Layers use the canvas of the look: the pills in the glass are 9 wide because that emoji's canvas
 * is small, those in the 300 wide fruit bowl 70. The drill needs no position because its canvas of
 * 300 by 340 equals that of the bouquet. The boards repeat every 76: the second starts at 138, is
 * 58 high and turns about y 166, near its middle. The six teeth in the toilet are 24 wide each and
 * run from 22 to 166.
 */
export const secrets = {
  果盘: secret(fruit, [pillBottle('泻药'), 150, 96, 130, -8], [emoji('pill'), 50, 130, 70], [emoji('pill'), 250, 130, 70, 70]),
  锦旗: secret(pennant('手法\n第一', C.red, PRINTED), pennant('宰客\n第一', C.navy, PRINTED).svg),
  酒杯: secret(emoji('wine-glass'), [emoji('pill'), 14, 11, 9], [emoji('pill'), 19, 13, 8, 80], [emoji('zzz'), 25, 6, 12]),
  马桶: secret(toilet(), [emoji('chains'), 95, 60, 110], oval(95, 146, 72, 24, C.night), path(`M22 150${many(6, () => 'l12-44 12 44')}z`, C.silver), [emoji('locked'), 95, 220, 80]),
  木板: secret(pane({ cloth: C.yellow, sky: C.navy, outside: emoji('crescent-moon') }), many(4, (i) => `<g transform="rotate(${[-9, 7, -5, 10][i]} 230 ${90 + i * 76})">${rect(30, 62 + i * 76, 400, 58, i % 2 ? C.oak : C.wood, 6) + oval(60, 91 + i * 76, 8, 8, C.silver) + oval(400, 91 + i * 76, 8, 8, C.silver)}</g>`)),
  血渍: secret(picture(emoji('sunflower'), 220, 260), [handprint(), 80, 100, 120, -16], [handprint(), 146, 170, 120, 14]),
  电视: secret(television(emoji('lotus')), rect(12, 12, 336, 186, C.navy, 6), [missing, 70, 104, 100, -5], [missing, 180, 104, 100], [missing, 290, 104, 100, 5]),
  手持: secret(mix(300, 340, [emoji('bouquet'), 150, 170, 300, -20]), drill.svg),
  盒子: secret(casket, [emoji('skull'), 76, 116, 120], [word('骨灰', { font: 'brush', color: C.white, vertical: true, size: 72 }), 190, 112]),
}; // biome-ignore format: a table
export const coolBox = fridge();
/** In its lower half. */
export const kidneys = mix(coolBox.w, coolBox.h, [kidney(), 72, 296, 100], [kidney(), 178, 296, 100, 0, true], rect(14, 366, 222, 26, C.sky, 13)); // biome-ignore format: a drawing

export const newsFlash = mix(
  700,
  520,
  rect(0, 0, 700, 520, C.ink, 24) + rect(20, 20, 660, 480, '#2b5fb0', 10) + oval(170, 240, 150, 150, light(0.12)),
  [anchorman, 170, 250, 290],
  [missing, 410, 170, 150, -6],
  [missing, 580, 190, 150, 6],
  rect(20, 360, 660, 140, C.wine),
  [print('本市发生多起失踪案\n请市民注意防备', 52, C.white), 350, 430],
);
