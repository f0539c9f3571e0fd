/*
 * Plays levels 242, 243, 244 and 272, first for the rules they share and then for the props,
 * people and timing of each, and last for the magnifying glass of 272. Touches go in at places or
 * named parts, run moves the game clock on, and the checks read the bar, the debt, the lines heard
 * and what is visible. Many waits stop just before and just after a moment, so changing a duration
 * in a level means changing them here.
 */
import { expect, test, vi } from 'vitest';
import { game, Label, type Vec2 } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { DebtLevelData } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { play, run, touch } from '#test/playing.ts';

const WON = 'open gamesucess';
/** The names and prices in the bar. */
const bar = ({ answerFather, answerNum }: DebtLevel): string[] =>
  (answerFather?.children ?? [])
    .slice(0, answerNum)
    .map((slot) => ['nameLabel', 'priceLabel'].map((name) => slot.child(name).need(Label).text).join(' '));
/** The middle of the magnifying glass. */
const glass = ({ lens }: DebtLevel): Vec2 => (lens as Lens).node.toWorld();
/** A place with nothing to be found. */
const bare = { x: 300, y: 1040 };

// ---- What they share

type Step = string | readonly [thing: string, on: string];
/**
 * The third column is the number of bubbles on show during the closing line: with 0 it is only
 * heard. A null in the second column makes the restart wait for the length of that line.
 */
const cheap: [id: number, restartsAfter: number | null, bubbles: number, steps: Step[]][] = [
  [242, 3, 0, ['拳击手套', '丝袜1', '丝袜2', '番茄酱', 'X光片', '租的拐杖', '轮滑鞋', '群演证', '碰瓷秘籍', '舞王奖杯']],
  [243, 2.5, 0, ['新款包包', '丝袜1', '丝袜2', '男士钱包', '纹身贴', '粉丝灯牌', '增高鞋垫', '实习工牌', '催收小抄', '闺女书包']],
  [244, 4.8, 1, ['雄黄酒', '蛇蜕', '唢呐', '情书', '假发', '素鸡腿', '功德码', '紫金钵火锅', '蓝牙木鱼', '植发年卡']],
  [272, null, 1, ['收费纸巾', '餐前花生', '掺水啤酒', '天价菜单', '回收竹签', ['抹布', '坑人烧烤'], '坑人烧烤',
    ['抹布', '没洗过的锅'], '没洗过的锅', '缺斤少两', '缺斤少两', '音响', '头皮屑', '自送锦旗']],
]; // biome-ignore format: a table

test.each(cheap)('%i is lost with cheap finds: the last word, then anew', async (id, restartsAfter, bubbles, steps) => {
  const { level, heard } = await play<DebtLevel>(id);
  run(1);
  for (const step of steps) {
    const [thing, ...way] = [step].flat();
    touch(level, thing as string, ...way);
    run(way.length ? 1.5 : 0.1);
  }
  expect([level.answerNum, level.needMoney > 0]).toEqual([10, true]);
  const line = heard.at(-1) as string;
  const closing = level.priceDataMap.失败?.str;
  // The last tap has had 0.1 s already, so this stops 0.1 s before its line ends, and the next run
  // 0.1 s after.
  run(level.lengthOf(line) - 0.2);
  expect(heard.at(-1)).toBe(line);
  run(0.2);
  expect([heard.at(-1), level.speeches.children.length]).toEqual([closing, bubbles]);
  // For 242, with its 3 s, this comes to 2.9 s after the closing line began, and the last run to
  // 3.1 s.
  run((restartsAfter ?? level.lengthOf(closing)) - 0.2);
  expect(heard).not.toContain('restart');
  run(0.2);
  expect(heard.at(-1)).toBe('restart');
  expect(heard).not.toContain(WON);
});

test.each([
  [242, 'priceData', { name: '私房钱', price: 30000, sayGuyName: '赖哥' }],
  [272, 'itemData', { name: '点击小美1', sayGuyName: '小美' }],
] as const)('%i reads %s and the true lengths of its lines from a file of its bundle', async (id, list, entry) => {
  const { level } = await play<DebtLevel>(id);
  const file = game.assets.get(`level${id}`)?.json<DebtLevelData>('json/levelData');
  expect(Object.keys(file ?? {})).toEqual([list, 'soundTime']);
  expect(file?.[list]).toContainEqual(expect.objectContaining(entry));
  const line = level.priceDataMap[entry.name]?.str ?? '';
  // The stored length must match what the voice itself reports for this line.
  expect(file?.soundTime?.[line]).toBe(level.voice.seconds(line));
});

