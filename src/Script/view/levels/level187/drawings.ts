import {
  type Art,
  art,
  banknotes,
  C,
  centred,
  cropped,
  type Doll,
  dark,
  dish,
  doll,
  type EmojiName,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  seated,
  stand,
  steam,
  tag,
  word,
} from '#art/kit/index.ts';

const [TEAL, TOMATO, STEEL] = ['#1f8a8a', '#ee5540', '#dbe4ea'];
/** A cook's bench, by the middle of its top. */
const worktop = (x: number, y: number, w: number, name: string): string =>
  oval(x, y + 150, w / 2 + 20, 20, dark()) +
  rect(x - w / 2 + 12, y, w - 24, 150, TOMATO, 8) +
  rect(x - w / 2, y - 6, w, 32, STEEL, 8) +
  many(
    3,
    (i) =>
      rect(x - w / 2 + 160 + i * 146, y + 42, 134, 94, dark(0.12), 8) +
      rect(x - w / 2 + 202 + i * 146, y + 56, 50, 10, STEEL, 5),
  ) +
  letters(name, x - w / 2 + 80, y + 86, 56, C.butter);
export const studio = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 700, TEAL) +
    line(
      many(15, (i) => `M${-700 + i * 100} -900V-330`),
      light(0.07),
      44,
    ),
  rect(-750, -330, 1500, 1230, '#9fd3c9') +
    line(
      many(9, (i) => `M${(i - 4) * 190} -330L${(i - 4) * 330} 480`),
      light(0.3),
      6,
    ),
  line(`M-750 -866H750M-750 -826H750M-750 -826${many(19, () => 'l40 -40l40 40')}`, '#134f57', 8),
  many(
    4,
    (i) =>
      path(`M${-570 + i * 380} -800l-220 1100h440Z`, light(0.07)) +
      rect(-604 + i * 380, -836, 68, 56, C.ink, 14) +
      oval(-570 + i * 380, -780, 30, 12, C.butter),
  ),
  rect(-290, -770, 580, 140, TOMATO, 70) + many(12, (i) => oval(-232 + i * 42, -752, 7, 7, C.butter)),
  [word('厨神争霸', { size: 96, color: C.white }), 0, -690],
  rect(-730, -560, 400, 16, STEEL, 6) + line('M-300 -590H140', STEEL, 8),
  worktop(-400, -270, 620, '1号') + worktop(-390, 190, 660, '2号') + worktop(390, 190, 660, '3号'),
  rect(-750, 440, 1500, 460, '#12454f') + rect(-750, 430, 1500, 20, C.amber),
  path('M-690 560H690L750 760H-750Z', C.paper) + rect(-750, 760, 1500, 140, '#b93a2c'),
);

const chef = doll('man', { wear: 'chef', hat: 'chef' });
export const honestCook = seated(
  chef.as({ arms: ['down', 'show'], holds: { right: 'ladle' }, facing: 'left', mood: 'happy', on: ['moustache'] }),
);
export const burningCook = mix(
  300,
  420,
  stand(seated(chef.as({ mood: 'proud', arms: ['thumb', 'thumb'] })), 150, 420),
  [e('fire'), 104, 84, 120],
  [e('fire'), 184, 76, 146],
);
const pot = (color: string): Art =>
  art(200, 130, line('M6 36H194', C.ink, 14) + rect(24, 10, 152, 120, color, 22) + oval(100, 14, 76, 13, C.amber));
