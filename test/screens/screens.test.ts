import { beforeEach, expect, test, vi } from 'vitest';
import { Assets, Button, game, Label, Node, PageView, Particles, type SilentAudio, Skeleton } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { furtherVideos, type VideoOptions } from '#script/control/platform/host.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { skipToNextLevel } from '#script/view/game/nextLevel.ts';
import { Home } from '#script/view/home/Home.ts';
import { LevelTypeView } from '#script/view/levellist/LevelTypeView.ts';
import { LevelView } from '#script/view/levellist/LevelView.ts';
import { find } from '../../tools/workbench/eyes.ts';
import { finger, pointOf } from '../engine.ts';
import { home, missing, pass, SAD, tap, text, toasts, toLevel, until } from './stage.ts';

const LISTED = GlobalData.gameCfg.levelTypeData[7]?.levelList ?? [];

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
});

async function play(id: number, ...others: number[]): Promise<void> {
  await home(id, ...others);
  await toLevel(id);
}
const open = async (path: string, data?: unknown) => {
  PopupMag.instance.open(path, data);
  await pass(0.5);
};

test('the list has six levels to a page and opens where the player was', async () => {
  await home(...LISTED);
  const scene = game.scenes.current?.need(Home) as Home;
  const page = async (played: number | null) => {
    Object.assign(GlobalData, played === null ? { back_state: 0 } : { back_state: 1, curGameLevelId: played - 1 });
    scene.onEnterTypeLevelView(7);
    await pass(1);
    const view = find('pageView')?.need(PageView);
    return [view?.page, view?.pageCount, view?.content.children.at(-1)?.child('content').children.length];
  };
  const pages = (levels: number) => [Math.ceil(levels / 6), levels % 6 || 6];
  const all = pages(LISTED.length);
  expect(await page(null)).toEqual([0, ...all]);
  expect(await page(LISTED[1] as number)).toEqual([0, ...all]);
  expect(await page(LISTED[39] as number)).toEqual([6, ...all]);
  expect(await page(1)).toEqual([0, ...all]);
  GlobalData.firstGameLevelId = (LISTED[39] as number) - 1;
  expect(await page(1), 'reached through "next", in no list').toEqual([6, ...all]);
  GlobalData.gmConfig.closeLevel = LISTED.slice(0, 4).join(', ');
  expect(await page(null)).toEqual([0, ...pages(LISTED.length - 4)]);
});

test('the first photos are decoded before anybody asks for the list', async () => {
  const decode = vi.spyOn(Assets.prototype, 'decode');
  await home(318);
  expect(decode.mock.calls).toEqual([[expect.objectContaining({ bundle: 'HomeImage', path: 'photo' })]]);
});

test('the list stays black, and takes no touch, until its photos can be drawn', async () => {
  await home(318);
  let arrive = (): void => {};
  vi.spyOn(LevelView.prototype, 'photosAreThere').mockReturnValue(new Promise((done) => void (arrive = done)));
  const settings = find('gameSetBtn') as Node;
  GlobalData.HomeImageLoad = false;
  await tap('开始游戏');
  finger(settings);
  await pass(1);
  GlobalData.HomeImageLoad = true;
  await pass(1);
  expect([find('heibg')?.opacity, PopupMag.instance.nowpops]).toEqual([255, []]);
  arrive();
  await pass(1);
  expect([find('levelitem'), find('heibg'), find('locknode')].map(Boolean)).toEqual([true, false, false]);
});

test('back from a level the list opens at its page, and what videos gave to old tries is forgotten', async () => {
  const levels = LISTED.slice(0, 7);
  await home(...levels);
  await tap('开始游戏');
  await toLevel(levels[6] as number);
  GlobalData.llk_videoCount = 2;
  await tap('backhome');
  await until(() => find('levelitem'));
  await pass(1);
  const page = () => find('pageView')?.need(PageView).page;
  expect([page(), GlobalData.llk_videoCount]).toEqual([1, 0]);
  await tap('返回');
  await tap('开始游戏');
  await pass(1);
  expect(page(), 'from the home screen').toBe(0);
});

test('whoever closes the page on the success popup has won', async () => {
  await play(318, 319);
  await tap('赢');
  await until(() => find('gamesucess'));
  expect(GmData.instance.level).toEqual({ level319: 'o' });
});

