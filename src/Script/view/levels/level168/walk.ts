/*
 * Solves the level with all twelve words; the wait of 0.4 outlasts the stick's slide of 0.25
 * before the shot.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const word of ['T恤', 'V领', '维C', 'K歌', 'B超', 'Q弹']) await p.tap(word);
  await p.drag('U盘', '盘子');
  await p.wait(0.4);
  await p.shot('served');
  for (const word of ['U盘', 'O型血', 'X光', 'S钩', 'AA制', 'E人']) await p.tap(word);
});
