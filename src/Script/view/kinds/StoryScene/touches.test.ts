import { expect, test } from 'vitest';
import { game, Node, Sprite } from '#engine';
import { Bag, bags } from '#script/view/kinds/StoryScene/Bag.ts';
import { type DragRule, drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { stage, Tale, type Things } from '#test/kinds/stories.ts';
import { FRAME, finger, put, run, touch } from '#test/playing.ts';

const KITCHEN: Things = {
  盘子: [0, 600, 200],
  空的: [400, 600, 0],
  锅: [400, 0, 300],
  灶: [400, 0, 300],
  鱼: [0, 0, 100],
};
const placeOf = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];
const ghostIn = (level: Tale) => level.node.subtree().find(({ name }) => name === 'ghost');

/** A finger comes down in the middle of the screen and moves there. Gives what lifts it. */
function carry(x: number, y: number, from = { x: 375, y: 667 }): () => void {
  game.world.touches.down(from.x, from.y);
  game.world.touches.move(x, y);
  run(0.05);
  return () => game.world.touches.up(x, y);
}

// ---- Drags

test.each<[string, Omit<DragRule, 'on'>, string, string[], [number, number]]>([
  ['goes home when it is dropped on nothing', {}, '空的', [], [0, 0]],
  ['goes home after a hit, too', {}, '盘子', ['盘子'], [0, 0]],
  ['may stay where it hit', { stays: true }, '盘子', ['盘子'], [0, 600]],
  ['may be used again', { again: true }, '盘子', ['盘子'], [0, 0]],
  ['is taken by the first of two', {}, '锅', ['锅'], [0, 0]],
  ['moves only across', { along: 'x', laid: () => {} }, '空的', [], [400, 0]],
  ['stays and is rubbed', { along: 'nowhere', stays: true }, '盘子', ['盘子'], [0, 0]],
])('a thing that is dragged %s', (_, rule, to, hits, place) => {
  const { level } = stage(Tale, KITCHEN);
  const hit: string[] = [];
  level.drag('鱼', { on: ['空的', '盘子', '锅', '灶'], do: (target) => void hit.push(target.name), ...rule });
  touch(level, '鱼', to);
  const fish = level.part('鱼');
  expect([hit, placeOf(fish), placeOf(level.content)]).toEqual([hits, place, [0, 0]]);
  expect(fish.listens('touchstart')).toBe(hits.length === 0 || Boolean(rule.again));
});

test('a thing that stays where it hit still goes home when it is dropped on nothing', () => {
  const { level } = stage(Tale, KITCHEN);
  level.drag('鱼', { on: ['盘子'], stays: true, again: true });
  touch(level, '鱼', '盘子');
  touch(level, '鱼', '空的');
  expect(placeOf(level.part('鱼'))).toEqual([0, 0]);
});

test.each([
  ['finger', '手'],
  ['middle', '架子'],
] as const)('a thing aimed with the %s is taken by %s', (aim, taker) => {
  const { level } = stage(Tale, { 伞: [0, 0, 100, 600], 架子: [0, 700, 100], 手: [0, 440, 100] });
  const hit: string[] = [];
  level.drag('伞', { aim, on: ['架子', '手'], do: (target) => void hit.push(target.name) });
  carry(375, 667 + 220, { x: 375, y: 667 - 130 })();
  expect(hit).toEqual([taker]);
});

test.each([
  ['parent', '篮子'],
  ['picture', 'content'],
  ['screen', 'level'],
] as const)('a ghost in the %s shows in place of the thing', (ghost, parent) => {
  const { level } = stage(Tale, { 篮子: [100, 0, 0] });
  const egg = put(level.part('篮子'), '蛋', -100, 0, 100);
  const steps: string[] = [];
  const note = (step: string) => () => void steps.push(step);
  level.drag(egg, { ghost, pressed: note('pressed'), start: note('start'), moved: note('moved'), end: note('end') });
  touch(level, egg);
  expect(steps.splice(0)).toEqual(['pressed']);
  const lift = carry(400, 800);
  const copy = ghostIn(level) as Node;
  expect([copy.parent?.name, placeOf(copy.toWorld()), egg.opacity]).toEqual([parent, [400, 800], 1]);
  lift();
  expect([ghostIn(level), egg.opacity, steps]).toEqual([undefined, 255, ['pressed', 'start', 'moved', 'end']]);
});

test.each([
  ['ghost', false, 0],
  ['plain', false, 1],
  ['label', true, 1],
] as const)('in a locked scene a drag of the kind "%s" begins: %s, and ends in %i hits', (kind, begins, hits) => {
  const { level } = stage(Tale, KITCHEN, { dragging: drags[kind] });
  const fish = level.part('鱼');
  let hit = 0;
  level.drag(fish, { on: ['盘子'], again: true, do: () => hit++ });
  level.locked = true;
  touch(level, '鱼', '盘子');
  expect(hit).toBe(Number(begins));
  hit = 0;
  level.unlock();
  const lift = carry(375, 967);
  level.lockFor(1);
  lift();
  expect([hit, fish.y, Boolean(ghostIn(level))]).toEqual(hits ? [1, 0, false] : [0, 600, true]);
  run(1.1);
  touch(level, { x: 375, y: 967 }); // what was frozen there is dropped now
  expect([hit, fish.y, ghostIn(level)]).toEqual([1, 0, undefined]);
});

