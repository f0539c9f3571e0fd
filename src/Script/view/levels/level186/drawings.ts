/*
 * Draws the pictures of the search level as vector art, each in a box of its own width and height
 * with y running downwards. Small helpers for lettering, patches, cabinet doors and ingots return
 * fragments that the larger drawings join in painting order, so a later piece covers an earlier
 * one. Several numbers are tied to the level's layout: the cabinet rows, the short table leg, the
 * box of the host and the width of the curled corner. Changing one of these means changing the
 * matching position there.
 */
import {
  art,
  books,
  C,
  clip,
  cobweb,
  cracks,
  dark,
  doll,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';

const [WOOD, DEEP, HOLLOW, GOLD, OLD_GOLD] = ['#9a5a3c', '#6d3b2c', '#33202a', '#ffcf3f', '#d99a1e'];
/**
 * Brush lettering is shared by the plaque, deed, painting and gold; `vertical` is passed for the
 * couplets and the two book labels, whose strips are taller than wide.
 */
const brush = (text: string, size: number, color: string, vertical = false) =>
  word(text, { font: 'brush', size, color, vertical });
/**
 * Each of the four stitches is 10 long and straddles an edge: from x - 4 to x + 6 on the left, and
 * from x + 38 to x + 48 across the right edge at x + 44.
 */
const patch = (x: number, y: number, color: string) =>
  rect(x, y, 44, 38, color, 4) +
  line(`M${x - 4} ${y + 8}h10M${x - 4} ${y + 28}h10M${x + 38} ${y + 8}h10M${x + 38} ${y + 28}h10`, C.ink, 3);
/** A hall that has been made to look poor, with care. */
export const hall = mix(
  1500,
  2000,
  rect(0, 0, 1500, 1200, '#d8c7a4') +
    path('M0 0H1500V330L750 60L0 330z', '#4b3230') +
    line(
      many(13, (i) => `M${i * 125} 0V${300 - (6 - Math.abs(i - 6)) * 42}`),
      dark(0.3),
      16,
    ) +
    line('M0 330L750 60L1500 330', DEEP, 40),
  path('M1130 60l90-30l60 60l-40 50l-90-10z', C.sky) + path('M1150 130L1240 140L1000 1500H760z', light(0.1)),
  rect(360, 200, 40, 1000, '#8e3b30') + rect(1030, 180, 36, 1020, '#8e3b30'),
  many(5, (i) => rect(70 + (i % 3) * 74 + Math.floor(i / 3) * 36, 380 + Math.floor(i / 3) * 40, 68, 34, '#b9805f', 5)),
  [faded(cracks(DEEP), 0.5), 740, 1010, 150],
  [cobweb(), 1420, 350, 130, 90],
  rect(0, 1200, 1500, 800, '#8f8a88') +
    rect(0, 1190, 1500, 18, DEEP) +
    line(
      `${many(9, (i) => `M${i * 187} 1210L${i * 290 - 410} 2000`)}M0 1320H1500M0 1480H1500M0 1700H1500M0 1960H1500`,
      dark(0.15),
      5,
    ),
  oval(970, 1716, 230, 30, dark(0.14)) +
    oval(560, 1520, 250, 26, dark(0.12)) +
    oval(210, 1952, 120, 18, dark(0.14)) +
    oval(1370, 1776, 96, 16, dark(0.14)),
  path('M750 1760H1010L1030 1920H730z', HOLLOW),
  rect(590, 440, 240, 300, HOLLOW, 100),
);
/**
 * In an array entry the numbers after the drawing place its middle: 240, 70 is the centre of this
 * 480 by 140 board.
 */
export const plaque = mix(480, 140, rect(0, 0, 480, 140, DEEP, 8) + rect(12, 12, 456, 116, C.night, 4), [
  brush('两袖清风', 100, C.butter),
  240,
  70,
]);
/**
 * The second strip starts at 470 and is 90 wide, so it ends exactly at the box width of 560; the
 * lettering sits at 45 and 515, the middle of each strip.
 */
export const couplets = mix(
  560,
  460,
  ...['家徒四壁', '一贫如洗'].map(
    (text, i) => rect(i * 470, 0, 90, 460, '#c9604f', 4) + put(brush(text, 80, C.ink, true), 45 + i * 470, 230),
  ),
);

// The cabinets: each door is drawn shut, and an open one is laid over it.
const shut = (x: number, y: number, w: number, h: number, leaves: number) =>
  many(
    leaves,
    (i) =>
      rect(x + (i * w) / leaves + 3, y, w / leaves - 6, h, '#b06f48', 6) +
      rect(x + (i * w) / leaves + 18, y + 16, w / leaves - 36, h - 32, dark(0.1), 6) +
      oval(x + w / 2 + (leaves - 1) * (i ? 22 : -22), y + h / 2, 11, 11, C.butter),
  );
/**
 * The three rows must agree with the open doors that the level lays over them. The top row runs
 * from 24 to 240, so its middle is 132, which is 218 above the box middle of 350; the door is
 * placed at 218 with the same 308 by 216.
 */
export const leftCabinet = art(
  340,
  700,
  rect(0, 0, 340, 700, WOOD, 10) +
    rect(0, 0, 340, 16, DEEP, 6) +
    shut(16, 24, 308, 216, 2) +
    shut(16, 252, 308, 208, 1) +
    shut(16, 472, 308, 208, 1) +
    patch(250, 600, C.butter),
);
/**
 * The top compartment has no door and shows its books. Below it, the one-leaf row gets its knob in
 * the middle, since `leaves - 1` is 0, while the two-leaf row gets knobs 22 to either side of the
 * seam.
 */
export const rightCabinet = mix(
  400,
  840,
  rect(0, 0, 400, 840, WOOD, 10) + rect(16, 20, 368, 274, HOLLOW, 4),
  [books(130, 2), 86, 240, 140],
  shut(16, 316, 368, 236, 1) + shut(16, 570, 368, 250, 2),
);
/**
 * An open compartment in the size of the shut row it covers: a dark back, a floor 40 deep and a
 * folded leaf 18 wide at each side. The size is a parameter because the rows differ.
 */
export const opened = (w: number, h: number) =>
  art(
    w,
    h,
    rect(0, 0, w, h, HOLLOW, 6) +
      path(`M0 ${h}L24 ${h - 40}H${w - 24}L${w} ${h}z`, DEEP) +
      path(`M0 0L18 14V${h - 14}L0 ${h}zM${w} 0L${w - 18} 14V${h - 14}L${w} ${h}z`, '#b06f48'),
  );
/**
 * The shackle ends at 80, below the top of the body at 74, so the body painted after it hides both
 * ends.
 */
export const padlock = art(
  170,
  170,
  line('M50 80V44H120V80', C.silver, 14) +
    rect(24, 74, 122, 76, OLD_GOLD, 14) +
    oval(85, 104, 11, 11, C.ink) +
    rect(80, 104, 10, 30, C.ink),
);
export const key = e('old-key');
/**
 * The mouthpiece is at the left and the bowl at the right. The level turns the pipe about its left
 * end, and the lid under the floor bears its silhouette.
 */
export const pipe = art(
  250,
  150,
  line('M8 62H226', C.walnut, 16) +
    line('M8 62H56', '#5fd6a5', 20) +
    path('M200 24H248Q248 74 214 72z', GOLD) +
    path('M114 66H146Q160 96 130 96T114 66', C.wine) +
    oval(130, 82, 7, 7, GOLD) +
    line('M224 14q-10-8 0-14', light(0.7), 7),
);
export const deed = mix(
  220,
  170,
  rect(24, 16, 190, 140, '#d9c493', 4) + rect(6, 6, 190, 150, '#f6e8c0', 4),
  [brush('地契', 70, C.ink), 100, 52],
  [brush('良田万亩', 40, C.ink), 100, 118],
  rect(160, 60, 28, 28, C.red, 3),
);
/**
 * The label strip spans 84 to 154 and 16 to 176, which puts its lettering at 119, 96.
 */
export const ledger = mix(
  190,
  200,
  rect(20, 10, 160, 184, C.paper, 4) +
    rect(10, 4, 160, 184, '#3d5a96', 4) +
    rect(84, 16, 70, 160, C.paper, 3) +
    line('M30 8V184', C.paper, 3),
  [brush('黑账', 62, C.ink, true), 119, 96],
);
/**
 * The sword is drawn level in a box of its own and then tilted by 14 as one piece. The red line
 * stays outside that box, so it hangs straight down.
 */
export const sword = mix(
  330,
  190,
  [
    art(
      330,
      90,
      rect(90, 26, 236, 40, GOLD, 18) +
        rect(10, 34, 76, 24, C.wine, 8) +
        rect(74, 4, 22, 84, OLD_GOLD, 10) +
        oval(14, 46, 15, 17, GOLD) +
        put(brush('如朕亲临', 38, C.wine), 210, 46),
    ),
    165,
    90,
    330,
    -14,
  ],
  line('M20 130v50', C.red, 12),
);
/**
 * The pink strip at the lower left reaches past the cover's edge at 8, so it shows beside the
 * closed book.
 */
export const book = mix(
  190,
  240,
  rect(18, 8, 164, 230, C.paper, 4) +
    rect(8, 2, 164, 232, '#4c7a66', 4) +
    rect(92, 16, 66, 170, C.paper, 3) +
    line('M28 6V230', C.paper, 3),
  [brush('论语', 60, C.ink, true), 125, 100],
  path('M8 170q-16 30-4 66h22z', C.pink),
);
/**
 * The doll is cut off at 220. The wavy pages are painted afterwards and cover that height across
 * the whole width, so the cut does not show.
 */
export const beauty = mix(
  200,
  250,
  clip(
    rect(0, 0, 200, 220, '#000'),
    put(
      doll('woman', {
        hair: 'cloud',
        wear: 'hanfu',
        skin: '#c5f0d8',
        hairColor: '#2f8f6d',
        colors: ['#7fd8b0', '#e6fff2'],
        arms: ['cheeks', 'wave'],
        mood: 'shy',
      }),
      100,
      140,
      200,
    ),
  ),
  path('M0 206Q50 186 100 210Q150 186 200 206V244Q150 226 100 248Q50 226 0 244z', C.paper) +
    line('M100 210V246', C.steel, 4),
);
/**
 * The lower storey (`i` = 1) sits 170 further down and is 24 wider on each side: 46 to 274 against
 * 70 to 250, both centred on 160. It is painted second, so its roof overlaps the foot of the upper
 * wall.
 */
export const goldenHouse = mix(
  320,
  560,
  path('M0 560V160a160 160 0 0 1 320 0V560z', HOLLOW) +
    many(
      2,
      (i) =>
        rect(70 - i * 24, 230 + i * 170, 180 + i * 48, 130, GOLD) +
        path(
          `M${30 - i * 22} ${200 + i * 170}q50 10 80-46H${210 + i * 22}q30 56 ${80} 46q-10 46-50 44H${80 - i * 22}q-40 2-50-44`,
          OLD_GOLD,
        ) +
        rect(132, 270 + i * 180, 56, 80, C.wine, 20),
    ),
  oval(160, 140, 16, 20, GOLD),
  [e('sparkles'), 240, 110, 80],
);
/**
 * At rest the bar lies level with its pointer to the right. The level turns this drawing alone, so
 * it is kept apart from the arrow around it.
 */
export const dial = art(
  180,
  180,
  oval(90, 90, 76, 76, '#7f9484') +
    oval(90, 90, 60, 60, '#5f7668') +
    rect(24, 76, 132, 28, '#b5c7b0', 12) +
    path('M150 66L178 90L150 114z', '#b5c7b0'),
);
/**
 * The arrowhead is at the right end, the way the dial must be swiped. Only the top of the 240 high
 * box is used; the rest leaves room for the dial, which hangs in it as a child.
 */
export const dialArrow = art(200, 240, line('M40 34Q100-4 160 34M134 8L162 34L126 42', DEEP, 9));

// The middle of the hall
export const canvas = mix(
  300,
  440,
  rect(10, 0, 280, 440, '#b9a06c') + rect(30, 36, 240, 366, '#f8efd6') + rect(0, 424, 300, 16, DEEP, 8),
  [e('baby-chick'), 160, 290, 150, -24],
  many(7, (i) => oval(56 + ((i * 23) % 70), 350 + ((i * 17) % 36), 5, 3, C.ink)),
  [brush('小鸡啄米图', 44, C.ink), 150, 84],
  rect(52, 124, 100, 56, C.red, 4),
  [brush('真迹', 44, C.paper), 102, 152],
);
/**
 * Serves twice: as the roll at the foot of the painting and as the closed scroll that stays when
 * the canvas has gone.
 */
export const roller = art(300, 36, rect(0, 10, 300, 16, DEEP, 8) + rect(12, 0, 276, 36, '#b9a06c', 14));
/**
 * The box is as wide as the canvas, so at the same x the fold meets the right edge of the cloth,
 * 290 in both drawings.
 */
export const curl = art(300, 70, path('M290 70V10L230 70z', HOLLOW) + path('M290 10L230 70L232 14z', '#e2d3a8'));
export const upwards = art(60, 70, line('M30 60V16M10 34L30 14L50 34', C.wine, 8));
/**
 * The ears reach down to 118 and the head begins at 90, so the head, painted later, covers their
 * roots.
 */
export const rabbit = mix(
  200,
  250,
  rect(40, 214, 120, 34, C.wine, 8) +
    rect(74, 180, 52, 40, '#a9773a') +
    oval(72, 60, 22, 58, '#c48f47') +
    oval(128, 60, 22, 58, '#c48f47') +
    oval(72, 62, 9, 40, '#8a5d2c') +
    oval(128, 62, 9, 40, '#8a5d2c') +
    oval(100, 146, 66, 56, '#c48f47') +
    oval(74, 138, 8, 10, C.ink) +
    oval(126, 138, 8, 10, C.ink) +
    line('M100 158v12M86 176q14 0 14-6q0 6 14 6', C.ink, 5),
);
/**
 * The left leg ends at 240 and the right one at 300. In the level the short leg stands at x -350
 * with its foot near -475, just where the gold brick lies at -350, -500.
 */
export const table = mix(
  420,
  300,
  rect(0, 60, 420, 30, WOOD, 6) +
    rect(20, 90, 380, 30, DEEP) +
    rect(36, 110, 28, 130, DEEP) +
    rect(356, 110, 28, 190, DEEP),
  [e('bowl-with-spoon'), 330, 26, 96],
);
export const goldBrick = art(
  190,
  130,
  path('M26 50H164L184 112H6z', OLD_GOLD) +
    path('M46 26H144L164 50H26z', GOLD) +
    put(brush('足金', 46, '#8a5d1c'), 95, 82),
);
export const pearl = mix(
  190,
  220,
  oval(95, 84, 84, 84, 'rgba(170,255,225,0.45)') +
    oval(95, 84, 52, 52, '#c9fff0') +
    oval(78, 66, 14, 14, C.white) +
    path('M44 120H146Q136 150 106 152V196H136V216H54V196H84V152Q54 150 44 120', '#6d6a70'),
);
export const chairBack = art(
  380,
  440,
  line('M30 430V40H350V430M30 130H350', DEEP, 26) + rect(150, 40, 80, 260, WOOD) + rect(10, 290, 360, 36, WOOD, 8),
);
/**
 * Kept as a doll and not only as a picture, because the height of the mouth is worked out from its
 * neck joint.
 */
const official = doll('uncle', {
  hat: 'official',
  wear: 'official',
  build: 'round',
  posture: 'sit',
  arms: ['shrug', 'shrug'],
  mood: 'wronged',
});
/**
 * Shoes come first in the host's drawing, so the robe falls over their tops.
 */
const shoes = many(2, (i) => rect(66 + i * 90, 384, 78, 44, C.ink, 16) + rect(68 + i * 90, 420, 74, 9, C.white, 4));
/**
 * The 225 in `MOUTH` is half of this 450 high box; a new height here needs a new half there.
 */
export const host = mix(300, 450, shoes, official.svg, patch(86, 300, C.butter) + patch(176, 326, C.mint));
/** How far his mouth lies above the middle of his box. */
export const MOUTH = 225 - official.joints.neck[1] + 35;
export const teeth = art(
  140,
  80,
  path('M4 8Q70 22 136 8Q124 76 70 76T4 8', C.white, { stroke: C.wine, 'stroke-width': 6 }) +
    line('M36 16V60M70 18V74M104 16V60', C.silver, 3),
);
/**
 * At the widths used in the level the skin oval reaches 70 to each side and the teeth only 49, so
 * the closed mouth hides them fully until it is switched off.
 */
export const lips = art(
  160,
  100,
  oval(80, 50, 80, 48, C.skin) +
    oval(22, 50, 20, 16, C.blush) +
    oval(138, 50, 20, 16, C.blush) +
    line('M44 52q12-10 24 0t24 0t24 0', C.wine, 7) +
    put(e('sparkles'), 116, 56, 50),
);
export const tooth = mix(
  180,
  150,
  rect(66, 42, 50, 66, GOLD, 12, { stroke: OLD_GOLD, 'stroke-width': 5 }) + line('M80 56v24', C.white, 7),
  [e('sparkles'), 136, 50, 64],
);
/**
 * Teeth and gold tooth in one picture, for the image that the level's bundle registers under the
 * tooth's name.
 */
export const grin = mix(140, 90, [teeth, 70, 45], [tooth, 70, 45, 150]);
export const inspector = doll('man', {
  hat: 'mandarin',
  wear: 'official',
  colors: [C.navy],
  on: ['goatee'],
  arms: ['show', 'point'],
  holds: { left: 'scroll' },
  mood: 'suspicious',
});
export const runner = doll('man', {
  hat: ['scholar', C.ink],
  wear: 'servant',
  arms: ['head', 'carry'],
  holds: { right: 'lantern' },
  mood: 'thinking',
});

// Under the floor
export const lid = mix(
  320,
  180,
  path('M26 6H294L316 172H4z', '#a59f9a') +
    path('M4 160H316V176H4z', dark(0.35)) +
    line('M26 6H294L316 172H4z', dark(0.5), 5) +
    path('M2 120l40 14l-38 22z', HOLLOW),
  [faded(silhouette(pipe, DEEP), 0.45), 166, 92, 190, -12],
);
/**
 * `x`, `y` is the middle; the ingot spans 44 to each side and 26 up and down. The dome comes first
 * so that the rim covers its lower half.
 */
const ingot = (x: number, y: number) =>
  oval(x, y - 8, 22, 18, GOLD) +
  path(
    `M${x - 44} ${y - 12}Q${x} ${y + 8} ${x + 44} ${y - 12}Q${x + 34} ${y + 26} ${x} ${y + 26}T${x - 44} ${y - 12}`,
    OLD_GOLD,
  );
/**
 * The rows run from back to front at 40, 82 and 126. They are about 43 apart and an ingot is 52
 * high, so each row overlaps the one behind; all three are centred on 140.
 */
const ingots = art(
  280,
  160,
  many(2, (i) => ingot(96 + i * 88, 40)) +
    many(3, (i) => ingot(60 + i * 80, 82)) +
    many(3, (i) => ingot(48 + i * 92, 126)),
);
export const hoard = mix(280, 200, [ingots, 140, 100]);
/**
 * Separate from the hoard, so that it can be lit only when the lid is fully aside.
 */
export const gleam = e('sparkles');

export const cover = photo(
  '#d8c7a4',
  [plaque, 150, 56, 170],
  [host, 196, 170, 140],
  [silhouette(e('leaf-fluttering-in-wind'), C.oak), 262, 120, 30],
  [inspector, 80, 180, 130],
);
