/*
 * Draws the sky, the bridge of magpies, the twelve businesses beside it and the harmless figures
 * between them. Small builders for a fairy, a signpost and a bank of cloud are called with
 * different colours, and a few drawings are nested in others, the magpie above all. Shapes are
 * painted in the order they are written, so a later one covers an earlier one; much of the
 * layering below relies on that.
 */
import {
  type Art,
  art,
  boat,
  C,
  clip,
  type Doll,
  dice,
  doll,
  emoji as e,
  fit,
  type Look,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  tag,
  word,
} from '#art/kit/index.ts';
import { payCode } from '#script/view/kinds/FindPicture/parts/drawings.ts';

/**
 * The clouds paint BANK 24 lower than SILVER, so it shows as a darker underside. DUSK and BANK
 * also colour the cover.
 */
const [DUSK, SILVER, BANK] = ['#33215e', '#d9d6f5', '#a793d6'];
/**
 * Drawn facing left, with the beak at x = 0 and the tail reaching 126. The bridge, the loose
 * birds, the hired bird and the cover share it, so a change of outline or size shows in each of
 * them.
 */
export const magpie = art(
  130,
  80,
  line('M84 50L126 40', '#2c3f8f', 12) +
    oval(56, 52, 36, 20, '#191730') +
    oval(52, 60, 22, 11, C.white) +
    path('M48 44L78 4L88 46Z', '#2c3f8f') +
    path('M62 38L76 16L80 40Z', C.white) +
    oval(24, 40, 15, 15, '#191730') +
    path('M12 36L0 42L12 46Z', C.amber) +
    oval(21, 37, 4, 4, C.white),
);
/**
 * Every star in the sky takes two draws, first for x and then for y, each used as a fraction of
 * the width or height. An extra draw in between would shift the stars that follow.
 */
const specks = dice(129);
const bank = (x: number, y: number, puffs: number): string =>
  many(puffs, (i) => oval(x + i * 110, y + 24 + (i % 2) * 12, 100, 56, BANK)) +
  many(puffs, (i) => oval(x + i * 110, y + (i % 2) * 12, 96, 44, SILVER));
/** The Milky Way, the arch of magpies across it, and its banks of cloud. */
export const heaven = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, DUSK) +
    many(4, (i) => line('M900-100Q560 500 760 1000T720 1900', '#b9a8ff', 760 - i * 170, { opacity: 0.15 })) +
    many(170, (i) => oval(specks() * 1500, specks() * 1800, i % 7 ? 3 : 6, i % 7 ? 3 : 6, light(0.75))) +
    line('M40 1010Q750 470 1460 1010', '#c9bdf7', 150, { opacity: 0.55 }) +
    many(45, (i) => {
      // Places 45 birds in three rows of 15, with t running from 0 at the left end to 1 at the
      // right. The middle row is shifted by half a step, which is why the divisor is 14.5 and not
      // 14: its last bird gets (14 + 0.5) / 14.5 = 1. For i = 22 the row is 1 and t = 7.5 / 14.5,
      // about 0.52.
      const t = ((i % 15) + (Math.floor(i / 15) % 2) * 0.5) / 14.5;
      // The height follows a parabola: 970 at both ends and 970 - 1080 * 0.25 = 700 in the middle,
      // plus 42 for each further row. The turn goes from -33 to 33 so that the birds lean along
      // the arch, and the last argument differs between its left and right half.
      return put(
        magpie,
        40 + t * 1420,
        970 - 1080 * t * (1 - t) + Math.floor(i / 15) * 42,
        128,
        (t - 0.5) * 66,
        t < 0.5,
      );
    }) +
    bank(0, 1330, 5) +
    bank(1050, 1330, 5) +
    bank(0, 1740, 14) +
    bank(60, 330, 3),
);
/**
 * The look is spread last, so it can replace the hair and the dress, and a colors entry in it
 * would win over the color argument.
 */
const fairy = (color: string, look: Partial<Look>): Doll =>
  doll('woman', { hair: 'cloud', wear: 'hanfu', colors: [color], ...look });

/** Lanterns on a string across the sky, and the day's greeting between them. */
export const garland = mix(
  1500,
  220,
  line('M0 10Q750 110 1500 10', C.amber, 5),
  ...[90, 210, 330, 450, 1150, 1270, 1390].map(
    (x): Part => [e('red-paper-lantern'), x, 48 + (200 * x * (1500 - x)) / 1500 ** 2, 84],
  ),
  line('M910 56v30M1030 52v34', C.amber, 4),
  [tag('七夕快乐', C.rose), 970, 110, 190],
);
/**
 * The tag is painted after the pole and hides its upper end, which starts at y = 60.
 */
