/*
 * Seats the ten riders by rising number, which works because each one's carriers have lower
 * numbers than he has, and takes pictures after the fourth, with everybody on board and during the
 * drive.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (let id = 1; id <= 10; id++) {
    if (p.sees(`显示节点/${id}`)) continue;
    await p.drag(
      p
        .find('propNode')
        .children.flatMap((slot) => slot.children)
        .find(({ name }) => name === `${id}`) ?? `${id}`,
      `显示节点/${id}`,
    );
    if (id !== 4) continue;
    await p.wait(1);
    await p.shot('four');
  }
  await p.wait(1.4);
  await p.shot('all');
  await p.wait(1.3);
  await p.shot('off');
});
