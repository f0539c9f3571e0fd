/** Characters as the browser's unicode-range writes them: "U+30-39,U+4E00". */
export function rangeOf(characters: Iterable<string>): string {
  const codes = [...characters].map((c) => c.codePointAt(0)!).sort((a, b) => a - b);
  const runs: [first: number, last: number][] = [];
  for (const code of codes) {
    const run = runs.at(-1);
    if (run && code <= run[1] + 1) run[1] = code;
    else runs.push([code, code]);
  }
  const hex = (code: number) => code.toString(16).toUpperCase();
  return runs.map(([first, last]) => `U+${hex(first)}${last > first ? `-${hex(last)}` : ''}`).join();
}

export function* charactersIn(range: string): Generator<string> {
  for (const run of range.matchAll(/U\+([\dA-F]+)(?:-([\dA-F]+))?/g)) {
    const first = Number.parseInt(run[1]!, 16);
    const last = Number.parseInt(run[2] ?? run[1]!, 16);
    for (let code = first; code <= last; code++) yield String.fromCodePoint(code);
  }
}
