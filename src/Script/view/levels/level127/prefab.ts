import {
  type Art,
  art,
  bed,
  C,
  card,
  clip,
  cracks,
  dark,
  doll,
  dresser,
  emoji as e,
  faceOf,
  fit,
  granny,
  icon,
  light,
  line,
  many,
  mix,
  neon,
  oval,
  type Part,
  path,
  plant,
  puppet,
  put,
  rect,
  room,
  round,
  rug,
  shelf,
  slipper,
  smoke,
  table,
  word,
} from '#art/kit/index.ts';
import { actor, answer, bundle, circle, drawn, flat, node, pic, ref, use } from '#art/prefab/index.ts';
import { Layout, Mask, RichText, Skeleton, TouchBlocker } from '#engine';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { danMu } from './data.ts';
import { Level_127 } from './script.ts';
import { ZhiBoJian } from './ZhiBoJian.ts';

const streamer = doll('woman', {
  hair: 'wavy',
  hairColor: '#8a4a6b',
  wear: 'pajamas',
  on: ['earrings'],
  arms: ['heart', 'heart'],
  mood: 'wink',
  posture: 'sit',
});
const seller = granny.as({ arms: ['hip', 'show'], holds: { right: 'microphone' }, mood: 'happy' });
const tag = (text: string, color: string = C.red) =>
  mix(190, 64, rect(0, 0, 190, 64, color, 32), fit(word(text, { size: 44, color: C.white }), 95, 32, 160, 44));

const tablet = mix(
  280,
  210,
  rect(0, 0, 280, 210, C.ink, 22) +
    clip(rect(16, 16, 248, 178, C.ink, 10), rect(16, 16, 248, 178, '#ffb84d') + put(seller, 110, 205, 290)),
  [tag('98万人在看'), 180, 168, 150],
  [e('red-heart'), 236, 54, 40],
  [e('red-heart'), 220, 100, 28],
);
const net = mix(
  260,
  280,
  line('M176 150L250 262', C.oak, 16),
  path('M20 90Q20 20 110 20T200 90Q204 230 110 250Q16 230 20 90', '#ff6b7f') +
    line(many(6, (i) => `M${36 + i * 30} 30V236`) + many(6, (i) => `M24 ${60 + i * 30}H196`), C.red, 7) +
    oval(110, 66, 92, 46, 'none', { stroke: C.wine, 'stroke-width': 14 }),
  oval(110, 150, 66, 56, '#ff9aa6'),
  [faceOf('kiss'), 110, 152, 120],
  [e('crown'), 110, 24, 90],
);
const noodles = mix(
  260,
  270,
  line(
    many(7, (i) => `M${130 + i * 14} ${106 + i * 4}q${(i % 2) * 26 - 13} 50 0 ${100 + (i % 3) * 20}`),
    '#f3ead2',
    9,
  ),
  [e('steaming-bowl'), 110, 86, 180, 112],
  ...['-1', '-1', '-99'].map(
    (n, i): Part => [word(n, { size: 46, color: C.red, edge: [C.white, 8] }), 44 + i * 24, 170 + i * 34],
  ),
);
const leek = (x: number, top: number) =>
  path(`M${x - 12} 180L${x - 18} ${top + 20}L${x} ${top}L${x + 16} ${top + 20}L${x + 12} 180z`, C.green) +
  line(`M${x} 176V${top + 26}`, C.leaf, 6);
