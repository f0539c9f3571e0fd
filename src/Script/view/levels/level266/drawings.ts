/*
 * Draws the flat of level 266, the people in it, the places for money and the close-ups. The sizes
 * are tied to the prefab: lids, doors and gaps are placed there by numbers that fit these
 * canvases, so a changed canvas needs a changed place. Several drawings come in states, such as
 * whole and cut, which share one canvas so that swapping them moves nothing. money, gap and
 * streamer are reused inside other drawings, and a change to them shows in many places.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  slipper as houseSlipper,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  picture,
  put,
  rect,
  room,
  toilet,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { bedstead, gapFor, mattress } from '#script/view/kinds/TidyUp/drawings.ts';
import { ROOM, says } from '#script/view/kinds/TidyUp/prefab.ts';
import type { chores } from './data.ts';

/**
 * The room, the cover and the cracked plaster in the prefab share this colour; with another, the
 * plaster would stand out from the wall around it.
 */
export const WALL = '#cfe3ef';
/**
 * The four cushions are 143 wide and start 151 apart, which leaves seams of 8. The last ends at
 * 658, inside the headboard's edge at 690.
 */
export const bed = bedstead(
  C.oak,
  rect(30, 0, 660, 230, C.oak, 60) + many(4, (i) => rect(62 + i * 151, 30, 143, 150, light(0.2), 30)),
);
const white = (words: string) => word(words, { color: C.white });

// ---- The money, and where it can go
export const money = mix(
  120,
  70,
  rect(0, 20, 120, 48, '#e0607a', 6),
  line('M4 52H116M4 60H116', light(0.6), 3),
  rect(0, 0, 120, 46, '#ff9aa8', 6),
  rect(46, 0, 28, 68, C.paper),
  [word('¥', { color: C.wine, font: 'text' }), 60, 24, 24],
  oval(22, 23, 11, 11, light(0.5)),
  oval(98, 23, 11, 11, light(0.5)),
);
/** Where a stack would fit. */
export const gap = gapFor(money, 'M5 5H115V63H5z');
const rind = (shape: string) => path(shape, '#3f9c3a');
export const melon = art(
  190,
  150,
  oval(95, 78, 92, 70, '#3f9c3a') + line('M95 10V146M60 16Q26 78 60 140M130 16Q164 78 130 140', '#1f6a2a', 11),
);
export const halfMelon = art(
  190,
  150,
  rind('M3 78Q10 148 95 148T187 78z') + oval(95, 78, 92, 28, '#dff5c8') + oval(95, 78, 80, 21, C.rose),
);
/**
 * This upper half is as wide as the whole melon and the lower half, 190, and the prefab shows the
 * three at 200, so the halves fit each other.
 */
export const melonTop = art(
  190,
  120,
  rind('M3 96Q10 22 95 22T187 96z') +
    line('M95 26V94M62 32Q42 60 42 94M128 32Q148 60 148 94', '#1f6a2a', 11) +
    rect(3, 90, 184, 14, C.rose, 7),
);
export const knife = art(
  260,
  120,
  path('M170 34H20Q4 60 30 88H170z', '#dfe7f2') + line('M34 80H166', C.white, 7) + rect(166, 36, 90, 32, C.walnut, 12),
);
/** How the knife gets under the floor. */
export const knifeGap = gapFor(knife, 'M170 34H20Q4 60 30 88H170V68H256V36H170z');
/**
 * The contents are drawn after the window and before the label, so they cover the first and never
 * the second.
 */
const pack = (inside: string) =>
  mix(190, 140, rect(0, 0, 190, 140, C.navy, 14), rect(10, 10, 170, 82, '#e8eef8', 8), inside, [
    white('过期羊肉卷'),
    95,
    116,
    170,
  ]);
const roll = (x: number, y: number): string =>
  oval(x, y, 19, 18, C.pink) + line(`M${x} ${y}q10-2 6 8q-14 6-16-8q4-14 18-8`, C.white, 4);
/**
 * Eight rolls lie in two rows of four. Roll 5, for example, has column 1 and row 1, which puts it
 * at 75, 70. The lower row ends at y 88, just above the window's edge at 92.
 */
