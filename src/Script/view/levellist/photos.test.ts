/*
 * Checks how the level list copes with photos that are slow or do not come: how long its opening
 * waits for them, and how often the player is offered a reload. Loading and decoding are done by
 * functions of the tests, which thus decide when a photo is ready.
 */
import { expect, test, vi } from 'vitest';
import { Assets, emptyFile, game, type PageView, type Picture } from '#engine';
import { net } from '#script/control/platform/http.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { run } from '#test/playing.ts';
import { LevelView } from './LevelView.ts';

test('the list waits for its page and the photos there, but not for long', async () => {
  const asked: string[] = [];
  let arrive = (): void => {};
  const rows = GlobalData.gmData.level.slice(0, 14);
  const photo = { sheet: 0, x: 0, y: 0, width: 1, height: 1, full: [1, 1] };
  const pictures = Object.fromEntries(rows.map(({ levelResId }) => [`title${levelResId}`, photo]));
  const decode = ({ path }: Picture) => {
    asked.push(path);
    // Keeps only the latest photo's resolver, so of two photos on a page the first can never be
    // finished.
    return new Promise<void>((done) => (arrive = done));
  };
  const file = { ...emptyFile(), pictures };
  game.reset({ assets: new Assets({ open: async () => file as never, decode }) });
  await game.assets.load(GameResourcesPath.HomeImage);
  // Place 12 at six to a page is on page 12 / 6 = 2, which holds just the last two of the 14 rows.
  Object.assign(GlobalData, { back_state: 1, curGameLevelId: 12, curTypeLevelList: rows });

  const list = game.world.root.add(LevelView);
  const waits = async (): Promise<boolean> => {
    let waiting = true;
    void wait.then(() => (waiting = false));
    // Lets chained promises settle while no game time goes by.
    for (let i = 0; i < 9; i++) await null;
    return waiting;
  };
  let wait = list.photosAreThere();
  expect([asked, await waits()]).toEqual([['titlelevel13', 'titlelevel14'], true]);
  // Neither photo is decoded, so it is `PATIENCE`, 2 seconds, that ends the wait.
  run(2.1);
  expect(await waits()).toBe(false);

  GlobalData.curTypeLevelList = rows.slice(12, 13);
  wait = list.photosAreThere();
  expect(await waits()).toBe(true);
  // The photo alone is not enough: the 0.1 seconds of `TURN` have to pass as well.
  arrive();
  expect(await waits()).toBe(true);
  run(0.12);
  expect(await waits()).toBe(false);
});

// `isTold` lasts as long as the module, so the case that sets it has to come last.
test.each([
  ['has all its photos', async () => emptyFile(), 0],
  ['lacks them: the net is to blame, then he leaves too soon', async () => Promise.reject(new Error('gone')), 3],
])('the list %s: how often it would offer a reload', async (_, open, offers) => {
  const offer = vi.spyOn(net, 'offerReload').mockResolvedValue(true);
  // The first visit gets a no, the second a yes after the list was left, so neither counts as
  // told. The third does, and the fourth no longer asks: 3 offers.
  offer.mockResolvedValueOnce(false).mockImplementationOnce(async () => {
    list.node.active = false;
    return true;
  });
  game.reset({ assets: new Assets({ open }) });
  await game.assets.load(GameResourcesPath.HomeImage);
  // Without rows no page is made, so this one method is enough of a page view.
  const list = game.world.root.add(LevelView, { pageView: { removeAllPages: () => {} } as PageView });
  for (let visit = 0; visit < 4; visit++) {
    list.node.active = true;
    list.showLevelViewByData([]);
    await new Promise((done) => setTimeout(done));
  }
  expect(offer).toHaveBeenCalledTimes(offers);
});
