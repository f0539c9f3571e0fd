/*
 * Draws a magic show and what is behind it. Several props come in pairs, one as the audience sees
 * it and one with the trick laid open: the hoops, the sawn box, the hat table, the doves, the
 * cards. The helpers cards, hoop, chest and stand3 draw the part that both of a pair share and
 * take the difference as an argument, so the two keep the same size and outline. The conjurer is
 * likewise one doll, from which his twin and his view from behind are made.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  fan,
  fit,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  put,
  rect,
  seated,
  sign,
  stand,
  word,
} from '#art/kit/index.ts';

/**
 * The colour of what lies in shadow: the curtain's corners, the slot in the sawn box and the
 * inside of the hat table. The pupils on the cabinet door use it too.
 */
const DARK = '#1d1430';

/** Under the big top: the roof, a curtain with two dark corners, the ring, and the edge of the stalls. */
export const tent = art(
  1500,
  1800,
  rect(0, 0, 1500, 1100, '#4b3585') +
    many(15, (i) => rect(i * 100 + 10, 200, 34, 900, dark(0.12), 17)) +
    path('M20 560V330Q170 200 320 330V560z', DARK) +
    rect(0, 556, 340, 22, C.amber, 8) +
    path('M1210 1040V400Q1350 260 1490 400V1040z', DARK) +
    line('M1210 1040V400Q1350 260 1490 400', C.wine, 22) +
    many(10, (i) => path(`M750-420L${i * 150} 170q75 80 150 0z`, i % 2 ? C.paper : '#e5484d')) +
    many(11, (i) => oval(i * 150, 184, 13, 13, C.yellow)) +
    rect(0, 1020, 1500, 780, '#38275f') +
    oval(750, 1310, 960, 340, '#b8323f') +
    oval(750, 1286, 960, 330, '#e5484d') +
    oval(750, 1290, 900, 288, '#eec27f') +
    path('M700 210H860L1090 1290H520z', light(0.13)) +
    oval(805, 1290, 290, 80, light(0.35)),
);

// The show
const conjurer = doll('man', {
  hair: 'slick',
  hat: 'top',
  wear: 'suit',
  colors: [C.wine, C.amber],
  on: ['curled'],
  arms: ['raise', 'raise'],
  mood: 'proud',
});
/**
 * Exported as a plain Art; inside this module `conjurer` keeps the doll's own type, whose `as` and
 * `joints` are needed further down.
 */
export const magician: Art = conjurer;
/**
 * The wires that hold her are a picture of their own, so she can be shown with or without them.
 */
export const floater = lying(
  doll('woman', { wear: 'dress', colors: [C.sky, C.white, C.butter], hair: 'bun', mood: 'nervous' }),
);
/** How much shows of those in the front row. */
const ROW = { w: 260, h: 270, up: 24 };
/**
 * Seen from behind, since they face the ring. `as const` fixes the order and the number, so each
 * can be taken by index without a check for undefined.
 */
export const onlookers = [
  seated(doll('aunt', { facing: 'back' }), ROW),
  seated(doll('boy', { facing: 'back', hat: 'party', build: 'teen' }), ROW),
  seated(doll('grandpa', { facing: 'back' }), ROW),
] as const;

/**
 * The body without its door. The feet start at 476, 4 above the lower edge of the body, so no gap
 * shows, and the amber crown overlaps the top in the same way.
 */
export const cabinet = art(
  300,
  500,
  rect(0, 20, 300, 460, C.navy, 14) +
    rect(-0, 0, 300, 40, C.amber, 14) +
    rect(20, 476, 50, 24, C.amber, 8) +
    rect(230, 476, 50, 24, C.amber, 8),
);
/**
 * An almond 92 wide around x and y. The curve's control points lie 52 away, so it reaches 26 up
 * and down; what is put inside should stay within that.
 */
const eye = (x: number, y: number, inside: string): string =>
  path(`M${x - 46} ${y}q46-52 92 0q-46 52-92 0`, C.amber) + inside;
/**
 * The eyes stand at 72 and 178, with pupils of radius 17 that fit the lids' 26. The words are
 * fitted into a box from 43 to 193, clear of the knob at 226.
 */
export const cabinetDoor = mix(
  250,
  410,
  rect(0, 0, 250, 410, '#2f8fb5', 10),
  many(2, (i) => eye(72 + i * 106, 110, oval(72 + i * 106, 110, 17, 17, DARK))),
  fit(word('大变\n活人', { color: C.butter, gap: 0.1 }), 118, 280, 150, 160),
  oval(226, 220, 10, 10, C.amber),
);
/**
 * Has the blue of the cabinet door around the face, so that laid on the door it looks like a hole
 * in it. Both pupils are shifted 14 to the right of their eyes, which makes him glance aside.
 */
