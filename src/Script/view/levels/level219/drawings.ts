/*
 * Draws a removal lorry, the badly packed things on it, its two people and the cover. The lorry
 * brings empty boards, and the level sets the load on them, so their heights are shared numbers
 * between here and the prefab. Most drawings combine ready pieces from the kit with hand-drawn
 * shapes, where later ones cover earlier ones. That order makes things seem to rest on, lean
 * against or spill over each other.
 */
import {
  armchair,
  box,
  C,
  clip,
  cloud,
  dark,
  doll,
  drawers,
  emoji as e,
  fridge,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  piano,
  rect,
  safe,
  sofa,
  stand,
  tree,
  word,
} from '#art/kit/index.ts';

/**
 * One colour for the lorry's ropes, the gnawed rope and the cords of the bedding, so that they
 * look like the same rope.
 */
const ROPE = '#b5772e';
/**
 * x is the wheel's middle, while its height on the sheet is fixed. The lorry calls this once, for
 * the left side; the skateboard takes the right one's place.
 */
const wheel = (x: number): string =>
  rect(x - 70, 1560, 140, 190, C.ink, 36) +
  line(
    many(4, (i) => `M${x - 44} ${1630 + i * 30}h88`),
    light(0.16),
    8,
  );
/**
 * y is the upper edge, on which the load stands. On the 1500 by 1800 sheet the level counts from
 * the middle and upwards, so y 1040 is its 900 - 1040 = -140, 720 is 180 and 410 is 490.
 */
const plank = (x: number, y: number, w: number): string => rect(x, y, w, 22, C.oak, 8);
/** The lorry from behind, and the boards that carry each layer of its load. */
export const lorry = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#9fd8f7'),
  [cloud(), 170, 150, 330],
  [cloud(), 1340, 260, 300],
  [cloud(), 80, 640, 240],
  path('M0 1130Q200 960 500 1120T1500 1060V1800H0Z', '#9acb7a'),
  stand(tree(), 70, 1330, 220),
  stand(tree(), 1440, 1310, 200),
  path('M520 1100H980L1500 1480V1800H0V1480Z', '#7d7f92'),
  line('M0 1540L300 1300M1500 1540L1200 1300', C.white, 12),
  oval(750, 1745, 560, 40, dark(0.3)),
  clip(
    path('M230 1400L250 700Q280 400 520 380H980Q1220 400 1250 700L1270 1400Z', '#000'),
    many(18, (i) => rect(220 + i * 60, 370, 60, 1040, ['#e58a86', '#f3eef0', '#7fa6dc', '#f3eef0'][i % 4]!)) +
      rect(220, 370, 1080, 1040, dark(0.16)),
  ),
  plank(200, 1040, 1260),
  plank(30, 720, 1260),
  plank(380, 410, 760),
  wheel(380),
  rect(330, 1590, 840, 30, C.ink),
  rect(200, 1390, 1100, 190, '#2f7fd0', 16) +
    rect(190, 1384, 1120, 30, '#2566ab', 10) +
    rect(230, 1570, 1040, 34, C.steel, 12),
  rect(230, 1500, 90, 50, C.red, 12) + rect(1180, 1500, 90, 50, C.red, 12),
  [word('天才搬家  一趟拉完', { size: 84, color: C.white }), 750, 1480],
  rect(630, 1550, 240, 76, C.yellow, 10),
  [word('稳8888', { size: 56 }), 750, 1588],
  line('M210 1400L190 730L390 420M1290 1400V1040M1290 820V730L1130 420', ROPE, 10),
);

/**
 * Chair and granny share the turn of 10, so she leans along with her seat; the strokes beside them
 * suggest swaying.
 */
export const granny = mix(
  300,
  340,
  [armchair(), 150, 226, 240, 10],
  [
    doll('granny', { posture: 'sit', arms: ['hold', 'hold'], holds: { right: 'tea' }, mood: 'happy' }),
    160,
    140,
    180,
    10,
  ],
  line('M20 150q-14 30 0 60M284 190q14 30 0 60', C.white, 7),
);
/**
 * Bowl and water are drawn upright around the origin and then tilted together by 24. The water's
 * surface rises to the right beforehand, by about 15 degrees, so it ends up closer to level than
 * the bowl. Fish and drops are placed afterwards and keep their own angle.
 */
export const fishBowl = mix(
  220,
  220,
  move(
    oval(0, 0, 84, 78, '#dff4ff') +
      path('M-80-4L70-44Q110 70 0 76Q-70 70-80-4', '#4db8f0') +
      rect(-52, -86, 104, 18, C.white, 9),
    100,
    136,
    1,
    24,
  ),
  [e('tropical-fish'), 96, 156, 84],
  [e('sweat-droplets'), 186, 66, 64],
);
/**
 * The cactus follows the balloons, so its leaning side lies over the red one and seems to touch
 * it.
 */
export const prickly = mix(
  260,
  300,
  line('M170 130L214 296M220 150L214 296', C.white, 4),
  oval(216, 110, 42, 52, C.yellow) + oval(152, 90, 54, 66, C.red) + oval(134, 64, 10, 18, light(0.5)),
  [e('cactus'), 74, 176, 160, 14],
  path('M20 236H110L98 300H32Z', C.orange),
  line('M96 96L80 80M92 116H72', C.white, 6),
);
/**
 * The eggs reach from y 210 to 270. The tray hides their lower ends from 254 on, and the safe
 * stands at 214, slightly below their tops, so that it seems to press on them.
 */
