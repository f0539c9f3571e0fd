import { SharedFile, withRetries, withTimeout } from '../load.ts';

interface FetchOptions {
  cache?: RequestCache;
  /** Milliseconds for all of it. */
  within?: number;
}

/** `fetch` up to the last byte. It gives up on a request that has stopped, and on one that is only slow if it is told when. */
export function fetchWhole(url: string, { cache, within }: FetchOptions = {}): Promise<Response> {
  const request = new AbortController();
  if (within) setTimeout(() => request.abort(), within);
  const bring = async (moved: () => void): Promise<Response> => {
    const answer = await fetch(url, { signal: request.signal, cache });
    const reader = answer.body?.getReader();
    const parts: BlobPart[] = [];
    for (;;) {
      moved();
      const part = (await reader?.read())?.value;
      if (!part) return new Response(parts.length ? new Blob(parts) : null, answer);
      parts.push(part);
    }
  };
  return withTimeout(bring, () => {
    request.abort();
    // Whoever asks again would be handed the same request, as long as the page names it.
    for (const link of document.querySelectorAll('link[rel=preload]')) link.remove();
  });
}

const isPage = ({ ok, headers }: Response): boolean =>
  ok && (headers.get('Content-Type')?.startsWith('text/html') ?? false);

/** Fetches a file, and throws when it is not to be had. In the place of one that is gone, some servers send their page. */
export const load = (url: string, cache?: RequestCache): Promise<Response> =>
  withRetries(url, async () => {
    let answer = await fetchWhole(url, { cache });
    if (isPage(answer)) answer = await fetchWhole(url, { cache: 'reload' }); // the browser may have kept a hotel's
    return isPage(answer) ? new Response(null, { status: 404 }) : answer;
  });

/** Is it nothing, or a WebP that is shorter than it says? Some browsers show what there is of that. */
function isCut(file: ArrayBuffer): boolean {
  if (file.byteLength < 12) return true;
  const head = new DataView(file);
  return head.getUint32(0) === 0x52494646 && file.byteLength < head.getUint32(4, true) + 8;
}

/** Brings a file. The browser may keep a half one, from when it was being copied to the server: anew means past its store. */
export async function fetchFile(url: string): Promise<SharedFile<ArrayBuffer>> {
  const bytes = async (cache?: RequestCache) => (await load(url, cache)).arrayBuffer();
  const anew = () => bytes('reload');
  const file = new SharedFile(() => bytes().then((first) => (isCut(first) ? anew() : first)), anew);
  await file.contents();
  return file;
}
