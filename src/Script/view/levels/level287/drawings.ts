/*
 * Draws what the level shows: the couple, the bedroom, its furniture, the finds, the cover and the
 * answer strip. Shapes are gathered by mix on a canvas of a given width and height, and finished
 * drawings go into larger ones as a list of drawing, centre and size. What is listed later lies on
 * top, and many pieces rely on this to hide an edge. Constants are used by those below them, so
 * their order in the file matters: the dolls come before the photo and the news, and the finds
 * before cards and answer.
 */
import {
  type Art,
  burst,
  C,
  chandelier,
  chat,
  computer,
  cropped,
  cross,
  dark,
  desk,
  doll,
  emoji,
  glow,
  light,
  line,
  many,
  mix,
  notice,
  oval,
  pane,
  paper,
  path,
  photo,
  picture,
  print,
  puppet,
  put,
  rect,
  room,
  safe,
  steam,
  television,
  word,
} from '#art/kit/index.ts';
import { at, on, sceneryOf, shade } from '#script/view/base/drawings.ts';
import { strip } from '#script/view/base/prefab.ts';
import { crack, hammer } from '#script/view/kinds/EvidencePick/drawings.ts';
import { NEWS } from './data.ts';

/**
 * One colour for the bed's feet, desk, cupboard and nightstand, so the furniture matches.
 */
const WOOD = '#8c5642';

// ---- Who is there
const husband = doll('uncle', { wear: 'patient', on: ['moustache'], mood: 'asleep' });
/**
 * Her everyday look. The wedding photo and the news derive from it with as and name only what
 * differs, so a change here reaches them too.
 */
const wife = doll('woman', {
  hair: 'wavy',
  hairColor: '#8a3f2a',
  wear: 'evening',
  on: ['earrings'],
  mood: 'smug',
  arms: ['hip', 'hold'],
});
/**
 * Appears beside her in the news and as the other side of the chat, so the two finds show the same
 * man.
 */
const coach = doll('man', { hair: 'slick', wear: 'vest', mood: 'wink' });
/**
 * Shared by the clip in which he sits up and the one in which he stays up, so the pose does not
 * jump between them. The as const keeps the words as literal types.
 */
const risen = { arms: ['reach', 'reach'], mood: 'asleep' } as const;
/**
 * The keys are the clip names to play. Clips with seconds have a set length; the two sleeping ones
 * have none, being states he rests in.
 */
export const sleeper = puppet(husband, {
  daiji: 'sleep',
  qishen_biyan: { does: 'shake', seconds: 0.6, ...risen },
  daiji_qishen_biyan: { does: 'sleep', ...risen },
  tangxia_biyan: { does: 'nod', seconds: 0.5 },
  qishen_zhenyan: { does: 'rage', mood: 'angry', seconds: 1.8 },
});
export const schemer = puppet(wife, { daiji: 'idle', daiji_shuohua: { does: 'talk', mood: 'nervous' } });

// ---- The room
const headboard = mix(600, 520,
  path('M0 520V130Q0 60 90 60Q300-50 510 60Q600 60 600 130V520z', C.amber),
  path('M24 520V140Q24 84 98 84Q300-20 502 84Q576 84 576 140V520z', '#9c2f4f'),
  many(15, (i) => oval(90 + (i % 5) * 105, 130 + Math.floor(i / 5) * 90, 8, 8, C.amber)),
  rect(90, 190, 420, 230, C.white, 70),
  rect(10, 380, 580, 140, '#eef2f9', 20),
); // biome-ignore format: a drawing
export const quilt = mix(680, 560,
  path('M50 10H630L676 470H4z', '#5fa8d8'),
  many(12, (i) => oval(130 + (i % 4) * 140 + (Math.floor(i / 4) % 2) * 20, 170 + Math.floor(i / 4) * 100, 16, 12, light(0.4))),
  path('M200 110Q340 60 480 110L450 420H230z', light(0.14)),
  path('M44 6Q340-14 636 6L644 96Q340 70 36 96z', C.white),
  rect(10, 520, 50, 40, WOOD, 8), rect(620, 520, 50, 40, WOOD, 8),
  rect(0, 430, 680, 104, '#9c2f4f', 26), rect(0, 420, 680, 28, C.amber, 14),
); // biome-ignore format: a drawing
const skyline = mix(
  440,
  460,
  oval(270, 200, 50, 50, C.orange),
  many(7, (i) => rect(20 + i * 58, 230 + ((i * 37) % 90), 54, 220, i % 2 ? '#a98bb8' : '#8f76a8')),
);
/**
 * The legs are drawn first and start at 50, while the seat reaches down to 66, so 16 of each leg
 * disappears under it and no gap can show.
 */
