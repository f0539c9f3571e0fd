import { expect, test, vi } from 'vitest';
import { jobOf } from '#art/build/job.ts';
import { game, Label, type Node, type Picture, type Sound, Sprite } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { FRAME, put, ready, run } from '#test/playing.ts';
import { Aim } from './aim.ts';
import { overlaps } from './lettering.ts';
import { Listener } from './listener.ts';
import { givenAway, idleHitAreas, watchBoxes } from './strays.ts';

const write = (node: Node, text: string): Node => {
  node.add(Label, { text, fontSize: 40 });
  return node;
};
const sound = (name: string): Sound => ({ bundle: 'level1', path: `sound/${name}`, file: '', seconds: 2 });

/** Says a line whose words show, and gives what the listener thinks of that two seconds later. */
function listen(happens: (words: Node, listener: Listener) => void): string[] {
  const listener = new Listener();
  listener.learn({ name: 'level1', lines: { '你好，世界！': 'man' } });
  game.reset({ audio: listener });
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const words = write(put(game.world.root, '气泡', 300, 300), '你好，\n世界！');
  const playback = listener.play(sound('你好，世界！'));
  run(1.2);
  if (listener.playing.includes(playback)) happens(words, listener);
  run(1.2);
  const complaints = warn.mock.calls.map(([complaint]) => String(complaint));
  warn.mockRestore();
  return complaints;
}

test.each<[string, (words: Node, listener: Listener) => void, RegExp[]]>([
  ['is heard and read to its end', () => {}, []],
  ['loses its words', (words) => words.destroy(), [/still heard 0\.\d s after its words are gone/]],
  ['is silenced by the game', (_, listener) => listener.stopEffects(), [/cut off after 1\.2 of 2\.0 s/]],
  [
    'is silenced as the player goes on',
    (_, listener) => {
      game.world.touches.down(1, 1);
      run(FRAME);
      listener.stopEffects();
    },
    [],
  ],
])('a line that %s', (_, happens, complaints) => {
  expect(listen(happens)).toEqual(complaints.map((complaint) => expect.stringMatching(complaint)));
});

test.each<[string, (low: Node) => void, number]>([
  ['in a bubble of its own', () => {}, 1],
  ['over one that has faded', (low) => void (low.opacity = 20), 0],
  ['over its own shadow', (low) => void (low.need(Label).text = '谁呀？'), 0],
  ['on a page before it', (low) => paper(low.world!.root.child('页'), 700), 0],
])('a text %s', (_, changes, count) => {
  game.reset();
  const { root } = game.world;
  const low = write(put(root, '招牌', 375, 600), '百年老店');
  const bubble = put(put(root, '页', 375, 600), '气泡');
  paper(put(bubble, '底'), 200);
  write(put(bubble, '字', 0, 20), '谁呀？');
  changes(low);
  expect(overlaps(root)).toHaveLength(count);
});

test.each<[string, string, RegExp[]]>([
  ['inside its box', '<rect width="100" height="100"/>', []],
  ['out of its box', '<rect x="-40" width="140" height="100"/>', [/"灯笼" at \(2\d\d, .* is lost/]],
  [
    'under another',
    '<rect x="100" y="20" width="40" height="60"/><rect width="90" height="100"/>',
    [/"灯笼" at \(4\d\d, .* means "门"/],
  ],
])('a thing that is drawn %s', async (_, svg, faults) => {
  game.reset();
  const { root } = game.world;
  const [lantern, door] = [put(root, '灯笼', 350, 600, 100), put(root, '门', 430, 600, 60, 200)];
  const picture = { bundle: 'level1', path: '灯笼', full: [100, 100] } as unknown as Picture;
  lantern.add(Sprite, { picture, sizeMode: 'custom' });
  paper(put(door, '漆', 100), 10);
  for (const thing of [lantern, door]) thing.on('touchend', () => {});
  const aim = new Aim();
  aim.learn({ name: 'level1', jobs: new Map([['灯笼', jobOf({ w: 100, h: 100, svg }, {}, 1)]]) });
  expect(await aim.try(1, root, lantern)).toEqual(faults.map((fault) => expect.stringMatching(fault)));
});

test('a sign over a door may keep touches from it only if what holds the sign hears them', () => {
  game.reset();
  const { root } = game.world;
  put(root, '门', 350, 600, 100).on('touchend', () => {});
  const holder = put(root, '牌子', 350, 600);
  put(holder, '闪光', 0, 0, 40).add(HitArea);
  expect(idleHitAreas(root)).toEqual([expect.stringContaining('keeps touches from "门"')]);
  holder.on('touchend', () => {});
  expect(idleHitAreas(root)).toEqual([]);
});

test.each([
  [0.5, 0],
  [0.6, 1],
])('a box that a viewport judges, with its anchor at %f of its height, is complained of %i times', (anchorY, times) => {
  game.reset();
  const mask = put(game.world.root, '窗', 375, 600, 700);
  const viewport = mask.add(PictureViewport, { picture: put(mask, '画', 0, 0, 700), mask });
  const thing = Object.assign(put(viewport.picture, '人', 0, 0, 100), { anchorY });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const { CheckInRect } = PictureViewport.prototype;
  watchBoxes();
  viewport.CheckInRect({ x: 375, y: 600 }, thing);
  Object.assign(PictureViewport.prototype, { CheckInRect });
  expect(warn).toHaveBeenCalledTimes(times);
  warn.mockRestore();
});

test('no find shows under a glass that rests', async () => {
  const { level } = await ready<FindPicture>(257);
  expect(givenAway(level.node)).toEqual([]);
  level.lens?.node.setWorldPosition(level.part('风扇引擎').toWorld());
  level.lens?.look();
  expect(givenAway(level.node)).toEqual(['the glass rests on "风扇引擎"']);
});

function paper(node: Node, size: number): void {
  node.add(Sprite, { picture: { full: [size, size] } as unknown as Picture });
}