const leeks = mix(
  300,
  270,
  leek(60, 20) +
    leek(100, 10) +
    leek(142, 24) +
    leek(186, 100) +
    leek(224, 104) +
    path('M20 170H264L244 262H40z', C.orange) +
    rect(12, 160, 260, 24, C.wood, 10),
  [faceOf('terrified'), 140, 222, 104],
  [e('scissors'), 220, 66, 110, 60],
);
const grass = mix(
  220,
  270,
  path(
    many(9, (i) => `M${30 + i * 20} 180q-8-44 ${(i % 3) * 10 - 12}-70q16 26 14 70z`),
    C.green,
  ),
  [e('lipstick'), 110, 80, 130],
  path('M30 170H190L170 262H50z', C.rose) + rect(22, 162, 176, 22, C.wine, 10),
  [word('草', { size: 54, color: C.white }), 110, 222],
);
const crash = mix(
  280,
  230,
  [smoke('#d6cfe0', 3), 70, 60, 120],
  [e('automobile'), 146, 140, 230, 172],
  [e('collision'), 226, 60, 80],
);
const ruin = mix(
  290,
  270,
  [e('house'), 130, 140, 230, -22],
  [cracks(C.ink, 150), 130, 130, 130],
  [smoke('#d9c7b0', 5), 230, 220, 110],
  [smoke('#d9c7b0', 2), 50, 224, 110],
  [e('star-struck'), 226, 70, 76, 20],
);
const soldier = (x: number, y: number): Part[] => [
  [e('droplet'), x, y, 120],
  [faceOf('angry'), x, y + 18, 74],
  [e('military-helmet'), x, y - 40, 80],
];
const army = mix(
  380,
  220,
  ...soldier(74, 100),
  ...soldier(306, 100),
  ...soldier(190, 106),
  ...[74, 190, 306].map((x): Part => [e('keyboard'), x, 168, 116]),
);
const chained = mix(
  280,
  250,
  [e('package'), 140, 150, 190],
  [e('link'), 90, 80, 130],
  [e('link'), 190, 80, 130, 0, true],
  [tag('9块9包邮'), 150, 200, 190],
);
const porter = mix(
  320,
  280,
  [e('donkey'), 160, 180, 270],
  [e('package'), 130, 80, 90],
  [e('package'), 210, 86, 84],
  [e('shopping-bags'), 168, 30, 80],
);
const assassin = mix(
  230,
  240,
  [e('stopwatch'), 110, 124, 200],
  oval(110, 140, 58, 58, C.white),
  [faceOf('evil'), 110, 144, 116],
  [e('kitchen-knife'), 192, 90, 110, 40],
);

const ringLight = art(
  220,
  520,
  line('M110 200V470M110 470L40 512M110 470L180 512', C.ink, 12) +
    oval(110, 110, 90, 90, 'none', { stroke: C.white, 'stroke-width': 30 }) +
    oval(110, 110, 90, 90, 'none', { stroke: '#ffe9b8', 'stroke-width': 14 }) +
    rect(86, 60, 48, 96, C.night, 8),
);

