import {
  type Art,
  art,
  bamboo,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  repaint,
} from '#art/kit/index.ts';

const FUR = '#33303c';
const beam = (d: string, width = 26): string => line(d, '#8a5a36', width) + line(d, '#bf8a54', width - 12);
const deck = (x: number, y: number, w: number): string =>
  many(
    Math.round(w / 40),
    (i) => oval(x + 20 + i * 40, y + 16, 21, 21, '#8a5a36') + oval(x + 20 + i * 40, y + 16, 14, 14, '#e3bb82'),
  );
/** The nursery: a climbing frame before the bamboo, and a lawn. */
export const nursery = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#dcf0c4') +
    many(26, (i) => {
      const x = i * 60 + ((i * 17) % 30) - 10;
      const green = i % 2 ? '#b3dc90' : '#8cc66a';
      return (
        rect(x, 0, 20 + (i % 2) * 8, 1100, green) +
        many(
          6,
          (k) =>
            line(`M${x} ${k * 180 + ((i * 47) % 150)}h24`, '#6aa84f', 5) +
            path(`M${x + 12} ${k * 180 + ((i * 47) % 150)}q40-44 96-30q-40 40-96 30`, green),
        )
      );
    }) +
    path('M0 1010Q400 950 760 1000T1500 980V1800H0Z', '#9bd062') +
    path('M0 1400Q500 1320 900 1400T1500 1370V1800H0Z', '#86c154') +
    many(50, (i) => line(`M${(i * 331) % 1500} ${1080 + ((i * 137) % 700)}l-8-18m8 18l10-22`, '#64a23e', 5)) +
    beam('M120 400V1130M600 400V1130M900 350V1130M1390 350V1130M120 760L600 1080M1390 760L900 1080') +
    beam('M650 428L870 384', 30) +
    beam('M700 760L670 1120M820 760L800 1120M696 830H814M690 910H810M682 990H806M676 1070H802', 20) +
    deck(60, 400, 600) +
    deck(850, 350, 600) +
    deck(50, 740, 1400),
);
const ears = oval(46, 30, 24, 24, FUR) + oval(154, 30, 24, 24, FUR);
const face = oval(100, 80, 72, 60, C.white);
const patches =
  oval(70, 80, 17, 23, FUR, { transform: 'rotate(24 70 80)' }) +
  oval(130, 80, 17, 23, FUR, { transform: 'rotate(-24 130 80)' });
const eyes =
  oval(73, 77, 7, 7, C.white) + oval(127, 77, 7, 7, C.white) + oval(74, 78, 4, 4, FUR) + oval(126, 78, 4, 4, FUR);
const shut = line('M64 80q8 7 16 0M120 80q8 7 16 0', C.white, 4);
const nose = oval(100, 102, 11, 7, FUR) + line('M88 116q6 6 12-2q6 8 12 2', FUR, 3);
const belly = oval(100, 176, 70, 60, '#f1eff4');
const arms = line('M46 138Q28 170 62 180M154 138Q172 170 138 180', FUR, 32);
const feet =
  oval(44, 216, 30, 24, FUR) +
  oval(156, 216, 30, 24, FUR) +
  oval(44, 218, 12, 10, '#8b8391') +
  oval(156, 218, 12, 10, '#8b8391');
const body = belly + arms + feet;
const sitter = (...parts: (Part | string)[]): Art => mix(200, 240, ...parts);
const stalk =
  line('M50 206L146 110', '#5da53c', 11) +
  path('M140 116q20-34 50-26q-18 28-50 26M134 122q34-4 48 20q-30 6-48-20', C.green);
const panda = (look: string, ...held: (Part | string)[]): Art =>
  sitter(body + ears + face + patches + look + nose, ...held);
export const sitting = panda(eyes);
export const eating = panda(eyes, stalk);
export const dozing = panda(shut);
export const withApple = panda(eyes, [e('red-apple'), 100, 170, 66]);
export const withMilk = panda(shut, [e('baby-bottle'), 100, 160, 84, -44]);
export const turnedAway = sitter(
  feet + ears + belly + line('M42 146Q100 120 158 146', FUR, 36) + face + oval(100, 214, 17, 15, C.white),
);
/** A cub, asleep on its belly. */
export const cub = mix(
  250,
  150,
  oval(238, 84, 12, 11, C.white) +
    oval(160, 94, 76, 50, '#f1eff4') +
    line('M126 58Q142 96 124 134', FUR, 30) +
    oval(208, 130, 34, 19, FUR) +
    move(ears + face + patches + shut + nose, -12, 22, 0.82) +
    oval(30, 136, 26, 14, FUR) +
    oval(108, 136, 26, 14, FUR),
);

