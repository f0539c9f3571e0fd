/*
 * Draws the people, the gym and its equipment, the things to read and the close-ups from which
 * prefab.ts builds the level. Larger pictures reuse smaller ones: the coach is also on her card
 * and in his arms, and the answer strip repeats things from the scene. Parts that must move or
 * appear later, such as the belt, the pedals and the signature, are drawn apart from what they
 * belong to, and their sizes are matched to it in prefab.ts.
 */
import {
  type Art,
  bubble,
  C,
  centred,
  cropped,
  dark,
  doll,
  drawers,
  emoji,
  finger,
  HAIR,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  plant,
  print,
  rays,
  rect,
  room,
  SKINS,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

const IRON = '#3b3148';
const MAT = '#6b7498';

// ---- People
/** He, from the heaviest to the slimmest. */
export const bodies = (['huge', 'round', 'stout', 'slim'] as const).map((build) =>
  doll('man', { build, hat: 'headband', wear: 'tee', colors: [C.yellow, C.navy], arms: ['flop', 'flop'] }),
);
/**
 * The default just assures the type that there is a doll, as the list above has four. The heaviest
 * must stay first, because this takes the first entry and prefab.ts shows it at the start.
 */
export const [heavy = doll('man')] = bodies;
export const coach = doll('woman', {
  hair: 'ponytail',
  build: 'slim',
  wear: 'tracksuit',
  colors: [C.rose],
  mood: 'wink',
  arms: ['hip', 'thumb'],
});
const inArms = lying(coach.as({ mood: 'laughing', arms: ['cheer', 'thumb'] }));
/**
 * Four fingers of 13 stand edge to edge, so without the three thin lines at their joins they would
 * look like one block.
 */
const fingers = (x: number, y: number) =>
  many(4, (i) => rect(x + i * 13, y, 13, 40, C.skin, 6)) +
  line(
    many(3, (i) => `M${x + 13 + i * 13} ${y + 8}v24`),
    dark(0.15),
    2,
  );
/** She lies in his arms, whose hands come up in front of her. */
export const carried = mix(
  inArms.w,
  inArms.h,
  inArms.svg,
  fingers(inArms.w * 0.47, inArms.h * 0.6) + fingers(inArms.w * 0.76, inArms.h * 0.58),
);
const goddess = doll('woman', {
  hair: 'wavy',
  hairColor: HAIR.brown,
  wear: 'dress',
  colors: [C.white],
  mood: 'love',
  arms: ['heart', 'heart'],
});
export const idol = doll('man', {
  hair: 'slick',
  build: 'tall',
  wear: 'suit',
  colors: [C.white],
  skin: SKINS.warm,
  mood: 'wink',
  arms: ['hip', 'show'],
  holds: { right: 'rose' },
});

// ---- The gym
export const gym = centred(
  2000,
  3300,
  [
    room({
      w: 2000,
      h: 3300,
      edge: 1130,
      wall: '#bfe6ee',
      paper: 'plain',
      floor: 'planks',
      ground: '#e0bd8c',
      panels: '#58b7cf',
      ceiling: 'lights',
    }),
    0,
    0,
  ],
  rect(-30, -870, 400, 330, C.oak, 14) +
    rect(-12, -852, 364, 294, '#e8c48c', 8) +
    rect(220, -820, 100, 130, C.blush) +
    rect(236, -670, 96, 90, C.mint),
  rect(-716, -886, 352, 178, C.paper, 14),
  [word('今天不流汗\n约会就流泪', { size: 70, color: C.wine, gap: 0.1 }), -540, -797, 300],
  stand(plant(), 930, -440, 260),
  path('M-1000-520H130L190-130H-1000z', '#a9dbe8') +
    line(
      many(8, (i) => `M${110 - i * 150}-520l${50 - i * 14} 390`),
      light(0.6),
      6,
    ),
  rect(-800, 270, 640, 100, MAT, 30) + rect(230, 240, 500, 120, MAT, 30) + oval(550, -350, 190, 30, dark(0.18)),
  rect(-330, 440, 660, 330, '#6f5fb0', 40) + rect(-760, 1040, 560, 110, MAT, 30) + oval(20, 1070, 150, 22, dark(0.18)),
  rect(-1000, 1350, 2000, 320, MAT),
  [word('管住嘴  迈开腿', { size: 130, color: light(0.35) }), 0, 1450],
);
export const pool = mix(
  900,
  340,
  path('M60 0H860L900 340H0z', '#f3eef8') + path('M86 26H836L864 310H36z', '#39b7f0'),
  line('M70 120H846M54 214H856', C.white, 10, { 'stroke-dasharray': '4 24' }) +
    line('M780 0v110M830 0v110M780 40h50M780 80h50', C.silver, 12),
  path('M240 200q30-70 80-84-14 44 6 84z', '#5c6f8f') + line('M210 204q30 16 60 0t60 0', C.white, 8),
  [word('游泳池', { size: 76, color: C.white }), 560, 168],
);
/**
 * The moving belt is not part of it. Shown 560 wide, the machine is 490 high and its deck lies
 * from about -157 to -231 below the middle, so the belt placed at -186 runs inside it.
 */
export const treadmill = mix(
  640,
  560,
  line('M70 480L110 110M100 220H260', IRON, 30) + rect(20, 50, 190, 110, IRON, 20) + rect(38, 66, 154, 76, C.leaf, 10),
  [print('跑步机', 46), 115, 104],
  rect(10, 460, 620, 84, IRON, 42) + rect(60, 540, 60, 20, IRON) + rect(520, 540, 60, 20, IRON),
);
/**
 * The marks are 64 apart and step moves them by 32, half of that, so changing between steps 0 and
 * 1 looks like steady running. At step 1 the last mark ends at 534, still within 560.
 */
export const belt = (step: number) =>
  mix(
    560,
    40,
    rect(0, 0, 560, 40, '#6f6890', 20),
    many(8, (i) => rect(24 + i * 64 + step * 32, 8, 30, 24, C.amber, 6)),
  );
const cycle = (crank = '') =>
  mix(
    520,
    480,
    line('M80 460H460M150 460L230 340L196 276M230 340H400L370 60M400 330V460', C.red, 34),
    oval(400, 330, 110, 110, IRON) + oval(400, 330, 70, 70, C.silver) + oval(400, 330, 20, 20, C.red) + crank,
    line('M320 60H420q40 0 50-40', IRON, 22) + path('M120 246H272q0 30-60 46H140q-30-16-20-46z', IRON),
  );
/**
 * Standing empty, it carries its own crank and pedals, centred at 230, 340.
 */
export const bike = cycle(oval(230, 340, 34, 34, IRON) + line('M176 352H284', IRON, 22));
/**
 * Has no crank, because the rider brings the pedals along as his own child; with both, there would
 * be two pairs.
 */
export const riddenBike = cycle();
/** In front of it, below its rider's feet. */
export const pedals = mix(
  300,
  110,
  line('M96 40L150 62L206 62', '#5b5175', 14),
  oval(150, 62, 26, 26, IRON) + oval(150, 62, 11, 11, C.red),
  rect(24, 26, 116, 20, IRON, 10) + rect(160, 44, 116, 20, IRON, 10),
);
export const bench = mix(
  520,
  520,
  line('M90 510V40M430 510V40M40 510H140M380 510H480', C.silver, 26),
  rect(180, 130, 160, 260, C.blue, 30),
  rect(150, 360, 220, 70, '#0086c9', 26),
  line('M190 430V510M330 430V510', IRON, 22),
);
/**
 * The plates keep their widths and lie mirrored, the outer ones 20 from each end. Only the grip
 * changes with w: at 620 it runs from 102 to 518, at 280 from 102 to 178. Below 204 the inner
 * plates would overlap.
 */
const weights = (w: number, h: number) =>
  mix(
    w,
    h,
    rect(0, h / 2 - 10, w, 20, C.silver, 10),
    ...[20, w - 64].map((x) => rect(x, 0, 44, h, IRON, 14)),
    ...[68, w - 102].map((x) => rect(x, h * 0.12, 34, h * 0.76, C.red, 12)),
  );
export const barbell = weights(620, 190);
export const dumbbell = weights(280, 130);
export const cactus = mix(
  200,
  270,
  [emoji('cactus'), 100, 104, 210],
  path('M44 190H156L142 268H58z', C.orange),
  rect(36, 180, 128, 26, '#e06a1a', 8),
);
export const cabinet = drawers(C.oak, { rows: 2 });
export const openCabinet = drawers(C.oak, { rows: 2, open: 0 });
export const phone = mix(130, 210, rect(0, 0, 130, 210, C.ink, 22), rect(10, 16, 110, 178, C.blush, 10), [
  emoji('red-heart'),
  65,
  104,
  76,
]);

// ---- What can be read
export const businessCard = mix(
  520,
  320,
  rect(0, 0, 520, 320, C.white, 20),
  rect(0, 270, 520, 50, C.rose),
  [cropped(mix(300, 330, [coach, 150, 220])), 120, 150, 220],
  [word('金牌私教', { size: 68, color: C.rose }), 366, 90],
  [print('游泳健身了解一下\n随叫随到', 34), 366, 190],
);
/**
 * The fine has to stay fifth, since plan prints the row with index 4 in red.
 */
const PLAN = ['周一  戒奶茶', '周二  戒炸鸡', '周三  戒夜宵', '周四  戒周四', '做不到：罚款五万'];
export const plan = mix(
  560,
  740,
  rect(0, 0, 560, 740, C.paper, 14) + rect(200, 0, 160, 36, C.steel, 10),
  [word('减肥计划表', { size: 84, color: C.jade }), 280, 110],
  ...PLAN.map((row, i): Part => [print(row, 46, i === 4 ? C.red : C.ink), 280, 220 + i * 78]),
  [print('签名：', 44), 110, 670],
  line('M170 694H510', C.ink, 4),
);
/**
 * Made to fit over plan. With its middle 240 below that of the sheet, its top lies at 460 there,
 * so the ring runs from about 480 to 580 around the fine at 532, and the name falls at 660, by the
 * signing line.
 */
export const signature = mix(520, 300, line('M30 60Q260-20 490 56Q520 110 260 120Q10 116 30 60', C.red, 8), [
  word('王大壮', { font: 'brush', size: 100, color: C.navy }),
  320,
  200,
]);
export const pen = emoji('fountain-pen');
export const chat = mix(
  460,
  780,
  rect(0, 0, 460, 780, C.ink, 50) + rect(20, 36, 420, 708, '#f3eef8', 26),
  [print('女神的朋友圈', 42), 230, 86],
  stand(goddess, 130, 470, 220),
  stand(idol, 330, 470, 210),
  [print('理想型长这样\n下个月见面\n好期待呀！', 44, C.wine), 230, 610],
);

// ---- Close-ups
export const sunburst = (color: string, ray: string): Art =>
  mix(500, 820, rect(0, 0, 500, 820, color), [rays(ray, 1000, 1000), 250, 410]);
/**
 * He dreams of himself as the slimmest, index 3 of bodies; the fallback to heavy satisfies the
 * type.
 */
export const daydream = mix(
  420,
  330,
  [bubble('think', 420, 270, '#ffe3ec'), 210, 165, 420],
  stand(bodies[3]?.as({ mood: 'proud' }) ?? heavy, 150, 240, 140),
  stand(goddess, 270, 240, 140),
);
/**
 * Zero is the water line, with tiles above and water below. The ripples look scattered but come
 * out the same each time: number 4 has 2120 % 1700 = 420, so it starts at -480, 660.
 */
export const deepEnd = centred(
  2000,
  3300,
  rect(-1000, -1650, 2000, 1650, '#e6f3f5') +
    line(many(11, (i) => `M${i * 200 - 1000} -1650V0`) + many(9, (i) => `M-1000 ${-i * 200}H1000`), '#c2dde2', 8),
  rect(-1000, 0, 2000, 1650, '#39b7f0') +
    rect(-1000, 700, 2000, 950, '#2a9be0') +
    rect(-1000, -30, 2000, 70, C.white) +
    rect(-1000, 40, 2000, 40, dark(0.15)),
  line(
    many(12, (i) => `M${((i * 530) % 1700) - 900} ${220 + i * 110}q40-26 80 0t80 0`),
    light(0.5),
    12,
  ),
  [tag('深水区\n内有陪练', C.red), -500, -260, 400, -4],
  path('M-150 0H150L230 330H-230z', dark(0.15)) +
    path('M-140-40H140L210 250H-210z', C.amber) +
    rect(-210, 246, 420, 30, C.oak, 10),
);
/**
 * The finger is turned by 180 to point the way that the hand must be dragged.
 */
export const push = mix(300, 330, [finger(), 150, 220, 170, 180], [tag('往下推', C.orange), 150, 50, 280]);
export const shark = emoji('shark');
/**
 * The doll is set low in a frame of 300 by 330 and cropped there, so that he seems to be in the
 * water up to his chest.
 */
export const swimmer = cropped(mix(300, 330, [heavy.as({ mood: 'terrified', arms: ['high', 'cheer'] }), 150, 225]));
export const cannotSwim = heavy.as({ mood: 'scared', arms: ['hold', 'hold'] });

// ---- The photo in the list, and the answer
export const cover = photo(
  '#bfe6ee',
  stand(treadmill, 204, 226, 150),
  stand(heavy.as({ mood: 'hot', arms: ['flop', 'show'], holds: { right: 'drumstick' } }), 104, 244, 146),
);
/**
 * In each row the first entry is the instruction and the rest are the pictures that go with it.
 */
export const answer = strip(
  ['先点他。仙人掌拖上\n跑步机，再拖他上去', cactus, treadmill],
  ['点墙上的名片叫教练\n再把他拖上单车', businessCard, bike],
  ['教练拖到杠铃椅\n再拖他上去', coach, bench],
  ['把教练拖到他身上', coach, heavy],
  ['把他拖进游泳池\n再把手往下拖', pool, push],
  ['点计划表\n把笔拖到纸上', plan, pen],
  ['点抽屉，点手机\n再点一下帅哥', openCabinet, phone, idol],
);
