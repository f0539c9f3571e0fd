/*
 * Builds a PickStrokes level on 百, 叶 and 窗, where 窗 turns into a window that the player has to
 * darken. The window is prepared as a hidden stack of layers, and LevelBind103 gets its nodes by
 * name through ref, so a name here must match its ref below. After the sixth find the script hides
 * the character and shows the window. A swipe down and one to each side then bring 帘 into the same
 * place.
 */
import { arrow, C, written } from '#art/kit/index.ts';
import { bundle, node, pic, ref, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { answerPage, strokeLevel } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, parts } from './data.ts';
import { cloth, cover, dusk, frame, H, night, skyline, sun, W, wall } from './drawings.ts';
import { LevelBind103, level_99 } from './script.ts';

/** The window stands where the character stood, and its pane is the character's lower half. */
const SIZE = 480;
/**
 * Shifts the pane into the lower part of the window. The strokes of 夕 lie inside the pane and are
 * moved back by the same amount, (0, 92), so that they still fit the strokes outside it.
 */
const PANE = [0, -92] as const;

/** Half of the night, which is seen through a gap that closes towards the middle, and the way in which the curtain goes. */
const half = (name: string, side: -1 | 1) => {
  // The anchor is the edge at the middle of the window: 1, the right edge, for the left half, and
  // 0 for the right one. When the script shrinks the width to 0, the half therefore closes towards
  // the middle.
  const anchor = [side < 0 ? 1 : 0, 0.5] as const;
  // The picture of the night is as wide as the whole pane and centred on the middle, so each half
  // shows its own side of one sky. The stars stay still while the mask narrows.
  return node(name, { size: [W / 2, H], anchor, hidden: true, components: [use(Mask)] }, [
    pic('夜', night, 0, 0, W, { look: 'bare' }),
    pic('拉', arrow(C.yellow), side * 68, 30, 84, { flip: side > 0 }),
  ]);
};
/**
 * Starts just outside the pane, where the pane's mask hides it: the left curtain lies from -270 to
 * -135. The script moves it to x 0, where it fills -135 to 0. The anchor has to be the same as
 * that of its half of the night, so that the cloth's edge and the closing gap meet in the middle.
 */
const curtain = (name: string, side: -1 | 1) =>
  pic(name, cloth, (side * W) / 2, 0, W / 2, { look: 'bare', anchor: [side < 0 ? 1 : 0, 0.5], hidden: true });

/**
 * Six finds come before the window and six more are needed after it, which makes the 12 wins,
 * though the answer page counts 18. The window leaves out strokes 6, 7, 8 and 12 of 窗, where the
 * pane and its frame stand instead. 帘 has the same place and size as 窗, since it takes over from
 * it.
 */
export default bundle({
  prefabs: {
    'prefab/level': strokeLevel(level_99, {
      place: wall,
      finds,
      parts,
      wins: 12,
      textMap: { 窗: 6 },
      characters: {
        百: { at: [-170, 336], size: 330 },
        叶: { at: [170, 336], size: 330 },
        窗: { at: [0, -44], size: SIZE },
        帘: { at: [0, -44], size: SIZE, color: C.wine, insteadOf: '窗' },
      },
      before: [
        node('窗户', { at: [0, -44], size: [SIZE, SIZE], hidden: true }, [
          pic('穴', written('窗', C.oak, [2, 3, 4, 5]), 0, 0, SIZE),
          node('窗格', { at: PANE, size: [W, H], components: [use(Mask)] }, [
            pic('黄昏', dusk, 0, 0, W, { look: 'bare' }),
            pic('xiTextNode', written('窗', C.red, [9, 10, 11]), -PANE[0], -PANE[1], SIZE, { look: 'rim' }),
            node('xiMaskNode', { size: [W, H], hidden: true }, [
              pic('夕', sun, 0, 26, 130, { look: 'bare' }),
              pic('山', skyline, 0, 0, W, { look: 'bare' }),
            ]),
            half('leftMask', -1),
            half('rightMask', 1),
            curtain('leftMoveNode', -1),
            curtain('rightMoveNode', 1),
          ]),
          pic('窗框', frame, ...PANE, W + 40),
          pic('topNode', written('窗', C.red, [1]), 0, 0, SIZE, { look: 'rim' }, [
            pic('拉', arrow(C.yellow), 110, -70, 100, { turn: 90 }),
          ]),
        ]),
      ],
      twists: [
        use(LevelBind103, {
          textListContent: ref('textListContent'),
          aniNode: ref('窗户'),
          topNode: ref('topNode'),
          xiTextNode: ref('xiTextNode'),
          xiMaskNode: ref('xiMaskNode'),
          leftMask: ref('leftMask'),
          rightMask: ref('rightMask'),
          leftMoveNode: ref('leftMoveNode'),
          rightMoveNode: ref('rightMoveNode'),
        }),
      ],
    }),
  },
  cover,
  answer: answerPage(finds, { count: 18, advice: '窗户出现后：往下滑，再往右滑、往左滑' }),
});
