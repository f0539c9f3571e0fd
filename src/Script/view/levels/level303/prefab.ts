import {
  type Art,
  arrow,
  art,
  C,
  card,
  clock,
  type Doll,
  dark,
  doll,
  door,
  emoji,
  goods,
  key,
  lamplight,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  puppet,
  put,
  rect,
  room,
  round,
  SKINS,
  sign,
  silhouette,
  stamp,
  stand,
  stool,
  wardrobe,
  word,
} from '#art/kit/index.ts';
import { actor, bundle, type NodeSpec, node, overlay, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { type PersonOptions, person, strip } from '#script/view/base/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { Wobble } from '#script/view/motion/Wobble.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { type Line, lines, rules } from './data.ts';
import { Level_303 } from './script.ts';

// ---- The shop, seen from behind the counter. It is painted wider and higher than the scene.
const [WIDE, HIGH, FLOOR] = [2000, 3300, -120];
const at = (x: number, y: number): [number, number] => [WIDE / 2 + x, HIGH / 2 - y];
const on = (thing: Art, x: number, width: number, ground = FLOOR) => stand(thing, ...at(x, ground), width);
const walls = room({
  w: WIDE,
  h: HIGH,
  edge: HIGH / 2 - FLOOR,
  wall: '#cfe0d8',
  paper: 'tiles',
  floor: 'tiles',
  ground: '#d8d3c6',
  panels: '#7fb3a0',
});
const lamp = mix(420, 50, rect(0, 0, 420, 40, '#fdfdf0', 14), rect(0, 34, 420, 12, C.steel, 4));
const shelves = goods(['bread', 'canned-food', 'bubble-tea', 'cheese-wedge'], 4);
const furniture = [
  on(shelves, 285, 420),
  on(goods(['soap', 'candy', 'glass-of-milk'], 4), -950, 420),
  on(wardrobe(C.wood), 575, 340),
  on(goods(), 1060, 420),
];
const shop = art(
  WIDE,
  HIGH,
  lamplight(
    mix(WIDE, HIGH, [walls, WIDE / 2, HIGH / 2], [lamp, ...at(-330, 1010)], [lamp, ...at(330, 1010)], ...furniture),
    'eerie',
    [
      [...at(-330, 880), 900, '#eafff4'],
      [...at(330, 880), 900, '#eafff4'],
    ],
  ),
);
const counter = art(
  WIDE,
  1180,
  rect(0, 0, WIDE, 1180, '#8a5a44') +
    rect(0, 0, WIDE, 620, '#b98a63') +
    rect(0, 0, WIDE, 26, light(0.4)) +
    rect(0, 600, WIDE, 44, dark(0.3)) +
    line(
      many(7, (i) => `M${i * 330 + 60} 660V1180`),
      dark(0.16),
      10,
    ),
);

// ---- Doors and what is on the counter
const night =
  rect(0, 0, 400, 760, '#1f1b45') +
  many(12, (i) => rect(30 + ((i * 97) % 330), 250 + ((i * 71) % 260), 26, 34, i % 3 ? '#4a4390' : '#ffe48a', 3)) +
  rect(0, 560, 400, 200, '#2c2750');
const glassDoor = (open: boolean) =>
  art(
    440,
    800,
    `${rect(0, 0, 440, 800, C.steel, 8)}<g transform="translate(20 24)">${night}</g>${open ? path('M20 24L130 70V776L20 800z', 'rgba(200,235,250,0.55)') : rect(20, 24, 400, 776, 'rgba(200,235,250,0.22)') + line('M220 24V800', C.steel, 16) + rect(186, 380, 12, 120, C.silver, 6) + rect(242, 380, 12, 120, C.silver, 6) + path('M70 24h70L40 400v-200z', light(0.25))}${rect(110, 40, 220, 62, C.red, 8)}${put(word('24小时', { color: C.white, size: 44 }), 220, 70)}`,
  );
const shade = silhouette(doll('woman', { hair: 'long', wear: 'dress' }), '#0d0a1f');
const squares = [
  [0, 0],
  [5, 0],
  [0, 5],
  [3, 1],
  [2, 3],
  [4, 3],
  [6, 4],
  [3, 6],
  [5, 6],
  [4, 5],
  [1, 3],
];
const code = (size = 160) =>
  art(
    size,
    size,
    rect(0, 0, size, size, C.white, 10) +
      squares
        .map(([x = 0, y = 0], i) =>
          rect(
            size * (0.1 + x * 0.115),
            size * (0.1 + y * 0.115),
            size * (i < 3 ? 0.23 : 0.11),
            size * (i < 3 ? 0.23 : 0.11),
            C.ink,
            3,
          ),
        )
        .join(''),
  );
const codeStand = mix(
  230,
  330,
  rect(0, 0, 230, 290, C.jade, 16),
  [code(), 115, 160, 180],
  [word('扫码付款', { color: C.white, size: 42 }), 115, 36],
  path('M70 288h90l30 40H40z', C.ink),
);
const scanner = art(
  260,
  270,
  line('M150 84L120 214', '#3b3148', 56) +
    line('M128 120q-26 6-22 34', C.red, 12) +
    rect(24, 16, 216, 92, '#3b3148', 40) +
    rect(40, 26, 150, 20, light(0.25), 10) +
    rect(10, 36, 40, 56, C.red, 14) +
    rect(18, 44, 14, 40, '#ffb9b5', 6) +
    line('M116 236q30 40 130 14', '#3b3148', 10),
);
const note = mix(
  230,
  280,
  rect(0, 0, 230, 280, '#f0d890', 6),
  [word('守则', { font: 'brush', size: 74, color: C.wine }), 115, 60],
  line('M30 124H200M30 158H200M30 192H200M30 226H150', '#b98c35', 8),
);
const crates = mix(
  460,
  330,
  [emoji('package'), 120, 210, 230],
  [emoji('package'), 330, 210, 230],
  [emoji('package'), 225, 90, 210],
);
const buzz = mix(200, 200, [emoji('telephone'), 100, 110, 190]);
const offHook = mix(200, 200, [emoji('telephone'), 100, 130, 160], [emoji('telephone-receiver'), 130, 50, 110, -30]);
const dial = art(
  200,
  200,
  oval(100, 100, 98, 98, C.navy) +
    oval(100, 100, 80, 80, C.white) +
    many(12, (i) => `<g transform="rotate(${i * 30} 100 100)">${rect(97, 28, 6, i % 3 ? 8 : 16, C.ink, 3)}</g>`) +
    line('M100 100V40', C.ink, 8),
);
const hourHand = art(20, 100, line('M10 8V50', C.red, 12));

// ---- Customers, as they stand at the counter
const guest = (name: string, who: Doll, options: PersonOptions = {}) =>
  person(name, who, 0, -800, { size: 2.2, hidden: true, ...options });
/** Whoever breaks a rule sees the other face. */
const ghastly = (name: string, who: Doll): NodeSpec => {
  const { neck } = who.joints;
  const pale = who.as({ eyes: 'bloody', skin: SKINS.ghost, mood: 'haunting', arms: ['grab', 'grab'] });
  const bust = mix(320, 340, [pale, 160 + who.w / 2 - neck[0], 190 + who.h / 2 - (neck[1] - 70)]);
  return pic(`${name}特写`, bust, 0, 60, 750, { hidden: true, look: 'bare', scale: 2 });
};
const barGirl = doll('woman', {
  hair: 'wavy',
  hairColor: '#c9502e',
  wear: 'evening',
  colors: [C.violet, C.yellow],
  mood: 'drunk',
  arms: ['hip', 'chin'],
});
const kid = doll('boy', { wear: 'overalls', mood: 'hungry', arms: ['down', 'point'] });
const classmate = doll('girl', {
  build: 'slim',
  hair: 'ponytail',
  wear: 'pinafore',
  mood: 'happy',
  arms: ['behind', 'wave'],
});
const redDress = doll('woman', {
  hair: 'drape',
  wear: 'dress',
  skin: SKINS.pale,
  mood: 'bored',
  arms: ['down', 'down'],
});

// ---- From inside the cupboard
const slats = art(
  WIDE,
  HIGH,
  rect(0, 0, WIDE, 560, '#1d1420') +
    rect(0, 2480, WIDE, 820, '#1d1420') +
    many(11, (i) => rect(0, 560 + i * 186, WIDE, 56, '#2a1c26') + rect(0, 560 + i * 186, WIDE, 10, light(0.08))) +
    rect(0, 0, 320, HIGH, '#241824') +
    rect(1680, 0, 320, HIGH, '#241824') +
    line('M320 0V3300M1680 0V3300', dark(0.4), 16),
);
const stranger = silhouette(doll('man', { hat: 'top', wear: 'coat', build: 'tall' }), '#120c1c');
const eye = art(
  260,
  260,
  oval(130, 130, 126, 126, '#fff6ea') +
    line('M30 90q50 20 60 44M230 90q-40 10-56 40M60 200q30-20 44-34M200 206q-16-26-40-40', C.red, 6) +
    oval(130, 130, 62, 62, C.wine) +
    oval(130, 130, 30, 46, C.night) +
    oval(150, 104, 14, 14, C.white),
);

// ---- Words
const ruleSheet = pic('守则', card(), 0, 20, undefined, { size: [660, 900], color: '#f7e09a', look: 'paper' }, [
  text('标题', '夜班守则', 0, 370, { font: 'brush', size: 84, color: C.wine }),
  rules.map((rule, i) =>
    text(`${i + 1}`, `${i + 1}. ${rule}`, -280, 272 - i * 118, { size: 31, font: 'text', align: 'left', wrap: 564 }),
  ),
]);
const answer = (line: Line, y: number, color: string) =>
  pic(
    line,
    key(color),
    0,
    y,
    undefined,
    { size: [640, 96], hidden: true, is: [use(SafeWidget, { bottom: y + 667 - 48 })] },
    [text('字', line, 0, 4, { size: 36, color: C.white, font: 'text' })],
  );
const failCard = node('alertSB', { size: [750, 1334], hidden: true }, [
  overlay('暗', '#120c1c', { hidden: false, opacity: 235 }),
  pic('工牌', card(), 0, 40, undefined, { size: [520, 640], look: 'paper' }, [
    text('标题', '夜班工牌', 0, 250, { size: 60, color: C.navy }),
    pic('照片', emoji('skull'), 0, 90, 230),
    text('字', '姓名：小博\n工龄：半夜', 0, -100, { size: 40, font: 'text' }),
    pic('章', stamp('已离职'), 60, -220, 300, { turn: -10, look: 'bare' }),
  ]),
]);

export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_303, 303, {
      scene: [
        node('scene1', {}, [
          pic('店', shop, 0, 0, undefined, { look: 'bare', density: 0.75 }),
          states('仓库门', { 关: door(C.oak), 开: door(C.oak, { open: true }) }, -570, 210, 330, {}, [
            pic('牌', sign('仓库', C.navy, { stick: false }), 0, 250, 150),
          ]),
          states('玻璃门', { 关: glassDoor(false), 开: glassDoor(true) }, -150, 264, 420),
          pic('影子', shade, -150, 150, 330, { look: 'bare', hidden: true, opacity: 200 }),
          pic('下班', sign('下班打卡', C.jade, { stick: false }), -150, 740, 330, {
            hidden: true,
            is: [use(Wobble, { turn: 0, breath: 0.06, seconds: 1 })],
          }),
          pic('柜子', wardrobe(C.wood, { open: true }), 575, 130, 340, { hidden: true }),
          node('钟', { at: [230, 850], size: [260, 260] }, [
            pic('钟面', dial, 0, 0, 260),
            pic('时针', hourHand, 0, 0, 26, { angle: 30, look: 'bare' }),
            pic('螺丝刀', emoji('screwdriver'), 60, -60, 150, { hidden: true }),
          ]),
          guest('酒吧女', barGirl),
          guest('小孩', kid, {
            moods: { 站着: {}, 拿到: { arms: ['high', 'high'], mood: 'laughing' } },
            acts: {
              搬: { does: 'walk', arms: ['carry', 'carry'], mood: 'happy' },
              够: { does: 'idle', facing: 'back', arms: ['high', 'high'] },
            },
          }),
          guest('班花', classmate),
          guest('红裙女', redDress),
          pic('凳子', stool(), 590, -390, 260),
          actor('玩具车', puppet(emoji('automobile'), { 停: 'still', 跳: 'pulse' }), 285, 430, 150),
          pic('柜台面', counter, 0, -1130, undefined, { look: 'bare', density: 0.5 }),
          pic('二维码', codeStand, -560, -610, 240),
          pic('扫码枪', scanner, -270, -760, 220),
          pic('黄皮纸', note, 60, -800, 250, { turn: 8 }),
          actor(
            '电话',
            puppet(buzz, { 停: 'still', 响: 'shake', 接听: { does: 'still', art: offHook } }),
            580,
            -680,
            230,
          ),
          pic('螺丝刀', emoji('screwdriver'), 334, -1034, 120),
          pic('移动商品', crates, 440, -990, 460),
          pic('箭头', arrow(), 130, -960, 220, {
            hidden: true,
            is: [use(Wobble, { turn: 6, breath: 0.1, seconds: 1 })],
          }),
          pic(
            '酒吧女商品',
            mix(300, 200, [emoji('wine-glass'), 70, 100, 130], [emoji('roll-of-paper'), 200, 110, 150]),
            -70,
            -560,
            300,
            { hidden: true },
          ),
          pic('酒吧女钱', emoji('yen-banknote'), 230, -590, 210, { hidden: true, turn: -14 }),
          pic(
            '班花商品',
            mix(300, 200, [emoji('sandwich'), 80, 110, 140], [emoji('beverage-box'), 210, 100, 150]),
            0,
            -570,
            300,
            { hidden: true },
          ),
          pic(
            '付款码',
            mix(170, 290, rect(0, 0, 170, 290, C.ink, 24), rect(12, 24, 146, 240, C.white, 10), [code(), 85, 144, 130]),
            220,
            -560,
            170,
            { hidden: true, turn: 10 },
          ),
          overlay('黑背景', '#12081c', { size: [WIDE, HIGH] }),
          ghastly('酒吧女', barGirl),
          ghastly('小孩', kid),
          ghastly('班花', classmate),
          ghastly('红裙女', redDress),
        ]),
        node('scene2', { hidden: true }, [
          pic('店', shop, 0, 0, undefined, { look: 'bare', density: 0.75, color: '#7a8be0' }),
          pic('男人', stranger, 500, 40, 800, { look: 'bare', hidden: true }),
          node('眼睛', { at: [0, 130], hidden: true }, [
            pic('左', eye, -210, 0, 360, { look: 'bare' }),
            pic('右', eye, 210, 0, 360, { look: 'bare' }),
          ]),
          pic('柜门', slats, 0, 0, WIDE / 2, { look: 'bare', scale: 2, density: 0.5 }),
          pic('离开', sign('推门出去', C.jade, { stick: false }), 0, -840, 420, {
            hidden: true,
            is: [use(Wobble, { turn: 2 })],
          }),
        ]),
      ],
      above: [
        pic('守则按钮', round(emoji('scroll'), C.amber), 312, 452, 92, {
          hidden: true,
          is: [use(SafeWidget, { top: 168 })],
        }),
        answer('是啊，我在这里做兼职。', -470, C.blue),
        answer('你怎么这么晚还在这买东西？', -584, C.violet),
      ],
      pages: { 守则: ruleSheet },
      over: [failCard],
      values: { alertSB: ref('alertSB') },
    }),
  },
  lines,
  sounds: [['bgm', '夜半'], '开门', '敲门', '尖叫', '恐怖转场', '女鬼笑', '扫码', '电话'],
  cover: photo(C.night, [redDress, 100, 180, 150], [clock(4, 0, C.navy), 216, 100, 90], [stool(), 220, 190, 80]),
  answer: strip(
    ['先点二维码，再点她的酒', codeStand, emoji('wine-glass')],
    ['给小孩一张凳子', stool()],
    ['听见敲门，躲进柜子', wardrobe(C.wood, { open: true })],
    ['不说话，直接扫码', emoji('sandwich')],
    ['点扫码枪：机器坏了', scanner],
    ['接电话，搬开箱子\n用螺丝刀拨钟，再下班', emoji('telephone'), crates, emoji('screwdriver'), clock(6, 0, C.navy)],
  ),
});
