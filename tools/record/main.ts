/** Records what has no recording yet: npm run record [-- levels...]. With --list FILE it only writes down who says what. */
import { cp, mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { complaint } from '../../art/build/complaint.ts';
import { isHand, runAll, serve } from '../../art/build/crew.ts';
import { bundleNames } from '../../art/build/sources.ts';
import { write } from '../../art/kept.ts';
import { type Line, lineFile, RECORDINGS } from '../../art/sound/recordings.ts';
import { scoreFile, scores } from '../../art/sound/scores.ts';
import { bringModel } from './bring-model.ts';
import { bringEar, Ear } from './Ear.ts';
import { linesOf } from './lines.ts';
import { Model } from './Model.ts';
import { Studio, type Take } from './Studio.ts';

const HOME = new URL('../../.cache/recorder/', import.meta.url).pathname;
const OWN_MODEL = process.env.VOICE_MODEL;
const MODEL = OWN_MODEL || `${HOME}model`;
const EAR = `${HOME}ear`;

type Job = Line | { score: string };
const fileOf = (job: Job): string => ('score' in job ? scoreFile(job.score) : lineFile(job));

let ear: Ear | undefined;
let studio: Promise<Studio> | undefined;
async function open(): Promise<Studio> {
  ear = Ear.in(EAR);
  return new Studio(await Model.open(MODEL), ear);
}

async function record(text: string): Promise<Omit<Take, 'data'>> {
  const job: Job = JSON.parse(text);
  const { data, ...heard } =
    'score' in job ? await playScore(job.score) : await (await (studio ??= open())).record(job);
  const path = RECORDINGS + fileOf(job);
  await mkdir(dirname(path), { recursive: true });
  await write(path, data);
  return heard;
}
async function playScore(name: string): Promise<Take> {
  const { recordScore } = await import('./music.ts'); // it reads the sound font first
  return { data: await recordScore(name), of: 0, missed: 0 };
}

/** Records as many at a time as there are processors. What is done stays when it is broken off. */
async function recordAll(jobs: readonly Job[]): Promise<void> {
  const start = Date.now();
  let [done, of, missed, failed] = [0, 0, 0, 0];
  const unclear: string[] = [];
  for await (const { name, result, error } of runAll(
    jobs.map((job) => JSON.stringify(job)),
    record,
  )) {
    done++;
    if (error) {
      if (/ENOSPC/.test(error)) throw new Error('the disk is full: what has been recorded is kept');
      failed++;
      console.error(`${fileOf(JSON.parse(name))}: ${error}`);
    }
    if (!result) continue;
    of += result.of;
    missed += result.missed;
    if (result.missed * 2 >= result.of && result.of > 3) unclear.push(fileOf(JSON.parse(name)));
    const minutes = Math.ceil((((Date.now() - start) / done) * (jobs.length - done)) / 60_000);
    if (done % 10 === 0) console.log(`${done} of ${jobs.length}, ${minutes} minutes left`);
  }
  console.log(
    `${done - failed} recorded${of ? `; a speech recogniser misses ${((100 * missed) / of).toFixed(1)} % of the syllables` : ''}`,
  );
  if (unclear.length)
    console.log(`Hardly anybody will understand these; other words may help:\n  ${unclear.join('\n  ')}`);
  if (failed) throw new Error(`${failed} could not be recorded`);
}

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({ allowPositionals: true, options: { list: { type: 'string' } } });
  const isWhole = !positionals.length;
  const bundles = isWhole ? bundleNames : positionals.map((name) => name.replace(/^\d/, 'level$&'));
  const lines = new Map((await linesOf(bundles)).map((line) => [lineFile(line), line]));
  if (values.list) {
    const list = Array.from(lines, ([file, { say, voice }]) => ({ say, voice, file: `art/sound/recordings/${file}` }));
    return writeFile(values.list, JSON.stringify(list, null, 1));
  }
  const played = isWhole ? Object.keys(scores).map((score) => ({ score })) : [];
  const wanted = new Map([...lines.values(), ...played].map((job) => [fileOf(job), job]));
  await mkdir(RECORDINGS, { recursive: true });
  const there = new Set((await readdir(RECORDINGS, { recursive: true })).filter((file) => file.endsWith('.mp3')));
  const missing = [...wanted].flatMap(([file, job]) => (there.has(file) ? [] : [job]));
  if (missing.length) {
    await bringModel(MODEL, Boolean(OWN_MODEL));
    await bringEar(EAR);
    await recordAll(missing);
  } else console.log('Everything is recorded.');
  if (isWhole) await putAway([...there].filter((file) => !wanted.has(file)));
}

/** Somebody may have made them himself, and have misspelt a name. */
async function putAway(files: readonly string[]): Promise<void> {
  for (const file of files) {
    console.log(`Nobody says this any more, and it goes to .cache/recorder/old: ${file}`);
    await cp(RECORDINGS + file, `${HOME}old/${file}`);
    await rm(RECORDINGS + file);
  }
}

if (isHand) await serve(record);
else
  await main().catch((error) => {
    console.error(complaint(error));
    process.exitCode = 1;
  });
ear?.close();
