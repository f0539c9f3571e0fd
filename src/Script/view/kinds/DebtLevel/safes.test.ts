/*
 * Plays the debt levels 248, 251, 252, 263 and 276 through touches and checks what they show,
 * count and say. `begin` starts a level, `act` performs taps and drags and lets time pass after
 * each, while `press` and `putAway` touch without moving the clock. Further time passes through
 * `run`, so a deadline is tested from both sides: nothing just before it, `restart` just after.
 * Steps build on the state left by earlier ones, so their order matters.
 */
import { expect, test } from 'vitest';
import { Label, type Node, Skeleton } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { play, run, touch } from '#test/playing.ts';

type Step = string | readonly [thing: string, on: string];
function act(level: DebtLevel, ...steps: Step[]): void {
  for (const step of steps) {
    // `flat` makes a list of either form: a bare name leaves `way` empty and waits 0.1 s, a pair
    // leaves its target there and waits 1.2 s.
    const [thing, ...way] = [step].flat();
    touch(level, thing as string, ...way);
    run(way.length ? 1.2 : 0.1);
  }
}
async function begin(id: number) {
  const played = await play<DebtLevel>(id);
  run(1.1);
  return played;
}
/**
 * Names are looked up below `keys`, so a spread '4937' presses four keys one after another.
 */
function press(level: DebtLevel, keys: Node, ...names: string[]): void {
  for (const name of names) touch(level, keys.child(name));
}
/**
 * Closes the document that is being read; the steps after it need the picture uncovered.
 */
const putAway = (level: DebtLevel): void => touch(level, { x: 375, y: 667 });

test('the safe opens to its code only, and only once the note shows', async () => {
  const { level } = await begin(248);
  const [overlay, keys] = [level.node.child('打卡机'), level.node.child('打卡机/打卡机按键')];
  const display = keys.child('文本').need(Label);
  // Returns the display and whether the savings show, both read right after the last key.
  const tries = (...names: string[]) => {
    press(level, keys, ...names);
    return [display.text, level.part('私房钱').active];
  };
  act(level, ['锤子', '墙壁'], '保险柜');
  expect(tries(...'49371', 'shang')).toEqual(['4937', false]);
  // The display held 4937, the right code, but the flower pot is still whole, so `ok` merely
  // clears it.
  expect(tries('ok')).toEqual(['', false]);
  // The 1 is not typed while the failure message stands; half a second later keys count again.
  expect(tries('指纹', '1')).toEqual(['验证失败', false]);
  run(0.5);
  expect(tries('7', 'esc', '4', '9')).toEqual(['49', false]);
  touch(level, { x: 375, y: 60 });
  expect(overlay.active).toBe(false);
  act(level, ['锤子', '花盆'], '保险柜');
  // The 49 typed before the overlay was closed is still there, so a 3 makes 493.
  expect(tries('3')).toEqual(['493', false]);
  expect(tries('ok')).toEqual(['', false]);
  expect(tries(...'4937', 'ok')[1]).toBe(true);
  expect([overlay.active, level.part('保险柜').active, level.answerNum]).toEqual([false, false, 0]);
});

// Who only takes what lies open loses: the closing line, and so many seconds later the restart.
const open: [id: number, restartsAfter: number | null, collected: number, steps: Step[]][] = [
  [248, 2, 107000, ['电脑', '金饭碗', '跑车钥匙', '贵族狗', '龙虾泡面', '名牌补丁', '头等舱机票', '高尔夫拖把', '抽屉1', '结婚戒指', '陈年欠条']],
  [252, null, 57100, ['青花瓷花瓶', '金戒指', '文玩核桃', '告密鹦鹉', '蛐蛐别墅', '胎教钢琴课', '饭费账单', '厕所门', '翡翠马桶',
    ['锤子', '男人'], '金牙', ['锤子', '砸地板点'], '塑料防水层']],
  [263, null, 69500, ['小灵通', '保健床垫', '驻颜燕窝', '貂皮抹布', '巨婴奶瓶', '退休金卡', '帝王蟹', '柜门', '房产证', '抽屉', '玉镯子',
    ['锤子', '砸地板点'], '发明专利']],
  [276, null, 64001, ['名画', '金表', '风水金蟾', '游艇模型', '跑路行李', '哭穷眼药水', '期权证书', '迟到罚单', '书', '茶饼', '兔首', '兔首']],
]; // biome-ignore format: a table

test.each(open)('%i counts up, and is lost without its safe', async (id, restartsAfter, collected, steps) => {
  const { level, heard } = await begin(id);
  expect(level.moneyLabel.text).toBe('0');
  act(level, ...steps);
  expect(level.answerNum).toBe(10);
  run(level.lengthOf(heard.at(-1)));
  expect(level.moneyLabel.text).toBe(`${collected}`);
  // The losing line is either one `str` or the first of `strs`, written as speaker|words, of which
  // the words are heard.
  const { str, strs } = level.priceDataMap.失败 ?? {};
  expect(heard).toContain(str ?? strs?.[0]?.split('|')[1]);
  // Without a fixed delay the restart waits for the length of the losing line. For 248 the delay
  // is 2 s: silence at 1.7 s, `restart` by 2.1 s.
  run((restartsAfter ?? level.lengthOf(str)) - 0.3);
  expect(heard).not.toContain('restart');
  run(0.4);
  expect(heard).toContain('restart');
});

