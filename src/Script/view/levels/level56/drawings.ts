/*
 * Draws the depot of level 56 and what lies in it. Most of the parcels come from one wrapper,
 * which turns a thing into its cardboard silhouette, clips tape to that shape and sticks a label
 * on it. The label is honest on the four decoys and false on the odd ones, so the outline and what
 * sticks out give the answer away. One table of belt heights feeds both the backdrop and the
 * function that the prefab asks for a place on a belt, so a change there moves belts and parcels
 * together.
 */
import {
  type Art,
  art,
  C,
  dark,
  define,
  doll,
  emoji as e,
  faceOf,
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
  put,
  rect,
  silhouette,
  stand,
} from '#art/kit/index.ts';

const [CARD, TAPE] = ['#cf9a5e', '#ffd23c'];
/** The belts from the top one down: their height in the middle, and their slope. */
const BELTS = [
  [480, -0.08],
  [60, 0.08],
  [-380, -0.08],
] as const;
/** How high a belt runs at x, as the prefab counts. */
export const belt = (index: 0 | 1 | 2, x: number): number => BELTS[index][0] + BELTS[index][1] * x;
/** The depot: three belts that hand down to each other, before racks full of parcels. */
export const depot = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#5d6678') +
    many(
      9,
      (row) =>
        rect(0, 170 + row * 170, 1500, 12, '#4d5566') +
        many(12, (i) =>
          rect(
            i * 128 + ((row * 37) % 40),
            170 + row * 170 - 60 - ((i * 29 + row * 17) % 70),
            104,
            60 + ((i * 29 + row * 17) % 70),
            (i + row) % 3 ? '#686e7c' : '#72727a',
            4,
          ),
        ),
    ) +
    rect(0, 1590, 1500, 210, '#a7a6ab') +
    line('M0 1610H1500', TAPE, 14, { 'stroke-dasharray': '60 50' }) +
    line('M200 420V1600M1300 480V1600', '#3f4657', 24) +
    line('M1400 490Q1500 560 1440 770M100 900Q0 980 60 1210M1400 1350Q1490 1420 1440 1600', '#9aa5b8', 70) +
    BELTS.map(([y, slope]) =>
      move(
        rect(-740, 0, 1460, 56, '#2c2a36', 28) +
          many(24, (i) => oval(i * 61 - 710, 28, 17, 17, C.silver) + oval(i * 61 - 710, 28, 5, 5, C.ink)) +
          line('M-710 62H690', TAPE, 12),
        750,
        900 - y,
        1,
        (-Math.atan(slope) * 180) / Math.PI,
      ),
    ).join(''),
);
/**
 * Each character takes 54 and the margins 12 together: three of them give a strip 174 wide with
 * the text at 87, its middle. The sum holds for full-width characters only.
 */
const label = (text: string): Art =>
  mix(text.length * 54 + 12, 66, rect(0, 0, text.length * 54 + 12, 66, C.white, 6), [
    print(text, 52),
    text.length * 27 + 6,
    33,
  ]);
/** Anything in brown paper and tape, with what the sender says it is; `more` is what sticks out. */
function wrapped(thing: Art, claim: string, [x, y]: readonly [number, number], ...more: (Part | string)[]): Art {
  // A wrapping is 240 wide whatever the thing measures, and its height keeps the proportions: a
  // thing of 300 by 400 gets 320. The places of the label and of the extras are counted in these
  // units.
  const h = Math.round((240 * thing.h) / thing.w);
  const shape = (color: string): string => put(silhouette(thing, color), 120, h / 2, 240);
  // The same silhouette serves twice, in cardboard colour as the parcel and in white as the mask,
  // since a mask lets through what is white. Without it the tape would run on past the outline.
  const [mask, url] = define('mask', shape(C.white));
  // Heights are shares of h, so the tape crosses a tall parcel and a flat one alike. The
  // remainders scatter twelve creases without chance, so that a parcel looks the same each time it
  // is drawn.
  const tape =
    line(`M0 ${h * 0.3}L240 ${h * 0.42}M0 ${h * 0.8}L240 ${h * 0.66}M170 0L130 ${h}`, TAPE, 17) +
    line(
      many(12, (i) => `M${(i * 71) % 230} ${(i * 47) % h}l18 10l8 18`),
      dark(0.16),
      3,
    );
  // The extras come last and so lie over the cardboard, the tape and the label.
  return mix(240, h, `${shape(CARD)}${mask}<g mask="${url}">${tape}</g>`, [label(claim), x, y, undefined, -6], ...more);
}
const eye = (x: number, y: number): string => oval(x, y, 12, 12, C.white) + oval(x - 2, y, 6, 6, C.ink);
/**
 * The label sits left of the middle to keep off the shaded side. On a box 170 wide, two characters
 * make a strip of 120 around 77, which ends at 137, before the shade at 148. A box without a claim
 * gets a small blank sticker instead.
 */
