/*
 * Draws the night walk home: full-screen scenes, the figures met on the way, the props to tap, the
 * cover and the picture strip with the answers. Scenes share one centred canvas, and the outdoor
 * ones are all built by `outdoors` from a sky, a horizon and a ground. Figures are defined once
 * and posed again with `as`, so a change to a base figure reaches its later poses. Things that
 * replace or cover each other share sizes and colours, which have to be changed together.
 * Constants run when the module loads, so each must stand below those it uses.
 */
import {
  type Art,
  bench,
  bin,
  brickWall,
  bush,
  C,
  car,
  centred,
  clip,
  clock,
  computer,
  cropped,
  dark,
  deadTree,
  doll,
  emoji,
  grave,
  house,
  light,
  line,
  lit,
  many,
  mix,
  officeChair,
  oval,
  type Part,
  partition,
  path,
  photo,
  pine,
  plant,
  print,
  put,
  rect,
  room,
  SKINS,
  shining,
  sign,
  silhouette,
  stand,
  streetLamp,
  tag,
  whiteLantern,
  wisp,
  word,
} from '#art/kit/index.ts';
import { type PersonOptions, strip } from '#script/view/base/prefab.ts';
import { ruleNote } from '#script/view/kinds/RuleHorror/prefab.ts';

/**
 * Centred scenes run from -1000 to 1000 across and from -1650 to 1650 downwards. `outdoors` and
 * several scenes write these limits out as plain numbers, so changing the size here is not enough.
 */
const [WIDE, HIGH] = [2000, 3300];
const SHADOW = '#141230';
/**
 * Translucent, so the ground shows through; lamps, the office screen and the alley all cast this
 * same light.
 */
const GLOW = 'rgba(255,226,130,0.16)';
/**
 * Tints one thing for the dark; whatever should shine, such as the office computer, is left out of
 * it.
 */
const night = (thing: Art) => lit(thing, 'night');
/**
 * Halo and craters scale with `r`, so the same shape works at 80 in the office window and at 520
 * behind the park.
 */
const moon = (x: number, y: number, r: number, color = '#fbeec1') =>
  oval(x, y, r * 1.4, r * 1.4, light(0.06)) +
  oval(x, y, r, r, color) +
  oval(x - r * 0.4, y - r * 0.3, r * 0.2, r * 0.17, dark(0.08)) +
  oval(x + r * 0.45, y + r * 0.1, r * 0.14, r * 0.12, dark(0.08));
/** Towers with a few lit windows, standing on that line. */
const skyline = (ground: number, high: number, color: string) =>
  many(11, (i) => {
    // Towers are 190 apart and 176 wide, from -1040 to 1036, so the row covers the whole scene. `i
    // * 37 % 11` gives each of the eleven a different height, from 0.45 to 0.95 of `high`: tower 1
    // gets 4, so with `high` = 560 it is 560 * 0.65 = 364 tall.
    const [x, h] = [i * 190 - 1040, high * (0.45 + ((i * 37) % 11) / 20)];
    // One window in six is lit, and a fixed formula replaces chance, so the picture is the same on
    // every load. Tower 1 lights windows 1, 7 and 13, which all fall in its middle column, two
    // rows apart.
    const lamp = (k: number) =>
      (i * 5 + k * 7) % 6
        ? ''
        : rect(x + 30 + (k % 3) * 44, ground - h + 30 + Math.floor(k / 3) * 56, 24, 30, '#f2cf73');
    // Three windows to a row, one row for every 70 of height. Rows are only 56 apart, so they end
    // above the ground: 364 gives five rows, the last ending 284 below the roof.
    return rect(x, ground - h, 176, h, color) + many(Math.floor(h / 70) * 3, lamp);
  });