export const mutton = pack(many(8, (i) => roll(35 + (i % 4) * 40, 32 + Math.floor(i / 4) * 38)));
export const emptyPack = pack('');
/** Its toes to the left, and whatever lies on its sole. */
const slipper = (...onSole: (Part | string)[]): Art => mix(230, 120, [houseSlipper(), 115, 60, 104, -90], ...onSole);
const slit = rect(136, 50, 68, 20, C.night, 8);
/**
 * Both slippers use these states. The dashed seam at y 60 shows where the knife can cut, and the
 * slit opens around the same height. In the last state the money comes after the slit and so lies
 * over it; the wife also holds up that picture when she finds it.
 */
export const slippers = {
  整: slipper(line('M122 60H170', dark(0.45), 5, { 'stroke-dasharray': '9 7' })),
  开: slipper(slit),
  有钱: slipper(slit, [money, 170, 52, 84]),
};
/**
 * The plate is tilted by 3 degrees around its own centre, a hint that it is loose. The orange
 * arrow points left, the way in which it has to be swiped.
 */
export const socket = art(
  124,
  124,
  rect(0, 0, 124, 124, C.white, 14, { transform: 'rotate(3 62 62)' }) +
    line('M48 28v18M76 28v18M62 66v14M42 86l8 14M82 86l-8 14', C.ink, 7) +
    line('M24 50l-12 12 12 12', C.orange, 7),
);
export const recess = art(116, 112, rect(0, 0, 116, 112, '#3b2a45', 8));
/**
 * The knife's outline is laid over the left side of this board in the prefab, to show where to
 * pry.
 */
export const board = art(
  300,
  150,
  path('M26 0H274L300 150H0z', '#b98552') +
    line('M18 50H282M9 100H291', dark(0.18), 4) +
    path('M0 150L26 0H38L16 140H298L300 150z', dark(0.4)),
);
/**
 * The blue strip at the top is the open tank. In the prefab the lid lies over it, and over the
 * stack hidden there, until it is taken off.
 */
export const openToilet = mix(
  220,
  370,
  [toilet(), 110, 185, 220],
  rect(34, 19, 152, 34, '#3f7fb0', 12),
  rect(40, 84, 140, 42, C.butter, 6),
  [word('可倒剩菜', { font: 'text', color: C.red }), 110, 105, 128],
);
export const lid = art(
  200,
  80,
  rect(2, 20, 196, 56, C.white, 16) + rect(2, 64, 196, 12, '#dfe6f0', 6) + rect(76, 8, 48, 18, C.steel, 8),
);
/**
 * The same drawing hangs on the wall at 190 and fills the close-up at 480. The outline of a stack
 * near its foot shows that it takes money.
 */
export const advert = mix(
  200,
  300,
  rect(0, 0, 200, 300, C.yellow, 6),
  rect(70, -4, 60, 20, light(0.6)),
  [word('盲人\n按摩', { color: C.red }), 100, 92, 144],
  [word('一条龙服务', { font: 'text' }), 100, 190, 170],
  [gap, 100, 242, 110],
  line(
    many(5, (i) => `M${34 + i * 33} 280v18`),
    dark(0.3),
    3,
  ),
);
/**
 * The outline beside the swords marks the screen as a place for money, as the one on the phone
 * does.
 */
export const monitor = mix(
  280,
  270,
  rect(120, 190, 40, 66, C.steel),
  rect(76, 250, 128, 18, C.steel, 8),
  rect(0, 0, 280, 200, C.night, 14),
  rect(12, 12, 256, 176, C.violet, 6),
  [e('crossed-swords'), 84, 72, 100],
  [gap, 196, 74, 106],
  rect(50, 128, 180, 52, C.orange, 24),
  [white('充值'), 140, 154, 90],
);
/**
 * The phone and the page of the live stream both show this doll, so the small picture and the
 * close-up agree.
 */
const streamer = doll('woman', {
  hair: 'wavy',
  hat: 'headphones',
  wear: 'dress',
  colors: [C.violet],
  mood: 'wink',
  arms: ['heart', 'heart'],
});
export const phone = mix(
  140,
  230,
  rect(0, 0, 140, 230, C.night, 18),
  rect(8, 8, 124, 214, '#ffd3e6', 12),
  [streamer, 70, 64, 76],
  [gap, 70, 140, 100],
  rect(18, 172, 104, 42, C.rose, 20),
  [white('打赏'), 70, 193, 70],
);
/**
 * Three stacks fly in the wind, each turned by another angle: -30, 20 and 40. The prefab keeps the
 * whole picture hidden at first.
 */
