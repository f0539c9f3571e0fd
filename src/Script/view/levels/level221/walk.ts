/*
 * Plays the level through by tapping its ten oddities, with a picture taken after five.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['吹口哨', '黄符电池板', '船壳手印', '舷窗大眼', '敲舱门的']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['月亮在偷看', '真空蜡烛', '骷髅队友', '触手安全绳', '失重僵尸']) await p.tap(odd);
});
