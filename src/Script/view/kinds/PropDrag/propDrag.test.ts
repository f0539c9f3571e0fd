/*
 * Plays a tiny scene with simulated touches: one thing lies in the strip, the other in the scene,
 * and both have the same rule for the same target. What differs between them is therefore due to
 * their place alone. The tests follow the copy in the hand, the opacity of the thing it came from,
 * and the touches that arrive while the scene is locked.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine';
import { PropDragScene } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { give } from '#test/kinds/props.ts';
import { stage } from '#test/kinds/stories.ts';
import { hold, run } from '#test/playing.ts';

/**
 * Must miss the target, or the rule would apply and nothing would fly back.
 */
const NOWHERE = { x: 375, y: 780 };

class Kitchen extends PropDragScene {
  cooked: Node[] = [];
  protected override begin(): void {
    for (const thing of ['盐', '鱼']) this.use(thing, [{ on: '锅', do: () => void this.cooked.push(this.keep()) }]);
  }
}
function kitchen(): Kitchen {
  const strip = new Node('strip').setPosition(0, -500).setSize(750, 200);
  const props = strip.addChild(new Node('props').setSize(750, 200));
  props.addChild(new Node('盐').setSize(100, 100)).addChild(new Node('图').setSize(80, 80));
  const scene = { 锅: [0, 600, 300], 鱼: [-400, 0, 200] } as const;
  const { level } = stage(Kitchen, scene, { props, gameFail: new Node() });
  level.node.addChild(strip);
  run(0.1);
  return level;
}
test('a thing of the strip stays there while it is used, one of the scene does not, and both fly back', () => {
  const level = kitchen();
  const { props } = level;
  // The copy hangs directly under the level's node while it is held or flies. That of the strip
  // thing is a clone of its child 图, hence the two names.
  const copies = () => level.node.children.filter(({ name }) => name === '图' || name === '鱼').length;
  for (const [thing, left] of [['盐', 255], ['鱼', 0]] as const) {
    const node = props.find(thing) ?? level.part(thing);
    give(level, thing, NOWHERE);
    expect([copies(), node.opacity]).toEqual([1, left]);
    run(0.4);
    expect([copies(), node.opacity]).toEqual([0, 255]);
    give(level, thing, '锅');
    expect([copies(), level.cooked.at(-1)?.parent]).toEqual([0, level.content]);
  } // biome-ignore format: short
});

test.each(['盐', '鱼'])('%s is taken by a finger that has waited for it to fly back', (thing) => {
  const level = kitchen();
  const [from, to] = [(level.props.find(thing) ?? level.part(thing)).toWorld(), level.part('锅').toWorld()];
  give(level, thing, NOWHERE);
  // The finger comes down during the flight of 0.25 seconds and is only remembered. After 0.3 the
  // small move asks again, and now the thing is taken.
  hold(from, 0.3, { x: from.x + 5, y: from.y }, to);
  expect(level.cooked.length).toBe(1);
});

test('who lets something go during a skit can use nothing before that ends', () => {
  const level = kitchen();
  // The lock starts at 0.1 seconds, with the fish already in the hand, and lasts until 1.1. The
  // second thing is tried before that.
  level.scheduleOnce(() => level.lockFor(1), 0.1);
  hold(level.part('鱼').toWorld(), 0.2, NOWHERE);
  run(0.5);
  give(level, '盐', '锅');
  expect(level.cooked).toEqual([]);
});
