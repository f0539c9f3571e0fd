/*
 * Draws an attic gym, the woman who trains there, and the treats and excuses that keep her heavy.
 * Small pictures are put together from emoji, plain shapes and printed labels, with later parts
 * covering earlier ones. Things that change during play come as pairs on one canvas size, such as
 * salad and seasoned or telly and headline. For the figures that move there are named clips, in
 * shapes for the woman and in biter for the mosquito.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  puppet,
  put,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

/**
 * Her basic build is the heaviest. The clips in shapes that name no build, daiji1 and shou4,
 * therefore show her huge, while shou1 to shou3 end in the builds of daiji2 to daiji4.
 */
export const wife = doll('woman', {
  hair: 'bun',
  hat: 'headband',
  wear: 'tracksuit',
  colors: [C.rose, C.white],
  build: 'huge',
  mood: 'sulky',
  arms: ['hip', 'hip'],
});
/** Her four shapes, and the way into each. */
export const shapes = {
  moods: {
    daiji1: {},
    daiji2: { build: 'round' },
    daiji3: { build: 'stout' },
    daiji4: { build: 'slim', mood: 'happy' },
  },
  acts: {
    shou1: { does: 'spin', seconds: 1, build: 'round' },
    shou2: { does: 'spin', seconds: 1, build: 'stout' },
    shou3: { does: 'spin', seconds: 1, build: 'slim', mood: 'happy' },
    shou4: { does: 'spin', seconds: 1 },
  },
} as const;
/**
 * Used in both the portrait and the invitation, so the man on the wall and the one on the card
 * stay the same.
 */
const idol = doll('man', {
  hair: 'parted',
  wear: 'suit',
  colors: [C.white, C.blue],
  mood: 'wink',
  arms: ['hip', 'thumb'],
});

// ---- An attic that has been made a gym, long ago
export const attic = art(
  1500,
  1800,
  room({ edge: 1060, wall: '#ffe3b8', floor: 'planks', ground: '#e9bf8c' }).svg +
    rect(0, 0, 1500, 260, '#ffe3b8') +
    path('M0 0H520L0 300zM1500 0H980L1500 300z', '#c98a56') +
    line('M520 0L0 300M980 0L1500 300', C.walnut, 34) +
    line('M400 110Q750 230 1100 110', C.walnut, 5) +
    [...'明天一定减']
      .map((sign, i) => {
        // Five flags, 120 apart, sag with the string behind them: y runs 200, 214, 228, 214, 200,
        // and the middle one hangs at x 750, the centre of the room. Another number of characters
        // would need a new middle in place of the 2.
        const [x, y] = [510 + i * 120, 200 + (2 - Math.abs(i - 2)) * 14];
        // The outline starts at the upper left corner, is 108 wide and ends in a point 70 below y.
        // The pieces are joined with nothing between them, since an array added to a string would
        // bring commas into the svg.
        return (
          path(`M${x - 54} ${y - 56}h108v96l-54 30l-54-30z`, i % 2 ? C.jade : C.rose) +
          put(word(sign, { size: 72, color: C.white }), x, y)
        );
      })
      .join('') +
    rect(1050, 290, 390, 400, C.white, 20) +
    rect(1072, 312, 346, 356, '#9fdcff', 10) +
    put(e('cloud'), 1150, 380, 130) +
    rect(1072, 590, 110, 78, '#bcd0ea') +
    rect(1330, 540, 88, 128, '#bcd0ea') +
    rect(1030, 680, 430, 28, C.oak, 10) +
    rect(1020, 1030, 450, 150, C.jade, 16) +
    line('M1245 1050V1160M1200 1100h10M1280 1100h10', light(0.5), 10) +
    path('M470 1190H930L990 1370H410z', C.violet) +
    rect(550, 1236, 300, 84, C.white, 26) +
    rect(550, 1296, 300, 30, C.silver, 14),
);
/**
 * The three books get shorter by 14 and start lower by 14, so all of them end at 572, the top of
 * the third board. The uprights are drawn after the boards and cover their ends.
 */
export const shelves = mix(
  400,
  900,
  rect(16, 6, 368, 880, dark(0.1)),
  many(4, (i) => rect(0, i * 286, 400, 26, C.oak, 8)),
  rect(0, 0, 26, 900, C.oak, 8),
  rect(374, 0, 26, 900, C.oak, 8),
  many(3, (i) => rect(290 + i * 28, 410 + i * 14, 24, 162 - i * 14, [C.blue, C.rose, C.jade][i] ?? C.blue, 4)),
);

