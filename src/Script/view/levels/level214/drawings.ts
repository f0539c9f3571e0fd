/*
 * Draws the midnight laundrette, the loads in its drums, the washing on its rail and the customers
 * on its floor. The scene is a canvas of 1500 by 1800 counted from the top left, while RAIL,
 * UPPER, LOWER and COLUMNS count from its middle with y upwards. The painted machines and the
 * parts that the prefab lays over them read the same constants, so the two move together. The
 * round doors come from porthole, which cuts its load to the glass; whatever has to stick out of a
 * door is drawn over the finished porthole.
 */
import {
  type Art,
  art,
  banknotes,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  puddle,
  rect,
  seated,
  sign,
  silhouette,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

/** Where the washing hangs, the middles of the two rows of drums, and those of the four columns. */
export const [RAIL, UPPER, LOWER] = [690, 180, -190];
/**
 * Steps of 350 for machines 336 wide leave 14 between neighbours. The const assertion keeps this a
 * tuple, so the prefab can take it apart into four plain numbers.
 */
export const COLUMNS = [-525, -175, 175, 525] as const;

/**
 * The origin is the middle of the drum, not of the cabinet, so a door centred on the same x and y
 * fits under the control panel. The last two arguments turn middle-based coordinates into canvas
 * ones: -525, 180 becomes 225, 720. A cabinet reaches from 200 above its origin to 162 below,
 * which leaves 8 between the two rows, as they are 370 apart.
 */
const machine = (x: number, y: number, color: string): string =>
  move(
    rect(-168, -200, 336, 362, color, 22) +
      rect(-168, -200, 336, 56, dark(0.14), 22) +
      oval(120, -172, 16, 16, C.white) +
      rect(-140, -184, 90, 24, C.night, 6) +
      many(3, (i) => oval(-120 + i * 24, -172, 6, 6, C.leaf)),
    750 + x,
    900 - y,
  );
/** A wall of machines under a rail of washing, in neon light. */
export const laundrette = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1280, '#3a3670') +
    line(
      many(13, (i) => `M0 ${i * 100}h1500`),
      light(0.05),
      4,
    ),
  oval(750, 90, 560, 130, 'rgba(249,47,96,0.16)'),
  [word('午夜自助洗衣', { size: 104, color: '#ff9ec4' }), 750, 108],
  [e('crescent-moon'), 350, 104, 100],
  [e('bubbles'), 1160, 104, 110],
  line('M0 210H1500', C.silver, 10),
  rect(0, 1250, 1500, 550, '#56619b'),
  many(45, (i) => {
    // Skipping the odd tiles gives a chequerboard only because a row has nine of them. With an
    // even number the same columns would be skipped in every row, and the floor would be striped.
    const [column, row] = [i % 9, Math.floor(i / 9)];
    // A corner of the tile grid, which spreads towards the viewer. Tiles are 170 wide at the back
    // edge, y 1250, and 300 wide at the front edge, y 1825. Nine of them cover 1530 even at the
    // back, so the floor leaves no gap at the sides or at the bottom.
    const at = (c: number, r: number): string => `${750 + (c - 4.5) * (170 + r * 26)} ${1250 + r * (80 + r * 7)}`;
    return i % 2
      ? ''
      : path(
          `M${at(column, row)}L${at(column + 1, row)}L${at(column + 1, row + 1)}L${at(column, row + 1)}z`,
          '#7783bd',
        );
  }),
  rect(0, 1250, 1500, 30, dark(0.3)),
  ...COLUMNS.map(
    (x, i) => machine(x, UPPER, i % 2 ? '#9fd6cf' : '#b7e2dc') + machine(x, LOWER, i % 2 ? '#f0c3cf' : '#e7adbe'),
  ),
  [puddle('#8fb8ea'), 1090, 1370, 240],
  [sign('小心地滑', C.orange), 740, 1350, 150],
  stand(e('bucket'), 1430, 1400, 110),
  stand(e('lotion-bottle'), 70, 1350, 90),
  [e('soap'), 1080, 1740, 76],
);

// The drums
const porthole = (water: string, ...load: (Part | string)[]): Art =>
  mix(
    280,
    280,
    oval(140, 140, 138, 138, '#eef1f8') + oval(140, 140, 116, 116, C.navy),
    clip(
      oval(140, 140, 110, 110, '#000'),
      rect(0, 0, 280, 280, '#27306b') +
        path('M0 150q35-24 70 0t70 0t70 0t70 0V280H0z', water) +
        mix(280, 280, ...load).svg +
        many(6, (i) => oval(60 + i * 32, 232 - (i % 2) * 12, 20, 18, light(0.75))),
    ),
    line('M62 106q18-40 60-50', light(0.5), 10) + rect(256, 112, 16, 56, C.steel, 8),
  );
