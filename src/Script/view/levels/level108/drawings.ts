/*
 * Draws a flooded street in a storm, the things the wind carries off, and people who struggle or
 * carry on regardless. Figures are kit dolls and emoji joined by hand-drawn lines, and tilts and
 * slanted strokes give the wind. `ripple` puts a piece into the water, and `wading` also cuts off
 * what is below the surface. Paint order matters throughout, since whatever comes later lies in
 * front.
 */
import {
  type Art,
  art,
  bed,
  C,
  car,
  clip,
  type Doll,
  dark,
  dice,
  doll,
  type EmojiName,
  emoji as e,
  light,
  line,
  lying,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  stool,
  tag,
} from '#art/kit/index.ts';

const [STORM, FLOOD] = ['#6f929c', '#4f9aa0'];
/**
 * Each coordinate of the waves and rain streaks takes a fresh value: 60 for the 30 waves, then 140
 * for the 70 streaks. The multipliers treat the values as fractions of the picture.
 */
const gusts = dice(108);
/**
 * A house front from `y` down to 1200, whatever its height. `aside` moves the sign to the left, or
 * to the right when negative. The sign is 55 wide per character up to 210, so two characters give
 * 110 and four are capped. `street` skews the row by 6 degrees and shifts it 126 back, which keeps
 * the feet at 1200 in place while a roof at 620 leans about 61 to the right.
 */
const block = (x: number, y: number, w: number, color: string, shop: string, aside = 0): string =>
  rect(x, y, w, 1200 - y, color) +
  rect(x - 12, y, w + 24, 22, dark(0.3)) +
  many(6, (i) => {
    // Three columns and two rows. The column step (w - 130) / 2 leaves a margin of 30 on both
    // sides: at w = 400 the windows start at 30, 165 and 300 and end at 370.
    const [left, top] = [x + 30 + (i % 3) * ((w - 130) / 2), y + 56 + Math.floor(i / 3) * 130];
    return rect(left, top, 70, 86, '#dcecec', 6) + line(`M${left + 6} ${top + 6}l58 74m0-74l-58 74`, C.amber, 7);
  }) +
  rect(x + 24, 1060, w - 48, 140, dark(0.3)) +
  put(tag(shop, '#2f6670'), x + w / 2 - aside, 934, Math.min(210, shop.length * 55), 5);
/** The street by the sea, under water and leaning with the wind. */
export const street = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, STORM),
  many(9, (i) => oval(i * 190, 40 + (i % 3) * 36, 190, 110, '#516f7c')),
  many(4, (i) => oval(750, 330, 780 - i * 170, 290 - i * 62, light(0.07))),
  many(6, (i) => oval(80 + i * 290, 470 + (i % 2) * 90, 230, 60, light(0.08))),
  rect(0, 900, 1500, 320, '#3a7682'),
  path('M740 1000Q800 720 1000 730Q1110 750 1090 830Q1010 790 990 880Q1000 960 1160 1000Z', '#3a7682'),
  many(7, (i) => oval(890 + i * 34, 742 + (i - 2.4) ** 2 * 6, 26, 20, '#dcecec')),
  `<g transform="translate(126) skewX(-6)">${block(-40, 620, 400, '#c9c2ae', '阿强理发') + block(380, 710, 360, '#a9c0bc', '海鲜大排档', -50) + block(1120, 660, 380, '#c7aea4', '凉茶', 44)}</g>`,
  rect(0, 1190, 1500, 150, '#a7aeac') + rect(0, 1330, 1500, 24, '#7d8886') + rect(0, 1354, 1500, 446, FLOOD),
  many(30, () => line(`M${gusts() * 1450} ${1390 + gusts() * 400}q24-18 48 0t48 0`, light(0.25), 6)),
  many(70, () => line(`M${gusts() * 1500} ${gusts() * 1750}l80 26`, light(0.22), 4)),
  line('M40 330q260-70 520-20q90 10 70-50M700 620q300-60 560-30q80 0 60-56M820 190q200-50 420-30', light(0.4), 8),
);
/**
 * The leaves all turn about one point at the top of the trunk, and stay on the side the wind blows
 * towards.
 */
export const palm = mix(
  330,
  420,
  line('M30 414Q30 190 170 90', C.wood, 26),
  ...[-30, -5, 20, 48].map((turn) =>
    move(path('M0 0Q70-44 160-6Q70 14 0 0Z', turn > 0 ? C.green : '#5fae4a'), 166, 90, 1, turn),
  ),
);
/**
 * The doll lies almost level at -96 degrees. Sleeves and hands are drawn again after it, so that
 * they reach the pole and close over it.
 */
