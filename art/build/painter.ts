/*
 * Paints a node tree in software onto one RGBA page. `paint` walks down the tree, handing on
 * matrix, opacity and clip box, and `look` turns each enabled component it knows into rasters:
 * pictures come from the callback, words and shapes are rendered from SVG. Everything ends in
 * `lay`, which maps a part of a raster onto the page, and `blend`, which mixes one pixel. The page
 * is the only state that changes, and it accumulates, so the order of calls decides what covers
 * what.
 */
import { Resvg } from '@resvg/resvg-js';
import { put, word } from '#art/kit/index.ts';
import { Drawing, Label, Mask, type Node, type Picture, RichText, type Shape, Skeleton, Sprite } from '#engine';
import { type Matrix, multiply, place } from '#engine/core/matrix.ts';
import { cutUp } from '#engine/view/quads.ts';
import type { Pixels } from './edge.ts';

/** Where a picture's pixels are: premultiplied, on a sheet or alone. */
export interface Raster extends Pixels {
  /**
   * Where the picture starts in `data`, in pixels; `blend` adds this to each position, so patches
   * count from the picture's own corner.
   */
  x: number;
  y: number;
  /**
   * Pixels a design unit; `patches` and `whole` need it to get from pixels to design units.
   */
  density: number;
}
/**
 * On the page and in rasters y runs down and top is the smaller number; in a node y runs up and
 * top is the larger.
 */
interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
interface Plain {
  w: number;
  h: number;
  svg: string;
}
/** A part of a raster and where it goes in a node, y up. */
interface Patch {
  /**
   * In pixels of the raster, y down, from the picture's left upper corner.
   */
  from: Box;
  to: Box;
}

