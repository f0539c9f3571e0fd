import { expect, test, vi } from 'vitest';
import { game, Label, type Node, type Vec2 } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import type { MultiViewFind } from '#script/view/kinds/MultiViewFind/MultiViewFind.ts';
import type { Level_227 } from '#script/view/levels/level227/script.ts';
import type { Level_245 } from '#script/view/levels/level245/script.ts';
import type { Level_255 } from '#script/view/levels/level255/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

const openViews = ({ pointFather }: MultiViewFind): string[] =>
  pointFather.children.filter((v) => v.active).map((v) => v.name);
const magnifier = ({ pointFather }: MultiViewFind): Node => pointFather.child('放大镜');
const bare = ({ showImg }: MultiViewFind): Vec2 => showImg.toWorld({ x: -100, y: 840 });

async function withProp<L extends MultiViewFind>(id: number, prop: string) {
  const played = await play<L>(id);
  run(0.3);
  touch(played.level, prop);
  run(0.6);
  finger(played.level.btnFather.child(prop));
  return played;
}
/** Drags a magnifier by its middle, in small steps. */
function slide(glass: Node, to: Node): void {
  const [a, b] = [glass.toWorld(), to.toWorld()];
  finger(
    a,
    ...Array.from({ length: 40 }, (_, i) => ({
      x: a.x + ((b.x - a.x) * (i + 1)) / 40,
      y: a.y + ((b.y - a.y) * (i + 1)) / 40,
    })),
  );
}

// ---- Views

test.each([245, 237, 227])('%i: a view opens once its prop, which does not count, has arrived', async (id) => {
  const { level } = await play<MultiViewFind>(id);
  run(0.3);
  const button = level.btnFather.child('放大镜');
  touch(level, '放大镜');
  run(0.3);
  finger(button);
  expect(openViews(level)).toEqual(['基础']);
  run(0.3);
  finger(button);
  expect([openViews(level), level.answerNum]).toEqual([['基础', '放大镜'], 0]);
  finger(level.closeViewBtn);
  expect([openViews(level), level.closeViewBtn.active]).toEqual([['基础'], false]);
});

test('a tap finds what the open view and the plain one show, and nothing else', async () => {
  const { level } = await withProp<MultiViewFind>(237, '照相机');
  for (const thing of ['排队的兔子', '钢丝', '托儿', '双胞胎替身']) touch(level, thing);
  expect([level.finishCountLabel.text, level.tipsNode.all(Label)[0]?.text]).toEqual([
    '2/13',
    '瞬间移动的另一半，还在吃盒饭。',
  ]);
});

test('a level without a clock never runs out of time', async () => {
  const { level, told } = await play<MultiViewFind>(237);
  for (let i = 0; i < 3; i++) finger(bare(level));
  run(3);
  expect([level.timeDie, told]).toEqual([999, []]);
});

test('245: the bugs stay in the bag through every view until it is opened', async () => {
  const { level } = await withProp<Level_245>(245, '镜子');
  const bugs = level.part('一堆恶心的虫子');
  finger(level.closeViewBtn);
  touch(level, '书包');
  run(0.4);
  expect(bugs.active).toBe(false);
  run(0.2);
  expect(bugs.active).toBe(true);
});

test.each([245, 227])('%i: the music begins 0.3 s after the player has dared', async (id) => {
  const { dare } = await play(id);
  const music = vi.mocked(MySoundMag.instance.playBGM).mockClear();
  dare(true);
  run(0.2);
  expect(music).not.toHaveBeenCalled();
  run(0.2);
  expect(music).toHaveBeenCalledWith('sound/bgm', `level${id}`, true);
});

// ---- The glass

