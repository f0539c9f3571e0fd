import { persist, Stalled, untilDone, Watch } from '../load.ts';

/** `fetch` up to the last byte. It gives up on a request that has stopped, never on one that is only slow. */
export async function fetchWhole(url: string, cache?: RequestCache): Promise<Response> {
  const request = new AbortController();
  const watch = new Watch(() => {
    request.abort();
    // Whoever asks again would be handed the same request, as long as the page names it.
    for (const link of document.querySelectorAll('link[rel=preload]')) link.remove();
  });
  try {
    const answer = await fetch(url, { signal: request.signal, cache });
    const reader = answer.body?.getReader();
    const parts: BlobPart[] = [];
    for (;;) {
      watch.moved();
      const part = (await reader?.read())?.value;
      if (!part) return new Response(parts.length ? new Blob(parts) : null, answer);
      parts.push(part);
    }
  } catch (error) {
    throw request.signal.aborted ? new Stalled(`${url}: nothing comes`) : error;
  } finally {
    watch.end();
  }
}

const isPage = ({ ok, headers }: Response): boolean =>
  ok && (headers.get('Content-Type')?.startsWith('text/html') ?? false);

/** Fetches a file, and throws when it is not to be had. In the place of one that is gone, some servers send their page. */
export const load = (url: string, cache?: RequestCache): Promise<Response> =>
  persist(url, async () => {
    let answer = await fetchWhole(url, cache);
    if (isPage(answer)) answer = await fetchWhole(url, 'reload'); // the browser may have kept a hotel's
    return isPage(answer) ? new Response(null, { status: 404 }) : answer;
  });

/** Is it nothing, or a WebP that is shorter than it says? Some browsers show what there is of that. */
function isCut(file: ArrayBuffer): boolean {
  if (file.byteLength < 12) return true;
  const head = new DataView(file);
  return head.getUint32(0) === 0x52494646 && file.byteLength < head.getUint32(4, true) + 8;
}

/** What fetches a file anew: the browser may keep a half one, from when it was being copied to the server. */
const again = new WeakMap<ArrayBuffer, () => Promise<ArrayBuffer>>();

/** The bytes of a file, for `use`. */
export async function fetchFile(url: string): Promise<ArrayBuffer> {
  const bytes = async (cache?: RequestCache) => (await load(url, cache)).arrayBuffer();
  const anew = untilDone(() => bytes('reload'));
  const file = await bytes();
  if (isCut(file)) return anew();
  again.set(file, anew);
  return file;
}

/** Makes something of a file; if that fails, tries once more with the file fetched anew. */
export const use = <T>(file: ArrayBuffer, make: (file: ArrayBuffer) => Promise<T>): Promise<T> =>
  make(file).catch(async (error) => {
    const whole = await again.get(file)?.();
    if (!whole) throw error;
    return make(whole);
  });
