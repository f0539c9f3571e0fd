/*
 * Plays whole debt levels with simulated touches and simulated time, then checks clues, counts,
 * speech and restarts. Time moves only as the helpers run it, so a delay is measured from the last
 * touch or call before `at`. The `heard` list is shared with the running level: it fills while
 * time runs, and `at` empties it to isolate one moment.
 */
import { expect, test, vi } from 'vitest';
import { game, type Node, Skeleton } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { finger, play, run, touch } from '#test/playing.ts';

const MIDDLE = { x: 375, y: 667 };

/**
 * The 0.6 s outlast the half second in which the glass of 277 shows nothing, so a test can use the
 * glass at once.
 */
async function begin(id: number) {
  const played = await play<DebtLevel>(id);
  run(0.6);
  return played;
}
/** Puts the glass on a thing, and taps it there. */
function inspect({ lens }: DebtLevel, thing: Node): void {
  // A node's position counts from its parent, so the world point is converted for the glass, while
  // the tap takes it as it is.
  if (!lens?.node.parent) throw new Error('there is no glass');
  const { x, y } = lens.node.parent.toLocal(thing.toWorld());
  lens.node.setPosition(x, y);
  finger(thing.toWorld());
}
/** Finds things wherever they are, and closes what that opens. */
function find(level: DebtLevel, names: readonly string[]): void {
  // Calls `OnAnswer` directly, without touch or glass; a falsy result means that something has to
  // be closed by a tap.
  for (const name of names) if (!level.OnAnswer(level.part(name))) finger(MIDDLE);
}
/** Runs until just before and just after a moment, and tells what came in between. */
function at(seconds: number, heard: string[]): string[] {
  // For 2 s it listens from 1.9 to 2.1. What comes earlier is dropped, so a premature restart
  // fails the test too. The list is emptied in place because a new array would not receive what
  // the level says.
  run(seconds - 0.1);
  heard.length = 0;
  run(0.2);
  return [...heard];
}

/**
 * With `closes` the restart waits for the failure line after the last clue's line; without it, for
 * one second.
 */
const lost: [id: number, finds: string[], closes: boolean][] = [
  [260, ['洒了的外卖', '禁停牌', '贴纸划痕', '砖头后轮', '锅盖方向盘', '半瓶白酒', '手画驾照', '老头乐', '修车师傅', '阴风空调'], false],
  [268, ['收费鞋套', '呼吸收费', '全身绷带', '确诊转盘', '可乐吊瓶', '兽医执照', '杀猪刀', '医者人心', '太平间', '老病号'], true],
]; // biome-ignore format: a table
test.each(lost)('%i begins anew after ten poor finds, and the music ends', async (id, finds, closes) => {
  // The music object is shared by both rows, so its earlier calls are cleared before the finds.
  const { level, heard } = await begin(id);
  const stop = vi.spyOn(MySoundMag.instance, 'stopBGM').mockClear();
  find(level, finds);
  const end = closes ? level.lengthOf(level.priceDataMap.失败?.str) : 1;
  expect(at(level.lengthOf(level.clue.str) + end, heard)).toEqual(['restart']);
  expect(stop).toHaveBeenCalled();
});

test.each([
  [247, 2, '最低彩礼：50'],
  [267, 2.7, '最低身价：50'],
  [277, 3.2, '底价：888'],
])('%i: a check that comes too early shows the floor, and restarts after %d s', async (id, seconds, floor) => {
  const { level, heard } = await begin(id);
  finger(level.nowCheckBtn as Node);
  expect(level.minMoneyLabel?.text).toBe(floor);
  expect(at(seconds, heard)).toEqual(['restart']);
});

