/** What stands in the pictures of many debt levels. */
import { type Art, art, C, emoji, light, mix, path, button as pill, puppet, rect, smoke } from '#art/kit/index.ts';
import { actor, type Child, circle, drawn, type NodeSpec, node, pic, states, text, use } from '#art/prefab/index.ts';
import { Button, FrameAnimation, Widget } from '#engine';
import { SWING } from '../hammer.ts';

/** What covers a part of a clue and takes no taps: the side of the bag in which it stands. */
export const inFront = (thing: Art, x: number, y: number, width: number): NodeSpec =>
  node('前景', {}, [pic('遮挡', thing, x, y, width, { look: 'paper' })]);

/** One thing in several states, as cut paper like all that stands in the picture. */
export const looks = (
  name: string,
  all: Readonly<Record<string, Art>>,
  x: number,
  y: number,
  width: number,
  children: readonly Child[] = [],
): NodeSpec => {
  const cut = Object.entries(all).map(([state, look]) => [state, drawn(look, width, { look: 'paper' })]);
  return states(name, Object.fromEntries(cut), x, y, width, {}, children);
};

/** A clue that cannot be found until it shows its second look and the script has `unlock`ed it. */
export const disguised = (name: string, before: Art, after: Art, x: number, y: number, width: number): NodeSpec =>
  looks(name, { 前: before, 后: after }, x, y, width, [
    { ...circle(width, (width * before.h) / before.w), hidden: false, opacity: 0 },
  ]);

/** For `fixtures`: a clue as it is first seen, and its defect, a node of its own that the first tap shows. */
export const fitting = (name: string, look: Art, x: number, y: number, width: number, defect: NodeSpec): NodeSpec =>
  looks(name, { 前: look }, x, y, width, [defect, circle(width, (width * look.h) / look.w)]);

/** For `explode`: a cloud that flares up again and again. */
export function blast(name: string, x: number, width: number): NodeSpec {
  const cloud = (size: number): Art =>
    mix(260, 260, [smoke(), 130, 130, 250 * size], [emoji('collision'), 130, 130, 230 * size]);
  const pictures = [0.5, 0.8, 1].map((size) => drawn(cloud(size), width, { look: 'bare' }));
  return node(name, { at: [x, 0], is: [use(FrameAnimation, { clips: { boom: { pictures, fps: 9, loop: true } } })] });
}

/** A hammer, its head up. */
export const mallet = art(
  150,
  220,
  rect(62, 30, 28, 188, C.oak, 12) +
    rect(58, 140, 36, 78, C.red, 14) +
    path('M8 8H44V16H104Q140 22 146 66Q126 50 100 54V62H44V70H8z', '#7f8794') +
    rect(14, 16, 22, 12, light(0.45), 5),
);
/** The node for `hammer`: a picture at rest, which leans by `turn`, and one that swings. */
export const hammerAt = (x: number, y: number, turn = 0): Child =>
  node('锤子', { at: [x, y], size: [190, 220] }, [
    pic('静', mallet, 0, 0, 150, { turn, look: 'paper' }),
    actor('动', puppet(mallet, { daiji: 'still', chui: ['chop', SWING] }), 0, 0, 220, { hidden: true }),
  ]);

/** For `over`: a tag on the picture's lower edge with the label "minMoneyLabel", after a `caption` if there is one. */
export const floorTag = (words: string, caption = ''): NodeSpec =>
  pic('底价牌', pill(C.wine, 190, 58), 0, -376, 190, { is: [use(Widget, { centerX: 0, bottom: -14 })] }, [
    caption !== '' && text('名目', caption, -42, 3, { size: 28, color: C.butter, fit: [70, 40] }),
    text('minMoneyLabel', words, caption ? 38 : 0, 3, { size: 30, color: C.white, fit: [caption ? 76 : 160, 44] }),
  ]);

/** For `over`: the button "nowCheckBtn" in the picture's lower right corner. */
export const checkButton = (words: string): NodeSpec =>
  pic(
    'nowCheckBtn',
    pill(C.jade, 180, 84),
    270,
    -376,
    180,
    { is: [use(Widget, { right: 8, bottom: -14 }), use(Button)] },
    [text('文字', words, 0, 4, { size: 38, color: C.white, fit: [150, 56] })],
  );
