/*
 * Plays small scenes with a simulated finger and checks two kinds of lens: the one that lies in
 * the scene itself and the one that is opened over it and moved by a pad. The tests start a
 * prefab, act on it, and compare positions, mask widths and what was found. Much of it turns on
 * one rule: a thing's mask goes with the lens, while the picture inside the mask stays on the
 * thing, whether the lens, the scene or the thing moves.
 */
import { describe, expect, test } from 'vitest';
import { art, rect } from '#art/kit/index.ts';
import { node, pic } from '#art/prefab/index.ts';
import { game, type Node } from '#engine';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { PadLens, padLenses } from '#script/view/kinds/Xray/PadLens.ts';
import { masked, padLens, xray, xrayLevel } from '#script/view/kinds/Xray/prefab.ts';
import { masksIn } from '#script/view/kinds/Xray/XrayLens.ts';
import { XrayScene } from '#script/view/kinds/Xray/XrayScene.ts';
import { beside, FRAME, finger, playPrefab, run } from '#test/playing.ts';

const square = art(10, 10, rect(0, 0, 10, 10, '#000'));
const both = { looks: square, hides: square };

/** The thing's mask lies under the lens, and its hidden picture on the thing. */
function expectAligned(lens: Node, thing: Node): void {
  // The mask's first child must be what is pinned to the thing: 真相 for an `xray`, 骨 for the ghost.
  const mask = thing.child('mask');
  for (const [a, b] of [
    [mask, lens],
    [mask.children[0] as Node, thing],
  ] as const) {
    expect(a.toWorld().x).toBeCloseTo(b.toWorld().x);
    expect(a.toWorld().y).toBeCloseTo(b.toWorld().y);
  }
}

class Room extends XrayScene {
  override frightening = false;
  found: string[] = [];
  protected override begin(): void {
    this.lens.setMask();
    this.lens.openMask(this.parts(['下', '上', '藏']));
    this.seek(['下', '上', '藏', '牌后']);
  }
  protected override OnAnswer({ name }: Node): void {
    this.found.push(name);
  }
}
/**
 * It begins nothing and has no lens of its own, so the `PadLens` made in the test is the only one
 * at work.
 */
class Tomb extends StoryScene {
  protected override begin(): void {}
}

describe('the lens on the scene', () => {
  const enter = async () => {
    // 下, 上 and 藏 share one place, so a tap there has three candidates. 牌后 lies just where the sign
    // hangs, as -420 / 2 - 90 = -300. 柜 is mirrored, which puts 深 at 300 - 50 = 250 and tests the
    // alignment under a negative scale.
    const scene = [
      xray('下', both, 0, 0, 200),
      xray('上', both, 0, 0, 200),
      xray('藏', both, 0, 0, 200, { hidden: true }),
      xray('牌后', both, -110, -300, 90),
      node('柜', { at: [300, 200], scale: [-1, 1] }, [xray('深', both, 50, 50, 100)]),
    ];
    const prefab = xrayLevel(Room, { width: 2000, lens: { at: [0, 0] }, counts: ['', 0], scene });
    return (await playPrefab<Room>(prefab)).level;
  };

  test('keeps the hidden pictures in place when it is dragged, carried or takes more of them', async () => {
    const level = await enter();
    const { maskItem, content } = level;
    finger(maskItem, beside(maskItem.toWorld(), 100, -80));
    expect([content.x, maskItem.x, maskItem.y]).toEqual([0, 200, -160]);

    const onScreen = maskItem.toWorld();
    // Starts clear of the lens, so the finger takes the scene along by 160 - 100 = 60.
    finger({ x: 100, y: 1000 }, { x: 160, y: 1000 });
    expect([content.x, maskItem.toWorld()]).toEqual([60, onScreen]);

    // Adds to the masks that `begin` opened: 上 must still be right beside the new, mirrored 深.
    level.lens.openMask(level.parts('柜'));
    for (const thing of level.parts(['上', '柜/深'])) expectAligned(maskItem, thing);
  });

  // A finger that strays by 10 still taps; from 11 on it has only dragged the lens.
  test.each([
    [10, ['上']],
    [11, []],
  ])('after a way of %d it finds %j', async (way, found) => {
    const level = await enter();
    finger(level.maskItem, beside(level.maskItem.toWorld(), way));
    expect(level.found).toEqual(found);
  });

  test('finds the last answer first, none twice and none that is hidden; a found one is the same inside and outside', async () => {
    const level = await enter();
    // By the third tap only 藏 is left at this place, and as it is hidden the list stays at two.
    for (let taps = 0; taps < 3; taps++) finger(level.maskItem);
    expect(level.found).toEqual(['上', '下']);
    // In the mask the glassy version gives way to the ordinary look; the ring hangs on the picture
    // outside.
    expect(level.part('上/mask').children.map(({ name, active }) => [name, active])).toEqual([
      ['真相', false],
      ['样子', true],
    ]);
    expect(level.part('上/maskx/样子/quan').shown).toBe(true);
  });

  test('goes along with its sign; a tap on that finds nothing and reaches what lies beneath', async () => {
    const level = await enter();
    const { maskItem, found } = level;
    const sign = maskItem.child('用法');
    // `found` is the level's own array, so this entry and the names from `OnAnswer` land in one
    // list. A single 'touched' shows that the tap went through, that 牌后 was not taken as an
    // answer, and that the drag after it was no tap.
    level.onTap('牌后', () => found.push('touched'));
    finger(sign);
    finger(sign, beside(sign.toWorld(), 20)); // what lies beneath is still there
    expect([found, maskItem.x]).toEqual([['touched'], 40]);
  });

  // Scrolling sets in somewhere between 320 and 330. Held at 330 for a second, the content goes
  // 125 to the left while the lens stays at 375 + 330 = 705.
  test.each([
    [320, 0],
    [330, -125],
  ])('held %d beside the middle it scrolls the scene to %d, and stays in the hand', async (off, scrolled) => {
    const { maskItem, content } = await enter();
    const { touches } = game.world;
    touches.down(375, 667);
    touches.move(375 + off, 667);
    run(1);
    expect(content.x).toBe(scrolled);
    expect(maskItem.toWorld().x).toBeCloseTo(375 + off);
  });

  test('is not lost beyond the screen when the story moves the view', async () => {
    const level = await enter();
    // With the middle of the screen at 375, this place would be at 375 + 950 = 1325; 750 is the
    // right edge.
    level.lens.moveTo({ x: 950, y: 0 });
    level.lens.openMask([]);
    expect(level.maskItem.toWorld().x).toBe(750);
  });

  test('comes back where it lay, though the view has moved without it', async () => {
    const { lens, maskItem, viewport } = await enter();
    // While it is switched off, the lens must not be carried along with the view, or its place in
    // the scene would no longer be 0, 0.
    maskItem.active = false;
    viewport.pan(-200, 0);
    lens.openMask([]);
    expect(maskItem).toMatchObject({ x: 0, y: 0 });
  });
});

