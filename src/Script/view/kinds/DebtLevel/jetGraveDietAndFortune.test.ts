/*
 * Plays levels 257, 256, 273 and 250 through their own rules: scenes and omens, pairs, a weight to
 * be hit exactly, and repeated purchases. Each test starts with begin, which loads a level and
 * lets 1.1 s pass, and then sends steps through act. Several tests overwrite needMoney,
 * answerCount or the price list first, so that a single step decides the outcome.
 */
import { expect, test, vi } from 'vitest';
import { Label, Skeleton } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { Level_250 } from '#script/view/levels/level250/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

type Step = string | readonly [thing: string, on: string];
const MIDDLE = { x: 375, y: 667 };

/** Taps and drags; a close-up that opens is closed. */
function act(level: DebtLevel, steps: readonly Step[], after = 0.1): void {
  for (const step of steps) {
    const [thing, ...way] = [step].flat();
    touch(level, thing as string, ...way);
    run(way.length ? 1.2 : after);
    // A close-up is recognised by being an active page 2400 wide. It has to be closed before the
    // next step, which would otherwise meet the page instead of the picture.
    if (level.node.children.some((page) => page.active && page.width === 2400)) finger(MIDDLE);
  }
}
async function begin<L extends DebtLevel>(id: number) {
  const played = await play<L>(id);
  run(1.1);
  return played;
}
const prices = ({ answerFather, answerNum }: DebtLevel): string[] =>
  (answerFather?.children ?? []).slice(0, answerNum).map((slot) => slot.child('priceLabel').need(Label).text);

const ENTER: Step[] = [['钥匙', '防盗锁'], '飞机门'];
const SNACKS = ['书里的炸鸡', '保温杯奶茶', '鸡腿哑铃', '跑步机衣架', '代跑的狗', '盆栽烤肠', '外卖吊篮'];
const lost: [id: number, steps: Step[]][] = [
  [257, ['红地毯', '黄金机头', '导航灯', ...ENTER, '香槟', '降落伞', '喇叭', '香炉', '储物盒', '平躺大床']],
  [256, ['开光金蟾', '隔壁广场舞', '拆家王者1', '青龙白虎镇宅图2', '新闻报道', '二手墓地转让合同', '豪华座椅', '豪华座椅',
    '智能洒水养护系统', '智能洒水养护系统', ['锤子', '卫生间'], ['抹布', '样板碑'], '卫生间', '样板碑']],
  [273, ['男神的照片', '电视新闻', '无糖蛋糕', ...SNACKS]],
]; // biome-ignore format: a table

test.each(lost)('%i is lost with the wrong finds: the last word, then anew', async (id, steps) => {
  const { level, heard } = await begin(id);
  act(level, steps);
  expect(level.answerNum).toBe(10);
  const closing = level.priceDataMap.失败?.str;
  // The last tap has already had 0.1 s, so this ends 0.1 s into the closing line, and the next run
  // 0.1 s after it.
  run(level.lengthOf(level.clue.str));
  expect(heard.at(-1)).toBe(closing);
  run(level.lengthOf(closing));
  expect(heard.at(-1)).toBe('restart');
});

test('257: the door needs the key, each scene keeps its clues to itself, and the second omen starts the music', async () => {
  const { level } = await begin(257);
  const music = vi.mocked(MySoundMag.instance.playBGM).mockClear();
  // Without the key neither the door nor the lock lets anybody in, and touching things of the
  // cabin finds nothing.
  act(level, ['飞机门', '储物盒', '脚蹬动力', '防盗锁']);
  expect([level.part('机舱').active, level.answerNum]).toEqual([false, 0]);
  act(level, [...ENTER, '红地毯', '香炉']);
  // One omen, 香炉, has been found by now, and the music is still silent; 储物盒 is the second.
  expect([prices(level), level.lens?.node.active, music.mock.calls.length]).toEqual([['-600', '-1000'], false, 0]);
  act(level, ['储物盒']);
  expect(music).toHaveBeenCalledOnce();
  finger(level.showMask.child('closeViewBtn'));
  act(level, ['飞机门']);
  // The door leads out again: 香炉 belongs to the cabin and is hidden, while 导航灯 is back.
  expect(['香炉', '喇叭', '导航灯'].map((name) => level.part(name).shown)).toEqual([false, true, true]);
});

test('257 ends on its own page also when its data have no last word', async () => {
  const { level, told } = await begin(257);
  // With no winning line to wait for, the level must still get to its end page.
  delete level.priceDataMap.成功;
  Object.assign(level, { answerCount: 1, needMoney: 1 });
  act(level, ['黄金机头']);
  run(level.lengthOf(level.clue.str) + 6);
  expect([level.node.child('endView').active, told]).toEqual([true, ['open choiceView']]);
});

