/** A head in layers, in its own space: (0, 0) is the middle of the face. */
import { C, clip, dark, move, oval, path, rect } from '../svg.ts';
import { type Change, face } from './faces.ts';
import { hair } from './hair.ts';
import { HAIR, type Look } from './look.ts';
import { hat, worn } from './worn.ts';

const SKULL = 'M-62-8C-62-58-36-76 0-76S62-58 62-8V12C62 50 36 74 0 74S-62 50-62 12Z';

export interface Head {
  /** Long hair and the like, behind the body. */
  behind: string;
  head: string;
  eyes: string;
  mouth: string;
  /** Glasses, beards, hats. */
  over: string;
}

export function headOf(look: Look, change?: Change): Head {
  const { skin, hairColor, mood, lashes, lips, fangs } = look;
  const [hatName, hatColor] = Array.isArray(look.hat) ? look.hat : [look.hat, undefined];
  const cap = hatName ? hat(hatName, hatColor) : { front: '' };
  const own = hair(look.hair, hairColor);
  /** A hat with a brim leaves no hair above it. */
  const pressed = (svg = '') =>
    svg && cap.brim !== undefined ? clip(rect(-300, cap.brim, 600, 700, '#000'), svg) : svg;

  const aside = { front: 0, back: 0, left: -14, right: 14 }[look.facing];
  const ear = (side: number) =>
    aside * side > 0 ? '' : oval(side * 63, 12, 13, 16, skin) + oval(side * 65, 12, 6, 9, dark(0.1));
  const skull = ear(-1) + ear(1) + path(SKULL, skin) + pressed(own.front);
  if (look.facing === 'back') {
    return {
      behind: cap.back ?? '',
      head: skull + pressed(own.nape) + pressed(own.back),
      eyes: '',
      mouth: '',
      over: cap.front,
    };
  }
  const brow = hairColor === HAIR.white || hairColor === HAIR.grey ? C.steel : C.ink;
  const { skin: tint, eyes, mouth } = face(mood, { eyes: look.eyes ?? undefined, brow, lashes, lips, fangs }, change);
  /** Turned aside, a cheek ends where the face does. */
  const onSkin = aside && tint ? clip(path(SKULL, '#000', { transform: `translate(${-aside})` }), tint) : tint;
  const things = look.on.map((name) => worn(name, hairColor)).join('');
  return {
    behind: (cap.back ?? '') + pressed(own.back),
    head: skull,
    eyes: move(onSkin + eyes, aside, 0),
    mouth: mouth && move(mouth, aside, 0),
    over: move(things, aside, 0) + pressed(own.over) + cap.front,
  };
}