/** A scene under the night sky, whose ground begins at `horizon`. */
const outdoors = (sky: string, horizon: number, ground: string, ...parts: (Part | string)[]) =>
  centred(
    WIDE,
    HIGH,
    rect(-1000, -1650, 2000, 3300, sky) + rect(-1000, horizon - 360, 2000, 360, light(0.05)),
    many(30, (i) => oval(((i * 397) % 1900) - 950, -1620 + ((i * 173) % 900), 5, 5, light(0.6))),
    rect(-1000, horizon, 2000, 1650 - horizon, ground),
    ...parts,
  );
/**
 * Returns a list, to be spread into a scene's parts. The pool of light comes first so that the
 * post stands on it.
 */
const lampAt = (x: number, ground: number, width: number): (Part | string)[] => [
  oval(x, ground, width * 0.9, width * 0.2, GLOW),
  stand(streetLamp(true), x, ground, width),
];

/**
 * The heroine's base figure; her back view, her phone pose and the cover all derive from it, so
 * hair and clothes are set here only.
 */
export const xixi = doll('woman', { hair: 'ponytail', hairColor: '#6b4433', wear: 'blazer', colors: [C.amber] });
export const fromBehind = xixi.as({ facing: 'back' });

// ---- The office, at two in the morning
const view = rect(-700, -1000, 1000, 760, '#1b1d4a');
/**
 * Painted from back to front: room, window, the boss, his desk, and then her own desk across the
 * bottom. The boss's desk must follow him to hide his legs. `view` is used twice, once as the
 * night sky and once as the shape that clips moon and towers to the window.
 */
export const office = centred(
  WIDE,
  HIGH,
  [
    lit(
      room({ w: WIDE, h: HIGH, edge: 1750, wall: '#cfd8e8', floor: 'tiles', ground: '#aab0c8', ceiling: 'lights' }),
      'moonlight',
    ),
    0,
    0,
  ],
  rect(-720, -1020, 1040, 800, '#2a2742', 10) +
    view +
    clip(view, moon(120, -850, 80) + skyline(-240, 520, '#2f3570')) +
    line('M-370-1000V-240M-30-1000V-240', '#2a2742', 16),
  [clock(2, 0, C.navy), 540, -640, 260],
  [tag('以司为家', C.wine, { font: 'text' }), 540, -360, 330],
  stand(night(partition()), -560, 200, 620),
  stand(night(plant()), 800, 200, 300),
  stand(officeChair(), 330, 330, 400),
  stand(
    doll('uncle', { wear: 'suit', skin: SKINS.ghost, eyes: 'hollow', mood: 'smug', arms: ['hold', 'hold'] }),
    330,
    370,
    420,
  ),
  rect(20, 190, 680, 280, '#4d3a52', 10) + rect(-10, 170, 740, 40, '#6b5068', 12),
  [tag('老板', C.navy, { font: 'text' }), 360, 330, 190],
  path('M-1000 820H1000V1760H-1000z', '#6f5560') +
    rect(-1000, 800, 2000, 34, '#8d6f78') +
    path('M-140 834H700L1024 1750H-460z', GLOW),
  stand(shining(computer(print('加班中', 60, C.white))), -440, 1130, 520),
  stand(emoji('hot-beverage'), 620, 1130, 220),
  [night(emoji('keyboard')), -440, 1450, 400],
  [night(emoji('computer-mouse')), -130, 1450, 110],
);

// ---- The street
export const street = outdoors(
  '#20204f',
  -480,
  '#4a4670',
  moon(480, -1080, 110),
  skyline(-480, 560, '#2c2f63'),
  path('M200-480H300L1500 1650H-60z', '#2f2d4f') + line('M200-480L-60 1650', '#8f8fb0', 18),
  line('M250-440L760 1650', '#c9b46a', 16, { 'stroke-dasharray': '110 130' }),
  stand(night(house('#c9b8e8', { shop: '寿衣', floors: 3, lit: 0.2 })), -720, 160, 620),
  many(5, (i) => path(`M${70 + i * 190} 820h110l${10 + i * 22} 200h-130z`, light(0.16))),
  oval(-280, 850, 170, 36, dark(0.4)),
  ...lampAt(-170, -260, 230),
  ...lampAt(900, 200, 380),
);
/**
 * Only body and arms of this doll are used. The skin colour is the same as the fur in `wolfHead`,
 * so change both or the neck will show a seam.
 */
