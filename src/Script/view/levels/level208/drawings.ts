/*
 * Draws all that the level shows: the cards with their mark and thread, the room, a picture for
 * each pick, the cover and the answer sheet. One man is dressed step by step, and small helpers
 * set him on a common sheet of 480 by 420. The keys of illustrations are what the script looks up:
 * the words of data.ts, and 开场 or 出错 followed by the number of the round. A new word therefore
 * needs a picture under exactly that name.
 */
import {
  type Art,
  art,
  bathtub,
  bed,
  C,
  dark,
  doll,
  door,
  emoji as e,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  type Part,
  pane,
  path,
  photo,
  print,
  rect,
  repaint,
  sfx,
  shelf,
  shower,
  stand,
  toilet,
  washbasin,
} from '#art/kit/index.ts';
import { CARD, seatOf } from './data.ts';

const [W, H] = CARD;
/**
 * The paper stops 7 short of the lower edge, and the tan sheet that shows below it gives the card
 * its thickness.
 */
export const note = art(
  W,
  H,
  rect(0, 0, W, H, '#e2c98f', 18) + rect(0, 0, W, H - 7, C.paper, 18) + oval(20, 20, 7, 7, C.red),
);
/**
 * It lies over the note of a picked card, so it repeats the red pin that its yellow would hide.
 * The inset of 3 is half the stroke of 6, which puts the outer edge of the frame right on the edge
 * of the card and not beyond it.
 */
export const ticked = art(
  W,
  H,
  rect(3, 3, W - 6, H - 6, '#ffe066', 16, { stroke: C.orange, 'stroke-width': 6 }) + oval(20, 20, 7, 7, C.red),
);
export const thread = art(40, 10, rect(0, 0, 40, 10, C.red));

/**
 * Turns a seat into a place on the board. Seats count from the middle of the picture, 375 and 850,
 * with y going up, while a drawing counts down from its top left corner. Seat 0 at -200, -160 puts
 * the card's corner at 57, 960. The dashed outline begins 6 further in, at 63, 966, so a card that
 * arrives covers it.
 */
const emptySeat = (k: number): string => {
  const [x, y] = seatOf(k);
  return rect(375 + x - W / 2 + 6, 850 - y - H / 2 + 6, W - 12, H - 12, dark(0.08), 16, {
    stroke: light(0.5),
    'stroke-width': 4,
    'stroke-dasharray': '12 10',
  });
};
/** A flat so small that everything is in one room, and below it the board on which he plans his day. */
export const flatlet = mix(
  750,
  1700,
  rect(-125, -25, 1000, 855, '#f7cf94') + many(12, (i) => rect(i * 90 - 125, -25, 40, 665, light(0.25))),
  rect(-125, 640, 1000, 190, '#5fb6c2') +
    line(many(17, (i) => `M${i * 62 - 124} 640v190`) + many(3, (i) => `M-125 ${642 + i * 63}h1000`), light(0.6), 3),
  rect(-125, 826, 1000, 100, '#c98f5c') + rect(-125, 822, 1000, 12, '#9c6a44'),
  [pane({ cloth: C.amber }), 100, 560, 190],
  [e('nine-oclock'), 660, 490, 96],
  [shelf(), 650, 640, 170],
  stand(e('toothbrush'), 600, 624, 56),
  stand(e('lotion-bottle'), 650, 626, 60),
  stand(e('soap'), 704, 628, 50),
  stand(e('potted-plant'), 56, 880, 120),
  stand(e('basket'), 694, 884, 100),
  rect(-125, 916, 1000, 809, C.walnut) + rect(-109, 934, 968, 775, '#d7a56d', 14),
  many(120, (i) => oval(-90 + ((i * 173) % 930), 950 + ((i * 97) % 720), 4, 3, dark(0.08))),
  many(8, emptySeat),
  [e('key'), 375, 1600, 90, 40],
  [e('round-pushpin'), 376, 1548, 50],
  [e('receipt'), 150, 1590, 100, -8],
  [e('admission-tickets'), 600, 1570, 120, 10],
);

const man = doll('man', { hair: 'messy', wear: 'pajamas' });
const seated = man.as({ posture: 'sit', arms: ['lap', 'lap'] });
/**
 * His hair is combed from here on. The next two looks start from this one and not from the man in
 * pajamas, so they keep it through all that follows the bath.
 */
const washed = man.as({ hair: 'slick' });
const longJohns = washed.as({ wear: 'tee', colors: [C.white, C.red, C.red] });
const suited = washed.as({ wear: 'suit' });

const bun = art(
  100,
  84,
  path('M4 66Q0 14 50 8Q100 14 96 66Q92 82 50 82T4 66z', C.paper) +
    line('M50 12Q34 24 28 42M50 12v30M50 12q16 12 22 30', '#d9c3a0', 4),
);
const illustration = (...parts: Part[]): Art => mix(480, 420, ...parts);
/**
 * Most pictures leave him in the middle, with his feet 4 above the lower edge; the others move him
 * aside to make room for a thing.
 */
const he = (who: Art, x = 240, ground = 416): Part => stand(who, x, ground, 240);
/**
 * The order of the parts is the order of painting: he comes after the toilet and 26 higher, so he
 * sits in front of it, and whatever is added lies over both.
 */
