/*
 * Builds the level's pictures as vector art: the two diners, the terrace and table, and the props.
 * Several props come in pairs, one for what the man claims and one for what it really is, and the
 * prefab lays the second at or near the place of the first. Later drawings reuse earlier ones, so
 * a change to the man, the woman, the candle or the helicopter also shows where they appear again.
 * Within a picture the order of the parts is the order of painting, with later parts on top.
 */
import {
  type Art,
  art,
  bust,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  put,
  rect,
  tag,
  word,
} from '#art/kit/index.ts';

// ---- The two at the table
export const beau = doll('man', {
  hair: 'slick',
  wear: 'suit',
  colors: [C.white, C.wine],
  mood: 'proud',
  arms: ['hip', 'show'],
});
/**
 * Derived from the man at the table so that he stays recognisable under the glass; a change to
 * `beau` can carry over to him.
 */
export const trueSelf = beau.as({ hair: 'messy', wear: 'vest', colors: [], on: ['stubble'], mood: 'nervous' });
export const date = doll('woman', {
  hair: 'wavy',
  wear: 'evening',
  colors: [C.rose],
  on: ['earrings'],
  mood: 'suspicious',
  arms: ['chin', 'cross'],
});
export const guard = doll('uncle', {
  hair: 'crew',
  hairColor: C.steel,
  wear: 'suit',
  colors: [C.night],
  on: ['sunglasses'],
  arms: ['behind', 'behind'],
});

// ---- A terrace over the river
export const terrace = centred(
  1500,
  2200,
  ...['#6c5bb0', '#9a6fbd', '#d487b4', '#ffab9a'].map((color, i) => rect(-750, -1100 + i * 120, 1500, 500, color)),
  oval(-480, -720, 110, 110, C.butter),
  many(12, (i) => {
    // Towers stand 128 apart and are 112 wide, which leaves gaps of 16. The remainder varies their
    // height without chance: tower 1 starts at -771, tower 2 at -712. Their feet end between -569
    // and -440, below the water line at -610, so the river painted afterwards covers them. The
    // windows form two columns and two rows, picked by k % 2 and k >> 1.
    const [x, top] = [-760 + i * 128, -700 - ((i * 71) % 130)];
    return (
      rect(x, top, 112, 260, i % 2 ? '#5a4a8f' : '#4c3f80') +
      many(4, (k) => rect(x + 22 + (k % 2) * 42, top + 24 + (k >> 1) * 44, 24, 20, C.butter))
    );
  }),
  rect(-750, -610, 1500, 500, '#5c8fd0'),
  line(
    many(14, (i) => `M${-700 + ((i * 317) % 1300)} ${-580 + i * 22}h${70 + (i % 3) * 30}`),
    light(0.3),
    8,
  ),
  rect(-750, -300, 1500, 180, light(0.25)),
  line(`M-750 -300H750${many(7, (i) => `M${-690 + i * 230} -300V-120`)}`, C.amber, 16),
  rect(-750, -120, 1500, 1220, '#a8705a'),
  line(
    many(13, (i) => `M${(i - 6) * 125} -120L${(i - 6) * 260} 1100`),
    dark(0.14),
    6,
  ),
  rect(-750, -130, 1500, 24, C.walnut),
  line('M-750 -1040Q-380 -880 0 -1090', C.night, 5),
  many(6, (i) => oval(-690 + i * 120, -990 + 50 * Math.sin((i + 0.4) * 0.66) - i * 8, 16, 22, C.yellow)),
  many(14, (i) =>
    put(
      art(44, 26, oval(22, 13, 20, 11, i % 2 ? C.rose : C.pink)),
      ((i * 389) % 1300) - 650,
      20 + ((i * 131) % 220),
      44,
      i * 40,
    ),
  ),
  [e('bottle-with-popping-cork'), 650, 400, 170],
  path('M570 430H730L710 580H590z', C.silver),
  rect(-530, 280, 400, 500, C.plum, 90),
  rect(130, 280, 400, 500, C.plum, 90),
);
/**
 * The top widens from 1120 at the back to 1500 at the front, and the runner from 220 to 300, which
 * gives the depth. The strip from 400 down is the hanging cloth.
 */