const wolfBody = doll('man', { build: 'stout', hair: 'bald', wear: 'rags', skin: '#7d7890', arms: ['grab', 'grab'] });
/**
 * Drawn in the doll's own 300 by 450 coordinates and mirrored around x = 150, so it fits the
 * shoulders without being moved.
 */
const wolfHead =
  path('M52 130L44 6L126 64H174L256 6L248 130L276 190L232 196L244 236L150 272L56 236L68 196L24 190z', '#7d7890') +
  path('M62 92L60 38L102 70zM238 92L240 38L198 70z', '#4a4360') +
  path('M76 120l56 22-44 14zM224 120l-56 22 44 14z', '#ffe066') +
  oval(106, 142, 6, 9, C.wine) +
  oval(194, 142, 6, 9, C.wine) +
  oval(150, 212, 62, 54, '#c9c3d6') +
  path('M98 206Q150 232 202 206Q190 262 150 262T98 206z', '#5a1424') +
  path('M106 211l9 24 11-18zM194 211l-9 24-11-18zM138 219l12 14 12-14z', C.white) +
  oval(150, 180, 22, 15, C.night);
/**
 * The head goes last and covers the tops of body and arms.
 */
export const werewolf = mix(
  300,
  450,
  wolfBody.part('body').svg,
  wolfBody.part('left').svg,
  wolfBody.part('right').svg,
  wolfHead,
);
/**
 * Made from the werewolf itself, so the shape under the far lamp has exactly the outline of what
 * comes closer. The pale oval behind keeps the dark figure visible against the night.
 */
export const figure = mix(
  300,
  450,
  oval(150, 230, 150, 220, 'rgba(255,226,130,0.3)'),
  silhouette(werewolf, SHADOW).svg,
);
/**
 * Base for both views of him, so the face at the window and the close one stay the same man.
 */
const driver = doll('uncle', { on: ['sunglasses'], wear: 'suit', skin: SKINS.pale, mood: 'smug' });
/**
 * The last strip has the car's colour and covers the cut lower edge of the driver, which makes him
 * sit behind the door.
 */
export const blackCar = mix(
  620,
  380,
  [car('#4d4466', { sign: '黑车' }), 310, 230],
  [cropped(mix(300, 300, [driver.as({ arms: ['wave', 'down'] }), 150, 225])), 236, 122, 230],
  rect(150, 226, 180, 22, '#4d4466'),
);
/**
 * An empty `on` takes off the sunglasses that the base figure wears, baring the eyes.
 */
export const driverClose = cropped(
  mix(300, 400, [driver.as({ on: [], skin: SKINS.corpse, mood: 'haunting', arms: ['grab', 'grab'] }), 150, 200]),
);

// ---- The park
export const park = outdoors(
  '#2a1c4f',
  -60,
  '#223a48',
  moon(160, -760, 520),
  ...[-900, -640, 700, 930].map((x, i) => stand(silhouette(pine(), SHADOW), x, -20, 420 + (i % 2) * 110)),
  path('M60-60H260Q300 600 900 1650H-800Q100 600 60-60z', '#4b4b70'),
  stand(night(bench()), 620, 420, 480),
  stand(night(bush(C.green, null)), -760, 300, 560),
  stand(night(bush(C.green, null)), 800, 1300, 700),
);
/**
 * Both states share canvas, handle and body, so one can replace the other without a jump. Only the
 * top differs: a dark opening, or a flap with its clasp.
 */