export const peeping = mix(
  230,
  170,
  rect(0, 0, 230, 170, '#2f8fb5', 10),
  rect(10, 30, 210, 110, C.skin, 50),
  many(2, (i) => oval(66 + i * 98, 92, 34, 28, C.white) + oval(80 + i * 98, 94, 15, 17, C.ink)),
  line('M36 58L92 46M194 58L138 46', C.ink, 9),
  [e('droplet'), 206, 46, 46],
);

/**
 * Fans the faces out around the middle index, 1.5: four cards turn by -25.5, -8.5, 8.5 and 25.5
 * degrees, with centres at 50, 90, 130 and 170, and the outer two sit 10 lower than the inner. The
 * 1.5 suits exactly four faces; another number would fan out lopsided.
 */
const cards = (...faces: string[]): Art =>
  mix(
    220,
    170,
    ...faces.map((face, i) =>
      put(
        art(84, 124, rect(0, 0, 84, 124, C.white, 10, { stroke: C.lilac, 'stroke-width': 3 }) + face),
        50 + i * 40,
        88 + Math.abs(i - 1.5) * 10,
        84,
        (i - 1.5) * 17,
      ),
    ),
  );
/**
 * Set in by 8 on each side of the 84 by 124 card, which leaves a white border.
 */
const back = rect(8, 8, 68, 108, C.blue, 6);
/**
 * Plain markup in the card's own coordinates, so it turns together with the card it is drawn on.
 */
const ace = fit(word('A', { color: C.red, font: 'text' }), 23, 28, 34, 42) + put(e('heart-suit'), 42, 80, 46);
export const deck = cards(back, back, back, back);
/**
 * The trick laid open: the same ace four times, in the same fan as the deck.
 */
export const aces = cards(ace, ace, ace, ace);
/**
 * The leaves come after the white stem and start at its upper end, 92 by 100, so they cover the
 * joint.
 */
export const leek = mix(
  170,
  230,
  line('M40 216L92 100', '#f4f7e4', 26),
  line('M92 100L96 16M92 100L150 36M92 100L126 14', C.green, 19),
  line('M34 222l-16 4M40 224l-2 6', C.butter, 5),
  [e('sparkles'), 40, 60, 64],
);
export const dove = mix(200, 180, [e('dove'), 100, 90, 170]);
/**
 * The dove has the same place and size as in the plain picture. The key is drawn before it and
 * sticks out from behind, the gear after it and shows on its body.
 */
export const clockworkDove = mix(
  200,
  180,
  line('M104 110L140 150', C.amber, 12),
  oval(130, 162, 17, 17, 'none', { stroke: C.amber, 'stroke-width': 9 }),
  oval(160, 138, 17, 17, 'none', { stroke: C.amber, 'stroke-width': 9 }),
  [e('dove'), 100, 90, 170],
  [e('gear'), 92, 106, 62],
);
/** There is room below for her whom they hold: she means them, too. */
export const wires = mix(
  440,
  400,
  line('M220 0V50M110 200L220 84L330 200', C.white, 7),
  oval(220, 66, 30, 30, C.silver),
  oval(220, 66, 10, 10, C.ink),
);

/**
 * Places eight items around the ring: 0.785 is about an eighth of a full turn in radians. Item 0
 * comes to 222 by 130, item 2 to about 130 by 222. Their centre is 10 above that of the ring.
 * `foot` is added last and so lies in front of the stand.
 */
const hoop = (around: (x: number, y: number, i: number) => string, foot = ''): Art =>
  art(
    260,
    400,
    line('M130 230V386M80 390H180', C.silver, 14) +
      oval(130, 140, 88, 88, 'none', { stroke: C.amber, 'stroke-width': 14 }) +
      many(8, (i) => around(130 + Math.cos(i * 0.785) * 92, 130 + Math.sin(i * 0.785) * 92, i)) +
      foot,
  );
export const fireHoop = hoop((x, y) => put(e('fire'), x, y, 66));
/**
 * Odd strips are red and even ones orange. The fan stands at 300, below the ring's lower edge at
 * 228, and shows what makes the strips flutter.
 */
export const ribbonHoop = hoop(
  (x, y, i) =>
    rect(x - 29, y - 32, 58, 66, i % 2 ? C.red : C.orange, 4) +
    line(`M${x - 14} ${y - 32}v30M${x + 14} ${y - 32}v30`, dark(0.25), 4) +
    rect(x - 20, y + 18, 40, 16, C.butter),
  put(fan(), 130, 300, 104),
);

/**
 * The legs start at 170, just above the lower edge of the box at 180, and are drawn first so that
 * the box hides their ends.
 */
const chest = (inside: string): Art =>
  art(340, 270, line('M40 170L90 262M300 170L250 262', C.silver, 14) + rect(0, 30, 340, 150, C.jade, 12) + inside);
