import { expect, test, vi } from 'vitest';
import type { Sound } from '#engine';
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
  const read = (file: string) => (lost.delete(file) ? Promise.reject(new Error('lost')) : tone(Number(file)));
  await audio.add('b', read, {});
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

const host = { onShow() {}, createInnerAudioContext: (): object => ({}) };
vi.stubGlobal('wx', host);
const { HostAudio } = await import('#engine/view/host/audio.ts');
test.each([
  ['page', WebAudio],
  ['host', HostAudio],
])('in a %s effects and music fall silent apart from each other', (_, Speakers) => {
  const audio = new Speakers();
  void audio.add('b', () => new Promise<never>(() => {}), {});
  const sound = { bundle: 'b', path: 'sound', file: 'sound', seconds: 2 };
  const voices = [audio.play(sound), audio.music(sound)];
  const states = () => voices.map((voice) => voice?.state);
  audio.stopEffects();
  expect(states()).toEqual(['stopped', 'playing']);
  audio.music(null);
  expect(states()).toEqual(['stopped', 'stopped']);
});

test.each([
  ['is heard when it has come anew', 1, true],
  ['that stays so is silent for as long', 2, false],
])('in a host a sound whose file is of no use %s', async (_, failures, heard) => {
  let players = 0;
  host.createInnerAudioContext = () => {
    let [end, fail] = [() => {}, () => {}];
    const isBroken = players++ < failures;
    return {
      play: () => setTimeout(() => (isBroken ? fail() : end())),
      destroy() {},
      onEnded: (fn: () => void) => (end = fn),
      onError: (fn: () => void) => (fail = fn),
    };
  };
  const audio = new HostAudio();
  void audio.add('b', async (file) => file, {});
  const ended = vi.fn();
  audio.play({ bundle: 'b', path: 'sound', file: 'sound', seconds: 2 }, { ended });
  const ends = () => {
    audio.step(0.5);
    return ended.mock.calls;
  };
  await expect.poll(ends).toEqual([[heard]]);
});
