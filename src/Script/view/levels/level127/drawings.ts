/*
 * Draws the whole live studio: the backdrop, the figures on the stage, the goods on the belt, the
 * crew behind the desk, and the stream with its gifts. Small helpers return either a finished Art,
 * as tag does, or a bare SVG string, as lamp and leek do; strings can be joined with + and handed
 * to mix, whereas an Art needs a position or put. Later parts cover earlier ones, so their order
 * matters. Inside a drawing y runs downwards, while STAGE, BELT and DESK are heights that run
 * upwards.
 */
import {
  type Art,
  art,
  boss,
  box,
  C,
  clip,
  cracks,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  fit,
  granny,
  type Look,
  light,
  line,
  type Mood,
  many,
  mix,
  neon,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  smoke,
  stand,
  tree,
  word,
} from '#art/kit/index.ts';

/** Where one stands on the stage, and the tops of the conveyor belt and of the crew's desk. */
export const [STAGE, BELT, DESK] = [-60, -390, -800];

/**
 * The text gets a box of 160 by 44 in the middle of the 190 by 64 pill, which leaves 15 free at
 * either side for the round ends.
 */
const tag = (text: string): Art =>
  mix(190, 64, rect(0, 0, 190, 64, C.red, 32), fit(word(text, { size: 44, color: C.white }), 95, 32, 160, 44));
/**
 * The shift comes before the rotation, so the lamp swings about its own hook at y 150. A negative
 * turn throws the beam to the right: -20 at x 280 and 20 at x 1160 both point inwards.
 */
const lamp = (x: number, turn: number): string =>
  `<g transform="translate(${x} 150) rotate(${turn})">${path('M-36 60L-190 760H190L36 60z', light(0.09))}${line('M0-30V10', C.ink, 12)}${path('M-28 0H28L46 70H-46z', C.ink)}${oval(0, 70, 46, 13, C.butter)}</g>`;
/** "Straight from the orchard", which hangs from a roll. */
const orchard = mix(
  820,
  640,
  line('M60 0V60M760 0V60', C.silver, 6) +
    rect(10, 70, 800, 570, C.sky) +
    path('M10 470Q400 380 810 470V640H10z', '#a3d072') +
    rect(0, 50, 820, 36, C.paper, 18),
  ...[110, 410, 710].map((x): Part => stand(tree(C.leaf, C.red), x, 470, 170)),
  [word('源头直发，绝不摆拍', { size: 72, color: C.wine }), 410, 150],
);
/**
 * The belt's top edge must agree with BELT: it lies at y 1290 in a picture 1800 high, and 900 -
 * 1290 = -390. Move one and the goods float or sink. The truss takes 15 zigzags of 100 to span the
 * full 1500.
 */
export const studio = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#5b5490') +
    many(10, (i) => rect(i * 150, 0, 70, 900, dark(0.08))) +
    rect(0, 880, 1500, 920, '#8a82b5'),
  line(`M0 50H1500M0 120H1500M0 50${many(15, () => 'l50 70l50-70')}`, C.silver, 9),
  line('M380 120V260M1080 120V260', C.silver, 6),
  [orchard, 730, 570],
  rect(0, 880, 1500, 110, '#f2b5cf') +
    rect(0, 990, 1500, 44, '#c76f9c') +
    many(15, (i) => oval(50 + i * 100, 1012, 10, 10, C.butter)),
  lamp(280, -20),
  lamp(1160, 20),
  [neon('直播中'), 730, 190, 230],
  many(5, (i) => rect(130 + i * 300, 1340, 26, 110, C.navy)) +
    rect(-40, 1290, 1580, 66, C.ink) +
    many(19, (i) => oval(30 + i * 80, 1323, 22, 22, C.steel) + oval(30 + i * 80, 1323, 6, 6, C.ink)),
);
export const desk = art(1500, 100, rect(0, 0, 1500, 100, C.navy) + rect(0, 0, 1500, 22, C.lilac));

// On the stage
const star = doll('woman', { hair: 'wavy', hairColor: '#8a4a6b', wear: 'evening', on: ['earrings'] });
/**
 * The six noodles start 11 apart, bend left and right in turn, and differ in length by i % 3: 150,
 * 168 or 186. The bowl is drawn after them and hides their upper ends.
 */
