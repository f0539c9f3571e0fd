/*
 * Draws the pictures of the level as SVG pieces: the field behind the scene, the farmer with his
 * hoe, and one drawing each for seven of the phrases. `terrace` and `seedling` return strings of
 * shapes, which `fields` repeats and layers with ready-made parts of the art kit. In `mix` the
 * first two numbers are the size of the sheet, and a list such as `[art, x, y, size]` puts another
 * drawing on it. What comes later in a list is painted over what came before, so the order of the
 * arguments is part of the picture.
 */
import {
  airConditioner,
  art,
  C,
  centred,
  cloud,
  dark,
  doll,
  emoji as e,
  hut,
  light,
  line,
  many,
  mix,
  oldTable,
  oval,
  path,
  put,
  rect,
  stand,
  tree,
  word,
} from '#art/kit/index.ts';

// ---- Terraces in high summer
const TERRACES = ['#c5d97a', '#e5cf62', '#a9cb62', '#e9bd4e', '#c79a5b'];
/**
 * Each terrace is filled from its wavy upper edge down to 970, the bottom of the sheet, so the
 * next one must be painted after it and leaves only a band of it in view. Edges start 62 lower
 * each time: -400, -338, -276 and so on. The `t` mirrors the bend of the first half into the
 * second, and odd terraces bend the other way. The colours are looked up by index, so `TERRACES`
 * needs an entry for each terrace drawn.
 */
const terrace = (i: number): string => {
  const edge = `M-560 ${-400 + i * 62}q280 ${i % 2 ? 100 : -40} 560 ${60 - i * 8}t560 ${60 - i * 8}`;
  return path(`${edge}V970H-560z`, TERRACES[i] as string) + line(edge, dark(0.14), 9);
};
/**
 * The point (x, y) is the foot of the plant. Each `m` goes back to it before the next blade, so
 * all three blades spring from one spot.
 */
const seedling = (x: number, y: number): string => line(`M${x} ${y}v-34m0 34l-15-24m15 24l15-24`, '#5f9a3a', 6);
/**
 * The 60 seedlings make four rows of 15, with every second row shifted by 36. Number 16 is column
 * 1 of row 1: x = -520 + 74 + 36 = -410, y = -20. The list of heights has one entry per row, so
 * more than 60 seedlings would need more heights. The origin is the middle of the sheet, and
 * negative y lies above it.
 */
export const fields = centred(
  1100,
  1940,
  rect(-550, -970, 1100, 970, '#ffe9b8'),
  path('M-550-420Q-390-640-190-450Q-70-530 90-380Q330-420 550-310V0H-550z', '#bfd6a8'),
  [cloud(), -220, -760, 260],
  [cloud(), 250, -820, 200],
  many(5, terrace),
  stand(tree(), -350, -380, 120),
  stand(hut(), -260, -385, 130),
  many(60, (i) =>
    seedling(-520 + (i % 15) * 74 + (Math.floor(i / 15) % 2) * 36, [-84, -20, 700, 780][Math.floor(i / 15)] as number),
  ),
);
const hoe = art(110, 260, line('M30 250V14', C.wood, 13) + path('M20 6H70L104 70L70 82L54 32H20z', C.steel));
export const farmer = doll('grandpa', {
  hat: 'straw',
  wear: 'vest',
  arms: ['hip', 'show'],
  holds: { right: [hoe, 90] },
  mood: 'suspicious',
});

// ---- What the phrases look like
export const shoots = mix(
  290,
  170,
  oval(145, 146, 140, 22, '#8a5a3c'),
  many(3, (i) => put(e('sheaf-of-rice'), 62 + i * 84, 92, 116) + put(e('droplet'), 40 + i * 90, 22 + (i % 2) * 8, 34)),
);
/**
 * Has the same 190 by 220 sheet as `readyMeal`, and prefab.ts puts both at the same place, so one
 * can stand in for the other without a jump.
 */
export const dinner = mix(190, 220, stand(oldTable(), 95, 220, 190), oval(95, 112, 76, 14, C.white), [
  e('cooked-rice'),
  95,
  66,
  106,
]);
/**
 * The words are centred on the board by hand: 6 + 178 / 2 = 95 and 40 + 100 / 2 = 90. Moving the
 * board means moving them too.
 */
export const toil = mix(190, 220, rect(88, 80, 14, 140, C.wood), rect(6, 40, 178, 100, C.paper, 12), [
  word('光盘光荣', { size: 40, color: C.red }),
  95,
  90,
]);
export const cooling = mix(
  260,
  300,
  line('M18 60V294M242 60V294', C.wood, 10),
  [airConditioner(), 130, 76, 250],
  line('M60 136l-14 56M130 136v60M200 136l14 56', '#83cbff', 9),
  [e('snowflake'), 92, 176, 44],
  [e('snowflake'), 170, 170, 38],
);
/**
 * The water buffalo comes after the belt and its dashes, so its feet cover them.
 */
export const treadmill = mix(
  280,
  220,
  line('M40 190L24 70H76', C.steel, 13),
  rect(0, 42, 62, 36, C.navy, 8),
  rect(14, 180, 260, 34, C.night, 17),
  line('M50 197H240', light(0.5), 5, { 'stroke-dasharray': '14 16' }),
  [e('water-buffalo'), 160, 106, 180],
  [e('sweat-droplets'), 120, 30, 50],
);
/**
 * The tin lid and the box share x = 36 and width 118, which puts their middle at 95, where the
 * dish and the words are centred.
 */
export const readyMeal = mix(
  190,
  220,
  stand(oldTable(), 95, 220, 190),
  rect(36, 0, 118, 124, C.red, 8),
  rect(36, 0, 118, 14, C.steel, 4),
  [e('curry-rice'), 95, 52, 70],
  [word('现炒', { size: 32, color: C.white }), 95, 102],
);
export const weighIn = mix(
  170,
  216,
  rect(14, 156, 142, 50, C.white, 14),
  [word('超重', { size: 34, color: C.red }), 85, 182],
  [e('pig'), 85, 84, 160],
);
