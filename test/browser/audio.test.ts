import { expect, test, vi } from 'vitest';
import type { PlayOptions, Sound } from '#engine';
import { SharedFile } from '#engine/view/load.ts';
import { WebAudio } from '#engine/view/page/web-audio.ts';

/** A tone as a WAV file, after a tenth of a second of silence. */
function tone(seconds: number): Promise<ArrayBuffer> {
  const rate = 8000;
  const samples = new Int16Array(Math.round((seconds + 0.1) * rate));
  for (let i = 0.1 * rate; i < samples.length; i++) samples[i] = Math.sin(i / 3) * 9000;
  const header = new DataView(new ArrayBuffer(44));
  const text = (at: number, s: string): void => {
    for (let i = 0; i < s.length; i++) header.setUint8(at + i, s.charCodeAt(i));
  };
  text(0, 'RIFF');
  text(8, 'WAVEfmt ');
  text(36, 'data');
  for (const [at, v] of [
    [4, 36 + samples.byteLength],
    [16, 16],
    [24, rate],
    [28, rate * 2],
    [40, samples.byteLength],
  ] as const)
    header.setUint32(at, v, true);
  for (const [at, v] of [
    [20, 1],
    [22, 1],
    [32, 2],
    [34, 16],
  ] as const)
    header.setUint16(at, v, true);
  return new Blob([header, samples]).arrayBuffer();
}
const wait = (seconds: number): Promise<void> => new Promise((done) => setTimeout(done, seconds * 1000));

test('sounds play, pause, jump, end and stop one by one', async () => {
  const audio = new WebAudio();
  await audio.context.resume();
  const sound = (path: string, seconds: number): Sound => ({ bundle: 'b', path, file: `${seconds}`, seconds });
  const lost = new Set(['0.3']); // the first time
  const read = async (file: string) => {
    if (lost.delete(file)) throw new Error('lost');
    return new SharedFile(() => tone(Number(file)));
  };
  audio.add('b', read, {});
  const ended: boolean[] = [];
  const long = audio.play(sound('long', 2), { ended: (heard) => ended.push(heard) })!;
  const other = audio.play(sound('other', 2))!;
  const song = audio.music(sound('song', 0.2), { loop: true })!;
  const missing = audio.play(sound('missing', 0.3), { ended: (heard) => ended.push(heard) })!;
  await wait(0.6);
  expect(long.position).toBeGreaterThan(0.3);
  long.pause();
  const { position } = long;
  other.stop();
  await wait(0.2);
  expect([long.position, long.state, other.state, song.state]).toEqual([position, 'paused', 'stopped', 'playing']);
  expect(song.position).toBeLessThan(0.2);
  long.position = 1.9;
  long.resume();
  await wait(0.6);
  expect([ended, long.state, missing.state]).toEqual([[false, true], 'stopped', 'stopped']);
  audio.play(missing.sound, { ended: (heard) => ended.push(heard) });
  await expect.poll(() => ended).toEqual([false, true, true]);
  expect(audio.play({ ...long.sound, bundle: 'gone' })).toBeNull();

  audio.music(sound('another song', 2));
  expect(song.state).toBe('stopped');
  dispatchEvent(new Event('pointerdown')); // from now on the page may be heard
  for (const [hidden, state] of [
    [true, 'suspended'],
    [false, 'running'],
  ] as const) {
    vi.spyOn(document, 'hidden', 'get').mockReturnValue(hidden);
    document.dispatchEvent(new Event('visibilitychange'));
    await expect.poll(() => audio.context.state).toBe(state);
  }
});

const host = {
  onShow() {},
  createInnerAudioContext: (): object => ({}),
  downloadFile: (_: { success(reply: object): void }): object => ({}),
};
vi.stubGlobal('wx', host);
const { HostAudio } = await import('#engine/view/host/audio.ts');
const { fetchFile } = await import('#engine/view/host/download.ts');
test.each([
  ['page', WebAudio],
  ['host', HostAudio],
])('in a %s effects and music fall silent apart from each other', (_, SomeAudio) => {
  const audio = new SomeAudio();
  audio.add('b', () => new Promise<never>(() => {}), {});
  const sound = { bundle: 'b', path: 'sound', file: 'sound', seconds: 2 };
  const playbacks = [audio.play(sound), audio.music(sound)];
  const states = () => playbacks.map((playback) => playback?.state);
  audio.stopEffects();
  expect(states()).toEqual(['stopped', 'playing']);
  audio.music(null);
  expect(states()).toEqual(['stopped', 'stopped']);
});

