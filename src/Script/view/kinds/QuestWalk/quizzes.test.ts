/*
 * Plays the quiz levels with simulated fingers and a clock stepped by hand, then reads labels,
 * buttons and the list of events. The first test looks at the data alone: targets, lists that run
 * parallel to the answers, and picture names. The others go from the cover through questions and
 * explanations to the ending, where 'open gamesucess' marks the win. A run to just before a moment
 * and a short one past it pin down a delay.
 */
import { expect, test } from 'vitest';
import { game, type Node } from '#engine';
import { answersOf, WRONG } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import type { Level_50 } from '#script/view/kinds/QuestWalk/Level_50.ts';
import type { Level_62 } from '#script/view/kinds/QuestWalk/Level_62.ts';
import { answer, quiz } from '#test/kinds/quizzes.ts';
import { finger, play, run } from '#test/playing.ts';

/** Answers until nothing more is asked. */
function answerAll(level: Level_50): void {
  // The number of questions merely bounds the loop: once the end view is up, the rounds left over
  // do nothing.
  for (const _ of level.levelData.data) if (!level.endView.active) answer(level, true);
}

test.each([50, 206, 265, 57, 62, 71, 89, 104, 122, 64])(
  'level %i has every picture and question that it names',
  async (id) => {
    const { data } = (await quiz(id)).level.levelData;
    const ids = [WRONG, ...data.map((quest) => quest.id)];
    for (const quest of data) {
      const { toIds, trueStr, imgAnswers = [], imgList = [] } = quest;
      // Both lists are matched to the answers by position, so one of another length would leave an
      // answer without its own entry.
      for (const list of [toIds, trueStr]) if (list) expect(list).toHaveLength(answersOf(quest).length);
      // The last question is exempt: its targets need not be among the ids.
      if (quest !== data.at(-1)) expect(ids).toEqual(expect.arrayContaining([...(toIds ?? [])]));
      const bundle = game.assets.get(`level${id}`);
      // Comparing the names that are missing with an empty list makes a failure print them.
      expect([...imgAnswers, ...imgList].filter((name) => !bundle?.has('pictures', `img/${name}`))).toEqual([]);
    }
  },
);

test.each([50, 206, 265])('level %i types for 4.9 s, names the city, and is won 2 s later', async (id) => {
  const { level, events } = await quiz<Level_50>(id);
  answerAll(level);
  // 4.8 s stops just short of 4.9; two more make 6.8, after the city's name but before the win at
  // 6.9, which the last 0.2 s passes.
  run(4.8);
  expect(level.cityLabel.node.active).toBe(false);
  run(2);
  expect([level.cityLabel.node.active, level.goodBtn.shown, events]).toEqual([true, true, []]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

// A tap at 5.5 s wins at 6.5. One at 6.5 s would win at 7.5, but the ending's own win at 6.9 comes
// first, 0.4 s later.
test.each([
  [5.5, 1],
  [6.5, 0.4],
])('whoever answers him after %s s reads his last word, and has won %s s later', async (after, later) => {
  const { level, events } = await quiz<Level_50>(206);
  answerAll(level);
  run(after);
  finger(level.badBtn);
  expect([level.cityLabel.text, level.endView.child('信不信').active]).toEqual(['搏君一笑开心就好~~', false]);
  run(later - 0.1);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

test('a double tap on the cover does not answer the first question', async () => {
  const { level } = await quiz<Level_50>(206);
  finger(level.answerFather.children[0] as Node);
  expect(level.questLabel.text).toBe(level.levelData.data[0]?.quest);
});

test('a question stands with its pictures while its answer is explained, and all of that goes with it', async () => {
  const { level } = await quiz<Level_62>(122);
  const { quest, imgList } = level.levelData.data[0]!;
  answer(level, true);
  run(1.1);
  expect([level.questLabel.text, level.nextGameBtn.shown]).toEqual([quest, true]);
  expect(level.imageFather.children).toHaveLength(imgList!.length);
  finger(level.nextGameBtn);
  expect([level.imageFather.children, level.trueAnswerLabel.node.shown]).toEqual([[], false]);
});

test('an answer without an explanation moves on by itself after a second', async () => {
  const { level } = await play<Level_62>(62);
  // Swapped in before the cover is tapped. The spread copies each question, so the original
  // objects keep their explanations.
  level.levelData = { data: level.levelData.data.map((quest) => ({ ...quest, trueStr: ['', ''] })) };
  finger(level.startView as Node);
  answer(level, false);
  run(0.9);
  expect([level.progressLabel?.text, level.trueAnswerLabel.node.shown]).toEqual(['（1/8）', false]);
  run(0.2);
  expect([level.progressLabel?.text, level.nextGameBtn.shown]).toEqual(['（2/8）', false]);
});

// Percentages are cut, not rounded: 7 of 8 is 87.5 and reads 87. Level 89 gets no title, so its
// pattern ends after the line about other players.
test.each([
  [62, 7, 7.5, /答对了7题\n正确率87%\n超过了本游戏9[678]%的玩家\n你的评分为：\n菜场鬼见愁$/],
  [62, 2, 7.5, /答对了2题\n正确率25%.*冤大头$/s],
  [71, 4, 7.5, /答对了4题.*活不过三集$/s],
  [89, 4, 5.5, /答对了4题\n正确率57%\n超过了本游戏\d+%的玩家\n$/],
])('level %i judges each question once, and reports %i right answers', async (id, right, seconds, report) => {
  const { level, events } = await quiz<Level_62>(id);
  level.levelData.data.forEach((_, i) => {
    answer(level, i < right);
    run(1.2);
    finger(level.answerFather.children[0] as Node); // too late
    finger(level.nextGameBtn);
  });
  run(seconds - 0.1);
  const left = [level.imageFather, level.answerFather, level.trueAnswerLabel.node].filter(({ shown }) => shown);
  expect([level.endLabel.text.replace(/<.*?>/g, ''), left, events]).toEqual([expect.stringMatching(report), [], []]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});