export const clinger = mix(
  340,
  440,
  line('M24 436L44 20', C.steel, 14) + oval(50, 22, 30, 18, C.butter),
  [doll('man', { wear: 'suit', hair: 'messy', arms: ['high', 'high'], mood: 'terrified' }), 170, 150, 210, -96],
  line('M122 94L48 84M130 218L42 222', C.navy, 19) + oval(40, 84, 15, 14, C.skin) + oval(34, 222, 15, 14, C.skin),
);
/** A washing line that holds at one end only. */
export const washing = mix(
  520,
  260,
  line('M20 256L34 110', C.walnut, 12) + line('M34 116Q260 120 510 30', C.paper, 5),
  ...(['t-shirt', 'socks', 'jeans', 'briefs'] as const).map(
    (name, i): Part => [e(name), 130 + i * 108, 152 - i * 10 - i * i * 4, i % 2 ? 84 : 116, -40],
  ),
);
/**
 * From lower left to upper right the tiles shrink and turn: the first is full size at (34, 190),
 * the last 0.7 of that at (262, 46), turned by 222 degrees. Odd ones fly 26 higher.
 */
export const roofTiles = art(
  300,
  220,
  many(7, (i) =>
    move(
      rect(-26, -16, 52, 32, C.wood, 6) + line('M-9-12v24M9-12v24', dark(0.25), 4),
      34 + i * 38,
      190 - i * 24 + (i % 2) * -26,
      1 - i * 0.05,
      i * 37,
    ),
  ),
);
export const blownAway = mix(
  380,
  240,
  [e('closed-umbrella'), 300, 176, 130, -100],
  [
    doll('woman', { hair: 'long', wear: 'coat', colors: [C.jade], arms: ['high', 'high'], mood: 'terrified' }),
    150,
    130,
    200,
    74,
  ],
);
export const runner = mix(260, 320, [
  doll('woman', { hair: 'long', wear: 'coat', arms: ['head', 'head'], mood: 'scared' }),
  130,
  164,
  210,
  -14,
]);
/**
 * A pale oval with two wavelets, centred on the water line; `y` is where the surface meets the
 * piece.
 */
const ripple = (x: number, y: number, r: number): string =>
  oval(x, y, r, 18, '#7fbcc0') + line(`M${x - r + 10} ${y}q${r / 2} 16 ${r} 4t${r - 20} -4`, light(0.6), 6);
/** Something that the flood carries off. */
export const adrift = (name: EmojiName): Art => mix(160, 130, [e(name), 80, 66, 120, 18], ripple(80, 108, 76));
/**
 * The clip ends at 216 and the ripple is centred on the same height, so it hides the cut edge.
 * Move both together. Extra parts come last and are not clipped.
 */
const wading = (who: Doll, ...more: (Part | string)[]): Art =>
  mix(220, 240, clip(rect(0, 0, 220, 216, '#000'), put(who, 110, 140, 210, -8)), ripple(110, 216, 96), ...more);
export const reporter = wading(
  doll('woman', { hair: 'messy', wear: 'coat', colors: [C.yellow], arms: ['head', 'show'], mood: 'cry' }),
  [e('microphone'), 160, 166, 66],
);
/**
 * The front of the swim ring is an extra part, so it passes over the body, while the doll itself
 * is cut off at the water.
 */
export const swimmer = wading(
  doll('uncle', { wear: 'striped', arms: ['cheer', 'cheer'], mood: 'terrified' }),
  line('M52 200Q110 228 168 200', C.orange, 30) + line('M78 210l10 3M132 213l10-3', C.white, 28),
);

export const commuter = mix(
  310,
  400,
  [e('umbrella'), 204, 130, 210, 14],
  [
    doll('man', { wear: 'suit', on: ['square'], arms: ['down', 'high'], holds: { left: 'briefcase' }, mood: 'bored' }),
    110,
    250,
    200,
    14,
  ],
);
export const sleeper = mix(
  380,
  270,
  [bed(C.rose, { who: lying(doll('man', { wear: 'pajamas', mood: 'asleep' })) }), 190, 146, 350, -10],
  [e('zzz'), 130, 36, 64],
);
export const pig = mix(
  260,
  220,
  [e('pig'), 130, 116, 210, -12],
  [e('sunglasses'), 66, 112, 76, -12],
  [e('necktie'), 90, 176, 50, -30],
  [e('money-with-wings'), 214, 40, 80],
);
/**
 * The lead is painted first, so both its ends vanish behind the walker and the flying poodle.
 */
