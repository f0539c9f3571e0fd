/*
 * Links the eight pairs, with one deliberate mismatch on the way.
 */
import { link, tapPairs } from '#script/view/kinds/DrawLines/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await tapPairs(p, 0, 1, 2);
  // Picks a left card whose number differs from that of the right card tapped next, so that the
  // refusal is played too.
  await p.tap('itemList1/7_1/eventNode');
  await p.tap('itemList2/6_2'); // not its partner
  await p.wait(0.3);
  await p.shot('half');
  await link(p, 3, 4, 5, 6);
  await tapPairs(p, 7);
  await p.wait(0.2);
  await p.shot('all');
});
