/*
 * Draws a seaside resort twice over: rosy on the screen of a phone, grey and shabby all around it.
 * The scene is one large backdrop, and the people and props are separate pictures on canvases of
 * their own, to be placed over it. Most of the staff come from one helper, which gives them the
 * same overalls. The mound of rubbish takes whatever is to stick out of it but has three places
 * only, so a fourth thing would land at its left edge.
 */
import {
  type Art,
  art,
  bust,
  C,
  clip,
  type Doll,
  dark,
  doll,
  emoji as e,
  fan,
  type Look,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  parasol,
  path,
  photo,
  put,
  rect,
  stand,
} from '#art/kit/index.ts';

/**
 * The colours of the beach as the phone shows it. The backdrop and the cover share them, and the
 * painter's patch of sand uses the first.
 */
const [SAND, SEA, SKY] = ['#ffb3cf', '#6fdbe8', '#ffd6e6'];
/**
 * The real beach and the one on the screen line up: both have their horizon at 650, and both
 * shorelines pass through 750, 1020. Shift one and the other must follow. The stick is drawn
 * before the phone, which hides its upper end. Within the screen the sand overlaps the sea and so
 * comes after it. The remainders scatter pebbles and ripples unevenly but the same on every run.
 */
export const beach = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#b9b9bd') +
    many(4, (i) => rect(1120 + i * 90, 380 + (i % 2) * 70, 44, 280, '#9a9aa2')) +
    path('M0 660V520Q140 440 260 560T460 660ZM1040 660Q1260 540 1500 600V660Z', '#85838a') +
    rect(0, 650, 1500, 380, '#7f8b88') +
    path('M0 1010Q400 960 750 1020T1500 1000V1800H0Z', '#a0978e'),
  many(26, (i) => oval((i * 431) % 1500, 1080 + ((i * 197) % 700), 30, 8, dark(0.1))) +
    line(
      many(12, (i) => `M${(i * 379) % 1460} ${690 + ((i * 83) % 270)}h60`),
      light(0.2),
      6,
    ),
  line('M750 1400V1820', C.night, 30) +
    rect(670, 1680, 160, 140, C.skin, 50) +
    line('M690 1716h70M690 1752h70M690 1788h70', C.shade, 5),
  rect(416, 226, 668, 1230, C.night, 70) +
    clip(
      rect(440, 250, 620, 1182, '#000', 50),
      rect(440, 250, 620, 410, SKY) +
        rect(440, 520, 620, 140, '#ffc2cf') +
        rect(440, 650, 620, 400, SEA) +
        path('M440 1000Q600 960 750 1020T1060 1000V1440H440Z', SAND) +
        line('M440 1000Q600 960 750 1020T1060 1000', C.white, 22) +
        line(
          many(7, (i) => `M${470 + ((i * 173) % 520)} ${690 + i * 40}h50`),
          light(0.6),
          6,
        ) +
        rect(440, 1320, 620, 120, dark(0.3)),
    ),
  oval(750, 1376, 40, 40, C.white) +
    oval(750, 1376, 30, 30, C.rose) +
    letters('照片', 620, 1376, 36, C.white) +
    letters('视频', 880, 1376, 36, C.white),
);

/**
 * The look passed in is spread last, so it can override any default, as the greedy face in the
 * booth does.
 */
const hand = (look: Partial<Look>): Doll =>
  doll('man', { wear: 'overalls', colors: ['#8d93a1', '#5f6675'], mood: 'bored', ...look });
/**
 * The eight short strokes are hairs on his shins, odd ones on one leg and even ones on the other,
 * from 388 down. They lie lower than the 340 at which the picture in filter ends.
 */
export const uncle = mix(
  300,
  450,
  [doll('uncle', { on: ['stubble'], mood: 'kiss', arms: ['heart', 'heart'] }), 150, 226],
  line(
    many(8, (i) => `M${(i % 2 ? 164 : 112) + (i % 3) * 6} ${388 + i * 3}l12 -5`),
    C.ink,
    3,
  ),
);
/**
 * She holds her arms just as uncle does, so the flattering picture matches the pose of the man;
 * keep the two in step.
 */
const model = doll('woman', {
  wear: 'dress',
  hair: 'wavy',
  colors: [C.white],
  hat: 'flower',
  mood: 'wink',
  arms: ['heart', 'heart'],
});
/** It ends above her knees; her legs can be tapped too. */
export const filter = mix(
  260,
  410,
  rect(0, 0, 260, 340, '#ffe3f0', 26) +
    clip(rect(0, 0, 260, 340, '#000', 26), put(model, 130, 195)) +
    line('M4 50V4H50M210 4H256V50M4 290V336H50M210 336H256V290', C.amber, 8) +
    rect(22, 272, 216, 62, C.rose, 30) +
    letters('美颜99', 130, 303, 50, C.white),
  [e('sparkles'), 222, 80, 56],
);
/**
 * The string ends at 250, though the egg begins at 240. The egg is drawn later and covers the end,
 * so no gap shows.
 */
