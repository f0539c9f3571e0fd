import { walk } from '#workbench';
import { Level_280 } from './script.ts';

export default walk(async (p) => {
  const level = p.level.need(Level_280);
  if (p.sees('otherView')) {
    await p.type('input', '林晓彤');
    await p.tap('confirmBtn');
    await p.wait(9);
    await p.shot('please');
  }
  while (!level.goodName || !p.sees('卷轴')) {
    await p.waitFor(() => ['nextBtn', 'eventNode', '卷轴'].some((name) => p.sees(name)) || level.hasEnded);
    if (level.hasEnded) return;
    if (p.sees('eventNode')) {
      await p.shot('touch');
      await p.tap('eventNode');
    } else if (p.sees('nextBtn')) {
      await p.wait(1); // he may still be speaking
      await p.tap('nextBtn');
    }
  }
  await p.wait(8);
  await p.shot('wrong');
  await p.waitFor(() => level.hasEnded);
  await p.shot('true');
});
