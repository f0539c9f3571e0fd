/*
 * Draws a comic strip about a barber and a customer with three hairs, along with the shop around
 * it and the cover. Both characters are built once and posed anew in each frame, so a change to
 * either runs through the whole strip. The frames of pictures tell the story in order, while those
 * of cards are other versions of the fourth frame.
 */
import {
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
  move,
  oval,
  type Part,
  path,
  photo,
  rays,
  rect,
  sfx,
  television,
  word,
} from '#art/kit/index.ts';
import { balloon, frameOf, HALF } from '#script/view/kinds/PhraseWheels/drawings.ts';

const barber = doll('man', {
  hair: 'slick',
  wear: 'waiter',
  on: ['curled'],
  holds: { right: [e('scissors'), 90] },
  arms: ['hip', 'show'],
});
/**
 * Bald on purpose: guest lays the three hairs over him as separate strokes, so they can droop
 * while the doll stays the same.
 */
const bald = doll('uncle', { hair: 'bald', wear: 'sheet', build: 'stout' });
/** All that he has left. */
const guest = (
  mood: NonNullable<Parameters<typeof bald.as>[0]['mood']>,
  hairs = 'M136 62q-22-22-10-50M150 58q-8-26 6-52M164 62q4-28 26-42',
) => mix(300, bald.h, [bald.as({ mood }), 150, bald.h / 2], move(line(hairs, C.ink, 6), 0, 27));
/**
 * The same three roots as the upright hairs, but the tips end at heights 56, 28 and 68 instead of
 * 12, 6 and 20.
 */
const WILTED = 'M136 62q-26-40-52-6M150 58q14-56 40-30M164 62q30-30 54 6';

/**
 * The eight stripes run from edge to edge of the 70-wide canvas and are cut to the 54-wide glass.
 * The amber caps come last because they cover the ends of the glass, at 34 and 296.
 */
const pole = art(
  70,
  330,
  rect(22, 0, 26, 30, C.amber, 13) +
    clip(
      rect(8, 34, 54, 262, '#000'),
      rect(8, 34, 54, 262, C.white) +
        many(8, (i) => line(`M0 ${i * 44 + 20}l70-40`, i % 2 ? C.blue : C.red, 16)) +
        rect(16, 34, 9, 262, light(0.5)),
    ) +
    rect(0, 20, 70, 22, C.amber, 10) +
    rect(0, 290, 70, 26, C.amber, 10),
);
/**
 * Takes the left edge of the frame; the glass sits 9 inside it on every side.
 */
const mirror = (x: number): string =>
  rect(x, 118, 150, 190, C.amber, 70) +
  rect(x + 9, 127, 132, 172, '#d9f3ff', 62) +
  line(`M${x + 34} 190l40-36`, C.white, 8);
/**
 * Parts are laid over the wall and floor in the order given, so a balloon goes last.
 */
const salon = (number: number, ...parts: (Part | string)[]) =>
  frameOf(number, HALF, '#bfe8dc', rect(0, 270, HALF, 70, '#7cc7b4'), ...parts);
/**
 * The remainder makes the strokes uneven but the same on every run: the first three are 130, 167
 * and 134 long.
 */
const gloom = line(
  many(14, (i) => `M${14 + i * 25} 0v${130 + ((i * 37) % 70)}`),
  dark(0.3),
  5,
);

/**
 * The order matters, as the level's prefab takes the third frame, at index 2, for its answer page.
 * That frame's balloon is empty, for it is the line the player has to find.
 */
