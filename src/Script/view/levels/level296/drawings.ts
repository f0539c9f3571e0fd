/*
 * Draws the pictures of the level: the sleeper and her moods, the guests, the bedroom, the things
 * to try, the offer card, the cover and the answer strip. Shapes are strings joined in paint
 * order, so a later piece covers an earlier one, and `art` or `mix` closes them into a picture of
 * fixed size. Pictures build on one another while the module loads, so a constant has to stand
 * above its first use. The prefab places the results by their own sizes, which is why several
 * numbers here must agree with positions there.
 */
import {
  type Art,
  airConditioner,
  art,
  C,
  type Clip,
  dark,
  doll,
  emoji,
  faded,
  HAIR,
  icon,
  light,
  line,
  lying,
  many,
  massageGun,
  mix,
  move,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  room,
  round,
  SKINS,
  silhouette,
  steam,
  television,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

/**
 * Shared by the bed, the foot of the quilt, the bedside chest and the window sill, so one change
 * recolours them together.
 */
const WOOD = '#e2b27c';

// ---- Who is there
export const sleeper = doll('woman', {
  hair: 'long',
  hairColor: HAIR.brown,
  wear: 'pajamas',
  colors: [C.butter],
  mood: 'asleep',
});
/**
 * The script plays these by key, so a key renamed here must be renamed there too. The first is the
 * resting clip to which each disturbance returns; the others each belong to one way of waking her.
 */
export const sleeping: Record<string, Clip> = {
  meizi_01: 'sleep',
  meizi_02: { does: 'laugh', arms: ['cheeks', 'cheeks'] },
  meizi_03: 'freeze',
  meizi_04: { does: 'shake', mood: 'dizzy' },
  meizi_05: { does: 'shake', mood: 'hurt', arms: ['eyes', 'eyes'] },
  meizi_06: { does: 'sick', arms: ['down', 'down'] },
  meizi_07: { does: 'rage', arms: ['cheeks', 'cheeks'] },
};
const bite = (x: number, y: number) => oval(x, y, 13, 13, '#ff7d8a') + oval(x, y, 4, 4, C.wine);
/**
 * The bites come last so that they lie on her face and arms. This is a separate picture and not a
 * clip, so the script has to hide the sleeper while it is shown.
 */
export const bitten = mix(
  300,
  450,
  sleeper.as({ mood: 'cry', arms: ['head', 'cheeks'] }).svg,
  bite(112, 196) + bite(150, 128) + bite(176, 224) + bite(196, 140),
);
export const bride = doll('aunt', {
  hair: 'bun',
  hat: 'phoenix',
  wear: 'bride',
  on: ['rouge', 'mole'],
  mood: 'evil',
  arms: ['hip', 'swing'],
  holds: { right: 'rollingPin' },
});
/**
 * The base for three pictures: the half-changed frog, the end of the frog video and the silhouette
 * on the offer. A change of clothes here shows in all three.
 */
const prince = doll('man', {
  hair: 'slick',
  hairColor: HAIR.blond,
  hat: 'crown',
  wear: 'suit',
  colors: [C.navy, C.red],
  mood: 'wink',
});
/**
 * The ovals make the body and belly; the emoji is only the head, laid over them, with the crown on
 * top.
 */
export const frog = mix(
  220,
  200,
  oval(40, 160, 38, 30, '#00b85c'),
  oval(180, 160, 38, 30, '#00b85c'),
  oval(110, 146, 66, 50, '#00d26a'),
  oval(110, 160, 40, 32, '#d9f7b5'),
  [emoji('frog'), 110, 86, 150],
  [emoji('crown'), 110, 20, 44],
);
/**
 * `as` overrides just the listed features and keeps the suit. Hair and hat are taken off because
 * the frog's head is laid over his own, and a separate crown then goes on top of that.
 */
export const frogPrince = mix(
  300,
  450,
  prince.as({ hair: 'bald', hat: null, skin: SKINS.green, arms: ['heart', 'show'], holds: { left: 'rose' } }).svg,
  [emoji('frog'), 150, 160, 250],
  [emoji('red-heart'), 98, 100, 60],
  [emoji('red-heart'), 202, 100, 60],
  [emoji('crown'), 150, 42, 84],
  path('M190 226q12 40 0 48t-10-48', C.sky),
);
/**
 * Scatters without randomness, so the picture is the same each time. With w 420, h 230 and size
 * 60, heart 1 lands at x 60 + 271 % 300 = 331 and y 60 + 173 % 110 = 123, turned by -11. The
 * margin of one size keeps hearts off the edges. Both w and h must exceed twice the size, since a
 * remainder by zero gives NaN.
 */
const hearts = (w: number, h: number, count: number, size: number) =>
  many(count, (i) =>
    put(
      emoji('sparkling-heart'),
      size + ((i * 271) % (w - 2 * size)),
      size + ((i * 173) % (h - 2 * size)),
      size,
      i * 9 - 20,
    ),
  );
export const flowers = mix(
  420,
  360,
  [emoji('bouquet'), 130, 220, 240, -20],
  [emoji('bouquet'), 290, 220, 240, 20, true],
  hearts(420, 230, 3, 60),
);

/** A short video on a phone. */
const reel = (color: string, words: string, ...parts: Parameters<typeof mix>[2][]): Art =>
  mix(
    460,
    640,
    rect(0, 0, 460, 640, C.night, 44),
    rect(16, 16, 428, 608, color, 32),
    oval(230, 320, 200, 200, light(0.3)),
    ...parts,
    [word(words, { size: 50, color: C.white, edge: [C.night, 6] }), 230, 70],
  );
/**
 * Used for the end of the second video and for the right-hand silhouette on the offer.
 */
const beauty = sleeper.as({
  hair: 'wavy',
  hat: 'flower',
  wear: 'evening',
  on: ['earrings'],
  mood: 'wink',
  arms: ['hip', 'wave'],
});
/**
 * The before and after pictures share the frame of `reel`, so the prefab can lay one exactly over
 * the other.
 */
export const frogBefore = reel(C.mint, '三，二，一……', [frog, 230, 380, 320]);
export const frogAfter = reel(
  C.blush,
  '变！',
  [prince, 250, 350, 330],
  [lying(sleeper.as({ mood: 'love', arms: ['heart', 'heart'] })), 220, 470, 360, 10],
  put(emoji('sparkling-heart'), 80, 250, 70),
);
export const beautyBefore = reel(C.lilac, '等我三秒……', [sleeper.as({ hair: 'messy', mood: 'sleepy' }), 230, 360, 330]);
/**
 * The sparkles alternate sides on the way down: (70, 180), (390, 290), (70, 400), (390, 510). They
 * come before her so that she covers them.
 */
export const beautyAfter = reel(
  C.pink,
  '早安！',
  many(4, (i) => put(emoji('sparkles'), 70 + (i % 2) * 320, 180 + i * 110, 70)),
  [beauty, 230, 360, 330],
);

// ---- The bedroom. Its furniture is drawn from the middle of the scene, y down.
const slipper = mix(110, 220, rect(10, 30, 90, 190, '#ffd3dd', 45), [emoji('rabbit-face'), 55, 66, 130]);
/**
 * The flags follow the two sags of the string. The term (i % 7) - 3 is zero in the middle of each
 * group of seven, so flag 3 hangs lowest at -1215, while flag 0 is lifted by 9 * 8 = 72 to -1287.
 * As i % 3 stays within 0 to 2, the colour lookup finds an entry and the cast holds.
 */
const bunting =
  line('M-1050-1330Q-500-1130 0-1300Q500-1130 1050-1330', C.paper, 6) +
  many(14, (i) =>
    oval(-975 + i * 150, -1215 - Math.abs((i % 7) - 3) ** 2 * 8, 20, 24, [C.yellow, C.pink, C.mint][i % 3] as string),
  );
/**
 * The final move by 1050 and 1750, half the picture's size, turns coordinates counted from the
 * middle into picture coordinates. The prefab counts y upward instead, so signs flip between the
 * two: the box labelled 螺丝 at y 1120 here belongs to the screw placed at y -1090 there.
 */
export const bedroom = mix(
  2100,
  3500,
  room({ w: 2100, h: 3500, edge: 1750, wall: '#b9b4ec', paper: 'stars', ground: '#f0cf9f', ceiling: 'plaster' }).svg,
  move(
    bunting +
      path('M240 10H720L900 700H330z', light(0.22)) +
      rect(-620, 700, 1340, 640, '#8fd0c8', 40) +
      many(6, (i) => rect(-620, 760 + i * 96, 1340, 30, light(0.3))) +
      put(television(word('12:00', { color: C.white })), -540, -300, 360) +
      oval(-560, 740, 130, 30, dark(0.15)) +
      rect(-580, 460, 40, 270, C.wood) +
      rect(-670, 706, 220, 36, C.walnut, 14) +
      rect(-680, 446, 240, 30, C.walnut, 14) +
      rect(480, 700, 270, 30, C.walnut, 10) +
      line('M510 730V850M720 730V850', C.walnut, 22) +
      put(slipper, -60, 1060, 110, -8) +
      put(slipper, 80, 1080, 110, 24) +
      rect(450, 1010, 250, 150, C.red, 16) +
      line('M520 1010V970H630V1010', C.ink, 16) +
      rect(450, 1050, 250, 12, dark(0.25)) +
      rect(554, 1040, 42, 40, C.silver, 6) +
      put(word('螺丝', { size: 70, color: C.white }), 575, 1120),
    1050,
    1750,
  ),
);
/**
 * Kept apart from the quilt so that the sleeper can be placed between the two.
 */
export const bed = art(
  760,
  1180,
  rect(0, 0, 760, 330, WOOD, 60) +
    rect(40, 40, 680, 260, '#f7dcb4', 40) +
    path('M40 230H720L750 1100H10z', C.paper) +
    rect(130, 170, 500, 290, '#ffd3dd', 90) +
    rect(160, 196, 440, 238, light(0.4), 70) +
    rect(20, 1080, 60, 100, C.wood, 12) +
    rect(680, 1080, 60, 100, C.wood, 12),
);
/**
 * The dots form three rows of four, with the middle row shifted by 50: dot 5 lands at (330, 250).
 * The dark trough at the foot is 588 by 72, which leaves a margin of 10 all round for the 568 by
 * 52 progress bar.
 */
export const quilt = art(
  780,
  520,
  path('M36 40Q390-20 744 40L776 420H4z', '#ff8fab') +
    many(12, (i) =>
      oval(100 + (i % 4) * 180 + (Math.floor(i / 4) % 2) * 50, 160 + Math.floor(i / 4) * 90, 22, 22, light(0.45)),
    ) +
    path('M36 40Q390-20 744 40L750 110Q390 56 30 110z', C.white) +
    rect(0, 380, 780, 140, WOOD, 30) +
    put(word('起床\n进度', { size: 50, color: C.walnut, gap: 0.05 }), 84, 450) +
    rect(156, 414, 588, 72, C.walnut, 36),
);
/**
 * Seven ticks, 71 apart, cut the width of 568 into eight equal parts, one for each scene the
 * script counts. If that count changes, the ticks and the width must follow.
 */
export const progress = art(
  568,
  52,
  rect(0, 0, 568, 52, C.leaf, 26) +
    line(
      many(7, (i) => `M${71 + i * 71} 6v40`),
      light(0.6),
      4,
    ),
);

/**
 * Both looks have the same width and height, so switching from shut to open leaves the chest in
 * its place. When open, a dark hollow is painted first and the drawer front is laid lower, over
 * its bottom edge.
 */
const chest = (w: number, color: string, open: boolean) =>
  art(
    w,
    300,
    rect(20, 270, 30, 30, C.walnut, 6) +
      rect(w - 50, 270, 30, 30, C.walnut, 6) +
      rect(6, 10, w - 12, 270, color, 14) +
      rect(0, 0, w, 30, C.walnut, 12) +
      (open
        ? rect(26, 50, w - 52, 150, '#5a3d3a', 8) +
          rect(0, 180, w, 104, color, 10) +
          rect(0, 180, w, 104, light(0.3), 10) +
          oval(w / 2, 232, 22, 22, C.yellow)
        : rect(26, 50, w - 52, 130, light(0.3), 10) +
          oval(w / 2, 115, 22, 22, C.yellow) +
          rect(26, 200, w - 52, 60, dark(0.15), 8)),
  );
/**
 * The keys 关 and 开 become state names in the prefab, and the script opens a drawer by the name 开.
 */
export const tvCabinet = { 关: chest(400, '#6fb5d6', false), 开: chest(400, '#6fb5d6', true) };
export const bedside = { 关: chest(270, WOOD, false), 开: chest(270, WOOD, true) };
export const cooler = airConditioner();
/**
 * The panel has a fixed size whatever the words, so warm and cold readings swap without a jump.
 */
export const degrees = (words: string, color: string) =>
  mix(130, 60, rect(0, 0, 130, 60, C.night, 12), [print(words, 44, color), 65, 30]);
/**
 * The snowflakes alternate between two heights, because (i * 330) % 660 is 0 for even i and 330
 * for odd: y is 160, then 490, and so on.
 */
export const wind = mix(
  800,
  900,
  many(4, (i) =>
    line(
      `M${30 + i * 90} 20Q${40 + i * 110} ${520 - i * 60} ${460 + i * 100} ${860 - i * 70}`,
      'rgba(214,243,255,0.85)',
      26,
    ),
  ),
  many(6, (i) => put(emoji('snowflake'), 110 + i * 120, 160 + ((i * 330) % 660), 110)),
);
/**
 * The sash is painted after the view so that its glass tints what lies behind, and the sill comes
 * last to cover the lower edge.
 */
const frame = (view: string, sash: string) =>
  art(
    500,
    480,
    rect(0, 0, 500, 460, C.white, 16) +
      rect(24, 24, 452, 412, '#9fdcff') +
      view +
      sash +
      rect(0, 444, 500, 36, WOOD, 10),
  );
const site = oval(400, 100, 48, 48, C.yellow) + put(emoji('building-construction'), 190, 280, 320);
/**
 * Two sashes of 226 fill the opening exactly: one from 24 to 250, the next from 250 to 476, where
 * the sky ends.
 */
const sash = (x: number) =>
  rect(x, 24, 226, 412, 'rgba(220,240,255,0.6)') + line(`M${x} 24h226v412h-226z`, C.white, 16);
export const windowShut = frame(
  site,
  sash(24) + sash(250) + rect(44, 180, 18, 100, C.steel, 8) + line('M100 230H200m-36-36l36 36-36 36', C.blue, 16),
);
/**
 * Only the right sash is drawn, as if the left had slid behind it. The worker stands at x 124, the
 * middle of the freed half.
 */
export const windowOpen = frame(
  site +
    put(
      doll('uncle', {
        wear: 'worker',
        hat: 'helmet',
        mood: 'happy',
        arms: ['down', 'swing'],
        holds: { right: 'hammer' },
      }),
      124,
      290,
      200,
    ),
  sash(250),
);
/**
 * The ring is a single arc that ends 0.1 beside its start, since SVG draws nothing for an arc
 * whose two ends coincide. It hangs from y 1270 down to 1374, just inside the height of 1400.
 */
export const rope = art(
  120,
  1400,
  line('M60 0V1270', C.paper, 14) +
    line('M60 0V1270', C.oak, 14, { 'stroke-dasharray': '4 30' }) +
    line('M60 1270a48 52 0 1 0 .1 0', C.red, 22),
);
export const searchlight = art(
  300,
  1000,
  rect(140, 0, 20, 820, '#6d7388') +
    path('M90 790H210L286 950H14z', C.navy) +
    line('M80 850H220M60 892H240', light(0.25), 8) +
    oval(150, 952, 136, 40, '#6d7388') +
    oval(150, 956, 112, 28, C.butter),
);
export const beam = art(
  400,
  600,
  path('M148 0H252L400 560Q200 630 0 560z', 'rgba(255,236,110,0.42)') + path('M176 0H224L300 590H100z', light(0.15)),
);

// ---- What can be tried
export const slingshot = art(
  200,
  220,
  line('M36 30Q100 120 164 30', C.red, 10) +
    line('M100 206V130Q36 110 36 24M100 130Q164 110 164 24', C.oak, 28) +
    oval(100, 76, 22, 16, C.ink),
);
/**
 * The firing pose: the slingshot tilted by 25, with the pellet already on its way. It stands in
 * for the plain slingshot while a shot plays.
 */
export const shot = mix(
  300,
  330,
  [slingshot, 110, 220, 200, 25],
  line('M150 130L210 60', light(0.9), 12),
  oval(224, 46, 26, 26, C.steel),
);
export const chicken = emoji('rooster');
export const feather = mix(220, 220, [emoji('feather'), 110, 110, 220]);
export const jar = art(
  190,
  220,
  rect(6, 34, 178, 184, 'rgba(226,247,255,0.85)', 40) +
    rect(28, 0, 134, 42, C.red, 10) +
    line('M30 80v70', C.white, 12),
);
/**
 * Sets the insects on one ring, 2.4 radians apart, so that even a few spread out. The radius (box
 * - size) / 2 keeps each inside the box: with box 140 and size 84 it is 28, and the first sits at
 * (98, 70). Odd ones are mirrored.
 */
export const mosquitoes = (count: number, box: number, size: number) =>
  art(
    box,
    box,
    many(count, (i) =>
      put(
        emoji('mosquito'),
        box / 2 + (Math.cos(i * 2.4) * (box - size)) / 2,
        box / 2 + (Math.sin(i * 2.4) * (box - size)) / 2,
        size,
        0,
        i % 2 > 0,
      ),
    ),
  );
export const gun = massageGun();
export const alarm = mix(
  200,
  220,
  line('M100 60Q96 16 130 18', C.ink, 9),
  [emoji('collision'), 140, 20, 44],
  [emoji('alarm-clock'), 100, 126, 186],
);
/**
 * Drawn around its own middle, then moved to (95, 100) and tilted as one piece. The four keys fill
 * two columns and two rows: key 3 starts at (4, 58).
 */
export const remote = mix(
  190,
  200,
  move(
    rect(-46, -92, 92, 184, C.white, 20) +
      rect(-34, -78, 68, 56, C.mint, 8) +
      put(emoji('snowflake'), 0, -50, 46) +
      oval(0, 6, 16, 16, C.red) +
      many(4, (i) => rect(-30 + (i % 2) * 34, 34 + Math.floor(i / 2) * 24, 26, 14, C.steel, 6)),
    95,
    100,
    1,
    -18,
  ),
);
export const tank = mix(
  270,
  230,
  rect(0, 0, 270, 230, '#dff5ff', 22),
  rect(10, 50, 250, 170, '#6cc9f5', 14),
  line('M40 214q-16-40 4-70M226 214q16-50-6-90', C.jade, 14),
  rect(10, 198, 250, 22, C.butter, 10),
  [emoji('tropical-fish'), 130, 136, 120],
  [emoji('kiss-mark'), 60, 100, 50],
);
/**
 * Built upright around the origin so that one turn by 40 tilts shaft, thread and head together.
 */
export const screw = art(
  200,
  200,
  move(
    path('M-22-50H22V60L0 96-22 60z', '#aab0c2') +
      line(
        many(5, (i) => `M-28 ${i * 20 - 22}l56-12`),
        '#6d7388',
        9,
      ) +
      path('M-58-48Q-58-94 0-94T58-48z', '#8d93a8') +
      rect(-7, -94, 14, 28, C.navy),
    100,
    100,
    1,
    40,
  ),
);
export const powder = mix(
  200,
  200,
  oval(100, 66, 76, 64, C.wine),
  oval(100, 66, 60, 50, '#dff5ff'),
  oval(100, 150, 96, 46, C.wine),
  oval(100, 144, 78, 33, '#ffdcc6'),
  [word('粉', { size: 74, color: C.wine }), 100, 68],
);
export const noodles = mix(
  420,
  520,
  [steam('#9ccb3b'), 110, 130, 210],
  [steam('#9ccb3b'), 310, 110, 200],
  [emoji('steaming-bowl'), 210, 330, 340],
  [emoji('snail'), 110, 280, 100],
  [word('螺蛳粉', { size: 84, color: C.red, edge: [C.white, 8] }), 210, 460],
);

// ---- The easter egg
export const eggButton = mix(
  110,
  124,
  [round(emoji('egg', { '#d3d3d3': C.blush }), C.yellow), 55, 50],
  [word('彩蛋', { size: 36, color: C.white, edge: [C.wine, 10] }), 55, 102],
);
/**
 * The gap between title and sentence is left for the teaser. The prefab centres that at y 44 on
 * this card of height 620, which is 266 from the top, so its 280 reach from 126 to 406.
 */
export const offer = mix(
  560,
  620,
  rect(0, 0, 560, 620, C.paper, 36),
  [word('隐藏彩蛋', { size: 68, color: C.rose }), 280, 70],
  [print('青蛙和她，都有另一副面孔', 34), 280, 446],
);
/**
 * Shows just the outlines of the two dolls, so that the offer does not give away how they look.
 */
export const teaser = mix(
  460,
  280,
  rect(0, 0, 460, 280, C.blush, 24),
  [faded(silhouette(prince), 0.8), 110, 140, 180],
  [faded(silhouette(beauty), 0.8), 350, 140, 180],
  [round(icon('video'), C.rose), 230, 140],
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#b9b4ec',
  [bed, 150, 230, 220],
  [sleeper, 150, 172, 160],
  [quilt, 150, 282, 226],
  [emoji('zzz'), 240, 66, 64],
  [emoji('sun'), 52, 52, 70],
);
/**
 * Six panels cover the eight ways, as two of them show a pair. The pull ring is redrawn from the
 * rope's own coordinates and shifted up by 1134, so that only its lower end, from y 16 to about
 * 240, falls inside the small picture. The jar comes before the chicken here, though the script
 * takes them in either order.
 */
export const answer = strip(
  ['遥控器拖到空调\n青蛙拖进鱼缸', remote, frog, cooler, tank],
  ['螺丝拖到粉饼上\n千万别点闹钟', screw, powder],
  [
    '红色拉环往下拉到底\n窗户向右滑开',
    art(120, 260, move(line('M60 1150V1270M60 1270a48 52 0 1 0 .1 0', C.red, 22), 0, -1134)),
    windowShut,
  ],
  ['点开床头柜抽屉\n筋膜枪拖到床上', bedside.开, gun],
  [
    '点开电视柜抽屉\n弹弓打玻璃罐，再打公鸡',
    slingshot,
    mix(190, 220, jar.svg, [mosquitoes(3, 140, 84), 95, 126]),
    chicken,
  ],
  ['羽毛拖到她身上', feather, sleeper],
);