export const table = art(
  1500,
  520,
  path('M190 0H1310L1500 400V520H0V400z', C.paper) +
    rect(0, 400, 1500, 120, '#e8dccb') +
    path('M640 0H860L900 400V520H600V400z', C.wine),
);
/**
 * The two lower balls are darker because their y is above 150; the light one is painted over them.
 * The pot comes last and hides the leaves that reach below its rim. The zero defaults serve the
 * type checker, as every row has both numbers.
 */
export const hedge = mix(
  300,
  420,
  ...[
    [90, 190],
    [210, 180],
    [150, 100],
  ].map(([x = 0, y = 0]) => oval(x, y, 90, 96, y > 150 ? '#2f8a55' : '#3fa566')),
  path('M30 260H270L240 420H60z', C.mist),
  rect(20, 250, 260, 30, C.amber, 8),
);
export const candle = mix(120, 280, [e('candle'), 60, 80, 160], line('M60 150V270M20 274H100', C.amber, 14));

// ---- What he shows, and what it is
export const yacht = mix(
  440,
  220,
  path('M110 60H270L330 130H70z', C.mist),
  path('M130 78H256L286 112H112z', C.navy),
  path('M0 126H440L370 210H30z', C.white),
  line('M200 60V6', C.silver, 8),
  [word('霸总号', { size: 52, color: C.amber }), 200, 168],
);
/**
 * The prefab centres this on the same spot as the yacht, at about half its width, so it fits
 * within the yacht's outline.
 */
export const pedalo = mix(220, 210, [e('swan'), 110, 90, 180], [tag('20元/时', C.blue), 110, 178, 170]);
export const helicopter = e('helicopter');
/**
 * Carries the same helicopter that is seen without the glass, so the link between the two is
 * plain.
 */
export const kite = mix(210, 210, [e('kite'), 105, 105, 210], [helicopter, 124, 76, 90]);
export const carKey = mix(
  190,
  130,
  rect(10, 20, 170, 96, C.night, 44),
  [e('racing-car'), 95, 52, 110],
  oval(20, 30, 18, 18, 'none', { stroke: C.silver, 'stroke-width': 7 }),
);
/**
 * The flame is painted before the metal cap. It reaches down to about 86 and the cap starts at 80,
 * so its foot is tucked in.
 */
export const lighter = mix(
  190,
  210,
  [e('fire'), 95, 44, 84],
  rect(56, 80, 78, 34, C.silver, 6),
  rect(50, 108, 90, 100, C.leaf, 12),
  [print('1元', 46, C.white), 95, 158],
);
/**
 * Both cards share this size and layout. The prefab also gives them one place and width, so under
 * the glass the card changes its face without shifting.
 */
const card = (color: string, text: string, ink: string, emblem: Art) =>
  mix(
    210,
    140,
    rect(0, 0, 210, 140, color, 14),
    [emblem, 105, 44, 66],
    [word(text, { size: 44, color: ink }), 105, 104],
  );
export const blackCard = card(C.night, '至尊黑卡', C.yellow, e('crown'));
export const bathCard = card(C.sky, '大众澡堂', C.wine, e('hot-springs'));
/**
 * A single stroke draws both hands: down from 22 to the centre at 35, then right to 45. The strap
 * goes first so that the dial lies on it.
 */
export const watch = mix(
  70,
  70,
  rect(0, 22, 70, 26, C.amber, 6),
  oval(35, 35, 26, 26, C.yellow),
  oval(35, 35, 18, 18, C.white),
  line('M35 22V35H45', C.ink, 4),
);
/**
 * Strap, dial and hands are one blue line on a strip of skin, so they share the same thin pen
 * stroke.
 */
