/** Small pieces that keep a clue legible under the glass, or in a crowded picture. */
import { type Art, C, cropped, type Doll, mix, put, sign, word } from '#art/kit/index.ts';

/** Somebody's head and shoulders, 220 by 250. */
export const bust = (who: Doll): Art => cropped(mix(220, 250, [who, 110, who.h / 2 - 40]));
/** A board that names what it hangs on. */
export const label = (text: string, color: string): Art => sign(text, color, { stick: false });
/** Bold print at that place of a drawing. */
export const says = (text: string, x: number, y: number, size: number, color: string = C.ink): string =>
  put(word(text, { size, color, font: 'text', weight: 1.5, gap: 0.3 }), x, y);
