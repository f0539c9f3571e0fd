import {
  type Art,
  art,
  books,
  bush,
  C,
  type Clip,
  cloud,
  dark,
  doll,
  emoji,
  fence,
  flag,
  type Held,
  hut,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  pine,
  print,
  puppet,
  put,
  rect,
  rocks,
  sign,
  tag,
  tree,
  truck,
  word,
} from '#art/kit/index.ts';
import { at, on, shade } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { label, panorama } from '#script/view/kinds/PrefixItemScene/prefab.ts';

// ---- What the stunts are done with
export const cob = art(
  190,
  80,
  rect(0, 4, 190, 72, C.yellow, 36) +
    line(`M20 28h150M20 52h150${many(6, (i) => `M${34 + i * 25} 12v56`)}`, '#e9a21c', 4),
);
export const drill = art(
  300,
  220,
  line('M8 54h100', C.steel, 14) +
    rect(86, 30, 44, 48, C.night, 8) +
    path('M190 90h62l16 96h-62z', C.night) +
    rect(122, 6, 172, 96, C.jade, 30) +
    rect(176, 176, 112, 44, C.jade, 12) +
    rect(172, 102, 22, 34, C.red, 6) +
    line('M236 34v40M260 34v40', dark(0.3), 8),
);
const loadedDrill = mix(380, 220, [drill, 230, 110], [cob, 95, 54]);
export const corn = mix(
  280,
  240,
  [cob, 80, 90, 170, 60],
  [cob, 200, 90, 170, -60],
  [cob, 140, 86, 170, 90],
  path('M0 110h280l-36 130H36z', C.oak) + rect(0, 104, 280, 22, C.wood, 10),
  [label('特产', C.white), 140, 180, 130],
);
export const shovel = art(
  150,
  460,
  line('M75 60V310', C.oak, 22) +
    line('M40 14h70l-12 50H52z', C.red, 16) +
    path('M10 290h130v90q-10 56-65 80q-55-24-65-80z', '#8d93a8') +
    line('M75 296v90', light(0.4), 10),
);
export const stone = art(
  300,
  230,
  path('M14 190Q-10 100 70 40Q150-14 232 34Q310 90 290 190Q270 230 150 228Q34 230 14 190', '#9d97a8') +
    line('M60 90q24-36 70-44', light(0.4), 14) +
    line('M176 30l-20 50 30 36-20 46', '#3fe0a0', 9),
);
export const jade = mix(
  300,
  230,
  [stone, 150, 115],
  oval(156, 124, 108, 82, C.jade) + oval(146, 114, 76, 54, '#5fe8b0') + line('M104 110q12-28 48-32', C.white, 10),
);
export const board = art(
  300,
  300,
  many(5, (i) => oval(150, 150, 150 - i * 31, 150 - i * 31, i % 2 ? C.paper : C.red)),
);
const easel = art(300, 300, line('M150 10L40 290M150 10L260 290M70 200h160', C.wood, 20));
export const dart = art(
  190,
  70,
  line('M100 35h84', C.steel, 8) + line('M50 35h80', C.night, 16) + path('M0 0l70 35L0 70l18-35z', C.blue),
);
export const blindfold = art(260, 70, rect(30, 8, 226, 56, C.red, 18) + path('M40 36L0 4v62z', C.wine));
export const phone = emoji('mobile-phone');
export const stand = mix(
  240,
  640,
  line('M120 220V540M120 540L30 630M120 540l90 90', C.night, 14) +
    oval(120, 120, 104, 104, 'none', { stroke: '#fff6d0', 'stroke-width': 28 }),
  [phone, 120, 124, 140],
  rect(40, 256, 160, 60, C.red, 30),
  [label('直播中', C.white), 120, 286, 126],
);

// ---- Who is there
const host = doll('man', {
  hair: 'spiky',
  hairColor: '#f3cf6b',
  wear: 'flowery',
  colors: [C.rose, C.navy],
  mood: 'cheeky',
  arms: ['hip', 'thumb'],
});
const shows = (thing: Art, width: number) =>
  ({ arms: ['hip', 'give'], holds: { right: [thing, width, 0, 0.5, 0.8] as Held } }) as const;
