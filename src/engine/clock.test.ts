import { expect, test } from 'vitest';
import { FrameClock } from '#engine/view/clock.ts';

/** Refreshes a display for a while and notes the game frames of each refresh. */
function watch(hertz: number, seconds: number, jitter = 0): { perRefresh: number[]; time: number } {
  let time = 0;
  const clock = new FrameClock((dt) => void (time += dt));
  const perRefresh = Array.from({ length: hertz * seconds }, (_, i) =>
    clock.tick((i * 1000) / hertz + jitter * Math.sin(i * 7)),
  );
  return { perRefresh, time };
}

test('a 60 Hz display shows exactly one game frame at each refresh, also when its clock trembles', () => {
  expect(new Set(watch(60, 10).perRefresh)).toEqual(new Set([1]));
  expect(new Set(watch(60, 10, 2).perRefresh)).toEqual(new Set([1]));
});

test.each([50, 75, 90, 120, 144, 165, 240])(
  'at %i Hz there are about 58 game frames a second, in real time',
  (hertz) => {
    const { perRefresh, time } = watch(hertz, 10);
    const frames = perRefresh.reduce((a, b) => a + b);
    expect(frames / 10).toBeGreaterThan(55);
    expect(frames / 10).toBeLessThan(62);
    expect(time).toBeCloseTo(10, 1);
  },
);

test('a hitch is caught up in a few frames, and a pause does not count', () => {
  const steps: number[] = [];
  const clock = new FrameClock((dt) => steps.push(dt));
  clock.tick(0);
  clock.tick(400);
  expect(steps.length).toBeLessThanOrEqual(6);
  expect(steps.slice(1).reduce((a, b) => a + b)).toBeCloseTo(0.4);
  steps.length = 0;
  clock.tick(20_000); // a phone that slept
  expect(steps.reduce((a, b) => a + b)).toBeCloseTo(0.5);
  steps.length = 0;
  clock.pause();
  clock.tick(60_000);
  expect(steps.reduce((a, b) => a + b, 0)).toBeLessThan(0.03);
});

test('the time of a frame that throws does not count again in the next', () => {
  const steps: number[] = [];
  const clock = new FrameClock((dt) => {
    if (steps.push(dt) === 1) throw new Error('a fault in a level');
  });
  expect(() => clock.tick(0)).toThrow('a fault');
  clock.tick(17);
  expect(steps[1]).toBeCloseTo(0.017, 3);
});
