/*
 * Plays the level through all ten finds, uncovering the two hidden ones on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['藏红花', '钞票当柴烧', '房本当板凳', '青花垫桌脚']) await p.tap(odd);
  await p.swipe('房子', 120, 0);
  await p.tap('小鱼干');
  // The fish travels for 0.5 seconds and the whale fades in for another 0.5, so 1.1 outlasts both.
  await p.wait(1.1);
  await p.shot('rich');
  for (const odd of ['私人直升机', '宠物鲸鱼', '保镖稻草人', '钻石压咸菜', '人参当萝卜', '孔雀当鸡养'])
    await p.tap(odd);
});
