/*
 * Plays whole levels from short scripts of drags and taps and checks how they end. Each step is
 * turned into a touch on a thing of the strip or a part of the scene, with simulated time run
 * before it. After the last step a test runs the clock to just before and just after the expected
 * moment, or reads the state that the steps have left. What a level reports as its end is
 * collected in told, and its sounds in heard.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { game, Label, type Node } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import type { PropDragScene } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import type { Level_76 } from '#script/view/levels/level76/script.ts';
import type { Level_213 } from '#script/view/levels/level213/script.ts';
import type { Level_216 } from '#script/view/levels/level216/script.ts';
import type { Level_223 } from '#script/view/levels/level223/script.ts';
import { finger, play, run } from '#test/playing.ts';

// One test below sets this static by hand. Left in place, it would be seen by the levels of later
// tests.
afterEach(() => Reflect.deleteProperty(CommonNodeCtrl, 'I'));

/** Steps such as "锤子>马桶" (a drag) and "马桶" (a tap), with so many seconds before each. */
function act(level: PropDragScene, steps: string, pause = 6): void {
  for (const step of steps.split(' ')) {
    // "锤子>马桶" gives the thing 锤子 and one target; "马桶" gives no target, so the finger goes down and
    // up in one place. A slash is not split: it belongs to the path of a part.
    const [thing = '', ...to] = step.split('>');
    // The pause comes before a step, never after the last one, so callers measure their seconds
    // from the last touch.
    run(pause);
    // The strip is searched first: a name that occurs in both places means the thing of the strip.
    finger(level.props.find(thing) ?? level.part(thing), ...level.parts(to));
  }
}

const STRONG = '铁桶>被绑貂蝉 菠菜罐头>被绑貂蝉';
const HEALED = `${STRONG} 酒>金刚貂蝉头 酒>伤口`;
const YARD = '马桶 锤子>马桶 泡沫水>大嫂手 大嫂手';
/**
 * The first step with its space is six characters long. A row below uses slice(6) to leave it out,
 * because COLD has already done it.
 */
const FIRE = '礁石>破船 枯树 木棍堆>枯草堆1 枯草堆1 枯草堆1';
const NET = '披肩>大海 铁丝网>披肩UI 渔网>大海 渔网>大海';
const COLD = '礁石>破船 木棍堆>椰树 青椰子>人物 袜子>大海';
/**
 * Each repeat brings its own leading space: DIG(2) is the two opening steps and then 铲子>灰 twice.
 */
const DIG = (times: number): string => `菜刀>兽骨 小兽骨>菜刀${' 铲子>灰'.repeat(times)}`;
const CURED = `人物/炸弹>兽骨 菜刀>仙人掌 矿泉水瓶>仙人掌 矿泉水瓶>人物 袜子>灰 ${DIG(4)} 土拨鼠 土拨鼠>袜子2 灰`;

test.each([
  [200, '铁丝>门锁', 5],
  [200, `铁桶>被绑貂蝉${' 酒>被绑貂蝉'.repeat(3)}`, 7],
  [200, `${STRONG}${' 酒>金刚貂蝉头'.repeat(3)}`, 7],
  [200, `${STRONG} 被子>金刚貂蝉`, 6],
  [200, `${STRONG} 酒>伤口`, 3.5],
  [200, `${STRONG} 木板>梯子破洞 梯子 酒>金刚貂蝉头 酒>伤口 梯子`, 4.5],
  [200, `${HEALED} 被子>梯子破洞 绳子`, 4.5],
  [213, '锅>人物', 3.5],
  [216, FIRE, 2],
  [216, '礁石>破船 袜子>大海 木棍堆>袜子UI2 羽绒服>人物', 3.5],
  [216, '矿泉水瓶>人物 矿泉水瓶>大海 矿泉水瓶>人物', 4],
  [216, '袜子>大海 矿泉水瓶>袜子UI1 过滤水瓶>大海 过滤水瓶>人物', 4],
  [216, `${COLD} ${NET} ${FIRE.slice(6)} 汽油桶>枯草堆1`, 3.5],
  [223, '老虎钳>人物/炸弹/红线', 3.4],
  [223, '老虎钳>人物/炸弹/蓝线', 3.4],
  [223, `${DIG(2)} 矿泉水瓶>污水 矿泉水瓶>人物`, 3.5],
  [223, `${DIG(4)} 木棍>火堆 防风打火机>火堆`, 3],
  [223, `${DIG(5)} 木棍>破布`, 4],
  [223, '袜子>灰 木棍>袜子UI 绳子>秃鹫羽毛 羽毛披肩>人物', 3],
  [223, `${CURED} 木棍>火堆 防风打火机>火堆 土拨鼠>火堆 烤土拨鼠>人物 石油桶>火堆 烤土拨鼠>人物`, 3.5],
  [233, '锤子>马桶', 4],
  [233, '马桶 锤子>马桶 锤子>马桶', 4],
  [233, '锤子>大嫂手', 3],
  [233, '钥匙>电箱 电箱', 2.5],
  [233, '电箱 钥匙>电箱 电闸线>补电闸线', 3],
  [233, `${YARD} 救生衣>大叔`, 3],
  [233, `${YARD} 车盖 冻鱼>车盖 电瓶>抽水机`, 2],
  [233, `${YARD} 吊车绳子 绳子>大叔 石头>绳子 绳子>大嫂水里`, 5.5],
  [233, `${YARD} 小伙>池塘里`, 4.5],
])('level %i is lost by %s, after %f seconds', async (id, steps, after) => {
  const { level, told } = await play<PropDragScene>(id);
  act(level, steps);
  // The fail view must come within 0.2 seconds of the stated time: for 3.5 it is still hidden at
  // 3.3 and shown by 3.7.
  run(after - 0.2);
  expect(level.gameFail.active).toBe(false);
  run(0.4);
  // An empty told means that the level has not also reported a win.
  expect([level.gameFail.active, told]).toEqual([true, []]);
});

