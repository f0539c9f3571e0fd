/*
 * Plays levels of partner lines with a simulated finger and checks what comes of it: the log of
 * sounds and popups, the line nodes left on the board, and the words and places of the items.
 * `columns` turns a played level into gestures by pair number, and `run` lets game time pass where
 * a popup is due. The angle test needs no level and drives `Line` alone.
 */
import { expect, test } from 'vitest';
import { Label, Node } from '#engine';
import { Level_15 } from '#script/view/kinds/DrawLines/Level_15.ts';
import { Line } from '#script/view/kinds/DrawLines/Line.ts';
import { lineLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { finger, type Played, play, playPrefab, run } from '#test/playing.ts';

function columns({ level, log }: Played<Level_15>) {
  // Only the heights are shuffled, not the order of the children, so equal numbers on both sides
  // are partners.
  const right = (i: number): Node => level.itemList2.children[i] as Node;
  // The hidden template has the same name, so inactive nodes must not count.
  const lines = (): number => level.node.children.filter((node) => node.name === 'LineNode' && node.active).length;
  const draw = (from: number, to: number): void => {
    const handle = (level.itemList1.children[from] as Node).child('eventNode');
    finger(handle, right(to).toWorld({ x: 100, y: 0 }));
  };
  const tap = (i: number): void => finger((level.itemList1.children[i] as Node).child('tu'));
  return { level, log, right, lines, draw, tap };
}

test('a line stays only between partners', async () => {
  const { log, right, lines, draw } = columns(await play(15));
  draw(0, 1);
  expect([lines(), log]).toEqual([0, ['cuowu']]);
  draw(0, 0);
  draw(0, 0); // they answer no more
  expect([lines(), log]).toEqual([1, ['cuowu', '成功']]);
  expect(right(0).child('zi').need(Label).text).toBe('苹果\napple');
});

test('taps join nothing, and the onlooker delays no end', async () => {
  const { level, log, right, lines, draw, tap } = columns(await play(15));
  tap(0);
  finger((level.itemList1.children[0] as Node).child('eventNode'));
  finger(right(0));
  expect([lines(), log]).toEqual([0, ['苹果']]);
  // Lets the tapped sound run out, so that only the fixed second before the popup remains.
  run(9);
  for (const i of level.itemList1.children.keys()) draw(i, i);
  run(0.95);
  expect(log).not.toContain('open gamesucess');
  run(0.1);
  expect(log).toContain('open gamesucess');
});

test('numbered, shifted and heard by its left words; nobody looks on, and the end waits for the last sound', async () => {
  const values = { leftIsShowName: false, soundNameIsRight: false, offestX: 20 };
  const file = { Left: [...'甲乙丙丁戊'], Right: [...'金木水火土'], SoundTime: { 戊: 2.7 } };
  const spec = lineLevel(Level_15, { pairs: [], values });
  const { level, log, right, draw, tap } = columns(await playPrefab(spec, { 'json/levelData': file }));
  const left = level.itemList1.children.map((item) => [item.child('biaoti').need(Label).text, item.x, item.y]);
  // With five rows the first is at 100 * (2 - 0) - 50 = 150, and x is -100 + 20 = -80.
  expect(left).toEqual([150, 50, -50, -150, -250].map((y, i) => [`${i + 1}`, -80, y]));
  expect(right(0).x).toBe(120);
  for (const to of [1, 0]) draw(0, to);
  for (const i of [1, 2, 3]) draw(i, i);
  for (const _ of 'abc') tap(4);
  expect(log.slice(-3)).toEqual(['戊', '戊', '戊']);
  draw(4, 4);
  // Without the 2.7 seconds of the last sound the popup would come after one second.
  run(2.9);
  expect(log).not.toContain('open gamesucess');
  run(0.2);
  expect(log).toContain('open gamesucess');
});

test('a button begins the level anew', async () => {
  const { level, events } = await play<Level_15>(16);
  finger(level.node.child('重来'));
  expect(events).toEqual(['restart']);
});

// Straight up, `atan2(0, -30)` gives 180, and -((180 + 90) % 360) is -270.
test.each([
  [0, 30, -270],
  [-30, 0, -180],
  [0, -30, -90],
  [30, 0, 0],
])('a line to (%i, %i) is turned by %i degrees', (x, y, angle) => {
  const { node } = new Node().add(Line);
  node.need(Line).updateLine({ x: 0, y: 0 }, { x, y });
  expect(node.angle).toBeCloseTo(angle);
  expect(node.width).toBe(30);
});

// A name in `thirdTaps` stays changed from the third tap on; any other gets the reply at taps 3
// and 6, where `taps % 3` is 0.
test.each([
  [15, 0, ['苹果', '苹果', '苹果多次点击', '苹果多次点击', '苹果多次点击', '苹果多次点击']],
  [16, 1, ['舒服', '舒服', '无特殊点击三次效果', '舒服', '舒服', '无特殊点击三次效果']],
])('level %i loses patience at the third tap', async (id, pair, says) => {
  const { log, tap } = columns(await play(id));
  for (const _ of says) tap(pair);
  expect(log).toEqual(says);
});