export const handbag = (open: boolean) =>
  mix(
    240,
    230,
    line('M64 90Q120-50 176 90', C.wine, 14),
    path('M30 84H210L234 222H6z', C.rose),
    open ? oval(120, 92, 88, 24, C.night) : path('M30 84H210L200 146H40z', C.wine) + oval(120, 146, 16, 16, C.yellow),
  );
export const spray = mix(130, 270, rect(44, 10, 60, 44, C.white, 10), rect(14, 46, 102, 220, C.orange, 22), [
  word('防狼', { color: C.white, size: 76, vertical: true }),
  65,
  158,
]);
/** What it sprays, upwards from its nozzle. */
export const mist = mix(
  460,
  640,
  path('M222 640L20 170Q30 20 230 20T440 170L238 640z', 'rgba(255,150,50,0.4)') +
    path('M226 640L120 190Q140 70 230 70T340 190L234 640z', 'rgba(255,236,200,0.5)') +
    many(26, (i) => {
      // Scatters the drops by formula: `up` runs from 40 to 509 below the top edge, `side` from
      // -0.5 to 0.49.
      const [up, side] = [40 + ((i * 89) % 470), ((i * 61) % 100) / 100 - 0.5];
      // The spread shrinks towards the nozzle at the bottom. Drop 0 at height 40 lands at 230 -
      // 0.5 * 520 * 0.72, about 43, while at 509 a drop strays at most about 18 from the middle.
      // `up` stays below 560, so the factor never turns negative.
      return oval(230 + side * (560 - up) * 0.72, up, 7 + (i % 3) * 4, 7 + (i % 3) * 4, i % 2 ? C.orange : C.white);
    }),
);

// ---- The fork
export const fork = outdoors(
  '#1b2448',
  -900,
  '#203c44',
  moon(-520, -1330, 90),
  skyline(-900, 420, '#2a3566'),
  path('M-640 1650Q-300 500-200 100H200Q300 500 640 1650z', '#4b4b70') + oval(0, 110, 230, 110, '#4b4b70'),
  ...[-120, 110].map((x, i) => stand(silhouette(pine(), SHADOW), x, -420 + i * 170, 340)),
  stand(night(bush(C.green, null)), 620, 640, 480),
  stand(night(bush(C.green, null)), -800, 1000, 520),
);
/**
 * The road has the same colour as the one in `fork`, so it reads as its continuation. Graves, dead
 * tree and wisp show where the sign's short cut leads.
 */
export const leftRoad = mix(
  760,
  1100,
  path('M100 60H190Q300 640 760 1000V1100H700Q170 780 100 60z', '#4b4b70'),
  stand(silhouette(deadTree(), SHADOW), 400, 330, 300),
  stand(lit(grave(), 'moonlight'), 130, 150, 150),
  stand(lit(grave(), 'moonlight'), 110, 560, 190),
  [wisp(), 250, 170, 80],
  stand(sign('近路', C.wine, { font: 'brush' }), 330, 660, 240, -8),
);
/**
 * The counterpart to the left road: a lighter path, lit windows, two lamps and a green arrow
 * towards home.
 */
export const rightRoad = mix(
  700,
  1300,
  path('M330 300H440Q520 1000 120 1300H-60Q260 900 330 300z', '#8a7f86'),
  stand(night(house('#e8d0b8', { floors: 2, lit: 0.7 })), 385, 300, 300),
  ...lampAt(230, 520, 110),
  ...lampAt(540, 700, 140),
  line('M385 760V600M330 654l55-60 55 60', '#5ee0b8', 26),
  [tag('幸福小区', C.jade, { font: 'text' }), 385, 460, 280],
);
export const sweeper = doll('granny', {
  wear: 'worker',
  colors: [C.orange],
  hat: 'straw',
  skin: SKINS.ghost,
  eyes: 'hollow',
  arms: ['point', 'show'],
  holds: { right: 'broom' },
});
/**
 * Screen parts use the coordinates of the whole phone, not of the screen, which starts at 20, 36
 * and measures 380 by 690.
 */
