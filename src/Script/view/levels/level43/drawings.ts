/*
 * Draws a sea chart with twelve islands and the ten things that belong on them. Each row of PLACES
 * passes through island, which works out a shore, a picture and a position from the row and its
 * index. The things are kept apart from the islands and are matched to them through the region
 * names in HOMES. The finished chart puts sea, islands and things together, and an island without
 * a thing of its own keeps its sight.
 */
import {
  type Art,
  art,
  C,
  cloud,
  dark,
  dice,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  steam,
  word,
} from '#art/kit/index.ts';
import type { Vec2 } from '#engine';
import { HOMES, type Item } from './data.ts';

/**
 * The four pictures sit in the gaps where the corners of four islands meet. The waves are spread
 * by remainders, so the sea looks the same each time.
 */
export const sea = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#6cc6e8') +
    line(
      many(6, (i) => `M${i * 300} 0V1800M0 ${i * 300 + 150}H1500`),
      light(0.18),
      4,
    ),
  line(
    many(46, (i) => `M${(i * 419) % 1480} ${30 + ((i * 257) % 1760)}q16 16 32 0q16 16 32 0`),
    light(0.55),
    6,
  ),
  [e('sailboat'), 500, 480, 100],
  [e('spouting-whale'), 1000, 1350, 110],
  [e('compass'), 1000, 470, 90],
  [e('tropical-fish'), 500, 1330, 70],
);

const [WIDTH, HEIGHT] = [460, 400];
/** An island as it lies in the chart: its middle, its picture, and its shore around that middle with y up. */
export interface Island {
  /**
   * Must be spelled as in HOMES, or no thing is matched to the island.
   */
  name: string;
  x: number;
  y: number;
  art: Art;
  /** What stands on it until its own thing has come. */
  sight: Art;
  /**
   * Twelve corners in order around the island; the drawn coast cuts these corners and touches the
   * middles of the sides.
   */
  shore: Vec2[];
}

/**
 * The index decides both the position and the number given to dice, so reordering PLACES moves
 * islands and reshapes them.
 */
function island([name, sign, color, sight]: (typeof PLACES)[number], i: number): Island {
  const roll = dice(i + 3);
  const shore = Array.from({ length: 12 }, (_, k) => {
    // Corners are 30 degrees apart. Those on the axes, where k is a multiple of 3, start at 0.88
    // instead of 1.02, because there the island comes closest to the picture's edge. With rolls up
    // to 1 the widest point is 208 * 1.08, about 225 of the 230 available, and the highest 176 *
    // 1.08, about 190 of 200.
    const [turn, far] = [(k * Math.PI) / 6, (k % 3 ? 1.02 : 0.88) + roll() * (k % 3 ? 0.22 : 0.2)];
    return { x: Math.round(208 * far * Math.cos(turn)), y: Math.round(176 * far * Math.sin(turn)) };
  });
  // Each corner becomes the control point of a curve that ends halfway to the next corner, which
  // makes the joins smooth. The minus signs turn y over, since the shore counts upwards and SVG
  // downwards.
  const curves = shore.map((p, k) => {
    // The remainder leads from the last corner back to the first.
    const next = shore[(k + 1) % shore.length] ?? p;
    return `${p.x} ${-p.y} ${(p.x + next.x) / 2} ${-(p.y + next.y) / 2}`;
  });
  // The path must start where its last curve ends, so the first two numbers of that curve, its
  // control point, are dropped and its end point is kept.
  const outline = `M${curves.at(-1)?.split(' ').slice(2).join(' ')}Q${curves.join(' ')}z`;
  // The coloured ground is the same outline at 0.88 and 10 higher, so the sand shows all round and
  // is broadest below.
  const land = move(path(outline, '#f7e3ae'), 230, 200) + move(path(outline, color), 230, 190, 0.88);
  const art = mix(
    WIDTH,
    HEIGHT,
    land,
    [word(name, { size: 66, edge: [C.white, 9] }), 230, 232],
    [word(sign, { size: 60, font: 'text', color: C.walnut, edge: [C.paper, 9] }), 230, 302],
  );
  // Three columns stand 482 apart and four rows 432 apart, with the middle column 38 lower than
  // the others. Index 4 falls in column 1 of row 1: x is 0 and y is 640 - 432 - 22 = 186.
  return {
    name,
    art,
    sight,
    shore,
    x: ((i % 3) - 1) * 482,
    y: 640 - Math.floor(i / 3) * 432 + (i % 3 === 1 ? -22 : 16),
  };
}

