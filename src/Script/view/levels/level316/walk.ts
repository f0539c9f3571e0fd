/*
 * Plays the level through by script and takes screenshots along the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(1);
  await p.shot('room');
  for (const name of ['破门', '人影', '抓痕', '红眼', '绿水']) await p.tap(`${name}X`);
  await p.tap('阴笑');
  await p.wait(1);
  await p.shot('unveiled');
  await p.drag('抹布', '墙壁');
  // Outlasts the wiping in script.ts: four strokes of 0.3, so 1.2 seconds.
  await p.wait(1.5);
  for (const name of ['我不甘心', '小刀', '恐怖头饰', '三长两短', '污渍']) await p.tap(`${name}X`);
  await p.wait(1);
  await p.shot('eleven');
  await p.tap('烟雾X');
});
