/*
 * Draws a canal town, its image in the water, and pairs of figures whose image shows something
 * else. The town is one 1500 x 900 picture, and the lower half of the canal is that picture turned
 * over, so whatever is added to the town is mirrored with it. The people are not part of it: the
 * level places them one by one and reflects them with the same function, which gives town and
 * people one tint. A pair holds the outward look first and the truth second, both drawn upright.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  faceOf,
  type Look,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  willow,
  word,
} from '#art/kit/index.ts';
import { tinted } from '#script/view/kinds/FindPicture/parts/drawings.ts';

const [TILE, WALL, STONE] = ['#454552', '#fbf4ee', '#b9b5bb'];
/** Where people stand: on the quay, and on balconies and bridge. The water begins at 0. */
export const [QUAY, UPSTAIRS] = [24, 400];
/**
 * The balcony's floor lies at y 498 and the waterline at 900. Somebody 400 above the water stands
 * at 900 - 400 = 500, on that floor, so UPSTAIRS has to follow if the balcony moves.
 */
const dwelling = (x: number, top: number, w: number): string =>
  rect(x, top, w, 900 - top, WALL) +
  rect(x + w - 22, top, 22, 900 - top, dark(0.07)) +
  path(
    `M${x - 24} ${top + 30}Q${x + 20} ${top} ${x + 30} ${top - 60}H${x + w - 30}Q${x + w - 20} ${top} ${x + w + 24} ${top + 30}Z`,
    TILE,
  ) +
  line(
    many(7, (i) => `M${x + 44 + (i * (w - 88)) / 6} ${top - 50}v68`),
    light(0.14),
    5,
  ) +
  rect(x + 44, 250, w - 88, 130, '#caa68e', 6) +
  line(
    many(5, (i) => `M${x + 60 + (i * (w - 120)) / 4} 256v118`),
    WALL,
    4,
  ) +
  rect(x + 54, 620, w - 108, 260, '#b59a8c', 6) +
  line(`M${x} 416h${w}${many(9, (i) => `M${x + 6 + (i * (w - 12)) / 8} 416v84`)}`, C.wood, 9) +
  rect(x - 6, 498, w + 12, 20, C.walnut) +
  path(`M${x} 518H${x + w}l14 40H${x - 14}Z`, TILE);
/**
 * The bridge's deck is a curve, at y 520 at its ends and 495 in the middle. People near the ends
 * need a floor a little below UPSTAIRS: at x 970 the deck is at about 514, which is 386 above the
 * water. The quays begin at 872, so QUAY, at 900 - 24 = 876, is on their stone.
 */
const town = mix(
  1500,
  900,
  rect(0, 0, 1500, 900, '#ffd9d6') +
    rect(0, 200, 1500, 700, '#ffe6da') +
    oval(830, 150, 70, 70, '#ffab9c') +
    path('M400 520Q560 200 700 330T1100 300V900H400Z', '#e2c6d2') +
    rect(500, 780, 500, 120, '#cdbfd0'),
  [willow(), 600, 330, 280],
  dwelling(0, 130, 270) +
    dwelling(270, 170, 250) +
    dwelling(980, 160, 250) +
    dwelling(1230, 110, 270) +
    path('M500 900V520Q750 470 1000 520V900H930V760A180 180 0 0 0 570 760V900Z', STONE) +
    line('M570 880V760A180 180 0 0 1 930 760V880', '#8f8b98', 20) +
    line('M510 440Q750 390 990 440M510 420V520M630 402V500M750 394V494M870 402V500M990 420V520', STONE, 16) +
    line('M500 520Q750 470 1000 520', '#8f8b98', 18) +
    line('M510 570h60M520 620h50M930 570h60M930 620h50', light(0.4), 6) +
    rect(0, 872, 570, 28, '#8f8b98') +
    rect(930, 872, 570, 28, '#8f8b98') +
    path('M600 856Q750 884 900 856L870 900H630Z', C.walnut),
  ...[30, 270, 500, 1000, 1230, 1470].map((x): Part => [e('red-paper-lantern'), x, 590, 70]),
);
/** Upside down, and a little in the colour of the water. */
export const reflected = (piece: Art): Art =>
  tinted(art(piece.w, piece.h, `<g transform="translate(0 ${piece.h}) scale(1 -1)">${piece.svg}</g>`), '#86b4c8', 0.2);
/** The town above, and its image below. */
export const canal = mix(
  1500,
  1800,
  [town, 750, 450],
  [reflected(town), 750, 1350],
  rect(0, 900, 1500, 900, 'rgba(104,158,184,0.5)') +
    many(70, (i) => line(`M${(i * 419) % 1460} ${915 + ((i * 127) % 870)}h${50 + (i % 4) * 30}`, light(0.35), 5)),
);

/** What somebody seems to be, and what the water shows. */
type Pair = readonly [seems: Art, is: Art];
/**
 * The truth is laid over the look key by key and no deeper, so a new `holds` replaces the whole
 * old one. The granny needs an empty `holds` to lose her cane, while the dandy, who changes only
 * `hair`, keeps his suit, mood and arms.
 */
