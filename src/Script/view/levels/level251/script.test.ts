/*
 * Plays the overtime level through real touches and checks its order of play, its hours and its
 * endings. The helpers bundle routes that several tests share: unlocking the phone gives two
 * finds, hiring and searching gives six. In a list of actions a name is a tap, a pair is a drag
 * and a number is a wait in seconds.
 */
import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { act, finger, ready, run, steps, touch } from '#test/playing.ts';

const MIDDLE = { x: 375, y: 667 };

function press(level: DebtLevel, keys: Node, ...names: string[]): void {
  for (const name of names) touch(level, keys.child(name));
}

function unlockPhone(level: DebtLevel): void {
  act(level, '假新闻', MIDDLE, ['电视机', '老板头'], 1.1, '手机');
  press(level, level.node.child('聊天界面/手机锁着/按键'), ...'6284');
}

/** Six finds. */
function hireAndSearch(level: DebtLevel, applicant: string): void {
  // The touch in the middle after each document puts its close-up away, and only then does the
  // find count.
  act(level, '抽屉', '辞职报告', MIDDLE, '手指骨折诊断书', MIDDLE, '眼圈发黑诊断书', MIDDLE, '简历');
  touch(level, level.node.child(`简历界面/简历列表/${applicant}/录用`));
  act(level, ['画饼', '员工1'], 1.1, ['锤子', '地砖'], 1.1, 'AI智能');
}

// The news has not been played here, so dragging the set does nothing and the note stays hidden.
// The digits 6, 2, 8, 4 are therefore refused although they are the right code.
test('the phone stays locked until the news has been seen and the set pushed aside', async () => {
  const { level } = await ready<DebtLevel>(251);
  const locked = level.node.child('聊天界面/手机锁着');
  const prompt = () => locked.child('提示').children.findIndex(({ active }) => active);
  act(level, ['电视机', '老板头'], 1.1, '手机');
  const prompts = [['6'], ['紧急情况', '2', '8', '4'], ['6'], ['取消']].map((keys) => {
    press(level, locked.child('按键'), ...keys);
    return prompt();
  });
  expect([prompts, locked.active, level.part('密码').active]).toEqual([[2, 1, 2, 0], true, false]);
});

test.each([
  [10, true],
  [2, false],
])('with %i finds to make, whether the boss comes back from his date is %s', async (answerCount, returns) => {
  const { level, log } = await ready<DebtLevel>(251);
  // Unlocking makes two finds, the news and the date. With a count of 2 the level is over before
  // the boss is back, so he says nothing.
  level.answerCount = answerCount;
  unlockPhone(level);
  // One second of reading the message and four of walking make 5.0, so this ends just after his
  // return.
  run(5.2);
  expect([log.includes('欸嘿，我又回来啦！'), log.includes('restart')]).toEqual([returns, !returns]);
});

test('is lost without a word by whoever hires the fish and leaves the phone locked', async () => {
  const { level, log, events } = await ready<DebtLevel>(251);
  act(level, '假新闻', MIDDLE);
  hireAndSearch(level, '鱼');
  act(level, '天选打工人', '关电闸', 3, '拔电源');
  expect([level.answerNum, level.moneyLabel.text]).toEqual([10, '22 h']);
  // Stops 0.3 seconds before the last words end; the next run goes 0.1 seconds past them, and the
  // restart falls in between.
  run(level.lengthOf(level.clue.str) - 0.3);
  expect(events).toEqual([]);
  run(0.4);
  expect(log.slice(-2)).toEqual([level.clue.str, 'restart']);
});

test('whoever has hired the ox can leave one of the smaller things, and the typist to the end', async () => {
  const { level, events } = await ready<DebtLevel>(251);
  unlockPhone(level);
  run(5.2);
  hireAndSearch(level, '牛');
  act(level, '拔电源', '天选打工人', 5);
  expect([level.answerNum, level.moneyLabel.text, events]).toEqual([10, '0 h', ['open gamesucess']]);
});

test("five taps take five hours, and the worker's diagnosis waits for a document that is being read", async () => {
  const { level } = await ready<DebtLevel>(251);
  // The sixth tap has no effect, since the worker's button is gone after the fifth.
  act(level, ...steps('天选打工人*6 眼圈发黑诊断书'));
  expect(level.moneyLabel.text).toBe('105 h');
  expect(level.answerFather?.children[0]?.child('priceLabel').need(Label).text).toBe('5');
  // The finger's diagnosis is due one second after the fifth tap, so by now it is waiting behind
  // the open one.
  run(2);
  const found = [0, 1].map(() => {
    finger(MIDDLE);
    return level.clue.name;
  });
  expect(found).toEqual(['眼圈发黑诊断书', '手指骨折诊断书']);
});
