/*
 * Draws the pool of a winter swimming contest, the honest swimmers, those who keep warm by a
 * trick, and the things around them. Nearly every swimmer starts from capped, which sets the
 * common outfit, and the tricks are painted over or behind the doll. The pool is drawn with y
 * running down from the water line, while BOARD, DECK and FLOOR count upwards from it: the diving
 * board is painted at -524 and BOARD is 520. Swimmers in the water get their wet look from
 * surface, which repeats the pool's own wave line over them.
 */
import {
  type Art,
  bench,
  C,
  centred,
  clip,
  cropped,
  type Doll,
  doll,
  emoji as e,
  fit,
  hotpot,
  type Kind,
  type Look,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  paper,
  path,
  photo,
  pine,
  put,
  rect,
  sign,
  stand,
  word,
} from '#art/kit/index.ts';

/** Where people stand: on the diving board, on the far side of the pool, and on its floor. The water's surface is at 0. */
export const [BOARD, DECK, FLOOR] = [520, 260, -840];
/**
 * Each repeat is a crest of 75 and, through the mirrored curve, a trough of 75, so ten of them
 * span the 1500 from -750 to 750. The path is left open on purpose: surface strokes it as a line,
 * and the fills close it with their own depth.
 */
const WAVES = `M-750 0${'q37.5-22 75 0t75 0'.repeat(10)}`;

/**
 * The top slopes take 20 and 30 of the width, so w must be over 50; a floe of 150 has a flat top
 * of 100. The darker front is painted after the white top and shares its lower edge.
 */
const floe = (x: number, y: number, w: number): string =>
  move(path(`M0 0l20-26h${w - 50}l30 26-16 24H14z`, C.white) + path(`M0 0h${w}l-16 24H14z`, '#d5f0f7'), x, y);
/** An open-air pool in the snow, half above and half under the water. */
export const pool = cropped(
  centred(
    1500,
    1800,
    rect(-750, -900, 1500, 900, '#d3ebf1'),
    path('M-750-500l200-160 220 120 260-170 280 190 250-150 290 160V-300H-750z', '#eef8fa'),
    many(9, (i) => put(pine('#9cc6c4'), -700 + i * 180, -500 + (i % 2) * 20, 130)),
    many(
      3,
      (i) =>
        rect(-130, -580 + i * 56, 820, 56, i % 2 ? '#a9cbd6' : '#bfdae2') +
        rect(-130, -584 + i * 56, 820, 12, C.white, 6),
    ),
    rect(-750, -420, 1500, 200, C.white),
    line(`M-750-470H750M-750-440H750${many(20, (i) => `M${-740 + i * 78} -470v56`)}`, '#8fb4c2', 6),
    rect(-750, -236, 1500, 30, '#a9cbd6') + rect(-750, -206, 1500, 230, '#a5e0e6'),
    floe(-330, -160, 150) + floe(120, -170, 120) + floe(590, -150, 140),
    many(2, (lane) =>
      many(38, (i) => oval(-740 + i * 40, -120 + lane * 66, 19, 9 + lane * 2, i % 6 < 3 ? C.red : C.white)),
    ),
    path(`${WAVES}V900H-750z`, '#72c9d6'),
    line(many(14, (i) => `M${-650 + i * 100} 20V740`) + many(7, (i) => `M-750 ${100 + i * 100}H750`), light(0.18), 4),
    many(4, (i) => path(`M${-600 + i * 380} 0h110l-130 740h-200z`, light(0.1))),
    line(`M650 130V560M712 130V560${many(6, (i) => `M650 ${170 + i * 70}h62`)}`, '#c9eef2', 11),
    rect(-750, 740, 1500, 160, '#56b2c6'),
    many(5, (i) => path(`M${-520 + i * 250} 740h24l${(i - 2) * 50 + 8} 160h-40z`, '#3d93b0')),
    many(26, (i) =>
      oval(((i * 397) % 1400) - 700, 90 + ((i * 211) % 600), 6 + (i % 3) * 4, 6 + (i % 3) * 4, light(0.4)),
    ),
    line(`M-716-230V-870M-650-230V-520M-716-870H-540${many(5, (i) => `M-716 ${-280 - i * 52}h66`)}`, '#5f8ca3', 14),
    rect(-750, -524, 480, 26, C.orange, 10),
    line('M-130-860V-420M690-860V-420', '#5f8ca3', 10),
    rect(-130, -850, 820, 110, C.red, 6),
    fit(word('冬泳大赛  取暖全靠发抖', { color: C.white }), 280, -795, 760, 80),
    many(50, (i) => oval(((i * 331) % 1500) - 750, ((i * 173) % 620) - 890, 6, 6, C.white)),
  ),
);
/** Lies over whoever is in the water. */
export const surface = centred(
  1500,
  520,
  path(`${WAVES}V180H-750z`, 'rgba(114,201,214,0.25)'),
  line(WAVES, light(0.85), 9),
);

