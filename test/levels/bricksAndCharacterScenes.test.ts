/*
 * Plays five levels through touches and game time, and checks the state of nodes, the sounds in
 * heard and the popups in told. The wall of idioms is also searched as plain data, without the
 * level, to show that it can be solved in whatever order the words are found. Many tests go on
 * from the state their earlier steps left, so the order of touches and waits is part of what they
 * check. Limits are approached from both sides: a swipe just too short first, then one just long
 * enough.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { game, Label, type Node, ProgressBar, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { level5 } from '#script/view/levels/level5/script.ts';
import { grid, words } from '#script/view/levels/level27/data.ts';
import type { level_27 } from '#script/view/levels/level27/script.ts';
import type { Level_51 } from '#script/view/levels/level51/script.ts';
import type { Level_165 } from '#script/view/levels/level165/script.ts';
import { rounds } from '#script/view/levels/level208/data.ts';
import type { Level_208 } from '#script/view/levels/level208/script.ts';
import { finger, play, run } from '../playing.ts';

// The video count lives in GlobalData and outlasts a level, so a wall begun after a sale starts
// with more time. Without the reset the tests that follow would inherit it.
afterEach(() => {
  vi.restoreAllMocks();
  GlobalData.llk_videoCount = 0;
});

/**
 * The offset is added to the world position, so the scale and place of the node's parents don't
 * change its length.
 */
function beside(node: Node, dx: number, dy: number): Vec2 {
  const { x, y } = node.toWorld();
  return { x: x + dx, y: y + dy };
}
/**
 * The first point is the node's own place, so a swipe by 0, 0 is a tap.
 */
const swipe = (node: Node, dx: number, dy: number): void => finger(beside(node, 0, 0), beside(node, dx, dy));

describe('the wall of idioms', () => {
  async function wall() {
    const played = await play<level_27>(27);
    const brick = (character: string): Node => played.level.layout.child(character);
    // One unbroken stroke runs from the first character's brick through the others. The bricks are
    // looked up when the word is spelled, so they are found where they lie by then, and the 1.1 s
    // let the wall settle before the next word.
    const spell = (word: string): void => {
      finger(brick(word[0] as string), ...[...word.slice(1)].map(brick));
      run(1.1);
    };
    return { ...played, brick, spell };
  }

  test('each word can be spelled in one place only, and no order of finding them ends in a dead end', () => {
    // With 64 different characters on the wall a character names exactly one brick. That is why
    // bricks can be found by character, and why a word has one place only.
    const all = [...grid.rows.join('')];
    expect(new Set(all).size).toBe(64);
    // Both sides sorted are equal, so the words use up the whole wall and share no character.
    expect(all.toSorted()).toEqual([...words.join('')].sort());

    // Each column is listed from the bottom up. Taking characters out of such a list lowers the
    // index of those above, which is just how bricks fall.
    const columns = [...Array(8).keys()].map((x) => grid.rows.map((row) => row[x] as string).reverse());
    // Rebuilds the wall from the words still left: found characters drop out, and emptied columns
    // are removed so that those to the right get a smaller x. A word counts when each character
    // touches the next, also diagonally: (2, 3) touches (3, 4) but not (4, 3). The last character
    // has no next one, and the default b = a lets it pass.
    const spellable = (left: readonly string[]): string[] => {
      const there = left.join('');
      const fallen = columns.map((column) => column.filter((c) => there.includes(c))).filter((column) => column.length);
      const places = new Map(fallen.flatMap((column, x) => column.map((c, y) => [c, { x, y }] as const)));
      const touch = (a: Vec2, b = a): boolean => Math.abs(a.x - b.x) <= 1 && Math.abs(a.y - b.y) <= 1;
      return left.filter((word) =>
        [...word].map((c) => places.get(c) as Vec2).every((at, i, way) => touch(at, way[i + 1])),
      );
    };
    expect(spellable(words)).toEqual(words); // as the answer picture shows them
    // A state is the list of words left, joined by commas. Words keep their order when one is
    // filtered out, so finding A then B and finding B then A lead to the same string and are
    // searched once.
    const states = new Set([words.join()]);
    // A Set also hands out what is added while it is being walked, so this loop goes on until no
    // new state turns up.
    for (const state of states) {
      const left = state.split(',');
      const next = spellable(left);
      if (!next.length) expect.fail(`nothing can be spelled of ${state}`);
      // The last word is not taken away, because the empty string would split into one empty word
      // and not into none.
      if (left.length > 1) for (const word of next) states.add(left.filter((other) => other !== word).join());
    }
  }, 60_000);

  test.each([
    ['backwards', '光偷壁凿', false],
    ['with a brick too many', '凿壁偷光卷', false],
    ['with a step taken back', '凿壁偷股偷光', true],
    ['past a brick that is out of reach', '凿车壁偷光', true],
  ])('a word spelled %s', async (_, way, found) => {
    // The word is heard only if the level took it. One brick too many spoils it, while stepping
    // back from 股 to 偷 mends the way, and 车, out of reach after 凿, is passed over.
    const { spell, heard } = await wall();
    spell(way);
    expect(heard.includes('凿壁偷光')).toBe(found);
  });

  test('bricks fall, an empty column closes, and they are spelled where they come to lie', async () => {
    const { spell, brick, heard } = await wall();
    const { x, y } = brick('温');
    const top = brick('补').y;
    for (const word of ['专心致志', '对答如流', '一目十行', '凿壁偷光']) spell(word);
    // A column has emptied by now, so 温 has moved one column width of 89 to the left at its old
    // height, while 补 has dropped within its column.
    expect([brick('温').x, brick('温').y]).toEqual([expect.closeTo(x - 89), y]);
    expect(brick('补').y).toBeLessThan(top);
    spell('博古通今');
    expect(heard).toContain('博古通今');
  });

  test('after the last word touches do nothing, and the popup opens once', async () => {
    const { level, spell, told } = await wall();
    for (const word of words) spell(word);
    const selected = vi.fn();
    game.events.on(GameEventName.LEVEL13_SELECT, selected);
    finger(level.layout.toWorld());
    finger(level.addTimeBtn as Node);
    run(2.2);
    // The spell of the last word has already waited 1.1 s, so the popup is still absent about 3.3
    // s after the last stroke and there at 3.6 s.
    expect(told).toEqual([]);
    run(0.3);
    expect(told).toEqual(['open gamesucess']);
    expect([selected.mock.calls, GlobalData.llk_videoCount]).toEqual([[], 0]);
  });

  test('time that the button has sold is there again after time was up', async () => {
    const { level, dare, told } = await wall();
    finger(level.addTimeBtn as Node);
    finger(level.layout.toWorld());
    // One second is left, so the next 1.1 s use up the time, and declining the offer restarts the
    // level.
    level.timeDie = 1;
    run(1.1);
    dare(false);
    expect(told).toEqual(['open gameconfirm', 'restart']);
    expect((await wall()).level.timeDie).toBe(999 + GlobalData.videoAddTime);
  });
});

