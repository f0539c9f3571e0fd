/*
 * Hands the office drawings, the speeds and a map to the shared maze, which builds the prefabs
 * from them. The same map also draws the plan for the answer, so the two cannot drift apart.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { plan, streak } from '#script/view/kinds/SlideMaze/drawings.ts';
import { mazeMap, mazePrefabs } from '#script/view/kinds/SlideMaze/prefab.ts';
import {
  boss,
  cactus,
  carpet,
  city,
  clerk,
  cover,
  desks,
  landing,
  lift,
  open,
  rules,
  shut,
  thorns,
  tower,
} from './drawings.ts';

/**
 * The hint in the texts can be traced here: from '@' left slides two cells, up two, left two, and
 * then up to the tenth row, each time until a '#' stops it. A moved wall may therefore need a new
 * hint.
 */
const map = mazeMap([
  '###E#####^###',
  '#.#.#.....#.#',
  '#.#.#.#.#.#.#',
  '#.#...#.#...#',
  '#.#.###.G####',
  '#.#...#...#.#',
  '#.#.#.###.#.#',
  '#.....#...#.#',
  '#######.###.#',
  '#.....#.....^',
  '#.#.#.#.#.#.#',
  '#.#.......#.#',
  '#.#.G####.#.#',
  '#.#...#.#.#.#',
  '#.#.#.#.###.#',
  '^...#.......#',
  '###.###.#.#.#',
  '#.#.....^.#.#',
  '#.#.#.#.#.#.#',
  '#...#..@#...#',
  '#############',
]);

export default bundle({
  prefabs: mazePrefabs({
    map,
    speeds: { monsterInitSpeed: 0.5, monsterAddSpeed: 0.02, monsterMaxSpeed: 1 },
    backdrop: city,
    around: [
      pic('大楼', tower, 0, -318, undefined, { look: 'bare', density: 1 }),
      pic('门外', landing, -135, 566, undefined, { look: 'bare' }),
      pic('须知', rules, 45, -640, undefined, { density: 2.5 }),
    ],
    floor: carpet,
    walls: desks,
    spawn: [shut, open],
    spike: [cactus, thorns],
    door: lift,
    ghost: boss,
    player: clerk,
    trail: streak(C.blue),
  }),
  cover,
  answer: plan(map),
});
