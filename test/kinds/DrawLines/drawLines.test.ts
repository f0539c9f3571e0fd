/*
 * Drags lines between the two columns of levels 15 and 16 and taps their pictures until patience
 * runs out. The helper starts a level and returns actions bound to it, and the tests read the
 * result from the active lines and the sounds heard. Sounds pile up through a test, so an expected
 * list begins at its start.
 */
import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import type { Level_15 } from '#script/view/kinds/DrawLines/Level_15.ts';
import { finger, play, run } from '../../playing.ts';

async function columns(id: number) {
  const { level, heard } = await play<Level_15>(id);
  const right = (i: number): Node => level.itemList2.children[i] as Node;
  const lines = (): number => level.node.children.filter((node) => node.name === 'LineNode' && node.active).length;
  const draw = (from: number, to: number): void => {
    const handle = (level.itemList1.children[from] as Node).child('eventNode');
    finger(handle, right(to).toWorld({ x: 100, y: 0 }));
  };
  const tap = (i: number): void => finger((level.itemList1.children[i] as Node).child('tu'));
  return { level, heard, right, lines, draw, tap };
}

test('a line stays only between partners, and the last one wins when nobody speaks any more', async () => {
  const { level, heard, right, lines, draw, tap } = await columns(15);
  draw(0, 1);
  expect([lines(), heard]).toEqual([0, ['cuowu']]);
  draw(0, 0);
  draw(0, 0); // deaf by now
  expect([lines(), heard]).toEqual([1, ['cuowu', '成功']]);
  expect(right(0).child('zi').need(Label).text).toBe('苹果\napple');
  for (let i = 1; i < level.levelData.length - 1; i++) draw(i, i);
  for (let i = 0; i < 3; i++) tap(7);
  // Fractions are dropped: a clip of 3 seconds gives 1 + floor(2.9) = 3, looked at 0.2 seconds
  // before and after.
  const wait = 1 + Math.floor(level.voice.seconds('很好多次点击') - 0.1);
  draw(7, 7);
  run(wait - 0.2);
  expect(heard).not.toContain('open gamesucess');
  run(0.4);
  expect(heard).toContain('open gamesucess');
});

// Level 15 keeps its impatient clip from the third tap on, while 16 counts anew and says the plain
// word at the fourth.
test.each([
  [15, 0, ['苹果', '苹果', '苹果多次点击', '苹果多次点击', '苹果多次点击', '苹果多次点击']],
  [16, 1, ['舒服', '舒服', '无特殊点击三次效果', '舒服', '舒服', '无特殊点击三次效果']],
])('level %i loses patience at the third tap', async (id, pair, says) => {
  const { heard, tap } = await columns(id);
  for (const _ of says) tap(pair);
  expect(heard).toEqual(says);
});
