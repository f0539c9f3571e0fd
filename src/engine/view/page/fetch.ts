import { persist, Stalled, Watch } from '../load.ts';

/** `fetch` up to the last byte. It gives up on a request that has stopped, never on one that is only slow. */
export async function fetchWhole(url: string, cache?: RequestCache): Promise<Response> {
  const request = new AbortController();
  const watch = new Watch(() => request.abort());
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

/** Fetches a file, and throws when it is not to be had. In the place of one that is gone, some servers send their page. */
export const load = (url: string): Promise<Response> =>
  persist(url, async () => {
    const answer = await fetchWhole(url);
    const isPage = answer.headers.get('Content-Type')?.startsWith('text/html');
    return isPage ? new Response(null, { status: 404 }) : answer;
  });
