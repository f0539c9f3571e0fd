/*
 * Plays the level through: both halves of every recipe go to the pot, then the bamboo to the boy.
 * The pauses follow the animations in the level's script, so a change of timing there has to be
 * carried over here.
 */
import { type Player, walk } from '#workbench';
import { recipes } from './data.ts';

/** Looks for a thing and carries it to its goal, by way of the screen's edge where that lies beyond it. */
async function carry(p: Player, thing: string, goal: string): Promise<void> {
  const aside = (): number => p.beside(`content/${goal}`, 0, 0).x;
  // With a window 750 wide the edge is 355. A goal at x 600 makes the finger hold at 355 until the
  // goal is nearer than 255, then return to the middle before the drop.
  const edge = p.find('window').width / 2 - 20;
  await p.bringIntoView(`content/${thing}`);
  await p.down(`content/${thing}`);
  if (Math.abs(aside()) > edge) {
    await p.move({ x: Math.sign(aside()) * edge, y: 0 });
    await p.waitFor(() => Math.abs(aside()) < edge - 100);
    await p.move({ x: 0, y: 0 }, 0);
  }
  await p.move(`content/${goal}`);
  await p.up();
}

export default walk(async (p) => {
  for (const [dish, first, second] of recipes) {
    await carry(p, first, '锅');
    await p.wait(0.5);
    if (dish === '水煮肉片' || dish === '烤乳猪') await p.shot(first);
    await p.wait(0.4);
    await carry(p, second, '锅');
    // A dish stands large in the middle from 1.0 to 1.5 seconds after the drop, so a picture at
    // 1.2 catches it.
    await p.wait(1.2);
    if (dish === '鱼香肉丝' || dish === '烤乳猪') await p.shot(dish);
    await p.wait(1.1);
  }
  await carry(p, '竹子', '小孩');
  await p.shot('bamboo');
  await p.wait(2.4);
  await p.shot('menu');
});
