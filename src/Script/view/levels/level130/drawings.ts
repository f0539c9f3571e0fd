/*
 * Draws the room with the big vinegar jar, the people around it and the supper that ends the
 * level. The square of paper on the jar is the playing field: the prefab writes the large
 * character over it, so the jar's position and the prefab's numbers depend on each other.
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
  oval,
  PHONE,
  path,
  photo,
  rect,
  room,
  stand,
  written,
} from '#art/kit/index.ts';

// ---- The vinegar jar of the house, and the husband who kneels beside it
const BODY = 'M210 70H530Q730 130 736 400Q730 680 580 780H160Q10 680 4 400Q10 130 210 70z';
/**
 * The outline serves both as the fill and as the clip, which keeps glaze and shadow within the
 * jar. The paper's centre is (370, 418), 23 below the centre of the drawing.
 */
const vinegar = art(
  740,
  790,
  path(BODY, '#7a4630') +
    clip(
      path(BODY, '#000'),
      path('M0 0H740V190q-60 60-120 0t-130 10t-130 0t-120 0t-120 10t-120-20z', '#54301f') +
        path('M640 200Q720 500 540 790H740V200z', dark(0.2)),
    ) +
    line('M50 330Q56 240 110 190', light(0.35), 16) +
    path('M220 20Q370-20 520 20L560 100L490 84L440 112L370 88L300 112L250 84L180 100z', C.red) +
    line('M214 56H526', C.amber, 12) +
    rect(92, 140, 556, 556, C.red, 20) +
    rect(106, 154, 528, 528, '#fff1d0', 12),
);
/** A washboard, seen from above. */
const board = art(
  200,
  84,
  path('M22 0H178L200 72V84H0V72z', C.walnut) +
    path('M22 0H178L200 74H0z', C.oak) +
    line(
      many(6, (i) => `M${24 - i * 3} ${10 + i * 11}H${176 + i * 3}`),
      C.wood,
      5,
    ),
);
/**
 * Both hands are at his ears, and he kneels because the scene puts him on the washboard.
 */
const husband = doll('man', {
  wear: 'checked',
  on: ['glasses'],
  posture: 'kneel',
  arms: ['ear', 'ear'],
  mood: 'wronged',
});
const fumes = art(
  120,
  130,
  line('M20 120q-24-30 0-56t0-56M60 126q-24-30 0-56t0-56M100 120q-24-30 0-56t0-56', '#c9e265', 10),
);
/**
 * The jar keeps its own size and is centred on (375, 604), so its paper is centred on (375, 627).
 * Counted from the middle of the 1624 high canvas that is 812 - 627 = 185 upwards, the height the
 * prefab gives the character. The board is placed before the husband and he stands 28 higher, so
 * that he rests on it.
 */
export const place = mix(
  750,
  1624,
  [
    room({
      ...PHONE,
      edge: 900,
      wall: '#8f9a7a',
      paper: 'stone',
      ground: '#a58f7a',
      floor: 'slabs',
      ceiling: 'beams',
    }),
    375,
    812,
  ],
  [fumes, 100, 280, 100, -16],
  [fumes, 650, 280, 100, 16],
  oval(375, 1000, 300, 34, dark(0.2)),
  [vinegar, 375, 604],
  stand(e('lemon'), 250, 1046, 70),
  stand(e('lemon'), 330, 1060, 60, 50),
  stand(board, 638, 1190, 200),
  stand(husband, 638, 1162, 190),
);
export const wife = doll('woman', { hair: 'wavy', wear: 'qipao', arms: ['cross', 'cross'] });
/**
 * The third dumpling is painted last and higher up, so it lies on the other two.
 */
export const supper = mix(
  520,
  360,
  oval(260, 270, 250, 80, C.white),
  oval(260, 262, 200, 54, C.sky),
  [e('dumpling'), 160, 220, 190],
  [e('dumpling'), 360, 220, 190],
  [e('dumpling'), 260, 170, 190],
  [e('two-hearts'), 430, 70, 130],
);

/**
 * The character stands 5 below the jar's centre, the same 23 scaled down to a width of 166.
 */
export const cover = photo(
  '#8f9a7a',
  [fumes, 200, 44, 44],
  [vinegar, 190, 150, 166],
  [written('醋'), 190, 155, 112],
  stand(wife.as({ mood: 'sulky' }), 64, 270, 104),
);
