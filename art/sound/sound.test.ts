import { readFile } from 'node:fs/promises';
import { expect, test } from 'vitest';
import { makeSounds, type SoundName, type Voice } from './index.ts';
import { withList } from './list.ts';
import { LOUDNESS, loudness } from './loudness.ts';
import { finished } from './make.ts';
import { mp3, secondsOf } from './mp3.ts';
import { SPEECH_RATE } from './speech/espeak.ts';
import { readable } from './speech/reading.ts';
import { speak } from './speech/speak.ts';
import { voiceNames } from './speech/voices.ts';
import { RATE } from './synth.ts';

test('all voices are equally loud, talk at a good pace and end without a click', async () => {
  for (const voice of voiceNames) {
    const sound = await speak('再不还钱，就拿你的闺女抵债', voice);
    const pace = sound.length / SPEECH_RATE / 12;
    expect(Math.abs(loudness(sound, SPEECH_RATE) - LOUDNESS.speech), voice).toBeLessThan(0.5);
    expect(Math.abs(pace - 0.24), voice).toBeLessThan(0.08);
    expect(Math.abs(sound[0]!) + Math.abs(sound.at(-1)!), voice).toBeLessThan(0.01);
  }
});

test('a knock, a hum and a tune are equally loud', () => {
  for (const name of ['关门', '开门', '吸尘器', '打鼓', '升级', '蚊子声'])
    expect(Math.abs(loudness(finished(name), RATE) - LOUDNESS.effect), name).toBeLessThan(0.8);
});

test('a file plays as long as its sound', async () => {
  const sound = finished('猫叫');
  for (const loops of [false, true])
    expect(secondsOf(await mp3(sound, { rate: RATE, kbit: 40, loops }))).toBeCloseTo(sound.length / RATE, 5);
});

test('names lead to paths, and two names for one sound to one file', async () => {
  const files = await makeSounds(['敲门', ['门外', '敲门声'], ['level1/错误', '错误']], { '女2/好': 'girl' });
  expect(files.map(({ path }) => path)).toEqual(['sound/敲门', 'sound/门外', 'level1/错误', 'sound/女2/好']);
  expect(files[0]!.file).toBe(files[1]!.file);
});

test('a name that nobody knows stops the build', async () => {
  await expect(makeSounds(['开锁声' as SoundName], {})).rejects.toThrow(/no sound "开锁声"; near it are 开锁/);
  await expect(makeSounds([], { 你好: 'uncle' as Voice })).rejects.toThrow(/"你好" is said by "uncle"; there are/);
  await expect(speak('邛', 'man')).rejects.toThrow(/would be read wrong/);
});

test.each([
  ['还我2个苹果', '环我两个苹果'],
  ['还是第2个好', '还是第2个好'],
  ['2024年12:30', '2 0 2 4年12点30分'],
  ['￥3.5万，打5折', '3点5万元,打5折'],
  ['地砖上慢慢地走', '弟砖上慢慢地走'],
  ['心脏不脏', '心脏不赃'],
  ['因为我在等为你做的菜', '因为我在等未你做的菜'],
  ['《看一看》', '看[[ji11]]看'],
  ['花自己长的，你还真数了', '花自己掌的,你还真暑了'],
  ['长话短说，很长的步数', '长话短说,很长的步数'],
  ['体育老师教的，没收！', '体育老师交的,墨收!'],
  ['他替你干，我还得一直干杯', "他替你干,我还[[t'ei214]]一直干杯"],
  ['地方对了，给十亩地', "[[t'i51fA11N]]对了,给十亩弟"],
])('%s is read as %s', (written, read) => {
  expect(readable(written)).toBe(read);
});

test('the README lists all there are', async () => {
  const readme = await readFile(new URL('./README.md', import.meta.url), 'utf8');
  expect(withList(readme), 'run art/sound/preview.ts without names').toBe(readme);
});

test('a line is hurried into the seconds that it is given, but never into gabble', async () => {
  const lasts = async (within?: number) =>
    (await speak('今天天气这么好，我带爸妈去钓鱼', 'man', within)).length / SPEECH_RATE;
  const usual = await lasts();
  expect(await lasts(usual + 1)).toBe(usual);
  expect(await lasts(0.75 * usual)).toBeLessThan(0.78 * usual);
  expect(await lasts(0.1)).toBeGreaterThan(0.5 * usual);
});
