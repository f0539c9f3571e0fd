/*
 * Plays levels that show a picture through several views, and checks which views open, what a tap
 * counts and how the glass behaves. A test brings its level up with `ready`, or with `play` where
 * it must dare by itself, and then mixes touches with `run`, which lets game time pass. The
 * seconds given to `run` are chosen to fall just before or after a change.
 */
import { expect, test, vi } from 'vitest';
import { game, Label, type Node, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import type { MultiViewFind } from '#script/view/kinds/MultiViewFind/MultiViewFind.ts';
import type { Level_245 } from '#script/view/levels/level245/script.ts';
import { lookWith, slide } from '#test/kinds/finds.ts';
import { finger, play, ready, run, touch } from '#test/playing.ts';

const openViews = ({ pointFather }: MultiViewFind): string[] =>
  pointFather.children.filter((v) => v.active).map((v) => v.name);
const magnifier = ({ pointFather }: MultiViewFind): Node => pointFather.child('放大镜');
/**
 * Given in the picture's own units and turned into a point of the screen on each call, so it
 * follows a picture that has moved.
 */
const bare = ({ showImg }: MultiViewFind): Vec2 => showImg.toWorld({ x: -100, y: 840 });

// ---- Views

test.each([245, 237, 227])('%i: a view opens once its prop, which does not count, has arrived', async (id) => {
  const { level } = await ready<MultiViewFind>(id);
  const button = level.btnFather.child('放大镜');
  touch(level, '放大镜');
  run(0.3);
  // At 0.3 s the prop is still on its way, so this tap opens nothing; at 0.6 s the same tap opens
  // the view.
  finger(button);
  expect(openViews(level)).toEqual(['基础']);
  run(0.3);
  finger(button);
  expect([openViews(level), level.answerNum]).toEqual([['基础', '放大镜'], 0]);
  finger(level.closeViewBtn);
  expect([openViews(level), level.closeViewBtn.active]).toEqual([['基础'], false]);
});

test('a tap finds what the open view and the plain one show, and nothing else', async () => {
  const { level } = await ready<MultiViewFind>(237);
  lookWith(level, '照相机');
  // Four touches must bring the count to 2 only, as the other two things are in neither view.
  for (const thing of ['排队的兔子', '钢丝', '托儿', '双胞胎替身']) touch(level, thing);
  expect([level.finishCountLabel.text, level.tipsNode.all(Label)[0]?.text]).toEqual([
    '2/13',
    '瞬间移动的另一半，还在吃盒饭。',
  ]);
});

test('a level without a clock never runs out of time', async () => {
  const { level, events } = await ready<MultiViewFind>(237);
  for (let i = 0; i < 3; i++) finger(bare(level));
  run(3);
  expect([level.timeDie, events]).toEqual([999, []]);
});

test.each([245, 227])('%i: the music begins 0.3 s after the player has dared', async (id) => {
  const { dare } = await play(id);
  // Forgets what was played while the level came up, so the check at 0.2 s sees only calls made
  // after `dare`.
  const music = vi.mocked(MySoundMag.instance.playBGM).mockClear();
  dare(true);
  run(0.2);
  expect(music).not.toHaveBeenCalled();
  run(0.2);
  expect(music).toHaveBeenCalledWith('sound/bgm', `level${id}`, true);
});

// ---- The glass

test('a narrow glass tells when a thing comes and goes, and a level may refuse the thing or take the tap', async () => {
  const { level } = await ready<Level_245>(245);
  lookWith(level, '放大镜');
  const [lens, tea] = [level.lens as Lens, level.part('蛙卵奶茶')];
  const log: string[] = [];
  for (const news of ['seen', 'unseen']) tea.on(news, () => log.push(news));
  slide(lens.node, tea);
  expect(Math.round(lens.hole.width * level.showImg.scale)).toBe(90);
  lens.rules.蛙卵奶茶 = () => false;
  finger(tea);
  expect([log, level.answerNum]).toEqual([['seen', 'unseen'], 0]);
  // With the rule gone, `takes` alone keeps the tap from counting. The last tap, with neither set,
  // counts, which shows that the thing was within reach.
  lens.rules = {};
  lens.takes = () => true;
  finger(tea);
  expect(level.answerNum).toBe(0);
  lens.takes = undefined;
  finger(tea);
  expect(level.answerNum).toBe(1);
});

test.each([[true, true], [false, false]])('a glass whose `scrolls` is %s, held at the edge: the picture moves: %s', async (scrolls, moves) => {
  const { level } = await ready<Level_245>(245);
  lookWith(level, '放大镜');
  const lens = level.lens as Lens;
  lens.scrolls = scrolls;
  level.viewport.zoom(0.5);
  const { touches } = game.world;
  const { x, y } = lens.node.toWorld();
  touches.down(x, y);
  // Drags left by 5 every 0.02 s to about 30 from the mask's edge. No `up` follows, so the picture
  // must stop because the glass is put away, not because the finger is lifted.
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
  const { level } = await ready<MultiViewFind>(237);
  lookWith(level, '放大镜');
  const [frame, wires] = [magnifier(level), level.part('钢丝')];
  const { x, y } = wires.toWorld();
  slide(frame, wires);
  // Rounding a tiny negative shift gives -0, which `toEqual` tells apart from 0, while `closeTo`
  // accepts both.
  expect([wires.active, Math.round(wires.toWorld().x - x), Math.round(wires.toWorld().y - y)].map(Number)).toEqual([
    1,
    expect.closeTo(0),
    expect.closeTo(0),
  ]);
  finger(level.btnFather.child('放大镜'));
  expect([frame.x, frame.y, wires.active]).toEqual([0, -270, false]);
});