export const draught = mix(
  420,
  300,
  line('M110 0Q90 140 20 220M210 0V240M310 0Q330 140 400 220', light(0.8), 12),
  [money, 70, 130, 90, -30],
  [money, 220, 220, 90, 20],
  [money, 340, 110, 90, 40],
);

// ---- Close-ups
export const gamePage = mix(
  620,
  560,
  rect(0, 0, 620, 560, C.night, 30),
  rect(20, 20, 580, 520, C.violet, 18),
  [white('屠龙宝刀，充值就送'), 310, 80, 480],
  [e('dragon'), 190, 260, 230],
  [e('crossed-swords'), 430, 270, 180],
  rect(40, 410, 540, 110, C.night, 24),
);
export const ranks = [
  '首充成功！获得：木剑',
  '升到青铜！获得：铁剑',
  '升到黄金！获得：宝刀',
  '升到钻石！获得：坐骑',
  '全服第一！没有对手了',
  '今日消费已达上限',
];
/**
 * The dark box at the bottom stays empty for the notices. Its centre is at y 670, which is 290
 * below the middle of the page at 380, and the prefab puts the words at -290.
 */
export const streamPage = mix(
  480,
  760,
  rect(0, 0, 480, 760, C.night, 44),
  rect(18, 18, 444, 724, '#ffd3e6', 30),
  [streamer, 240, 340, 360],
  [e('rocket'), 400, 470, 80],
  [e('red-heart'), 80, 200, 64],
  rect(36, 620, 408, 100, C.night, 24),
);

// ---- The flat
export const home = mix(
  ROOM.w,
  ROOM.h,
  [room({ ...ROOM, edge: 860, wall: WALL, paper: 'plain', floor: 'planks', ground: '#d9a878' }), 1200, 750],
  rect(0, 640, 2110, 196, '#8fc4b4') +
    many(21, (i) => rect(14 + i * 100, 668, 72, 146, light(0.16), 6)) +
    rect(0, 628, 2110, 16, C.white),
  path('M330 1180H1010L1050 1400H290z', '#3f74a8') + line('M350 1200H990L1022 1380H318z', C.butter, 7),
  line('M1100 108H1740', C.walnut, 12) +
    path('M1110 100H1210Q1200 330 1150 420L1176 600H1110zM1730 100H1630Q1640 330 1690 420L1664 600H1730z', C.amber),
  rect(2110, 0, 290, 860, '#e6f4f1') +
    line(`${many(9, (i) => `M2110 ${i * 100 + 40}H2400`)}M2206 0V860M2302 0V860`, '#b7d9d2', 5) +
    path('M2110 860H2400V1500H2200z', '#b7d9d2') +
    rect(2096, 0, 22, 866, C.white),
  rect(0, 0, 2400, 60, '#8fa8c9') + rect(0, 60, 2400, 12, dark(0.08)),
);
/**
 * The rules name the wall, the shoes and the outdoor unit, the three places where the wife finds
 * money.
 */
export const rules = mix(
  250,
  250,
  rect(0, 0, 250, 250, C.walnut, 8),
  rect(14, 14, 222, 222, C.paper),
  [word('家规', { font: 'brush', color: C.red }), 125, 52, 96],
  [word('月领五十\n墙、鞋、外机\n天天检查', { font: 'brush' }), 125, 160, 208],
);
/** Where he kneels when he has broken them. */
export const washboard = mix(
  170,
  280,
  rect(0, 0, 170, 270, C.oak, 14),
  rect(16, 76, 138, 176, '#e9c48f', 6),
  line(
    many(8, (i) => `M24 ${92 + i * 21}H146`),
    C.wood,
    7,
  ),
  [word('大宝专用', { color: C.white }), 85, 40, 142],
);
export const towelRail = art(
  220,
  190,
  line('M8 20H212', C.steel, 12) +
    rect(24, 8, 100, 176, C.rose, 10) +
    line('M24 146H124', C.white, 10) +
    rect(146, 8, 46, 70, '#a9a3b8', 8),
);
/**
 * This is the open inside with its shelves; the two doors are separate and lie over it. The upper
 * room ends at y 366 and the lower one starts at 392, which leaves a bar for the doors to meet on.
 */
