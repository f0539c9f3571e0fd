/*
 * Puts level 167 together from its data and drawings. `finds` and `wins` go to the level and to
 * the answer page alike, so both agree on the goal.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, gridLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, place, player, stakes, winningHand } from './drawings.ts';
import { level96 } from './script.ts';

/**
 * Every remark is also voiced, so a text added to `remarks` gets its spoken line here.
 */
export default bundle({
  prefabs: {
    'prefab/level': gridLevel(level96, {
      place,
      behind: [avoidOverlap(pic('赌注', stakes, 110, -284, 530, { look: 'bare' }))],
      finds,
      wins,
      characters: { 赢: { at: [0, 198], size: 556, color: '#c81e2b', picked: C.blue } },
      host: { who: player, mood: 'smug', remarks, counter: '#6b4433' },
      ending: [slapped('好牌', winningHand, 0, 260, 680), exclamation('胡啦')],
    }),
  },
  lines: spoken('auntie', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
