/**
 * Plays levels without a screen: npm run play -- 65 95. Without numbers, all. Ends with an error if one is not won.
 * --size 1000x1334 takes another screen. With --monkey 5 it plays each five times as nobody should; 65:3 is the third of
 * these. --lines FILE writes down how texts break into lines, and the next time tells which do otherwise.
 */
import { parseArgs } from 'node:util';
import { complaint } from '#art/build/complaint.ts';
import { inCrew, runAll, serve } from '../crew.ts';
import { startHeadless } from './headless.ts';
import { compareLines, watchLines } from './lines.ts';
import { monkeyTest } from './monkey.ts';
import { type Run, walked } from './run.ts';
import { sizeFrom } from './size.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { monkey: { type: 'string' }, lines: { type: 'string' }, size: { type: 'string', default: '750x1334' } },
});
const size = sizeFrom(values.size);
const levels = (positionals.length ? positionals : walked).map((name) => String(name).replace('level', ''));
if (levels.some((name) => !/^\d+(:\d+)?$/.test(name))) {
  console.error('levels go by their numbers: npm run play -- 65 95');
  process.exit(1);
}
const complaints: string[] = [];
for (const kind of ['warn', 'error'] as const) {
  console[kind] = (...args: unknown[]) => complaints.push(args.map((a) => complaint(a)).join(' '));
}
const say = console.log;
console.log = () => {}; // the game talks a lot

const broken = watchLines();
let run: Run | undefined;
interface Result {
  /** How its texts of several lines break. */
  lines: readonly string[];
  good: boolean;
  says: string;
}
async function win(id: number): Promise<number> {
  run ??= await startHeadless({ strict: true, size });
  return run.win(id);
}
/** A level is good if it is won and nothing was complained about on the way. */
async function play(name: string): Promise<Result> {
  complaints.length = 0;
  broken.clear();
  const [id = 0, seed] = name.split(':').map(Number);
  if (seed) run = undefined; // the monkey begins with a game of its own
  const [says, won] = await (seed ? monkeyTest(id, seed) : win(id)).then(
    (seconds) => [seconds ? `won after ${seconds.toFixed(1)} s` : 'survived', true] as const,
    (error: Error) => [`NOT WON: ${complaint(error)}${detailsOf(error)}`, false] as const,
  );
  const others = [...new Set(complaints)];
  const good = won && !others.length;
  return { lines: [...broken], good, says: [won && !good ? `${says}, BUT:` : says, ...others].join('\n    ') };
}

/** What the player has before him, say: all of it is indented. */
function detailsOf({ message }: Error): string {
  return /(\n {4}.*)*$/.exec(message)?.[0] ?? '';
}

if (inCrew) await serve(play);
else {
  const seeds = Array.from({ length: Number(values.monkey ?? 0) }, (_, i) => i + 1);
  const names = seeds.length ? seeds.flatMap((seed) => levels.map((id) => `${id}:${seed}`)) : levels;
  const lines = new Set<string>();
  let bad = 0;
  for await (const { name, result, error } of runAll(names, play)) {
    if (!result?.good) bad++;
    for (const text of result?.lines ?? []) lines.add(text);
    say(`${name} ${result?.says ?? error}`);
  }
  if (names.length > 1) say(bad ? `${bad} of ${names.length} not as they should be` : `all ${names.length} are good`);
  if (values.lines) say(compareLines(lines, values.lines));
  if (bad) process.exitCode = 1;
}
