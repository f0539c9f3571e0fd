/*
 * Walks through the level and takes a picture at each stage; the first megaphone comes while the
 * bus still blocks the shop and does nothing, the last one wins.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.5);
  await p.shot('dance');
  await p.drag('喇叭', '超市门口');
  await p.drag('香蕉', '大妈');
  await p.wait(1);
  await p.shot('banana');
  await p.wait(2);
  await p.drag('溜冰鞋', '大妈');
  await p.wait(0.7);
  await p.shot('skates');
  await p.wait(3);
  await p.drag('钥匙', '司机');
  await p.wait(1);
  await p.shot('driver');
  await p.wait(2);
  await p.shot('leaves');
  await p.wait(2);
  await p.drag('喇叭', '超市门口');
  await p.wait(1);
  await p.shot('sale');
  await p.wait(2);
  await p.shot('run');
});