/**
 * The look is spread last, so a caller can replace any default, including the cap with null or the
 * trunks with other clothes.
 */
const capped = (color: string, look: Partial<Look> = {}, kind: Kind = 'man'): Doll =>
  doll(kind, { wear: kind === 'aunt' ? 'swimsuit' : 'trunks', hair: 'bald', hat: ['shower', color], ...look });
/**
 * Placed for the face of a doll centred in a frame of 300 by 450; in another frame it would miss
 * the nose.
 */
const icicle = path('M142 190h14l-7 46z', '#bfeaff');
/** An honest swimmer. */
export const frozen = (color: string, kind: Kind = 'man'): Art =>
  mix(
    300,
    450,
    stand(capped(color, { arms: ['cross', 'cross'], mood: 'cold' }, kind), 150, 450),
    icicle,
    line('M70 280l-12 14 12 14-12 14M230 280l12 14-12 14 12 14', C.blue, 5),
  );
/**
 * Three wavy lines, 26 apart and centred on x, that rise 52 from y. Callers therefore pass the
 * bottom of the warm air, such as the rim of a pot.
 */
const heat = (x: number, y: number): string =>
  line(
    many(3, (i) => `M${x + i * 26 - 26} ${y}q-12-14 0-26t0-26`),
    C.orange,
    6,
  );
/**
 * The y is the top of the body; the pins stick out 16 above it and the cord has to end within the
 * 30 below.
 */
const plug = (x: number, y: number): string =>
  rect(x - 16, y, 32, 30, C.ink, 6) + line(`M${x - 7} ${y}v-16M${x + 7} ${y}v-16`, C.steel, 6);

/**
 * The beam is painted first and the lamp last, so the light falls behind the swimmer while the
 * lamp hangs in front of the raised hands.
 */
export const underLamps = mix(
  320,
  450,
  path('M70 60H250L320 446H0z', 'rgba(255,200,61,0.4)'),
  stand(capped(C.blue, { arms: ['reach', 'reach'], mood: 'happy' }), 160, 452, 260),
  rect(60, 0, 200, 62, C.white, 14),
  many(3, (i) => oval(98 + i * 62, 38, 28, 28, C.orange) + oval(98 + i * 62, 38, 19, 19, '#fff3a8')),
);
/**
 * Each row holds x, y, turn and width, whereas a Part takes the width before the turn, so the last
 * two change places in the map.
 */
export const patched = mix(
  300,
  450,
  [capped(C.jade, { arms: ['fist', 'fist'], build: 'stout', mood: 'proud' }), 150, 227],
  ...[
    [150, 310, -5, 84],
    [122, 402, 5, 46],
    [180, 402, -6, 46],
  ].map(([x = 0, y = 0, turn, wide]): Part => [paper('暖', 80, 74, { color: C.orange, weight: 4 }), x, y, wide, turn]),
);
/**
 * The pink blanket covers the doll from the waist down and the red wire is laid on top of it. The
 * cord ends at x 274, y 306, inside the body of the plug, so the two must be moved together.
 */
export const blanketed = mix(
  300,
  450,
  [capped(C.rose, { mood: 'smug', arms: ['hold', 'hold'] }, 'aunt'), 150, 230],
  path('M100 256q50 26 100 0l34 150H66z', C.pink),
  line('M92 386l18-96 18 4-6 92h24V300h20l12 86h26l-14-92', C.red, 5),
  line('M230 396q56 30 44-50v-40', C.ink, 6) +
    plug(274, 280) +
    rect(250, 350, 40, 44, C.white, 8) +
    oval(270, 372, 9, 9, C.red),
);
/**
 * All three colours of the pyjamas are the same skin-like tone, which lets them pass for bare skin
 * at first sight. The zip, waistband and label painted over them give the trick away. The zip's
 * teeth are a dashed line, 2 drawn and 9 left out.
 */
