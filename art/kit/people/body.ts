/** A body without arms and head in every posture, in its own space: (0, 0) lies between the feet. */
import { clip, dark, move, oval, rect } from '../svg.ts';
import type { Look } from './look.ts';
import type { Outfit } from './outfits.ts';

/** How much lower than standing the trunk is. */
export const SUNK = { stand: 0, sit: 28, kneel: 52 } satisfies Record<Look['posture'], number>;

const bellyOf = (color: string): string =>
  oval(0, -104, 52, 58, color) + oval(0, -104, 52, 58, dark(0.12)) + oval(0, -112, 51, 56, color);

export function bodyOf({ legs, trunk, front, gown, sleeve }: Outfit, { skin, posture, facing, build }: Look): string {
  const aside = { front: 0, back: 0, left: -7, right: 7 }[facing];
  const neck = rect(-16, -208, 32, 36, skin, 12) + rect(-16, -208, 32, 28, dark(0.12), 12);
  const belly = build === 'round' || build === 'huge' ? bellyOf(sleeve.color) : '';
  const upper = neck + trunk + belly + (facing === 'back' ? '' : move(front, aside, 0));
  const sunk = move(upper, 0, SUNK[posture]);
  if (posture === 'stand') return legs + upper;
  if (posture === 'sit') {
    // Knees that point to the viewer look short and broad.
    return gown
      ? `<g transform="scale(1.12 0.845)">${legs + upper}</g>`
      : `<g transform="scale(1.14 0.7)">${legs}</g>${sunk}`;
  }
  if (gown) return clip(rect(-90, -300, 180, 300, '#000', 24), sunk);
  const knees = rect(-39, -300, 37, 300, '#000', 17) + rect(2, -300, 37, 300, '#000', 17);
  return clip(knees, move(legs, 0, SUNK.kneel)) + sunk;
}
