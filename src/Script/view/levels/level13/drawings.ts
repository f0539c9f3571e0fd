/*
 * Draws the eight idioms as small scenes and frames them for two uses: as snapshots without their
 * names during play, and with the names printed below them in the answer picture. Both look the
 * scenes up by idiom, so the list of words and the table of scenes have to agree.
 */
import {
  type Art,
  art,
  C,
  card,
  clip,
  dark,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  rect,
  sign,
} from '#art/kit/index.ts';
import { words } from './data.ts';

// ---- Eight animals, each taken at its word: 160 x 104
const scene = (color: string, ...parts: (Part | string)[]): Art =>
  art(
    160,
    104,
    clip(
      rect(0, 0, 160, 104, C.white, 10),
      mix(160, 104, rect(0, 0, 160, 104, color), rect(0, 84, 160, 20, dark(0.1)), ...parts).svg,
    ),
  );
/**
 * The keys have to cover every entry of words. The lookups end in an exclamation mark, so the type
 * checker would not report an idiom without a scene. Within a scene the later parts lie on top:
 * the bars come after the ewe, and the headphones after the cow.
 */
const ANIMALS: Record<string, Art> = {
  画蛇添足: scene(
    C.mint,
    [e('snake'), 80, 48, 84],
    [e('high-heeled-shoe'), 50, 84, 38],
    [e('high-heeled-shoe'), 84, 84, 38],
    [e('high-heeled-shoe'), 118, 84, 38],
  ),
  指鹿为马: scene(C.butter, [e('deer'), 62, 54, 90], [sign('马'), 128, 74, 52]),
  狐假虎威: scene('#ffd3ae', [e('tiger-face'), 100, 46, 88], [e('fox'), 48, 64, 68], [e('crown'), 48, 28, 38]),
  对牛弹琴: scene(C.sky, [e('cow-face'), 48, 54, 76], [e('headphone'), 48, 42, 84], [e('guitar'), 118, 54, 76]),
  守株待兔: scene(
    '#cdeab0',
    path('M86 34H136L142 96H78z', C.wood),
    oval(111, 34, 25, 9, '#d9a06b'),
    oval(111, 34, 12, 4, C.wood),
    [e('rabbit'), 48, 64, 68],
    [e('dizzy'), 62, 24, 36],
  ),
  井底之蛙: scene(C.lilac, oval(80, 56, 62, 42, '#8d88a8'), oval(80, 54, 48, 31, C.night), [e('frog'), 80, 58, 56]),
  落汤鸡: scene(
    C.blush,
    [e('rooster'), 80, 40, 70],
    path('M30 60H130Q128 98 104 98H56Q32 98 30 60z', C.red),
    rect(22, 54, 116, 12, C.wine, 6),
    [e('sweat-droplets'), 132, 28, 34],
  ),
  替罪羊: scene(
    '#8f82bd',
    [e('ewe'), 80, 56, 88],
    line(
      many(8, (i) => `M${10 + i * 20} 0V104`),
      '#4c4568',
      5,
    ),
    line('M0 14H160M0 92H160', '#4c4568', 5),
  ),
};
/**
 * Draws one dash per character, 36 apart and centred on x = 80, so the player sees how long the
 * word is but not what it says. Four characters start at 11, 47, 83 and 119; three start at 29, 65
 * and 101. Spreading the name splits it by character and not by code unit.
 */
const pencil = (name: string): Art =>
  art(160, 34, [...name].map((_, i) => rect(80 + (i - name.length / 2) * 36 + 3, 26, 30, 5, '#d9c3a5', 2)).join(''));

/** A snapshot with room below it for its name. */
export const snapshot = (name: string): Art =>
  mix(176, 143, [card(176, 143, C.white, 10), 88, 71.5], [ANIMALS[name]!, 88, 58], [pencil(name), 88, 122]);
/**
 * Plain white like the snapshot's card, so that the prefab can stretch it over the pencil dashes
 * without a visible seam.
 */
export const label = art(40, 34, rect(0, 0, 40, 34, C.white));

/** Who would have thought that they are all in the dictionary? */
export const cover = photo(
  C.mint,
  rect(18, 190, 264, 60, C.leaf),
  [e('rabbit'), 64, 130, 84],
  [e('rooster'), 236, 126, 88],
  [e('ewe'), 150, 104, 110],
  [e('open-book'), 150, 190, 140],
);

/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...words.flatMap((name, i): Part[] => {
    // Fills three columns, 186 apart, and rows 158 apart. The eighth word, i = 7, gets x = 186 +
    // 92 = 278 and y = 2 * 158 + 60 = 376; its name at y + 74 = 450 still fits the height of 470.
    // A tenth word would need a taller canvas.
    const [x, y] = [(i % 3) * 186 + 92, Math.floor(i / 3) * 158 + 60];
    return [
      [ANIMALS[name]!, x, y, 160],
      [print(name, 32, C.red), x, y + 74],
    ];
  }),
);

/** Ruler and pencil lie on the page where a long phone leaves it bare. */
export const stationery = art(
  620,
  110,
  rect(0, 52, 620, 56, '#ffe3a3', 8) +
    line(
      many(30, (i) => `M${20 + i * 20} 54v${i % 5 ? 14 : 24}`),
      C.walnut,
      3,
    ) +
    rect(130, 10, 30, 26, C.pink, 6) +
    rect(156, 10, 300, 26, C.jade) +
    line('M156 23H456', light(0.35), 6) +
    path('M456 10L504 23L456 36z', '#f6d3a4') +
    path('M488 18.5L504 23L488 27.5z', C.ink),
);
