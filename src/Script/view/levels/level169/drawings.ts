/*
 * Draws the chat's avatars, bubbles, wallpaper and piggy bank, then the cover and the answer
 * picture. The answer picture is computed from the chat and the table of faces, so an edited
 * message changes it without any work here. The rest is fixed and is placed by the prefab.
 */
import {
  type Art,
  art,
  C,
  clip,
  define,
  doll,
  emoji as e,
  light,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';
import { chat, faces } from './data.ts';

/**
 * The figure is put in at a size of 160, larger than the square of 110, so the clip is what crops
 * it and rounds the corners.
 */
const avatar = (who: Art, color: string): Art =>
  art(110, 110, clip(rect(0, 0, 110, 110, '#000', 22), rect(0, 0, 110, 110, color) + put(who, 55, 100, 160)));
export const borrower = avatar(doll('man', { hair: 'slick', mood: 'greedy', wear: 'jacket' }), C.yellow);
export const lender = avatar(doll('man', { hair: 'bowl', on: ['glasses'], mood: 'nervous' }), C.sky);

/** A bubble whose tail points to the left. */
export const balloon = (color: string): Art =>
  art(520, 270, rect(20, 0, 500, 270, color, 28) + path('M22 36L0 56L22 76z', color));
/** The chat's wallpaper: money with wings. */
export const wallpaper = art(
  240,
  240,
  rect(0, 0, 240, 240, '#dbe7f3') +
    `<g opacity="0.2">${put(e('money-with-wings'), 60, 60, 70, -14) + put(e('coin'), 180, 180, 50)}</g>`,
);
/** Keeps the money away from the piggy bank. */
const [fade, fading] = define(
  'radialGradient',
  [0.5, 1].map((at, i) => `<stop offset="${at}" stop-color="#dbe7f3" stop-opacity="${1 - i}"/>`).join(''),
);
/**
 * Solid up to half the radius, then fading to nothing at the rim. Its colour has to equal the
 * wallpaper's ground, or the oval would show as a patch.
 */
export const clearing = art(340, 270, fade + oval(170, 135, 170, 135, fading));
/** And in the middle of it the lender's motto. */
export const piggyBank = mix(
  300,
  250,
  [e('pig'), 150, 96, 210],
  [e('locked'), 170, 116, 76],
  [word('捂紧钱包', { size: 54, color: C.navy }), 150, 218],
);
/**
 * A red badge with one character; the prefab hangs it on every face as the hint of how to read it.
 */
export const reading = (sound: string): Art =>
  mix(50, 50, oval(25, 25, 25, 25, C.red), [print(sound, 32, C.white), 25, 25]);

export const cover = photo(
  C.navy,
  rect(76, 30, 148, 240, C.night, 20),
  rect(84, 44, 132, 220, '#dbe7f3', 10),
  many(2, (i) => rect(92 + i * 20, 60 + i * 84, 96, 66, i ? C.leaf : C.white, 14)),
  [e('shushing-face'), 140, 93, 52],
  [e('red-question-mark'), 160, 177, 50],
  oval(44, 60, 16, 16, light(0.8)),
);

/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...chat.Data.flatMap(({ quest, answer }, i): (Part | string)[] => {
    // Four messages to a column: i = 5 gives column 1 and row 1, so x = 280 and y = 118. A ninth
    // message would start at x = 560, outside the width of 556.
    const [x, y] = [Math.floor(i / 4) * 280, (i % 4) * 118];
    // Pictures and characters both advance by 52, so each character stands under its picture. The
    // cast lets any string through, so every character of a quest must be a key of faces.
    return [
      rect(x + 3, y + 3, 270, 110, C.white, 16),
      [word(`${i + 1}`, { size: 34, color: C.steel }), x + 26, y + 58],
      ...quest.map((id, k): Part => [e(faces[id as keyof typeof faces]), x + 80 + k * 52, y + 34, 48]),
      ...answer.map((id, k): Part => [print(id, 40, C.red), x + 80 + k * 52, y + 86]),
    ];
  }),
);