const cave = art(
  180,
  180,
  path('M0 180Q10 50 90 44T180 180z', '#c98f4e') +
    path('M54 180V126a36 36 0 0 1 72 0V180z', C.walnut) +
    line('M54 128h72M90 92v36', C.butter, 6),
);
const peaks = art(
  180,
  180,
  path('M0 180Q10 50 40 60T76 180M96 180Q116 60 146 76T180 180', '#3f9b78') +
    path('M44 180Q60 0 94 10T136 180', '#57b58a'),
);
/**
 * Each storey is 42 higher and 24 narrower than the one below: 88, 64 and 40 wide.
 */
const temple = art(
  180,
  180,
  rect(10, 160, 160, 20, C.white, 6) +
    many(
      3,
      (i) =>
        rect(46 + i * 12, 120 - i * 42, 88 - i * 24, 40, C.red) +
        path(`M${14 + i * 18} ${130 - i * 42}L90 ${92 - i * 42}L${166 - i * 18} ${130 - i * 42}z`, '#3768b8'),
    ),
);
/** Name, what its signboard says, the colour of its ground, and what stands on it. */
const PLACES = [
  ['云南', '菌子要炒熟', '#a4dc7c', e('peacock')],
  ['北京', '焦圈配一碗', '#ffc3b0', temple],
  ['浙江', '义乌欢迎您', '#b7e3c6', e('package')],
  ['黑龙江', '室外是冰箱', '#dcebfa', e('snowman')],
  ['广西', '婚宴跳起来', '#c6e88c', peaks],
  ['四川', '熊猫在上班', '#9fd9a0', e('panda')],
  ['山东', '技校哪家强', '#f6d58a', e('school')],
  ['湖北', '过早了吗', '#ffd0dc', e('lotus')],
  ['重庆', '一楼是顶楼', '#d5c8ee', e('fondue')],
  ['广东', '家具城甩卖', '#ffd9a0', e('couch-and-lamp')],
  ['湖南', '微辣是底线', '#ffbdb5', e('hot-pepper')],
  ['陕西', '寒窑十八年', '#ecc98f', cave],
] as const;
/**
 * This has to run after PLACES and the three sights above are set, although the function itself
 * stands earlier.
 */
export const islands = PLACES.map(island);

/**
 * All things share one square of 200, so they can be shown at one size whatever they hold.
 */
const item = (...parts: (Part | string)[]): Art => mix(200, 200, ...parts);
/**
 * The food is a whole oval, and the bowl drawn after it covers the front half.
 */
const bowl = (food: string, color: string): string =>
  oval(100, 104, 88, 30, food) + path('M8 104Q100 150 192 104Q184 192 100 192T8 104', color);
/**
 * The Record type demands a picture for each key of HOMES, so a new item without one does not
 * compile.
 */