/** Draws a tree of nodes without a browser, well enough to judge how it looks. Masks cut by their upright box. */
export class Painter {
  readonly page: Pixels;
  private readonly all: Box;

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly rasterOf: (picture: Picture) => Raster | null,
    private readonly showHidden = false,
  ) {
    // Starts out transparent; colours are stored multiplied by their alpha, as `blend` writes
    // them.
    this.page = { width, height, data: new Uint8Array(width * height * 4) };
    this.all = { left: 0, top: 0, right: width, bottom: height };
  }

  /** `matrix` puts the parent's coordinates, y up, onto the page, y down. */
  paint(node: Node, matrix: Matrix, opacity = 1, clip = this.all): void {
    // A hidden node takes its whole subtree with it, since the walk ends here.
    if (!node.active && !this.showHidden) return;
    const own = multiply(matrix, placeOf(node));
    // Opacity is 0 to 1 on its way down but 0 to 255 in a node: 128 within 128 gives about 0.25.
    const alpha = (opacity * node.opacity) / 255;
    const mask = node.get(Mask);
    // The box is in page coordinates, so nested masks simply intersect. It also cuts the node's
    // own components, not just its children. A mask of shape 'drawn' cuts nothing here.
    const inside = mask?.enabled && mask.shape !== 'drawn' ? cross(clip, boxOf(own, rectOf(node))) : clip;
    for (const component of node.components) if (component.enabled) this.look(component, node, own, alpha, inside);
    for (const child of node.drawOrder) this.paint(child, own, alpha, inside);
  }

  private look(component: unknown, node: Node, own: Matrix, alpha: number, clip: Box): void {
    if (component instanceof Sprite && component.picture) {
      const raster = this.rasterOf(component.picture);
      if (raster)
        for (const patch of patches(component, component.picture, raster, rectOf(node)))
          this.lay(raster, patch, own, alpha, node.color, clip);
    } else if (component instanceof Label) this.write(component, node, own, alpha, clip);
    else if (component instanceof Drawing) this.shapes(component, node, own, alpha, clip);
    else if (component instanceof Skeleton) {
      // A pose has y down, a node y up. The rectangle is therefore given with y up (pivotY 0.5 and
      // height 100 make top 50, bottom -50), and the matrix has b, c and y negated, which flips y
      // both before and after it. Without that, turns would go the wrong way.
      for (const { picture, pivotX, pivotY, matrix, alpha: fade, tint } of component.pose()) {
        const raster = picture && this.rasterOf(picture);
        if (!raster) continue;
        const [a, b, c, d, x, y] = matrix;
        const rect = {
          left: -pivotX * picture.full[0],
          top: pivotY * picture.full[1],
          right: (1 - pivotX) * picture.full[0],
          bottom: (pivotY - 1) * picture.full[1],
        };
        this.lay(raster, whole(picture, raster, rect), multiply(own, [a, -b, -c, d, x, -y]), alpha * fade, tint, clip);
      }
    } else if (component instanceof RichText) this.rich(component, node, own, alpha, clip);
  }

  private write(label: Label, node: Node, own: Matrix, alpha: number, clip: Box): void {
    const { left, right, top, bottom } = rectOf(node);
    label.lines.forEach((line, i) => {
      // A blank line draws nothing but still counts in `i`, so the lines below keep their places.
      if (!line.trim()) return;
      // White, because `lay` multiplies by the node's colour; any other colour here would darken
      // the tint.
      const art = word(line, {
        size: label.drawnSize,
        font: label.font,
        color: '#ffffff',
        weight: label.bold ? 3 : 0,
      });
      const x =
        label.align === 'left' ? left + art.w / 2 : label.align === 'right' ? right - art.w / 2 : (left + right) / 2;
      // Centres the block of lines: three lines with a step of 40 lie at +40, 0 and -40 from the
      // middle, the first on top.
      const y = (top + bottom) / 2 + ((label.lines.length - 1) / 2 - i) * label.lineStep;
      // The outline goes first, so that the letters cover its inner half.
      if (label.outline) this.stamp(outlined(art, label.outline), x, y, own, alpha, label.outlineColor, clip);
      this.stamp(art, x, y, own, alpha, node.color, clip);
    });
  }

  private rich(text: RichText, node: Node, own: Matrix, alpha: number, clip: Box): void {
    const { left, top } = rectOf(node);
    for (const part of text.parts) {
      if (!part.text.trim()) continue;
      const art = word(part.text, { size: part.size, font: text.font, color: '#ffffff', weight: 0 });
      // `stamp` wants the middle, hence half the width is added; `part.y` counts down from the
      // node's top.
      this.stamp(art, left + part.x + part.width / 2, top - part.y, own, alpha, part.color ?? node.color, clip);
    }
  }

  private shapes(drawing: Drawing, node: Node, own: Matrix, alpha: number, clip: Box): void {
    const [w, h] = [this.width, this.height];
    const svg = drawing.shapes.map((shape) => {
      const { fill, line, width = 2, alpha: part = 1 } = shape.look;
      const paint =
        shape.kind === 'line'
          ? `fill="none" stroke="${css(line ?? fill ?? 0)}" stroke-linecap="round" stroke-width="${shape.width}"`
          : `fill="${fill === undefined ? 'none' : css(fill)}" ${line === undefined ? '' : `stroke="${css(line)}" stroke-width="${width}"`}`;
      return outline(shape, `${paint} opacity="${part}"`);
    });
    // The node's matrix goes into the SVG, so the shapes are rendered at their final size on a
    // raster as large as the page. It is then laid with the identity matrix, pixel on pixel,
    // without being blurred.
    const art = { w: 0, h: 0, svg: `<g transform="matrix(${own.join(' ')})">${svg.join('')}</g>` };
    const raster = rasterize(art.svg, w, h);
    this.lay(
      raster,
      { from: { left: 0, top: 0, right: w, bottom: h }, to: { left: 0, top: 0, right: w, bottom: h } },
      [1, 0, 0, 1, 0, 0],
      alpha,
      node.color,
      clip,
    );
  }

  /** Puts small art with its middle at (x, y) of a node whose coordinates `own` puts onto the page. */
  stamp(
    art: Plain,
    x: number,
    y: number,
    own: Matrix,
    alpha = 1,
    color = 0xffffff,
    clip = this.all,
    width = art.w,
  ): void {
    // Two pixels an art unit, so that small text stays sharper when enlarged.
    const density = 2;
    // Room for strokes that reach beyond the art's box; what sticks out more than 10 units is cut
    // off.
    const pad = 10;
    const [w, h] = [art.w + pad * 2, art.h + pad * 2];
    const svg = put(art, (w / 2) * density, (h / 2) * density, art.w * density);
    const raster = rasterize(svg, Math.ceil(w * density), Math.ceil(h * density));
    // The padding shrinks along with the art: 100 wide, padded to 120 and shown at width 50, gives
    // dx 30, of which the art itself takes 25.
    const [dx, dy] = [(w / 2) * (width / art.w), (h / 2) * (width / art.w)];
    const to = { left: x - dx, right: x + dx, top: y + dy, bottom: y - dy };
    this.lay(
      raster,
      { from: { left: 0, top: 0, right: w * density, bottom: h * density }, to },
      own,
      alpha,
      color,
      clip,
    );
  }

  /** Lays a part of a raster over the page. */
  private lay(raster: Raster, { from, to }: Patch, own: Matrix, alpha: number, color: number, clip: Box): void {
    const [kx, ky] = [(to.right - to.left) / (from.right - from.left), (to.bottom - to.top) / (from.bottom - from.top)];
    // Goes from raster pixels through the node to the page. With y up in the node, `ky` is
    // negative, which turns the raster's rows the right way round.
    const [a, b, c, d, x, y] = multiply(own, [kx, 0, 0, ky, to.left - from.left * kx, to.top - from.top * ky]);
    const det = a * d - b * c;
    // A scale of zero has no inverse, and an empty part gives an infinite or undefined one;
    // neither can be drawn.
    if (!det || !Number.isFinite(det) || alpha <= 0) return;
    const area = cross(clip, boxOf([a, b, c, d, x, y], from));
    // The raster's colours already contain their alpha, so opacity must multiply all four
    // channels: 0xff8000 at alpha 0.5 gives about 0.5, 0.25, 0 and 0.5.
    const tint = [(color >> 16) & 255, (color >> 8) & 255, color & 255, 255].map((t) => (t / 255) * alpha);
    const page = this.page.data;
    for (let py = Math.floor(area.top); py < Math.ceil(area.bottom); py++) {
      for (let px = Math.floor(area.left); px < Math.ceil(area.right); px++) {
        // Asks for each page pixel's middle where it comes from in the raster, by the inverse
        // matrix. Going the other way would leave holes when enlarging.
        const [dx, dy] = [px + 0.5 - x, py + 0.5 - y];
        const u = (d * dx - c * dy) / det;
        const v = (a * dy - b * dx) / det;
        // Half a pixel beyond the part still counts; `blend` repeats the edge pixel there.
        if (u < from.left - 0.5 || v < from.top - 0.5 || u > from.right + 0.5 || v > from.bottom + 0.5) continue;
        // The half taken off makes whole numbers mean the middles of pixels, as `blend` expects.
        blend(page, (py * this.width + px) * 4, raster, u - 0.5, v - 0.5, from, tint);
      }
    }
  }
}

