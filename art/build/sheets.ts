import sharp from 'sharp';
import { hashOf, kept, write } from '#art/kept.ts';
import { type Cut, isOpaque } from './cut.ts';
import { SHEET_VERSION } from './version.ts';

/** Phones draw textures up to this size. */
const LARGEST = 4096;
/** Pictures share sheets up to this size. */
const SHEET = 2048;
/** How wide late sheets are at most: one holds a page of the level list. */
const LATE = 1280;
/** Between two pictures on a sheet: a pixel is left of it where they show at a quarter of their size. */
const GAP = 4;
/** Everything lies at even places: small phones show sheets in half size. */
const even = (n: number): number => n + (n % 2);

export interface Piece {
  key: string;
  density: number;
  cut: Cut;
  /** Seldom looked at: it shares no sheet with what shows all the time. */
  late?: boolean;
}
export interface Sheet extends Pick<Piece, 'density' | 'late'> {
  width: number;
  height: number;
  pieces: { piece: Piece; x: number; y: number }[];
}

/** Lays pictures out on sheets; a full background gets one of its own. */
export function arrange(pieces: readonly Piece[]): Sheet[] {
  // Without holes a picture costs less on a sheet of its own.
  const alone = pieces.filter(({ cut }) => cut.width * cut.height > (isOpaque(cut) ? 100_000 : 2_000_000));
  const sheets = alone.map((piece): Sheet => {
    const { width, height } = piece.cut;
    if (Math.max(width, height) > LARGEST)
      throw new Error(`a picture of ${width} x ${height} pixels is too large for phones: ${LARGEST} is the most`);
    return { ...piece, width, height, pieces: [{ piece, x: 0, y: 0 }] };
  });
  const kindOf = ({ density, cut, late }: Piece) => `${density} ${cut.soft} ${late}`;
  for (const kind of new Set(pieces.map(kindOf))) {
    const group = pieces.filter((piece) => kindOf(piece) === kind && !alone.includes(piece));
    if (group.length) sheets.push(...rows(group));
  }
  return sheets;
}

/** Rows of pictures, the highest first, on sheets about as wide as high. */
function rows(pieces: readonly Piece[]): Sheet[] {
  const sorted = [...pieces].sort((a, b) => b.cut.height - a.cut.height || b.cut.width - a.cut.width);
  const area = sorted.reduce((sum, { cut }) => sum + (cut.width + GAP) * (cut.height + GAP), 0);
  const widest = Math.max(...sorted.map(({ cut }) => cut.width));
  const limit = Math.min(pieces[0]?.late ? LATE : SHEET, Math.max(widest, Math.ceil(Math.sqrt(area) * 1.04)));
  const sheets: Sheet[] = [];
  let sheet: Sheet | undefined;
  let [x, y, row] = [0, 0, 0];
  for (const piece of sorted) {
    const { width, height } = piece.cut;
    if (sheet && x + width > limit) [x, y, row] = [0, even(y + row + GAP), 0];
    if (!sheet || y + height > SHEET) {
      sheet = { ...piece, width: 0, height: 0, pieces: [] };
      sheets.push(sheet);
      [x, y, row] = [0, 0, 0];
    }
    sheet.pieces.push({ piece, x, y });
    sheet.width = Math.max(sheet.width, even(x + width));
    sheet.height = Math.max(sheet.height, even(y + height));
    x = even(x + width + GAP);
    row = Math.max(row, height);
  }
  return sheets;
}

/** How well sheets are packed; 'thoroughly' takes seconds for each and saves a third where there are many pictures. */
export type Packing = 'quickly' | 'well' | 'thoroughly';

/** Writes a sheet as WebP and tells the file's name. */
export async function saveSheet(sheet: Sheet, folder: string, packing: Packing): Promise<string> {
  const places = sheet.pieces.map(({ piece, x, y }) => [piece.key, x, y]);
  const name = `${hashOf(places, packing, SHEET_VERSION)}.webp`;
  await write(`${folder}/${name}`, await kept(`sheets/${name}`, () => encode(sheet, packing)));
  return name;
}

async function encode(sheet: Sheet, packing: Packing): Promise<Uint8Array> {
  const { width, height } = sheet;
  const data = draw(sheet);
  const image = sharp(straight(data), { raw: { width, height, channels: 4 } });
  const soft = sheet.pieces.some(({ piece }) => piece.cut.soft);
  return (isOpaque({ width, height, data }) ? image.removeAlpha() : image)
    .webp(
      soft
        ? { quality: 60, alphaQuality: 60, effort: packing === 'quickly' ? 3 : 6 }
        : { lossless: true, ...(packing === 'thoroughly' ? { quality: 100, effort: 6 } : { effort: 2 }) },
    )
    .toBuffer();
}

function draw({ width, height, pieces }: Sheet): Uint8Array {
  const data = new Uint8Array(width * height * 4);
  for (const { piece, x, y } of pieces) {
    const { cut } = piece;
    for (let row = 0; row < cut.height; row++) {
      data.set(cut.data.subarray(row * cut.width * 4, (row + 1) * cut.width * 4), ((y + row) * width + x) * 4);
    }
  }
  return data;
}

/** From premultiplied colours to plain ones, in place. */
function straight(data: Uint8Array): Uint8Array {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha > 0 && alpha < 255)
      for (let c = 0; c < 3; c++) data[i + c] = Math.min(255, (data[i + c]! * 255) / alpha + 0.5);
  }
  return data;
}