test.each<[string, string, number, number[], boolean[], PlayOptions?, ('pause' | 'stop')?]>([
  ['is heard when it has come anew', 'whole', 0, [0], [true]],
  ['is heard from where it would be when it comes late', 'whole', 1.5, [1.5], [true]],
  ['is silent for as long when it comes too late', 'whole', 2, [], [false]],
  ['that stays so is silent for as long', 'broken', 1.5, [], [false]],
  ['is heard from its beginning if it loops', 'whole', 3, [0], [], { loop: true }],
  ['stays paused', 'whole', 3, [], [], {}, 'pause'],
  ['stays stopped', 'whole', 3, [], [], {}, 'stop'],
])('in a host a sound whose file is of no use %s', async (what, second, seconds, playsFrom, ends, options, act) => {
  const downloads: ((tempFilePath: string) => void)[] = [];
  host.downloadFile = ({ success }) => {
    downloads.push((tempFilePath) => success({ statusCode: 200, tempFilePath }));
    return { onProgressUpdate() {} };
  };
  const heardFrom: number[] = [];
  host.createInnerAudioContext = () => {
    let [end, fail] = [() => {}, () => {}];
    const player = {
      src: '',
      loop: false,
      startTime: 0,
      currentTime: 0,
      play() {
        if (player.src === 'broken') return fail();
        heardFrom.push(player.startTime);
        if (!player.loop) end();
      },
      destroy() {},
      onEnded: (fn: () => void) => (end = fn),
      onError: (fn: () => void) => (fail = fn),
    };
    return player;
  };
  const audio = new HostAudio();
  audio.add('b', fetchFile, {});
  const ended: boolean[] = [];
  const sound = { bundle: 'b', path: 'sound', file: `https://cdn/${what}`, seconds: 2 };
  const playback = audio.play(sound, { ...options, ended: (heard) => ended.push(heard) });
  await wait(0);
  downloads[0]?.('broken');
  await wait(0);
  if (act) playback?.[act]();
  audio.step(seconds);
  downloads[1]?.(second);
  await wait(0);
  audio.step(0.5);
  expect([heardFrom, ended]).toEqual([playsFrom, ends]);
});

const sounds = (...files: string[]) => Object.fromEntries(files.map((file) => [file, { file, seconds: 1 }]));

test('two sounds are read ahead at a time: one of the newest level, and one that levels share', async () => {
  const asked: string[] = [];
  const fail: (() => void)[] = [];
  const read = (file: string) => {
    asked.push(file);
    return new Promise<never>((_, reject) => fail.push(reject));
  };
  const audio = new WebAudio();
  for (const shared of ['popups', 'levels']) audio.add(shared, read, {});
  audio.add('level1', read, sounds('1a', '1b'));
  audio.add('level2', read, sounds('2a', '2b'));
  audio.fetch('popups', Object.values(sounds('click', 'chime')));
  audio.fetch('levels', Object.values(sounds('right', 'wrong')));
  for (const pair of [['1a', '2a'], ['right', '2b'], ['click', '1b'], ['wrong']]) {
    await expect.poll(() => asked).toEqual(pair);
    asked.length = 0;
    for (const reject of fail.splice(0)) reject();
  }
});

test('while one sound does not come, the newest level gets its own, and then what levels share follows', async () => {
  const asked: string[] = [];
  const read = (file: string) => {
    asked.push(file);
    return file === 'stuck' ? new Promise<never>(() => {}) : Promise.reject<never>(new Error('no net'));
  };
  const audio = new WebAudio();
  audio.add('shared', read, {});
  audio.add('level1', read, sounds('stuck'));
  audio.fetch('shared', Object.values(sounds('right', 'wrong')));
  audio.add('level2', read, sounds('2a', '2b'));
  await expect.poll(() => asked).toEqual(['stuck', 'right', '2a', '2b', 'wrong']);
});