export const drawnWatch = mix(
  210,
  190,
  rect(0, 50, 210, 96, C.skin, 40),
  line('M70 52v90M130 52v90M100 58q44 4 40 42t-42 38q-40-6-38-42t44-36M100 74v26l20 10', C.blue, 6),
  [e('pen'), 170, 50, 90],
);
export const father = mix(
  210,
  230,
  [bust(doll('grandpa', { wear: 'vest', mood: 'angry' })), 105, 96, 170],
  [tag('他亲爹', C.wine), 105, 198, 160],
);
/**
 * The heads stand 63 apart, at 52, 115 and 178. The middle one sits 28 lower, so the three overlap
 * as a huddle and not as a row.
 */
export const partners = mix(
  230,
  220,
  ...(['spiky', 'bowl', 'curly'] as const).map((hair, i) =>
    put(
      bust(doll('man', { hair, wear: 'vest', mood: i === 1 ? 'cold' : 'bored' })),
      52 + i * 63,
      i === 1 ? 104 : 76,
      116,
    ),
  ),
  [tag('等西装', C.navy), 115, 178, 150],
);
/**
 * The map recolours two of the bouquet's own pinks to yellow tones. Its keys must match the
 * emoji's colours exactly to have an effect.
 */
export const flowers = mix(
  260,
  270,
  [e('bouquet', { '#f70a8d': C.yellow, '#ff6dc6': C.butter }), 120, 120, 240],
  [paper('一路走好', 200, 62, { font: 'brush', size: 48 }), 150, 214, 210, 12],
);
/**
 * The plate is painted first, so the dome stands on it and hides its back edge.
 */
export const cloche = art(
  280,
  190,
  oval(140, 168, 138, 20, C.steel) +
    path('M22 162Q22 30 140 30T258 162z', C.silver) +
    oval(140, 22, 20, 18, C.amber) +
    line('M60 120Q70 70 116 58', light(0.8), 12),
);
export const coupon = mix(210, 180, [e('steaming-bowl'), 105, 62, 124], [tag('团购9.9', C.red), 105, 146, 190]);
/**
 * The badge and its digit share the centre 136, 76; move them together.
 */
export const phone = mix(
  180,
  240,
  rect(14, 6, 152, 230, C.night, 22),
  rect(24, 22, 132, 196, C.sky, 10),
  [e('envelope'), 90, 116, 100],
  oval(136, 76, 26, 26, C.red),
  [word('1', { size: 40, color: C.white, font: 'digits' }), 136, 76],
);
export const arrears = mix(
  300,
  420,
  rect(0, 0, 300, 420, C.night, 30),
  rect(12, 24, 276, 372, C.mist, 16),
  [word('欠费通知', { size: 40, color: C.red }), 150, 76],
  rect(26, 120, 248, 220, C.white, 16),
  [print('尊敬的用户：\n您已欠费3.5元，\n停机已满30天，\n请勿再假装通话。', 26, C.ink, { gap: 0.6 }), 150, 230],
);
export const deal = mix(
  400,
  440,
  rect(0, 0, 400, 440, C.paper, 18),
  rect(0, 0, 400, 90, C.red, 18),
  [word('砍价成功！', { size: 52, color: C.white }), 200, 46],
  [e('steaming-bowl'), 200, 170, 140],
  [print('双人烛光泡面', 38), 200, 272],
  [print('9.9元', 64, C.red), 200, 336],
  [print('蜡烛用后请归还', 26, C.steel), 200, 404],
);

/**
 * The cloth is painted after the couple and covers them from 208 down, which seats them at the
 * table. The candle follows so that it stands in front of the cloth.
 */
export const cover = photo(
  '#9a6fbd',
  oval(150, 80, 44, 44, C.butter),
  [date, 84, 166, 120],
  [beau, 216, 166, 120],
  rect(0, 208, 300, 50, C.paper),
  [candle, 150, 176, 36],
);
