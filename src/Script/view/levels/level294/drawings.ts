/*
 * Draws the pictures of the level as vector art: people, doors, kitchen things, the whole flat,
 * the cover and the answer list. People are made once as dolls; as() gives the same person another
 * pose, mood or dress, and puppet() pairs clip names with what the figure does in them. mix() lays
 * its layers in order, each a piece of drawing or an art with its centre and, if given, its width
 * and turn. Several pictures that replace one another share one size, so that the swap does not
 * shift them.
 */
import {
  type Art,
  art,
  bin,
  bowl,
  bubble,
  C,
  clock,
  counter,
  cropped,
  dark,
  doll,
  door,
  emoji,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  path,
  photo,
  plant,
  print,
  puppet,
  type RoomStyle,
  rect,
  room,
  sink,
  smoke,
  sofa,
  stain,
  stove,
  table,
  tag,
  toilet,
  wok,
} from '#art/kit/index.ts';
import { at, on, shade } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { label, panorama } from '#script/view/kinds/PrefixItemScene/prefab.ts';

/** A slip of paper with words of 46. */
export const note = (words: string, color: string = C.butter): Art => {
  // The sheet grows with its words: letters of 200 by 50 get paper of 236 by 80, with their centre
  // at (118, 40).
  const letters = print(words, 46);
  return mix(letters.w + 36, letters.h + 30, rect(0, 0, letters.w + 36, letters.h + 30, color, 10), [
    letters,
    letters.w / 2 + 18,
    letters.h / 2 + 15,
  ]);
};
/**
 * The label gets 48 for each character, so 好饿… with three is 144 wide and 吃饱进冰箱 with five is 240,
 * still inside the 300 of the bubble.
 */
const thought = (words: string): Art =>
  mix(300, 170, oval(150, 66, 150, 66, C.white) + oval(110, 144, 16, 13, C.white) + oval(90, 163, 9, 7, C.white), [
    label(words),
    150,
    66,
    words.length * 48,
  ]);

// ---- Who is there
const man = doll('man', {
  hair: 'messy',
  wear: 'vest',
  on: ['stubble'],
  posture: 'sit',
  mood: 'asleep',
  arms: ['flop', 'flop'],
});
/**
 * A plain string names just the movement and leaves the doll as it is, asleep with flopped arms;
 * an object also changes mood or arms for that clip.
 */
export const husband = puppet(man, {
  shuijiao: 'sleep',
  aizou: { does: 'shake', mood: 'beaten' },
  zhengchang: { does: 'idle', mood: 'nervous', arms: ['lap', 'lap'] },
});
export const woman = doll('woman', {
  hair: 'wavy',
  wear: 'blazer',
  colors: [C.wine],
  arms: ['hip', 'down'],
  holds: { right: 'bag' },
});
export const wife = puppet(woman, {
  weixiao: { does: 'idle', mood: 'happy' },
  weixiao_shuohua: { does: 'talk', mood: 'happy' },
  shengqi: { does: 'idle', mood: 'angry' },
  shengqi_shuohua: { does: 'talk', mood: 'angry' },
});
const fan = doll('uncle', {
  hair: 'crew',
  on: ['glasses'],
  wear: 'checked',
  posture: 'sit',
  mood: 'love',
  facing: 'left',
  arms: ['lap', 'lap'],
});
export const heavyFriend = puppet(fan, { kan: 'idle', mihu: 'doze' });
const sleeper = doll('man', { hair: 'curly', wear: 'striped', mood: 'asleep' });
const curled = sleeper.as({ posture: 'sit', mood: 'hot', arms: ['cross', 'cross'] });
/**
 * One canvas of 560 by 430 serves all four, since they take turns at one place. The index is one
 * less than the number in the node name: poses[0] belongs to 点击朋友姿势1. The first two carry no
 * thought, because theirs comes from dreams as a picture of its own that can go while he sleeps
 * on.
 */
