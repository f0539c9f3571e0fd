/*
 * Spends one try on 四川, then drags each item of HOMES to its region.
 */
import { walk } from '#workbench';
import { HOMES } from './data.ts';

export default walk(async (p) => {
  await p.drag('豆汁', '四川');
  for (const [item, region] of Object.entries(HOMES)) {
    if (item === '见手青') await p.shot('nearly');
    await p.drag(item, region);
  }
});
