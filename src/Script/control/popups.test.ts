import { beforeEach, expect, test, vi } from 'vitest';
import { Assets, Component, game, Node, register } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { box, run } from '#test/engine.ts';
import { bundleFile } from '#test/shell/run.ts';

const log: string[] = [];
class hint extends Component {
  setData({ type }: { type: number }): void {
    log.push(`data ${type}`);
  }
  override onEnable(): void {
    log.push('enabled');
  }
  override onDestroy(): void {
    log.push('destroyed');
  }
}
register({ hint });

const A = 'prefab/hint';
const B = 'prefab/win';
let popups: PopupMag;

beforeEach(async () => {
  const components = [{ type: 'hint' }];
  const prefabs = { [A]: { components }, [B]: {}, 'prefab/tip2': { components } };
  game.reset({ assets: new Assets({ open: async () => bundleFile({ prefabs }) }) });
  await game.assets.load('Gamebase');
  game.scenes.current = game.world.root.addChild(new Node('scene'));
  game.scenes.current.addChild(new Node('Canvas'));
  game.events.on(GameEventName.LOCK_SCREEN, (locked) => void log.push(`lock ${locked}`));
  game.events.on(GameEventName.POP_CHANG_OPEN, (path) => void log.push(`open ${path}`));
  game.events.on(GameEventName.POP_CHANG_CLOSE, (path) => void log.push(`close ${path}`));
  log.length = 0;
  popups = new PopupMag();
});

const OPENED = ['data 1', 'enabled', 'lock true', 'lock false', `open ${A}`];

test('a popup gets its data first, opens once, and closes once', () => {
  const closed = vi.fn();
  popups.close(A, true, closed);
  popups.open(A, { type: 1 });
  popups.open(A, { type: 2 });
  run(0.3);
  expect(log).toEqual(OPENED);
  popups.close(A, true, closed);
  popups.close(A, true, closed);
  run(0.3);
  expect(log.slice(OPENED.length)).toEqual(['lock true', 'lock false', `close ${A}`, 'destroyed']);
  expect([closed.mock.calls.length, popups.nowpops, popups.view.size]).toEqual([1, [], 0]);
});

test('a kept popup comes back as it was; without animation nobody is told', () => {
  popups.open(A, { type: 1 }, 'Gamebase', false);
  const node = popups.view.get(A);
  popups.close(A, false);
  run(0.3);
  popups.open(A);
  run(0.3);
  expect(log).toEqual(['data 1', 'enabled', 'lock true', 'lock false', `close ${A}`, 'enabled', ...OPENED.slice(2)]);
  expect([popups.view.get(A), node?.scale, node?.opacity]).toEqual([node, 1, 255]);
});

test('a popup can close while another opens', () => {
  popups.open(A, { type: 1 });
  run(0.3);
  popups.open(B);
  popups.close(A);
  run(0.3);
  expect(popups.nowpops).toEqual([B]);
  expect(log).toContain(`close ${A}`);
  expect(log.at(-1)).toBe(`open ${B}`);
});

test('a popup on its way out makes room for a new one', () => {
  popups.open(A, { type: 1 });
  run(0.3);
  popups.close(A);
  run(0.05);
  popups.open(A, { type: 2 });
  run(0.3);
  const closed = ['lock true', 'lock false', `close ${A}`, 'destroyed'];
  expect(log.slice(OPENED.length)).toEqual([...closed, 'data 2', ...OPENED.slice(1)]);
});

test('a popup that cannot be built unlocks the screen, and the next try is a new one', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const said = vi.spyOn(console, 'log').mockReturnValue();
  for (let i = 1; i <= 2; i++) {
    popups.open('prefab/lost');
    expect([popups.nowpops, log.length, said.mock.calls.length]).toEqual([[], i, i]);
  }
  expect(log).toEqual(['lock false', 'lock false']);
});

test('a popup gets its data whatever its class is called; one that takes none can still be opened', () => {
  popups.open('prefab/tip2', { type: 3 });
  expect(log).toEqual(['data 3', 'enabled']);
  expect(() => popups.open(B, { type: 1 })).toThrow('takes data');
  popups.open(B);
  expect(popups.nowpops).toEqual(['prefab/tip2', B]);
});

test.each([
  ['shown', () => {}],
  ['on its way out', () => popups.close(A)],
])('a popup that is %s ends with its scene', (_, act) => {
  popups.open(A, { type: 1 });
  run(0.3);
  act();
  popups.cleanPop();
  game.scenes.current?.destroyChildren();
  popups.open(A, { type: 2 });
  expect(log.slice(-3)).toEqual(['destroyed', 'data 2', 'enabled']);
});

/** Between two frames. */
function tap(x: number): void {
  game.world.touches.down(x, 900);
  game.world.touches.up(x, 900);
}

test.each([
  [0, 0, []],
  [0.2, 0, []],
  [0.2, 60, ['level']],
  [0.5, 0, ['level']],
])('%d s after a tap that has closed a popup, one %i beside it reaches %j', (seconds, aside, heard) => {
  const touched: string[] = [];
  const hears = (name: string, parent?: Node): Node =>
    box(name, 300, 900, 400, 400, parent).on('touchstart', () => touched.push(name));
  hears('level', game.scenes.current?.child('Canvas'));
  popups.open(A, { type: 1 }, 'Gamebase', false);
  hears('cross', popups.view.get(A)).on('touchend', () => popups.close(A));
  tap(300);
  run(seconds);
  tap(300 + aside);
  expect(touched).toEqual(['cross', ...heard]);
});

test('a second tap chooses nothing in a popup that comes in place of the first', () => {
  const touched: string[] = [];
  const ask = (path: string, answered = () => {}): void => {
    popups.open(path, undefined, 'Gamebase', false);
    box('answer', 300, 900, 90, 90, popups.view.get(path))
      .on('touchstart', () => touched.push(path))
      .on('touchend', answered);
  };
  const arrive = (): void => {
    popups.close(A);
    ask(B);
  };
  ask(A, () => game.world.after(0.1, arrive));
  for (const seconds of [0.2, 0.3, 0]) {
    tap(300);
    run(seconds);
  }
  expect(touched).toEqual([A, B]);
});
