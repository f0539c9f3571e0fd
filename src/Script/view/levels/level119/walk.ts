/*
 * Taps five finds by their prefab names, takes a picture, then taps the other five.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['照片刷脸', '不翻只挖', '骑马上楼', '用手走路', '改用网捞']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['只停飞碟', '垃圾跳伞', '狗牵自己', '摊不落地', '保安帽']) await p.tap(odd);
});
