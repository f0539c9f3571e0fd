/*
 * Plays the level from raw ingredients to finished snacks, then taps the snacks and the other
 * foods.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.drag('一盘玉米1', '爆米花机');
  for (const haw of ['山楂1', '山楂2', '山楂3']) await p.drag(haw, '削土豆点');
  await p.shot('skewer');
  await p.tap('加热');
  await p.drag('棒棒糖1', '削土豆点');
  // The potato stays held from here until the release, so the strokes below form one unbroken
  // scrub at half-second moves.
  await p.down('土豆1');
  await p.move('削土豆点');
  for (const end of ['山楂1', '山楂3', '山楂1', '山楂3']) await p.move(end, 0.5);
  await p.up();
  await p.tap('针线盒');
  await p.shot('made');
  for (const made of ['薯片', '冰糖葫芦', '爆米花']) await p.tap(made);
  for (const odd of ['甜甜圈', '辣条', '棉花糖', '泡泡糖', '山楂4', '土豆1', '棒棒糖1', '一盘玉米1']) await p.tap(odd);
});
