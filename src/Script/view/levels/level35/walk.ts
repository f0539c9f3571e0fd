/*
 * Makes one wrong move first, then puts all ten names in place.
 */
import { place } from '#script/view/kinds/NamedSlots/walk.ts';
import { walk } from '#workbench';
import { points } from './data.ts';

export default walk(async (p) => {
  await p.wait(0.6);
  // The doodles of these two are the same fish in two sizes.
  await place(p, '大鱼际', '小鱼际');
  await p.wait(0.2);
  await p.shot('wrong');
  for (const point of Object.keys(points)) {
    await place(p, point);
    await p.wait(0.55);
  }
  await p.shot('all');
});