test('the last find wins as soon as nothing is owed, though the label still counts', async () => {
  const { level, heard } = await play<DebtLevel>(242);
  Object.assign(level, { answerCount: 2 });
  // The first find must not end the level even if it pays a good part of this; the second brings
  // the debt down to nothing and wins.
  level.needMoney = 12000;
  touch(level, '番茄酱');
  expect(heard).not.toContain(WON);
  touch(level, '舞王奖杯');
  run(5);
  expect(heard.at(-1)).toBe(WON);
});

test('what nobody can price is no find', async () => {
  const { level, heard } = await play<DebtLevel>(242);
  // The complaint is expected, so it is silenced and only counted.
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const sauce = level.part('番茄酱');
  sauce.name = '果酱';
  touch(level, '果酱');
  expect([level.answerNum, sauce.child('Circle').active, heard, complaint.mock.calls.length]).toEqual([
    0,
    false,
    [],
    1,
  ]);
});

test('whoever catches a prop on its way home does not change where that is', async () => {
  const { level } = await play<DebtLevel>(242);
  const hammer = level.part('锤子');
  const home = { x: hammer.x, y: hammer.y };
  touch(level, '锤子', bare);
  run(0.12);
  expect(hammer.x).not.toBeCloseTo(home.x);
  // The second drop happens elsewhere, so a home wrongly taken from the place of the catch would
  // show in the final position.
  touch(level, '锤子', { x: 300, y: 900 });
  run(0.4);
  expect([hammer.x, hammer.y]).toEqual([home.x, home.y]);
});

test('one bubble at a time, or none; the line is heard in any case', async () => {
  for (const bubbles of [true, false]) {
    GlobalData.gmConfig.isOpenHQTalk = bubbles;
    const { level, heard } = await play<DebtLevel>(242);
    touch(level, '老实人');
    touch(level, '大嫂');
    expect([heard, level.speeches.children.length]).toEqual([['我真没钱！', '别碰我！你个臭流氓！'], Number(bubbles)]);
    expect(level.answerNum).toBe(0);
  }
  GlobalData.gmConfig.isOpenHQTalk = true;
});

// ---- 242, 243

test.each([
  [242, '丝袜1', '丝袜2', ['袜子 1000', '袜子2 6000']],
  [243, '丝袜2', '丝袜1', ['袜子 3000', '没洗的袜子 9000']],
] as const)('%i: the first stocking is worth less than the pair, whichever it is', async (id, first, second, told) => {
  const { level } = await play<DebtLevel>(id);
  touch(level, first);
  touch(level, second);
  // The rows start with different stockings, yet the dearer price comes second in both: 1000 then
  // 6000 in 242, 3000 then 9000 in 243. The price therefore hangs on the order of the finds, not
  // on the part touched.
  expect(bar(level)).toEqual(told);
});

test('242: only one stocking is needed for the tea', async () => {
  const { level } = await play<DebtLevel>(242);
  touch(level, '丝袜1', 'ad钙');
  // The tea is made already, so this stocking is not used up. It can still be found afterwards, at
  // the price of a first one.
  touch(level, '丝袜2', '奶茶');
  run(0.4);
  touch(level, '奶茶');
  touch(level, '丝袜2');
  expect(bar(level)).toEqual(['奶茶 12000', '袜子 1000']);
});

test('243: the hammer hits the tile and the head once each, and the head is dear', async () => {
  const { level } = await play<DebtLevel>(243);
  const owes = level.needMoney;
  for (const target of ['地砖', '大哥头', '大哥头']) {
    touch(level, '锤子', target);
    // The hammer takes no touches until its strike is over; a shorter wait could lose the next
    // drop.
    run(1.2);
  }
  // The second blow on the head adds nothing, because a strike without `again` is remembered as
  // done. One blow alone makes the debt grow by 10000.
  expect([level.needMoney - owes, level.moneyLabel.text, level.part('金卡').shown]).toEqual([
    10000,
    `${owes + 10000}`,
    true,
  ]);
});

test('242: the hammer is heard at the drop, and the wall is open 0.6 s later', async () => {
  const { level, heard } = await play<DebtLevel>(242);
  const shown = () => ['锤子', '补墙缝', '私房钱'].map((name) => level.part(name).active);
  touch(level, '锤子', '补墙缝');
  expect([heard, level.part('锤子').x - level.part('补墙缝').x]).toEqual([['砸墙'], 50]);
  // The swing lasts 0.6 s: at 0.5 s the wall is whole, at 0.65 s the hammer and the crack are gone
  // and the money shows.
  run(0.5);
  expect(shown()).toEqual([true, true, false]);
  run(0.15);
  expect(shown()).toEqual([false, false, true]);
});