const bench = mix(
  400,
  130,
  rect(30, 50, 26, 80, C.amber, 8),
  rect(344, 50, 26, 80, C.amber, 8),
  rect(0, 0, 400, 66, '#c24a6b', 26),
);
/** Their chains run off the screen. */
export const lights = mix(750, 88, [chandelier(), 110, 34, 150], [chandelier(), 640, 34, 150]);
/**
 * The origin is the middle of the scenery and y grows upwards here, unlike inside a mix. The pale
 * band runs from -950 to 950 and from 1130 to 1650, which is half of 3300, so it ends at the top
 * edge. Each shade stands before the piece it belongs to, or it would darken the furniture instead
 * of the floor.
 */
export const place = sceneryOf(1900, 3300, [
  at(room({ w: 1900, h: 3300, edge: 1530, wall: '#bfd9cf', paper: 'stripes', panels: '#8fb5a8', ground: '#d9a66b', floor: 'planks' }), 0, 0),
  rect(-950, 1130, 1900, 520, '#f3ead8'), rect(-950, 1110, 1900, 34, C.amber),
  at(pane({ cloth: '#9c2f4f', sky: '#ffd3a1', outside: skyline, w: 440, h: 460 }), 510, 790),
  at(mix(300, 270, rect(0, 0, 300, 270, '#6d7487', 18), many(4, (i) => oval(20 + (i % 2) * 260, 20 + (i >> 1) * 230, 8, 8, C.silver))), 0, 820),
  path('M330 110H700L420-900H-260z', light(0.13)),
  shade(-20, -390, 800), on(headboard, -20, 90),
  shade(-500, -580, 520), on(desk(WOOD, { w: 470, busy: false }), -510, -560),
  shade(20, -560, 440), on(bench, 20, -540),
  shade(520, -730, 360),
]); // biome-ignore format: one thing a line

const cupboard = (front: string): Art =>
  mix(
    380,
    380,
    rect(24, 350, 30, 30, C.ink, 6),
    rect(326, 350, 30, 30, C.ink, 6),
    rect(8, 14, 364, 344, WOOD, 12),
    rect(0, 0, 380, 30, C.walnut, 10),
    front,
  );
/**
 * Shut first, open second. The shut doors cover 28 to 186 and 194 to 352, and their knobs at 168
 * and 212 sit 22 to either side of the middle at 190. The open one has the same outline, so one
 * can replace the other in place.
 */
export const cabinet = [
  cupboard(
    many(2, (i) => rect(28 + i * 166, 48, 158, 290, light(0.16), 8) + oval(168 + i * 44, 190, 12, 12, C.yellow)) +
      put(steam('#9be06a'), 190, 110, 110),
  ),
  cupboard(rect(28, 48, 324, 290, '#43282a', 8) + path('M28 48L-20 70V368L28 338zM352 48L400 70V368L352 338z', C.wood)),
] as const;
/**
 * The front goes on last, over the finished body, and is all that differs between the shut and the
 * open state.
 */
const nightstand = (front: string): Art =>
  mix(
    260,
    270,
    rect(16, 240, 26, 30, C.ink, 6),
    rect(218, 240, 26, 30, C.ink, 6),
    rect(6, 12, 248, 236, WOOD, 12),
    rect(0, 0, 260, 26, C.walnut, 10),
    front,
  );
/**
 * The handle sits in the middle of the drawer whatever its height: with y 62 and h 160 it starts
 * at 62 + 80 - 8 = 134 and is 16 high. Across, 100 to 160 is centred on the width of 260.
 */
