/*
 * Plays the level through: gets caught once, then stows the cosmetics in one hiding place after
 * another, opening new places with the hammer, pushes and other props before filling them.
 */
import { carry, getCaught, push, stow, tap } from '#script/view/kinds/TidyUp/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  // The calls below add up to 16 stows, for instance three for 结婚照钱, split 2 and 1.
  const put = (to: string, times = 1) => stow(p, '一堆化妆品', to, times);
  await getCaught(p);
  await p.shot('room');
  await put('大嫂');
  await carry(p, '锤子', '墙裂');
  await p.wait(0.7);
  await put('墙裂', 2);
  await push(p, '结婚照', 0, -60);
  await put('结婚照钱', 2);
  await p.shot('left');
  await put('结婚照钱');
  await put('墙裂');

  await carry(p, '锤子', '暗格');
  await p.wait(0.7);
  await put('暗格钱');
  await carry(p, '方便面', '暗格');
  await p.shot('noodles');
  await put('暗格钱');
  await put('窗外');

  await carry(p, '榴莲刀', '榴莲');
  await p.wait(0.6);
  await p.shot('durian');
  await carry(p, '榴莲肉', '大嫂');
  await put('榴莲', 2);
  await carry(p, '上面榴莲', '榴莲');
  await tap(p, '橱柜');
  await put('橱柜', 3);
  await p.shot('kitchen');

  await push(p, '席梦思', 140);
  await put('钱床单');
  await p.shot('mattress');
  await p.tap('收拾好了');
});