/** Mixes the four pixels around a point and lays them over the page's. */
function blend(
  page: Uint8Array,
  at: number,
  { data, width, x, y }: Raster,
  u: number,
  v: number,
  from: Box,
  tint: readonly number[],
): void {
  const [left, top] = [Math.floor(u), Math.floor(v)];
  const [fx, fy] = [u - left, v - top];
  // Kept within the part, so that neighbours on the same sheet do not bleed in. `| 0` makes an
  // index of limits that are fractions, such as those with `HAIR`.
  const column = (i: number) => Math.min(from.right - 1, Math.max(from.left, i)) | 0;
  const row = (i: number) => Math.min(from.bottom - 1, Math.max(from.top, i)) | 0;
  const [x0, x1] = [column(left) + x, column(left + 1) + x];
  const [y0, y1] = [(row(top) + y) * width, (row(top + 1) + y) * width];
  const mixed = (c: number) =>
    (data[(y0 + x0) * 4 + c]! * (1 - fx) + data[(y0 + x1) * 4 + c]! * fx) * (1 - fy) +
    (data[(y1 + x0) * 4 + c]! * (1 - fx) + data[(y1 + x1) * 4 + c]! * fx) * fy;
  const alpha = mixed(3) * tint[3]!;
  // Less than half a step of alpha would leave no visible trace.
  if (alpha < 0.5) return;
  const free = 1 - alpha / 255;
  // A byte array cuts off fractions and wraps above 255, hence the added half and the limit: 127.5
  // over an opaque 255 comes to 255.5 and is stored as 255.
  for (let c = 0; c < 3; c++) page[at + c] = Math.min(255, mixed(c) * tint[c]! + page[at + c]! * free + 0.5);
  page[at + 3] = Math.min(255, alpha + page[at + 3]! * free + 0.5);
}

/** The pieces in which a sprite shows its picture, cut as the game's own view cuts them. A radial filling is drawn whole. */
function patches(sprite: Sprite, picture: Picture, { density }: Raster, { left, top, right, bottom }: Box): Patch[] {
  const { full, borders, width, height } = picture;
  // The raster may hold only a part of the full picture; this is its place there in design units.
  // 200 pixels at density 2 are 100 units.
  const part = { x: picture.left ?? 0, y: picture.top ?? 0, width: width / density, height: height / density };
  const { mode, fill, fillFrom } = sprite;
  const look = { mode: fillFrom === 'radial' && mode === 'filled' ? 'simple' : mode, fill, fillFrom } as const;
  const cut = cutUp(look, { full, part, borders }, [right - left, top - bottom]);
  return Array.from({ length: cut.positions.length / 8 }, (_, i) => {
    // Four points each: the first is the left upper one, the third lies opposite.
    const [x0, y0, , , x1, y1] = cut.positions.subarray(i * 8) as unknown as number[];
    const [u0, v0, , , u1, v1] = cut.uvs.subarray(i * 8) as unknown as number[];
    // From a fraction of the full picture to a pixel of the raster: 0.5 of 300 is 150, less a
    // part.x of 20 is 130, at density 2 pixel 260.
    const column = (u: number) => (u * full[0] - part.x) * density;
    const row = (v: number) => (v * full[1] - part.y) * density;
    // Pixels that are drawn out have no width of their own.
    return {
      from: { left: column(u0!), right: column(u1!) + HAIR, top: row(v0!), bottom: row(v1!) + HAIR },
      to: { left: left + x0!, right: left + x1!, top: top - y0!, bottom: top - y1! },
    };
  });
}