export const pictures = [
  salon(
    1,
    [pole, 186, 220, 34],
    [barber, 268, 270, 200],
    [guest('proud'), 104, 290, 220],
    balloon('师傅，理个发！\n我发质好，别宰我。', 160),
  ),
  salon(
    2,
    [pole, 24, 200, 30],
    [guest('greedy'), 90, 290, 220],
    [barber.as({ mood: 'suspicious', holds: { left: 'magnifier' }, arms: ['show', 'hip'] }), 258, 270, 200],
    balloon('别人三十，\n您给三毛就行。', 250),
  ),
  salon(
    3,
    [art(352, 352, rays('#e6fff7', 352, 352).svg), 176, 200],
    [barber.as({ mood: 'smug' }), 150, 282, 240],
    balloon('', 160),
  ),
  frameOf(
    4,
    HALF,
    '#8f9ac4',
    gloom,
    [guest('sob', WILTED), 176, 250, 300],
    [e('broken-heart'), 296, 262, 84, 12],
    [sfx('扎心', C.white, C.navy), 70, 50, 124],
  ),
];

/**
 * The programme on the television in the drama card, drawn to fill a 362 by 200 screen.
 */
const prince = mix(
  362,
  200,
  rect(0, 0, 362, 200, C.wine),
  [rays(C.amber, 362, 200), 181, 100],
  [doll('uncle', { hair: 'bald', wear: 'emperor', on: ['wisps'], mood: 'proud' }), 110, 146, 210],
  [word('铁头\n王爷', { font: 'brush', color: C.white, size: 66, edge: [C.wine, 6] }), 266, 100],
);
/**
 * All three are numbered 4, like the last frame of pictures. The balloon of reply is empty because
 * the words vary with the player's choice; the other two carry fixed lines.
 */
export const cards = {
  reply: salon(4, mirror(190), [guest('suspicious'), 150, 290, 230], balloon('', 230)),
  won: frameOf(
    4,
    HALF,
    C.lilac,
    [e('high-voltage'), 50, 190, 110],
    [e('high-voltage'), 306, 200, 110],
    [guest('dead', WILTED), 176, 290, 230],
    balloon('一毛一根……\n你还真数了啊！', 250),
  ),
  drama: salon(
    4,
    [television(prince), 196, 216, 280],
    [guest('dazzled'), 82, 306, 140],
    balloon('你也在追\n《铁头王爷》？', 82),
  ),
};

/** The barber's shop: an awning, tiles, and what is left on the floor of those who paid thirty. */
export const shop = mix(
  750,
  1624,
  rect(-130, 0, 1010, 1694, '#fff1d6'),
  line(many(16, (i) => `M-130 ${i * 80 + 40}H880`) + many(12, (i) => `M${i * 94 - 94} 0V1310`), '#f2ddb4', 4),
  rect(-130, 232, 1010, 36, dark(0.08)),
  many(14, (i) => rect(i * 75 - 150, -40, 75, 300, i % 2 ? C.white : '#3fb59b', 37)),
  rect(-130, 1310, 1010, 384, '#e9e4ee'),
  many(70, (i) => {
    // Turns a running number into column and row, 14 columns by 5 rows.
    const [x, y] = [i % 14, Math.floor(i / 14)];
    // Only squares with an odd sum are painted, and the floor shows through the rest. Number 16 is
    // column 2, row 1, so it is painted at 0, 1390; number 15 is column 1, row 1, and is left out.
    return (x + y) % 2 ? rect(x * 75 - 150, 1310 + y * 80, 75, 80, '#b9b0cc') : '';
  }),
  rect(14, 1290, 722, 44, dark(0.2), 20),
  rect(20, 1008, 710, 308, '#2c8f7a', 34),
  rect(34, 1022, 682, 280, C.amber, 28),
  [pole, 74, 1450, 58],
  [pole, 676, 1450, 58],
  many(9, (i) => path(`M${170 + i * 48} ${1500 + ((i * 53) % 70)}q14-30 44-14q-24-2-30 22z`, i % 3 ? C.ink : C.walnut)),
);

/**
 * Shows the customer with his hairs still upright, the default of guest.
 */
export const cover = photo(
  '#bfe8dc',
  [pole, 252, 130, 44],
  oval(110, 120, 80, 90, '#d9f3ff'),
  [guest('proud'), 116, 190, 200],
  [e('scissors'), 204, 70, 56, 110],
);