export const longJohns = mix(
  300,
  450,
  [
    capped(C.yellow, {
      wear: 'pajamas',
      colors: ['#f0bd9c', '#f0bd9c', '#f0bd9c'],
      arms: ['hip', 'thumb'],
      mood: 'wink',
    }),
    150,
    225,
  ],
  line('M150 268v76', C.steel, 9, { 'stroke-dasharray': '2 9' }) + rect(143, 268, 14, 22, C.ink, 4),
  rect(108, 346, 84, 36, C.red, 10),
  line('M110 270L70 286', C.ink, 3),
  [paper('加绒', 142, 74, { color: C.red }), 72, 310, 142, -16],
);
export const referee = doll('uncle', {
  wear: 'padded',
  colors: [C.navy],
  hat: 'beanie',
  arms: ['hip', 'raise'],
  holds: { right: 'megaphone' },
  mood: 'suspicious',
});
export const degrees = sign('水温1度', C.blue);

/**
 * The null removes the cap that capped would give him. The bottle is painted after the doll, so it
 * lies in front of the raised hands, with the warm air rising from y 50, its upper edge.
 */
export const bottled = mix(
  300,
  450,
  [capped(C.red, { hat: null, arms: ['give', 'give'], mood: 'happy' }), 150, 225],
  rect(62, 50, 176, 84, C.red, 36) + path('M230 78h26l24-18v64l-24-18h-26z', C.red) + rect(276, 78, 18, 28, C.white, 5),
  line(
    many(6, (i) => `M${90 + i * 22} 114l14-44`),
    C.wine,
    5,
  ),
  heat(150, 50),
);
/**
 * Each of the four repeats swings left and then right while going down 22, so the heating coil
 * runs from y 340 to 428, inside the glow around it. The bubbles alternate between x 290 and 314
 * and climb 30 at a time.
 */
export const boiling = mix(
  340,
  450,
  [capped(C.violet, { arms: ['flop', 'give'], mood: 'hot' }), 130, 225],
  line('M236 290V150q0-50 50-50', C.ink, 6) + plug(292, 84) + rect(222, 270, 30, 50, C.ink, 8),
  oval(240, 380, 68, 68, 'rgba(255,130,45,0.3)'),
  line(`M238 320v20${'q-44 4 0 18t0 4'.repeat(4)}`, C.red, 11),
  many(5, (i) => oval(290 + (i % 2) * 24, 400 - i * 30, 10, 10, light(0.8))),
);
/**
 * The cap and the paper number are painted over the emoji, since it cannot be dressed through
 * capped as the dolls are.
 */
export const penguin = mix(
  300,
  380,
  [e('penguin'), 150, 210, 330],
  path('M74 112Q76 34 150 34t72 78q-74-22-148 0z', C.yellow),
  [paper('7号\n老王', 100, 100, { color: C.red }), 146, 262, 104, -4],
);
/**
 * Like the icicle, these fit only a doll centred in the frame of 300 by 450: the lenses sit at x
 * 118 and 182, equally far from the middle at 150.
 */
const goggles =
  line('M76 166H224', C.navy, 8) +
  many(2, (i) => oval(118 + i * 64, 168, 29, 23, light(0.35), { stroke: C.navy, 'stroke-width': 7 }));
/**
 * Draws the goggles in the same frame as the swimmer, so that any later turn carries both along.
 */
const diver = (who: Art): Art => mix(300, 450, stand(who, 150, 450), goggles);
/**
 * The upright diver is turned by 78 degrees, which is why the frame swaps its sides to 450 by 300.
 * Short of a right angle, the body keeps a slight slope in the water.
 */
export const crawler = (color: string): Art =>
  mix(450, 300, [diver(capped(color, { arms: ['high', 'flop'], mood: 'cold' })), 225, 150, 300, 78]);
/** He stands on his hands; his shoes are things of their own. */
export const handstand = mix(
  400,
  480,
  line('M180 180L112 90M220 180L288 90', C.skin, 36),
  put(
    cropped(mix(300, 374, [capped(C.orange, { arms: ['high', 'high'], mood: 'cheeky' }), 150, 225], goggles)),
    200,
    326,
    300,
    180,
  ),
);
/**
 * Drawn upside down to suit the feet of a man on his hands: the sole is at the top and the white
 * trim runs along the opening below. Four blossoms fill the row under the sole and the remaining
 * two, starting again at x 52, go on the leg.
 */
