/*
 * Draws a card game in a tea house: the room, the people, the cards and the props, plus a cover
 * built from some of them. Everything is assembled on import, so a constant has to stand above
 * those that use it. Cards and their backs share one 120 by 170 format, which lets them be fanned
 * alike, and the large rubbing hand is put together from palm, card and thumb. Later parts of a
 * mix lie over earlier ones, so their order matters.
 */
import {
  type Art,
  art,
  C,
  cage,
  clock,
  cropped,
  dark,
  doll,
  emoji as e,
  jar,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  plant,
  print,
  rect,
  stand,
  stool,
  tag,
  word,
} from '#art/kit/index.ts';

/** The beam, the floor behind the players, and the table's far edge. */
export const [BEAM, FLOOR, EDGE] = [780, 260, -130];

/**
 * x is the middle of the chair. The back reaches from 800 down to 1040, and teaHouse paints the
 * table from 1026 on afterwards, which hides its lower rim.
 */
const chairBack = (x: number): string =>
  rect(x - 140, 800, 280, 240, '#6f3a2b', 50) + rect(x - 116, 824, 232, 216, '#a8443c', 34);
/** A tea house, from one's own seat at the card table. */
export const teaHouse = mix(
  1500,
  1800,
  rect(0, 0, 1500, 760, '#f0d3a0') +
    rect(0, 460, 1500, 150, '#a9674a') +
    line(
      many(12, (i) => `M${60 + i * 125} 476V590`),
      dark(0.14),
      6,
    ),
  rect(0, 590, 1500, 1210, '#c08f72') + line('M0 660H1500M0 740H1500M0 830H1500M0 930H1500', dark(0.2), 5),
  rect(0, 0, 1500, 70, '#5a3540') +
    rect(0, 70, 1500, 54, C.walnut) +
    rect(20, 120, 50, 480, C.walnut) +
    rect(1430, 120, 50, 480, C.walnut),
  [tag('诚信杯牌王大赛', C.wine, { color: C.yellow }), 620, 210, 620],
  oval(620, 420, 120, 120, C.walnut) +
    oval(620, 420, 104, 104, '#bfe3f7') +
    line('M550 344V496M620 316V524M690 344V496M526 384H714M526 456H714', C.walnut, 8),
  [e('red-paper-lantern'), 190, 200, 170],
  [clock(8, 20, C.walnut), 420, 350, 110],
  line('M1350 124v20', C.walnut, 6),
  [cage(e('bird')), 1350, 204, 90],
  stand(jar('茶'), 590, 680, 100),
  stand(jar('茶', C.jade), 690, 690, 84),
  stand(stool(C.walnut), 1100, 710, 130),
  [e('trophy'), 1100, 550, 120],
  ...[200, 527, 940, 1300].map(chairBack),
  rect(-60, 1026, 1620, 900, C.walnut, 70) +
    rect(-20, 1066, 1540, 900, '#1f8f66', 70) +
    oval(750, 1400, 640, 290, light(0.1)),
  [e('teapot'), 872, 1130, 100],
  [e('chestnut'), 250, 1350, 56],
  [e('chestnut'), 310, 1364, 56, 30],
  [e('memo'), 550, 1620, 120, -10],
  oval(1390, 1700, 96, 50, C.paper),
  [e('tangerine'), 1356, 1674, 76],
  [e('tangerine'), 1424, 1680, 76],
  [e('watermelon'), 1390, 1580, 100],
);

/** Whoever sits at the table ends at its edge. */
const seated = (...parts: (Part | string)[]): Art => cropped(mix(300, 352, ...parts));
const card = (rank: string, suit: '♥' | '♠' = '♥'): Art =>
  mix(
    120,
    170,
    rect(0, 0, 120, 170, C.silver, 12) + rect(3, 3, 114, 164, C.white, 10),
    [word(rank, { size: 56, font: 'digits', color: suit === '♥' ? C.red : C.ink }), 28, 34],
    [e(suit === '♥' ? 'heart-suit' : 'spade-suit'), 66, 110, 76],
  );
