/*
 * Plays the level to its tenth thing, with hammer and key on the way, and takes pictures at
 * several stages.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const take = async (...keys: string[]) => {
    for (const key of keys) {
      await p.tap(`答案${key}`);
      await p.wait(1);
    }
  };
  await p.waitFor('答案韭菜');
  await take('韭菜');
  await p.shot('chives');
  for (const cover of ['生蚝', '衣柜1', '衣柜2']) await p.tap(cover);
  await p.swipe('被子x', -60, 80);
  for (const target of ['金砖', 'rolepjl', 'rolepjl']) {
    // The hammer is out of play during a blow, so each drag waits for its return.
    await p.waitFor('锤子');
    await p.drag('锤子', target);
    await p.wait(0.3);
  }
  await p.shot('blow');
  await p.wait(2.5);
  await p.shot('uncovered');
  await p.drag('钥匙', '衣柜2');
  await p.wait(0.2);
  await take('生蚝', '绿帽子', '地契', '金砖', '药罐', '高跟鞋', '画');
  await p.wait(2);
  await p.shot('eight');
  await take('十全大补丸', '枸杞');
});
