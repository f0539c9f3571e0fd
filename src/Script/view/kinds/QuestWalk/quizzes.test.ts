import { expect, test, vi } from 'vitest';
import { game, Label, type Node } from '#engine';
import { answersOf, WRONG } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import type { Level_50 } from '#script/view/kinds/QuestWalk/Level_50.ts';
import type { Level_62 } from '#script/view/kinds/QuestWalk/Level_62.ts';
import { scoreLines } from '#script/view/kinds/QuestWalk/report.ts';
import { answer, quiz } from '#test/kinds/quizzes.ts';
import { finger, play, run } from '#test/playing.ts';

test.each([50, 206, 265, 57, 62, 71, 89, 104, 122, 64])(
  'level %i has every picture and question that it names',
  async (id) => {
    const { data } = (await quiz(id)).level.levelData;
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

test.each([50, 206, 265])('level %i types for 4.9 s, names the city, and is won when he has spoken', async (id) => {
  const { level, told } = await quiz<Level_50>(id);
  while (!level.endView.active) answer(level, true);
  run(4.8);
  expect(level.cityLabel.node.active).toBe(false);
  run(2.3);
  expect([level.cityLabel.node.active, level.goodBtn.shown, told]).toEqual([true, true, []]);
  run(level.voice.lineLeft + 0.1);
  expect(told).toEqual(['open gamesucess']);
});

test('whoever answers him in time hears his last word, which stands for no place', async () => {
  const { level, told } = await quiz<Level_50>(206);
  while (!level.endView.active) answer(level, true);
  run(7.1);
  finger(level.badBtn);
  const typed = level.endView.child('咒语').need(Label).text;
  expect([level.cityLabel.text, typed.includes('所在地'), level.endView.child('信不信').active]).toEqual([
    '搏君一笑开心就好~~',
    false,
    false,
  ]);
  run(6);
  expect(told).toEqual(['open gamesucess']);
});

test.each([7, 8, 10])('of %i questions, whoever answers more has never beaten fewer players', (asked) => {
  const beaten = (right: number, dice: number): number => {
    vi.spyOn(game, 'random').mockReturnValue(dice);
    return Number(/(\d+)<\/c>[^<]*<color=#000000>%的玩家/.exec(scoreLines(right, asked).join(''))?.[1]);
  };
  const shares = Array.from({ length: asked + 1 }, (_, right) => [beaten(right, 0), beaten(right, 0.999)]).flat();
  expect(shares).toEqual(shares.toSorted((a, b) => a - b));
  expect([shares[0], shares.at(-1)]).toEqual([1, 98]);
});

test('his balloon holds what he says of an answer, until he asks again', async () => {
  const { level } = await quiz<Level_62>(122);
  answer(level, true);
  expect(level.questLabel.text).toBe('就你懂得多！');
  run(1.1);
  finger(level.nextGameBtn);
  expect(level.questLabel.text).toBe(level.levelData.data[1]?.quest);
});

test('an answer without an explanation moves on by itself after a second', async () => {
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
  const { level, told } = await quiz<Level_62>(id);
  level.levelData.data.forEach((_, i) => {
    answer(level, i < right);
    run(1.2);
    finger(level.answerFather.children[0] as Node); // too late
    finger(level.nextGameBtn);
  });
  run(seconds - 0.1);
  expect([level.endLabel.text.replace(/<.*?>/g, ''), told]).toEqual([expect.stringMatching(report), []]);
  run(0.2);
  expect(told).toEqual(['open gamesucess']);
});
