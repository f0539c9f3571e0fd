/** Short names under which these helpers stand on their node, from when it is first shown. Types only. */
import type { UIFrameAnimate } from './animation/UIFrameAnimate.ts';
import type { HSL } from './effects/HSL.ts';

declare module '#engine/core/node.ts' {
  interface Node {
    /** Its player of frames. */
    tss?: UIFrameAnimate;
    /** Its shift of colours. */
    hsl?: HSL;
  }
}
