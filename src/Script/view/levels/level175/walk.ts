/*
 * Taps five finds, takes a picture halfway, then taps the rest.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['脚力健', '塔尖打坐', '御剑买菜', '隔空倒茶', '单手挪车']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['一指禅', '千手大妈', '黄瓜双节棍', '铁砂掌', '狮吼功']) await p.tap(odd);
});
