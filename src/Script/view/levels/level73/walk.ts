/*
 * Waits 0.6 seconds after the stars because the Archer takes 0.5 to fade in.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['处女座', '白羊座', '社牛', '帐篷', '星空']) await p.tap(odd);
  await p.wait(0.6);
  await p.shot('archer');
  for (const sign of ['射手', '天蝎', '天秤', '双鱼', '狮子', '摩羯', '巨蟹', '水瓶']) await p.tap(`${sign}座`);
});
