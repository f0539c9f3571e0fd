/** More names than these are not listed when one is wrong, only those near it. */
const ALL = 80;

/** What a table holds under a name. One that is not there stops the build, and whoever wrote it learns what there is. */
export function named<T>(what: string, table: Readonly<Record<string, T>>, name: string): T {
  if (Object.hasOwn(table, name)) return table[name] as T;
  const names = Object.keys(table);
  const known = names.length > ALL ? `near it: ${near(name, names).join(', ')}` : `there are ${names.join(', ')}`;
  throw new Error(`no ${what} "${name}"; ${known}`);
}

/** The names that look most like this one, the best first. */
export function near(name: string, names: Iterable<string>, most = 8): string[] {
  const own = pieces(name);
  const alike = (other: string) => {
    const all = pieces(other);
    return [...all].filter((piece) => own.has(piece)).length / (own.size + all.size);
  };
  return [...new Set(names)]
    .map((other) => ({ other, score: alike(other) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .slice(0, most)
    .map(({ other }) => other);
}

/** Pairs of letters, and each Chinese character. */
function pieces(name: string): Set<string> {
  const letters = [...name.toLowerCase()].filter((c) => c !== '-');
  return new Set([...letters.slice(1).map((c, i) => `${letters[i]}${c}`), ...letters.filter((c) => c > '\u2e80')]);
}
