/*
 * Draws the scolding wife, her kneeling husband, the pictures and cards for the pairs, and the
 * bedchamber behind them. The bolster, the foot warmer and the coin are drawn once and used twice,
 * as pictures of answers and as things lying about the room. The card shapes take their size from
 * the common prefab of the line-drawing levels.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  plaque,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';
import { TAP_CARD } from '#script/view/kinds/DrawLines/prefab.ts';

export const wife = doll('woman', {
  hair: 'cloud',
  wear: 'hanfu',
  colors: [C.rose],
  arms: ['hip', 'raise'],
  holds: { right: 'duster' },
  mood: 'suspicious',
});
const master = doll('uncle', {
  hair: 'topknot',
  wear: 'robe',
  on: ['goatee'],
  posture: 'kneel',
  arms: ['ear', 'ear'],
  mood: 'wronged',
});

/**
 * Drawn flat around the origin, so that `move` can turn it by -35 about its own middle and set it
 * at (32, 32). The dots form two rows of five: i = 7 lands at (0, 5).
 */
const bolster = art(
  64,
  64,
  move(
    rect(-32, -14, 64, 28, '#d9b36c', 13) + many(10, (i) => oval(-20 + (i % 5) * 10, i < 5 ? -5 : 5, 3, 3, C.walnut)),
    32,
    32,
    1,
    -35,
  ),
);
const warmer = art(
  64,
  64,
  line('M16 26Q32 -8 48 26', C.walnut, 4) +
    oval(32, 42, 30, 20, C.oak) +
    rect(24, 16, 16, 10, C.amber, 3) +
    oval(20, 36, 8, 4, light(0.5)),
);
/**
 * The square hole is a brown patch painted on top, so nothing behind the coin shows through it.
 */
const coin = art(64, 64, oval(32, 32, 30, 30, C.oak) + oval(32, 32, 25, 25, C.amber) + rect(22, 22, 20, 20, C.walnut));
/**
 * In the same order as `pairs` in the data: the bolster for 竹夫人 comes first and the teacup for 不夜侯
 * last. Reorder both together.
 */
export const pictures = [
  bolster,
  warmer,
  coin,
  e('cat-face'),
  e('full-moon'),
  e('sake'),
  e('crab'),
  e('teacup-without-handle'),
];

/**
 * Both cards are drawn from these two numbers, so they follow a change of the common size. The
 * frame keeps 6 from the edge, and the tag loses 20 x 22 at each of its right corners.
 */
const [w, h] = TAP_CARD;
/** A leaf of the diary, and the tag on a piece of evidence. */
export const cards = [
  art(
    w,
    h,
    rect(0, 0, w, h, '#ffe6ea', 4) + rect(6, 6, w - 12, h - 12, 'none', 2, { stroke: C.pink, 'stroke-width': 3 }),
  ),
  art(w, h, path(`M0 0H${w - 20}L${w} 22V${h - 22}L${w - 20} ${h}H0z`, '#e6f1f7')),
] as const;

/**
 * The ridges fan out with the board, which widens from 160 to 200: the first leans 12 to the left,
 * the fifth is upright at x 100, and the last leans 12 to the right.
 */
const washboard = art(
  200,
  40,
  path('M20 0H180L200 40H0z', '#e8bd78') +
    line(
      many(9, (i) => `M${32 + i * 17} 6l${(i - 4) * 3} 28`),
      C.wood,
      4,
    ),
);
const diary = mix(
  100,
  120,
  rect(0, 0, 100, 120, C.navy, 4),
  line('M12 0V120M0 24h12M0 60h12M0 96h12', C.white, 2),
  rect(48, 10, 42, 84, C.paper),
  [word('日记', { font: 'brush', size: 34, vertical: true }), 69, 52],
);

export const motto = plaque('家和万事兴');
/**
 * Fills the window and also the disc that is laid over the moon to leave a crescent. The two must
 * be the same colour, or the disc would show.
 */
const NIGHT = '#2a1f4d';
/** The bedchamber, late at night. */
export const chamber = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#6a3d5c'),
  line(many(14, (i) => `M${i * 75 - 112} -63V1240`) + many(18, (i) => `M-125 ${i * 75 - 60}H875`), dark(0.16), 7),
  // A round window with a dark frame and no bars: bright ones look like lines between the cards. Its moon shows there.
  oval(268, 760, 210, 210, '#4a2440') + oval(268, 760, 188, 188, NIGHT),
  oval(331, 704, 70, 70, '#ffe9a8') + oval(303, 690, 64, 64, NIGHT),
  rect(-125, 1240, 1000, 447, '#a9765a'),
  rect(-125, 1230, 1000, 18, C.walnut),
  line('M-125 1340H875M-125 1450H875M-125 1570H875', dark(0.12), 4),
  [washboard, 380, 1466, 150],
  stand(master, 380, 1470, 94),
  oval(668, 1330, 40, 40, '#ffe27a44'),
  line('M568 1402V1474M732 1402V1474M568 1424H732', C.walnut, 14),
  rect(544, 1386, 212, 20, C.wine, 6),
  stand(diary, 592, 1388, 54),
  stand(e('candle'), 668, 1390, 84),
  stand(warmer, 722, 1388, 48),
  [bolster, 220, 1580, 110, 30],
  [coin, 470, 1586, 30],
  [coin, 500, 1596, 30],
);

export const cover = photo('#8a557a', [wife, 96, 160, 160], [master, 216, 190, 116], [diary, 226, 66, 50, 12]);
