/*
 * Plays the last page of a level in a small prefab and checks three things: when it appears,
 * whether it offers sharing, and what its next button sets off. Every test builds its own level
 * through `ended`, so the page's memory of pressed buttons starts empty. `run` moves the time on,
 * while spies and listeners write what happens into lists whose order is compared.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { emoji } from '#art/kit/index.ts';
import { node, use } from '#art/prefab/index.ts';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { EndView, showEndView } from '#script/view/base/ending/EndView.ts';
import { endView } from '#script/view/base/ending/prefab.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import { playPrefab, run } from '#test/playing.ts';

// The spies sit on shared instances and static methods, so a host or a next level faked in one
// test would otherwise carry over into the following one.
afterEach(() => void vi.restoreAllMocks());

async function ended() {
  // The node "他" is there to be the speaker, whose last words hold the page back.
  const spec = levelRoot([use(LevelGameBase)], [node('他'), endView('完', emoji('ghost'), '再见')]);
  const { level, events } = await playPrefab(spec);
  return { root: level.node, view: level.node.child('endView').need(EndView), events };
}

test.each([
  [false, 2],
  [true, 6],
])('with a speaker: %s, the page comes up after %i s and the recording stops 0.6 s later', async (speaks, after) => {
  const { root, view } = await ended();
  const stop = vi.spyOn(TTAPI, 'stopRecord').mockReturnValue();
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (locked) => void locks.push(locked));
  showEndView(root, speaks ? root.child('他') : undefined);
  // A tenth of a second early, at 1.9 s or 5.9 s, the page must still be hidden and the screen
  // lock untouched.
  run(after - 0.1);
  expect([view.node.active, locks]).toEqual([false, []]);
  // This makes it half a second after the page came up: the black is full and the screen unlocked,
  // but the recorder still has 0.1 s to go.
  run(0.6);
  expect([view.node.active, view.blackView.opacity, locks, stop.mock.calls.length]).toEqual([true, 255, [false], 0]);
  run(0.2);
  expect(stop).toHaveBeenCalledOnce();
});

test.each([true, false])('where the host records (%s) the recording can be shared', async (records) => {
  vi.spyOn(GamePlatform, 'is_TT_GAME').mockReturnValue(records);
  // The fake host must stand before the page shows, because `onEnable` asks it then whether to
  // offer the share button.
  const { root, view } = await ended();
  showEndView(root);
  run(3);
  expect(view.node.child('shareBtn').shown).toBe(records);
});

// A press counts once unless it ends in "not loaded", which frees the button again; hence two
// loads in the second row. In the last row there is no next level, so `onClickNext` returns before
// it does anything.
test.each([
  ['goes on once', { power: 1, next: true, loads: true }, ['load', 'next', 'pay']],
  ['can be tried again when nothing loads', { power: 1, next: true, loads: false }, ['load', 'toast', 'load', 'toast']],
  ['is used up by the offer of stamina', { power: 0, next: true, loads: true }, ['open wuxianPower']],
  ['costs nothing after the last level', { power: 1, next: false, loads: true }, []],
])('next, pressed twice, %s', async (_, { power, next, loads }, expected) => {
  const { view, events } = await ended();
  BaseData.instance.power = power;
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue((next ? GlobalData.gmData.level[1] : null) as never);
  vi.spyOn(GmData.instance, 'addLevel').mockReturnValue();
  vi.spyOn(BaseData.instance, 'usePowerCount').mockImplementation(() => void events.push('pay'));
  vi.spyOn(GameUtil, 'showTip').mockImplementation(() => void events.push('toast'));
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockImplementation(async () => {
    events.push('load');
    return loads;
  });
  vi.spyOn(game.scenes, 'current', 'get').mockReturnValue(view.node);
  game.events.on(GameEventName.GAME_NEXT, () => void events.push('next'));
  await view.onClickNext();
  // The first press has been awaited, so its result has already decided whether this one counts.
  await view.onClickNext();
  expect(events).toEqual(expected);
});
