import { beforeEach, expect, test } from 'vitest';
import { type Component, game, Node, Particles, type Picture, Sprite } from '#engine';
import { Particle } from '#script/view/base/Particle.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { UICheck } from '#script/view/base/UICheck.ts';
import { UICheckImg } from '#script/view/base/UICheckImg.ts';
import { UICount } from '#script/view/base/UICount.ts';
import { finger, run } from '#test/playing.ts';

let node: Node;
const shown = () => node.children.map((child) => Number(child.active)).join('');
beforeEach(() => {
  game.reset();
  node = game.world.root.addChild(new Node('widget').setPosition(100, 100).setSize(100, 100));
  for (const name of 'abc') node.addChild(new Node(name));
});

test.each<[new () => Component, string, Record<number, string>]>([
  [UICheck, 'check', { 0: '100', 2: '001', 5: '000' }],
  [UICount, 'count', { 0: '000', 2: '110', 5: '111' }],
])('%o shows its children by number', (type, key, looks) => {
  const widget = node.add(type);
  for (const [number, look] of Object.entries(looks)) {
    Object.assign(widget, { [key]: Number(number) });
    expect([number, shown()]).toEqual([number, look]);
  }
});

test('a helper stands on its node from when that is first shown', () => {
  node.active = false;
  const helpers = [node.add(UICheck), node.add(UICount), node.add(Particle)];
  expect(node.ck).toBeUndefined();
  node.active = true;
  expect([node.ck, node.ct, node.ts]).toEqual(helpers);
});

test('a tapped switch leaves it to the level what shows', () => {
  const log: number[] = [];
  node.parent?.on('onCheck', (id: number) => void log.push(id));
  node.add(UICheck, { checkID: 7 });
  finger({ x: 100, y: 100 });
  expect([log, shown()]).toEqual([[7], '100']);
});

test('pictures follow one another', () => {
  const pictures = ['a', 'b'].map((path) => ({ path, full: [10, 10] }) as unknown as Picture);
  const sprite = node.add(Sprite);
  const switcher = node.add(UICheckImg, { imgArr: pictures });
  expect(sprite.picture?.path).toBe('a');
  switcher.star();
  run(0.11);
  expect(sprite.picture?.path).toBe('b');
  switcher.check = 9;
  expect(sprite.picture).toBeNull();
});

test('a touch on a panel does not begin one of the scene behind', () => {
  let touched = 0;
  game.world.root.on('touchstart', () => void touched++);
  node.add(StopPropagation);
  finger({ x: 100, y: 100 });
  expect(touched).toBe(0);
});

test('particles end gently, and their node with the last one', () => {
  const source = node.child('a').add(Particles);
  const group = node.add(Particle);
  run(0.1);
  group.stopDelay(1);
  run(1.5);
  expect([source.emitting, node.isValid]).toEqual([false, true]);
  run(1);
  expect(node.isValid).toBe(false);
});