test.each<[string, (level: Tale) => void]>([
  ['disabled', (level) => level.disable('鱼')],
  ['hidden', (level) => level.hide('鱼', 0)],
])('a thing that is %s in the hand leaves no ghost, and the picture moves again', (_, end) => {
  const { level } = stage(Tale, KITCHEN);
  level.viewport.zoom(0.5);
  level.drag('鱼', {});
  const lift = carry(400, 800);
  level.locked = true;
  end(level);
  run(0.1);
  lift();
  carry(250, 200, { x: 200, y: 200 })();
  expect([ghostIn(level), placeOf(level.part('鱼')), level.content.x]).toEqual([undefined, [0, 0], 50]);
});

test.each([
  ['carrying', 675, 0, 675],
  ['carrying', 676, -40, 676],
  ['leaving', 676, -40, 636],
] as const)('%s a thing, a finger at %i moves the scene by %i in ten frames', (scrolls, x, moved, ghostX) => {
  const { level } = stage(Tale, KITCHEN);
  level.drag('鱼', { scrolls });
  level.viewport.zoom(0.5);
  game.world.touches.down(375, 667);
  game.world.touches.move(x, 667);
  run(10 * FRAME);
  expect([Math.round(level.content.x), Math.round(ghostIn(level)?.toWorld().x ?? 0)]).toEqual([moved, ghostX]);
});

test.each([
  ['left', 40, 667, 120],
  ['right', 660, 667, -120],
  ['neither side', 60, 1320, 0],
])('held near %s of a far picture, a thing stays under the finger while that goes 12 px a frame', (_, x, y, way) => {
  const { level } = stage(Tale, KITCHEN, { dragging: drags.far });
  level.viewport.zoom(0.5);
  level.drag('鱼', {});
  game.world.touches.down(375, 667);
  game.world.touches.move(x, y);
  game.step(FRAME);
  const before = level.content.x;
  run(10 * FRAME);
  expect(level.content.x - before).toBeCloseTo(way);
  expect(Math.abs(level.part('鱼').toWorld().x - x)).toBeLessThan(0.01);
});

test('what is of no use there flies home, and can be taken again when it lies', () => {
  const { level } = stage(Tale, KITCHEN, { dragging: drags.far });
  const fish = level.part('鱼');
  const log: string[] = [];
  const note = (what: string) => () => void log.push(what);
  level.drag(fish, { on: ['盘子'], when: () => log.length > 0, missed: note('missed'), do: note('hit') });
  touch(level, fish, '盘子');
  run(0.1);
  expect([fish.y > 0, fish.y < 600]).toEqual([true, true]);
  touch(level, fish); // on its way
  run(0.3);
  expect(placeOf(fish)).toEqual([0, 0]);
  touch(level, fish, '盘子');
  expect(log).toEqual(['missed', 'hit']);
});

test('a picture that rests only zooms by the wheel, and a release that it missed spoils the next pan', () => {
  let locked = false;
  const { level } = stage(Tale, {}, { pinches: true, view: { rests: () => locked } });
  const { touches } = game.world;
  const pan = (): number => {
    finger({ x: 100, y: 300 }, { x: 200, y: 300 });
    return level.content.x;
  };
  level.viewport.zoom(0.5);
  touches.down(100, 300);
  locked = true;
  touches.up(100, 300);
  touches.wheel(100, 300, -1);
  expect([pan(), level.content.scale]).toEqual([0, 0.98]);
  locked = false;
  expect([pan(), pan()]).toEqual([0, 100]);
});

test('who is grabbed while he fades in is there at once; who is leaving goes all the same', () => {
  const { level } = stage(Tale, KITCHEN);
  const fish = level.part('鱼');
  level.drag(fish, {});
  for (const comes of [true, false]) {
    if (comes) level.show(fish);
    else level.hide(fish);
    run(0.1);
    const lift = carry(400, 800);
    if (comes) run(0.3);
    expect(fish.opacity === 1).toBe(comes);
    lift();
    run(0.3);
    expect([fish.active, fish.opacity]).toEqual([comes, comes ? 255 : 0]);
  }
});

test.each<[string, (level: Tale) => void]>([
  ['while the scene was locked', (level) => level.lockFor(0.2)],
  [
    'after something vanished under another',
    (level) => void level.part('盘子').once('touchstart', () => level.remove('盘子')),
  ],
])('a finger that came down %s carries the thing', (_, first) => {
  const { level } = stage(Tale, KITCHEN);
  const fish = level.part('鱼');
  level.drag(fish, {});
  first(level);
  touch(level, '盘子');
  game.world.touches.down(375, 667);
  run(0.3);
  game.world.touches.move(400, 700);
  run(0.1);
  expect(placeOf(fish.toWorld())).toEqual([400, 700]);
});

