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
  const folder = slashed(root).replace(/\s/g, encodeURIComponent); // as Vite writes it, which leaves all other signs alone
  const places = slashed(stack)
    .split(folder)
    .flatMap((rest) => /^(?!node_modules)(\S+?:\d+):\d+/.exec(rest)?.[1] ?? []);
  // Nobody looks for his mistake in what all levels share, or in the tools, unless they have one.
  const own = places.find((at) => SOURCE.test(at)) ?? places.find((at) => at.startsWith('src/'));
  const place = own ?? (meant ? undefined : places[0]);
  return `${place ? `${place}: ` : ''}${meant ? '' : `${name}: `}${message.split('\n')[0]}`;
}

/** Windows writes some paths with backslashes, and some without. */
const slashed = (text: string): string => text.replaceAll('\\', '/');