test('while the game scene is on its way, a second tap opens no other level', async () => {
  await home(318, 306);
  await tap('开始游戏');
  await until(() => find('levelitem'));
  await pass(1);
  vi.spyOn(game.scenes, 'load').mockReturnValue(new Promise(() => {}));
  const [first, second] = game.world.root.subtree().filter(({ name }) => name === 'levelitem');
  for (const tile of [first, second]) {
    finger(tile as Node);
    await pass(0.1);
  }
  expect(GlobalData.curGameLevelId).toBe(318 - 1);
});

test('the twentieth tap on a corner with nothing in it opens the debug panel', async () => {
  await home();
  for (let i = 0; i < 19; i++) await tap('暗门');
  expect(find('resetData')).toBeUndefined();
  await tap('暗门');
  expect(find('resetData')).toBeDefined();
});

test('beginners are teased towards the hint, one line after another', async () => {
  await play(1, 2);
  const next = async (seconds: number) => {
    await pass(seconds - 1);
    const early = text('lajihua');
    await pass(2);
    return [early, text('lajihua')];
  };
  expect(await next(29)).toEqual([undefined, '哥们，看答案不哥们']);
  await pass(5);
  game.events.emit(GameEventName.GAME_RESET_DEL);
  expect(await next(30)).toEqual([undefined, '答案不要钱的哥们']);
  await open(GameResourcesPath.gamesucess);
  await pass(100);
  expect(text('lajihua')).toBeUndefined();
});

test('a level may change the title and the buttons: the next one finds them as they were', async () => {
  await play(5);
  const bulb = find('vvs');
  const [x, y] = [bulb?.x, bulb?.y];
  for (const height of [1624, 1334]) game.world.resize(750, height);
  expect(bulb?.y, 'on a phone that is turned and turned back').toBe(y);
  Object.assign(bulb ?? {}, { x: 0, scaleX: 0.5, active: false });
  game.events.emit(GameEventName.GAME_RESET_DEL);
  expect([bulb?.x, bulb?.scaleX, bulb?.active]).toEqual([x, 1, true]);
});

test.each([
  [318, '一行就好', ['一行就好'], []],
  [318, '第一行,第二行,第三行', [], ['第一行', '第二行']],
  [318, '', [''], []],
  [165, '满江红', [''], []],
])('the success text of level %i: %s', async (id, succesTx, one, two) => {
  await play(id);
  Object.assign(GlobalData.gmData.level[id - 1] as object, { succesTx });
  await open(GameResourcesPath.gamesucess);
  expect([find('texttitle')].flatMap((n) => n?.get(Label)?.text ?? [])).toEqual(one);
  expect(find('texttitles')?.children.map((n) => n.need(Label).text) ?? []).toEqual(two);
  expect(Boolean(find('level165'))).toBe(id === 165);
  expect(find('下一关')).toBeUndefined(); // no other level exists
});

test.each([true, false])('nobody cheers after a sad end: %s', async (quiet) => {
  await play(quiet ? SAD : 318);
  await open(GameResourcesPath.gamesucess);
  expect([Boolean(find('热闹')), find('女孩')?.get(Skeleton)?.animation]).toEqual(
    quiet ? [false, '感动'] : [true, '欢呼'],
  );
});

test('first the hint, then the answer, for good', async () => {
  await play(318);
  const [shown, back] = [vi.fn(), vi.fn()];
  game.events.on(GameEventName.LOOK_ANSWER, shown);
  await open(GameResourcesPath.gametip, { type: 2, back });
  await tap('看答案');
  await tap('看提示');
  await tap('看答案');
  expect([toasts(), shown.mock.calls.length, find('answerimg')?.shown]).toEqual([['请先看提示,再看答案'], 1, true]);
  await tap('关闭');
  await pass(0.5);
  expect(back).toHaveBeenCalledTimes(1);
  await open(GameResourcesPath.gametip);
  expect([shown.mock.calls.length, Boolean(find('tipimg')), Boolean(find('看答案'))]).toEqual([2, true, false]);
});

test.each([318, 154])('the answer of level %i says that its pictures are coming, while they are', async (id) => {
  await play(id);
  let arrive = (): void => {};
  vi.spyOn(game.assets, 'decode').mockReturnValue(new Promise((done) => void (arrive = done)));
  await open(GameResourcesPath.gametip);
  await tap('看提示');
  await tap('看答案');
  await pass(1);
  expect(find('comingLabel')?.shown).toBe(true);
  arrive();
  await until(() => !find('comingLabel'));
});

