/*
 * Zooms into the house and out again, then hands the hotspots to proofread.
 */
import { proofread } from '#script/view/kinds/TypoHunt/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.pinch('showMask', 2);
  await p.shot('near');
  await p.pinch('showMask', 0.3);
  await p.pinch('showMask', 0.3);
  await proofread(p, 'showMask', p.find('questNode').children);
});
