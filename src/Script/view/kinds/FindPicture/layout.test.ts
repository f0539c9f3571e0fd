import { expect, test } from 'vitest';
import { game, type Label, Layout, Node, Widget } from '#engine';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { Level_12, Level_194 } from '#script/view/kinds/FindPicture/variants.ts';
import { stage } from '#test/kinds/finds.ts';
import { play, run } from '#test/playing.ts';

test.each([
  [FindPicture, 10, { side: 0, bottom: 400, gapX: 52, left: 0 }],
  [FindPicture, 8, { side: 0, bottom: 380, gapX: 0, left: 40 }],
  [Level_12, 10, { side: 40, bottom: 400, gapX: 40, left: 0 }],
  [Level_194, 10, { side: 0, bottom: 400, gapX: 40, left: 0 }],
])('%o with %i answers makes room for its picture', (type, answerCount, { side, bottom, gapX, left }) => {
  class Aligned extends type {
    override start(): void {
      super.start();
      for (const node of [this.showMask, this.time?.node]) node?.add(Widget);
      this.answerFather?.add(Layout);
    }
  }
  const { level } = stage(Aligned, { answerCount, addTimeBtn: new Node() });
  run(0.2);
  const bar = level.answerFather as Node;
  const [window, clock, slots] = [level.showMask.need(Widget), level.time?.node.need(Widget), bar.need(Layout)];
  const stands = [bar, level.addTimeBtn].map((node) => [node?.scale, node?.y].join());
  expect(stands).toEqual(['0.8,-560', '0.8,-30']);
  expect([window.top, window.left, window.right, window.bottom, clock?.top]).toEqual([235, side, side, bottom, 190]);
  expect([bar.width, slots.gapX, slots.left]).toEqual([80, gapX, left]);
});

const upperEdge = (node: Node): number => node.worldBox().y + node.worldBox().height;
test.each([
  [314, true],
  [65, false],
  [243, true],
])(
  'the slots of level %i end in the middle below its picture, which fills the width (%s) or shows whole',
  async (id, wide) => {
    const { level } = await play<FindPicture>(id);
    const bar = (level.answerFather as Node).worldBox();
    run(0.3);
    expect(level.answerFather?.worldBox()).toEqual(bar); // the prefab has it where it stays
    for (const height of [1334, 1624]) {
      game.world.resize(750, height);
      run(0.05);
      const slots = (level.answerFather as Node).children.map((slot) => slot.worldBox());
      const [left, right] = [Math.min(...slots.map((s) => s.x)), Math.max(...slots.map((s) => s.x + s.width))];
      const { showMask: window, showImg: picture } = level;
      expect(picture.width * picture.scale).toBeCloseTo(window.width);
      expect(upperEdge(picture)).toBeCloseTo(upperEdge(window));
      if (wide) expect(window.width).toBe(734);
      else expect(picture.height * picture.scale).toBeCloseTo(window.height);
      expect(left).toBeGreaterThan(0);
      expect(left + right).toBeCloseTo(2 * level.node.toWorld().x);
      expect(new Set(slots.map((s) => Math.round(s.y))).size).toBeLessThanOrEqual(2);
      expect(Math.max(...slots.map((s) => s.y + s.height))).toBeLessThan(level.showMask.worldBox().y);
    }
  },
);

test.each([
  ['人造月亮', 1],
  ['青花直升机', 1],
  ['超级无敌大月饼', 2],
])('the name %s stands clear of its picture and of the seam of its card', async (name, rows) => {
  const { level } = await play<FindPicture>(65);
  level.ShowAnswer('人造月亮', { x: 0, y: 0 });
  run(1);
  const label = level.answerLabels[0] as Label;
  label.text = name;
  const { lines, drawnSize, lineStep, node } = label;
  const [slot, half] = [node.parent as Node, ((rows - 1) * lineStep + drawnSize) / 2];
  expect(lines.length).toBe(rows);
  expect(node.y + half).toBeLessThan(slot.child('iconSprite').parentBox().y);
  expect(node.y - half).toBeGreaterThan(7 - slot.height / 2);
});
