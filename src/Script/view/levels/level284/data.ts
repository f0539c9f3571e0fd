import type { Adventure } from '#script/view/kinds/Adventure/Adventure.ts';

/** Every line by the name of its sound. */
export const lines = {
  我好怕能带我离开嘛: ['woman', '我好怕能带我离开嘛？'],
  你该吃药了: ['man', '你该吃药了。'],
  你是不是开错门了: ['ghost', '你是不是开错门了？'],
} as const;
export type Line = keyof typeof lines;
export type Story = Adventure<Line>;

/** What opens the iron door. */
export const CODE = '736081';
/** The state of a cell without a digit. */
export const BLANK = 99;
/** The digit at that place of the code. */
export const digitAt = (place: number): number => Number(CODE[place]);
