/**
 * Records what has no recording yet, or is read otherwise than when it was recorded: npm run record [-- levels...]. With
 * --list FILE it only writes down who says what.
 */
import { cp, mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join, sep } from 'node:path';
import { parseArgs } from 'node:util';
import { complaint } from '../../art/build/complaint.ts';
import { bundleNames } from '../../art/build/sources.ts';
import { write } from '../../art/kept.ts';
import { type Line, lineFile, RECORDINGS, recording } from '../../art/sound/recordings.ts';
import { scoreFile, scores } from '../../art/sound/scores.ts';
import { inCrew, runAll, serve } from '../crew.ts';
import { bringModel } from './bring-model.ts';
import { bringEar, Ear } from './Ear.ts';
import { linesOf } from './lines.ts';
import { note, unrecorded } from './made-from.ts';
import type { Studio, Take } from './Studio.ts';

const HOME = join(import.meta.dirname, '../../.cache/recorder/');
const OWN_MODEL = process.env.VOICE_MODEL;
const MODEL = OWN_MODEL || `${HOME}model`;
const EAR = `${HOME}ear`;

type Job = Line | { score: string };
const fileOf = (job: Job): string => ('score' in job ? scoreFile(job.score) : lineFile(job));

/** The voice model does not run everywhere: there is nothing for an Intel Mac, say. */
const loadModel = () =>
  import('./Model.ts').catch(({ message }: Error) => {
    const here = `${process.platform} ${process.arch}`;
    throw new Error(`the voice model does not run on this computer (${here}): record on another one. ${message}`);
  });

let ear: Ear | undefined;
let studio: Promise<Studio> | undefined;
async function open(): Promise<Studio> {
  const [{ Model }, { Studio }] = await Promise.all([loadModel(), import('./Studio.ts')]);
  ear = Ear.in(EAR);
  return new Studio(await Model.open(MODEL), ear);
}

async function record(text: string): Promise<Omit<Take, 'data'>> {
  const job: Job = JSON.parse(text);
  const { data, ...heard } =
    'score' in job ? await playScore(job.score) : await (await (studio ??= open())).record(job);
  const path = RECORDINGS + fileOf(job);
  await mkdir(dirname(path), { recursive: true });
  if ('say' in job) await note(data, job);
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
  const music = new Map(isWhole ? Object.keys(scores).map((score) => [scoreFile(score), { score }]) : []);
  const unsaid = await unrecorded(lines.values());
  const unplayed: Job[] = [];
  for (const [file, score] of music) if (!(await recording(file))) unplayed.push(score);
  if (unsaid.length) {
    await loadModel();
    await bringModel(MODEL, Boolean(OWN_MODEL));
    await bringEar(EAR);
  }
  if (unsaid.length + unplayed.length) await recordAll([...unsaid, ...unplayed]);
  else console.log('Everything is recorded.');
  if (isWhole) await putAway(new Set([...lines.keys(), ...music.keys()]));
}

/** Takes away what nobody says any more. Somebody may have made it himself, and have misspelt a name. */
async function putAway(wanted: ReadonlySet<string>): Promise<void> {
  const names = (await readdir(RECORDINGS, { recursive: true })).map((name) => name.split(sep).join('/'));
  const there = names.filter((name) => name.endsWith('.mp3'));
  const others = there.filter((name) => !wanted.has(name));
  // All that is wanted has just been found by its name: if it is not listed, this system spells names in another way.
  if (there.length - others.length < wanted.size) return;
  for (const file of others) {
    console.log(`Nobody says this any more, and it goes to .cache/recorder/old: ${file}`);
    await cp(RECORDINGS + file, `${HOME}old/${file}`);
    await rm(RECORDINGS + file);
  }
}

if (inCrew) await serve(record);
else
  await main().catch((error) => {
    console.error(complaint(error));
    process.exitCode = 1;
  });
ear?.close();
