/*
 * Draws what a level about noisy neighbours needs: the woman who listens, a picture for each
 * secret, two lit windows as cards, the block of flats at night and the cover. The cards take
 * their size from the level kind, so they follow it when it changes. The block puts sky, wings and
 * lamp down first and the gossips on their bench last, since later parts cover earlier ones.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  glow,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  recolour,
  rect,
  streetLamp,
} from '#art/kit/index.ts';
import { TAP_CARD } from '#script/view/kinds/DrawLines/prefab.ts';

export const warden = doll('aunt', {
  wear: 'flowery',
  on: ['glasses'],
  mood: 'suspicious',
  arms: ['ear', 'hold'],
  holds: { right: 'torch' },
});
/**
 * In the order of the pairs in the data, so that the sleeper comes first and the radio last; a new
 * pair needs its picture at the same place.
 */
export const pictures = [
  e('sleeping-face'),
  e('steaming-bowl'),
  e('joker'),
  e('bathtub'),
  e('fork-and-knife-with-plate'),
  e('hammer'),
  e('loudly-crying-face'),
  e('radio'),
];

/** They have come down in their pyjamas, and brought a melon. */
const gossips = (['uncle', 'granny', 'woman'] as const).map((kind, i) =>
  doll(kind, {
    wear: 'pajamas',
    colors: [[C.blue, C.jade, C.rose][i] as string],
    posture: 'sit',
    mood: (['cheeky', 'surprised', 'laughing'] as const)[i],
    arms: ['ear', 'show'],
    holds: { right: [e('watermelon'), 100] },
  }),
);

const [w, h] = TAP_CARD;
/**
 * The curtains mirror each other: both start 26 wide at the top of the pane and run out to nothing
 * 60 further down.
 */
const lit = (color: string, curtain: string) =>
  art(
    w,
    h,
    rect(0, 0, w, h, C.mist, 6) +
      rect(5, 5, w - 10, h - 14, color, 3) +
      path(`M5 5h26q-4 40-26 60zM${w - 5} 5h-26q4 40 26 60z`, curtain),
  );
/** Two windows with the light on. */
export const cards = [lit('#dcefff', C.violet), lit('#ffe9a8', C.pink)] as const;

/**
 * The roof juts out 6 on either side, hence 344 over a wall of 332.
 */
const wing = (x: number, color: string): string =>
  rect(x, 410, 332, 880, color) +
  rect(x - 6, 392, 344, 26, C.plum, 6) +
  line(
    many(8, (i) => `M${x + 4} ${512 + i * 100}h324`),
    dark(0.25),
    5,
  );

/** Two wings of a block of flats at night. */
export const block = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#232550'),
  many(40, (i) => oval(-100 + ((i * 197) % 950), -50 + ((i * 71) % 430), 2.5, 2.5, C.butter)),
  glow(375, 470, 150),
  [e('first-quarter-moon-face'), 372, 470, 80],
  rect(320, 700, 110, 600, '#2f3166'),
  many(10, (i) => rect(350 + (i % 2) * 30, 730 + Math.floor(i / 2) * 100, 18, 26, i % 3 ? C.navy : C.amber, 3)),
  rect(-125, 760, 1000, 520, '#2b2d5c'),
  wing(0, '#6b5a8e'),
  wing(418, '#8a5a72'),
  line('M60 392v-50M36 352h48M44 368h32', C.lilac, 5),
  [e('owl'), 690, 364, 64],
  rect(-125, 1270, 1000, 417, '#3a3a62'),
  rect(-125, 1270, 1000, 18, '#55557f'),
  glow(50, 1380, 190),
  [recolour(streetLamp(), { '#dfe9f5': '#fff0a8' }), 50, 1470, 80],
  oval(300, 1626, 220, 16, dark(0.25)),
  rect(100, 1580, 400, 18, C.oak, 8) + rect(124, 1590, 16, 38, C.walnut) + rect(460, 1590, 16, 38, C.walnut),
  ...gossips.map((who, i): Part => [who, 170 + i * 130, 1547, 100]),
);

export const cover = photo(
  '#232550',
  rect(130, 50, 140, 200, '#6b5a8e'),
  many(6, (i) => rect(146 + (i % 2) * 60, 66 + Math.floor(i / 2) * 58, 46, 40, i === 2 ? C.navy : '#ffe9a8', 4)),
  [e('crescent-moon'), 56, 52, 44],
  [warden, 92, 186, 160],
);
