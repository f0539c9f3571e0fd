/*
 * Taps the ten names in two halves; 绿胶鞋 needs one tap, though it is placed twice.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['绿胶鞋', '安全出口', '壁画自拍', '到此一游', '微波炉适用']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['扫码竹简', '包邮古剑', '鼎里泡面', '现任墓主', '墓主的快递']) await p.tap(odd);
});
