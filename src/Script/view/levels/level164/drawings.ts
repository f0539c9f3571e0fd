/*
 * Draws a winter street with a huge peeled sweet potato above an oven, the seller, the sold-out
 * board and the cover. The potato and the oven are made once and set both in the street and on the
 * cover.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  glow,
  land,
  line,
  mix,
  move,
  PHONE,
  path,
  photo,
  rect,
  snow,
  steam,
  word,
  written,
} from '#art/kit/index.ts';

// ---- A baked sweet potato, peeled, on an oil drum in a winter street
const ROOT = 'M360 6Q560 10 660 170Q720 330 690 520Q640 740 360 760Q80 740 30 520Q0 330 60 170Q160 10 360 6z';
/**
 * The one outline is laid three times, each copy smaller: at 0.94 the width is about 677, so a
 * shift of 22 keeps it centred in 720, and at 0.86 it is 619 with a shift of 50. The jagged peel
 * comes last, to cover the lower flesh.
 */
const potato = art(
  720,
  780,
  path(ROOT, '#8e3a63') +
    move(path(ROOT, '#ffb52e'), 22, 10, 0.94) +
    move(path(ROOT, '#ffd766'), 50, 30, 0.86) +
    path(
      'M14 520L90 640L130 620L200 700L280 676L360 716L450 680L520 704L590 620L630 640L706 520Q680 770 360 778Q40 770 14 520z',
      '#8e3a63',
    ) +
    line('M150 700l30 16M330 748h50M540 722l30-18', dark(0.3), 7),
);
const oven = mix(
  460,
  260,
  rect(20, 20, 420, 240, '#5e6b80', 10),
  rect(0, 0, 460, 36, '#3b4458', 16),
  line('M20 90H440', dark(0.25), 8),
  rect(160, 104, 140, 90, C.night, 14),
  [e('fire'), 230, 150, 84],
);
/**
 * Parts are painted in order, so the potato has to come after the oven and the steam. Its middle
 * is 812 - 640 = 172 above the centre, close to the 185 at which the prefab writes the character;
 * move the two together.
 */
export const place = mix(
  750,
  1624,
  [land({ ...PHONE, edge: 1040, sky: '#2f3b73', ground: '#dfe8fb', floor: 'snow', far: 'city', clouds: 0 }), 375, 812],
  glow(375, 620, 520),
  [snow(1000, 1750), 375, 812],
  [steam(), 66, 390, 100, -14],
  [steam(), 684, 390, 100, 14],
  [oven, 390, 1100, 440],
  [potato, 375, 640],
);
export const seller = doll('uncle', { wear: 'padded', colors: [C.green], hat: 'beanie', on: ['stubble'] });
export const soldOut = mix(
  460,
  340,
  line('M90 110L230 12L370 110', C.butter, 10),
  rect(10, 100, 440, 230, C.oak, 24),
  rect(28, 118, 404, 194, C.paper, 14),
  [word('卖光啦', { font: 'brush', size: 120, color: C.red }), 230, 215],
);

export const cover = photo(
  '#2f3b73',
  [snow(750, 820), 150, 165, 300],
  [oven, 150, 232, 150],
  [potato, 150, 120, 170],
  [written('薯', '#6b2148'), 150, 116, 130],
);