const drawer = (y: number, h: number): string =>
  rect(20, y, 220, h, '#b0765c', 8) + rect(100, y + h / 2 - 8, 60, 16, C.yellow, 8);
/**
 * Shut first, open second. The paper reaches down to 70 and the shut drawer starts at 62 and is
 * drawn after it, so the paper seems to stick out. In the open one the drawer hangs lower and
 * overlaps the dark hole by 12.
 */
export const drawers = [
  nightstand(path('M150 70l14-38 54 14-6 24z', C.paper) + drawer(62, 160)),
  nightstand(rect(20, 42, 220, 160, '#43282a', 8) + drawer(190, 74)),
] as const;
/**
 * What is passed as top lies behind the body and before the handle, so the body covers its lower
 * part.
 */
const handbag = (top: string): Art =>
  mix(
    220,
    190,
    line('M64 80C64 0 156 0 156 80', C.amber, 12),
    top,
    path('M22 76H198L216 176Q216 188 200 188H20Q4 188 4 176z', C.rose),
    rect(92, 96, 36, 28, C.yellow, 8),
  );
/**
 * Shut first, open second. The violet piece goes down to 94 and the body begins at 76, so its last
 * 18 are hidden and it peeks out of the bag.
 */
export const bag = [handbag(rect(140, 54, 60, 40, C.violet, 6)), handbag(oval(110, 74, 92, 26, '#6b1232'))] as const;

/**
 * The words on the photo, three shots in a row, hint at the three quick taps that the answer strip
 * asks for.
 */
export const wedding = picture(
  cropped(mix(360, 270, rect(0, 0, 360, 270, C.blush),
    [husband.as({ wear: 'suit', mood: 'happy' }), 110, 190, 240],
    [wife.as({ wear: 'wedding', mood: 'greedy' }), 250, 190, 240],
    [word('三连拍', { color: C.red }), 180, 34, 140])),
  380, 300, C.amber,
); // biome-ignore format: a drawing
export const safeInside = mix(280, 250, rect(0, 0, 280, 250, C.night, 14), rect(0, 226, 280, 24, '#4a3a5c', 8));
/**
 * Has the same 280 by 250 as safeInside, so that laid over it, it covers the inside completely.
 */
export const safeDoor = mix(
  280,
  250,
  rect(0, 0, 280, 250, '#8c93a6', 14),
  [cropped(mix(200, 170, [safe(), 100, 90, 260])), 140, 125, 250],
  line('M20 30l50 30-16 30 40 24', C.ink, 6),
);
export const boards = mix(340, 160, rect(0, 0, 340, 160, dark(0.08), 12));
export const tv = television(mix(340, 186, rect(0, 0, 340, 186, '#2d2a4a'), [emoji('play-button'), 170, 93, 90]));

// ---- What is found
export const antique = mix(170, 210,
  path('M56 4h58l-8 40q58 30 54 86q-4 50-36 76H46Q14 180 10 130Q6 74 64 44z', '#cfe3fb'),
  line('M22 110q32-24 63 0t63 0M34 166h102M60 20h50', '#2f62c9', 9),
  line('M92 46l-18 44 28 30-24 40 14 44', C.ink, 6),
  path('M44 84l80 40-10 22-80-40z', '#e8bd6a'), path('M120 78l-70 70 16 16 70-70z', '#e8bd6a'),
); // biome-ignore format: a drawing
export const news = cropped(mix(600, 340,
  rect(0, 0, 600, 340, '#ff9fbd'), [burst(520, 400, '#ffd0de'), 300, 150],
  [wife.as({ mood: 'love', arms: ['hip', 'wave'] }), 220, 190, 300],
  [coach.as({ wear: 'suit' }), 430, 200, 290],
  [emoji('red-heart'), 326, 80, 70], [print('单身\n求嫁', 42, C.wine), 70, 100],
  rect(0, 270, 600, 70, '#2348a8'), [print(NEWS, 42, C.white), 300, 305],
)); // biome-ignore format: a drawing
const folder = emoji('file-folder');
/**
 * Shows the same folder as screen, which is the close-up of this computer, so the player knows it
 * again.
 */
