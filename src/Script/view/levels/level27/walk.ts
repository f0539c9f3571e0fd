/*
 * Spells the words in their listed order, with pictures after words 1, 6, 11 and so on.
 */
import { spell } from '#script/view/kinds/SpellWords/walk.ts';
import { walk } from '#workbench';
import { words } from './data.ts';

export default walk(async (p) => {
  for (const [i, word] of words.entries()) {
    await spell(p, word);
    await p.wait(1.1);
    if (i % 5 === 0) await p.shot(`${i + 1}`);
  }
});
