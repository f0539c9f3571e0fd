/*
 * Puts a decoy in the slot of 地上霜 for a shot, then fills in the whole poem in reading order and
 * hands it in.
 */
import { fill } from '#script/view/kinds/Poem/walk.ts';
import { walk } from '#workbench';
import { poem } from './data.ts';

export default walk(async (p) => {
  await p.wait(1.4);
  await p.shot('plea');
  await fill(p, '外卖到', '地上霜');
  await p.wait(0.4);
  await p.shot('takeaway');
  for (const phrase of poem.lines.flat()) await fill(p, phrase);
  await p.wait(0.5);
  await p.shot('poem');
  await p.tap('交卷');
  await p.wait(0.6);
  await p.shot('cheers');
});