const handset = (...screen: (Part | string)[]) =>
  mix(420, 760, rect(0, 0, 420, 760, '#100e22', 50), rect(20, 36, 380, 690, '#e9f2ea', 26), ...screen);
/**
 * The jade line comes second and covers the shared stem, so only the left branch stays grey. Phone
 * and map both use it and therefore always show the same turn.
 */
const route =
  line('M210 560V420L96 250', C.silver, 30) + line('M210 560V420L320 250', C.jade, 30) + oval(210, 560, 28, 28, C.blue);
export const phone = handset(route, [print('导航', 120, C.navy), 210, 140]);
/**
 * The two branches end at x = 96 and x = 320, and the headstone and the house are placed right
 * there. Move the route and these must move too.
 */
export const map = handset(
  route,
  rect(20, 36, 380, 84, C.jade, 26),
  [print('02:36  回家', 40, C.white), 210, 78],
  [emoji('headstone'), 96, 230, 90],
  [emoji('house'), 320, 230, 100],
  [print('西山公墓', 32, C.wine), 104, 156],
  [print('幸福小区', 32, C.jade), 316, 156],
  [print('前方路口请右转', 44), 210, 660],
);

// ---- The lane
/** The child has not grown since. */
const missing = mix(
  240,
  330,
  rect(0, 0, 240, 330, C.paper, 4),
  [print('寻人', 60, C.wine), 120, 44],
  [cropped(mix(300, 270, [doll('boy', { wear: 'overalls' }), 150, 190])), 120, 166, 190],
  [print('1998 年走失', 36), 120, 290],
);
/**
 * Four walls, two across and two high, each 1010 wide at -500 and 500, so they overlap by 10 in
 * the middle and leave no gap. The paving joints fan out from the centre for depth. The ring
 * around the painted character ends 1 unit beside its start, because SVG draws nothing for an arc
 * whose ends coincide.
 */
export const lane = outdoors(
  '#241f4d',
  160,
  '#403d60',
  moon(360, -1180, 90, '#f6c9a0'),
  skyline(-400, 760, '#2f2c63'),
  ...[-500, 500].flatMap((x) => [160, -270].map((y) => stand(night(brickWall()), x, y, 1010))),
  rect(-1000, -730, 2000, 50, '#2a2742'),
  [word('拆', { font: 'brush', size: 220, color: '#d8d0e8' }), 430, -400],
  line('M430-550a150 150 0 1 0 1 0', '#d8d0e8', 12),
  rect(-1000, 160, 2000, 560, '#55517a') +
    line(
      many(9, (i) => `M${(i - 4) * 220} 160L${(i - 4) * 290} 720`),
      dark(0.2),
      8,
    ) +
    rect(-1000, 720, 2000, 40, '#7a769e'),
  oval(-330, 1300, 240, 76, '#2f2d4f') + line('M-470 1280H-190M-490 1320H-170', '#403d60', 14),
  oval(340, 1410, 170, 36, dark(0.5)),
  line('M-1000-1060Q0-860 1000-1120M-1000-1000Q0-780 1000-1030', SHADOW, 7),
  [night(missing), 10, -440, 250, -5],
);
export const withPhone = fromBehind.as({ arms: ['down', 'give'] });
export const rubbish = mix(
  420,
  200,
  oval(110, 130, 100, 70, '#2b2030'),
  path('M90 70L76 20L110 44L140 16L128 70z', '#2b2030'),
  oval(250, 150, 80, 50, '#3b4a58'),
  [emoji('canned-food'), 360, 160, 70, 70],
);
/**
 * `binAwake` repeats this green, so the sleeping and the waking bin look like the same one.
 */
const dustbin = bin('#3f8a78');
/**
 * The bear is painted before the bin and so seems to sink into it. The canvas matches `binAwake`,
 * which lets the two swap in place.
 */
