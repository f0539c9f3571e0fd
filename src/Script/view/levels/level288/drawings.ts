/*
 * Draws the people, the house, the finds and the list pictures of the level. Small drawings are
 * built into larger ones: the pig's face goes into the news, the uniform into its card and the
 * answer, and one doll is varied into the boyfriend's five looks. The constants are evaluated from
 * top to bottom, so a drawing must stand below those it is made of. Sizes are shared with the
 * prefab, where several pieces have to fit over each other exactly.
 */
import {
  type Art,
  C,
  type Clip,
  cloud,
  cropped,
  type Doll,
  dark,
  doll,
  door,
  emoji,
  grave,
  laptop,
  light,
  line,
  many,
  mix,
  notice,
  oval,
  path,
  photo,
  print,
  puppet,
  put,
  rect,
  room,
  smoke,
  stamp,
  stool,
  television,
  wardrobe,
  word,
} from '#art/kit/index.ts';
import { at, on, sceneryOf, shade } from '#script/view/base/drawings.ts';
import { strip } from '#script/view/base/prefab.ts';
import { crack, hammer } from '#script/view/kinds/EvidencePick/drawings.ts';
import { PAGE } from './data.ts';

const PINK = '#ffb3bd';
/**
 * The gable in the scenery and the ground of both signs share this colour, so the patches blend
 * into the wall.
 */
const GABLE = '#ecd3ae';

// ---- Who is there
const handsome = doll('man', {
  hair: 'slick',
  wear: 'suit',
  colors: [C.white, C.rose],
  mood: 'smug',
  arms: ['hip', 'hip'],
});
/**
 * Derived from the handsome doll, so the suit, its colours and the pose stay the same and a change
 * there shows here too.
 */
const pig = handsome.as({ hair: 'combover', skin: PINK, on: ['snout', 'stubble'], build: 'stout', mood: 'nervous' });
/**
 * Laid over either face: it replaces clothes, build, arms and mood but leaves hair and skin, so
 * the pig turns from nervous to smug.
 */
const muscles = { wear: 'vest', colors: [C.orange], build: 'round', arms: ['raise', 'raise'], mood: 'smug' } as const;
/**
 * Drawn for a doll 300 wide: side mirrors the shape about the middle at 150. At size 1 the right
 * ear starts at x 202 and its tip lies 62 further out and 26 higher; at 0.55 the tip is 34.1 out
 * and 14.3 up, so it peeps from behind the mask.
 */
const ears = (size: number): string =>
  [-1, 1]
    .map((side) =>
      path(
        `M${150 + side * 52} 120l${side * 62 * size} ${-26 * size}q${side * 16} ${70 * size} ${side * -52 * size} ${76 * size}z`,
        '#f78fa3',
      ),
    )
    .join('');
/** The mask has a crack, and what is under it shows at its edges. */
const slipping = ears(0.55) + line('M186 132l-10 18 14 12-8 18 12 12', C.ink, 3.5);
/**
 * The same clip names are given to each look, so one can stand in for another without a change in
 * what is played. The ears are a drawing of the doll's full size, which keeps their coordinates in
 * line with it, and they are attached to the head so that they move with it.
 */
const boyfriend = (who: Doll, onHead: string) =>
  puppet(
    who,
    {
      daiji: 'idle',
      daiji_shuohua: 'talk',
      daiji_qiaoda: { does: 'shake', mood: 'hurt' },
      poss: { does: 'grow', seconds: 0.6 },
      daiji_poss: 'pulse',
    },
    { 耳朵: { on: 'head', shows: { ears: mix(who.w, who.h, onHead) }, first: 'ears' } },
  );
/**
 * The order has to match Skin in data.ts, since the prefab makes the children in this order: 朱八戒
 * is 0, 猪JK is 4. The first one is shown at the start.
 */
export const skins = {
  朱八戒: boyfriend(handsome, slipping),
  朱肌肉: boyfriend(handsome.as(muscles), slipping),
  猪八戒: boyfriend(pig, ears(1)),
  猪肌肉: boyfriend(pig.as(muscles), ears(1)),
  猪JK: boyfriend(pig.as({ wear: 'pinafore', colors: [], hat: 'bow' }), ears(1)),
};
export const puff = puppet(smoke('#f3eef8'), { newAnimation: ['grow', 0.4] });
export const auntie = puppet(doll('granny', { mood: 'suspicious', arms: ['hip', 'point'], facing: 'right' }), {
  daiji: 'idle',
  daiji_shuohua: 'talk',
});
const girl = doll('woman', {
  hair: 'wavy',
  on: ['earrings'],
  wear: 'dress',
  colors: [C.jade],
  mood: 'love',
  facing: 'left',
  arms: ['heart', 'give'],
});
const moods = {
  daiji: { does: 'idle' },
  daiji_shuohua: { does: 'talk' },
  daiji_chongbai: { does: 'happy', mood: 'dazzled' },
  daiji_shengqi: { does: 'shake', mood: 'sulky' },
} satisfies Record<string, Clip>;
/**
 * Gives each mood a twin with the suffix _meibao, in which both arms take the heart pose and the
 * giving hand is gone. daiji_shengqi_meibao, for one, still shakes and sulks. A mood added above
 * gets its twin by itself.
 */
