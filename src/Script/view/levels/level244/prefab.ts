import {
  type Art,
  altar,
  art,
  bowl,
  C,
  dark,
  dice,
  doll,
  emoji as e,
  jar,
  lanterns,
  light,
  line,
  many,
  mix,
  moonWindow,
  oval,
  path,
  plaque,
  put,
  rect,
  room,
  rug,
  scrollPainting,
  wardrobe,
  word,
} from '#art/kit/index.ts';
import { answer, circle, closeUps, flat, node, pic, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, SIZE } from '#script/view/kinds/DebtLevel/prefab.ts';
import { thing } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import { Level_244 } from './script.ts';

// ---- Who is in whose way
const monk = doll('uncle', { hair: 'bald', wear: 'monk', mood: 'smug', arms: ['pray', 'give'] });
const white = doll('woman', {
  hair: 'cloud',
  wear: 'hanfu',
  colors: ['#ffffff', '#dff1ff', C.sky],
  mood: 'wronged',
  arms: ['pray', 'pray'],
});
const green = doll('woman', {
  hair: 'palace',
  wear: 'hanfu',
  colors: [C.mint, C.leaf, C.green],
  mood: 'happy',
  arms: ['hip', 'thumb'],
});
const husband = doll('man', {
  hair: 'topknot',
  hat: 'scholar',
  wear: 'robe',
  mood: 'scared',
  arms: ['cheeks', 'cheeks'],
});
const suona = mix(
  240,
  120,
  line('M20 60H150', '#8a4a2e', 20),
  many(5, (i) => oval(50 + i * 22, 56, 5, 5, C.night)),
  path('M140 44L220 8Q236 60 220 112L140 76z', C.yellow),
  oval(222, 60, 12, 52, C.amber),
  rect(8, 54, 20, 12, C.amber, 4),
);