describe('getting out of the house', () => {
  test.each([
    [1, ['起床', '吃包子'], /你这不对吧/],
    [1, ['起床', '坐马桶', '擦'], /我快憋不住了/],
    [2, ['放热水', '去约会'], /哎呀搞错了|这也太快了吧/],
  ] as const)('round %i begins again after %j', async (round, picks, line) => {
    const { level, heard } = await play<Level_208>(208);
    const pick = (of: 1 | 2, word: string): void =>
      finger(level.ItemList.child(`ItemNode${rounds[`Game${of}`].indexOf(word)}`));
    const marked = (): number => level.ItemList.children.filter((item) => item.child('ItemBg').active).length;
    // The second round is reached by answering the whole first round correctly.
    if (round === 2) for (const word of rounds.Game1answerList) pick(1, word);
    run(0.7);
    for (const word of picks) pick(round, word);
    expect(heard.at(-1)).toMatch(line);
    run(1.9);
    // This tap falls in the pause after the wrong pick and must add no mark. The reset comes
    // between 1.9 s and 2.2 s after that pick and leaves a single mark and no visible line.
    finger(level.ItemList.child('ItemNode4'));
    expect(marked()).toBe(picks.length);
    run(0.3);
    expect(marked()).toBe(1);
    expect(level.node.children.filter(({ name, active }) => name === 'LineNode' && active)).toEqual([]);
    // The second round starts over as the second and doesn't fall back to the first.
    expect(GlobalData.GameNum_208).toBe(round);
  });
});

test('the door in his heart opens and shuts at a swipe of more than 50, and a tap gives the hint', async () => {
  const { level, heard } = await play<Level_51>(51);
  const [door, woman] = ['口门', '女'].map((name) => level.gameView.child(name)) as [Node, Node];
  for (const [dx, open, said] of [
    [0, false, ['问世间']],
    [40, false, []],
    [60, true, ['开关门', '娇羞笑声']],
    [-60, false, ['开关门']],
  ] as const) {
    // The rows build on each other: 40 leaves the door shut, 60 opens it, and -60 shuts it again.
    // Emptying heard after each swipe leaves every row with its own sounds.
    swipe(door, dx, 0);
    run(0.6);
    expect([woman.active, heard.splice(0)]).toEqual([open, said]);
  }
});

