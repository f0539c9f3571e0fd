/*
 * Composes the level's pictures once, when the module loads, from the shapes of the art kit.
 * Scenery is drawn in full colour, so that the prefab can lay a grey copy and a coloured one on
 * the same spot and reveal the second. The landscape shares a width of 750 and runs 125 past
 * either edge. Within a drawing y grows downwards and later shapes cover earlier ones, so the
 * order of arguments is part of the picture.
 */
import {
  type Art,
  art,
  C,
  clip,
  cloud,
  dark,
  doll,
  emoji as e,
  hut,
  light,
  line,
  many,
  mist,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  silhouette,
} from '#art/kit/index.ts';
import { grey, inOne } from '#script/view/kinds/UpColor/drawings.ts';

export const golden = inOne([140, 70, 10], [255, 236, 130]);

// ---- The country: sky, mountains with their river, meadow
const WIDE = 750;
/** Beside a phone, for tablets. */
const across = (y: number, h: number, color: string): string => rect(-125, y, WIDE + 250, h, color);
/**
 * Only the base colour varies. The two ovals are translucent light, so they suit the blue day and
 * the storm alike.
 */
export const sky = (color: string): Art =>
  art(WIDE, 700, across(0, 700, color) + oval(120, 640, 300, 120, light(0.25)) + oval(620, 660, 300, 110, light(0.25)));
/**
 * The foot lies at y 300 and the slopes run w to either side: peak(240, 270, 210) has its top at y
 * 30 and its foot from x 30 to 450. The steps of the white cap are fractions of w and h that add
 * up to 0.26 on both slopes, so its ends stay on the edges at any size.
 */
const peak = (x: number, h: number, w: number, color: string) =>
  path(`M${x - w} 300L${x} ${300 - h}L${x + w} 300z`, color) +
  path(`M${x} ${300 - h}L${x + w} 300H${x + w * 0.2}z`, dark(0.12)) +
  path(
    `M${x} ${300 - h}l${w * 0.26} ${h * 0.26}l${-w * 0.14} ${-h * 0.05}l${-w * 0.12} ${h * 0.1}l${-w * 0.12} ${-h * 0.09}l${-w * 0.14} ${h * 0.04}z`,
    C.white,
  );
export const mountains = art(
  WIDE,
  304,
  path('M60 200L0 160Q-60 122 -125 118V300H60zM690 300Q790 200 875 200V300z', '#9fb7d8') +
    peak(600, 150, 170, '#9fb7d8') +
    peak(420, 190, 170, '#7f9fd0') +
    peak(60, 200, 180, '#7f9fd0') +
    peak(240, 270, 210, '#5f86c4') +
    path('M238 150Q270 190 226 220T280 300H360Q270 250 268 222T250 150z', C.sky),
);
/**
 * The stream enters between x 280 and 360, the same span in which it leaves the foot of the
 * mountains, so the two drawings join. Move one and the other must follow.
 */
export const ground = art(
  WIDE,
  1000,
  across(4, 996, '#9fd06a') +
    oval(180, 120, 330, 60, '#b2dc80') +
    oval(620, 330, 300, 60, '#b2dc80') +
    path('M280 4Q340 60 300 120T380 330Q390 420 330 520H430Q500 400 440 320T380 110Q400 50 360 4z', C.sky) +
    across(550, 450, '#f0dcb2') +
    across(550, 12, '#d9bd86'),
);

// ---- Who lives there
export const general = doll('man', { hat: 'general', wear: 'armour', on: ['beard'], mood: 'asleep' });
export const beauty = doll('woman', { hair: 'bun', wear: 'hanfu', arms: ['mouth', 'down'], mood: 'shy' });
export const lord = doll('uncle', {
  build: 'stout',
  hat: 'official',
  wear: 'official',
  on: ['moustache'],
  mood: 'sleepy',
});
export const soldier = doll('boy', { hat: 'general', wear: 'armour', mood: 'nervous' });
/**
 * The eyes are fixed and the mouth is handed in, so the silent and the singing cactus match
 * exactly when one replaces the other.
 */
const cactus = (face: string) =>
  mix(160, 190, [e('cactus'), 80, 95, 178], oval(68, 84, 6, 7, C.ink), oval(94, 84, 6, 7, C.ink), face);