test('243: the drawer stays shut once the chain is out', async () => {
  const { level } = await play<DebtLevel>(243);
  // Each tap is followed by a look at the open drawer: the first opens it, taking the chain shuts
  // it, and the third tap leaves it shut.
  const open = ['抽屉', '男士金项链', '抽屉'].map((name) => {
    touch(level, name);
    return level.part('抽屉').child('开').active;
  });
  expect([open, bar(level)]).toEqual([[true, false, false], ['男士金项链 12000']]);
});

test('243: behind the curtain is nobody, until he gets his wallet back', async () => {
  const { level } = await play<DebtLevel>(243);
  const window = level.part('窗户');
  const open = () => window.child('帘/开').active;
  touch(level, '窗户');
  expect(open()).toBe(true);
  run(1.6);
  expect(open()).toBe(false);
  // This opens the curtain for its short look, which would end by itself. The wallet arrives
  // meanwhile, and that earlier closing must not shut the curtain on him.
  touch(level, '窗户'); // just before he is called
  touch(level, '男士钱包', '窗户');
  run(2);
  expect([open(), level.part('大哥的馈赠').scale]).toEqual([true, 1]);
  touch(level, '大哥的馈赠');
  touch(level, '窗户');
  run(2);
  // Another tap on the window neither closes it nor brings the gift out again.
  expect([bar(level), open()]).toEqual([['大哥的馈赠 20000'], true]);
});

// ---- 244

test('244: what was taken out of the cabinet does not come back', async () => {
  const { level } = await play<DebtLevel>(244);
  const inside = () => ['千年灵芝', '聊斋'].map((name) => level.part(name).active);
  const seen = [inside()];
  touch(level, '柜子');
  seen.push(inside());
  touch(level, '千年灵芝');
  for (let i = 0; i < 2; i++) {
    touch(level, '柜子');
    seen.push(inside());
  }
  // In turn: shut, opened with both things inside, shut by a tap after the 灵芝 was taken, and
  // opened again with only 聊斋 left.
  expect(seen).toEqual([[false, false], [true, true], [false, false], [false, true]]); // biome-ignore format: a table
});

// A touch may stray 10 px and still be a tap; from 11 px on it is a drag, and the cabinet stays
// shut.
test.each([[10, true], [11, false]])('244: a touch that ends %i px from its start opens the cabinet: %s', async (way, opens) => {
  const { level } = await play<DebtLevel>(244);
  const { x, y } = level.part('柜子').toWorld();
  touch(level, { x, y }, { x, y: y + way });
  expect(level.part('聊斋').active).toBe(opens);
}); // biome-ignore format: a table

test('244: the sister speaks and can be found 4.1 s after the horn begins', async () => {
  const { level, heard } = await play<DebtLevel>(244);
  run(1);
  touch(level, '唢呐', '许仙');
  run(4);
  // At 4 s she cannot be found yet, so this tap changes nothing; 4.15 s is just past her cue.
  touch(level, '小青');
  expect(heard.at(-1)).toBe('喇叭');
  run(0.15);
  expect(heard.at(-1)).toBe('姐姐，俺替你去');
  touch(level, '小青');
  expect([bar(level), level.part('窗户').child('小青').active]).toEqual([['小青 20000'], false]);
});

test('244: the chat is found by closing it', async () => {
  const { level } = await play<DebtLevel>(244);
  touch(level, '柜子');
  touch(level, '聊斋', '手机');
  run(0.5);
  // Opening the chat is not the find. It counts only when the tap below closes it.
  expect([level.answerNum, level.showMask.child('手机群聊').active]).toEqual([0, true]);
  touch(level, level.showMask.child('手机群聊'));
  expect(bar(level)).toEqual(['手机群聊 20000']);
});

// ---- 272

test.each([
  [
    ['大壮', '小美', '大壮'],
    ['十串肉要八千八？', '对呀，这羊是镀金的吗？', '十串肉要八千八？'],
  ],
  [
    ['小美', '大壮'],
    ['亲爱的，账单是不是多打了个零？', '不，是他多长了个胆！'],
  ],
])('272: %o: who is asked first begins', async (asked, said) => {
  const { level, heard } = await play<DebtLevel>(272);
  for (const guest of asked) touch(level, guest);
  // The same guest may ask or answer. 大壮 going first puts the question, 小美 replies, and his third
  // turn starts the talk over; with 小美 first, she asks and he replies.
  expect(heard).toEqual(said);
});

