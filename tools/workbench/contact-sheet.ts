import sharp from 'sharp';

const COLUMNS = 5;
/** Each picture is as wide as on a phone. */
const WIDTH = 375;
const GAP = 6;

/** Writes pictures of one size side by side into one, in reading order. */
export async function contactSheet(pictures: readonly Buffer[], path: string): Promise<void> {
  const small = await Promise.all(
    pictures.map((picture) => sharp(picture).resize(WIDTH).raw().toBuffer({ resolveWithObject: true })),
  );
  const [across, down] = [WIDTH + GAP, (small[0]?.info.height ?? 0) + GAP];
  const width = across * Math.min(COLUMNS, small.length) - GAP;
  const height = down * Math.ceil(small.length / COLUMNS) - GAP;
  await sharp({ create: { width, height, channels: 3, background: '#000' } })
    .composite(
      small.map(({ data, info }, i) => ({
        input: data,
        raw: info,
        left: (i % COLUMNS) * across,
        top: Math.floor(i / COLUMNS) * down,
      })),
    )
    .png({ compressionLevel: 3 })
    .toFile(path);
}