export const poses = [
  mix(560, 430, [lying(sleeper), 290, 290]),
  mix(560, 430, [lying(sleeper.as({ arms: ['cheer', 'cheer'] })), 270, 290, 450, 0, true]),
  mix(560, 430, [lying(sleeper.as({ arms: ['head', 'flop'] })), 290, 290], [thought('有点热…'), 230, 85, 260]),
  mix(560, 430, [curled, 170, 219], [thought('吃饱进冰箱'), 430, 110, 260]),
] as const;
/** What he dreams in the first two, until he has eaten. */
export const dreams = [thought('好饿…'), thought('糊的也吃')] as const;
export const chilled = curled.as({ mood: 'cold' });
export const son = doll('boy', { mood: 'happy', arms: ['down', 'wave'] });
export const stuck = cropped(mix(300, 330, [son.as({ mood: 'cry', arms: ['high', 'high'] }), 150, 196]));
export const dancer = doll('woman', {
  hair: 'long',
  hat: 'cat',
  wear: 'dress',
  colors: [C.rose],
  mood: 'wink',
  arms: ['hip', 'cheer'],
});

// ---- Upstairs
export const toiletDoor = mix(260, 500, [door(C.sky), 130, 250], [note('厕所', C.white), 130, 80, 110]);
export const cries = mix(
  300,
  420,
  [bubble('shout'), 150, 100, 280],
  [label('爸爸！', C.red), 160, 88, 170],
  oval(150, 396, 150, 22, '#83cbff'),
);
/**
 * As large as toiletDoor, 260 by 500, and shown at the same place once that one is open.
 */
export const closet = art(
  260,
  500,
  rect(0, 0, 260, 500, C.white, 8) +
    rect(14, 14, 232, 486, '#bfe6e0') +
    rect(14, 420, 232, 80, '#8fc4c0') +
    path('M14 14l34 24v440l-34 22z', C.sky),
);
export const seat = toilet();
/**
 * The layers come after the casing and so lie on it. A screen of 316 by 206 at (12, 12) leaves a
 * rim of 12 on each side of the 340 by 230 case.
 */
const monitor = (...screen: Parameters<typeof mix>[2][]): Art =>
  mix(
    340,
    280,
    rect(150, 220, 40, 50, C.steel) + rect(100, 264, 140, 16, C.steel, 8) + rect(0, 0, 340, 230, C.night, 16),
    ...screen,
  );
export const live = monitor(
  rect(12, 12, 316, 206, '#ff9fd0', 8),
  [dancer, 210, 114, 134],
  [emoji('musical-notes'), 74, 146, 70],
  rect(20, 22, 110, 54, C.red, 14),
  [label('直播', C.white), 75, 49, 88],
);
export const dead = monitor(rect(12, 12, 316, 206, '#4a4258', 8) + path('M120 12h70l-90 206H30z', light(0.08)));
/**
 * Holds neither dancer nor button: the prefab puts these on top as nodes of their own, the button
 * because it is tapped.
 */
export const stream = mix(
  560,
  520,
  rect(0, 0, 560, 520, C.night, 26) +
    rect(14, 14, 532, 492, '#ff9fd0', 16) +
    oval(280, 430, 190, 36, light(0.5)) +
    rect(14, 452, 532, 54, dark(0.6)),
  [label('榜一大哥“老公”送出跑车×99', C.yellow), 280, 479, 440],
);
export const off = mix(200, 100, rect(0, 0, 200, 100, C.red, 30), [label('关闭', C.white), 100, 50, 130]);
const casing = (sky: string): string =>
  rect(0, 0, 440, 420, C.white, 14) +
  rect(20, 20, 400, 380, sky) +
  path('M20 400V290h70v-50h80v90h70V200h90v110h90v90z', '#7f9fd0');
/**
 * The casing, centred at (280, 290), fills x from 60 to 500 and y from 80 to 500, so the two open
 * panes hang exactly on its sides.
 */
export const openWindow = mix(
  560,
  500,
  [art(440, 420, casing('#ffcf9a')), 280, 290],
  path('M60 80L0 50v450l60-10zM500 80l60-30v450l-60-10z', '#d8f1ff', { stroke: C.white, 'stroke-width': 12 }),
  [tag('朋友专用出口', C.jade), 280, 40, 360],
);
/**
 * Laid over openWindow, which the prefab shows 540 wide: 540 / 560 of 440 is 424, and the casing's
 * centre, 40 below the middle, comes to about -38. These are the numbers used there, and they
 * change with either canvas. The eight fingers form two groups of four, starting at x 90 and x
 * 268, on either side of the middle bar.
 */
