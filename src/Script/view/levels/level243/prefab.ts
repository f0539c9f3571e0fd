import {
  art,
  banknotes,
  bathtub,
  C,
  clip,
  doll,
  drawers,
  emoji as e,
  hole,
  light,
  line,
  many,
  mirror,
  mix,
  neon,
  oval,
  paper,
  path,
  plant,
  put,
  rect,
  room,
  rug,
  silhouette,
  slipper,
  word,
} from '#art/kit/index.ts';
import { answer, flat, node, pic, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, SIZE } from '#script/view/kinds/DebtLevel/prefab.ts';
import { thing } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import { Level_243 } from './script.ts';

// ---- Who wants the money, who has none, and who listens
const collector = doll('uncle', {
  hair: 'crew',
  on: ['scar', 'stubble'],
  wear: 'jacket',
  mood: 'angry',
  arms: ['hip', 'give'],
});
const streamer = doll('woman', {
  hair: 'wavy',
  hat: 'headphones',
  wear: 'pajamas',
  mood: 'wronged',
  arms: ['hold', 'hold'],
});
const boss = silhouette(doll('uncle', { hat: 'top', on: ['pipe'], arms: ['hip', 'hip'] }), '#5a3d74');

// ---- The window: a thin curtain with a shadow on it, or nobody
const frame = (inside: string) =>
  rect(0, 0, 440, 400, C.paper, 12) + rect(20, 20, 400, 360, inside) + line('M220 20V380M20 200H420', C.paper, 14);
const shut = mix(
  440,
  400,
  frame('#ffe7a8'),
  line(
    many(9, (i) => `M${44 + i * 44} 22V378`),
    'rgba(216,150,70,0.25)',
    12,
  ),
);
const open = mix(
  440,
  400,
  frame('#8fd6ff'),
  [e('cloud'), 120, 100, 110],
  path('M20 300Q120 230 220 290T420 270V380H20z', C.leaf),
  line('M220 20V380M20 200H420', C.paper, 14),
);

// ---- What he would rather hide
const stocking = (dirty: boolean) =>
  art(
    90,
    220,
    path('M14 4H70V130Q74 150 86 170Q92 200 62 212Q30 220 24 186Q16 150 14 120z', '#4c4058') +
      rect(12, 4, 60, 26, '#332a3d', 6) +
      line('M30 50V150', light(0.25), 7) +
      (dirty ? oval(58, 188, 20, 12, '#8aa33a') + line('M78 130q14-14 0-28M90 150q14-14 0-28', '#8aa33a', 6) : ''),
  );
const wallet = mix(
  200,
  170,
  [banknotes(), 100, 60, 130],
  rect(14, 50, 172, 112, '#7a4a2e', 14),
  `<rect x="26" y="62" width="148" height="88" rx="8" fill="none" stroke="#d9a066" stroke-width="5" stroke-dasharray="12 9"/>`,
  [word('老大', { size: 44, color: '#f0c080', font: 'brush' }), 100, 106],
);
const chain = mix(
  200,
  200,
  many(17, (i) => {
    const a = Math.PI * (0.06 + i * 0.0675);
    return oval(100 - Math.cos(a) * 84, 18 + Math.sin(a) * 110, 11, 11, i % 2 ? C.amber : C.yellow);
  }),
  oval(100, 150, 42, 42, C.amber),
  oval(100, 150, 33, 33, C.yellow),
  [word('發', { size: 46, color: C.red, font: 'brush' }), 100, 150],
);
const goldCard = mix(
  220,
  150,
  rect(4, 4, 212, 142, C.amber, 16),
  rect(4, 30, 212, 28, '#7d4a1c'),
  rect(20, 76, 44, 32, '#ffe9a8', 6),
  [word('大哥', { size: 32, color: C.wine, font: 'text' }), 150, 92],
  [word('逾期8年', { size: 25, color: C.red, font: 'text' }), 140, 126],
);
const tattoo = mix(
  190,
  220,
  rect(6, 6, 178, 208, '#fdf7ff', 10),
  [e('dragon'), 95, 92, 150],
  rect(6, 160, 178, 54, C.violet),
  [word('纹身贴 防水', { size: 27, color: C.white, font: 'text' }), 95, 188],
  line('M128 184h44', C.red, 6),
);
const board = mix(300, 210, rect(134, 120, 32, 88, C.steel, 8), [neon('大嫂我爱你', C.rose), 150, 74, 296]);
const shoe = mix(
  250,
  230,
  path('M30 84L236 168V214H30z', C.orange),
  line('M44 116L220 186M44 148L180 202', light(0.5), 6),
  [e('mans-shoe'), 116, 74, 200, 12],
  rect(48, 176, 116, 50, C.white, 10),
  [word('+8cm', { size: 44, color: C.red, font: 'digits' }), 106, 202],
);
const badge = mix(
  180,
  260,
  line('M48 4L86 58M132 4L94 58', C.blue, 14),
  rect(8, 52, 164, 200, C.white, 14),
  rect(8, 52, 164, 30, C.blue, 12),
  rect(40, 92, 100, 84, C.sky, 8),
  clip(rect(40, 92, 100, 84, '#000'), put(collector, 90, 168, 150)),
  [word('实习催收', { size: 35, font: 'text', color: C.red }), 90, 212],
);
const notes = paper('先瞪眼\n再拍桌\n嘿嘿嘿', 180, 210, { size: 46 });
const ringLight = mix(
  260,
  560,
  line('M130 240V480M130 470L60 550M130 470L200 550', C.steel, 12),
  `<circle cx="130" cy="130" r="104" fill="none" stroke="#fff6d8" stroke-width="34"/>`,
  [e('mobile-phone'), 130, 130, 100],
);
const rope = art(330, 20, line('M4 6Q165 22 326 6', C.walnut, 7));
const bag = mix(200, 220, [e('backpack', { '#f92f60': C.pink }), 100, 110, 200], [e('rabbit-face'), 100, 150, 84]);
const piggy = mix(210, 180, [e('pig'), 104, 104, 200], [e('coin'), 112, 26, 50], rect(86, 44, 56, 9, C.wine, 4));
const handbag = mix(
  200,
  220,
  [e('handbag'), 100, 110, 190],
  `<g transform="rotate(12 150 160)">${rect(104, 138, 92, 46, C.white, 8)}</g>`,
  [word('新款', { size: 32, color: C.red, font: 'text' }), 150, 161, undefined, 12],
);
const gift = mix(220, 220, [e('wrapped-gift'), 110, 112, 200], rect(50, 130, 120, 50, C.yellow, 8), [
  word('谢礼', { size: 42, color: C.wine }),
  110,
  156,
]);
const tile = mix(
  230,
  150,
  path('M34 8H222L196 142H8z', '#cfe8ef'),
  path('M34 8H222L218 26H30z', light(0.6)),
  line('M120 14L104 60L130 88L110 138M104 60L60 76', '#7d97a5', 5),
);

