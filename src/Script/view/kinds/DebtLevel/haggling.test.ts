/*
 * Plays levels 236, 238, 240, 246 and 254 by script and checks how they end and what their props
 * do. Steps go through act, which touches things and lets game time pass, so that each step finds
 * the level settled. The results are read from the bar of finds, from the lines in heard and from
 * the outcomes in told.
 */
import { expect, test } from 'vitest';
import { Label, Skeleton } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { finger, play, run, touch } from '#test/playing.ts';

type Step = string | readonly [thing: string, on: string];
/**
 * A plain name is a tap and a pair is a drag; flat() turns both into one list, whose rest is the
 * way. A drag gets 1.5 s to play out, a tap 0.6 s.
 */
function act(level: DebtLevel, ...steps: readonly Step[]): void {
  for (const step of steps) {
    const [thing, ...way] = [step].flat();
    touch(level, thing as string, ...way);
    run(way.length ? 1.5 : 0.6);
  }
}
const bar = ({ answerLabels, answerNum }: DebtLevel): string[] =>
  answerLabels.slice(0, answerNum).map(({ text }) => text);
const twice = (...names: string[]): string[] => names.flatMap((name) => [name, name]);

/**
 * A null in the second column means that the restart waits for the length of the closing line
 * instead of a fixed time. Some steps only open or prepare something, so a row may hold more than
 * ten.
 */
const cheap: [id: number, restartsAfter: number | null, steps: Step[]][] = [
  [236, 3, ['擀面杖', '丝袜1', '丝袜2', '招生海报', '轻功钢丝', '香蕉皮', '饼干砖', '徒弟工资', '赊账牌', '橡皮大刀']],
  [238, 2.5, ['海岛机票', '丝袜1', '男士钱包', '粉色贵宾', '美容欠条', '萝卜公章', '磨牙饼干', '水彩油漆', '抽屉', '男士金项链', '钓鱼竿']],
  [240, 2.5, ['抽屉上', '增高鞋垫', '抽屉下', '金面膜', '武松家书', '砒霜', '西门回扣', '两份婚书', '美颜画像', '叉竿', '头巾', '炊饼']],
  [246, 3, ['分期合同', '单车轮胎', '倒车雷达', '全景天窗', '安全气囊', ['大嫂', '大嫂落点'], ['抹布', '锈迹斑斑'], '锈迹斑斑',
    '电池引擎', ['大嫂高跟鞋', '车门'], '海泥', '车门']],
  [254, null, ['状元故居', '墙角蘑菇', ...twice('智能空调', '电线短路', '高端淋浴', '马桶喷泉', '海藻过滤系统'), '窗户', '幼儿园',
    '假新闻', '电视', '天价物业费', '物业费']],
]; // biome-ignore format: a table

test.each(cheap)('%i is lost with cheap finds: the last word, then anew', async (id, restartsAfter, steps) => {
  const { level, heard, told } = await play<DebtLevel>(id);
  act(level, ...steps);
  expect(level.answerNum).toBe(10);
  const closing = level.priceDataMap.失败?.str;
  // The last tap has already had 0.6 s, so this stops 0.1 s after its line has ended, when the
  // closing line has just begun.
  run(level.lengthOf(level.clue.str) - 0.5);
  expect(heard.at(-1)).toBe(closing);
  // With a wait of 3 s this reaches 2.8 s into it, and the 0.4 s below lead to 3.2 s.
  run((restartsAfter ?? level.lengthOf(closing)) - 0.3);
  expect(told).toEqual([]);
  run(0.4);
  expect(told).toEqual(['restart']);
});

test.each([
  [246, '倒车雷达', 100, 'open gamesucess'],
  [246, '倒车雷达', 101, 'restart'],
  [254, '墙角蘑菇', 100, 'open gamesucess'],
  [254, '墙角蘑菇', 101, 'restart'],
])('%i: after %s, %i left leads to "%s"', async (id, clue, left, end) => {
  const { level, told } = await play<DebtLevel>(id);
  level.answerCount = 1;
  // The debt is set so that exactly `left` remains after the one find: a rest of 100 still wins,
  // 101 loses.
  level.needMoney = (level.priceDataMap[clue]?.price ?? 0) + left;
  act(level, clue);
  run(15);
  expect(told).toEqual([end]);
});