export const shutWindow = art(
  440,
  420,
  casing('#cfe6f5') +
    rect(208, 0, 24, 420, C.white) +
    line('M60 150l80-90M270 190l110-120', light(0.7), 14) +
    many(8, (i) => rect(90 + i * 22 + (i > 3 ? 90 : 0), 376, 19, 40, C.skin, 9)),
);
export const mop = art(
  190,
  480,
  line('M95 10V350', C.blue, 18) +
    line(
      many(7, (i) => `M95 350Q${35 + i * 20} 380 ${17 + i * 26} 466`),
      C.paper,
      22,
    ) +
    rect(56, 330, 78, 36, C.red, 10),
);

// ---- Downstairs
const beer = (full: boolean): Art =>
  mix(
    100,
    260,
    path('M38 8h24v60q30 26 30 64v114q0 14-14 14H22q-14 0-14-14V132q0-38 30-64z', full ? C.green : '#7cc08a') +
      (full ? rect(32, 0, 36, 16, C.amber, 5) : '') +
      rect(8, 140, 84, 90, C.paper),
    [label(full ? '满' : '空', C.red), 50, 185, 66],
  );
export const [empty, full] = [beer(false), beer(true)];
export const fridge = mix(
  360,
  680,
  rect(0, 0, 360, 680, '#c9d6e6', 24) + rect(18, 18, 324, 226, '#eefaff', 14) + rect(18, 276, 324, 386, '#eefaff', 14),
  [label('少了\n一瓶', C.lilac), 180, 130, 110],
  [emoji('snowflake'), 180, 460, 130],
);
/**
 * The fridge is 680 high, and its doors of 260 and 416 leave a gap of 4. Handle and note are
 * placed by h, so one drawing serves both.
 */
export const fridgeDoor = (h: number, words: string): Art =>
  mix(360, h, rect(0, 0, 360, h, '#e9eff8', 24) + rect(322, h / 2 - 50, 16, 100, C.steel, 8), [
    note(words),
    164,
    h / 2,
    undefined,
    -4,
  ]);
export const pot = wok();
export const flames = mix(
  360,
  300,
  [smoke('#6b6478'), 190, 90, 190],
  [emoji('fire'), 90, 210, 170],
  [emoji('fire'), 180, 170, 250],
  [emoji('fire'), 270, 216, 150],
);
export const burnt = art(
  170,
  90,
  oval(85, 60, 85, 30, C.white) +
    many(6, (i) => oval(40 + i * 18, 46 - (i % 2) * 18, 24, 20, i % 2 ? '#3b2a2a' : '#5b3b2b')),
);
/**
 * The bowls keep their places in both stacks; the flag changes the colour of the top one and puts
 * either a stain or sparkles over them.
 */
const stack = (dirty: boolean): Art =>
  mix(
    220,
    200,
    line('M120 60L206 6M128 68L216 24', C.oak, 8),
    [bowl(), 110, 140, 180],
    [bowl(), 100, 104, 180, -6],
    [bowl(dirty ? '#a8743c' : C.white), 112, 68, 170, 7],
    dirty ? [stain('#a8743c'), 96, 130, 100] : [emoji('sparkles'), 180, 150, 80],
  );
export const [dirty, clean] = [stack(true), stack(false)];
export const slapper = mix(170, 380, line('M85 150V370', C.yellow, 18), [
  emoji('raised-hand-light', { '#ffd7c2': C.pink }),
  85,
  86,
  170,
]);
/**
 * Squashed to 0.44 of its height, the stain looks as if it lay flat: 150 units come to 66, the
 * height of the canvas.
 */
export const spill = (color: string, seed: number): Art =>
  art(200, 66, `<g transform="scale(1 0.44)">${stain(color, seed).svg}</g>`);
export const water = art(60, 130, line('M30 8v114', '#57bdf5', 26) + line('M24 20v60', light(0.7), 6));
export const dustbin = bin();

// ---- The flat, cut open
const storey = (x: number, w: number, bottom: number, h: number, floor: number, style: RoomStyle): string =>
  at(cropped(room({ w, h, edge: h - floor, ...style })), x, bottom + h / 2);
