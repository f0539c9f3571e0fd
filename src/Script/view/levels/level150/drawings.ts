import {
  art,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  faceOf,
  line,
  mix,
  oval,
  type Part,
  PHONE,
  photo,
  rect,
  room,
  silhouette,
  written,
} from '#art/kit/index.ts';

// ---- A sugar painter's stall from above: the marble slab, his pot, and the wheel that says what one gets
const SUGAR = '#e8962a';
const slab = art(
  690,
  690,
  rect(6, 14, 684, 676, dark(0.25), 30) +
    rect(0, 0, 684, 676, '#f7f4f0', 30) +
    line('M20 150q120 30 170-40t150-90M420 660q30-110 130-130t120-110M30 520q70-10 100 60', '#e4dfdc', 6) +
    line('M40 60q30-40 50 0t-24 24M640 620q-30 40-50 0t24-24', SUGAR, 6) +
    oval(620, 60, 9, 9, SUGAR) +
    oval(644, 84, 5, 5, SUGAR),
);
export const pot = art(
  260,
  180,
  line('M150 90H250', C.walnut, 22) +
    oval(90, 90, 88, 88, '#b8682f') +
    oval(90, 90, 72, 72, SUGAR) +
    line('M60 90q10-34 44-22t0 44', '#ffd27a', 8),
);
export const wheel = centred(
  240,
  240,
  oval(0, 0, 118, 118, C.amber),
  oval(0, 0, 106, 106, C.paper),
  ...(['dragon', 'rooster', 'fish', 'rabbit', 'peach', 'mouse'] as const).map(
    (name, i): Part => [e(name), Math.cos(i * 1.047) * 70, Math.sin(i * 1.047) * 70, 54],
  ),
  line('M-16 24L22-36', C.red, 10),
  oval(0, 0, 12, 12, C.walnut),
);
const sweet = (name: 'butterfly') =>
  mix(120, 220, line('M60 80V214', C.butter, 7), [silhouette(e(name), SUGAR), 60, 60, 116]);
export const place = mix(
  750,
  1624,
  [room({ ...PHONE, edge: 1620, wall: '#96603f', paper: 'boards' }), 375, 812],
  [slab, 378, 632],
  line('M474 850L480 1060', C.butter, 12),
);
export const master = doll('grandpa', { on: ['wrinkles', 'goatee'], wear: 'apron' });
export const toothache = mix(
  400,
  400,
  [e('tooth'), 200, 210, 380],
  [faceOf('cry'), 200, 180, 220],
  [e('lollipop'), 340, 300, 130],
);

export const cover = photo(
  '#96603f',
  [slab, 140, 128, 190, -5],
  [written('糖', '#d9780f'), 140, 126, 150, -5],
  [sweet('butterfly'), 252, 170, 64, 14],
);