export const penguin = sitter(
  oval(100, 130, 76, 104, FUR) +
    line('M34 130L12 186M166 130L188 186', FUR, 22) +
    oval(100, 170, 56, 62, C.white) +
    oval(76, 80, 28, 34, C.white) +
    oval(124, 80, 28, 34, C.white) +
    ears +
    patches +
    eyes +
    path('M82 100H118L100 126Z', C.orange) +
    oval(62, 230, 30, 10, C.orange) +
    oval(138, 230, 30, 10, C.orange),
);
export const cow = sitter(
  body +
    oval(104, 200, 22, 16, FUR) +
    path('M56 40Q36 20 48 0Q56 20 78 26ZM144 40Q164 20 152 0Q144 20 122 26Z', C.amber) +
    oval(22, 60, 22, 12, FUR) +
    oval(178, 60, 22, 12, FUR) +
    face +
    patches +
    eyes +
    oval(100, 118, 46, 26, C.blush) +
    oval(84, 116, 6, 8, C.wine) +
    oval(116, 116, 6, 8, C.wine),
  [e('bell'), 100, 162, 42],
);
export const zebra = sitter(
  belly +
    line('M60 160q40 16 80 0M60 184q40 16 80 0M70 208q30 12 60 0', FUR, 9) +
    arms +
    line('M22 152l30 4M178 152l-30 4M40 186l14-22M160 186l-14-22', C.white, 7) +
    feet +
    oval(60, 24, 13, 24, FUR) +
    oval(140, 24, 13, 24, FUR) +
    oval(100, 84, 54, 62, C.white) +
    path('M84 36L88 0H112L116 36L100 52Z', FUR) +
    line('M52 62l24-6M148 62l-24-6M50 98h20M150 98h-20M88 66h24M88 82h24M88 96h24', FUR, 6) +
    oval(72, 78, 7, 8, FUR) +
    oval(128, 78, 7, 8, FUR) +
    oval(100, 130, 36, 26, '#6c6675') +
    oval(88, 130, 5, 7, FUR) +
    oval(112, 130, 5, 7, FUR),
);
export const polarBear = sitter(
  belly +
    line('M46 138Q28 170 62 180M154 138Q172 170 138 180', '#dfe3ee', 32) +
    feet.replaceAll(FUR, '#dfe3ee') +
    ears.replaceAll(FUR, '#dfe3ee') +
    face +
    nose,
  [e('sunglasses'), 100, 74, 120],
  [e('fish'), 100, 172, 84],
);
export const dog = sitter(
  line('M150 204Q198 204 186 164Q180 148 168 158', C.wood, 15) +
    body +
    face +
    oval(32, 76, 20, 46, C.wood) +
    oval(168, 76, 20, 46, C.wood) +
    patches +
    eyes +
    rect(88, 112, 24, 36, C.pink, 12) +
    nose,
  [e('bone'), 100, 180, 76, 40],
);
export const pig = sitter(
  body +
    path('M34 54L30 6L78 26ZM166 54L170 6L122 26Z', C.pink) +
    face +
    patches +
    eyes +
    oval(100, 108, 26, 19, C.pink) +
    oval(91, 108, 4, 7, C.wine) +
    oval(109, 108, 4, 7, C.wine) +
    line('M170 194q26-4 20-22q-14-6-10 8q8 8 18-6', C.pink, 6),
);
export const keeper = sitter(
  body + line('M100 140V228', C.steel, 6, { 'stroke-dasharray': '2 8' }) + ears + face + oval(100, 90, 50, 44, C.skin),
  [faceOf('hot'), 100, 90, 88],
  [e('bubble-tea'), 138, 172, 66],
);
export const coder = cropped(
  mix(
    200,
    270,
    [
      doll('man', { hair: 'buns', wear: 'waiter', mood: 'bored', arms: ['hold', 'hold'], on: ['stubble'] }),
      100,
      178,
      250,
    ],
    oval(76, 122, 20, 22, dark(0.55)) +
      oval(124, 122, 20, 22, dark(0.55)) +
      line('M50 200L20 236M150 200L180 236', FUR, 30) +
      rect(40, 204, 120, 66, C.silver, 8) +
      oval(100, 236, 10, 10, C.white) +
      move(feet, 0, 30),
  ),
);
export const football = mix(200, 180, [
  repaint(e('soccer-ball'), (color) => (Number.parseInt(color.slice(1, 3), 16) > 160 ? C.white : FUR)),
  100,
  94,
  190,
]);
export const riceBall = mix(
  200,
  190,
  path('M100 6Q136 6 186 126Q206 186 140 186H60Q-6 186 14 126Q64 6 100 6Z', C.white) +
    many(26, (i) =>
      oval(100 + Math.cos(i * 2.4) * (20 + i * 2.2), 112 + Math.sin(i * 2.4) * (20 + i * 2), 6, 3, C.silver),
    ) +
    move(patches, 20, 24, 0.8) +
    rect(64, 126, 72, 60, '#23402f', 4),
);
export const dumpling = mix(
  200,
  190,
  oval(100, 80, 70, 62, C.white) +
    oval(72, 70, 14, 17, FUR) +
    path('M112 58q26-14 32 12q-4 20 6 44h-26q4-24-12-36Z', FUR) +
    oval(34, 100, 26, 24, '#f1eff4') +
    oval(92, 108, 26, 22, '#e6e3ec') +
    line('M160 104L192 40', C.sky, 14) +
    path('M4 110H196Q186 186 100 186T4 110Z', C.mist) +
    letters('汤圆', 100, 146, 44, C.blue) +
    line('M44 30q-10-14 0-26M100 12q-6-6 0-10', light(0.9), 7),
);
export const raccoon = sitter(
  line('M160 214Q196 196 184 132', '#a39cab', 28) +
    line('M160 214Q196 196 184 132', FUR, 28, { 'stroke-dasharray': '1 40' }) +
    body +
    stalk,
  [e('raccoon'), 100, 74, 168],
);
export const basket = mix(
  200,
  150,
  many(5, (i) =>
    path(`M${24 + i * 32} 90L${40 + i * 32} ${(i % 2) * 20}L${60 + i * 32} 90Z`, i % 2 ? '#d9c47a' : '#b7c867'),
  ) +
    path('M10 70H194L174 150H30Z', C.oak) +
    line('M20 96H184M26 122H178', C.wood, 6),
);
export const cover = photo('#b3dc90', [bamboo(), 50, 120, 110], [dozing, 216, 170, 110], [eating, 126, 156, 140]);
