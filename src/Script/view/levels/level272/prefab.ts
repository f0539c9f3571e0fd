import {
  art,
  bin,
  bowl,
  C,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  neon,
  oval,
  paper,
  path,
  put,
  rect,
  stall,
  streetLamp,
  table,
  wok,
  word,
} from '#art/kit/index.ts';
import { answer, circle, drawn, flat, node, pic, ref, states, use } from '#art/prefab/index.ts';
import { Mask, Particles } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, SIZE } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { thing } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import { Level_272 } from './script.ts';

// ---- Who pays, and who cooks
const cook = doll('uncle', {
  hair: 'messy',
  on: ['moustache'],
  wear: 'apron',
  colors: [C.red, C.white, C.navy],
  mood: 'smug',
  arms: ['hip', 'show'],
  holds: { right: 'fan' },
});
const big = doll('man', {
  hair: 'crew',
  wear: 'tee',
  colors: [C.orange],
  build: 'stout',
  mood: 'surprised',
  arms: ['hold', 'shrug'],
});
const slim = doll('woman', {
  hair: 'ponytail',
  wear: 'dress',
  colors: [C.jade],
  mood: 'suspicious',
  arms: ['hip', 'point'],
});
const dances = { 甩头: { does: 'shake', mood: 'laughing', arms: ['cheer', 'cheer'] } } as const;

// ---- What he would rather hide
const board = (text: string, color: string, grease = '') =>
  mix(
    420,
    130,
    rect(4, 4, 412, 122, color, 16),
    rect(16, 16, 388, 98, 'none', 10, { stroke: C.yellow, 'stroke-width': 5 }),
    [word(text, { size: 84, color: C.yellow }), 210, 66],
    grease,
  );
const grease = many(9, (i) =>
  oval(40 + i * 43, 24 + (i % 3) * 38, 30 + (i % 4) * 7, 16 + (i % 3) * 6, 'rgba(96,70,30,0.38)'),
);
const honest = board('良心烧烤', '#b5372c', grease);
const honestToo = board('坑人烧烤', C.red);
const cleanPot = mix(260, 200, [wok(), 130, 110, 250], rect(66, 70, 112, 46, C.white, 8), [
  word('天天刷', { size: 34, color: C.blue }),
  122,
  93,
]);
const dirtyPot = mix(
  260,
  210,
  [wok(), 130, 120, 250],
  path('M40 110Q60 60 120 84Q180 54 210 104Q200 140 120 138Q50 140 40 110', '#5b6b2a'),
  oval(90, 104, 16, 10, '#86a03a'),
  oval(150, 98, 20, 12, '#86a03a'),
  [e('fly'), 70, 50, 50],
  [e('fly'), 190, 40, 44, 20],
  line('M110 60q-12-14 0-28M140 56q12-14 0-28', '#8aa33a', 7),
);
const scale = (trick: boolean) =>
  mix(
    230,
    250,
    rect(40, 120, 150, 112, C.blue, 14),
    rect(20, 40, 190, 18, C.silver, 8),
    rect(106, 56, 18, 66, C.steel),
    [e('cut-of-meat'), 115, 26, 70],
    oval(115, 176, 44, 44, C.white),
    line(trick ? 'M115 176L146 160' : 'M115 176L115 142', C.red, 7),
    [word(trick ? '2斤' : '1斤', { size: 25, font: 'text' }), 115, 200],
    ...(trick ? [[e('magnet'), 180, 76, 76, 180] as const] : []).map((p) => [...p] as never),
  );
const flakes = mix(
  260,
  170,
  [bowl(C.wine), 130, 100, 220],
  [e('fried-shrimp'), 100, 60, 70],
  [e('meat-on-bone'), 160, 60, 80],
  many(22, (i) => oval(40 + ((i * 53) % 180), 26 + ((i * 31) % 70), 6 + (i % 3) * 2, 5 + (i % 2) * 2, C.white)),
);
const skewers = (top: string, on: Parameters<typeof e>[0] | null) =>
  mix(
    230,
    210,
    ...Array.from(
      { length: 4 },
      (_, i) =>
        line(`M${44 + i * 46} 60V200`, C.oak, 7) +
        many(4, (k) => rect(28 + i * 46, 66 + k * 24, 32, 20, k % 2 ? '#c0653a' : '#8f3f22', 7)),
    ),
    rect(30, 6, 170, 50, C.yellow, 8),
    [word(top, { size: 36, color: C.wine }), 115, 31],
    ...(on ? [[e(on), 116, 124, 130] as never] : []),
  );
const jar = (label: string, inside: string) =>
  art(
    150,
    200,
    rect(16, 40, 118, 154, '#d9eef7', 20) +
      rect(24, 86, 102, 100, C.red, 12) +
      inside +
      rect(24, 12, 102, 34, C.walnut, 8) +
      rect(30, 118, 90, 44, C.white, 6) +
      put(word(label, { size: 31, font: 'text' }), 75, 140),
  );
