/** The whole game in the programs that show it. */
import { beforeEach, expect, test, vi } from 'vitest';
import { game } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { net } from '#script/control/platform/http.ts';
import { OrbelConfig } from '#script/control/platform/OrbelConfig.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { find } from '../../tools/workbench/eyes.ts';
import { standIn, videoAd } from '../shell/run.ts';
import { home, pass, tap, until } from './stage.ts';

beforeEach(() => {
  vi.unstubAllGlobals();
  vi.spyOn(console, 'log').mockReturnValue();
});

const [updates, recorder, ad] = [standIn(), standIn(), videoAd()];
const byteDance = () => {
  const tt = standIn({
    getSystemInfoSync: { appName: 'Douyin', platform: 'android', SDKVersion: '2.74.0' },
    getLaunchOptionsSync: { query: { clickid: 'click' } },
    getUpdateManager: updates.host,
    getGameRecorderManager: recorder.host,
    createRewardedVideoAd: ad.host,
    showModal: (o) => o.success({ confirm: tt.calls('showModal').length > 1 }), // not yet, and then yes
    requestSubscribeMessage: (o) => o.success({ A: 'accept' }),
  });
  vi.stubGlobal('tt', tt.host);
  return tt;
};

test('what the ByteDance host is asked for, from the start to the first win and home again', async () => {
  const tt = byteDance();
  Object.assign(settings, { conversionUrl: 'https://ads.test', ttRewardedVideo: 'unit' });
  await home(318, 319);
  for (const _ of 'ab') updates.listeners.onUpdateReady?.();
  for (const button of ['排行榜', '开始游戏', 'levelitem', '超时', '立即加时']) await tap(button);
  ad.close();
  BaseData.instance.playGameTime = 4;
  await tap('赢');
  await until(() => find('分享'));
  await tap('返回');
  await until(() => game.scenes.name === 'Home');
  expect(tt.calls('request')).toMatchObject([{ data: { event_type: 'active' } }]);
  expect(tt.calls('authorize')).toMatchObject([{ scope: 'scope.userLocation' }]);
  expect(tt.calls('createRewardedVideoAd')).toMatchObject([{ multiton: true }]);
  expect(tt.calls('reportAnalytics')).toEqual(['load_time']);
  expect(tt.calls('getImRankList').length).toBe(1);
  expect(tt.calls('setImRankData')).toMatchObject([{ value: '5' }]);
  expect(updates.asked).toEqual([['applyUpdate', undefined]]);
  expect([0, -1].map((i) => recorder.asked.at(i)?.[0])).toEqual(['start', 'stop']);
});

test('who subscribes gets one stamina, once', async () => {
  byteDance();
  OrbelConfig.platformUrl = 'https://maker.test';
  settings.ttTemplates = ['A'];
  GlobalData.gmConfig.dingyue = true;
  let subscribed = false;
  net.fetch = async (url) => {
    subscribed ||= url.includes('/Subscriber?');
    const text = JSON.stringify({ data: subscribed ? ['A'] : [] });
    return { status: 200, text: async () => text, arrayBuffer: async () => new ArrayBuffer(0) };
  };
  await home(318);
  BaseData.instance.power = 0;
  const earned: number[] = [];
  for (const way of [
    ['订阅', '关闭'],
    ['订阅', 'gameDingyue/订阅'],
    ['gameSetBtn', '关闭'],
  ]) {
    for (const button of way) await tap(button);
    await pass(1);
    earned.push(BaseData.instance.power);
  }
  expect([earned, find('订阅')]).toEqual([[0, 1, 1], undefined]);
});

test('on Android a full-screen video comes wherever one screen ends and another begins', async () => {
  const callStatic = vi.fn();
  vi.stubGlobal('androidShell', { callStatic });
  await home(318, 319);
  let now = 0;
  game.now = () => new Date(now);
  const shown: number[] = [];
  GamePlatform.show_FullScreenVideo1(); // the first one only starts the clock
  for (const button of ['开始游戏', 'levelitem', '超时', '残忍拒绝文字', 'vvs', '关闭', '赢', '返回']) {
    now += 61_000;
    await tap(button);
    await pass(2);
    shown.push(callStatic.mock.calls.length);
  }
  expect(shown).toEqual([0, 1, 2, 3, 4, 4, 5, 6]);
});
