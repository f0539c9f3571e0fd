/*
 * Draws what the level shows, from the two backdrops to the small things that can be dragged, as
 * values that the prefab puts into nodes. Backdrops made with sceneryOf() count y upwards, while
 * drawings made with centred() count it downwards, so a number cannot be carried from one to the
 * other. Drawings are reused inside others, as the battery is on the pump and the couch in the
 * room, and a change to one shows in each place. Where a thing has several looks, they form a
 * record whose keys are the state names.
 */
import {
  type Art,
  burst,
  bush,
  C,
  centred,
  cloud,
  dark,
  doll,
  emoji as e,
  fence,
  light,
  lightning,
  line,
  many,
  mix,
  oval,
  type Part,
  pane,
  path,
  photo,
  picture,
  plant,
  print,
  rect,
  room,
  sfx,
  shelf,
  sofa,
  splash,
  stool,
  table,
  toilet,
  tree,
  willow,
  word,
} from '#art/kit/index.ts';
import { at, on, sceneryOf, shade } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { stone } from '#script/view/kinds/PropDrag/drawings.ts';

/**
 * Drawn once and used for the whole toilet, the stirred one and the answer list. The stirred state
 * is this bare bowl, so the soap and bubbles vanish when it is set.
 */
const bowl = toilet();
/** Its handle has been in soapy water before. */
export const hammer = centred(100, 100, [e('hammer'), 0, 0, 100], [e('bubbles'), 32, 30, 36]);

// ---- The room, and the yard beside it: each about its own middle
const panel = (text: string, ...more: (Part | string)[]): Art =>
  centred(
    220,
    300,
    oval(0, -62, 84, 76, C.pink, { stroke: '#d96f8e', 'stroke-width': 8 }),
    path('M-96 10Q-84 86-30 88H30Q84 86 96 10z', '#aab6cc'),
    oval(0, 10, 100, 32, C.white, { stroke: '#8a93a6', 'stroke-width': 6 }),
    oval(0, 12, 78, 20, C.blue),
    ...more,
    [print(text, 52), 0, 122],
  );
/** How this family cleans its toilet. */
const cleaning = mix(
  460,
  300,
  [panel('点开盖', [e('backhand-index-pointing-down'), 0, -100, 120]), 110, 150],
  [panel('搅一搅', [hammer, 16, -42, 122, 38], [e('bubbles'), -40, 6, 74]), 350, 150],
);
/**
 * It is painted into the backdrop and is no node of its own, so nothing can move it during play.
 * The cover uses it too.
 */
const couch = centred(
  760,
  400,
  [sofa(C.jade), 0, 10, 760],
  rect(250, 60, 90, 40, C.night, 10),
  oval(276, 80, 9, 9, C.red),
  oval(312, 80, 9, 9, C.leaf),
);
/**
 * Later entries are painted over earlier ones, so walls come first and furniture last. The tile
 * lines are one path: for i = 0 it draws a row at y 50 and a column at x -980, and for i = 7 a row
 * at 750 and a column at -280, the edge of the tiled wall.
 */
export const flat = sceneryOf(2100, 3300, [
  at(room({ w: 2080, h: 3300, edge: 1700, wall: '#ffdfb8', paper: 'dots' }), -10, 0),
  rect(-1050, -50, 770, 800, '#cdeef2'),
  line(
    many(8, (i) => `M-1000 ${50 + i * 100}h720M${-980 + i * 100}-50v800`),
    C.white,
    6,
  ),
  rect(-296, -50, 30, 1700, C.paper),
  path('M-1050-50H-266L-330-330H-1050z', '#a9d8e0'),
  at(shelf(C.paper), -540, 480, 320),
  on(e('toothbrush'), -610, 496, 110),
  on(e('roll-of-paper'), -470, 496, 110),
  at(picture(cleaning, 420, 290), -525, 850),
  at(pane({ cloth: C.amber }), 50, 720, 400),
  at(picture(e('fish')), 560, 940, 220),
  oval(350, 470, 12, 12, C.walnut),
  path('M-200-800H640L720-1240H-280z', '#e8806e') + line('M-176-826H616L686-1214H-246z', C.paper, 9),
  shade(200, -1110, 560),
  on(table(), 200, -1090, 520),
  on(e('watermelon'), 110, -915, 120),
  on(e('teacup-without-handle'), 290, -915, 90),
  shade(300, -330, 800),
  on(couch, 300, -310, 800),
  on(stool(C.blue), -520, -1200, 230),
  on(plant(), 620, -1400, 300),
  rect(1004, -60, 46, 1710, '#d9897a'),
  path('M1004-50h46v-1600h-46z', '#c9b8a8'),
]);
/**
 * The prefab sets the middle of this picture at YARD + 90, so x here is 90 less than a node's
 * offset from YARD. The pond at 200 is the drop area at YARD + 290, and the ripples at -50 and 390
 * lie under the swimmers at YARD + 40 and YARD + 480. Move one and the other has to follow.
 */
