/** Paper edges: the white rim of a die-cut sticker, as even as scissors make it, and the soft shadow below cut paper. */

/** Premultiplied RGBA pixels, rows from the top. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
  /**
   * Has it gradients and smooth edges, as photos have? Else it is flat: few colours and hard edges, which take a third of
   * the bytes and look the same, as the screen smooths what it shrinks.
   */
  soft?: boolean;
}

const FAR = 1e20;
const WHITE = [255, 253, 247];
const SHADOW = [91, 58, 74];
/** Shadows of flat pictures fade in so many steps. */
const STEPS = 4;

/** Puts a sticker's rim of that width, in pixels, and its shadow, if wished, under the picture. */
export function rim({ width, height, data, soft }: Pixels, edge: number, shadow: boolean): void {
  const size = width * height;
  // As far as the rim reaches and a bit further, then back: narrow nooks close, as no scissors would follow them.
  const nook = edge * 0.9;
  const field = new Float32Array(size);
  for (let i = 0; i < size; i++) {
    const a = data[i * 4 + 3]! / 255;
    const out = a < 0.5 ? 0.5 - a : 0;
    field[i] = a === 0 ? FAR : out * out;
  }
  distances(field, width, height, edge + nook + 1);
  for (let i = 0; i < size; i++) {
    const inside = edge + nook - Math.sqrt(field[i]!);
    field[i] = inside <= 0 ? 0 : inside >= 0.5 ? FAR : inside * inside;
  }
  distances(field, width, height, edge + nook + 1);
  const cut = new Float32Array(size);
  for (let i = 0; i < size; i++) cut[i] = Math.min(1, Math.max(0, Math.sqrt(field[i]!) - nook + 0.5));
  if (!soft) for (let i = 0; i < size; i++) cut[i] = Math.round(cut[i]!);
  const blur = shadow ? blurred(cut, width, height, edge * 0.5) : null;
  const down = Math.round(edge * 0.5) * width;
  for (let i = 0; i < size; i++) {
    const white = cut[i]!;
    const dark = blur && i >= down ? blur[i - down]! : 0;
    under(data, i * 4, white, (soft ? dark : stepped(dark)) * 0.36 * (1 - white));
  }
}

/** Puts only a shadow under the picture, as of thick coloured paper lying on the page. */
export function shade({ width, height, data, soft }: Pixels, depth: number): void {
  const size = width * height;
  const alpha = new Float32Array(size);
  for (let i = 0; i < size; i++) alpha[i] = data[i * 4 + 3]! / 255;
  const blur = blurred(alpha, width, height, depth * 0.9);
  const down = Math.round(depth * 0.8) * width;
  for (let i = down; i < size; i++) {
    const dark = blur[i - down]!;
    under(data, i * 4, 0, (soft ? dark : stepped(dark)) * 0.3);
  }
}

const stepped = (dark: number): number => Math.round(dark * STEPS) / STEPS;

function under(data: Uint8Array, at: number, white: number, shade: number): void {
  const free = 1 - data[at + 3]! / 255;
  if (free === 0 || white + shade === 0) return;
  for (let c = 0; c < 3; c++) data[at + c] = data[at + c]! + free * (white * WHITE[c]! + shade * SHADOW[c]!);
  data[at + 3] = data[at + 3]! + free * (white + shade) * 255 + 0.5;
}

/**
 * The squares of the distances to the nearest zero, in place, as far as `reach`; what is further off stays far
 * (Felzenszwalb and Huttenlocher: parabolas, column by column, then row by row).
 */
function distances(field: Float32Array, width: number, height: number, reach: number): void {
  const line = new Float32Array(Math.max(width, height));
  const found = new Float32Array(line.length);
  for (let x = 0; x < width; x++) {
    for (let y = 0; y < height; y++) line[y] = field[y * width + x]!;
    nearest(line, height, found, reach * reach);
    for (let y = 0; y < height; y++) field[y * width + x] = found[y]!;
  }
  for (let y = 0; y < height; y++) {
    const row = field.subarray(y * width, (y + 1) * width);
    line.set(row);
    nearest(line, width, row, reach * reach);
  }
}
let foot = new Int32Array(4096);
let border = new Float64Array(4097);

/** The lowest of the parabolas that stand on the line's points, at each point. */
function nearest(line: Float32Array, length: number, found: Float32Array, far: number): void {
  if (foot.length < length) [foot, border] = [new Int32Array(length), new Float64Array(length + 1)];
  let k = -1;
  for (let q = 0; q < length; q++) {
    const f = line[q]!;
    // The inner points of an area that is all zero reach nobody else.
    if (f > far || (f === 0 && q > 0 && q < length - 1 && line[q - 1] === 0 && line[q + 1] === 0)) continue;
    let s = -FAR;
    while (k >= 0) {
      const r = foot[k]!;
      s = ((f - line[r]!) / (q - r) + q + r) / 2;
      if (s > border[k]!) break;
      k--;
    }
    k++;
    foot[k] = q;
    border[k] = k === 0 ? -FAR : s;
    border[k + 1] = FAR;
  }
  if (k < 0) {
    for (let q = 0; q < length; q++) found[q] = line[q]! === 0 ? 0 : FAR;
    return;
  }
  for (let q = 0, at = 0; q < length; q++) {
    if (line[q] === 0) {
      found[q] = 0;
      continue;
    }
    while (border[at + 1]! < q) at++;
    const r = foot[at]!;
    found[q] = (q - r) * (q - r) + line[r]!;
  }
}

/** Blurred by boxes, which come close to a bell curve. */
function blurred(field: Float32Array, width: number, height: number, sigma: number): Float32Array {
  const radius = Math.max(1, Math.round(sigma));
  const part = 1 / (radius * 2 + 1);
  const [across, down] = [new Float32Array(field.length), new Float32Array(field.length)];
  const sums = new Float32Array(width);
  for (const from of [field, down]) {
    for (let y = 0; y < height; y++) {
      const start = y * width;
      let sum = 0;
      for (let x = 0; x < radius; x++) sum += from[start + x]!;
      for (let x = 0; x < width; x++) {
        if (x + radius < width) sum += from[start + x + radius]!;
        if (x > radius) sum -= from[start + x - radius - 1]!;
        across[start + x] = sum * part;
      }
    }
    sums.fill(0);
    for (let y = -radius; y < height; y++) {
      const [enter, leave] = [(y + radius) * width, (y - radius - 1) * width];
      if (y + radius < height) for (let x = 0; x < width; x++) sums[x] = sums[x]! + across[enter + x]!;
      if (y > radius) for (let x = 0; x < width; x++) sums[x] = sums[x]! - across[leave + x]!;
      if (y >= 0) for (let x = 0; x < width; x++) down[y * width + x] = sums[x]! * part;
    }
  }
  return down;
}