// ---- What he would rather hide
const message = (who: string, what: string, y: number, mine = false) => {
  const [said, by] = [word(what, { size: 34, font: 'text' }), word(who, { size: 26, font: 'text', color: '#8a8494' })];
  const at = ({ w }: Art) => (mine ? 568 - w / 2 : 52 + w / 2);
  return (
    put(by, at(by), y - 40) +
    rect(at(said) - said.w / 2 - 18, y - 20, said.w + 36, 62, mine ? '#9be66a' : C.white, 14) +
    put(said, at(said), y + 12)
  );
};
/** The phone is his: what he writes stands on the right. */
const group = mix(
  620,
  880,
  rect(0, 0, 620, 880, C.night, 46),
  rect(22, 70, 576, 760, '#ececf2'),
  rect(22, 22, 576, 84, C.white, 26),
  [word('聊斋交流群(108)', { size: 40, font: 'text' }), 310, 64],
  message('小倩', '白姐姐被抓了，大家众筹！', 178),
  message('宁采臣', '我出稿费五百', 294),
  message('画皮', '我出一张脸', 410),
  message('法海', '求购假发，急！！', 526, true),
  message('小倩', '他怎么在群里？？？', 642),
  message('法海', '发错群了', 758, true),
);
const phone = mix(
  130,
  210,
  rect(4, 4, 122, 202, C.night, 18),
  rect(14, 26, 102, 154, C.sky),
  oval(65, 193, 8, 8, C.steel),
);
const ringing = mix(
  200,
  220,
  [phone, 90, 114, 126],
  rect(50, 56, 110, 40, C.white, 12),
  rect(40, 104, 96, 36, '#9be66a', 12),
  [word('聊斋群', { size: 28, font: 'text' }), 104, 76],
  oval(160, 36, 34, 34, C.red),
  [word('99+', { size: 32, color: C.white, font: 'digits' }), 160, 36],
);
const ghostBook = mix(
  170,
  210,
  rect(6, 6, 158, 198, '#3f5f8a', 6),
  rect(6, 6, 24, 198, dark(0.25), 6),
  rect(60, 26, 52, 120, C.paper, 4),
  [word('聊斋', { size: 46, font: 'brush', vertical: true }), 86, 84],
  [e('ghost'), 128, 170, 56],
);
const lingzhi = mix(
  220,
  200,
  path('M96 190Q88 130 100 90H124Q116 140 130 190z', C.walnut),
  path('M20 100Q30 30 110 26T202 96Q160 116 110 108T20 100', '#c0432f'),
  path('M52 88Q70 50 112 48T172 86', 'none', { stroke: '#f2a65a', 'stroke-width': 10 }),
  rect(60, 130, 104, 44, C.yellow, 8),
  [word('千年', { size: 34, color: C.wine }), 112, 153],
);
const letter = mix(220, 170, [e('love-letter'), 110, 84, 210], rect(44, 116, 132, 42, C.white, 8), [
  word('素贞亲启', { size: 30, color: C.red, font: 'brush' }),
  110,
  138,
]);
const wig = mix(
  200,
  230,
  oval(100, 130, 48, 62, '#f2d8c0'),
  rect(84, 180, 32, 34, '#d9b99a'),
  oval(100, 214, 60, 12, C.walnut),
  path('M30 150Q10 10 100 10T170 150Q158 168 144 140Q146 80 120 70Q90 96 58 84Q54 130 52 148Q40 166 30 150', '#2b2030'),
  line('M60 46Q80 26 108 28', light(0.3), 8),
);
const drumstick = mix(230, 180, bowl().svg, [e('poultry-leg'), 118, 60, 140, 20], rect(60, 108, 100, 50, C.leaf, 10), [
  word('素的', { size: 36, color: C.white }),
  110,
  134,
]);
const merit = mix(
  200,
  240,
  rect(10, 60, 180, 170, '#c0352b', 10),
  rect(10, 60, 180, 30, '#8e231e', 10),
  rect(70, 68, 60, 10, C.night, 5),
  rect(46, 104, 108, 108, C.white, 6),
  (() => {
    const roll = dice(7);
    return many(64, (i) =>
      roll() > 0.5 ? rect(54 + (i % 8) * 11.5, 112 + Math.floor(i / 8) * 11.5, 11.5, 11.5, C.ink) : '',
    );
  })(),
  rect(54, 112, 30, 30, C.ink),
  rect(62, 120, 14, 14, C.white),
  rect(116, 112, 30, 30, C.ink),
  rect(124, 120, 14, 14, C.white),
  [word('功德无量', { size: 38, color: C.red, font: 'brush' }), 100, 30],
);
const hotBowl = mix(
  240,
  200,
  path('M14 84H226Q220 176 150 188H90Q20 176 14 84', '#6b3fa0'),
  oval(120, 84, 106, 30, C.yellow),
  oval(120, 84, 94, 24, C.red),
  [e('fish-cake-with-swirl'), 82, 78, 44],
  [e('shrimp'), 146, 74, 56],
  [e('leafy-green'), 116, 60, 46],
  line('M170 74L214 6M186 78L232 16', C.walnut, 8),
  [word('紫金钵', { size: 40, color: C.yellow, font: 'brush' }), 120, 142],
);
const shampoo = mix(170, 220, [e('lotion-bottle'), 85, 108, 190], rect(34, 110, 102, 64, C.jade, 8), [
  word('飘油', { size: 44, color: C.white }),
  85,
  143,
]);
const hairCard = mix(
  230,
  150,
  rect(4, 4, 222, 142, C.jade, 14),
  rect(4, 4, 222, 46, '#00785f', 14),
  [word('植发中心', { size: 34, color: C.white }), 115, 28],
  oval(60, 102, 34, 36, C.skin),
  line('M34 74v-14M46 68v-16M60 66v-16M74 68v-16M86 74v-14', C.night, 6),
  [word('年卡\nVIP', { size: 32, color: C.butter, font: 'text' }), 158, 98],
);
const woodfish = mix(
  240,
  200,
  path('M20 120Q20 40 110 36Q210 30 216 110Q218 180 120 182Q30 182 20 120', '#b5652f'),
  path('M60 122H176Q176 148 118 148T60 122', '#5a2c14'),
  oval(74, 88, 12, 12, C.night),
  oval(156, 84, 12, 12, C.night),
  [e('musical-notes'), 196, 40, 70],
  rect(84, 150, 70, 30, C.blue, 12),
  [word('蓝牙', { size: 24, color: C.white, font: 'text' }), 119, 166],
);
const skin = mix(
  260,
  180,
  line('M20 150Q40 60 90 110T150 90T236 40', '#e6f0ee', 34),
  line('M20 150Q40 60 90 110T150 90T236 40', '#b9d6cf', 22, { 'stroke-dasharray': '6 14' }),
  oval(234, 40, 24, 20, '#e6f0ee'),
  oval(238, 36, 5, 6, C.night),
);
const cleaner = mix(
  320,
  300,
  line('M150 210Q30 230 40 100', '#6f6a7c', 26),
  path('M8 40H78L62 110H24z', C.steel),
  path('M100 190Q110 90 210 90T316 190V250H100z', C.violet),
  oval(150, 256, 34, 34, C.night),
  oval(150, 256, 14, 14, C.silver),
  oval(272, 256, 34, 34, C.night),
  oval(272, 256, 14, 14, C.silver),
  rect(150, 150, 130, 58, C.yellow, 10),
  [word('收妖牌', { size: 38, color: C.wine }), 215, 180],
);
const wind = art(
  240,
  220,
  line('M120 210Q20 180 60 130T150 90T100 30M150 200Q70 150 130 120T190 60', 'rgba(255,255,255,0.9)', 12),
);

