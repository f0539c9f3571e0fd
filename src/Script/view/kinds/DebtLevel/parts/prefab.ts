/** What stands in the pictures of many debt levels. */
import {
  type Art,
  art,
  C,
  type Doll,
  dark,
  emoji,
  light,
  line,
  mix,
  path,
  button as pill,
  puppet,
  rect,
  smoke,
} from '#art/kit/index.ts';
import {
  actor,
  type BundleOptions,
  type Child,
  circle,
  drawn,
  type NodeSpec,
  node,
  pic,
  text,
  use,
} from '#art/prefab/index.ts';
import { Button, FrameAnimation, Widget } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { type PersonOptions, person } from '#script/view/base/prefab.ts';
import { looks } from '../../FindPicture/prefab.ts';
import { SWING } from '../hammer.ts';

/** What covers a part of a clue and takes no taps: the side of the bag in which it stands. */
export const inFront = (thing: Art, x: number, y: number, width: number): NodeSpec =>
  node('前景', {}, [pic('遮挡', thing, x, y, width, { look: 'paper' })]);

/** A ring that nobody sees: what has it cannot be found until the script calls `makeFindable`. */
export const locked = (...place: Parameters<typeof circle>): NodeSpec => ({
  ...circle(...place),
  hidden: false,
  opacity: 0,
});

/** A clue that cannot be found until it shows its second look and the script calls `makeFindable`. */
export const disguised = (name: string, before: Art, after: Art, x: number, y: number, width: number): NodeSpec =>
  looks(name, { 前: before, 后: after }, x, y, width, [locked(width, (width * before.h) / before.w)]);

/** For `fixtures`: a clue as it is first seen, and its defect, a node of its own that the first tap shows. */
export const fitting = (name: string, look: Art, x: number, y: number, width: number, defect: NodeSpec): NodeSpec =>
  looks(name, { 前: look }, x, y, width, [
    { ...defect, components: [use(HitArea), ...(defect.components ?? [])] },
    circle(width, (width * look.h) / look.w),
  ]);

/** For `explode`: a cloud that flares up again and again. */
export function blast(name: string, x: number, width: number): NodeSpec {
  const cloud = (size: number): Art =>
    mix(260, 260, [smoke(), 130, 130, 250 * size], [emoji('collision'), 130, 130, 230 * size]);
  const pictures = [0.5, 0.8, 1].map((size) => drawn(cloud(size), width, { look: 'bare' }));
  return node(name, {
    at: [x, 0],
    components: [use(FrameAnimation, { clips: { boom: { pictures, fps: 9, loop: true } } })],
  });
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

/** For `over`: a tag in the picture's lower left corner with the label "minMoneyLabel", after a `caption` if there is one. */
export const floorTag = (words: string, caption = ''): NodeSpec =>
  pic('底价牌', pill(C.wine, 190, 58), -264, -376, 190, { components: [use(Widget, { left: 8, bottom: -36 })] }, [
    caption !== '' && text('名目', caption, -42, 3, { size: 28, color: C.butter, fit: [70, 40] }),
    text('minMoneyLabel', words, caption ? 38 : 0, 3, { size: 30, color: C.white, fit: [caption ? 76 : 160, 44] }),
  ]);

/** For `over`: the button "nowCheckBtn" in the picture's lower right corner, or another one. */
export const checkButton = (words: string, corner: Partial<Widget> = { right: 8, bottom: -40 }): NodeSpec =>
  pic('nowCheckBtn', pill(C.jade, 180, 84), 270, -376, 180, { components: [use(Widget, corner), use(Button)] }, [
    text('文字', words, 0, 4, { size: 38, color: C.white, fit: [150, 56] }),
  ]);

// ---- For `blows.ts`

/** What it plays. */
export const BLOW_SOUNDS: NonNullable<BundleOptions['sounds']> = ['砸地', '石头砸人'];
const stars = mix(300, 110, [emoji('star'), 40, 70, 70], [emoji('star'), 150, 36, 70], [emoji('star'), 260, 70, 70]);
/** Somebody whom the hammer can hit. */
export const victim = (name: string, who: Doll, x: number, ground: number, options: PersonOptions): NodeSpec =>
  person(name, who, x, ground, { moods: { daiji: {} }, ...options, acts: { da: ['hit', 0.5], ...options.acts } }, [
    pic('眩晕', stars, 0, who.h * (options.size ?? 1.6) * 0.42, 300, { hidden: true, look: 'bare' }),
  ]);

/** A piece of the floor, narrower at its far edge. */
const HOLE = 'M34 22H246L278 186H2z';
/** A cracked piece of the floor in that colour. */
export const slab = (color: string): Art =>
  art(
    280,
    190,
    path(HOLE, '#46303c') +
      path('M32 20L244 6L274 164L4 182z', color) +
      path('M4 182L274 164L272 152L6 170z', dark(0.16)) +
      line('M150 14L126 66L160 98L132 170M126 66L60 84M160 98L232 112', dark(0.5), 7),
  );
/** The hole below it. */
export const pit = art(
  280,
  190,
  path(HOLE, '#35232e') +
    path('M34 22H246L238 92H42z', '#7a5a52') +
    path('M34 22L42 92L24 186H2zM246 22L238 92L256 186H278z', '#5a4044') +
    line('M38 46H242M40 70H240M100 24V46M180 24V46M140 46V70M80 70V90M200 70V90', dark(0.25), 4),
);
const rubble = (color: string): Art =>
  art(340, 240, path('M0 40L84 8L50 84zM340 150L270 232L336 226zM250 16L334 30L306 90zM6 190L60 170L74 232z', color));
/** Where a finger lets the hammer go to break the floor: larger than that, as people aim with the head and hold the handle. */
export const FLOOR_HIT: readonly [number, number] = [360, 300];
/** The floor that `breakFloor` breaks, and what else shows in the hole. */
export const looseFloor = (name: string, color: string, x: number, y: number, inside: Child = null): NodeSpec =>
  node(name, { at: [x, y], size: FLOOR_HIT }, [
    pic('坑', pit, 0, 0, 280, { look: 'bare' }),
    inside,
    pic('地板', slab(color), 0, 0, 280, { look: 'bare' }),
    pic('地板碎', rubble(color), 0, 0, 340, { look: 'paper', hidden: true }),
  ]);
