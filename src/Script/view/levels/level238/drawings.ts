/*
 * Draws the dog parlour, its people and the things worth money as vector pictures on canvases of
 * fixed size. Small shapes are joined into strings or layered by mix, where later layers cover
 * earlier ones, so the order of arguments is part of the picture. Some drawings build on others:
 * the shut window reuses the pane, the blind and the brother, and the hairy stocking reuses the
 * clean one. Pictures that replace each other in play share one canvas size.
 */
import {
  art,
  C,
  cracks,
  dark,
  doll,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';

/**
 * Colours both the loose stocking and the pair on her legs, which must look like the same garment.
 */
const NYLON = '#8d65c5';

export const collector = doll('man', {
  hair: 'bald',
  on: ['sunglasses', 'goatee'],
  wear: 'jacket',
  build: 'stout',
  mood: 'smug',
  arms: ['hip', 'give'],
});
export const groomer = doll('woman', {
  hair: 'bob',
  on: ['earrings'],
  hat: 'cat',
  wear: 'dress',
  colors: [C.jade, C.yellow],
  mood: 'nervous',
  arms: ['cheeks', 'cheeks'],
});
/**
 * Appears twice: faded on the closed blind in the step picture, and in full in the level's window.
 */
export const brother = silhouette(
  doll('man', { hair: 'crew', wear: 'vest', build: 'huge', arms: ['hip', 'hip'] }),
  '#5a3d74',
);

// ---- The dog parlour, seen into its corner
const paw = (x: number, y: number) =>
  oval(x, y, 20, 16, light(0.4)) + many(3, (i) => oval(x - 22 + i * 22, y - 26 - (i % 2) * 8, 8, 10, light(0.4)));
/**
 * The two walls meet at x 620, and are painted over the floor grid to hide its upper part. The 24
 * paw prints run in 4 rows of 6, with odd rows pushed 120 to the right: number 7 is column 1 of
 * row 1, so it lands at 70 + 270 + 120 = 460 across and 300 down. The coral band comes after the
 * paws and stays clear of them.
 */
export const parlour = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#bfe3d0'),
  line(
    `${many(12, (i) => `M${i * 260 - 1300} 900l1900 900`)}${many(12, (i) => `M${i * 260} 900l-1900 900`)}`,
    light(0.55),
    6,
  ),
  path('M0 0H620V930L0 1130z', '#ffc98f'),
  path('M620 0H1500V1130L620 930z', '#ffdfae'),
  many(24, (i) => paw(70 + (i % 6) * 270 + (Math.floor(i / 6) % 2) * 120, 110 + Math.floor(i / 6) * 190)),
  path('M0 900L620 740L1500 900V1130L620 930L0 1130z', '#f08a7a'),
  path('M0 900L620 740V930L0 1130z', dark(0.08)),
  line('M0 900L620 740L1500 900M0 1130L620 930L1500 1130', C.paper, 16),
);
/**
 * Two circles at either end of a bar give the sign the outline of a bone. The flatMap is needed
 * because each end yields two circles, and mix takes them as separate layers.
 */
export const shopSign = mix(
  460,
  170,
  ...[50, 410].flatMap((x) => [oval(x, 50, 46, 46, C.white), oval(x, 120, 46, 46, C.white)]),
  rect(50, 34, 360, 102, C.white),
  [word('汪汪美容', { size: 80, color: C.rose }), 230, 86],
);
/**
 * Three cages stacked 208 apart, with tops at 16, 224 and 432, so the last ends at 624 and leaves
 * the same 16 margin below. Within a cage the bars come after the guest, which puts the animal
 * behind them.
 */
export const kennels = mix(
  230,
  640,
  rect(0, 0, 230, 640, C.white, 16),
  ...(['dog-face', 'fox', 'wolf'] as const).map(
    (guest, i) =>
      mix(
        230,
        640,
        rect(16, 16 + i * 208, 198, 192, '#7fb7d9', 12),
        [e(guest), 115, 130 + i * 208, 150],
        line(
          many(4, (k) => `M${46 + k * 46} ${20 + i * 208}v184`),
          light(0.8),
          6,
        ),
      ).svg,
  ),
);
export const pane = mix(
  440,
  400,
  rect(0, 0, 440, 400, C.white, 30),
  rect(20, 20, 400, 360, '#8fd6ff', 14),
  rect(20, 110, 400, 270, '#c9b8e6'),
  rect(60, 140, 320, 80, C.navy, 10),
  [print('散打馆', 60, C.yellow), 220, 180],
);
/**
 * The height is how far the blind is let down, while the canvas stays 400 by 360, so the shut and
 * raised versions hang from the same top edge. The 14 high hem follows the lower end: it starts at
 * 346 for a height of 360, and at 46 for a height of 60.
 */