test.each([
  ['before', '后视镜的女人'],
  ['after', '超载'],
])('260: with the cat on the roof %s a look into the mirror, that shows only %s', async (when, shown) => {
  // In the "after" row the second look must add nothing: the count stays 1 and the clue remains
  // the first look's.
  const { level } = await begin(260);
  const look = (): void => {
    touch(level, '进门');
    inspect(level, level.part('超载'));
    if (level.node.child('后视镜UI').active) finger(MIDDLE);
    finger(level.showMask.child('closeViewBtn'));
  };
  if (when === 'after') look();
  touch(level, '黑猫', '黑猫点');
  look();
  expect([level.answerNum, level.clue.name]).toEqual([1, shown]);
});

test('268: the morgue counts once and stays a door, and the greeter needs a whole second', async () => {
  const { level } = await begin(268);
  const greeter = level.part('迎宾小姐姐');
  // Holds for the given time, lets 2.2 s pass, then taps. Holds of 0.9 s and 1.1 s bracket the
  // limit: the count stays 1, then becomes 2.
  const press = (seconds: number): void => {
    const { x, y } = greeter.toWorld();
    game.world.touches.down(x, y);
    run(seconds);
    game.world.touches.up(x, y);
    run(2.2);
    finger(greeter);
  };
  touch(level, '太平间');
  finger(level.showMask.child('closeViewBtn'));
  expect([greeter.active, level.part('太平间按钮').active]).toEqual([false, true]);
  touch(level, '太平间');
  press(0.9);
  expect([greeter.active, level.answerNum]).toEqual([true, 1]);
  press(1.1);
  expect(level.answerNum).toBe(2);
});

// The wait is rounded up past the pending delay: 3.4 would give 4, heard between 3.9 and 4.1. It
// must exceed 3, or the test would not show that the check was held back.
test('267: the glass unnerves him, and the check waits for what is being said', async () => {
  const { level, heard } = await begin(267);
  inspect(level, level.part('男1'));
  expect(level.part('男生').need(Skeleton).animation).toBe('daiji3');
  find(level, ['二手鲜花', '保镖老爸']);
  const waits = 1 + Math.floor(level.delayTime);
  level.NowCheck();
  expect(waits).toBeGreaterThan(3);
  expect(at(waits, heard)).toEqual([level.priceDataMap.失败?.str]);
});

test('247: only the glass finds anything, and the wig takes two taps', async () => {
  const { level } = await begin(247);
  touch(level, '通缉令');
  inspect(level, level.part('地中海'));
  expect(level.answerNum).toBe(0);
  inspect(level, level.part('地中海'));
  expect(level.clue.name).toBe('地中海');
});

// The count is 0 while the paper is open; closing it and the later pool make 2.
test('277: the newspaper is found by closing it, which starts the music, and opens no second time', async () => {
  const { level } = await begin(277);
  const music = vi.mocked(MySoundMag.instance.playBGM).mockClear();
  const news = level.node.child('新闻');
  inspect(level, level.part('报纸'));
  expect([news.active, level.answerNum]).toEqual([true, 0]);
  finger(MIDDLE);
  inspect(level, level.part('报纸'));
  touch(level, '脸盆泳池');
  expect([news.active, level.answerNum, music.mock.calls.length]).toEqual([false, 2, 1]);
});

// Uses `play` because `begin` would already have run past the half second.
test('277: the glass shows nothing for half a second, also while the picture is laid out', async () => {
  const { level } = await play<DebtLevel>(277);
  run(0.3);
  expect(level.lens?.hole.width).toBe(0);
  run(0.2);
  expect(level.lens?.hole.width).toBeGreaterThan(0);
});

// Lowering both goals lets a single find win.
test('260: won outside the car, the owner himself has the last word', async () => {
  const { level, heard } = await begin(260);
  Object.assign(level, { answerCount: 1, needMoney: 100 });
  find(level, ['贴纸划痕']);
  expect(at(level.lengthOf(level.clue.str), heard)).toEqual([level.priceDataMap.结束?.str]);
  expect(level.part('人物1').need(Skeleton).animation).toBe('daiji3');
});