export const sunset = mix(
  560,
  400,
  stand(hand({ arms: ['hip', 'raise'], hat: 'straw' }), 120, 400, 240),
  line('M190 210L470 110', C.oak, 10) +
    line('M470 110V250', C.white, 4) +
    oval(470, 316, 80, 76, C.white) +
    oval(470, 316, 56, 56, C.orange) +
    oval(452, 296, 14, 10, light(0.5)),
);
/**
 * The white stalk is at the top and the leaves hang down, which is what leeks relies on when it
 * fans them out.
 */
const leek = art(
  60,
  260,
  rect(20, 0, 20, 110, C.paper, 8) + path('M20 100L0 250L26 150L32 260L38 150L60 244L40 100Z', '#4fb85a'),
);
/**
 * Five leeks make the crown of a palm hung upside down. The further from the middle, the higher
 * and the more tilted: i = 2 gives x 82, y 160 and a turn of 40, while i = 0 hangs straight at
 * 170, 196. The coconut comes last and hides where the stalks meet.
 */
export const leeks = mix(
  340,
  330,
  ...[-2, -1, 0, 1, 2].map((i): Part => [leek, 170 - i * 44, 196 - i * i * 9, 60, i * 20]),
  line('M170 0V70', C.walnut, 7) + rect(140, 66, 60, 20, C.red, 8),
  [e('coconut'), 170, 130, 64],
);
/**
 * As wide as the beach. The curve's control point is at 90, but the line itself sags only to 48,
 * so it stays within the height of 60.
 */
export const washingLine = art(1500, 60, line('M0 6Q750 90 1500 6', C.walnut, 7));
/**
 * The rooster is drawn last, over the lower end of the string and the roots of the wings.
 */
export const gull = mix(
  220,
  360,
  line('M110 0V220', C.walnut, 4) +
    path('M110 270Q50 190 0 220Q50 240 80 296ZM120 270Q170 190 220 220Q170 240 150 296Z', C.white),
  [e('rooster'), 112, 280, 140],
);
/**
 * A bathtub with a painted bow fixed to its front. The two amber strips span 270 to 326 and so
 * cross the seam at 296; if either half moves, they have to move too.
 */
export const yacht = mix(
  520,
  220,
  rect(30, 100, 270, 100, '#d8d8dc', 44) +
    rect(14, 90, 290, 24, C.mist, 12) +
    line('M60 90V30q0 -20 36 -14v16', C.steel, 12) +
    line('M80 196l-10 20', C.steel, 14) +
    path('M296 20H380L430 96H296Z', C.white) +
    path('M310 36H370L396 78H310Z', C.navy) +
    path('M296 90H516Q480 190 400 204H296Z', C.white) +
    line('M300 150H480', C.amber, 10),
  [e('duck'), 170, 66, 64],
  rect(270, 110, 56, 20, C.amber) + rect(270, 166, 56, 20, C.amber),
);
/**
 * The boat is drawn after the kneeling man and hides his legs, and the dolphin is drawn after the
 * pole and hides its tip.
 */
export const dolphin = mix(
  460,
  300,
  stand(hand({ arms: ['reach', 'hip'], hat: 'shower', posture: 'kneel' }), 360, 290, 210),
  line('M110 170L290 196', C.oak, 11) + path('M250 246H460L436 296H276Z', C.wood) + line('M250 248H456', C.walnut, 10),
  [e('dolphin'), 96, 140, 180],
);
/**
 * The bottle is drawn around 0, 0, so that move can tilt it about its middle before setting it at
 * 310, 92. Its neck points left and meets the stream near 210, 90; a change of tilt or place would
 * part them.
 */
export const ink = mix(
  420,
  230,
  path('M210 90Q120 80 90 170H150Q160 120 220 120Z', '#1fb5e0') + oval(100, 176, 96, 24, '#1fb5e0'),
  rect(290, 160, 110, 66, C.wood, 6),
  move(
    rect(-70, -70, 170, 140, '#2a6fc9', 22) +
      rect(-110, -28, 46, 56, C.navy, 6) +
      rect(-56, -40, 142, 80, C.white, 6) +
      letters('蓝墨水', 15, 0, 42, C.navy),
    310,
    92,
    1,
    -8,
  ),
);
/**
 * The box is tilted in the same way as the ink bottle. The bubbles take four sizes in turn, with
 * radii of 12, 17, 22 and 27, and the last one reaches 496, just short of the right edge at 500.
 */