export const pc = computer(
  mix(280, 170, rect(0, 0, 280, 170, '#3f8fe0'), [folder, 140, 62, 110], [print('学习资料', 46, C.white), 140, 138]),
);
/**
 * The stand begins at 520, ten above the lower edge of the monitor drawn over it, so the two join
 * without a gap.
 */
export const screen = mix(680, 620,
  rect(290, 520, 100, 80, C.silver), rect(200, 586, 280, 32, C.silver, 14),
  rect(0, 0, 680, 530, '#e4eaf4', 26), rect(22, 22, 636, 470, '#3f8fe0', 12),
  [folder, 340, 160, 230], [print('学习资料（老公勿看）', 42, C.white), 340, 300],
); // biome-ignore format: a drawing
export const studies = mix(420, 520,
  rect(0, 0, 420, 520, C.plum, 18), rect(0, 0, 36, 520, dark(0.4), 12),
  [word('遗产继承\n从入门到精通', { size: 58, color: C.yellow, gap: 0.4 }), 228, 140], [emoji('money-bag'), 228, 370, 220],
); // biome-ignore format: a drawing
export const deed = mix(
  150,
  190,
  rect(0, 0, 150, 190, '#c4162a', 10),
  [emoji('house'), 75, 66, 84],
  [print('房产证', 42, C.yellow), 75, 146],
);
/**
 * Serves as card, as full page and in the answer strip, hence larger than the other paper finds.
 */
export const clubCard = mix(600, 380,
  rect(0, 0, 600, 380, C.plum, 36), [emoji('mirror-ball'), 120, 130, 170],
  [word('夜色酒吧', { size: 84, color: '#ff8fd0' }), 400, 96], [print('至尊 VIP', 54, C.yellow), 400, 190],
  [print('老公昏迷 30 天，她打卡 30 晚', 38, C.white), 300, 306],
); // biome-ignore format: a drawing
export const receipt = mix(
  150,
  170,
  [paper(' ', 150, 170), 75, 85],
  [emoji('headstone'), 75, 62, 90],
  [print('收据', 44), 75, 136],
);
export const phone = mix(
  130,
  210,
  rect(0, 0, 130, 210, C.ink, 22),
  rect(10, 14, 110, 182, '#ffe3ee', 12),
  [emoji('love-letter'), 65, 104, 90],
  oval(112, 22, 22, 22, C.red),
);
/**
 * The keys are those of PAPERS in data.ts, so a paper added there needs a page here. In the chat,
 * a row with null instead of a portrait is her own message.
 */
export const pages = {
  房产转移: notice('房产转让书', ['别墅三套，商铺八间', '全部送给：我弟', '', '户主：（趁他睡着按的手印）'], '已过户'),
  夜店卡: clubCard,
  墓地收据: notice('墓地收据', ['单人墓穴一个', '入住人：我老公', '入住时间：越快越好'], '已付清', [
    emoji('headstone'),
    170,
    600,
    220,
  ]),
  聊天记录: chat(
    '健身教练',
    [
      [coach, '宝贝，他醒了吗？'],
      [null, '放心，醒不了'],
      [coach, '那遗产呢？'],
      [null, '到手就给你\n买跑车'],
    ],
    680,
  ),
};
/**
 * The two grips mirror each other: they cover 18 to 42 and 238 to 262 on a width of 280, which
 * leaves 18 on both sides.
 */
