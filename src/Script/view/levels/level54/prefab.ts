import { emoji as e, puppet } from '#art/kit/index.ts';
import { actor, bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { commentator, endless } from '#script/view/base/prefab.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { lines, signs } from './data.ts';
import { blank, cover, dig, head, reading, solution, tortoise } from './drawings.ts';
import { Level_23 } from './script.ts';

const he = actor('龟', puppet(head, { 等: 'still', 等说话: 'pulse' }), 300, 64, 150);
const speaker = commentator(node('老龟', { at: [-300, 350], size: [20, 20] }, [he]), {}, { longest: 5 });

export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, 54, {
      scene: [endless('探方', dig, 900), speaker],
      picture: tortoise,
      slots: Object.entries(signs).map(([character, { x, y, is }]) =>
        namedSlot(character, x, y, [
          pic('板', blank, 0, 0, undefined, { look: 'bare' }),
          pic('物', e(is), 0, 4, 104),
          pic('今字', reading(character), 48, -38, 50),
        ]),
      ),
      lines,
      speaker,
    }),
  },
  lines: spoken('grandpa', Object.values(lines).flat()),
  cover,
  answer: solution,
});
