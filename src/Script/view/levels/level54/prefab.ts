/*
 * Assembles the tortoise level: one named slot per sign, placed from the data table over its
 * carving, each with a blank plate, the picture of its meaning and the modern character. The same
 * lines go to the level and, flattened, to the voice recordings.
 */
import { emoji as e, puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, pic, spoken } from '#art/prefab/index.ts';
import { background, besideNotch, commentator } from '#script/view/base/prefab.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { lines, signs } from './data.ts';
import { blank, cover, dig, finds, head, reading, solution, tortoise } from './drawings.ts';
import { Level_23 } from './script.ts';

/**
 * The head is an actor of its own, so it can pulse apart from the still shell.
 */
const he = actor('老龟', puppet(head, { 等: 'still', 等说话: 'pulse' }), 0, 414, 150);
const speaker = commentator(he, {}, { unwritten: true });

/**
 * The key in limitSeconds must repeat the line in the data word for word.
 */
export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, {
      scene: [background('探方', dig, 900), besideNotch('坑边', finds), speaker],
      picture: tortoise,
      slots: Object.entries(signs).map(([character, { x, y, is }]) =>
        namedSlot(character, x, y, [
          pic('板', blank, 0, 0, undefined, { look: 'bare' }),
          pic('物', e(is), 0, 4, 104),
          pic('今字', reading(character), 26, -40, 46),
        ]),
      ),
      lines,
      speaker,
    }),
  },
  lines: limitSeconds(spoken('grandpa', Object.values(lines).flat()), { '总算懂了！': 1 }),
  cover,
  answer: solution,
});
