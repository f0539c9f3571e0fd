import { afterEach, expect, test, vi } from 'vitest';
import { game, Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { append } from '#script/view/base/append.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { answersOf, type ChoseQuestData, WRONG } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import type { Level_50 } from '#script/view/kinds/QuestWalk/Level_50.ts';
import type { Level_62 } from '#script/view/kinds/QuestWalk/Level_62.ts';
import type { QuestLevel } from '#script/view/kinds/QuestWalk/QuestLevel.ts';
import type { Level_57 } from '#script/view/levels/level57/script.ts';
import { ZiMoveType } from '#script/view/levels/level64/data.ts';
import { LevelItem_64 } from '#script/view/levels/level64/LevelItem_64.ts';
import type { Level_64 } from '#script/view/levels/level64/script.ts';
import { finger, play, run } from '#test/playing.ts';

afterEach(() => vi.restoreAllMocks());

async function begin<L extends QuestLevel>(id: number) {
  CommonNodeCtrl.I = { answer: new Node() } as CommonNodeCtrl;
  const played = await play<L>(id);
  if (played.level.startView) finger(played.level.startView);
  return played;
}
function answer(level: QuestLevel, right: boolean): void {
  const { toIds } = level.levelData.data.find(({ quest }) => quest === level.questLabel.text) as ChoseQuestData;
  run(0.3);
  finger(level.answerFather.children[toIds?.findIndex((id) => (id !== WRONG) === right) ?? 0] as Node);
}

test.each([50, 206, 265, 57, 62, 71, 89, 104, 122, 64])(
  'level %i has every picture and question that it names',
  async (id) => {
    const { data } = (await begin(id)).level.levelData;
    const ids = [WRONG, ...data.map((quest) => quest.id)];
    for (const quest of data) {
      const { toIds, trueStr, imgAnswers = [], imgList = [] } = quest;
      for (const list of [toIds, trueStr]) if (list) expect(list).toHaveLength(answersOf(quest).length);
      if (quest !== data.at(-1)) expect(ids).toEqual(expect.arrayContaining([...(toIds ?? [])]));
      const bundle = game.assets.get(`level${id}`);
      expect([...imgAnswers, ...imgList].filter((name) => !bundle?.has('pictures', `img/${name}`))).toEqual([]);
    }
  },
);

test.each([50, 265])('level %i types for 4.9 s, names the city, and is won at 6.9 s', async (id) => {
  const { level, told } = await begin<Level_50>(id);
  while (!level.endView.active) answer(level, true);
  run(4.8);
  expect(level.cityLabel.node.active).toBe(false);
  run(2);
  expect([level.cityLabel.node.active, told]).toEqual([true, []]);
  run(0.2);
  expect(told).toEqual(['open gamesucess']);
});

test('a wrong answer costs a chance and is asked again; a video gives one back; the last restarts', async () => {
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(true));
  const { level, told } = await begin<Level_57>(57);
  answer(level, false);
  expect([level.failLabel.text, level.progressLabel?.text]).toEqual(['2', '（1/8）']);
  finger(level.addCountBtn);
  for (const _ of 'ab') answer(level, false);
  expect([level.failLabel.text, told]).toEqual(['1', []]);
  answer(level, false);
  run(0.05);
  expect(told).toEqual(['restart']);
});

test('a double reward hides the chances, and no number of wrong answers restarts', async () => {
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(true, 2));
  const { level, told } = await begin<Level_57>(57);
  finger(level.addCountBtn);
  for (const _ of 'abcde') answer(level, false);
  run(0.1);
  expect([level.failLabel.node.shown, level.addCountBtn.shown, told]).toEqual([false, false, []]);
});

test('an answer without an explanation moves on by itself after a second', async () => {
  CommonNodeCtrl.I = { answer: new Node() } as CommonNodeCtrl;
  const { level } = await play<Level_62>(62);
  level.levelData = { data: level.levelData.data.map((quest) => ({ ...quest, trueStr: ['', ''] })) };
  finger(level.startView as Node);
  answer(level, false);
  run(0.9);
  expect([level.progressLabel?.text, level.trueAnswerLabel.node.shown]).toEqual(['（1/8）', false]);
  run(0.2);
  expect([level.progressLabel?.text, level.nextGameBtn.shown]).toEqual(['（2/8）', false]);
});

test.each([
  [62, 7, 7.5, /答对了7题\n正确率87%\n超过了本游戏9[678]%的玩家\n你的评分为：\n菜场鬼见愁$/],
  [62, 2, 7.5, /答对了2题\n正确率25%.*冤大头$/s],
  [71, 4, 7.5, /答对了4题.*活不过三集$/s],
  [89, 4, 5.5, /答对了4题\n正确率57%\n超过了本游戏\d+%的玩家\n$/],
])('level %i judges each question once, and reports %i right answers', async (id, right, seconds, report) => {
  const { level, told } = await begin<Level_62>(id);
  level.levelData.data.forEach((_, i) => {
    answer(level, i < right);
    run(1.2);
    answer(level, false); // too late
    finger(level.nextGameBtn);
  });
  run(seconds - 0.1);
  expect([level.endLabel.text.replace(/<.*?>/g, ''), told]).toEqual([expect.stringMatching(report), []]);
  run(0.2);
  expect(told).toEqual(['open gamesucess']);
});

test('a stage waits for the hint, lights twenty fires, and is played again after a wrong answer', async () => {
  const { level } = await begin<Level_64>(64);
  level.playerNode.setSize(0, 0).setPosition(5000, 0);
  game.events.emit(GameEventName.POP_CHANG_OPEN, GameResourcesPath.gametip);
  run(2);
  game.events.emit(GameEventName.POP_CHANG_CLOSE, GameResourcesPath.gametip);
  run(10.8);
  expect(level.ziFather.children.filter(({ name }) => name === '火')).toHaveLength(20);
  answer(level, false);
  run(1.1);
  expect([level.failLabel.text, level.playerLabel.text, level.gameOpenLabel.text]).toEqual(['2', '孙', '再坚持:10S']);
});

test('a windmill tile spirals outwards from the middle', async () => {
  const { level } = await begin<Level_64>(64);
  level.playerNode.setPosition(5000, 0);
  const tile = append(level.ziFather, level.ziItem);
  tile.need(LevelItem_64).StartSet(level.playerNode, level, '风', ZiMoveType.大风车);
  run(1);
  expect([tile.x, tile.y]).toEqual([expect.closeTo(65 * Math.cos(5), 0), expect.closeTo(65 * Math.sin(5), 0)]);
});

test.each([
  [true, '3', []],
  [false, '0', ['open gameRelive']],
])('whoever stands still loses three lives, one at a time (in a browser: %s)', async (browser, left, popups) => {
  vi.spyOn(GamePlatform, 'isBrowser').mockReturnValue(browser);
  const { level, told, dare } = await begin<Level_64>(64);
  for (const lives of ['2', '1', left]) {
    for (let i = 0; i < 100 && !level.IsGameOver; i++) run(0.1);
    run(2.1);
    expect(level.failLabel.text).toBe(lives);
  }
  expect([told, level.IsGameOver]).toEqual([popups, !browser]);
  dare(true);
  expect([level.failLabel.text, level.IsGameOver]).toEqual(['3', false]);
});
