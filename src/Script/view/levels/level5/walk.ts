/*
 * Solves level 5 without a mistake and takes pictures on the way, with waits that follow the
 * script's timings.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const put = async (characters: string): Promise<void> => {
    for (const character of characters) await p.drag(`textConent/${character}`, p.beside('园', 0, 0));
  };
  await put('三人日');
  await p.shot('parts');
  for (const part of ['春1', '春2']) await p.drag(part, p.beside('bgNode/春', 0, 0));
  await put('目民夕卜');
  await p.shot('chu');
  await p.swipe('处Touch', 190, 0);
  await put('门耳鸟');
  await p.tap('bgNode/鸟');
  await p.wait(2.8);
  await p.shot('bird');
  await put('腋');
  await p.swipe('月', -170, 0);
  await p.swipe('夜', 190, 0);
  await p.wait(0.6);
  await p.shot('hair');
  await p.swipe('毛', 0, -120);
  // 0.6 s for the hair, 1.5 of pause and 5 of locked screen make 7.1.
  await p.wait(7.2);
  for (let i = 0; i < 3; i++) {
    await p.tap('树枝');
    // Longer than the 0.4 s of a shake, so the next tap counts.
    await p.wait(0.5);
  }
  await p.wait(1.4);
  await p.shot('blossoms');
  await p.wait(13);
  await p.shot('coffin');
});
