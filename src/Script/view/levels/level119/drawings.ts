/*
 * Draws a guard's wall of nine camera pictures and the figures that appear on them. The wall takes
 * its screens from one table, adding a backdrop, a painted rule and a name to each. Figures meant
 * for a screen pass through filmed, which gives them a common green tint, while the sleeping guard
 * and his cap stay untinted because they are in the room itself.
 */
import {
  type Art,
  bust,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  type Kind,
  type Look,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  rect,
  seated,
} from '#art/kit/index.ts';
import { tinted } from '#script/view/kinds/FindPicture/parts/drawings.ts';

/** A screen's size, and where the nine stand. */
const [W, H] = [460, 420];
/**
 * Each entry holds a name, a rule and a ground colour, and its position decides its place on the
 * wall, three to a row. The names of the wall and the lift are also keys of the backdrops, so they
 * have to be changed in both places.
 */
const SCREENS = [
  ['东门', '刷脸进门', '#9db3a6'],
  ['围墙', '禁止翻墙', '#93a897'],
  ['电梯', '电动车禁入', '#a3b0ad'],
  ['草坪', '请勿脚踩', '#7fae7c'],
  ['水池', '禁止钓鱼', '#7fb5b5'],
  ['车道', '禁止停车', '#84928f'],
  ['楼下', '禁止抛物', '#9db3a6'],
  ['花园', '遛狗牵绳', '#8fb08a'],
  ['广场', '禁止摆地摊', '#a9b5a3'],
] as const;
/** What the cameras show has lost some of its colour to green. */
export const filmed = (piece: Art): Art => tinted(piece, '#86b49c', 0.14);
/**
 * Taller and shorter blocks all end at y 300, slightly below the ground's edge at 296, so no gap
 * shows between them.
 */
const flats = many(
  3,
  (i) =>
    rect(20 + i * 150, 110 + (i % 2) * 40, 120, 190 - (i % 2) * 40, '#adc4b7') +
    many(4, (k) => rect(38 + i * 150 + (k % 2) * 48, 170 + Math.floor(k / 2) * 56, 34, 34, '#d5e5da')),
);
/**
 * A name without an entry here falls back to the blocks of flats. In the brick wall, odd rows
 * shift their joints by 30, about half of the 62 between joints.
 */
const BACKDROPS: Record<string, string> = {
  围墙:
    rect(0, 150, W, 160, '#a08f80') +
    line(
      many(4, (i) => `M4 ${182 + i * 32}H456${many(7, (k) => `M${24 + k * 62 + (i % 2) * 30} ${152 + i * 32}v30`)}`),
      light(0.3),
      3,
    ),
  电梯: rect(0, 0, W, 300, '#b4c4c0') + line('M115 4V296M230 4V296M345 4V296M4 230H456', '#93a5a2', 7),
};
/**
 * The rule's sign grows by 48 a character: five characters make it 264 wide, ending at x 276,
 * before the red light at 340. The ground is laid after the backdrop and trims its foot. Screens
 * step by 484 and 444, which leaves 4 between their frames; i = 5 is column 2 of row 1, at x 1004
 * and y 484.
 */
const screen = ([name, rule, ground]: (typeof SCREENS)[number], i: number): string =>
  move(
    rect(-10, -10, W + 20, H + 20, '#161f1f', 14) +
      rect(0, 0, W, H, '#c6dccd') +
      (BACKDROPS[name] ?? flats) +
      rect(0, 296, W, H - 296, ground) +
      rect(12, 12, rule.length * 48 + 24, 66, '#f1f6ee', 8, { stroke: '#b5483f', 'stroke-width': 5 }) +
      letters(rule, 24 + rule.length * 24, 45, 48, '#b5483f') +
      oval(340, 36, 9, 9, C.red) +
      letters(name, 404, 36, 48, '#24443a') +
      many(21, (k) => rect(0, k * 20, W, 3, 'rgba(30,70,50,0.06)')),
    36 + (i % 3) * 484,
    40 + Math.floor(i / 3) * 444,
  );
export const wall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#445955') +
    SCREENS.map(screen).join('') +
    rect(0, 1680, 1500, 120, '#71857e') +
    rect(0, 1680, 1500, 14, light(0.18)) +
    rect(130, 1400, 300, 110, C.paper, 6) +
    letters('值班期间\n帽不离头', 280, 1455, 48, C.wine, { gap: 0.06 }),
);

/**
 * Shared by the man with the photograph and the digger, so they are recognisably the same person.
 */
const thief = doll('man', {
  wear: 'striped',
  colors: [C.ink],
  hat: ['beanie', C.navy],
  on: ['stubble'],
  mood: 'cheeky',
});
/**
 * Keeps the figure's height and centres it on a canvas 220 wide.
 */
const narrow = (who: Art): Art => mix(220, who.h, [who, 110, who.h / 2]);
export const resident = (kind: Kind, look: Partial<Look> = {}): Art => filmed(narrow(doll(kind, look)));
/**
 * The white sheet covers his face, and the old woman's portrait is laid over the sheet.
 */
