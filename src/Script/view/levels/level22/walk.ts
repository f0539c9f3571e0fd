/*
 * Taps this level's ten oddities in two fives around one picture.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['口罩吊床', '手机影院', '吐司大床', '戒指王冠', '茶杯温泉']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['饼干餐桌', '香蕉滑梯', '纽扣车轮', '袜子睡袋', '棒棒糖灯']) await p.tap(odd);
});