/**
 * The same two people dressed for the wedding: the empty on and holds take away his stubble and
 * her bag.
 */
const wedding = mix(
  300,
  200,
  rect(0, 0, 300, 200, C.oak, 10) + rect(14, 14, 272, 172, C.pink),
  [man.as({ posture: 'stand', wear: 'suit', on: [], mood: 'nervous' }), 104, 102, 104],
  [woman.as({ wear: 'bride', mood: 'smug', holds: {} }), 196, 102, 104],
);
/**
 * Here y goes up, with 0 at the foot of the upper storey, and later layers cover earlier ones. The
 * storey helper takes the middle in x but the bottom in y: 0 and a height of 860 put the middle of
 * the upper room at 430. The two lower rooms span x from -1200 to 260 and from 260 to 1200, so
 * they meet without a gap, and end at y -30. The strip from there to 0 is hidden by the walnut
 * beam, which runs from -44 to 12.
 */
export const flat = panorama(
  rect(-1200, 800, 2400, 850, '#ffcf9a') +
    many(12, (i) => rect(-1200 + i * 205, 900, 170, 260 + ((i * 137) % 280), '#e5a9a0')),
  storey(0, 2400, 0, 860, 170, { wall: '#cfd9f5', paper: 'stripes', ground: '#d9a871', floor: 'planks' }),
  storey(-470, 1460, -1650, 1620, 1020, { wall: '#bfe6d4', paper: 'tiles', ground: '#f0dfc0', floor: 'planks' }),
  storey(730, 940, -1650, 1620, 1020, { wall: '#ffe2b8', paper: 'dots', ground: '#f0dfc0', floor: 'planks' }),
  rect(-1200, -44, 2400, 56, C.walnut) + rect(-1200, -64, 2400, 20, dark()),
  rect(-1200, 850, 2400, 120, '#c9574b') + many(30, (i) => oval(-1160 + i * 80, 850, 40, 22, '#c9574b')),
  on(table(C.oak, 480, 220), -330, 110) + at(clock(6, 55), 130, 730, 150),
  on(counter(C.sky, 480), -540, -720, 480) + on(sink(), -540, -510, 300) + on(stove(false), -130, -720, 290),
  path('M290-790H1130L1190-1220H200z', '#e9a58e') + line('M320-820H1105L1155-1190H240z', C.paper, 10),
  oval(140, 70, 190, 46, C.wine) +
    oval(140, 78, 150, 30, 'none', { stroke: light(0.4), 'stroke-width': 6 }) +
    line('M380-50V-110', C.walnut, 8) +
    oval(380, -110, 14, 14, C.walnut),
  at(wedding, 1030, -200, 270),
  shade(170, -760, 220),
  shade(760, -740, 760) + on(sofa(C.jade), 760, -730, 760),
  shade(660, -1110, 660) + on(table(C.oak, 700, 200), 660, -1090) + path('M350-840H970l40-56H310z', '#eab070'),
  on(plant(), -1090, -1500, 260) + on(plant(), 1090, -1500, 260),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#ffe2b8',
  rect(0, 186, 300, 64, '#f0dfc0'),
  [door(C.oak, { open: true }), 240, 104, 96],
  [sofa(C.jade), 94, 176, 190],
  [man, 94, 140, 116],
  [woman.as({ mood: 'angry' }), 240, 140, 120],
);
/**
 * Ten lines for ten chores, but not one to one: the mop line covers both the table and the floor.
 */
export const answer = checklist(
  ['点开厕所门\n再点儿子', stuck],
  ['抓着火苗把锅\n拖到水龙头下', flames],
  ['糊菜拖给\n躺着的朋友', burnt],
  ['点到他坐起来\n塞进冰箱，关门', chilled],
  ['空瓶接满水\n放进冰箱，关门', full],
  ['脏碗拖到\n水龙头下', dirty],
  ['巴掌拍拖到\n老公脸上', slapper],
  ['点电脑\n再点关闭', live],
  ['长按楼上的朋友\n拖出窗户', fan],
  ['拖把擦桌和地\n点“收拾好了”', mop],
);