const back = art(
  120,
  170,
  rect(0, 0, 120, 170, C.white, 12) +
    rect(8, 8, 104, 154, '#3f6fd1', 8) +
    line('M60 30L96 85L60 140L24 85z', light(0.5), 6),
);
/**
 * Spreads the cards evenly around (x, y), the first one leftmost. An empty list gives no parts.
 */
const fanned = (cards: readonly Art[], x: number, y: number, width: number): Part[] =>
  cards.map((one, i) => {
    // Distance from the middle of the fan: three cards give -1, 0 and 1, four give -1.5 to 1.5.
    const from = i - (cards.length - 1) / 2;
    // Neighbours stand 0.46 of a width apart, so they overlap by about half. The drop grows with
    // the square of the distance, which bends the row into an arc. In fiveAces, with width 116,
    // the outermost cards lie 106.72 aside, 18.56 lower and are turned by 18.
    return [one, x + from * width * 0.46, y + from * from * width * 0.04, width, from * 9];
  });
const held = fanned([back, back, back], 150, 312, 52);

const professor = doll('grandpa', { wear: 'tang', colors: [C.navy], arms: ['hold', 'hold'], mood: 'smug' });
export const scanner = seated(professor.svg, ...fanned([back, back, back], 150, 322, 52));
/**
 * The words sit in the middle of the lenses: the left lens starts at 36 and is 66 wide, which
 * gives 69, and 60 plus half of 38 gives 79.
 */
export const glasses = mix(
  220,
  140,
  rect(26, 52, 168, 54, C.navy, 16) +
    rect(36, 60, 66, 38, '#5cf2d6', 10) +
    rect(118, 60, 66, 38, '#5cf2d6', 10) +
    line('M190 56l14-40', C.navy, 6) +
    oval(205, 14, 9, 9, C.red),
  [print('透', 32), 69, 79],
  [print('视', 32), 151, 79],
);
export const glint = e('sparkles');
/**
 * The canvas is 80 wider than the 300 of seated, to leave room for the extra arm. Arm and card
 * come before the doll, so they seem to reach out from behind her.
 */
export const thirdHand = cropped(
  mix(
    380,
    352,
    line('M180 330Q300 350 322 270', C.violet, 34) + oval(324, 252, 22, 22, C.skin),
    [card('K'), 330, 206, 62, 14],
    doll('aunt', { wear: 'sweater', colors: [C.violet], arms: ['cheeks', 'cheeks'], mood: 'shy' }).svg,
  ),
);
/**
 * The orange path comes last so that it covers the lower part of the fan and the cards seem to
 * stick in the sleeve.
 */
export const sleeves = seated(
  doll('uncle', { wear: 'robe', colors: [C.orange], arms: ['hold', 'wave'], on: ['moustache'], mood: 'happy' }).svg,
  ...fanned([card('A'), card('2', '♠'), card('K')], 236, 310, 50),
  path('M190 280q50 24 84-14l-6 34q-40 20-78 8z', C.orange),
);
export const listener = seated(
  doll('man', { hair: 'crew', wear: 'hoodie', arms: ['hold', 'hold'], mood: 'suspicious' }).svg,
  ...held,
);
export const waitress = doll('woman', {
  hair: 'bun',
  wear: 'qipao',
  arms: ['mouth', 'show'],
  holds: { right: 'tea' },
  mood: 'suspicious',
});
export const earpiece = art(
  180,
  180,
  oval(76, 76, 20, 20, C.white) +
    line('M80 82l-6 46', C.white, 17) +
    oval(76, 76, 8, 8, C.blue) +
    line('M110 56q14 20 0 40M130 40q26 36 0 72', C.blue, 8),
);
export const referee = doll('grandpa', {
  wear: 'striped',
  colors: [C.ink],
  hat: 'cap',
  arms: ['cross', 'cross'],
  mood: 'asleep',
});
/**
 * Only the doll is turned by 180. Rope and binoculars are drawn in place around it, so moving the
 * doll means moving them too.
 */
