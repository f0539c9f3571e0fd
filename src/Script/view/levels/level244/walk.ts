/*
 * Plays the cabinet, chat, horn and shampoo scenes with a picture of each, then taps plain finds.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(1);
  await p.tap('法海');
  await p.tap('柜子');
  await p.shot('cabinet');
  await p.tap('千年灵芝');
  await p.drag('聊斋', '手机');
  await p.wait(0.6);
  await p.shot('chat');
  // The path is needed because the ringing phone has the same name.
  await p.tap('showMask/手机群聊');
  await p.drag('唢呐', '许仙');
  await p.wait(0.6);
  await p.shot('horn');
  await p.waitFor('showImg/小青');
  await p.wait(0.5);
  await p.shot('sister');
  await p.tap('showImg/小青');
  await p.tap('飘油洗发水');
  await p.wait(2.8);
  await p.shot('shine');
  for (const clue of ['情书', '假发', '素鸡腿', '功德码', '紫金钵火锅', '植发年卡']) await p.tap(clue);
});