export const blind = (height: number) =>
  art(
    400,
    360,
    rect(0, 0, 400, height, '#fff3f6', 12) +
      many(5, (i) => rect(20 + i * 80, 0, 40, height, '#ffd3de')) +
      rect(0, height - 14, 400, 14, C.rose, 7),
  );
/**
 * A still picture for the list of steps. The level itself assembles its window from the pane and
 * two blinds, so a change to the layout here does not reach it.
 */
export const shut = mix(440, 400, pane.svg, [blind(360), 220, 200], [faded(brother, 0.6), 220, 210, 240]);
export const tub = mix(
  560,
  230,
  rect(10, 20, 540, 190, '#5bb8e8', 60),
  rect(0, 0, 560, 44, C.white, 22),
  many(6, (i) => oval(50 + i * 92, 16 + (i % 2) * 8, 44, 22, '#eaf7ff')),
  [e('bone'), 280, 124, 120, 45],
  rect(70, 204, 50, 26, C.steel, 8),
  rect(440, 204, 50, 26, C.steel, 8),
);
/**
 * The dark diamond lies slightly off the pale one and shows as its shadowed edge.
 */
export const tile = mix(
  260,
  170,
  path('M130 14L258 90L130 168L2 90z', dark(0.35)),
  path('M136 0L256 70L126 150L4 84z', '#e2f5ea'),
  [cracks('#5f8a74'), 130, 76, 120],
);
/**
 * Shares the 260 by 170 canvas of the tile, because the two are states of one thing and the floor
 * must not jump when it breaks.
 */
export const shards = art(
  260,
  170,
  path('M130 6L258 88L130 168L2 88z', '#4d5a54') + path('M0 60L60 30L40 90zM200 130L258 110L230 166z', '#e2f5ea'),
);
/**
 * The pegs sit 120 apart, at 80 and 200. The level shows this drawing at its own width of 280 and
 * hangs the stockings at x -15 and 105, also 120 apart, so a new spacing here has to be carried
 * over there.
 */
export const pegs = art(
  280,
  50,
  rect(0, 6, 280, 34, C.oak, 12) + oval(80, 26, 12, 12, C.walnut) + oval(200, 26, 12, 12, C.walnut),
);

// ---- What is worth something
export const stocking = art(
  110,
  220,
  path('M18 4H74V130Q78 150 96 170Q100 204 66 212Q32 218 28 184Q20 150 18 120z', NYLON) +
    rect(16, 4, 60, 24, C.plum, 6) +
    line('M22 70H72M22 104H72', light(0.5), 9),
);
/**
 * Two legs 34 wide start at 42 and 84, which leaves a gap of 8 between them. The pale bands repeat
 * those of the loose stocking.
 */
export const onLegs = mix(
  160,
  150,
  ...[42, 84].map((x) => rect(x, 62, 34, 62, NYLON, 12) + line(`M${x + 4} 82h26M${x + 4} 102h26`, light(0.5), 6)),
  [e('sparkles'), 136, 70, 48],
  [e('sparkles'), 22, 100, 40],
);
/**
 * The canvas is 40 wider than the stocking, leaving 20 on either side for hairs that stick out.
 * Seven hairs alternate between x 30 and 86 and step down by 22, from 44 to 176.
 */
export const hairy = mix(
  150,
  220,
  [stocking, 75, 110],
  line(
    many(7, (i) => `M${30 + (i % 2) * 56} ${44 + i * 22}q14-14 30-4`),
    C.oak,
    6,
  ),
);
export const wallet = mix(
  200,
  160,
  rect(8, 14, 184, 138, C.navy, 16),
  rect(150, 64, 46, 40, C.steel, 10),
  [e('flexed-biceps'), 80, 56, 66],
  [print('我哥的', 42, C.white), 80, 118],
);
/**
 * The banknote goes first, so that the bar and the two dark weights lie across it.
 */
