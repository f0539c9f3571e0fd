/** What all hunts draw. Build time only. */
import { type Art, C, clip, type Doll, fit, line, mix, oval, type Part, put, rect, word } from '#art/kit/index.ts';
import { charactersOf } from './TypoQuestData.ts';

/** Somebody's face in a round frame. */
export const portrait = (who: Doll, color: string): Art =>
  mix(100, 100, clip(oval(50, 50, 50, 50, '#000'), rect(0, 0, 100, 100, color) + put(who, 50, who.h / 4 - 27, 150)));

/** The answer picture: each wrong character of the lines in its clause, and the right one beside it. */
export function corrections(lines: readonly string[]): Art {
  // Clauses are cut before the braces are read, so a correction has to be a character and not one
  // of these marks. The end of a line ends a clause too.
  const clauses = lines.flatMap((marked) => marked.split(/[，。！？：～　]/)).map(charactersOf);
  const columns = Math.max(...clauses.map((clause) => clause.length));
  const entries = clauses.flatMap((clause) => {
    const quote = clause.map(({ shown }) => shown);
    // A clause with two wrong characters gives two entries, each marking only its own; a clause
    // without any gives none.
    return clause.flatMap(({ shown, right }, i) => (shown === right ? [] : entry(quote, i, right, columns)));
  });
  const h = 470 / entries.length;
  const rows = entries.map(
    (row, i) => rect(3, i * h + 2, 550, h - 4, '#dff1fb', 14) + fit(row, 278, (i + 0.5) * h, 530, h - 6),
  );
  return mix(556, 470, ...rows);
}

function entry(quote: readonly string[], wrong: number, right: string, columns: number): Art {
  const letter = (character: string, color: string): Art => word(character, { font: 'text', size: 46, color });
  // Characters stand 52 apart. As `columns` is that of the longest clause, all entries are equally
  // wide and their arrows lie below one another: with 7 columns the arrow starts at 384 and the
  // right character stands at 458.
  const end = columns * 52;
  return mix(
    end + 130,
    62,
    oval(32 + wrong * 52, 31, 29, 30, C.butter),
    ...quote.map((character, i): Part => [letter(character, i === wrong ? C.red : C.ink), 32 + i * 52, 30]),
    line(`M${end + 20} 31h32m-12-12l12 12l-12 12`, C.steel, 6),
    [letter(right, C.jade), end + 94, 30],
  );
}