const bagless = Object.entries(moods).map(([name, clip]): [string, Clip] => [
  `${name}_meibao`,
  { ...clip, arms: ['heart', 'heart'] },
]);
export const admirer = puppet(girl, { ...moods, ...Object.fromEntries(bagless) });

// ---- His house, cut open
export const place = sceneryOf(2000, 3300, [
  rect(-1000, 600, 2000, 1050, '#9fd8f5'), at(cloud(), -560, 1250, 420), at(cloud(), 600, 1120, 340),
  rect(-600, 820, 130, 300, '#c9766a'), rect(-620, 1100, 170, 36, '#a85a52'),
  path('M-1000 608L0 1230L1000 608z', GABLE),
  line('M-1100 562L0 1240L1100 562', '#6b6f8c', 70), line('M-1100 592L0 1270L1100 592', '#8a8fb0', 22),
  line('M-420 670l30 50-24 40 40 50M330 900l-30 40 20 40', dark(0.3), 7),
  at(cropped(room({ w: 2000, h: 2290, edge: 620, wall: '#f6dfe0', paper: 'shabby', ground: '#c99563', floor: 'planks' })), 0, -505),
  rect(-1000, 600, 2000, 50, C.walnut), rect(-1000, 570, 2000, 30, dark(0.14)),
  on(door('#7fa6bf', { w: 250, h: 520 }), 620, 20),
  line('M340 810L390 860L440 810', C.steel, 6), oval(390, 860, 10, 10, C.ink),
  on(emoji('bucket'), -400, 645, 130),
  on(emoji('blackbird'), 640, 866, 110),
  path('M-300 10H30L-20-420H-520z', light(0.13)),
  shade(-300, -390, 240), on(stool(C.blue), -300, -370, 190),
  shade(20, -560, 360), shade(-560, -720, 320), shade(430, -700, 320),
]); // biome-ignore format: one thing a line

/** A patch of the gable, freshly painted over; and what is under the paint. */
const condemned = line('M210 24a122 122 0 1 0 1 0', C.red, 18);
/**
 * The ring, the ground and the sign share the centre 210, 146. The ring's arc ends one unit beside
 * its start, because SVG draws nothing for an arc whose two ends are the same.
 */
export const ruin = mix(420, 300, oval(210, 146, 122, 122, GABLE), condemned, [
  word('危', { font: 'brush', size: 190, color: C.red }),
  210,
  146,
]);
/**
 * The old ring goes under the white paint and stays visible above and below it: it reaches from y
 * 24 to 268, while the paint at its middle runs from about 48 to 236. The size is that of ruin,
 * which it covers in the scene.
 */
export const painted = mix(420, 300,
  rect(0, 0, 420, 300, GABLE, 20), condemned,
  path('M24 56L400 40L408 236H350v44q-12 18-24 0v-44H130v30q-12 18-24 0v-30H14z', C.white),
  [word('豪宅', { size: 120, color: '#d99a1e' }), 210, 116], [print('油漆未干', 44, C.blue), 210, 204],
); // biome-ignore format: a drawing
export const rag = mix(
  150,
  170,
  path('M8 10Q75 30 142 8Q130 90 146 156Q110 172 78 156T6 162Q20 90 8 10', C.jade),
  line('M22 118H130M20 138H132', C.white, 7),
  [print('抹布', 48, C.white), 75, 70],
);

const frame = (inside: string): Art => mix(320, 300, rect(0, 0, 320, 300, C.white, 12), inside);
/**
 * Both states are 320 by 300, so the frame stays put when they change. Closed, the two leaves take
 * x 16 to 158 and 162 to 304, with a knob on either side of the gap. Open, the hole is 288 by 268
 * and the leaves swing out beyond the frame, which is why frame does not crop.
 */
export const windows = {
  关: frame(
    many(
      2,
      (i) =>
        rect(16 + i * 146, 16, 142, 268, '#5fae94', 6) +
        many(7, (k) => rect(28 + i * 146, 32 + k * 35, 118, 16, dark(0.18), 4)) +
        oval(144 + i * 32, 150, 10, 10, C.yellow),
    ),
  ),
  开: frame(rect(16, 16, 288, 268, '#6d7fa8') + path('M16 16L-30-4V304L16 284zM304 16L350-4V304L304 284z', '#5fae94')),
};
/**
 * Exactly as large as the opening of the window, and of the same sky colour, so it fills the hole
 * when both are centred on one point. The hill is wider than the picture and has to be cropped.
 */
