import { beforeEach, expect, test, vi } from 'vitest';
import { game } from '#engine';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { startGame } from '#script/loading/startGame.ts';
import { find } from '../../tools/workbench/eyes.ts';
import { missing, pass, stage, tap, text, toasts, until } from './stage.ts';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  stage(318, 306, 316, 319);
});

const level = () => GlobalData.curGameLevelId + 1;
const atHome = () => until(() => game.scenes.name === 'Home' && !find('heibg'));

async function openHome(): Promise<void> {
  expect(await startGame()).toBe(true);
  await atHome();
}
async function openLevel(): Promise<void> {
  await tap('开始游戏');
  await tap('levelitem');
  await until(() => find('level') ?? find('retry'));
}

/** Through two levels and back to the home screen. */
async function road(): Promise<void> {
  await openLevel();
  const first = find('level');
  await tap('超时');
  await tap('残忍拒绝文字');
  expect(find('level')).not.toBe(first);

  await tap('vvs');
  await until(() => find('tipimg') ?? find('看提示'));
  if (find('看提示')) {
    await tap('看提示');
    await tap('看答案');
  }
  await until(() => find('answerimg'));
  await tap('关闭');

  const won = level();
  await tap('赢');
  await tap('下一关');
  expect(level()).toBe(GlobalData.getNextLevelId(won)?.id);
  expect(GmData.instance.isLevelLock(`level${level()}`)).toBe(true);
  await tap('赢');
  await tap('返回');
  await atHome();
  await tap('返回');
  await until(() => !find('levelView'));
}

test('from the loading bar through two levels and back home, fifty times, leaves nothing behind', async () => {
  await openHome();
  const count = () => ({
    nodes: game.world.root.subtree().length,
    timers: game.world.timers.count,
    actions: game.world.actions.count,
    listeners: [game.events, game.world.root].map((e) => e.listenerCount).join() + EventCenter.events.length,
  });
  await road();
  expect([text('gameVersion'), game.world.touches.multiTouch]).toEqual(['h5 | 1.2.4', false]);
  await road();
  await pass(2);
  const before = count();
  for (let i = 0; i < 48; i++) await road();
  await pass(2);
  expect(count()).toEqual(before);
});

test('the game begins with what the player has saved', async () => {
  game.storage.setItem('level', '{"level306":"o"}');
  game.storage.setItem('dimond', '5');
  await openHome();
  expect([GmData.instance.isLevelLock('level306'), BaseData.instance.dimond]).toEqual([true, 5]);
});

test('a start-up bundle that does not load is told, and tried again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  missing.add('Home');
  await startGame();
  await until(() => find('failure'));
  expect(text('pro_tx')).toBe('25%');
  missing.clear();
  await tap('重试');
  await atHome();
});

test('a level that does not load can be tried again, and costs nothing', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  GlobalData.gmConfig.isOpenTiLi = true;
  await openHome();
  missing.add('level318').add('level319');
  await openLevel();
  expect([level(), toasts()]).toEqual([318, ['关卡加载失败,请检查网络']]);
  missing.delete('level318');
  await tap('再试');
  await pass(1);
  await tap('赢');
  await tap('下一关');
  await until(() => toasts().length);
  expect([level(), BaseData.instance.power, GmData.instance.isLevelLock('level319')]).toEqual([318, 3, true]);
  missing.clear();
  await tap('下一关');
  await until(() => !find('gamesucess'));
  expect([level(), BaseData.instance.power]).toEqual([319, 2]);
  GlobalData.gmConfig.isOpenTiLi = false;
});