/**
 * The ordinary drums and most of the wrong ones share this blue, so the water does not tell them
 * apart. The sock eater and the haunted drum pass a colour of their own.
 */
const WATER = '#5fb4e6';
/**
 * A load is placed in the 280 square of the door, over the water and under the suds, and loses
 * whatever lies more than 110 from the middle at 140, 140.
 */
export const shirts = porthole(WATER, [e('t-shirt'), 110, 130, 120, -30], [e('shorts'), 180, 170, 100, 40]);
export const jeans = porthole(WATER, [e('jeans'), 160, 130, 130, 60], [e('scarf'), 100, 170, 100, -20]);
export const dresses = porthole(WATER, [e('dress'), 120, 140, 140, 30], [e('gloves'), 190, 150, 80]);
export const money = porthole(
  WATER,
  [banknotes(), 110, 110, 130, -30],
  [banknotes(), 170, 170, 130, 24],
  [e('coin'), 190, 94, 54],
  [e('coin'), 80, 184, 50],
);
export const brain = porthole(WATER, [e('brain'), 140, 136, 170, -14]);
/**
 * Three cards held as a fan: they stand at x 84, 140 and 196, tilted by -34, 0 and 34, with the
 * middle one 36 higher. The Part annotation keeps each row a tuple; without it the row would be
 * inferred as a loose array.
 */
export const cards = porthole(
  WATER,
  ...(['spade-suit', 'heart-suit', 'club-suit'] as const).map(
    (suit, i): Part => [
      mix(70, 100, rect(0, 0, 70, 100, C.white, 8), [e(suit), 35, 50, 54]),
      84 + i * 56,
      146 - (i % 2) * 36,
      76,
      i * 34 - 34,
    ],
  ),
);
/**
 * The teeth belong to the load and are cut by the glass, while the eyes and the sock lie over the
 * rim. The first and the last tooth are 20 longer, since i % 4 is 0 only for 0 and 4. The pupils
 * stand 128 apart in eyes that are 140 apart, so they squint inwards.
 */
export const sockEater = mix(
  280,
  280,
  porthole(
    C.wine,
    many(5, (i) => path(`M${45 + i * 38} 20v${56 + (i % 4 ? 0 : 20)}l19 36l19-36V20z`, C.white)),
    oval(140, 220, 70, 60, C.pink),
  ).svg,
  [e('socks'), 160, 200, 130, -16],
  many(2, (i) => oval(70 + i * 140, 26, 24, 24, C.white) + oval(76 + i * 128, 32, 11, 11, C.ink)),
);
/**
 * Six strands bent left and right by turns, in lengths of 54, 66 and 78 that repeat after three.
 */
const hair = (x: number, y: number): string =>
  line(
    many(6, (i) => `M${x + i * 13} ${y}q${i % 2 ? 18 : -14} 30 0 ${54 + (i % 3) * 12}`),
    '#17101f',
    10,
  );
/**
 * The hair is added over the finished door because the load would be cut at the glass, which ends
 * at y 250. Starting at 196, the strands reach 250, 262 and 274 and so hang out over the rim.
 */
export const haunted = mix(
  280,
  280,
  porthole('#3f6b5f', oval(140, 150, 80, 90, '#17101f'), oval(160, 140, 16, 10, C.white) + oval(160, 140, 6, 8, C.red))
    .svg,
  hair(100, 196),
  [tag('请慢慢拍三下', C.wine), 140, 36, 280, -5],
);
/**
 * The dark disc behind her is the open drum. Seven blobs of foam arch over her head, from y 58 at
 * the side up to about 32 in the middle, and seven more hide where she is cut off below.
 */
export const ghost = mix(
  320,
  360,
  oval(160, 170, 116, 116, '#17101f'),
  [seated(doll('ghost', { arms: ['head', 'head'], mood: 'dizzy' })), 160, 160, 290],
  many(
    7,
    (i) =>
      oval(82 + i * 26, 58 - Math.sin(i / 2) * 26, 28, 24, C.white) +
      oval(50 + i * 37, 322 + (i % 2) * 10, 32, 26, C.white),
  ),
  [e('lotion-bottle'), 286, 270, 84, 14],
);

// The rail
const pegs = (...xs: number[]): string => xs.map((x) => rect(x - 7, 0, 14, 44, C.orange, 5)).join('');
/**
 * The pegs are 44 high from the top edge of the drawing. The prefab puts that edge 20 above the
 * rail, so the pegs grip it; the towel, the noodles and the shadow are built to the same rule.
 */
export const hung = (name: 't-shirt' | 'jeans' | 'dress' | 'coat'): Art =>
  mix(200, 220, [e(name), 100, 92, 200], pegs(72, 128));