export const binAsleep = mix(170, 230, [emoji('teddy-bear'), 110, 44, 56, 20], [dustbin, 85, 135]);
/**
 * Five teeth above and five below stay within the mouth's width: the lower row runs from 28 to 28
 * + 4 * 23 + 23 = 143, the mouth from 26 to 144. The lid follows and hides the roots of the upper
 * row.
 */
export const binAwake = mix(
  170,
  230,
  path('M26 90H144L130 224H40z', '#3f8a78') + path('M26 94L20 40H150L144 94z', '#5a1424'),
  many(5, (i) => path(`M${28 + i * 23} 95l11-20 12 20zM${24 + i * 25} 42l12 20 12-20z`, C.white)),
  rect(10, 18, 150, 28, '#3f8a78', 12) +
    oval(58, 20, 15, 15, '#ffe066') +
    oval(112, 20, 15, 15, '#ffe066') +
    oval(60, 20, 4, 10, C.night) +
    oval(110, 20, 4, 10, C.night),
  line('M86 84q26 30 6 66', C.rose, 22),
);
/**
 * The red stroke retraces the upper bend of the steel one and is wider, so it covers the metal as
 * a grip.
 */
export const tongs = mix(
  150,
  460,
  line('M50 440L92 130Q124 20 75 16Q26 20 58 130L100 440', '#c9cfdd', 18),
  line('M92 124Q124 20 75 16Q26 20 58 124', C.red, 22),
);
export const child = doll('boy', {
  wear: 'overalls',
  skin: SKINS.ghost,
  eyes: 'hollow',
  mood: 'sad',
  arms: ['point', 'down'],
});
/**
 * Keeps the hollow eyes and ghostly skin of `child`; only mood, arms and the returned bear change.
 */
export const gladChild = child.as({
  mood: 'happy',
  arms: ['hold', 'show'],
  holds: { right: [emoji('teddy-bear'), 100] },
});
export const colleague = doll('man', {
  hair: 'neat',
  on: ['square'],
  wear: 'shirt',
  skin: SKINS.pale,
  arms: ['give', 'down'],
});
/**
 * Two acts change his look. The first drops the glasses and replaces the offering arm with knife
 * and fork; the second needs nothing more than the name of an expression.
 */
export const colleagueLooks: PersonOptions = {
  acts: {
    daiji_yinxiao: {
      does: 'idle',
      mood: 'haunting',
      on: [],
      arms: ['show', 'show'],
      holds: { left: 'fork', right: 'knife' },
    },
    daiji_xiayitiao: 'frightened',
  },
};
export const lunchbox = mix(
  260,
  190,
  oval(84, 70, 52, 46, C.white),
  oval(176, 70, 52, 46, C.white),
  line('M84 30v20M176 30v20', C.lilac, 7),
  rect(10, 80, 240, 106, C.blue, 22),
  [print('早餐', 64, C.white), 130, 134],
);
export const cat = emoji('black-cat');
/**
 * The same cat, tilted and slightly smaller than the canvas to leave room for its cry, which is
 * painted over it.
 */
export const angryCat = mix(
  200,
  200,
  [cat, 100, 110, 180, -14],
  [word('喵！', { size: 64, color: C.yellow }), 140, 30],
);

