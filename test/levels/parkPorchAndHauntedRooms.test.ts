/*
 * Plays four levels of searching pictures, two of them about a debt and two about haunted rooms. A
 * test writes its play as a list of steps, which act turns into touches, pushes and waits. The
 * waits matter as much as the touches, since lines, changes of scene and endings take game time
 * and touches made during them may be refused. Where a late stage is wanted, the level's own
 * fields or methods are used to get there before the steps begin.
 */
import { expect, test, vi } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { HauntRound } from '#script/view/levels/level258/data.ts';
import type { Level_258 } from '#script/view/levels/level258/script.ts';
import type { Level_259 } from '#script/view/levels/level259/script.ts';
import type { Level_281 } from '#script/view/levels/level281/script.ts';
import { finger, play, run, touch } from '../playing.ts';

/** A tap, a drag, a push by so many pixels, or a wait. */
type Step = string | number | readonly [thing: string, to: string | number];

/**
 * Works through the steps in order: a number waits, a name is tapped, a pair of names is a drag
 * from one to the other, and a name with a number is pushed sideways by that much. Touches are
 * followed by 0.1 s, which must be added when a test times something; a plain wait gets nothing on
 * top.
 */
function act(level: FindPicture, ...steps: readonly Step[]): void {
  for (const step of steps) {
    if (typeof step === 'number') run(step);
    else if (typeof step === 'string') touch(level, step);
    else if (typeof step[1] === 'string') touch(level, step[0], step[1]);
    else {
      const { x, y } = level.part(step[0]).toWorld();
      finger({ x, y }, { x: x + step[1], y });
    }
    if (typeof step !== 'number') run(0.1);
  }
}
async function begin<L extends FindPicture>(id: number) {
  const played = await play<L>(id);
  // Level 259 opens with a warning, which has to be accepted before the level can be played.
  if (id === 259) played.dare(true);
  run(0.3);
  return played;
}
/** The haunted room, just after that round's change. */
async function haunted(round: number) {
  const played = await begin<Level_258>(258);
  played.level.part('人').active = true;
  // The round is set before NextRound is called, so the change leads into it without playing the
  // rounds before.
  played.level.m_GameType = round;
  played.level.NextRound(true);
  run(1);
  return played;
}

/**
 * The push of the mat to the left uncovers the card that opens the door, so it has to come before
 * the card is used. The 6 s cover the change to the next room.
 */
const PORCH: Step[] = ['跑车', '金狮子', '海鲜外卖', ['门口地毯', -120], 0.6, ['门卡', '门'], 6];
const lost: [id: number, steps: Step[]][] = [
  [279, ['墓地', '入园时间', '昆虫烧烤', '厕所收费牌', '海报', '水管瀑布', '菜篮缆车', '许愿池', '免费合影', '豪华旱厕', '豪华旱厕']],
  [281, [...PORCH, '沙发', '地毯', '泡面', '全家福', ['电视柜', 120], 0.6, '私房钱', 6,
    '名牌包', '存钱罐', '假发', '抽屉', '名表', ['狗子', '保险柜门'], 1.2, '借条']],
]; // biome-ignore format: a table

test.each(lost)('%i is lost with the cheap finds: the last word, then anew', async (id, steps) => {
  const { level, heard } = await begin<DebtLevel>(id);
  act(level, ...steps);
  const closing = level.priceDataMap.失败?.str;
  // The last find is heard out first, then the closing line, and the restart follows that. Since
  // act has already let 0.1 s pass, each wait ends just after its line does.
  run(level.lengthOf(level.clue.str));
  expect(heard.at(-1)).toBe(closing);
  run(level.lengthOf(closing));
  expect(heard.at(-1)).toBe('restart');
});

test('279: nothing is found before its time, and the aunties go together', async () => {
  const { level } = await begin<DebtLevel>(279);
  const [first, second] = [level.part('大妈'), level.part('大妈2')];
  const home = first.x;
  // None of these steps may count yet, not even the drag of 大妈2 to the pond.
  act(
    level,
    'XX陵园',
    '大妈插队',
    '豪华旱厕',
    '豪华旱厕',
    '峨眉山小霸王',
    1.5,
    '峨眉山小霸王',
    ['大妈2', '许愿池'],
    0.6,
  );
  // The two stand 200 apart, and the refused drag has moved neither.
  expect([level.answerNum, first.x, second.x]).toEqual([0, home, home + 200]);
  // Dropping the second one moves both to the queue. The later drag of the first to the pond
  // changes nothing more, so the count stays 1.
  act(level, ['大妈2', '大妈插队'], 0.3, ['大妈', '许愿池'], 0.6);
  const { x, y } = level.part('大妈插队');
  expect([level.answerNum, first.x, second.x, second.y]).toEqual([1, x, x + 200, y - 50]);
});

test('279 ends on its own page also when its data have no last word', async () => {
  const { level } = await begin<DebtLevel>(279);
  delete level.priceDataMap.成功;
  // One find then ends the level. Its line must be over before the page opens, hence a wait of its
  // length and 6.1 s.
  Object.assign(level, { answerCount: 1, needMoney: 100 });
  act(level, '墓地', level.lengthOf(level.priceDataMap.墓地?.str) + 6.1);
  expect(level.node.child('endView').active).toBe(true);
});

