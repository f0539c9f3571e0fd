/** Speaks with the voice model. */
import { readFile } from 'node:fs/promises';
import { InferenceSession, Tensor } from 'onnxruntime-node';
import { MODEL } from './bring-model.ts';
import { numbersOf } from './phonetics.ts';

/** Samples a second. */
export const RATE = 24000;
/** A voice has a row for each number of sounds that are said at once. */
const [ROWS, WIDTH] = [510, 256];

export class Model {
  private readonly voices = new Map<string, Float32Array>();

  private constructor(
    private readonly folder: string,
    private readonly session: InferenceSession,
  ) {}

  static async open(folder: string): Promise<Model> {
    return new Model(folder, await InferenceSession.create(`${folder}/${MODEL}`, { intraOpNumThreads: 1 }));
  }

  /** Says words, as `read` gives them, in a mix of voices. */
  async say(words: readonly string[][], mix: Readonly<Record<string, number>>, speed: number): Promise<Float32Array> {
    const numbers = numbersOf(words);
    const row = Math.min(numbers.length, ROWS) - 1;
    const style = new Float32Array(WIDTH);
    for (const [name, share] of Object.entries(mix)) {
      const voice = await this.voice(name);
      for (let i = 0; i < WIDTH; i++) style[i]! += share * voice[row * WIDTH + i]!;
    }
    const { audio } = await this.session.run({
      tokens: new Tensor('int64', BigInt64Array.from([0, ...numbers, 0].map(BigInt)), [1, numbers.length + 2]),
      style: new Tensor('float32', style, [1, WIDTH]),
      speed: new Tensor('float32', [speed], [1]),
    });
    return audio!.data;
  }

  private async voice(name: string): Promise<Float32Array> {
    const known = this.voices.get(name);
    if (known) return known;
    const { buffer } = new Uint8Array(await readFile(`${this.folder}/${name}.bin`));
    const voice = new Float32Array(buffer);
    this.voices.set(name, voice);
    return voice;
  }
}
