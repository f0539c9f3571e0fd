import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, readingAnimal } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { lineLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { posters, remarks } from './data.ts';
import { cover, lane, poster, reply, runaway } from './drawings.ts';
import { Level_148 } from './script.ts';

const reader = readingAnimal(runaway, -240, 220, remarks);

export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_148, {
      reader,
      pen: { w: 84, h: 78, size: 58 },
      scene: [
        backdrop('巷子', lane),
        reader,
        pic('启事', poster, 0, -28, undefined, { look: 'paper' }),
        pic('声明', reply, 0, -450, undefined, { look: 'paper', turn: -2 }),
      ],
      sections: [
        { lines: posters.master, at: [-340, 160] },
        { lines: posters.dog, at: [-334, -264], angle: 2 },
      ],
    }),
  },
  lines: spoken('boy', Object.values(remarks)),
  cover,
  answer: corrections(Object.values(posters).flat()),
});
