/*
 * Plays the level from start to end: takes a prize that is already showing, then scratches, plays
 * and replaces up to nine tickets. The prize kind read from the pieces chooses between tap and
 * drag, and the level's hasEnded stops the loops.
 */
import { type Player, walk } from '#workbench';
import { Level_174 } from './script.ts';

/** To and fro over the cover, from one row to another. */
async function scratch(p: Player, rows: readonly number[]): Promise<void> {
  // Odd rows run backwards, so rows 150 and 90 give (-290,150), (290,150), (290,90), (-290,90),
  // one unbroken zigzag.
  const way = rows.flatMap((y, i) => (i % 2 ? [290, -290] : [-290, 290]).map((x) => p.beside('ticketNode', x, y)));
  await p.ready();
  await p.drag(way[0]!, ...way.slice(1));
}

async function collect(p: Player, prize: string): Promise<void> {
  while (p.sees('ZhongJiangView') && !p.level.need(Level_174).hasEnded) {
    await p.wait(0.6);
    await p.shot(prize);
    await p.tap(p.beside('奖品', 0, 0));
    await p.wait(2.6);
  }
}

export default walk(async (p) => {
  const level = p.level.need(Level_174);
  await p.ready();
  await collect(p, 'left');
  if (p.sees('jizi')) await p.tap('buyBtn');
  for (let tickets = 0; tickets < 9 && !level.hasEnded; tickets++) {
    await scratch(p, [150, 90, 30]);
    const prize = level.pieces.currSpecialType;
    if (prize === '五虎上将') await p.shot('half');
    await scratch(p, [-30, -90, -150]);
    // The children are copied because a gesture may change the list, and the prize kind is tested
    // again for each piece because a gesture may clear it.
    for (const piece of [...level.pieces.node.children]) {
      if (!level.pieces.currSpecialType || !piece.active || piece.name === '鸡') continue;
      if (prize === '四马难追') await p.tap(piece);
      else await p.drag(piece, prize === '二龙戏珠' ? 'di/宝箱' : 'winIcon');
    }
    if (prize === '五虎上将') await p.wait(1).then(() => p.shot('title'));
    if (prize === '鸡犬不宁') for (const name of ['chase', 'brawl']) await p.wait(3).then(() => p.shot(name));
    if (level.hasEnded) return;
    await p.ready();
    await collect(p, 'prize');
    if (!level.hasEnded) await p.tap('buyNextBtn');
  }
});
