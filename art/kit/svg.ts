/** The drawing language. A piece of art has its own box from (0, 0) to (w, h), y down, and is plain SVG inside. */
import { createHash } from 'node:crypto';
import { createRequire } from 'node:module';
import { named } from '#art/named.ts';

type Icons = typeof import('@iconify-json/fluent-emoji-flat/icons.json')['icons'];
export type EmojiName = keyof Icons;
const icons = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json').icons as Record<
  string,
  { body: string; width?: number; height?: number }
>;

export interface Art {
  w: number;
  h: number;
  svg: string;
  /** For art that is stretched: how much of each side keeps its shape (left, top, right, bottom). */
  borders?: [left: number, top: number, right: number, bottom: number];
}

/** Colours of the emoji set, so that what we draw ourselves looks like what we borrow. */
// biome-ignore format: a palette
export const C = {
  ink: '#402a32', night: '#321b41', plum: '#533566', violet: '#8d65c5', lilac: '#cdc4d6', mist: '#f3eef8',
  red: '#f8312f', rose: '#f92f60', wine: '#ca0b4a', pink: '#ff8687', blush: '#ffb9b5', orange: '#ff822d', amber: '#f9c23c',
  yellow: '#ffc83d', butter: '#ffdea7', green: '#44911b', leaf: '#86d72f', mint: '#a8dcc6', jade: '#00a67d',
  blue: '#00a6ed', navy: '#433b6b', sky: '#aeddff', steel: '#9b9b9b', silver: '#d3d3d3', white: '#ffffff', paper: '#fffaf0',
  oak: '#d3883e', wood: '#a56953', walnut: '#7d4533', skin: '#ffd7c2', shade: '#f4c6ad',
} as const;

/** See-through dark and light, for shades and shine on any colour. */
export const dark = (alpha = 0.16) => `rgba(50,27,65,${alpha})`;
export const light = (alpha = 0.35) => `rgba(255,255,255,${alpha})`;

type More = Record<string, string | number>;
const attributes = (more: More) =>
  Object.entries(more)
    .map(([k, v]) => ` ${k}="${v}"`)
    .join('');

