import { expect, test, vi } from 'vitest';
import { MemoryStorage } from '#engine';
import { launch, standIn, videoAd } from './run.ts';

const info = { appName: 'Douyin', platform: 'android', SDKVersion: '2.74.0', screenWidth: 375, screenHeight: 667 };
const unit = { ttRewardedVideo: 'unit', wxRewardedVideo: 'unit' };
const more = { multiton: true, multitonRewardMsg: '再来一个', multitonRewardTimes: 2, progressTip: false };
const again = { ...more, multitonRewardMsg: '还有一个' };

test('in a plain browser page the game serves itself', async () => {
  const { GamePlatform, TTAPI, toasts } = await launch({ settings: unit });
  const log: unknown[] = [];
  GamePlatform.login((code) => log.push(['login', code]), vi.fn());
  GamePlatform.showRewardedVideoAd((...result) => log.push(result), vi.fn(), more);
  GamePlatform.showInterstitialAd(() => log.push('interstitial'), vi.fn());
  GamePlatform.show_FullScreenVideo1();
  TTAPI.getLaunchOptionsSync();
  TTAPI.startRecord();
  TTAPI.checkShortcut(() => log.push('shortcut'));
  expect([log, toasts()]).toEqual([[['login', undefined], [true], 'interstitial'], []]);
});

/** Steps of the ad in the order load, show, load, show; how the host closes it; what the player and the caller get. */
test.each([
  ['watched', ['ok', 'ok'], { isEnded: true, count: 2 }, [[true, 2]], ''],
  ['closed by an old host that tells nothing', ['ok', 'ok'], undefined, [[true, undefined]], ''],
  ['closed early', ['ok', 'ok'], { isEnded: false }, [[false]], '未完整观看,奖励获取失败'],
  ['closed without a word about its end', ['ok', 'ok'], {}, [[false]], '未完整观看,奖励获取失败'],
  ['shown at the second try', ['ok', 'bad', 'ok', 'ok'], { isEnded: true, count: 1 }, [[true, 1]], ''],
  ['not loaded', ['bad'], null, ['failed'], '暂无广告'],
  ['not shown', ['ok', 'bad', 'ok', 'bad'], null, ['failed'], '暂无广告'],
] as const)('a rewarded video on the ByteDance host: %s', async (_, steps, result, expected, toast) => {
  const ad = videoAd(...steps);
  const tt = standIn({ getSystemInfoSync: info, createRewardedVideoAd: ad.host });
  const { GamePlatform, pass, toasts } = await launch({ tt: tt.host, settings: unit });
  const log: unknown[] = [];
  GamePlatform.showRewardedVideoAd(
    (...end) => log.push(end),
    () => log.push('failed'),
  );
  await pass();
  if (result !== null) ad.close(result);
  expect([log, toasts().join(), ad.done.length]).toEqual([expected, toast, steps.length]);
  expect(tt.calls('reportAnalytics').length).toBe(toast === '暂无广告' ? 1 : 0);
});

test.each([
  ['no ad unit', {}, {}, true],
  ['ads switched off by a tester', unit, { wuAd: true }, true],
  ['a host too old for ads', unit, {}, false],
])('no rewarded video on the ByteDance host: %s', async (_, settings, state, granted) => {
  const tt = standIn({ getSystemInfoSync: info, createRewardedVideoAd: null as never });
  const { GamePlatform, GlobalData } = await launch({ tt: tt.host, settings });
  Object.assign(GlobalData, state);
  const [done, failed] = [vi.fn(), vi.fn()];
  GamePlatform.showRewardedVideoAd(done, failed);
  expect([done.mock.calls, failed.mock.calls]).toEqual([granted ? [[true]] : [], []]);
  expect(tt.calls('showModal').length).toBe(granted ? 0 : 1);
});

test.each([
  ['android', '2.74.0', true, true],
  ['android', '3.0.0', true, true],
  ['android', '2.73.9', true, false],
  ['android', 'unknown', true, false],
  ['ios', '9.9.9', true, false],
  ['android', '2.74.0', false, false],
])('several rewards on %s %s, switch %s: %s', async (platform, SDKVersion, isOpenMoveVideo, expected) => {
  const ads = [videoAd(), videoAd(), videoAd(), videoAd()];
  const made = [...ads];
  const tt = standIn({
    getSystemInfoSync: { ...info, platform, SDKVersion },
    createRewardedVideoAd: () => made.shift()?.host,
  });
  const { GamePlatform, TTAPI, pass } = await launch({ tt: tt.host, settings: unit });
  TTAPI.GetCanMoreVideo();
  if (!isOpenMoveVideo) TTAPI.canMoreVideo = false;
  for (const options of [undefined, undefined, more, again, undefined]) {
    GamePlatform.showRewardedVideoAd(vi.fn(), vi.fn(), options);
    await pass();
  }
  const offers = expected ? [{}, more, again, {}] : [{}];
  expect(tt.calls('createRewardedVideoAd')).toEqual(offers.map((offer) => ({ adUnitId: 'unit', ...offer })));
  expect(ads.map((ad) => ad.done.at(-1))).toEqual(
    expected ? ['destroy', 'destroy', 'destroy', 'show'] : ['show', undefined, undefined, undefined],
  );
});

