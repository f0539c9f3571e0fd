/** What a find is worth, what people say, and where props go. */
import { expect, test, vi } from 'vitest';
import { game, Skeleton } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { DebtLevelData } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { put, ready, run, touch } from '#test/playing.ts';

// Each row gives a level, the key its entries are stored under and one entry that must be among
// them: 242 keeps them in priceData, 272 in itemData.
test.each([
  [242, 'priceData', { name: '私房钱', price: 30000, sayGuyName: '赖哥' }],
  [272, 'itemData', { name: '点击小美1', sayGuyName: '小美' }],
] as const)('%i reads %s and the true lengths of its lines from a file of its bundle', async (id, list, entry) => {
  const { level } = await ready<DebtLevel>(id);
  const file = game.assets.get(`level${id}`)?.json<DebtLevelData>('json/levelData');
  // Arrays are compared here, so the order counts too: the list comes first, soundTime second, and
  // a third key would fail.
  expect(Object.keys(file ?? {})).toEqual([list, 'soundTime']);
  expect(file?.[list]).toContainEqual(expect.objectContaining(entry));
  const line = level.priceDataMap[entry.name]?.str ?? '';
  expect(file?.soundTime?.[line]).toBe(level.voice.seconds(line));
});

test('the last find wins as soon as nothing is owed, though the label still counts', async () => {
  const { level, log } = await ready<DebtLevel>(242);
  // With two finds to make, the first leaves the level open and the second ends it, provided both
  // together cover the 12000 owed.
  Object.assign(level, { answerCount: 2 });
  level.needMoney = 12000;
  touch(level, '番茄酱');
  expect(log).not.toContain('open gamesucess');
  touch(level, '舞王奖杯');
  run(5);
  expect(log.at(-1)).toBe('open gamesucess');
});

test('what nobody can price is no find', async () => {
  const { level, log } = await ready<DebtLevel>(242);
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const sauce = level.part('番茄酱');
  // The node can still be touched under its new name, but no price is listed for that name. The
  // touch costs one console.error and leaves count, circle and log as they were.
  sauce.name = '果酱';
  touch(level, '果酱');
  expect([level.answerNum, sauce.child('Circle').active, log, complaint.mock.calls.length]).toEqual([0, false, [], 1]);
});

test('whoever catches a prop on its way home does not change where that is', async () => {
  const { level } = await ready<DebtLevel>(242);
  const hammer = level.part('锤子');
  const home = { x: hammer.x, y: hammer.y };
  touch(level, '锤子', { x: 300, y: 1040 });
  // After 0.12 s the hammer is still in flight. If catching it now made this place its home, the
  // second drop would send it back to the wrong spot.
  run(0.12);
  expect(hammer.x).not.toBeCloseTo(home.x);
  touch(level, '锤子', { x: 300, y: 900 });
  run(0.4);
  expect([hammer.x, hammer.y]).toEqual([home.x, home.y]);
});

test.each([
  [243, '地砖', '金卡'],
  [252, '砸地板点', '塑料防水层'],
])('%i: the hammer breaks the floor with its head, though the finger is further down', async (id, floor, below) => {
  const { level } = await ready<DebtLevel>(id);
  const { x, y } = level.part(floor);
  // The finger lets go 120 below the position of the floor part, so the hit has to be judged by
  // the hammer's head and not by the finger.
  touch(level, '锤子', put(level.showImg, '手指', x, y - 120));
  run(1);
  expect(level.part(below).active).toBe(true);
});

test('one bubble at a time, or none; the line is heard in any case', async () => {
  for (const bubbles of [true, false]) {
    GlobalData.gmConfig.isOpenHQTalk = bubbles;
    const { level, log } = await ready<DebtLevel>(242);
    touch(level, '老实人');
    touch(level, '大嫂');
    // Two people speak in a row, yet at most one bubble is left: Number(bubbles) is 1 with bubbles
    // on and 0 with them off, while both lines are logged either way.
    expect([log, level.speeches.children.length]).toEqual([['我真没钱！', '别碰我！你个臭流氓！'], Number(bubbles)]);
    expect(level.answerNum).toBe(0);
  }
  // The setting is shared by whatever runs after this, so it goes back to true.
  GlobalData.gmConfig.isOpenHQTalk = true;
});

test('a tap on a button does nothing to what lies behind it', async () => {
  const { level, log } = await ready<DebtLevel>(244);
  const cabinet = level.part('柜子');
  touch(level, level.showImg.toWorld({ x: cabinet.x - cabinet.width * 0.3, y: cabinet.y }));
  expect([cabinet.child('开').active, log]).toEqual([true, []]);
});

test('a bubble goes with its speaker when the picture is moved', async () => {
  const { level } = await ready<DebtLevel>(240);
  touch(level, '王婆');
  level.viewport.pan(0, -20);
  const heights = (): number[] =>
    [level.speeches.children[0], level.part('王婆')].map((node) => node?.toWorld().y ?? 0);
  const [bubble = 0, speaker = 0] = heights();
  level.viewport.pan(0, -40);
  const moved = heights().map((y, i) => y - ([bubble, speaker][i] as number));
  // Without this check a pan that moves nothing would pass as well, since 0 equals 0 in the
  // comparison that follows.
  expect(moved[1]).not.toBeCloseTo(0);
  expect(moved[0]).toBeCloseTo(moved[1] as number);
});

test.each([
  [257, 'ChangeScene', '人物1', '销售', 'daiji说话'],
  [260, 'SceneSwitch', '点击人物2', '人物2', 'daiji'], // he stays outside
  [281, 'SceneSwitch', '点击男人', '男人', 'daiji说话'],
])('%i: another scene takes the bubble away, but whoever speaks is heard out', async (id, enter, said, who, clip) => {
  const { level } = await ready<DebtLevel & Record<string, (scene: number) => void>>(id);
  level.say(said);
  // Clearing the spy drops calls made while the level loaded and the line began, so that only the
  // change of scene is judged.
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound').mockClear();
  // The method's name differs from level to level, hence the lookup by string. A wrong name would
  // call nothing, and the bubble still hanging there would fail the test.
  level[enter]?.(1);
  expect([stop.mock.calls, level.speeches.children]).toEqual([[], []]);
  expect(level.part(who).need(Skeleton).animation).toBe(clip);
});
