import { beforeEach, expect, test } from 'vitest';
import { Component, game, Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { LoadHeiPing } from '#script/control/overlay/LoadHeiPing.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { run } from '#test/engine.ts';
import { lock, lockUntilPopup, unlock } from './screenLock.ts';

class Owner extends Component {}
let locked = false;
let [one, other] = [new Owner(), new Owner()];
const shell = (on: boolean): void => void game.events.emit(GameEventName.LOCK_SCREEN, on);

beforeEach(() => {
  game.reset();
  locked = false;
  game.events.on(GameEventName.LOCK_SCREEN, (on) => void (locked = on));
  [one, other] = [1, 2].map(() => game.world.root.addChild(new Node()).add(Owner)) as [Owner, Owner];
});

test('each lock counts for itself: the screen is unlocked when the last has ended', () => {
  lock(one, 1);
  lock(one, 3);
  lock(other);
  run(1.5);
  unlock(other);
  expect(locked).toBe(true);
  run(1.6);
  expect(locked).toBe(false);
});

test.each<[string, (owner: Owner) => void]>([
  ['hidden', ({ node }) => void (node.active = false)],
  ['destroyed', ({ node }) => node.destroy()],
])('an owner who is %s holds it no longer', (_, goes) => {
  lock(one);
  lock(other, 1);
  goes(one);
  expect(locked).toBe(true);
  run(1.1);
  expect(locked).toBe(false);
});

test('what ends a level locks the screen until a popup or the shell unlocks it, and these unlock it for everybody', () => {
  lock(one, 1);
  lockUntilPopup(other);
  run(1.1);
  lock(one);
  unlock(one);
  expect(locked).toBe(true);
  other.node.destroy(); // the next level comes, still in the dark
  expect(locked).toBe(true);
  lock(one);
  shell(false);
  lock(one, 1);
  run(1.1);
  expect(locked).toBe(false);
});

test.each<[string, () => void]>([
  ['cover that fades', () => void game.events.emit(GameEventName.load_Screen, 4)],
  ['cover that goes at once', () => void game.events.emit(GameEventName.load_Screen, 3)],
  ['popup that closes', () => PopupMag.instance.close('win')],
])('a %s leaves the locks of the level below it', (_, goes) => {
  const { root } = game.world;
  root.addChild(new Node()).add(LoadHeiPing, { heibg: root.addChild(new Node()), waiting: new Node() });
  PopupMag.instance.view.set('win', root.addChild(new Node()));
  lock(one, 3);
  run(0.1);
  goes();
  run(1);
  expect(locked).toBe(true);
  run(2);
  expect(locked).toBe(false);
});