test.each([
  [216, `${COLD} 披肩>大海`, 4 + 90 + 1.5],
  // Each time it is picked up costs five seconds.
  [223, '人物/炸弹 人物/炸弹', 124 - 12 - 10],
])('level %i runs out of time after %s', async (id, steps, after) => {
  const { level } = await play<PropDragScene>(id);
  act(level, steps);
  run(after - 0.6);
  expect(level.gameFail.active).toBe(false);
  run(1.2);
  expect(level.gameFail.active).toBe(true);
});

describe('the escape', () => {
  test('cannot be won once 董卓 is on his way', async () => {
    const { level, told } = await play<PropDragScene>(200);
    act(level, `${STRONG} 扫把>地面上的绷带 簸箕/律师函>窗户 晾衣杆>窗户 簸箕/律师函>窗户 铁丝>门锁`);
    // By the table above 铁丝>门锁 loses this level after 5 seconds. This tap comes 1 second after it,
    // while the loss is still pending, and must not turn it into a win.
    act(level, '离婚协议书', 1);
    run(7);
    expect([level.part('离婚协议书').active, level.gameFail.active, told]).toEqual([true, true, []]);
  });
  test('the rustle comes back after a line, and ends with the level', async () => {
    const { level, heard } = await play<PropDragScene>(200);
    act(level, '铁桶>被绑貂蝉 被绑貂蝉');
    run(2.1);
    expect(heard.slice(-2)).toEqual(['救救我', '被子摩擦']);
    // The spy is set up and cleared just before the level is destroyed, so a stop during play
    // cannot satisfy the check.
    const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound').mockClear();
    level.node.destroy();
    run(0.1);
    expect(stop).toHaveBeenCalledWith('sound/被子摩擦');
  });
});

describe('her favour', () => {
  // Ten steps shared by two rows below. In both 黄瓜>人物 follows and the favour ends at 10, but only
  // one of them wins.
  const NINE =
    '木板>窗户 木板>房顶 胶带>水管 奶茶>人物 录音带>收音机开 湿衣服>架子 酒>火堆 火把>火堆 对折的干衣服>人物 锤子>完整的罐子1';
  // Some rows differ by a single step to show what it is worth: with 铁桶>污水 between plank and tape
  // the favour is 1, without it 0.
  test.each([
    ['报纸>窗户 胶带>房顶 报纸>水管', 0],
    ['木板>水管 胶带>水管', 0],
    ['木板>水管 铁桶>污水 胶带>水管', 1],
    ['木板>窗户 木板>窗户 木板>房顶 锤子>房顶', 1],
    ['收音机 录音带>收音机开', 0],
    ['湿衣服>架子 火把>火堆 对折的干衣服>人物', 0],
    ['奶茶>人物 酒>人物', 2],
  ])('after %s it is %i', async (steps, favour) => {
    const { level } = await play<Level_213>(213);
    act(level, steps);
    run(6);
    expect(level.HaoGanZhiNum).toBe(favour);
  });
  test.each([
    ['a drink takes back only its own', '锤子>完整的罐子1 酒>人物', 1, []],
    ['what was earned during a drink wins when that is over', `${NINE} 酒>人物`, 10, ['open gamesucess']],
    ['nothing wins after the pot', `${NINE} 锅>人物`, 10, []],
  ])('%s', async (_, steps, favour, ends) => {
    const { level, told } = await play<Level_213>(213);
    act(level, steps);
    // Comes after 1.5 seconds instead of the usual 6, to fall into what the last step has set
    // going.
    act(level, '黄瓜>人物', 1.5);
    run(6);
    expect([level.HaoGanZhiNum, told]).toEqual([favour, ends]);
  });
});

