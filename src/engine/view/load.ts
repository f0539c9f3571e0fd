/** How often a file is asked for, and the milliseconds before the second time. */
const TRIES = 3;
const PAUSE = 400;
/** Patience is counted in so many parts: a phone that sleeps uses up one of them at most. */
const PARTS = 5;

let patience: number | null = null;
/** From now on a download counts as dead after so many milliseconds without a byte. Until then it may take for ever. */
export function giveUpAfter(milliseconds: number): void {
  patience = milliseconds;
}

/** Nothing has come for too long. */
export class Stalled extends Error {}
/** The server answers, and has no such file. */
export class Gone extends Error {}

/** What waits for its first byte. It may be standing in line behind the downloads that move, so their progress is its own. */
const inLine = new Set<Watch>();

/** Calls `stalled` when nothing has moved for too long. */
export class Watch {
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

  private wind(parts = PARTS): void {
    clearTimeout(this.timer);
    if (parts === 0) this.stalled();
    else if (patience !== null) this.timer = setTimeout(() => this.wind(parts - 1), patience / PARTS);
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

/**
 * Asks for a file, and throws when it is not to be had. Phones lose their connection now and then, so it is asked for again
 * before that counts as a failure; but not after a stall, when the player has waited long enough.
 */
export async function persist<T extends { status: number }>(url: string, ask: () => Promise<T>): Promise<T> {
  for (let tries = 1; ; tries++) {
    let fault: number | string;
    try {
      const answer = await ask();
      if (answer.status === 200) return answer;
      fault = answer.status;
    } catch (error) {
      if (error instanceof Stalled) throw error;
      fault = (error as Error).message;
    }
    if (fault === 404 || fault === 403) throw new Gone(`${url} is gone`); // some stores forbid what they lack
    if (tries === TRIES) throw new Error(`${url}: ${fault}`);
    await new Promise((done) => setTimeout(done, PAUSE * tries));
  }
}

/** Does the work at the first call, and again only after it has failed. */
export function untilDone<T>(work: () => Promise<T>): () => Promise<T> {
  let coming: Promise<T> | null = null;
  return () => {
    coming ??= work().catch((error) => {
      coming = null;
      throw error;
    });
    return coming;
  };
}