export const cemetery = cropped(mix(288, 268,
  rect(0, 0, 288, 268, '#6d7fa8'), oval(144, 270, 260, 150, '#5c8a68'),
  [grave(), 56, 140, 120], [grave(), 236, 146, 120], [grave(), 144, 204, 170], [emoji('ghost'), 150, 56, 86],
)); // biome-ignore format: a drawing
export const uniform = mix(200, 260,
  line('M100 30V10q14-12 18 2', C.steel, 6),
  path('M56 30H144L196 84L168 108L148 88V150H52V88L32 108L4 84z', C.white), path('M56 30H144L100 92z', C.navy),
  path('M100 86l-30-14v32zM100 86l30-14v32z', C.red),
  path('M52 146H148L184 256H16z', C.navy), line('M74 156L58 248M100 156V248M126 156L142 248', light(0.4), 5),
); // biome-ignore format: a drawing
const shut = wardrobe(C.oak, { w: 340 });
/**
 * Closed first, then open, as the hatch takes them. A scrap of navy cloth caught in the closed
 * door hints at the uniform inside.
 */
export const wardrobes = [
  mix(340, 560, [shut, 170, 280], path('M170 380l44 20-10 70-34-10z', C.navy)),
  wardrobe(C.oak, { w: 340, open: true }),
] as const;
/**
 * The front is drawn last, over the body of the chest, so one body serves for both states.
 */
const chest = (front: string): Art =>
  mix(
    360,
    230,
    rect(20, 200, 28, 30, C.walnut, 6),
    rect(312, 200, 28, 30, C.walnut, 6),
    rect(6, 12, 348, 196, C.oak, 12),
    rect(0, 0, 360, 26, C.wood, 10),
    front,
  );
/**
 * The handle is 16 high and centred on the front: for y 46 and height 140 it starts at 108, with
 * its middle at 116.
 */
const drawer = (y: number, h: number): string =>
  rect(24, y, 312, h, '#e3a866', 8) + rect(145, y + h / 2 - 8, 70, 16, C.walnut, 8);
/**
 * Pulled out, the front sits lower, from 160 to 230, and overlaps the dark hollow that ends at
 * 182, so no gap shows between them.
 */
export const drawers = [chest(drawer(46, 140)), chest(rect(24, 42, 312, 140, '#5a3d3a', 8) + drawer(160, 70))] as const;
/**
 * The whole doll is put in, and the crop at 260 leaves the head.
 */
const pigFace = cropped(mix(300, 260, pig.svg, ears(1)));
export const tv = television(
  mix(
    340,
    186,
    rect(0, 0, 340, 186, '#2d2a4a'),
    [emoji('pig-nose'), 70, 93, 90],
    [print('寻找\n猪脸男', 54, C.white), 220, 93],
  ),
);

// ---- What is found
export const mask = mix(
  200,
  220,
  ...(['head', 'eyes', 'mouth'] as const).map((layer) => put(handsome.part(layer), 100, 186)),
);
export const letter = mix(
  240,
  170,
  rect(0, 0, 240, 170, '#ffe3ee', 12),
  line('M6 8L120 84L234 8', C.pink, 6),
  [emoji('red-heart'), 120, 72, 64],
  [print('致嫦娥', 52, C.wine), 120, 132],
);
/**
 * Shared by the gym and club cards. The boast comes in as a finished drawing because its size
 * differs so much: 124 for the short one, 42 for the long one.
 */
const card = (color: string, sign: Art, title: string, boast: Art): Art =>
  mix(
    600,
    380,
    rect(0, 0, 600, 380, color, 36),
    [sign, 120, 140, 180],
    [word(title, { size: 110, color: C.white }), 400, 140],
    [boast, 300, 302],
  );
export const gymCard = card(C.jade, emoji('flexed-biceps'), '健身卡', print('谁见谁爱', 124, C.yellow));
export const clubCard = card(C.plum, emoji('cocktail-glass'), '夜店卡', print('盘丝洞会所 · 全勤贵宾', 42, C.yellow));
/**
 * The small note in the scene carries strokes for its text; the page under the same name in pages
 * has the words in full.
 */
export const bill = mix(
  150,
  190,
  rect(0, 0, 150, 190, C.paper, 6),
  rect(50, -8, 50, 24, C.amber),
  [print('通知', 58, C.red), 75, 62],
  line('M22 116h106M22 140h106M22 164h66', C.lilac, 8),
);
/**
 * Keyed by the names of the things in the scene, which the prefab also gives to the page nodes.
 */
