/*
 * Taps the ten finds by their prefab names, with a picture after the fourth.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['远走高飞', '鸟窝装修', '爷爷代笔', '五笔输入法']) await p.tap(odd);
  await p.shot('found');
  for (const odd of ['灯下黑', '井盖夹心', '有害垃圾', '作业放生', '入土为安', '求狗吃作业']) await p.tap(odd);
});
