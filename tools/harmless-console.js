/** From here on a process prints words with their colours, and nothing else that steers a terminal: a page may have chosen them. */
import { format } from 'node:util';

for (const kind of ['log', 'warn', 'error']) {
  const print = console[kind];
  // biome-ignore lint/suspicious/noControlCharactersInRegex: a colour begins with one
  console[kind] = (...words) => print(format(...words).replace(/(?!\x1b\[[\d;]*m)[^\P{Cc}\n\t]/gu, ''));
}
