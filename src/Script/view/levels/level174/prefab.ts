import { C, emoji as e, button as pill, puppet } from '#art/kit/index.ts';
import {
  actor,
  bundle,
  button,
  type Child,
  drawn,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  use,
} from '#art/prefab/index.ts';
import { Label, Layout, Mask, Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, checklist, levelRoot } from '#script/view/base/prefab.ts';
import { gameData, RIDDLES, typeData } from './data.ts';
import * as d from './drawings.ts';
import { Chase, Coin_fly_to_wallet, Level_174, Prizes, ScratchCover, SpecialPieces } from './script.ts';

const level = ref('level', Level_174);
const bare = { look: 'bare' } as const;
const label = (words: string) => ({ label: words, labelLook: { size: 46 } });
const animal = (name: string) => d.zodiac[name] ?? d.coin;

const machine = node('jizi', {}, [
  background('彩票站', d.shop, undefined, { density: 1.25 }),
  text('moneyLabel_jz', '100', 100, 148, { size: 56, font: 'digits', color: C.mint, align: 'right' }),
  button('buyBtn', pill(C.jade, 360, 110), -70, -335, 360, label('20元买一张')),
]);

const ticket = node('di', {}, [
  pic('票', d.ticket, 0, 0, undefined, { ...bare, density: 1.25 }),
  pic('宝箱', d.chest, -190, 242, 150, { look: 'paper' }),
  node(
    'boxNode',
    { at: [-190, 242] },
    [-1, 1].map((side) => pic('龙', animal('龙'), side * 100, 0, 80, { ...bare, hidden: true, flip: side < 0 })),
  ),
  node('winIcon', { at: [228, 242], components: [use(Sprite)] }, [
    text('倍数', '', 84, -24, { size: 50, font: 'digits', color: C.red }),
  ]),
  text('谜面', '', 0, -303, { size: 36, font: 'text', color: C.white }),
  node('itemFather', { at: [0, -50], size: [600, 380], components: [use(Layout, { kind: 'grid' })] }),
  node('maskNode', { at: [0, -50], size: [620, 400], components: [use(Mask, { shape: 'drawn', inverted: true })] }, [
    pic('maks_pic', d.foil, 0, 0, undefined, { ...bare, density: 1 }),
  ]),
  node('ticketNode', {
    at: [0, -50],
    size: [620, 400],
    components: [use(ScratchCover, { mask: ref('maskNode', Mask), cellSize: 40, brush: { x: 60, y: 40 } })],
  }),
  node('specialEventNode', {
    components: [
      use(SpecialPieces, {
        level,
        specialItemNode: ref('specialItemNode'),
        chest: ref('di/宝箱'),
        boxNode: ref('boxNode'),
      }),
    ],
  }),
]);
const ticketView = node(
  'ticketView',
  {
    hidden: true,
    components: [
      use(Coin_fly_to_wallet, { endPoint: ref('钱袋'), coinFatherNode: ref('coins'), coinNode: ref('coin') }),
    ],
  },
  [
    background('柜台', d.counter, undefined, { density: 0.5 }),
    button('closeBtn', pill(C.blue, 220, 104), -225, -545, 220, label('返回')),
    button('buyNextBtn', pill(C.jade, 400, 104), 135, -545, 400, { ...label('20元再来一张'), hidden: true }),
    ticket,
    node(
      '鸡犬不宁',
      { hidden: true, density: 0.6 },
      d.halves.map((half, i) => pic('半张', half, i ? 50 : -50, -20, undefined, { ...bare, angle: i ? -9 : 9 })),
    ),
    node(
      '鸡犬不宁特效',
      { hidden: true, components: [use(Chase, { level, whole: ref(ticket), torn: ref('ticketView/鸡犬不宁') })] },
      [
        pic('鸡', e('rooster'), 0, 0, 150, { density: 1.25 }),
        pic('狗', e('dog'), 0, 0, 170, { density: 1.25 }),
        pic('丢', d.brawl, 0, 0, 480, {
          ...bare,
          density: 1,
          hidden: true,
          components: [use(Wobble, { turn: 10, breath: 0.08, seconds: 0.25 })],
        }),
        pic('气', e('anger-symbol'), 170, 170, 110, { ...bare, hidden: true }),
      ],
    ),
  ],
);

const light = (name: string): NodeSpec => pic(name, d.shine, 0, 20, 600, { ...bare, density: 0.8, opacity: 150 });
const worth = (words: string, y = -350): NodeSpec =>
  pic('文本', pill(C.red, 560, 120), 0, y, 560, bare, [
    text('金额', words, 0, 5, { size: 60, color: C.yellow }),
    text('提示', '点击领取', 0, -112, { size: 44, color: C.white }),
  ]);
const view = (name: string, children: readonly Child[] = []): NodeSpec =>
  node(name, { size: [2400, 2400], hidden: true }, children);
