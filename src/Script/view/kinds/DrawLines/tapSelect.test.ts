import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import type { Level_17 } from '#script/view/kinds/DrawLines/Level_17.ts';
import { finger, play, run } from '#test/playing.ts';

async function board(id: number) {
  const { level, log, events } = await play<Level_17>(id);
  const left = (i: number): Node => level.itemList1.child(`${i}_1`).child('eventNode');
  const right = (i: number): Node => level.itemList2.child(`${i}_2`);
  const lit = (): string[] =>
    [...level.itemList1.children, ...level.itemList2.children]
      .filter((item) => item.child('Bg').active)
      .map((item) => item.name);
  const lines = (): number => level.node.children.filter((node) => node.name === 'LineNode' && node.active).length;
  return { level, log, events, left, right, lit, lines };
}

test('a touch selects, a wrong tap keeps the selection, and the partner links', async () => {
  const { level, log, left, right, lit, lines } = await board(17);
  finger(right(1));
  expect([log, lit(), level.gameStartFlag]).toEqual([[], [], false]);
  finger(left(1));
  finger(right(2));
  expect([log, lit(), lines()]).toEqual([['爸——叫', 'cuowu'], ['1_1', '2_2'], 0]);
  finger(right(1));
  expect([log.slice(2), lit(), lines()]).toEqual([['成功', '绵羊'], [], 1]);
  expect(level.itemList1.child('1_1').child('biaoti').need(Label).text).toBe('爸——');
  expect(right(1).child('zi').need(Label).text).toBe('绵羊\n澳洲 baa');
});

test('a partner linked by a tap answers no more, one linked by a line is still a wrong one', async () => {
  const { log, left, right } = await board(18);
  finger(left(0));
  finger(right(0));
  finger(left(1), right(1));
  finger(left(2));
  log.length = 0;
  finger(right(0));
  expect(log).toEqual([]);
  finger(right(1));
  expect(log).toEqual(['cuowu']);
});

test('the end waits for the last sound whose length is known', async () => {
  const { level, events, left, right } = await board(17);
  level.levelData = { ...level.levelData, SoundTime: { '内——叫': 2.7 } };
  for (let i = 0; i < 8; i++) finger(left(i), right(i));
  run(2.9);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});