export const soup = pot('#aebcc6');
export const salter = mix(
  360,
  380,
  stand(seated(chef.as({ mood: 'evil', arms: ['cheer', 'hip'], facing: 'left' })), 230, 380),
  path('M62 150L40 272H116L92 150Z', C.white),
  [
    mix(120, 150, rect(0, 0, 120, 150, C.blue, 14) + oval(60, 76, 48, 48, C.white), letters('盐', 60, 76, 68, C.navy)),
    92,
    100,
    116,
    -24,
  ],
  stand(soup, 90, 380, 176),
);
export const packetCook = mix(
  300,
  350,
  [
    seated(
      doll('woman', {
        wear: 'chef',
        hat: 'chef',
        mood: 'wink',
        arms: ['show', 'show'],
        holds: { right: [e('scissors'), 80] },
      }),
    ),
    160,
    175,
  ],
  [
    mix(
      160,
      150,
      rect(0, 0, 160, 150, C.silver, 8) + rect(0, 22, 160, 108, C.orange),
      letters('料理包', 80, 52, 46, C.white),
      [e('curry-rice'), 80, 104, 64],
    ),
    86,
    268,
    160,
    -6,
  ],
);
export const pressureCooker = mix(
  220,
  270,
  [steam(), 50, 66, 100, -30],
  [steam(), 170, 66, 100, 30],
  oval(110, 190, 98, 78, '#f0796a') +
    path('M24 140Q110 60 196 140Z', STEEL) +
    line('M20 142H200M110 100V76', C.ink, 14) +
    oval(110, 196, 42, 42, C.white) +
    path('M110 196L140 170A40 40 0 0 1 140 222Z', C.red) +
    line('M110 196l32 14', C.ink, 7),
);
export const unplugger = mix(
  360,
  380,
  rect(28, 200, 22, 170, C.steel) + rect(4, 130, 70, 76, C.white, 10) + line('M28 156v22M50 156v22', C.ink, 7),
  [chef.as({ mood: 'cheeky', arms: ['grab', 'mouth'], posture: 'kneel' }), 230, 184, 280],
  line('M112 220Q90 350 6 350', C.ink, 9) + rect(92, 186, 50, 40, C.ink, 10) + line('M92 196H74M92 216H74', C.amber, 7),
  [e('high-voltage'), 86, 130, 64],
);
export const turtle = mix(
  240,
  190,
  [e('turtle'), 116, 96, 190],
  [tag('主料', TOMATO), 146, 48, 130, 10],
  line('M210 120h26M214 146h22', C.white, 7),
);
export const courier = mix(
  300,
  150,
  rect(0, 0, 220, 150, '#5a2018', 6) + path('M220 0L262 14V150H220Z', '#c9402e'),
  [cropped(mix(220, 176, [doll('man', { wear: 'courier', hat: 'rider', mood: 'nervous' }), 110, 165])), 96, 76, 184],
  [e('takeout-box'), 232, 90, 116],
);
export const wellWishers = mix(
  460,
  420,
  [doll('woman', { wear: 'waiter', hat: 'party', mood: 'laughing', arms: ['cheer', 'cheer'] }), 120, 250, 220],
  [doll('man', { wear: 'waiter', hat: 'party', mood: 'happy', arms: ['cheer', 'cheer'] }), 340, 250, 220],
  rect(50, 4, 360, 100, C.night, 22) + line('M70 14H390M70 94H390', C.yellow, 7, { 'stroke-dasharray': '1 19' }),
  letters('评委生日快乐', 230, 54, 52, C.pink),
  [e('birthday-cake'), 230, 350, 130],
);
export const peepingFeet = art(
  300,
  40,
  many(4, (i) => oval(30 + i * 60 + (i > 1 ? 60 : 0), 20, 26, 16, C.ink)),
);
export const plate = dish({ w: 280, h: 70, deep: 66, color: '#c5d3dc', inside: C.white });
export const cloche = art(
  260,
  190,
  oval(130, 20, 20, 18, C.amber) +
    path('M10 170Q10 32 130 32T250 170Z', '#aebcc6') +
    rect(0, 164, 260, 20, STEEL, 10) +
    line('M48 130Q54 76 104 62', light(0.7), 12),
);
export const intestines = mix(
  220,
  180,
  [steam('#9bb03c'), 110, 54, 96],
  many(5, (i) => {
    const [x, y] = i < 2 ? [80 + i * 64, 96] : [46 + (i - 2) * 64, 122];
    return (
      rect(x - 29, y, 58, 50, '#8f3418', 16) + oval(x, y + 4, 29, 15, '#c4602c') + oval(x, y + 4, 13, 7, '#54240f')
    );
  }),
);
export const boast = mix(
  460,
  120,
  rect(0, 0, 460, 88, C.white, 40) + path('M210 84l20 36l22 -36', C.white),
  letters('特意留了点原味！', 230, 44, 48),
);
/** A judge from behind, in his chair. */
export const judge = (who: Doll): Art =>
  cropped(mix(260, 290, [who.as({ facing: 'back' }), 130, who.h / 2 - 44], rect(30, 244, 200, 80, C.ink, 30)));
export const bribe = mix(
  240,
  190,
  line('M6 150L100 110', C.navy, 44),
  [banknotes(), 150, 44, 120, -20],
  [e('red-envelope'), 150, 104, 150, 12],
  oval(104, 112, 26, 24, C.skin),
);
export const plates = art(
  130,
  80,
  many(5, (i) => rect(4, 66 - i * 15, 122, 12, i % 2 ? STEEL : C.white, 6)),
);
export const crate = (food: EmojiName): Art =>
  mix(
    180,
    140,
    ...[46, 134, 90].map((x): Part => [e(food), x, 46, 86]),
    rect(0, 62, 180, 78, C.oak, 6) + line('M6 88H174M6 114H174', dark(0.2), 5),
  );
export const tvCamera = art(
  200,
  250,
  line('M100 110L44 244M100 110L156 244M100 110V236', C.steel, 11) +
    rect(50, 24, 140, 90, C.ink, 14) +
    path('M52 50L4 26V112L52 90Z', C.navy) +
    rect(90, 4, 70, 22, C.navy, 6) +
    oval(166, 48, 9, 9, C.red),
);
export const setting = mix(
  220,
  110,
  oval(84, 80, 80, 26, STEEL) + oval(84, 77, 60, 17, C.white) + line('M24 92L140 56M32 98L148 62', C.walnut, 5),
  rect(172, 20, 42, 76, C.sky, 8) + rect(172, 20, 42, 22, light(0.6), 8),
);
export const scores = tag('评委席', TEAL);

export const cover = photo(
  TEAL,
  [honestCook, 150, 110, 160],
  rect(30, 196, 240, 60, TOMATO) + rect(20, 190, 260, 14, STEEL),
  [soup, 66, 166, 80],
  [cloche, 240, 164, 76],
);
