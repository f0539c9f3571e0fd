/** Short names under which helpers stand on their node, from when it is first shown: `door.ck.check = 1`. Types only. */
import type { Component } from '#engine';
import type { UIFrameAnimate } from './animation/UIFrameAnimate.ts';
import type { Choice } from './Choice.ts';
import type { HSL } from './effects/HSL.ts';
import type { UICount } from './UICount.ts';

declare module '#engine/core/node.ts' {
  interface Node {
    /** Its switch between states. */
    ck?: Choice;
    /** Its counter. */
    ct?: UICount;
    /** Its helper of any other class: `Particle`, `DragonDestroySelf`, `UIJumpText`, or one of a level. */
    ts?: Component;
    /** Its player of frames. */
    tss?: UIFrameAnimate;
    /** Its shift of colours. */
    hsl?: HSL;
  }
}