test('272: it snows only while the cook dances, and he dances until somebody speaks or looks closely', async () => {
  const { level } = await play<DebtLevel>(272);
  const snow = level.part('头皮屑');
  const stops = [() => touch(level, '小美'), () => touch(level, '掺水啤酒'), () => look(level, '老板')];
  for (const stop of stops) {
    touch(level, '音响');
    // The second tap must not switch the dance off; only the stops listed above end it.
    touch(level, '音响');
    expect(snow.active).toBe(true);
    stop();
    expect(snow.active).toBe(false);
  }
  look(level, '没洗过的锅');
  touch(level, '音响');
  touch(level, '头皮屑');
  touch(level, '音响');
  // Once the snow has been found, the music no longer brings it back.
  expect([bar(level), snow.active]).toEqual([['掺水啤酒 700', '头皮屑 1300'], false]);
});

test('272: what is not wiped yet is neither a find nor a miss; the 200th costly miss ends the unseen clock', async () => {
  const { level, told } = await play<DebtLevel>(272);
  const nothing = level.showImg.toWorld({ x: -600, y: -130 });
  touch(level, '坑人烧烤');
  touch(level, '没洗过的锅');
  run(3);
  // With the 199 misses here, the two taps above would reach 200 and end the game inside the loop
  // if unwiped things counted as misses.
  for (let i = 0; i < 199; i++) touch(level, nothing);
  expect([level.answerNum, level.timeDie, told]).toEqual([0, 4, []]);
  touch(level, nothing);
  expect(told).toEqual(['open gameconfirm']);
});

test('272: the scale is looked at, and then found', async () => {
  const { level } = await play<DebtLevel>(272);
  const counts = [1, 2, 3].map(() => {
    touch(level, '缺斤少两');
    return level.answerNum;
  });
  // The first tap only looks, the second finds, and the third finds nothing more.
  expect(counts).toEqual([0, 1, 1]);
});

// ---- The glass

/** How far the hole is from the middle of the glass, on the screen. */
const gap = (level: DebtLevel): number => {
  const [a, b] = [glass(level), level.part('放大镜').toWorld()];
  return Math.round(Math.hypot(a.x - b.x, a.y - b.y));
};

/** Holds the glass over something, in many small steps. */
function look(level: DebtLevel, thing: string): void {
  const [from, to] = [glass(level), level.part(thing).toWorld()];
  const step = (i: number): Vec2 => ({
    x: from.x + ((to.x - from.x) * i) / 20,
    y: from.y + ((to.y - from.y) * i) / 20,
  });
  // The finger starts on the glass itself and drags it in 20 equal steps, the last one exactly on
  // the thing.
  touch(level, from, ...Array.from({ length: 20 }, (_, i) => step(i + 1)));
}

test('the glass shows what lies under it, however the picture is moved and zoomed', async () => {
  const { level } = await play<DebtLevel>(272);
  await run(0.5);
  const [hole, oil] = [level.part('放大镜'), level.part('地沟油')];
  // The width on the screen is the hole's own width times the scale of the picture. It must stay
  // 126 when the picture is zoomed, so the hole has to shrink as the picture grows.
  const wide = (): number => Math.round(hole.width * level.showImg.scale);
  expect([gap(level), wide(), oil.active]).toEqual([0, 126, false]);
  game.world.touches.wheel(375, 700, -1);
  expect([gap(level), wide()]).toEqual([0, 126]);
  look(level, '地沟油');
  expect([gap(level), oil.active]).toEqual([0, true]);
});

// The glass forgives more than the picture does: a touch that strays 14 still finds what lies
// under it, 15 only moves the glass.
test.each([[14, 1], [15, 0]])('a touch on the glass that has come %i far finds %i', async (way, found) => {
  const { level } = await play<DebtLevel>(272);
  look(level, '地沟油');
  const { x, y } = glass(level);
  touch(level, { x, y }, { x: x + way, y });
  expect(level.answerNum).toBe(found);
}); // biome-ignore format: a table

test('near the edge the glass moves a zoomed picture on, but never leaves it', async () => {
  const { level } = await play<DebtLevel>(272);
  // Zooming in leaves parts of the picture beyond the screen, so there is something for the glass
  // to move on to.
  level.viewport.zoom(0.4);
  const { touches } = game.world;
  const from = glass(level);
  touches.down(from.x, from.y);
  for (let x = from.x; x > 45; x -= 10) {
    touches.move(x, from.y);
    run(0.02);
  }
  const before = level.showImg.x;
  // The finger rests near the left edge now, and time alone has to push the picture to the right,
  // with hole and glass still together.
  run(0.1);
  expect([level.showImg.x > before, gap(level)]).toEqual([true, 0]);
  const at = glass(level);
  // The finger goes on to the very edge, but the glass stays where it was.
  touches.move(0, from.y);
  run(0.02);
  expect(glass(level)).toEqual(at);
  touches.up(0, from.y);
  const still = level.showImg.x;
  // After the release the picture must not drift any further.
  run(0.1);
  expect(level.showImg.x).toBe(still);
});