export default debtLevel(Level_244, 244, debt, {
  bill: '赎金',
  voices: { 法海: 'grandpa', 白娘子: 'woman', 许仙: 'man', 小青: 'girl' },
  icons: { 小青: green },
  uses: [
    [suona, husband],
    [ghostBook, phone],
  ],
  sounds: ['喇叭', '消息', '收妖', '光头'],
  place: room({
    h: SIZE.h,
    edge: 900,
    wall: '#f3cf94',
    paper: 'plain',
    panels: '#b4533c',
    floor: 'slabs',
    ground: '#cdb49a',
    skirt: '#8e3d2c',
  }),
  picture: [
    flat(art(70, 900, rect(0, 0, 70, 900, '#a8342a') + rect(0, 0, 20, 900, light(0.18))), -250, 320, 60),
    flat(art(70, 900, rect(0, 0, 70, 900, '#a8342a') + rect(0, 0, 20, 900, light(0.18))), 230, 320, 60),
    flat(plaque('金山寺'), -10, 560, 380),
    flat(rug(C.yellow, C.red), 0, -430, 1300),
    flat(altar(), 20, -10, 430),
    thing(lanterns(1), 380, 610, 130),
    thing(scrollPainting(word('禅', { size: 100, font: 'brush' })), 390, 400, 120),
    pic('窗户', moonWindow(false), -500, 390, 360, { look: 'paper' }),
    states(
      '柜子',
      { 关: wardrobe('#a8553f'), 开: wardrobe('#a8553f', { open: true, inside: art(10, 10, '') }) },
      600,
      170,
      300,
    ),
    answer('千年灵芝', lingzhi, 600, 270, 160, { hidden: true }),
    answer('聊斋', ghostBook, 600, 70, 120, { hidden: true }),
    person('白娘子', white, -290, -350, { size: 1.3 }),
    person('许仙', husband, -545, -330, {
      size: 1.3,
      acts: {
        吹唢呐: { does: 'pulse', mood: 'blink', arms: ['hold', 'mouth'], holds: { right: [suona, 190, 0, 0.06, 0.5] } },
      },
    }),
    person('法海', monk, 330, -450, { size: 1.65, moods: { 站着: [{}, { mood: 'smug' }] } }, [
      node('光头', { at: [0, 180], size: [190, 100], is: [use(Mask, { shape: 'ellipse' })] }, [
        pic('反光', art(60, 160, path('M30 0H60L30 160H0z', light(0.9))), -140, 0, 60, { look: 'bare' }),
      ]),
    ]),
    pic('手机', phone, 130, 165, 100),
    answer('手机群聊', ringing, 130, 175, 150, { hidden: true }),
    answer('唢呐', suona, -430, -660, 240),
    answer('情书', letter, 110, -660, 190),
    answer('假发', wig, 600, 520, 160),
    answer('素鸡腿', drumstick, -78, 140, 150),
    answer('功德码', merit, 650, -190, 160),
    answer('紫金钵火锅', hotBowl, -170, -640, 210),
    answer('飘油洗发水', shampoo, 350, -640, 150),
    answer('植发年卡', hairCard, -635, 625, 175),
    answer('蓝牙木鱼', woodfish, -640, -530, 190),
    answer('雄黄酒', jar('雄黄'), -650, -270, 140),
    answer('蛇蜕', skin, -390, -480, 210),
    pic('吸尘器', cleaner, 590, -540, 280, {}, [pic('吸力', wind, -110, 150, 200, { hidden: true, look: 'bare' })]),
    { ...person('小青', green, -60, -560, { size: 1.05, hidden: true }), children: [circle(200, 440)] },
  ],
  front: [closeUps({ 群聊: group })],
});