export const post = (text: string, color: string): Art =>
  mix(190, 330, line('M95 60V324', C.silver, 9), [tag(text, color), 95, 40, 186]);

/**
 * The moon is 290 wide on a canvas of 280, so it fills the frame; the lettering is fitted into 190
 * by 150 to stay inside the disc.
 */
export const moon = mix(
  280,
  280,
  [e('full-moon'), 140, 140, 290],
  fit(word('广告位\n招租', { color: C.wine }), 140, 140, 190, 150),
);
export const wish = mix(
  300,
  200,
  line('M290 14L110 76M280 60L120 96M240 6L100 56', light(0.55), 10),
  [e('star'), 76, 86, 130],
  [tag('许愿5元', C.rose), 176, 162, 200, -6],
);
/**
 * Kept apart from its price tag because the prefab also uses the bare telescope as a picture of
 * its own.
 */
export const telescope = mix(270, 240, [e('telescope'), 120, 126, 240], [e('coin'), 226, 160, 56]);
export const spyglass = mix(270, 290, [telescope, 135, 140], [tag('投币1元', C.navy), 135, 250, 230]);
/**
 * The clip rectangle repeats the butter-coloured window pane, so the doll is cut off at the
 * window's edge. Move or resize both together, or she will stick out of the booth or leave a gap.
 */
export const toll = mix(
  340,
  340,
  rect(14, 70, 170, 266, C.wine, 8) + rect(28, 96, 142, 150, C.butter),
  clip(
    rect(28, 96, 142, 150, '#000'),
    put(doll('aunt', { hat: 'phoenix', wear: 'emperor', mood: 'greedy' }), 99, 214, 190),
  ),
  path('M0 84L30 24H170L200 84Z', C.amber),
  fit(word('收费站', { color: C.wine }), 100, 56, 130, 46),
  [payCode, 100, 290, 70],
  line('M186 270L330 236', C.white, 18) + line('M214 263l20-4M262 252l20-5M308 241l18-4', C.red, 18),
);
export const cowherd = doll('man', { hair: 'topknot', wear: 'servant', arms: ['shrug', 'shrug'], mood: 'wronged' });
/**
 * The post carries eight marks, 28 apart, from y = 84 to y = 280. The tub comes after the boy to
 * hide his lower half, and the red line comes after both, to run from his head across to the post
 * at y = 130.
 */
export const halfFare = mix(
  230,
  300,
  rect(170, 60, 30, 236, C.paper) +
    line(
      many(8, (i) => `M172 ${84 + i * 28}h14`),
      C.ink,
      4,
    ),
  [doll('boy', { wear: 'servant', mood: 'cry' }), 92, 176, 170],
  path('M26 230H158L144 296H40Z', C.oak) + line('M34 254H150M40 276H146', C.wood, 5) + line('M110 130H206', C.red, 7),
  [tag('超高补票', C.rose), 116, 32, 200],
);
export const weaver = mix(
  320,
  330,
  [fairy(C.pink, { arms: ['wave', 'show'], mood: 'wink' }), 100, 176, 220],
  line('M256 140V320l-30 6m30-6l30 6', C.silver, 8) +
    oval(256, 130, 48, 48, 'none', { stroke: C.white, 'stroke-width': 14 }),
  [e('mobile-phone'), 256, 130, 62],
  [e('yarn'), 190, 296, 64],
  [tag('云锦9.9', C.rose), 216, 36, 208],
);
/**
 * The oval covers the middle of the emoji bag, so that the ¥ stands on a plain patch and not on
 * top of the bag's own sign.
 */
const wages = mix(100, 100, [e('money-bag'), 50, 50, 100], oval(49, 71, 18, 20, '#f3c07b'), [
  word('¥', { size: 40, color: '#8c5543' }),
  49,
  71,
]);
/**
 * The bag hangs at the tip of the beak: at width 190 the bird begins at x = 20, and the beak lies
 * near y = 133, just where the top of the bag is.
 */