export const eggs = mix(
  230,
  290,
  many(5, (i) => oval(31 + i * 42, 240, 20, 30, '#ffe9cf')),
  rect(4, 254, 222, 36, '#b9a58c', 8),
  stand(safe(), 115, 214, 180),
  line('M106 218l10 12l-10 8M190 220l8 10l-8 8', C.walnut, 4),
  path('M100 256h34q0 30-12 30t-22-30', C.yellow),
);
/**
 * The rope is missing between y 84 and 156, and a single thin strand bridges the gap with frayed
 * ends around it. The mouse comes later and so lies over the strand.
 */
export const gnawed = mix(
  220,
  230,
  line('M40 8V84M40 156V222', ROPE, 18),
  line('M40 80V160M40 84l-22 22M40 84l18 16M40 156l-22-20M40 156l18-12', '#ffe2a8', 5),
  line('M160 214q56 6 44-56', C.pink, 7),
  oval(128, 180, 46, 48, '#8d8896') + oval(118, 190, 26, 32, C.silver) + oval(104, 224, 22, 6, C.pink),
  oval(134, 84, 27, 27, '#8d8896') + oval(134, 84, 17, 17, C.pink),
  path('M48 112Q100 72 134 104Q146 146 100 148Q70 142 48 112', '#8d8896'),
  rect(50, 118, 16, 20, C.white, 3) + oval(50, 110, 8, 8, C.pink) + oval(94, 108, 7, 8, C.ink),
  line('M104 168L52 172', '#8d8896', 13),
);
/**
 * Stove and crate stand 16 apart, and the flame leans towards the crate.
 */
export const fireworks = mix(
  300,
  240,
  [e('firecracker'), 190, 86, 110, -50],
  [e('firecracker'), 246, 76, 110],
  rect(140, 110, 156, 130, C.red, 8),
  [word('烟花', { size: 62, color: C.yellow }), 218, 176],
  [e('fire'), 76, 92, 104, 20],
  rect(20, 130, 104, 110, '#6c6878', 14) + rect(48, 186, 48, 36, C.orange, 8) + rect(10, 126, 124, 16, C.ink, 6),
);
/**
 * The sofa is drawn last with its feet at 190, six below the vase's rim at 184, so it covers the
 * rim and rests on it. The chest of drawers holds up the other end from the same ground, 320.
 */
export const propped = mix(
  440,
  320,
  stand(drawers(C.wood), 80, 320, 140),
  path('M344 184H396L384 214Q446 250 400 320H340Q294 250 356 214Z', C.white, { stroke: C.navy, 'stroke-width': 5 }),
  line('M356 212h28M338 304h64M326 252q11-16 22 0t22 0t22 0t22 0', C.blue, 8),
  line('M372 216l14 26l-20 20l16 20l-8 22', C.ink, 5),
  stand(sofa(C.rose), 220, 190, 430),
);
/**
 * The tab covers the thread's upper end and the piano its lower one, so neither shows where it
 * begins or stops.
 */
export const dangling = mix(
  230,
  330,
  line('M30 10L120 150', C.red, 4),
  rect(2, 0, 64, 26, C.butter, 4),
  [piano(), 116, 226, 196, 12],
  [e('musical-notes'), 186, 92, 60],
);
/**
 * The food comes after the open fridge and lies low in front of it, each piece at its own angle as
 * if tumbling out.
 */
export const spilling = mix(
  330,
  430,
  [fridge('#dfe7f2', { open: true }), 152, 206, 200, 6],
  [e('watermelon'), 210, 336, 80, 30],
  [e('egg'), 140, 366, 44, 40],
  [e('red-apple'), 262, 366, 48],
);
/**
 * Four books, 26 apart and shifted by 14 in turn, end at y 102 and so rest on the board at 100.
 * The number of books has to match the number of colours, which the ! relies on.
 */
export const skateboard = mix(
  230,
  170,
  many(
    4,
    (i) =>
      rect(56 + (i % 2) * 14, i * 26, 110, 24, [C.red, C.jade, C.yellow, C.violet][i]!, 4) +
      rect(66 + (i % 2) * 14, 7 + i * 26, 96, 10, C.paper),
  ),
  line('M10 100q10 16 36 16H184q26 0 36-16', C.orange, 16),
  oval(58, 146, 22, 22, C.ink) +
    oval(172, 146, 22, 22, C.ink) +
    oval(58, 146, 8, 8, C.white) +
    oval(172, 146, 8, 8, C.white),
);

/**
 * Three rolls of 50 fill the height of 150, every second one pushed 10 to the right. The cords
 * come last to run across all three.
 */
export const bedding = mix(
  220,
  150,
  many(3, (i) => rect((i % 2) * 10, i * 50, 210, 50, [C.pink, C.mint, C.butter][i]!, 24)),
  line('M70 2V148M150 2V148', ROPE, 7),
);
export const mover = doll('uncle', { wear: 'overalls', hat: 'cap', arms: ['hip', 'thumb'], mood: 'proud' });
/**
 * Neither the owner nor the mover is one of the things to find; the level places both as decoys at
 * the foot of the lorry.
 */
export const owner = doll('woman', { arms: ['head', 'head'], mood: 'terrified' });

/**
 * A small lorry with its load on the edge at 140: box and bedding stand side by side, and the sofa
 * at 90 spans both with a slight tilt.
 */
export const cover = photo(
  '#9fd8f7',
  rect(0, 160, 300, 90, '#7d7f92'),
  rect(84, 170, 26, 34, C.ink, 8) + rect(190, 170, 26, 34, C.ink, 8) + rect(70, 140, 160, 42, '#2f7fd0', 6),
  stand(box(), 112, 140, 80),
  stand(bedding, 192, 140, 74),
  stand(sofa(C.jade), 150, 90, 150, -6),
  [mover, 262, 156, 66],
);
