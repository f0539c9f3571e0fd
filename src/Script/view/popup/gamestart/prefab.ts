/*
 * Lays out a level's introduction. Title and text start empty and are filled in gamestart's
 * onEnable, which also shows the stars by their index: with 3, star_1 to star_3 stay and the other
 * four are hidden, so 'starcount' should hold nothing but stars, in order. 'tagpos' is the bolt on
 * the start button, and its world position is where the stamina icon's flight begins.
 */
import { C, emoji, tape } from '#art/kit/index.ts';
import { click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Layout } from '#engine';
import { closeButton, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gamestart } from './gamestart.ts';

const root = ref('gamestart');

export default popup(
  'gamestart',
  use(gamestart, {
    title: ref('title', Label),
    gametext: ref('gametext', Label),
    starcount: ref('starcount'),
    tagpos: ref('tagpos'),
  }),
  [
    sheet('纸', 600, 620, { turn: 1 }),
    pic('胶带', tape(C.rose, 440, 84), 0, 290, 440, { turn: -1 }, [
      text('title', '', 0, 2, { size: 50, color: C.white, fit: [390, 70] }),
    ]),
    node(
      'starcount',
      { at: [0, 170], size: [500, 70], components: [use(Layout, { gapX: 8, fit: true })] },
      Array.from({ length: 7 }, (_, i) => pic(`star_${i + 1}`, emoji('star'), 0, 0, 60)),
    ),
    text('gametext', '', 0, 20, { size: 36, font: 'text', fit: [500, 180] }),
    wide('开始', '开始', 0, -180, 420, click(root, gamestart, 'startGame'), {}, [
      pic('tagpos', emoji('high-voltage'), 140, 4, 60, { look: 'bare' }),
    ]),
    closeButton(280, 290, click(root, gamestart, 'onClose')),
  ],
);
