/*
 * Puts the notes on the fridge together from the common parts of the typo levels. The drawn papers
 * are part of the scene, and the lines of text are laid over them as sections of their own.
 * Father's remarks serve both his reactions and the spoken lines, and the answer picture is made
 * from the same notes.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { lineLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { notes, remarks } from './data.ts';
import { cover, father, fridge, kitchen, papers } from './drawings.ts';
import { Level_10 } from './script.ts';

/**
 * Passed on twice: as the level's `reader`, and in the scene, where his place before the fridge
 * puts him behind it.
 */
const reader = reading(father, 230, remarks, { mood: 'scared' });

/**
 * A paper's `turn` and its section's `angle` have opposite signs, as mother's -2 and 2, and must
 * change together or the lines run askew on the paper.
 */
export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_10, {
      reader,
      pen: { w: 84, h: 80, size: 60 },
      scene: [
        backdrop('厨房', kitchen),
        reader,
        pic('冰箱', fridge, 0, -250, undefined, { look: 'paper', density: 1.5 }),
        pic('妈妈的', papers.mother, 0, 50, undefined, { look: 'paper', turn: -2 }),
        pic('爸爸的', papers.father, 20, -226, undefined, { look: 'paper', turn: 1.5 }),
        pic('女儿的', papers.daughter, 0, -504, undefined, { look: 'paper', turn: -1 }),
      ],
      sections: [
        { lines: notes.mother, at: [-320, 155], angle: 2 },
        { lines: notes.father, at: [-294, -103], angle: -1.5 },
        { lines: notes.daughter, at: [-322, -393], angle: 1 },
      ],
    }),
  },
  lines: spoken('man', Object.values(remarks)),
  cover,
  answer: corrections(Object.values(notes).flat()),
});
