import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '../../');
/** Where a bundle is written. */
const SOURCE = /^src\/(bundles|Script\/view\/levels\/level\d+)\//;

/** One line that says what is wrong, and first where, if the code knows it: "src/bundles/Home.ts:12: no emoji ...". */
export function complaint(error: unknown, root = ROOT): string {
  if (!(error instanceof Error)) return String(error);
  const { name, message, stack = '' } = error;
  const [, mistake, line] = /\[PARSE_ERROR\] (.+)\s+╭─\[ (\S+:\d+):\d+ \]/.exec(message) ?? [];
  if (mistake) return `${line}: ${mistake}`;
  const meant = name === 'Error';
  const places = plain(stack)
    .split(plain(root))
    .flatMap((rest) => /^(?!node_modules)(\S+?:\d+):\d+/.exec(rest)?.[1] ?? []);
  // Nobody looks for his mistake in what all levels share, or in the tools, unless they have one.
  const own = places.find((at) => SOURCE.test(at)) ?? places.find((at) => at.startsWith('src/'));
  const place = own ?? (meant ? undefined : places[0]);
  return `${place ? `${place}: ` : ''}${meant ? '' : `${name}: `}${message.split('\n')[0]}`;
}

/** Some write a path with backslashes on Windows, or with %20 for a blank, and some without. */
const plain = (text: string): string => text.replaceAll('\\', '/').replaceAll('%20', ' ');