export const foam = mix(
  500,
  330,
  stand(doll('aunt', { wear: 'apron', colors: ['#8d93a1'], arms: ['hip', 'reach'], hat: 'curlers' }), 110, 330, 220),
  move(rect(-62, -50, 124, 100, C.orange, 8) + letters('洗衣粉', 0, 0, 38, C.white), 254, 176, 1, 20),
  many(12, (i) =>
    oval(326 + i * 13, 196 + ((i * 23) % 44), 12 + (i % 4) * 5, 12 + (i % 4) * 5, C.white, {
      stroke: C.sky,
      'stroke-width': 3,
    }),
  ),
);
/**
 * The patch on the left has the pink that the screen shows for sand, so he seems to be painting
 * the beach to match. The roller and the paint in the bucket share a stronger pink.
 */
export const painter = mix(
  460,
  380,
  path('M20 112H146L124 220H20Z', SAND),
  stand(hand({ arms: ['reach', 'hip'], hat: 'cap', mood: 'hot' }), 320, 370, 250),
  line('M216 240L150 170', C.steel, 10) +
    move(rect(-22, -56, 44, 112, '#ff7fae', 16), 140, 166, 1, 14) +
    path('M130 280H226L216 376H140Z', C.silver) +
    oval(178, 282, 48, 14, '#ff7fae') +
    letters('粉', 178, 332, 50, C.rose),
);
/**
 * The sign is drawn over the foot of the fan and the gusts start at its head, so all of them
 * depend on where the fan stands.
 */
export const breeze = mix(
  330,
  406,
  stand(fan(C.steel), 120, 402, 210),
  line('M220 136q50 -10 90 -70M236 186q50 -10 86 -60M180 96q40 -10 60 -44', C.white, 9) +
    rect(40, 316, 160, 60, C.paper, 6) +
    letters('海风', 120, 346, 46, C.navy),
);
/**
 * Drawn once for both the mound and the cover; its knot is at the top, so a turned copy seems to
 * have toppled.
 */
export const rubbish = art(
  150,
  140,
  path('M56 4L75 26L96 4L88 38Q156 70 144 124Q75 150 6 124Q-6 70 62 38Z', '#4a4852') +
    line('M36 80q-12 16 -8 34', light(0.25), 7),
);
/**
 * The ring has no fill, so whatever lies behind shows through the hole. Half of the stroke falls
 * outside the oval: 60 + 13 = 73 on either side of 75, which just fits the width of 150.
 */
export const tyre = art(150, 90, oval(75, 48, 60, 30, 'none', { stroke: '#4a4852', 'stroke-width': 26 }));
/** A mound of sacks, with this and that sticking out of it. */
export const heap = (...junk: Art[]): Art =>
  mix(
    460,
    250,
    path('M0 246Q70 110 220 80Q380 100 460 246Z', '#7d756e'),
    [rubbish, 220, 76, 140],
    [rubbish, 120, 150, 130, -14],
    [tyre, 320, 130, 140, 30],
    [rubbish, 260, 186, 130, 8],
    ...junk.map((thing, i): Part => [thing, [56, 390, 165][i] ?? 0, 206, 84, i * 40 - 30]),
  );
/**
 * The order gives the depth: wall, dark window, man, and then the counter, which cuts him off
 * below.
 */
export const booth = mix(
  260,
  320,
  rect(20, 70, 220, 250, '#8d93a1') + rect(46, 100, 168, 140, '#4a4852', 8),
  [bust(hand({ mood: 'greedy' })), 130, 170, 150],
  rect(10, 230, 240, 90, '#a9adb8') + rect(0, 10, 260, 76, C.rose, 10) + letters('门票200', 130, 48, 54, C.white),
);
/**
 * Wears the same grey as the overalls of the staff; it is written out in each place, so a new
 * shade means changing them all.
 */
export const boy = doll('boy', { mood: 'cry', arms: ['down', 'give'], colors: ['#8d93a1'] });
export const tourist = doll('woman', {
  wear: 'coat',
  colors: ['#8d93a1'],
  mood: 'speechless',
  arms: ['down', 'down'],
  holds: { right: 'luggage' },
});

/**
 * The backdrop in small: the same three colours on the phone, with rubbish and a tyre on the grey
 * outside it. The parasol comes last, as it stands on the screen's sand.
 */
export const cover = photo(
  '#a9a7ab',
  [rubbish, 52, 210, 60],
  [tyre, 250, 220, 56],
  rect(88, 30, 124, 206, C.night, 16) +
    rect(94, 36, 112, 194, SKY, 12) +
    rect(94, 120, 112, 50, SEA) +
    rect(94, 166, 112, 60, SAND),
  [parasol(C.rose), 150, 150, 90],
);
