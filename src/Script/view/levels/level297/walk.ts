/*
 * Plays the whole visit, from the door to the tap on the clown. The items are grouped as the
 * script brings them out, with a wait for a newly shown node before the next group.
 */
import { uncover } from '#script/view/kinds/Xray/walk.ts';
import { type Player, walk } from '#workbench';
import { ANSWER } from './data.ts';

/** Finds the items, and takes a picture of the last. */
function find(p: Player, ...items: string[]): Promise<void> {
  const names = items.map((item) => ANSWER + item);
  return uncover(p, names, names.slice(-1));
}

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(2.6);
  await p.tap('点击门');
  await p.wait(1.5);
  await p.shot('door');
  await p.waitFor('scene2');
  await p.wait(0.5);
  await find(p, '皮鞭', '安眠药', '雕像');
  await find(p, '水费单');
  // Closing the bill's page makes it the fourth find, which sends the client away.
  await p.tap('alertTX/bg');
  await p.waitFor('点击女人2');
  await p.wait(0.5);
  await find(p, '头发', '衣服');
  await p.waitFor('透视C面具');
  await find(p, '腰子', '面具', '血手印');
  await p.waitFor('scene3');
  await p.wait(0.5);
  await find(p, '马桶', '电锯', '人头');
  await p.waitFor('小丑');
  await p.wait(0.7);
  await p.shot('clown');
  await p.tap('小丑');
});
