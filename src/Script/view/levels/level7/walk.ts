/*
 * Plays the level to its end, spelling each phrase in the order in which the level asks them.
 */
import { walk } from '#workbench';
import { exhibits } from './data.ts';
import { level7 } from './script.ts';
import { Answer_level7, answerNode_level7 } from './tiles.ts';

export default walk(async (p) => {
  const level = p.level.need(level7);
  for (const [index, phrase] of Object.keys(exhibits).entries()) {
    await p.waitFor(() => level.NowIndex >= index);
    // The level is already past this phrase.
    if (level.NowIndex > index) continue;
    // Clears what is left in the row, since a full or half-full row would spoil the spelling.
    for (const { node, label } of p.level.all(Answer_level7)) if (label.text) await p.tap(node);
    await p.wait(0.25);
    for (const [i, character] of [...phrase].entries()) {
      // Taken with three characters placed, before the fourth completes a short phrase.
      if (i === 3) await p.shot(phrase);
      const tile = p.level.all(answerNode_level7).find(({ label }) => label.text === character);
      await p.tap(tile?.node ?? character);
      await p.wait(0.25);
    }
  }
});