export const towel = art(
  180,
  260,
  rect(14, 10, 152, 240, C.butter, 6) + rect(14, 190, 152, 16, C.pink) + rect(14, 216, 152, 8, C.pink) + pegs(40, 140),
);
/**
 * The strands end between y 216 and 236, where the bowl, painted later, covers their tips.
 */
export const noodles = mix(
  180,
  290,
  line(
    many(11, (i) => `M${20 + i * 14} 16v110q${i % 2 ? 8 : -8} 40 0 ${90 + (i % 3) * 10}`),
    C.butter,
    9,
  ),
  [e('steaming-bowl'), 90, 232, 120],
  pegs(40, 140),
);
/**
 * The pegs stand at 24 and 176, further apart than on clothes, to hold the shadow by its raised
 * hands.
 */
export const shadow = mix(
  200,
  290,
  [silhouette(doll('man', { arms: ['cheer', 'cheer'], hair: 'spiky' }), '#120d24'), 100, 118, 200],
  pegs(24, 176),
);

// The customers
export const panda = mix(
  340,
  380,
  oval(150, 270, 110, 104, C.white) +
    oval(70, 356, 46, 24, C.mist) +
    oval(220, 356, 46, 24, C.mist) +
    line('M60 230q-40 20-30 70M240 230l50 10', C.mist, 44),
  oval(80, 50, 34, 34, C.ink) + oval(222, 50, 34, 34, C.mist) + oval(150, 120, 104, 88, C.white),
  oval(110, 112, 26, 32, C.ink) +
    oval(112, 110, 9, 9, C.white) +
    oval(192, 110, 8, 9, C.ink) +
    oval(150, 146, 14, 10, C.ink) +
    line('M132 180q18-16 36 0', C.ink, 5),
  line('M104 146v70M118 146v40M70 84v40', dark(0.6), 9) + line('M194 126v36', C.sky, 9) + oval(130, 372, 120, 9, C.ink),
  rect(262, 180, 76, 110, C.blue, 14) + rect(282, 158, 36, 26, C.white, 5),
  [word('漂\n白', { size: 40, color: C.white }), 300, 236],
);
export const wife = doll('woman', { wear: 'sweater', hat: 'curlers', arms: ['cheeks', 'cheeks'], mood: 'surprised' });
/**
 * Shared by the ordinary washing and the shrunk one, so the basket itself gives no hint.
 */
const basket =
  path('M10 150H230L206 270H34z', C.amber) +
  line(
    many(5, (i) => `M${56 + i * 32} 184v60`),
    dark(0.25),
    10,
  ) +
  rect(0, 142, 240, 22, C.orange, 10);
/**
 * The basket comes last and hides the lower half of the clothes, which therefore seem to lie in
 * it.
 */
export const washing = mix(240, 270, [e('t-shirt'), 86, 130, 130, -20], [e('scarf'), 166, 130, 110, 30], basket);
/**
 * Here the basket is painted before the little man, since he stands on its rim: his feet are at y
 * 150 and the rim runs from 142 to 164.
 */
export const shrunk = mix(
  240,
  270,
  [e('coat'), 150, 140, 150, 70],
  basket,
  stand(doll('uncle', { wear: 'suit', on: ['moustache'], arms: ['cheer', 'wave'], mood: 'sob' }), 84, 150, 104),
  [word('老婆！', { size: 44, color: C.white }), 184, 44],
);
/**
 * The basin is painted after the man and its legs, so that it hides his lower body and the tops of
 * the legs. The bubbles and the knife go over it.
 */
export const robber = mix(
  320,
  460,
  doll('man', {
    wear: 'prisoner',
    hair: 'bald',
    on: ['eyepatch', 'stubble'],
    arms: ['carry', 'carry'],
    mood: 'moved',
    build: 'stout',
  }).svg,
  line('M90 390l-20 66M210 390l20 66', C.walnut, 14),
  path('M30 340H270Q250 410 150 410T30 340', '#ffcf33') + rect(20, 330, 260, 20, '#ffe680', 10),
  [e('bubbles'), 226, 300, 70],
  [e('sparkles'), 40, 390, 70],
  [e('kitchen-knife'), 272, 424, 84],
);

/**
 * Reuses the drum and the wife, with only her mood changed, so a change to either drawing shows in
 * the list photo too.
 */
export const cover = photo(
  '#3a3670',
  rect(0, 210, 300, 50, '#56619b') + rect(130, 70, 140, 160, '#b7e2dc', 12),
  [shirts, 200, 160, 116],
  [wife.as({ mood: 'sleepy' }), 76, 156, 120],
  [e('crescent-moon'), 60, 50, 40],
);