test('a host that cannot destroy an old ad still shows the next one', async () => {
  const [old, next] = [videoAd('ok', 'ok', 'bad'), videoAd()];
  const made = [old, next];
  const tt = standIn({ getSystemInfoSync: info, createRewardedVideoAd: () => made.shift()?.host });
  const { GamePlatform, TTAPI, pass } = await launch({ tt: tt.host, settings: unit });
  TTAPI.GetCanMoreVideo();
  const done = vi.fn();
  for (const options of [undefined, more]) {
    GamePlatform.showRewardedVideoAd(done, vi.fn(), options);
    await pass();
  }
  next.close({ isEnded: true, count: 2 });
  expect(done.mock.calls).toEqual([[true, 2]]);
});

test('after the login one file is asked for once, and nothing waits for it', async () => {
  const tt = standIn({ getSystemInfoSync: info, login: (o) => o.fail(), getGameRecorderManager: standIn().host });
  const settings = { cdnUrl: 'https://cdn.test', platformUrl: 'https://maker.test' };
  const { GlobalData, pass, urls } = await launch({ tt: tt.host, settings });
  GlobalData.curPlatformCfg = GlobalData.appVersionCfg.tt ?? null;
  const { logIn } = await import('#script/loading/login.ts');
  const login = vi.fn();
  void logIn().then(login);
  for (let i = 0; i < 9; i++) await pass(60);
  expect([urls.filter((url) => url.includes('OperationCfg')).length, login.mock.calls.length]).toEqual([1, 1]);
});

test('a player is asked who he is until the platform server knows him', async () => {
  const storage = new MemoryStorage();
  const tt = standIn({
    getSystemInfoSync: info,
    getGameRecorderManager: standIn().host,
    login: (o) => o.success({ code: 'once' }),
  });
  const settings = { platformUrl: 'https://maker.test' };
  const start = async (reply: unknown) => {
    const net = { 'https://maker.test/User/AppInfo': reply };
    const { BaseData, pass } = await launch({ tt: tt.host, storage, settings, net });
    BaseData.instance.initData();
    const { logIn } = await import('#script/loading/login.ts');
    void logIn();
    await pass();
    return [BaseData.instance.openId, tt.calls('login').length];
  };
  expect(await start({})).toEqual(['', 1]);
  expect(await start({ data: { openid: 'player7' } })).toEqual(['player7', 2]);
  expect(await start({})).toEqual(['player7', 2]);
});

test.each([
  [' 呼和浩特市\n', '呼和浩特市'],
  ["Xi'an", "Xi'an"],
  ["St. John's", "St. John's"],
  ['北京, 中国', '北京'],
  ['', ''],
  [`<html>${'抱歉'.repeat(3000)}</html>`, ''],
  ['服务器开小差了，请稍后再试', ''],
  ['null', ''],
  ['Not Found', ''],
  ['未知', ''],
])('what the city server answers is a city only if it reads like one: %.12s', async (answer, city) => {
  const settings = { cityUrl: 'https://city.test' };
  const { GlobalData } = await launch({ settings, net: { [settings.cityUrl]: answer } });
  const before = GlobalData.city;
  const { initUserLocation } = await import('#script/control/platform/location.ts');
  await initUserLocation(true);
  expect(GlobalData.city).toBe(city || before);
});

test('pixels of the screen become design units, and back', async () => {
  const { TTAPI } = await launch({ tt: standIn({ getSystemInfoSync: info }).host });
  expect([1, 2].map((mode) => TTAPI.coordinate({ x: 100, y: 40 }, mode))).toEqual([
    { x: 50, y: 20 },
    { x: 200, y: 80 },
  ]);
});

