import { C, emoji, mix, button as pill, word } from '#art/kit/index.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { type ButtonOptions, button } from '../button.ts';
import { type NodeOptions, type NodeSpec, pic } from '../node.ts';
import { text } from '../text.ts';

/** Left of the clock, or on its face where the screen has no room there. */
const penaltyX = (clockX: number): number => (clockX < -174 ? -128 : -190);

const z = (size: number) => word('z', { size, color: '#aeb9ee' });
const snore = mix(104, 54, [z(30), 14, 36], [z(40), 46, 28], [z(52), 84, 18]);

/**
 * The countdown: an alarm clock on a dark pill, with the label "time", whose first child "-5" is the penalty. The clock
 * sleeps while that label is empty.
 */
export const clock = (
  x: number,
  y: number,
  { name = '时钟', ...options }: { name?: string } & NodeOptions = {},
): NodeSpec =>
  pic(name, pill(C.navy, 230, 62), x, y, 230, options, [
    pic('闹钟', emoji('alarm-clock'), -104, 2, 76),
    text('time', '时间:999s', 24, 2, { size: 32, color: C.white }, {}, [
      text('-5', '-5', penaltyX(x), -10, { size: 44, color: C.yellow, outline: [8, C.wine] }, { hidden: true }),
    ]),
    pic('睡着', snore, 20, 2, 104, { look: 'bare', hidden: true }),
  ]);

/** What a video brings, as the button says it. */
export const VIDEO_TIME = `+${GlobalData.videoAddTime}秒`;

/** Buys more time for a video. */
export const addTimeButton = (
  x: number,
  y: number,
  { name = 'addTimeBtn', label = VIDEO_TIME, ...options }: { name?: string } & ButtonOptions = {},
): NodeSpec => button(name, pill(C.jade, 150, 62), x, y, 150, { label, labelLook: { size: 34 }, ...options });