// ---- What keeps her weight up, and what would bring it down
export const portrait = mix(
  200,
  240,
  rect(0, 0, 200, 240, C.yellow, 12),
  clip(rect(16, 16, 168, 208, '#000', 6), rect(0, 0, 200, 240, C.blush) + put(idol, 100, 170, 220)),
  [e('kiss-mark'), 156, 190, 66],
);
/**
 * The clip cuts the man off at the edge of the photo, at y 590, and keeps the space below free for
 * the handwriting.
 */
export const invitation = mix(
  620,
  820,
  rect(0, 0, 620, 820, C.white, 20),
  clip(
    rect(30, 30, 560, 560, '#000', 10),
    rect(0, 0, 620, 600, C.blush) + put(e('sparkles'), 110, 140, 130) + put(idol, 310, 400, 500),
  ),
  [word('下周同学会见！\n还记得你跑八百米的样子', { size: 48, font: 'brush', color: C.wine, gap: 0.4 }), 310, 700],
);
/**
 * The stroke runs through the middle of the ring and is about 71 long to either side, so it ends
 * on the ring of radius 72.
 */
const news = (headline: string, size: number): Art =>
  mix(
    400,
    300,
    rect(0, 0, 400, 270, C.night, 22),
    rect(18, 18, 364, 234, C.sky, 10),
    [e('bubble-tea'), 200, 98, 130],
    oval(200, 98, 72, 72, 'none', { stroke: C.red, 'stroke-width': 10 }),
    line('M150 48L250 148', C.red, 10),
    rect(18, 182, 364, 70, C.red),
    [print(headline, size, C.white), 200, 217],
    rect(120, 270, 160, 28, C.navy, 8),
  );
export const telly = news('突发新闻', 56);
/**
 * Nine characters at 38 take about 342 of the 364 that the red band offers; at the 56 of the other
 * headline they would run over its ends.
 */
export const headline = news('全城奶茶店停业一年', 38);
export const book = mix(
  250,
  200,
  path('M4 70Q64 46 125 76Q186 46 246 70V196H4z', C.blue),
  path('M16 62Q70 40 125 70Q180 40 234 62V140H16z', C.paper),
  [e('poultry-leg'), 125, 70, 130],
  rect(4, 128, 242, 68, C.blue, 6),
  [print('减肥宝典', 52, C.white), 125, 162],
);
/**
 * The pearls lie in two rows of three, at y 218 and 192. With a radius of 11 they stay inside the
 * tea, which spans 50 to 140 across and 150 to 234 down. The straw comes first, so the flask hides
 * its lower end.
 */
export const flask = mix(
  190,
  250,
  line('M100 80L124 8', C.rose, 20),
  rect(36, 56, 118, 190, C.silver, 24),
  rect(50, 150, 90, 84, '#dfb184', 14),
  many(6, (i) => oval(66 + (i % 3) * 29, 218 - Math.floor(i / 3) * 26, 11, 11, C.ink)),
  [print('养生', 50, C.green), 95, 108],
);
/**
 * Two drumsticks, 60 to either side of the middle and turned against each other, serve as the
 * weights; the dark grip is drawn last and covers where they meet.
 */
export const dumbbell = mix(
  280,
  170,
  [e('poultry-leg'), 80, 85, 150, 45, true],
  [e('poultry-leg'), 200, 85, 150, -45],
  rect(104, 62, 72, 46, C.night, 10),
  [print('5kg', 34, C.white), 140, 85],
);
export const treadmill = mix(
  520,
  480,
  line('M90 420L60 90H230', C.steel, 26),
  rect(10, 30, 140, 70, C.navy, 14),
  rect(30, 46, 100, 34, C.leaf, 6),
  rect(30, 400, 480, 62, C.night, 30),
  rect(60, 392, 420, 20, C.steel, 10),
);
/**
 * Kept apart from the treadmill, so that the machine can also be shown without it.
 */
export const washing = mix(
  280,
  230,
  [e('t-shirt'), 90, 90, 180],
  [e('dress'), 190, 115, 200],
  [e('socks'), 50, 180, 90],
);
export const runner = mix(
  240,
  220,
  [e('dog'), 120, 120, 210],
  [e('mobile-phone'), 150, 108, 84, 70],
  rect(70, 4, 166, 56, C.jade, 22),
  [print('3万步', 46, C.white), 153, 32],
);
/**
 * Each sausage fills only the top of a piece 300 high, so turning the piece about its middle
 * swings the sausage sideways: 24 degrees move its centre, 90 above the pivot, by about 37. All
 * three share one pivot and form a fan, and the pot covers the ends of their sticks.
 */