export const carton = (w: number, h: number, claim = ''): Art =>
  mix(
    w,
    h,
    rect(0, 0, w, h, CARD, 6) + rect(w - 22, 0, 22, h, dark(0.12)) + rect(w / 2 - 22, 0, 24, h, TAPE),
    claim ? [label(claim), w / 2 - 8, h * 0.6] : rect(12, h - 40, 40, 26, C.white, 3),
  );
/**
 * The upper boxes stand on the lower ones: 180 is 300 less the 120 of the first, 150 is 300 less
 * the 150 of the second, and 84 is 180 less the 96 of the third. A new height below means a new y
 * above.
 */
export const pile = mix(
  300,
  300,
  stand(carton(170, 120), 86, 300),
  stand(carton(126, 150), 236, 300),
  stand(carton(140, 96), 96, 180, 140, -3),
  stand(carton(110, 80), 226, 150, 110, 5),
  stand(carton(110, 80), 110, 84, 110, 6),
);
export const guitar = wrapped(e('guitar'), '吉他', [90, 180]);
export const chair = wrapped(e('chair'), '椅子', [120, 140]);
export const teapot = wrapped(e('teapot'), '茶壶', [120, 150]);
export const boot = wrapped(e('womans-boot'), '靴子', [140, 130]);

export const giraffe = wrapped(e('giraffe'), '衣架', [140, 150], eye(56, 40));
export const elephant = wrapped(e('elephant'), '吸尘器', [140, 130], eye(62, 88));
export const dinosaur = wrapped(e('t-rex'), '手办', [130, 150], eye(72, 40));
export const octopus = wrapped(e('octopus'), '拖把', [120, 150], eye(96, 100) + eye(146, 100));
export const bomb = wrapped(e('bomb'), '西瓜', [104, 150], [e('collision'), 204, 36, 70]);
export const saucer = wrapped(e('flying-saucer'), '锅盖', [120, 136], [e('alien'), 120, 66, 60]);
export const moon = wrapped(e('crescent-moon'), '香蕉', [88, 130], [e('sparkles'), 96, 50, 80]);
/**
 * It is joined to the camel before the wrapping, so that it becomes part of the silhouette and of
 * the mask.
 */
const nape = path('M12 2.4Q15 7 12.6 12.8H11z', CARD);
export const camel = wrapped(mix(32, 32, [e('two-hump-camel'), 16, 16, 32], nape), '沙发', [146, 140], eye(42, 56));
/**
 * The silhouette leaves nothing of the doll's own face, so skin and face are laid on again over
 * the cardboard.
 */
export const child = wrapped(
  doll('boy', { arms: ['cheer', 'cheer'], hair: 'spiky' }),
  '玩偶',
  [120, 262],
  oval(120, 152, 52, 42, C.skin),
  [faceOf('cheeky'), 120, 150, 90],
);
export const boss = wrapped(
  doll('uncle', { arms: ['hip', 'point'] }),
  '退货',
  [120, 296],
  [e('necktie'), 120, 226, 70],
  [e('glasses'), 120, 124, 110],
  [e('anger-symbol'), 178, 60, 50],
);
/**
 * The box is 120 high and stands at 190, so its lid is at 70, where the neck begins.
 */
export const snake = mix(
  200,
  190,
  stand(carton(170, 120, '皮带'), 100, 190),
  line('M70 70Q50 40 90 26', '#8fae4a', 22) +
    oval(104, 24, 26, 17, '#8fae4a') +
    line('M128 26h26l10-8m-10 8l10 8', C.red, 4) +
    eye(104, 18),
);
export const ghost = mix(
  200,
  220,
  path('M50 110Q40 190 130 210Q100 170 150 110Z', light(0.85)) + line('M20 80L4 100M180 80L196 100', C.white, 16),
  [carton(160, 124, '床单'), 100, 66],
  oval(70, 26, 9, 13, C.ink) + oval(120, 26, 9, 13, C.ink),
);
export const sorter = doll('woman', {
  wear: 'worker',
  hat: 'cap',
  arms: ['head', 'head'],
  mood: 'terrified',
});
export const courier = doll('man', {
  wear: 'courier',
  hat: 'cap',
  arms: ['hip', 'show'],
  holds: { right: 'paper' },
  mood: 'speechless',
});
export const cover = photo('#5d6678', [pile, 200, 150, 190], [courier, 84, 156, 130]);
