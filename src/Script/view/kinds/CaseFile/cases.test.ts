/*
 * Plays the case levels by finger: opens cards from the picture, files them under categories,
 * submits, and compares the slots and the recorded events. `played` and `level` are shared by all
 * tests, and `open` replaces both before each one, closing the introduction so that the panel does
 * not cover the picture.
 */
import { beforeEach, expect, test } from 'vitest';
import { game, type Node, Sprite } from '#engine';
import type { Level_134 } from '#script/view/kinds/CaseFile/Level_134.ts';
import { finger, type Played, ready, run, swipe } from '#test/playing.ts';

let played: Played<Level_134>;
let level: Level_134;
const below = (node: Node): Node[] => [node, ...node.children.flatMap(below)];
const named = (name: string) => below(level.node).find((node) => node.name === name) as Node;
const tap = (name: string) => finger(named(name));
async function open(id: number): Promise<void> {
  played = await ready<Level_134>(id);
  level = played.level;
  tap('startCloseBtn');
}
/** Files cards under the categories, in their order. */
function file(...names: string[]): void {
  // The position of a name chooses its category, so the same card given twice is filed under the
  // first and then moved to the second.
  names.forEach((name, i) => {
    tap(name);
    tap(`选${level.levelData.TypeList[i]}`);
  });
}
const icons = () => level.answerFather.children.map((slot) => slot.child('iconSprite').need(Sprite).picture);
const picture = (name: string) => game.assets.get('level134')?.picture(`img/${name}`);

beforeEach(() => open(134));

test.each([134, 139, 154, 160, 161, 162])(
  'in case %i a tap on each person and object, or on its marker, opens its own card',
  async (id) => {
    await open(id);
    const names = level.levelData.answerList.slice(1, -1).map(({ name }) => name);
    const opened = (place: Node): string => {
      finger(place);
      // Closing hides the panel but keeps `currName`, so it can still be read afterwards. A tap
      // that opened nothing would leave the name of the card before.
      tap('closeBtn');
      return level.zhenTanView.currName;
    };
    expect(names.map((name) => opened(named(name)))).toEqual(names);
    expect(names.map((name) => opened(named(name).child('记号')))).toEqual(names);
    expect(level.answerCheckArray).toEqual(['', '', '']);
    expect(played.events).toEqual([]);
  },
);

test('a card stands in one slot at most, and the phone shows its chat only in the panel', () => {
  file('手机', '带鱼');
  // The first call leaves 手机 and 带鱼 in slots 0 and 1. Here 手机 goes to slot 0 again, then takes
  // slot 1 from 带鱼 and empties slot 0.
  file('手机', '手机');
  expect(level.answerCheckArray).toEqual(['', '手机', '']);
  expect(icons()).toEqual([null, picture('手机'), null]);
  expect(level.zhenTanView.itemIcon.picture).toBe(picture('聊天'));
});

test('the introduction opens again, and what is filed stays', () => {
  file('大厨');
  tap('案件介绍');
  expect([level.zhenTanView.node.active, level.zhenTanView.startView.active]).toEqual([true, true]);
  tap('startCloseBtn');
  expect([level.answerCheckArray, played.events]).toEqual([['大厨', '', ''], []]);
});

test('a finger that travels opens no card', () => {
  swipe(named('大厨'), 20);
  expect(level.zhenTanView.node.active).toBe(false);
});

test.each([
  ['an empty slot does nothing', ['合伙人', '带鱼'], []],
  ['a wrong card restarts', ['合伙人', '带鱼', '日记'], ['cuowu', 'restart']],
  ['the right cards in wrong slots restart', ['带鱼', '合伙人', '账本'], ['cuowu', 'restart']],
])('submitting: %s', (_, cards, log) => {
  file(...cards);
  tap('pushBtn');
  // The restart comes one second after the verdict, so 0.9 seconds must show nothing and 0.2 more
  // must bring it.
  run(0.9);
  expect(played.events).toEqual([]);
  run(0.2);
  expect(played.log).toEqual(log);
});

test('a solved case is won only when its closing view is closed', () => {
  file('合伙人', '带鱼', '账本');
  tap('pushBtn');
  // However long the player waits, the closing view stays open and no win is reported.
  run(5);
  expect(played.log).toEqual(['成功']);
  tap('endCloseBtn');
  expect(played.events).toEqual(['open gamesucess']);
});

test('the clock stands still, shows no time that is bought, and goes with the third video', () => {
  run(3);
  level.VideoCallBack(true, 2);
  expect(level.time?.text).toBe('时间:999s');
  level.VideoCallBack(true, 3);
  expect([level.time?.node.active, level.addTimeBtn?.active]).toEqual([false, false]);
});
