/** Writes sounds as MP3 that browsers play from the first to the last sample and loop without a gap. */
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from './synth.ts';

interface Mp3Options {
  rate: 24000 | 32000;
  /** Thousands of bits a second. */
  kbit: 32 | 40 | 64;
  /** It will be played in a loop. */
  loops?: boolean;
}

const encoder = createMp3Encoder();
/** Samples that an encoder adds at the start. */
const DELAY = 576;
const KBITS = {
  long: [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
  short: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
};

export async function mp3(sound: Sound, { rate, kbit, loops = false }: Mp3Options): Promise<Uint8Array> {
  const tool = await encoder;
  const frame = rate < 32000 ? 576 : 1152;
  // a loop's end is also played before its start, or the encoder would begin from silence
  const before = loops ? frame : 0;
  const whole = new Float32Array(before + sound.length + before);
  whole.set(sound, before);
  if (loops) {
    whole.set(sound.subarray(-before), 0);
    whole.set(sound.subarray(0, before), before + sound.length);
  }
  tool.configure({ sampleRate: rate, outputSampleRate: rate, channels: 1, bitrate: kbit });
  const frames = Buffer.concat([Buffer.from(tool.encode([whole])), Buffer.from(tool.finalize())]); // it reuses its memory
  return Buffer.concat([tag(frames, rate, frame, DELAY + before, sound.length), frames]);
}

/** A silent first frame that says what to leave out at both ends. */
function tag(frames: Buffer, rate: number, frame: number, start: number, length: number): Buffer {
  const kbits = rate < 32000 ? KBITS.short : KBITS.long;
  const sizeOf = (kbit: number, padding: number) => Math.floor(((frame / 8) * kbit * 1000) / rate) + padding;
  let count = 0;
  for (let at = 0; at < frames.length; count++) at += sizeOf(kbits[frames[at + 2]! >> 4]!, (frames[at + 2]! >> 1) & 1);
  const tag = Buffer.alloc(sizeOf(64, 0));
  frames.copy(tag, 0, 0, 4);
  tag[2] = (kbits.indexOf(64) << 4) | (tag[2]! & 0b1100);
  const info = rate < 32000 ? 13 : 21;
  tag.write('Info', info, 'latin1');
  tag.writeUInt32BE(3, info + 4); // the next two numbers are there
  tag.writeUInt32BE(count, info + 8);
  tag.writeUInt32BE(tag.length + frames.length, info + 12);
  tag.write('LAME3.100', info + 16, 'latin1');
  tag.writeUIntBE((start << 12) | (count * frame - start - length), info + 37, 3);
  return tag;
}

/** How long it plays: what its first frame says. */
export function secondsOf(file: Uint8Array): number {
  const data = Buffer.from(file.buffer, file.byteOffset, file.length);
  const short = !(data[1]! & 0b1000);
  const rate = [44100, 48000, 32000][(data[2]! >> 2) & 3]! / (short ? 2 : 1);
  const info = short ? 13 : 21;
  const cut = data.readUIntBE(info + 37, 3);
  return (data.readUInt32BE(info + 8) * (short ? 576 : 1152) - (cut >> 12) - (cut & 0xfff)) / rate;
}
