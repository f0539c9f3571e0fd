/*
 * Assembles the sorting level from four classes of animals, each with a window, a clerk who
 * comments and a voice of its own. Words and remarks come from the data, which also feeds the
 * answer page.
 */
import { puppet } from '#art/kit/index.ts';
import { actor, bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap, background, commentator, overTitle } from '#script/view/base/prefab.ts';
import { answerPage, type Bin, sortLevel } from '#script/view/kinds/SortBins/prefab.ts';
import { type Class, classes } from './data.ts';
import { clerks, complaint, cover, lane, office, raft, riverbank, stump } from './drawings.ts';
import { Level_9 } from './script.ts';

/**
 * Clerk, stump and words are looked up by the same class name, so a bin cannot mix classes.
 */
const bin = (name: Class): Bin => ({
  name,
  words: classes[name].words,
  shows: [
    pic('窗口', stump(name), 0, 6, 170, { look: 'paper' }),
    commentator(actor('户籍警', puppet(clerks[name], { daiji: 'idle' }), 0, 150, 170), classes[name].remarks, {
      longest: 10,
    }),
  ],
});
/**
 * Includes the refusal stored under wrong, so that one gets a voice as well.
 */
const said = (name: Class) => Object.values(classes[name].remarks);

export default bundle({
  prefabs: {
    'prefab/level': sortLevel(Level_9, {
      scene: [
        background('河岸', riverbank, 900, { density: 1.25 }),
        avoidOverlap(pic('木牌', complaint, -10, -760, undefined, { look: 'bare' })),
        overTitle('招牌', office),
      ],
      bins: [bin('鱼类'), bin('鸟类'), bin('哺乳类'), bin('爬行类')],
      binsAt: 70,
      lane,
      tile: raft,
    }),
  },
  lines: {
    ...spoken('boy', said('鱼类')),
    ...spoken('auntie', said('鸟类')),
    ...spoken('man', said('哺乳类')),
    ...spoken('grandpa', said('爬行类')),
  },
  cover,
  answer: answerPage(classes, stump),
});
