/** How often a file is asked for, and the milliseconds before the second time. */
const TRIES = 3;
const PAUSE = 400;
/** Patience is counted in so many parts: a phone that sleeps uses up one of them at most. */
const PARTS = 5;

let patience: number | null = null;
/** From now on a download counts as dead after so many milliseconds without a byte. Until then it may take for ever. */
export function setDownloadTimeout(milliseconds: number): void {
  patience = milliseconds;
}

/** Nothing has come for too long. */
export class TimeoutError extends Error {}
/** The server answers, and has no such file. */
export class NotFoundError extends Error {}

/** What renews the patience with those that wait for their first byte: they may stand in line behind downloads that move. */
const inLine = new Set<() => void>();

/** Waits for work that calls `moved` whenever something has come. When nothing has for too long, it calls `stop` and throws. */
export function withTimeout<T>(work: (moved: () => void) => Promise<T>, stop = () => {}): Promise<T> {
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = (): void => {
      inLine.delete(wind);
      clearTimeout(timer);
    };
    const wind = (parts = PARTS): void => {
      clearTimeout(timer);
      if (parts === 0) {
        end();
        reject(new TimeoutError('nothing comes'));
        stop();
      } else if (patience !== null) timer = setTimeout(wind, patience / PARTS, parts - 1);
    };
    const moved = (): void => {
      inLine.delete(wind);
      for (const renew of [wind, ...inLine]) renew();
    };
    inLine.add(wind);
    wind();
    void work(moved).then(resolve, reject).finally(end);
  });
}

/**
 * Asks for a file, and throws when it is not to be had. Phones lose their connection now and then, so it is asked for again
 * before that counts as a failure; but not after a timeout, when the player has waited long enough.
 */
export async function withRetries<T extends { status: number }>(url: string, ask: () => Promise<T>): Promise<T> {
  for (let tries = 1; ; tries++) {
    let fault: number | string;
    try {
      const answer = await ask();
      if (answer.status === 200) return answer;
      fault = answer.status;
    } catch (error) {
      if (error instanceof TimeoutError) throw new TimeoutError(`${url}: ${error.message}`);
      fault = (error as Error).message;
    }
    if (fault === 404 || fault === 403) throw new NotFoundError(`${url} is gone`); // some stores forbid what they lack
    if (tries === TRIES) throw new Error(`${url}: ${fault}`);
    await new Promise((done) => setTimeout(done, PAUSE * tries));
  }
}

/** Does the work at the first call, and again only after it has failed. */
export function memoizeSuccess<T>(work: () => Promise<T>): () => Promise<T> {
  let coming: Promise<T> | null = null;
  return () => {
    coming ??= work().catch((error) => {
      coming = null;
      throw error;
    });
    return coming;
  };
}

/** A file that is brought once for all who need it, and anew if it is of no use: it may have come half, or be deleted since. */
export class SharedFile<Contents> {
  /** Its bytes, or the path where a host has put them. */
  contents: () => Promise<Contents>;

  constructor(
    bring: () => Promise<Contents>,
    private readonly bringAnew = bring,
  ) {
    this.contents = memoizeSuccess(bring);
  }

  /** Makes something of it; if that fails, tries once more with the file brought anew. */
  async use<T>(make: (contents: Contents) => Promise<T>): Promise<T> {
    const { contents } = this;
    const known = await contents();
    try {
      return await make(known);
    } catch (error) {
      if (this.contents === contents) this.contents = memoizeSuccess(this.bringAnew);
      if (error instanceof TimeoutError) throw error; // the player has waited long enough
      const anew = await this.contents().catch((noNet) => {
        this.contents = contents; // it may be whole, and memory what was lacking
        throw noNet;
      });
      return make(anew);
    }
  }
}
