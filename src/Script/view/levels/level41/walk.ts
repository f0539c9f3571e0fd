/*
 * Taps the ten odd dishes by name, with a shot after the first four.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['鲱鱼罐头', '光绪年腊肉', '老坛酸袜', '仰望星空']) await p.tap(odd);
  await p.shot('found');
  for (const odd of ['拖鞋牛排', '麻辣毛蛋', '土豆成林', '鼠条三明治', '恒河水', '假牙果冻']) await p.tap(odd);
});
