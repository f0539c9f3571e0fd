/*
 * Draws the corridor with its queue, the washroom with three stalls, the women in them, and the
 * props with what comes of using them. The three sitters are dolls with clips, whose names tie
 * them to the level's data; the same dolls, put on their feet, return in the afterimage and the
 * wreck. Things that change state, such as pipe, cable and monitor, are pairs of equal size, so
 * that one drawing can take the place of the other. Corridor and washroom are written about their
 * middle and then moved onto the sheet.
 */
import {
  type Art,
  art,
  C,
  type Clip,
  clip,
  type Doll,
  dark,
  doll,
  emoji,
  faded,
  HAIR,
  light,
  line,
  many,
  massageGun,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  room,
  silhouette,
  stand,
  landlady as tenantsTerror,
  toilet,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

/**
 * The sheet of both corridor and washroom; the pipes take their width from it as well.
 */
const [W, H] = [2100, 3500];
const PIPE = '#8d93a8';
/** The middles of the stalls. */
export const STALLS = [-630, -160, 310] as const;

// ---- Who is there
export const heroine = doll('woman', {
  hair: 'ponytail',
  wear: 'blazer',
  colors: [C.blue],
  mood: 'hot',
  arms: ['carry', 'show'],
});
const beauty = doll('woman', {
  hair: 'wavy',
  hairColor: HAIR.red,
  hat: 'bow',
  wear: 'dress',
  colors: [C.pink],
  on: ['rouge'],
  posture: 'sit',
  mood: 'smug',
  arms: ['show', 'chin'],
  holds: { left: [emoji('mirror'), 96, 0, 0.5, 0.9], right: [emoji('lipstick'), 56, 0, 0.5, 0.8] },
});
/**
 * Starts from the kit's landlady and changes just her posture, mood and hands.
 */
const landlady = tenantsTerror.as({
  posture: 'sit',
  mood: 'hungry',
  arms: ['carry', 'show'],
  holds: { left: [emoji('steaming-bowl'), 110, 0, 0.5, 0.7], right: 'chopsticks' },
});
const gamer = doll('woman', {
  hair: 'bob',
  hairColor: C.violet,
  hat: 'headphones',
  wear: 'hoodie',
  colors: [C.jade],
  posture: 'sit',
  mood: 'angry',
  arms: ['hold', 'hold'],
  holds: { right: [emoji('video-game'), 100, 0, 0.7, 0.5] },
});
/**
 * Makes the two umbrella clips of a sitter, the first name for silence and the second for talking.
 * The left arm and what it holds are kept, while the right arm goes up and the umbrella takes the
 * place of what was in that hand: the landlady keeps her bowl and loses her chopsticks. The gamer
 * has nothing listed for the left hand, which simply stays undefined.
 */
const sheltered = ([rests, talks]: [string, string], who: Doll): Record<string, Clip> => {
  const look = {
    arms: [who.look.arms[0], 'high'],
    holds: { left: who.look.holds.left, right: [emoji('umbrella'), 270, -16, 0.5, 0.9] },
  } satisfies Partial<Doll['look']>;
  // The names must agree with those under `umbrella` in the level's data, where the gamer's are
  // the other way round: `daiji_dasan`.
  return { [rests]: { does: 'idle', ...look }, [talks]: { does: 'talk', ...look } };
};
const idling = { daiji: 'idle', daiji_shuohua: 'talk' } as const;
const note: Doll['look']['holds'] = { right: [emoji('musical-notes'), 110, 0, 0.2, 1] };
/**
 * Pairs a doll in its resting look with its clips by name; a clip states its motion and whatever
 * differs from that look. The clips named under `live` in the data must exist here too:
 * `zhibo_shuohua` for the landlady, `daiji_shuohua` for the other two.
 */
export const idlers: Record<'beauty' | 'landlady' | 'gamer', [Doll, Record<string, Clip>]> = {
  beauty: [
    beauty,
    {
      ...idling,
      ...sheltered(['dasan_daiji', 'dasan_shuohua'], beauty),
      chandou_daiji: { does: 'shake', mood: 'dizzy' },
      fengnv_daiji: { does: 'rage', hair: 'messy', holds: {} },
      chuikoushao_daiji: { does: 'swing', hair: 'messy', mood: 'kiss', holds: note },
    },
  ],
  landlady: [
    landlady,
    {
      ...idling,
      ...sheltered(['dasan_daiji', 'dasan_shuohua'], landlady),
      zhibo_shuohua: { does: 'talk', mood: 'happy' },
      jialaoshu: { does: 'eat', mood: 'greedy', arms: landlady.look.arms },
    },
  ],
  gamer: [gamer, { ...idling, ...sheltered(['daiji_dasan', 'daiji_dasan_shuohua'], gamer) }],
};

// ---- The corridor and the washroom, drawn from the middle of the scene, y down
const ladies = mix(
  420,
  150,
  rect(0, 0, 420, 150, C.rose, 24),
  [emoji('womens-room'), 76, 75, 110],
  [word('洗手间', { size: 84, color: C.white }), 272, 78],
);
/**
 * The last three values are the place relative to the middle and the width. The rows go from far
 * to near, y from -140 to 560 and width from 250 to 420, so that nearer women cover those behind;
 * a new one belongs at her place in this order. The first four show their backs, the rest turn
 * round, angry and gloomy by turns.
 */
const queue = (
  [
    ['bun', 'coat', C.oak, 20, -140, 250],
    ['long', 'sweater', C.jade, -170, -60, 280],
    ['bob', 'blazer', C.plum, 200, 20, 300],
    ['perm', 'floral', C.yellow, -30, 170, 330],
    ['plait', 'shirt', C.sky, -340, 300, 360],
    ['wavy', 'dress', C.orange, 400, 340, 370],
    ['bun', 'sweater', C.violet, 130, 440, 400],
    ['bob', 'coat', C.mint, -620, 520, 410],
    ['curly', 'hoodie', C.rose, 650, 560, 420],
  ] as const
).map(
  ([hair, wear, color, x, y, width], i): Part =>
    stand(
      doll('woman', {
        hair,
        wear,
        colors: [color],
        ...(i < 4 ? { facing: 'back' } : { mood: i % 2 ? 'angry' : 'gloomy', arms: ['cross', 'cross'] }),
      }),
      W / 2 + x,
      H / 2 + y + 200,
      width,
    ),
);
/**
 * The walls are written about the middle and moved by half the sheet. The queue has that half
 * added already and therefore stays outside `move`.
 */
export const corridor = mix(
  W,
  H,
  move(
    rect(-1050, -1750, W, H, '#e9e4f4') +
      path('M-1050-1750L-400-800V0L-1050 900zM1050-1750L400-800V0L1050 900z', '#f6c9a8') +
      rect(-400, -800, 800, 800, '#ffe3c4') +
      path('M-400 0H400L1050 900V1750H-1050V900z', '#a9b8d6') +
      line('M-130 0L-900 1750M130 0L900 1750M-540 200H540M-790 540H790M-1050 1050H1050', light(0.35), 8) +
      path('M-140-900H140L180-990H-180zM-220-1130H220L290-1290H-290z', C.white) +
      path('M-520-620L-740-800V470L-520 166zM520-620L740-800V470L520 166z', C.wood) +
      rect(-230, -560, 460, 560, C.white, 10) +
      rect(-206, -536, 412, 536, '#7fcfc8') +
      put(ladies, 0, -670, 440),
    W / 2,
    H / 2,
  ),
  ...queue,
);
export const pushIn = mix(
  460,
  280,
  [emoji('backhand-index-pointing-up-light'), 230, 80, 160],
  [word('点一下，挤进去', { size: 62, color: C.white, edge: [C.wine, 10] }), 230, 220],
);
/** Each has made herself at home. */
const BELONGINGS = [
  ['lotion-bottle', 'nail-polish', 'lipstick'],
  ['hot-pepper', 'pot-of-food', 'key'],
  ['trophy', 'cup-with-straw', 'joystick'],
] as const;
/**
 * A shelf with three things on it, 116 apart and centred on the stall. At 100 in size and -490 in
 * height they stand on the board, whose top is at -440. A stall without belongings gets an empty
 * shelf.
 */
const homely = (x: number, i: number) =>
  rect(x - 180, -440, 360, 18, C.wood, 6) +
  (BELONGINGS[i] ?? []).map((thing, k) => put(emoji(thing), x + (k - 1) * 116, -490, 100)).join('');
/**
 * `x` is the middle of the stall and `i` picks its colour, so a further stall needs a further
 * colour. The third toilet stands 60 more to the left, leaving room on the right, where the
 * washroom adds a board from 370 to 526.
 */
const stall = (x: number, i: number) =>
  rect(x - 220, -620, 440, 1020, ['#ffe1e8', '#fff0c9', '#dcd8f7'][i] as string) +
  rect(x - 220, 290, 440, 110, dark(0.13)) +
  put(toilet(), x - (i === 2 ? 60 : 0), 130, 350) +
  homely(x, i);
const threat = mix(330, 170, rect(0, 0, 330, 170, C.butter, 8), [print('谁敢动我\n我就吹哨', 66, C.wine), 165, 85]);
/**
 * Three stalls need four partitions. The stalls are 440 wide and 470 apart, which leaves gaps of
 * 30; partitions 38 wide cover a gap with 4 to spare on either side. The first begins at -884 and
 * the last ends at 564, just where the beam above them does. Whoever moves `STALLS` must move
 * these numbers along.
 */
export const washroom = mix(
  W,
  H,
  room({
    w: W,
    h: H,
    edge: 2150,
    wall: '#9fd9d3',
    paper: 'tiles',
    ground: '#bccbe4',
    floor: 'tiles',
    ceiling: 'lights',
  }).svg,
  move(
    STALLS.map(stall).join('') +
      many(4, (i) => rect(-884 + i * 470, -640, 38, 1070, '#5f8f9c', 8)) +
      rect(-884, -660, 1448, 44, '#5f8f9c', 10) +
      rect(370, 96, 156, 20, C.walnut, 6) +
      rect(400, 316, 70, 56, C.white, 10) +
      put(word('严禁烟火  严禁吹哨', { size: 84, color: C.wine }), -160, -718) +
      put(threat, STALLS[0], -308, 330, -4) +
      put(emoji('potted-plant'), 760, 290, 300),
    W / 2,
    H / 2,
  ),
);
/**
 * Its width is the clear space between two partitions, for instance from -846 to -414.
 */
export const door = art(
  432,
  990,
  rect(0, 0, 432, 990, '#f58aa3', 14) +
    rect(36, 40, 360, 910, light(0.16), 12) +
    rect(116, 250, 200, 100, C.red, 18) +
    put(word('有人', { size: 70, color: C.white }), 216, 302) +
    oval(380, 520, 26, 26, C.silver) +
    many(4, (i) => rect(110, 780 + i * 36, 212, 14, dark(0.16), 7)),
);
/**
 * A length of pipe between two x positions, so that the whole pipe is one call and the burst one
 * two.
 */
const tube = (from: number, to: number) =>
  rect(from, 50, to - from, 70, PIPE) + rect(from, 62, to - from, 14, light(0.4));
/**
 * At 130, 730, 1330 and 1930, clear of the hole between 990 and 1110, so both pipes can share
 * them.
 */
const flanges = many(4, (i) => rect(130 + i * 600, 36, 40, 98, '#6d7388', 8));
export const pipe = art(
  W,
  200,
  tube(0, W) +
    flanges +
    line('M1050 52l-22 26 30 14-16 26', C.night, 9) +
    path('M1044 130q28 44 0 52q-28-8 0-52', C.blue),
);
/**
 * The hole is centred on 1050, where `pipe` has its crack, and the sheet is the same, so the break
 * appears in the right spot when one replaces the other.
 */
export const burstPipe = art(
  W,
  200,
  tube(0, 990) +
    tube(1110, W) +
    flanges +
    path('M990 50l40 10-24 20 30 18-46 22zM1110 50l-36 16 20 18-28 20 44 16z', PIPE),
);
/**
 * Nine jets leave one point and fan out on both sides, their ends from 23 to 727 across the 750.
 * The remainder by 3 makes them end at 590, 520 or 450, which keeps the lower edge ragged.
 */
export const spray = art(
  750,
  600,
  line(
    many(
      9,
      (i) => `M375 10Q${375 + (i - 4) * 76} ${30 + Math.abs(i - 4) * 2} ${375 + (i - 4) * 88} ${590 - (i % 3) * 70}`,
    ),
    'rgba(70,175,245,0.7)',
    11,
    { 'stroke-dasharray': '34 30' },
  ),
);
export const cable = art(160, 240, line('M90 0Q150 70 70 120T70 236', C.ink, 14));
/**
 * It keeps the size and both end points of `cable`, so the ends stay put when the wire is cut.
 */
export const cutCable = art(
  160,
  240,
  line('M90 0Q130 40 120 84M30 160Q20 200 70 236', C.ink, 14) + put(emoji('high-voltage'), 76, 124, 70),
);
export const blade = art(
  240,
  240,
  path('M120 106L6 122 120 134z', C.silver) + line('M120 120L166 130M196 112a28 26 0 1 0 .1 0', C.red, 14),
);
/**
 * The flip sends y below zero and the shift by 240, the height of the sheet, brings it back. The
 * middle at 120 stays in place, so both halves turn about the same point.
 */
export const otherBlade = art(240, 240, `<g transform="translate(0 240) scale(1 -1)">${blade.svg}</g>`);
/**
 * Both monitors share this frame and differ in colour and picture alone.
 */
const screen = (color: string, shows: Art) =>
  mix(
    200,
    190,
    rect(0, 0, 200, 150, C.ink, 12),
    rect(10, 10, 180, 130, color, 6),
    [shows, 100, 75, 110],
    rect(84, 150, 32, 28, C.ink),
    rect(50, 174, 100, 16, C.ink, 6),
  );
export const monitor = screen(C.blue, emoji('crossed-swords'));
export const deadMonitor = screen(C.navy, word('失败', { color: C.red }));
export const folded = mix(
  300,
  210,
  rect(0, 0, 300, 210, C.paper, 6),
  [word('打工日报', { size: 58, color: C.red, font: 'brush' }), 150, 44],
  rect(20, 86, 100, 100, C.sky),
  [emoji('toilet'), 70, 136, 80],
  line(
    many(4, (i) => `M140 ${96 + i * 27}H278`),
    C.lilac,
    10,
  ),
);
export const newspaper = mix(
  620,
  800,
  rect(0, 0, 620, 800, C.paper, 8),
  [word('打工日报', { size: 96, color: C.red, font: 'brush' }), 310, 76],
  rect(30, 140, 560, 6, C.ink),
  [print('某员工带薪上厕所6小时\n被老板开除', 50, C.ink, { gap: 0.25 }), 310, 230],
  rect(30, 320, 560, 330, C.lilac),
  [toilet(), 160, 500, 170],
  [doll('man', { wear: 'shirt', posture: 'sit', mood: 'sob' }), 160, 466, 200],
  [doll('uncle', { wear: 'suit', mood: 'furious', arms: ['point', 'hip'] }), 440, 484, 214],
  [print('该员工表示：不到六点，绝不出来。', 34), 310, 720],
);
/** Her watch, seen through a magnifying glass. */
export const watch = (time: string) =>
  mix(
    420,
    380,
    path('M0 170L110 120V240z', C.white),
    oval(232, 190, 186, 186, C.white),
    clip(
      oval(232, 190, 172, 172, '#000'),
      rect(0, 0, 420, 380, C.butter) + rect(0, 96, 420, 190, C.shade) + rect(162, 70, 140, 240, C.rose, 20),
    ),
    rect(102, 118, 260, 146, C.ink, 34),
    rect(118, 134, 228, 114, '#c6f2cf', 20),
    [word(time, { size: 80, font: 'digits' }), 232, 188],
  );
/**
 * The watch is drawn at the same 420 by 380, so its svg fits without being moved. The label is
 * centred on 232, the middle of the glass.
 */
export const toHold = mix(420, 380, watch('12:59').svg, rect(112, 304, 240, 66, C.wine, 33), [
  word('按住不放', { size: 50, color: C.white }),
  232,
  337,
]);
export const windUp = mix(260, 300, path('M130 6L240 130H176V296H84V130H20z', C.orange), [
  word('快进', { size: 66, color: C.white, vertical: true }),
  130,
  180,
]);
/**
 * The dial has just the two dots of the colon, 34 above and below its middle at 450; no digits are
 * part of the drawing.
 */
export const bigWatch = mix(
  560,
  900,
  rect(150, 0, 260, 900, C.rose, 50),
  rect(0, 270, 560, 360, C.ink, 80),
  rect(36, 306, 488, 288, '#c6f2cf', 50),
  oval(280, 416, 13, 13, C.ink),
  oval(280, 484, 13, 13, C.ink),
);

// ---- The props, and what comes of them
const mouse = emoji('rat');
export const runningMouse = mix(180, 180, [mouse, 90, 90, 180, 0, true]);
export const rocket = art(
  110,
  260,
  line('M72 120V256', C.oak, 8) +
    path('M34 170q-16 44 20 76q30-34 20-76z', C.orange) +
    rect(26, 60, 58, 112, C.red, 6) +
    rect(26, 96, 58, 22, C.yellow) +
    path('M12 66L55 2 98 66z', C.yellow),
);
export const hammer = emoji('hammer');
const ringLight = art(
  120,
  130,
  line('M60 70V104L30 126M60 104L90 126', C.ink, 8) +
    line('M60 8a36 36 0 1 0 .1 0', C.yellow, 14) +
    rect(47, 22, 26, 44, C.ink, 5) +
    rect(51, 27, 18, 32, C.sky, 2),
);
export const gun = massageGun(C.blue);
/**
 * The keys are the names of the props, and their number must match the tray's places.
 */
export const props = {
  老鼠: mouse,
  窜天猴: mix(220, 220, [rocket, 110, 110, 108, 35]),
  锤子: hammer,
  直播架: ringLight,
  筋膜枪: gun,
  剪刀: emoji('scissors'),
};
/**
 * Six places for the six props, 116 apart. The last ends at 715, which leaves 25 at the right as
 * at the left.
 */
export const tray = art(
  740,
  160,
  rect(0, 0, 740, 160, '#5f8f9c', 28) + many(6, (i) => rect(25 + i * 116, 10, 110, 140, C.paper, 18)),
);
/**
 * The bubbles wind downwards in a widening spiral and shrink by 1 each time, so `count` has to
 * stay small: bubble i reaches down to 66 + 8i, which passes the sheet's 170 from i = 14, and its
 * radius would be 0 at i = 26.
 */
export const foam = (count: number) =>
  art(
    200,
    170,
    many(count, (i) =>
      oval(100 + Math.cos(i * 2.4) * i * 7, 40 + i * 9, 26 - i, 26 - i, C.white, { stroke: C.sky, 'stroke-width': 4 }),
    ),
  );
/**
 * The frame is an outline with an open middle, so what lies behind shows through. The hearts rise
 * in a zigzag and shrink from 80 to 60.
 */
export const liveFrame = mix(
  480,
  900,
  line('M60 12H420q48 0 48 48V840q0 48-48 48H60q-48 0-48-48V60q0-48 48-48', C.night, 22),
  rect(44, 756, 230, 84, C.rose, 42),
  [word('直播中', { size: 56, color: C.white }), 160, 800],
  many(3, (i) => put(emoji('red-heart'), 400 - (i % 2) * 30, 810 - i * 90, 80 - i * 10)),
);
/**
 * The sitters on their feet with empty hands, for the two pictures in which they have left their
 * stalls.
 */
const standing = [beauty, landlady, gamer].map((who) =>
  who.as({ posture: 'stand', holds: {}, arms: ['cheer', 'cheer'] }),
);
export const afterimage = mix(
  750,
  330,
  ...standing.map((who, i): Part => [faded(silhouette(who, C.navy), 0.5), 150 + i * 230, 165, 210, 18]),
  line(
    many(6, (i) => `M${(i * 137) % 520} ${50 + i * 48}h200`),
    C.white,
    7,
  ),
);
/**
 * Seven waves of 150 make 1050, and the fill goes down to 1750, exactly the sheet of `wreck`. A
 * change to that size must be made here too.
 */
const wave = (y: number, color: string) => path(`M0 ${y}${many(7, () => 'q40-34 75 0t75 0')}V1750H0z`, color);
/**
 * The order of the layers sinks the four women into the flood: the back wave begins at 760, they
 * stand at 900 and 950, and the front wave at 1010 covers them from below. The paper rolls come
 * last and float on top.
 */
export const wreck = mix(
  1050,
  1750,
  rect(0, 0, 1050, 1750, '#5c5470'),
  [door, 220, 680, 160, -34],
  [toilet(), 720, 620, 190, 150],
  wave(760, '#b98f4e'),
  ...[...standing, heroine].map(
    (who, i): Part => [
      who.as({ hair: 'afro', hat: null, on: ['soot'], mood: 'speechless', arms: ['down', 'down'] }),
      200 + i * 178,
      900 + (i % 2) * 50,
      230,
    ],
  ),
  wave(1010, '#a67a3c'),
  many(4, (i) => put(emoji('roll-of-paper'), 170 + i * 190, 1130 + (i % 2) * 110, 100, i * 40)),
  line(
    many(8, (i) => `M${90 + ((i * 290) % 760)} ${1090 + i * 34}q24-14 48 0t48 0`),
    light(0.25),
    7,
  ),
  [word('这下谁也别上了', { size: 76, color: C.white }), 450, 450],
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#9fd9d3',
  rect(0, 200, 300, 50, '#e7ecf5'),
  [door, 60, 116, 78],
  [door, 150, 116, 78],
  [door, 240, 116, 78],
  [heroine.as({ arms: ['carry', 'carry'] }), 108, 178, 124],
);
/**
 * The panels follow the order of play: first the way in from the corridor, then the watch that is
 * held and pulled up.
 */
export const answer = strip(
  ['点一下走廊\n挤进洗手间', ladies],
  ['按住手表一秒不放\n再往上拖，快进到下班', toHold, windUp],
);
