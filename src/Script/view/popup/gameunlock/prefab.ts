import { C, emoji, word } from '#art/kit/index.ts';
import { click, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { closeButton, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gameunlock } from './gameunlock.ts';

const root = ref('gameunlock');

export default popup(
  'gameunlock',
  use(gameunlock, { moreVideo: ref('moreVideo'), moreLabel: ref('moreLabel', Label) }),
  [
    sheet('纸', 600, 560, { turn: -1, tapes: [C.amber] }),
    pic('锁', emoji('locked'), 0, 140, 200, { components: [use(Wobble, { turn: 6, seconds: 1.2 })] }),
    pic('标题', word('这页还封着', { color: C.violet, size: 80 }), 0, -20, 400),
    wide('解锁', '看视频解锁', 0, -160, 460, click(root, gameunlock, 'openGame'), {
      color: C.jade,
      sign: 'video',
      size: 46,
    }),
    pic('moreVideo', emoji('clapper-board'), 190, 160, 90, { hidden: true }, [
      text('moreLabel', '0/3', 0, -66, { size: 36 }),
    ]),
    closeButton(280, 266, click(root, gameunlock, 'onClose')),
  ],
);
