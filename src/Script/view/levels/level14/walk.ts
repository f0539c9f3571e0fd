/*
 * Taps the guest for his order, then spells all the words in grid order.
 */
import { spell } from '#script/view/kinds/SpellWords/walk.ts';
import { walk } from '#workbench';
import { words } from './data.ts';

export default walk(async (p) => {
  await p.tap('老饕');
  await p.wait(0.3);
  await p.shot('orders');
  await spell(p, ...words);
  await p.wait(0.4);
  await p.shot('all');
});
