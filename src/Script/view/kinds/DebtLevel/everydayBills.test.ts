/*
 * Plays four real levels with the touches of a player and checks what they leave owing, what is
 * said and how they end. A list of steps, each a tap, a drag or a function, goes through `act`,
 * which spaces them out in time. Long rounds are played to a loss, while the border between
 * winning and losing is tested by setting the bill so that a single find decides. The remaining
 * tests look at tricks of single levels.
 */
import { expect, test, vi } from 'vitest';
import type { Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { finger, play, run, touch } from '#test/playing.ts';

async function begin(id: number) {
  const played = await play<DebtLevel>(id);
  run(0.3);
  return played;
}
const bar = ({ answerLabels, answerNum }: DebtLevel): string[] =>
  answerLabels.slice(0, answerNum).map(({ text }) => text);

/** A tap, a drag onto something, or what else a finger does. */
type Step = string | readonly [thing: string, on: string] | ((level: DebtLevel) => void);
function act(level: DebtLevel, steps: readonly Step[]): void {
  for (const step of steps) {
    // The wait stands before the step and not after it, so the caller gets the level at the very
    // moment of the last touch and can time the closing line from there.
    run(4);
    if (typeof step === 'function') step(level);
    else if (typeof step === 'string') touch(level, step);
    else touch(level, ...step);
  }
}
const twice = (...names: string[]): string[] => names.flatMap((name) => [name, name]);
const putAway = (): void => finger({ x: 375, y: 667 });
const pushLeft = (name: string) => (level: DebtLevel) => {
  const { x, y } = level.part(name).toWorld();
  finger({ x, y }, { x: x - 120, y });
};
/** Carries the glass over something, and taps it. */
const magnify = (name: string) => (level: DebtLevel) => {
  const [from, to] = [level.lens?.hole.toWorld() as Vec2, level.part(name).toWorld()];
  const along = (k: number): Vec2 => ({ x: from.x + (to.x - from.x) * k, y: from.y + (to.y - from.y) * k });
  // Thirty small moves in place of one jump; the last, with `k` at 1, ends exactly on the thing,
  // where the tap follows.
  finger(from, ...Array.from({ length: 30 }, (_, i) => along((i + 1) / 30)));
  finger(to);
};

/**
 * Each row makes ten finds and tells what is owed after them. At 275 the seven things that are
 * tapped twice count once each, and the three single taps make up the ten.
 */
const lost: [id: number, why: string, left: number, steps: Step[]][] = [
  [261, 'the hand is spared', 5, ['五金', '翻墙梯', '礼炮', ...['爱你的心', '现场表白', '被锁住的柜子', '岳父的搓衣板'].map(magnify),
    pushLeft('地毯'), ['钥匙', '门洞'], ['切割机', '门洞'], '上锁的鞋柜', ['抽屉钥匙', '上锁的鞋柜'], '上锁的鞋柜', '婚鞋']],
  [264, 'both offers are taken', 1258, ['天价冰淇淋', '燃油宝', '打气筒', '回油管', '9.8号汽油', '降价新闻', putAway, '整改通知', putAway,
    ['抹布', '加水站'], '加水站', ['抹布', '今日油价'], '今日油价', ['锤子', '砸地板点'], '地沟油']],
  [275, 'the hammer is not used', 6888, [...twice('冷暖空调', '马桶喷泉', '水管淋浴', '液化气烧火灶', '线路短路', '装反电视机', '世界名画'),
    '针孔摄像', '闪烁的灯', '雨伞屋顶']],
  [271, 'nothing is cooked', 608, ['佛跳墙', '雪蟹', '生蚝', '冰淇淋', '鹅肝', '澳洲牛扒', '麻辣小龙虾', '三文鱼刺身', '肥肠', '蛋炒饭']],
]; // biome-ignore format: a table

test.each(lost)('%i is lost when %s', async (id, _, left, steps) => {
  const { level, heard, told } = await begin(id);
  act(level, steps);
  expect([level.answerNum, level.needMoney]).toEqual([10, left]);
  const closing = level.priceDataMap.失败?.str;
  // Only at the buffet is the losing find still talked about, before the closing line.
  const talked = id === 271;
  // Stops 0.2 seconds before the closing line is over, when no ending may have been told yet; the
  // 0.4 seconds further down carry the level past it. At 271 the line of the losing find comes
  // first, so its length is added.
  run((talked ? 0.1 + level.lengthOf(level.clue.str) : 0) + level.lengthOf(closing) - 0.2);
  expect([heard.at(-1), heard.includes(level.clue.str ?? ''), told]).toEqual([closing, talked, []]);
  run(0.4);
  expect(told).toEqual(['restart']);
});

// No choice of finds leaves exactly 8 or 9, so the bill is set.
test.each([
  [264, '打气筒', 8, 'open gamesucess'],
  [264, '打气筒', 9, 'restart'],
  [275, '雨伞屋顶', 8, 'open gamesucess'],
  [275, '雨伞屋顶', 9, 'restart'],
])('%i: after %s, %i left leads to "%s"', async (id, clue, left, end) => {
  const { level, told } = await begin(id);
  level.answerCount = 1;
  // The find takes its own price off again and leaves exactly `left`: 8 still wins, 9 loses.
  level.needMoney = (level.priceDataMap[clue]?.price ?? 0) + left;
  touch(level, clue);
  run(15);
  expect(told).toEqual([end]);
});

test('261: the hammer pays once, each door is named after its own tool, and the key waits for nine finds', async () => {
  const { level } = await begin(261);
  for (const _ of [1, 2]) {
    touch(level, '锤子', '门洞');
    run(2);
  }
  // The second blow has added nothing to the 5 of the first.
  expect(level.moneyLabel.text).toBe('5/100');
  const key = level.part('钥匙');
  // Brought out by hand, without the finds it waits for, and then made the last of its siblings so
  // that none of them lies over it.
  key.active = true;
  key.siblingIndex = level.showImg.children.length - 1;
  touch(level, '切割机', '门洞');
  run(1.8);
  touch(level, key, '门洞');
  run(1);
  // The key's door is named first, although the saw was put to use before the key.
  expect(bar(level)).toEqual(['钥匙开门', '电锯割门']);
  touch(level, '上锁的鞋柜');
  run(1);
  expect(level.part('抽屉钥匙').active).toBe(false);
});

test('261: the heartbeat ends with the level', async () => {
  const { level, heard } = await begin(261);
  // Starts the heartbeat without carrying the glass there.
  level.part('爱你的心').emit('seen');
  expect(heard).toContain('心跳');
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound');
  level.node.active = false;
  expect(stop).toHaveBeenCalledWith('sound/心跳');
});

// The television goes once it has been tapped twice and the camera once, whichever comes first;
// with either of these lacking it stays.
test.each([
  [['装反电视机', '针孔摄像'], true],
  [['装反电视机', '装反电视机'], true],
  [['装反电视机', '针孔摄像', '装反电视机'], false],
  [['装反电视机', '装反电视机', '针孔摄像'], false],
])('275: after %j the television shows: %s', async (taps, shows) => {
  const { level } = await begin(275);
  for (const name of taps) touch(level, name);
  expect(level.part('装反电视机').active).toBe(shows);
});

test('271: of two dishes at once only the later is talked about, and what is eaten makes no recipe', async () => {
  const { level, heard } = await begin(271);
  touch(level, '馒头');
  touch(level, '麻辣小龙虾');
  run(0.5);
  expect(heard).not.toContain(level.priceDataMap.馒头?.str);
  expect(heard).toContain(level.priceDataMap.麻辣小龙虾?.str);
  // The crayfish has been eaten already, so the steak dragged onto it must not turn into 澳龙. The
  // steak itself stays free and counts as a find of its own when tapped.
  touch(level, '澳洲牛扒', '麻辣小龙虾');
  run(1);
  touch(level, '澳洲牛扒');
  expect(level.part('澳龙').active).toBe(false);
  expect(bar(level).at(-1)).toBe('澳洲牛扒');
});