export function art(w: number, h: number, svg: string): Art {
  if (svg.includes('undefined') || svg.includes('NaN')) {
    const [place = ''] = /[\w-]+="[^"]*?(undefined|NaN)/.exec(svg) ?? [];
    throw new Error(`a colour or a number of this drawing does not exist: ${place.slice(-60)}`);
  }
  return { w, h, svg };
}
export const rect = (x: number, y: number, w: number, h: number, fill: string, r = 0, more: More = {}) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"${attributes(more)}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more: More = {}) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${attributes(more)}/>`;
export const path = (d: string, fill: string, more: More = {}) => `<path d="${d}" fill="${fill}"${attributes(more)}/>`;
export const line = (d: string, color: string, width: number, more: More = {}) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${attributes(more)}/>`;
export const many = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** One picture of the emoji set; `colors` repaints it: emoji('television', { '#83cbff': '#ffffff' }). */
export function emoji(name: EmojiName, colors: Record<string, string> = {}): Art {
  const icon = named('emoji', icons, name);
  return recolour(art(icon.width ?? 32, icon.height ?? 32, sealed(icon.body)), colors);
}

/** A piece in another's box: centre, width, turn in degrees clockwise, mirrored. */
export type Part = [piece: Art, x: number, y: number, width?: number, turn?: number, flip?: boolean];
export function put(piece: Art, x: number, y: number, width = piece.w, turn = 0, flip = false): string {
  const k = short(width / piece.w);
  const turned = turn ? ` rotate(${turn})` : '';
  return `<g transform="translate(${short(x)} ${short(y)})${turned} scale(${flip ? -k : k} ${k}) translate(${-piece.w / 2} ${-piece.h / 2})">${piece.svg}</g>`;
}
/** Pieces and plain shapes together in a new box, the first at the back. */
export const mix = (w: number, h: number, ...parts: (Part | string)[]): Art =>
  art(w, h, parts.map((part) => (typeof part === 'string' ? part : put(...part))).join(''));
/** The same with (0, 0) in the middle of the box, as in a prefab; y still goes down. */
export const centred = (w: number, h: number, ...parts: (Part | string)[]): Art =>
  art(w, h, move(mix(w, h, ...parts).svg, w / 2, h / 2));
/** A part that stands on the ground: by its lower edge instead of its middle. */
export const stand = (piece: Art, x: number, ground: number, width = piece.w, turn = 0, flip = false): Part => [
  piece,
  x,
  ground - (width * piece.h) / piece.w / 2,
  width,
  turn,
  flip,
];
/** Cut paper lying on the page: a soft shadow under whatever is inside. */
export function laid(svg: string, depth = 7): string {
  const shade = `<feOffset in="SourceAlpha" dy="${depth * 0.8}"/><feGaussianBlur stdDeviation="${depth}" result="soft"/><feFlood flood-color="#5b3a4a" flood-opacity="0.32"/><feComposite in2="soft" operator="in"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge>`;
  const [filter, url] = define('filter', shade, {
    'color-interpolation-filters': 'sRGB',
    x: '-2%',
    y: '-2%',
    width: '104%',
    height: '106%',
  });
  return `${filter}<g filter="${url}">${svg}</g>`;
}
/** Small differences that stay the same for the same seed: numbers from 0 to 1. */
export function dice(seed: number): () => number {
  let state = (seed * 2654435761) >>> 0 || 1;
  return () => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9) >>> 0;
    return ((state ^ (state >>> 13)) >>> 0) / 4294967296;
  };
}
export const short = (n: number) => Math.round(n * 1000) / 1000;

/**
 * Names inside SVG are shared by everything in one picture, so no piece chooses its own: they come from the content.
 * `define` makes a gradient, clip, mask or filter and gives [its definition, how to point at it].
 */
export function define(tag: string, inside: string, more: More = {}): [definition: string, url: string] {
  const text = attributes(more) + inside;
  const id = `${tag[0]}${hash(text)}`;
  return [`<${tag} id="${id}"${text.slice(0, text.length - inside.length)}>${inside}</${tag}>`, `url(#${id})`];
}
/** Names after the whole content: for foreign SVG, and for a piece whose inside has changed. */
export function sealed(svg: string): string {
  if (!svg.includes('id="')) return svg;
  const mark = hash(svg);
  return svg.replace(/\b(id="|url\(#|href="#)/g, `$1${mark}`);
}
const hash = (text: string) => createHash('md5').update(plain(text)).digest('hex').slice(0, 7);

/** What is written in a drawing, where its letters have become shapes: for checks, which read it with `writingIn`. */
export const readable = (text: string, w: number, h: number, size: number): string =>
  ` data-text="${[w, h, size].map(Math.round).join(' ')} ${text.replace(/[<>&"]/g, ' ')}"`;
/** Without that. */
export const plain = (svg: string): string => svg.replace(/ data-text="[^"]*"/g, '');

/** Shows `inside` only where `shape` is. */
export function clip(shape: string, inside: string): string {
  const [definition, url] = define('clipPath', shape);
  return `${definition}<g clip-path="${url}">${inside}</g>`;
}
/** Without what reaches out of its box: somebody behind a counter, a scene in a photo. */
export const cropped = (piece: Art): Art => ({ ...piece, svg: clip(rect(0, 0, piece.w, piece.h, '#000'), piece.svg) });
/** Shows `inside` except where `shape` is. */
export function cut(shape: string, inside: string): string {
  const [definition, url] = define(
    'mask',
    `${rect(-2000, -2000, 6000, 6000, '#fff')}<g fill="#000" stroke="#000">${shape}</g>`,
    {
      maskUnits: 'userSpaceOnUse',
      x: -2000,
      y: -2000,
      width: 6000,
      height: 6000,
    },
  );
  return `${definition}<g mask="${url}">${inside}</g>`;
}
/** Moves, scales and turns plain shapes. */
export const move = (svg: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${short(x)} ${short(y)})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${svg}</g>`;

export const flip = (piece: Art): Art =>
  art(piece.w, piece.h, `<g transform="translate(${piece.w}) scale(-1 1)">${piece.svg}</g>`);
/** Puts other colours in the place of some: { '#f8312f': C.blue }. */
export function recolour(piece: Art, colors: Record<string, string>): Art {
  if (!Object.keys(colors).length) return piece;
  return repaint(piece, (color) => colors[color] ?? color);
}
/** Every colour of the piece goes through `change`, as #rrggbb. */
export const repaint = (piece: Art, change: (color: string) => string): Art => ({
  ...piece,
  svg: sealed(painted(piece.svg, change)),
});
/** Red, green and blue of `#rrggbb`, 0 to 255; and back, rounded. */
export const rgbOf = (color: string): number[] => [...Buffer.from(color.slice(1), 'hex')];
export const hexOf = (rgb: readonly number[]): string =>
  `#${Buffer.from(Uint8ClampedArray.from(rgb, Math.round)).toString('hex')}`;
export const painted = (svg: string, change: (color: string) => string): string =>
  svg.replace(/(?<=")#([0-9a-f]{6}|[0-9a-f]{3})(?=")/gi, (color) =>
    change((color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color).toLowerCase()),
  );

/** The outline of a piece, filled with one colour. A colour filter would do it too, but resvg breaks down on clips within filters. */
export const silhouette = (piece: Art, color: string = C.night): Art => ({
  ...piece,
  svg: piece.svg
    .replace(/\b(fill|stroke|stop-color)="(?!none")[^"]*"/g, `$1="${color}"`)
    .replace(/ (fill-|stroke-|stop-)?opacity="[^"]*"/g, ''),
});
export const faded = (piece: Art, opacity: number): Art => ({
  ...piece,
  svg: `<g opacity="${opacity}">${piece.svg}</g>`,
});
