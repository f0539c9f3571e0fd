/*
 * Plays level 146 by waiting two seconds, as long as the slip rests before it rises, and then
 * proofreading it.
 */
import { proofread } from '#script/view/kinds/TypoHunt/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(2);
  await proofread(p, '悟');
});
