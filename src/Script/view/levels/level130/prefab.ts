/*
 * Assembles the stroke-picking level. The list of finds and the winning count go both to the game
 * and to the answer page, so the two cannot disagree.
 */
import { C } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, gridLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, place, supper, wife } from './drawings.ts';
import { level96 } from './script.ts';

/**
 * The character's size of 520 leaves 4 on each side of the 528 wide paper on the jar.
 */
export default bundle({
  prefabs: {
    'prefab/level': gridLevel(level96, {
      place,
      finds,
      wins,
      characters: { 醋: { at: [0, 185], size: 520, color: C.ink } },
      host: { who: wife, mood: 'suspicious', remarks, counter: '#5d4a63' },
      ending: [slapped('饺子', supper, 0, 250, 520), exclamation('不酸了')],
    }),
  },
  lines: spoken('woman', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
