/*
 * Performs the three hidden actions first, then taps all twelve thieves.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.hold('飞贼', 2.2);
  await p.swipe('偷心贼', 0, -60);
  await p.drag('法杖', '法杖点');
  // Outlasts the spell's 1.2 s pause and 0.5 s flight.
  await p.wait(1.9);
  await p.shot('unmasked');
  for (const odd of [
    '金色飞贼',
    '飞贼',
    '偷心贼',
    '采花贼',
    '贼亮',
    '贼眉鼠眼',
    '乌贼',
    '贼船',
    '鸡贼',
    '贼喊捉贼',
    '认贼作父',
    '盗图贼',
  ])
    await p.tap(odd);
});
