/*
 * Turns each feature into a named slot holding its literal picture, over the sketch as backdrop.
 */
import { bundle, limitSeconds, node, pic, spoken } from '#art/prefab/index.ts';
import { background, commentator, person } from '#script/view/base/prefab.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { type Feature, features, lines } from './data.ts';
import { cover, LITERALLY, sitter, sketch, solution, studio } from './drawings.ts';
import { Level_23 } from './script.ts';

const she = person('她', sitter, 0, -194, { size: 0.5 });
/**
 * The same speaker object goes into the scene and to slotLevel, so the model on screen is the one
 * who comments.
 */
const speaker = commentator(node('模特', { at: [-290, -170], size: [20, 20] }, [she]), {}, { unwritten: true });

/**
 * The key in limitSeconds must match a spoken line character for character.
 */
export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, {
      scene: [background('画室', studio, 900), speaker],
      picture: sketch,
      slots: Object.entries(features).map(([feature, [x, y]]) =>
        namedSlot(feature, x, y, [pic('画', LITERALLY[feature as Feature], 0, 0)]),
      ),
      lines,
      speaker,
    }),
  },
  lines: limitSeconds(spoken('beauty', Object.values(lines).flat()), { '画好了给我看看！': 1 }),
  cover,
  answer: solution,
});
