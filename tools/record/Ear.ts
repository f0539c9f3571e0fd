/** Hears how well a recording is understood: a speech recogniser writes down what it hears. */
import { type ChildProcessByStdio, execFile, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import type { Readable, Writable } from 'node:stream';
import { promisify } from 'node:util';
import { pinyin } from 'pinyin-pro';
import { hashOf } from '../../art/kept.ts';
import { draftOf } from './draft.js';
import { withNumerals } from './numerals.ts';
import { SYLLABLE } from './phonetics.ts';

const SCRIPT = join(import.meta.dirname, 'ear.py');
const PACKAGES = join(import.meta.dirname, 'recogniser.txt');
/** What Python is called where it is installed, and where it lies in an environment of its own. */
const PYTHONS = ['python3', 'python', 'py'];
const pythonIn = (home: string): string =>
  join(home, process.platform === 'win32' ? 'env/Scripts/python.exe' : 'env/bin/python');

/** Sees to it that a recogniser in this folder works. It runs in Python; without that, nobody listens. */
export async function bringEar(home: string): Promise<void> {
  // What has come whole and does not run here is neither fetched nor told again, unless it has changed.
  const sources = await Promise.all([SCRIPT, PACKAGES].map((file) => readFile(file, 'utf8')));
  const fault = `${home}-fault-${hashOf(sources)}.txt`;
  if ((await works(home)) || existsSync(fault)) return;
  console.log('Fetching a speech recogniser, some 300 MB...');
  const draft = draftOf(home);
  const install = (...words: string[]) => run(pythonIn(draft), '-m', 'pip', 'install', '-q', ...words);
  try {
    await makeEnvironment(`${draft}/env`);
    await install('--no-deps', '--require-hashes', '-r', PACKAGES);
    await install('faster-whisper'); // which is there: this brings what it needs
    await start(draft).catch(async ({ message }: Error) => {
      await writeFile(fault, message);
      throw new Error(`it does not run here. Delete ${fault}, which says why, to try it again.`);
    });
    if (await works(home)) return; // another run was faster
    await rm(home, { recursive: true, force: true });
    await rename(draft, home);
  } catch (error) {
    if (await works(home)) return;
    await rm(home, { recursive: true, force: true });
    const reason = (error as Error).message.trim().split('\n').at(-1);
    console.warn(`There is no speech recogniser, so the first take of each line is kept: ${reason}`);
  } finally {
    await rm(draft, { recursive: true, force: true });
  }
}

const start = (home: string): Promise<void> => run(pythonIn(home), SCRIPT, `${home}/model`);
const works = (home: string): Promise<boolean> =>
  start(home).then(
    () => true,
    () => false,
  );

/** By the first Python that can. */
async function makeEnvironment(folder: string): Promise<void> {
  let reason: unknown;
  for (const python of PYTHONS)
    try {
      return await run(python, '-m', 'venv', folder);
    } catch (error) {
      reason ??= error;
    }
  throw reason;
}

async function run(command: string, ...words: string[]): Promise<void> {
  const running = promisify(execFile)(command, words);
  running.child.stdin?.end();
  await running;
}

interface Listener {
  process: ChildProcessByStdio<Writable, Readable, null>;
  heard: AsyncIterator<string>;
}

export class Ear {
  private listener: Listener | undefined;

  private constructor(private readonly home: string) {
    this.listener = this.listen();
  }

  /** The recogniser in this folder, if `bringEar` could bring it. */
  static in(home: string): Ear | undefined {
    return existsSync(`${home}/model`) ? new Ear(home) : undefined;
  }

  /** How many syllables of what is said are lost, changed or added in an MP3; nothing when nobody listens any more. */
  async missed(recording: Uint8Array, words: readonly (readonly string[])[]): Promise<number | undefined> {
    const text = await this.hear(recording);
    if (text === undefined) return undefined;
    const said = words.flat().filter((syllable) => SYLLABLE.test(syllable));
    const heard = [...withNumerals(text).replace(/[^\p{Script=Han}]/gu, '')].map(readings);
    return Math.min(said.length, distance(said.map((syllable) => syllable.slice(0, -1)), heard)); // biome-ignore format: short
  }

  close(): void {
    this.listener?.process.stdin.end();
  }

  private listen(): Listener {
    const process = spawn(pythonIn(this.home), [SCRIPT, `${this.home}/model`], { stdio: ['pipe', 'pipe', 'inherit'] });
    process.stdin.on('error', () => {}); // when it has died, it says nothing more: `hear` notices that
    return { process, heard: createInterface(process.stdout)[Symbol.asyncIterator]() };
  }

  /** Where one recogniser dies, another one listens again; after that, none. */
  private async hear(recording: Uint8Array, again = true): Promise<string | undefined> {
    if (!this.listener) return undefined;
    const { process, heard } = this.listener;
    process.stdin.write(`${recording.length}\n`);
    process.stdin.write(recording);
    const { value, done } = await heard.next();
    if (!done) return value;
    console.warn(
      again
        ? 'The speech recogniser has died: another one takes its place.'
        : 'The speech recogniser has died again, so here the first take of each line is kept from now on.',
    );
    this.listener = again ? this.listen() : undefined;
    return this.hear(recording, false);
  }
}

/** All ways to read a character, without tones. */
const readings = (character: string): string[] =>
  pinyin(character, { type: 'array', toneType: 'none', multiple: true }).map((reading) => reading.replace('ü', 'v'));

/** How many changes lead from what is said to what is heard. */
function distance(said: readonly string[], heard: readonly (readonly string[])[]): number {
  let row = [0, ...heard.map((_, i) => i + 1)];
  for (const [i, syllable] of said.entries()) {
    const next = [i + 1];
    for (const [j, options] of heard.entries())
      next.push(Math.min(row[j + 1]! + 1, next[j]! + 1, row[j]! + (options.includes(syllable) ? 0 : 1)));
    row = next;
  }
  return row.at(-1)!;
}
