/*
 * Taps the twelve tricks by name, with a shot once six are found.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['老将跑路', '天马行空', '真把卒吃了', '小兵打地洞', '大象游过河', '小兵贴牌']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['磁铁挪子', '炮改火箭', '车改跑车', '红中凑数', '袖里藏车', '手机支招']) await p.tap(odd);
});
