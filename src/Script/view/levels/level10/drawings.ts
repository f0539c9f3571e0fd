/*
 * Draws the family, their kitchen, the fridge and the three notes on it. Father is exported as a
 * whole figure because the prefab has him react to the player's taps, while his wife and daughter
 * appear only as portraits on their magnets. The notes carry no text here: the prefab lays the
 * lines over them.
 */
import {
  type Art,
  banknotes,
  C,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  room,
} from '#art/kit/index.ts';
import { portrait } from '#script/view/kinds/TypoHunt/drawings.ts';

export const father = doll('uncle', {
  hair: 'messy',
  on: ['moustache'],
  wear: 'vest',
  mood: 'nervous',
  arms: ['down', 'raise'],
  holds: { right: 'fork' },
});
const mother = doll('woman', { hair: 'ponytail', hat: 'headband', wear: 'tracksuit', mood: 'angry' });
const daughter = doll('girl', { hair: 'pigtails', mood: 'wink' });

/** The kitchen around the fridge. */
export const kitchen = mix(
  1100,
  1700,
  [room({ w: 1100, h: 1700, edge: 1560, wall: '#ffe6b8', paper: 'tiles', floor: 'tiles' }), 550, 850],
  many(4, (i) => rect(70 + i * 244, 0, 232, 400, '#f0a868', 12) + rect(156 + i * 244, 356, 60, 14, C.walnut, 7)),
);

/** On top of it stands the plate, licked clean but for the cherry. */
export const fridge = mix(
  740,
  1060,
  rect(50, 1020, 70, 40, C.navy, 10) + rect(620, 1020, 70, 40, C.navy, 10),
  rect(0, 70, 740, 964, '#8fd3c7', 44) + rect(14, 84, 712, 866, '#b9eadf', 34),
  line(
    many(3, (i) => `M80 ${974 + i * 18}h580`),
    dark(0.15),
    7,
  ),
  rect(24, 400, 22, 230, C.white, 11),
  path('M50 46h210l-36 24H86z', C.white) + oval(110, 44, 20, 8, C.blush) + oval(206, 44, 12, 6, C.blush),
  [e('cherries'), 160, 24, 46],
);

/** A note under a magnet that shows who wrote it. */
const note = (color: string, who: Art): Art =>
  mix(660, 270, path('M0 10H660V230L620 270H0z', color) + path('M660 230L620 270V230z', dark(0.15)), [
    who,
    620,
    40,
    76,
  ]);
/**
 * All three are 660 x 270, so the text can be placed alike. The daughter's note is set whole into
 * a second canvas of the same size, centred at (330, 135), only so that the banknotes can lie on
 * top of it, below her magnet.
 */
export const papers = {
  mother: note('#fff1a0', portrait(mother, C.orange)),
  father: note(C.white, portrait(father, C.blue)),
  daughter: mix(660, 270, [note('#ffd5e2', portrait(daughter, C.rose)), 330, 135], [banknotes(), 610, 184, 78, -10]),
};

export const cover = photo(C.blue, [e('shortcake'), 206, 180, 120], [father.as({ mood: 'hungry' }), 96, 190, 200]);
