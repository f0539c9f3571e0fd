/** How often a file is asked for, and the milliseconds before the second time. */
const TRIES = 3;
const PAUSE = 400;

let patience: number | null = null;
/** From now on a download counts as dead after so many milliseconds without a byte. Until then it may take for ever. */
export function giveUpAfter(milliseconds: number): void {
  patience = milliseconds;
}

class Stalled extends Error {}

/** What waits for its first byte. It may be standing in line behind the downloads that move, so their progress is its own. */
const inLine = new Set<Watch>();

/** Calls `stalled` when nothing has moved for too long. */
class Watch {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly stalled: () => void) {
    inLine.add(this);
    this.wind();
  }

  moved(): void {
    inLine.delete(this);
    for (const watch of [this, ...inLine]) watch.wind();
  }
  end(): void {
    inLine.delete(this);
    clearTimeout(this.timer);
  }

  private wind(): void {
    clearTimeout(this.timer);
    if (patience !== null) this.timer = setTimeout(this.stalled, patience);
  }
}

/** Waits for what the browser fetches by itself and tells nothing of, such as code, but not for ever. */
export function unlessStalled<T>(coming: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const watch = new Watch(() => {
      watch.end();
      reject(new Stalled('nothing comes'));
    });
    void coming.then(resolve, reject).finally(() => watch.end());
  });
}

/** `fetch` up to the last byte. It gives up on a request that has stopped, never on one that is only slow. */
export async function fetchWhole(url: string, cache?: RequestCache): Promise<Response> {
  const request = new AbortController();
  const watch = new Watch(() => request.abort(new Stalled(`${url}: nothing comes`)));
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
    throw request.signal.reason ?? error;
  } finally {
    watch.end();
  }
}

/**
 * Fetches a file. Phones lose their connection now and then, so it is asked for again before that counts as a failure; but
 * not after a stall, when the player has waited long enough.
 */
export async function load(url: string, cache?: RequestCache): Promise<Response> {
  for (let tries = 1; ; tries++) {
    const answer = await fetchWhole(url, cache).catch((error: Error) => error);
    if (answer instanceof Stalled) throw answer;
    if (answer instanceof Response && answer.ok) return answer;
    const gone = answer instanceof Response && answer.status === 404;
    if (gone || tries === TRIES) {
      throw new Error(`${url}: ${answer instanceof Response ? answer.status : answer.message}`);
    }
    await new Promise((done) => setTimeout(done, PAUSE * tries));
  }
}
