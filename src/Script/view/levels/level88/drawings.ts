/*
 * Draws the tattoo parlour: the brick room, its neon sign, the nervous tattooist and the big man's
 * back. Shapes are painted in the order they are written, so later ones cover earlier ones. In the
 * wall, odd rows shift their joints by 70, half of the 140 between joints, and the floor at 1540
 * hides the end of the last row. The back is built around x 390, and its middle stays plain for
 * the characters that prefab.ts lays over it.
 */
import {
  type Art,
  art,
  C,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

export const tattooist = doll('man', {
  hair: 'mohawk',
  on: ['goatee'],
  wear: 'apron',
  colors: [C.night],
  mood: 'nervous',
});

const sample = (motif: Art, x: number, y: number, turn: number): string =>
  put(
    mix(120, 140, rect(0, 0, 120, 140, C.paper, 6) + oval(60, 10, 6, 6, C.red), [motif, 60, 76, 92]),
    x,
    y,
    110,
    turn,
  );
/**
 * The frame is inset by 3 because its stroke is 6 wide and is centred on the edge: 3 + 514 + 3
 * fills the 520 exactly.
 */
export const neon = mix(520, 110, rect(3, 3, 514, 104, '#162a31', 26, { stroke: '#54f0d8', 'stroke-width': 6 }), [
  word('没文化刺青', { size: 76, color: '#ffe3f1', edge: [C.rose, 8] }),
  260,
  56,
]);
/** Brick and the samples. */
export const parlour = mix(
  1100,
  1700,
  rect(0, 0, 1100, 1700, '#23424a'),
  line(
    many(26, (r) => `M0 ${r * 60}h1100${many(8, (i) => `M${i * 140 + (r % 2) * 70} ${r * 60}v60`)}`),
    '#1a343b',
    5,
  ),
  sample(e('dragon-face'), 240, 520, -6) + sample(e('tiger-face'), 362, 494, 4),
  rect(0, 1540, 1100, 160, '#16262c'),
);

/**
 * The spine in the back repeats SHADE as rgba 229,169,126 at 0.3 opacity, so a new SHADE has to be
 * changed there as well.
 */
const [SKIN, SHADE] = ['#f7c9a3', '#e5a97e'];
/**
 * Drawn in the coordinates of the whole 780 by 1160 back, so that both arms can be placed at its
 * centre, 390, 580. They go in before the torso, which covers the shoulder joints.
 */
const arm =
  path('M150 270Q20 270 6 420L0 640Q0 700 40 740L150 900L200 830L104 680L130 480z', SHADE) +
  put(e('dragon'), 62, 440, 96) +
  line('M14 620q20-20 36 0t36 0M12 650q20-20 36 0t36 0', '#2d5f86', 6);
/** The big man from behind, on a stool that is too small. */
export const back = mix(
  780,
  1160,
  line('M290 1060L260 1160M490 1060L520 1160', C.silver, 20) + rect(250, 1042, 280, 40, C.red, 20),
  [art(780, 1160, arm), 390, 580],
  [art(780, 1160, arm), 390, 580, 780, 0, true],
  path(
    'M290 190Q240 240 130 262Q70 290 86 480Q70 760 104 930H676Q710 760 694 480Q710 290 650 262Q540 240 490 190z',
    SKIN,
  ),
  line('M390 300V880', 'rgba(229,169,126,0.3)', 8),
  oval(270, 128, 22, 32, SHADE) + oval(510, 128, 22, 32, SHADE) + oval(390, 116, 118, 114, SKIN),
  line('M330 168q60 22 120 0M322 196q68 22 136 0', SHADE, 7) + line('M330 46q24-22 56-24', light(0.6), 10),
  many(13, (i) =>
    oval(276 + i * 19, 246 - (i - 6) ** 2 * 1.1, 13, 11, C.yellow, { stroke: '#c9821a', 'stroke-width': 3 }),
  ),
  path('M100 910H680Q700 1062 600 1062H180Q80 1062 100 910', C.navy) + rect(96, 896, 588, 36, C.wine, 12),
  [word('本命年', { size: 28, color: C.yellow }), 390, 914],
);

export const cover = photo(
  '#23424a',
  [back, 110, 176, 190],
  [e('red-question-mark'), 110, 170, 70],
  [tattooist, 232, 190, 130],
);
