/*
 * Builds a sorting level in which parcels ride five belts towards four dynasties. Each bin joins a
 * dynasty's words with its emperor, his remarks and his tunnel, and everything is looked up by the
 * same dynasty name. The lane goes to the level unchanged because the depot was painted from it.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap, background, commentator, overTitle, person } from '#script/view/base/prefab.ts';
import { answerPage, type Bin, sortLevel } from '#script/view/kinds/SortBins/prefab.ts';
import { type Dynasty, dynasties } from './data.ts';
import { chute, cover, depot, emperors, lane, motto, parcel, sign } from './drawings.ts';
import { Level_9 } from './script.ts';

/**
 * The tunnel is listed after the emperor, so it stands in front of him. The longest remark,
 * 历史是体育老师教的？, has 10 characters with its mark; a longer one needs a higher limit.
 */
const bin = (name: Dynasty): Bin => ({
  name,
  words: dynasties[name].words,
  shows: [
    commentator(person('皇帝', emperors[name], 0, 0, { size: 0.62 }), dynasties[name].remarks, { longest: 10 }),
    pic('入口', chute(name), 0, 0, 164, { look: 'paper' }),
  ],
});
/**
 * Includes the wrong remark as well as those tied to a word, so the voice lines cover whatever
 * this emperor can say.
 */
const said = (name: Dynasty) => Object.values(dynasties[name].remarks);

export default bundle({
  prefabs: {
    'prefab/level': sortLevel(Level_9, {
      scene: [
        background('分拣中心', depot, 900, { density: 1.25 }),
        avoidOverlap(pic('标语', motto, 0, -760, undefined, { look: 'bare' })),
        overTitle('招牌', sign),
      ],
      bins: [bin('秦'), bin('唐'), bin('宋'), bin('明')],
      binsAt: 70,
      lane,
      tile: parcel,
    }),
  },
  lines: {
    ...spoken('boss', said('秦')),
    ...spoken('man', said('唐')),
    ...spoken('scholar', said('宋')),
    ...spoken('elder', said('明')),
  },
  cover,
  answer: answerPage(dynasties, chute),
});
