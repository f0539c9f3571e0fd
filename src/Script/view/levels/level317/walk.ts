/*
 * Plays the whole story to its good ending and takes screenshots, with one helper that runs a
 * chapter from names to clues.
 */
import { type Player, walk } from '#workbench';
import { story } from './data.ts';

/** Puts the names on the figures, then finds these clues. */
async function chapter(
  p: Player,
  number: number,
  clues: readonly string[],
  before?: () => Promise<void>,
): Promise<void> {
  await p.waitFor('roleProp');
  await p.wait(0.4);
  await p.shot(`names${number}`);
  // Chapters count from 1, the array from 0.
  for (const role of story[number - 1]!.roles) await p.drag(`roleProp/${role}`, `scene${number}/${role}`);
  await p.wait(0.7);
  await p.shot(`named${number}`);
  // In chapter 3 this opens the bin; until then the book is hidden and could not be tapped.
  await before?.();
  for (const clue of clues) {
    await p.tap(`scene${number}/${clue}X`);
    await p.wait(1.2);
    // Just some clues open a page, which must be closed before the next tap.
    if (!p.sees('alertTX')) continue;
    await p.shot(clue);
    await p.tap('alertTX/bg');
  }
  await p.shot(`found${number}`);
}

export default walk(async (p) => {
  await p.tap('是');
  await chapter(p, 1, ['害怕1', '绳子', '阴笑', '报纸']);
  await p.wait(3);
  await chapter(p, 2, ['害怕2', '指甲1', '衣服', '告示牌']);
  await p.wait(3);
  await chapter(p, 3, ['驱魔秘籍', '害怕3', '旋风腿', '兴奋'], () => p.tap('垃圾桶'));
  await p.waitFor('通关');
  // Outlasts the `stays: 1` with which script.ts opens this page.
  await p.wait(1.4);
  await p.shot('end');
  await p.tap('alertTX/bg');
});