export const paddles = mix(280, 170,
  line('M60 120C0 170 0 60 30 70M220 120C280 170 280 60 250 70', C.ink, 7),
  rect(64, 26, 152, 140, C.orange, 20), rect(80, 42, 120, 58, C.night, 8), line('M88 72h28l10-20 14 38 10-18h42', C.leaf, 6),
  [emoji('high-voltage'), 140, 132, 54],
  many(2, (i) => rect(18 + i * 220, 6, 24, 60, C.navy, 10) + rect(2 + i * 220, 56, 56, 30, C.silver, 10)),
); // biome-ignore format: a drawing
export const medicine = mix(220, 240,
  [steam('#9be06a'), 110, 44, 90], line('M176 130q50 10 10 64', '#6b4a3c', 14), path('M40 150L4 104l22-8 34 30z', '#6b4a3c'),
  oval(110, 166, 82, 72, '#8a5a44'), rect(62, 84, 96, 26, '#6b4a3c', 12),
  rect(72, 130, 76, 80, C.paper, 6), [word('药', { font: 'brush', size: 66, color: C.red }), 110, 170],
); // biome-ignore format: a drawing
export const gas = mix(150, 300,
  line('M44 66V24H106V66', '#5d7f96', 12), rect(64, 34, 22, 40, C.amber), rect(24, 276, 102, 24, '#5d7f96', 6),
  rect(6, 64, 138, 220, '#7fa6bf', 54), [print('氧气', 46, C.blue), 75, 200], line('M28 206L122 194', C.red, 7),
  rect(16, 106, 118, 60, C.paper, 4), [print('煤气', 50, C.red), 75, 136], [steam('#d7f59a'), 116, 22, 60, 40],
); // biome-ignore format: a drawing
/** What sticks out of the crack. */
export const slip = mix(170, 130, path('M4 8L160 0L168 96L140 126L112 104L84 128L56 106L28 128L8 108z', C.paper), [
  print('大哥的\n私房钱', 46, C.ink, { gap: 0.15 }),
  85,
  55,
]);
/**
 * The light upper face ends at 26 and 174, points that lie on the slanting sides of the bar.
 * Change one outline and the other has to follow.
 */
export const gold = mix(200, 110, path('M36 6H164L198 104H2z', C.amber), path('M36 6H164L174 36H26z', '#ffe98a'), [
  print('私房钱', 44, C.walnut),
  100,
  70,
]);
/**
 * The bowl comes after the food and starts at 126, so it hides the lower part of the purple mass
 * and the food seems to lie in it.
 */
export const dish = mix(220, 210,
  oval(110, 128, 96, 30, '#5b2f7a'), [emoji('fish'), 80, 92, 96, 70], oval(150, 110, 16, 16, '#8fd14f'),
  line('M160 120V20', C.walnut, 6), [emoji('red-heart'), 172, 34, 64],
  path('M8 126H212Q204 206 110 206T8 126', C.white), [print('爱心餐', 40, C.rose), 110, 162],
); // biome-ignore format: a drawing
export const pulse = mix(
  180,
  90,
  glow(90, 45, 45, '#86d72f', 0.2),
  line('M6 50h44l16-38 24 68 18-44 12 14h54', C.leaf, 8),
);
/**
 * Has one picture for each key of finds in data.ts; a find added there needs one here as well.
 */
export const cards = {
  古董: antique, 新闻: news, 学习资料: studies, 房产转移: deed, 夜店卡: clubCard, 墓地收据: receipt,
  聊天记录: phone, 除颤器: paddles, 药罐: medicine, 煤气罐: gas, 金砖: gold, 黑暗料理: dish,
}; // biome-ignore format: a table

// ---- The photo in the list, and the answer
export const cover = photo(
  '#bfd9cf',
  [headboard, 110, 120, 190],
  [husband, 110, 140, 130],
  [quilt, 110, 226, 210],
  [wife, 232, 170, 140],
);
/**
 * Each row is a text followed by its pictures. Bag, cabinet and drawers appear shut, as the player
 * meets them. The last row puts a cross on the lower right of the two things to leave alone.
 */
export const answer = strip(
  ['快速连点照片三下\n锤子拖到保险柜，点古董', wedding, hammer, antique],
  ['点电视；点电脑，按“打开”\n点房产证和手机', tv, pc, deed, phone],
  ['打开包包、柜子和抽屉\n点里面的东西', bag[0], cabinet[0], drawers[0], clubCard, medicine, receipt],
  [
    '点除颤器和煤气罐\n别点爱心餐，别砸地板',
    paddles,
    gas,
    ...[dish, crack].map((trap) => mix(200, 200, [trap, 100, 100, 180], [cross(), 150, 140, 100])),
  ],
);
