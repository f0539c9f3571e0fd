import {
  art,
  bed,
  bubble,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faceOf,
  fit,
  happiness,
  lanterns,
  light,
  line,
  many,
  mix,
  oldTable,
  oval,
  pane,
  path,
  put,
  rect,
  room,
  rug,
  silk,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, pic } from '#art/prefab/index.ts';
import { alive, findLevel, headed, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_181 } from './script.ts';

const bride = doll('woman', {
  hair: 'bun',
  hat: 'phoenix',
  wear: 'bride',
  posture: 'sit',
  arms: ['lap', 'lap'],
  mood: 'cheeky',
});
const groom = doll('man', {
  hair: 'slick',
  wear: 'groom',
  arms: ['give', 'hold'],
  holds: { right: 'flowers' },
  mood: 'nervous',
});
const maid = doll('woman', {
  hair: 'ponytail',
  wear: 'dress',
  colors: [C.pink, C.rose, C.pink],
  arms: ['hip', 'down'],
  mood: 'hot',
});
const drinking = maid.as({ arms: ['hip', 'show'], holds: { right: 'milkTea' }, mood: 'happy' });

const wardrobe = art(
  380,
  500,
  rect(0, 0, 380, 26, C.walnut, 8) +
    rect(8, 16, 364, 476, C.wood, 10) +
    rect(26, 36, 328, 436, '#5a3d3a', 6) +
    line('M30 66H350M26 340H354', C.silver, 8) +
    put(e('dress'), 96, 160, 150) +
    put(e('kimono'), 200, 160, 130) +
    put(e('coat'), 294, 160, 110),
);
const doors = art(
  328,
  436,
  rect(0, 0, 328, 436, C.red, 6) +
    rect(14, 16, 140, 404, light(0.14), 8) +
    rect(174, 16, 140, 404, light(0.14), 8) +
    line('M164 0V436', dark(0.3), 6) +
    put(happiness(C.amber, null), 164, 120, 190),
);

const scale = (x: number, y: number) => `M${x} ${y}q12 12 0 24`;
const carp = mix(
  330,
  280,
  path('M226 150Q266 84 318 74Q300 130 308 152Q302 180 322 232Q268 216 226 166z', C.red) +
    path('M92 92Q130 34 200 94z', C.orange),
  clip(
    path('M14 158Q40 84 132 82Q216 86 256 156Q214 226 132 230Q44 228 14 158z', C.ink),
    rect(0, 60, 270, 190, '#fff4ec') +
      oval(120, 90, 66, 44, C.red) +
      oval(206, 190, 56, 40, C.red) +
      oval(40, 176, 40, 30, C.orange) +
      line(
        many(9, (i) => scale(112 + (i % 3) * 34, 112 + Math.floor(i / 3) * 30)),
        dark(0.14),
        5,
      ),
  ),
  oval(62, 140, 9, 10, C.ink) +
    oval(65, 136, 3, 3, C.white) +
    path('M96 108q20 44-2 92', 'none', { stroke: C.amber, 'stroke-width': 8, 'stroke-linecap': 'round' }) +
    line('M20 172q-12 18-6 34M34 184q-4 18 6 30', C.amber, 7),
  [e('ribbon'), 142, 56, 110],
  rect(96, 196, 150, 70, C.amber, 34),
  fit(word('88万', { size: 60, color: C.red }), 171, 231, 118, 52),
);
const shark = mix(
  320,
  260,
  path('M70 60Q160-10 240 50Q300 120 306 236Q240 250 190 226Q200 140 70 60', light(0.85), {
    stroke: '#dfe7f5',
    'stroke-width': 5,
  }),
  [e('shark'), 140, 140, 230],
  [e('hibiscus'), 150, 42, 66],
  [faceOf('dizzy'), 112, 104, 120],
  [e('dizzy'), 60, 40, 60],
  [e('bouquet'), 150, 220, 76],
);
const wolf = headed(doll('man', { wear: 'waiter', arms: ['hip', 'thumb'] }), e('wolf'), 170, [
  e('rosette'),
  116,
  290,
  40,
]);
const turtle = mix(
  280,
  250,
  [e('turtle'), 140, 170, 250],
  [e('honey-pot'), 122, 74, 130],
  [e('honeybee'), 228, 60, 70],
);
const wash = mix(
  280,
  250,
  path('M20 130H260L236 240H44z', C.blue) + rect(10, 118, 260, 24, C.sky, 12),
  [e('candy'), 100, 96, 130, -20],
  [e('candy'), 188, 86, 120, 30],
  [e('bubbles'), 56, 52, 80],
  [e('bubbles'), 232, 60, 76],
  [e('soap'), 140, 190, 84],
);
const honeymoon = mix(
  260,
  280,
  oval(130, 122, 102, 102, C.yellow) + oval(76, 186, 16, 12, C.amber) + oval(180, 190, 12, 9, C.amber),
  path(
    'M30 108Q34 16 130 14T230 108V150Q218 166 206 150V92Q196 76 186 90V100Q174 114 162 100V76Q132 62 106 74V92Q94 104 82 92V84Q70 74 60 88V134Q46 150 32 134Z',
    '#f2930d',
  ) + line('M60 70Q80 36 120 32', light(0.7), 9),
  [faceOf('love'), 130, 150, 120],
  [e('honeybee'), 226, 246, 60],
);
const atom = (x: number, y: number, r: number) =>
  oval(x, y, r, r, C.amber) +
  oval(x, y, r * 0.78, r * 0.78, C.yellow) +
  put(word('¥', { size: r * 1.1, color: C.wood, font: 'text' }), x, y);
