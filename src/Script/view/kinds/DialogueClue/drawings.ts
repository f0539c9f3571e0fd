/** How the pictures of a clue story are drawn. Build time only. */
import {
  type Art,
  art,
  centred,
  clip,
  Doll,
  define,
  type Look,
  move,
  type Part,
  path,
  rect,
  spotlight,
} from '#art/kit/index.ts';

/** A scene, in pixels of the screen: a long phone shows 750 x 1624 of it, and all of it when it is zoomed out. */
export const SCENE = { w: 940, h: 2030 };

/** A tablet shows a little more than the scene. */
const WIDE = 1040;
/**
 * So much of it shows before somebody moves it, even on the longest phone. `background` does the rest: let a painting end in
 * something plain.
 */
const SEEN = { w: 1012, h: 1762 };

/** The picture of a scene, with (0, 0) in its middle, y down. */
export const painting = (...parts: (Part | string)[]): Art => centred(SEEN.w, SEEN.h, ...parts);

/** One colour across a painting, from one height to another or to its foot. */
export const band = (color: string, from = -SCENE.h / 2, to = SCENE.h / 2): string =>
  rect(-WIDE / 2, from, WIDE, to - from, color);
/** A paint that goes through these colours from top to bottom: what defines it, and what to fill with. */
const shading = (...colors: string[]) =>
  define(
    'linearGradient',
    colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`).join(''),
    { x2: 0, y2: 1 },
  );
/** The sky of a painting, down to the horizon. */
export function sky(horizon: number, ...colors: string[]): string {
  const [paint, url] = shading(...colors);
  return paint + band(url, undefined, horizon);
}
/** Darkens a painting towards its edges. */
export const dim = (strength: number, reach = 1100): string =>
  move(spotlight(WIDE / 2, SCENE.h / 2 - 50, reach, WIDE, SCENE.h, strength), -WIDE / 2, -SCENE.h / 2);
/** Soft hills across a painting, and all below them. */
export const hills = (y: number, color: string, length: number, height: number, shift = 0): string =>
  path(
    `M${-WIDE / 2 - shift} ${y}${`q${length / 4} ${-height} ${length / 2} 0t${length / 2} 0`.repeat(Math.ceil((WIDE + shift) / length))}V1020H-900z`,
    color,
  );

/** A place in a scene, y up; and the x of its card, where its middle shows nothing. */
export type Spot = readonly [x: number, y: number, w: number, h: number, cardX?: number];
const CARD = 84;
/**
 * resvg breaks down on a clipped group that lies far outside the picture. With this in it, none does. A wider one would
 * take twice the time.
 */
const EVERYWHERE = rect(-SCENE.h, -9000, 2 * SCENE.h, 18000, '#000', 0, { 'fill-opacity': 0 });

/** The picture of a card: what shows at a spot of something `centred`. */
export function cutOut(view: string, [middle, y, w, h, x = middle]: Spot): Art {
  const k = CARD / (Math.min(Math.max(w, h), 1.6 * Math.min(w, h)) + 16);
  const safe = view
    .replace(/<g [^>]*\b(clip-path|mask|opacity)=[^>]*>/g, `$&${EVERYWHERE}`)
    .replace(/(<(?:path|rect|ellipse|circle)[^>]*) opacity=/g, '$1 fill-opacity=');
  return art(CARD, CARD, clip(rect(0, 0, CARD, CARD, '#000', 14), move(safe, CARD / 2 - x * k, CARD / 2 + y * k, k)));
}

/** What is drawn onto a doll, and moves with it. */
interface Marks {
  /** Around the middle of the face: behind everything, and in front. */
  behind?: string;
  face?: string;
  /** From between the feet: behind the body, and on it. */
  back?: string;
  body?: string;
  /** On the arm that has this pose: from its shoulder, x away from the body. */
  arms?: Partial<Record<Look['arms'][0], string>>;
  /** The body ends so far over the ground. */
  endsAt?: number;
}

/** The same doll with its clues on it, which may depend on how it looks just now. */
export function marked(who: Doll, marks: (look: Look) => Marks): Doll {
  class Marked extends Doll {
    override as(change: Partial<Look>): Doll {
      return new Marked({ ...this.look, ...change });
    }
    override layers(...change: Parameters<Doll['layers']>) {
      const plain = super.layers(...change);
      const { behind = '', face = '', back = '', body = '', arms = {}, endsAt } = marks(this.look);
      const { neck, feet, left, right } = this.joints;
      const at = (svg: string | undefined, x: number, y: number, mirrored = false) =>
        svg ? move(mirrored ? `<g transform="scale(-1 1)">${svg}</g>` : svg, x, y) : '';
      const trunk = endsAt ? clip(rect(0, 0, this.w, feet[1] - endsAt, '#000'), plain.body) : plain.body;
      return {
        ...plain,
        behind: at(behind, neck[0], neck[1] - 92) + plain.behind,
        over: plain.over + at(face, neck[0], neck[1] - 92),
        body: at(back, ...feet) + trunk + at(body, ...feet),
        left: plain.left + at(arms[this.look.arms[0]], ...left, true),
        right: plain.right + at(arms[this.look.arms[1]], ...right),
      };
    }
  }
  return new Marked(who.look);
}
