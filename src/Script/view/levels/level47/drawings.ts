/*
 * Draws the fortune teller's place under a bridge, the teller himself, his table cloth, the red
 * thread and the emblem that spins at the end. The emblem is split into three separate pictures so
 * that each can turn at its own speed; they share one canvas size and one centre, which keeps them
 * concentric when stacked.
 */
import {
  art,
  C,
  car,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  put,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

// ---- Under the bridge
const [WIDE, HIGH] = [1100, 1900];
const street = land({
  w: WIDE,
  h: HIGH,
  edge: 900,
  far: 'city',
  sky: '#ffd9b0',
  floor: 'slabs',
  ground: '#d8c4c0',
  clouds: 3,
});
/**
 * The rail posts end at y 444, 4 units inside the deck that starts at 440, so no gap shows between
 * them. The two piers start at 570, where the deck ends.
 */
const bridge =
  rect(0, 440, WIDE, 130, '#8b88a6') +
  rect(0, 440, WIDE, 22, light(0.3)) +
  rect(0, 400, WIDE, 12, '#6f6c8c') +
  many(24, (i) => rect(i * 48 + 10, 400, 8, 44, '#6f6c8c')) +
  many(
    2,
    (i) => rect(190 + i * 640, 570, 84, 350, '#a3a0ba') + rect(190 + i * 640, 570, 84, 24, 'rgba(50,27,65,0.16)'),
  );
export const underpass = mix(
  WIDE,
  HIGH,
  [street, WIDE / 2, HIGH / 2],
  stand(car(C.blue), 862, 412, 120), // to the right of the title
  bridge,
);
/**
 * Eleven scallops of 100 units make up the 1100 of WIDE, so a new width needs a new number of them
 * for the yellow hem to reach the right edge.
 */
export const cloth = art(
  WIDE,
  680,
  rect(0, 0, WIDE, 680, '#c9252d') +
    rect(0, 0, WIDE, 24, light(0.25)) +
    // Where neither a screen's edge nor a card cuts them.
    many(14, (i) => put(word('囍', { size: 66, color: light(0.13) }), 130 + (i % 7) * 140, i < 7 ? 64 : 390)) +
    path(`M0 576${many(11, () => 'q50 60 100 0')}V680H0z`, C.yellow) +
    put(word('月老驻天桥办事处', { font: 'brush', size: 62, color: C.yellow }), WIDE / 2, 500),
);

export const halfGod = doll('man', {
  hair: 'topknot',
  hat: 'taoist',
  on: ['sunglasses', 'wisps'],
  wear: 'taoist',
  arms: ['chin', 'show'],
  holds: { right: 'paperFan' },
  mood: 'proud',
});

// ---- The emblem
const TRIGRAMS = [7, 3, 5, 1, 0, 4, 2, 6];
/**
 * Bit 0 is the bar farthest from the centre; a set bit gives a whole bar, a clear one two halves
 * with a gap of 6. For 3 the two outer bars are whole and the inner one is broken.
 */
const trigram = (bits: number) =>
  many(3, (i) =>
    (bits >> i) & 1
      ? rect(-22, -118 + i * 13, 44, 8, C.ink)
      : rect(-22, -118 + i * 13, 19, 8, C.ink) + rect(3, -118 + i * 13, 19, 8, C.ink),
  );
/**
 * The inside is drawn around 0, 0 and then moved to the middle of the canvas, so callers can
 * rotate their parts about the origin.
 */
const ring = (r: number, color: string, inside: string) =>
  art(260, 260, `${oval(130, 130, r, r, color)}<g transform="translate(130 130)">${inside}</g>`);
export const outer = ring(
  128,
  C.yellow,
  many(8, (i) => `<g transform="rotate(${i * 45})">${trigram(TRIGRAMS[i] ?? 0)}</g>`),
);
/**
 * The extra 22 degrees, about half of the 45 degree step, put the dots between the trigrams. At
 * radius 72 they lie in the band that fish, with radius 62, leaves free.
 */
export const knots = ring(
  84,
  C.red,
  many(8, (i) => `<g transform="rotate(${i * 45 + 22})">${oval(0, -72, 6, 6, C.yellow)}</g>`),
);
/**
 * The ink half loses a small circle at the top and gains one at the bottom, so the ink eye lies on
 * white and the white eye on ink.
 */
export const fish = ring(
  62,
  C.white,
  path('M0-62A62 62 0 0 1 0 62A31 31 0 0 1 0 0A31 31 0 0 0 0-62', C.ink) +
    oval(0, -31, 9, 9, C.ink) +
    oval(0, 31, 9, 9, C.white),
);
/**
 * The hearts are 56 wide and centred near the ends of the line, so they cover both tips.
 */
export const thread = art(
  720,
  220,
  line('M6 40Q120 190 250 110T470 110T714 40', C.red, 9) +
    put(e('red-heart'), 30, 44, 56) +
    put(e('red-heart'), 690, 44, 56),
);
