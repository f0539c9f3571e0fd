/*
 * Plays the poem twice: first with the four dinner phrases, which are handed in and refused, then
 * with the right ones, which save the goose.
 */
import { fill } from '#script/view/kinds/Poem/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(1.4);
  await p.shot('plea');
  for (const [dish, place] of [['向铁锅', '向天歌'], ['炖土豆', '浮绿水'], ['红烧', '红掌'], ['配米饭', '拨清波']] as const)
    await fill(p, dish, place); // biome-ignore format: pairs
  await p.wait(0.4);
  await p.shot('dinner');
  await p.tap('交卷'); // she objects, and everything begins anew
  await p.wait(1);
  await p.shot('objection');
  await p.ready();
  // A right phrase has the same name as its slot, so no place is passed.
  for (const phrase of ['向天歌', '浮绿水', '红掌', '拨清波']) await fill(p, phrase);
  await p.wait(0.4);
  await p.shot('poem');
  await p.tap('交卷');
  await p.wait(0.8);
  await p.shot('saved');
});
