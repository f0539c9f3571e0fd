/*
 * Draws a couple in hiding, their pursuer and four places, each with two empty spots that the
 * couple can fill. A pose table feeds both the silhouettes here and the puppets of the prefab, so
 * the shape on the wall and the figure that must match it come from the same data. The silhouettes
 * take their positions from the spots table, which also places the prefab's target nodes. In the
 * scenes y grows upwards from the centre, while the small centred props count it downwards; at()
 * places a drawing by its centre, and on() stands it on a line.
 */
import {
  type Art,
  bamboo,
  box,
  C,
  centred,
  cloud,
  type Doll,
  dark,
  doll,
  drum,
  emoji as e,
  faded,
  incense,
  jar,
  type Look,
  lanterns,
  light,
  line,
  many,
  mix,
  oval,
  paperWindow,
  path,
  photo,
  plaque,
  rect,
  repaint,
  room,
  silhouette,
  silk,
  stand,
  word,
} from '#art/kit/index.ts';
import { at, on, sceneryOf } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';

// ---- Who hides, how, and from whom
export const man = doll('man', {
  hair: 'topknot',
  on: ['moustache'],
  build: 'stout',
  wear: 'servant',
  mood: 'nervous',
});
export const woman = doll('woman', {
  hair: 'cloud',
  wear: 'hanfu',
  colors: [C.rose, C.blush, C.jade],
  mood: 'nervous',
});
type Poses = Record<string, Partial<Look>>;
/**
 * Each entry overrides only what differs from the base doll. The keys are the pose names in the
 * stage data, and daiji1 is absent because the prefab supplies it as the idle clip.
 */
export const hisPoses: Poses = {
  daiji2: { arms: ['swing', 'hip'], mood: 'angry' },
  daiji3: { arms: ['hold', 'hold'], mood: 'speechless' },
  daiji4: { arms: ['high', 'high'], posture: 'kneel', mood: 'hurt' },
  daiji5: { arms: ['grab', 'grab'], mood: 'blink' },
};
export const herPoses: Poses = {
  daiji2: { arms: ['high', 'reach'], mood: 'wink' },
  daiji3: { arms: ['hip', 'swing'], mood: 'angry' },
  daiji4: { arms: ['head', 'head'], posture: 'kneel', mood: 'blink' },
  daiji5: { arms: ['reach', 'reach'], mood: 'happy' },
  daiji6: { arms: ['pray', 'pray'], mood: 'blink' },
  daiji7: { arms: ['head', 'head'], posture: 'sit', mood: 'hurt' },
};
/**
 * The prefab derives a shouting version from this same doll, so the two states differ only in
 * mood.
 */
export const rake = doll('man', {
  hair: 'topknot',
  hat: 'flower',
  wear: 'robe',
  colors: [C.jade, C.amber],
  mood: 'suspicious',
  arms: ['hip', 'salute'],
});
/** How high they are on the screen, and how wide. */
export const [HIGH, WIDE] = [285, 190];
/**
 * Stands the doll at the bottom centre of a canvas 300 wide. Shown at the width of 190, a doll 450
 * high comes out at 285, the height of the live actors, so silhouette and actor coincide.
 */
const posed = (who: Doll, pose?: Partial<Look>): Art => mix(300, who.h, stand(who.as({ ...pose }), 150, who.h, 300));
/**
 * An unknown pose name raises no error: the lookup gives undefined, the spread adds nothing, and
 * the base figure is drawn.
 */
const [he, she] = [(pose: string) => posed(man, hisPoses[pose]), (pose: string) => posed(woman, herPoses[pose])];

/** His spot and hers, stage by stage. */
export const spots = [
  [
    [-118, 10],
    [118, 10],
  ],
  [
    [-20, 40],
    [215, -150],
  ],
  [
    [-5, 95],
    [5, 105],
  ],
  [
    [-110, -118],
    [175, 215],
  ],
] as const;
/** The empty place that somebody could fill. */
const gap = (who: Art, [x, y]: readonly [number, number], color: string, opacity = 0.55): string =>
  at(faded(silhouette(who, color), opacity), x, y, WIDE);