test('the picture stays under a finger that came too early for a thing, and moves again after it', () => {
  const { level } = stage(Tale, KITCHEN);
  level.viewport.zoom(0.5);
  level.drag('鱼', {});
  level.locked = true;
  carry(425, 667)();
  expect(level.content.x).toBe(0);
  carry(250, 200, { x: 200, y: 200 })();
  expect(level.content.x).toBe(50);
});

test('a thing for dragging swells when it is tapped, shakes its head when it is tried in vain', () => {
  const { level } = stage(Tale, KITCHEN);
  const fish = level.part('鱼');
  level.drag(fish, {});
  touch(level, '鱼');
  run(0.1);
  expect(fish.scale).toBeGreaterThan(1);
  run(0.3);
  touch(level, '鱼', '盘子');
  run(0.03);
  expect(Math.abs(fish.angle)).toBeGreaterThan(1);
  run(0.4);
  expect([Math.round(fish.scale * 1000), Math.round(fish.angle)]).toEqual([1000, 0]);
});

// ---- Taps

test('a tap answers once, or always, or only near where the finger came down', () => {
  const { level } = stage(Tale, KITCHEN);
  const done: string[] = [];
  level.onTap('锅', () => done.push('once'), { once: true, within: 10 });
  level.onTap('盘子', () => done.push('always'), { always: true });
  touch(level, '锅', { x: 586, y: 667 });
  level.locked = true;
  for (const part of ['锅', '盘子']) touch(level, part);
  level.unlock();
  for (const part of ['锅', '锅']) touch(level, part);
  expect(done).toEqual(['always', 'once']);
});

test.each(['press', 'release'] as const)('of several ways to go on only one is taken, at the %s', (on) => {
  const { level } = stage(Tale, KITCHEN);
  const taken: string[] = [];
  const take = (name: string) => (): void => {
    taken.push(name);
    level.part(name).active = false;
  };
  level.choose({ 锅: take('锅'), 盘子: take('盘子') }, { on });
  game.world.touches.down(375, 967);
  expect(taken.length).toBe(on === 'press' ? 1 : 0);
  game.world.touches.up(375, 967);
  touch(level, '锅');
  expect([taken, level.viewport.hold()]).toEqual([['盘子'], true]);
});

test('what has no answer to a tap shakes its head; what has just answered and the place itself do not', () => {
  const { level } = stage(Tale, { 墙: [0, 0, 1500, 2668], 盘子: [0, 600, 200], 锅: [400, 0, 300] });
  for (const name of ['墙', '盘子', '锅']) level.part(name).add(Sprite);
  level.onTap('锅', () => {}, { once: true });
  const shakes = (at: string | { x: number; y: number }): string[] => {
    touch(level, at);
    run(0.1);
    const moved = level.content.children.filter(({ angle }) => angle).map(({ name }) => name);
    run(0.4);
    return moved;
  };
  expect([shakes('锅'), shakes('锅'), shakes('盘子'), shakes({ x: 100, y: 300 })]).toEqual([[], ['锅'], ['盘子'], []]);
});

// ---- What the player has picked up

function bagWith(kind: keyof typeof bags, ...names: string[]) {
  const played = stage(Tale, { 包: [0, 0, 0], 糯米: [300, 0, 100] }, { dragging: drags.bag });
  const node = played.level.part('包');
  for (const name of names) node.addChild(new Node(name).setSize(100, 100)).active = false;
  return { ...played, bag: new Bag(played.level, node, bags[kind]) };
}

test.each([
  ['shelf', [-330, -165]],
  ['tray', [145, 245]],
] as const)('things on a %s have their places, and come back to them after a drag', (kind, places) => {
  const { level, bag } = bagWith(kind, '铃铛', '糯米', '锤子');
  level.drag('包/锤子', {});
  for (const name of ['糯米', '铃铛', '锤子']) bag.hold(name);
  touch(level, '包/锤子', { x: 375, y: 900 });
  bag.hold('糯米', false);
  touch(level, '包/锤子', { x: 375, y: 900 });
  expect(bag.things.map(({ x }) => x)).toEqual(places);
});

test('what is picked up flies into the bag, and nothing answers meanwhile', () => {
  const { level, log, bag } = bagWith('shelf', '米');
  bag.pickUp('糯米', { as: '米', done: () => log.push(`${bag.things.length} in the bag`) });
  run(0.8);
  expect([level.busy, log]).toEqual([true, ['成功']]);
  run(0.2);
  expect([level.busy, log[1], level.part('糯米').active]).toEqual([false, '1 in the bag', false]);
});

test('after a pinch the finger that stays moves the picture', () => {
  const { level } = stage(Tale, {}, { pinches: true });
  const { touches } = game.world;
  level.viewport.zoom(0.5);
  touches.down(300, 667, 0);
  touches.down(450, 667, 1);
  touches.up(300, 667, 0);
  touches.move(490, 667, 1);
  run(0.05);
  expect(level.content.x).toBe(40);
});