const prizes = node(
  'ZhongJiangView',
  { art: d.dusk, look: 'bare', size: [2400, 2400], hidden: true, density: 1.25, components: [use(TouchBlocker)] },
  [
    node('喜报', {}, [pic('zjDI', d.flash, 0, 0, undefined, bare), node('zjType', { components: [use(Sprite)] })]),
    node('奖品', {}, [
      view('三羊开泰', [
        light('光'),
        pic('羊', d.flock, 0, 70, undefined, bare),
        pic('钱', d.heap, 0, -140, undefined, bare),
        worth('羊毛2000元'),
      ]),
      view('二龙戏珠', [
        node('view1', {}, [pic('龙图', d.dragons, 0, 0, undefined, bare)]),
        node('view2', {}, [
          light('背光'),
          actor(
            '宝箱',
            puppet(d.chest, { daiji2: ['shake', 0.8], kai: { does: 'pulse', art: d.openChest } }),
            0,
            30,
            300,
          ),
          pic('金币', d.heap, 0, -140, undefined, bare, [worth('龙宫分红10万元', -210)]),
        ]),
      ]),
      view('四马难追', [
        actor(
          '红包',
          puppet(d.envelope(false), { daiji1: 'shake', kai: { does: 'pulse', art: d.envelope(true) } }),
          0,
          90,
          520,
        ),
        pic('金币', d.heap, 0, -180, undefined, bare),
        worth('红包10万元'),
      ]),
      view('五虎上将'),
      view('鸡犬不宁', [
        pic('弹窗', d.errorBox, 0, 40, undefined, bare),
        pic('金币', d.heap, 0, -290, 360, { ...bare, scale: 1.6, hidden: true }),
      ]),
    ]),
  ],
);

const values = use(Level_174, {
  levelData: jsonFile('json/levelData', { typeData, gameData }),
  ...Object.fromEntries(
    ['ticketNode', 'maks_pic', 'itemFather', 'itemNode', 'buyBtn', 'closeBtn', 'buyNextBtn'].map((name) => [
      name,
      ref(name),
    ]),
  ),
  winIconSprite: ref('winIcon', Sprite),
  riddle: ref('谜面', Label),
  moneyLabel: ref('钱包/余额', Label),
  moneyLabel_jz: ref('moneyLabel_jz', Label),
  coinFly: ref(ticketView, Coin_fly_to_wallet),
  pieces: ref('specialEventNode', SpecialPieces),
  prizes: ref('level', Prizes),
});
const announcer = use(Prizes, {
  level,
  ZhongJiangView: ref(prizes),
  zjDI: ref('zjDI'),
  zjTypeSprite: ref('zjType', Sprite),
  chase: ref('鸡犬不宁特效', Chase),
});

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [values, announcer],
      [
        machine,
        ticketView,
        prizes,
        pic('钱包', pill(C.navy, 330, 76), 0, 472, 330, {}, [
          pic('钱袋', d.coin, -134, 4, 84),
          text('余额', '100', 24, 3, { size: 48, font: 'digits', color: C.yellow }),
        ]),
        node('coins'),
        pic('coin', d.coin, 0, 0, undefined, { ...bare, hidden: true }),
        node('itemNode', { size: [200, 190], hidden: true }, [
          pic('isWin', d.winMark, 0, 0, undefined, bare),
          node('typeSprite', { at: [0, 20], components: [use(Sprite)] }),
          text('moneyLabel', '', 0, -62, { size: 38, font: 'digits', color: C.wine }),
          node('eventNode', { size: [110, 110] }),
        ]),
        node('specialItemNode', { size: [130, 130], hidden: true }, [
          pic('托', d.disc, 0, 0, undefined, { look: 'paper' }),
          node('图', { scale: 0.9, components: [use(Sprite), use(Wobble, { turn: 8, seconds: 1 })] }),
        ]),
      ],
    ),
  },
  pictures: Object.fromEntries([
    ...Object.entries(d.zodiac).map(([name, art]) => [`img/字/${name}`, drawn(art, 108, bare)]),
    ...Object.keys(RIDDLES).map((prize) => [`img/${prize}`, drawn(d.title(prize), 340, bare)]),
  ]),
  sounds: [
    ['bgm', '过年'],
    '购买',
    '金币',
    '马叫',
    '弹出1',
    '虎啸',
    '神龙',
    '奖励',
    '鸡叫',
    '狗叫',
    ['fightSound', '打斗声'],
    '撕开',
    '系统错误',
  ],
  cover: d.cover,
  answer: checklist(
    ['刮完一张\n再来一张', d.foil],
    ['两只羊拖到\n中奖生肖上', animal('羊')],
    ['两条龙\n拖到宝箱上', animal('龙')],
    ['四匹马\n挨个点一下', animal('马')],
    ['四只虎拖到\n中奖生肖上', animal('虎')],
    ['狗拖到鸡上\n领一百万', animal('狗')],
  ),
});
