/*
 * Plays the level through; the lid must be found and swiped away before the bather can be tapped.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['漏网之鱼', '鲨雕', '海龟汤']) await p.tap(odd);
  await p.swipe('海龟汤', 140, 0);
  await p.wait(0.7);
  await p.shot('bath');
  for (const odd of ['水煮鱼', '金枪鱼', '电鳗', '虾兵蟹将', '虾扯蛋', '大海捞针', '鱼目混珠']) await p.tap(odd);
});
