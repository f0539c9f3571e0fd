/*
 * Draws an X-ray room and six films, one for each idiom to be spelled. The films are composed from
 * shared bones such as skull, trunk, ribs and legs, with the joke painted on top. They are kept in
 * a record keyed by idiom, which the light box lays out by position and the prefab hands on to the
 * answer sheet.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  print,
  rect,
} from '#art/kit/index.ts';

export const doctor = doll('grandpa', {
  wear: 'doctor',
  on: ['glasses'],
  arms: ['head', 'raise'],
  holds: { right: 'magnifier' },
  mood: 'surprised',
});

// ---- Six films: 226 x 190
const [BONE, FLESH, FILM] = ['#e6f6ff', '#35608f', '#14244a'];
/**
 * Cropping lets parts run past the frame: the shoulders under the opened skull reach y 230 and are
 * cut at 190.
 */
const film = (...parts: (Part | string)[]): Art => cropped(mix(226, 190, rect(0, 0, 226, 190, FILM, 8), ...parts));
/**
 * Drawn around the origin so that scaling and moving keep it whole. Eyes, nose and teeth gaps are
 * painted in the film's colour to look like holes, so it needs that colour behind it.
 */
const skull = (x: number, y: number, scale: number) =>
  move(
    oval(0, 0, 50, 56, FLESH) +
      oval(0, -6, 41, 40, BONE) +
      rect(-24, 20, 48, 26, BONE, 9) +
      oval(-17, 2, 11, 12, FILM) +
      oval(17, 2, 11, 12, FILM) +
      path('M0 14l6 11h-12z', FILM) +
      line('M-10 35v9M0 35v9M10 35v9', FILM, 3),
    x,
    y,
    scale,
  );
const trunk =
  path('M92 0h42v14Q196 18 204 60V190H176V84L168 190H58L50 84V190H22V60Q30 18 92 14z', FLESH) +
  line('M36 66V186M190 66V186M52 38 104 30M174 38 122 30', BONE, 8);
/**
 * Pairs start at y 52, go down in steps of 22 and mirror each other about x 113, the middle of the
 * film. The iron-hearted patient gets only two, at 52 and 74, which keeps the pipes below clear.
 */
const ribs = (count: number) =>
  line(
    many(count, (i) => `M104 ${52 + i * 22}q-36 -8 -42 12M122 ${52 + i * 22}q36 -8 42 12`),
    light(0.55),
    7,
  );
const leg = (d: string) => line(d, FLESH, 36) + line(d, BONE, 10);
/**
 * Joints sit 28 apart from 18 below the top, and the two leaves grow from the first two of them,
 * on opposite sides.
 */
const stalk = (x: number, top: number) =>
  line(`M${x} 180V${top}`, C.leaf, 15) +
  line(
    many(4, (i) => `M${x - 9} ${top + 18 + i * 28}h18`),
    C.green,
    4,
  ) +
  path(`M${x} ${top + 18}q16 -28 42 -20q-14 22 -42 20M${x} ${top + 46}q-16 -28 -42 -20q14 22 42 20`, C.leaf);

/** Spine, arms and legs of somebody who cannot stand up. */
const NOODLES =
  'M84 72Q150 90 130 124q-20 30 20 30t50 -8M130 124q-40 0 -40 24t-56 4M96 82q-30 10 -34 30t-36 6M104 76q30 -40 46 -14t30 4';

/**
 * The order of the keys matters: the light box goes by position, and the prefab sets its name tags
 * by position in the word list. Both lists must stay in the same order or a name lands on the
 * wrong film.
 */
