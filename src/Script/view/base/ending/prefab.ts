/*
 * Describes the nodes of a story's ending: a dark layer that stops touches, and after it a hidden
 * page with its texts, picture and buttons. `EndView` on the page is wired to the layer and to two
 * buttons, and does the showing. `showEndView` looks the page up as "endView", so that name must
 * stay.
 */
import { type Art, C, emoji } from '#art/kit/index.ts';
import { click, type NodeSpec, node, overlay, pic, ref, text, use } from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { dot, wide } from '#script/control/widgets/parts/prefab.ts';
import { EndView } from './EndView.ts';

/** "blackView" and "endView", the last children of a level's root: a heading, a picture and how the story ends, on black. */
export function endView(heading: string, picture: Art, words: string): NodeSpec[] {
  // Kept in a constant because the page's `blackView` refers to this very node.
  const black = overlay('blackView', '#0d0812', { components: [use(TouchBlocker)] });
  const on = (handler: 'onClickBack' | 'onClickShare' | 'onClickNext') => click(ref('level/endView'), EndView, handler);
  // These paths start at the page itself and must match the names of the buttons below.
  const page = use(EndView, { blackView: ref(black), nextBtn: ref('./nextBtn'), shareBtn: ref('./shareBtn') });
  const labelColor = C.lilac;
  return [
    black,
    node('endView', { hidden: true, components: [page] }, [
      text('结局', heading, 0, 490, { size: 84, color: C.red, fit: [660, 110] }),
      pic('结局图', picture, 0, 130, 540, { look: 'bare', components: [use(Wobble, { turn: 0.8, seconds: 4 })] }),
      text('结语', words, 0, -240, { size: 36, font: 'text', color: C.mist, fit: [640, 120] }),
      dot('backBtn', emoji('house'), -270, -440, 104, on('onClickBack'), { label: '返回', labelColor }),
      wide('nextBtn', '下一关', 0, -440, 340, on('onClickNext')),
      dot('shareBtn', emoji('clapper-board'), 270, -440, 104, on('onClickShare'), {
        color: C.jade,
        label: '分享录屏',
        labelColor,
      }),
    ]),
  ];
}