const oil = (label: string, color: string, drain = false) =>
  mix(
    170,
    220,
    rect(20, 50, 130, 164, color, 20),
    rect(58, 14, 54, 44, C.walnut, 8),
    rect(30, 100, 110, 70, C.white, 8),
    [word(label, { size: 42, color: C.wine }), 85, 136],
    drain ? oval(120, 190, 40, 24, C.steel) + line('M92 182H148M88 190H152M92 198H148', C.night, 5) : '',
  );
const wings = (date: string, color: string) =>
  mix(
    240,
    180,
    rect(8, 40, 224, 134, '#dfe7f2', 14),
    [e('poultry-leg'), 76, 84, 92],
    [e('poultry-leg'), 164, 84, 92, 0, true],
    rect(50, 122, 140, 44, color, 8),
    [word(date, { size: 32, color: C.white, font: 'text' }), 120, 144],
  );
const foot = mix(
  260,
  190,
  [e('foot-light'), 150, 110, 160],
  [e('pinching-hand-light'), 70, 70, 110, 60],
  line('M196 40q-10-16 4-30M224 54q6-18 22-20', '#8aa33a', 7),
);
const beer = mix(
  230,
  240,
  [e('beer-mug'), 90, 140, 170],
  line('M150 110Q150 30 196 30V60', C.steel, 16),
  rect(176, 12, 44, 20, C.blue, 6),
  [e('droplet'), 152, 88, 36],
  [e('droplet'), 196, 84, 36],
);
const sticks = mix(
  190,
  230,
  line(
    many(7, (i) => `M${60 + i * 12} 120L${34 + i * 20} 16`),
    C.oak,
    8,
  ),
  rect(30, 96, 130, 128, C.steel, 12),
  rect(40, 134, 110, 50, C.white, 8),
  [word('三手', { size: 46, font: 'text' }), 95, 160],
);
const banner = mix(
  200,
  300,
  rect(10, 8, 180, 16, C.walnut, 6),
  path('M20 20H180V250L100 290L20 250z', C.red),
  path('M20 250L100 290L180 250', 'none', { stroke: C.yellow, 'stroke-width': 10 }),
  [word('良心商家', { size: 54, color: C.yellow, vertical: true, font: 'brush' }), 134, 134],
  [word('妈妈赠', { size: 40, color: C.yellow, vertical: true, font: 'brush' }), 62, 160],
);
const menu = paper('肉串 10元\n竹签 800元', 220, 170, { size: 40 });
const tissues = mix(
  200,
  170,
  rect(10, 60, 180, 104, C.sky, 14),
  path('M60 64Q70 10 110 20Q150 8 144 64z', C.white),
  rect(40, 96, 120, 46, C.white, 8),
  [word('600元/张', { size: 27, color: C.red, font: 'text' }), 100, 119],
);
const nuts = mix(
  200,
  150,
  [bowl('#e0a05a'), 100, 90, 170],
  [e('peanuts'), 80, 46, 70],
  [e('peanuts'), 128, 50, 60, 40],
  [word('800/粒', { size: 30, color: C.red, font: 'text' }), 100, 116],
);
const speaker = mix(
  190,
  260,
  rect(6, 6, 178, 248, C.night, 16),
  oval(95, 80, 50, 50, C.steel),
  oval(95, 80, 22, 22, C.navy),
  oval(95, 180, 62, 62, C.steel),
  oval(95, 180, 28, 28, C.navy),
  [e('musical-note', { '#212121': C.yellow }), 168, 20, 56],
);
const cloth = art(
  190,
  140,
  path('M20 30Q60 10 100 26T176 24Q160 70 178 116Q120 130 80 114T14 120Q30 70 20 30', C.mint) +
    line('M40 50Q90 40 150 50M40 86Q90 76 150 88', light(0.7), 8),
);
const grill = mix(
  460,
  270,
  rect(40, 130, 14, 130, C.steel),
  rect(406, 130, 14, 130, C.steel),
  rect(10, 60, 440, 90, '#4b4658', 12),
  rect(22, 58, 416, 22, C.orange, 8),
  many(9, (i) => oval(46 + i * 46, 70, 16, 8, i % 2 ? C.yellow : C.red)),
  ...Array.from(
    { length: 6 },
    (_, i) =>
      line(`M${70 + i * 62} 20V96`, C.oak, 7) +
      many(3, (k) => rect(55 + i * 62, 24 + k * 20, 30, 17, k % 2 ? '#c0653a' : '#8f3f22', 6)),
  ),
);

