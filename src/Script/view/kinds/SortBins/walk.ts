/** For the walkthroughs of words to sort. */
import { type Player, walk } from '#workbench';
import { LevelItem_9 } from './LevelItem_9.ts';

/** Sorts so many words as they come by, or all that are left. */
async function sort(p: Player, count = Number.POSITIVE_INFINITY): Promise<void> {
  const left = () => p.find('itemFather').children.filter(({ active }) => active);
  /** One that is well in view, and that no other lies on. */
  const free = () =>
    left().find(
      (tile, i, all) =>
        Math.abs(tile.x) < 280 &&
        !all.slice(i + 1).some(({ x, y, width }) => y === tile.y && Math.abs(x - tile.x) < width / 2 + 10),
    );
  for (let done = 0; done < count && left().length; done++) {
    await p.waitFor(() => free() !== undefined);
    const tile = free();
    const bin = tile && p.find('endItemFather').children[tile.need(LevelItem_9).type];
    if (bin) await p.drag(p.beside(tile, 0, 0), bin);
  }
}

/** Looks at the full lane and at the first remark, and sorts the rest. */
export const sortWalk = walk(async (p) => {
  await p.wait(12);
  await p.shot('lane');
  for (let i = 0; i < 12 && !p.sees('speakItem'); i++) await sort(p, 1);
  await p.wait(0.2);
  await p.shot('remark');
  await sort(p);
});
