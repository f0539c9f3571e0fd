/*
 * Plays a small level made up of two scenes that share one picture, to test how SceneLayers works
 * with FindPicture. The level shows the first scene when it is set up; once that scene's finds are
 * complete it moves on to the second, and after that one it wins. Each scene has a bar of slots
 * whose length matches its answer count. The order of the taps matters, since a thing counts only
 * while its scene shows.
 */
import { expect, test, vi } from 'vitest';
import { emoji, room } from '#art/kit/index.ts';
import { Label, type Node } from '#engine';
import { Hud } from '#script/view/base/Hud.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { layer } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { findLevel, odd } from '#script/view/kinds/FindPicture/prefab.ts';
import { SceneLayers } from '#script/view/kinds/FindPicture/SceneLayers.ts';
import { playPrefab, run, touch } from '#test/playing.ts';

class TwoRooms extends FindPicture {
  scenes!: SceneLayers;
  protected override setUp(): void {
    this.scenes = new SceneLayers(this, [
      { layer: '客厅', answerCount: 1 },
      { layer: '卧室', answerCount: 2, titleStr: '看看卧室' },
    ]);
    // Without this no scene would have been chosen when play begins.
    this.scenes.show(0);
  }
  protected override complete(): void {
    // Reached once for each scene, when its own count is full, so the current scene decides
    // between going on and winning.
    if (this.scenes.current === 0) this.scenes.show(1);
    else this.win(0);
  }
}

test('each scene has its own title and counts its own finds in its own bar, and only what shows can be found', async () => {
  const title = vi.spyOn(Hud.prototype, 'retitle');
  const thing = (name: string, x: number) => odd(name, emoji('key'), x, 0, 200);
  const picture = [layer('客厅', [thing('甲', -400)]), layer('卧室', [thing('乙', 0), thing('丙', 400)])];
  const { level, events } = await playPrefab<TwoRooms>(findLevel(TwoRooms, { place: room({}), picture, bars: [1, 2] }));
  run(0.3);
  // The first tap goes to a thing in the scene that is still hidden and must not count. The second
  // completes the first scene and brings up the other, so the third can already find something
  // there.
  for (const name of ['乙', '甲', '丙']) touch(level, name);
  const bars = level.answerFatherArray;
  const shows = (slot: Node) => (slot.child('问号').active ? '?' : slot.child('nameLabel').need(Label).text);
  expect(bars.map((bar) => bar.children.map(shows))).toEqual([['甲'], ['丙', '?']]);
  // The first scene gives no title of its own, so only the second one sets one.
  expect(title.mock.calls).toEqual([['看看卧室']]);
  expect(bars.map((bar) => bar.active)).toEqual([false, true]);
  expect(bars[1]?.toWorld().y).toBeCloseTo(bars[0]?.toWorld().y ?? 0);
  touch(level, '乙');
  run(0.1);
  expect(events).toEqual(['open gamesucess']);
  level.scenes.show(0);
  // What was found stays away, even when its scene is shown again.
  expect(level.part('甲').active).toBe(false);
});
