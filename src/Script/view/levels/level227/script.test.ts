/*
 * Checks two rules of level 227: how paired things share taps under the magnifier, and which hint
 * a video buys.
 */
import { expect, test, vi } from 'vitest';
import type { Vec2 } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { lookWith, slide } from '#test/kinds/finds.ts';
import { finger, ready, touch } from '#test/playing.ts';
import type { Level_227 } from './script.ts';

/** A place with nothing to be found. */
const bare = ({ showImg }: Level_227): Vec2 => showImg.toWorld({ x: -100, y: 840 });

test('under the frame a thing gives way to its partner, and a tap on it is neither find nor miss', async () => {
  const { level } = await ready<Level_227>(227);
  lookWith(level, '放大镜');
  const seal = level.part('封条');
  slide(level.pointFather.child('放大镜'), seal);
  const before = level.timeDie;
  // The first tap counts for 符, which covers the seal; the second meets something already found.
  // The clock has to lose less than the 5 that a tap on an empty place costs.
  finger(seal);
  finger(seal);
  expect([level.answerNum, level.part('符').child('Circle').active, seal.child('Circle').scale]).toEqual([1, true, 0]);
  expect(before - level.timeDie).toBeLessThan(5);
  finger(bare(level));
  expect(before - level.timeDie).toBeGreaterThanOrEqual(5);
});

test('a video buys the first hint that is still needed, and the found magnifier needs none', async () => {
  const { level } = await ready<Level_227>(227);
  // Buys a hint and closes the panel; the text stays in the label and can still be read.
  const hint = (): string => {
    finger(level.vvsBtn);
    finger(level.daAnCloseBtn);
    return level.daAnLabel.text;
  };
  expect(hint()).toContain('娃娃堆');
  touch(level, '放大镜');
  // Buying a hint does not mark its thing as found, so the same one comes twice until the seal is
  // found.
  expect([hint(), hint()]).toEqual(Array(2).fill('点左下角出货口上的封条。'));
  // The advert is made to fail at once: a message appears and the hint stays out of sight.
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementationOnce((_, fail) => fail());
  finger(level.vvsBtn);
  expect([toast.mock.calls[0]?.[0], level.daAnLabel.node.shown]).toEqual(['视频拉取失败', false]);
});
