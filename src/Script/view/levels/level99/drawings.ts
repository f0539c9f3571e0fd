/*
 * Draws the mountain scene, the stone in two halves, and the king and staff that go behind it.
 * Both halves come from one finished stone and one crack line, so shading and edges match when
 * they lie together.
 */
import {
  art,
  bush,
  C,
  clip,
  cut,
  dark,
  emoji as e,
  land,
  light,
  line,
  mix,
  oval,
  PHONE,
  path,
  photo,
  rect,
  stand,
  tree,
  written,
} from '#art/kit/index.ts';

// ---- The mountain of flowers and fruit, with its waterfall
const fall = mix(
  260,
  620,
  rect(20, 0, 220, 600, '#bfe9ff', 60),
  line('M60 30V560M110 10V590M160 30V570M205 10V560', C.white, 12),
  oval(130, 596, 128, 26, C.white),
);
/** The stone stands on it, and the water comes out from under the stone. */
const ledge = mix(
  700,
  340,
  path('M0 340Q20 60 90 30Q110 0 160 0H540Q590 0 610 30Q680 60 700 340z', '#a3bfae'),
  path('M40 340Q60 110 130 70Q90 200 110 340z', light(0.3)),
  [fall, 350, 190, 120],
  rect(96, 0, 508, 24, '#86c456', 12),
);
/**
 * The pale wash comes last and softens the whole scene, leaving the characters in front easier to
 * read.
 */
export const mountain = mix(
  750,
  1624,
  [land({ ...PHONE, edge: 980, far: 'mountains', clouds: 4 }), 375, 812],
  stand(tree(C.leaf, C.pink), 40, 1050, 270),
  stand(tree(C.green, C.pink), 716, 1040, 250),
  [ledge, 375, 890],
  ...[10, 130, 262, 470, 606, 736].map((x, i) =>
    stand(bush(i % 2 ? '#a6d96c' : C.leaf, null), x, 1084 + (i % 3) * 6, 130),
  ),
  rect(-130, -70, 1010, 1764, light(0.15)),
);

// ---- The stone, in two halves along its crack
export const STONE = [600, 430] as const;
/**
 * Runs from y -10 to 440, past both edges of the 430 high stone, so the split is complete.
 */
const CRACK = 'M300-10L286 70L318 130L280 210L316 290L290 360L304 440';
/**
 * Serves as the stone's base colour and again as the clip for its shading, which therefore cannot
 * spill over the outline.
 */
const shape = path(
  'M40 400Q-20 260 60 150Q120 30 270 14Q440-10 520 110Q620 220 576 380Q570 424 500 424H100Q50 424 40 400z',
  '#b9b5c6',
);
const stone =
  shape +
  clip(
    shape,
    path('M0 430V330Q300 400 600 300V430z', dark(0.14)) +
      path('M90 190Q140 80 260 60Q170 120 130 230z', light(0.4)) +
      oval(470, 300, 34, 18, dark(0.1)) +
      oval(110, 330, 26, 14, dark(0.1)),
  );
/**
 * Closing the crack through x -10 encloses everything left of it. This half keeps that area and
 * rightHalf cuts away the same one, so no gap or overlap arises.
 */
export const leftHalf = art(...STONE, clip(path(`${CRACK}H-10V-10z`, '#000'), stone));
export const rightHalf = art(...STONE, cut(path(`${CRACK}H-10V-10z`, '#000'), stone));
export const king = mix(
  220,
  230,
  [e('monkey-face'), 110, 130, 190],
  line('M34 96Q110 58 186 96', C.yellow, 17),
  line('M34 96Q110 58 186 96', C.amber, 5),
  oval(110, 77, 14, 14, C.red),
);
export const staff = art(
  50,
  400,
  rect(8, 0, 34, 400, C.red, 10) +
    rect(4, 0, 42, 64, C.yellow, 10) +
    rect(4, 336, 42, 64, C.yellow, 10) +
    rect(14, 70, 8, 260, light(0.35), 4),
);

export const cover = photo(
  C.mint,
  [mix(600, 430, stone), 150, 140, 230],
  [written('石', '#5b5470'), 150, 134, 130],
  [e('peach'), 246, 206, 56],
);