export const hiredBird = mix(
  230,
  190,
  [magpie, 115, 130, 190],
  [wages, 26, 156, 56],
  [tag('一步2元', C.navy), 115, 44, 226],
);
export const parkedOx = mix(
  330,
  290,
  line('M10 282H270L290 240', C.blue, 9),
  [e('ox'), 130, 176, 230],
  line('M280 280V90', C.steel, 10),
  [tag('P', C.blue, { font: 'text' }), 280, 120, 66],
  [tag('停牛20元', C.blue), 150, 34, 270],
);
/**
 * Three bottles stand 50 apart; each is a body, a neck half as wide and a star, centred on the
 * same x.
 */
export const bottler = mix(
  320,
  320,
  [
    doll('grandpa', {
      hair: 'topknot',
      wear: 'taoist',
      on: ['long'],
      arms: ['give', 'show'],
      holds: { right: 'ladle' },
      mood: 'smug',
    }),
    96,
    160,
    210,
  ],
  ...[190, 240, 290].map(
    (x) => rect(x - 20, 216, 40, 96, C.sky, 12) + rect(x - 10, 196, 20, 22, C.blue, 4) + put(e('star'), x, 264, 32),
  ),
  [tag('银河8元', C.jade), 214, 156, 208],
);
/**
 * The remainder wraps five stars into two layers: i = 0 to 2 land at x = 190, 236 and 282 with y =
 * 240, and i = 3 and 4 at x = 218 and 264 with y = 204, above the gaps. The crate is painted
 * afterwards and hides the lower part of the front layer.
 */
export const starSeller = mix(
  330,
  330,
  [doll('uncle', { hat: 'straw', wear: 'robe', arms: ['hip', 'point'], mood: 'shout' }), 86, 174, 210],
  ...[0, 1, 2, 3, 4].map((i): Part => [e('star'), 190 + ((i * 46) % 110), 240 - Math.floor(i / 3) * 36, 70, i * 20]),
  path('M150 254H326L306 326H170Z', C.oak),
  fit(word('3元一斤', { color: C.white }), 238, 290, 130, 44),
);
/**
 * The locks form a two by two block, at x = 200 and 264 and y = 196 and 266, so each row hangs 26
 * below one of the rails at 170 and 240.
 */
export const lockpicker = mix(
  320,
  330,
  line('M150 110V326M310 110V326M150 170H310M150 240H310', C.silver, 8),
  ...[0, 1, 2, 3].map((i): Part => [e('locked'), 200 + (i % 2) * 64, 196 + Math.floor(i / 2) * 70, 62]),
  [
    doll('man', { hat: 'scholar', wear: 'robe', arms: ['hip', 'show'], holds: { right: 'key' }, mood: 'evil' }),
    84,
    176,
    210,
  ],
  [tag('99一把', C.rose), 220, 104, 196],
);
export const florist = mix(
  260,
  330,
  [fairy(C.jade, { arms: ['down', 'show'], mood: 'greedy' }), 90, 176, 210],
  [e('rose'), 180, 190, 130, 14],
  [tag('一朵520', C.rose), 170, 284, 170, -8],
);
/**
 * Just colour and mood vary, so the sisters differ from one another while still reading as one
 * group.
 */
export const sister = (color: string, mood: Look['mood']): Art => fairy(color, { mood, arms: ['bow', 'bow'] });
export const guard = doll('man', { hat: 'general', wear: 'armour', arms: ['hip', 'hip'], mood: 'bored' });
/**
 * The boat comes last and covers the rabbit's lower part, which makes it sit inside and not in
 * front.
 */
export const ferry = mix(
  300,
  260,
  line('M220 60V220', C.silver, 8),
  [tag('河深危险', C.blue), 200, 44, 190],
  [e('rabbit'), 130, 166, 130],
  [boat(C.amber), 150, 220, 290],
);

/**
 * The outer magpies sit at 208 and the inner two at 186, following the curve painted beneath them.
 * The last field is true for the first two, the left half.
 */
export const cover = photo(
  DUSK,
  line('M10 230Q150 130 290 230', BANK, 44),
  ...[50, 116, 184, 250].map((x, i): Part => [magpie, x, i % 3 ? 186 : 208, 74, 0, i < 2]),
  [cowherd.as({ mood: 'love', arms: ['down', 'reach'] }), 90, 116, 104],
  [fairy(C.pink, { mood: 'love', arms: ['reach', 'down'] }), 210, 116, 104],
  [e('star'), 150, 50, 34],
);