export const items: Record<Item, Art> = {
  豆汁: item([steam('#8fae6a'), 100, 46, 80], bowl('#a9b89a', '#5d8fd6'), [faceOf('sick'), 100, 156, 70]),
  科目三: item(
    [doll('man', { wear: 'waiter', mood: 'cheeky', arms: ['wave', 'flop'] }), 96, 92, 150, 12],
    [e('musical-notes'), 168, 50, 60],
    [e('musical-note'), 28, 130, 50],
  ),
  冻梨: item(
    [e('ice'), 100, 110, 180],
    oval(100, 116, 58, 56, '#4a3038') +
      line('M100 64q0-24 14-34', C.walnut, 9) +
      line('M66 104q6-20 24-26', light(0.7), 8),
  ),
  搞批发: item(
    [e('package'), 56, 146, 108],
    [e('package'), 146, 146, 108],
    [e('package'), 100, 66, 108],
    [word('批', { size: 80, color: C.red, edge: [C.white, 10] }), 100, 116],
  ),
  挖野菜: item(
    [doll('woman', { hair: 'palace', wear: 'hanfu', mood: 'wronged', arms: ['hold', 'hold'] }), 84, 96, 140],
    [e('herb'), 156, 116, 76],
    [e('basket'), 150, 160, 80],
  ),
  热干面: item(
    line('M120 84L180 14M134 90L194 30', C.walnut, 8),
    oval(100, 96, 72, 40, '#e0a74e') +
      line('M46 96q20-36 40-6t40-4t30 8M60 76q40-30 76 0', '#8b562c', 8) +
      many(5, (i) => oval(64 + i * 18, 72 + (i % 2) * 14, 6, 5, C.green)),
    path('M8 104Q100 150 192 104Q184 192 100 192T8 104', C.red),
  ),
  天价床垫: item(
    path('M40 70H170L198 140H2z', C.mist) +
      rect(2, 136, 196, 44, C.violet, 14) +
      many(6, (i) => oval(56 + (i % 3) * 46, 92 + Math.floor(i / 3) * 28, 6, 4, C.lilac)),
    rect(30, 14, 140, 56, C.red, 10),
    [word('200万', { size: 44, color: C.yellow }), 100, 42],
  ),
  勒是雾都: item(
    rect(20, 60, 50, 130, C.navy, 6) +
      rect(76, 14, 54, 176, C.violet, 6) +
      rect(136, 76, 46, 114, C.navy, 6) +
      many(3, (i) => rect(88, 28 + i * 24, 30, 10, C.yellow)),
    [cloud('#e3e6f0'), 64, 150, 128],
    [cloud('#e3e6f0'), 140, 124, 120],
    [e('microphone'), 160, 160, 76],
  ),
  挖机小哥: item(
    line('M110 120L150 30L184 90', C.amber, 18) + path('M160 90h38q0 44-44 40z', C.navy),
    [doll('man', { hat: 'helmet', wear: 'worker', mood: 'proud' }), 66, 88, 120],
    rect(10, 112, 124, 50, C.yellow, 10) +
      rect(2, 158, 146, 38, C.ink, 19) +
      many(4, (i) => oval(24 + i * 34, 177, 10, 10, C.steel)),
  ),
  见手青: item(
    path('M70 90H130Q150 192 100 192T70 90', C.butter) +
      oval(104, 150, 20, 26, '#3f86b8') +
      path('M10 104Q14 16 100 16T190 104z', '#b5523c') +
      oval(70, 50, 22, 10, light()) +
      rect(10, 98, 180, 12, dark(0.2), 6),
    [e('person-cartwheeling'), 168, 160, 62],
    [e('dizzy'), 30, 150, 50],
  ),
};
/** What belongs on an island, if anything does. */
export const itemOf = (region: string): Art | undefined =>
  items[(Object.keys(HOMES) as Item[]).find((name) => HOMES[name] === region) as Item];

/**
 * The islands count from the middle of the chart with y up, hence 750 + x and 900 - y. For 北京 at
 * 0, 618 the island lands at 750, 282 and its thing 100 higher, at 750, 182.
 */
export const solved = mix(
  1500,
  1800,
  sea.svg,
  ...islands.flatMap(({ name, art, sight, x, y }): Part[] => {
    // For 四川 and 湖南 this is undefined, as no item has them as its home, so their panda and pepper
    // remain.
    const thing = itemOf(name);
    return [[art, 750 + x, 900 - y], thing ? [thing, 750 + x, 800 - y, 250] : stand(sight, 750 + x, 896 - y, 140)];
  }),
);
/**
 * The raft follows the courier to hide his lower part and precedes the package that rests on it.
 */
export const cover = photo(
  '#6cc6e8',
  oval(70, 80, 50, 30, '#f7e3ae') + oval(230, 90, 54, 30, '#f7e3ae'),
  [e('panda'), 70, 60, 56],
  [temple, 230, 62, 70],
  [doll('man', { wear: 'courier', mood: 'thinking', arms: ['carry', 'carry'] }), 150, 160, 120],
  path('M60 206H240L214 250H86z', C.wood),
  [e('package'), 205, 186, 50],
);
