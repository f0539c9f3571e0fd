import {
  type Art,
  art,
  bin,
  burst,
  C,
  cabinet,
  dark,
  doll,
  emoji,
  goods,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  path,
  photo,
  plaque,
  print,
  puppet,
  rect,
  stain,
  word,
} from '#art/kit/index.ts';
import { on, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { label } from '#script/view/kinds/PrefixItemScene/prefab.ts';

const GOLD = '#f2b93b';

// ---- Who is there
const keeper = doll('uncle', {
  wear: 'shirt',
  colors: [C.butter, C.navy],
  on: ['stubble'],
  mood: 'sulky',
  arms: ['shrug', 'shrug'],
});
const old = doll('granny', { mood: 'cry', arms: ['head', 'down'] });
const sly = old.as({ mood: 'suspicious', arms: ['head', 'reach'] });
const young = doll('man', { hair: 'spiky', wear: 'hoodie', posture: 'kneel', mood: 'sob', arms: ['down', 'point'] });
const idler = doll('man', {
  hat: 'cap',
  wear: 'striped',
  mood: 'cheeky',
  arms: ['down', 'hold'],
  holds: { right: [emoji('watermelon'), 100, 0, 0.5, 0.6] },
});
const up = { arms: ['high', 'down'], holds: { left: 'phone' }, mood: 'happy' } as const;
const down = { arms: ['reach', 'down'], holds: { left: 'phone' }, mood: 'surprised' } as const;
const talks = { daiji: 'idle', daiji_shuohua: 'talk' } as const;
export const boss = [
  puppet(keeper, talks),
  puppet(keeper.as({ mood: 'nervous', arms: ['down', 'down'] }), talks),
] as const;
export const granny = [puppet(old, talks), puppet(sly, talks)] as const;
export const grandson = puppet(young, talks);
export const passerBy = puppet(idler, {
  daiji_xigua_1: 'idle',
  shuohua_daiji_xigua_1: 'talk',
  daiji_xigua: { does: 'idle', arms: ['give', 'hold'] },
  shuohua_daiji_xigua: { does: 'talk', arms: ['give', 'hold'] },
  daiji_shouji_tian: { does: 'idle', ...up },
  shuohua_shouji_tian: { does: 'talk', ...up },
  shouji_xiahua: { does: 'nod', seconds: 0.6, ...down },
  daiji_shouji_xiahua: { does: 'idle', ...down },
  shuohua_daiji_xiahua: { does: 'talk', ...down },
});
export const witness = idler.as(down);
export const leaping = mix(
  460,
  520,
  [burst(460, 460, C.yellow), 230, 240],
  [old.as({ mood: 'terrified', arms: ['cheer', 'cheer'] }), 230, 230, 300, -12],
  line('M170 470v40M230 480v36M290 470v40', C.white, 10),
);

// ---- What the boss has
export const board = plaque('百年老店');
export const cooler = mix(
  280,
  200,
  rect(0, 0, 280, 180, C.white, 16) +
    oval(96, 90, 70, 70, C.steel) +
    line('M96 34v112M40 90h112M56 50l80 80M136 50l-80 80', C.silver, 12) +
    rect(30, 180, 24, 20, C.ink) +
    rect(226, 180, 24, 20, C.ink),
  [label('新\n款', C.red), 224, 90, 58],
);
export const freezer = mix(
  330,
  300,
  [emoji('soft-ice-cream'), 90, 56, 110],
  [emoji('ice-cream'), 230, 60, 100],
  rect(0, 90, 330, 196, C.white, 18) +
    rect(0, 84, 330, 46, C.sky, 14) +
    oval(50, 286, 14, 14, C.ink) +
    oval(280, 286, 14, 14, C.ink),
  [label('雪糕66元', C.blue), 165, 204, 280],
);
export const brickPhone = art(
  100,
  250,
  rect(16, 0, 16, 80, C.night, 8) +
    rect(4, 66, 92, 184, GOLD, 14) +
    rect(18, 86, 64, 40, C.mint, 6) +
    many(9, (i) => rect(18 + (i % 3) * 23, 144 + Math.floor(i / 3) * 30, 18, 20, C.night, 4)),
);
export const luckyCat = mix(
  180,
  210,
  line('M140 130q30-20 22-74', C.white, 34) + oval(84, 150, 62, 60, C.white),
  [emoji('grinning-cat-with-smiling-eyes', { '#ffb02e': C.white }), 80, 66, 130],
  oval(84, 166, 32, 38, GOLD),
  [label('财', C.red), 84, 166, 46],
);
export const watch = art(
  90,
  110,
  rect(24, 0, 42, 110, '#d99a22', 10) +
    oval(45, 55, 42, 42, GOLD) +
    oval(45, 55, 30, 30, C.white) +
    line('M45 34v21l14 10', C.ink, 6),
);
export const belt = mix(180, 70, rect(0, 20, 180, 30, C.walnut, 8) + rect(54, 0, 72, 70, GOLD, 14), [
  label('发', C.red),
  90,
  35,
  52,
]);
export const bicycle = emoji('bicycle');
const handset = (screen: string, ...more: Parameters<typeof mix>[2][]): Art =>
  mix(440, 700, rect(0, 0, 440, 700, C.night, 50), rect(18, 24, 404, 652, screen, 34), ...more);
const playSign = (y: number, r: number): string =>
  oval(220, y, r, r, C.red) + path(`M${220 - r * 0.3} ${y - r * 0.5}v${r}l${r * 0.85} ${-r * 0.5}z`, C.white);
export const phone = handset(C.sky, playSign(350, 150));
export const footage = handset(
  C.sky,
  rect(18, 380, 404, 130, '#cfc8c0'),
  [old.as({ mood: 'evil', arms: ['down', 'hold'] }), 220, 300, 240],
  [label('五分钟前……'), 220, 84, 300],
  playSign(530, 64),
  [label('点击播放'), 220, 632, 180],
);

// ---- What speaks against granny
export const camera = art(
  240,
  180,
  rect(0, 70, 26, 110, C.steel, 8) +
    line('M20 140h60l20-50', C.steel, 16) +
    path('M50 10l180 44-18 76L34 86z', C.white) +
    path('M196 46l40 10-18 76-40-10z', C.night) +
    oval(206, 90, 12, 22, C.sky) +
    oval(82, 52, 12, 12, C.red),
);
export const blood = stain(C.red);
export const ketchup = mix(
  110,
  220,
  path('M48 0h14l10 40H38z', C.white) +
    rect(26, 36, 58, 24, C.white, 6) +
    rect(4, 56, 102, 164, C.red, 26) +
    rect(4, 104, 102, 84, C.paper),
  [emoji('tomato'), 55, 146, 76],
);
export const dustbin = mix(
  170,
  260,
  [ketchup, 100, 56, 56, 18],
  [bin(), 85, 152, 170],
  line('M120 92v40M96 92v22', C.red, 12),
);
export const snake = emoji('snake');
export const recorder = mix(
  200,
  200,
  oval(100, 100, 100, 100, '#e8f6ff'),
  rect(70, 16, 60, 130, C.navy, 18) + oval(100, 46, 14, 14, C.red) + line('M86 84h28M86 102h28M86 120h28', C.silver, 7),
  [label('录音中', C.red), 100, 166, 116],
);
export const message = mix(
  200,
  200,
  oval(100, 100, 100, 100, '#e8f6ff'),
  [emoji('mobile-phone'), 100, 80, 130],
  [label('新消息', C.red), 100, 166, 116],
);
const said = (words: string, y: number, mine: boolean): Parameters<typeof mix>[2][] => [
  rect(mine ? 90 : 36, y - 56, 314, 112, mine ? '#a5e87a' : C.white, 20),
  [print(words, 38), mine ? 247 : 193, y],
];
export const chat = handset(
  '#ececf2',
  [label('乖孙'), 220, 74, 90],
  ...said('奶奶，番茄酱\n带了吗？', 190, false),
  ...said('带了，看见\n自行车我就躺。', 330, true),
  ...said('躺好别动，\n这回要十万！', 470, false),
  [label('点击收下证据', C.red), 220, 610, 260],
);
export const lens = art(
  300,
  300,
  line('M214 214l70 70', C.walnut, 30) +
    oval(130, 130, 116, 116, 'rgba(200,236,255,0.45)', { stroke: GOLD, 'stroke-width': 22 }) +
    line('M62 104q14-40 54-48', light(0.9), 12),
);
export const lensPlace = mix(
  200,
  150,
  rect(4, 4, 192, 142, light(0.4), 30, { stroke: C.white, 'stroke-width': 6, 'stroke-dasharray': '16 12' }),
  [label('放回'), 100, 75, 110],
);
export const wink = mix(90, 90, oval(45, 45, 44, 44, C.white), [word('?', { color: C.red }), 45, 43, 38]);
/** The corners of a camera's picture: this is the video. */
export const finder = mix(
  1460,
  1540,
  line('M10 150V10H150M1310 10H1450V150M1450 1390V1530H1310M150 1530H10V1390', C.white, 16),
  rect(1080, 40, 330, 84, dark(0.6), 42) + oval(1128, 82, 20, 20, C.red),
  [label('五分钟前', C.white), 1272, 82, 210],
);
export const purse = emoji('handbag');

// ---- The street
const awning = many(
  10,
  (i) =>
    rect(-560 + i * 96, 250, 96, 80, i % 2 ? C.paper : C.jade) +
    oval(-512 + i * 96, 250, 48, 30, i % 2 ? C.paper : C.jade),
);
export const street = scenery(
  walls(-250, { wall: '#dba38a', paper: 'bricks', ground: '#ded5c6', floor: 'slabs', skirt: '#a8796a' }),
  rect(-1000, 600, 2000, 40, C.paper),
  rect(-550, -250, 940, 560, C.walnut) + rect(-524, -250, 888, 540, '#5c3b3f'),
  on(goods(), -290, -240, 400) + on(goods(), 140, -240, 400),
  rect(-524, -250, 888, 540, 'rgba(60,36,52,0.55)'),
  awning,
  on(cabinet(C.oak, 400, 200, 2), -340, -290, 400),
  rect(-1000, -1450, 2000, 860, '#8f8c9c') +
    rect(-1000, -610, 2000, 44, '#f1ebe0') +
    rect(-1000, -626, 2000, 16, dark()),
  many(8, (i) => path(`M${-900 + i * 240} -1060h130l${(i - 3) * 14} -390h-150z`, light(0.7))),
  shade(0, -540, 260) + shade(570, -980, 260) + shade(330, -575, 340) + shade(-645, -520, 200),
  line('M380-660Q200-720 150-800M440-670Q270-740 220-830', dark(0.22), 20),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#dba38a',
  rect(0, 150, 300, 100, '#8f8c9c'),
  [bicycle, 240, 130, 110],
  [keeper, 150, 96, 116],
  [lying(old), 120, 196, 190],
);
export const answer = checklist(
  ['点吃瓜的路人\n再点他的手机', idler],
  ['点手机画面\n播放视频', phone],
  ['点墙上的\n摄像头', camera],
  ['向右推倒垃圾桶\n点番茄酱', ketchup],
  ['把路人举手机的\n手往下滑', witness],
  ['把蛇拖到\n奶奶身上', snake],
  ['放大镜拖到老板\n胸口，点录音笔', recorder],
  ['放大镜照手提包\n点手机，点聊天', message],
);