export const streamer = puppet(host, {
  daiji: 'idle',
  daiji_shuohua: 'talk',
  dianzuan_shuohua: { does: 'talk', ...shows(loadedDrill, 150) },
  dianzuan_zui: {
    does: 'shake',
    mood: 'dizzy',
    arms: ['hip', 'mouth'],
    holds: { right: [loadedDrill, 210, 0, 0.36, 0.34] },
  },
  yumi_shuohua: { does: 'talk', ...shows(corn, 110) },
  feicui_shuohua: { does: 'talk', ...shows(jade, 120) },
  shitou_shuohua: { does: 'talk', ...shows(stone, 120) },
  shitou_zaren: {
    does: 'faint',
    seconds: 1.4,
    mood: 'dizzy',
    arms: ['hip', 'head'],
    holds: { right: [stone, 130, 0, 0.7, 0.9] },
  },
  daiji_yaotou: { does: 'refuse', seconds: 0.5, mood: 'happy', arms: ['hip', 'thumb'] },
  tiaowu: 'dance',
});
export const target = puppet(host.as({ arms: ['reach', 'reach'] }), {
  daiji_xinxi: 'idle',
  daiji_shuohua: 'talk',
  daiji_haipa: { does: 'shake', mood: 'terrified' },
});

const lad = doll('boy', { wear: 'rags', mood: 'sad' });
const lass = doll('girl', { wear: 'rags', mood: 'sad' });
const dressed = { wear: 'tracksuit', mood: 'happy' } as const;
const childs = (who: 'nan' | 'nv', color: string): Record<string, Clip> => {
  const look = { ...dressed, colors: [color] };
  return {
    [`${who}_poyifu_daiji_1`]: 'idle',
    [`${who}_poyifu_daiji`]: 'talk',
    [`${who}_xinyifu_daiji_1`]: { does: 'idle', ...look },
    [`${who}_xinyifu_daiji`]: { does: 'talk', ...look },
    [`${who}_xinyifu_daiji_2`]: { does: 'refuse', seconds: 0.5, ...look, arms: ['down', 'down'] },
    [`${who}_watu`]: { does: 'dig', ...look, holds: { right: [shovel, 56, -30, 0.5, 0.4] } },
  };
};
export const boy = puppet(lad, {
  ...childs('nan', C.blue),
  feidao_xinyifu: {
    does: 'idle',
    ...dressed,
    colors: [C.blue],
    arms: ['down', 'wave'],
    holds: { right: [dart, 100, 0, 0.5, 0.5] },
  },
  feidao_xinyifu_shenzhi: { does: 'give', seconds: 0.3, ...dressed, colors: [C.blue] },
});
export const girl = puppet(lass, childs('nv', C.rose));
export const teacher = doll('woman', {
  hair: 'ponytail',
  on: ['glasses'],
  wear: 'dress',
  colors: [C.yellow],
  mood: 'happy',
  arms: ['hold', 'wave'],
  holds: { left: 'book' },
});
/** Of whoever stands in the middle. */
export const shadow = art(340, 76, shade(170, 18, 340));
export const parachute = art(
  460,
  420,
  line('M10 170L190 410M450 170L270 410M230 170V400', C.white, 5) +
    path('M0 180Q20 0 230 0T460 180q-76-50-153 0q-77-50-154 0q-77-50-153 0', C.orange) +
    path('M153 180Q160 20 230 0Q300 20 307 180q-77-50-154 0', C.paper),
);
export const call = mix(
  460,
  700,
  rect(0, 0, 460, 700, C.ink, 60),
  rect(22, 30, 416, 640, '#5b4a9e', 40),
  [host, 230, 220, 220],
  [label('百万主播 来电', C.white), 230, 420, 300],
  oval(230, 550, 70, 70, C.leaf),
  [emoji('telephone-receiver', { '#f8312f': C.white }), 230, 550, 84],
);

// ---- What comes of it
export const school = mix(
  780,
  520,
  [flag(C.red, null), 720, 290, 200],
  rect(30, 150, 620, 370, '#fff1c9') +
    path('M0 170L90 50H590l90 120z', '#e0594b') +
    rect(290, 380, 100, 140, C.wood, 8) +
    many(8, (i) => rect(60 + (i % 2) * 110 + (i % 4 > 1 ? 370 : 0), 290 + Math.floor(i / 4) * 110, 80, 76, C.sky, 8)) +
    rect(150, 186, 380, 84, C.white, 14),
  [label('山村小学', C.red), 340, 228, 280],
);
export const lorry = mix(
  760,
  400,
  [truck(C.blue), 380, 210],
  [books(420, 3), 500, 180, 420],
  [tag('新教材', C.red), 500, 70, 240],
);
export const rocket = puppet(
  mix(
    300,
    400,
    [emoji('rocket'), 150, 170, 270, -45],
    [word('火箭×1', { color: C.yellow, edge: [C.red, 9] }), 150, 360, 250],
  ),
  { 1: 'shake' },
);