test('a narrow glass tells when a thing comes and goes, and a level may refuse the thing or take the tap', async () => {
  const { level } = await withProp<Level_245>(245, '放大镜');
  const [lens, tea] = [level.lens as Lens, level.part('蛙卵奶茶')];
  const told: string[] = [];
  for (const news of ['seen', 'unseen']) tea.on(news, () => told.push(news));
  slide(lens.node, tea);
  expect(Math.round(lens.hole.width * level.showImg.scale)).toBe(90);
  lens.rules.蛙卵奶茶 = () => false;
  finger(tea);
  expect([told, level.answerNum]).toEqual([['seen', 'unseen'], 0]);
  lens.rules = {};
  lens.takes = () => true;
  finger(tea);
  expect(level.answerNum).toBe(0);
  lens.takes = undefined;
  finger(tea);
  expect(level.answerNum).toBe(1);
});

test.each([[true, true], [false, false]])('a glass whose `scrolls` is %s, held at the edge: the picture moves: %s', async (scrolls, moves) => {
  const { level } = await withProp<Level_245>(245, '放大镜');
  const lens = level.lens as Lens;
  lens.scrolls = scrolls;
  level.viewport.zoom(0.5);
  const { touches } = game.world;
  const { x, y } = lens.node.toWorld();
  touches.down(x, y);
  for (let at = x; at > level.showMask.worldBox().x + 30; at -= 5) {
    touches.move(at, y);
    run(0.02);
  }
  run(0.1);
  const reached = level.showImg.x;
  level.ChangeCheckNode(0); // putting the glass away ends it
  run(0.1);
  expect([reached > 0, level.showImg.x]).toEqual([moves, reached]);
}); // biome-ignore format: a table

// ---- The frame

test('the frame moves over a picture that stays in line, and is brought out at the same place each time', async () => {
  const { level } = await withProp<MultiViewFind>(237, '放大镜');
  const [frame, wires] = [magnifier(level), level.part('钢丝')];
  const { x, y } = wires.toWorld();
  slide(frame, wires);
  expect([wires.active, Math.round(wires.toWorld().x - x), Math.round(wires.toWorld().y - y)].map(Number)).toEqual([
    1,
    expect.closeTo(0),
    expect.closeTo(0),
  ]);
  finger(level.btnFather.child('放大镜'));
  expect([frame.x, frame.y, wires.active]).toEqual([0, -270, false]);
});

test('227: under the frame a thing gives way to its partner, and a tap on it is neither find nor miss', async () => {
  const { level } = await withProp<Level_227>(227, '放大镜');
  const seal = level.part('封条');
  slide(magnifier(level), seal);
  const before = level.timeDie;
  finger(seal);
  finger(seal);
  expect([level.answerNum, level.part('符').child('Circle').active, seal.child('Circle').scale]).toEqual([1, true, 0]);
  expect(before - level.timeDie).toBeLessThan(5);
  finger(bare(level));
  expect(before - level.timeDie).toBeGreaterThanOrEqual(5);
});

test('227: a video buys the first hint that is still needed, and the found magnifier needs none', async () => {
  const { level } = await play<Level_227>(227);
  run(0.3);
  const hint = (): string => {
    finger(level.vvsBtn);
    finger(level.daAnCloseBtn);
    return level.daAnLabel.text;
  };
  expect(hint()).toContain('娃娃堆');
  touch(level, '放大镜');
  expect([hint(), hint()]).toEqual(Array(2).fill('点左下角出货口上的封条。'));
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementationOnce((_, fail) => fail());
  finger(level.vvsBtn);
  expect([toast.mock.calls[0]?.[0], level.daAnLabel.node.shown]).toEqual(['视频拉取失败', false]);
});

// ---- Remarks without views

test.each([['柜门', '有血迹的奖杯', 0.5], ['手机', '加班短信', 0.25]])('255: %s costs a miss and uncovers %s after %f s', async (button, answer, after) => {
  const { level } = await play<Level_255>(255);
  run(0.3);
  touch(level, '催工花圈');
  touch(level, button);
  run(after - 0.1);
  expect([level.part(answer).active, level.timeDie <= 994]).toEqual([false, true]);
  run(0.15);
  touch(level, answer);
  expect([level.answerNum, level.tipsNode.active]).toEqual([2, true]);
}); // biome-ignore format: a table
