import { type Player, walk } from '#workbench';
import { recipes } from './data.ts';

/** At this height only the bamboo stands where a finger would take it instead of the picture. */
const FREE = -130;

/** Looks for a thing and carries it to its goal, by way of the screen's edge where that lies beyond it. */
async function carry(p: Player, thing: string, goal: string): Promise<void> {
  const aside = (name: string): number => p.beside(`content/${name}`, 0, 0).x;
  for (let pans = 0; pans < 4 && Math.abs(aside(thing)) > 320; pans++) {
    const side = Math.sign(aside(thing));
    const from = [150, 250].find((x) => Math.abs(aside('竹子') - side * x) > 60) as number;
    await p.drag({ x: side * from, y: FREE }, { x: side * (from - 300), y: FREE });
  }
  await p.down(`content/${thing}`);
  if (Math.abs(aside(goal)) > 220) {
    const edge = p.find('window').width / 2 - 20;
    await p.move({ x: Math.sign(aside(goal)) * edge, y: FREE });
    await p.waitFor(() => Math.abs(aside(goal)) <= 220);
    await p.move({ x: 0, y: FREE }, 0);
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
    await p.wait(1.2);
    if (dish === '鱼香肉丝' || dish === '烤乳猪') await p.shot(dish);
    await p.wait(1.1);
  }
  await carry(p, '竹子', '小孩');
  await p.shot('bamboo');
  await p.wait(2.4);
  await p.shot('menu');
});
