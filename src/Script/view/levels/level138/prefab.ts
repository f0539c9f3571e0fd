/*
 * Joins the words and remarks of data.ts with the drawings into a sorting level of four bins. A
 * pot's name selects everything that belongs to it, and its remarks go both to the diner who shows
 * them and to the spoken lines.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap, background, besideNotch, commentator, overTitle, person } from '#script/view/base/prefab.ts';
import { answerPage, type Bin, sortLevel } from '#script/view/kinds/SortBins/prefab.ts';
import { type Pot, pots } from './data.ts';
import { cover, diners, lane, lanterns, notice, plate, pot, restaurant, sign } from './drawings.ts';
import { Level_9 } from './script.ts';

const bin = (name: Pot): Bin => ({
  name,
  words: pots[name].words,
  shows: [
    commentator(person('食客', diners[name], 0, -30, { size: 0.62 }), pots[name].remarks, { longest: 10 }),
    pic('锅', pot(name), 0, -17, 176, { look: 'paper' }),
  ],
});
/**
 * Takes the values under every key, so the answer to a wrong plate is spoken as well as the
 * remarks on particular words.
 */
const said = (name: Pot) => Object.values(pots[name].remarks);

/**
 * The speaker names are not all doll names: 茎 is drawn as 'aunt' but spoken by 'auntie'.
 */
export default bundle({
  prefabs: {
    'prefab/level': sortLevel(Level_9, {
      scene: [
        background('火锅店', restaurant, 900, { density: 1.25 }),
        avoidOverlap(pic('菜筐', notice, 0, -776, undefined, { look: 'bare' })),
        besideNotch('灯笼', lanterns),
        overTitle('招牌', sign),
      ],
      bins: [bin('根'), bin('茎'), bin('叶'), bin('果')],
      binsAt: 70,
      lane,
      tile: plate,
    }),
  },
  lines: {
    ...spoken('grandpa', said('根')),
    ...spoken('auntie', said('茎')),
    ...spoken('man', said('叶')),
    ...spoken('girl', said('果')),
  },
  cover,
  answer: answerPage(pots, pot),
});