/** Granny's stall, as her viewers see it. */
const show = art(
  642,
  910,
  rect(0, 0, 642, 910, '#ffcf70', 44) +
    many(6, (i) => rect(i * 107, 0, 54, 600, light(0.2))) +
    rect(0, 600, 642, 310, C.oak) +
    rect(0, 600, 642, 24, light(0.3)) +
    rect(0, 624, 642, 20, dark(0.12)) +
    put(neon('奶奶卖蒜'), 321, 190, 330) +
    put(seller, 321, 430, 330) +
    many(5, (i) => put(e('garlic'), 90 + i * 116, 590 + (i % 2) * 14, 118)) +
    put(tag('在线98万'), 130, 60, 210),
);
const gifts: Record<string, Art> = {
  火箭: e('rocket'),
  棒棒糖: e('lollipop'),
  点赞: e('thumbs-up'),
  干杯: e('clinking-beer-mugs'),
  仙女棒: e('magic-wand'),
};
const panel = node(
  'zhiBoJian',
  {
    size: [642, 910],
    hidden: true,
    is: [
      use(TouchBlocker),
      use(ZhiBoJian, {
        ziFather: ref('ziFather'),
        ziBase: ref('ziBase'),
        huoJian: ref('huoJian', Skeleton),
        huoJianBtn: ref('火箭'),
        closeBtn: ref('关闭'),
        danMu,
      }),
    ],
  },
  [
    pic('画面', show, 0, 0, 642),
    node('评论', { at: [-20, -300], size: [560, 260], is: [use(Mask)] }, [
      node(
        'ziFather',
        { at: [-270, -126], size: [0, 0], anchor: [0, 0], is: [use(Layout, { kind: 'column', gapY: 8, fit: true })] },
        [
          pic(
            'ziBase',
            card(60, 60, 'rgba(50,27,65,0.62)', 16),
            0,
            0,
            undefined,
            { size: [100, 46], anchor: [0, 0.5], look: 'bare', hidden: true },
            [
              node('txt', {
                at: [8, 0],
                anchor: [0, 0.5],
                is: [
                  use(RichText, {
                    fontSize: 32,
                    pictures: Object.fromEntries(
                      Object.entries(gifts).map(([name, gift]) => [name, drawn(gift, 40, { look: 'bare' })]),
                    ),
                  }),
                ],
              }),
            ],
          ),
        ],
      ),
    ]),
    pic('火箭', e('rocket'), 250, -360, 110, {}, [circle(110, 110)]),
    actor(
      'huoJian',
      puppet(mix(300, 420, [e('fire'), 150, 350, 130, 180], [e('rocket'), 150, 180, 290, -45]), {
        1: 'still',
        2: ['shake', 2.4],
      }),
      0,
      -200,
      420,
      { hidden: true, clips: ['2'] },
    ),
    pic('关闭', round(icon('close'), C.red), 290, 420, 84),
  ],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_127, 127, {
      margin: 40,
      wins: 12,
      place: room({ wall: '#f7c6dd', paper: 'dots', floor: 'planks', ground: '#b99bd0' }),
      picture: [
        flat(neon('直播中'), 0, 560, 280),
        flat(rug(C.lilac, C.violet, 900, 300), 0, -430, 960),
        flat(bed(C.violet, { w: 600 }), -465, -50, 540),
        flat(dresser(C.pink), 560, 40, 330),
        flat(ringLight, 190, -60, 190),
        flat(shelf(C.white, 420), -540, 232, 400),
        flat(shelf(C.white, 420), 500, 350, 400),
        thing(streamer, -10, -100, 260),
        flat(table(C.white, 460, 170), 10, -300, 460),

        thing(e('microphone'), -130, -190, 76, -20),
        thing(e('lotion-bottle'), 440, 90, 70),
        thing(e('hair-pick'), 690, 90, 60),
        thing(e('headphone'), 500, 404, 90),
        thing(e('takeout-box'), 260, -380, 90),
        thing(e('pizza'), 160, -490, 80),
        thing(e('womans-boot'), 420, -200, 90),
        thing(slipper(C.pink), -290, -460, 52, 30),
        thing(slipper(C.pink), -220, -490, 52, -50),
        thing(e('framed-picture'), 340, 560, 120, 4),
        thing(e('camera'), 60, -195, 76),
        thing(e('glasses'), 330, -450, 80),
        thing(plant(), 660, -420, 170),
        thing(e('lipstick'), 510, 86, 44),
        lively(e('black-cat'), -400, 300, 110, { turn: 3 }),
        lively(e('balloon'), -190, 570, 90, { turn: 5, rise: 6 }),

        answer('平板', tablet, 130, -170, 200),
        answer('网红', net, -250, 400, 200, alive({ turn: 4 })),
        answer('掉粉', noodles, 350, 350, 200),
        answer('割韭菜', leeks, -570, 330, 190),
        answer('种草', grass, 640, -200, 180),
        answer('翻车', crash, -60, -570, 240, alive({ turn: 2, seconds: 0.6 })),
        answer('塌房', ruin, -600, -560, 240),
        answer('水军', army, -440, 22, 290, alive({ turn: 0, rise: 3, seconds: 0.5 })),
        answer('上链接', chained, 340, -570, 210),
        answer('带货', porter, -440, -300, 250, alive({ turn: 3, seconds: 1.5 })),
        answer('秒杀', assassin, 630, 440, 170, alive({ turn: 5, seconds: 1 })),
      ],
      front: [panel],
    }),
  },
  lines: { '谢谢大哥的火箭!': 'granny' },
});