export const spilling = mix(
  400,
  460,
  [star.as({ arms: ['grab', 'cheeks'], mood: 'terrified' }), 260, 236],
  line(
    many(6, (i) => `M${70 + i * 11} 262q${(i % 2) * 30 - 15} 70 -8 ${150 + (i % 3) * 18}`),
    '#fff6df',
    8,
  ),
  [e('steaming-bowl'), 116, 240, 130, -120],
  [word('-99', { size: 52, color: C.red, edge: [C.white, 8] }), 60, 160],
);
export const rival = mix(
  400,
  440,
  [doll('man', { hair: 'slick', wear: 'hoodie', arms: ['hip', 'give'], mood: 'greedy' }), 130, 222, 290],
  rect(150, 366, 110, 60, C.red, 28) +
    oval(178, 424, 15, 15, C.ink) +
    line('M170 368Q180 300 240 316L300 380', C.ink, 13) +
    path('M286 372L330 360L316 416z', C.steel),
  line(
    many(4, (i) => `M322 ${378 + i * 9}q30 ${i * 6 - 16} 74 ${i * 8}`),
    '#fff6df',
    7,
  ),
  [word('+99', { size: 52, color: C.jade, edge: [C.white, 8] }), 310, 290],
);
/**
 * The cracks go on after the house, and the dust last, so that it covers the foot of the ruin.
 */
export const ruin = mix(
  290,
  270,
  [e('house'), 140, 150, 230, 20],
  [cracks(C.ink, 150), 140, 140, 130],
  [smoke('#d9c7b0', 5), 236, 226, 100],
  [smoke('#d9c7b0', 2), 54, 230, 96],
);
/**
 * A smaller top makes a taller leek, since the foot stays at y 390. The face sits on the bulb,
 * whatever the height.
 */
const leek = (x: number, top: number, mood: Mood): string =>
  path(`M${x - 18} 390L${x - 24} ${top + 16}L${x} ${top}L${x + 24} ${top + 16}L${x + 18} 390z`, C.green) +
  oval(x, 356, 27, 28, '#e9f7d0') +
  put(faceOf(mood), x, 358, 50);
/**
 * One leek is left tall (top 200) and two are cut short (300 and 306). The crate comes after them
 * and starts at y 384, just where the bulbs end, so it hides the stem ends but no face.
 */
export const harvest = mix(
  330,
  450,
  [boss.as({ arms: ['give', 'thumb'], mood: 'greedy' }), 210, 210, 280],
  leek(44, 200, 'love') + leek(104, 300, 'cry') + leek(164, 306, 'cry') + rect(4, 384, 204, 62, C.orange, 10),
  [e('scissors'), 96, 272, 96, 90],
);
/**
 * Each rung is 12 wider than the one above, to keep meeting the spreading rails: the first runs
 * from 50 to 150, the sixth from 20 to 180.
 */
export const ladder = art(
  200,
  520,
  line(`M50 0L16 516M150 0L184 516${many(6, (i) => `M${50 - i * 6} ${10 + i * 90}H${150 + i * 6}`)}`, C.amber, 14),
);
export const hoist = mix(
  300,
  470,
  [doll('man', { hat: 'helmet', wear: 'overalls', arms: ['high', 'high'], mood: 'shout' }), 150, 270, 270],
  [e('link'), 150, 84, 210, 45],
);
/**
 * The upright strings end higher towards the sides to follow the round bag: the outer ones at y
 * 335, the middle two at 363.
 */
export const net = mix(
  260,
  400,
  line('M130 0V130', C.silver, 6),
  path('M30 190Q30 130 130 130T230 190Q234 370 130 394Q26 370 30 190', 'rgba(255,107,127,0.5)') +
    line(
      many(6, (i) => `M${55 + i * 30} 140V${370 - Math.abs(i - 2.5) * 14}`) +
        many(6, (i) => `M${36 + i * 3} ${190 + i * 30}H${224 - i * 3}`),
      C.red,
      7,
    ) +
    oval(130, 166, 100, 36, 'none', { stroke: C.red, 'stroke-width': 14 }),
  [e('sunglasses'), 130, 250, 150],
  [e('kiss-mark'), 130, 320, 60],
);

// On the belt
export const parcel = box();
export const crash = mix(
  300,
  220,
  [e('delivery-truck'), 130, 128, 220, 176],
  [box(), 256, 186, 80, 24],
  [e('dizzy'), 240, 60, 70],
);
/**
 * The white disc blanks out the dial, so the face drawn on it stays readable.
 */
