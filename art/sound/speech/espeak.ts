/** eSpeak NG, started once and then kept: a line takes some 20 ms instead of 200. A tool of the build, never shipped. */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import start from 'espeak-ng';
import { type Voice, type VoiceLook, voiceNames, voices } from './voices.ts';

export const SPEECH_RATE = 22050;
const VARIANTS = '/usr/local/share/espeak-ng-data/voices/!v/';

interface Program {
  memory: WebAssembly.Memory;
  stackSave(): number;
  stackRestore(pointer: number): void;
  stackAlloc(bytes: number): number;
  __main_argc_argv(count: number, list: number): number;
}

/** Says a text, `haste` times as fast as the voice usually does; also tells the sounds that it made of it. */
type Speaker = (text: string, voice: Voice, haste?: number) => { samples: Float32Array; sounds: string };

let speaker: Promise<Speaker> | undefined;
export const espeak = (): Promise<Speaker> => (speaker ??= load());

async function load(): Promise<Speaker> {
  const code = await readFile(
    createRequire(import.meta.url)
      .resolve('espeak-ng')
      .replace(/\.js$/, '.wasm'),
  );
  let program!: Program;
  const traces = Error.stackTraceLimit;
  Error.stackTraceLimit = 0; // its file system throws thousands of errors while it starts
  const { FS } = await start({
    noInitialRun: true,
    print() {},
    printErr() {},
    instantiateWasm(imports, done) {
      WebAssembly.instantiate(code, imports).then(({ instance, module }) => {
        program = instance.exports as unknown as Program;
        done(instance, module);
      });
      return {};
    },
  });
  Error.stackTraceLimit = traces;
  for (const name of voiceNames) FS.writeFile(VARIANTS + name, variant(name, voices[name]));
  const fresh = new Uint8Array(program.memory.buffer).slice();

  /** The program's `main`, which expects to find its memory as it was at the start. */
  const run = (...words: string[]) => {
    const bytes = () => new Uint8Array(program.memory.buffer);
    bytes().set(fresh);
    const stack = program.stackSave();
    const pointers = ['espeak-ng', ...words].map((word) => {
      const text = new TextEncoder().encode(`${word}\0`);
      const pointer = program.stackAlloc(text.length);
      bytes().set(text, pointer);
      return pointer;
    });
    const list = program.stackAlloc(4 * (pointers.length + 1));
    new Uint32Array(program.memory.buffer).set([...pointers, 0], list >> 2);
    const code = program.__main_argc_argv(pointers.length, list);
    program.stackRestore(stack);
    if (code) throw new Error(`eSpeak NG ended with ${code}`);
  };

  return (text, voice, haste = 1) => {
    FS.writeFile('line.txt', text);
    const look: VoiceLook = voices[voice];
    run(
      '-v',
      `cmn+${voice}`,
      '-s',
      `${Math.round((look.speed ?? 200) * haste)}`,
      '-z',
      '-x',
      '--phonout',
      'sounds.txt',
      '-w',
      'line.wav',
      '-f',
      'line.txt',
    );
    const wav = FS.readFile('line.wav');
    const view = new DataView(wav.buffer, wav.byteOffset + 44);
    const samples = Float32Array.from({ length: (wav.length - 44) >> 1 }, (_, i) => view.getInt16(i * 2, true) / 32768);
    return { samples, sounds: new TextDecoder().decode(FS.readFile('sounds.txt')) };
  };
}

/** A voice as the synthesiser's files describe it. */
function variant(name: string, { pitch, mouth = 100, more = '' }: VoiceLook): string {
  const formants = [0, 1, 2, 3, 4, 5].map((n) => `formant ${n} ${n ? mouth : 100} 100 100`);
  const fluent = 'words 0 0'; // no pause after each word
  return ['language variant', `name ${name}`, `pitch ${pitch.join(' ')}`, fluent, ...formants, more, ''].join('\n');
}
