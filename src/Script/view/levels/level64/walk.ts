import { distance, type Vec2 } from '#engine';
import { type Player, walk } from '#workbench';
import { REACH } from './script.ts';

const SPOTS = Array.from({ length: 99 }, (_, i) => ({ x: ((i % 9) - 4) * 55, y: (Math.floor(i / 9) - 5) * 55 }));

/** Keeps to the freest place nearby, and dashes off when cornered, until the question comes. */
async function dodge(p: Player, name: string): Promise<void> {
  const [field, player, view] = [p.find('ziFather'), p.find('playerNode'), p.find('view1')];
  const room = (spot: Vec2): number => Math.min(300, ...field.children.slice(1).map((tile) => distance(spot, tile)));
  await p.waitFor(() => view.scale === 0);
  await p.ready();
  await p.down({ x: 0, y: 0 });
  for (let step = 0; view.scale === 0 && step < 300; step++) {
    const near = SPOTS.filter((spot) => distance(spot, player) < (room(player) < 100 ? 400 : 170));
    const best = near.reduce((a, b) => (room(b) > room(a) ? b : a));
    await p.move({ x: best.x / REACH, y: best.y / REACH });
    if (step === 15) await p.shot(name);
    if (player.scaleY < 1) break;
  }
  await p.up();
  if (player.scaleY < 1) await dodge(p, name); // caught: the act begins anew
}

export default walk(async (p) => {
  const answers = { fires: '20把', ladies: '祝英台', sons: '25个', riders: '黄盖' };
  for (const [name, answer] of Object.entries(answers)) {
    await dodge(p, name);
    await p.wait(0.4);
    if (name === 'fires' || name === 'riders') await p.shot('question');
    await p.tap(`answerFather/${answer}`);
  }
});
