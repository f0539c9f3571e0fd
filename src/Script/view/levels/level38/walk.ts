/*
 * Plays the level through by tapping the answers of each round, and takes pictures of the first,
 * third and later odd rounds while the cards are being memorised.
 */
import { walk } from '#workbench';
import { mapDatas } from './data.ts';
import { Level_38 } from './script.ts';

export default walk(async (p) => {
  const level = p.level.need(Level_38);
  for (const round of mapDatas.keys()) {
    if (level.hasEnded) return;
    if (round % 2 === 0 && !p.sees('touchNode')) {
      await p.waitFor(() => level.cutDownLabel.text === '2s' || p.sees('touchNode'));
      await p.shot(`round${round + 1}`);
    }
    await p.waitFor('touchNode');
    // Each tap replaces faceDown with a new array, so this loop keeps walking the one it started
    // with.
    for (const card of level.faceDown) if (card.isAnswer) await p.tap(p.beside(card.node, 0, 0));
  }
});