/** One video after another that ends like this: was it watched, and for how many rewards? */
const videos = (...ends: [watched: boolean, count?: number][]) => {
  const video = vi.spyOn(GamePlatform, 'showRewardedVideoAd');
  for (const end of ends) video.mockImplementationOnce((done) => done(...end));
  return video;
};
const { lookVideoStr_Time, lookVideoStr_Level } = GlobalData;

test.each([
  ['gameconfirm', '立即加时', [true, 2], '残忍拒绝文字', furtherVideos(lookVideoStr_Time)],
  ['gameRelive', '复活', [], '重来', undefined],
])('in %s a watched video lets the player go on, and a refusal begins anew', async (popup, on, how, anew, more) => {
  await play(318);
  const [sureFunc, cancelFunc] = [vi.fn(), vi.fn()];
  const fullScreen = vi.spyOn(GamePlatform, 'show_FullScreenVideo1');
  const video = videos([false], [true, 2]);
  await open(`prefab/${popup}`, { sureFunc, cancelFunc });
  expect(fullScreen).toHaveBeenCalledOnce();
  await tap(on);
  expect(sureFunc).not.toHaveBeenCalled();
  await tap(on);
  expect([sureFunc.mock.calls, video.mock.lastCall?.[2]]).toEqual([[how], more]);
  await until(() => !find(popup));
  await open(`prefab/${popup}`, { sureFunc, cancelFunc });
  let endLate = (_watched: boolean): void => {};
  video.mockImplementationOnce((done) => void (endLate = done));
  await tap(on);
  await tap(anew);
  await until(() => !find(popup));
  endLate(true);
  expect([sureFunc.mock.calls.length, cancelFunc.mock.calls.length]).toEqual([1, 1]);
});

test('who is still tapping when time is up has chosen nothing', async () => {
  await play(318);
  const cancelFunc = vi.fn();
  await open(GameResourcesPath.gameconfirm, { cancelFunc });
  const anew = PopupMag.instance.view.get(GameResourcesPath.gameconfirm)?.all(Button).at(-1)?.node as Node;
  finger(anew);
  await pass(0.5);
  expect(cancelFunc).not.toHaveBeenCalled();
  finger(anew);
  expect(cancelFunc).toHaveBeenCalledOnce();
});

test.each<[string, string, () => unknown, unknown, VideoOptions?, number?]>([
  ['addPower', '观看', () => BaseData.instance.power, 1],
  ['wuxianPower', '观看', () => BaseData.instance.wuxianpower, 1],
  ['gametip', '看答案', () => GmData.instance.isLock('level318', 2), 'ok'],
  ['gameunlock', '解锁', () => GmData.instance.level.level314, 'p', furtherVideos(lookVideoStr_Level), 313],
  ['gameunlock', '解锁', () => text('moreLabel'), '1/3', undefined, 279],
])('what %s sells costs a video that was watched', async (popup, button, owned, goods, more, data) => {
  await play(318);
  Object.assign(BaseData.instance, { power: 0, wuxianpower: 0 });
  GmData.instance.setLevelTip('level318', 1);
  const video = videos([false], [true]);
  await open(`prefab/${popup}`, data);
  const before = owned();
  await tap(button);
  expect(owned()).toBe(before);
  await tap(button);
  expect([owned(), video.mock.lastCall?.[2]]).toEqual([goods, more]);
});

test('who closes the hint while the video for the answer plays gets the answer', async () => {
  await play(318);
  GmData.instance.setLevelTip('level318', 1);
  const video = vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockReturnValue();
  await open(GameResourcesPath.gametip);
  await tap('看答案');
  await tap('关闭');
  await until(() => !find('gametip'));
  video.mock.lastCall?.[0](true);
  expect(GmData.instance.isLock('level318', 2)).toBe('ok');
});

test('confetti falls at every win, which ends the sounds of the level and what videos gave to it', async () => {
  await play(318, 319);
  GlobalData.llk_videoCount = 2;
  MySoundMag.instance.playSound('sound/烟花', 'level318', null, true);
  const win = async () => {
    await open(GameResourcesPath.gamesucess);
    await pass(0.1);
    return game.world.root.all(Particles).filter((some) => some.emitting && some.node.shown).length;
  };
  const first = await win();
  expect((game.audio as SilentAudio).playing.map(({ sound }) => sound.path)).toEqual(['sound/结算']);
  await pass(4);
  await tap('下一关');
  await until(() => !find('gamesucess'));
  expect([first, await win(), GlobalData.llk_videoCount]).toEqual([6, 6, 0]);
});

