/*
 * Taps the ten finds of level 118, with a pause and screenshot halfway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['广播体操', '橡皮筋', '三八线', '铁皮文具盒', '东南西北']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['电子宠物', '铁皮青蛙', '铅笔卷磁带', '玻璃弹珠', '方块游戏机']) await p.tap(odd);
});