/**
 * The cut runs down the middle of the 340, at 170, with a star 86 to either side of it.
 */
export const sawnBox = chest(
  line('M170 30V180', DARK, 8) +
    put(e('star'), 84, 106, 84) +
    put(e('star'), 256, 106, 84) +
    put(e('carpentry-saw'), 186, 40, 120, -30),
);
/**
 * The opening is set in by 12 all round, so the box keeps a rim of its own green. She is drawn
 * with thick strokes folded into the left half, which leaves the right for her snacks.
 */
export const curledUp = chest(
  rect(12, 42, 316, 126, '#14503f', 8) +
    line('M14 120H70', C.rose, 62) +
    line('M70 130L116 70L146 148', C.skin, 26) +
    line('M146 152h14', C.red, 22) +
    put(e('bubble-tea'), 214, 116, 90) +
    put(e('popcorn'), 286, 116, 84),
);
/**
 * The doll is drawn much larger than the 190 square and centred near its lower edge, so cropping
 * leaves little but her head.
 */
export const sawnHead = cropped(mix(190, 190, [doll('woman', { hair: 'bob', mood: 'bored' }), 95, 182, 300]));
/**
 * In the same 190 square as the head, for the other end of the box. The price tag comes last, over
 * the string that ties it on.
 */
export const woodenFeet = mix(
  190,
  190,
  line('M0 80H70M0 122H80', '#d9a866', 30),
  path('M62 96V30q30-14 36 20v46zM76 138V72q30-14 36 20v46z', C.red),
  oval(34, 80, 7, 7, C.walnut) + oval(40, 122, 7, 7, C.walnut),
  line('M96 132L120 146', C.white, 4),
  [paper('9.9', 92, 56, { color: C.red }), 138, 158, 96, 12],
);

/**
 * `below` is drawn before the amber table top, which therefore covers the upper edge of whatever
 * is put there.
 */
const stand3 = (below: string): Art =>
  mix(
    300,
    380,
    [e('top-hat'), 150, 98, 190, 180],
    path('M20 150H280L296 380H4z', C.violet),
    below,
    rect(10, 144, 280, 26, C.amber, 10),
  );
export const hatTable = stand3(put(e('crescent-moon'), 150, 270, 110));
/**
 * A dark opening takes the place of the moon, with three rabbits at 70, 150 and 230 and their
 * notice above them.
 */
export const rabbits = stand3(
  path('M34 176H266L278 372H22z', DARK) +
    many(3, (i) => put(e('rabbit-face'), 70 + i * 80, 322, 92)) +
    fit(word('排队上岗', { font: 'text', color: C.white }), 150, 226, 210, 60),
);

// Those who are not meant to be seen
export const shill = mix(
  400,
  270,
  [
    seated(doll('uncle', { mood: 'greedy', wear: 'jacket', arms: ['down', 'raise'], on: ['sunglasses'] }), ROW),
    120,
    135,
  ],
  [sign('代鼓掌\n每场五十', C.paper, { color: C.wine, font: 'text' }), 306, 150, 176, 6],
);
/**
 * The rope is drawn in two parts: the upper one passes behind him, while the loose end hangs in
 * front.
 */
export const stagehand = mix(
  240,
  420,
  line('M120 0V300', C.butter, 9),
  stand(doll('uncle', { wear: 'overalls', hat: 'helmet', arms: ['hold', 'hold'], mood: 'hot' }), 120, 420, 240),
  line('M120 300q30 60-10 116', C.butter, 9),
);
/**
 * Made from the conjurer, so the likeness survives a change of his looks. `h` has to follow the
 * spread, or ROW's 270 would replace the 330.
 */
export const twin = seated(conjurer.as({ arms: ['hold', 'mouth'], holds: { left: 'bowl' }, mood: 'chew1' }), {
  ...ROW,
  h: 330,
});
/**
 * Has the conjurer's own size and centre, so it can take his place without a jump. The paper hangs
 * 76 below the neck joint and moves with it if his build changes.
 */
export const cribSheet = mix(
  conjurer.w,
  conjurer.h,
  [conjurer.as({ facing: 'back' }), conjurer.w / 2, conjurer.h / 2],
  [paper('魔术\n入门', 110, 120, { color: C.wine }), 150, conjurer.joints.neck[1] + 76, 110, -6],
);

/**
 * The tent in small: roof strips fanning out from one point and alternating in colour as they do
 * there, with the real conjurer and hat table standing on a strip of sand.
 */
export const cover = photo(
  '#4b3585',
  many(5, (i) => path(`M150-80L${i * 60} 36q30 30 60 0z`, i % 2 ? C.paper : '#e5484d')),
  oval(150, 240, 150, 34, '#eec27f'),
  stand(conjurer, 120, 246, 130),
  stand(hatTable, 234, 244, 84),
);