test('a recording can be shared once it has ended', async () => {
  const recorder = standIn();
  const tt = standIn({
    getSystemInfoSync: info,
    getGameRecorderManager: recorder.host,
    shareAppMessage: (o) => o.fail({ errNo: 21105 }),
  });
  const { TTAPI, toasts } = await launch({ tt: tt.host });
  const fail = vi.fn();
  TTAPI.initRecord();
  TTAPI.startRecord();
  recorder.listeners.onStart?.();
  TTAPI.shareRecord(undefined, fail);
  TTAPI.stopRecord();
  recorder.listeners.onStop?.({ videoPath: 'clip.mp4' });
  TTAPI.shareRecord(undefined, fail);
  expect([toasts(), fail.mock.calls]).toEqual([
    ['分享视频为空', '分享视频失败'],
    [[], [21105]],
  ]);
  expect(recorder.asked).toEqual([
    ['start', { duration: 30 }],
    ['stop', undefined],
  ]);
  expect(tt.calls('shareAppMessage')).toMatchObject([{ channel: 'video', extra: { videoPath: 'clip.mp4' } }]);
});

test.each([
  [['accept', 'accept', 'accept'], 3, true],
  [['accept', 'reject', 'accept'], 2, false],
  [['reject', 'reject', 'reject'], 0, undefined],
] as const)('subscribing: the player says %s', async (said, requests, expected) => {
  const ids = ['A', 'B', 'C'];
  const server = 'https://maker.test/SubscribeNotification';
  const answers = Object.fromEntries(ids.map((id, i) => [id, said[i]]));
  const tt = standIn({ requestSubscribeMessage: (o) => o.success(answers) });
  const list = (id: string) => [
    `${server}/QuerySubscribe?appId=4&platformAppId=&openId=&tplId=${id}`,
    { data: answers[id] === 'accept' ? [id] : [] },
  ];
  const { TTAPI, pass, urls } = await launch({
    tt: tt.host,
    settings: { platformUrl: 'https://maker.test', ttTemplates: ids },
    net: { [`${server}/Subscriber`]: {}, ...Object.fromEntries(ids.map(list)) },
  });
  const done = vi.fn();
  TTAPI.dingyue(done);
  for (let i = 0; i < 5; i++) await pass();
  expect(urls.filter((url) => url.includes('/Subscriber?')).length).toBe(requests);
  expect(done.mock.calls).toEqual(Array(requests).fill([expected]));
});

test('adding to the desktop: the popup can still be closed after a tap on "add"', async () => {
  const tt = standIn({ getSystemInfoSync: info, addShortcut: (o) => o.success() });
  const { game, toasts } = await launch({ tt: tt.host });
  const { Node } = await import('#engine');
  const { gameAdd } = await import('#script/view/popup/gameAdd/gameAdd.ts');
  const root = game.world.root.addChild(new Node());
  const [close, bt] = [700, 375].map((x) => root.addChild(new Node()).setPosition(x, 1300).setSize(100, 60));
  const popup = root.add(gameAdd, { close, bt });
  const onClose = vi.spyOn(popup, 'onClose').mockReturnValue();
  const tap = (screenX: number, screenY: number) =>
    tt.listeners.onTouchEnd?.({ changedTouches: [{ screenX, screenY }] });
  tap(20, 600);
  tap(187, 17);
  expect([toasts(), onClose.mock.calls.length]).toEqual([['添加桌面成功'], 0]);
  tap(350, 17);
  expect(onClose).toHaveBeenCalledOnce();
  root.destroy();
  expect(tt.listeners.onTouchEnd).toBeUndefined();
});

test.each([
  [{ isEnded: true }, [[true]]],
  [undefined, [[true]]],
  [{ isEnded: false }, [[false]]],
])('a rewarded video on the WeChat host, closed with %o', async (result, expected) => {
  const ad = videoAd();
  const wx = standIn({ createRewardedVideoAd: ad.host });
  const { GamePlatform, pass, toasts } = await launch({ wx: wx.host, settings: unit });
  const log: unknown[] = [];
  GamePlatform.showRewardedVideoAd((...end) => log.push(end), vi.fn(), more);
  await pass();
  ad.close(result);
  ad.close(result);
  expect([log, toasts(), wx.calls('createRewardedVideoAd')]).toEqual([expected, [], [{ adUnitId: 'unit' }]]);
});

test('a rewarded video that the WeChat host cannot show is told once', async () => {
  const ad = videoAd('bad', 'bad');
  const wx = standIn({ createRewardedVideoAd: ad.host });
  const { GamePlatform, pass } = await launch({ wx: wx.host, settings: unit });
  const [done, failed] = [vi.fn(), vi.fn()];
  GamePlatform.showRewardedVideoAd(done, failed);
  await pass();
  ad.listeners.onError?.({});
  expect([done.mock.calls.length, failed.mock.calls.length]).toEqual([0, 1]);
});