export const gift = mix(
  240,
  200,
  [e('dollar-banknote'), 120, 56, 150],
  line('M30 110H210', C.steel, 18),
  rect(6, 60, 50, 100, C.night, 12),
  rect(184, 60, 50, 100, C.night, 12),
  rect(44, 138, 152, 56, C.red, 8),
  [print('哥罩你', 46, C.white), 120, 166],
);
export const card = mix(
  230,
  150,
  rect(4, 4, 222, 142, C.yellow, 16),
  [word('地上人间', { size: 50, color: C.wine }), 115, 44],
  [e('foot'), 56, 106, 62],
  [print('足疗', 46, C.walnut), 148, 106],
);
/**
 * Twelve links stand 0.524 radians apart, about 30 degrees, so they close one full turn. Link 3
 * falls near 100, 130, the lowest point, and the coin is centred just below it at 146. Changing
 * the number of links means changing the angle as well.
 */
export const chain = mix(
  200,
  180,
  many(12, (i) =>
    oval(100 + Math.cos(i * 0.524) * 74, 76 + Math.sin(i * 0.524) * 54, 20, 16, 'none', {
      stroke: i % 2 ? C.amber : C.yellow,
      'stroke-width': 11,
    }),
  ),
  [e('coin'), 100, 146, 66],
);
/**
 * The colour map turns three greys of the emoji into pinks, two of them into the same one. The
 * label comes last so that it lies over the dog.
 */
export const poodle = mix(
  260,
  270,
  [e('poodle', { '#d3d3d3': '#ff9ec4', '#e6e6e6': '#ffc2da', '#f4f4f4': '#ffc2da' }), 130, 150, 240],
  [e('crown'), 80, 40, 76, -12],
  rect(110, 150, 146, 56, C.white, 8),
  [print('大哥家', 44, C.rose), 183, 178],
);
export const debtNote = mix(200, 220, rect(4, 10, 192, 206, C.paper, 6), oval(100, 14, 13, 13, C.red), [
  print('大哥欠\n洗狗费\n两年', 52, C.wine),
  100,
  120,
]);
/**
 * The leaves are drawn first, and the orange body, which begins at y 50, covers the point at y 60
 * where they meet.
 */
export const stamp = mix(
  200,
  220,
  path('M100 60L70 4M100 60V0M100 60L132 6', 'none', {
    stroke: C.green,
    'stroke-width': 18,
    'stroke-linecap': 'round',
  }),
  path('M70 50H130Q166 110 160 170H40Q34 110 70 50', C.orange),
  oval(100, 170, 76, 46, C.red),
  [print('公章', 50, C.white), 100, 170],
);
/**
 * Both bones precede the bag, whose jagged upper edge then hides their lower parts and makes them
 * stick out of it.
 */
export const biscuits = mix(
  190,
  220,
  [e('bone'), 70, 44, 90, 80],
  [e('bone'), 126, 44, 90],
  path('M16 56L50 70L90 52L130 70L174 54L184 214H6z', C.amber),
  [e('dog-face'), 95, 116, 80],
  [print('磨牙饼干', 40, C.wine), 95, 182],
);
/**
 * The handle reaches down to y 70 and the tin starts at 60, so painting the tin second hides the
 * ends of the handle.
 */
export const paint = mix(
  200,
  220,
  line('M24 70Q100-40 176 70', C.steel, 8),
  rect(14, 60, 172, 156, C.silver, 14),
  path('M14 60H186V84q-14 40-28 0H70q-14 34-28 0H14z', C.red),
  rect(22, 108, 156, 100, C.white, 8),
  [print('红漆\n可水洗', 44, C.red), 100, 158],
);
export const rod = mix(
  190,
  460,
  line('M30 454L60 120Q70 10 140 20', C.walnut, 12),
  oval(44, 370, 22, 22, C.steel),
  line('M140 20V130', C.ink, 4),
  [e('fish'), 130, 190, 140, 90],
);
export const ticket = mix(
  230,
  160,
  rect(4, 4, 222, 152, C.white, 12),
  rect(4, 4, 222, 60, C.blue, 12),
  [print('单程机票', 46, C.white), 115, 34],
  [e('airplane'), 66, 110, 80],
  [e('desert-island'), 164, 108, 84],
);

/**
 * The collector is the same doll as in the level, with only mood and arms replaced for this
 * picture.
 */
export const cover = photo(
  '#ffdfae',
  rect(0, 206, 300, 60, '#bfe3d0'),
  [groomer, 70, 156, 110],
  [collector.as({ mood: 'scared', arms: ['cheer', 'cheer'] }), 214, 140, 128],
  [e('dog'), 146, 206, 84, 0, true],
);
