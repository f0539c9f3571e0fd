/*
 * Draws the steamer, the crab and the smaller pictures around them, and joins them into the
 * level's backdrop and its cover. In a mix, later entries lie over earlier ones, so the steamer
 * comes before the crab.
 */
import {
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  flip,
  line,
  many,
  mix,
  oval,
  PHONE,
  path,
  photo,
  rect,
  room,
  written,
} from '#art/kit/index.ts';

// ---- A steamer from above, and the crab that fills it
const SHELL = '#f2682c';
const side =
  line('M130 330L30 300L-10 350M110 440L16 440L-14 510M130 560L40 590L24 670M190 660L110 730L120 800', SHELL, 34) +
  line('M220 190L130 130', SHELL, 46) +
  path('M120 230Q10 220 30 100L86 154L100 76Q190 140 120 230z', '#e04a1e');
/**
 * The mirrored half keeps the full 750 by 820 canvas, so its claw and legs land at matching
 * distances on the right. The shell follows both halves and hides the inner ends of the legs.
 */
const crab = art(
  750,
  820,
  side +
    flip(art(750, 820, side)).svg +
    rect(50, 112, 650, 656, SHELL, 190) +
    rect(68, 128, 614, 620, '#ffd0a0', 176) +
    [290, 460].map((x) => oval(x, 146, 26, 26, C.white) + oval(x + 4, 150, 12, 12, C.ink)).join(''),
);
/**
 * Slats start at y 70 and step by 52 to 850; the clip trims them to the basket's round floor. The
 * green disc is translucent, so they show through it.
 */
const steamer = art(
  900,
  900,
  oval(450, 462, 446, 438, dark(0.2)) +
    oval(450, 450, 440, 440, '#d9a55b') +
    oval(450, 450, 416, 416, '#b9823f') +
    oval(450, 450, 400, 400, '#ecc98a') +
    clip(
      oval(450, 450, 400, 400, '#000'),
      line(
        many(16, (i) => `M0 ${70 + i * 52}H900`),
        dark(0.12),
        8,
      ) + oval(450, 450, 384, 384, '#7fb45a', { opacity: 0.8 }),
    ),
);
export const dip = art(
  140,
  140,
  oval(70, 70, 68, 68, C.white) +
    oval(70, 70, 50, 50, C.walnut) +
    line('M50 60l30 8M60 84l28-12M74 48l14 14', C.yellow, 6),
);
export const place = mix(
  750,
  1624,
  [room({ ...PHONE, edge: 1620, wall: '#7fb8a8', paper: 'checks' }), 375, 812],
  [steamer, 375, 625, 880],
  [crab, 375, 597],
);
export const cook = doll('uncle', { wear: 'chef', hat: ['headband', C.red], on: ['moustache'] });
export const leftovers = mix(
  520,
  420,
  oval(260, 220, 250, 190, C.white),
  oval(260, 220, 200, 146, '#dff1fb'),
  [e('chopsticks'), 290, 226, 250],
  [e('sparkles'), 130, 150, 90],
  [e('sparkles'), 440, 90, 120],
);

export const cover = photo(
  '#7fb8a8',
  [steamer, 150, 131, 236],
  [crab, 150, 126, 176],
  [written('蟹', '#7a1f1a'), 150, 133, 124],
);
