/*
 * Draws the pictures of a level that shows one scene twice: a poor man's hut during a live stream,
 * and the studio around it once the camera is off. Shared pieces tie the halves together. One doll
 * is posed again for each state of the streamer, and the sack and the jug are functions whose
 * results differ by what is passed in. Larger pictures are mixed from smaller ones in fixed
 * coordinates, where later parts cover earlier ones, so the order of arguments matters as much as
 * the numbers.
 */
import {
  type Art,
  banknotes,
  bowl,
  C,
  centred,
  cobweb,
  cracks,
  dark,
  doll,
  type EmojiName,
  earthStove,
  emoji,
  fridge,
  HAIR,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  paperWindow,
  path,
  photo,
  print,
  puppet,
  put,
  rect,
  room,
  stamp,
  stand,
  stool,
  table,
  tag,
  vat,
  pennant as velvet,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

/** It always fills the screen's height: the longest phone shows 1328 of its width, which has everything. */
export const [WIDE, HIGH] = [1700, 3100];
/**
 * The wall colour and the crack colour come back in the studio's boards, so that the set is
 * recognised as this hut; change them in both places.
 */
const mudWall = (w: number, h: number, edge: number) =>
  room({
    w,
    h,
    edge,
    wall: '#d9b98c',
    paper: 'shabby',
    floor: 'earth',
    ground: '#8a6a55',
    skirt: '#a98663',
    ceiling: 'beams',
  });
/**
 * Gives a piece of markup as a string, which is why shadows are joined with + and passed as one
 * part. They are drawn before the things that stand on them, about 4 above the foot line: the
 * hut's stool stands at 880 and its shadow lies at 876.
 */
const shadow = (x: number, y: number, half: number) => oval(x, y, half, 28, dark(0.22));
/**
 * Four ears hang on one string, 96 apart at y 70, 166, 262 and 358, and lean by turns at 120 and
 * 150 degrees.
 */
const corn = mix(
  120,
  420,
  line('M60 0V400', C.walnut, 8),
  ...[0, 1, 2, 3].map((i): Part => [emoji('ear-of-corn'), 60, 70 + i * 96, 130, i % 2 ? 150 : 120]),
);

// ---- On air
/** As large as the largest screens show. */
export const hut = centred(
  2100,
  3800,
  [mudWall(2100, 3800, 1850), 0, 0],
  [paperWindow(), -400, -560, 420],
  [cracks('#8a6a55'), 60, -760, 300],
  [cobweb(), -700, -1100, 300],
  [corn, -90, -560, 130],
  path('M-590-380H-210L200 700H-380z', 'rgba(255,244,200,0.18)'),
  stand(earthStove(false), -690, 40, 460),
  stand(vat(false), 850, 520, 300),
  stand(emoji('rooster'), -500, 880, 240),
  shadow(-380, 600, 190) +
    shadow(170, 540, 170) +
    shadow(500, 80, 190) +
    shadow(510, 630, 170) +
    shadow(-500, 876, 100),
  shadow(-170, 876, 120) + shadow(330, 1126, 380),
  stand(stool(C.oak), -170, 880, 190),
  stand(bowl(C.butter), -170, 700, 130),
  stand(table(C.oak, 620, 220), 330, 1130, 720),
);
const style = { hair: 'bowl', hairColor: HAIR.blond, build: 'slim', wear: 'print', colors: [C.night] } as const;
/**
 * The base for the streamer on air and off duty, for the banned picture and for the cover; a
 * change in style reaches them together.
 */
const lad = doll('man', style);
export const streamer = puppet(lad.as({ mood: 'moved', arms: ['show', 'give'], holds: { left: 'microphone' } }), {
  daiji: 'idle',
  daiji_shuohua: 'talk',
});
export const offDuty = puppet(lad.as({ mood: 'smug', arms: ['hip', 'show'], holds: { right: 'milkTea' } }), {
  daiji_juben: 'idle',
  daiji_juben_shuohua: 'talk',
});
/**
 * The cousin further down wears the same rags in the same two colours, which shows that he and the
 * old man are one person.
 */
export const oldMan = doll('grandpa', {
  wear: 'rags',
  colors: ['#6f8fb8', C.navy],
  hair: 'messy',
  on: ['wrinkles', 'long'],
  mood: 'cry',
  arms: ['hold', 'hold'],
});

/**
 * Extra parts are drawn last, over the finished sack. Without them it is the rice, and the sand
 * adds a tear at the lower right.
 */
const sack = (...more: (Part | string)[]) =>
  mix(
    280,
    320,
    path('M70 10H210L190 56Q276 130 262 270Q258 312 210 312H70Q22 312 18 270Q4 130 90 56z', '#f1e6cc'),
    rect(84, 46, 112, 18, C.red, 8),
    oval(140, 180, 78, 78, C.red),
    [word('米', { color: C.white, size: 110 }), 140, 180],
    ...more,
  );
export const rice = sack();
/**
 * The colour given fills the whole body of the jug, so oil and tea differ by it alone; the label
 * stays the same.
 */
const jug = (inside: string, ...more: (Part | string)[]) =>
  mix(
    200,
    300,
    line('M140 50q56 0 40 80', C.red, 16),
    rect(70, 4, 60, 40, C.red, 8),
    path('M70 40H130L184 110V276Q184 296 164 296H36Q16 296 16 276V110z', inside),
    rect(30, 120, 14, 150, light(0.4), 7),
    rect(52, 150, 116, 100, C.paper, 10),
    [word('油', { size: 80, color: C.wine }), 110, 200],
    ...more,
  );
export const oil = jug(C.amber);
/**
 * The three bands are drawn from the bottom up, at y 150, 80 and 10. Being 76 high and 70 apart,
 * each covers the top 6 of nothing but its neighbour's edge, and the dots at 188 - i * 70 sit on
 * their middle lines.
 */
export const quilt = mix(
  360,
  230,
  many(
    3,
    (i) =>
      rect(6, 150 - i * 70, 348, 76, i % 2 ? C.jade : C.rose, 36) +
      many(5, (k) => oval(50 + k * 66, 188 - i * 70, 15, 15, k % 2 ? C.yellow : C.blush)),
  ),
  rect(164, 6, 32, 222, C.yellow),
);
/**
 * The red front is drawn over the notes from y 80 down, so they stick out at the top.
 */
export const envelope = mix(240, 310, [banknotes(), 120, 70, 230], rect(20, 80, 200, 226, C.red, 14), [
  word('壹万元', { size: 60, color: C.yellow }),
  120,
  200,
]);
export const newFridge = mix(250, 520, [fridge(), 125, 260], rect(110, 0, 30, 506, C.red), [
  emoji('ribbon'),
  125,
  170,
  170,
]);
/**
 * The kit's pennant is imported under the name velvet, because this export takes the name itself.
 */
export const pennant = velvet('人间大爱', C.wine, { w: 240, h: 400, size: 66, vertical: true, gap: 0 });

// ---- Off air: the hut is two boards in a warehouse.
const softbox = mix(
  300,
  900,
  line('M150 240V760L50 890M150 760L250 890', C.ink, 16),
  path('M20 20L280 70V250L20 300z', C.ink),
  path('M236 62L290 70V250L236 258z', '#fff6c9'),
);
/**
 * The window, the cracks and the corn are the hut's own pieces at a smaller size, set on a board
 * 860 wide. The path before the board is its floor, and the line from 250, -700 is a prop behind
 * it.
 */
export const studio = centred(
  WIDE,
  HIGH,
  [
    room({
      w: WIDE,
      h: HIGH,
      around: [320, 0],
      edge: 1280,
      wall: '#59627e',
      paper: 'bricks',
      floor: 'slabs',
      ground: '#7d84a0',
      ceiling: 'lights',
    }),
    0,
    0,
  ],
  line('M250-700L400-170', C.oak, 30),
  path('M-560-200H300L420 60H-680z', '#a98663'),
  [
    mix(860, 700, rect(0, 0, 860, 700, '#d9b98c') + rect(0, 0, 860, 60, C.walnut) + rect(840, 0, 20, 700, C.oak)),
    -130,
    -550,
  ],
  [paperWindow(), -330, -620, 280],
  [cracks('#8a6a55'), 130, -700, 220],
  [corn, -100, -640, 90],
  [tag('3号棚 · 穷人家', C.navy, { font: 'text' }), -130, -920, 440],
  stand(softbox, -690, -40, 250),
  path('M-570-760L100-300V-60L-570-540z', 'rgba(255,246,201,0.2)'),
  line('M-690-50Q-500 300-100 330T300 700Q330 900 800 860T1180 900', C.ink, 10),
  shadow(-470, 680, 150) +
    shadow(480, 506, 190) +
    shadow(40, 756, 120) +
    shadow(490, 1250, 150) +
    shadow(-200, 1226, 500),
  stand(table(C.navy, 760, 200), -200, 1230, 960),
  stand(stool(C.blue), 40, 760, 190),
);
/**
 * The tear and the heap lie over the sack. The seven grains go right in steps of 13 from x 190 to
 * 268, at three heights in turn.
 */
export const sand = sack(
  path('M196 230l30-24 14 34z', C.ink),
  path('M214 232Q250 250 256 290L300 318H150Q200 300 214 232z', '#c9964f'),
  many(7, (i) => oval(190 + i * 13, 308 - (i % 3) * 9, 3, 3, dark(0.5))),
);
/**
 * The jug stands with its foot on the lower edge at 350. The short line has the colour of its
 * filling, so the stream from the teapot and the tea in the jug match.
 */
export const tea = mix(
  330,
  350,
  stand(jug('#b8742c'), 110, 350),
  [emoji('teapot'), 236, 84, 190, -30, true],
  line('M140 96Q116 60 112 70', '#b8742c', 10),
);
/**
 * The box is drawn over the lower part of both bundles, which therefore peep out above y 110.
 */
export const playMoney = mix(
  320,
  280,
  [banknotes(), 110, 80, 190, -14],
  [banknotes(), 220, 76, 190, 16],
  rect(10, 110, 300, 166, '#d9a66b', 8),
  [print('练功券', 80, C.wine), 160, 192],
);
/**
 * The two doors are drawn apart so that they can come off. They share the width of 250, and their
 * heights of 170 and 340 make 510 of the 520 here.
 */
export const fridgeShell = mix(
  250,
  520,
  rect(0, 0, 250, 514, '#c3ccdb', 24) +
    rect(18, 20, 214, 476, '#5b4a48', 10) +
    rect(18, 190, 214, 10, C.steel) +
    rect(18, 350, 214, 10, C.steel),
  [cobweb(), 88, 90, 140],
  [emoji('brick'), 120, 296, 120],
  [emoji('rat'), 126, 436, 150],
);
/**
 * The strip is turned about its own upper left corner, so x and y stay where that corner is. The
 * doors use x -10, which lets the tape reach over their left edge.
 */
const tapeStrip = (x: number, y: number) => rect(x, y, 86, 30, '#d9b24f', 3, { transform: `rotate(-14 ${x} ${y})` });
export const upperDoor = mix(
  250,
  170,
  rect(0, 0, 250, 166, '#dfe7f2', 22),
  rect(200, 70, 14, 70, C.steel, 7),
  tapeStrip(-10, 60),
);
/**
 * The notice warns against holding and pulling slowly, which is the very gesture the answer strip
 * gives for the fridge.
 */
export const lowerDoor = mix(
  250,
  340,
  rect(0, 0, 250, 336, '#dfe7f2', 22),
  rect(200, 24, 14, 90, C.steel, 7),
  tapeStrip(-10, 40),
  tapeStrip(-10, 290),
  rect(8, 126, 234, 138, '#fff3a8', 6),
  [print('门快掉了\n别按住慢拉', 44, C.wine), 125, 195],
);
/**
 * The door seen lying down: same colour and tape, with a narrow back edge and a darker front edge
 * for its thickness.
 */
export const fallenDoor = mix(
  380,
  130,
  path('M70 0H330L380 110H0z', '#dfe7f2'),
  rect(0, 108, 380, 20, '#aab4c8', 6),
  tapeStrip(60, 60),
);
export const onion = mix(
  240,
  190,
  oval(120, 160, 118, 28, C.white),
  [emoji('onion'), 100, 84, 170],
  [emoji('droplet'), 204, 60, 60],
);
export const cousin = doll('man', {
  hair: 'spiky',
  wear: 'rags',
  colors: ['#6f8fb8', C.navy],
  mood: 'cheeky',
  arms: ['show', 'give'],
  holds: { left: 'drumstick' },
});
/**
 * The wooden stand comes first, then hair, strings and beard, so that the head form shows between
 * them.
 */
export const wig = mix(
  200,
  400,
  rect(92, 200, 16, 190, C.walnut) + oval(100, 386, 64, 14, C.walnut) + oval(100, 130, 72, 86, C.oak),
  path('M20 120Q0 10 100 8T180 120L160 84L140 110L110 76L76 108L46 80z', HAIR.white),
  line('M34 110V170M166 110V170', C.ink, 4),
  path('M30 160Q100 210 170 160Q166 260 100 296Q34 260 30 160z', HAIR.white),
  line('M80 210v46M120 210v46', C.lilac, 6),
);
/**
 * The lilac sheet is the same size, shifted by 10 and drawn first, so it shows as an edge at the
 * right and below.
 */
export const screenplay = mix(
  240,
  280,
  rect(10, 10, 226, 266, C.lilac, 8),
  rect(0, 0, 226, 266, C.paper, 8),
  [word('剧本', { size: 84, color: C.wine }), 113, 70],
  [print('第八场\n下跪，哭', 44), 113, 184],
);
export const phoneFarm = mix(
  380,
  400,
  rect(0, 0, 380, 380, C.ink, 12) + rect(30, 376, 24, 24, C.ink) + rect(326, 376, 24, 24, C.ink),
  ...Array.from({ length: 12 }, (_, i) => {
    // Four columns 88 apart and three rows 120 apart: i = 5 is column 1 of row 1, at 106, 136. The
    // last phone ends at 360, 364, inside the frame of 380.
    const [x, y] = [18 + (i % 4) * 88, 16 + Math.floor(i / 4) * 120];
    return (
      rect(x, y, 78, 108, '#c9f0ff', 10) + put(emoji(i % 2 ? 'loudly-crying-face' : 'thumbs-up'), x + 39, y + 54, 60)
    );
  }),
);
export const phone = mix(
  160,
  260,
  rect(0, 0, 160, 260, C.ink, 24),
  rect(12, 20, 136, 220, '#e9f2ea', 12),
  rect(24, 44, 84, 36, C.white, 10) + rect(52, 100, 84, 36, C.leaf, 10) + rect(24, 156, 100, 56, C.orange, 10),
  oval(146, 16, 22, 22, C.red),
);
export const director = doll('uncle', {
  hat: ['cap', C.navy],
  on: ['beard', 'sunglasses'],
  wear: 'jacket',
  arms: ['show', 'hip'],
  holds: { left: 'megaphone' },
});
export const directorTag = tag('导演', C.navy, { font: 'text' });

/**
 * The order counts. Rows 0 and 4 are printed in red by their index, and rows are 100 apart from y
 * 220, so the fifth is at 620 and a sixth at 720 would run into the green button that starts at
 * 700.
 */
const LEDGER = [
  ['礼物收入', '380000'],
  ['表弟片酬', '-200'],
  ['冰箱租金', '-30'],
  ['洋葱', '-2'],
  ['用于慈善', '0'],
] as const;
export const ledger = mix(
  520,
  880,
  rect(0, 0, 520, 880, C.ink, 56) + rect(22, 40, 476, 800, C.paper, 30) + rect(22, 40, 476, 110, C.orange, 30),
  [print('今日爱心账单', 50, C.white), 260, 96],
  ...LEDGER.flatMap(([what, sum], i): Part[] => {
    const color = i % 4 ? C.ink : C.red;
    // Parts are placed by their middle, so half the printed width is added on the left and taken
    // off on the right. A sum 80 wide is put at 426 and ends at 466, like the others.
    const [left, right] = [print(what, 42, color), print(sum, 46, color)];
    return [
      [left, 54 + left.w / 2, 220 + i * 100],
      [right, 466 - right.w / 2, 220 + i * 100],
    ];
  }),
  rect(54, 700, 412, 100, C.leaf, 24),
  [print('老板，跑车已订好', 42), 260, 750],
);
/**
 * The six lines from y 110 to 560 are bars over the blue picture and lie behind both figures; the
 * stamp comes later and lies on top.
 */
export const banned = mix(
  640,
  860,
  rect(0, 0, 640, 860, C.paper, 30) +
    rect(30, 30, 580, 600, C.sky, 16) +
    line(
      many(6, (i) => `M30 ${110 + i * 90}H610`),
      light(0.7),
      6,
    ),
  stand(doll('man', { wear: 'police', hat: 'police', mood: 'angry', arms: ['hip', 'point'] }), 170, 630, 330),
  stand(lad.as({ mood: 'sob', arms: ['hold', 'hold'] }), 450, 630, 330),
  [stamp('永久封禁'), 400, 120, 340, 8],
  [word('这回不用洋葱\n也哭出来了', { size: 70 }), 320, 742],
);

// ---- Over the stream
export const gift = (who: string, what: string, picture: EmojiName): Art => {
  // Both texts start at x 28 whatever their width. The plate does not grow with them, and the
  // picture begins at 280 - 42 = 238, so longer texts run under it.
  const [name, deed] = [print(who, 26, C.white), print(`送出 ${what} ×1`, 24, C.yellow)];
  return mix(
    330,
    84,
    rect(0, 4, 290, 76, 'rgba(202,11,74,0.85)', 38),
    [name, 28 + name.w / 2, 26],
    [deed, 28 + deed.w / 2, 58],
    [emoji(picture), 280, 42, 84],
  );
};
export const comment = (text: string): Art => {
  // The plate is fitted to the text with 12 on both sides: letters 200 wide give a plate of 224
  // with the text centred at 112. The canvas stays 340 wide, which leaves room for letters up to
  // 316.
  const letters = print(text, 23, C.white);
  return mix(340, 44, rect(0, 3, letters.w + 24, 38, dark(0.6), 19), [letters, 12 + letters.w / 2, 22]);
};
export const onAirSign = tag('● 直播中 10万+', C.red, { font: 'text' });

// ---- The photo in the list, and the answer
export const cover = photo(
  '#d9b98c',
  stand(oldMan, 214, 240, 120),
  stand(lad.as({ mood: 'wink', arms: ['thumb', 'give'] }), 104, 244, 136),
  [tag('● 直播中', C.red, { font: 'text' }), 220, 44, 104],
);
/**
 * The pictures beside a step are the same drawings the level uses, so a redrawn thing changes here
 * as well.
 */
export const answer = strip(
  ['直播里：大米、食用油\n棉被', rice, oil, quilt],
  ['红包、新冰箱、锦旗', envelope, newFridge, pennant],
  ['下播后：沙子、茶水\n练功券、洋葱', sand, tea, playMoney, onion],
  ['假发、剧本\n一墙的手机', wig, screenplay, phoneFarm],
  ['点桌上的手机\n看完再点一下', phone, ledger],
  ['按住冰箱两秒再拉开\n门掉了再点冰箱', lowerDoor, fridgeShell],
);