test('a level that does not load has no hint to sell, until it is there', async () => {
  await home(318);
  GlobalData.curGameLevelId = 317;
  missing.add('level318');
  await game.scenes.load('Game');
  await until(() => find('retry'));
  expect(find('vvs')).toBeUndefined();
  missing.clear();
  await tap('再试');
  await until(() => find('level'));
  expect(find('vvs')).toBeDefined();
});

test('the next level may begin its music while the success popup still closes', async () => {
  await play(318, 319);
  await open(GameResourcesPath.gamesucess);
  const sing = () => MySoundMag.instance.playBGM('sound/home_bgm', GameResourcesPath.home, true);
  game.events.on(GameEventName.GAME_NEXT, () => game.world.after(0, sing));
  await tap('下一关');
  await until(() => !find('gamesucess'));
  expect(MySoundMag.instance.getBgmState).toBe('playing');
});

test.each([0, 0.02])('a second tap on "next" %d s later passes over no level', async (seconds) => {
  await play(318, 319, 320);
  await tap('赢');
  await until(() => find('下一关'));
  await pass(1);
  const next = pointOf(find('下一关') as Node);
  const arrived = new Promise<void>((done) => game.events.on(GameEventName.GAME_NEXT, () => done()));
  finger(next);
  await arrived;
  await pass(seconds);
  finger(next);
  await pass(1);
  expect([GlobalData.curGameLevelId + 1, find('gamesucess')]).toEqual([319, undefined]);
});

test('what a level plays ends with it, and at home there is music', async () => {
  await home(318, 319);
  const [mag, audio] = [MySoundMag.instance, game.audio as SilentAudio];
  const music = () => [mag.getBgmState, audio.playing.some(({ sound }) => sound.path === 'sound/烟花')];
  await toLevel(318);
  const played = [music()];
  for (const way of ['超时 残忍拒绝文字', '赢 下一关', 'backhome']) {
    mag.playSound('sound/烟花', `level${GlobalData.curGameLevelId + 1}`, null, true);
    for (const button of way.split(' ')) await tap(button);
    await pass(2);
    played.push(music());
    mag.playBGM('sound/home_bgm', GameResourcesPath.home, true);
  }
  expect(played.map(String)).toEqual(['stopped,false', 'stopped,false', 'stopped,false', 'playing,false']);
  expect(audio.log.filter((path) => path === 'sound/主要背景音乐').length).toBe(2);
});

test('the settings switch music and effects off and on, and show it', async () => {
  await home();
  const { instance } = MySoundMag;
  const audio = game.audio as SilentAudio;
  const state = () => [
    instance.getBgmState === 'playing',
    ...['music_tiao', 'sound_tiao'].map((name) => find(name)?.child('按钮开').active),
  ];
  await open(GameResourcesPath.setting);
  for (const name of ['music_tiao', 'sound_tiao']) await tap(name);
  await tap('关闭');
  await open(GameResourcesPath.setting);
  expect(state()).toEqual([false, false, false]);
  const silent = audio.log.length;
  await tap('music_tiao');
  expect(audio.log.slice(silent)).toEqual(['sound/home_bgm']);
  await tap('sound_tiao');
  audio.step(instance.getBgmMaxTime / 1000); // the music begins anew
  expect(state()).toEqual([true, true, true]);
  await tap('关闭');
  expect(audio.log.at(-1)).toBe('sound/bttt');
});

test('without stamina there is no next level, until three videos were watched', async () => {
  await play(318, 319);
  GlobalData.gmConfig.isOpenTiLi = true;
  BaseData.instance.power = 0;
  await open(GameResourcesPath.gamesucess);
  await tap('下一关');
  for (let i = 0; i < 3; i++) await tap('观看');
  expect(GlobalData.curGameLevelId).toBe(317);
  await until(() => !find('wuxianPower'));
  expect([find('addPower'), toasts()]).toEqual([undefined, ['已开启无限体力']]);
  await tap('下一关');
  await until(() => !find('gamesucess'));
  expect([GlobalData.curGameLevelId, BaseData.instance.power]).toEqual([318, 3]);
  GlobalData.gmConfig.isOpenTiLi = false;
});

