/*
 * Taps all twelve cats in turn, with pictures before and after.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.shot('shop');
  for (const name of '云朵 屋脊 灯笼 罐装 腊肠 帽子 包子 吐司 西瓜 拖把 围脖 仙人'.split(' '))
    await p.tap(`${name}猫X`);
  await p.wait(1.2);
  await p.shot('all');
});