export const thief = mix(
  240,
  380,
  line('M120 0V70', C.butter, 10),
  [
    doll('man', { hair: 'bald', wear: 'jacket', hat: 'beanie', arms: ['peer', 'peer'], mood: 'evil' }),
    120,
    216,
    240,
    180,
  ],
  rect(96, 250, 48, 20, C.ink) +
    oval(88, 260, 29, 29, C.ink) +
    oval(152, 260, 29, 29, C.ink) +
    oval(88, 260, 19, 19, C.sky) +
    oval(152, 260, 19, 19, C.sky),
);
export const pot = plant();
export const periscope = mix(
  260,
  380,
  line('M126 280V50H160', C.green, 30) +
    oval(176, 52, 34, 38, C.green) +
    oval(180, 52, 25, 29, C.white) +
    oval(184, 60, 12, 14, C.ink),
  [pot, 130, 230, 200],
);

export const fiveAces = mix(
  400,
  240,
  ...fanned([card('A'), card('A', '♠'), card('A'), card('A', '♠'), card('A')], 200, 110, 116),
);
export const run = mix(300, 220, ...fanned([card('7', '♠'), card('8'), card('9', '♠')], 150, 110, 116));
export const faceDown = back;
export const marked = mix(
  180,
  220,
  [back, 90, 110, 140],
  [word('大\n王', { size: 56, color: C.sky, font: 'brush' }), 90, 110],
);
export const die = e('game-die');
export const remoteDie = mix(
  190,
  210,
  line('M120 70L146 16', C.silver, 7) + oval(147, 14, 11, 11, C.red),
  [die, 92, 120, 130],
  many(2, (i) => oval(52 + i * 80, 182, 24, 24, C.ink) + oval(52 + i * 80, 182, 10, 10, C.silver)),
);
export const tea = e('teacup-without-handle');
export const stakes = mix(
  240,
  150,
  oval(120, 100, 116, 46, C.paper),
  ...[60, 120, 180, 90, 150].map((x, i): Part => [e('peanuts'), x, i < 3 ? 90 : 54, 76, i * 40]),
);

const palm = (color: string): string => rect(110, 330, 170, 160, color, 20) + oval(196, 300, 110, 84, C.skin);
const thumb = (x: number): string =>
  line(`M230 330L${x} 230`, C.shade, 62) + line(`M230 330L${x} 230`, C.skin, 52) + oval(x, 228, 15, 18, C.blush);
export const ownCards = cropped(
  mix(400, 420, palm(C.blue), ...fanned([card('4', '♠'), card('6'), card('5', '♠')], 200, 160, 170), thumb(190)),
);
/**
 * Palm behind, card between, thumb in front. x moves only the tip of the thumb, so two results
 * with different x look like rubbing when they are swapped.
 */
const holding = (one: Art, x: number): Art => cropped(mix(400, 420, palm(C.blue), [one, 200, 150, 200], thumb(x)));
export const [underneath, rubbedRight] = [holding(card('A'), 160), holding(card('3', '♠'), 250)];
/**
 * Lies over underneath in the level and fades away there. Card place and thumb match that picture,
 * so only the card seems to change; the palm is left out because the one below shows.
 */
export const three = cropped(
  mix(
    400,
    420,
    [card('3', '♠'), 200, 150, 200],
    thumb(160),
    line('M310 200q20 30 0 60M336 186q30 44 0 88', C.white, 8),
  ),
);
export const aura = mix(
  460,
  460,
  line(
    many(12, (i) => {
      // 0.524 is about a twelfth of a full turn in radians, so the 12 rays close the circle. Each
      // starts 180 from the middle and ends at 220, inside the half size of 230.
      const [x, y] = [Math.cos(i * 0.524), Math.sin(i * 0.524)];
      return `M${230 + x * 180} ${230 + y * 180}l${x * 40} ${y * 40}`;
    }),
    C.yellow,
    16,
  ),
);
export const ace = mix(400, 420, underneath.svg, [glint, 320, 70, 120]);

export const cover = photo(
  '#f0d3a0',
  [listener, 90, 120, 130],
  [scanner, 210, 120, 130],
  rect(0, 196, 300, 60, '#1f8f66'),
  [stakes, 150, 214, 80],
);
