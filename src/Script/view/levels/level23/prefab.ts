import { bundle, pic, use } from '#art/prefab/index.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { Wobble } from '#script/view/motion/Wobble.ts';
import { team } from './data.ts';
import { cover, pitch, players, solution } from './drawings.ts';
import { Level_23 } from './script.ts';

const warmsUp = { is: [use(Wobble, { turn: 4, seconds: 1.2 })] };

export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, 23, {
      clock: true,
      scene: [pic('球场', pitch, 0, 0, 900, { look: 'bare', density: 1.5 })],
      slots: team.map(({ who, x, y }) => namedSlot(who, x, y, [pic('球员', players[who], 0, 22, 110, warmsUp)])),
    }),
  },
  cover,
  answer: solution,
});