export const pages = {
  健身卡: gymCard,
  夜店卡: clubCard,
  通知单: notice('催款通知单', ['朱八戒先生：', '您已欠款 888 万元', '再不还钱', '就按今日肉价抵债'], '最后通牒'),
};
/**
 * The blue band comes after the face and covers its lower edge.
 */
export const news = cropped(mix(600, 340,
  rect(0, 0, 600, 340, '#cfe6fb'), [pigFace, 170, 140, 320], [print('同时交往\n八个女友', 58, C.wine), 440, 136],
  rect(0, 270, 600, 70, '#2348a8'), [print('本市某无良青年', 46, C.white), 300, 305],
)); // biome-ignore format: a drawing
const chart = (title: string, color: string, curve: string, foot: string): Art =>
  mix(600, PAGE,
    rect(0, 0, 600, PAGE, '#23264a'), many(4, (i) => rect(30, 100 + i * 60, 540, 2, light(0.15))),
    [print(title, 42, color), 300, 46], line(curve, color, 12),
    rect(0, 316, 600, 60, light(0.14)), [print(foot, 32, C.white), 300, 346],
  ); // biome-ignore format: a drawing
const RISE = 'M40 280l110-50 70 24 120-90 70 26 150-90';
/**
 * Each chart is PAGE high, its foot strip running from 316 to 376, so that turning by PAGE brings
 * exactly one chart into the notebook's window. In SVG a smaller y is higher: the curve climbs
 * from 280 to 100.
 */
export const rising = chart('上午：赚了 50 万', '#ff6b6b', RISE, '1/2　往上划，看下午 ↑');
/**
 * The steps add up to a fall from 100 to 294, which stays clear of the foot strip at 316.
 */
export const falling = chart(
  '下午：倒赔 500 万',
  C.leaf,
  'M40 100l110 30 70-16 120 100 70-20 150 100',
  '2/2　往下划，看上午 ↓',
);
/** Small, it shows no words: nobody could read them. */
export const notebook = laptop(chart('', '#ff6b6b', RISE, ''));
/**
 * Placed 42 units below the middle of the 600 by 376 window in the prefab, which leaves a margin
 * of 30 on each side of the screen.
 */
export const lid = mix(
  720,
  520,
  rect(30, 0, 660, 436, C.steel, 26),
  path('M30 436H690L720 500Q720 520 696 520H24Q0 520 0 500z', C.silver),
  rect(290, 462, 140, 26, C.steel, 10),
);
export const bag = mix(200, 210,
  line('M56 90C56-16 144-16 144 90', C.walnut, 12), path('M20 80H180L198 194Q198 208 182 208H18Q2 208 2 194z', '#b9773f'),
  [emoji('horse-face'), 56, 140, 74], [word('名牌', { size: 46, color: C.yellow }), 140, 146], line('M186 190q26 8 6 30t10 24', C.paper, 4),
); // biome-ignore format: a drawing
export const priceTag = mix(190, 100, rect(0, 10, 190, 80, C.paper, 10), [stamp('9块9'), 95, 50, 170]);
/**
 * The colour is open because the meter lays two of them over each other, a pale one and a rose one
 * that fills up.
 */
export const heart = (color: string): Art =>
  mix(130, 112, path('M65 110C-40 40 20-30 65 22C110-30 170 40 65 110z', color));
/**
 * The keys are those of picks, traps included; a pick added there needs its card here.
 */
export const cards = {
  颜值面具: mask, 情书: letter, JK服: mix(220, 270, rect(0, 0, 220, 270, C.sky, 30), [uniform, 110, 135]), 夜店卡: clubCard, 墓景房: cemetery, 新闻: news,
  下降: falling, 通知单: bill, 危房: ruin, 冒牌包包: bag, 健身卡: gymCard, 上升: rising,
}; // biome-ignore format: a table

// ---- The photo in the list, and the answer
export const cover = photo(
  C.blush,
  [handsome, 105, 160, 160],
  [girl, 210, 168, 146],
  [emoji('sparkling-heart'), 166, 56, 50],
);
/**
 * The four rows cover the ten picks that are not traps: two, four, two and two. 健身卡 and 上升 are
 * left out.
 */
export const answer = strip(
  ['锤子拖到他身上四次\n点掉出来的夜店卡', hammer, handsome, mask, clubCard],
  ['开衣柜，JK服拖给他\n点电视、通知单、包包', uniform, tv, bill, bag],
  ['锤子砸地板，点情书\n开窗，点墓地', crack, letter, windows.关, cemetery],
  ['抹布拖到“豪宅”，再点它\n笔记本上划，点下跌页', rag, painted, notebook, falling],
);