export const yard = sceneryOf(2220, 3300, [
  rect(-1100, 600, 2210, 1050, '#aee3ff'),
  at(cloud(), -300, 1260, 380),
  at(cloud(), 500, 1080, 300),
  oval(-300, 600, 570, 200, '#a9dba0'),
  oval(450, 600, 450, 260, '#8fcf83'),
  rect(-1100, -1650, 2210, 2260, '#b5dd7f'),
  on(fence(), 80, 590, 560),
  on(willow(), 600, 520, 480),
  on(tree(), -700, 560, 280),
  rect(-500, 500, 50, 420, C.amber),
  line('M-540 900H60', C.amber, 34),
  line('M-475 790L-380 890', C.amber, 22),
  rect(-570, 470, 190, 60, C.navy, 10),
  oval(200, 130, 620, 390, '#d9c9a0'),
  oval(200, 130, 590, 360, '#57bdf5'),
  oval(230, 100, 480, 270, '#45b0ee'),
  line('M-200 0q30-20 60 0t60 0M480-90q30-20 60 0t60 0M140 400q30-20 60 0t60 0', light(0.6), 9),
  at(e('lotus'), -305, 40, 110),
  ...[
    [-50, 62],
    [390, 42],
  ].map(([x = 0, y = 0]) => oval(x, y, 170, 36, light(0.25)) + oval(x, y, 120, 22, light(0.35))),
  line('M-590 20V420', C.wood, 22),
  line('M-660 400H-520', C.wood, 18),
  rect(-710, -30, 240, 200, C.oak, 12),
  at(print('备齐两样\n能浮的，\n再救人', 48, C.ink, { gap: 0.2 }), -590, 70),
  rect(-1100, -1330, 2210, 620, '#9a93a8'),
  many(7, (i) => rect(-1020 + i * 300, -1270, 160, 16, C.paper, 8)),
  rect(-1100, -724, 2210, 24, '#c9c3d6'),
  shade(230, -1130, 900),
  on(bush(), -400, -1560, 420),
  on(bush(), 520, -1600, 380),
]);

// ---- Who is here
export const hero = doll('man', {
  hair: 'spiky',
  wear: 'hoodie',
  colors: [C.blue],
  mood: 'proud',
  arms: ['hip', 'hip'],
});
/**
 * The base for her other looks: as() changes mood and arms and leaves hair, dress and colours
 * alone, so she stays the same person in the room, in his arms and in the pond.
 */
export const sister = doll('woman', {
  hair: 'long',
  on: ['earrings'],
  wear: 'dress',
  colors: [C.rose, C.amber],
  mood: 'cry',
  arms: ['wave', 'reach'],
});
export const uncle = doll('uncle', {
  wear: 'suit',
  on: ['moustache', 'glasses'],
  mood: 'terrified',
  arms: ['cheer', 'cheer'],
});
/**
 * She is turned by 70 degrees here, in the drawing, so the node that shows her needs no turn.
 */
export const carried = centred(450, 300, [sister.as({ mood: 'love', arms: ['heart', 'heart'] }), 0, 0, 300, 70]);
/** The gap that has her hand. */
export const gap = centred(
  170,
  190,
  oval(20, 0, 56, 76, '#008a68'),
  path('M10-70Q50 0 10 70Q-14 0 10-70z', C.night),
  line('M-50-60l-20-22M-10-80v-8M-56 60l-20 20', C.yellow, 10),
);

// ---- In the room
export const toilets = {
  马桶好: mix(190, 290, [bowl, 95, 145], [e('soap'), 74, 138, 56, -14], [e('bubbles'), 124, 116, 62]),
  搅过: bowl,
  马桶破: centred(190, 290, path('M-60 140L-70 40L-30 70L0 20L30 66L70 36L60 140z', '#e4eaf4'), [
    splash(),
    0,
    -20,
    190,
  ]),
};
/**
 * The darker oval lies 8 lower than the pink one, at 6 against -2, and its visible rim gives the
 * lid its thickness.
 */
export const lid = centred(
  200,
  100,
  rect(-62, -44, 26, 30, C.steel, 6) + rect(36, -44, 26, 30, C.steel, 6),
  rect(-26, 20, 52, 28, '#d96f8e', 12),
  oval(0, 6, 96, 32, '#d96f8e'),
  oval(0, -2, 96, 30, C.pink),
  oval(0, -4, 72, 19, 'none', { stroke: '#d96f8e', 'stroke-width': 5 }),
);
/**
 * Each row is x, y and radius. The highlight is set off by a third of the radius and is a fifth of
 * it in size: the bubble of 54 at (10, 30) gets one of 10.8 at (-8, 12). All rows have three
 * numbers, so the defaults of 0 do not come into play.
 */