// ---- The village
const stalk = (x: number, y: number): string =>
  line(
    `M${x} ${y}v-300M${x} ${y - 70}q-30-70-70-50M${x} ${y - 130}q30-70 72-50M${x} ${y - 220}q-26-60-60-44`,
    C.green,
    15,
  ) +
  line(`M${x - 18} ${y - 330}l18 30 18-30`, C.amber, 7) +
  put(cob, x + 24, y - 120, 104, -66);
export const field = art(
  620,
  500,
  oval(310, 440, 310, 60, '#9a6b45') +
    many(4, (i) => stalk(130 + i * 120, 400)) +
    many(4, (i) => stalk(80 + i * 146, 470)),
);
const crate = art(
  300,
  130,
  rect(0, 0, 300, 130, C.oak, 10) +
    line('M10 44h280M10 88h280', dark(), 5) +
    rect(0, 0, 30, 130, C.wood, 8) +
    rect(270, 0, 30, 130, C.wood, 8),
);
const tuft = art(70, 50, line('M35 48V6M30 48Q24 24 6 16M40 48Q46 24 64 16', '#8fbf5c', 8));
const mat = art(460, 170, path('M50 0H410L460 170H0z', '#d9b36a') + line(many(5, (i) => `M${44 - i * 9} ${28 + i * 29}H${416 + i * 9}`), '#c49a50', 6)); // biome-ignore format: a drawing
/** Without a school, sums are scratched into the ground. */
const lesson = print('1+1=?', 96, '#c4a266');
export const village = panorama(
  at(
    land({ w: 2400, h: 3300, edge: 1330, far: 'mountains', floor: 'grass', ground: '#b5d97c', clouds: 0, seed: 3 }),
    0,
    0,
  ),
  at(cloud(), -620, 1150, 420) + at(cloud(), 380, 1400, 340) + at(cloud(), 950, 1020, 380),
  path(
    'M-150 320h70Q-200 160-20 40Q760-160 900-700Q1000-1200 1200-1400V-1650H-1200V-1300Q-800-900-760-500Q-700-160-260 20Q-340 160-150 320',
    '#e8cf9c',
  ),
  many(26, (i) => oval(-640 + ((i * 397) % 1400), -300 - ((i * 263) % 1300), 22, 8, dark(0.08))),
  many(22, (i) => at(tuft, -1100 + ((i * 613) % 2200), -120 - ((i * 347) % 1380), 60 + (i % 3) * 16)),
  shade(-470, -1260, 340) + shade(-410, -920, 260) + shade(480, -960, 260),
  at(mat, 40, -1200) + at(lesson, 50, -640),
  on(pine(), -1080, 280, 220) +
    on(pine(), -900, 300, 170) +
    on(hut(), -560, 190, 440) +
    on(tree(C.leaf, C.orange), 1060, 150, 380),
  oval(440, 220, 340, 60, '#cdb07c') + on(sign('学校\n还没钱盖', C.wood), 440, 200, 290),
  on(fence(C.oak), -1000, -620, 420) + on(rocks(), -1020, -1180, 300),
  on(easel, 880, -260, 260) + on(crate, -470, -1240) + oval(1070, -800, 110, 36, '#9a6b45'),
  on(emoji('rooster'), -860, -900, 190, true) +
    on(emoji('baby-chick'), -700, -980, 90) +
    on(emoji('ox'), -150, 130, 220),
  on(bush(), -1080, -1480, 360) + on(bush(C.green, C.yellow), 1060, -1480, 380) + on(bush(), 20, -1610, 420),
  on(fence(C.oak), -700, -1610, 700) + on(fence(C.oak), 700, -1610, 700),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  C.sky,
  path('M0 150L70 50l70 80 70-100 90 120z', '#8fb6c9'),
  rect(0, 146, 300, 104, '#b5d97c'),
  [hut(), 240, 120, 110],
  [lad, 76, 156, 120],
  [lass, 166, 160, 120],
);
export const answer = checklist(
  ['点地上的手机\n再点一下接听', phone],
  ['把一筐玉米\n拖给主播', corn],
  ['电钻拖到玉米地\n再拖给主播', loadedDrill],
  ['铁铲敲开石头\n再把翡翠给主播', jade],
  ['把铁铲\n拖给孩子', shovel],
  ['按住主播的头\n左右划再松手', host],
  ['把靶子\n拖给主播', board],
  ['点男孩扔飞镖\n扔两次', dart],
);
