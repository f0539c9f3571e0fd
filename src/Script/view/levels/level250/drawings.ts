import {
  type Art,
  art,
  banknotes,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

const GOLD = '#f2b632';

export const hero = doll('man', {
  hair: 'messy',
  on: ['sunglasses'],
  wear: 'vest',
  mood: 'nervous',
  arms: ['hip', 'show'],
  holds: { right: 'money' },
});
export const wife = doll('woman', {
  hair: 'perm',
  on: ['earrings'],
  wear: 'evening',
  mood: 'greedy',
  arms: ['hip', 'point'],
});

// ---- A mall for people who do not ask the price, cut open
const SHOPS = [
  ['二手火箭', '#4a3f86'], ['大师画廊', '#f3eef8'], ['南极直邮', '#8fd6ff'],
  ['夕阳红产业', '#ffd0a0'], ['VIP包厢', '#7c2a48'], ['换头医美', '#ffd3dc'],
] as const; // biome-ignore format: a floor a line
const shop = ([name, wall]: (typeof SHOPS)[number], i: number): string => {
  const [x, y] = [45 + (i % 3) * 478, 90 + Math.floor(i / 3) * 440];
  const sign = y + (i < 3 ? 36 : 0); // the counter hangs over the upper ones
  return (
    rect(x, y, 454, 400, wall, 14) +
    path(`M${x + 190} ${y}h74l130 400H${x + 60}z`, light(0.2)) +
    rect(x, y + 376, 454, 24, dark(0.18)) +
    rect(x + 50, sign - 10, 354, 76, C.night, 16) +
    put(word(name, { size: 56, color: GOLD }), x + 227, sign + 28)
  );
};
/** A glass shelf with three fine things. */
const display = (x: number, things: readonly Parameters<typeof e>[0][]): string =>
  rect(x - 200, 1000, 400, 220, light(0.4), 12) +
  things.map((thing, i) => put(e(thing), x - 125 + i * 125, 1104, 100)).join('') +
  rect(x - 190, 1156, 380, 14, GOLD, 6);
export const mall = art(
  1500,
  1800,
  rect(0, 0, 1500, 1260, '#f6e3bd') +
    SHOPS.map(shop).join('') +
    rect(0, 490, 1500, 26, GOLD) +
    rect(0, 930, 1500, 30, GOLD) +
    rect(0, 960, 1500, 26, dark(0.1)) +
    many(4, (i) => rect(i * 478, 960, 66, 300, C.paper) + rect(i * 478 - 10, 1230, 86, 30, GOLD)) +
    many(2, (i) =>
      display(266 + i * 478, i ? ['handbag', 'womans-hat', 'high-heeled-shoe'] : ['top-hat', 'amphora', 'handbag']),
    ) +
    rect(1038, 998, 380, 218, C.red, 12) +
    put(word('只卖贵的\n不卖对的', { size: 80, color: C.butter }), 1228, 1107) +
    rect(0, 1260, 1500, 540, '#efe6f2') +
    many(30, (i) =>
      ((i % 10) + Math.floor(i / 10)) % 2
        ? rect((i % 10) * 150, 1260 + Math.floor(i / 10) * 180, 150, 180, '#ddd0e6')
        : '',
    ) +
    oval(1240, 1402, 240, 44, C.wine) +
    oval(1240, 1390, 240, 44, C.red),
);

// ---- What is for sale
export const rocket = mix(
  300,
  300,
  [e('rocket'), 150, 150, 280],
  [e('adhesive-bandage'), 130, 170, 100, 30],
  [e('adhesive-bandage'), 214, 74, 70, -40],
);
const canvas = (...on: string[]): Art =>
  mix(
    340,
    270,
    rect(0, 0, 340, 270, GOLD, 8),
    rect(14, 14, 312, 242, '#c98d1c'),
    rect(28, 28, 284, 214, C.white),
    ...on,
  );
export const paintings = [
  canvas(oval(170, 135, 13, 13, C.ink)),
  canvas(oval(130, 135, 13, 13, C.ink), oval(210, 135, 13, 13, C.ink)),
  canvas(line('M70 160q30-110 60-20t50-30t40 40t50-60', C.red, 12)),
  canvas(put(word('忘画了', { size: 60, font: 'brush', color: C.steel }), 170, 135)),
];
export const iceberg = mix(
  360,
  290,
  oval(180, 266, 176, 22, C.blue),
  path('M30 262L96 110L140 140L200 50L270 150L330 262z', C.white),
  path('M200 50L270 150L330 262H210L226 160z', '#cdeeff'),
  [e('penguin'), 92, 66, 110],
  rect(110, 186, 130, 62, C.orange, 10),
  [print('包邮', 50, C.white), 175, 217],
);
const inventor = doll('grandpa', { on: ['glasses'], mood: 'happy', arms: ['hip', 'show'] });
const invention = (name: string, thing: Art): Art =>
  mix(
    400,
    300,
    clip(rect(0, 0, 400, 300, '#000'), put(inventor, 100, 170, 220)),
    [thing, 290, 130, 180],
    rect(10, 232, 380, 68, C.wood, 10),
    [print(name, 50, C.white), 200, 266],
  );
export const inventions = [
  invention('陆地游泳机', e('person-swimming')),
  invention('夜光老花镜', e('glasses')),
  invention('会飞的拐杖', e('helicopter')),
  invention('自动广场舞', e('robot')),
];
const lounge = (...on: string[]): Art =>
  mix(
    400,
    290,
    rect(30, 110, 340, 140, C.rose, 40),
    rect(4, 170, 392, 100, C.wine, 36),
    many(4, (i) => oval(95 + i * 70, 146, 7, 7, GOLD)),
    rect(110, 236, 180, 50, GOLD, 10),
    ...on,
  );
export const box = lounge(put(e('teapot'), 200, 196, 110), put(e('mirror-ball'), 200, 46, 90));
export const party = lounge(
  put(e('bottle-with-popping-cork'), 200, 170, 150),
  put(e('party-popper'), 70, 70, 130),
  put(e('party-popper'), 330, 70, 130, 0, true),
);
export const poster = mix(
  380,
  280,
  rect(0, 0, 380, 280, C.white, 12),
  [e('frog'), 90, 110, 140],
  [e('prince'), 290, 110, 150],
  path('M168 96h20V76l32 36l-32 36V128H168z', C.rose),
  [print('亲妈都不认识', 54, C.rose), 190, 232],
);
const squareWheel = (x: number) => rect(x - 46, 130, 92, 92, C.night, 8) + rect(x - 20, 156, 40, 40, C.silver, 4);
export const car = mix(
  440,
  226,
  path('M6 170V124Q10 100 110 86L170 20H290L350 80Q430 84 434 120V170z', GOLD),
  path('M136 84L182 36H226V84zM240 36H282L324 84H240z', C.sky),
  line('M40 122H400', light(0.5), 8),
  squareWheel(110),
  squareWheel(340),
  [e('sparkles'), 390, 44, 80],
);
const player = doll('man', { hair: 'crew', wear: 'tee', colors: [C.jade], build: 'stout', mood: 'asleep' });
export const team = mix(
  360,
  340,
  [player, 70, 210, 170],
  [player.as({ hair: 'afro', mood: 'hungry' }), 290, 210, 170],
  [player.as({ hair: 'bald', mood: 'dizzy' }), 180, 214, 170],
  [e('soccer-ball'), 236, 306, 66],
  rect(60, 4, 240, 76, C.night, 12),
  [print('0 : 18', 60, C.red), 180, 42],
);
export const bag = mix(
  190,
  230,
  path('M20 4H56Q60 70 95 70T134 4H170L184 200Q186 226 160 226H30Q4 226 6 200z', '#ff6b6b'),
  line('M40 100l-8 90M156 110l6 70', light(0.4), 7),
  [e('crown'), 95, 110, 66],
  [print('限量', 48, C.white), 95, 176],
);
export const wad = mix(170, 150, [banknotes(), 85, 75, 160, -12]);
const bundle = (i: number): string =>
  rect(8 + (i % 2) * 12, 172 - i * 36, 182, 36, C.pink, 5, { stroke: C.wine, 'stroke-width': 4 }) +
  rect(84 + (i % 2) * 12, 174 - i * 36, 30, 32, C.paper);
export const note = mix(
  190,
  100,
  rect(3, 3, 184, 94, C.pink, 8, { stroke: C.wine, 'stroke-width': 5 }),
  oval(95, 50, 38, 38, C.paper),
  [print('¥', 64, C.wine), 95, 50],
);
export const pile = mix(210, 210, many(3, bundle), [note, 105, 58, 180, -5]);
export const flying = e('money-with-wings');

// ---- Papers
const notice = (sign: Art, heading: string, words: string): Art =>
  mix(
    600,
    720,
    rect(0, 0, 600, 720, GOLD, 24),
    rect(14, 14, 572, 692, C.paper, 16),
    [sign, 300, 130, 170],
    [word(heading, { size: 80, color: C.wine }), 300, 280],
    [print(words, 42, C.ink, { gap: 0.4 }), 300, 460],
    [print('点一下继续', 30, C.wood), 300, 660],
  );
export const will = notice(e('old-man'), '二舅的考验', '今天花光一个亿，\n或者买齐十样没用的，\n才配继承我的家产！');
export const profit = notice(e('chart-increasing'), '噩耗', '大爷的发明卖爆了！\n你不幸获得分红：\n一个亿');

export const cover = photo(
  '#f6e3bd',
  rect(0, 190, 300, 70, '#ddd0e6'),
  [pile, 66, 200, 100],
  [pile, 236, 200, 100],
  [hero.as({ mood: 'cry', on: [] }), 150, 140, 130],
  [flying, 56, 70, 60],
  [flying, 244, 84, 56, 20],
);
