/*
 * Builds one named slot per member of team, at the same x and y from which the pitch draws its
 * rings. A slot holds a green disc, which hides the printed position, and the player over it.
 */
import { bundle, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { avoidOverlap, background } from '#script/view/base/prefab.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { team } from './data.ts';
import { cover, pitch, players, slogan, solution, taken } from './drawings.ts';
import { Level_23 } from './script.ts';

/**
 * Goes to the player alone, so the disc beneath him keeps still.
 */
const warmsUp = { components: [use(Wobble, { turn: 4, seconds: 1.2 })] };

export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, {
      clock: true,
      scene: [
        background('球场', pitch, 900, { density: 1.5 }),
        avoidOverlap(pic('标语', slogan, 0, -704, undefined, { look: 'bare' })),
      ],
      slots: team.map(({ who, x, y }) =>
        namedSlot(who, x, y, [
          pic('占', taken, 0, 0, undefined, { look: 'bare' }),
          pic('球员', players[who], 0, 14, 98, warmsUp),
        ]),
      ),
    }),
  },
  cover,
  answer: solution,
});