const scene = (...shapes: string[]): Art => sceneryOf(1000, 1700, shapes);
/**
 * The room is drawn at twice the scene's size and counts y from its top, hence the conversion. For
 * a floor line of -230 the edge is 1700 + 460 = 2160, which is 460 below the room's middle and, at
 * half scale, 230 below the centre.
 */
const indoors = (floorLine: number, wall: string, ground: string, floor: 'slabs' | 'planks'): string =>
  at(
    room({ w: 2000, h: 3400, edge: 1700 - floorLine * 2, wall, paper: 'plain', ground, floor, skirt: dark(0.3) }),
    0,
    0,
    1000,
  );

// ---- A gate whose door gods have blown away
const granite = repaint(e('lion'), (color) => (Number.parseInt(color.slice(1, 3), 16) < 160 ? '#6d6a80' : '#c3bed0'));
/**
 * Here y runs downwards: the lion sits at the top and the slabs of the pedestal follow below it.
 */
const guard = centred(
  150,
  230,
  [granite, 0, -45, 146],
  rect(-70, 28, 140, 22, '#c3bed0', 6),
  rect(-58, 46, 116, 62, '#9f99b0', 6),
  rect(-72, 96, 144, 18, '#c3bed0', 6),
);
/**
 * The paper runs from y -140 to 160, so its middle is at 10, the height of both spots on the gate.
 * Moving the spots means moving the posters too.
 */
const poster = (x: number): string =>
  rect(x - 100, -140, 200, 300, '#f3d9a0', 6) +
  rect(x - 92, -132, 184, 284, 'none', 4, { stroke: C.wine, 'stroke-width': 4 });
/**
 * The silhouettes show the poses daiji2 for him and daiji3 for her, the pair that the first stage
 * names as its solution. A change in one place has to be repeated in the other.
 */
const gate = scene(
  indoors(-230, '#d9d2c8', '#b9aebd', 'slabs'),
  rect(-500, 480, 1000, 370, '#aee3ff'),
  at(cloud(), -200, 700, 240),
  at(cloud(), 260, 760, 180),
  path('M-500 380H500V470Q420 480 400 560H-400Q-420 480-500 470z', '#585a78'),
  line(
    many(17, (i) => `M${-400 + i * 50} 556l${(i - 8) * 7}-170`),
    dark(0.2),
    6,
  ),
  rect(-270, -230, 540, 610, '#7a2f2b'),
  rect(-240, -230, 480, 490, '#b8342c'),
  line('M0-230V260', '#5d221f', 6),
  many(10, (i) => oval(-207 + i * 46, 215, 8, 8, C.yellow) + oval(-207 + i * 46, -190, 8, 8, C.yellow)),
  poster(-118),
  poster(118),
  gap(he('daiji2'), spots[0][0], '#c79a55'),
  gap(she('daiji3'), spots[0][1], '#c79a55'),
  at(plaque('门神在此'), 0, 320, 250),
  at(e('red-paper-lantern'), -325, 290, 120),
  at(e('red-paper-lantern'), 325, 290, 120),
  rect(-310, -262, 620, 34, '#ddd6e2', 6),
  on(bamboo(), -370, -250, 170),
  on(bamboo(), 380, -250, 170),
  oval(-300, -352, 90, 14, dark(0.16)) + oval(300, -352, 90, 14, dark(0.16)),
  on(guard, -300, -355, 130),
  on(guard, 300, -355, 130),
  at(e('fallen-leaf'), -190, -620, 60, 20),
  at(e('fallen-leaf'), 240, -560, 48, -50),
);
// ---- A pit of clay soldiers, one short
const clay = repaint(he('daiji3'), (color) =>
  Number.parseInt(color.slice(1, 3), 16) < 110 ? '#6f5444' : color === C.skin ? '#cfa882' : '#b08a68',
);
/**
 * The front row stands 180 apart at -380, -200, 160 and 340, which leaves -20 free: exactly his
 * spot, at the same height of 40. Only his gap belongs to the scenery; hers is in the box, which
 * the prefab adds as a separate part because it changes state.
 */
