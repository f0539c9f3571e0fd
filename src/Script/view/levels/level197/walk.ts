/*
 * Taps ten odd things in a fixed order and takes a screenshot after the fifth.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['真老鹰', '八分考卷', '花裤衩', '卧底飞碟', '被放的老爸']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['一串腊肠', '一角披萨', '塑料袋', '刮跑的伞', '爷爷的假发']) await p.tap(odd);
});