export const assassin = mix(
  230,
  230,
  [e('stopwatch'), 100, 124, 200],
  oval(100, 140, 58, 58, C.white),
  [faceOf('evil'), 100, 144, 110],
  [e('kitchen-knife'), 184, 100, 104, -90],
);

// The crew
const working = (who: Art, ...more: (Part | string)[]): Art =>
  cropped(mix(300, 340, [who, 150, 200], ...more, [e('keyboard'), 150, 300, 190]));
/**
 * The given look is spread last, so it wins over the defaults: the director's blazer replaces the
 * tee, while the arms stay as they are.
 */
const crew = (look: Partial<Look>): Art => doll('man', { wear: 'tee', arms: ['hold', 'hold'], ...look });
export const soundman = working(crew({ hat: 'headphones', mood: 'bored' }));
export const director = working(crew({ hair: 'bob', lashes: true, wear: 'blazer', facing: 'right', mood: 'dazzled' }));
/**
 * The extra parts land between the figure and the keyboard, so the mask covers the face but not
 * the keys.
 */
export const lurker = working(
  crew({ hair: 'crew', colors: [C.navy], mood: 'silent' }),
  [e('diving-mask'), 156, 150, 190],
  [e('bubbles'), 258, 46, 64],
);
/**
 * Built from emoji instead of the crew doll, in a frame of its own that is then seated at the
 * keyboard like the others.
 */
export const soldier = working(
  mix(300, 450, [e('droplet'), 150, 210, 290], [faceOf('angry'), 150, 236, 130], [e('military-helmet'), 150, 120, 160]),
);

/**
 * Shared by the tablet and the stream, so that the small screen and the opened panel show the same
 * granny.
 */
const seller = granny.as({ arms: ['hip', 'show'], holds: { right: 'microphone' }, mood: 'happy' });
/**
 * The seller is larger than the screen, so she is clipped to the same rectangle that paints it;
 * without the clip she would run over the frame.
 */
export const tablet = mix(
  280,
  230,
  path('M110 190H170L190 230H90z', C.steel),
  rect(0, 0, 280, 210, C.ink, 22) +
    clip(rect(16, 16, 248, 178, C.ink, 10), rect(16, 16, 248, 178, '#ffb84d') + put(seller, 100, 165, 240)),
  oval(212, 100, 36, 36, light(0.85)) + path('M200 80L232 100L200 120z', C.red),
  [tag('98万人'), 196, 166, 130],
);
/** Granny's stall, as her viewers see it. */
export const stream = art(
  642,
  910,
  rect(0, 0, 642, 910, '#ffcf70', 44) +
    many(6, (i) => rect(i * 107, 0, 54, 600, light(0.2))) +
    put(seller, 321, 450, 330) +
    rect(0, 600, 642, 310, C.oak) +
    rect(0, 600, 642, 24, light(0.3)) +
    rect(0, 624, 642, 20, dark(0.12)) +
    put(neon('奶奶卖蒜'), 321, 180, 330) +
    many(5, (i) => put(e('garlic'), 90 + i * 116, 590 + (i % 2) * 14, 118)) +
    put(tag('在线98万'), 130, 60, 210),
);
/**
 * The rocket emoji leans to the right, and -45 sets it upright for its flight straight up; the
 * flame is turned over to point down.
 */
export const rocket = mix(300, 420, [e('fire'), 150, 350, 130, 180], [e('rocket'), 150, 180, 290, -45]);
/** By the names that stand for them in the viewers' lines. */
export const gifts: Record<string, Art> = {
  火箭: e('rocket'),
  棒棒糖: e('lollipop'),
  点赞: e('thumbs-up'),
  干杯: e('clinking-beer-mugs'),
  仙女棒: e('magic-wand'),
};

export const cover = photo(
  '#5b5490',
  oval(150, 124, 84, 84, 'none', { stroke: '#ffe9b8', 'stroke-width': 16 }),
  [star.as({ arms: ['heart', 'heart'], mood: 'wink' }), 150, 166, 170],
  [tag('直播中'), 70, 42, 90],
  [e('red-heart'), 254, 190, 34],
  [e('red-heart'), 262, 144, 24],
);