test('236: she wears one stocking at a time', async () => {
  const { level } = await play<DebtLevel>(236);
  act(level, ['丝袜2', '大嫂的腿'], ['丝袜1', '大嫂的腿']);
  // While one stocking is on her leg the other is refused: 丝袜1 stays where it is and no second
  // worn one appears. It can be put on once the first has been taken.
  expect([level.part('丝袜1').active, level.part('大嫂穿过的丝袜2').active]).toEqual([true, false]);
  act(level, '大嫂穿过的丝袜', ['丝袜1', '大嫂的腿'], '大嫂穿过的丝袜2');
  expect([bar(level), level.clue.name]).toEqual([['大嫂的丝袜', '大嫂的丝袜'], '大嫂穿过的丝袜2']);
});

test('238: the first stocking can only be taken, the second only be worn', async () => {
  const { level } = await play<DebtLevel>(238);
  act(level, ['丝袜1', '大嫂的腿'], '丝袜2', '丝袜1');
  // Neither wearing 丝袜1 too early nor tapping it later counts; only 丝袜2 has entered the bar.
  expect([bar(level), level.part('穿过的丝袜').active]).toEqual([['丝袜'], false]);
  act(level, ['丝袜1', '大嫂的腿'], '穿过的丝袜');
  expect(bar(level)).toEqual(['丝袜', '穿过的丝袜']);
});

test('240: one drawer shuts the other, and what is used on him pays without being a find', async () => {
  const { level } = await play<DebtLevel>(240);
  const owed = level.needMoney;
  act(level, '抽屉下', '抽屉上');
  expect([level.part('金面膜').active, level.part('增高鞋垫').active]).toEqual([false, true]);
  act(level, ['增高鞋垫', '武大郎区域'], '抽屉上', '抽屉下', ['金面膜', '武大郎区域'], '柜子', [
    '1800平豪宅',
    '武大郎区域',
  ]);
  // The three things dropped on him pay 620000 together, but answerNum stays 0, and the used
  // insole does not return when its drawer is worked again.
  expect([owed - level.needMoney, level.answerNum, level.part('增高鞋垫').active]).toEqual([620000, 0, false]);
  expect(level.part('武大郎').need(Skeleton).animation).toBe('daiji4');
  expect(level.part('身高值').child('数').need(Label).text).toBe('180<');
});

test('246: the papers need a pull, and the coupon is found once, after the scratching', async () => {
  const { level } = await play<DebtLevel>(246);
  run(0.3);
  const pile = level.part('一堆资料');
  // The check at the top of the second round shows that a pull of 99 was not enough; then comes
  // one of 102.
  for (const far of [99, 102]) {
    expect(pile.active).toBe(true);
    const { x, y } = pile.toWorld();
    finger({ x, y }, { x, y: y + far });
    run(0.4);
  }
  act(level, '刮刮乐');
  run(0.6);
  const view = level.part('clearViewNode');
  const { x, y } = view.child('刮奖/ticketNode').toWorld();
  const outside = { x, y: y - 400 };
  // Before any scratching, a tap beside the ticket must not close the view; the same tap closes it
  // afterwards.
  finger(outside);
  expect(view.active).toBe(true);
  // Four strokes, each 460 wide and 60 apart, rub the ticket free.
  for (const dy of [90, 30, -30, -90]) finger({ x: x - 230, y: y + dy }, { x: x + 230, y: y + dy });
  expect(level.answerNum).toBe(0);
  finger(outside);
  expect(view.active).toBe(false);
  run(3);
  expect(bar(level)).toEqual(['优惠券']);
});

test('254: after the jump on the bed he is home and has no more to say; the school stays in the window', async () => {
  const { level, heard } = await play<DebtLevel>(254);
  const hero = level.part('大力');
  const { x, y } = hero;
  act(level, ['大力', '床'], '大力');
  // The numbers in x and y were copied before the jump, so they still tell his old place.
  expect([heard, hero.x, hero.y]).toEqual([['跳', '跳', '撞车'], x, y]);
  act(level, '窗户', '幼儿园');
  expect([bar(level), level.part('幼儿园').active]).toEqual([['幼儿园'], true]);
});