// ---- Home, and a gate that was not there yesterday
export const gate = outdoors(
  '#35183f',
  120,
  '#463a5c',
  moon(-430, -1120, 120, '#f0907a'),
  skyline(-300, 800, '#43265a'),
  stand(night(house('#e8d0b8', { floors: 3, lit: 0.6 })), -500, -240, 400),
  rect(-1000, -380, 2000, 500, '#5b4668') + rect(-1000, -410, 2000, 50, '#2a2742'),
  rect(-690, -410, 380, 530, '#1a1428'),
  rect(150, -620, 620, 740, '#2a2742') +
    rect(210, -460, 500, 580, '#5a1424') +
    path('M210 120H710L1000 900H60z', 'rgba(255,70,70,0.14)'),
  [word('辛福小区', { font: 'brush', size: 110, color: '#f0907a' }), 460, -540],
  [whiteLantern(), 180, -330, 130],
  [whiteLantern(), 740, -330, 130],
  line(
    many(9, (i) => `M${(i - 4) * 200} 120L${(i - 4) * 420} 1650`) +
      many(4, (i) => `M-1000 ${260 + i * i * 90 + i * 140}H1000`),
    dark(0.16),
    8,
  ),
  rect(-84, -200, 28, 700, C.steel, 10) + oval(-70, 500, 70, 20, dark(0.5)) + oval(-300, 1260, 170, 36, dark(0.5)),
);
/**
 * The bright rectangle is 380 by 530, exactly the size of the dark opening in `gate`, with 30 to
 * spare on either side. Shown at its own size it fills that opening, and the light spills out
 * below.
 */
export const alley = mix(
  440,
  820,
  path('M30 530H410L440 820H0z', GLOW),
  rect(30, 0, 380, 530, '#f2cf73'),
  path('M30 530L180 300H260L410 530z', '#c99a5a'),
  stand(house(C.paper, { floors: 1, roof: 'gable', lit: 1 }), 220, 300, 200),
  [tag('小巷', C.jade, { font: 'text' }), 220, 440, 200],
);
/**
 * Each board carries four slanted stripes, 124 apart; the last reaches 10 + 372 + 110 = 492 and
 * stays within the 500. The label covers the gap between the boards.
 */
export const roadblock = mix(
  500,
  380,
  line('M90 60L50 370M410 60L450 370', C.silver, 26),
  ...[30, 190].map(
    (y) =>
      rect(0, y, 500, 110, C.white, 12) + many(4, (i) => path(`M${10 + i * 124} ${y + 110}l50-110h60l-50 110z`, C.red)),
  ),
  [tag('此路不通', C.navy, { font: 'text' }), 250, 165, 300],
);
export const pointer = mix(
  440,
  180,
  path('M0 20H330L440 90L330 160H0z', C.amber),
  line('M60 90H320M270 52l54 38-54 38', C.ink, 20),
);
export const homeSign = tag('回家路牌', C.blue, { font: 'text' });
/**
 * Drawn to look charming, with a wink and a rose; of the pale skin given to driver and colleague
 * he has a share too.
 */
export const boyfriend = doll('man', {
  hair: 'slick',
  wear: 'suit',
  colors: [C.white],
  skin: SKINS.pale,
  mood: 'wink',
  arms: ['give', 'show'],
  holds: { right: 'rose' },
});

// ---- The photo in the list, and the answer
export const cover = photo(
  '#2a1c4f',
  oval(196, 100, 66, 66, '#fbeec1'),
  rect(18, 196, 264, 48, '#403d60'),
  put(silhouette(werewolf, SHADOW), 200, 140, 96),
  stand(streetLamp(true), 44, 220, 56),
  stand(xixi.as({ mood: 'scared', arms: ['cheeks', 'cheeks'] }), 108, 244, 110),
);
/**
 * One row per step, a caption followed by the things to tap in their order; `\n` breaks the
 * caption. The rows reuse the level's own drawings, so a restyled prop also changes here. Apart
 * from the first, they follow the order of `rules`, and a change to one of the puzzles has to be
 * made in both places.
 */
export const answer = strip(
  ['先点桌上的守则\n看完点一下关上', ruleNote],
  ['黑车搭话时\n点远处路灯下的人影', blackCar, figure],
  ['别回头，点包\n再点喷雾', handbag(false), spray],
  ['点手机，看完关上\n再点右边的路', phone, tag('幸福小区', C.jade, { font: 'text' })],
  ['别碰垃圾桶\n点铁钳', binAsleep, tongs],
  ['别接早餐\n点墙头的猫', lunchbox, cat],
  ['十秒内依次点\n路牌、路障、小巷', homeSign, roadblock, alley],
);