const pit = scene(
  rect(-500, -850, 1000, 1700, '#d2b08a'),
  rect(-500, 330, 1000, 520, '#8f6f58'),
  many(5, (i) => rect(-500, 370 + i * 100, 1000, 8, dark(0.12))),
  at(plaque('一号坑'), 0, 420, 230),
  ...[-390, -240, -90, 60, 210, 360].map((x) => at(clay, x, 240, 150)),
  rect(-500, -110, 1000, 30, '#b8946e'),
  ...[-380, -200, 160, 340].map((x) => at(clay, x, 40, WIDE)),
  oval(-20, -92, 70, 14, dark(0.2)),
  gap(he('daiji3'), spots[1][0], '#fff3dc', 0.6),
  rect(-500, -850, 1000, 520, '#c19c76'),
  line('M-500-400H500M-500-660H500M-230-330V-850M230-330V-850', light(0.4), 5),
  [-230, 230].map((x) => rect(x - 6, -420, 12, 40, C.red, 4) + rect(x - 6, -680, 12, 40, C.red, 4)).join(''),
  path('M-350-560l60 14l16-44l-40-26l-52 16zM300-715l70-10l-6-50l-50-8z', '#8f6f58') +
    line('M-336-588l46 8M312-745l40-4', '#d2b08a', 6),
  on(e('spiral-notepad'), 310, -450, 70),
  on(jar('秦', '#8f6f58'), -300, -320, 110),
  on(e('pick'), -200, -320, 90),
);
const lettered = centred(
  220,
  270,
  rect(-106, -128, 212, 262, '#dba66b', 8),
  rect(-106, -128, 212, 36, '#c48c4f', 8),
  rect(-14, -128, 28, 70, C.butter),
  [word('文物\n轻放', { color: C.walnut, size: 46 }), 0, 30],
);
/**
 * The keys are the names of the two states, closed and open. Both use the same canvas and outer
 * rectangle, so the box does not jump when it changes. In the open one the frame and lower edge
 * follow the silhouette and cover it, which puts her inside.
 */
export const boxes = {
  关: lettered,
  开: centred(
    220,
    270,
    rect(-106, -128, 212, 262, 'rgba(110,70,40,0.5)', 8),
    [faded(silhouette(she('daiji4'), C.butter), 0.6), 0, -4, WIDE],
    rect(-106, -128, 212, 262, 'none', 8, { stroke: '#dba66b', 'stroke-width': 12 }),
    rect(-106, 96, 212, 38, '#dba66b', 8),
  ),
};
// ---- A temple: a thousand arms, and nobody in the middle
const hand = (color: string): string =>
  oval(0, 182, 18, 19, color) +
  many(4, (i) => oval(-14 + i * 9.5, 206 - Math.abs(i - 1.4) * 4, 5, 14, color)) +
  line('M14 178L28 192', color, 10);
/**
 * The arm starts at the shoulder, 70 above the centre, and points straight up at turn 0. A reach
 * above 1 lengthens it and also picks the darker colours of the rear fan: the palm, 182 from the
 * shoulder, moves out to about 222 at 1.22.
 */
const arm = (turn: number, reach = 1): string =>
  `<g transform="translate(0 70) rotate(${turn}) scale(${reach})">${line('M0 0V170', reach > 1 ? '#d9921f' : '#f2b632', 22)}${hand(reach > 1 ? '#f2b632' : '#ffd766')}</g>`;
/**
 * The sign of tip sets the direction: 84 gives a petal that stands up, -64 one that hangs down.
 */
const petal = (x: number, y: number, tip: number, color: string): string =>
  path(`M${x - 27} ${y}Q${x - 34} ${y + tip * 0.6} ${x} ${y + tip}Q${x + 34} ${y + tip * 0.6} ${x + 27} ${y}z`, color);
/**
 * Built from back to front: halo, the long arms, the short ones, body, the two silhouettes, then
 * the lotus. The silhouettes are only 10 apart in each direction and hers comes second, so she
 * stands before him. Her feet end near y -37 and the petals rise to -16, so the flower hides them.
 * The rear petals are shifted by 25, half a step, to show between the front ones.
 */