describe('survival', () => {
  test.each([
    [216, '披肩'],
    [216, '袜子'],
    [223, '袜子'],
  ])('level %i: %s comes back when it is let go beyond the screen', async (id, name) => {
    const { level } = await play<Level_216 | Level_223>(id);
    // The negative x lies beyond the left edge, where no target can be hit.
    finger(level.part(name), { x: -40, y: 300 });
    run(0.4);
    expect([level.part(name).active, level.part(name).opacity, level.tasks[0].size]).toEqual([true, 255, 3]);
  });
  test('the thermometer goes from 40 to 37, and to 30 in the cold', async () => {
    const { level } = await play<Level_216>(216);
    const reads = (after: number) => {
      run(after);
      return [
        level.JinDuTiao.child('进度条数字').need(Label).text,
        Math.round(level.JinDuTiao.child('进度条进度').height),
      ];
    };
    // The column is not linear: from 40 to 37 it loses 127, some 42 a degree, and from 37 to 30
    // only 50, about 7 a degree.
    expect(reads(0.3)).toEqual(['40', 382]);
    act(level, COLD);
    expect(reads(0.3)).toEqual(['38.5', 318]);
    act(level, '披肩>大海');
    // The two reads run in this order, and each moves the clock on: the second is taken 4.4
    // seconds after the drop.
    expect([reads(0.3), reads(4.1)]).toEqual([['37', 255], ['30', 205]]); // biome-ignore format: short
  });
  test.each([
    [99, true],
    [102, false],
  ])('the bomb, let go %i away, is still on her: %s', async (far, stays) => {
    const { level } = await play<Level_223>(223);
    const { x, y } = level.part('人物/炸弹').toWorld();
    // Straight up, so far is the whole distance; the limit lies between 99 and 102.
    finger({ x, y }, { x, y: y + far });
    run(1);
    expect(level.part('人物/炸弹').active).toBe(stays);
  });
});

test('whoever has reached the pond begins there again, until he wins', async () => {
  // Both plays share this object, which is how the second knows what the first has reached.
  const scene = { isSceneGame_233: false };
  CommonNodeCtrl.I = scene as CommonNodeCtrl;
  act((await play<PropDragScene>(233)).level, YARD);
  run(2);
  const { level, told } = await play<PropDragScene>(233);
  // These steps leave out YARD, so they can only win if the level starts at the pond. The false at
  // the end is also the initial value and would prove little alone.
  act(level, `${'石头>车轮 '.repeat(3)}车轮>大嫂水里 救生衣>大叔`, 1);
  run(2.1);
  expect([told, scene.isSceneGame_233]).toEqual([['open gamesucess'], false]);
});

describe('hiding', () => {
  async function gate(off: number) {
    const played = await play<Level_76>(76);
    const [man, woman] = played.level.roleArray;
    const spot = (n: number) => (played.level.mapArray[0] as Node).child(`pos${n}`).toWorld();
    for (const role of [man, man, woman]) finger(role);
    finger(man, spot(1));
    // Only the woman is put beside her spot. The rows use 24 and 26, so the tolerance lies between
    // them.
    finger(woman, { x: spot(2).x + off, y: spot(2).y });
    return { ...played, man, woman };
  }
  test.each([
    [24, 1, []],
    [26, 0, ['restart']],
  ])('%i beside her spot', async (off, stage, ends) => {
    const { level, told, heard } = await gate(off);
    run(17 + 7.6);
    // The sound is expected exactly when the stage is still 0, hence the negation.
    expect([level.currLevel, told, heard.includes('潘金莲被发现')]).toEqual([stage, ends, !stage]);
  });
  test('a finger that stays down is no tap, and the hint stops the clock', async () => {
    const { level, man } = await gate(0);
    const { x, y } = man.toWorld();
    game.world.touches.down(x, y);
    // Down and up are at the same point, so only the 0.6 seconds can keep this from being a tap.
    run(0.6);
    game.world.touches.up(x, y);
    level.isstop = true;
    // Twice as long as the 15 seconds on the label, which would have run out if the clock were
    // going.
    run(30);
    expect(level.cutdownLabel.text).toBe('15s');
    level.isstop = false;
    run(19);
    expect(level.currLevel).toBe(1);
  });
  test('when both show, he stops at the one on the left', async () => {
    const { heard } = await play<Level_76>(76);
    run(19.2);
    expect(heard.at(-1)).toBe('武大郎被发现');
  });
});
