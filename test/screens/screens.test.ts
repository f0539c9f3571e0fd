import { beforeEach, expect, test, vi } from 'vitest';
import { game, Label, Node, PageView, Particles, Skeleton } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { startGame } from '#script/loading/startGame.ts';
import { skipToNextLevel } from '#script/view/game/nextLevel.ts';
import { Home } from '#script/view/home/Home.ts';
import { LevelTypeView } from '#script/view/levellist/LevelTypeView.ts';
import { find } from '../../tools/workbench/eyes.ts';
import { finger } from '../place.ts';
import { missing, pass, stage, tap, text, toasts, until } from './stage.ts';

const LISTED = GlobalData.gameCfg.levelTypeData[7]?.levelList ?? [];

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
});

async function home(...levels: number[]): Promise<void> {
  stage(...levels);
  await startGame();
  await until(() => game.scenes.name === 'Home');
  await pass(0.1);
}
async function play(id: number, ...others: number[]): Promise<void> {
  await home(id, ...others);
  GlobalData.curGameLevelId = id - 1;
  await game.scenes.load('Game');
  await until(() => find('level'));
  await pass(1);
}
const open = async (path: string, data?: unknown) => {
  PopupMag.instance.open(path, data);
  await pass(0.5);
};
/** What is heard of an event. */
const heard = (event: string): unknown[] => {
  const log: unknown[] = [];
  game.events.on(event, (what) => void log.push(what));
  return log;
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
  expect(await page(1)).toEqual([0, ...all]); // reached through "next", in no list
  expect(await page(281)).toEqual([Math.floor(LISTED.indexOf(255) / 6), ...all]);
  GlobalData.gmConfig.closeLevel = LISTED.slice(0, 4).join(', ');
  expect(await page(null)).toEqual([0, ...pages(LISTED.length - 4)]);
});

test('while the game scene is on its way, a second tap opens no other level', async () => {
  await home(318, 306);
  await tap('开始游戏');
  await until(() => find('levelitem'));
  await pass(1);
  vi.spyOn(game.scenes, 'load').mockReturnValue(new Promise(() => {}));
  const [first, second] = [...game.world.root.walk()].filter(({ name }) => name === 'levelitem');
  for (const tile of [first, second]) {
    finger(tile as Node);
    await pass(0.1);
  }
  expect(GlobalData.curGameLevelId).toBe(318 - 1);
});

test('the twentieth tap on the ghost opens the debug panel', async () => {
  await home();
  for (let i = 0; i < 19; i++) await tap('幽灵');
  expect(find('resetData')).toBeUndefined();
  await tap('幽灵');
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
  const x = bulb?.x;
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
  await play(318);
  Object.assign(GlobalData.gmData.level[317] as object, { quiet });
  await open(GameResourcesPath.gamesucess);
  expect([Boolean(find('热闹')), find('女孩')?.get(Skeleton)?.animation]).toEqual(
    quiet ? [false, '感动'] : [true, '欢呼'],
  );
});

test('first the hint, then the answer, for good', async () => {
  await play(318);
  const shown = heard(GameEventName.LOOK_ANSWER);
  const back = vi.fn();
  await open(GameResourcesPath.gametip, { type: 2, back });
  await tap('看答案');
  await tap('看提示');
  await tap('看答案');
  expect([toasts(), shown.length, find('answerimg')?.shown]).toEqual([['请先看提示,再看答案'], 1, true]);
  await tap('关闭');
  await pass(0.5);
  expect(back).toHaveBeenCalledTimes(1);
  await open(GameResourcesPath.gametip);
  expect([shown.length, Boolean(find('tipimg')), Boolean(find('看答案'))]).toEqual([2, true, false]);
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

test('time is up: only a video that was watched gives more', async () => {
  await play(318);
  const sureFunc = vi.fn();
  const video = vi.spyOn(GamePlatform, 'showRewardedVideoAd');
  video.mockImplementationOnce((done) => done(false)).mockImplementationOnce((done) => done(true, 2));
  await open(GameResourcesPath.gameconfirm, { sureFunc });
  await tap('立即加时');
  expect(sureFunc).not.toHaveBeenCalled();
  await tap('立即加时');
  expect(sureFunc).toHaveBeenCalledExactlyOnceWith(true, 2);
  await until(() => !find('gameconfirm'));
});

test('confetti falls at every win', async () => {
  await play(318, 319);
  const win = async () => {
    await open(GameResourcesPath.gamesucess);
    await pass(0.1);
    return game.world.root.all(Particles).filter((some) => some.emitting && some.node.shown).length;
  };
  const first = await win();
  await pass(4);
  await tap('下一关');
  await until(() => !find('gamesucess'));
  expect([first, await win()]).toEqual([6, 6]);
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
