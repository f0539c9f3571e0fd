import { beforeEach, expect, test, vi } from 'vitest';
import { type Armature, game, Skeleton, type SkeletonFile } from '#engine';
import { box, picture, run } from '#test/engine.ts';

beforeEach(() => game.reset());

const data: SkeletonFile = {
  name: 'doll',
  frameRate: 10,
  armature: [
    {
      name: 'doll',
      bone: [{ name: 'root' }, { name: 'arm', parent: 'root', transform: { x: 10, skX: 90, skY: 90 } }],
      slot: [
        { name: 'body', parent: 'root' },
        { name: 'hand', parent: 'arm' },
      ],
      skin: [
        {
          slot: [
            { name: 'body', display: [{ name: 'body' }] },
            { name: 'hand', display: [{ name: 'open', transform: { x: 5 } }, { name: 'fist' }] },
          ],
        },
      ],
      animation: [
        { name: 'daiji', duration: 10 },
        {
          name: 'da',
          duration: 10,
          playTimes: 1,
          bone: [
            { name: 'root', translateFrame: [{ duration: 10, tweenEasing: 0 }, { x: 100 }] },
            { name: 'arm', rotateFrame: [{ duration: 10, tweenEasing: 0, rotate: 170 }, { rotate: -170 }] },
          ],
          slot: [
            {
              name: 'hand',
              displayFrame: [{ duration: 5 }, { duration: 5, value: 1 }],
              colorFrame: [{ value: { aM: 50, rM: 0 } }],
            },
          ],
          zOrder: { frame: [{ duration: 5 }, { duration: 5, zOrder: [0, 1] }] },
        },
      ],
      defaultActions: [{ gotoAndPlay: 'daiji' }],
    },
  ],
};

function doll() {
  const armature: Armature = { bundle: 'test', path: 'doll', data, picture: (name) => picture(name) };
  const skeleton = box('doll', 0, 0, 100, 200).add(Skeleton, { armature });
  const log: string[] = [];
  skeleton.node.on('skeleton', (what: string, clip: string) => log.push(`${what} ${clip}`));
  const drawn = () => skeleton.pose().map((slot) => slot.picture?.path);
  return { skeleton, log, drawn };
}

test.each([
  ['as the data says', undefined, ['loop da', 'complete da']],
  ['twice', 2, ['loop da', 'loop da', 'complete da']],
  ['for ever', 0, ['loop da', 'loop da', 'loop da']],
])('a clip plays %s', (_, times, events) => {
  const { skeleton, log } = doll();
  expect(skeleton.animation).toBe('daiji');
  skeleton.play('da', times);
  run(3.5);
  expect([log, skeleton.animation]).toEqual([events, 'da']);
});

test('a clip that is replaced, also from its own event, never completes', () => {
  const { skeleton, log } = doll();
  skeleton.node.once('skeleton', () => skeleton.play('daiji'));
  skeleton.play('da');
  run(1.5);
  expect([log, skeleton.animation]).toEqual([['loop da'], 'daiji']);
});

test('a clip that is not there plays nothing, and is logged', () => {
  const { skeleton } = doll();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect([skeleton.play('fei'), skeleton.animation, warn.mock.calls.length]).toEqual([false, 'daiji', 1]);
  warn.mockRestore();
});

test('time stands still at 0 and goes backwards below', () => {
  const { skeleton, log } = doll();
  const x = () => Math.round(skeleton.pose().find((slot) => slot.picture?.path === 'body')?.matrix[4] ?? 0);
  skeleton.play('da');
  skeleton.timeScale = 0;
  run(1);
  expect(x()).toBe(0);
  skeleton.play('da');
  skeleton.timeScale = -1;
  expect(x()).toBe(100);
  run(0.75);
  expect(x()).toBeLessThan(30);
  run(0.5);
  expect([x(), log]).toEqual([0, ['loop da', 'complete da']]);
});

test('bones carry each other, turns take the shorter way, slots change picture and order', () => {
  const { skeleton, drawn } = doll();
  skeleton.play('da');
  expect(drawn()).toEqual(['body', 'open']);
  const turned = () => {
    const [a = 0, b = 0] = skeleton.pose().find((slot) => slot.picture?.path !== 'body')?.matrix ?? [];
    return Math.round((Math.atan2(b, a) * 180) / Math.PI);
  };
  expect(turned()).toBe(-100); // 90 + 170
  run(0.5);
  expect(turned()).toBe(-90); // 90 + 180, and not 90 + 0
  run(0.1);
  expect(drawn()).toEqual(['fist', 'body']);
  skeleton.show('hand', 'open');
  expect(drawn()).toEqual(['open', 'body']);
  skeleton.show('hand', null);
  expect(drawn()).toEqual([undefined, 'body']);
  skeleton.show('hand');
  expect(drawn()).toEqual(['fist', 'body']);
});

test('colours end with their clip', () => {
  const { skeleton } = doll();
  const colours = () => skeleton.pose().map(({ alpha, tint }) => [alpha, tint]);
  const plain = [1, 0xffffff];
  skeleton.play('da');
  expect(colours()).toEqual([plain, [0.5, 0x00ffff]]);
  skeleton.play('daiji');
  expect(colours()).toEqual([plain, plain]);
});