/**
 * Keeps the division in `lay` finite for parts without width or height; otherwise it would skip
 * them and leave gaps.
 */
const HAIR = 1e-4;

/** The whole picture, stretched to the rectangle. */
function whole(picture: Picture, { density }: Raster, rect: Box): Patch {
  // Design units are scaled by the full size, and the raster is then set in by its left and top,
  // so a trimmed picture keeps its place.
  const [kx, ky] = [(rect.right - rect.left) / picture.full[0], (rect.top - rect.bottom) / picture.full[1]];
  const [left, top] = [rect.left + (picture.left ?? 0) * kx, rect.top - (picture.top ?? 0) * ky];
  return {
    from: { left: 0, top: 0, right: picture.width, bottom: picture.height },
    to: { left, top, right: left + (picture.width / density) * kx, bottom: top - (picture.height / density) * ky },
  };
}

const css = (color: number) => `#${color.toString(16).padStart(6, '0')}`;
/**
 * Strokes of the art's own are removed, as they would override the group's. A stroke lies half
 * inside the edge, hence twice the width. It is white to take the outline colour as tint.
 */
const outlined = (art: Plain, width: number) => ({
  ...art,
  svg: `<g stroke="#fff" stroke-width="${width * 2}" stroke-linejoin="round">${art.svg.replace(/ stroke[-a-z]*="[^"]*"/g, '')}</g>`,
});

function outline(shape: Shape, paint: string): string {
  if (shape.kind === 'rect')
    return `<rect x="${shape.x}" y="${shape.y}" width="${shape.width}" height="${shape.height}" rx="${shape.radius ?? 0}" ${paint}/>`;
  if (shape.kind === 'ellipse')
    return `<ellipse cx="${shape.x}" cy="${shape.y}" rx="${shape.radiusX}" ry="${shape.radiusY}" ${paint}/>`;
  if (shape.kind === 'line') return `<path d="M${shape.from.x} ${shape.from.y}L${shape.to.x} ${shape.to.y}" ${paint}/>`;
  return `<path d="M${shape.points.map((p) => `${p.x} ${p.y}`).join('L')}z" ${paint}/>`;
}

/**
 * The density of 1 is only nominal: `stamp` renders with 2, but `lay` goes by the patch's boxes
 * and does not read it.
 */
function rasterize(svg: string, width: number, height: number): Raster {
  const image = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${svg}</svg>`, {
    font: { loadSystemFonts: false },
  }).render();
  return { x: 0, y: 0, density: 1, width, height, data: image.pixels };
}

/** The node's rectangle in its own coordinates. */
const rectOf = (node: Node): Box => ({
  left: -node.anchorX * node.width,
  right: (1 - node.anchorX) * node.width,
  top: (1 - node.anchorY) * node.height,
  bottom: -node.anchorY * node.height,
});

/** From a node's own coordinates to its parent's. */
export const placeOf = ({ x, y, angle, scaleX, scaleY }: Node): Matrix =>
  place([1, 0, 0, 1, 0, 0], x, y, angle, angle, scaleX, scaleY);

/** The upright box, on the page, around a rectangle. */
function boxOf([a, b, c, d, x, y]: Matrix, { left, top, right, bottom }: Box): Box {
  // All four corners are needed, since after a turn any of them may lie outermost.
  const xs = [left, right].flatMap((u) => [top, bottom].map((v) => a * u + c * v + x));
  const ys = [left, right].flatMap((u) => [top, bottom].map((v) => b * u + d * v + y));
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
}
/**
 * Boxes that do not meet give left beyond right or top beyond bottom; the loops in `lay` then run
 * over nothing.
 */
const cross = (p: Box, q: Box): Box => ({
  left: Math.max(p.left, q.left),
  top: Math.max(p.top, q.top),
  right: Math.min(p.right, q.right),
  bottom: Math.min(p.bottom, q.bottom),
});
