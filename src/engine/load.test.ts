import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DownloadTask, Host } from '#engine/host.ts';
import { setDownloadTimeout, TimeoutError, withTimeout } from '#engine/view/load.ts';
import { fetchFile as fetchForPage, load } from '#engine/view/page/fetch.ts';

setDownloadTimeout(15_000);
beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('document', { querySelectorAll: () => [] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * A net on which each file sends a byte at these seconds, and ends with the last; so many requests fail before, by turns for want
 * of a connection and at the server. As on phones of 2021, no signal has a reason.
 */
function net(files: Record<string, number[]>, failures: number): void {
  vi.spyOn(AbortSignal.prototype, 'reason', 'get').mockReturnValue(undefined);
  const aborted = new Error('aborted');
  vi.stubGlobal('fetch', async (url: string, { signal }: { signal: AbortSignal }) => {
    if (failures-- > 0) {
      if (failures % 2) throw new Error('no connection');
      return new Response('Bad Gateway', { status: 502, headers: { 'Content-Type': 'text/html' } });
    }
    const times = files[url] ?? [];
    const body = new ReadableStream({
      start(stream) {
        signal.addEventListener('abort', () => stream.error(aborted));
        for (const at of times) setTimeout(() => signal.aborted || stream.enqueue(new Uint8Array(1)), at * 1000);
        setTimeout(() => signal.aborted || stream.close(), (times.at(-1) ?? 0) * 1000);
      },
    });
    return new Promise((answer, fail) => {
      signal.addEventListener('abort', () => fail(aborted));
      setTimeout(() => answer(new Response(body)), (times[0] ?? 0) * 1000);
    });
  });
}

const slow = [14, 28, 42, 56];
test.each<[string, Record<string, number[]>, string[], number?]>([
  ['a slow file that moves is left alone', { slow }, ['came at 56']],
  ['one that never answers', { dead: [99] }, ['failed at 15']],
  ['one that stops half-way', { stops: [1, 2, 99] }, ['failed at 17']],
  ['one that stands in line behind a slow one', { slow, next: [60] }, ['came at 56', 'came at 60']],
  ['one that has stopped beside a slow one', { slow, stops: [1, 99] }, ['came at 56', 'failed at 16']],
  ['one that fails twice and then comes', { file: [1] }, ['came at 2.2'], 2],
  ['one that fails three times', { file: [1] }, ['failed at 1.2'], 3],
])('downloads: %s', async (_, files, ends, failures = 0) => {
  net(files, failures);
  const start = Date.now();
  const end = (how: string) => () => `${how} at ${(Date.now() - start) / 1000}`;
  const all = Promise.all(Object.keys(files).map((url) => load(url).then(end('came'), end('failed'))));
  await vi.advanceTimersByTimeAsync(100_000);
  expect(await all).toEqual(ends);
});

test('work that is done is not stopped, and work that hangs is, once', async () => {
  const stop = vi.fn();
  await withTimeout(async () => {}, stop);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(stop).not.toHaveBeenCalled();
  withTimeout(() => new Promise(() => {}), stop).catch(() => {});
  await vi.advanceTimersByTimeAsync(60_000);
  expect(stop).toHaveBeenCalledOnce();
});

test('a page that has got half a file twice asks for it anew when it is needed again', async () => {
  const answers = ['{"half":', '{"half":', '{"whole":1}'].map((text) => text.padStart(12));
  vi.stubGlobal('fetch', async () => new Response(answers.shift()));
  const file = await fetchForPage('index.json');
  const read = () => file.use((bytes) => new Response(bytes).json());
  await expect(read()).rejects.toThrow(SyntaxError);
  expect(await read()).toEqual({ whole: 1 });
});

const host: Partial<Host> = {};
/** The mini-game host's side of the view; it looks for its host when it is first read. */
async function inHost() {
  vi.stubGlobal('wx', host);
  const { fetchFile } = await import('#engine/view/host/download.ts');
  const withFile = async <T>(address: string, make: (path: string) => Promise<T>) =>
    (await fetchFile(address)).use(make);
  return { fetchFile, withFile, ...(await import('#engine/view/host/fonts.ts')) };
}
/** Each download takes a tenth of a second, and its path tells how many there have been. */
function countDownloads(): { count: number } {
  const seen = { count: 0 };
  host.downloadFile = ({ success }) => {
    const tempFilePath = `download ${++seen.count}`;
    setTimeout(() => success?.({ statusCode: 200, tempFilePath }), 100);
    return { onProgressUpdate() {}, abort() {} };
  };
  return seen;
}

test('a mini-game host that loses the first download and refuses the eleventh brings all of 21 files, and none twice', async () => {
  let asked = 0;
  let begun = 0;
  let underWay = 0;
  host.downloadFile = ({ url: tempFilePath, success, fail }): DownloadTask => {
    if (underWay === 10 || asked++ === 0) setTimeout(() => fail?.({ errMsg: 'exceed max limit' }));
    else {
      underWay++;
      begun++;
      setTimeout(() => underWay-- && success?.({ statusCode: 200, tempFilePath }), 9000);
    }
    return { onProgressUpdate() {}, abort() {} };
  };
  const { withFile } = await inHost();
  const pathOf = (url: string) => withFile(url, async (path) => path);
  const urls = Array.from({ length: 21 }, (_, i) => `https://cdn/${i}`);
  const all = Promise.all(urls.map(pathOf));
  await vi.advanceTimersByTimeAsync(30_000);
  expect([await all, await Promise.all(urls.map(pathOf)), begun]).toEqual([urls, urls, 21]);
});

test('a mini-game host leaves a slow download alone while it moves, and ends one that hangs', async () => {
  const abort = vi.fn();
  host.downloadFile = ({ url, success }) => ({
    onProgressUpdate(moved) {
      if (url === 'https://cdn/hangs') return;
      for (const at of [10, 20, 30]) setTimeout(moved, at * 1000);
      setTimeout(() => success?.({ statusCode: 200, tempFilePath: 'slow' }), 40_000);
    },
    abort,
  });
  const { fetchFile } = await inHost();
  const both = Promise.allSettled(['slow', 'hangs'].map((file) => fetchFile(`https://cdn/${file}`)));
  await vi.advanceTimersByTimeAsync(60_000);
  expect((await both).map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  expect(abort).toHaveBeenCalledOnce();
});

const broken = new Error('of no use');
const hung = new TimeoutError('nothing comes');
test.each<[string, string, Error, string | Error, number]>([
  ['that the host has deleted comes anew', 'https://cdn/deleted', broken, 'download 2', 2],
  ['that stays broken is given up', 'https://cdn/broken', broken, broken, 2],
  ['that hangs is given up at once', 'https://cdn/hung', hung, hung, 1],
  ['of the package is never fetched', 'bundles/broken', broken, broken, 0],
])('in a mini-game host a file %s, for all who need it', async (_, address, fault, end, fetched) => {
  const downloads = countDownloads();
  const { withFile } = await inHost();
  const use = (path: string) => (path === end ? Promise.resolve(path) : Promise.reject(fault));
  const users = Array.from({ length: 5 }, () => withFile(address, use).catch((error) => error));
  await vi.advanceTimersByTimeAsync(1000);
  expect([await Promise.all(users), downloads.count]).toEqual([Array(5).fill(end), fetched]);
});

test('a file that a mini-game host cannot fetch anew is there the next time', async () => {
  let asked = 0;
  host.downloadFile = ({ success, fail }) => {
    const isFirst = asked++ === 0;
    setTimeout(() => (isFirst ? success?.({ statusCode: 200, tempFilePath: 'kept' }) : fail?.({ errMsg: 'no net' })));
    return { onProgressUpdate() {}, abort() {} };
  };
  const { withFile } = await inHost();
  const use = vi.fn(async (path: string) => path).mockRejectedValueOnce(new Error('no canvas'));
  const ask = () => withFile('https://cdn/kept', use).catch((error) => error.message);
  const both = ask().then(async (first) => [first, await ask()]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(await both).toEqual(['https://cdn/kept: no net', 'kept']);
});

test('a font that came broken in a mini-game host comes whole, and is loaded once for two families', async () => {
  countDownloads();
  let loaded = 0;
  host.loadFont = (path) => (path === 'download 2' ? `face ${++loaded}` : null);
  const { fetchFile, addFont, splitByFont } = await inHost();
  const font = { file: 'f.ttf', range: 'U+4F60' };
  const file = fetchFile('https://cdn/f.ttf');
  for (const family of ['title', 'text'] as const) void file.then((face) => addFont(face, { family, ...font }));
  await vi.advanceTimersByTimeAsync(1000);
  expect([splitByFont('你', 'title'), splitByFont('你', 'text')]).toEqual([[['你', 'face 1']], [['你', 'face 1']]]);
});
