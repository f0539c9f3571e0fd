/*
 * Taps out all twelve spirits; the hat and three slaps must precede the two hidden ones.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['戏精', '杠精', '柠檬精', '味精', '酒精', '洗洁精', '白骨精']) await p.tap(odd);
  await p.shot('half');
  await p.tap('帽子');
  await p.wait(1);
  for (let slap = 0; slap < 3; slap++) await p.tap('马屁');
  await p.wait(0.6);
  await p.shot('out');
  for (const odd of ['精神小伙', '马屁精', '蜘蛛精', '狐狸精', '学人精']) await p.tap(odd);
});
