import { expect, test, vi } from 'vitest';
import { lineLengths } from '#art/prefab/index.ts';
import { emptyFile } from '#engine';
import { Contents } from './contents.ts';
import { isUpToDate, soundsOf, timedJson } from './sounds.ts';

test('a line without a recording stops a release, and whoever makes the level only hears of it', async () => {
  const contents = new Contents('level65', { kind: 'bundle', lines: { 没人说过这句话: 'man' } });
  const complaint = 'no recording of "没人说过这句话": npm run record -- 65';
  await expect(soundsOf(contents, undefined, true)).rejects.toThrow(complaint);
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(await soundsOf(contents)).toMatchObject({ 'sound/没人说过这句话': { seconds: expect.closeTo(1.9, 0.5) } });
  expect(warn).toHaveBeenCalledExactlyOnceWith(complaint);
});

test('a bundle is built anew when its music has been recorded anew', async () => {
  const contents = new Contents('level65', { kind: 'bundle', sounds: [['bgm', '夜半']] });
  const sounds = await soundsOf(contents);
  const built = { ...emptyFile(), sounds };
  expect(await isUpToDate(contents, built)).toBe(true);
  sounds['sound/bgm']!.file = 'older.mp3';
  expect(await isUpToDate(contents, built)).toBe(false);
});

test('a line that is short to say can still be read', () => {
  const [lines, json] = [{ 嗯: 'man', 说来话长: 'man' } as const, { soundTime: lineLengths(2.2) }];
  const sounds = { 'sound/嗯': { file: '', seconds: 0.4 }, 'sound/说来话长': { file: '', seconds: 3 } };
  const { soundTime } = timedJson(new Contents('level65', { kind: 'bundle', lines, json }), sounds);
  expect(soundTime).toEqual({ 嗯: 2.2, 说来话长: 3 });
});