test('248: one drawer shuts the other, and a smashed computer is no find', async () => {
  const { level } = await begin(248);
  act(level, '抽屉1', '抽屉2');
  expect([level.part('结婚戒指').active, level.part('抽屉1').child('开').active]).toEqual([false, false]);
  act(level, '抽屉1', ['锤子', '电脑']);
  expect([level.part('结婚戒指').active, level.part('抽屉2').child('开').active]).toEqual([true, false]);
  // Asked directly, the level refuses the smashed computer as an answer.
  expect(level.OnAnswer(level.part('电脑'))).toBe(false);
});

test('252: a vase that was taken whole still gives up the note, and stray scissors go back into the drawer', async () => {
  const { level } = await begin(252);
  act(level, '青花瓷花瓶', ['锤子', '砸花瓶点'], '抽屉', ['剪刀', '女人']);
  // The clue is still the vase: neither smashing it nor the misplaced scissors counted as a newer
  // find.
  expect([level.clue.name, level.part('纸条').active, level.part('剪刀').active]).toEqual(['青花瓷花瓶', true, false]);
  act(level, '抽屉', ['剪刀', '补丁'], '抽屉', ['锤子', '男人']);
  expect([level.part('私房钱').active, level.part('抽屉').child('开').active]).toEqual([true, false]);
  expect(level.part('男人').need(Skeleton).animation).toBe('da2');
});

test('276: the safe is deaf while the painting hangs', async () => {
  const { level } = await begin(276);
  act(level, '保险柜');
  // The tap meant for the safe finds the painting instead, and the keypad stays closed.
  expect([level.clue.name, level.node.child('打卡机').active]).toEqual(['名画', false]);
});

// ---- Overtime

function unlockPhone(level: DebtLevel): void {
  act(level, '假新闻');
  putAway(level);
  act(level, ['电视机', '老板头'], '手机');
  press(level, level.node.child('聊天界面/手机锁着/按键'), ...'6284');
}

test('251: the phone stays locked until the news has been seen and the set pushed aside', async () => {
  const { level } = await begin(251);
  const locked = level.node.child('聊天界面/手机锁着');
  const prompt = () => locked.child('提示').children.findIndex(({ active }) => active);
  act(level, ['电视机', '老板头'], '手机');
  // The first two rounds press 6, 2, 8 and 4, the digits that `unlockPhone` uses, yet the phone
  // stays locked because the news was not tapped. Each round leaves another prompt showing.
  const prompts = [['6'], ['紧急情况', '2', '8', '4'], ['6', '取消']].map((keys) => {
    press(level, locked.child('按键'), ...keys);
    return prompt();
  });
  expect([prompts, locked.active, level.part('密码').active]).toEqual([[2, 1, 0], true, false]);
});

test.each([
  [10, true],
  [2, false],
])('251: with %i finds to make, whether the boss comes back from his date is %s', async (answerCount, returns) => {
  const { level, heard } = await begin(251);
  // Set before `unlockPhone`, so that the finds made there are measured against it.
  level.answerCount = answerCount;
  unlockPhone(level);
  run(5.2);
  expect([heard.includes('欸嘿，我又回来啦！'), heard.includes('restart')]).toEqual([returns, !returns]);
});

test('251 is lost without a word by whoever hires the fish and leaves the phone locked', async () => {
  const { level, heard, told } = await begin(251);
  for (const paper of [['假新闻'], ['抽屉', '辞职报告'], ['手指骨折诊断书'], ['眼圈发黑诊断书']]) {
    act(level, ...paper);
    putAway(level);
  }
  act(level, '简历');
  touch(level, level.node.child('简历界面/简历列表/鱼/录用'));
  act(level, ['画饼', '员工1'], ['锤子', '地砖'], 'AI智能', '天选打工人', '关电闸');
  run(3);
  act(level, '拔电源');
  expect([level.answerNum, level.moneyLabel.text]).toEqual([10, '36 h']);
  // The restart is due when the last clue's own line ends, with no losing line in between.
  run(level.lengthOf(level.clue.str) - 0.3);
  expect(told).toEqual([]);
  run(0.4);
  expect(heard.slice(-2)).toEqual([level.clue.str, 'restart']);
});

test("251: five taps take five hours, and the worker's diagnosis waits for a document that is being read", async () => {
  const { level } = await begin(251);
  act(level, ...Array(6).fill('天选打工人'), '眼圈发黑诊断书');
  expect(level.moneyLabel.text).toBe('115 h');
  // Six taps were made, but the label stops at 5.
  expect(level.answerFather?.children[0]?.child('priceLabel').need(Label).text).toBe('5');
  run(2);
  // The name is read after each closing: first the document that was open, then the diagnosis that
  // had to wait behind it.
  const found = [0, 1].map(() => {
    putAway(level);
    return level.clue.name;
  });
  expect(found).toEqual(['眼圈发黑诊断书', '手指骨折诊断书']);
});