const molecule = art(
  280,
  250,
  line('M140 130L50 60M140 130L232 66M140 130L60 206M140 130L226 204', C.red, 16) +
    atom(50, 60, 42) +
    atom(232, 66, 42) +
    atom(60, 206, 38) +
    atom(226, 204, 38) +
    put(e('red-envelope'), 140, 130, 120),
);
const burrow = mix(
  260,
  220,
  path('M16 216V120Q20 10 130 10T244 120V216z', C.walnut) + path('M34 216V122Q38 28 130 28T226 122V216z', C.night),
  [happiness(C.amber, C.red), 130, 66, 56],
  [e('mouse-face'), 70, 168, 84],
  [e('mouse-face'), 192, 168, 84],
  [e('alarm-clock'), 131, 152, 92],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_181, 181, {
      place: room({ h: 1400, wall: '#ffd9cf', paper: 'stars', floor: 'planks', ground: '#dba283' }),
      picture: [
        flat(silk(1500), 0, 630, 1500),
        flat(lanterns(2), -560, 520, 260),
        flat(pane({ sky: '#2a1f4d', cloth: C.rose }), -60, 380, 420),
        flat(rug(C.rose, C.amber, 900, 300), -60, -460, 1000),
        flat(happiness(), -440, 330, 190),
        flat(bed(C.red, { w: 640 }), -430, -70, 600),
        flat(wardrobe, 560, 50, 350),
        flat(oldTable(), 190, -130, 330),

        thing(bride, -420, 30, 230),
        lively(groom, -60, -300, 230, { turn: 2, seconds: 1 }),
        thing(maid, 330, -330, 230),
        thing(
          mix(
            330,
            150,
            [bubble('right', 320, 100), 165, 75],
            fit(word('渴死了,不开门', { size: 60 }), 165, 52, 290, 66),
          ),
          140,
          -200,
          290,
        ),

        thing(e('peanuts'), -260, 20, 70),
        thing(e('chestnut'), -210, -10, 50),
        thing(e('teapot'), 110, -20, 100),
        lively(e('balloon'), 400, 560, 100, { turn: 4, rise: 8, seconds: 4 }),
        lively(e('balloon'), 480, 530, 90, { turn: 4, rise: 8, seconds: 3 }),
        thing(e('wrapped-gift'), 680, -260, 90),
        thing(e('luggage'), -660, -130, 100),
        thing(e('camera'), -230, -330, 80, -8),
        thing(e('party-popper'), -500, -360, 90),
        thing(e('rose'), 60, -420, 70, 40),
        thing(e('shortcake'), 380, -570, 100),
        thing(e('lipstick'), 430, -500, 50, 30),
        thing(e('balloon'), -640, -600, 80, 30),
        thing(e('firecracker'), 680, -380, 80, 20),

        answer('奶茶', mix(240, 230, [e('bubble-tea'), 78, 116, 200], [e('bubble-tea'), 168, 116, 200]), 220, 10, 150),
        pic('柜门', doors, 560, 52, 302),
        pic('锁', e('locked'), 560, 0, 110),
        answer('红色高跟鞋', e('high-heeled-shoe', { '#ca0b4a': C.red }), 560, -60, 170, { hidden: true }),
        pic('喝奶茶', drinking, 330, -330, 230, { hidden: true }),
        pic('钥匙', e('key'), 250, -330, 100, { hidden: true }),
        pic('奶茶动', e('bubble-tea'), 180, 10, 130, { hidden: true }, [
          pic('洒', e('sweat-droplets'), 40, 60, 60, { hidden: true }),
        ]),

        answer('蜜月', honeymoon, -60, 400, 180, alive({ turn: 3, seconds: 4 })),
        answer('分子钱', molecule, 260, 430, 190),
        answer('闹洞房', burrow, -70, -30, 150),
        answer('伴狼', wolf, -620, -370, 220),
        answer('昏鲨', shark, -370, -540, 280, alive({ turn: 5, seconds: 4 })),
        answer('龟蜜', turtle, -80, -560, 190),
        answer('洗糖', wash, 190, -570, 200),
        answer('彩鲤', carp, 560, -570, 250, alive({ turn: 6, seconds: 1 })),
      ],
    }),
  },
  sounds: ['狼嚎', '点击锁', '喝奶茶', '开锁', '锁掉落'],
});
