/** Times of day and moods of light: a picture's colours pass through a coloured glass; lamps are put on afterwards. */
import { named } from '#art/named.ts';
import { type Art, define, hexOf, oval, painted, rgbOf, sealed } from './svg.ts';

/** The glass (a factor for red, green and blue), and how much colour is left. */
const LIGHTS = {
  day: { glass: [1, 1, 1], color: 1 },
  dusk: { glass: [0.98, 0.78, 0.74], color: 1 },
  night: { glass: [0.46, 0.46, 0.78], color: 0.75 },
  moonlight: { glass: [0.55, 0.66, 0.92], color: 0.5 },
  neon: { glass: [0.58, 0.42, 0.82], color: 1 },
  candle: { glass: [0.62, 0.46, 0.52], color: 0.85 },
  eerie: { glass: [0.4, 0.6, 0.54], color: 0.55 },
  blood: { glass: [0.72, 0.3, 0.38], color: 0.6 },
  storm: { glass: [0.58, 0.64, 0.74], color: 0.6 },
  dream: { glass: [1, 0.86, 0.97], color: 0.9 },
  memory: { glass: [0.96, 0.86, 0.7], color: 0.25 },
  mourning: { glass: [0.92, 0.92, 0.92], color: 0 },
} satisfies Record<string, { glass: [number, number, number]; color: number }>;
export type Light = keyof typeof LIGHTS;
export const lights = Object.keys(LIGHTS) as Light[];
/** Lamps are on and windows shine. */
export const isDark = (light: Light): boolean =>
  !['day', 'dusk', 'storm', 'dream', 'memory', 'mourning'].includes(light);

/** Keeps its colours in the dark: lamps, flames, screens, lit windows. */
export const shining = (piece: Art): Art => ({ ...piece, svg: shine(piece.svg) });
export const shine = (svg: string): string => (svg ? `<!--lamp-->${svg.replace(/<!--.*?-->/g, '')}<!--off-->` : '');

export function lit(piece: Art, by: Light): Art {
  if (by === 'day') return piece;
  const { glass, color } = named('light', LIGHTS, by);
  const through = (rgb: number[]) => {
    const grey = rgb[0]! * 0.3 + rgb[1]! * 0.59 + rgb[2]! * 0.11;
    return rgb.map((value, i) => Math.round((grey + (value - grey) * color) * glass[i]!));
  };
  const dim = (svg: string) =>
    painted(svg, (color) => hexOf(through(rgbOf(color)))).replace(
      /rgba\((\d+),(\d+),(\d+)/g,
      (_, r, g, b) => `rgba(${through([+r, +g, +b]).join(',')}`,
    );
  const parts = piece.svg.split(/(<!--lamp-->.*?<!--off-->)/s);
  return { ...piece, svg: sealed(parts.map((part, i) => (i % 2 ? part : dim(part))).join('')) };
}

/** Where something shines, how far, and in which colour. */
export type Lamp = [x: number, y: number, r: number, color?: string];
/** A dark picture in which lamps bring the colours back around them. */
export function lamplight(piece: Art, by: Light, lamps: readonly Lamp[]): string {
  const dim = lit(piece, by).svg;
  if (!lamps.length) return dim;
  const pools = lamps.map(([x, y, r]) => glow(x, y, r, '#ffffff', 0.85)).join('');
  const [mask, url] = define('mask', pools, {
    maskUnits: 'userSpaceOnUse',
    x: 0,
    y: 0,
    width: piece.w,
    height: piece.h,
  });
  return `${dim}${mask}<g mask="${url}">${piece.svg}</g>${lamps.map(([x, y, r, color]) => glow(x, y, r * 0.8, color, 0.28)).join('')}`;
}

/** A soft light around a place. */
export function glow(x: number, y: number, r: number, color = '#ffd98a', strength = 0.5): string {
  const stop = (offset: number, alpha: number) =>
    `<stop offset="${offset}" stop-color="${color}" stop-opacity="${alpha}"/>`;
  const [fade, url] = define('radialGradient', stop(0, strength) + stop(0.4, strength * 0.5) + stop(1, 0));
  return fade + oval(x, y, r, r, url);
}
/** Darkens everything but a round place. */
export function spotlight(x: number, y: number, r: number, w: number, h: number, strength = 0.7): string {
  const stop = (offset: number, alpha: number) =>
    `<stop offset="${offset}" stop-color="#160d28" stop-opacity="${alpha}"/>`;
  const [fade, url] = define('radialGradient', stop(0.45, 0) + stop(1, strength), {
    cx: x,
    cy: y,
    r,
    gradientUnits: 'userSpaceOnUse',
  });
  return `${fade}<rect width="${w}" height="${h}" fill="${url}"/>`;
}
