/*
 * Builds the level's node tree: a night scene above the wall, an empty layout, and one hidden
 * brick that serves as the pattern. At run time level_27 fills the layout with copies of that
 * brick, one for each character of the grid. Refs tie script fields to nodes by path, so renaming
 * a node means changing its ref too.
 */
import { puppet } from '#art/kit/index.ts';
import { actor, bundle, jsonFile, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { background, countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { gridFile } from '#script/view/kinds/SpellWords/IdiomGridData.ts';
import { grid } from './data.ts';
import { bathroom, bevel, brick, cover, night, readings, scholar, solution, tint } from './drawings.ts';
import { LevelItem_27, level_27 } from './script.ts';

/** The middle of the wall, and half the way from one brick to the next. */
const WALL = -258;
/**
 * Columns 0 to 7 lie at (column - 4) * 89, from -356 to 267, so their middle is -44.5 and the
 * layout is moved right by this much to centre them.
 */
const HALF = 44.5;

const item = use(LevelItem_27, {
  ziBg: ref('./ziBg'),
  bg: ref('./bg'),
  zi: ref('./zi', Label),
  scope: ref('./scope'),
  isWillHide: true,
});
const level = use(level_27, {
  ...countdownRefs,
  levelData: jsonFile('json/levelData', gridFile(grid)),
  layout: ref('layout'),
  item: ref('item'),
  isHaveSound: true,
  isWillSort: true,
});

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('夜', night, undefined, { density: 1.5 }),
        pic('隔壁', bathroom, 0, WALL, undefined, { look: 'bare', density: 1.5 }),
        pic('书', readings, 30, 240, 170),
        actor('匡衡', puppet(scholar, { daiji: 'idle' }), -190, 296, 290),
        node('layout', { at: [HALF, WALL - HALF] }),
        ...countdown(),
        node('item', { size: [84, 84], hidden: true, components: [item] }, [
          pic('砖', brick, 0, 0, undefined, { look: 'bare' }),
          pic('bg', tint, 0, 0, undefined, { look: 'bare', opacity: 0 }),
          pic('ziBg', bevel, 0, 0, undefined, { look: 'bare' }),
          text('zi', '', 0, 4, { size: 56, font: 'text' }),
          node('scope', { size: [66, 66] }), // smaller than the brick: a finger may cross a corner
        ]),
      ],
    ),
  },
  cover,
  answer: solution,
});
