/*
 * Plays the night through without a mistake and takes pictures on the way. The steps keep the
 * order of the rounds, with a blink between them, because the next thing to use comes with it.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  /** Waits until the eyes have closed and opened again. */
  const blink = async (): Promise<void> => {
    await p.waitFor('眨眼');
    await p.wait(1);
  };
  await p.tap('是');
  await p.waitFor('敲');
  await p.tap('门');
  await p.wait(3);
  await p.shot('arrival');
  await blink();
  await p.shot('coffin');
  await p.tap('棺材');
  await blink();
  await p.drag('纸钱', '火盆');
  await blink();
  // The rag cannot be carried until 3 s after the footprints begin.
  await p.wait(3);
  await p.shot('footprints');
  await p.drag('抹布', '脚印');
  await blink();
  await p.drag('绣花鞋', '鞋子点');
  await blink();
  await p.shot('figure');
  await p.drag('纸人', '火盆');
  await blink();
  await p.drag('牌位', '桌子');
  await blink();
  await p.drag('长明灯', '火盆');
  await blink();
  // Opened for the mirror, and left open for the guest at the end.
  await p.tap('柜子');
  await p.shot('painting');
  await p.drag('八卦镜', '诡异的画');
  await blink();
  await p.shot('rope');
  await p.drag('剪刀', '绳子');
  await blink();
  await p.tap('人');
  await p.wait(0.6);
  await p.drag('人', '柜子');
  await p.shot('hidden');
  await blink();
  await p.wait(2);
  await p.shot('ghost');
});
