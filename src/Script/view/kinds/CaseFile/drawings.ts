/** What all cases are drawn with. */
import {
  type Art,
  art,
  badge,
  C,
  clip,
  Doll,
  dark,
  emoji,
  fit,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/** The size of a scene. */
export const [W, H] = [750, 1040];
/** A scene's backdrop; y goes down. */
export const scene = (...parts: (Part | string)[]): Art => mix(W, H, ...parts);

/** What something casts on the ground. */
export const shadow = (x: number, y: number, r: number): string => oval(x, y, r, r / 5, dark(0.18));

/** The picture on a card: people from the waist up, everything else whole. */
export function cardPicture(what: Art): Art {
  const ground = rect(0, 0, 220, 220, '#bcd7e6', 16) + oval(110, 110, 96, 96, light(0.35));
  if (!(what instanceof Doll)) return art(220, 220, ground + fit(what, 110, 110, 204, 204));
  return art(220, 220, ground + clip(rect(0, 0, 220, 220, '#000', 16), put(what, 110, what.h * 0.3 - 8, 180)));
}

/** Marks an object that has a card. */
export const marker = mix(40, 40, oval(20, 20, 20, 20, C.white), oval(20, 20, 17, 17, C.yellow), [
  emoji('magnifying-glass-tilted-left'),
  20,
  20,
  25,
]);

/** Stands for the introduction in the scene's corner. */
export const reminder = art(
  80,
  80,
  rect(0, 6, 80, 74, C.wood, 10) +
    rect(6, 14, 68, 60, C.paper, 6) +
    rect(24, 0, 32, 18, C.silver, 6) +
    letters('案情', 40, 46, 28, C.wine),
);

/** A sheet on its board, under a clip. */
export const clipboard = (board: string, sheet: string): Art =>
  art(
    680,
    940,
    rect(0, 20, 680, 920, board, 34) +
      rect(26, 62, 632, 858, dark(0.2), 12) +
      rect(22, 54, 636, 858, sheet, 12) +
      rect(250, 0, 180, 40, C.steel, 18) +
      rect(210, 26, 260, 46, C.silver, 14) +
      oval(340, 18, 10, 10, C.ink) +
      line('M60 166H620', '#e6cfae', 4),
  );

/** The tape that keeps the curious away. */
export const cordon = (w: number): Art =>
  art(
    w,
    34,
    rect(0, 0, w, 34, C.yellow) +
      many(
        Math.floor(w / 190),
        (i) =>
          letters('案发现场', 80 + i * 190, 17, 22) +
          many(2, (k) => path(`M${152 + i * 190 + k * 26} 0h13l-13 34h-13z`, C.ink)),
      ),
  );

/** The answer picture: each category with its card, and why. */
export function solved(rows: readonly (readonly [category: string, name: string, picture: Art, why: string])[]): Art {
  const h = 470 / rows.length;
  const row = ([category, name, picture, why]: (typeof rows)[number], i: number): string => {
    const y = i * h + h / 2;
    const heading = word(`${category}：${name}`, { font: 'text', size: 36, color: C.wine });
    const reason = word(why, { font: 'text', size: 25 });
    const wide = Math.min(reason.w, 376);
    return (
      rect(3, i * h + 4, 550, h - 8, C.white, 18) +
      fit(picture, 84, y, 130, h - 26) +
      fit(badge(`${i + 1}`), 26, i * h + 26, 44, 40) +
      put(heading, 166 + heading.w / 2, y - 26) +
      put(reason, 166 + wide / 2, y + 28, wide)
    );
  };
  return art(556, 470, rows.map(row).join(''));
}
