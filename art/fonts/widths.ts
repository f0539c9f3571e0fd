/** Prints the fonts' widths as src/engine/components/text-measure.ts has them: node tools/run.js art/fonts/widths.ts */
import { FAMILIES, faceOf } from './faces.ts';

for (const [family, names] of Object.entries(FAMILIES)) {
  const faces = await Promise.all([...names, ...FAMILIES.text].map(faceOf));
  const width = (character: string) => {
    const { font } = faces.find(({ draws }) => draws.has(character))!;
    return Math.round((100 * font.glyphForCodePoint(character.codePointAt(0)!).advanceWidth) / font.unitsPerEm);
  };
  console.log(
    `${family}: widths(${width('好')}, \`${Array.from({ length: 95 }, (_, i) => width(String.fromCharCode(32 + i))).join(' ')}\`),`,
  );
}