export const paddedShoe = mix(
  200,
  170,
  path('M30 150V56Q30 26 70 26h80q44 0 44 36T140 96H116v54z', C.wine),
  rect(24, 14, 172, 20, C.paper, 10),
  many(6, (i) => put(e('blossom'), 52 + (i % 4) * 38, i < 4 ? 60 : 104, 30)),
  many(5, (i) => oval(30 + i * 22, 148, 19, 19, C.white)),
);
/**
 * The radiator is painted first, so the sitter covers its middle ribs, and the warm air rises on
 * either side of her where it stays visible.
 */
export const onRadiator = mix(
  340,
  480,
  line('M0 340H340M0 450H340', C.silver, 16),
  many(8, (i) => rect(22 + i * 38, 320, 30, 156, C.paper, 15)),
  oval(324, 340, 15, 22, C.red),
  stand(capped(C.jade, { posture: 'sit', arms: ['flop', 'flop'], mood: 'asleep' }, 'aunt'), 170, 390, 270),
  heat(50, 306) + heat(290, 306),
);
/**
 * The pot comes after both diners and so stands in front of them. Its steam starts at y 200,
 * between their heads.
 */
export const dining = mix(
  480,
  380,
  stand(
    capped(C.blue, { posture: 'sit', arms: ['lap', 'show'], holds: { right: 'chopsticks' }, mood: 'chew1' }),
    100,
    380,
    250,
  ),
  stand(
    capped(C.rose, { posture: 'sit', arms: ['show', 'lap'], holds: { left: 'bowl' }, mood: 'hungry' }),
    385,
    380,
    250,
  ),
  stand(hotpot(), 242, 380, 220),
  heat(242, 200),
);

/**
 * The constant assertion keeps each kind as a literal, which doll needs; as plain strings they
 * would not be accepted. Seven people 116 apart sit from x 62 to 758, which leaves 62 at both ends
 * of the 820 wide stand painted in the pool.
 */
const FANS = [
  ['granny', C.rose],
  ['boy', C.jade],
  ['woman', C.orange],
  ['grandpa', C.navy],
  ['girl', C.red],
  ['uncle', C.violet],
  ['aunt', C.blue],
] as const;
/** The families on the stand, who may dress as warmly as they like. */
export const spectators = mix(
  820,
  190,
  ...FANS.map(([kind, color], i) =>
    stand(
      doll(kind, { wear: 'padded', colors: [color], posture: 'sit', arms: ['cheer', 'cheer'], mood: 'laughing' }),
      62 + i * 116,
      190,
      130,
    ),
  ),
);
/** A swimmer in a far lane. */
export const bobbing = (color: string): Art =>
  mix(
    300,
    270,
    oval(150, 236, 140, 30, light(0.6)),
    clip(rect(0, 0, 300, 244, '#000'), put(capped(color, { mood: 'cold' }), 150, 225)),
  );
/**
 * The towels are painted after the bench and hang over it. They are 92 wide at steps of 112, which
 * leaves gaps of 20.
 */
export const towels = mix(
  420,
  240,
  stand(bench(), 210, 240),
  ...[C.sky, C.pink, C.butter].map(
    (color, i) => rect(50 + i * 112, 34, 92, 120, color, 8) + rect(50 + i * 112, 124, 92, 12, C.white),
  ),
);
/**
 * The glint is painted after the fish and crosses its corner of the block, which makes the fish
 * look frozen in.
 */
export const iceBlock = mix(
  160,
  130,
  rect(6, 10, 148, 114, light(0.55), 22),
  [e('fish'), 80, 68, 104],
  line('M24 56V32h30', C.white, 8),
);
/**
 * The front piece overlaps the rear one in a lighter tone, so the two read as separate blocks.
 */
export const sunkenIce = mix(
  200,
  110,
  path('M4 106l22-64 50-10 24 74z', '#c9eef2'),
  path('M70 106L96 8l70 16 30 82z', '#e4f8fa'),
  line('M108 30l-12 46', C.white, 7),
);

/**
 * The swimmer is painted first and the nearly opaque water over him from y 196 down, so his lower
 * half shows faintly. The floes come last and float at that same line.
 */
export const cover = photo(
  '#d3ebf1',
  [frozen(C.red), 150, 150, 170],
  rect(0, 196, 300, 60, 'rgba(86,178,198,0.8)'),
  floe(24, 196, 80),
  floe(204, 200, 80),
);
