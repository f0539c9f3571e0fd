/*
 * Tries one mismatched pair of names, then places all eleven players by name.
 */
import { place } from '#script/view/kinds/NamedSlots/walk.ts';
import { walk } from '#workbench';
import { team } from './data.ts';

export default walk(async (p) => {
  await p.wait(0.6);
  await place(p, '老板', '保安');
  await p.shot('wrong');
  for (const { who } of team) await place(p, who);
  await p.wait(0.4);
  await p.shot('team');
});
