/*
 * Draws a house agent's shop and the notices on offer there, each a wretched flat above a caption
 * that praises it. One builder gives the notices their frame, their clipped window and their
 * yellow strip, so a flat supplies only a wall colour, the praise and its parts, from back to
 * front. The same tenant suffers in all six flats, changed through `as`, while the agent has a
 * notice of his own.
 */
import {
  type Art,
  art,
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
  type Part,
  PHONE,
  path,
  photo,
  print,
  rect,
  room,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

export const agent = doll('man', {
  hair: 'slick',
  wear: 'suit',
  colors: [C.navy, C.jade],
  arms: ['hold', 'point'],
  holds: { left: 'key' },
  mood: 'smug',
});
/**
 * A base that the flats vary: what a flat doesn't name, such as the violet hoodie or the ponytail,
 * carries over from here.
 */
const tenant = doll('woman', { hair: 'ponytail', wear: 'hoodie', colors: [C.violet], mood: 'speechless' });

// ---- The flats as they are, and below each what the notice says: 500 x 310
const notice = (wall: string, praise: string, ...parts: (Part | string)[]): Art =>
  mix(
    500,
    310,
    rect(0, 0, 500, 310, C.white, 12),
    clip(rect(10, 10, 480, 244, C.white, 6), mix(500, 310, rect(0, 0, 500, 260, wall), ...parts).svg),
    rect(10, 260, 480, 42, C.yellow, 6),
    [print(praise, 30, C.wine), 250, 281],
  );
/**
 * Ends at y 264, past the window's lower edge at 254, so the clip leaves no strip of wall beneath
 * it.
 */
const floor = rect(0, 214, 500, 50, '#c79a6b');
/**
 * x is the middle of the basin. Its rim lies at y 218, just below the floor's far edge at 214, and
 * its foot at 246 is still inside the window.
 */
const basin = (x: number, color: string) => path(`M${x - 36} 218h72l-10 28h-52z`, color) + oval(x, 218, 36, 8, C.sky);

/**
 * The keys are the six entries of `words` in the level's data, so spell both alike. The order of
 * parts tells the joke: the cage's bars come after the tenant and the doves, to shut them in. In
 * the unfinished block `i % 5` is 0 for openings 0, 5 and 10, which take the colour of the sky and
 * look right through. In the wet flat the streams at 178 and 194 fall through the first hole in
 * the roof to the basin at 170, and those at 296 and 312 through the second to the one at 320.
 */
export const FLATS: Record<string, Art> = {
  家徒四壁: notice(
    '#d9d2c5',
    '极简装修 拎包入住',
    path('M0 0 120 40V180L0 260z', '#bfb7a8'),
    path('M500 0 380 40V180L500 260z', '#b3ab9c'),
    path('M0 0H500L380 40H120z', '#e9e4da'),
    path('M0 260 120 180H380L500 260z', '#9b9488'),
    line('M350 40l-16 30 14 18-20 34M60 90l14 26-10 30', dark(0.3), 3),
    [e('spider-web'), 150, 68, 60],
    stand(tenant.as({ holds: { right: 'luggage' } }), 250, 246, 126),
  ),
  开门见山: notice(
    '#f7dcae',
    '一线山景 触手可及',
    floor,
    rect(196, 22, 190, 196, C.walnut),
    rect(208, 34, 166, 184, C.sky),
    path('M208 218V150L280 38 324 108 344 84 374 130V218L396 244H186z', '#8d88a8'),
    path('M280 38 254 80l20-8 12 14 20-6z', C.white),
    line('M280 110l-18 40 22 30M340 140l-10 44', dark(0.2), 5),
    path('M386 22 460 4V250L386 218z', C.oak),
    oval(444, 136, 7, 7, C.yellow),
    stand(tenant.as({ mood: 'dizzy', on: ['plaster'] }), 124, 252, 140, -12),
  ),
  鸽子笼: notice(
    C.sky,
    '精致户型 室友安静',
    floor,
    rect(90, 50, 320, 190, '#6b4a3a'),
    path('M70 54 250 12 430 54z', C.red),
    [tenant.as({ posture: 'sit', mood: 'wronged' }), 250, 146, 130],
    [e('dove'), 140, 100, 76, 0, true],
    [e('dove'), 360, 100, 76],
    [e('dove'), 360, 196, 76],
    [e('nest-with-eggs'), 140, 206, 70],
    line(
      many(12, (i) => `M${96 + i * 28} 54V238`),
      light(0.6),
      3,
    ),
    line('M90 54H410V240H90zM190 54V240M310 54V240M90 146H190M310 146H410', C.oak, 9),
  ),
  鸡犬不宁: notice(
    '#8f82bd',
    '邻居热情 叫早服务',
    floor,
    [e('rooster'), 90, 186, 140, 0, true],
    [e('dog'), 400, 170, 160, 10],
    stand(tenant.as({ wear: 'pajamas', mood: 'shout', hair: 'messy', arms: ['ear', 'ear'] }), 240, 254, 146),
    [e('feather'), 150, 190, 44],
    [e('feather'), 330, 40, 44, 80],
    [word('喔喔', { size: 40, color: C.yellow }), 80, 84, undefined, -12],
    [word('汪汪', { size: 44, color: C.yellow }), 420, 56, undefined, 10],
  ),
  烂尾楼: notice(
    '#c9d3dc',
    '南北通透 即将交房',
    rect(0, 224, 500, 40, '#a89a72'),
    line('M420 230V30M300 40H480M330 40V84', '#c9763a', 8),
    [e('spider-web'), 448, 72, 60],
    line(
      many(8, (i) => `M${86 + i * 28} 96q${(i % 3) * 8 - 8} -30 ${(i % 3) * 14 - 14} -${40 + (i % 2) * 20}`),
      C.walnut,
      4,
    ),
    path('M70 232V70l50 10 20 18 60-14 30 20 70-8V232z', '#8f8c94'),
    many(12, (i) => rect(86 + (i % 4) * 53, 112 + Math.floor(i / 4) * 40, 40, 28, i % 5 ? '#4c4568' : '#c9d3dc')),
    [e('herb'), 60, 216, 70],
    [e('herb'), 290, 220, 60],
    [e('blackbird'), 250, 74, 46],
    stand(tenant.as({ hairColor: '#d3d3d3', on: ['wrinkles'], holds: { right: 'cane' } }), 370, 254, 100),
  ),
  屋漏偏逢连夜雨: notice(
    '#37325f',
    '星空屋顶 自带淋浴',
    [e('crescent-moon'), 450, 44, 56],
    rect(70, 110, 360, 110, '#6d6394'),
    floor,
    path('M40 120 130 50H176L160 120zM214 120 206 50H262L280 120zM330 120 316 50H370L460 120z', C.wood),
    line(
      many(30, (i) => `M${14 + i * 16} ${12 + (i % 3) * 18}l-5 18`),
      '#83cbff',
      3,
    ),
    stand(tenant.as({ mood: 'cry', wear: 'pajamas' }), 250, 256, 110),
    line('M178 70V214M194 60V214M296 60V214M312 70V214', '#83cbff', 5, { 'stroke-dasharray': '16 12' }),
    basin(170, C.red),
    basin(320, C.jade),
    [e('frog'), 400, 222, 46],
  ),
};
/**
 * Not in FLATS, since no word of the level belongs to it. The empty `colors` and `holds` keep the
 * suit's colours and the key from carrying over to the man in the vest.
 */
export const ownFlat = notice(
  '#cdeab0',
  '中介自住 谢绝参观',
  rect(0, 210, 500, 50, '#86c96a'),
  [e('tent'), 200, 140, 220],
  stand(agent.as({ wear: 'vest', colors: [], mood: 'shy', arms: ['head', 'down'], holds: {} }), 380, 250, 130),
);

// ---- The shop, papered with offers
export const offers = mix(
  620,
  60,
  ...['急售', '捡漏', '血亏', '秒杀', '抢疯'].map(
    (words, i): Part => [
      mix(112, 52, rect(0, 0, 112, 52, C.white, 6), [print(words, 38, C.red), 56, 26]),
      62 + i * 124,
      30,
      112,
      (i % 3) * 4 - 4,
    ],
  ),
);
/**
 * PHONE is spread first, so that the wall and the edge given after it win over any it may hold.
 */
export const shop = mix(
  750,
  1624,
  [room({ ...PHONE, wall: '#bfe6cf', edge: 1400 }), 375, 812],
  [tag('句句属实', C.jade, { color: C.white }), 620, 430, 190, 4],
);
/**
 * The floor runs from x -125 to 875 and spills 125 over either side of the 750 wide frame, while
 * the green carpet stays inside it. The carpet narrows towards the top to look as if it lay flat.
 */
export const carpet = art(
  750,
  820,
  rect(-125, 4, 1000, 816, '#eebf86') +
    path('M60 10H690L750 120V820H0V120z', '#1f8a66') +
    line('M18 820V124L70 24H680L732 124V820', C.yellow, 5),
);

/**
 * The agent is painted last and stands in front of the house he offers.
 */
export const cover = photo(
  C.mint,
  rect(18, 206, 264, 44, '#86c96a'),
  [e('house-with-garden'), 206, 146, 140],
  [agent, 88, 170, 150],
);
