/** Chalks for lines and cells, one for each answer. */
export const CHALKS = [
  'b4a4f1', 'f5e9a3', 'aac9f2', 'f3c29a', 'aae6f2', 'f3918e', 'ffd2d2', 'e8986a', 'ffb3cc', 'c8d3f0', 'a8e57c', 'acf2d0',
  '96abf3', 'e7a9f1',
] as const; // biome-ignore format: a table

/** The colour of a chalk; blue for whatever is not six digits. */
export const colorHex2Rgb = (hex = ''): number => (hex.length === 6 ? Number.parseInt(hex, 16) : 0x4b9ae4);