const temple = scene(
  indoors(-200, '#8c3a3a', '#8f7f8f', 'slabs'),
  oval(0, 130, 290, 290, 'rgba(255,200,80,0.25)'),
  oval(0, 130, 235, 235, 'rgba(255,215,110,0.45)'),
  many(10, (i) => arm(-85 + i * 19, 1.22)),
  [-75, -56, -38, -19, 0, 19, 38, 56, 75, -118, 118].map((turn) => arm(turn)).join(''),
  oval(0, 130, 110, 130, '#ffe9a8'),
  gap(he('daiji5'), spots[2][0], '#8a9a55', 0.75),
  gap(she('daiji6'), spots[2][1], '#e88aa0', 0.9),
  rect(-170, -200, 340, 110, '#6b4a5a', 10),
  many(6, (i) => petal(-125 + i * 50, -100, 84, C.rose)),
  many(7, (i) => petal(-150 + i * 50, -100, 70, C.pink)),
  many(7, (i) => petal(-150 + i * 50, -94, -64, C.blush)),
  ...[-350, 350].map((x) => rect(x - 34, -220, 68, 1070, '#b8342c')),
  at(silk(1000, '#d99b22'), 0, 778, 1000),
  at(plaque('千手观音'), 0, 455, 250),
  on(incense(), -250, -290, 110),
  on(drum(), 270, -300, 130),
);
// ---- A parlour: a table without a leg, a scroll without a dancer
const parlour = scene(
  indoors(-150, '#cfe3d0', '#c9976a', 'planks'),
  at(lanterns(4), 0, 733, 500),
  at(paperWindow(), -170, 270, 270),
  at(plaque('武家炊饼'), -85, 445, 210),
  rect(-500, -150, 1000, 130, '#9fbfa4') + rect(-500, -24, 1000, 10, C.walnut),
  path('M-250-340H270L330-660H-310z', '#b8474a') + line('M-232-358H252L306-642H-286z', C.amber, 5),
  rect(55, 40, 240, 380, '#c9b48a', 4),
  rect(70, 62, 210, 336, '#fbf1d9'),
  line('M45 40H305M45 420H305', C.walnut, 14),
  at(word('起舞图', { font: 'brush', size: 30 }), 175, 376),
  gap(she('daiji2'), spots[3][1], '#d9b98a', 0.7),
  oval(-190, -270, 190, 22, dark(0.16)),
  gap(he('daiji4'), spots[3][0], '#fff3dc', 0.6),
  rect(-335, -268, 26, 240, '#7a3a2c', 6),
  on(e('teapot'), -270, -6, 80),
  on(e('teacup-without-handle'), -200, -6, 48),
  line('M20-280l120 24', '#7a3a2c', 22),
  on(e('potted-plant'), 300, -220, 140),
);
/** Lies on whoever stands in for its leg. */
export const tableTop = centred(340, 40, rect(-170, -20, 340, 40, '#9c4f3c', 8), rect(-170, 4, 340, 16, dark(0.16), 8));
/**
 * The index is the stage number, so the order must follow the spots and the stage data; the prefab
 * names the backgrounds bg0 to bg3 from it.
 */
export const places = [gate, pit, temple, parlour];
export const banner = centred(
  750,
  170,
  rect(-375, -85, 750, 170, dark(0.78)),
  line('M-375-76H375M-375 76H375', light(0.4), 3),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#d9d2c8',
  rect(0, 204, 300, 50, '#b9aebd'),
  [man, 60, 130, 96, -12],
  [woman, 126, 126, 96, 12],
  [box(), 92, 190, 136],
  [rake, 228, 146, 122],
);
/**
 * Two steps for each stage, in playing order. The pose names repeat the solutions of the stage
 * data, and the taps mentioned count along its lists: at the gate he goes from daiji1 through
 * daiji3 to daiji2, which takes two.
 */
export const answer = checklist(
  ['门神：他点两下\n拖到左门', he('daiji2')],
  ['她点一下\n拖到右门', she('daiji3')],
  ['俑坑：他点一下\n站进空位', he('daiji3')],
  ['点开箱子，她点\n一下，拖进去', she('daiji4')],
  ['观音：他点一下\n先上莲台', he('daiji5')],
  ['她点一下\n拖到他身前', she('daiji6')],
  ['客厅：下按他的\n头顶，拖去顶桌', he('daiji4')],
  ['右拨她的脚\n拖进画里', she('daiji2')],
);