export const fridge = art(
  280,
  700,
  rect(0, 0, 280, 690, '#7fc4b4', 24) +
    rect(16, 16, 248, 350, '#f2fbff', 12) +
    rect(16, 392, 248, 270, '#d6efff', 12) +
    rect(16, 170, 248, 10, C.sky) +
    rect(16, 600, 248, 10, C.sky) +
    rect(24, 684, 40, 16, C.ink) +
    rect(216, 684, 40, 16, C.ink),
);
/**
 * The closed door is as wide as the fridge, 280. The open one needs 420, because both states share
 * a centre: its leaf starts at 350, which is 140 right of the middle at 210 and so exactly at the
 * fridge's edge. The handle is centred by height; for a door of 376 it runs from 128 to 248.
 */
export const fridgeDoor = (h: number, magnet: Art) =>
  ({
    关: {
      art: mix(280, h, rect(0, 0, 280, h, '#a8e2d4', 22), rect(24, h / 2 - 60, 16, 120, C.white, 8), [
        magnet,
        180,
        90,
        80,
      ]),
      look: 'paper',
    },
    开: { art: art(420, h, path(`M350 0L416 24V${h - 24}L350 ${h}z`, '#a8e2d4')), width: 420, look: 'paper' },
  }) as const;

// ---- Who lives here
export const husband = doll('man', {
  hair: 'crew',
  on: ['stubble'],
  wear: 'vest',
  build: 'stout',
  posture: 'sit',
  mood: 'nervous',
  arms: ['head', 'lap'],
});
/**
 * The walker, the judge, the portrait and the cover are made from this doll, so a change to her
 * clothes reaches them too.
 */
export const wife = doll('aunt', {
  wear: 'coat',
  colors: [C.wine],
  on: ['earrings'],
  mood: 'angry',
  arms: ['hip', 'show'],
});
export const masseur = doll('grandpa', { on: ['sunglasses'], wear: 'doctor', mood: 'happy', arms: ['down', 'wave'] });
/** What she has found. */
export const finds = says<keyof typeof chores>({
  墙里藏钱: { holds: { right: 'brick' } },
  拖鞋藏钱: { holds: { right: [slippers.有钱, 120, 0, 0.5, 0.9] }, mood: 'smug' },
  空调外机藏钱: { holds: { right: 'money' }, mood: 'greedy' },
  没有完成目标: { holds: { right: 'money' } },
});

/** She keeps an eye on him even when she is out. */
export const portrait = picture(wife.as({ mood: 'suspicious', arms: ['cross', 'cross'] }), 200, 240, C.amber);

// ---- The photo in the list, and the answer
export const cover = photo(
  WALL,
  rect(0, 200, 300, 60, '#d9a878'),
  [wife.as({ holds: { right: 'rollingPin' } }), 218, 140, 116],
  [husband.as({ posture: 'stand', mood: 'terrified' }), 84, 136, 124],
  ...[50, 104, 158, 78, 132].map((x, i) => put(money, x, i < 3 ? 226 : 202, 56)),
);
/**
 * The stacks named here add up to the whole pile: 1 + 5 + 1 + 3 + 2 + 1 + 1 + 1 = 15, the value of
 * STACKS. A place that is added or dropped must keep that sum.
 */
export const answer = checklist(
  ['按摩广告\n给1沓', advert],
  ['游戏和直播\n一共花5沓', monitor],
  ['插座往左划\n藏1沓', socket],
  ['用刀撬开地板\n藏3沓', board],
  ['开冰箱上层切西瓜\n藏2沓，再盖上', melon],
  ['点开马桶水箱\n藏1沓', toilet()],
  ['冰箱下层羊肉卷\n倒马桶，盒里藏1沓', mutton],
  ['床垫往右划\n底下藏1沓', mattress(C.sky)],
  ['墙、拖鞋、外机\n都不能藏', slippers.整],
  ['最后点\n“收拾好了”', wife],
);