export default debtLevel(Level_243, 243, debt, {
  bill: '信用卡',
  voices: { 大哥: 'boss', 大嫂: 'woman' },
  icons: { 袜子: stocking(false), 没洗的袜子: stocking(true) },
  uses: [
    [wallet, shut],
    [e('hammer'), tile],
  ],
  sounds: ['砸墙'],
  place: room({ h: SIZE.h, edge: 900, wall: '#f7d3dd', paper: 'dots', floor: 'tiles', ground: '#e9dfe4' }),
  picture: [
    flat(rug(C.sky, C.blue), 60, -430, 1200),
    flat(bathtub(), -390, -50, 620),
    thing(e('duck'), -340, 90, 110),
    flat(hole(), -100, -640, 190),
    flat(rope, -70, 570, 300),
    thing(mirror(170, 250, C.white), 170, 370, 170),
    thing(ringLight, -180, -130, 200),
    thing(e('cat'), -640, -480, 170),
    thing(e('bubble-tea'), 70, -400, 100),
    thing(plant(), -690, -130, 170),
    thing(slipper(C.sky), -150, -440, 80, 30),
    thing(slipper(C.sky), -70, -480, 80, -12),
    node('窗户', { at: [-430, 420], size: [440, 400] }, [
      node('关', { size: [440, 400] }, [
        pic('帘', shut, 0, 0, 440, { look: 'paper' }),
        node('洞', { size: [400, 360], is: [use(Mask)] }, [
          pic('老大', boss, 0, -60, 300, { look: 'bare', opacity: 150 }),
        ]),
      ]),
      pic('开', open, 0, 0, 440, { hidden: true, look: 'paper' }),
    ]),
    answer('大哥的馈赠', gift, -430, 330, 210, { hidden: true }),
    person('大嫂', streamer, -520, -370, { size: 1.3 }),
    states('抽屉', { 关: drawers(C.violet, { rows: 3 }), 开: drawers(C.violet, { rows: 3, open: 0 }) }, 620, -60, 240),
    answer('男士金项链', chain, 620, -15, 130, { hidden: true }),
    person('大哥', collector, 290, -450, {
      size: 1.65,
      moods: { 站着: [{}, { mood: 'shout' }], 挨打: { mood: 'hurt' } },
    }),
    node('大哥头', { at: [290, 130], size: [200, 200] }),
    pic('地砖', tile, -100, -640, 230),
    answer('金卡', goldCard, -100, -640, 210, { hidden: true }),
    answer('男士钱包', wallet, -560, -640, 180),
    answer('丝袜1', stocking(false), -130, 460, 95),
    answer('丝袜2', stocking(false), -10, 460, 95),
    answer('纹身贴', tattoo, 460, 340, 170),
    answer('粉丝灯牌', board, 560, 605, 290),
    answer('增高鞋垫', shoe, 440, -620, 200),
    answer('实习工牌', badge, 640, 370, 160),
    answer('催收小抄', notes, 40, 90, 160),
    answer('闺女书包', bag, 640, -500, 190),
    answer('存钱罐', piggy, 610, 170, 180),
    answer('新款包包', handbag, 170, -600, 180),
    pic('锤子', e('hammer'), -280, -640, 170, { anchor: [0.9, 0.1] }),
  ],
});
