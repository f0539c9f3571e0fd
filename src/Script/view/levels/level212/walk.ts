import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['鱼罐头', '代挂鱼的', '一只拖鞋', '一颗水雷', '河神本人']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['龙王爷', '自行车', '水库塞子', '假牙', '绿秋裤']) await p.tap(odd);
});