const onToilet = (who: Art, ...more: Part[]): Art =>
  illustration(stand(toilet(), 240, 418, 220), he(who, 240, 392), ...more);
/**
 * Both rounds end with this picture; just his look differs, work clothes in the first and a suit
 * in the second.
 */
const leaving = (who: Art): Art =>
  illustration(stand(door(C.oak, { open: true, behind: C.sky }), 350, 410, 200), he(who, 170));

/** What is seen when a word is picked, before the first one, and when it was the wrong one. */
export const illustrations: Record<string, Art> = {
  开场1: illustration(stand(bed(C.blue, { who: lying(man.as({ mood: 'asleep' })) }), 240, 416, 476), [
    e('alarm-clock'),
    232,
    236,
    84,
    10,
  ]),
  起床: illustration(stand(bed(C.blue), 240, 400, 476), he(man.as({ mood: 'sleepy', arms: ['high', 'high'] }))),
  坐马桶: onToilet(seated.as({ mood: 'nervous' })),
  拉: onToilet(seated.as({ mood: 'furious', arms: ['fist', 'fist'] }), [sfx('嗯！'), 410, 220, 130, 10]),
  擦: onToilet(seated.as({ mood: 'proud', arms: ['behind', 'show'], holds: { right: [e('roll-of-paper'), 84] } })),
  提裤子: illustration(stand(toilet(), 370, 410, 190), he(man.as({ mood: 'happy', arms: ['hip', 'hip'] }), 170)),
  洗手: illustration(he(man.as({ mood: 'blink', arms: ['hold', 'reach'] }), 190), stand(washbasin(), 330, 416, 160), [
    e('bubbles'),
    370,
    190,
    90,
  ]),
  吃包子: illustration(
    he(
      man.as({
        mood: 'chew1',
        arms: ['show', 'show'],
        holds: { left: [bun, 84], right: [e('glass-of-milk'), 84] },
      }),
    ),
  ),
  去上班: leaving(
    man.as({ wear: 'shirt', mood: 'gloomy', arms: ['down', 'wave'], holds: { left: [e('briefcase'), 84] } }),
  ),
  出错1: illustration(he(man.as({ mood: 'terrified', arms: ['behind', 'head'] })), [
    repaint(e('dashing-away'), () => '#a9cf5f'),
    386,
    330,
    110,
  ]),
  开场2: illustration(
    he(man.as({ wear: 'shirt', mood: 'love', arms: ['down', 'show'], holds: { right: [e('mobile-phone'), 84] } })),
    [sfx('今晚约会'), 390, 70, 180, 8],
  ),
  放热水: illustration(
    stand(bathtub({ foam: false }), 300, 410, 340),
    [shower(), 400, 170, 120, 0, true],
    he(man.as({ wear: 'towel', arms: ['hip', 'point'] }), 120),
  ),
  泡澡: illustration(stand(bathtub({ who: man.as({ wear: 'towel', hat: 'shower', mood: 'proud' }) }), 240, 416, 460), [
    e('bubbles'),
    380,
    150,
    100,
  ]),
  擦干: illustration(he(washed.as({ wear: 'towel', mood: 'happy', arms: ['head', 'head'] })), [
    e('sweat-droplets'),
    380,
    120,
    90,
  ]),
  穿秋裤: illustration(he(longJohns.as({ mood: 'smug', arms: ['hip', 'thumb'] })), [
    sfx('妈让穿的'),
    384,
    330,
    186,
    -8,
  ]),
  穿西裤: illustration(he(suited.as({ mood: 'proud', arms: ['hip', 'hip'] }))),
  穿皮鞋: illustration(he(suited.as({ mood: 'wink', arms: ['hip', 'show'], holds: { right: [e('mans-shoe'), 56] } })), [
    e('sparkles'),
    400,
    170,
    80,
  ]),
  系鞋带: illustration(
    he(suited.as({ posture: 'kneel', mood: 'thinking', arms: ['carry', 'carry'] }), 190),
    stand(e('mans-shoe'), 262, 418, 62),
  ),
  去约会: leaving(suited.as({ mood: 'love', arms: ['show', 'wave'], holds: { left: [e('bouquet'), 84] } })),
  出错2: illustration(stand(longJohns.as({ mood: 'speechless', arms: ['shrug', 'shrug'] }), 240, 416, 188), [
    e('jeans'),
    240,
    136,
    104,
    170,
  ]),
};

export const cover = photo(
  '#f7cf94',
  rect(18, 200, 264, 50, '#e9bd86'),
  stand(door(), 226, 204, 90),
  stand(man.as({ mood: 'terrified', arms: ['head', 'head'] }), 130, 250, 140),
  [e('alarm-clock'), 58, 70, 70, -14],
);

/** The answer of a round: its words in order, down the left column and then the right. */
export const solution = (order: readonly string[]): Art =>
  mix(
    556,
    470,
    ...order.flatMap((step, i): Part[] => {
      // Four to a column: step 0 lies at 140, 62, step 3 at 140, 407, and step 4 starts the right
      // column at 416, 62. Eight steps fill the sheet; a ninth would land at x = 692, outside its
      // width of 556.
      const [x, y] = [140 + Math.floor(i / 4) * 276, 62 + (i % 4) * 115];
      return [
        [note, x, y, 250],
        [print(`${i + 1}. ${step}`, 42), x, y - 2],
      ];
    }),
  );
