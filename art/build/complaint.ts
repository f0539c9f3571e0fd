import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

const ROOT = join(import.meta.dirname, '../../');
/** Where a bundle is written. */
const SOURCE = /^src\/(bundles|Script\/view\/levels\/level\d+)\//;

/** One line that says what is wrong, and first where, if the code knows it: "src/bundles/Home.ts:12: no emoji ...". */
export function complaint(error: unknown, root = ROOT): string {
  if (!(error instanceof Error)) return String(error);
  const message = stripVTControlCharacters(error.message); // in a terminal, mistakes in writing are told in colours
  const [, mistake, line] = /\[PARSE_ERROR\] (.+)\s+╭─\[ (\S+:\d+):\d+ \]/.exec(message) ?? [];
  if (mistake) return `${line}: ${mistake}`;
  const what = `${isMeant(error) ? '' : `${error.name}: `}${message.split('\n')[0]}`;
  return [...placesOf(error, root), what].join(': ');
}

/** Where the code broke, and the line of the level that led there; only the latter if it complains on purpose. */
function placesOf(error: Error, root: string): string[] {
  const places = plain(error.stack ?? '')
    .split(plain(root))
    .flatMap((rest) => /^(?!node_modules)(\S+?:\d+):\d+/.exec(rest)?.[1] ?? []);
  const inGame = places.filter((at) => at.startsWith('src/'));
  const broken = isMeant(error) ? undefined : (inGame[0] ?? places[0]);
  // Nobody looks for his mistake in what all levels share, or in the tools, unless they have one.
  const own = inGame.find((at) => SOURCE.test(at)) ?? inGame[0];
  return [...new Set([broken, own])].filter((place) => place !== undefined);
}

const isMeant = ({ name }: Error): boolean => name === 'Error';

/** Some write a path with backslashes on Windows, or with %20 for a blank, and some without. */
const plain = (text: string): string => text.replaceAll('\\', '/').replaceAll('%20', ' ');
