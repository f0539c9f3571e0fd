/** Short names under which helpers stand on their node, from when it is first shown: `door.ck.check = 1`. Types only. */
import type { Component } from '#engine';
import type { Choice } from './Choice.ts';
import type { UICount } from './UICount.ts';

declare module '#engine/core/node.ts' {
  interface Node {
    /** Its switch between states. */
    ck?: Choice;
    /** Its counter. */
    ct?: UICount;
    /** Its helper of any other class: `Particle`, `UIJumpText`, or one of a level. */
    ts?: Component;
  }
}
