/** Writes sounds as MP3 that browsers play from the first to the last sample and loop without a gap. */
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from './synth.ts';

interface Mp3Options {
  rate: 24000 | 32000;
  /** Thousands of bits a second; 40 lose nothing that one hears in a voice or an effect. */
  kbit?: 32 | 40 | 64;
  /** It will be played in a loop. */
  loops?: boolean;
}

const encoder = createMp3Encoder();
/** Samples that an encoder adds at the start. */
const DELAY = 576;
/** Thousands of bits a second, by their number in a frame of 1152 samples or 576. */
const KBITS = {
  1152: [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
  576: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
};

export async function mp3(sound: Sound, { rate, kbit = 40, loops = false }: Mp3Options): Promise<Uint8Array> {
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
  return Buffer.concat([tag(frames, DELAY + before, sound.length), frames]);
}

/** A silent first frame that says what to leave out at both ends. */
function tag(frames: Buffer, start: number, length: number): Buffer {
  const all = framesIn(frames);
  const { samples, rate } = all[0]!;
  const tag = Buffer.alloc((samples * 125 * 64) / rate);
  frames.copy(tag, 0, 0, 4);
  tag[2] = (KBITS[samples].indexOf(64) << 4) | (tag[2]! & 0b1100);
  const info = samples === 1152 ? 21 : 13;
  tag.write('Info', info, 'latin1');
  tag.writeUInt32BE(3, info + 4); // the next two numbers are there
  tag.writeUInt32BE(all.length, info + 8);
  tag.writeUInt32BE(tag.length + frames.length, info + 12);
  tag.write('LAME3.100', info + 16, 'latin1');
  tag.writeUIntBE((start << 12) | (all.length * samples - start - length), info + 37, 3);
  return tag;
}

/** How long it plays, whoever has written it; 0 if it is no MP3. */
export function secondsOf(file: Uint8Array): number {
  const frames = framesIn(Buffer.from(file.buffer, file.byteOffset, file.length));
  if (!frames[0]) return 0;
  const { data, samples, rate } = frames[0];
  const tag = data.toString('latin1');
  if (!/Info|Xing/.test(tag)) return (frames.length * samples) / rate;
  const writer = tag.search(/LAME|Lav[cf]/);
  const cut = writer < 0 ? 0 : data.readUIntBE(writer + 21, 3);
  return ((frames.length - 1) * samples - (cut >> 12) - (cut & 0xfff)) / rate;
}

interface Frame {
  data: Buffer;
  samples: keyof typeof KBITS;
  /** Samples a second. */
  rate: number;
}

/** Each begins with eleven ones. A title may lie before them: it says its length in four times seven bits. */
function framesIn(file: Buffer): Frame[] {
  const frames: Frame[] = [];
  const hasTitle = file.toString('latin1', 0, 3) === 'ID3';
  let at = hasTitle ? file.subarray(6, 10).reduce((length, bits) => length * 128 + bits, 0) + 10 : 0;
  while (file[at] === 0xff && (file[at + 1]! & 0b11100110) === 0b11100010) {
    const [kind, form] = [file[at + 1]!, file[at + 2]!];
    const version = (kind >> 3) & 3;
    const samples = version === 3 ? 1152 : 576;
    const rate = [44100, 48000, 32000][(form >> 2) & 3]! / [4, 1, 2, 1][version]!;
    const kbit = KBITS[samples][form >> 4];
    if (!kbit || !rate) break;
    const size = Math.floor((samples * 125 * kbit) / rate) + ((form >> 1) & 1);
    frames.push({ data: file.subarray(at, at + size), samples, rate });
    at += size;
  }
  return frames;
}
