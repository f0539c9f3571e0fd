/*
 * Hangs three tablets over the pond and lays the wishes on them as lines to be searched for wrong
 * characters. The turtle is both the level's reader and a layer of the scene, and the answer page
 * is made from the same nine lines.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, readingAnimal } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { lineLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { remarks, wishes } from './data.ts';
import { cover, pond, tablets, turtle } from './drawings.ts';
import { Level_123 } from './script.ts';

const reader = readingAnimal(turtle, -232, 250, remarks);

/**
 * Each section follows its tablet: its y lies 92 to 102 higher, and its `angle` has the opposite
 * sign to the tablet's `turn`. Move or tilt both together.
 */
export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_123, {
      reader,
      pen: { w: 84, h: 78, size: 60 },
      scene: [
        backdrop('许愿池', pond),
        reader,
        pic('学生的', tablets.pupil, 0, 44, undefined, { look: 'paper' }),
        pic('职员的', tablets.clerk, 0, -238, undefined, { look: 'paper', turn: -1 }),
        pic('姑娘的', tablets.lady, 0, -520, undefined, { look: 'paper', turn: 1 }),
      ],
      sections: [
        { lines: wishes.pupil, at: [-316, 141] },
        { lines: wishes.clerk, at: [-318, -146], angle: 1 },
        { lines: wishes.lady, at: [-314, -418], angle: -1 },
      ],
    }),
  },
  lines: spoken('grandpa', Object.values(remarks)),
  cover,
  answer: corrections(Object.values(wishes).flat()),
});