export const foam = centred(
  220,
  170,
  ...[
    [-56, 26, 50],
    [10, 30, 54],
    [62, 16, 42],
    [-20, -30, 48],
    [40, -40, 32],
  ].map(
    ([x = 0, y = 0, r = 0]) =>
      oval(x, y, r, r, '#f1fbff', { stroke: '#9fdcf5', 'stroke-width': 6 }) +
      oval(x - r / 3, y - r / 3, r / 5, r / 5, C.sky),
  ),
);
/**
 * The lever starts at y -50 and ends at -100 when up or at 10 when down. The red grip is moved
 * along with it, to -118 or -4, so that its 30 units of height cover the lever's end.
 */
const fuseBox = (up: boolean): Art =>
  centred(
    260,
    300,
    rect(-126, -146, 252, 292, '#8a93a6', 14),
    rect(-106, -126, 212, 252, '#3f4660', 8),
    rect(-90, -110, 80, 130, C.silver, 8),
    line(`M-50-45V${up ? -100 : 10}`, C.ink, 14),
    rect(-96, up ? -118 : -4, 92, 30, C.red, 12),
    [print('弹飞', 42, C.yellow), 50, -92],
    [print('坐稳', 42, C.white), 50, 8],
  );
/**
 * throwSwitch() asks for 合闸 by name, so the keys are part of the level's logic.
 */
export const fuseBoxes = { 断开: fuseBox(false), 合闸: fuseBox(true) };
/**
 * It has the same outline as the box, 252 by 292, and so hides the lever and both labels until it
 * is removed.
 */
export const boxDoor = centred(
  260,
  300,
  rect(-126, -146, 252, 292, '#aeb8c8', 14),
  path('M0-132L78 0H-78z', C.yellow),
  [lightning(C.ink), 0, -46, 38],
  [print('弹射沙发\n直飞月球', 46), 0, 70],
  oval(100, 0, 11, 11, C.night),
);
/** One feeds the sofa, and one is torn. */
export const cable = centred(
  260,
  420,
  line('M-76-200V130M0-200V-70M0 70V130', C.ink, 14),
  line('M0-70l-16 26M0-70l14 28M0 70l-16-26M0 70l14-28', C.orange, 7),
  rect(-128, -54, 104, 108, C.yellow, 10),
  [print('有电\n勿接', 42), -76, 0],
);
/**
 * The line runs from -66 to 66 and closes the gap that the cable leaves between -70 and 70. The
 * same drawing, turned by 90 degrees, is the loose wire in the fuse box.
 */
export const link = centred(150, 150, line('M0-66Q-64-20 0 0T0 66', C.red, 16));
/**
 * One even colour without an edge, because the flood stretches it from a height of 10 to 1344 and
 * a pattern would be distorted. The room shows through it.
 */
export const water = centred(100, 100, rect(-50, -50, 100, 100, 'rgba(87,189,245,0.75)'));
const bang = (color: string, words: string): Art =>
  centred(400, 340, [burst(400, 340, color), 0, 0], [sfx(words, C.white), 0, 0, 220]);
/**
 * The three share a canvas of 400 by 340, since they take turns in one node.
 */
export const effects = {
  sparks: bang(C.amber, '滋滋'),
  bang: bang(C.red, '嘭！'),
  splash: centred(400, 340, [splash('#d5f1ff'), 0, 0, 400]),
};

// ---- In the yard
const bolts = (size: number, color: string) =>
  many(5, (i) => oval(26 * Math.cos(i * 1.257), 26 * Math.sin(i * 1.257), size, size, color));
/**
 * The rubber is a ring of radius 68 with a stroke of 56, so it reaches from 40 to 96. The bolts
 * are 1.257 radians apart, about a fifth of a turn: the first is at (26, 0), the next near (8,
 * 25).
 */
export const wheel = centred(
  200,
  200,
  oval(0, 0, 68, 68, 'none', { stroke: C.ink, 'stroke-width': 56 }),
  oval(0, 0, 44, 44, C.silver),
  bolts(7, C.steel),
);
/** All its bolts but one are gone. */
export const looseWheel = centred(200, 200, [wheel, 0, 0], bolts(9, C.night), oval(26, 0, 9, 9, C.steel));
/**
 * Only the near side of the tyre is drawn; laid over a swimmer's body, it seems to go round it.
 */