describe.each([
  ['mirror', 138, 0.6],
  ['magnifier', 120, 0.2],
] as const)('the %s from the bag', (kind, size, closes) => {
  test('opens where it is dropped, takes taps, follows the pad, closes and opens anew', async () => {
    const scene = [node('鬼', { at: [200, 100] }, [masked('mask', [pic('骨', square, 0, 0)])]), padLens(size)];
    const { level } = await playPrefab<Tomb>(storyLevel(Tomb, { scene }));
    const ghost = level.part('鬼');
    const log: string[] = [];
    const lens = new PadLens(level, level.part('maskAlert'), {
      ...padLenses[kind],
      size,
      maskArr: masksIn([ghost]),
      tapped: () => log.push('tap'),
      closed: () => log.push('closed'),
    });
    lens.setMask();
    lens.openMask({ x: 300, y: 500 });
    run(0.6);
    // Masks are built with size 0, so the full width shows that the opening has run to its end.
    expect([lens.maskItem.child('遮罩').width, ghost.child('mask').width]).toEqual([size, size]);

    const pad = level.part('maskAlert/触摸');
    finger(pad, beside(pad.toWorld(), 40, 30));
    finger(pad, beside(pad.toWorld(), 5)); // a tap may tremble
    // 300 + 40 + 5 = 345 and 500 + 30 = 530: the tremble moves the lens too and still counts as a
    // tap, the longer way does not.
    expect([lens.maskItem.toWorld(), log]).toEqual([{ x: 345, y: 530 }, ['tap']]);
    // The thing moves by itself here, with no touch on the pad; one frame has to be enough to line
    // its mask up again.
    ghost.x += 100;
    game.step(FRAME);
    expectAligned(lens.maskItem, ghost);

    finger(level.part('maskAlert/maskBtn'));
    // Looks 0.1 seconds before the end and 0.05 after it, for the mirror at 0.5 and 0.65. The
    // level stays locked until the lens has closed.
    run(closes - 0.1);
    expect(level.locked).toBe(true);
    run(0.15);
    expect([level.locked, level.part('maskAlert').active, ghost.child('mask').width, log]).toEqual([
      false,
      false,
      0,
      ['tap', 'closed'],
    ]);

    // Needs no second `setMask`, and the masks must be in place at once, before another frame
    // runs.
    lens.openMask({ x: 500, y: 900 });
    expectAligned(lens.maskItem, ghost);
  });
});
