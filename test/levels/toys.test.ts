/*
 * Plays five levels that work like toys: a memory grid, a form that puts a figure together,
 * scratch tickets, a choice between two monkeys and a fortune teller. Each has its own helpers
 * that bring it to the point of interest through the same buttons a player uses. Waiting is done
 * in game time, either by a fixed span or until a condition holds. Where chance or loading would
 * decide the outcome, the data or the loader are replaced so that the result is known.
 */
import { expect, test, vi } from 'vitest';
import { game, Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { Level_38 } from '#script/view/levels/level38/script.ts';
import type { Level_147 } from '#script/view/levels/level147/script.ts';
import type { Level_174 } from '#script/view/levels/level174/script.ts';
import { FAKE, REAL } from '#script/view/levels/level199/data.ts';
import type { Level_199 } from '#script/view/levels/level199/script.ts';
import { JOKE_NAMES } from '#script/view/levels/level280/data.ts';
import type { Level_280 } from '#script/view/levels/level280/script.ts';
import { finger, play, run } from '../playing.ts';

/**
 * Waits at most 600 steps of 0.1 s, that is 60 s of game time, and then fails. The condition is
 * asked once more at the end, so one that touches things does so again after it has held.
 */
function until(holds: () => boolean): void {
  for (let i = 0; i < 600 && !holds(); i++) run(0.1);
  expect(holds()).toBe(true);
}

// ---- The memory grid

function tapCards(level: Level_38, right: boolean, count = 99): void {
  // The cards can be touched only while touchNode is active, so the helper can be called again for
  // each new grid.
  until(() => level.touchNode.active);
  run(0.1);
  // filter and slice make a list of their own, so cards that are turned over during the loop don't
  // disturb it. The default count of 99 stands for all cards of the kind.
  for (const { node } of level.faceDown.filter(({ isAnswer }) => isAnswer === right).slice(0, count)) finger(node);
}

test('38: the third wrong card asks for a revival, which gives five lives', async () => {
  const { level, told, dare } = await play<Level_38>(38);
  run(4.5);
  // This tap must cost nothing: two wrong cards later leave 1 of the 3 lives.
  finger(level.faceDown[0]!.node); // while the faces show
  tapCards(level, false, 2);
  expect([level.failLabel.text, told]).toEqual(['1', []]);
  tapCards(level, false, 1);
  dare(true);
  expect([level.failLabel.text, told]).toEqual(['5', ['open gameRelive']]);
});

test('38: wrong cards after the last right one cost lives, but the level stays won', async () => {
  const { level, told } = await play<Level_38>(38);
  // Each grid is solved by touching all its right cards, once for each entry of the level's maps.
  for (const _ of level.levelData.mapDatas) tapCards(level, true);
  tapCards(level, false, 3);
  run(2);
  // The lives do run out, yet no revival is offered, since the last right card has decided the
  // level.
  expect([level.failLabel.text, told]).toEqual(['0', ['open gamesucess']]);
});

// ---- The boyfriend

async function order(choices: readonly number[]) {
  const { level } = await play<Level_147>(147);
  for (const option of choices) {
    // The page in front is read anew each time, because a page that is done leaves the list. The
    // 0.7 s let it turn before the next choice.
    const page = level.pages[0]!;
    for (const node of [page.child('selectGroup').children[option]!, page.child('下一步')]) finger(node);
    run(0.7);
  }
  finger(level.createBtn);
  run(7.6);
  return level;
}

test.each([
  [[1, 0, 0, 0, 0], 'AA BB C DD EE'],
  [[2, 1, 0, 2, 3], 'AAX BB C DD EE'],
  [[0, 3, 1, 1, 1], 'A B C D E'],
  [[3, 2, 3, 3, 2], 'AX B C D E'],
])('147: the choices %j show the layers %s', async (choices, names) => {
  const { resultView } = await order(choices);
  const layers = resultView.child('男友').children.filter(({ active }) => active);
  // Sorted by name the layers run from A to E, the order of the pages, whatever their order in the
  // tree.
  layers.sort((a, b) => a.name.localeCompare(b.name));
  const chosen = (node: Node): number => node.children.findIndex(({ active }) => active);
  expect(layers.map(({ name }) => name.replace('check', '')).join(' ')).toBe(names);
  // In each layer the child with the number of the choice is shown. For 2, 1, 0, 2, 3 that is
  // child 2 of AAX, child 1 of BB, child 0 of C, and so on, and the item group repeats the same
  // numbers.
  expect([layers.map(chosen), resultView.child('itemGroup').children.map(chosen)]).toEqual([choices, choices]);
});

test('147: a page needs a choice, and two quick taps turn one page', async () => {
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  const { level } = await play<Level_147>(147);
  finger(level.pages[0]!.child('下一步'));
  expect(toast).toHaveBeenCalledWith('请点选关键词');
  // No time runs between the two taps, so the second meets a page that is still turning.
  finger(level.randomBtn);
  finger(level.randomBtn);
  expect(level.pages).toHaveLength(5);
});

test('147: "next" runs once at a time, and a level that does not load lifts the cover', async () => {
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue({ id: 148, levelResId: 'level148' } as never);
  const { resultView } = await order([0, 0, 0, 0, 0]);
  const covers: number[] = [];
  BaseData.instance.power = 5;
  game.events.on(GameEventName.load_Screen, (mode: number) => void covers.push(mode));
  // The loader reports failure once, which stands in for a level that can't be fetched.
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockResolvedValueOnce(false);
  finger(resultView.child('nextBtn'));
  finger(resultView.child('nextBtn'));
  // Loading goes on through promises, which game time doesn't move, so this waits in real time.
  // One 1 for two taps shows that the second was ignored, and the 3 lifts the cover.
  await vi.waitFor(() => expect(covers).toEqual([1, 3]));
  expect(toast).toHaveBeenCalledWith('关卡加载失败,请检查网络');
});

// ---- The scratch tickets

async function ticket(index: number) {
  const played = await play<Level_174>(174);
  const { level } = played;
  finger(level.buyBtn);
  run(0.3);
  // A ticket has to be scratched before the next can be bought, so the earlier ones are worked off
  // one by one. Index 0 is the ticket bought first.
  for (let i = 0; i < index; i++) {
    scratch(level);
    finger(level.buyNextBtn);
  }
  return played;
}
/**
 * Six strokes, 60 apart and 600 wide, cover the ticket closely enough to uncover it.
 */
function scratch({ ticketNode }: Level_174, rows = [150, 90, 30, -30, -90, -150]): void {
  for (const y of rows) finger(ticketNode.toWorld({ x: -300, y }), ticketNode.toWorld({ x: 300, y }));
}

test('174: buying again deals the same ticket, also on credit; only the winning animal pays', async () => {
  const { level } = await ticket(0);
  // Even steps close the ticket and odd ones buy it again, so it is bought six times in all, the
  // last time on credit.
  for (let i = 0; i < 10; i++) {
    finger(i % 2 ? level.buyBtn : level.closeBtn);
    run(0.3);
  }
  expect([level.moneyLabel.text, level.currWinType]).toEqual(['-20', '猪']);
  scratch(level);
  // Only the amount beside the pig is added to the debt of 20; the other animals on the ticket pay
  // nothing.
  expect(level.moneyNum).toBe(-20 + level.items.find(({ node }) => node.name === '猪')!.amount);
  expect(level.buyNextBtn.active).toBe(true);
});

test('174: a sheep counts only at the winning symbol', async () => {
  const { level } = await ticket(1);
  scratch(level);
  const sheep = level.pieces.node.children[0]!;
  const home = sheep.toWorld();
  // At the chest the sheep is refused and goes back to where it was. At the winning symbol it
  // disappears and raises the multiplier to x2.
  finger(sheep, level.pieces.chest);
  expect(sheep.toWorld()).toEqual(home);
  finger(sheep, level.winIconSprite.node);
  expect([sheep.active, level.winIconSprite.node.child('倍数').need(Label).text]).toEqual([false, 'x2']);
});

test('174: the chicken may be brought to the dog too, and that prize wins whatever the balance', async () => {
  const { level, told } = await ticket(6);
  scratch(level);
  finger(level.pieces.node.child('鸡'), level.pieces.node.child('狗'));
  run(8.2);
  // The balance is put below zero just before the prize is paid: -500 and 1,000,000 make 999,500,
  // and the level is won all the same.
  level.moneyNum = -500;
  finger(level.node);
  run(4.1);
  expect([level.moneyNum, told]).toEqual([999_500, ['open gamesucess']]);
});

// ---- The two monkeys

test.each([
  [3, ['open gamesucess']],
  [2, ['restart']],
])('199: %i of five lamps for the real one lead to %j', async (right, outcome) => {
  const { level, told } = await play<Level_199>(199);
  finger(level.GameTips.child('开始'));
  for (const [i, role] of ['龙王', '唐僧', '唐僧', '牛魔王', '老君'].entries()) {
    // The role was used up in the first turn, so this touch must not cost a question, as the
    // number checked next proves.
    if (i) finger(level.RoleList.child('龙王')); // he has no question left
    expect(level.NumLabel.text).toBe(`提问次数${5 - i}/5`);
    finger(level.RoleList.child(role));
    // Both players are tapped until the choice opens, which hears out their answers however long
    // they are.
    until(() => {
      finger(level.Player2);
      finger(level.Player1);
      return level.ChooseView.active;
    });
    // The first turns choose the real one and the rest the fake one, so right is the number of
    // lamps he gets. Three of five win, two don't.
    finger(level.ChooseView.children[level.contestants.findIndex(({ is }) => is === (i < right ? REAL : FAKE))]!);
  }
  run(2.1);
  // After a loss the level waits on its own page, and the restart comes only from the button
  // there.
  if (level.GameFail.active) finger(level.GameFail.child('重来'));
  expect(told).toEqual(outcome);
});

// ---- The fortune teller

test.each([
  ['a long name is cut between characters', '𠮷田小百合', /^𠮷田小$/u],
  ['an empty box leaves the name to chance', '', /^[王李]子涵$/],
  ['a host asks for none', null, /^[王李]子涵$/],
])('280: %s', async (_, typed, shown) => {
  // The host decides whether there is a box to type in, and null stands for one without.
  vi.spyOn(GamePlatform, 'isBrowser').mockReturnValue(typed !== null);
  const { level, told } = await play<Level_280>(280);
  level.levelJsonData = { xing: ['王', '李'], ming: ['子涵'], goodIds: [[1], [1]] }; // no wrong name can be made of these
  level.inputNameLabel.text = typed ?? '';
  finger(level.confirmBtn);
  // Goes through the whole telling by tapping whichever of the two nodes is active, until a popup
  // opens.
  until(() => {
    for (const node of [level.nextBtn, level.eventNode]) if (node.active) finger(node);
    return told.length > 0;
  });
  // The name may be spread over several labels, so their texts are joined first. 𠮷 takes two units
  // of a string, and a cut after three units would give 𠮷田 rather than the expected 𠮷田小.
  expect(
    level.ypjLabelNode
      .all(Label)
      .map(({ text }) => text)
      .join(''),
  ).toMatch(shown);
  expect(JOKE_NAMES).toContain(level.badName);
});