/** Several videos for a locked level: one opens it, two its page of the list, three the whole list. */
test.each([
  [undefined, 1],
  [2, 6],
  [3, LISTED.length],
])('a locked level, unlocked with %s videos', async (count, opened) => {
  await home(...LISTED);
  GlobalData.curTypeLevelList = LISTED.flatMap((id) => GlobalData.gmData.level[id - 1] ?? []);
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => done(true, count));
  await open(GameResourcesPath.gameunlock, 313);
  await tap('解锁');
  await until(() => game.scenes.name === 'Game');
  expect([GlobalData.curGameLevelId, GmData.instance.level.level314]).toEqual([313, 'p']);
  expect(Object.keys(GmData.instance.level).length).toBe(opened);
});

test('who fears horror skips to the next level, if there is one', async () => {
  await play(318, 319);
  await open(GameResourcesPath.choiceView, { type: 0, cancelFunc: skipToNextLevel });
  await tap('下一关');
  await until(() => !find('choiceView'));
  expect(GlobalData.curGameLevelId).toBe(318);
  await play(318);
  await open(GameResourcesPath.choiceView, { type: 1, cancelFunc: skipToNextLevel });
  expect(find('恐怖')).toBeUndefined();
  await tap('下一关');
  expect(GlobalData.curGameLevelId).toBe(317);
});

/** The next level is on its way until this is called: has it come? */
const slowNet = () => {
  let arrive = (_ok: boolean): void => {};
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockReturnValue(new Promise((done) => void (arrive = done)));
  return async (ok: boolean) => {
    arrive(ok);
    await pass(0.1);
  };
};
const press = async (name: string) => {
  finger(find(name) as Node);
  await pass(0.2);
};

test('under the black, while the next level is on its way, the way back cannot be pressed', async () => {
  await play(318, 319);
  await tap('赢');
  slowNet();
  await tap('下一关');
  await press('返回');
  await pass(1);
  expect([game.scenes.name, find('gamesucess')?.shown]).toEqual(['Game', true]);
});

test('who leaves for home on the way to the next level does not pay for it, and the old one takes no touch', async () => {
  await play(318, 319);
  GlobalData.gmConfig.isOpenTiLi = true;
  Object.assign(BaseData.instance, { power: 3, wuxianpower: 0 });
  await tap('赢');
  const arrive = slowNet();
  await tap('下一关');
  game.events.emit(GameEventName.BACK_HOME);
  await arrive(true);
  const offered = vi.spyOn(PopupMag.instance, 'open');
  await press('超时');
  await until(() => game.scenes.name === 'Home');
  GlobalData.gmConfig.isOpenTiLi = false;
  expect([BaseData.instance.power, offered.mock.calls]).toEqual([3, []]);
});

test('a level that the player leaves for another cannot be won any more, unless that one does not come', async () => {
  await play(318, 319);
  await open(GameResourcesPath.choiceView, { type: 0, cancelFunc: skipToNextLevel });
  const arrive = slowNet();
  await tap('下一关');
  await pass(0.5);
  await press('赢');
  expect(find('gamesucess')).toBeUndefined();
  await arrive(false);
  await tap('赢');
  await until(() => find('gamesucess'));
});

test('the category grid has four cards to a page, each with its badge, and a card opens its list', async () => {
  vi.spyOn(console, 'warn').mockReturnValue(); // this stage has no photos
  await home(318);
  GlobalData.gmConfig.closeType = '7';
  const grid = (game.scenes.current as Node).addChild(new Node('grid').setSize(750, 1334));
  const pageView = grid.add(PageView, { content: grid.addChild(new Node('cards')) });
  const pageItem = new Node('page').setSize(750, 1334);
  pageItem.addChild(new Node('content'));
  const levelItem = game.assets.get('Home')?.prefab('prefab/levelTypeItem') ?? undefined;
  grid.add(LevelTypeView, { pageView, pageItem, levelItem });
  await pass(0.2);
  GlobalData.gmConfig.closeType = '';
  const pages = pageView.content.children.map((page) => page.child('content').children);
  const badge = (card: Node) => card.child('itemNode').children.find((n) => n.active)?.name ?? '';
  expect(pages.map((cards) => cards.map(badge))).toEqual([
    ['new', 'moon', 'hot', ''],
    ['', '', ''],
  ]);
  for (const card of pages.flat().slice(1)) card.active = false; // this page has no layout
  await tap('levelTypeItem');
  await pass(1);
  expect([GlobalData.lastSelectType, Boolean(find('levelitem')), grid.active]).toEqual([1, true, false]);
});
