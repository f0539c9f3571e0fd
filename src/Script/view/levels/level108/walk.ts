/*
 * Plays the level through, tapping the ten odd names in two halves with a picture taken between.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['雷打不动', '顺风上班', '风口上的猪', '免费吹头发', '借风烧烤']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['风力充电', '照常遛狗', '街心品茶', '车顶垂钓', '门板冲浪']) await p.tap(odd);
});
