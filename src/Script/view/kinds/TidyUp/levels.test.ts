/*
 * Plays whole rooms by simulated taps, drags and swipes, then checks what the level has counted,
 * said or laid out. Most tests enter a level through `after`, which performs a string of moves one
 * at a time and hands back the room. `verdict` then calls `NowCheck` on that same room, so the
 * moves must be finished before it.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import type { PileLevel } from '#script/view/kinds/TidyUp/pile/PileLevel.ts';
import type { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { run } from '#test/playing.ts';
import { enter } from '#test/rooms.ts';

/** Plays moves such as "柜子" (a tap) and "香水>点火点" (a drag), each to its end. */
async function after<L extends TidyUpLevel>(id: number, moves: string) {
  const room = await enter<L>(id);
  // An empty string splits into one empty name; the filter drops it, so '' means that nothing is
  // touched.
  for (const move of moves.split(' ').filter(Boolean)) {
    const [thing, to] = move.split('>') as [string, string?];
    if (to) room.drag(thing, to);
    else room.tap(thing);
    run(1.5);
  }
  return room;
}
/** Calls whoever comes home, with that throw of the dice, and gives the chore that he speaks of. */
function verdict({ level, heard }: Awaited<ReturnType<typeof after>>, dice = 0): string | undefined {
  // `complaint` turns the throw into an index by `Math.floor(dice * length)`: of four candidates 0
  // takes index 0 and 0.99 takes index 3. It changes nothing where `draws` is null or its `first`
  // is undone.
  game.random = () => dice;
  level.NowCheck();
  // The complaint is spoken only after the walk of `ENTERS`, 0.3 seconds, so 0.5 is enough to hear
  // it.
  run(0.5);
  return Object.entries(level.chores).find(([, [, line]]) => heard.includes(line))?.[0];
}

/**
 * The first two end in ">" so that a place written after them completes a drag.
 */
const [MONEY, POWDER, WIFE] = ['一堆钱>', '一堆化妆品>', '席梦思/大嫂'];

test.each([
  [231, '纸团1>垃圾桶 香水>点火点', 0, '香水爆炸'],
  [231, '纸团1>垃圾桶', 0, '纸团在垃圾桶'],
  [235, '', 0.9, '修床脚'],
  [239, '', 0, '拖雨伞'],
  [239, '', 0.99, '穿囚服'],
  [239, '酒>火盆', 0.99, '爆炸'],
  [266, `锤子>墙裂 西瓜刀>拖鞋 ${MONEY}盲人按摩`, 0, '没有完成目标'],
  [266, `锤子>墙裂 ${MONEY}墙裂 ${MONEY}空调外机`, 0, '墙里藏钱'],
  [266, `锤子>墙裂 ${MONEY}墙裂 ${MONEY}空调外机`, 0.99, '空调外机藏钱'],
  [266, `西瓜刀>拖鞋1 ${MONEY}拖鞋1`, 0.99, '拖鞋藏钱'],
  [278, `${POWDER}窗外 ${POWDER}${WIFE}`, 0, '失败通用'],
  [278, `${POWDER}空调外机 ${POWDER}窗外 ${POWDER}窗外`, 0.99, '砸到头'],
  [278, `${POWDER}${WIFE} ${POWDER}${WIFE}`, 0.99, '人变白'],
  [278, `烤箱 ${POWDER}烤箱`, 0.99, '被炸黑'],
  [278, `锤子>暗格 ${POWDER}暗格钱 方便面>暗格`, 0.99, '地板没修复'],
  [278, `${POWDER}空调外机`, 0.99, '空调外机藏钱'],
])('level %i is lost after "%s" (dice %f): %s', async (id, moves, dice, chore) => {
  const room = await after(id, moves);
  expect(verdict(room, dice)).toBe(chore);
  // `complain` sets the restart for 0.3 seconds plus the length of the line, well after the half
  // second that `verdict` ran.
  run(7);
  expect(room.told).toEqual(['restart']);
});

