/*
 * Walks the level from the opening prompt to the way home, tapping the same parts in the same
 * order as the test's SAFE list and taking named shots on the way.
 */
import { answer, read } from '#script/view/kinds/RuleHorror/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(1.6);
  await p.shot('office');
  await read(p, 'scene1/规则');
  await answer(p, '人影', 'car');
  await answer(p, '包', 'wolf');
  await answer(p, '喷雾');
  await p.shot('spray');
  // Read and not answered, since the right road waits for the page to close.
  await read(p, 'scene4/手机', 'fork');
  await p.wait(0.3);
  await answer(p, '右路', 'road');
  await answer(p, '铁钳', 'bin');
  await answer(p, '猫', 'breakfast');
  await answer(p, '路牌', 'gate');
  await answer(p, '路障');
  await p.wait(0.3);
  await answer(p, '小巷', 'alley');
  await p.wait(1);
  await p.shot('home');
});
