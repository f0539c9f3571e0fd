/*
 * Makes one mistake on purpose, then solves both rounds and takes pictures on the way.
 */
import { walk } from '#workbench';
import { rounds } from './data.ts';

export default walk(async (p) => {
  const pick = (round: 1 | 2, word: string) => p.tap(`ItemNode${rounds[`Game${round}`].indexOf(word)}`);
  for (const word of ['起床', '坐马桶', '吃包子']) await pick(1, word);
  await p.wait(1);
  await p.shot('wrong');
  // Makes 2.5 seconds in all, past the 2.1 at which the round restarts.
  await p.wait(1.5);
  for (const round of [1, 2] as const) {
    // After the restart the first card is already picked, so tapping it again changes nothing.
    for (const [i, word] of rounds[`Game${round}answerList`].entries()) {
      await pick(round, word);
      if (i % 3 === 0) await p.shot(`${round}-${i}`);
    }
    await p.wait(1);
  }
});