export const walker = mix(
  330,
  560,
  line('M150 380Q170 220 230 130', C.red, 5),
  [e('poodle'), 240, 84, 160, -24],
  [doll('aunt', { hat: 'curlers', wear: 'pajamas', arms: ['hip', 'raise'], mood: 'idle' }), 90, 410, 210],
);
/**
 * Five strands start behind the head, 16 apart, and fan out to the right, ending between y = 30
 * and y = 150. The doll is painted over their roots.
 */
export const blowDry = mix(
  320,
  320,
  [stool(C.red), 100, 280, 110],
  many(5, (i) => line(`M100 ${66 + i * 16}q60 ${i * 8 - 34} 110 ${i * 6 - 12}t96 ${i * 8 - 24}`, C.walnut, 15)),
  [doll('woman', { hair: 'short', hairColor: C.walnut, wear: 'sheet', posture: 'sit', mood: 'proud' }), 100, 150, 210],
  [tag('免费吹干', C.rose), 232, 250, 170, 6],
);
/**
 * Three blades, 120 degrees apart and turned by 20, share the hub at (190, 84) near the top of the
 * mast.
 */
export const charger = mix(
  260,
  330,
  line('M196 326V90', C.white, 10) +
    many(3, (i) => move(path('M0 0L-14-30L0-76L14-30Z', C.white), 190, 84, 1, i * 120 + 20)) +
    line('M196 250Q160 300 130 224', C.ink, 5),
  [
    doll('man', { wear: 'hoodie', hair: 'spiky', arms: ['down', 'show'], holds: { right: 'phone' }, mood: 'happy' }),
    84,
    180,
    210,
  ],
  [e('battery'), 222, 250, 66],
);
export const griller = mix(
  300,
  320,
  [doll('uncle', { wear: 'vest', arms: ['hip', 'give'], mood: 'smug' }), 90, 166, 210],
  [e('fire'), 236, 200, 116, 66],
  line('M140 250l-10 66M250 250l10 66', C.ink, 9) + rect(116, 226, 156, 36, C.ink, 8),
  [e('oden'), 160, 206, 66],
  [e('oden'), 200, 206, 66],
);
/**
 * The ripple comes last, so the water lies over the feet of both the man and the table.
 */
export const teaTime = mix(
  340,
  320,
  [
    doll('grandpa', { wear: 'vest', posture: 'sit', arms: ['lap', 'show'], holds: { right: 'tea' }, mood: 'proud' }),
    100,
    170,
    240,
  ],
  [stool(C.oak), 250, 262, 130],
  [e('teapot'), 250, 176, 96],
  ripple(170, 300, 160),
);
/**
 * The ripple lies between car and angler: it covers the bottom of the car but not the man on the
 * roof. Rod tip, fishing line and fish meet by coordinates, so shift them as one.
 */
export const angler = mix(
  380,
  340,
  [car(C.yellow), 150, 272, 290],
  ripple(160, 320, 156),
  [
    doll('uncle', { hat: 'straw', wear: 'jacket', posture: 'sit', arms: ['lap', 'give'], mood: 'happy' }),
    140,
    118,
    180,
  ],
  line('M196 160L340 30', C.walnut, 7) + line('M340 30L350 170', C.white, 3),
  [e('fish'), 344, 200, 76, 80],
);
/**
 * The board is drawn around the origin so that it tilts about its own middle, and it has the
 * rider's angle of -8, which keeps her upright on it.
 */
export const surfer = mix(
  340,
  340,
  ripple(170, 312, 160),
  move(
    rect(-150, -24, 300, 48, C.wine, 6) +
      rect(-130, -14, 110, 28, dark(0.2)) +
      rect(10, -14, 110, 28, dark(0.2)) +
      oval(0, 10, 9, 9, C.yellow),
    170,
    292,
    1,
    -8,
  ),
  [
    doll('granny', {
      wear: 'flowery',
      on: ['sunglasses'],
      arms: ['reach', 'reach'],
      holds: { left: 'basket' },
      mood: 'cheeky',
    }),
    170,
    150,
    220,
    -8,
  ],
);

/**
 * The wind lines are painted last, across the palm, the runner and the lost cap.
 */
export const cover = photo(
  STORM,
  [palm, 110, 140, 180],
  [runner, 200, 160, 140],
  [e('billed-cap'), 250, 56, 44, 30],
  line('M30 60q80-24 150-10M40 200q40-10 70-4', light(0.6), 5),
);
