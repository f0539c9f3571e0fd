/*
 * Builds the hidden stream panel around ZhiBoJian, which copies the hidden ziBase row into the
 * ziFather column for each viewer's line. TouchBlocker keeps touches from what lies behind, and
 * the 关闭 button hides the panel again.
 */
import { C, card, emoji as e, icon, puppet, round } from '#art/kit/index.ts';
import { actor, circle, drawn, jsonFile, node, pic, ref, use } from '#art/prefab/index.ts';
import { Layout, Mask, RichText, Skeleton, TouchBlocker, Widget } from '#engine';
import { danMu } from './data.ts';
import * as d from './drawings.ts';
import { ZhiBoJian } from './ZhiBoJian.ts';

/**
 * The keys are the gift names, because ZhiBoJian writes them into the text as the image source.
 */
const pictures = Object.fromEntries(
  Object.entries(d.gifts).map(([name, gift]) => [name, drawn(gift, 40, { look: 'bare' })]),
);
const comment = pic(
  'ziBase',
  card(60, 60, 'rgba(50,27,65,0.62)', 16),
  0,
  0,
  undefined,
  { size: [100, 46], anchor: [0, 0.5], look: 'bare', hidden: true },
  [node('txt', { at: [8, 0], anchor: [0, 0.5], is: [use(RichText, { fontSize: 32, pictures })] })],
);
/**
 * Its lower left corner is fixed, 10 and 4 units inside the mask's corner. As rows are added the
 * column grows upwards, and what passes the mask's top edge is cut off.
 */
const column = node('ziFather', {
  at: [-270, -126],
  size: [0, 0],
  anchor: [0, 0],
  is: [use(Layout, { kind: 'column', gapY: 8, fit: true })],
});
const stream = use(ZhiBoJian, {
  ziFather: ref('ziFather'),
  ziBase: ref('ziBase'),
  huoJian: ref('huoJian', Skeleton),
  huoJianBtn: ref('火箭'),
  closeBtn: ref('关闭'),
  levelData: jsonFile('json/levelData', { danMu }),
});

/** Granny's live stream, which the tablet opens. */
export const panel = node(
  'zhiBoJian',
  { size: [642, 910], hidden: true, is: [use(TouchBlocker), use(Widget, { centerY: 0 }), stream] },
  [
    pic('画面', d.stream, 0, 0, 642, { density: 1.2 }),
    node('评论', { at: [-20, -300], size: [560, 260], is: [use(Mask)] }, [column, comment]),
    pic('火箭', e('rocket'), 250, -360, 110, {}, [circle(110, 110)]),
    actor('huoJian', puppet(d.rocket, { 1: 'still', 2: ['shake', 2.4] }), 0, -200, 420, { hidden: true, clips: ['2'] }),
    pic('关闭', round(icon('close'), C.red), 290, 420, 88),
  ],
);