test('the spring poem takes only what is due, in the way that is due', async () => {
  const { level, heard } = await play<level5>(5);
  const part = (name: string): Node => level.bgNode.child(name);
  const put = (characters: string): void => {
    for (const character of characters) swipe(level.textConent.child(character), 0, 300);
  };
  const { y } = level.textConent.child('日');
  // 日 is tried before 三 and 人 and springs back to its old height. The same swipe is repeated
  // below, once those two are in place.
  put('日三人');
  expect(level.textConent.child('日')).toMatchObject({ y, active: true });
  // 春1 can't be joined to 春 yet, as 日 is not in place.
  finger(part('春1'), part('春'));
  expect(part('春1').y).not.toBe(part('春').y);
  put('日');
  for (const name of ['春1', '春2']) finger(part(name), part('春'));
  put('民');
  expect(heard).not.toContain('噢，好家伙');
  put('目夕卜');
  // 140 is too short to bring the line and the swipe is then repeated with 160, so the limit is
  // approached from below.
  swipe(part('处Touch'), 140, 0);
  expect(heard).not.toContain('处对象？');
  swipe(part('处Touch'), 160, 0);
  put('耳门鸟');
  finger(part('鸟'));
  run(3);
  put('腋');
  for (const [name, dx] of [
    ['月', -160],
    ['夜', 160],
  ] as const)
    finger(beside(part(name), 0, -60), beside(part(name), dx, -60));
  // The first pull of 45 must stay without effect, and the second goes 10 further.
  swipe(part('毛'), 0, -45);
  run(1);
  expect(heard).not.toContain('哎呦');
  swipe(part('毛'), 0, -55);
  run(4.3);
  for (let tap = 0; tap < 3; tap++) finger(part('树枝'));
  run(2);
  // Three taps on 树枝 don't bring the closing line, even after 2 s.
  expect(heard).not.toContain('花落知多少');
});

describe('the poem on the rampart', () => {
  test.each([
    ['金', '箭'],
    ['箭', '金'],
  ])('goes on without any sound, and he shoots after %s and then %s', async (...order) => {
    const { level, heard } = await play<Level_165>(165);
    // Records each locking and unlocking of the screen in order, so that a lock that isn't lifted,
    // or is set twice, shows up.
    const locks: boolean[] = [];
    game.events.on(GameEventName.LOCK_SCREEN, (locked: boolean) => locks.push(locked));
    const zi = (name: string): Node => level.ziFather.child(name);
    const put = (name: string, place: Node): void => finger(zi(name), place.toWorld());
    const place = (name: string): Node => level.bgNode.child(name);
    put('岳', place('墙'));
    for (const dy of [40, -30, 20]) swipe(zi('岳'), 0, dy);
    finger(zi('怒'), beside(zi('岳'), 0, 150));
    run(3.8);
    expect(locks).toEqual([true, false]);
    put('日', place('天空'));
    // A sideways push of 15 must not pass for the tap that makes him nod.
    swipe(zi('岳'), 15, 0);
    expect(heard).not.toContain('点头');
    finger(zi('岳'));
    finger(zi('岳'));
    run(6);
    put('秦', place('空白处'));
    run(9.6);
    expect(locks.at(-1)).toBe(false);
    for (const name of order) {
      // Checked before each of the two things is given, so it also proves that the first one alone
      // doesn't make him shoot.
      expect(heard).not.toContain('看我百步穿杨');
      put(name, name === '金' ? place('金处') : zi('岳'));
      run(3);
    }
    run(3);
    expect(heard).toContain('三十功名');
    // He asks what to shoot at only when 金 came first.
    expect(heard.includes('射点什么')).toBe(order[0] === '金');

    // The dot counts only once the storm has brought it.
    for (let tap = 0; tap < 2; tap++) finger(zi('金'));
    for (let stretch = 0; stretch < 3; stretch++) swipe(zi('路牌'), 0, -40);
    expect(place('路牌/里程').need(Label).text).toBe('八千里');
    swipe(zi('日'), 0, 30);
    run(0.4);
    put('日', zi('点'));
    expect(zi('白').active).toBe(false);
  });

  test('what is still in the air at the twentieth hit ends nothing a second time', async () => {
    const { level, told } = await play<Level_165>(165);
    // Switching the views by hand goes straight to the fight without playing the poem.
    level.view1.active = false;
    level.view2.active = true;
    run(0.1);
    // Four hits more than the twenty needed, with no time between them, must still open one popup
    // and leave the bar at 0.
    for (let hit = 0; hit < 24; hit++) finger(level.view2.child('btnFather/拖鞋'));
    run(2);
    expect(told).toEqual(['open gamesucess']);
    expect(level.view2.child('hpBar').need(ProgressBar).progress).toBe(0);
    expect(level.view2.child('headNode').children.findIndex(({ active }) => active)).toBe(1);
  });
});
