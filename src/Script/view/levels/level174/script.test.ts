import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { Level_174 } from '#script/view/levels/level174/script.ts';
import { finger, play, run } from '#test/playing.ts';

async function ticket(index: number) {
  const played = await play<Level_174>(174);
  const { level } = played;
  finger(level.buyBtn);
  run(0.3);
  for (let i = 0; i < index; i++) {
    scratch(level);
    finger(level.buyNextBtn);
  }
  return played;
}

function scratch({ ticketNode }: Level_174, rows = [150, 90, 30, -30, -90, -150]): void {
  for (const y of rows) finger(ticketNode.toWorld({ x: -300, y }), ticketNode.toWorld({ x: 300, y }));
}

test('buying again deals the same ticket, also on credit; only the winning animal pays', async () => {
  const { level } = await ticket(0);
  for (let i = 0; i < 10; i++) {
    finger(i % 2 ? level.buyBtn : level.closeBtn);
    run(0.3);
  }
  expect([level.moneyLabel.text, level.currWinType]).toEqual(['-20', '猪']);
  scratch(level);
  expect(level.moneyNum).toBe(-20 + level.items.find(({ node }) => node.name === '猪')!.amount);
  expect(level.buyNextBtn.active).toBe(true);
});

test('a sheep counts only at the winning symbol', async () => {
  const { level } = await ticket(1);
  scratch(level);
  const sheep = level.pieces.node.children[0]!;
  const home = sheep.toWorld();
  finger(sheep, level.pieces.chest);
  expect(sheep.toWorld()).toEqual(home);
  finger(sheep, level.winIconSprite.node);
  expect([sheep.active, level.winIconSprite.node.child('倍数').need(Label).text]).toEqual([false, 'x2']);
});

test('the chicken may be brought to the dog too, and that prize wins whatever the balance', async () => {
  const { level, events } = await ticket(6);
  scratch(level);
  finger(level.pieces.node.child('鸡'), level.pieces.node.child('狗'));
  run(8.2);
  level.moneyNum = -500;
  finger(level.node);
  run(4.1);
  expect([level.moneyNum, events]).toEqual([999_500, ['open gamesucess']]);
});
