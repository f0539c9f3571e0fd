/*
 * Traces 对马兔 first, which is not in the list, then solves the words in two halves of four.
 */
import { spell } from '#script/view/kinds/SpellWords/walk.ts';
import { walk } from '#workbench';
import { words } from './data.ts';

export default walk(async (p) => {
  await spell(p, '对马兔');
  await spell(p, ...words.slice(0, 4));
  await p.wait(0.4);
  await p.shot('half');
  await spell(p, ...words.slice(4));
  await p.wait(0.4);
  await p.shot('all');
});