test('256: a pair counts once, and the seller has two answers', async () => {
  const { level, heard } = await begin(256);
  act(level, ['墓总', '墓总', '墓总']);
  expect(heard).toEqual(['点击墓总', '点击墓总1', '点击墓总'].map((name) => level.priceDataMap[name]?.str));
  act(level, ['拆家王者2']);
  // The icon is still at scale 0 after 0.1 s. The two taps below give it 0.4 s more to start
  // growing, and they add no second entry for the pair.
  expect(level.answerIcons[0]?.node.scale).toBe(0);
  act(level, ['拆家王者1', '拆家王者1'], 0.2);
  expect(prices(level)).toEqual(['7000']);
  expect(level.answerIcons[0]?.node.scale).toBeGreaterThan(0);
});

// The find takes off 8, so 98 lands on the goal of 90, while 97 ends at 89 and 99 at 91, which
// both lose.
test.each([
  [97, 'restart'],
  [98, 'open gamesucess'],
  [99, 'restart'],
])('273: from %i the last eight lead to %s', async (needMoney, outcome) => {
  const { level, told } = await begin(273);
  Object.assign(level, { answerCount: 1, needMoney });
  act(level, ['鸡腿哑铃'], 12);
  expect(told).toEqual([outcome]);
});

test('273: giving up loses after 2.2 s even at the right weight, and tells the goal', async () => {
  const { level, heard } = await begin(273);
  level.needMoney = level.minMoney;
  finger(level.nowCheckBtn ?? MIDDLE);
  run(2.1);
  expect([heard, level.minMoneyLabel?.text]).toEqual([[level.priceDataMap.失败?.str], '90']);
  run(0.2);
  expect(heard.at(-1)).toBe('restart');
});

test('273: without a last word, giving up waits 3.2 s and the whole seconds of what she has begun to say', async () => {
  const { level, told } = await begin(273);
  delete level.priceDataMap.失败;
  level.soundTime = { [level.priceDataMap.点击大嫂?.str ?? '']: 1.5 };
  act(level, ['大嫂动作', '大嫂动作']);
  finger(level.nowCheckBtn ?? MIDDLE);
  // The 1.5 s of her line count as 2, so the wait is 3.2 + 2 = 5.2 s: nothing at 5.1 s, the
  // restart by 5.3 s.
  run(5.1);
  expect(told).toEqual([]);
  run(0.2);
  expect(told).toEqual(['restart']);
});

test('273: her shape follows her weight, and nothing is found while the mosquito drinks', async () => {
  const { level } = await begin(273);
  const body = level.part('大嫂动作/大嫂').need(Skeleton);
  const shapes = [30, -15, -30, 95].map((price) => {
    level.AddMoney(price);
    // Read at once, this gives the clip of the change and its direction; a timeScale of -1 plays
    // it backwards. The clip read 1.1 s later is the one she rests in.
    const change = `${body.animation} ${body.timeScale}`;
    run(1.1);
    return `${change} ${body.animation}`;
  });
  expect(shapes).toEqual(['shou1 1 daiji2', 'shou4 -1 daiji1', 'daiji1 1 daiji1', 'shou2 1 daiji3']);
  act(level, [['蚊子', '大嫂动作'], '鸡腿哑铃'], 2);
  // The 12 belongs to the mosquito; the dumbbell tapped while it drinks adds nothing.
  expect(prices(level)).toEqual(['12']);
});

test('250: repeats add up, every fourth of the trap pays back, and an empty purse wins', async () => {
  const { level, told } = await begin<Level_250>(250);
  finger(MIDDLE);
  act(level, Array(4).fill('夕阳红产业'));
  finger(level.titleBtn);
  // Four taps share one slot and add up to 36000000, 9e6 each.
  expect([prices(level), level.needMoney]).toEqual([['36000000'], 64e6]);
  act(level, ['夕阳红产业']);
  // The sum rises from 64e6 by 91e6: 100e6 come in against 9e6 for the fifth tap.
  expect(level.needMoney).toBe(155e6);
  level.needMoney = 1;
  act(level, [['钱堆1', '阿富']]);
  expect(told).toEqual([]);
  run(0.9);
  expect(told).toEqual(['open gamesucess']);
});

test('250: what finds no free slot is charged all the same, and what has no price is not for sale', async () => {
  const { level } = await begin<Level_250>(250);
  finger(MIDDLE);
  // All slots count as taken from here on. Both paintings are still charged, whereas the car, its
  // price deleted, changes neither the money nor the count.
  level.answerNum = level.answerCount;
  delete level.priceDataMap.黄金跑车;
  act(level, ['名画', '名画', '黄金跑车']);
  expect([level.needMoney, level.answerNum]).toEqual([92e6, 10]);
});
