import { timed } from '#engine';
import type { PictureLevel } from './PictureLevel.ts';

/** One move of the finger pulls no farther, and a pull of more than `FAR` is enough. Both in the picture's own units. */
const [STRIDE, FAR] = [50, 100];
/** Tapped, it comes so far by itself and goes back: that is how it wants to go. */
const BECKON = { seconds: 0.6, far: 60 };

/** How much of a move counts as pulling: nothing backwards, and no leap. */
export const stride = (way: number): number => Math.min(STRIDE, Math.max(0, way));

interface Pull {
  way: 'up' | 'down';
  /** It has come so far. */
  shows(travel: number): void;
  /** It has come far enough, and leaves the finger at once. */
  done(travel: number): void;
}

/** Makes a part of the picture a thing to pull one way. Let go too early, it springs back. */
export function pull(level: PictureLevel, name: string, { way, shows, done }: Pull): void {
  const node = level.part(name);
  const [rest, sign] = [node.y, way === 'up' ? 1 : -1];
  let travel = 0;
  const pullTo = (far: number): void => {
    travel = far;
    node.y = rest + sign * far;
    shows(far);
  };
  const beckon = timed(BECKON.seconds, () => (k) => pullTo(k === 1 ? 0 : BECKON.far * Math.sin(Math.PI * k)));
  const prop = level.prop(node, {
    pressed: () => {
      node.stop();
      pullTo(0);
    },
    tap: () => void node.run(beckon),
    moved: (_, dy) => {
      pullTo(travel + stride(sign * dy));
      if (travel <= FAR) return;
      prop.disable();
      done(travel);
    },
    missed: () => pullTo(0),
  });
}