test('the Android shell: full-screen videos once a minute, and none takes a reward away', async () => {
  const called: string[] = [];
  const androidShell = { callStatic: (_: string, method: string) => void called.push(method) };
  const { GamePlatform, pass } = await launch({ androidShell });
  const done = vi.fn();
  GamePlatform.showRewardedVideoAd(done, vi.fn());
  const shown: number[] = [];
  for (const wait of [0, 30, 31, 30, 35]) {
    await pass(wait);
    GamePlatform.show_FullScreenVideo1();
    shown.push(called.length - 1);
  }
  expect(shown).toEqual([0, 0, 1, 1, 2]);
  const { TesselJava } = globalThis as unknown as { TesselJava: Record<string, (watched?: boolean) => void> };
  TesselJava.onClose?.(true);
  TesselJava.onClose?.(true);
  expect(done.mock.calls).toEqual([[true]]);
  const failed = vi.fn();
  for (const _ of 'ab') GamePlatform.showRewardedVideoAd(done, failed);
  TesselJava.onFailed?.(); // that was the first one, late
  TesselJava.onClose?.(false);
  expect([done.mock.calls, failed.mock.calls.length]).toEqual([[[true], [false]], 1]);
});

// ---- Players who came through an advertisement

const server = { platformUrl: 'https://maker.test', conversionUrl: 'https://ads.test', ttAppId: 'tt 1' };
const gate = 'https://maker.test/Analytics/GetCanReportConversion';
const allowed = { data: true, errorCode: { code: 'Success' } };

/** Opens the game at these times with this click, and gives the events that each opening reports. */
async function reports(storage: MemoryStorage, now: string, clickid?: string, request: unknown = '{}') {
  const query = clickid && { clickid, projectid: 'p&1' };
  const tt = standIn({
    getSystemInfoSync: info,
    getLaunchOptionsSync: { query: query || {} },
    request: (o) => (request === 'lost' ? o.fail({}) : o.success({ data: request })),
    createRewardedVideoAd: null as never,
  });
  const game = await launch({ tt: tt.host, now, storage, settings: server, net: { [gate]: allowed } });
  game.TTAPI.getLaunchOptionsSync();
  for (let i = 0; i < 8; i++) await game.pass(10);
  const events = () => tt.calls('request').map((o) => (o as { data: { event_type: string } }).data.event_type);
  return { ...game, events };
}

test('an ad click is reported when it is new, and when the player returns the next day', async () => {
  const storage = new MemoryStorage();
  const open = async (now: string, clickid?: string) => (await reports(storage, now, clickid)).events();
  expect(await open('2024-05-06T12:00', 'click')).toEqual(['active', 'active_register']);
  expect(await open('2024-05-06T18:00', 'click')).toEqual([]);
  expect(await open('2024-05-07T12:00')).toEqual(['next_day_open']);
  expect(await open('2024-05-09T12:00', 'other')).toEqual(['active', 'active_register']);
  expect(await open('2024-05-10T12:00', 'other')).toEqual(['next_day_open']);
});

test('a report that is lost is sent again, but not for ever; an odd answer ends the matter', async () => {
  const lost = await reports(new MemoryStorage(), '2024-05-06T12:00', 'click', 'lost');
  expect(lost.events()).toEqual(['active', 'active', 'active', 'active']);
  const odd = await reports(new MemoryStorage(), '2024-05-06T12:00', 'click', '<html>');
  expect(odd.events()).toEqual(['active']);
});

test('a hooked player is reported once, and again three days later; what goes into the address is encoded', async () => {
  const storage = new MemoryStorage();
  const watch = async (now: string, clickid?: string) => {
    const { TTAPI, pass, events, urls } = await reports(storage, now, clickid);
    const before = events().length;
    await TTAPI.reportAddiction();
    await pass();
    return [events().slice(before), urls] as const;
  };
  expect(await watch('2024-05-02T12:00')).toEqual([[], []]);
  const [first, urls] = await watch('2024-05-02T13:04:05', 'click');
  expect(first).toEqual(['game_addiction']);
  const query =
    'appId=4&platformAppId=tt%201&openId=&dateHour=2024-05-02%2013%3A05%3A25&clickid=click&projectid=p%261&promotionid=&query=';
  expect(urls[0]).toBe(`${gate}?${query}${encodeURIComponent('{"clickid":"click","projectid":"p&1"}')}`);
  expect((await watch('2024-05-04T12:00'))[0]).toEqual([]);
  expect((await watch('2024-05-05T12:00'))[0]).toEqual(['game_addiction']);
});
