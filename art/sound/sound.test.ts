/*
 * Checks the way from a drawn effect or a written line to a file: loudness, playing time, paths,
 * file names and the README's list. Effects are made by `finished`, encoded by `mp3` and measured
 * again by `secondsOf`, while `makeSounds` is asked for whole sets and must refuse unknown names.
 * The last test compares the README with a fresh list, so it fails until the preview has rewritten
 * it.
 */
import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { createMp3Encoder } from 'wasm-media-encoders';
import { makeSounds, type SoundName, type Voice } from './index.ts';
import { withList } from './list.ts';
import { LOUDNESS, loudness } from './loudness.ts';
import { finished } from './make.ts';
import { mp3, secondsOf } from './mp3.ts';
import { lineFile } from './recordings.ts';
import { RATE } from './synth.ts';

test('a knock, a hum and a tune are equally loud', () => {
  for (const name of ['关门', '开门', '吸尘器', '小兵', '抽奖', '蚊子声'])
    expect(Math.abs(loudness(finished(name), RATE) - LOUDNESS.effect), name).toBeLessThan(0.8);
});

test('a file plays as long as its sound', async () => {
  const sound = finished('猫叫');
  // Five decimals allow an error of 0.000005 s, less than a single sample at 32,000 a second.
  for (const loops of [false, true])
    expect(secondsOf(await mp3(sound, { rate: RATE, loops }))).toBeCloseTo(sound.length / RATE, 5);
});

test('somebody else may have written it: in stereo, with a title before it', async () => {
  const tool = await createMp3Encoder();
  tool.configure({ sampleRate: 44100, channels: 2, bitrate: 128 });
  const second = new Float32Array(44100);
  // The title's length is written with seven bits a byte: 2 * 128 + 1 = 257, the bytes that
  // follow. Read with eight bits it would be 513.
  const title = Buffer.concat([Buffer.from('ID3\x03\0\0\0\0\x02\x01', 'latin1'), Buffer.alloc(257)]);
  const file = Buffer.concat([title, Buffer.from(tool.encode([second, second])), Buffer.from(tool.finalize())]);
  expect(secondsOf(file)).toBeCloseTo(1, 1);
});

test('names lead to paths, and two names for one sound to one file', async () => {
  const files = await makeSounds(['敲门', ['门外', '敲门声'], ['level1/错误', '错误']], { '女2/好': 'girl' });
  expect(files.map(({ path }) => path)).toEqual(['sound/敲门', 'sound/门外', 'level1/错误', 'sound/女2/好']);
  expect(files[0]!.file).toBe(files[1]!.file);
});

test('a name that nobody knows stops the build', async () => {
  await expect(makeSounds(['开锁声' as SoundName], {})).rejects.toThrow(/no sound "开锁声"; near it are 开锁/);
  await expect(makeSounds([], { 你好: 'uncle' as Voice })).rejects.toThrow(/"你好" is said by "uncle"; there are/);
});

// This holds only as long as nobody records the sentence.
test('until a line is recorded it is a silence that lasts as long', async () => {
  const say = '这句话还没有人说过';
  const [calm, hasty, still] = await makeSounds([], { [say]: 'man', hasty: ['man', say, 1.5], still: ['man', '……'] });
  expect(calm).toMatchObject({ missing: true, seconds: expect.closeTo(2.3, 0.5) });
  expect(hasty).toMatchObject({ missing: true, seconds: 1.5 });
  expect(still!.missing, 'nothing is said there').toBeUndefined();
});

test.each([
  [{ voice: 'ghost', say: '客官，你来了！' }, 'ghost/客官，你来了！.mp3'],
  [{ voice: 'man', say: '谁?!', within: 1.5 }, 'man/谁？! 1.5s.mp3'],
  [{ voice: 'man', say: '../../a\n b' }, 'man/..／..／ab.mp3'],
] as const)('%o is recorded in %s', (line, file) => {
  expect(lineFile(line)).toBe(file);
});

test('a line of any length has a file name of its own that every file system takes', () => {
  // Each name has over 640 bytes and is shortened. The two differ only after the 60 characters
  // that are kept, so the hash alone tells them apart.
  const files = ['是', '否'].map((end) => lineFile({ voice: 'man', say: '💡很长的话'.repeat(40) + end, within: 30 }));
  for (const file of files) expect(Buffer.byteLength(basename(file))).toBeLessThanOrEqual(255);
  expect(new Set(files).size).toBe(2);
});

test('the README lists all there are', async () => {
  const readme = await readFile(new URL('./README.md', import.meta.url), 'utf8');
  expect(withList(readme), 'run art/sound/preview.ts without names').toBe(readme);
});
