/*
 * Lays out the page-turning popup. 'next_back' and 'back_back' each wrap a wide button at the same
 * place, so at most one may be active; the way back shows at first, and gamereset's onEnable
 * chooses again. The house lies outside both and stays in either case.
 */
import { C, emoji, word } from '#art/kit/index.ts';
import { click, node, pic, ref, use } from '#art/prefab/index.ts';
import { dot, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gamereset } from './gamereset.ts';

const root = ref('gamereset');

export default popup('gamereset', use(gamereset, { next_back: ref('next_back'), back_back: ref('back_back') }), [
  sheet('纸', 600, 480, { y: 10, turn: -1, tapes: [C.amber] }),
  pic('标题', word('翻页', { color: C.orange, size: 130 }), 0, 100, 270),
  node('next_back', { hidden: true }, [wide('下一关', '下一关', 0, -100, 420, click(root, gamereset, 'onNext'))]),
  node('back_back', {}, [wide('上一关', '上一关', 0, -100, 420, click(root, gamereset, 'onRset'), { color: C.blue })]),
  dot('返回', emoji('house'), 0, -330, 104, click(root, gamereset, 'back'), { label: '返回', labelColor: C.white }),
]);