// ---- The glass
const circleOf = (r: number) => `M${100 - r} 100a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
const glass = art(
  300,
  300,
  line(circleOf(82), C.navy, 18) +
    line(circleOf(82), C.blue, 7) +
    line('M164 164L272 272', C.navy, 34) +
    line('M176 176L264 264', C.violet, 16) +
    line('M46 74Q60 46 90 40', light(0.9), 9),
);
const bulbs = art(
  1500,
  120,
  line('M0 20Q375 130 750 30T1500 20', C.night, 6) +
    many(14, (i) => oval(60 + i * 106, 56 + (i % 7) * 6 + (i % 2) * 12, 15, 18, [C.yellow, C.rose, C.sky][i % 3]!)),
);

export default debtLevel(Level_272, 272, debt, {
  bill: '账单',
  voices: { 老板: 'boss', 大壮: 'man', 小美: 'woman' },
  icons: { 缺斤少两: scale(true) },
  uses: [
    [glass, skewers('纯羊肉', null)],
    [cloth, honest],
    [cloth, cleanPot],
    [speaker, cook],
  ],
  sounds: ['秤盘', '躲闪', '被子摩擦'],
  values: { lens: ref('镜子', Lens) },
  place: land({ h: SIZE.h, edge: 860, far: 'city', sky: '#6b5aa8', ground: '#a79dbb', floor: 'slabs', clouds: 0 }),
  picture: [
    flat(bulbs, 0, 640, 1500, { look: 'bare' }),
    flat(streetLamp(true), 680, 190, 190),
    flat(stall(C.red, { w: 760, h: 700 }), -110, 150, 800),
    flat(grill, 130, -340, 420),
    thing(jar('辣椒', ''), -400, 60, 110),
    thing(skewers('纯羊肉', null), -230, 60, 160),
    thing(wings('今日鲜', C.jade), 0, 50, 180),
    thing(oil('好油', C.yellow), 190, 60, 120),
    thing(bin(), -660, -60, 150),
    thing(e('cat'), 170, -680, 140),
    thing(e('onion'), 430, -480, 80),
    thing(neon('营业中', C.rose), 510, 560, 200),

    person('大壮', big, -540, -620, { size: 1.2 }),
    person('小美', slim, -270, -620, { size: 1.2 }),
    pic('桌子', table(C.blue, 560, 200), -405, -570, 650, { look: 'paper' }),
    person('老板', cook, 440, -430, { size: 1.6, acts: dances }),
    pic('良心烧烤', honest, -110, 320, 420),
    answer('坑人烧烤', honestToo, -110, 320, 420, { hidden: true }),
    pic('干净的锅', cleanPot, 580, -600, 230),
    answer('没洗过的锅', dirtyPot, 580, -600, 230, { hidden: true }),
    states('缺斤少两', { 正: scale(false), 反: scale(true) }, 330, -610, 170, {}, [circle(170, 185)]),
    answer('掺水啤酒', beer, -675, -400, 150),
    answer('天价菜单', menu, -405, -410, 170),
    answer('餐前花生', nuts, -160, -420, 150),
    answer('收费纸巾', tissues, -60, -650, 160),
    answer('回收竹签', sticks, -400, -635, 150),
    answer('自送锦旗', banner, 640, 160, 165),
    answer('头皮屑', flakes, 90, -260, 200, { hidden: true }),
    pic('音响', speaker, 645, -190, 150),
    pic('抹布', cloth, 120, -530, 160),
    node('飘雪', {
      at: [440, 180],
      hidden: true,
      is: [
        use(Particles, {
          count: 60,
          style: {
            picture: drawn(art(20, 20, oval(10, 10, 9, 9, C.white)), 20, { look: 'bare' }),
            duration: 0,
            rate: 40,
            life: 1.5,
            spreadX: 110,
            spreadY: 20,
            angle: 200,
            angleVar: 60,
            speed: 90,
            speedVar: 60,
            gravityY: -420,
            size: [15, 11],
            sizeVar: 5,
          },
        }),
      ],
    }),

    node('放大镜', { size: [2200, 2200], is: [use(Mask, { shape: 'ellipse' })] }, [
      node('镜下', { size: [SIZE.w, SIZE.h] }, [
        pic('镜片', art(20, 20, rect(0, 0, 20, 20, '#e8f6ff')), 0, 0, undefined, {
          size: [SIZE.w, SIZE.h],
          look: 'bare',
          opacity: 205,
          hidden: true,
        }),
        person('镜中老板', cook.as({ hat: 'horns', mood: 'greedy' }), 440, -430, {
          size: 1.6,
          hidden: true,
          acts: dances,
        }),
        answer(
          '试吃蟑螂',
          mix(190, 230, [jar('辣椒', ''), 95, 120, 150], [e('cockroach'), 100, 60, 120, 30]),
          -400,
          60,
          140,
          { hidden: true },
        ),
        answer('鸭肉羊串', skewers('其实鸭', 'duck'), -230, 60, 160, { hidden: true }),
        answer('过期鸡翅', wings('2019年', C.red), 0, 50, 180, { hidden: true }),
        answer('地沟油', oil('地沟', '#8a7a3a', true), 190, 60, 130, { hidden: true }),
        answer('抠脚', foot, 440, -420, 200, { hidden: true }),
      ]),
    ]),
  ],
  over: [
    pic('镜子', glass, -265, 200, 260, {
      look: 'paper',
      anchor: [1 / 3, 2 / 3],
      is: [use(Lens, { hole: ref('放大镜') })],
    }),
  ],
});
