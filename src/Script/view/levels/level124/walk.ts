/*
 * Slaps three times, photographs the blow, then waits out the braces' 0.2 flight before tapping
 * the gaffes.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const part of ['曹操', '粮箱', '巴掌', '巴掌', '巴掌']) await p.tap(part);
  await p.wait(0.1);
  await p.shot('slap');
  await p.wait(0.3);
  for (const odd of [
    '牙套',
    '军旗招租',
    '绿幕大军',
    '话筒入镜',
    '洞洞鞋',
    '赞助饮料',
    '数字台词',
    '摇摇赤兔',
    '尸体干饭',
  ])
    await p.tap(odd);
});