export const FILMS: Record<string, Art> = {
  胸有成竹: film(trunk, ribs(5), stalk(98, 62), stalk(130, 40)),
  脑洞大开: film(
    oval(113, 196, 80, 34, FLESH),
    skull(113, 110, 1.4),
    oval(113, 58, 42, 18, FILM),
    [e('ringed-planet'), 76, 34, 54],
    [e('rocket'), 124, 36, 54],
    [e('sparkles'), 176, 34, 40],
  ),
  铁石心肠: film(
    trunk,
    ribs(2),
    path('M116 104 82 72 86 50 104 44 116 56 130 42 150 50 152 74z', '#a9a5b3'),
    line('M116 58l-6 16 10 10M136 56l4 14', dark(0.5), 3),
    line('M116 108v8H76v20h76v20H90', '#7d8794', 14),
    line('M116 108v8H76v20h76v20H90', C.silver, 5),
    [e('nut-and-bolt'), 160, 108, 40],
  ),
  软骨头: film(
    line(NOODLES, FLESH, 26),
    line(NOODLES, BONE, 8),
    skull(66, 50, 0.6),
    line('M98 68l-8 26M114 74l-8 26M130 80l-10 24', BONE, 5),
    line('M180 84L188 8', C.oak, 7),
    path('M188 8l-54 10 5 34 46-8z', C.white),
  ),
  宰相肚里能撑船: film(
    oval(113, 132, 96, 68, FLESH),
    skull(113, 48, 0.52),
    rect(90, 6, 46, 26, '#8d65c5', 10),
    oval(66, 26, 26, 6, '#8d65c5'),
    oval(160, 26, 26, 6, '#8d65c5'),
    path('M22 140q15 -12 30 0t30 0 30 0 30 0 30 0 32 0Q190 190 113 190T22 140z', C.blue),
    path('M56 122Q113 136 170 122L152 148H74z', C.oak),
    line('M110 106v20', BONE, 10),
    oval(110, 98, 8, 8, BONE),
    path('M94 94 110 80 126 94z', C.yellow),
    line('M126 84 142 160', C.butter, 4),
    line('M110 110l20 -4', BONE, 5),
  ),
  飞毛腿: film(
    leg('M110 6 160 60 146 124l34 8'),
    leg('M106 6 92 76 44 110l6 28'),
    line(
      many(
        5,
        (i) =>
          `M${176 - i * 3} ${60 + i * 11}l13 -5M${138 - i * 2} ${70 + i * 10}l-11 -4M${104 - i * 10} ${92 + i * 7}l7 12M${78 - i * 10} ${64 + i * 7}l-7 -12`,
      ),
      BONE,
      3,
    ),
    [e('wing'), 36, 56, 60, 0, true],
    [e('wing'), 196, 92, 54],
    [e('dashing-away'), 90, 150, 46, 0, true],
  ),
};

export const lightBox = mix(
  740,
  424,
  rect(0, 0, 740, 424, '#8fa3b8', 18),
  rect(8, 8, 724, 408, '#f2fcff', 12),
  ...Object.values(FILMS).flatMap((piece, i): (Part | string)[] => {
    // Three columns, two rows: the sixth film, i = 5, is centred at (608, 312). Films are 226
    // wide, so a step of 238 leaves 12 between them. The prefab's name tags repeat the steps of
    // 238 and 200.
    const [x, y] = [132 + (i % 3) * 238, 112 + Math.floor(i / 3) * 200];
    // The clip follows its film and straddles the upper edge, which lies at y - 95.
    return [[piece, x, y], rect(x - 104, y - 100, 26, 14, C.steel, 4)];
  }),
);

// ---- The room
export const sign = mix(
  330,
  84,
  rect(0, 0, 330, 84, C.red, 12),
  [print('正在拍片', 54, C.white), 192, 42],
  [e('radioactive'), 44, 42, 60],
);
/**
 * The wall is painted 125 past either side and 63 past top and bottom, so no edge shows when more
 * than the nominal 750 by 1624 is in view.
 */
export const ward = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#bfe3e6'),
  line(
    many(13, (i) => `M${i * 94 - 94} -63V1000M-125 ${i * 94 - 94}H875`),
    light(0.5),
    3,
  ),
);
export const counter = art(750, 820, rect(0, 4, 750, 816, '#4f9aa6') + rect(0, 4, 750, 14, C.white));

export const cover = photo('#bfe3e6', rect(150, 44, 116, 130, FILM, 8), skull(208, 108, 0.9), [doctor, 90, 176, 150]);
