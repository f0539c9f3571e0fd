import { type Art, art, C, emoji, fit, light, line, many, mix, oval, rect, word } from '#art/kit/index.ts';

/** The props, as they lie in the picture and on their buttons. */
export const PROPS = {
  放大镜: emoji('magnifying-glass-tilted-left'),
  照相机: emoji('camera'),
  镜子: mix(
    120,
    120,
    line('M60 80V114', C.oak, 14),
    oval(60, 44, 36, 42, C.amber),
    oval(60, 44, 27, 33, '#cfeeff'),
    line('M46 46L64 24M54 58L74 34', C.white, 5),
  ),
} satisfies Record<string, Art>;
export type PropName = keyof typeof PROPS;

/** One colour, to be stretched over a whole picture. */
export const tint = (color: string): Art => art(30, 36, rect(0, 0, 30, 36, color));

const corner = (x: number, y: number, dx: number, dy: number): string => `M${x + dx * 130} ${y}H${x}V${y + dy * 130}`;
/** What a camera draws over its picture. */
export const viewfinder = art(
  1440,
  1740,
  line(
    corner(30, 30, 1, 1) + corner(1410, 30, -1, 1) + corner(30, 1710, 1, -1) + corner(1410, 1710, -1, -1),
    C.white,
    12,
  ) + oval(720, 60, 20, 20, C.red),
);

const gilt = (color: string, width: number): string =>
  rect(0, 0, 1500, 1800, 'none', 190, { stroke: color, 'stroke-width': width });
/** The rim of a mirror as large as the picture, and the gleam on it. */
export const mirrorRim = art(
  1500,
  1800,
  line('M90 420L420 90M90 560L560 90M1080 1710L1410 1380', light(0.22), 44) +
    rect(0, 0, 1500, 1800, 'none', 0, { stroke: C.oak, 'stroke-width': 116 }) +
    gilt(C.amber, 100) +
    many(8, (i) => oval(i % 2 ? 1470 : 30, 300 + Math.floor(i / 2) * 400, 13, 22, C.wine)),
);

/** The frame's window is so wide, in a box of 420. */
export const FRAME_WINDOW = 300;
/** A reading glass with a stub of a handle. */
export const lensFrame = art(
  420,
  420,
  line('M326 326L394 394', C.walnut, 46) +
    oval(210, 210, 162, 162, 'none', { stroke: C.oak, 'stroke-width': 30 }) +
    oval(210, 210, 162, 162, 'none', { stroke: C.amber, 'stroke-width': 16 }) +
    line('M96 160Q116 112 166 94', light(0.8), 12),
);

/** A ring in a view's colour, for the answer picture. */
export const ringAround = (x: number, y: number, w: number, h: number, color: string): string =>
  [[C.white, 30] as const, [color, 18] as const]
    .map(([stroke, width]) => oval(x, y, w * 0.56, h * 0.56, 'none', { stroke, 'stroke-width': width }))
    .join('');

/** The answer picture: the ringed scene, and beside it what each colour asks for. */
export function answerSheet(scene: Art, steps: readonly (readonly [color: string, words: string])[]): Art {
  const row = 470 / steps.length;
  const legend = steps.map(
    ([color, words], i) =>
      rect(398, i * row + 3, 158, row - 6, color, 14) +
      fit(word(words, { font: 'text', color: C.white, gap: 0.15 }), 477, (i + 0.5) * row, 136, row - 26),
  );
  return mix(556, 470, fit(scene, 196, 235, 392, 470), ...legend);
}