test.each([
  [100000, 63, ['open gamesucess']],
  [100001, 260, []],
])('281 with %i owed: the porch settles it, or leads on', async (needMoney, width, popups) => {
  const { level, told } = await begin<Level_281>(281);
  level.needMoney = needMoney;
  // 120 to the right and 70 back leave the mat 50 from its place, which isn't enough to uncover
  // the card. A debt of 100000 is settled by the porch finds that follow, and with 1 more the game
  // goes on.
  act(level, ['门口地毯', 120], 0.6, ['门口地毯', -70], 0.6, '门');
  expect(level.part('门卡').active).toBe(false);
  act(level, ...PORCH);
  expect([level.progressBar.width, told]).toEqual([width, popups]);
});

test('258: shoes thrown out of the window, and time that runs out, end the night', async () => {
  const trap = await haunted(HauntRound.绣花鞋);
  act(trap.level, ['绣花鞋', '鞋子窗户点'], 3.5);
  expect(trap.heard.slice(-3)).toEqual(['嗯~有味道！', '滑动2', '额，我错了！']);
  // The wait of 3.5 s ends just before the restart, so the three sounds can be checked on their
  // own.
  run(0.3);
  expect(trap.heard.at(-1)).toBe('restart');

  const late = await haunted(HauntRound.纸人);
  late.level.TimeEnd();
  // The offer of more time is declined. The ghost then stays for about 3.5 s before the level
  // starts anew.
  late.dare(false);
  run(3.4);
  expect([late.level.part('失败女鬼').active, late.heard.at(-1)]).toEqual([true, '诡异笑声']);
  run(0.2);
  expect(late.heard.at(-1)).toBe('restart');
});

test('258: only who crouches fits into the cabinet, and only when it is open', async () => {
  const { level } = await haunted(HauntRound.人物放柜子);
  // First he stands before the open cabinet and is refused. The next touch shuts it, a tap makes
  // him crouch, and he is refused by the closed door.
  act(level, '柜子', ['人', '柜子'], 0.6, '柜子', '人', 0.6, ['人', '柜子'], 1);
  // Both refusals leave the round as it is and cost no time.
  expect([level.m_GameType, level.timeDie > 990]).toEqual([HauntRound.人物放柜子, true]);
  act(level, '柜子', ['人', '柜子'], 1);
  expect(level.m_GameType).toBe(HauntRound.游戏结束);
});

test.each([
  [258, '雷'],
  [259, '朵朵家到了，静得出奇。'],
])('%i begins when the warning is declined and there is no next level', async (id, first) => {
  // play is used directly, as begin would accept the warning of 259.
  const { heard, dare } = await play(id);
  // Declining would lead to the next level; with none to go to, this one begins. The mock is
  // needed only for that moment and is taken away before time runs.
  const next = vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue(null as never);
  dare(false);
  next.mockRestore();
  run(1.4);
  expect(heard.at(-1)).toBe(first);
});

test('259: a find between two scenes does not count, and a tip without a length lasts 2 s', async () => {
  const { level } = await begin<Level_259>(259);
  // Without an entry in soundTime the level has to fall back on its own length for the tip.
  level.levelJsonData = { ...level.levelJsonData, soundTime: {} };
  // One find now completes the scene, so 寻人启事 is touched while the next one is awaited.
  level.answerCount = 1;
  // Two touches at 0.1 s and the wait make 1.9 s, so the new scene isn't there yet; 0.2 s later
  // the 2 s are over.
  act(level, '小脚印', '寻人启事', 1.7);
  expect([level.part('寻人启事').child('Circle').active, level.part('客厅').active]).toEqual([false, false]);
  run(0.2);
  expect([level.part('客厅').active, level.answerNum, level.answerCount]).toEqual([true, 0, 5]);
});

test('259: the dog waits for the children, and the key for the dog', async () => {
  const { level } = await begin<Level_259>(259);
  // Goes straight to the scene with the dog, past the earlier ones.
  level.SceneSwitch(2);
  const [dog, wardrobe] = [level.part('旺财炸毛'), level.part('打开的柜子')];
  const leave = () => finger(level.showImg.toWorld({ x: 0, y: 600 }));
  // The dog is dragged before the children are found and doesn't bristle; the find counted here is
  // the children.
  act(level, ['旺财炸毛', '拖狗子点'], '看床底', 0.2, '奇怪的孩子们');
  expect([dog.child('炸毛').active, level.answerNum]).toEqual([false, 1]);
  leave();
  // The dog is now accepted as the second find, but the key is tried right after and refused.
  // After the 2.5 s the same drag opens the wardrobe.
  act(level, ['旺财炸毛', '拖狗子点'], '旺财炸毛', ['衣柜钥匙', '锁住的衣柜'], 2.5);
  expect([wardrobe.active, level.answerNum]).toEqual([false, 2]);
  act(level, ['衣柜钥匙', '锁住的衣柜'], '打开的柜子');
  expect(level.answerNum).toBe(3);
});
