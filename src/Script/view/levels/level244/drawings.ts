/*
 * Draws the people, things, hall and cover of level 244 as vector pictures. A picture is put
 * together from shapes and smaller pictures placed in its own frame, with y growing downwards, and
 * what is listed later is painted over what came before. Some pictures are used again inside
 * others, such as the phone in its ringing version and the monk on the cover. These constants are
 * built while the module loads, so a picture must stand above the ones that use it.
 */
import {
  type Art,
  art,
  bubble,
  C,
  dark,
  dice,
  doll,
  emoji as e,
  jar,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  plaque,
  print,
  put,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

// ---- Who is in whose way
export const monk = doll('uncle', { hair: 'bald', wear: 'monk', mood: 'smug', arms: ['pray', 'give'] });
export const white = doll('woman', {
  hair: 'cloud',
  wear: 'hanfu',
  colors: ['#ffffff', '#dff1ff', C.sky],
  mood: 'wronged',
  arms: ['pray', 'pray'],
});
export const green = doll('woman', {
  hair: 'palace',
  wear: 'hanfu',
  colors: [C.mint, C.leaf, C.green],
  mood: 'happy',
  arms: ['hip', 'thumb'],
});
export const husband = doll('man', {
  hair: 'topknot',
  hat: 'scholar',
  wear: 'robe',
  mood: 'scared',
  arms: ['cheeks', 'cheeks'],
});
// ---- What he would rather hide
const message = (who: string, what: string, y: number, mine = false) => {
  // The texts are drawn first because the layout below needs their widths. Nothing is wrapped, so
  // a longer message makes a wider bubble.
  const [said, by] = [print(what, 34), print(who, 26, '#8a8494')];
  // Gives the middle of a text from the margin it keeps to. A text 200 wide gets its middle at 152
  // and starts at 52, or, if it is his own, gets it at 468 and ends at 568. The bubble adds 18 on
  // either side, which keeps it inside the grey page from 22 to 598.
  const at = ({ w }: Art) => (mine ? 568 - w / 2 : 52 + w / 2);
  return (
    put(by, at(by), y - 40) +
    rect(at(said) - said.w / 2 - 18, y - 20, said.w + 36, 62, mine ? '#9be66a' : C.white, 14) +
    put(said, at(said), y + 12)
  );
};
/** The phone is his: what he writes stands on the right. */
export const group = mix(
  620,
  880,
  rect(0, 0, 620, 880, C.night, 46),
  rect(22, 70, 576, 720, '#ececf2'),
  rect(22, 22, 576, 112, C.white, 26),
  [print('聊斋交流群(108)', 40), 310, 102], // below the counter
  message('小倩', '白姐姐被抓了，大家众筹！', 200),
  message('宁采臣', '我出稿费五百', 306),
  message('画皮', '我出一张脸', 412),
  message('法海', '求购假发，急！！', 518, true),
  message('小倩', '他怎么在群里？？？', 624),
  message('法海', '发错群了', 730, true),
  [print('点手机收起', 34, C.white), 310, 820], // a long phone cuts off what lies lower
);
export const phone = mix(
  130,
  210,
  rect(4, 4, 122, 202, C.night, 18),
  rect(14, 26, 102, 154, C.sky),
  [e('ghost'), 65, 78, 84],
  line('M28 144h74M28 162h44', C.white, 9),
  oval(65, 193, 8, 8, C.steel),
);
/**
 * The green message and the red counter come after the phone, so they lie over it.
 */
export const ringing = mix(
  200,
  220,
  [phone, 90, 114, 126],
  rect(10, 104, 170, 64, '#9be66a', 12),
  [print('聊斋群', 50), 95, 136],
  oval(150, 42, 48, 40, C.red),
  [word('99+', { size: 48, color: C.white, font: 'digits' }), 150, 42],
);
export const ghostBook = mix(
  170,
  210,
  rect(6, 6, 158, 198, '#3f5f8a', 6),
  rect(6, 6, 24, 198, dark(0.25), 6),
  rect(50, 18, 66, 132, C.paper, 4),
  [word('聊斋', { size: 56, font: 'brush', vertical: true }), 83, 84],
  [e('ghost'), 128, 170, 56],
);
/**
 * The stalk is painted before the cap, which hides its upper end.
 */
export const lingzhi = mix(
  220,
  200,
  path('M96 190Q88 130 100 90H124Q116 140 130 190z', C.walnut),
  path('M20 100Q30 30 110 26T202 96Q160 116 110 108T20 100', '#c0432f'),
  path('M52 88Q70 50 112 48T172 86', 'none', { stroke: '#f2a65a', 'stroke-width': 10 }),
  rect(50, 122, 124, 66, C.yellow, 8),
  [word('千年', { size: 56, color: C.wine }), 112, 156],
);
export const letter = mix(220, 170, [e('love-letter'), 110, 84, 210], rect(2, 106, 216, 62, C.white, 8), [
  word('素贞亲启', { size: 52, color: C.red, font: 'brush' }),
  110,
  138,
]);
export const wig = mix(
  200,
  230,
  oval(100, 130, 48, 62, '#f2d8c0'),
  rect(84, 180, 32, 34, '#d9b99a'),
  oval(100, 214, 60, 12, C.walnut),
  path('M30 150Q10 10 100 10T170 150Q158 168 144 140Q146 80 120 70Q90 96 58 84Q54 130 52 148Q40 166 30 150', '#2b2030'),
  line('M60 46Q80 26 108 28', light(0.3), 8),
);
export const realgar = mix(180, 220, [jar(''), 90, 110], rect(20, 96, 140, 72, C.butter, 8), [
  word('雄黄', { size: 60, color: C.red }),
  90,
  132,
]);
export const drumstick = mix(
  230,
  190,
  [e('poultry-leg'), 130, 68, 150, 10],
  path('M14 100H216Q204 186 115 186T14 100', C.paper),
  [word('素的', { size: 50, color: C.green }), 115, 138],
);
/**
 * The red oval is 12 narrower and 6 lower on each side than the yellow one, which leaves the rim.
 * The food and the chopsticks must follow the soup, or it would cover them.
 */
export const hotBowl = mix(
  240,
  200,
  path('M14 84H226Q220 176 150 188H90Q20 176 14 84', '#6b3fa0'),
  oval(120, 84, 106, 30, C.yellow),
  oval(120, 84, 94, 24, C.red),
  [e('fish-cake-with-swirl'), 82, 78, 44],
  [e('shrimp'), 146, 74, 56],
  [e('leafy-green'), 116, 60, 46],
  line('M170 74L214 6M186 78L232 16', C.walnut, 8),
  [word('紫金钵', { size: 50, color: C.yellow, font: 'brush' }), 120, 142],
);
export const shampoo = mix(170, 220, [e('lotion-bottle'), 85, 108, 190], rect(34, 110, 102, 64, C.jade, 8), [
  word('飘油', { size: 44, color: C.white }),
  85,
  143,
]);

/**
 * The mouthpiece is at the left end, halfway down. The blown horn in the prefab has its anchor
 * there, at 0.04 of the width, so it swells and tilts from the mouth.
 */
export const suona = mix(
  240,
  120,
  line('M20 60H150', '#8a4a2e', 20),
  many(5, (i) => oval(50 + i * 22, 56, 5, 5, C.night)),
  path('M140 44L220 8Q236 60 220 112L140 76z', C.yellow),
  oval(222, 60, 12, 52, C.amber),
  rect(8, 54, 20, 12, C.amber, 4),
);
/**
 * Turned by 90 degrees, the 240 long horn just fills the height of 240.
 */
export const standingSuona = mix(170, 240, [suona, 85, 120, 240, 90], line('M85 70q40 10 34 70', C.red, 9));
/**
 * Gives a new number at each call. The pattern below uses 64 of them in a row, so a call put in
 * before it would shift the pattern.
 */
const roll = dice(7);
/**
 * The code is a grid of 8 by 8 cells of 11.5, which makes 92 and leaves a margin of 12 inside the
 * white square. Cell 13 is column 5 of row 1, at 111.5 and 139.5. The three corner marks are
 * painted after the cells, as they have to cover the ones beneath. The zeros only satisfy the type
 * checker, since each pair has both numbers.
 */
export const merit = mix(
  200,
  260,
  rect(10, 10, 180, 246, '#c0352b', 10),
  rect(4, 4, 192, 30, '#8e231e', 10),
  [word('功德箱', { size: 52, color: C.yellow, font: 'brush' }), 100, 72],
  rect(42, 116, 116, 116, C.white, 6),
  many(64, (i) => (roll() > 0.5 ? rect(54 + (i % 8) * 11.5, 128 + Math.floor(i / 8) * 11.5, 11.5, 11.5, C.ink) : '')),
  ...[
    [54, 128],
    [116, 128],
    [54, 190],
  ].map(([x = 0, y = 0]) => rect(x, y, 30, 30, C.ink) + rect(x + 8, y + 8, 14, 14, C.white)),
);
/**
 * The same curve is drawn twice, wide and pale, then narrower and dashed for the scales, so both
 * paths must be changed together.
 */
export const skin = mix(
  260,
  130,
  line('M240 30Q200 110 160 70T90 80T30 90', '#f4fbf9', 36),
  line('M240 30Q200 110 160 70T90 80T30 90', '#b9d6cf', 22, { 'stroke-dasharray': '3 22' }),
  oval(32, 88, 28, 22, '#f4fbf9'),
  oval(26, 82, 6, 7, C.night),
);
export const hairCard = mix(
  220,
  190,
  line('M60 50L110 4L160 50', C.red, 6),
  rect(4, 44, 212, 142, C.jade, 14),
  [print('植发年卡', 51, C.white), 110, 80],
  oval(60, 152, 32, 30, C.skin),
  line('M36 130v-12M48 124v-14M60 122v-14M72 124v-14M84 130v-12', C.night, 6),
  [word('VIP', { size: 54, color: C.butter, font: 'digits' }), 156, 146],
);
export const woodfish = mix(
  240,
  200,
  oval(120, 184, 110, 16, C.red),
  path('M20 120Q20 40 110 36Q210 30 216 110Q218 180 120 182Q30 182 20 120', '#b5652f'),
  line('M30 136H150', '#5a2c14', 14),
  oval(150, 136, 16, 16, '#5a2c14'),
  rect(52, 52, 128, 66, C.blue, 16),
  [print('蓝牙', 55, C.white), 116, 85],
  [e('musical-notes'), 204, 36, 66],
);

// ---- The abbot's hall
const pillar = (x: number) =>
  rect(x - 34, 0, 68, 1010, '#a8342a') +
  rect(x - 34, 0, 20, 1010, light(0.18)) +
  rect(x - 50, 984, 100, 40, '#b6b3c4', 12);
/**
 * The order gives the depth: the platform covers the floor, the pillars stand on the platform, and
 * the eaves hide the tops of the pillars. The sign and the pale disc are centred on 830, midway
 * between the pillars at 450 and 1210. The eaves take 13 scallops, because 12 steps of 125 make
 * 1500 and the two outer ones are cut in half.
 */
export const hall = mix(
  1500,
  1800,
  room({
    edge: 1000,
    wall: '#f3cf94',
    paper: 'plain',
    panels: '#b4533c',
    floor: 'slabs',
    ground: '#a9a3b5',
    skirt: '#8e3d2c',
  }).svg,
  rect(0, 1000, 1500, 220, '#c98d5a'),
  line(
    many(3, (i) => `M0 ${1056 + i * 56}H1500`),
    dark(0.1),
    5,
  ),
  rect(0, 1210, 1500, 56, '#8e5a38'),
  rect(0, 1266, 1500, 14, dark(0.15)),
  pillar(450),
  pillar(1210),
  rect(0, 0, 1500, 74, '#2f7f78'),
  many(13, (i) => oval(i * 125, 74, 62, 26, '#2f7f78') + oval(i * 125, 46, 16, 16, C.yellow)),
  [plaque('金山寺'), 830, 210, 440],
  oval(830, 470, 150, 150, light(0.4)),
  [word('禅', { size: 200, font: 'brush', color: '#b4533c' }), 790, 470],
);
/**
 * Both states share the frame and the body, so nothing jumps when the prefab's look changes from
 * shut to open. The board at 208 and the inner floor at 406 go with the heights the prefab gives
 * the fungus and the book, so these have to move together.
 */
export const cabinet = (open: boolean) =>
  art(
    250,
    440,
    rect(14, 410, 30, 30, C.walnut, 6) +
      rect(206, 410, 30, 30, C.walnut, 6) +
      rect(4, 10, 242, 410, '#8a3f2e', 10) +
      rect(0, 0, 250, 24, C.walnut, 8) +
      (open
        ? rect(20, 34, 210, 372, '#3f2626', 6) +
          rect(20, 208, 210, 14, C.wood) +
          path('M20 34L0 54V420L20 406zM230 34L250 54V420L230 406z', '#b4634a')
        : rect(20, 34, 102, 372, '#b4634a', 6) +
          rect(128, 34, 102, 372, '#b4634a', 6) +
          oval(125, 220, 38, 38, C.amber) +
          line('M125 184V256M108 214v22M142 214v22', C.walnut, 7)),
  );
/** Its nozzle is in the upper left corner. */
export const cleaner = mix(
  260,
  520,
  line('M110 380Q30 330 110 230T110 80', '#6f6a7c', 30),
  path('M30 60L110 4L136 76L104 100z', C.steel),
  path('M20 420Q24 320 130 320T244 420V484H20z', C.violet),
  ...[66, 198].map((x) => oval(x, 486, 32, 32, C.night) + oval(x, 486, 13, 13, C.silver)),
  rect(48, 376, 168, 66, C.yellow, 10),
  [word('收妖牌', { size: 50, color: C.wine }), 132, 410],
);
/**
 * The strokes draw together at the upper right, the side that faces the nozzle.
 */
export const wind = art(
  240,
  220,
  line('M220 20Q120 20 20 110M220 30Q150 90 60 190M226 44Q210 130 150 210', light(0.9), 12),
);
/**
 * The drawn words repeat the line that is spoken when the bubble appears, so a change of wording
 * has to be made in the prefab and the script as well.
 */
export const offer = mix(400, 150, [bubble('left', 400, 150), 200, 75], [print('姐姐，俺替你去', 48), 200, 56]);
/**
 * Slides over the monk's head from -140 to 140 behind a mask 190 wide. At either end its inner
 * edge is 110 from the middle while the mask reaches only 95, so it rests out of sight.
 */
export const gleam = art(60, 160, path('M30 0H60L30 160H0z', light(0.9)));

export const cover = photo(
  '#f3cf94',
  rect(0, 206, 300, 60, '#c98d5a'),
  [white.as({ mood: 'scared' }), 66, 150, 104, 14],
  [wind, 116, 104, 60],
  [cleaner, 156, 156, 84],
  [monk, 226, 146, 128],
);