export const photoFace = filmed(
  mix(300, 450, [thief.as({ arms: ['raise', 'raise'] }), 150, 225], rect(62, 96, 176, 190, C.white, 6), [
    bust(doll('granny', { mood: 'happy' })),
    150,
    190,
    150,
  ]),
);
export const scanner = filmed(
  mix(
    90,
    220,
    rect(30, 90, 30, 130, C.steel) +
      rect(0, 0, 90, 110, C.navy, 10) +
      rect(10, 10, 70, 90, C.leaf, 6) +
      line('M26 56l14 16l24 -34', C.white, 9),
  ),
);
/**
 * The man's middle is placed near the foot of a shorter canvas and the rest is cropped, leaving
 * his upper half. The heaps of earth come last and hide the cut.
 */
export const digger = filmed(
  mix(
    280,
    210,
    oval(130, 180, 120, 28, '#3d2f2a'),
    [cropped(mix(220, 226, [thief.as({ hat: 'helmet' }), 110, 205])), 120, 100, 190],
    line('M236 170L250 50', C.wood, 10) +
      path('M226 60l4 -40l24 -18l20 24l-4 40Z', C.silver) +
      many(5, (i) => oval(30 + i * 52, 196, 32, 14, '#8a6548')),
  ),
);
/**
 * The horse follows the rider and covers part of his legs, so he seems to sit astride.
 */
export const rider = filmed(
  mix(
    300,
    330,
    [doll('man', { wear: 'courier', hat: 'rider', posture: 'sit', mood: 'smug' }), 180, 110, 170],
    [e('horse'), 150, 208, 250],
  ),
);
export const handstand = filmed(
  mix(240, 400, [doll('uncle', { mood: 'smug', arms: ['high', 'high'], hair: 'bald' }), 120, 226, 300, 180]),
);
/**
 * The net's outline appears twice: first as a pale filling behind the fish, then as mesh in front
 * of them, which puts the fish inside. Both paths need the same shape.
 */
export const netter = filmed(
  mix(
    360,
    380,
    [doll('grandpa', { wear: 'overalls', hat: 'straw', mood: 'greedy', arms: ['hip', 'reach'] }), 100, 190, 250],
    line('M170 250L290 200', C.wood, 10) + path('M226 206Q230 350 290 350T354 206Z', light(0.5)),
    [e('tropical-fish'), 286, 246, 84],
    [e('fish'), 292, 302, 76],
    line('M226 206Q230 350 290 350T354 206ZM258 206l14 136M322 206l-14 136M232 254H348M244 304h92', C.navy, 4),
  ),
);
export const saucer = filmed(
  mix(280, 230, oval(140, 214, 110, 14, dark(0.25)), [e('flying-saucer'), 140, 112, 260, 14]),
);
/**
 * The cords meet at 115 and 200, where the later bag covers the knot.
 */
export const parachute = filmed(
  mix(
    230,
    310,
    path('M6 100Q20 4 115 4T224 100q-36 -22 -72 0q-36 -22 -74 0q-36 -22 -72 0', C.orange) +
      line('M8 100L115 200L222 100M78 100L115 200L152 100', C.ink, 3) +
      path('M92 186h46l-9 22q68 22 60 74q-4 28 -74 28t-74 -28q-8 -52 60 -74Z', C.ink) +
      letters('垃圾', 115, 264, 56, C.white),
  ),
);
export const dog = filmed(
  mix(
    230,
    200,
    [e('dog'), 124, 100, 200],
    line('M78 100Q70 190 30 170T28 96', C.red, 9) +
      oval(24, 100, 16, 22, 'none', { stroke: C.red, 'stroke-width': 8 }) +
      line('M62 104l36 -16', C.red, 13),
  ),
);
/**
 * The board is drawn over the raised hands, and the fruit over the board.
 */
export const hawker = filmed(
  mix(
    320,
    500,
    [doll('aunt', { wear: 'apron', mood: 'smug', arms: ['high', 'high'] }), 160, 275],
    rect(10, 96, 300, 22, C.oak, 6),
    [e('watermelon'), 56, 60, 84],
    [e('pineapple'), 136, 52, 96],
    rect(180, 8, 136, 88, C.yellow, 6) + letters('5元', 248, 52, 76, C.red),
  ),
);
const guard = doll('uncle', { wear: 'guard', mood: 'asleep', arms: ['head', 'head'] });
/**
 * The chair's back comes first, behind the seated guard. His cap is a picture of its own, so it
 * can be placed apart from him.
 */
export const sleeper = mix(440, 340, rect(70, 130, 300, 210, '#7f9690', 50), [seated(guard, { h: 340 }), 220, 170]);
/** The cap has slid over his eyes. */
export const cap = mix(
  220,
  150,
  path('M10 56Q110 -24 210 56L184 96H36Z', '#3c4a66') +
    rect(36, 76, 148, 28, C.ink) +
    path('M30 102H190Q110 164 30 102', '#161f1f') +
    letters('保安', 110, 48, 49, C.yellow),
);
/**
 * The six blank screens follow the wall's grid of three to a row: i = 4 lands at x 112 and y 98.
 */
export const cover = photo(
  '#2f3f3d',
  many(6, (i) => rect(28 + (i % 3) * 84, 28 + Math.floor(i / 3) * 70, 76, 62, '#a9c9b5', 4)),
  [bust(guard.as({ mood: 'sleepy', arms: ['down', 'mouth'] })), 150, 170, 140],
);
