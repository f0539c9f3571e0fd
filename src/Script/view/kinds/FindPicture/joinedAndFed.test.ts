/** Finds in which things are joined, fed, rubbed and pulled: their distances, times and the roads that no walkthrough takes. */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, play, run, touch } from '#test/playing.ts';

async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.3);
  return played;
}
const shows = (level: FindPicture, ...names: string[]): boolean[] => names.map((name) => level.part(name).active);
/** The point of the screen that lies so far from a part, in the picture's own units. */
function beside(level: FindPicture, name: string, dx: number, dy = 0) {
  const { x, y } = level.part(name).toWorld();
  return { x: x + dx * level.showImg.scale, y: y + dy * level.showImg.scale };
}
function swipe(level: FindPicture, name: string, dx: number, dy: number): void {
  const { x, y } = level.part(name).toWorld();
  finger({ x, y }, { x: x + dx, y: y + dy });
}

const LEVELS = [194, 198, 201, 202, 207, 211, 214, 226, 241, 253, 270, 274];
test.each(LEVELS)('%i: when the two minutes are up, more are offered', async (id) => {
  const { level, told } = await ready(id);
  level.gameStartFlag = true;
  run(121);
  expect(told).toEqual(['open gameconfirm']);
});

test.each([
  [198, '点击搓牌', 5],
  [201, '孕妇', 5],
  [202, '敲门', 5],
  [207, '手机', 5],
  [211, 'DJ', 5],
  [211, '黛玉倒拔垂杨柳', 0],
  [214, '滚筒', 5],
  [226, '门2', 5],
  [241, '小鱼干', 5],
  [253, '盖', 0],
  [270, '挖石油', 0],
  [274, '天花板', 5],
])('%i: once the clock runs, the right tap on %s costs %i s', async (id, thing, cost) => {
  const { level } = await ready(id);
  level.gameStartFlag = true;
  touch(level, thing);
  expect(120 - level.timeDie).toBe(cost);
});

test.each([
  ['鸡爪袜', '马', '鲨鱼', -200, 300],
  ['鸡爪袜', '鲨鱼', '马', -200, 0],
  ['马', '鸡爪袜', '鲨鱼', 250, 0],
  ['马', '鲨鱼', '鸡爪袜', -200, 0],
  ['鲨鱼', '马', '鸡爪袜', -200, 200],
  ['鲨鱼', '鸡爪袜', '马', 250, 0],
])('194: %s brought to %s steps aside, and %s completes them', async (brought, partner, third, dx, dy) => {
  const { level } = await ready(194);
  touch(level, '鸡爪袜');
  const { x, y } = level.part(partner);
  touch(level, brought, partner);
  expect(level.part(brought).x).toBeCloseTo(x + dx);
  expect(level.part(brought).y).toBeCloseTo(y + dy);
  touch(level, third, brought);
  expect(shows(level, brought, partner, third, '马鲨鸡')).toEqual([false, false, false, true]);
});

test('194: a sock that was joined before it was found can still be found, and never moves', async () => {
  const { level } = await ready(194);
  const { x } = level.part('鸡爪袜');
  touch(level, '马', '鸡爪袜');
  touch(level, '鸡爪袜');
  touch(level, '鸡爪袜', '鲨鱼');
  expect([level.answerNum, level.part('鸡爪袜').x, ...shows(level, '鸡爪袜', '马鲨鸡')]).toEqual([1, x, true, false]);
  touch(level, '鲨鱼', '马');
  expect(shows(level, '马鲨鸡')).toEqual([true]);
});

test('194: a sock that came last before it was found can still be found, and the three meet only once', async () => {
  const { level } = await ready(194);
  touch(level, '马', '鲨鱼');
  touch(level, '马', '鸡爪袜');
  expect(shows(level, '马', '鸡爪袜', '马鲨鸡')).toEqual([false, true, true]);
  const { x } = level.part('马鲨鸡');
  touch(level, '鸡爪袜');
  touch(level, '鸡爪袜', level.part('马').toWorld());
  expect([level.answerNum, level.part('马鲨鸡').x]).toEqual([1, x]);
});

test.each([
  [202, '硬币', '有钱能使鬼推磨', 200],
  [202, '鬼吹灯', '鬼吹灯点', 150],
  [201, '鸡翅', '金翅大鹏', 100],
  [194, '马', '鲨鱼', 100],
])('%i: %s must come nearer to %s than %i, or it goes back', async (id, thing, to, within) => {
  const { level } = await ready(id);
  const state = () => level.showImg.children.map(({ active, x, y }) => [active, x, y]);
  const before = state();
  touch(level, thing, beside(level, to, within + 1));
  expect(state()).toEqual(before);
  touch(level, thing, beside(level, to, within - 1));
  expect(state()).not.toEqual(before);
});

test.each([
  [201, '小白龙云', [-1, 0], 300, '小白龙'],
  [202, '窗户', [0, -1], 100, '鬼鬼祟祟'],
  [207, '窗帘', [0, 1], 80, '项目奖金'],
] as const)('%i: %s is pushed %j for %i in one go', async (id, thing, [x, y], far, answer) => {
  const { level } = await ready(id);
  const seen = [far - 1, far - 1, far + 1].flatMap((way) => {
    swipe(level, thing, x * way, y * way);
    run(0.6);
    return shows(level, answer);
  });
  expect(seen).toEqual([false, false, true]);
});

test('198: the ace comes 3.4 s after the third rub, whatever is tapped meanwhile', async () => {
  const { level, heard } = await ready(198);
  for (let i = 0; i < 5; i++) touch(level, '点击搓牌');
  run(3.2);
  expect(shows(level, '点击搓牌', '特异功能搓牌')).toEqual([true, false]);
  run(0.4);
  expect([...shows(level, '点击搓牌', '特异功能搓牌'), heard]).toEqual([false, true, ['牌王登场']]);
});

test('201: hasty taps each bring a pang, and the child is born once', async () => {
  const { level, heard } = await ready(201);
  for (let i = 0; i < 4; i++) touch(level, '孕妇');
  run(3.5);
  touch(level, '孕妇');
  expect(heard).toEqual([...Array(4).fill('点击第一下'), '哪吒出生']);
  expect([level.part('孕妇').scale, ...shows(level, '哪吒')]).toEqual([1, true]);
});

test('202: the screen is locked while the charm is drawn', async () => {
  const { level } = await ready(202);
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (on: boolean) => locks.push(on));
  touch(level, '笔', '鬼画符');
  run(4.4);
  expect([locks, shows(level, 'fu', '鬼画符')]).toEqual([[true], [true, false]]);
  run(0.2);
  expect([locks, shows(level, 'fu', '鬼画符')]).toEqual([
    [true, false],
    [false, true],
  ]);
});

test('211: misses are free while she pulls, and the fifth pull brings the tree down', async () => {
  const { level, heard } = await ready(211);
  const missed = (): number => {
    const before = level.timeDie;
    finger(beside(level, '空调外机', 100, 360));
    return Math.floor((before - level.timeDie) / 5);
  };
  touch(level, '黛玉倒拔垂杨柳');
  run(3);
  expect(missed()).toBe(0);
  run(0.3);
  expect(missed()).toBe(1);
  heard.length = 0;
  for (let i = 0; i < 4; i++) touch(level, '黛玉倒拔垂杨柳');
  run(3.1);
  expect(heard).toEqual(['嘿', '哈啊', '嘿', '哈啊', '拔树', '好活', '掌声', '掌声', '叫好']);
  expect(level.timeDie).toBeGreaterThan(105);
});
