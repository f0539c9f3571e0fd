import { DESIGN } from '../core/world.ts';

/** The tallest phones and the widest tablets that the game fills; beyond them a backdrop shows around it. */
const TALLEST = 9 / 21;
const WIDEST = 3 / 4;
/** Pixels drawn for a design unit, at most: more is not seen, but slow. */
const SHARPEST = 2;

export interface ScreenFit {
  /** The visible part of the world, in design units. */
  width: number;
  height: number;
  /** Size of a design unit on the page. */
  scale: number;
  /** Pixels drawn for a design unit. */
  resolution: number;
}

/** How the game lies in a window: taller ones show more height, wider ones more width, never less than the design. */
export function fitScreen(windowWidth: number, windowHeight: number, pixelRatio = 1): ScreenFit {
  const shape = Math.min(WIDEST, Math.max(TALLEST, windowWidth / windowHeight));
  const taller = shape < DESIGN.width / DESIGN.height;
  const width = taller ? DESIGN.width : Math.round(DESIGN.height * shape);
  const height = taller ? Math.round(DESIGN.width / shape) : DESIGN.height;
  const scale = Math.min(windowWidth / width, windowHeight / height);
  return { width, height, scale, resolution: Math.min(SHARPEST, scale * pixelRatio) };
}