export const tyre = centred(
  340,
  150,
  path('M-150-20Q0 40 150-20V10Q0 110-150 10z', C.ink, {
    stroke: C.ink,
    'stroke-width': 36,
    'stroke-linejoin': 'round',
  }),
  line('M-110 16Q0 56 110 16', light(0.25), 8),
);
/** Whoever is saved still has his legs in the water. */
export const swell = centred(
  380,
  150,
  path('M-150-50q37-26 75 0t75 0t75 0t75 0Q200 70 0 72Q-200 70-150-50z', '#45b0ee'),
  line('M-150-50q37-26 75 0t75 0t75 0t75 0', light(0.7), 9),
);
/**
 * The wheels are nodes of their own, and only their dark arches are here. At a width of 860 the
 * scale is 0.956, so the arch at 260 lands 248 right of the car's middle, at YARD + 548, where the
 * prefab puts the back wheel.
 */
export const car = centred(
  900,
  400,
  path('M-150-30L-70-180H220L330-30z', C.amber),
  path('M-110-30L-50-154H70V-30zM94-30V-154H204L290-30z', '#d8f3ff'),
  rect(-436, -30, 872, 180, C.amber, 46),
  rect(-410, -30, 260, 36, C.night, 10),
  rect(-440, 100, 880, 46, '#d99b22', 20),
  rect(-436, 30, 46, 40, C.paper, 14),
  rect(10, 10, 50, 14, dark(0.3), 7),
  oval(-250, 130, 104, 90, C.night),
  oval(-250, 120, 26, 26, C.steel),
  oval(260, 130, 104, 90, C.night),
  [word('江山集团', { font: 'text', size: 56, color: C.wine }), 5, 64],
);
/**
 * Kept apart from the car so that it can turn; closed, it covers the dark opening at the front.
 */
export const hood = centred(300, 70, path('M-146 30Q-140-20-80-26L146-32V30z', C.amber));
/**
 * Used by itself under the hood and again on top of the powered pump.
 */
export const battery = centred(
  170,
  140,
  rect(-80, -44, 160, 110, C.navy, 10),
  rect(-60, -66, 30, 24, C.red, 4),
  rect(30, -66, 30, 24, C.sky, 4),
  [lightning(), 0, 12, 38],
);
/**
 * The battery is part of the powered picture, so one change of state both runs the pump and shows
 * what was put on it. The cast is needed because the bare array would be typed as a list of mixed
 * values and not as a part with its position.
 */
const pumpOf = (powered: boolean): Art =>
  centred(
    320,
    260,
    line('M-90 0Q-170-30-130-116', '#5f6b85', 30),
    rect(-100, -50, 230, 150, C.wine, 20),
    rect(-120, 96, 270, 26, C.ink, 8),
    [word('抽水机', { color: C.white, size: 52 }), 16, 44],
    ...(powered ? [[battery, 20, -76, 120] as [Art, number, number, number]] : []),
  );
export const pumps = { 没电: pumpOf(false), 通电: pumpOf(true) };
export const lifeJacket = centred(
  220,
  230,
  path('M-96 106V-30Q-66-40-66-106H-26Q0-40 26-106H66Q66-40 96-30V106z', C.orange),
  line('M0-60V104', dark(0.25), 7),
  line('M-92 16H92M-92 64H92', C.ink, 12),
  rect(-66, -60, 34, 40, C.white, 4),
  rect(32, -60, 34, 40, C.white, 4),
);
/**
 * Serves as the fish to drag and, smaller and turned by 80 degrees, as the prop under the hood.
 */
export const frozenFish = centred(
  260,
  150,
  rect(-126, -66, 252, 132, '#c9f0ff', 26),
  [e('fish'), 0, 0, 160],
  line('M-100-10l40-40', C.white, 9),
);
/**
 * Shared by the hanging rope and the flying strand, so that they look like one rope.
 */
const ROPE = '#dcae6e';
export const hanging = centred(160, 340, line('M0-164V10', ROPE, 12), [e('hook'), 0, 40, 90]);
/**
 * The colour fills the drawing from edge to edge. A margin would leave a gap at the hand and at
 * the flying end when the strand is stretched.
 */
export const strand = centred(100, 16, rect(-50, -8, 100, 16, ROPE));
/**
 * The skull stays the same and only the burst changes colour, so switching between two of these
 * reads as flicker.
 */
export const xray = (color: string): Art => centred(340, 340, [burst(340, 340, color), 0, 0], [e('skull'), 0, 0, 190]);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#ffdfb8',
  rect(0, 190, 300, 60, '#eebf86'),
  [couch, 210, 160, 190],
  [sister, 166, 150, 106],
  [gap, 218, 162, 40],
  [hero, 66, 152, 110, 8],
);
/**
 * The steps stand in an order that wins: the wheel has to be loose before the jacket is given
 * away.
 */
export const answer = checklist(
  ['点开马桶盖', bowl],
  ['锤子搅马桶', hammer],
  ['泡沫抹到\n大嫂手上', foam],
  ['石头砸前轮三次', stone],
  ['救生衣给一个', lifeJacket],
  ['车轮给另一个', looseWheel],
);