export const sausages = mix(
  200,
  250,
  ...[-24, 0, 24].map((turn) =>
    put(
      art(
        50,
        300,
        line('M25 100V160', C.butter, 8) +
          rect(2, 0, 46, 120, '#d9503a', 23) +
          line('M12 34l24-10M12 64l24-10M12 94l24-10', dark(0.3), 6),
      ),
      100,
      160,
      50,
      turn,
    ),
  ),
  [e('herb'), 150, 140, 90],
  path('M40 170H160L146 248H54z', C.blue),
  rect(30, 160, 140, 28, C.navy, 10),
);
/**
 * The food is drawn before the basket, whose rim at 236 cuts off its lower edge and makes it lie
 * inside.
 */
export const basket = mix(
  220,
  330,
  line('M110 0V130M110 130L26 240M110 130L194 240', C.walnut, 8),
  [e('hamburger'), 76, 204, 110],
  [e('french-fries'), 150, 196, 110],
  path('M12 236H208L186 326H34z', C.oak),
  [print('外卖', 54, C.white), 110, 282],
);
export const biscuits = mix(
  190,
  210,
  [e('cookie'), 66, 50, 96],
  [e('cookie'), 126, 56, 96],
  rect(14, 70, 162, 136, C.leaf, 12),
  [print('代餐', 64, C.white), 95, 140],
);
export const cake = mix(210, 210, [e('birthday-cake'), 105, 100, 200], rect(36, 144, 138, 62, C.jade, 12), [
  print('无糖', 52, C.white),
  105,
  175,
]);
export const salad = mix(230, 190, [e('green-salad'), 115, 95, 200]);
/**
 * Lays the sauce over the finished salad on a canvas of equal size, so the bowl stays put when one
 * takes the place of the other. The brown is that of the bottle and the squirt.
 */
export const seasoned = mix(
  230,
  190,
  [salad, 115, 95],
  path('M36 70Q60 24 112 34T196 66Q190 100 160 92Q150 136 128 98Q96 120 80 94Q40 108 36 70', '#d9771c'),
  [e('hot-pepper'), 130, 44, 76],
);
export const sauce = mix(
  170,
  240,
  path('M85 2L104 56H66z', C.red),
  rect(26, 52, 118, 186, '#d9771c', 26),
  rect(26, 100, 118, 112, C.butter),
  [print('玛莎\n拉酱', 46, C.wine), 85, 156],
);
/**
 * Each t mirrors the bend before it, so the jet swings left, right and left again on its way from
 * y 164 up to 8.
 */
export const squirt = art(60, 170, line('M30 164q-24-30 0-54t0-52t0-50', '#d9771c', 20));
export const wind = mix(240, 200, [e('dashing-away'), 120, 100, 220]);
export const mosquito = mix(190, 190, [e('mosquito'), 95, 95, 180]);
/**
 * The factor k swells belly and highlight around fixed middles. At 1.9 the belly's radius is 64.6
 * and its right edge 186.6, close to the canvas width of 190, so a larger k would soon be cut off.
 */
const filled = (k: number) =>
  mix(190, 190, [mosquito, 95, 95], oval(122, 112, 34 * k, 30 * k, C.red), oval(112, 100, 9 * k, 6 * k, light(0.6)));
/**
 * It starts out empty, and the belly grows from 1.2 in da to 1.9 in da1, so da has to be played
 * first for it to seem to fill up.
 */
export const biter = puppet(mosquito, {
  daiji: 'shake',
  da: { does: 'pulse', seconds: 1, art: filled(1.2) },
  da1: { does: 'grow', seconds: 1, art: filled(1.9) },
});

/**
 * Wall and floor repeat the colours of the attic, and the white scale is drawn before her so that
 * she stands on it.
 */
export const cover = photo(
  '#ffe3b8',
  rect(0, 196, 300, 60, '#e9bf8c'),
  rect(96, 216, 110, 22, C.white, 8),
  [wife.as({ mood: 'surprised', arms: ['cheeks', 'cheeks'] }), 150, 128, 130],
  [e('red-exclamation-mark'), 236, 80, 60],
);
