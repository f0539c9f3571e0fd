/*
 * Sets up the stroke level for 石, 孙, 悟 and 空, and gives LevelBind_99 references to the nodes it
 * works with.
 */
import { C } from '#art/kit/index.ts';
import { bundle, node, pic, ref, use } from '#art/prefab/index.ts';
import { tapHere } from '#script/view/base/prefab.ts';
import { answerPage, strokeLevel } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, parts } from './data.ts';
import { cover, king, leftHalf, mountain, rightHalf, STONE, staff } from './drawings.ts';
import { LevelBind_99, level_99 } from './script.ts';

/**
 * Inside stoneNode the staff and king are listed before the halves, so the closed stone covers
 * them. Both halves sit at 0, 0 with width 560 and share one canvas size, which makes them join
 * up; give them equal values if you resize. The ref names must match node names, as with
 * stoneNode.
 */
export default bundle({
  prefabs: {
    'prefab/level': strokeLevel(level_99, {
      place: mountain,
      finds,
      parts,
      wins: 12,
      characters: {
        石: { at: [0, 232], size: 350, color: '#5b5470', look: 'bare' },
        孙: { at: [-26, 250], size: 360, color: C.wine, insteadOf: '石' },
        悟: { at: [-182, -96], size: 370 },
        空: { at: [180, -96], size: 370 },
      },
      behind: [
        node('stoneNode', { at: [0, 246], size: STONE }, [
          pic('金箍棒', staff, -222, 10, 42, { turn: -14 }),
          pic('猴王', king, 150, -80, 130),
          pic('1', rightHalf, 0, 0, 560, { look: 'bare' }),
          pic('2', leftHalf, 0, 0, 560, { look: 'bare' }),
        ]),
      ],
      before: [tapHere(-52, -206, 96)],
      twists: [
        use(LevelBind_99, {
          textListContent: ref('textListContent'),
          stoneNode: ref('stoneNode'),
          hand: ref('手'),
        }),
      ],
    }),
  },
  lines: { 俺老孙来也: 'lad' },
  cover,
  answer: answerPage(finds, { count: 18, advice: '找到五个字后，快快敲五下石头' }),
});
