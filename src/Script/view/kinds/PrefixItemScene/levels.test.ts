import { expect, test, vi } from 'vitest';
import { game, Label, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { PrefixItemScene } from '#script/view/kinds/PrefixItemScene/PrefixItemScene.ts';
import type { Level_285 } from '#script/view/levels/level285/script.ts';
import type { Level_286 } from '#script/view/levels/level286/script.ts';
import type { Level_290 } from '#script/view/levels/level290/script.ts';
import { chores } from '#script/view/levels/level294/data.ts';
import type { Level_294 } from '#script/view/levels/level294/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/** Brings a part to the middle of the screen, as far as the scene goes. */
function face(level: PrefixItemScene, part: string): void {
  level.viewport.pan(375 - level.part(part).toWorld().x, 0);
}
function tap(level: PrefixItemScene, ...keys: string[]): void {
  for (const key of keys) {
    face(level, `点击${key}`);
    touch(level, `点击${key}`);
  }
}
/** Drags an item onto a target, however the scene moves meanwhile, and waits. */
function carry(level: PrefixItemScene, item: string, target: string, seconds = 1.2): void {
  const { touches } = game.world;
  face(level, item);
  let at = level.part(item).toWorld();
  touches.down(at.x, at.y);
  face(level, target);
  for (let i = 0; i < 5; i++) {
    at = level.part(target).toWorld();
    touches.move(at.x + (i % 2), at.y);
    run(0.02);
  }
  touches.up(at.x, at.y);
  run(seconds);
}
const beside = ({ x, y }: Vec2, dx: number, dy = 0): Vec2 => ({ x: x + dx, y: y + dy });

// ---- Valued picks

const CLUB = '高尔夫球杆移动';

test('a cheap thing among the ten loses, and an eleventh that was on its way is not counted', async () => {
  const { level, told } = await play<Level_285>(285);
  tap(level, '妇女', '赖总', '香槟', '果盘', '麦克风', '金项链', '电视开', '音响', '烟灰缸', '老赖杯显示');
  touch(level, 'content2/点击电视');
  run(0.6);
  carry(level, CLUB, '点击赖总');
  carry(level, CLUB, '点击赖总');
  tap(level, '盖子');
  run(1.1);
  expect(level.mSelectNum).toBe(9);
  tap(level, '打火机显示', '钙奶');
  run(1.8);
  expect([level.mSelectNum, level.mNum, level.labNum.string, told]).toEqual([10, 135400, 135400, []]);
  expect(level.part('wupingBox/10/levelItem/labName').need(Label).text).toBe('钙奶');
  run(0.3);
  expect(told).toEqual(['restart']);
});

test('who speaks twice in a row comes to rest again, as he is by then', async () => {
  const { level } = await play<Level_285>(285);
  tap(level, '赖总', '赖总');
  run(2.1);
  expect(level.doll('点击赖总').animation).toBe('daiji');
  tap(level, '赖总');
  carry(level, CLUB, '点击赖总', 2.1);
  expect(level.doll('点击赖总').animation).toBe('daiji_tutou');
});

test('the video starts from the full claim, and its props answer only to the right move', async () => {
  const { level } = await play<Level_286>(286);
  tap(level, '空调', '摄像头', '路人', '手机');
  run(0.6);
  expect(level.mNum).toBe(5000);
  tap(level, '显示手机特写');
  run(1);
  tap(level, '空调');
  const [bin, hand, snake] = [level.part('移动垃圾桶/桶'), level.part('移动路人手'), level.part('移动蛇')];
  const home = snake.x;
  finger(bin, beside(bin.toWorld(), 55));
  finger(hand, beside(hand.toWorld(), 0, -18));
  carry(level, '移动蛇', '点击老板');
  expect([level.mNum, level.labNum.string, snake.x]).toEqual([100000, 100000, home]);
  expect([level.part('点击空调').active, level.part('点击番茄酱显示').active]).toEqual([true, false]);

  carry(level, '移动放大镜', '点击录音笔');
  expect(level.part('点击录音笔').active).toBe(true);
  tap(level, '放大镜底');
  expect(level.part('点击录音笔').active).toBe(false);
});

// ---- Progress

async function live() {
  const played = await play<Level_290>(290);
  tap(played.level, '手机');
  touch(played.level, '手机特写');
  run(7);
  return played;
}

test('an item at the edge of the screen takes the view along, as far as the scene goes', async () => {
  const { level } = await live();
  level.content.x = 0;
  const corn = level.part('移动玉米');
  const { y } = corn.toWorld();
  finger(corn, { x: 670, y });
  expect(level.content.x).toBe(0);
  finger(corn, { x: 700, y });
  expect(level.content.x).toBeCloseTo(-20);
  finger(corn, ...Array.from({ length: 9 }, (_, i) => ({ x: 749 - i, y })));
  expect(level.content.x).toBe(-225);
});

test.each(['移动电钻', '移动靶子', '移动铁铲'])('the streamer has no use yet for the %s', async (name) => {
  const { level } = await live();
  const item = level.part(name);
  const { x } = item;
  carry(level, name, '主播', 7);
  expect([level.num, item.active, item.x]).toEqual([1, true, x]);
});

test('the whole stone knocks the streamer out', async () => {
  const { level, told, heard } = await live();
  carry(level, '移动石头', '主播', 5.5);
  expect([told, heard.at(-2)]).toEqual([['restart'], '惨叫']);
});

test('the boy can still throw his darts when he has dug in between', async () => {
  const { level } = await live();
  carry(level, '移动玉米', '主播', 4);
  carry(level, '移动靶子', '主播', 3);
  carry(level, '移动铁铲', '点击男小孩', 6);
  for (let i = 0; i < 2; i++) {
    tap(level, '男小孩');
    run(3);
  }
  expect([level.num, level.part('主播').active]).toEqual([5, true]);
});

test.each([
  [true, 80],
  [false, 240],
])('the wife names the first undone chore when the bar is full (short host: %s)', async (short, seconds) => {
  const host = vi.spyOn(GamePlatform, 'is_TT_GAME').mockReturnValue(short);
  const { level, heard, told } = await play<Level_294>(294);
  host.mockRestore();
  tap(level, '厕所关', '厕所儿子');
  run(20);
  touch(level, 'addTimeBtn');
  game.events.emit(GameEventName.POP_CHANG_OPEN, GameResourcesPath.gametip);
  run(5);
  game.events.emit(GameEventName.POP_CHANG_CLOSE, GameResourcesPath.gametip);
  run(seconds - 0.5);
  expect(level.part('女人').active).toBe(false);
  run(4);
  expect([heard.at(-2), told]).toEqual([chores.铁锅, ['restart']]);
});

test('window and bin refuse what is not theirs, and a bottle counts only behind the shut door', async () => {
  const { level } = await play<Level_294>(294);
  carry(level, '移动啤酒', '窗户', 0.2);
  carry(level, '移动锅/移动菜', '垃圾桶', 0.1);
  carry(level, '移动啤酒', '垃圾桶', 0.2);
  const shown = ['字幕/提示1', '字幕/提示2', '垃圾桶/剩菜', '移动啤酒'].map((part) => level.part(part).shown);
  expect([shown, level.isDone('菜')]).toEqual([[true, true, true, true], false]);

  carry(level, '移动啤酒', '移动灶台啤酒');
  carry(level, '移动灶台啤酒', '冰箱/啤酒水');
  expect(level.part('冰箱/啤酒水').active).toBe(false);
  tap(level, '冰箱打开上');
  carry(level, '移动灶台啤酒', '冰箱/啤酒水');
  const counts = [1, 2].map(() => {
    tap(level, '冰箱打开上');
    return level.isDone('酒瓶');
  });
  expect(counts).toEqual([true, false]);
});

test('the heavy friend does not follow a hasty finger, and giggles at a poke', async () => {
  const { level, heard } = await play<Level_294>(294);
  touch(level, '移动朋友1');
  expect(heard).toEqual(['痴汉笑死']);
  carry(level, '移动朋友1', '窗户');
  expect(level.part('移动朋友1').active).toBe(true);
});