export const crow = mix(
  150,
  130,
  [silhouette(e('bird'), '#3a3350'), 75, 65, 130],
  oval(42, 42, 8, 8, C.white),
  oval(40, 42, 4, 4, C.ink),
);
export const jam = mix(
  130,
  150,
  [e('jar', {}), 65, 74, 130],
  rect(30, 62, 70, 70, '#7a2b6b', 14),
  oval(52, 88, 14, 13, '#a5408f'),
  oval(78, 102, 14, 13, '#a5408f'),
  rect(36, 26, 58, 16, C.red, 6),
  [e('red-heart'), 65, 64, 40],
);
/**
 * The remainders scatter the tips without chance: in the first row they lie at y 20, 57, 54, 51
 * and so on, the same at every load.
 */
export const tuft = mix(
  220,
  130,
  path(`M6 128${many(11, (i) => `L${14 + i * 19} ${20 + ((i * 37) % 40)}L${24 + i * 19} 92`)}L214 128z`, '#5fae2e'),
  path(`M20 128${many(9, (i) => `L${30 + i * 20} ${56 + ((i * 23) % 30)}L${40 + i * 20} 112`)}L200 128z`, C.leaf),
);
/**
 * The middle soldier is larger and comes last, so he stands in front of the other two.
 */
export const troop = mix(520, 330, [soldier, 90, 190, 190], [soldier, 430, 190, 190], [soldier, 260, 170, 230]);

/**
 * Shared by the rays and the face. With the picture centred at (0, 462) in the prefab, this point
 * lands at (232, 357), behind the dark cloud that waits at (232, 350).
 */
const SUN = [607, 455] as const;
/** As far as the corner of the largest screen. */
const ray = (i: number): string => {
  const [x, y] = SUN;
  // Twelve steps of 0.5236 make a full turn. Each ray is 0.2 wide, about 11 degrees, which leaves
  // sky between it and the next.
  const end = (turn: number) => `${x + 1100 * Math.cos(turn)} ${y + 1100 * Math.sin(turn)}`;
  return path(`M${x} ${y}L${end(i * 0.5236)}L${end(i * 0.5236 + 0.2)}z`, '#ffe9a8');
};
/**
 * The clip cuts the long rays back to the widened sky, and the last strip, from y 620 down, covers
 * them near the horizon.
 */
export const sunshine = mix(
  WIDE,
  700,
  clip(
    rect(-125, -225, 1000, 925, '#000'),
    rect(-125, -225, 1000, 925, '#7fd0fa') + many(12, ray) + rect(-125, 620, 1000, 80, '#7fd0fa'),
  ),
  [e('sun-with-face'), ...SUN, 126],
);
export const haze = mist(1000, 130);
export const silentCactus = grey(cactus(line('M72 104h18', C.ink, 4)));
export const singingCactus = cactus(
  oval(81, 106, 9, 11, C.wine) + line('M140 30l14-12M146 52h16M60 22l-8-14', C.red, 6),
);
/** With an arrow that says where it would go. */
export const darkCloud = mix(
  300,
  150,
  [cloud('#6d7190'), 150, 75, 290],
  [cloud('#8589a8'), 170, 92, 200],
  line('M96 84H200M120 62L96 84L120 106', C.white, 9),
);

// ---- The plate of each idiom in the end
export const plate = (color: string): Art => art(196, 58, rect(0, 0, 196, 58, color, 12));

/**
 * The mountains are put down twice at the same place and size, grey and then coloured inside the
 * oval, so the colour seems painted onto the grey.
 */
export const cover = photo(
  '#e4e3ea',
  [grey(mountains), 150, 130, 300],
  clip(oval(230, 90, 120, 130, '#000'), rect(18, 18, 264, 226, '#9fd8f5') + put(mountains, 150, 130, 300)),
  rect(18, 186, 264, 60, '#cfcdd6'),
  [grey(hut()), 84, 176, 110],
  [e('paintbrush'), 216, 170, 100],
);

/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...[
    ['金', '娇', '金屋藏娇'],
    ['又', '鸟', '闻鸡起舞'],
    ['口', '鸟', '孤掌难鸣'],
    ['丘', '八', '草木皆兵'],
    ['乌', '', '乌云密布'],
    ['梅', '', '乌梅子酱'],
    ['一', '', '一水千山'],
    ['推开乌云', '', '重见天日'],
  ].flatMap(([first = '', second = '', idiom = ''], i): Part[] => [
    [print(second ? `${first}+${second}` : first, 38, C.red), 120, i * 58 + 32],
    [print('→', 38), 264, i * 58 + 32],
    [print(idiom, 42), 420, i * 58 + 32],
  ]),
);
