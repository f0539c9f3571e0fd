/*
 * Builds the level's bundle from the island drawings and QUEST. Each island becomes a picture with
 * a polygon collider, which Level_43 tests when the finger lets go. Item names tie the icons, the
 * quest and the answer sheet together.
 */
import { bundle, drawn, jsonFile, pic, ref, use } from '#art/prefab/index.ts';
import { Collider, Label } from '#engine';
import { livesCounter } from '#script/view/base/prefab.ts';
import { answerSheet } from '#script/view/kinds/FindPicture/parts/answer/prefab.ts';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { LINES, QUEST } from './data.ts';
import * as d from './drawings.ts';
import { Level_43 } from './script.ts';

function region({ name, art, sight, x, y, shore }: d.Island) {
  // An island without an item gets just its sight. The item has to stay the first child, because a
  // right drop shows child 0 and hides the others.
  const item = d.itemOf(name);
  const components = [use(Collider, { shape: { kind: 'polygon', points: shore } })];
  return pic(name, art, x, y, art.w, { look: 'sticker', density: 0.9, components }, [
    item && pic('特产', item, 0, 102, 170, { hidden: true }),
    pic('景', sight, 0, 4 + (70 * sight.h) / sight.w, 140, { look: 'bare' }),
  ]);
}

/**
 * Icons are loaded as img/ plus the item's name, so the keys of d.items must match the names in
 * QUEST.Answer.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_43, {
      values: { levelData: jsonFile('json/levelData', QUEST), failLabel: ref('failLabel', Label) },
      clocked: false,
      wins: QUEST.Answer.length,
      slot: { icon: 11, label: -34 }, // so close that a finger on the name still reaches the icon
      margin: 10,
      place: d.sea,
      picture: d.islands.map(region),
      front: livesCounter(),
    }),
  },
  pictures: Object.fromEntries(Object.entries(d.items).map(([name, art]) => [`img/${name}`, drawn(art, 100)])),
  lines: LINES,
  answer: answerSheet(
    [d.solved],
    Object.entries(QUEST.Quest).map(([item, home]) => `${item} → ${home}`),
  ),
  cover: d.cover,
});
