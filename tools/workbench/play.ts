/**
 * Plays levels without a screen: npm run play -- 65 95. Without numbers, all that have a walkthrough. Ends with an error if
 * one is not won.
 */
import { isHand, runAll, serve } from '#art/build/crew.ts';
import { startHeadless } from './headless.ts';
import { type Run, walked } from './run.ts';

const ids = process.argv.slice(2).map(Number);
const complaints: string[] = [];
for (const kind of ['warn', 'error'] as const) {
  console[kind] = (...args: unknown[]) =>
    complaints.push(args.map((a) => (a instanceof Error ? a.message : String(a))).join(' '));
}
const say = console.log;
console.log = () => {}; // the game talks a lot

let run: Run | undefined;
async function play(id: string): Promise<string> {
  complaints.length = 0;
  run ??= await startHeadless();
  try {
    return [`won after ${(await run.win(Number(id))).toFixed(1)} s`, ...new Set(complaints)].join('\n    ');
  } catch (error) {
    throw new Error([`NOT WON: ${(error as Error).message}`, ...new Set(complaints)].join('\n    '));
  }
}

if (isHand) await serve(play);
else {
  const names = (ids.length ? ids : walked).map(String);
  let lost = 0;
  for await (const { name, result, error } of runAll(names, play)) {
    if (error) lost++;
    say(`${name} ${result ?? error}`);
  }
  if (names.length > 1) say(lost ? `${lost} of ${names.length} not won` : `all ${names.length} won`);
  if (lost) process.exitCode = 1;
}