const changed = (kind: Parameters<typeof doll>[0], look: Partial<Look>, truth: Partial<Look>): Pair => [
  doll(kind, look),
  doll(kind, { ...look, ...truth }),
];
/** An animal in a box as large as a person's. */
const beast = (animal: Art, width: number): Art => mix(300, 450, stand(animal, 150, 450, width));
/**
 * The legs reach y 446 of 450, so that a board stands on the quay like a person, and its image
 * starts close below it.
 */
const board = (text: string): Art =>
  mix(
    300,
    450,
    line('M70 446L100 120M230 446L200 120', C.walnut, 16) +
      rect(30, 110, 240, 250, C.walnut, 12) +
      rect(44, 124, 212, 222, C.butter, 6),
    [word(text, { font: 'text', color: C.wine }), 150, 235, 184],
  );
const dandy = changed(
  'man',
  { wear: 'suit', hair: 'spiky', mood: 'proud', arms: ['hip', 'thumb'] },
  { hair: 'balding' },
);
const beggar = changed(
  'uncle',
  { wear: 'rags', mood: 'wronged', arms: ['down', 'show'], holds: { right: 'bowl' } },
  { wear: 'suit', hat: 'top', mood: 'greedy', holds: { right: 'money' } },
);
const granny = changed(
  'granny',
  { arms: ['down', 'show'], holds: { right: 'cane' } },
  { wear: 'hero', arms: ['hip', 'high'], holds: {}, on: ['sunglasses'] },
);
const pupil = changed(
  'boy',
  { arms: ['down', 'show'], holds: { right: 'book' } },
  { holds: { right: 'phone' }, hat: 'headphones', mood: 'dazzled' },
);
const brother = doll('man', {
  wear: 'monk',
  hair: 'bald',
  mood: 'blink',
  arms: ['pray', 'show'],
  holds: { right: 'tea' },
});
/**
 * The same man with empty hands, and the leg laid over him afterwards, at the place of his right
 * hand.
 */
const monk: Pair = [
  brother,
  mix(300, 450, [brother.as({ holds: {}, mood: 'hungry' }), 150, 225], [e('poultry-leg'), 236, 216, 140, 70]),
];
const streamer = changed(
  'woman',
  { wear: 'dress', hair: 'wavy', mood: 'kiss', arms: ['hip', 'show'], holds: { right: 'microphone' } },
  { hair: 'crew', on: ['moustache', 'stubble'], mood: 'smug', build: 'stout', lashes: false },
);
/**
 * Drawn three times: 64 wide in blue, 50 wide in white over it, then short dashes as scales. The
 * blue that is left makes an outline of (64 - 50) / 2 = 7, the same as around the head, where the
 * ovals are 80 and 73.
 */
const coils = 'M250 410Q150 450 80 410T150 330T150 240V170';
const lady: Pair = [
  doll('woman', {
    wear: 'hanfu',
    colors: [C.white],
    hair: 'cloud',
    mood: 'shy',
    arms: ['down', 'show'],
    holds: { right: 'paperFan' },
  }),
  mix(
    300,
    450,
    line(coils, '#8fa5d6', 64) +
      oval(150, 130, 80, 68, '#8fa5d6') +
      line(coils, C.white, 50) +
      line(coils, '#c3d0ee', 24, { 'stroke-dasharray': '2 34' }) +
      oval(150, 130, 73, 61, C.white) +
      line('M150 180v34l-12 14m12-14l12 14', C.red, 7),
    [faceOf('shy'), 150, 130, 110],
    [e('cherry-blossom'), 204, 76, 64],
  ),
];
const trader = doll('uncle', { wear: 'tang', mood: 'happy', arms: ['bow', 'bow'] });
/**
 * The tail is painted before the trader and so lies behind him; the fox's head comes last and
 * covers his face.
 */
const merchant: Pair = [
  trader,
  mix(
    300,
    450,
    path('M190 380Q300 380 286 240Q220 270 190 340Z', C.orange),
    [trader, 150, 225],
    [e('fox'), 150, 124, 240],
  ),
];
const cat: Pair = [beast(e('cat'), 210), beast(e('tiger'), 310)];
const oldShop: Pair = [board('百年\n老店'), board('昨天\n开业')];
/** Who is shown up, by the name of the answer. */
export const liars = {
  假装用功: pupil,
  白娘子: lady,
  发量造假: dandy,
  主播真身: streamer,
  猫的野心: cat,
  昨天开业: oldShop,
  老狐狸: merchant,
  乞丐富翁: beggar,
  超人奶奶: granny,
  和尚偷吃: monk,
};
export const boatman = doll('grandpa', { wear: 'servant', hat: 'straw', arms: ['hip', 'wave'] });
export const tourist = doll('woman', {
  wear: 'coat',
  hair: 'bob',
  arms: ['down', 'show'],
  holds: { right: 'camera' },
  mood: 'surprised',
});
export const child = doll('girl', { arms: ['down', 'show'], holds: { right: 'balloon' }, mood: 'happy' });
export const neighbour = doll('aunt', {
  hat: 'curlers',
  arms: ['hip', 'show'],
  holds: { right: 'basket' },
  mood: 'suspicious',
});
export const cover = photo('#ffd9d6', [canal, 150, 140, 290], [boatman, 150, 112, 40]);
