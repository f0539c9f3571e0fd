/**
 * How characters are written: every stroke as the points that a pen goes through, in the order of writing. A character is a
 * square of 100 x 100, y down; "~" before a stroke makes it a curve.
 */
export type Skeleton = readonly string[];

/** A part at another place and size: its left upper corner, width and height. */
const put = (part: Skeleton, x: number, y: number, w: number, h: number): string[] =>
  part.map((stroke) =>
    stroke.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, px, py) => `${x + (px * w) / 100} ${y + (py * h) / 100}`),
  );

// biome-ignore format: a table
const parts = {
  口: ['0 0 0 100', '0 0 100 0 100 100', '0 100 100 100'],
  日: ['0 0 0 100', '0 0 100 0 100 100', '0 50 100 50', '0 100 100 100'],
  十: ['0 42 100 42', '50 0 50 100'],
  工: ['12 0 88 0', '50 0 50 100', '0 100 100 100'],
  五: ['12 0 88 0', '46 0 32 100', '16 46 80 46 74 100', '0 100 100 100'],
  忄: ['~10 26 8 42 0 56', '~86 22 94 30 100 46', '50 0 50 100'],
  小: ['50 0 50 100 30 88', '~24 30 18 56 0 78', '~76 30 88 50 100 76'],
  孑: ['12 6 84 6 50 34', '~50 34 62 56 60 92 34 86', '0 66 100 46'],
  巾: ['0 26 0 82', '0 26 100 26 100 82 84 74', '50 0 50 100'],
  夕: ['~46 0 32 26 4 44', '36 20 92 20 ~84 60 50 88 10 100', '38 42 60 60'],
  穴: ['46 0 54 18', '8 24 4 62', '8 26 96 26 88 56', '~36 46 28 78 6 100', '~60 46 70 74 94 94'],
} satisfies Record<string, Skeleton>;

// biome-ignore format: a table
export const skeletons = {
  石: ['4 10 96 10', '~46 10 34 42 2 70', ...put(parts.口, 34, 48, 52, 46)],
  悟: [...put(parts.忄, 0, 2, 32, 96), ...put(parts.五, 42, 6, 58, 38), ...put(parts.口, 49, 62, 44, 34)],
  空: [...put(parts.穴, 2, 2, 96, 48), ...put(parts.工, 8, 62, 84, 34)],
  孙: [...put(parts.孑, 0, 6, 42, 88), ...put(parts.小, 44, 4, 56, 92)],
  百: ['4 8 96 8', '~54 8 48 22 38 32', ...put(parts.日, 20, 34, 60, 62)],
  叶: [...put(parts.口, 4, 24, 30, 42), ...put(parts.十, 44, 4, 54, 92)],
  窗: [...put(parts.穴, 2, 0, 96, 34), '~54 30 50 38 42 44', ...put(parts.口, 10, 46, 80, 52).slice(0, 2), ...put(parts.夕, 27, 54, 46, 34), '10 98 90 98'],
  帘: [...put(parts.穴, 2, 2, 96, 44), ...put(parts.巾, 14, 48, 72, 50)],
} satisfies Record<string, Skeleton>;
export type Written = keyof typeof skeletons;
