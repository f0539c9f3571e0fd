/*
 * Builds level 183 out of `jobs`, with the hall as background and a named slot on each booth.
 * Slots and painted booths both take their place from `boothAt` with the same index, so they
 * coincide.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background } from '#script/view/base/prefab.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { jobs } from './data.ts';
import { boothAt, cover, fair, notice, recruit, solution } from './drawings.ts';
import { Level_23 } from './script.ts';

const isEager = { components: [use(Wobble, { turn: 5, seconds: 1.1 })] };

/**
 * 感言 lies 105 below the slot's middle at width 168, right over the wanted notice painted there.
 */
export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, {
      scene: [background('会场', fair, 900, { density: 1.5 })],
      slots: Object.entries(jobs).map(([name, { symbol, says }], i) =>
        namedSlot(name, ...boothAt(i), [
          pic('感言', notice(says, C.butter), 0, -105, 168, { look: 'bare' }),
          pic('新人', recruit(name, symbol, i), 46, -8, 76, isEager),
        ]),
      ),
    }),
  },
  cover,
  answer: solution,
});