test.each([
  [231, '吹风机>床点 粉扑>床点 香水>床点 场景点/破衣服>床点', { 吹风机: 0, 粉扑: 0, 香水: 0, 穿破衣服: 0 }],
  [231, '被子 场景点/破衣服>床点 香水>床点 香水>点火点', { 穿破衣服: 1, 香水: 1, 香水爆炸: 1 }],
  [231, '被子 场景点/破衣服>床点 柜子 干净衣服>床点 场景点/破衣服>点火点', { 穿破衣服: 0, 烧衣服: 1 }],
  [235, '黄瓜>垃圾桶 香水>阿牛 香水>窗户', { 垃圾桶黄瓜: 1, 牛喷香水: 1, 扔香水: 1 }],
  [235, '黑丝 袜子>抽屉 浴巾>柜子 吸尘器>毛1', { 收丝袜: 0, 收浴巾: 0, 吸毛: 0 }],
  [235, '柜子 浴巾>柜子/关/手印', { 擦手印: 0, 收浴巾: 1 }],
  [239, '电焊>窗户 铁棍>窗户 电焊>窗户', { 烧电焊: 0 }],
  [239, '酒>马桶 红薯>白素贞 对讲机>对讲机点 地图 地图>白素贞', { 冲酒罐: 0, 吃红薯: 0, 藏对讲机: 0, 收地图: 0 }],
  [239, '家书>火盆 铁棍>窗户 铁棍>酒 酒>马桶 电焊>窗户', { 烧家书: 1, 冲酒罐: 1, 烧电焊: 1 }],
])('level %i counts "%s"', async (id, moves, counts) => {
  // Only the chores named in the row are compared; a 0 there means that the move did not count.
  expect((await after(id, moves)).level.done).toMatchObject(counts);
});

test('a line that falls due after the verdict has begun is not said', async () => {
  const room = await after(235, '黄瓜>阿牛/牛嘴');
  verdict(room);
  run(1.5);
  // `complain` speaks through `lines` directly, past the `hasEnded` check in `say` that holds back
  // the room's own lines.
  expect(room.heard.at(-1)).toBe(room.level.chores.修床脚?.[1]);
});

test('what no place takes goes back onto the pile, and so does a sixth spend', async () => {
  const gifts = `${MONEY}席梦思/直播打赏 `.repeat(5);
  const { level } = await after<PileLevel>(266, `${MONEY}钱床单 ${MONEY}暗格钱 ${gifts}${MONEY}游戏充值`);
  const left = level.part('席梦思/钱堆图').children.filter((stack) => stack.active);
  // Of eight drags only the five gifts are used up: the first two find no taker, and the last is
  // one spend too many.
  expect([level.pile.used, left.length]).toEqual([5, 10]);
  expect(level.node.child('otherView/group/游戏充值/5').shown).toBe(true);
});

test.each([
  [100, 0],
  [101, 300],
  [-150, 0],
])('a swipe of %i px moves the mattress, and the pile with it, by %i', async (way, moved) => {
  // A function, so that the positions are read anew after the swipe.
  const { level, swipe } = await enter(266);
  const places = () => ['席梦思', '一堆钱'].map((name) => level.part(name).x);
  const before = places();
  swipe('席梦思', way);
  run(0.3);
  expect(places()).toEqual(before.map((x) => x + moved));
});

test.each([
  [750, false],
  [1000, true],
])('on a screen %i wide the whole room shows: %s', async (width, whole) => {
  const { level } = await enter(235);
  game.world.resize(width, 1334);
  run(0.2);
  const { showImg, showMask } = level;
  expect(showImg.height * showImg.scale).toBeCloseTo(showMask.height);
  // The picture is fitted by height, so its width fits only where `RoomWidget` has cut the
  // window's height to `width / ratio`. The 0.01 allows for rounding.
  expect(showImg.width * showImg.scale <= showMask.width + 0.01).toBe(whole);
});
